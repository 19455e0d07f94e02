namespace KAVRO.Workshop;

/// <summary>
/// The box of colours for all that stands, hangs and lies about. Four share a material, so a whole room of small
/// things is drawn in a few calls.
/// </summary>
public enum Crayon
{
    White, Cream, Wood, DarkWood,
    Leaf, DarkLeaf, Brick, Brass,
    Coral, Pink, Yellow, Orange,
    Sky, Blue, Violet, Mint,
    Red, Teal, Plum, Cocoa,
    Glass,
}

public static class Crayons
{
    /// <summary>One for each slot of a mesh that was coloured with <see cref="In"/>.</summary>
    public static Material[] Materials { get; } =
    [
        Four("Woods", 0.25f, "FFFAF0 FFEFD4 D9A06A A26A43"),
        Four("Greens", 0.3f, "93CC76 62A35B E08D60 F3C565"),
        Four("Warm", 0.25f, "F2907F FFB3C1 FBD36B F8A955"),
        Four("Cool", 0.25f, "B4E2F7 68A5E0 BDA2EE A6E0CD"),
        Four("Deep", 0.3f, "E65E55 55ABAC 8163AE 6B4937"),
        // the second is the light on it
        Four("Glass", 0.3f, "B4E2F7 EFFAFF B4E2F7 B4E2F7"),
    ];

    /// <summary>The same for what belongs to a house and for what is far away: it casts no shadow.</summary>
    public static Material[] Shadowless { get; } = Array.ConvertAll(Materials, material =>
        new Material("Shadowless" + material) { Palette = material.Palette, Gloss = material.Gloss, CastsShadow = false });

    static Material Four(string name, float gloss, string colours) =>
        new(name) { Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex), Gloss = gloss };

    /// <summary>Gives a whole piece one colour of the box.</summary>
    public static Clay In(this Clay clay, Crayon crayon) => clay.Paint((int)crayon % 4).Material((int)crayon / 4);

    // --- a thing of several pieces is an array; these move it as one

    public static Clay[] At(this Clay[] thing, float x, float y, float z) => Array.ConvertAll(thing, piece => piece.At(x, y, z));

    public static Clay[] At(this Clay[] thing, Vector3 place) => Array.ConvertAll(thing, piece => piece.At(place));

    /// <summary>Turns it about its own upright axis; say it before <c>At</c>.</summary>
    public static Clay[] Turn(this Clay[] thing, float y) => Array.ConvertAll(thing, piece => piece.Turn(0, y, 0));

    public static Clay[] Scale(this Clay[] thing, float by) => Array.ConvertAll(thing, piece => piece.Scale(by));
}
