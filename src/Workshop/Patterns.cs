using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// Tiles for <see cref="Material.Pattern"/>. Only the marks are painted; between them the material's own
/// colour shows, and under them it is multiplied with the mark's.
/// </summary>
public static class Patterns
{
    /// <summary>A tile is 100 units wide.</summary>
    const float Side = 100;

    public static Picture Stripes(string mark) => Tile("Stripes", mark, Box(Side + 4, Side / 2));
    public static Picture Upright(string mark) => Tile("Upright", mark, Box(Side / 2, Side + 4));
    public static Picture Dots(string mark) => Tile("Dots", mark, Circle(15).At(-25, -25) + Circle(15).At(25, 25));
    public static Picture Stars(string mark) => Tile("Stars", mark, Star(5, 20, 11, 3).At(-25, -25) + Star(5, 20, 11, 3).At(25, 25));
    public static Picture Hearts(string mark) => Tile("Hearts", mark, Heart(34).At(-25, -25) + Heart(34).At(25, 25));

    /// <summary>Like a tablecloth: where two bands cross, the mark counts twice.</summary>
    public static Picture Checks(string mark) => Tile("Checks", mark + "90", Box(Side, Side / 2), Box(Side / 2, Side));

    public static Picture Blossoms(string mark) => Tile("Blossoms", mark,
        Circle(7.5f).At(0, 12).Around(5).At(-25, -25) + Circle(7.5f).At(0, 12).Around(5).Turn(30).At(25, 25));

    /// <summary>Crossing slants, as on a pineapple.</summary>
    public static Picture Lattice(string mark) => Tile("Lattice", mark,
        Box(142, 7).Turn(45) + Box(142, 7).Turn(-45) + Circle(6).At(50, 0) + Circle(6).At(0, 50));

    public static Picture Pips(string mark) => Tile("Pips", mark, Drop(7, 22).At(-25, -25) + Drop(7, 22).At(25, 25));

    public static Picture Ripples(string mark) => Tile("Ripples", mark,
        Arc(14, 200, 340, 6).At(13, 0).Mirror().At(-25, -20) + Arc(14, 200, 340, 6).At(13, 0).Mirror().At(25, 30));

    /// <summary>The uneven spots of a fur.</summary>
    public static Picture Spots(string mark) => Tile("Spots", mark,
        Blob((-38, -30), (-24, -38), (-12, -28), (-18, -12), (-32, -14)) + Blob((10, 6), (26, 2), (34, 16), (22, 28), (8, 22))
        + Blob((-36, 26), (-26, 22), (-20, 32), (-30, 40)) + Blob((24, -36), (36, -34), (34, -22), (22, -24)) + Circle(5).At(-4, 44) + Circle(4).At(4, -12));

    /// <summary>The stripes of a tiger: they swell and end.</summary>
    public static Picture Tiger(string mark) => Tile("Tiger", mark,
        Blob((-44, 30), (-10, 22), (22, 30), (-8, 36)) + Blob((-10, -4), (22, -14), (50, -4), (24, 2)) + Blob((-40, -34), (-14, -42), (10, -34), (-12, -28)));

    // --- single marks, for skins that say where each of them lies

    public const int MarksInPicture = 4;

    public static Picture SpotMarks(string mark) => Marks("SpotMarks", mark,
        Blob((-40, -8), (-22, -38), (14, -40), (40, -14), (34, 22), (4, 40), (-30, 30)),
        Blob((-36, 12), (-38, -20), (-8, -40), (24, -34), (40, 2), (22, 34), (-12, 38)),
        Blob((-40, 4), (-16, -34), (20, -32), (40, -4), (26, 36), (-14, 34)),
        Blob((-34, -22), (0, -38), (34, -26), (38, 10), (12, 40), (-26, 32), (-40, 6)));

    /// <summary>They swell and end, and no two are alike.</summary>
    public static Picture TigerMarks(string mark) => Marks("TigerMarks", mark,
        Blob((-44, -4), (-18, -34), (14, -36), (44, 6), (10, 26), (-20, 30)),
        Blob((-44, 10), (-10, -24), (24, -38), (44, -8), (16, 22), (-16, 36)),
        Blob((-44, 0), (-22, -28), (20, -30), (44, 0), (22, 32), (-20, 28)),
        Blob((-44, -10), (-14, -36), (20, -26), (44, 4), (14, 36), (-18, 24)));

    public static Picture HeartMarks(string mark) => Marks("HeartMarks", mark, Alike(Heart(80)));

    public static Picture StarMarks(string mark) => Marks("StarMarks", mark, Alike(Star(5, 42, 23, 6)));

    public static Picture BlossomMarks(string mark) => Marks("BlossomMarks", mark, Alike(Circle(15).At(0, 25).Around(5)));

    /// <summary>The mark is the sky; the stars keep the material's own colour.</summary>
    public static Picture NightMarks(string mark)
    {
        var sky = Box(Side + 12, Side + 12);
        return Marks("NightMarks", mark, sky - Star(5, 40, 20, 5), sky - Star(4, 40, 14, 4), sky - Circle(17), sky - Star(5, 34, 17, 5));
    }

