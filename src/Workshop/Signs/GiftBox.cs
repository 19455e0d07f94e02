using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>A present to be opened: large, and its lid comes off.</summary>
public static class GiftBox
{
    static readonly (Colour Top, Colour Bottom) paper = Palette.Pink, ribbon = Palette.Coin;

    /// <summary>Stands on its lower edge.</summary>
    public static readonly Sprite Box = Drawing.Sprite("GiftBoxBody", 440, 360, d =>
    {
        var body = Polygon(26, (-178, 150), (178, 150), (162, -150), (-162, -150));
        d.Shadow(body, down: 12, soft: 24).Clay(body, paper, line: 9);
        foreach (var (x, y, size) in new[] { (-108f, 62f, 1f), (110f, 30f, 0.9f), (-112f, -70f, 0.85f), (106f, -92f, 1f) })
            d.Fill(Heart(52).Scale(size).Turn(x / 8).At(x, y), Colour.White.WithAlpha(0.3f));
        return d.Clay(Shape.Box(78, 300).At(0, 0) & body, ribbon, line: 5)
            .Fill(Polygon(14, (-178, 150), (178, 150), (172, 96), (-172, 96)) & body, Palette.Outline.WithAlpha(0.22f), 30);
    }, pivot: new(0.5f, 0.08f));

    public static readonly Sprite Lid = Drawing.Sprite("GiftBoxLid", 480, 300, d =>
    {
        var lid = Shape.Box(420, 96, 26).At(0, -80);
        var loop = Oval(74, 42).Turn(28).At(84, 52).Mirror();
        var tail = Polygon(10, (8, 6), (92, -44), (64, -12), (104, 2)).Mirror();
        return d.Shadow(lid, down: 9, soft: 16).Clay(lid, paper, line: 9)
            .Clay(Shape.Box(86, 96).At(0, -80) & lid, ribbon, line: 5)
            .Clay(tail.At(0, -4), ribbon, line: 8).Clay(loop, ribbon, line: 8, gloss: 0.4f)
            .Clay(Oval(40, 18).Turn(28).At(88, 54).Mirror(), (Colour.Hex("D98613"), Colour.Hex("E9A02C")), line: 5, rim: -0.4f)
            .Clay(Shape.Box(64, 60, 22).At(0, 14), ribbon, line: 8);
    }, pivot: new(0.5f, 0.1f));
}
