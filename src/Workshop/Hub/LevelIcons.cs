/*
 * Paints the round icons of three games and deals them out to their levels. Orchard and Arena are
 * frames for one kind of world: they add their scenery and pass the rest to Icon, which paints
 * sky, ground, things and rim in that order. InTurn then repeats the few icons until there is one
 * for each level, so an array's index is the level counted from 0.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>Round glimpses of the games' worlds, one for each level.</summary>
public static class LevelIcons
{
    /// <summary>
    /// Sky, ground and hedge are kept inside this circle. Its radius of 58 leaves 4 units to the
    /// edge of the 124 wide sprite, room for the rim.
    /// </summary>
    static readonly Shape window = Circle(58);

    /// <summary>
    /// These tones must stay above the arrays: static fields are filled in the order of the text,
    /// and the arrays read the tones while they are being built.
    /// </summary>
    static readonly Tone Day = (Colour.Hex("7CC8F5"), Colour.Hex("E6F8FB"));
    static readonly Tone Evening = (Colour.Hex("FF9E8A"), Colour.Hex("FFF0C8"));
    static readonly Tone Night = (Colour.Hex("3E3078"), Colour.Hex("B08BEA"));
    static readonly Tone Snow = (Colour.White, Colour.Hex("C9E6F7"));
    static readonly Tone Earth = (Colour.Hex("E0A56C"), Colour.Hex("B87845"));
    static readonly Tone Rock = (Colour.Hex("A79BC4"), Colour.Hex("6C6192"));

    /// <summary>
    /// Nine levels share six icons, so the last three show strawberry, pear and blueberry again.
    /// </summary>
    public static readonly Sprite[] Crushwick = InTurn(9,
        Orchard(FlyingFruits.Strawberry, Day),
        Orchard(FlyingFruits.Pear, Day),
        Orchard(FlyingFruits.Blueberry, Evening),
        Orchard(FlyingFruits.Tomato, Day),
        Orchard(FlyingFruits.Cherry, Day),
        Orchard(FlyingFruits.Apple, Evening));

    public static readonly Sprite[] Bramblit = InTurn(12,
        Icon("Ledges", Day, Palette.Go, d => d
            .Clay(Box(40, 18, 6).At(-22, -8) + Box(40, 18, 6).At(24, 12), Earth, line: 3)
            .Clay(Box(42, 9, 4).At(-22, -1) + Box(42, 9, 4).At(24, 19), Palette.Go, line: 3)
            .Put(Signs.Star, -20, 24, 36)),
        Icon("Balloon", Evening, Palette.Go, d => d
            .Fill(Box(44, 14, 7).At(-28, 6) + Circle(11).At(-30, 14) + Box(32, 12, 6).At(34, 20), Colour.White)
            .Put(Signs.Balloon, 2, 8, 82)),
        Icon("Snow", Day, Snow, d => d
            .Clay(Polygon(3, (12, -22), (32, 34), (50, -22)), Palette.Go, line: 3)
            .Clay(Circle(20).At(-14, -12) + Circle(14).At(-14, 18), Snow, line: 3)
            .Fill(Circle(2.2f).At(5, 0).Mirror().At(-14, 21), Palette.Outline)
            .Fill(Line(-14, 15, -2, 13, 5, 2), Palette.Orange)));

    /// <summary>
    /// Ten levels over three icons: the wand comes for the fourth time at the last one, as 9 % 3 is
    /// 0.
    /// </summary>
    public static readonly Sprite[] Valorbout = InTurn(10,
        Arena("Wand", d => d.Put(Signs.Wand, 0, 6, 78)),
        Arena("Fire", d => d
            .Clay(Drop(24, 72).Turn(-24).At(0, 12), Palette.Orange, line: 3)
            .Fill(Drop(13, 38).Turn(-24).At(-5, 0), Palette.Coin)),
        Arena("Lightning", d => d
            .Clay(Polygon(2, (16, 48), (-22, 2), (-3, 2), (-14, -32), (24, 16), (5, 16)), Palette.Coin, line: 3)));

    /// <summary>
    /// Repeated entries are the same Sprite object, not copies. At least one icon is needed, or the
    /// remainder divides by zero.
    /// </summary>
    static Sprite[] InTurn(int levels, params Sprite[] icons) => [.. Enumerable.Range(0, levels).Select(i => icons[i % icons.Length])];

    /// <summary>
    /// The fruit's name becomes the icon's name, so two orchards with the same fruit would clash.
    /// In the hedge + binds tighter than &amp;, so all its circles are cut by the window.
    /// </summary>
    static Sprite Orchard(FruitLook fruit, Tone sky) => Icon(fruit.Whole.Name, sky, Palette.Go, d => d
        .Fill(Circle(13).At(44, -22).Mirror() + Circle(9).At(30, -20).Mirror() & window, Palette.Go.Bottom)
        .Fill(Circle(26).At(0, 6), Colour.White.WithAlpha(0.6f), 30)
        .Put(fruit.Whole, 0, 3, 92));

    /// <summary>
    /// The spell gets the drawing with stars and glow already on it, and so lies on top of them.
    /// </summary>
    static Sprite Arena(string name, Func<Drawing, Drawing> spell) => Icon(name, Night, Rock, d => spell(d
        .Fill(Star(4, 8, 3, 1).At(-34, 26) + Star(4, 6, 2, 1).At(40, 8) + Circle(2).At(-12, 46), Colour.White)
        .Fill(Circle(24).At(0, 8), Colour.White.WithAlpha(0.45f), 30)));

    /// <summary>
    /// The rim comes last and covers the edges of sky and ground, as well as things that reach that
    /// far. Things are not cut by the window, so they must fit it themselves.
    /// </summary>
    static Sprite Icon(string name, Tone sky, Tone ground, Func<Drawing, Drawing> things) =>
        Drawing.Sprite("LevelIcon" + name, 124, 124, d => things(d
                .Fill(window, sky)
                .Clay(Oval(90, 40).At(0, -56) & window, ground, line: 2))
            .Fill(window.Ring(4), Palette.Outline));
}
