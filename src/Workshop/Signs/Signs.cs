/*
 * Holds what the other signs build on: the shared colours, the function Sign that makes a sprite,
 * and Large, which makes a bigger one from the same drawing. Sign stores each draw function under
 * its name before it creates the sprite, and Large later looks the function up by the sprite's
 * name. The rest are the signs for counters, states, buttons and light effects, with small shape
 * helpers that keep related signs alike. Initialisers run in the order of the text only within one
 * file, so values needed across files are read inside draw functions or come from properties and
 * methods.
 */
using System.Collections.Concurrent;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// The small pictures that all screens share: one family, 128 units square, brown outline, light from above.
/// Orders to the game (arrows, gear, pause) are of ivory; things have their own colours.
/// </summary>
public static partial class Signs
{
    /// <summary>
    /// The pairs run from top to bottom colour. Other files name them only inside draw functions,
    /// so they are read when a function runs, not when the sprite is declared.
    /// </summary>
    static readonly (Colour Top, Colour Bottom) Ivory = (Colour.White, Colour.Hex("FFE7C2"));
    static readonly (Colour Top, Colour Bottom) Steel = (Colour.Hex("F2F7FA"), Colour.Hex("A9BCCB"));
    static readonly (Colour Top, Colour Bottom) Timber = (Colour.Hex("E0A56C"), Colour.Hex("B87845"));
    static readonly (Colour Top, Colour Bottom) Asleep = (Colour.Hex("E9D3B3"), Colour.Hex("C6A67E"));

    /// <summary>
    /// Shares its name with the method Line of Shape. With brackets and arguments the compiler
    /// picks the method, since a colour cannot be called; without them it is this colour. Star and
    /// Heart work the same way.
    /// </summary>
    static readonly Colour Line = Palette.Outline;

    /// <summary>A class of its own, so that it is there before the first sign of any file.</summary>
    static class Known
    {
        /// <summary>
        /// Keyed by the full sprite name, with "Sign" in front. A second sign of the same name
        /// would replace the first one's function, so names must differ across all files of the
        /// class.
        /// </summary>
        public static readonly ConcurrentDictionary<string, Func<Drawing, Drawing>> Drawings = new();
        /// <summary>
        /// One entry per sign and exact size, kept for good: made for a few fixed sizes, not for
        /// one that changes with every frame.
        /// </summary>
        public static readonly ConcurrentDictionary<(string, float), Sprite> Enlarged = new();
    }

    /// <summary>
    /// Register first, then create. Sprites made directly by Drawing.Sprite, such as Rays, Fly or
    /// Pedestal, are not in the table, so Large cannot redraw them.
    /// </summary>
    internal static Sprite Sign(string name, Func<Drawing, Drawing> draw, Vector2? pivot = null)
    {
        Known.Drawings["Sign" + name] = draw;
        return Drawing.Sprite("Sign" + name, 128, 128, draw, pivot: pivot);
    }

    /// <summary>A sign drawn anew to be shown at this size: sharp, and with an outline no heavier than a board's.</summary>
    public static Sprite Large(Sprite sign, float size) => Known.Enlarged.GetOrAdd((sign.Name, size), _ =>
        Drawing.Sprite($"{sign.Name}At{size:0}", 128, 128, d =>
        {
            // Up to size 180 the pen stays at 1. Beyond that it gets thinner as the picture grows:
            // 0.5 at size 360, so the line on the screen keeps its weight.
            d.Pen = Math.Min(1, 180 / size);
            return Known.Drawings[sign.Name](d);
        }, fineness: size / 110, pivot: sign.Pivot));

    // ---- what is counted

    public static readonly Sprite Coin = Sign("Coin", d => d
        .Clay(Circle(56), Palette.Coin)
        .Fill(Circle(43).Ring(5), Colour.Hex("E08F17"))
        .Fill(Circle(43).Ring(5).At(0, -2) & Circle(43), Colour.Hex("FFE48A"))
        .Fill(PawPrint.Scale(0.62f).At(0, -3), Colour.Hex("FFE48A"))
        .Fill(PawPrint.Scale(0.62f).At(0, -1), Colour.Hex("D98613")));

