namespace KAVRO.Engine;

/// <summary>A soft room as one ear hears it: four echoes that feed each other crosswise.</summary>
/// <param name="ear">0 or 1: ears of a pair hear slightly different rooms.</param>
/// <param name="wet">How much of the room is heard.</param>
/// <param name="answer">Seconds until it is silent.</param>
public sealed class Reverb(int ear, float wet, float answer)
{
    const float Dull = 0.45f;

    /// <summary>Inaudible: without it numbers would become so small in silence that processors are slow with them.</summary>
    const float Nothing = 1e-20f;

    readonly Echo one = new(1187 + 61 * ear, answer);
    readonly Echo two = new(1453 - 43 * ear, answer);
    readonly Echo three = new(1777 + 37 * ear, answer);
    readonly Echo four = new(2129 - 71 * ear, answer);

    public float Pass(float dry)
    {
        var (a, b, c, d) = (one.Hear(), two.Hear(), three.Hear(), four.Hear());
        var half = (a + b + c + d) / 2;
        one.Take(dry, half - a);
        two.Take(dry, half - b);
        three.Take(dry, half - c);
        four.Take(dry, half - d);
        return dry + (a - b + c - d) * wet / 2;
    }

    sealed class Echo(int length, float answer)
    {
        readonly float[] line = new float[length];
        readonly float keeps = MathF.Pow(0.001f, length / (answer * SoundData.Rate));
        int at;
        float soft;

        public float Hear() => soft += (line[at] - soft) * Dull;

        public void Take(float dry, float back)
        {
            line[at] = dry + back * keeps + Nothing;
            at = at + 1 == line.Length ? 0 : at + 1;
        }
    }
}
