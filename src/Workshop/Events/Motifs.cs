/*
 * Supplies small drawings of animals, plants, weather and toys, with the tones and drawing helpers
 * that go with them, for use in larger pictures. Motif makes the sprites, all with one size, name
 * prefix and starting state, and the drawing functions add layers from back to front. Eye draws
 * one eye, and Face sets two of them together with cheeks and a mouth, scaling the whole by the
 * distance from the middle to an eye, so that one number fits a face to its body. The tones are
 * set first, because static fields are set in the order they are written and the sprites read
 * them.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The small things of a picture book, each 180 units square, to be put into larger pictures.</summary>
static class Motifs
{
    /// <summary>
    /// Must precede Snow, which copies it.
    /// </summary>
    public static readonly Colour White = Colour.White;
    public static readonly Tone Snow = (White, Colour.Hex("E2EEFA"));
    public static readonly Tone Timber = (Colour.Hex("D59A62"), Colour.Hex("A66A3C"));
    public static readonly Tone Lemon = (Colour.Hex("FFE970"), Colour.Hex("FFC233"));
    public static readonly Tone Fir = (Colour.Hex("4FC08A"), Colour.Hex("2A8F68"));

    /// <summary>
    /// The ten rays start at a radius of 56 with a broad end, whose inner side the disc of 54 then
    /// covers, so that they seem to grow out from behind it.
    /// </summary>
    public static readonly Sprite Sunshine = Motif("Sun", d => d
        .Clay(Line(0, 56, 0, 78, 22, 10).Around(10), Palette.Orange, line: 4)
        .Clay(Circle(54), Lemon, line: 4)
        .Face(0, 2, 19));

    /// <summary>
    /// A circle with another cut out of it leaves a crescent with thin horns; growing it by 3 after
    /// the cut thickens and rounds them. Both arcs run along the lower side of their circles, which
    /// makes a closed eye and a smile.
    /// </summary>
    public static readonly Sprite Moon = Motif("Moon", d => d
        .Clay((Circle(70) - Circle(58).At(46, 24)).Grow(3), Lemon, line: 4)
        .Fill(Arc(9, 200, 340, 4).At(-38, 2) + Arc(14, 230, 320, 4).At(-22, -22), Palette.Dark));

    public static readonly Sprite Cloud = Motif("Cloud", d => d.Clay(Puff(), Snow, line: 4).Face(0, -4, 18));

    /// <summary>
    /// Tail and beak come before the body, which hides where they are attached.
    /// </summary>
    public static readonly Sprite Bird = Motif("Bird", d => d
        .Clay(Polygon(6, (-30, -6), (-84, 30), (-74, -14)), Palette.Alarm, line: 4)
        .Clay(Polygon(3, (56, 30), (84, 18), (56, 6)), Lemon, line: 4)
        .Clay(Oval(52, 40).At(-6, -12).Join(Circle(33).At(30, 20), 14), Palette.Alarm, line: 4)
        .Clay(Blob((10, -4), (-14, 14), (-46, 6), (-22, -28)), Palette.Orange, line: 4)
        .Eye(38, 26, 7));

    /// <summary>
    /// The petals are spread round the origin and the finished ring is then lifted to y = 26. In
    /// the other order they would circle the origin instead of the flower's heart.
    /// </summary>
    public static readonly Sprite Flower = Motif("Flower", d => d
        .Clay(Line(0, 0, 0, -80, 9) + Oval(24, 11).Turn(30).At(24, -60).Mirror(), Palette.Go, line: 4)
        .Clay(Circle(21).At(0, 34).Around(6).At(0, 26), Palette.Pink, line: 4)
        .Clay(Circle(19).At(0, 26), Lemon, line: 4));

    /// <summary>
    /// The face sits at y = -38, on the stem and clear of the cap, whose lower edge is near -8.
    /// </summary>
    public static readonly Sprite Mushroom = Motif("Mushroom", d => d
        .Clay(Line(0, 0, 0, -48, 44, 56), (White, Palette.Cream), line: 4)
        .Clay(Blob((0, 70), (50, 54), (76, 6), (0, -8), (-76, 6), (-50, 54)), Palette.Alarm, line: 4, gloss: 0.3f)
        .Fill(Circle(12).At(-32, 34) + Circle(9).At(8, 50) + Circle(11).At(38, 22) + Circle(6).At(-2, 16), White)
        .Face(0, -38, 11));

    /// <summary>
    /// The crown's outer circles are spread round the origin first and lifted by 22 afterwards, as
    /// with the petals of the flower.
    /// </summary>
    public static readonly Sprite Tree = Motif("Tree", d => d
        .Clay(Line(0, 0, 0, -72, 22, 28), Timber, line: 4)
        .Clay(Circle(44).At(0, 24) + Circle(26).At(0, 34).Around(7).At(0, 22), Palette.Go, line: 4)
        .Clay(Circle(8).At(-26, 30) + Circle(8).At(18, 50) + Circle(8).At(24, 4), Palette.Alarm, line: 2.5f));

    /// <summary>
    /// Tiers go from the lowest to the highest, so that each upper one overlaps the one beneath it.
    /// </summary>
    public static readonly Sprite Spruce = Motif("Spruce", d => d
        .Clay(Box(24, 40, 6).At(0, -64), Timber, line: 4)
        .Clay(Polygon(8, (0, 30), (76, -58), (-76, -58)), Fir, line: 4)
        .Clay(Polygon(7, (0, 60), (58, -16), (-58, -16)), Fir, line: 4)
        .Clay(Polygon(6, (0, 86), (40, 26), (-40, 26)), Snow, line: 4));

    /// <summary>
    /// The stripes are parts of two large rings centred in front of the fish, which makes them
    /// curve with the body. They are cut to an oval that repeats the body's numbers, so the two
    /// must be changed together.
    /// </summary>
    public static readonly Sprite Fish = Motif("Fish", d => d
        .Clay(Heart(74).Turn(90).At(-52, 0) + Oval(26, 18).At(8, 42), Palette.Alarm, line: 4)
        .Clay(Oval(58, 43).At(18, 0), Palette.Orange, line: 4, gloss: 0.4f)
        .Fill((Circle(58).Ring(13).At(72, 0) + Circle(80).Ring(10).At(66, 0)) & Oval(58, 43).At(18, 0), White)
        .Eye(50, 10, 8));

    /// <summary>
    /// A wedge from 70 to 115 degrees is taken out of the claw. Its radius of 30 is more than the
    /// claw's 22, so the cut opens through the edge. Mirroring comes last and makes the second claw
    /// from the first.
    /// </summary>
    public static readonly Sprite Crab = Motif("Crab", d => d
        .Clay((Curve(8, (36, -24), (62, -30), (72, -50)) + Curve(8, (26, -34), (46, -46), (50, -62))
            + Line(40, 0, 60, 26, 9)).Mirror(),
            Palette.Alarm, line: 4)
        .Clay((Circle(22) - Slice(30, 70, 115)).At(60, 40).Mirror(), Palette.Alarm, line: 4)
        .Clay(Oval(52, 36).At(0, -12), Palette.Alarm, line: 4, gloss: 0.3f)
        .Face(0, -8, 18));

    public static readonly Sprite Starfish = Motif("Starfish", d =>
        d.Clay(Star(5, 96, 42, 10).Turn(12), Lemon, line: 4).Face(0, 0, 16));

    /// <summary>
    /// The box starts at y = -6 and cuts the circle flat there, which leaves the bell. The
    /// tentacles begin at y = 0, hidden behind it.
    /// </summary>
    public static readonly Sprite Jellyfish = Motif("Jellyfish", d => d
        .Clay((Curve(9, (12, 0), (18, -30), (8, -54), (16, -76)) + Curve(9, (38, 0), (46, -24), (38, -44), (50, -64))).Mirror(),
            Palette.Pink, line: 4)
        .Clay(Circle(60).At(0, 14) & Box(140, 100, 14).At(0, 44), Palette.Pink, line: 4, gloss: 0.5f)
        .Face(0, 30, 20));

    /// <summary>
    /// The stripes are cut to the plain oval and not to the body with its sting, so the sting stays
    /// yellow.
    /// </summary>
    public static readonly Sprite Bee = Motif("Bee", d => d
        .Clay(Oval(20, 32).Turn(22).At(-22, 44), Snow, line: 4)
        .Clay(Oval(20, 32).Turn(-14).At(10, 46), Snow, line: 4)
        .Clay(Oval(62, 44).At(0, -14).Join(Line(-56, -14, -76, -14, 14, 3), 6), Lemon, line: 4, gloss: 0.4f)
        .Fill((Box(15, 120).At(-32, 0) + Box(15, 120).At(-2, 0)) & Oval(62, 44).At(0, -14), Palette.Outline)
        .Face(33, -10, 12));

    /// <summary>
    /// The legs are mirrored before they are moved, so the pair at 24 and -24 ends up at 14 and
    /// -34, under the fleece. Moving first would set them evenly about x = 0 again.
    /// </summary>
    public static readonly Sprite Sheep = Motif("Sheep", d => d
        .Clay(Line(24, -20, 24, -62, 13).Mirror().At(-10, 0), Palette.Ear, line: 4)
        .Clay((Circle(38) + Circle(19).At(0, 36).Around(9)).Stretch(1.18f, 0.92f).At(-12, 6), Snow, line: 4)
        .Clay(Oval(26, 30).At(46, 14) + Oval(40, 9).At(46, 28), Palette.Floor, line: 4)
        .Face(46, 14, 11));

    /// <summary>
    /// The pupils stand at 21, a little inside their discs at 23, which turns the gaze inwards. Eye
    /// is called once per side, as mirroring would also flip the glint.
    /// </summary>
    public static readonly Sprite Owl = Motif("Owl", d => d
        .Clay(Oval(56, 66).At(0, -8).Join(Line(30, 40, 44, 70, 28, 8).Mirror(), 10), Palette.Violet, line: 4)
        .Fill(Oval(32, 28).At(0, -40), Palette.Cream)
        .Clay(Circle(23).At(23, 20).Mirror(), Snow, line: 3)
        .Eye(-21, 20, 11).Eye(21, 20, 11)
        .Clay(Polygon(2, (-9, 2), (9, 2), (0, -16)), Lemon, line: 3));

    /// <summary>
    /// The box ends at y = -50 and gives the ring of spines a flat belly to stand on.
    /// </summary>
    public static readonly Sprite Hedgehog = Motif("Hedgehog", d => d
        .Clay(Star(15, 76, 54, 2).At(-10, -22) & Box(200, 120, 8).At(0, 10), Palette.Ear, line: 4)
        .Clay(Line(32, -24, 70, -32, 54, 18), Palette.Cream, line: 4)
        .Eye(42, -16, 7)
        .Fill(Circle(8).At(76, -28), Palette.Dark));

    public static readonly Sprite Duck = Motif("Duck", d => d
        .Clay(Oval(20, 10).At(62, 24), Palette.Orange, line: 4)
        .Clay(Oval(58, 38).At(-6, -28).Join(Circle(33).At(24, 32), 10).Join(Line(-44, -20, -70, 8, 34, 10), 10), Lemon,
            line: 4, gloss: 0.3f)
        .Fill(Arc(26, 190, 330, 5).At(-10, -16), Palette.Coin.Bottom)
        .Eye(33, 39, 7));

    /// <summary>
    /// The upper half of a circle of 56 is taken out of the ring, so that it seems to pass behind
    /// the planet and in front of it below. The 4 units beyond the planet's 52 leave room for its
    /// outline. The tilt comes after the cut, so that both turn together.
    /// </summary>
    public static readonly Sprite RingedPlanet = Motif("Planet", d => d
        .Clay(Circle(52), Palette.Pink, line: 4, gloss: 0.3f)
        .Clay((Oval(76, 22).Ring(11) - (Circle(56) & Box(200, 100).At(0, 50))).Turn(20), Lemon, line: 3.5f));

    /// <summary>
    /// The hull is drawn after the dome and covers its lower half, so the face is set high, at y =
    /// 32.
    /// </summary>
    public static readonly Sprite Saucer = Motif("Saucer", d => d
        .Clay(Circle(42).At(0, 20), Palette.Go, line: 4, gloss: 0.6f)
        .Face(0, 32, 15)
        .Clay(Oval(80, 27).At(0, -18), Palette.Violet, line: 4, gloss: 0.4f)
        .Fill(Circle(8).At(0, -22) + Circle(7).At(42, -18).Mirror(), Lemon.Top));

    /// <summary>
    /// The tail comes first and starts behind the kite. The two spars stop just short of the
    /// corners, clear of the outline.
    /// </summary>
    public static readonly Sprite Kite = Motif("Kite", d => d
        .Fill(Curve(4, (-14, -36), (-20, -62), (-48, -58), (-66, -78)), Palette.Outline)
        .Clay(Heart(24).At(-30, -62) + Heart(22).At(-64, -72), Lemon, line: 3)
        .Clay(Polygon(5, (36, 84), (70, 20), (-16, -42), (-28, 54)), Palette.Violet, line: 4)
        .Fill(Line(33, 76, -12, -34, 4) + Line(-22, 52, 64, 22, 4), White));

    /// <summary>
    /// A bar with round ends, as its corner radius of 27 is half its height, with two bumps of
    /// unequal size on top.
    /// </summary>
    public static Shape Puff() => Box(150, 54, 27).At(0, -16) + Circle(36).At(-22, 12) + Circle(29).At(26, 10);

    /// <summary>
    /// The glint lies up and to the right by fixed shares of the radius, so two eyes drawn with
    /// this look lit from the same side. For a radius of 10 it is 3.3 in radius and stands at (2.2,
    /// 3.6), well inside the dark oval of 8.5 by 10.
    /// </summary>
    public static Drawing Eye(this Drawing d, float x, float y, float radius) => d
        .Fill(Oval(radius * 0.85f, radius).At(x, y), Palette.Dark)
        .Fill(Circle(radius * 0.33f).At(x + radius * 0.22f, y + radius * 0.36f), White);

    /// <param name="apart">From the middle to each eye.</param>
    public static Drawing Face(this Drawing d, float x, float y, float apart) => d
        .Fill(Oval(0.4f, 0.28f).At(1.5f, -0.55f).Mirror().Scale(apart).At(x, y), Palette.Pink.Bottom.WithAlpha(0.45f),
            apart / 5)
        .Eye(x - apart, y + apart * 0.1f, apart * 0.4f)
        .Eye(x + apart, y + apart * 0.1f, apart * 0.4f)
        .Fill(Arc(0.6f, 210, 330, 0.22f).At(0, -0.2f).Scale(apart).At(x, y), Palette.Dark);

    /// <summary>
    /// The origin is in the middle, so a drawing has 90 units to each side. Plump is applied before
    /// draw is called, so the functions passed in needn't do so themselves.
    /// </summary>
    static Sprite Motif(string name, Func<Drawing, Drawing> draw) =>
        Drawing.Sprite("Motif" + name, 180, 180, d => draw(d.Plump()), fineness: 1);
}
