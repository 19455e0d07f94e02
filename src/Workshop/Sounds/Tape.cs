namespace KAVRO.Workshop;

/// <summary>
/// Where voices are put together to a sound. A tape that goes round takes what runs over its end in at its start, so the
/// loop has no seam.
/// </summary>
public sealed class Tape(float seconds, bool round = false)
{
    const int Block = 64;

    /// <summary>The loudest that any sample may get: two such sounds and music together still pass the mixer unpressed.</summary>
    public const float Ceiling = 0.45f;

    /// <summary>That of an effect, in LUFS: its loudest 400 ms, and of a loop the whole.</summary>
    const double Normal = -18;

    /// <summary>What is short and sharp would need more than the ceiling: it may be pressed by 6 dB, not more.</summary>
    const float MostPressed = 2;

    readonly float[] track = new float[Voices.Samples(seconds)];

    public Tape Put(float at, float[] voice, float loud = 1)
    {
        var start = Voices.Samples(at);
        for (var i = 0; i < voice.Length && (round || start + i < track.Length); i++)
            track[(start + i) % track.Length] += voice[i] * loud;
        return this;
    }

    /// <summary>Sets the sounds in a soft room: how much of it is heard, and how long it answers.</summary>
    public Tape Room(float wet, float answer = 0.6f)
    {
        var reverb = new Reverb(0, wet, answer);
        // what still sounds at the loop's end is heard at its start
        for (var i = round ? track.Length - Math.Min(track.Length, Voices.Samples(answer)) : track.Length; i < track.Length; i++)
            reverb.Pass(track[i]);
        for (var i = 0; i < track.Length; i++)
            track[i] = reverb.Pass(track[i]);
        return this;
    }

    /// <summary>Brings the whole to a loudness (1 is that of an effect), holds its peaks, and rounds its ends.</summary>
    public SoundData Finish(float loud = 1)
    {
        if (!round)
            Trim();
        var heard = round ? Loudness.Whole(track, 1) : Loudness.Loudest(track, 1);
        var gain = Math.Min(loud * (float)Math.Pow(10, (Normal - heard) / 20), Ceiling * MostPressed / track.Max(MathF.Abs));
        for (var i = 0; i < track.Length; i++)
            track[i] *= gain;
        Limit();
        return new(track);
    }

    /// <summary>Takes out what no speaker can play, and lets start and end rise from and fall to silence.</summary>
    void Trim()
    {
        float low = 0, last = Math.Min(track.Length / 4, 900);
        for (var i = 0; i < track.Length; i++)
        {
            low += (track[i] - low) * 0.004f;
            track[i] = (track[i] - low) * Math.Min(1, i / 30f) * Math.Min(1, (track.Length - 1 - i) / last);
        }
    }

    /// <summary>
    /// Turns loud places down before they come. The level at each border of two blocks suits both of them, so
    /// the straight way between two borders never lets a peak through.
    /// </summary>
    void Limit()
    {
        var blocks = (track.Length + Block - 1) / Block;
        var level = new float[blocks + 1];
        Array.Fill(level, 1);
        for (var b = 0; b < blocks; b++)
        {
            var peak = 0f;
            foreach (var sample in track.AsSpan(b * Block, Math.Min(Block, track.Length - b * Block)))
                peak = Math.Max(peak, Math.Abs(sample));
            var fit = peak > Ceiling ? Ceiling / peak : 1;
            level[b] = Math.Min(level[b], fit);
            level[b + 1] = Math.Min(level[b + 1], fit);
        }
        // turned down within 5 ms, up again within 100; a loop goes round twice
        for (var turn = 0; turn < 2; turn++)
        {
            if (round)
                level[0] = level[blocks] = Math.Min(level[0], level[blocks]);
            for (var b = blocks; b > 0; b--)
                level[b - 1] = Math.Min(level[b - 1], level[b] * 1.3f);
            for (var b = 0; b < blocks; b++)
                level[b + 1] = Math.Min(level[b + 1], level[b] * 1.015f);
        }
        for (var i = 0; i < track.Length; i++)
            track[i] *= level[i / Block] + (level[i / Block + 1] - level[i / Block]) * (i % Block) / Block;
    }
}
