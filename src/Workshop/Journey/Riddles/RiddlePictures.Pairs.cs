/*
 * Pairs each question with its answer for the riddle of things that belong together, and draws
 * most of them. Every method here takes a Drawing, adds layers to it and hands it back, so that
 * Thing or Flat can make a square sprite of it. Later layers cover earlier ones, and many drawings
 * hide the ends of limbs, drops or handles that way. Y points upwards, and the middle is 0, 0. The
 * list is made when first asked for and then kept, by which time the class's static colours are
 * filled; as a static field it could run before them.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

static partial class RiddlePictures
{
    /// <summary>Things that belong together. No answer would do for another pair's question.</summary>
    public static (Sprite Question, Sprite Answer)[] Pairs => field ??=
    [
        (Toybox.Icon("SkinBunny", 3), Foods.Of("Carrot")),
        (Toybox.Icon("SkinMonkey", 0), Foods.Of("Banana")),
        (Thing("Puppy", Puppy), Thing("Bone", Bone)),
        (Thing("Mouse", Mouse), Thing("Cheese", Cheese)),
        (Thing("Bee", Bee), Thing("Honey", Honey)),
        (Thing("Padlock", Padlock), Thing("Key", Key)),
        (Thing("Rain", Rain), Thing("Umbrella", Umbrella)),
        (Thing("Tooth", Tooth), Thing("Toothbrush", Toothbrush)),
        (Thing("Spider", Spider), Flat("Web", Web)),
        (Thing("Hen", Hen), Thing("Nest", Nest)),
        (Thing("Hammer", Hammer), Thing("Nail", Nail)),
        (Thing("Sock", Sock), Thing("Boot", Boot)),
    ];

    /// <summary>
    /// The ears come after the head and the muzzle after the tongue, so that the ears hang over the
    /// head and only the tongue's lower end shows.
    /// </summary>
    static Drawing Puppy(Drawing d) => d
        .Clay(Oval(66, 64), Palette.Fur)
        .Clay(Line(58, 44, 72, -10, 34, 44).Mirror(), Palette.Ear)
        .Clay(Line(0, -46, 0, -62, 24), Palette.Pink, line: 3)
        .Clay(Circle(23).At(16, -26).Mirror(), Palette.Cream, line: 3)
        .Clay(Oval(16, 11).At(0, -10), Palette.Dark, line: 0, gloss: 0.5f)
        .Eye(-27, 18, 10).Eye(27, 18, 10);

    /// <summary>
    /// The two knobs are made at the right end and mirrored to the left before the turn. Mirrored
    /// after it, the tilted bone would become a cross.
    /// </summary>
    static Drawing Bone(Drawing d) => d
        .Clay(Line(-56, 0, 56, 0, 36).Join((Circle(24).At(62, 20) + Circle(24).At(62, -20)).Mirror(), 8).Turn(30), Snow);

    static Drawing Mouse(Drawing d) => d
        .Clay(Circle(38).At(52, 46).Mirror(), Grey)
        .Fill(Circle(24).At(54, 48).Mirror(), Palette.Pink.Top)
        .Clay(Circle(54).At(0, -10).Join(Circle(18).At(0, -56), 26), Grey)
        .Fill((Line(22, -48, 78, -38, 3.5f) + Line(22, -54, 74, -66, 3.5f)).Mirror(), Ink)
        .Clay(Circle(11).At(0, -58), Palette.Pink, line: 3)
        .Eye(-22, -10, 9).Eye(22, -10, 9);

    static Drawing Cheese(Drawing d) => d
        .Clay(Polygon(6, (-84, 6), (44, 66), (84, 22)), Yellow)
        .Clay(Polygon(6, (-84, 4), (84, 20), (84, -48), (-84, -62)), Palette.Coin)
        .Fill(Circle(15).At(-42, -26) + Circle(10).At(4, -8) + Circle(17).At(46, -20) + Circle(7).At(-2, -40), Colour.Hex("D9861A"))
        .Fill(Oval(14, 7).At(32, 38), Colour.Hex("EFAE2A"));

    static Drawing Bee(Drawing d)
    {
        // Kept in a variable because it is used twice: to model the body and to cut the stripes,
        // which are 120 high, down to its outline.
        var body = Oval(72, 50).At(0, -26);
        return d
            .Clay(Oval(24, 40).Turn(25).At(-30, 46), Tones("FFFFFF", "BFE6FA"), line: 4)
            .Clay(Oval(24, 40).Turn(-15).At(10, 48), Tones("FFFFFF", "BFE6FA"), line: 4)
            .Fill(Line(-66, -26, -92, -28, 16, 3) + Curve(4, (48, 8), (54, 32), (70, 42)) + Circle(7).At(72, 42), Ink)
            .Clay(body, Yellow, gloss: 0.5f)
            .Fill((Box(19, 120).At(-40, -26) + Box(19, 120).At(0, -26)) & body, Ink)
            .Fill(Arc(14, 220, 320, 4).At(46, -30), Ink)
            .Eye(44, -16, 9);
    }

    static Drawing Honey(Drawing d)
    {
        // A hexagon 52 wide and 60 high. The rows below are 48 apart and shifted by 30, half of
        // the 60 between neighbours, so a narrow seam stays between the cells on all sides.
        var cell = Polygon(4, (0, 30), (26, 15), (26, -15), (0, -30), (-26, -15), (-26, 15));
        // Drawn before the comb, so that the cells cover the drop where they meet.
        d.Clay(Drop(13, 44).At(30, -72), Palette.Coin, line: 4, gloss: 0.6f);
        foreach (var (x, y) in new[] { (-30, 62), (30, 62), (-60, 14), (0, 14), (60, 14), (-30, -34), (30, -34) })
            d.Clay(cell.At(x, y), Yellow, line: 4).Clay(cell.Scale(0.66f).At(x, y), Orange, line: 0, gloss: 0.6f);
        return d;
    }

    /// <summary>
    /// The shackle is a whole closed ring that reaches from y = -42 to 78. The body, drawn later,
    /// covers all up to 18, so only the arch is seen.
    /// </summary>
    static Drawing Padlock(Drawing d) => d
        .Clay(Box(78, 120, 39).At(0, 18).Ring(20), Grey)
        .Clay(Box(136, 104, 24).At(0, -34), Palette.Coin, gloss: 0.4f)
        .Fill(Circle(15).At(0, -24) + Line(0, -28, 0, -58, 10, 17), Ink);

    /// <summary>
    /// Bow, shaft and both teeth are added into one shape and turned together, so they keep their
    /// places and are modelled as one piece.
    /// </summary>
    static Drawing Key(Drawing d) => d.Clay(
        (Circle(30).Ring(22).At(-54, 0) + Line(-20, 0, 86, 0, 20) + Line(78, 0, 78, -30, 17) + Line(48, 0, 48, -24, 17)).Turn(35),
        Palette.Coin, gloss: 0.4f);

    /// <summary>
    /// Built anew at each use. The rain takes it at full size, the puzzles scale it down.
    /// </summary>
    static Shape Cloud => Box(160, 56, 28).Join(Circle(40).At(-20, 26) + Circle(30).At(32, 20), 6);

    static Drawing Rain(Drawing d)
    {
        // The drops come first, so that the cloud lies over any that touch it.
        foreach (var (x, y) in new[] { (-54, -42), (-18, -68), (18, -40), (54, -66) })
            d.Clay(Drop(11, 36).At(x, y), Palette.Gem, line: 4);
        return d.Clay(Cloud.At(0, 22), Grey);
    }

    static Drawing Umbrella(Drawing d)
    {
        // Three circles at x = -58, 0 and 58; the mirror applies to the second circle only.
        var hem = Circle(32).At(0, -16) + Circle(32).At(58, -16).Mirror();
        // The circle's upper part, cut off at y = -2, where each circle of the hem is about 29
        // wide to either side. Steps of 58 therefore leave just sharp tips between the scallops.
        // The white stripe is cut with this same shape before both are moved by -6, so they stay
        // in line.
        var canopy = (Circle(86) & Box(200, 100).At(0, 48)) - hem;
        return d
            .Clay(Line(0, 88, 0, -66, 9) + Arc(18, 180, 360, 9).At(-18, -66), Brown, line: 4)
            .Clay(canopy.At(0, -6), Red, gloss: 0.4f)
            .Fill((Oval(29, 86) & canopy).At(0, -6), White.WithAlpha(0.85f));
    }

    static Drawing Tooth(Drawing d) => d
        .Clay(Circle(44).At(26, 34).Mirror().Join(Line(36, 10, 34, -68, 56, 26).Mirror(), 12), Snow, gloss: 0.4f)
        .Fill(Arc(18, 210, 330, 5).At(0, 16), Ink)
        .Eye(-24, 30, 9).Eye(24, 30, 9);

    /// <summary>
    /// Each part is placed along a level brush and then turned by the same 35 about the middle. The
    /// handle comes after the bristles and hides their roots.
    /// </summary>
    static Drawing Toothbrush(Drawing d) => d
        .Clay(Box(58, 34, 6).At(58, 18).Turn(35), Snow, line: 4)
        .Fill((Line(44, 8, 44, 30, 3) + Line(58, 8, 58, 30, 3) + Line(72, 8, 72, 30, 3)).Turn(35), Grey.Bottom)
        .Clay(Line(-88, -4, 86, -4, 26, 16).Turn(35), Blue, gloss: 0.4f)
        .Clay(Curve(16, (34, 44), (50, 49), (66, 44), (80, 50)).Turn(35), Teal, line: 4);

    static Drawing Spider(Drawing d)
    {
        d.Fill(Line(0, 96, 0, 20, 4), Grey.Bottom);
        // Four legs, mirrored to make eight. The first runs from (24, -6) over (62, 30) to (88,
        // 8), the last from (24, -30) over (50, -48) to (64, -82). They start inside the body's
        // circle, which is drawn later and hides the joints.
        for (var i = 0; i < 4; i++)
            d.Fill(Curve(9, (24, -6 - i * 8), (62 - i * 4, 30 - i * 26), (88 - i * 8, 8 - i * 30)).Mirror(), Ink);
        return d
            .Clay(Circle(44).At(0, -12), Tones("8A78B8", "54447E"), gloss: 0.5f)
            .Fill(Circle(14).At(16, -6).Mirror() + Arc(14, 220, 320, 4).At(0, -22), White)
            .Eye(-15, -7, 9).Eye(15, -7, 9);
    }

    static Drawing Web(Drawing d)
    {
        var threads = Line(0, 0, 0, 92, 5);
        // Reaches 26, 52 and 78. Each curve starts on the upright thread and ends at 45 degrees,
        // as 0.707 is the sine and cosine of that, still at the same distance from the middle.
        // Eight copies, 45 degrees apart, thus close into rings. The point between lies at only
        // about 0.87 of the reach, which makes the threads sag inwards.
        for (var reach = 26; reach < 90; reach += 26)
            threads += Curve(4.5f, (0, reach), (reach * 0.33f, reach * 0.8f), (reach * 0.707f, reach * 0.707f));
        return d.Fill(threads.Around(8), Colour.Hex("6A7694"));
    }

    /// <summary>
    /// Legs, comb, wattle and beak come before the body, which hides their inner ends.
    /// </summary>
    static Drawing Hen(Drawing d) => d
        .Clay(Line(-10, -56, -10, -86, 7) + Line(16, -56, 16, -86, 7) + Line(-10, -86, 30, -86, 7), Orange, line: 3)
        .Clay(Circle(12).At(24, 72) + Circle(14).At(42, 78) + Circle(11).At(58, 68) + Oval(8, 14).At(64, 16), Red, line: 4)
        .Clay(Polygon(3, (64, 50), (92, 38), (64, 28)), Orange, line: 4)
        .Clay(Oval(62, 46).At(-4, -20).Join(Circle(29).At(40, 40) + Line(-50, -6, -76, 34, 40, 22), 20), Snow)
        .Clay(Oval(32, 19).Turn(-15).At(-10, -20), Palette.Plate, line: 3)
        .Eye(48, 44, 6);

    /// <summary>
    /// The bowl is an oval cut off at y = -4 and then grown by 4. It comes after the eggs, whose
    /// lower ends it covers.
    /// </summary>
    static Drawing Nest(Drawing d) => d
        .Clay(Oval(30, 42).Turn(15).At(-36, 16), Snow, gloss: 0.4f)
        .Clay(Oval(30, 42).Turn(-15).At(36, 16), Snow, gloss: 0.4f)
        .Clay(Oval(31, 43).At(0, 22), Snow, gloss: 0.4f)
        .Clay((Oval(84, 62) & Box(200, 70).At(0, -39)).Grow(4), Brown)
        .Fill(Curve(5, (-70, -18), (-10, -28), (44, -16)) + Curve(5, (-44, -44), (14, -46), (68, -28)), Palette.Sun);

    static Drawing Hammer(Drawing d) => d
        .Clay(Line(0, 50, 0, -84, 22, 28).Turn(-30), Brown)
        .Clay((Box(70, 50, 10).At(-22, 52) + Line(10, 56, 58, 44, 40, 14)).Turn(-30), Grey, gloss: 0.4f);

    /// <summary>
    /// Shaft and head are placed first and then turned by the same -25, which keeps the head square
    /// on the shaft.
    /// </summary>
    static Drawing Nail(Drawing d) => d
        .Clay(Polygon(2, (-11, 70), (11, 70), (11, -52), (0, -88), (-11, -52)).Turn(-25), Grey)
        .Clay(Box(68, 18, 9).At(0, 72).Turn(-25), Grey);

    static Drawing Sock(Drawing d)
    {
        // The stripes are 90 wide on a leg of 62, and the circles for heel and toe also reach past
        // the edge; cutting each with this shape trims them to the sock.
        var sock = Box(62, 110, 8).At(-26, 30).Join(Line(-26, -30, 42, -54, 62, 54), 10);
        return d
            .Clay(sock, Teal)
            .Fill((Box(90, 14).At(-26, 64) + Box(90, 14).At(-26, 34) + Box(90, 14).At(-26, 4)) & sock, White)
            .Fill((Circle(30).At(-54, -48) + Circle(34).At(68, -62)) & sock, Palette.Pink);
    }

    /// <summary>
    /// The sole comes last and covers the lowest edge of the foot.
    /// </summary>
    static Drawing Boot(Drawing d) => d
        .Clay(Box(76, 110, 14).At(-40, 8).Join(Box(158, 60, 28).At(2, -28), 22), Red, gloss: 0.4f)
        .Clay(Box(170, 22, 10).At(2, -58), Snow)
        .Fill(Line(-22, 42, -2, 44, 7) + Line(-20, 22, 2, 26, 7) + Line(-12, 0, 12, 10, 7), White);
}