    /// <summary>
    /// One body with see-through facets on top. The upper left is the brightest, white at 0.55
    /// against 0.25 on the right, and the lower left is darkened with blue, which gives the cut its
    /// depth.
    /// </summary>
    public static readonly Sprite Gem = Sign("Gem", d => d
        .Clay(Polygon(7, (-57, 14), (-32, 46), (32, 46), (57, 14), (0, -54)), Palette.Gem)
        .Fill(Polygon(2, (-24, 14), (24, 14), (0, -44)), Colour.White.WithAlpha(0.35f))
        .Fill(Polygon(2, (-30, 42), (-6, 42), (-26, 17), (-50, 16)), Colour.White.WithAlpha(0.55f))
        .Fill(Polygon(2, (6, 42), (30, 42), (50, 16), (26, 17)), Colour.White.WithAlpha(0.25f))
        .Fill(Polygon(2, (-50, 11), (-27, 11), (-6, -40)), Colour.Hex("1B78B8").WithAlpha(0.25f)));

    /// <summary>
    /// One shape for the lit, pale and unlit star, so that one can replace another in place without
    /// a jump.
    /// </summary>
    static readonly Shape starShape = Star(5, 62, 37, 12).At(0, -4);

    public static readonly Sprite Star = Sign("Star", d => d.Clay(starShape, Palette.Coin, gloss: 0.65f));

    /// <summary>Lit in an earlier play.</summary>
    public static readonly Sprite StarPale = Sign("StarPale", d => d.Clay(starShape, (Colour.Hex("FFF6DC"), Colour.Hex("F7DFA2")), gloss: 0.3f));

    /// <summary>
    /// Dull by its colours, a weaker rim and no gloss setting.
    /// </summary>
    public static readonly Sprite StarUnlit = Sign("StarUnlit", d => d.Clay(starShape, Asleep, rim: 0.3f));
    /// <summary>
    /// HeartUnlit repeats the same size and place; change both, or the heart jumps when it is lit.
    /// </summary>
    public static readonly Sprite Heart = Sign("Heart", d => d.Clay(Heart(114).At(0, 2), Palette.Pink, gloss: 0.65f));
    public static readonly Sprite HeartUnlit = Sign("HeartUnlit", d => d.Clay(Heart(114).At(0, 2), Asleep, rim: 0.3f));

    /// <summary>A step of an activity, spent at each start.</summary>
    public static readonly Sprite Paw = Sign("Paw", d => d.Clay(PawPrint.Scale(1.12f), Palette.Orange));

    /// <summary>Flat and white, to be tinted.</summary>
    public static readonly Sprite PawMark = Sign("PawMark", d => d.Fill(PawPrint.Scale(1.3f), Colour.White));

    /// <summary>
    /// A property, so it is built at each use and does not wait for this file's fields. Wallpaper
    /// needs that, as it takes its Picture in its own initialiser. The pad is an oval with two
    /// circles melted in; the toes are two mirrored pairs.
    /// </summary>
    internal static Shape PawPrint => Oval(21, 17).At(0, -17).Join(Circle(12).At(13, -24).Mirror(), 8)
        + Oval(9.5f, 13).Turn(-6).At(12.5f, 25).Mirror() + Oval(8.5f, 12).Turn(-26).At(35, 5).Mirror();

    // ---- states

    public static readonly Sprite Lock = Sign("Lock", d => d
        .Clay(Arc(23, 0, 180, 13).At(0, 22) + Line(23, 22, 23, 0, 13).Mirror(), Steel)
        .Clay(Box(86, 64, 18).At(0, -22), Palette.Coin, gloss: 0.5f)
        .Fill(Circle(9).At(0, -17) + Line(0, -19, 0, -33, 9), Line));

    /// <summary>
    /// Shared by Check and Ok, which differ only in colour.
    /// </summary>
    static Shape Tick => Stroke(27, (-38, -2), (-12, -29), (38, 29));
    public static readonly Sprite Check = Sign("Check", d => d.Clay(Tick, Palette.Go));

