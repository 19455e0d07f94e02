namespace KAVRO.Workshop;

/// <summary>
/// The few voices that all sounds of the game are put together from. Each gives a short piece with a loudness
/// of about 1; times are seconds, pitches are in hertz or notes.
/// </summary>
public static class Voices
{
    const int Rate = SoundData.Rate;

    /// <summary>What rings when a thing is struck: parts of its pitch, their loudness, and how long each lasts.</summary>
    static readonly (float Pitch, float Loud, float Lasts)[] bell = [(1, 0.7f, 1), (2, 0.16f, 0.7f), (3.01f, 0.12f, 0.45f), (4.17f, 0.08f, 0.3f), (5.43f, 0.05f, 0.2f)];
    static readonly (float Pitch, float Loud, float Lasts)[] coin = [(1, 0.6f, 1), (1.006f, 0.2f, 0.9f), (2.76f, 0.2f, 0.6f), (4.1f, 0.1f, 0.5f), (5.4f, 0.1f, 0.35f)];
    static readonly (float Pitch, float Loud, float Lasts)[] bar = [(1, 0.9f, 1), (3.93f, 0.22f, 0.22f), (9.2f, 0.06f, 0.08f)];
    static readonly (float Pitch, float Loud, float Lasts)[] gut = [(1, 0.62f, 1), (2.001f, 0.36f, 0.72f), (3.003f, 0.24f, 0.5f), (4.006f, 0.16f, 0.4f),
            (5.01f, 0.11f, 0.32f), (6.015f, 0.08f, 0.26f), (7.02f, 0.06f, 0.2f), (8.03f, 0.04f, 0.16f)];

    public static float[] Bell(Glide pitch, float seconds) => Struck(bell, pitch, seconds);

    /// <summary>A small disc of metal.</summary>
    public static float[] Cling(Glide pitch, float seconds) => Struck(coin, pitch, seconds);

    /// <summary>A wooden bar under a soft mallet.</summary>
    public static float[] Marimba(Glide pitch, float seconds) => Struck(bar, pitch, seconds);

    /// <summary>A string under a finger.</summary>
    public static float[] Pluck(Glide pitch, float seconds) => Sum(Struck(gut, pitch, seconds), Hiss(0.03f, 3200, Hit(0.001f, 0.025f) * 0.12f));

    static float[] Struck((float Pitch, float Loud, float Lasts)[] parts, Glide pitch, float seconds)
    {
        var sound = new float[Samples(seconds)];
        var hz = pitch.Over(1)[0];
        foreach (var part in parts)
        {
            var turn = MathF.Tau * hz * part.Pitch / Rate;
            if (turn > 2.4f)
                continue;
            // each part is a resonance: it starts at rest and falls by 60 dB in its time
            var fall = MathF.Pow(0.001f, 1 / (seconds * part.Lasts * Rate));
            var (once, twice) = (2 * fall * MathF.Cos(turn), fall * fall);
            var (now, before) = (MathF.Sin(turn) * part.Loud, 0f);
            for (var i = 1; i < sound.Length; i++)
            {
                sound[i] += now;
                (now, before) = (once * now - twice * before, now);
            }
        }
        return sound;
    }

