/*
 * Draws the signs from simple shapes, laid one on another in the order of the calls, so that what
 * comes later covers what came before. Up is positive, and Mirror adds the same shape on the other
 * side of the middle. Sword and Slot are written once and called with a turn, or with a name and
 * colours, for each use.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The signs of the toy screens, and the grounds of their items.</summary>
public static class ToySigns
{
    /// <summary>
    /// Kept above the sprites: static fields are set in written order, and a sprite that draws at
    /// once needs these colours.
    /// </summary>
    static readonly (Colour Top, Colour Bottom) plush = (Colour.Hex("F0B878"), Colour.Hex("CE8A4C"));
    static readonly (Colour Top, Colour Bottom) steel = (Colour.White, Colour.Hex("B9CAD8"));

    /// <summary>
    /// The last two glints are placed by hand: each lies 2 right and 3 up of its eye at 23 or -23,
    /// which Mirror would turn round on the left.
    /// </summary>
    public static readonly Sprite Teddy = Signs.Sign("Teddy", d => d
        .Clay(Circle(20).At(36, 34).Mirror(), plush)
        .Fill(Circle(10).At(37, 35).Mirror(), Palette.Pink.Top)
        .Clay(Box(104, 90, 44).At(0, -7), plush, gloss: 0.3f)
        .Fill(Line(0, 34, 0, 14, 2.5f) + Line(-5, 29, 5, 29, 2.5f) + Line(-5, 20, 5, 20, 2.5f), Palette.Ear)
        .Fill(Box(48, 36, 18).At(0, -25), Palette.Cream)
        .Fill(Circle(7).At(23, 1).Mirror() + Box(19, 13, 6).At(0, -16), Palette.Dark)
        .Fill(Signs.Stroke(3.5f, (0, -18), (0, -28), (5, -33), (11, -30)).Mirror(), Palette.Dark)
        .Fill(Circle(2.4f).At(25, 4) + Circle(2.4f).At(-21, 4), Colour.White));

    /// <summary>
    /// The horns come before the body, which hides their roots: the corner (20, 34) is 39 from the
    /// middle, inside the circle of 46.
    /// </summary>
    public static readonly Sprite Monster = Signs.Sign("Monster", d => d
        .Clay(Polygon(4, (20, 34), (44, 58), (42, 20)).Mirror(), Palette.Coin)
        .Clay(Circle(46).At(0, 0).Join((Circle(15).At(38, -38) + Circle(15).At(13, -43)).Mirror(), 6), Palette.Violet, gloss: 0.4f)
        .Fill(Circle(20).At(0, 12), Colour.White)
        .Fill(Circle(10).At(3, 10), Palette.Dark)
        .Fill(Circle(3.5f).At(6, 14), Colour.White)
        .Fill(Polygon(1, (4, -24), (15, -21), (11, -33)), Colour.White)
        .Fill(Signs.Stroke(4.5f, (-22, -16), (-10, -23), (8, -23), (22, -16)), Palette.Dark));

    /// <summary>
    /// The band's lower edge, -14 - 9 = -23, meets the brim's upper edge, -34 + 11. Move them
    /// together.
    /// </summary>
    public static readonly Sprite Hat = Signs.Sign("Hat", d => d
        .Clay(Box(68, 78, 14).At(0, 8), Palette.Blue, gloss: 0.4f)
        .Fill(Box(68, 18).At(0, -14), Palette.Pink)
        .Clay(Box(114, 22, 11).At(0, -34), Palette.Blue));

    public static readonly Sprite Swords = Signs.Large(Signs.Sign("Swords", d => Sword(Sword(d, 42), -42)), 170);

    /// <summary>
    /// Drawn upright, with each part turned by the same angle about the middle. The guard comes
    /// last and covers the joint of blade and grip. It returns the drawing, so that calls can nest,
    /// and the outer sword lies on the inner.
    /// </summary>
    static Drawing Sword(Drawing d, float turn) => d
        .Clay(Line(0, -26, 0, 64, 24, 9).Turn(turn), steel)
        .Fill(Line(0, -14, 0, 52, 3).Turn(turn), Palette.Outline.WithAlpha(0.25f))
        .Clay(Line(0, -36, 0, -60, 13).Turn(turn), plush)
        .Clay((Line(-19, -34, 19, -34, 13) + Circle(9).At(0, -65)).Turn(turn), Palette.Coin);

    public static readonly Sprite SkinSlot = Slot("Skin", (Colour.Hex("FFFBF0"), Colour.Hex("F6E3C4")));
    public static readonly Sprite WeaponSlot = Slot("Weapon", (Colour.Hex("FFEBD9"), Colour.Hex("FFC39A")));
    public static readonly Sprite AccessorySlot = Slot("Accessory", (Colour.Hex("E4F9FF"), Colour.Hex("A5E4F7")));

    /// <summary>A patch of felt, sewn on.</summary>
    static Sprite Slot(string name, (Colour Top, Colour Bottom) colours) => Drawing.Sprite($"ToySlot{name}", 268, 268, d =>
    {
        d.Shadow(Box(236, 236, 40)).Clay(Box(226, 226, 36), colours);
        // Seven stitches on each side, 15 inside the edge at 113. The outermost end at 72 + 5 =
        // 77, just where the rounding of the corner begins: 113 - 36.
        for (var side = 0; side < 4; side++)
            for (var along = -72; along <= 72; along += 24)
                d.Fill(Line(along - 5, 98, along + 5, 98, 4).Turn(side * 90), Palette.Outline.WithAlpha(0.28f));
        return d;
    }, fineness: 1.2f, beyond: 16);
}