    public static readonly Sprite Wrong = Sign("Wrong", d => d.Clay(Crossed(27), Palette.Pink));

    // ---- orders

    public static readonly Sprite Close = Sign("Close", d => d.Clay(Crossed(24), Ivory));
    public static readonly Sprite Ok = Sign("Ok", d => d.Clay(Tick, Ivory));
    /// <summary>
    /// Both bars are added up before Clay, so no outline crosses the middle.
    /// </summary>
    public static readonly Sprite Plus = Sign("Plus", d => d.Clay(Line(-36, 0, 36, 0, 26) + Line(0, -36, 0, 36, 26), Ivory));
    /// <summary>
    /// Chevron points to the right; the other arrows are its mirror image and its turns, with
    /// positive angles against the clock.
    /// </summary>
    public static readonly Sprite ArrowLeft = Sign("ArrowLeft", d => d.Clay(Chevron.Flip(), Ivory));
    public static readonly Sprite ArrowRight = Sign("ArrowRight", d => d.Clay(Chevron, Ivory));
    public static readonly Sprite ArrowUp = Sign("ArrowUp", d => d.Clay(Chevron.Turn(90), Ivory));
    public static readonly Sprite ArrowDown = Sign("ArrowDown", d => d.Clay(Chevron.Turn(-90), Ivory));
    public static readonly Sprite Play = Sign("Play", d => d.Clay(Polygon(13, (-34, 50), (52, 0), (-34, -50)), Ivory));
    public static readonly Sprite Pause = Sign("Pause", d => d.Clay(Box(27, 84, 10).At(23, 0).Mirror(), Ivory));

    /// <summary>
    /// The arc leaves a gap from 0 to 60 degrees. Its end at 60 degrees is near (18, 31), and the
    /// arrowhead sits there, pointing to the right, so the arrow runs clockwise.
    /// </summary>
    public static readonly Sprite Again = Sign("Again", d => d
        .Clay(Arc(36, 60, 360, 19) + Polygon(7, (8, 62), (8, 4), (48, 32)), Ivory));

    public static readonly Sprite Home = Sign("Home", d => d
        .Clay(Box(72, 62, 8).At(0, -24), Ivory)
        .Clay(Polygon(9, (-62, 2), (0, 60), (62, 2)), Palette.Orange)
        .Clay(Box(24, 38, 8).At(0, -36), Timber, line: 4));

    /// <summary>
    /// The hole is cut from the sum of disc and teeth. Cut from the disc alone, it would be filled
    /// again by the bars, which run through the middle. They are 112 long, so the teeth stand out
    /// 16 units beyond the radius of 40.
    /// </summary>
    public static readonly Sprite Gear = Sign("Gear", d => d
        .Clay((Circle(40) + Box(21, 112, 7).Around(8)) - Circle(17), Steel));

    static readonly Shape slash = Line(-44, -44, 44, 44, 13);

    /// <summary>
    /// Call it last, so that the stroke lies over the finished sign.
    /// </summary>
    static Drawing Off(this Drawing d) => d.Clay(slash, Palette.Pink);

    public static readonly Sprite Sound = Sign("Sound", d => Speaker(d, Ivory)
        .Clay(Arc(26, -45, 45, 11).At(4, 0) + Arc(47, -45, 45, 11).At(4, 0), Ivory));
    /// <summary>
    /// The same speaker as in Sound, without the waves.
    /// </summary>
    public static readonly Sprite SoundOff = Sign("SoundOff", d => Speaker(d, Asleep).Off());
    public static readonly Sprite Music = Sign("Music", d => d.Clay(Notes, Ivory));
    public static readonly Sprite MusicOff = Sign("MusicOff", d => d.Clay(Notes, Asleep).Off());
    public static readonly Sprite Vibration = Sign("Vibration", d => Phone(d, Ivory)
        .Clay(Arc(44, -28, 28, 9).Mirror(), Ivory));
    public static readonly Sprite VibrationOff = Sign("VibrationOff", d => Phone(d, Asleep).Off());

