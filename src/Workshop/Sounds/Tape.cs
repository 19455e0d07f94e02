namespace KAVRO.Workshop;

/// <summary>
/// Where voices are put together. A tape that goes round takes what runs over its end in at its start, so the
/// loop has no seam.
/// </summary>
public sealed class Tape(float seconds, int channels = 1, bool round = false)
{
    const int Block = 64;

    /// <summary>The loudest that any sample may get: -6 dB.</summary>
    public const float Ceiling = 0.5f;

    readonly float[][] tracks = [.. Enumerable.Range(0, channels).Select(_ => new float[Voices.Samples(seconds)])];

    int Length => tracks[0].Length;

    /// <summary>Lays a voice on the tape; the side goes from -1 (left) to 1 (right).</summary>
    public Tape Put(float at, float[] voice, float loud = 1, float side = 0)
    {
        var start = Voices.Samples(at);
        for (var c = 0; c < tracks.Length; c++)
        {
            var level = loud * (tracks.Length == 1 ? 1 : MathF.Sqrt(1 + (c == 0 ? -side : side)));
            for (var done = 0; done < voice.Length;)
            {
                var to = (start + done) % Length;
                if (!round && start + done >= Length)
                    break;
                var part = Math.Min(voice.Length - done, Length - to);
                var source = voice.AsSpan(done, part);
                var target = tracks[c].AsSpan(to, part);
                for (var i = 0; i < part; i++)
                    target[i] += source[i] * level;
                done += part;
            }
        }
        return this;
    }

    /// <summary>Sets the sounds in a soft room: how much of it is heard, and how long it answers.</summary>
    public Tape Room(float wet, float answer = 0.6f)
    {
        for (var c = 0; c < tracks.Length; c++)
        {
            // four echoes that feed each other crosswise; ears of a pair hear slightly different rooms
            int[] lengths = [1187 + 61 * c, 1453 - 43 * c, 1777 + 37 * c, 2129 - 71 * c];
            var lines = lengths.Select(n => new float[n]).ToArray();
            var keep = lengths.Select(n => MathF.Pow(0.001f, n / (answer * SoundData.Rate))).ToArray();
            var (w, x, y, z) = (0f, 0f, 0f, 0f);
            var track = tracks[c];
            // what still sounds at the loop's end is heard at its start
            for (var i = round ? -Math.Min(Length, Voices.Samples(answer)) : 0; i < Length; i++)
            {
                var dry = track[i < 0 ? i + Length : i];
                ref var a = ref lines[0][(i + Length) % lengths[0]];
                ref var b = ref lines[1][(i + Length) % lengths[1]];
                ref var d = ref lines[2][(i + Length) % lengths[2]];
                ref var e = ref lines[3][(i + Length) % lengths[3]];
                w += (a - w) * 0.45f;
                x += (b - x) * 0.45f;
                y += (d - y) * 0.45f;
                z += (e - z) * 0.45f;
                var half = (w + x + y + z) / 2;
                a = dry + (half - w) * keep[0];
                b = dry + (half - x) * keep[1];
                d = dry + (half - y) * keep[2];
                e = dry + (half - z) * keep[3];
                if (i >= 0)
                    track[i] = dry + (w - x + y - z) * wet / 2;
            }
        }
        return this;
    }

    /// <summary>Brings the whole to a loudness (1 is that of an effect), holds its peaks, and rounds its ends.</summary>
    public SoundData Finish(float loud = 1)
    {
        if (!round)
            foreach (var track in tracks)
                Trim(track);
        var heard = tracks.Max(Loudness);
        var peak = tracks.Max(track => track.Max(MathF.Abs));
        // a short sharp sound would need more than the ceiling: it may be pressed by 4 dB, not more
        var gain = Math.Min(loud * 0.16f / heard, Ceiling * 1.6f / peak);
        foreach (var track in tracks)
            for (var i = 0; i < track.Length; i++)
                track[i] *= gain;
        Limit();
        var samples = new float[Length * tracks.Length];
        for (var c = 0; c < tracks.Length; c++)
            for (var i = 0; i < Length; i++)
                samples[i * tracks.Length + c] = tracks[c][i];
        return new(samples, tracks.Length);
    }

    /// <summary>Takes out what no speaker can play, and lets start and end rise from and fall to silence.</summary>
    static void Trim(float[] track)
    {
        float low = 0, last = Math.Min(track.Length / 4, 900);
        for (var i = 0; i < track.Length; i++)
        {
            low += (track[i] - low) * 0.004f;
            track[i] = (track[i] - low) * Math.Min(1, i / 30f) * Math.Min(1, (track.Length - 1 - i) / last);
        }
    }

    /// <summary>
    /// Of an effect the loudest twentieth of a second, of a loop its mean; the deep end counts for less, as it
    /// does to ears.
    /// </summary>
    float Loudness(float[] track)
    {
        var window = round ? track.Length : SoundData.Rate / 20;
        float low = 0, sum = 0, most = 0;
        for (var i = 0; i < track.Length; i++)
        {
            low += (track[i] - low) * 0.035f;
            sum += (track[i] - low) * (track[i] - low);
            if (i % window == window - 1 || i == track.Length - 1)
                (most, sum) = (Math.Max(most, sum), 0);
        }
        return MathF.Sqrt(most / window) + 1e-9f;
    }

    /// <summary>
    /// Turns loud places down before they come. The level at each border of two blocks suits both of them, so
    /// the straight way between two borders never lets a peak through.
    /// </summary>
    void Limit()
    {
        var blocks = (Length + Block - 1) / Block;
        var level = new float[blocks + 1];
        Array.Fill(level, 1);
        for (var b = 0; b < blocks; b++)
        {
            var peak = 0f;
            foreach (var track in tracks)
                foreach (var sample in track.AsSpan(b * Block, Math.Min(Block, Length - b * Block)))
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
        foreach (var track in tracks)
            for (var i = 0; i < Length; i++)
                track[i] *= level[i / Block] + (level[i / Block + 1] - level[i / Block]) * (i % Block) / Block;
    }
}