    static Shape[] Alike(Shape shape) => [shape, shape, shape, shape];

    /// <summary>Each has a square of its own.</summary>
    static Picture Marks(string name, string mark, params Shape[] marks) => new($"{name} {mark}", 128 * marks.Length, 128, () =>
    {
        var drawing = new Drawing(Side * marks.Length, Side, 1.28f);
        for (var i = 0; i < marks.Length; i++)
            drawing.Fill(marks[i].At((i - (marks.Length - 1) / 2f) * Side, 0), Colour.Hex(mark), 6);
        return drawing.Finish();
    })
    { Tiles = true };

    // --- floors and walls

    /// <summary>Four boards along the first axis, with joints, a little grain, and no two alike.</summary>
    public static Picture Planks(string mark) => Tile("Planks", 512, mark,
    [
        .. Enumerable.Range(0, 4).Select(i => (Box(Side, 24.4f).At(0, i * 25 - 37.5f), 0.1f + i * 7 % 4 * 0.13f)),
        .. Enumerable.Range(0, 4).Select(i => (Box(Side, 0.7f).At(0, i * 25 - 25), 1f)),
        .. Enumerable.Range(0, 4).Select(i => (Box(0.7f, 25).At(i * 37 % 100 - 50, i * 25 - 37.5f), 1f)),
        .. Enumerable.Range(0, 12).Select(i => (Line(i * 31 % 100 - 50, i * 8.4f - 47, i * 31 % 100 - 24, i * 8.4f - 46.4f, 0.8f, 0.2f), 0.5f)),
    ]);

    /// <summary>Square tiles with bright joints between them, some a little darker.</summary>
    public static Picture Tiles(string mark) => Tile("Tiles", 256, mark,
        [.. Enumerable.Range(0, 16).Select(i => (Box(23.4f, 23.4f, 2).At(i % 4 * 25 - 37.5f, i / 4 * 25 - 37.5f), 0.55f + i * 7 % 16 / 36f))]);

    /// <summary>Rows of round shingles, each row shifted by half.</summary>
    public static Picture Shingles(string mark) => Tile("Shingles", 256, mark,
    [
        .. Enumerable.Range(0, 8).Select(i => (Arc(12.5f, 180, 360, 2.2f).At(i % 4 * 25 - 37.5f + i / 4 * 12.5f, 25 - i / 4 * 50), 1f)),
        .. Enumerable.Range(0, 8).Select(i => (Box(21, 22, 9).At(i % 4 * 25 - 37.5f + i / 4 * 12.5f, 30 - i / 4 * 50), 0.1f + i * 5 % 8 * 0.05f)),
    ]);

    /// <summary>Soft patches of deeper green, with clover here and there.</summary>
    public static Picture Meadow(string mark) => Tile("Meadow", 512, mark,
    [
        .. Enumerable.Range(0, 9).Select(i => (Oval(9 + i * 7 % 12, 5 + i * 5 % 7).Turn(i * 50).At(i * 37 % 100 - 50, i * 61 % 100 - 50), 0.34f)),
        .. Enumerable.Range(0, 26).Select(i => (Oval(0.55f, 0.8f).At(0, 0.8f).Around(3 + i % 2).Turn(i * 40).At(i * 43 % 100 - 50, i * 71 % 97 - 48), 0.7f)),
    ], soft: 5);

    static Picture Tile(string name, string mark, params Shape[] layers) => Tile(name, 128, mark, Array.ConvertAll(layers, layer => (layer, 1f)));

    /// <summary>The meadow after the mower: broad bands along the first axis, with clover here and there.</summary>
    public static Picture Mown(string mark) => Tile("Mown", 512, mark,
    [
        // so wide that its ends stay out of the tile, on which it is laid three times
        (Box(4 * Side, Side / 2), 0.12f),
        .. Enumerable.Range(0, 14).Select(i => (Oval(0.5f, 0.7f).At(0, 0.7f).Around(3 + i % 2).Turn(i * 40).At(i * 43 % 100 - 50, i * 71 % 97 - 48), 0.7f)),
    ], soft: 2);

    /// <param name="soft">The width over which faint marks fade.</param>
    static Picture Tile(string name, int pixels, string mark, (Shape Shape, float Strength)[] layers, float soft = 0) => new($"{name} {mark}", pixels, pixels, () =>
    {
        var drawing = new Drawing(Side, Side, pixels / Side);
        // what sticks out on one side comes in on the other
        foreach (var (shape, strength) in layers)
            for (var x = -1; x <= 1; x++)
                for (var y = -1; y <= 1; y++)
                    drawing.Fill(shape.At(x * Side, y * Side), Colour.Hex(mark) is var c ? c.WithAlpha(c.A * strength) : default, strength < 0.5f && soft > 0 ? soft : 192f / pixels);
        return drawing.Finish();
    })
    { Tiles = true };
}
