using System.Runtime.CompilerServices;

namespace KAVRO.Workshop;

/// <summary>
/// A value that moves through written points of (seconds, value) and rests before and after them. Between two
/// values above zero it moves by equal ratios, as ears hear pitch and loudness. A number or a note ("c5") stands still.
/// </summary>
[CollectionBuilder(typeof(Glide), nameof(Through))]
public readonly struct Glide
{
    readonly (float At, float Value)[] points;

    Glide((float, float)[] points) => this.points = points;

    public static Glide Through(ReadOnlySpan<(float At, float Value)> points) => new(points.ToArray());
    public static implicit operator Glide(float value) => new([(0, value)]);
    public static implicit operator Glide(string note) => new([(0, Note.Hz(note))]);
    public static Glide operator *(Glide glide, float times) => new([.. glide.points.Select(p => (p.At, p.Value * times))]);

    public IEnumerator<(float At, float Value)> GetEnumerator() => points.AsEnumerable().GetEnumerator();

    /// <summary>The value at each of the first samples.</summary>
    public float[] Over(int samples)
    {
        var values = new float[samples];
        var (at, value) = (0, points[0].Value);
        foreach (var (seconds, next) in points)
        {
            var to = Math.Min((int)(seconds * SoundData.Rate), samples);
            var steps = to - at;
            if (value > 0 && next > 0)
                for (var (ratio, v) = (Math.Pow(next / value, 1.0 / Math.Max(1, steps)), (double)value); at < to; v *= ratio)
                    values[at++] = (float)v;
            else
                for (var (from, start) = (value, at); at < to; at++)
                    values[at] = from + (next - from) * (at - start) / steps;
            value = next;
        }
        values.AsSpan(at).Fill(value);
        return values;
    }
}

public static class Note
{
    /// <summary>The pitch of a written note: "a4" is 440, "c#5" and "eb3" are between the white keys.</summary>
    public static float Hz(string note)
    {
        var step = "c d ef g a b".IndexOf(note[0]);
        var digit = note.Length - 1;
        if (step < 0 || note.Length is < 2 or > 3 || !char.IsAsciiDigit(note[digit]))
            throw new FormatException($"Not a note: {note}");
        if (digit == 2)
            step += note[1] switch { '#' => 1, 'b' => -1, _ => throw new FormatException($"Not a note: {note}") };
        return 440 * MathF.Pow(2, (step - 9) / 12f + (note[digit] - '4'));
    }
}
