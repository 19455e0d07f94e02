/*
 * Draws the pieces of a wheel of fortune and of a spinning coin as static sprites, and a dog's
 * portrait on call. Shapes lie around the middle of the picture with y upwards, and a later one
 * covers an earlier one. Fill and Clay change the drawing itself, so the loops can drop their
 * results and return d at the end. Static fields are set in textual order, so the colours stay
 * above the sprites that use them.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The wheel of fortune in pieces, and the coins that fall.</summary>
public static class Fairground
{
    /// <summary>Degrees from one peg to the next; one stands on every border between two sectors.</summary>
    public const float PegStep = 20;

    public const float LampRadius = 492;

    static readonly Colour brass = Colour.Hex("E08F17");
    static readonly Colour red = Colour.Hex("E8564A");
    static readonly (Colour Top, Colour Bottom) timber = (Colour.Hex("E0A56C"), Colour.Hex("B87845"));

    /// <summary>It turns, so its light comes from the middle and not from above.</summary>
    public static readonly Sprite Wheel = Drawing.Sprite("FortuneWheel", 1070, 1070, d =>
    {
        d.Fill(Circle(531), Palette.Outline)
            .Fill(Circle(525), red.Shade(-0.18f))
            .Fill(Circle(LampRadius).Ring(46), red, 16)
            .Fill(Circle(463), Palette.Outline);
        (Colour Top, Colour Bottom)[] paints =
            [Palette.Blue, Palette.Pink, Palette.Go, Palette.Violet, Palette.Orange, (Colour.Hex("8FE8D6"), Colour.Hex("35B5A5"))];
        for (var i = 0; i < paints.Length; i++)
        {
            // The triangle spans about 60 degrees, as 270 / 468 is nearly the tangent of 30, and
            // its flat side at 468 lies outside the circle, which leaves an arc at 440. Six paints
            // fill the wheel; a seventh would cover the first.
            var sector = Polygon(0, (0, 0), (270, 468), (-270, 468)).Turn(-60 * i) & Circle(440);
            d.Fill(sector, Colour.Lerp(paints[i].Top, paints[i].Bottom, 0.55f));
        }
        d.Fill(Circle(230), Colour.White.WithAlpha(0.4f), 300)
            .Fill(Circle(436).Ring(30), Palette.Outline.WithAlpha(0.25f), 30);
        for (var i = 0; i < paints.Length; i++)
        {
            // The first sector is centred on straight up, so the borders lie half a sector off, at
            // 30, 90, 150 and so on.
            var spoke = Line(0, 0, 0, 440, 12).Turn(30 + 60 * i);
            d.Fill(spoke.Grow(4), Palette.Outline).Fill(spoke, Palette.Cream);
        }
        d.Fill(Circle(446).Ring(32), Palette.Outline)
            .Fill(Circle(446).Ring(23), Palette.Coin.Top);
        // Starting at half a step gives 18 pegs at 10, 30, 50 up to 350, which meet the borders at
        // 30 and 90. That holds only while 60 / PegStep is odd, here 3.
        for (var angle = PegStep / 2; angle < 360; angle += PegStep)
            d.Clay(Circle(13).At(0, 446).Turn(angle), Palette.Plate, line: 4);
        return d;
    }, fineness: 1);

    public static readonly Sprite Hub = Drawing.Sprite("FortuneHub", 260, 260, d => d
        .Shadow(Circle(104), down: 8, soft: 18)
        .Clay(Star(12, 112, 94, 10), Palette.Coin)
        .Clay(Circle(74), Palette.Alarm, gloss: 0.35f)
        .Clay(Star(5, 56, 30, 8).At(0, -2), Palette.Plate, line: 4), fineness: 1.25f);

    public static readonly Sprite LampOff = Drawing.Sprite("FortuneLampOff", 52, 52, d => d
        .Clay(Circle(17), Colour.Hex("D9A066"), line: 4));

    public static readonly Sprite LampOn = Drawing.Sprite("FortuneLampOn", 110, 110, d => d
        .Fill(Circle(33), Colour.Hex("FFE98A").WithAlpha(0.85f), 40)
        .Fill(Circle(20), Palette.Coin.Top)
        .Fill(Circle(14), Colour.White, 8));

    /// <summary>Hangs on its pivot, tip down.</summary>
    public static readonly Sprite Pointer = Drawing.Sprite("FortunePointer", 150, 240, d => d
        .Shadow(Line(0, 50, 0, -88, 104, 16))
        .Clay(Line(0, 50, 0, -88, 104, 16), Palette.Coin, gloss: 0.5f)
        .Clay(Circle(22).At(0, 50), Palette.Alarm, line: 4), fineness: 1.5f, pivot: new(0.5f, 170 / 240f));

    /// <summary>What shows of it below the wheel.</summary>
    public static readonly Sprite Stand = Drawing.Sprite("FortuneStand", 820, 460, d =>
    {
        var foot = Box(720, 110, 44).At(0, -130);
        // The bolts sit on the middle line of the legs: at height 30 a leg has come down 160 of
        // its 300, so x = 130 + 120 * 160 / 300 = 194. The foot comes last to hide the legs' lower
        // ends.
        d.Fill(Oval(370, 26).At(0, -190), Palette.Dark.WithAlpha(0.45f), 26)
            .Clay(Line(-200, 30, 200, 30, 50), Palette.Wood.Shade(-0.15f))
            .Clay(Line(130, 190, 250, -110, 84).Mirror(), timber)
            .Fill(Circle(9).At(194, 30).Mirror(), Palette.Outline.WithAlpha(0.6f))
            .Clay(foot, Palette.Alarm, gloss: 0.25f);
        for (var x = -270; x <= 270; x += 135)
            d.Clay(Star(5, 30, 16, 4).At(x, -132), Palette.Coin, line: 3.5f);
        return d;
    }, fineness: 1);

    public static readonly Sprite Rope = Drawing.Sprite("FortuneRope", 64, 1100, d =>
    {
        // The remainder is also 0 for negative multiples of 60, so the colours alternate all the
        // way: -540 is Plate, -510 Alarm. The last strand, at 570, fills the corner that the
        // slanted one at 540 leaves below the upper edge at 550.
        for (var y = -540; y <= 570; y += 30)
            d.Clay(Line(-10, y - 10, 10, y + 10, 24), y % 60 == 0 ? Palette.Plate : Palette.Alarm, line: 4, rim: 0.4f);
        return d;
    }, fineness: 1.25f);

    public static readonly Sprite Handle = Drawing.Sprite("FortuneHandle", 190, 230, d => d
        .Shadow(Circle(58).Ring(34).At(0, -20))
        .Clay(Circle(58).Ring(34).At(0, -20), Palette.Coin, gloss: 0.4f)
        .Clay(Box(58, 74, 22).At(0, 58), Palette.Alarm)
        .Clay(Box(68, 20, 10).At(0, 80), Palette.Coin, line: 4), fineness: 1.5f);

    // ---- a coin that spins is its face, its back, and the band between them

    public static readonly Sprite CoinFace = Signs.Large(Signs.Coin, 210);

    public static readonly Sprite CoinBack = Drawing.Sprite("CoinBack", 128, 128, d => d
        .Clay(Circle(56), brass, line: 4.3f, rim: 0));

    /// <summary>
    /// Its height equals the width of the back, 112 = 2 * 56, and line and colour match too, so the
    /// two join up. The box is wider than the picture's 8, which keeps its upright edges out of
    /// view.
    /// </summary>
    public static readonly Sprite CoinBand = Drawing.Sprite("CoinBand", 8, 128, d => d
        .Clay(Box(60, 112), brass, line: 4.3f, rim: 0));

    public static readonly Sprite Glint = Drawing.Sprite("CoinGlint", 96, 96, d => d
        .Fill(Circle(20), Colour.White.WithAlpha(0.7f), 26)
        .Fill(Star(4, 46, 11, 1), Colour.White));

    // ---- the dog asks whether it is liked

    public static Sprite FondDog(DogLook look) => look.Portrait(
        "FondDog", dog => dog.Pose("Beckon", 1).Mood("joyful"), 560, 640, new() { Pitch = 4, Yaw = 186, Fineness = 1.25f });
}