    /// <summary>A sponsor's film: what it pays for is free.</summary>
    public static readonly Sprite Advert = Sign("Advert", d => d
        .Clay(Line(0, 24, 24, 50, 8).Mirror() + Circle(7).At(24, 50).Mirror(), Steel)
        .Clay(Box(112, 82, 22).At(0, -14), Palette.Violet)
        .Clay(Box(84, 56, 14).At(0, -14), (Colour.Hex("6B4A9E"), Colour.Hex("4E3380")), line: 0, rim: 0)
        .Clay(Polygon(7, (-14, 8), (24, -14), (-14, -36)), Ivory, line: 4));

    /// <summary>
    /// The sheet is 128 high, so 8 units below its top is y 56, or 0.9375 as a pivot. It must stay
    /// above the hands: they pass it on at once, and further down it would still be (0, 0).
    /// </summary>
    static readonly Vector2 fingerTip = new(0.5f, 1 - 8 / 128f);

    /// <summary>Points upwards: the tip of the finger is the pivot, in both poses.</summary>
    public static readonly Sprite Hand = Sign("Hand", d => Pointing(d, 0), fingerTip);
    /// <summary>
    /// A bend of 7 gives the pressed finger; the short strokes at its sides mark the touch.
    /// </summary>
    public static readonly Sprite HandPressed = Sign("HandPressed", d => Pointing(d, 7)
        .Clay(Line(26, 44, 42, 52, 7).Mirror() + Line(26, 26, 44, 24, 7).Mirror(), Palette.Coin, line: 4), fingerTip);

    /// <summary>The same pressed, for what is held and drawn along.</summary>
    public static readonly Sprite HandHolds = Sign("HandHolds", d => Pointing(d, 7), fingerTip);

    // ---- light and shade

    /// <summary>A soft round light, to be tinted.</summary>
    public static readonly Sprite Glow = Sign("Glow", d => d
        .Fill(Circle(30), Colour.White.WithAlpha(0.5f), 66).Fill(Circle(16), Colour.White.WithAlpha(0.8f), 34));

    /// <summary>Rays of light, to be tinted and turned slowly behind something won.</summary>
    public static readonly Sprite Rays = Drawing.Sprite("SignRays", 512, 512, d =>
    {
        // Ten rays, one every 36 degrees.
        var rays = Polygon(0, (-4, 0), (4, 0), (34, 250), (-34, 250)).Around(10);
        // Eight passes, with radii from 240 down to 65. Their thin layers add up, so the rays are
        // strongest near the middle and fade outwards.
        for (var radius = 240; radius > 40; radius -= 25)
            d.Fill(rays & Circle(radius), Colour.White.WithAlpha(0.16f), 50);
        return d.Fill(Circle(60), Colour.White.WithAlpha(0.7f), 110);
    }, fineness: 0.75f);

    /// <summary>What a thing on the ground darkens; stretched to its width.</summary>
    public static readonly Sprite Shade = Sign("Shade", d => d.Fill(Circle(40), Palette.Outline.WithAlpha(0.5f), 46));

    /// <summary>Rises from who sleeps.</summary>
    public static readonly Sprite Dream = Drawing.Sprite("Dream", 56, 56, d => d.Clay(Stroke(9, (-13, 15), (13, 15), (-13, -15), (13, -15)), Palette.Blue, line: 4));

    /// <summary>Buzzes around who needs a wash; it looks to the right.</summary>
    public static readonly Sprite Fly = Drawing.Sprite("Fly", 60, 64, d => d
        .Clay(Oval(7, 14).Turn(8).At(1, 12), (Colour.White, Palette.Blue.Top), line: 2, rim: 0)
        .Fill(Line(-9, -14, -12, -23, 2.5f) + Line(-1, -14, -1, -24, 2.5f) + Line(6, -14, 9, -23, 2.5f), Line)
        .Clay(Oval(15, 11).At(-5, -7), (Colour.Hex("6A6480"), Colour.Hex("3E3852")), line: 2)
        .Clay(Oval(7, 15).Turn(48).At(-11, 8), (Colour.White, Palette.Blue.Top), line: 2, rim: 0)
        .Clay(Circle(9).At(13, -5), (Colour.Hex("6A6480"), Colour.Hex("3E3852")), line: 2)
        .Clay(Circle(5.5f).At(16, -2), Colour.White, line: 1.5f, rim: 0)
        .Fill(Circle(2.6f).At(17.5f, -2), Palette.Dark));