    /// <summary>A sung or blown tone; the overtones say how loud the second, third, ... part of its pitch is.</summary>
    public static float[] Tone(float seconds, Glide pitch, Glide loud, params ReadOnlySpan<float> overtones)
    {
        var sound = new float[Samples(seconds)];
        var (hz, level) = (pitch.Over(sound.Length), loud.Over(sound.Length));
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            // the sine of each next multiple follows from the two before it
            var (now, twice) = (MathF.Sin(phase), 2 * MathF.Cos(phase));
            var (sum, before) = (now, 0f);
            for (var k = 0; k < overtones.Length && hz[i] * (k + 2) < 16000; k++)
            {
                (now, before) = (twice * now - before, now);
                sum += now * overtones[k];
            }
            sound[i] = sum * level[i];
            phase = (phase + MathF.Tau * hz[i] / Rate) % MathF.Tau;
        }
        return sound;
    }

    /// <summary>Air: noise around a pitch. A width of 0.1 whistles, 1 rushes, 3 is nearly white.</summary>
    public static float[] Hiss(float seconds, Glide pitch, Glide loud, float width = 1)
    {
        var sound = new float[Samples(seconds)];
        var (hz, level) = (pitch.Over(sound.Length), loud.Over(sound.Length));
        var grain = new Grain(sound.Length);
        var band = new Band(width);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 16 == 0)
                band.Tune(hz[i]);
            // the narrower the band, the less noise fits through: make up for it
            sound[i] = band.Pass(grain.Next()) * level[i] * MathF.Sqrt(3000 / (hz[i] * width));
        }
        return sound;
    }

    /// <summary>Many tiny breaks: a bitten biscuit, rustling leaves, rain. The grains say how many come in a second.</summary>
    public static float[] Crackle(float seconds, Glide pitch, Glide loud, float grains, float width = 1)
    {
        var sound = new float[Samples(seconds)];
        var (hz, level) = (pitch.Over(sound.Length), loud.Over(sound.Length));
        var grain = new Grain(sound.Length + (int)grains);
        var band = new Band(width);
        var force = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 16 == 0)
                band.Tune(hz[i]);
            if (grain.Next() > 1 - 2 * grains / Rate)
                force = Math.Max(force, 0.3f + 0.7f * Math.Abs(grain.Next()));
            force *= 0.992f;
            var grit = band.Pass(grain.Next() * force) * MathF.Sqrt(5000 / (hz[i] * width));
            // the hardest grains are rounded off, else they alone decide how loud the rest may be
            sound[i] = 1.6f * grit / (1 + MathF.Abs(grit)) * level[i];
        }
        return sound;
    }

    /// <summary>A bubble that comes up, or a drop that falls in.</summary>
    public static float[] Drop(float pitch, float seconds) =>
        Tone(seconds, [(0, pitch), (seconds, pitch * 2.2f)], Hit(0.004f, seconds));

    /// <summary>A rubber toy under a paw: air through a small reed.</summary>
    public static float[] Squeak(Glide pitch, float seconds)
    {
        var hz = pitch.Over(1)[0];
        return Sum(
            Tone(seconds, [(0, hz * 0.7f), (seconds * 0.2f, hz), (seconds * 0.6f, hz * 0.97f), (seconds, hz * 0.6f)],
                [(0, 0), (0.012f, 0.5f), (seconds * 0.6f, 0.4f), (seconds, 0.01f)], 0.25f, 0.5f, 0.12f, 0.2f, 0.06f),
            Hiss(seconds, hz * 3, [(0, 0), (0.01f, 0.12f), (seconds, 0.01f)]));
    }

    /// <summary>A friendly horn: the harder it is blown, the brighter.</summary>
    public static float[] Horn(Glide pitch, float seconds)
    {
        Glide swell = [(0, 0), (0.05f, 0.5f), (0.12f, 0.36f), (Math.Max(0.13f, seconds - 0.06f), 0.3f), (seconds, 0)];
        return Sum(Tone(seconds, pitch, swell, 0.7f, 0.5f, 0.2f, 0.1f),
            Tone(seconds, pitch, [(0, 0), (0.05f, 0.25f), (0.2f, 0.08f), (seconds, 0)], 0, 0, 0.8f, 0.7f, 0.5f, 0.35f, 0.2f));
    }

    /// <summary>Lips or a small flute, with a little trembling on long notes.</summary>
    public static float[] Whistle(Glide pitch, float seconds)
    {
        var hz = pitch.Over(1)[0];
        var waves = new List<(float, float)> { (0, hz * 0.97f), (0.05f, hz) };
        for (var at = 0.22f; at < seconds; at += 0.09f)
            waves.Add((at, hz * (waves.Count % 2 == 0 ? 1.007f : 0.993f)));
        Glide loud = [(0, 0), (0.045f, 0.7f), (Math.Max(0.05f, seconds - 0.07f), 0.55f), (seconds, 0)];
        return Sum(Tone(seconds, Glide.Through([.. waves]), loud, 0.12f, 0.05f), Hiss(seconds, hz * 2, loud * 0.03f, 0.3f));
    }

    /// <summary>A soft bed of strings under the other voices.</summary>
    public static float[] Strings(Glide pitch, float seconds)
    {
        var rise = Math.Min(0.5f, seconds / 3);
        Glide loud = [(0, 0), (rise, 0.4f), (seconds - rise, 0.35f), (seconds, 0)];
        return Sum(Tone(seconds, pitch * 1.002f, loud, 0.4f, 0.2f, 0.1f), Tone(seconds, pitch * 0.998f, loud, 0.4f, 0.15f, 0.08f));
    }

    /// <summary>Something soft and heavy lands: a tone that falls to its pitch, and a little air.</summary>
    public static float[] Thud(float pitch, float seconds) => Sum(
        Tone(seconds, [(0, pitch * 2.5f), (0.03f, pitch * 1.2f), (seconds, pitch)], Hit(0.002f, seconds), 0.2f),
        Hiss(seconds / 3, pitch * 6, Hit(0.001f, seconds / 3) * 0.25f));

    /// <summary>Loudness of a blow: up at once, down by 60 dB at the end.</summary>
    public static Glide Hit(float up, float down) => [(0, 0), (up, 1), (down, 0.001f)];

    /// <summary>Loudness that swells and fades.</summary>
    public static Glide Swell(float up, float down) => [(0, 0), (up, 1), (down, 0)];

    public static float[] Sum(float[] a, float[] b)
    {
        for (var i = 0; i < b.Length; i++)
            a[i] += b[i];
        return a;
    }

    internal static int Samples(float seconds) => (int)MathF.Round(seconds * Rate);
}

/// <summary>Noise that is the same at each making.</summary>
struct Grain(int seed)
{
    uint state = (uint)seed * 2654435761 | 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / 2147483648f;
    }
}

/// <summary>A filter that lets through what lies around a pitch.</summary>
struct Band(float width)
{
    float tilt;
    float one;
    float two;
    float three;
    float a;
    float b;

    public void Tune(float hz)
    {
        tilt = MathF.Tan(MathF.PI * Math.Min(hz, 18000) / SoundData.Rate);
        one = 1 / (1 + tilt * (tilt + width));
        two = tilt * one;
        three = tilt * two;
    }

    public float Pass(float value)
    {
        var rest = value - b;
        var middle = one * a + two * rest;
        var low = b + two * a + three * rest;
        (a, b) = (2 * middle - a, 2 * low - b);
        return middle * width;
    }
}
