/*
 * Builds the sprites and particle recipes of the hockey game as static fields. The four pucks go
 * through Washer, which gives them a common size, a name prefix and a white glow before their own
 * drawing is laid on top. Stick and StickIce are both drawn from the one stick shape in pictures
 * of equal size, so that the ice fits the wood when they are laid over each other. Static fields
 * are set in the order they are written, so colours and shapes must stay above the fields that
 * read them. Within a drawing, later calls cover earlier ones.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The hockey game. Each puck has a shape and a mark of its own, by which its spin is seen.</summary>
public static class HockeyPictures
{
    /// <summary>
    /// Must come first, since Ivory and Frost copy its value when they are set.
    /// </summary>
    static readonly Colour White = Colour.White;
    static readonly Colour FrostLine = Colour.Hex("3F8FC4");
    static readonly Tone Ivory = (White, Colour.Hex("FFE7C2"));
    static readonly Tone Rubber = (Colour.Hex("756E80"), Colour.Hex("463F52"));
    static readonly Tone Timber = (Colour.Hex("F2BC7E"), Colour.Hex("CF8F52"));
    static readonly Tone Frost = (White, Colour.Hex("9FDDF7"));

    /// <summary>The middle of the blade is that of the picture.</summary>
    static readonly Shape blade = Line(-56, 2, 52, -2, 44, 42);
    /// <summary>
    /// Starts at x = 60, inside the blade's right end, so that the two overlap before they are
    /// joined. The upper end at (150, 226) leaves room within the half size of 180 by 260 for the 7
    /// units that StickIce adds.
    /// </summary>
    static readonly Shape shaft = Line(60, 0, 150, 226, 28, 24);
    /// <summary>
    /// Joined with a blend of 26 to round the heel. A change here moves both the wood and its ice.
    /// </summary>
    static readonly Shape stick = blade.Join(shaft, 26);

    /// <summary>
    /// The mark is one large oval with two mirrored pairs above it. It has a clear top and bottom,
    /// so a turn of any size can be seen.
    /// </summary>
    public static readonly Sprite Puck = Washer("Plain", d => d
        .Clay(Circle(44), Rubber)
        .Clay(Circle(33), Rubber, line: 2, rim: -0.6f, lineColour: Palette.Dark.WithAlpha(0.5f))
        .Fill(Oval(12, 10).At(0, -9) + Oval(5, 7).Turn(-14).At(-7, 12).Mirror() + Oval(4.5f, 6).Turn(32).At(-18, 3).Mirror(), Ivory));

    public static readonly Sprite Gold = Washer("Gold", d => d
        .Fill(Circle(50), Palette.Coin.Top.WithAlpha(0.8f), 24)
        .Clay(Circle(44), Palette.Coin)
        .Clay(Circle(34), Palette.Orange, line: 0, rim: -0.6f)
        .Clay(Star(5, 30, 15, 3), (White, Palette.Coin.Top), line: 2.5f));

    /// <summary>
    /// Eight lobes reach 33 + 17 = 50 from the middle and overlap into a scalloped edge. The three
    /// arcs form one spiral because their ends meet: the first two at x = 3 - 9 = 11 - 17 = -6, the
    /// last two at x = 11 + 17 = 28.
    /// </summary>
    public static readonly Sprite Wind = Washer("Wind", d => d
        .Clay(Circle(38) + Circle(17).At(0, 33).Around(8), Palette.Go)
        .Fill(Arc(9, 0, 180, 7).At(3, 0) + Arc(17, 180, 360, 7).At(11, 0) + Arc(28, 0, 200, 7), White));

    public static readonly Sprite Ice = Washer("Ice", d => d
        .Clay(Star(6, 55, 42, 3), Frost, lineColour: FrostLine)
        .Fill((Line(0, 0, 0, 34, 6) + Line(0, 17, 10, 27, 5).Mirror()).Around(6), Palette.Blue.Bottom));

    /// <summary>
    /// Tape and stripes are taller than the blade and cut to it with &amp;. The three stripes are
    /// turned and moved as one group, by the same amounts as the tape, and so stay parallel to its
    /// sides.
    /// </summary>
    public static readonly Sprite Stick = Drawing.Sprite("HockeyStick", 360, 520, d => d
        .Shadow(stick, down: 8, strength: 0.3f)
        .Plump()
        .Clay(stick, Timber, gloss: 0.3f)
        .Fill(Box(76, 80).Turn(-12).At(-10, 0) & blade, Ivory)
        .Fill((Box(9, 80).At(-22, 0) + Box(9, 80) + Box(9, 80).At(22, 0)).Turn(-12).At(-10, 0) & blade, Palette.Alarm)
        .Clay(Line(128, 170, 151, 228, 30), Palette.Alarm, gloss: 0.4f), fineness: 1.5f);

    /// <summary>Lies over the stick, and is uncovered from below.</summary>
    public static readonly Sprite StickIce = Drawing.Sprite("HockeyStickIce", 360, 520, d =>
    {
        // Grown by 7 so that the ice covers the stick's edge too.
        var ice = stick.Grow(7);
        // Icicles hang at x = -62, -32, -2, 28 and 58, with lower ends alternating between -44 and
        // -58. The crystals climb the line of the shaft from (76, 42) to (144, 210), so they must
        // follow if the shaft is moved.
        for (var i = 0; i < 5; i++)
            ice += Line(-62 + i * 30, -14, -62 + i * 30, -44 - i % 2 * 14, 20, 3) + Star(4, 25, 14, 1).Turn(i * 25).At(76 + i * 17, 42 + i * 42);
        // The ice is one merged shape, so its half-clear fill does not darken where icicles and
        // crystals overlap. The outline is laid on separately, as it is opaque.
        return d
            .Clay(ice, (White.WithAlpha(0.6f), Frost.Bottom.WithAlpha(0.6f)), line: 0)
            .Fill(ice.Ring(5), FrostLine)
            .Fill(Line(-56, 12, -10, 11, 6) + Line(86, 76, 106, 126, 5), White);
    }, fineness: 1.5f);

    public static readonly Sprite BottomIce = Drawing.Sprite("HockeyBottomIce", 300, 130, d => d
        .Clay(Star(11, 134, 104, 4).Stretch(1, 0.4f), Frost, line: 4, lineColour: FrostLine), fineness: 1.5f);

    /// <summary>A piece of the boards at the side; its inner face is on the left.</summary>
    public static readonly Sprite Wall = Drawing.Sprite("HockeyWall", 80, 240, d => d
        .Fill(Box(40, 400).At(10, 0), FrostLine.WithAlpha(0.35f), 30)
        .Fill(Box(60, 400).At(26, 0), Palette.Outline)
        .Fill(Box(60, 400).At(31, 0), White)
        .Fill(Polygon(0, (1, -70), (1, 50), (60, 90), (60, -30)), Palette.Alarm)
        .Fill(Box(5, 400).At(7, 0), White.WithAlpha(0.45f), 3), fineness: 1.5f);

    /// <summary>The end of the rink along the lower edge of the screen; the stick runs on its line.</summary>
    public static readonly Sprite Rink = Drawing.Sprite("HockeyRink", 1080, 260, d =>
    {
        // Reaches past the picture at the sides and below, so that its upper edge, at y = 90, is
        // the one in sight; the softness of 60 lets it fade out there.
        var sheet = Box(1400, 300).At(0, -60);
        return d
            .Fill(sheet, (Colour.Hex("F2FCFF").WithAlpha(0.85f), Colour.Hex("A9DFF7")), 60)
            .Fill(Slice(104, 0, 180).Stretch(1.8f, 1).At(0, -132), Palette.Blue.Bottom.WithAlpha(0.3f))
            .Fill(Arc(104, 0, 180, 6).Stretch(1.8f, 1).At(0, -132), White)
            .Fill(Box(1400, 12).At(0, -4), Palette.Alarm.Top.WithAlpha(0.7f))
            .Fill(Line(-420, -90, -330, -44, 5) + Line(-380, -96, -330, -70, 4) + Line(300, -96, 410, -40, 5), White.WithAlpha(0.8f));
    }, fineness: 1);

    /// <summary>White, to take the puck's colour.</summary>
    public static readonly Recipe Chips = new(Motes.Star, Motes.Twinkle)
    {
        Burst = 10, Life = (0.35f, 0.6f), Spread = 80, Speed = (400, 900), Drag = 3, Gravity = 1200, Size = (30, 56),
        Sizes = [1, 1, 0.3f], Spin = (-300, 300), Follows = true,
    };

    /// <summary>Where a puck meets the boards.</summary>
    public static readonly Recipe Spray = new(Motes.Puff)
    {
        Burst = 6, Life = (0.2f, 0.4f), Speed = (150, 360), Drag = 5, Size = (18, 34), Sizes = [1, 1, 0.2f],
    };

    /// <summary>
    /// The glow is filled before draw is called and so lies behind the puck. With a radius of 50 it
    /// shows as a rim round a body of 44. What draw adds has 65 units from the middle to the
    /// picture's edge.
    /// </summary>
    static Sprite Washer(string name, Func<Drawing, Drawing> draw) => Drawing.Sprite("HockeyPuck" + name, 130, 130, d => draw(d
        .Fill(Circle(50), White.WithAlpha(0.7f), 16)));
}
