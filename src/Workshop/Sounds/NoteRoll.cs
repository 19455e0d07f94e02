namespace KAVRO.Workshop;

/// <summary>A roll of notes for the mixer to play. A voice that sounds many times is kept once.</summary>
public sealed class NoteRoll
{
    /// <summary>Below this part of its peak the end of a voice is left out.</summary>
    const float Inaudible = 0.002f;

    readonly List<short> samples = [];
    readonly Dictionary<float[], (int From, int Length, float Peak)> kept = [];
    readonly List<TuneNote> notes = [];

    /// <summary>Lays a voice on the roll; the side goes from -1 (left) to 1 (right).</summary>
    public void Put(float at, float[] voice, float loud, float side)
    {
        if (!kept.TryGetValue(voice, out var place))
            kept[voice] = place = Keep(voice);
        loud *= place.Peak / short.MaxValue;
        notes.Add(new(Voices.Samples(at), place.From, place.Length, loud * MathF.Sqrt(1 - side), loud * MathF.Sqrt(1 + side)));
    }

    (int From, int Length, float Peak) Keep(float[] voice)
    {
        var peak = voice.Max(MathF.Abs);
        var length = voice.Length;
        while (length > 1 && MathF.Abs(voice[length - 1]) < peak * Inaudible)
            length--;
        var from = samples.Count;
        foreach (var sample in voice.AsSpan(0, length))
            samples.Add((short)MathF.Round(sample / peak * short.MaxValue));
        return (from, length, peak);
    }

    /// <summary>Brings the whole to a loudness in LUFS and sets it in a soft room.</summary>
    public SoundData Finish(float seconds, double loud, float wet, float answer)
    {
        var length = Voices.Samples(seconds);
        SoundData Play(float gain) => new([.. samples], 2)
        {
            Tune = new(length, [.. notes.OrderBy(note => note.At).Select(note => note with { Left = note.Left * gain, Right = note.Right * gain })], wet, answer),
        };
        var heard = Loudness.Whole(Play(0.1f).ToWave(), 2);
        return Play(0.1f * (float)Math.Pow(10, (loud - heard) / 20));
    }
}
