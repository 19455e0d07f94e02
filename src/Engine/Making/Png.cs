/*
 * Encodes pixels as a PNG: signature, header, all rows in one compressed chunk, end. Write builds
 * the bodies in this order, and Chunk frames each with its length and a checksum taken from the
 * table.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace KAVRO.Engine;

/// <summary>Writes pictures for people to look at.</summary>
public static class Png
{
    /// <summary>
    /// The CRC-32 remainder of each byte value, so that Chunk can go byte by byte.
    /// </summary>
    static readonly uint[] table = [.. Enumerable.Range(0, 256).Select(n =>
    {
        var c = (uint)n;
        for (var k = 0; k < 8; k++)
            c = (c & 1) != 0 ? 0xEDB88320 ^ (c >> 1) : c >> 1;
        return c;
    })];

    public static void Save(Pixels pixels, string path)
    {
        using var file = File.Create(path);
        Write(pixels, file);
    }

    public static void Write(Pixels pixels, Stream to)
    {
        to.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, pixels.Width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), pixels.Height);
        // Eight bits a part; type 6 below is red, green, blue and opacity. The last three bytes
        // stay 0, so rows aren't interlaced.
        head[8] = 8;
        head[9] = 6;
        Chunk(to, "IHDR"u8, head);
        var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            var bytes = pixels.Straight();
            for (var y = 0; y < pixels.Height; y++)
            {
                // Each row begins with its filter type, 0 for none: 2 pixels take 9 bytes.
                zip.WriteByte(0);
                zip.Write(bytes, y * pixels.Width * 4, pixels.Width * 4);
            }
        }
        Chunk(to, "IDAT"u8, packed.ToArray());
        Chunk(to, "IEND"u8, []);
    }

    static void Chunk(Stream to, ReadOnlySpan<byte> kind, byte[] body)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, body.Length);
        to.Write(number);
        to.Write(kind);
        to.Write(body);
        // The checksum covers kind and body, not the length.
        var crc = 0xFFFFFFFFu;
        foreach (var b in kind)
            crc = table[(crc ^ b) & 255] ^ (crc >> 8);
        foreach (var b in body)
            crc = table[(crc ^ b) & 255] ^ (crc >> 8);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~crc);
        to.Write(number);
    }
}
