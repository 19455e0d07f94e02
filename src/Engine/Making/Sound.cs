using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>Samples at 44,100 a second; with two channels left and right take turns. Music is long: it is held as small as it is kept.</summary>
public sealed class SoundData(short[] samples, int channels) : IKept<SoundData>
{
    public const int Rate = 44100;

    /// <param name="samples">From -1 to 1.</param>
    public SoundData(float[] samples, int channels = 1)
        : this(Array.ConvertAll(samples, s => (short)Math.Clamp(MathF.Round(s * short.MaxValue), short.MinValue, short.MaxValue)), channels) { }

    /// <summary>With a tune, only what its notes are played from.</summary>
    public short[] Samples { get; } = samples;

    public int Channels { get; } = channels;

    public Tune? Tune { get; init; }

    public int ByteCount => Samples.Length * sizeof(short);

    /// <summary>Samples of one channel.</summary>
    public int Length => Tune?.Length ?? Samples.Length / Channels;

    /// <summary>From -1 to 1 again, as it is heard.</summary>
    public float[] ToWave() => Tune == null ? Array.ConvertAll(Samples, s => s / (float)short.MaxValue) : Play(Tune);

    float[] Play(Tune tune)
    {
        // what rings at the end is heard at the start: the last seconds come first
        var lead = Math.Min(tune.Length, 4 * Rate);
        var player = new TunePlayer(Samples, tune, tune.Length - lead);
        for (var i = 0; i < lead; i++)
            player.Next();
        var wave = new float[tune.Length * Channels];
        for (var i = 0; i < wave.Length; i += Channels)
            player.Next().CopyTo(wave, i);
        return wave;
    }

    public void Write(BinaryWriter to)
    {
        to.Write(Channels);
        to.Write(Samples.Length);
        to.Write(MemoryMarshal.AsBytes(Samples.AsSpan()));
        to.Write(Tune != null);
        Tune?.Write(to);
    }

    public static SoundData Read(BinaryReader from)
    {
        var channels = from.ReadInt32();
        var samples = new short[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return new(samples, channels) { Tune = from.ReadBoolean() ? Tune.Read(from) : null };
    }
}

/// <summary>How the mixer treats a sound.</summary>
public enum SoundRole
{
    Effect,

    /// <summary>Music steps back for it.</summary>
    Jingle,

    /// <summary>It comes and goes softly.</summary>
    Music,
}

/// <summary>A sound of known length whose samples follow when they are made.</summary>
public sealed class Sound(string name, float length, Func<SoundData> make) : Made<SoundData>(name, make)
{
    public SoundRole Role { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; } = length;
}
