using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>Samples at 44,100 a second; with two channels left and right take turns. Music is long: it is held as small as it is kept.</summary>
public sealed class SoundData(short[] samples, int channels) : IKept<SoundData>
{
    public const int Rate = 44100;

    /// <param name="samples">From -1 to 1.</param>
    public SoundData(float[] samples, int channels = 1)
        : this(Array.ConvertAll(samples, s => (short)Math.Clamp(MathF.Round(s * short.MaxValue), short.MinValue, short.MaxValue)), channels) { }

    public short[] Samples { get; } = samples;
    public int Channels { get; } = channels;

    public int ByteCount => Samples.Length * sizeof(short);

    /// <summary>Samples of one channel.</summary>
    public int Length => Samples.Length / Channels;

    /// <summary>From -1 to 1 again.</summary>
    public float[] ToWave() => Array.ConvertAll(Samples, s => s / (float)short.MaxValue);

    public void Write(BinaryWriter to)
    {
        to.Write(Channels);
        to.Write(Samples.Length);
        to.Write(MemoryMarshal.AsBytes(Samples.AsSpan()));
    }

    public static SoundData Read(BinaryReader from)
    {
        var channels = from.ReadInt32();
        var samples = new short[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return new(samples, channels);
    }
}

/// <summary>A sound of known length whose samples follow when they are made.</summary>
public sealed class Sound(string name, float length, Func<SoundData> make) : Made<SoundData>(name, make)
{
    /// <summary>Seconds.</summary>
    public float Length { get; } = length;
}
