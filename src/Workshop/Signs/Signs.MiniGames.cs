/*
 * Builds the sprites that stand for single mini-games, each through Sign, with a function that
 * paints its layers from back to front.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// the mini-games
static partial class Signs
{
    /// <summary>
    /// Each green top lies 10 units above the middle of its block, at the same x; move the two as a
    /// pair.
    /// </summary>
    public static readonly Sprite Platforms = Sign("Platforms", d => d
        .Clay(Box(58, 32, 10).At(-28, -40), Timber).Clay(Box(58, 32, 10).At(28, -6), Timber)
        .Clay(Box(58, 14, 7).At(-28, -30), Palette.Go).Clay(Box(58, 14, 7).At(28, 4), Palette.Go)
        .Clay(Star(5, 23, 13, 5).At(28, 37), Palette.Coin, line: 4)
        .Clay(Circle(15).At(-30, -6), Palette.Pink, line: 4, gloss: 0.4f));

    public static readonly Sprite Wand = Sign("Wand", d => d
        .Clay(Line(-42, -44, 12, 10, 13), Timber)
        .Clay(Star(5, 36, 21, 8).Turn(-12).At(20, 20), Palette.Violet, gloss: 0.5f)
        .Clay(Star(4, 14, 5, 2).At(-28, 28) + Star(4, 12, 4, 2).At(44, -24), Palette.Coin, line: 4));

    /// <summary>
    /// Both stalks end at (20, 48), where the leaf starts. Their lower ends lie inside the berries,
    /// which are painted last and hide them.
    /// </summary>
    public static readonly Sprite Berries = Sign("Berries", d => d
        .Clay(Curve(7, (-22, -10), (-8, 26), (20, 48)) + Curve(7, (26, -14), (26, 20), (20, 48)), Palette.Go, line: 4)
        .Clay(Blob((18, 46), (-6, 56), (-34, 46), (-14, 32)), Palette.Go, line: 4)
        .Clay(Circle(27).At(-26, -24), (Colour.Hex("FF7F68"), Colour.Hex("D93A32")), gloss: 0.6f)
        .Clay(Circle(27).At(27, -30), (Colour.Hex("FF7F68"), Colour.Hex("D93A32")), gloss: 0.6f));

    /// <summary>
    /// The two halves of the needle share the base from (-10, 0) to (10, 0) and the same turn, so
    /// they point in opposite directions. The small disc covers the seam.
    /// </summary>
    public static readonly Sprite Compass = Sign("Compass", d => d
        .Clay(Circle(54), Palette.Coin)
        .Clay(Circle(40), Ivory, line: 3, rim: 0)
        .Clay(Polygon(2, (0, 34), (10, 0), (-10, 0)).Turn(-32), Palette.Pink, line: 3)
        .Clay(Polygon(2, (0, -34), (10, 0), (-10, 0)).Turn(-32), Palette.Blue, line: 3)
        .Fill(Circle(5), Line));
}
