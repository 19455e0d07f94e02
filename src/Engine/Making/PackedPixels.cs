using System.IO.Compression;

namespace KAVRO.Engine;

/// <summary>Pixels that wait to be shown, in a fraction of their room.</summary>
sealed class PackedPixels(int width, int height, byte[] packed)
{
    public static PackedPixels Of(Pixels pixels)
    {
        var stream = new MemoryStream();
        using (var packer = new DeflateStream(stream, CompressionLevel.Fastest))
            packer.Write(pixels.Bytes);
        return new(pixels.Width, pixels.Height, stream.ToArray());
    }

    public Pixels Unpack()
    {
        var pixels = new Pixels(width, height);
        using var unpacker = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacker.ReadExactly(pixels.Bytes);
        return pixels;
    }
}