    /// <summary>Turns while something is being made.</summary>
    public static readonly Sprite Spinner = Sign("Spinner", d =>
    {
        // Eight dots, 45 degrees apart, clockwise from the top. They grow from 5 to 12 and from a
        // quarter to almost full opacity (0.25 + 7 * 0.107 = 0.999), so the last dot leads and the
        // others trail behind it.
        for (var i = 0; i < 8; i++)
            d.Fill(Circle(5 + i).At(0, 42).Turn(-45 * i), Colour.Lerp(Palette.Orange.Bottom, Palette.Coin.Top, i / 7f).WithAlpha(0.25f + i * 0.107f));
        return d;
    });

    // ---- shapes that several signs share

    internal static Shape Stroke(float width, params (float X, float Y)[] points)
    {
        // Needs at least two points; with fewer the index fails. Neighbouring pieces share a
        // point, so three points give two lines with a joint. With exactly two the loop does
        // nothing.
        var all = Line(points[0].X, points[0].Y, points[1].X, points[1].Y, width);
        for (var i = 2; i < points.Length; i++)
            all += Line(points[i - 1].X, points[i - 1].Y, points[i].X, points[i].Y, width);
        return all;
    }

    static Shape Crossed(float width) => Line(-30, -30, 30, 30, width) + Line(-30, 30, 30, -30, width);

    static Shape Chevron => Stroke(27, (-16, 38), (20, 0), (-16, -38));

    /// <summary>
    /// Heads, stems and beam form one sum, which Music and MusicOff use in different colours.
    /// </summary>
    static Shape Notes => Oval(17, 13).Turn(20).At(-30, -34) + Oval(17, 13).Turn(20).At(28, -24)
        + Line(-18, -32, -18, 32, 10) + Line(40, -22, 40, 42, 10) + Polygon(4, (-23, 42), (-23, 20), (45, 31), (45, 53));

    static Drawing Speaker(Drawing d, (Colour, Colour) colours) => d
        .Clay(Polygon(7, (-56, 20), (-34, 20), (0, 48), (0, -48), (-34, -20), (-56, -20)), colours);

    static Drawing Phone(Drawing d, (Colour, Colour) colours) => d
        .Clay(Box(50, 92, 13), colours)
        .Fill(Box(34, 58, 5).At(0, 6), Palette.Blue)
        .Fill(Circle(5).At(0, -34), Line);

    /// <summary>
    /// A larger bend makes the finger shorter and thicker: 7 moves its upper end from 46 to 39 and
    /// widens it from 21 to 24.5.
    /// </summary>
    static Drawing Pointing(Drawing d, float bent)
    {
        // the finger reaches up to 56: its outline ends where the pivot is
        var palm = Box(58, 40, 17).At(19, -27);
        // The three curled fingers, melted into the palm with a small rounding of 3, so that their
        // knuckles still show. Pointing finger and thumb follow with 4 and 9, and one Clay
        // outlines the whole hand.
        var curled = Line(20, -5, 20, -26, 19) + Line(36, -9, 36, -28, 18) + Line(47, -15, 47, -30, 15);
        return d
            .Clay(Box(48, 18, 8).At(19, -49), Palette.Blue)
            .Clay(palm.Join(curled, 3).Join(Line(0, 46 - bent, 0, -14, 21 + bent / 2), 4).Join(Line(0, -34, -19, -12, 17), 9), Ivory)
            .Fill(Line(11, -6, 11, -17, 4) + Line(28, -9, 28, -19, 4) + Line(43, -14, 43, -22, 4), Line.WithAlpha(0.65f));
    }
}
