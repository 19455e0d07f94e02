/*
 * Draws the signs for events, each passed to Sign with its field's name and a lambda that lays
 * shapes from back to front. Parts that belong together repeat the same turn and nearly the same
 * place, so moving one means moving the others with it.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// the events
static partial class Signs
{
    /// <summary>
    /// The string comes first, so that the knot covers its upper end at -34.
    /// </summary>
    public static readonly Sprite Balloon = Sign("Balloon", d => d
        .Clay(Curve(5, (4, -34), (-4, -44), (6, -58)), Ivory, line: 3)
        .Clay(Oval(36, 42).At(4, 16) + Polygon(3, (4, -24), (14, -36), (-6, -36)), Palette.Pink, gloss: 0.6f));

    public static readonly Sprite Hockey = Sign("Hockey", d => d
        .Clay(Line(40, 48, -8, -36, 13) + Line(-8, -38, -42, -38, 15), Timber)
        .Clay(Box(50, 24, 9).At(32, -42), (Colour.Hex("6B6470"), Colour.Hex("3F3A45"))));

    /// <summary>
    /// Only the right half is given; Mirror adds the left, and the body hides the seam. The bare
    /// Line at the end is a colour, while Line(...) makes a shape.
    /// </summary>
    public static readonly Sprite Butterfly = Sign("Butterfly", d => d
        .Clay(Blob((2, 2), (20, 34), (46, 50), (56, 24), (34, -2)).Mirror(), Palette.Violet)
        .Clay(Blob((0, 4), (34, 0), (46, -26), (28, -46), (8, -30)).Mirror(), Palette.Pink)
        .Fill(Circle(9).At(37, 28).Mirror() + Circle(7).At(26, -22).Mirror(), Colour.White.WithAlpha(0.8f))
        .Clay(Line(0, 20, 0, -34, 12), Timber, line: 4)
        .Fill(Curve(5, (2, 24), (5, 40), (13, 50)).Mirror(), Line));

    public static readonly Sprite Cards = Sign("Cards", d => d
        .Clay(Box(56, 78, 11).Turn(14).At(-21, 6), Palette.Blue)
        .Fill(Letters.Word("?", 62).Turn(14).At(-24, 6), Colour.White)
        .Clay(Box(56, 78, 11).Turn(-10).At(24, -8), Ivory)
        .Clay(Heart(36).Turn(-10).At(24, -8), Palette.Pink, line: 3));

    /// <summary>
    /// Both discs share the centre (-12, 12), which leaves a rim of 38 - 26 = 12. The handle comes
    /// first and its end vanishes under that rim.
    /// </summary>
    public static readonly Sprite Magnifier = Sign("Magnifier", d => d
        .Clay(Line(18, -18, 46, -46, 19), Timber)
        .Clay(Circle(38).At(-12, 12), Palette.Coin)
        .Clay(Circle(26).At(-12, 12), (Colour.Hex("EAFBFF"), Colour.Hex("9ADDF2")), line: 4, rim: 0)
        .Fill(Arc(17, 100, 170, 6).At(-12, 12), Colour.White));

    public static readonly Sprite Paints = Sign("Paints", d => d
        .Clay(Blob((-54, 4), (-34, 42), (16, 48), (54, 18), (44, -12), (16, -10), (12, -38), (-24, -42)), Timber)
        .Clay(Circle(9).At(-32, 10), Palette.Pink, line: 3).Clay(Circle(9).At(-10, 30), Palette.Coin, line: 3)
        .Clay(Circle(9).At(20, 26), Palette.Go, line: 3).Clay(Circle(9).At(-26, -18), Palette.Blue, line: 3)
        .Clay(Line(24, -50, 44, 6, 9) + Line(45, 10, 50, 26, 12, 4), Ivory, line: 4));

    public static readonly Sprite Question = Sign("Question", d => d.Clay(Letters.Word("?", 130).Grow(3), Palette.Blue, gloss: 0));

    /// <summary>
    /// The glass ends at -18 + 39 = 21, just where the lid begins, at 32 - 11.
    /// </summary>
    public static readonly Sprite Jam = Sign("Jam", d => d
        .Clay(Box(86, 78, 22).At(0, -18), (Colour.Hex("FF8E9C"), Colour.Hex("CF3A55")), gloss: 0.4f)
        .Clay(Box(76, 22, 8).At(0, 32), Palette.Coin)
        .Clay(Box(62, 36, 8).At(0, -22), Ivory, line: 3)
        .Fill(Heart(26).At(0, -21), Palette.Pink.Bottom));
}
