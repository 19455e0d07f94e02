using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The small flat things of the spell fight.</summary>
public static class SpellSigns
{
    public static readonly Sprite OurBar = BarBack("Ours", Colour.Hex("9AD8FF"), Colour.Hex("1C4C8C"));
    public static readonly Sprite TheirBar = BarBack("Theirs", Colour.Hex("E03C3C"), Colour.Hex("581820"));

    /// <summary>White, for a tint; it lies on the bar of either team.</summary>
    public static readonly Sprite BarFill = Drawing.Sprite("SpellBarFill", 88, 14, d => d
        .Fill(Box(88, 14, 7), (Colour.White, Colour.Hex("C8C8C8"))));

    /// <summary>Lies behind the chosen card.</summary>
    public static readonly Sprite CardGlow = Drawing.Sprite("SpellCardGlow", 160, 192, d => d
        .Fill(Box(140, 172, 26), Colour.Hex("FFD24A"), 9)
        .Fill(Box(132, 164, 22), Colour.Hex("FFF6C0"), 2));

    /// <summary>One unit wide.</summary>
    public static readonly Sprite Ring = Drawing.Sprite("SpellRing", 100, 100, d => d
        .Fill(Circle(40).Ring(15), Colour.Hex("FFE9A8").WithAlpha(0.8f), 4)
        .Fill(Circle(43).Ring(9), Colour.White));

    /// <summary>How far a falling ball will reach, and its middle. White, for a tint.</summary>
    public static readonly Sprite Reach = Drawing.Sprite("SpellReach", 400, 400, d => d
        .Fill(Circle(196), Colour.White.WithAlpha(0.2f))
        .Fill(Circle(194).Ring(7), Colour.White)
        .Fill(Circle(30).Ring(6), Colour.White)
        .Fill(Line(0, 20, 0, 48, 6).Around(4), Colour.White));

    /// <summary>Lies below those whom the chosen card is meant for, and glows as the card does.</summary>
    public static readonly Sprite Target = Drawing.Sprite("SpellTarget", 100, 100, d => d
        .Fill(Circle(40), Colour.Hex("FFE9A8").WithAlpha(0.45f))
        .Fill(Circle(40).Ring(12), Colour.Hex("FFC22E"), 3)
        .Fill(Circle(40).Ring(5), Colour.Hex("FFFBE0")));

    /// <summary>One unit long, upwards from its pivot.</summary>
    public static readonly Sprite Line = Drawing.Sprite("SpellLine", 20, 100, d => d
        .Fill(Box(12, 96, 6), Colour.White, 4), pivot: new(0.5f, 0));

    /// <summary>One of theirs, for the counter of those who are left.</summary>
    public static readonly Sprite Helmet = Drawing.Sprite("SpellHelmet", 128, 128, d => d.Pup(0, -12, 1.35f, ours: false));

    static Sprite BarBack(string team, Colour rim, Colour line) => Drawing.Sprite("SpellBar" + team, 108, 34, d => d
        .Fill(Box(106, 32, 16), line)
        .Fill(Box(101, 27, 13.5f), rim)
        .Fill(Box(92, 18, 9), Colour.Hex("33244A")));
}
