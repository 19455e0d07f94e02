namespace KAVRO.Workshop;

/// <summary>The dog's voice: a small throat with a mouth that opens and closes.</summary>
public static class Throat
{
    /// <summary>
    /// The mouth goes from 0 (closed, "m") over 0.4 ("oo") to 1 ("ah"). Breath is how much air is heard beside
    /// the tone: 1 is panting without any. A rough voice barks.
    /// </summary>
    public static float[] Sing(float seconds, Glide pitch, Glide loud, Glide mouth, float breath = 0.08f, float rough = 0)
    {
        var sound = new float[Voices.Samples(seconds)];
        var hz = pitch.Over(sound.Length);
        var level = loud.Over(sound.Length);
        var open = mouth.Over(sound.Length);
        var air = new Grain(sound.Length);
        var shake = 0f;
        var phase = 0f;
        // the three places where a throat of this size rings
        Band low = new(0.35f), middle = new(0.22f), high = new(0.25f);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 16 == 0)
            {
                low.Tune(420 + 800 * open[i]);
                middle.Tune(1000 + 1250 * open[i]);
                high.Tune(3100 + 500 * open[i]);
            }
            // vocal cords: the sine's multiples, each weaker than the one before
            var (now, twice) = (MathF.Sin(phase), 2 * MathF.Cos(phase));
            var (cords, before) = (now, 0f);
            for (var k = 2; k < 24 && hz[i] * k < 11000; k++)
            {
                (now, before) = (twice * now - before, now);
                cords += now / k;
            }
            var noise = air.Next();
            shake += (noise - shake) * 0.002f;
            phase = (phase + MathF.Tau * hz[i] * (1 + shake * 0.6f) / SoundData.Rate) % (2 * MathF.Tau);
            var half = MathF.Sin(phase / 2);
            var source = (cords * (1 - breath) * (1 + rough * half) + noise * breath * 1.5f) * level[i];
            sound[i] = low.Pass(source) + (0.15f + 0.85f * open[i]) * (0.8f * middle.Pass(source) + 0.45f * high.Pass(source))
                + source * 0.06f;
        }
        return sound;
    }

    /// <summary>A short soft bark.</summary>
    public static float[] Woof(float pitch, float seconds) => Sing(seconds,
        [(0, pitch * 0.6f), (seconds * 0.25f, pitch), (seconds * 0.5f, pitch * 0.85f), (seconds, pitch * 0.45f)],
        [(0, 0), (seconds * 0.12f, 1), (seconds * 0.5f, 0.6f), (seconds, 0.002f)],
        [(0, 0.1f), (seconds * 0.3f, 0.9f), (seconds * 0.6f, 0.5f), (seconds, 0.05f)], 0.14f, 0.35f);

    /// <summary>A pleading little tone through the nose.</summary>
    public static float[] Whimper(float from, float to, float seconds) => Sing(seconds,
        [(0, from), (seconds * 0.65f, to), (seconds, to * 0.82f)],
        [(0, 0), (seconds * 0.3f, 0.7f), (seconds * 0.7f, 1), (seconds, 0)],
        [(0, 0.05f), (seconds * 0.7f, 0.3f), (seconds, 0.1f)], 0.05f);

    /// <summary>One breath with the tongue out.</summary>
    public static float[] Pant(float seconds, float open) => Sing(seconds, 200,
        [(0, 0), (seconds * 0.35f, 1), (seconds * 0.6f, 0.6f), (seconds, 0)],
        [(0, open * 0.7f), (seconds * 0.4f, open), (seconds, open * 0.6f)], 1);
}
