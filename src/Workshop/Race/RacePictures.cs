/*
 * Draws the race's cards, track, signal and spinner from shapes, and takes its runners from
 * portraits of posed dogs. Card lays down the shadow, frame and sky, then hands the drawing to the
 * card's own function, which adds islands, trees and signs from back to front. The helpers change
 * the drawing they are given, so the order of calls is the order of depth. The tones and window
 * stand first because static fields are filled in the order written and the pictures use them.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The pictures on the way to a race: those of its board, and of the wait for rivals.</summary>
public static class RacePictures
{
    static readonly Tone Earth = (Colour.Hex("C98A54"), Colour.Hex("8F5B36"));
    static readonly Tone Timber = (Colour.Hex("EDB97F"), Colour.Hex("C98A54"));
    static readonly Tone Turf = (Colour.Hex("A8E57C"), Colour.Hex("62BA4A"));
    /// <summary>
    /// Smaller than the card's plate of 252 and with the same centre, so a frame 13 wide is left
    /// around it.
    /// </summary>
    static readonly Shape window = Box(226, 226, 26).At(0, 2);

    /// <summary>One island in the morning, with the finish in sight.</summary>
    public static readonly Sprite Short = Card("Short", (Colour.Hex("5DB6F2"), Colour.Hex("D9F4FA")), d =>
    {
        // The clouds are cut with window because nothing else keeps them off the frame: the second
        // reaches 84 + 0.8 * 42 = 117.6, past the window's edge at 113.
        d.Fill(Cloud().At(-70, 70) & window, Colour.White).Fill(Cloud().Scale(0.8f).At(84, -62) & window, Colour.White);
        Island(d, 0, -26, 1.1f);
        Tree(d, -58, -22, 1);
        d.Put(Signs.Race, 44, 32, 116);
        return d.Clay(Star(5, 15, 8, 2).At(-16, -4), Palette.Coin, line: 3);
    });

    /// <summary>From island to island into the evening.</summary>
    public static readonly Sprite Long = Card("Long", (Colour.Hex("9C74DC"), Colour.Hex("FFC58A")), d =>
    {
        d.Fill(Circle(30).At(-52, 62), Colour.Hex("FFF0B8"), 6).Fill(Cloud().Scale(0.8f).At(-76, 42) & window, Colour.Hex("FFE3DC"));
        Island(d, 62, 30, 0.52f);
        d.Put(Signs.Race, 80, 68, 72);
        // Counts down so that nearer planks cover farther ones. From i = 0 to 7 they shrink from
        // 38 to 25.4 and climb from -34 to about 26.6, the squared term making the bridge steeper
        // towards the far island. The near island comes afterwards and covers its foot.
        for (var i = 7; i >= 0; i--)
            d.Clay(Box(38 - i * 1.8f, 10, 4).At(-22 + i * 9.5f, -34 + i * 5.5f + i * i * 0.45f), Timber, line: 2.5f);
        Island(d, -46, -42, 0.7f);
        Tree(d, -76, -40, 0.75f);
        return d.Clay(Star(5, 14, 7, 2).At(-30, -14), Palette.Pink, line: 3);
    });

    /// <summary>A long island with three lanes, seen from the side.</summary>
    public static readonly Sprite Track = Drawing.Sprite("RaceBoardTrack", 760, 230, d =>
    {
        var earth = Box(690, 60, 28).At(0, 10);
        // Each pair hangs a tapering lump from the earth, down to 8 - depth, so 92 ends at -84.
        // Uneven depths keep the underside ragged.
        foreach (var (x, depth) in new[] { (-270, 50), (-150, 86), (-10, 66), (120, 92), (260, 56) })
            earth = earth.Join(Line(x, 0, x + 6, 8 - depth, 130, 36), 24);
        d.Clay(earth, Earth, line: 4).Clay(Box(720, 96, 44).At(0, 52), Turf, line: 4);
        // Nine dashes in each of two rows, at heights 38 and 68, part the turf into three lanes.
        for (var i = 0; i < 18; i++)
            d.Fill(Box(40, 5, 2.5f).At(-290 + i / 2 * 64, 38 + i % 2 * 30), Colour.White.WithAlpha(0.7f));
        // The finish is two squares wide and six high. Adding the row, i / 2, shifts the colours
        // by one in each row; without it there would be two plain stripes.
        for (var i = 0; i < 12; i++)
            d.Fill(Box(14, 14).At(280 + i % 2 * 14, 17 + i / 2 * 14), (i + i / 2) % 2 == 0 ? Colour.White : Palette.Outline);
        return d;
    }, fineness: 1.25f);

    /// <summary>Three who run to the right.</summary>
    public static readonly Sprite[] Runners = [Runner(new("Skin3", "Suit5"), 0.02f), Runner(new("Skin5", "Suit3"), 0.17f)];

    /// <summary>
    /// Both arcs span 48 to 132 degrees, evenly about straight up. The shift of -52 brings the fan
    /// to the middle of the picture.
    /// </summary>
    public static readonly Sprite Signal = Drawing.Sprite("RaceSignal", 200, 160, d => d
        .Clay((Arc(104, 48, 132, 22) + Arc(62, 48, 132, 22) + Circle(19).At(0, 12)).At(0, -52), (Colour.White, Colour.Hex("FFE7C2"))));

    /// <summary>White, for coloured ground.</summary>
    public static readonly Sprite Spinner = Drawing.Sprite("RaceSpinner", 220, 220, d =>
    {
        // The dots are placed first and then turned, so they go round the centre 30 degrees apart.
        // They grow from 5 to 13.8 and their alpha from 0.2 to 0.992, just short of full; more
        // dots would need smaller steps.
        for (var i = 0; i < 12; i++)
            d.Fill(Circle(5 + i * 0.8f).At(0, 82).Turn(-30 * i), Colour.White.WithAlpha(0.2f + i * 0.072f));
        return d;
    });

    public static Sprite Winner(DogLook look) => Runner(look, 0.24f);

    /// <summary>
    /// The time picks a moment of the "Dash" pose, so different times keep runners side by side
    /// from moving in step.
    /// </summary>
    static Sprite Runner(DogLook look, float time) =>
        look.Portrait("RaceBoardRunner", dog => dog.Pose("Dash", time), 200, 220, new() { Pitch = 6, Yaw = 128 });

    /// <summary>
    /// What draw adds lies over the frame too, so it must keep within window by itself.
    /// </summary>
    static Sprite Card(string name, Tone sky, Func<Drawing, Drawing> draw) => Drawing.Sprite("RaceCard" + name, 280, 280, d =>
        draw(d.Shadow(Box(252, 252, 40))
            .Clay(Box(252, 252, 40).At(0, 2), (Colour.White, Palette.Plate.Bottom))
            .Clay(window, sky, line: 2, rim: -0.5f, lineColour: Palette.Outline.WithAlpha(0.3f))), fineness: 1.5f);

    static Shape Cloud() => Box(84, 22, 11) + Circle(19).At(-8, 11) + Circle(14).At(17, 8);

    /// <summary>
    /// The box cuts the earth off level at y, and the turf, drawn afterwards, hides the cut. It is
    /// applied after scaling and spans the whole card, so it fits an island of any size.
    /// </summary>
    static void Island(Drawing d, float x, float y, float scale) => d
        .Clay(Line(-34, -6, -26, -38, 70, 16).Join(Line(22, -6, 12, -54, 92, 18), 10).Scale(scale).At(x, y)
            & Box(280, 100).At(0, y - 50), Earth, line: 4)
        .Clay(Oval(82, 22).Scale(scale).At(x, y), Turf, line: 4);

    /// <summary>
    /// The trunk starts at the origin and is scaled before it is moved, so x and y are the tree's
    /// foot at any scale.
    /// </summary>
    static void Tree(Drawing d, float x, float y, float scale) => d
        .Clay(Line(0, 0, 0, 26, 11).Scale(scale).At(x, y), Earth, line: 3)
        .Clay((Circle(20).At(0, 48) + Circle(15).At(14, 35).Mirror()).Scale(scale).At(x, y), Palette.Go, line: 3);
}
