/*
 * Draws the flat pictures of a race once, as the class is initialised, and holds them as shared
 * properties beside two particle recipes. Within a drawing a later fill lies over the earlier
 * ones, so the order of the calls is part of the picture. The arrow and its shine are both made
 * from Chevron, at the same size and fineness, which lets the shine be laid exactly over the
 * arrow.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The flat things of a race.</summary>
public static class RaceSigns
{
    /// <summary>
    /// The handles come first so that the bowl covers their inner halves. The bowl is an oval cut
    /// by a box that ends at 14 + 38 = 52, and the bar drawn later, from 44 to 58, hides that
    /// straight cut.
    /// </summary>
    public static Sprite Cup { get; } = Signs.Sign("RaceCup", d => d
        .Clay(Circle(17).Ring(10).At(37, 25).Mirror(), Palette.Coin)
        .Clay(Line(0, 0, 0, -36, 16) + Oval(22, 9).At(0, -36), Palette.Coin)
        .Clay(Box(66, 20, 7).At(0, -48), (Colour.Hex("B87845"), Colour.Hex("8A5433")))
        .Clay(Oval(37, 62).At(0, 46) & Box(90, 76, 4).At(0, 14), Palette.Coin, gloss: 0.6f)
        .Clay(Box(84, 14, 7).At(0, 51), Palette.Coin)
        .Fill(Star(5, 18, 9.5f, 2.5f).At(0, 17), Colour.Hex("FFF6D0")));

    /// <summary>Waves of a radio, struck out.</summary>
    public static Sprite Offline { get; } = Signs.Sign("RaceOffline", d => d
        .Clay(Arc(74, 48, 132, 19).At(0, -38) + Arc(42, 48, 132, 19).At(0, -38) + Circle(14).At(0, -34), Palette.Blue)
        .Clay((Line(-15, -15, 15, 15, 15) + Line(-15, 15, 15, -15, 15)).At(37, -33), Palette.Alarm));

    public static Sprite Pointer { get; } = Signs.Sign("RacePointer", d => d
        .Clay(Polygon(12, (-56, 36), (56, 36), (0, -46)), Palette.Coin, line: 12));

    /// <summary>
    /// Built anew at each reading, so its place among the initialisers does not matter. A change of
    /// its corners alters the arrow, its dark edge and the rim of the shine together.
    /// </summary>
    static Shape Chevron => Polygon(7, (0, 44), (32, 16), (32, -42), (0, -18), (-32, -42), (-32, 16));

    /// <summary>White, to be tinted; in a row they fill a lane.</summary>
    public static Sprite Arrow { get; } = Drawing.Sprite("RaceArrow", 80, 100, d => d
        .Fill(Chevron.Grow(3.5f), Colour.Hex("5A3A2AB0"), 1)
        .Fill(Chevron, (Colour.White, Colour.Hex("E6ECF8"))), fineness: 2);

    /// <summary>Lies over the arrow and keeps its own colours: a bright rim, and stars.</summary>
    public static Sprite ArrowShine { get; } = Drawing.Sprite("RaceArrowShine", 80, 100, d =>
    {
        // Kept in a variable because it is drawn twice: grown by 2 as a dark edge, then plain on
        // top of that.
        var star = Star(5, 15, 8, 2).At(0, 12);
        return d
            .Fill(Chevron.Grow(-1.2f).Ring(2.6f), Colour.Hex("FFFDF0E0"), 1)
            .Fill(star.Grow(2), Colour.Hex("5A3A2A70"), 1)
            .Fill(star, (Colour.White, Colour.Hex("FFF3C0")))
            .Fill(Star(4, 8, 2.6f, 0.5f).At(20, -14).Mirror(), Colour.White);
    }, fineness: 2);

    /// <summary>What a runner kicks up from stardust.</summary>
    public static Recipe Sparks { get; } = new(Motes.Twinkle, Motes.Star, Motes.Twinkle)
    {
        Rate = 55,
        Loops = true,
        Life = (0.3f, 0.55f),
        Area = new(0.25f, 0.1f, 0.1f),
        Way = new(0, 0.55f, 1),
        Spread = 28,
        Speed = (2.2f, 4),
        Gravity = 5,
        Size = (0.12f, 0.28f),
        Sizes = [0.4f, 1, 0.8f, 0],
        Spin = (-300, 300),
    };

    /// <summary>For a canvas.</summary>
    public static Recipe CoinShower { get; } = new(Signs.Coin)
    {
        Burst = 8,
        Rate = 16,
        Length = 0.9f,
        Life = (1.3f, 1.7f),
        Spread = 30,
        Speed = (900, 1400),
        Gravity = 2100,
        Size = (56, 76),
        Sizes = [1, 1, 1, 1, 0],
        Colours = [Colour.White],
        Flutter = (0.6f, 1.4f),
    };
}
