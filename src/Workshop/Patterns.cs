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

    public static Picture Stripes(string mark) => Tile("Stripes", mark, Box(Side, Side / 2));
    public static Picture Upright(string mark) => Tile("Upright", mark, Box(Side / 2, Side));
    public static Picture Dots(string mark) => Tile("Dots", mark, Circle(15).At(-25, -25) + Circle(15).At(25, 25));
    public static Picture Stars(string mark) => Tile("Stars", mark, Star(5, 20, 11, 3).At(-25, -25) + Star(5, 20, 11, 3).At(25, 25));
    public static Picture Hearts(string mark) => Tile("Hearts", mark, Heart(34).At(-25, -25) + Heart(34).At(25, 25));

    /// <summary>Like a tablecloth: where two bands cross, the mark counts twice.</summary>
    public static Picture Checks(string mark) => Tile("Checks", mark + "90", Box(Side, Side / 2), Box(Side / 2, Side));

    /// <summary>The uneven spots of a fur.</summary>
    public static Picture Spots(string mark) => Tile("Spots", mark,
        Blob((-38, -30), (-24, -38), (-12, -28), (-18, -12), (-32, -14)) + Blob((10, 6), (26, 2), (34, 16), (22, 28), (8, 22))
        + Blob((-36, 26), (-26, 22), (-20, 32), (-30, 40)) + Blob((24, -36), (36, -34), (34, -22), (22, -24)) + Circle(5).At(-4, 44) + Circle(4).At(4, -12));

    /// <summary>The stripes of a tiger: they swell and end.</summary>
    public static Picture Tiger(string mark) => Tile("Tiger", mark,
        Blob((-44, 30), (-10, 22), (22, 30), (-8, 36)) + Blob((-10, -4), (22, -14), (50, -4), (24, 2)) + Blob((-40, -34), (-14, -42), (10, -34), (-12, -28)));

    static Picture Tile(string name, string mark, params Shape[] layers) => new($"{name} {mark}", 128, 128, () =>
    {
        var drawing = new Drawing(Side, Side, 1.28f);
        // what sticks out on one side comes in on the other
        foreach (var layer in layers)
            for (var x = -1; x <= 1; x++)
                for (var y = -1; y <= 1; y++)
                    drawing.Fill(layer.At(x * Side, y * Side), Colour.Hex(mark), 1.5f);
        return drawing.Finish();
    })
    { Tiles = true };
}
