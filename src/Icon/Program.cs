using System.Buffers.Binary;
using KAVRO.Workshop;

// Draws the icon of a release into a file that the system reads: Icon FILE.ico for Windows, Icon FILE.icns for macOS.
if (args is not [var path])
{
    Console.Error.WriteLine("Icon FILE.ico or FILE.icns");
    return 2;
}
using var file = File.Create(path);
if (Path.GetExtension(path) == ".icns")
    WriteForMac(file);
else
    WriteForWindows(file);
return 0;

static byte[] Drawn(int size)
{
    var png = new MemoryStream();
    Png.Write(Signs.Icon(size).MakeNow(), png);
    return png.ToArray();
}

// a list of what follows, then the pictures themselves
static void WriteForWindows(Stream to)
{
    const int HeadLength = 6;
    const int EntryLength = 16;

    var sizes = new[] { 16, 24, 32, 48, 64, 256 };
    var pictures = sizes.Select(Drawn).ToArray();
    var write = new BinaryWriter(to);
    write.Write((short)0);
    write.Write((short)1);
    write.Write((short)sizes.Length);
    var start = HeadLength + EntryLength * sizes.Length;
    for (var i = 0; i < sizes.Length; i++)
    {
        // 256 is written as 0
        write.Write((byte)sizes[i]);
        write.Write((byte)sizes[i]);
        write.Write((short)0);
        write.Write((short)1);
        write.Write((short)32);
        write.Write(pictures[i].Length);
        write.Write(start);
        start += pictures[i].Length;
    }
    foreach (var picture in pictures)
        write.Write(picture);
}

// each picture with its kind and length before it, and so the whole
static void WriteForMac(Stream to)
{
    const int HeadLength = 8;

    var pictures = new[] { ("ic07", 128), ("ic08", 256), ("ic09", 512) }
        .Select(entry => (Kind: entry.Item1, Png: Drawn(entry.Item2)))
        .ToArray();
    Head("icns", pictures.Sum(picture => HeadLength + picture.Png.Length));
    foreach (var (kind, png) in pictures)
    {
        Head(kind, png.Length);
        to.Write(png);
    }

    void Head(string kind, int length)
    {
        var head = new byte[HeadLength];
        System.Text.Encoding.ASCII.GetBytes(kind, head);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), HeadLength + length);
        to.Write(head);
    }
}
