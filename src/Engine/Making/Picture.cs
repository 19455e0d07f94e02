namespace KAVRO.Engine;

/// <summary>Colours in rows from the top, four bytes each, multiplied by their opacity.</summary>
public sealed class Pixels : IKept<Pixels>
{
    byte[]? bytes;

    /// <summary>Packed once, for the cache and for the wait.</summary>
    PackedPixels? packed;

    public Pixels(int width, int height, byte[] bytes)
    {
        Width = width;
        Height = height;
        this.bytes = bytes;
    }

    Pixels(PackedPixels packed)
    {
        Width = packed.Width;
        Height = packed.Height;
        this.packed = packed;
    }

    public Pixels(int width, int height) : this(width, height, new byte[width * height * 4]) { }

    public int Width { get; }
    public int Height { get; }
    public byte[] Bytes => bytes ??= Packed.Unpack().Bytes;
    public int ByteCount => Width * Height * 4;

    internal PackedPixels Packed => packed ??= PackedPixels.Of(this);

    /// <summary>The colour between the four nearest pixels, parts from 0 to 1; clear beyond the edges.</summary>
    public Vector4 Between(Vector2 place)
    {
        place -= new Vector2(0.5f);
        int x = (int)MathF.Floor(place.X), y = (int)MathF.Floor(place.Y);
        return Vector4.Lerp(Vector4.Lerp(At(x, y), At(x + 1, y), place.X - x), Vector4.Lerp(At(x, y + 1), At(x + 1, y + 1), place.X - x), place.Y - y);
    }

    /// <summary>Clears what lies outside of round corners. Only for pixels that nobody has packed yet.</summary>
    public void RoundCorners(float radius)
    {
        for (var y = 0; y < radius; y++)
            for (var x = 0; x < radius; x++)
            {
                var inside = radius - Vector2.Distance(new(x + 0.5f, y + 0.5f), new(radius)) + 0.5f;
                if (inside >= 1)
                    continue;
                foreach (var column in (int[])[x, Width - 1 - x])
                    foreach (var row in (int[])[y, Height - 1 - y])
                        foreach (ref var part in Bytes.AsSpan((row * Width + column) * 4, 4))
                            part = (byte)(part * Math.Max(inside, 0));
            }
    }

    /// <summary>The same colours, not multiplied by their opacity: as files and other programs want them.</summary>
    public byte[] Straight()
    {
        var straight = (byte[])Bytes.Clone();
        for (var i = 0; i < straight.Length; i += 4)
            if (straight[i + 3] is > 0 and < 255 and var alpha)
                for (var c = i; c < i + 3; c++)
                    straight[c] = (byte)Math.Min(255, straight[c] * 255 / alpha);
        return straight;
    }

    Vector4 At(int x, int y)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height)
            return Vector4.Zero;
        var at = (y * Width + x) * 4;
        return new Vector4(Bytes[at], Bytes[at + 1], Bytes[at + 2], Bytes[at + 3]) / 255;
    }

    public void Write(BinaryWriter to) => Packed.Write(to);

    public static Pixels Read(BinaryReader from) => new(PackedPixels.Read(from));
}

/// <summary>A picture of known size whose pixels follow when they are made.</summary>
public class Picture(string name, int width, int height, Func<Pixels> make) : Made<Pixels>(name, make)
{
    /// <summary>The most pixels, in all and along each side, of a picture that shares a texture with others.</summary>
    const int MostShared = 1024 * 768;
    const int WidestShared = 2000;
    const int HighestShared = 700;

    Pixels? painted;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Repeats beyond its edges: a material's pattern, on walls and cloth.</summary>
    public bool Tiles { get; set; }

    /// <summary>Where the device keeps it, while it does.</summary>
    public AtlasRegion? OnPage
    {
        get => Holding.OnPage;
        set => Holding.OnPage = value;
    }

    /// <summary>Set by a device whose textures are the process's own memory.</summary>
    internal static bool KeptPacked { get; set; }

    internal bool Painted => painted != null;

    /// <summary>Large pictures and those that are painted on have a texture of their own, and go with their scene.</summary>
    internal bool StandsAlone => Painted || Width * Height > MostShared || Width > WidestShared || Height > HighestShared;

    /// <summary>
    /// Shows other pixels of the same size from now on, in this picture alone: for pictures that are painted on. It
    /// holds on to them; after painting on them again, call this again.
    /// </summary>
    public void Change(Pixels pixels)
    {
        if (pixels.Width != Width || pixels.Height != Height)
            throw new ArgumentException($"{Name} is {Width} x {Height}, not {pixels.Width} x {pixels.Height}");
        if (!Painted)
            LetGo();
        painted = pixels;
        Holding.LeaveDevice();
        Finish(pixels);
        Use();
    }

    /// <summary>For who is about to draw it: whether it can be.</summary>
    internal bool IsOn(IDrawing device)
    {
        Use();
        return OnPage != null || device.Has(this);
    }

    private protected override object Stored(Pixels pixels) =>
        Painted ? pixels
        : KeptPacked ? pixels.Packed
        : new Pixels(pixels.Width, pixels.Height, pixels.Bytes); // unpacked here, and not while a picture is drawn

    private protected override Holding Hold()
    {
        var holding = Painted ? Holdings.Of(this) : base.Hold();
        holding.Large = StandsAlone;
        if (painted != null)
            Fill(holding, painted);
        return holding;
    }
}

/// <summary>Distances to the four edges of a plate that keep their size when it is stretched.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public Border(float all) : this(all, all, all, all) { }
}

/// <summary>
/// A picture, or a cell of one, with the size it has in the game: 100 of its units are one unit of the
/// scene and 100 units of a canvas, however finely it was drawn.
/// </summary>
public sealed class Sprite(string name, Picture picture, Vector2 size)
{
    public string Name { get; } = name;
    public Picture Picture { get; } = picture;
    public Vector2 Size { get; } = size;

    /// <summary>The cell within the picture: left, top, width, height, each as a part of the whole.</summary>
    public Vector4 Cell { get; init; } = new(0, 0, 1, 1);

    /// <summary>The point that stands on the node: (0, 0) is the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>Edges that don't stretch, in units of the sprite.</summary>
    public Border Border { get; init; }

    /// <summary>How far the picture reaches beyond the rectangle that shows it: a plate's outline and shadow.</summary>
    public float Beyond { get; init; }

    public Sprite(string name, int width, int height, Func<Pixels> make)
        : this(name, new Picture(name, width, height, make), new(width, height)) { }

    /// <summary>Cuts a sheet of equal cells, from the upper left row by row, into its frames.</summary>
    public static Sprite[] Frames(string name, Picture sheet, int columns, int rows, int count, Vector2 size)
    {
        var frames = new Sprite[count];
        for (var i = 0; i < count; i++)
            frames[i] = new($"{name}_{i}", sheet, size)
            {
                Cell = new(i % columns / (float)columns, i / columns / (float)rows, 1f / columns, 1f / rows),
            };
        return frames;
    }

    public override string ToString() => Name;
}
