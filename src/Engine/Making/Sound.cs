using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>Samples from -1 to 1 at 44,100 a second; with two channels left and right take turns.</summary>
public sealed class SoundData(float[] samples, int channels = 1) : IKept<SoundData>
{
    public const int Rate = 44100;

    public float[] Samples { get; } = samples;
    public int Channels { get; } = channels;

    public void Write(BinaryWriter to)
    {
        to.Write(Channels);
        to.Write(Samples.Length);
        var small = new short[Samples.Length];
        for (var i = 0; i < small.Length; i++)
            small[i] = (short)Math.Clamp(MathF.Round(Samples[i] * short.MaxValue), short.MinValue, short.MaxValue);
        to.Write(MemoryMarshal.AsBytes(small.AsSpan()));
    }

    public static SoundData Read(BinaryReader from)
    {
        var channels = from.ReadInt32();
        var small = new short[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(small.AsSpan()));
        return new(Array.ConvertAll(small, s => s / (float)short.MaxValue), channels);
    }
}

/// <summary>A sound of known length whose samples follow when they are made.</summary>
public sealed class Sound(string name, float length, Func<SoundData> make) : Made<SoundData>(name, make)
{
    /// <summary>Seconds.</summary>
    public float Length { get; } = length;
}
