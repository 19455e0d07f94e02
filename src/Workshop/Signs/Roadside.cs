/*
 * Draws the scenery of a road as static sprites: large sights, small trifles and a podium. Sight
 * and Trifle each lay a soft ground shadow first and then hand the same drawing to the lambda, so
 * the object covers its shadow. Tree and Fir take a drawing and return it, which lets them serve
 * as such a lambda or be nested. Feet must stand near -116 in a sight and -37 in a trifle, where
 * the shadows lie.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>What stands along the road of levels, and at its end.</summary>
public static class Roadside
{
    /// <summary>
    /// The four tones stand above the sprites because static fields are set in textual order; a
    /// sprite drawn before them would find empty colours.
    /// </summary>
    static readonly Tone leaves = (Colour.Hex("9BDB7C"), Colour.Hex("55A556"));
    static readonly Tone needles = (Colour.Hex("6CC79A"), Colour.Hex("35906E"));
    static readonly Tone blossom = (Colour.Hex("FFD3DE"), Colour.Hex("F593AE"));
    static readonly Tone ivory = (Colour.White, Colour.Hex("FFE7C2"));

    /// <summary>
    /// Shapes joined by + share one outline, and &amp; keeps only what both cover: the kennel's
    /// door reaches down to -155 but is cut at -115, level with the floor. The mill's sails are
    /// repeated and turned around the origin first and only then moved to the hub at (0, 34). The
    /// inner Fir call runs first, so the small fir stands behind the large one.
    /// </summary>
    public static readonly Sprite[] Sights =
    [
        Sight("AppleTree", d => Tree(d, leaves, Palette.Alarm)),
        Sight("Pond", d => d
            .Clay(Oval(128, 70).At(0, -50).Join(Oval(80, 56).At(36, 0), 30), Palette.Gem, line: 10, rim: -0.6f, lineColour: Palette.Cream)
            .Fill(Line(-92, -56, -52, -56, 6) + Line(40, -76, 84, -76, 6), Colour.White.WithAlpha(0.6f))
            .Clay(Oval(26, 13).At(-22, -88), leaves, line: 3)
            .Clay(Polygon(3, (-18, 34), (-42, 24), (-16, 16)), Palette.Orange, line: 4)
            .Clay(Oval(42, 26).At(26, -18).Join(Circle(23).At(0, 26), 10).Join(Line(50, -14, 70, 6, 24, 8), 8), Palette.Coin, line: 4)
            .Fill(Circle(4).At(-6, 31) + Arc(18, 200, 330, 4).At(30, -10), Palette.Outline)),
        Sight("Kennel", d => d
            .Clay(Polygon(10, (-88, -115), (88, -115), (88, 10), (0, 85), (-88, 10)), Palette.Coin)
            .Clay(Line(0, 92, 108, 2, 36).Mirror(), Palette.Coral)
            .Clay(Box(78, 140, 39).At(0, -85) & Box(200, 110).At(0, -60), (Palette.Dark, Palette.Ear), rim: 0)
            .Clay(Heart(36).At(0, 24), Palette.Pink, line: 3)),
        Sight("Firs", d => Fir(Fir(d, 56, 0.75f), -34, 1)),
        Sight("Mill", d => d
            .Clay(Polygon(12, (-62, -118), (62, -118), (38, 40), (-38, 40)), ivory)
            .Clay(Polygon(10, (-58, 30), (58, 30), (0, 104)), Palette.Blue)
            .Clay(Box(36, 52, 14).At(0, -92), Palette.Wood, line: 4)
            .Clay(Box(34, 84, 10).At(10, 62).Around(4).Turn(35).At(0, 34), Palette.Pink, line: 4)
            .Clay(Circle(16).At(0, 34), Palette.Coin, line: 4)),
        Sight("CherryTree", d => Tree(d, blossom, ivory)),
        Sight("Tent", d => d
            .Clay(Line(0, 50, 0, 124, 7), Palette.Wood, line: 4)
            .Clay(Polygon(4, (4, 126), (4, 90), (58, 108)), Palette.Coin, line: 4)
            .Clay(Polygon(12, (-140, -116), (140, -116), (0, 84)), Palette.Orange)
            .Fill(Polygon(4, (-84, -114), (84, -114), (0, 66)), Palette.Cream)
            .Clay(Polygon(6, (-44, -114), (44, -114), (0, 0)), (Palette.Dark, Palette.Ear), line: 3, rim: 0)),
    ];

    /// <summary>
    /// The mushroom's cap is an oval cut off at -2 by the box, whose lower edge is 23 - 25. The
    /// bone is joined before it is turned, so its knobs tilt with the shaft.
    /// </summary>
    public static readonly Sprite[] Trifles =
    [
        Trifle("Mushroom", d => d
            .Clay(Box(26, 44, 11).At(0, -16), ivory, line: 4)
            .Clay(Oval(38, 36) & Box(90, 50, 6).At(0, 23), Palette.Alarm, line: 4)
            .Fill(Circle(7).At(-16, 13) + Circle(6).At(6, 24) + Circle(5).At(21, 9), Colour.White)),
        Trifle("Stones", d => d
            .Clay(Oval(28, 22).At(-10, -12), Palette.Stone, line: 4)
            .Clay(Oval(17, 12).At(24, -24), Palette.Stone, line: 4)),
        Trifle("Bone", d => d
            .Clay((Box(54, 16) + Circle(11).At(27, 9).Mirror() + Circle(11).At(27, -9).Mirror()).Turn(16).At(0, -12), ivory, line: 4)),
    ];

    /// <summary>A round stage for a present.</summary>
    public static readonly Sprite Podium = Drawing.Sprite("Podium", 820, 340, d => d
        .Shadow(Oval(370, 95).At(0, -35), down: 16, soft: 30)
        .Clay(Oval(370, 95).At(0, -35) + Box(740, 70), Palette.Coin, line: 7)
        .Clay(Oval(370, 95).At(0, 35), Palette.Plate, line: 7), fineness: 1);

    /// <summary>
    /// The name also decides the shadow: "Pond" gets one with an alpha of 0, as it lies flat in the
    /// ground. Renaming that sight means changing the comparison as well.
    /// </summary>
    static Sprite Sight(string name, Func<Drawing, Drawing> draw) => Drawing.Sprite("Roadside" + name, 300, 300,
        d => draw(d.Fill(Oval(112, 20).At(0, -116), Palette.Outline.WithAlpha(name == "Pond" ? 0 : 0.25f), 20)), fineness: 1.25f);

    static Sprite Trifle(string name, Func<Drawing, Drawing> draw) => Drawing.Sprite("Roadside" + name, 100, 100,
        d => draw(d.Fill(Oval(36, 7).At(0, -37), Palette.Outline.WithAlpha(0.25f), 8)));

    /// <summary>
    /// The crown is a single shape of four circles, so no outlines run through it, and it hides the
    /// trunk's upper end at 0. The fruits come last to lie on top.
    /// </summary>
    static Drawing Tree(Drawing d, Tone crown, Tone fruit) => d
        .Clay(Line(0, -102, 0, 0, 38, 26), Palette.Wood)
        .Clay(Circle(62).At(0, 72) + Circle(56).At(62, 22).Mirror() + Circle(56).At(0, 6), crown, gloss: 0.3f)
        .Clay(Circle(12).At(-62, 26) + Circle(12).At(6, 78) + Circle(12).At(66, 14) + Circle(12).At(-4, 2), fruit, line: 3);

    static Drawing Fir(Drawing d, float x, float size)
    {
        // Scaling comes before moving, so the foot stays at -118 for every size. The other way
        // round, a size of 0.75 would lift it to -88.5.
        Shape Set(Shape shape) => shape.Scale(size).At(x, -118);
        d.Clay(Set(Box(30, 50, 8).At(0, 25)), Palette.Wood);
        // Tiers go from the bottom up, each 52 higher and 36 narrower, so each overlaps the tip
        // below: the first spans 36 to 152, and the second starts at 88.
        for (var tier = 0; tier < 3; tier++)
            d.Clay(Set(Polygon(12, (-96 + tier * 18, 0), (96 - tier * 18, 0), (0, 116)).At(0, 36 + tier * 52)), needles);
        return d;
    }
}
