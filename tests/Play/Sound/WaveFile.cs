/*
 * Writes a sound as a WAVE file with a fixed header of 44 bytes, and reads such a file back by
 * looking at fixed places in that header.
 */
using System.Runtime.InteropServices;

namespace KAVRO.Play;

/// <summary>A sound file that every player opens: 16 bits, uncompressed.</summary>
static class WaveFile
{
    const int HeaderLength = 44;

    public static void Write(string path, SoundData sound)
    {
        using var to = new BinaryWriter(File.Create(path));
        to.Write("RIFF"u8);
        // The size leaves out the first 8 bytes: 1000 bytes of sound give 1036.
        to.Write(HeaderLength - 8 + sound.ByteCount);
        to.Write("WAVEfmt "u8);
        // The format block is 16 bytes long, and the 1 after it means uncompressed.
        to.Write(16);
        to.Write((short)1);
        to.Write((short)sound.Channels);
        to.Write(SoundData.Rate);
        to.Write(SoundData.Rate * sound.Channels * sizeof(short));
        to.Write((short)(sound.Channels * sizeof(short)));
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(sound.ByteCount);
        to.Write(MemoryMarshal.AsBytes(sound.Samples.AsSpan()));
    }

    /// <summary>Only what <see cref="Write"/> wrote.</summary>
    public static SoundData Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        // The length is checked first, so the other two looks stay within the file. Rate sits at
        // byte 24, channels at 22.
        if (bytes.Length < HeaderLength || !bytes.AsSpan(36, 4).SequenceEqual("data"u8) || BitConverter.ToInt32(bytes, 24) != SoundData.Rate)
            throw new PlayException($"{path} is no recording of the robot");
        return new(MemoryMarshal.Cast<byte, short>(bytes.AsSpan(HeaderLength)).ToArray(), BitConverter.ToInt16(bytes, 22));
    }
}
