/*
 * Deflates a picture's raw bytes and inflates them again on demand, with width and height kept
 * beside them, since the packed bytes alone don't tell the size.
 */
using System.IO.Compression;

namespace KAVRO.Engine;

/// <summary>Pixels that lie in the cache or wait to be shown, in a fraction of their room.</summary>
sealed class PackedPixels(int width, int height, byte[] packed)
{
    public int Width => width;
    public int Height => height;

    public static PackedPixels Of(Pixels pixels)
    {
        var stream = new MemoryStream();
        // The packer writes its last block only when disposed, so this must end before the stream
        // is copied out.
        using (var packer = new DeflateStream(stream, new ZLibCompressionOptions { CompressionLevel = 2 }))
            packer.Write(pixels.Bytes);
        return new(pixels.Width, pixels.Height, stream.ToArray());
    }

    public Pixels Unpack()
    {
        var pixels = new Pixels(width, height);
        using var unpacker = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        // Throws if the packed bytes yield fewer than width * height * 4.
        unpacker.ReadExactly(pixels.Bytes);
        return pixels;
    }

    public void Write(BinaryWriter to)
    {
        to.Write(width);
        to.Write(height);
        to.Write(packed.Length);
        to.Write(packed);
    }

    public static PackedPixels Read(BinaryReader from) => new(from.ReadInt32(), from.ReadInt32(), from.ReadBytes(from.ReadInt32()));
}
