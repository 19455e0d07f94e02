/*
 * Holds what the colouring game shows: the paint pots, the brush, the frame and the pages. A page
 * is a list of shapes, from which ColouringPage takes both the lines and the stencil, and a chain
 * of details that are painted into the picture of the lines alone. The shape helpers return plain
 * shapes for the page to place, and the detail helpers extend Drawing and return it, so that they
 * can be chained. Pot makes a pot's picture and its paint from one hex string.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// Pot fills both from the same colour, so the paint in the picture is the paint that is handed
/// out.
/// </summary>
public sealed record PaintPot(Sprite Sprite, Colour Colour);

/// <summary>The colouring game. Any area may get any paint, and each is wide enough for a circle of 70 units.</summary>
public static class ColouringPictures
{
    /// <summary>Known before any page is laid out.</summary>
    public const int PageCount = 12;

    /// <summary>
    /// Static fields are set from top to bottom, so these two stand above the pictures whose
    /// drawing reads them.
    /// </summary>
    static readonly Colour Ink = Palette.Outline;
    static readonly Colour White = Colour.White;

    /// <summary>
    /// The hex string is also part of the sprite's name, so give each pot a colour of its own.
    /// </summary>
    public static readonly PaintPot[] Pots =
    [
        Pot("F9625C"),
        Pot("FFA63F"),
        Pot("FFE666"),
        Pot("7AD46E"),
        Pot("62BCF7"),
        Pot("C193F5"),
    ];

    /// <summary>Stands in a pot.</summary>
    public static readonly Sprite Brush = Drawing.Sprite("PaintBrush", 200, 250, d => d.Plump()
        .Clay(Line(16, 44, 48, 108, 19, 13), Palette.Wood, line: 4, gloss: 0.4f)
        .Clay(Polygon(3, (-2, 40), (22, 28), (6, 2), (-20, 4)), Palette.Cream, line: 4)
        .Clay(Box(29, 22, 5).Turn(-26).At(13, 39), Palette.Coin, line: 4, gloss: 0.6f));

    /// <summary>Round a page.</summary>
    public static readonly Sprite Frame = Drawing.Sprite("ColouringFrame", 200, 200, d => d
        .Shadow(Box(166, 166, 24), down: 6, soft: 14)
        .Clay(Box(168, 168, 24), (Colour.Hex("F3C88E"), Colour.Hex("DDA263")), line: 6), fineness: 1, border: new(60));

    /// <summary>
    /// Keep the number of entries equal to PageCount, which is a constant and doesn't follow the
    /// array. Order matters within a page: the fish's body comes after its tail and top fin and
    /// hides their lines where they overlap. Shapes may run off the page, which ends about 310 from
    /// its middle; the mushroom's hill is an oval round y = -350, of which just the top shows. Sea
    /// divides the height above its wave by the steepness there, up to about 1.16, so that its line
    /// keeps an even width on the slopes.
    /// </summary>
    public static readonly ColouringPage[] Pages =
    [
        new("Fish",
        [
            Blob((100, 0), (190, 96), (262, 120), (244, 0), (262, -120), (190, -96)),
            Blob((-110, 90), (-50, 214), (70, 226), (84, 70)),
            Oval(196, 146).At(-56, -14),
            Blob((-46, -26), (10, 14), (68, 16), (72, -40), (44, -88), (-6, -70)),
        ], d => d
            .Eye(-152, 22, 27).Smile(-180, -34, 36).Cheek(-112, -40)
            .Bubble(-246, 170, 17).Bubble(-204, 232, 25).Bubble(-264, 262, 11)
            .Stroke((-200, -296), (-218, -256), (-190, -226), (-204, -190)).Stroke((-156, -296), (-142, -262), (-160, -226))
            .Stroke((196, 40), (226, 66)).Stroke((196, -40), (226, -66))),

        new("Mushroom",
        [
            Oval(520, 170).At(0, -350),
            Line(0, 20, 0, -160, 170, 214) & Box(400, 500, 20),
            Blob((0, 250), (150, 204), (246, 70), (216, -6), (0, -26), (-216, -6), (-246, 70), (-150, 204)),
            Circle(56).At(-70, 130),
        ], d => d
            .Face(0, -110, 42)
            .Bubble(70, 170, 26).Bubble(150, 70, 34).Bubble(40, 52, 20).Bubble(-180, 48, 20)
            .Grass(-200, -262).Grass(210, -258).Sparkle(-244, 240).Sparkle(250, 226)),

        new("Boat",
        [
            Circle(74).At(-204, 204),
            Polygon(12, (14, 270), (14, -60), (232, -60)),
            Polygon(12, (-14, 150), (-14, -60), (-190, -60)),
            Polygon(22, (-246, -60), (256, -60), (176, -220), (-170, -220)),
            Sea(-190),
        ], d => d
            .Face(-204, 208, 25)
            .Fill(Line(0, -58, 0, 262, 22), Ink)
            .Bubble(-96, -116, 19).Bubble(0, -116, 19).Bubble(96, -116, 19).Gull(200, 220).Gull(246, 140)),

        new("IceCream",
        [
            Polygon(18, (-128, -24), (128, -24), (0, -300)),
            Circle(104).At(0, 160),
            Scoop().At(-72, 36),
            Scoop().At(84, 26),
        ], d => d
            .Face(-92, 42, 30).Face(84, 32, 32)
            .Stroke((-62, -100), (36, -184)).Stroke((62, -100), (-36, -184)).Stroke((-30, 214), (-14, 204))
            .Stroke((26, 222), (34, 206))
            .Stroke((2, 172), (18, 178)).Stroke((-60, 182), (-54, 166))
            .Sparkle(-230, 220).Sparkle(236, 206).Sparkle(-200, -190).Sparkle(210, -170)),

        new("House",
        [
            Oval(600, 170).At(0, -366),
            Box(96, 170, 10).At(134, 178),
            Box(380, 300, 10).At(0, -90),
            Polygon(16, (-276, 36), (-20, 262), (256, 36)),
            Box(112, 220, 56).At(-92, -160) & Box(300, 300).At(0, -90),
            Box(120, 116, 16).At(84, -84),
        ], d => d
            .Fill(Circle(9).At(-62, -150), Ink).Fill(Heart(64).At(-14, 124), White.WithAlpha(0.75f))
            .Fill(Box(120, 6).At(84, -84) + Box(6, 116).At(84, -84), Ink.WithAlpha(0.45f))
            .Gull(-214, 232).Grass(-250, -280).Grass(240, -280)),

        new("Flower",
        [
            Leaf().At(6, -176),
            Leaf().Flip().At(-6, -176),
            Circle(66).At(0, 118).Around(7).At(0, 96),
            Circle(82).At(0, 96),
            Polygon(14, (-104, -186), (104, -186), (80, -330), (-80, -330)),
        ], d => d
            .Face(0, 102, 32)
            .Fill(Line(0, -182, 0, -66, 18), Ink).Fill(Heart(54).At(0, -246), White.WithAlpha(0.75f))
            .Stroke((90, -146), (176, -112)).Stroke((-90, -146), (-176, -112)).Sparkle(-246, 240).Sparkle(250, 220)),

        new("Puppy",
        [
            Oval(170, 190).At(0, -290),
            Polygon(22, (-160, -70), (160, -70), (0, -270)),
            Oval(176, 158).At(0, 56),
            Line(166, 156, 220, 0, 96, 124),
            Line(-166, 156, -220, 0, 96, 124),
            Oval(86, 60).At(0, -14),
        ], d => d
            .Eye(-66, 92, 26).Eye(66, 92, 26)
            .Fill(Oval(28, 19).At(0, 18) + Arc(24, 200, 350, 8).At(-23, -8).Mirror(), Ink).Fill(Oval(9, 5).At(-8, 24), White)
            .Bubble(0, -190, 13).Bubble(-44, -138, 13).Bubble(44, -138, 13).Sparkle(-240, 250).Sparkle(246, -200)
            .Sparkle(-240, -190)),

        new("Butterfly",
        [
            LowerWing(),
            LowerWing().Flip(),
            UpperWing(),
            UpperWing().Flip(),
            Line(0, 60, 0, -160, 92, 70),
            Circle(66).At(0, 112),
        ], d => d
            .Face(0, 116, 25)
            .Fill((Curve(9, (20, 174), (34, 226), (66, 254)) + Circle(14).At(70, 256)).Mirror(), Ink)
            .Bubble(190, 124, 34).Bubble(-190, 124, 34).Bubble(134, 56, 17).Bubble(-134, 56, 17).Bubble(140, -150, 28)
            .Bubble(-140, -150, 28)),

        new("Rocket",
        [
            Circle(62).At(-206, 208),
            Tilted(Drop(62, 190).Turn(180).At(0, -226)),
            Tilted(Fin()),
            Tilted(Fin().Flip()),
            Tilted(Hull()),
            Tilted(Hull() & Box(400, 200).At(0, 240)),
            Tilted(Circle(48).At(0, 50)),
        ], d => d
            .Face(-206, 212, 22)
            .Sparkle(240, -40).Sparkle(-240, 70).Sparkle(196, -250).Sparkle(-50, 256)
            .Fill(Tilted(Arc(28, 100, 170, 8).At(0, 50) + Circle(8).At(0, -110) + Circle(8).At(44, -110).Mirror()),
                White.WithAlpha(0.8f))),

        new("Snail",
        [
            Circle(70).At(-204, 206),
            Oval(640, 160).At(0, -350),
            Line(-240, -190, 150, -164, 50, 130).Join(Line(160, -150, 190, 30, 130, 150), 40),
            Circle(166).At(-66, -6),
            Circle(112).At(-44, -30),
            Circle(50).At(-26, -56),
        ], d => d
            .Face(194, 34, 30).Face(-204, 210, 24)
            .Fill(Line(166, 100, 146, 168, 10) + Circle(16).At(144, 174) + Line(214, 100, 240, 166, 10)
                + Circle(16).At(242, 172), Ink)
            .Grass(-130, -288).Grass(70, -292).Grass(250, -276).Gull(40, 240)),

        new("Car",
        [
            Circle(68).At(212, 214),
            Box(800, 300).At(0, -270),
            Box(540, 160, 62).At(0, -72).Join(Box(350, 260, 110).At(-34, 40), 24),
            Box(250, 220, 76).At(-34, 18) & Box(104, 104, 8).At(-106, 72),
            Box(250, 220, 76).At(-34, 18) & Box(104, 104, 8).At(38, 72),
            Circle(72).At(-146, -156),
            Circle(72).At(146, -156),
        ], d => d
            .Face(212, 218, 24).Bubble(-146, -156, 20).Bubble(146, -156, 20).Bubble(234, -44, 17)
            .Stroke((-8, -28), (26, -28)).Gull(-210, 236).Gull(-90, 256)
            .Fill(Line(-250, -266, -170, -266, 12).Mirror() + Line(-40, -266, 40, -266, 12), White.WithAlpha(0.8f))),

        new("Owl",
        [
            Line(-250, -236, 250, -226, 84, 84),
            Oval(190, 216).At(0, 4).Join(Line(104, 170, 148, 246, 84, 20).Mirror(), 24),
            Oval(96, 92).At(0, -90),
            Line(176, 0, 196, -116, 104, 70),
            Line(-176, 0, -196, -116, 104, 70),
            Circle(66).At(-72, 104),
            Circle(66).At(72, 104),
        ], d => d
            .Eye(-66, 100, 25).Eye(66, 100, 25)
            .Clay(Polygon(5, (-22, 52), (22, 52), (0, 12)), Palette.Coin, line: 7)
            .Fill((Arc(17, 200, 340, 7).At(0, -44) + Arc(17, 200, 340, 7).At(46, -64)
                + Arc(17, 200, 340, 7).At(24, -108)).Mirror(), Ink)
            .Sparkle(-250, 220).Sparkle(254, 190)),
    ];

    // --- shapes

    static Shape Sea(float y) => new(
        place => (place.Y - y - 14 * MathF.Sin(place.X / 24))
            / MathF.Sqrt(1 + MathF.Pow(14f / 24 * MathF.Cos(place.X / 24), 2)),
        new(-400), new(400, y + 14));

    /// <summary>
    /// A ball with three bumps along its lower edge; Mirror applies to the outer bump alone, as the
    /// middle one lies on the axis. The bumps reach down to -112, so on the page the scoops cover
    /// the upper edge of the cone, which comes before them.
    /// </summary>
    static Shape Scoop() => Circle(100).Join(Circle(30).At(0, -82) + Circle(30).At(54, -70).Mirror(), 8);
    /// <summary>
    /// Points to the right. Flip it before moving it, and give the move the opposite sign: the tip
    /// at (244, 86) then lands on (250, -90) and (-250, -90), the same distance from the stem.
    /// </summary>
    static Shape Leaf() => Blob((14, 10), (70, 66), (160, 96), (244, 86), (196, 12), (100, -20));
    /// <summary>
    /// The right wing; Flip gives the left. It dips to about -24 and is listed after the lower
    /// wings, so its edge hides their tops.
    /// </summary>
    static Shape UpperWing() => Blob((10, 20), (90, 150), (200, 220), (270, 170), (250, 40), (150, -24), (50, -20));
    /// <summary>
    /// Starts at x = 10, well inside the butterfly's body, which is about 43 to each side there.
    /// The body comes later in the list and hides the root.
    /// </summary>
    static Shape LowerWing() => Blob((10, 0), (140, 0), (230, -100), (214, -214), (120, -236), (36, -130));
    /// <summary>
    /// An oval cut flat at y = -156, the lower edge of the box; the upper edge lies beyond the tip
    /// at 290. The rocket cuts this same hull again above y = 140 to get its nose, so the two
    /// outlines agree whatever the oval's size.
    /// </summary>
    static Shape Hull() => Oval(112, 290) & Box(400, 520, 20).At(0, 104);
    /// <summary>
    /// The right fin. Its inner side at x = 60 lies within the hull, which is listed later and
    /// covers it. Flip it while it is upright, as the rocket does, since a flip after tilting would
    /// lean it the other way.
    /// </summary>
    static Shape Fin() => Polygon(16, (60, 20), (196, -90), (206, -226), (60, -140));
    /// <summary>
    /// Lets the rocket be built upright round zero. It turns a part clockwise and then moves it, so
    /// the tip at (0, 290) ends near (142, 279). Parts and painted details of the rocket must all
    /// go through here, or they no longer fit together.
    /// </summary>
    static Shape Tilted(Shape upright) => upright.Turn(-24).At(24, 14);

    // --- details

    static Drawing Stroke(this Drawing d, params (float X, float Y)[] points) => d.Fill(Curve(8, points), Ink);
    /// <summary>
    /// The point given is the centre of the arc, so the mouth lies below it: with radius 36 it runs
    /// from 18 below at the corners to 36 below in the middle.
    /// </summary>
    static Drawing Smile(this Drawing d, float x, float y, float radius) => d.Fill(Arc(radius, 210, 330, 8).At(x, y), Ink);
    static Drawing Cheek(this Drawing d, float x, float y) =>
        d.Fill(Oval(17, 12).At(x, y), Palette.Pink.Bottom.WithAlpha(0.45f), 8);
    /// <summary>
    /// One wing is an arc whose inner end lies near (0, 2), so its mirror image meets it there. The
    /// mirroring has to come before the move to (x, y); after it, the second wing would land on the
    /// other side of the page.
    /// </summary>
    static Drawing Gull(this Drawing d, float x, float y) => d.Fill(Arc(24, 40, 150, 8).At(20, -10).Mirror().At(x, y), Ink);
    /// <summary>
    /// The point given is the foot of the tuft. The slanting blade is mirrored before the move,
    /// which makes three blades round that point.
    /// </summary>
    static Drawing Grass(this Drawing d, float x, float y) =>
        d.Fill((Line(0, 0, 0, 34, 7) + Line(10, 0, 22, 26, 7).Mirror()).At(x, y), Ink);

    /// <summary>Lighter than the paint around it, which it takes too.</summary>
    static Drawing Bubble(this Drawing d, float x, float y, float radius) => d
        .Fill(Circle(radius).At(x, y), White.WithAlpha(0.5f))
        .Fill(Circle(radius).Ring(5).At(x, y), Ink.WithAlpha(0.6f));

    /// <summary>
    /// The white lets some of the paint beneath show through, so the star takes on the colour of
    /// its area. Both fills need the same star, or the outline no longer follows it; its points
    /// reach 28 from the middle.
    /// </summary>
    static Drawing Sparkle(this Drawing d, float x, float y) => d
        .Fill(Star(4, 28, 10, 2).At(x, y), White.WithAlpha(0.6f))
        .Fill(Star(4, 28, 10, 2).Ring(5).At(x, y), Ink.WithAlpha(0.6f));

    /// <summary>
    /// Takes six hex digits without a leading sign, as they also go into the sprite's name.
    /// </summary>
    static PaintPot Pot(string hex)
    {
        // Read once, then used for the pot, for the paint in it and for the colour that is
        // returned.
        var paint = Colour.Hex(hex);
        // Both drips start at height 26, inside the pool of paint, and end at 2 and 12. With their
        // rounded ends they pass the lower edge of the rim, so the paint seems to run over it.
        var drip = Line(-28, 26, -28, 2, 15) + Line(-8, 26, -8, 12, 13);
        // Goes from back to front: shadow, pot, rim, paint, gleam. The rim hides the flat top of
        // the pot, and the paint must follow the rim so that the drips lie over it.
        return new(Drawing.Sprite("PaintPot" + hex, 150, 150, d => d
            .Fill(Oval(58, 9).At(0, -62), Ink.WithAlpha(0.4f), 10)
            .Clay(Box(116, 98, 30).At(0, -14), paint, line: 4.5f)
            .Fill(Line(40, 4, 40, -34, 8), White.WithAlpha(0.5f), 2)
            .Clay(Oval(63, 26).At(0, 36), (White, Palette.Cream), line: 4.5f)
            .Fill(Oval(52, 17).At(0, 37).Join(drip, 8), paint)
            .Fill(Oval(16, 4).At(18, 42), White.WithAlpha(0.6f), 2), fineness: 1.5f), paint);
    }
}
