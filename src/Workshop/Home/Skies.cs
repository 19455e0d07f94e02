/*
 * Builds the backdrop: two unlit gradient materials made by one helper, and three cloud meshes
 * with the look meant for them, all made once as static properties.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>What hangs behind the home.</summary>
public static class Skies
{
    /// <summary>From the horizon up to the zenith, over 170 units of height.</summary>
    public static Material Day { get; } = Of("Day", "6FC3F2", "F3FBF4");

    /// <summary>For windows while the pet sleeps.</summary>
    public static Material Night { get; } = Of("Night", "27306B", "7B74C4");

    /// <summary>
    /// The picture runs from top colour to horizon, and the scale of 1/170 stretches one repeat
    /// over 170 units of height.
    /// </summary>
    static Material Of(string name, string top, string horizon) => new(name)
    {
        Unlit = true, CastsShadow = false, PatternScale = 1 / 170f,
        Pattern = new(name + "Sky", 8, 256, () => new Drawing(8, 256, 1).Fill(Shape.Box(8, 256), (Colour.Hex(top), Colour.Hex(horizon))).Finish()) { Tiles = true },
    };

    public static Mesh[] Clouds { get; } =
    [
        Cloud("Cloud1", (-7, 0, 4), (-1, 1.6f, 5.4f), (6, 0.4f, 4.2f), (10, -0.6f, 2.6f)),
        Cloud("Cloud2", (-9, -0.4f, 3), (-4, 1, 4.6f), (3, 2.2f, 5.6f), (9, 0, 3.8f)),
        Cloud("Cloud3", (-4, 0, 3.4f), (2, 0.8f, 4.4f), (7, -0.3f, 2.8f)),
    ];

    /// <summary>
    /// The block's top lies at -12 + 20 / 2 = -2, so the second ball of Cloud1, which would reach
    /// down to 1.6 - 5.4 = -3.8, gets a flat, softened underside.
    /// </summary>
    static Mesh Cloud(string name, params (float X, float Y, float Radius)[] balls) =>
        new Sculpture(name, Join(1.2f,
            [.. balls.Select(b => Egg(b.Radius * 1.15f, b.Radius, b.Radius * 0.8f).At(b.X, b.Y, 0)), Block(90, 20, 30).At(0, -12, 0).Soft(1.4f).Cut()])).Mesh();

    public static Material CloudLook { get; } = new("Cloud")
    {
        Palette = [Colour.White, Colour.White, Colour.White, Colour.White], Emission = new(0.8f, 0.85f, 1, 0.16f), Gloss = 0, CastsShadow = false,
    };
}
