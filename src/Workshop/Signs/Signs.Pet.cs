/*
 * Builds the signs for the pet's food, sleep, washing and moods. Each goes through Sign with a
 * function that paints from back to front. Smile and the bubbles of Soap and Toothbrush come from
 * the helpers Face and Bubble, which take the Drawing and return it.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// what the pet needs
static partial class Signs
{
    /// <summary>
    /// The half circle of radius 16 around (-26, 22) ends at x -42 and -10, just where the outer
    /// tines end, and so ties them to the handle. All is one sum, so no outline crosses the joints.
    /// </summary>
    public static readonly Sprite Fork = Sign("Fork", d => d
        .Clay(Line(-26, -2, -26, -50, 13) + Line(-42, 50, -42, 22, 8) + Line(-26, 50, -26, 10, 8) + Line(-10, 50, -10, 22, 8)
            + (Arc(16, 180, 360, 10).At(-26, 22)), Steel)
        .Clay(Line(30, -2, 30, -50, 13) + Oval(17, 26).At(30, 28), Steel));

    /// <summary>
    /// Mirror doubles the circles and the ovals before Join rounds the seams, which leaves the soft
    /// notch at the top. The leaf comes last, over fruit and stalk.
    /// </summary>
    public static readonly Sprite Apple = Sign("Apple", d => d
        .Clay(Curve(8, (2, 26), (4, 42), (11, 53)), Timber, line: 4)
        .Clay(Circle(32).At(18, 0).Mirror().Join(Oval(26, 30).At(12, -22).Mirror(), 16), (Colour.Hex("CDEB62"), Colour.Hex("74B82E")), gloss: 0.6f)
        .Clay(Blob((9, 34), (22, 50), (48, 50), (38, 32)), Colour.Hex("4C9F35"), line: 4));

    /// <summary>
    /// The dark line at y 18 parts the two doors, and each handle stays on its own side of it: one
    /// from -24 to -4, the other from 32 to 42.
    /// </summary>
    public static readonly Sprite Fridge = Sign("Fridge", d => d
        .Clay(Box(76, 110, 16), Palette.Gem)
        .Fill(Line(-34, 18, 34, 18, 6), Line)
        .Clay(Line(24, -4, 24, -24, 8) + Line(24, 32, 24, 42, 8), Ivory, line: 3.5f)
        .Clay(Heart(26).At(-10, -14), Palette.Pink, line: 3.5f));

    /// <summary>
    /// The moon is a disc minus a smaller one shifted to the upper right. The letters fill the bay
    /// this leaves.
    /// </summary>
    public static readonly Sprite Sleep = Sign("Sleep", d => d
        .Clay(Circle(48).At(-8, -6) - Circle(42).At(18, 12), Palette.Coin)
        .Clay(Letters.Word("Z", 62).At(24, 16), Palette.Blue)
        .Clay(Letters.Word("z", 50).At(48, 46), Palette.Blue));

    /// <summary>
    /// Tank, foot, bowl, seat: each covers the joint with the one before.
    /// </summary>
    public static readonly Sprite Toilet = Sign("Toilet", d => d
        .Clay(Box(40, 62, 9).At(-32, 22), Ivory)
        .Clay(Polygon(9, (-30, -8), (30, -8), (20, -54), (-18, -54)), Ivory)
        .Clay(Blob((-46, -2), (52, -2), (44, -24), (14, -38), (-22, -34)), Ivory)
        .Clay(Line(-34, 2, 46, 2, 15), Palette.Blue)
        .Fill(Line(-40, 38, -30, 38, 7), Line));

    /// <summary>
    /// Ring keeps only a band along the edge of the inner box, as a pressed frame. The bubbles come
    /// last and so float in front.
    /// </summary>
    public static readonly Sprite Soap = Sign("Soap", d => d
        .Clay(Box(100, 54, 26).At(0, -26), Palette.Pink, gloss: 0.5f)
        .Fill(Box(62, 22, 11).At(0, -28).Ring(4), Colour.White.WithAlpha(0.6f))
        .Bubble(-26, 18, 20).Bubble(14, 26, 27).Bubble(46, 10, 13));

    /// <summary>
    /// The drops do not touch, yet they go into one Clay as a sum, which gives them the same
    /// colours and line.
    /// </summary>
    public static readonly Sprite Shower = Sign("Shower", d => d
        .Clay(Curve(13, (-48, -40), (-48, 20), (-36, 46), (-8, 46), (4, 34)), Steel)
        .Clay(Polygon(8, (-24, 4), (-12, 28), (26, 28), (40, 4)), Steel)
        .Clay((Drop(8, 26).At(-14, -18) + Drop(8, 26).At(8, -26) + Drop(8, 26).At(30, -18) + Drop(7, 20).At(-4, -47) + Drop(7, 20).At(21, -47)), Palette.Gem, line: 4));

    /// <summary>The cloud in which the pet wishes.</summary>
    public static readonly Sprite Wish = Sign("Wish", d => d
        .Clay(Circle(9).At(-38, -37) + Circle(4.5f).At(-54, -54), Ivory, line: 4)
        .Clay(Oval(40, 30).At(6, 14) + Circle(22).At(-29, 12) + Circle(22).At(36, 14) + Circle(22).At(-11, 33)
            + Circle(22).At(18, 34) + Circle(20).At(-9, -7) + Circle(20).At(20, -6), (Colour.White, Colour.Hex("D5EDFA")))
        .Clay((Box(36, 12) + Circle(7.5f).At(18, 6).Mirror() + Circle(7.5f).At(18, -6).Mirror()).Turn(22).At(4, 14),
            Palette.Orange, line: 3.5f));

    /// <summary>
    /// Stands out by a white outline of 9 in place of the usual brown. The stroke narrows from 21
    /// to 15 towards the dot.
    /// </summary>
    public static readonly Sprite Alarm = Sign("Alarm", d => d
        .Clay(Circle(52), Palette.Alarm, line: 9, lineColour: Colour.White)
        .Fill(Line(0, 27, 0, -2, 21, 15) + Circle(10.5f).At(0, -28), Colour.White));

    public static readonly Sprite Smile = Sign("Smile", d => Face(d, 0, 0, 1));

    /// <summary>
    /// Drawn lying flat and turned by 42 degrees at the end, handle and bristles alike, so that the
    /// bristles stay on the head. The bubbles are placed in the upright sheet, after the turn.
    /// </summary>
    public static readonly Sprite Toothbrush = Sign("Toothbrush", d => d
        .Clay((Line(-10, 0, 58, 0, 15) + Line(-50, 0, 0, 0, 21)).At(0, -6).Turn(42), Palette.Blue)
        .Clay((Box(13, 24, 4) + Box(13, 24, 4).At(13, 0) + Box(13, 24, 4).At(26, 0)).At(29, 13).Turn(42), Ivory, line: 4)
        .Bubble(-20, 36, 15).Bubble(2, 49, 8));
}
