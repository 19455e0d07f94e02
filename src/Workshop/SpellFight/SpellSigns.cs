using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The small flat things of the spell fight.</summary>
public static class SpellSigns
{
    public static readonly Sprite BarBack = Drawing.Sprite("SpellBarBack", 96, 22, d => d
        .Fill(Box(96, 22, 11), Colour.Hex("33244A"))
        .Fill(Box(88, 14, 7), Colour.Hex("6A5888")));

    /// <summary>White, for a tint; it lies on <see cref="BarBack"/>.</summary>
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

    /// <summary>One unit long, upwards from its pivot.</summary>
    public static readonly Sprite Line = Drawing.Sprite("SpellLine", 20, 100, d => d
        .Fill(Box(12, 96, 6), Colour.White, 4), pivot: new(0.5f, 0));

    /// <summary>One of theirs, for the counter of those who are left.</summary>
    public static readonly Sprite Helmet = Drawing.Sprite("SpellHelmet", 128, 128, d => d.Pup(0, -12, 1.35f, ours: false));
}
