/*
 * Builds the fruit and vegetable dishes. An entry hands Food a name, a Serving and a function that
 * paints the picture in a chain of calls. Later layers cover earlier ones, so the order of calls
 * runs from back to front. Places count from the middle of the picture, with y upwards. Berry and
 * Sliced paint motifs at a given place and return the drawing, so that the chain goes on. Serve
 * later finds a dish by its name.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>
    /// The list is built anew at each call, and Food runs again for its entries. A Lean other than
    /// 0 also changes the foot on a shelf: the strawberry has 42 on a plate, but its UprightFoot is
    /// 12.
    /// </summary>
    static IEnumerable<Dish> Fruits() =>
    [
        Food("Apple", new(10, "FFF0C4", (1.2f, 1.14f, 2)), d => d
            .Clay(Curve(11, (0, 44), (3, 66), (16, 86)), Brown, Thick)
            .Clay(Circle(50).At(30, 0).Mirror().Join(Oval(42, 48).At(20, -36).Mirror(), 26),
                (Colour.Hex("C8EA5E"), Colour.Hex("86C53A")), Thick, gloss: 0.65f)
            .Fill(Oval(16, 24).At(-36, -12), Colour.Hex("FFB04A").WithAlpha(0.55f), 44)
            .Fill(Arc(22, 235, 305, 4).At(0, 56), Green.Bottom, 2)
            .Leaf(12, 60, 62, 16)),

        Food("Banana", new(17, "FFEBA0", (1.09f, 1.09f, 2)), d => d
            .Clay(Blob((-50, 68), (-36, 76), (-30, 48), (-6, 0), (40, -34), (86, -42), (84, -60), (30, -76), (-32, -46), (-58, 10)), Yellow, Thick, gloss: 0.4f)
            .Clay(Blob((-50, 68), (-34, 76), (-6, 52), (36, 26), (76, 18), (92, 8), (84, -8), (34, -20), (-18, 6), (-44, 46)), Yellow, Thick, gloss: 0.4f)
            .Clay(Line(-44, 70, -50, 82, 20, 14), Brown, Thick)
            .Fill(Circle(8).At(87, 3), Brown)),

        Food("Orange", new(12, "FFB347", (1.19f, 1.13f, 2)), d => d
            .Clay(Circle(66).At(-18, 0), Citrus, Thick, gloss: 0.5f)
            .Strew(Circle(56).At(-18, 0), 1, 22, _ => Circle(2.4f), Citrus.Bottom.Shade(-0.08f))
            .Leaf(-18, 62, 50, 24)
            .Slice(46, -40, 42, Citrus)),

        Food("Pineapple", new(4, "FFD95E", (1.46f, 1.2f, 1.5f)), d =>
        {
            for (var i = 0; i < 7; i++)
            {
                // Leaves come in pairs from the outside in: 62, -62, 44, -44, 26, -26, and last a
                // single one at 8, which lies in front. The steeper ones are also longer, 59
                // against 51.
                var angle = i % 2 == 0 ? 62 - i * 9 : -62 + (i - 1) * 9;
                d.Clay(Blob((-9, 0), (-13, 26), (0, 60 - Math.Abs(angle) * 0.15f), (13, 26), (9, 0)).Turn(angle).At(0, 30), Green, 5);
            }
            var body = Oval(52, 60).At(0, -30);
            d.Clay(body, (Colour.Hex("FFD45A"), Colour.Hex("EE9A26")), Thick);
            // The lines run on past both sides of the fruit, and only the cut with body ends them.
            // A new body shape therefore needs no new line ends, as long as the lines still reach
            // across it.
            for (var i = -5; i <= 5; i++)
                d.Fill((Line(i * 25 - 70, -110, i * 25 + 70, 40, 4.5f) + Line(i * 25 + 70, -110, i * 25 - 70, 40, 4.5f)) & body, Colour.Hex("C46F1B"));
            return d.Fill(Arc(42, 120, 170, 9).At(0, -26), White.WithAlpha(0.5f));
        }),

        Food("Strawberry", new(42, "F0665A", (1.21f, 0.83f, 2), Lean: -52), d => d.Berry(0, 0, 1.75f)),

        Food("Watermelon", new(46, "F0665A", (1.31f, 0.72f, 2)), d =>
        {
            // The box covers y from -120 to 0, so it keeps the lower half of the circle; the move
            // then lifts the cut to 42. Rind, pale rim and flesh share that straight edge whatever
            // their radius, up to the 120 that the box can hold.
            Shape Half(float radius) => (Circle(radius) & Box(240, 120).At(0, -60)).At(0, 42);
            return d.Clay(Half(90), Green, Thick)
                .Fill(Half(77), Colour.Hex("F2FBD0"))
                .Clay(Half(69), Red, 0, 0.4f)
                .Fill(Drop(6, 18).At(0, 18) + (Drop(6, 18).At(27, 8) + Drop(6, 18).At(13, -10) + Drop(6, 18).At(48, 22)).Mirror(), Line);
        }),
    ];

    /// <summary>A strawberry about 100 units high.</summary>
    static Drawing Berry(this Drawing d, float x, float y, float size)
    {
        // Scaling comes before moving, or the place would be scaled too: the cake's berry at (-4,
        // 74) with size 0.4 would end up at about (-2, 30).
        Shape Set(Shape shape) => shape.Scale(size).At(x, y);
        // Small berries get a thinner outline: 4.2 at size 0.4, and never more than Thick.
        var line = Math.Min(Thick, 3 + size * 3);
        var body = Circle(21).At(14, 12).Mirror().Join(Line(0, 6, 0, -38, 54, 13), 12);
        var seed = Drop(2.1f, 7);
        // Seeds on the middle line stay out of the mirroring, the other four are doubled: eleven
        // in all.
        var seeds = seed.At(0, 6) + seed.At(0, -17) + seed.At(0, -35)
            + (seed.At(24, 9) + seed.At(10, -5) + seed.At(21, -6) + seed.At(10, -24)).Mirror();
        // The leaves come last and cover the top of the body. Only a berry larger than its drawn
        // size shines, so the small ones on cake, yogurt and porridge stay matt.
        return d.Clay(Set(body), (Colour.Hex("FF6B8A"), Colour.Hex("E02A55")), line, gloss: size > 1 ? 0.5f : 0)
            .Fill(Set(seeds), Colour.Hex("FFE08A"))
            .Clay(Set(Polygon(3, (0, 26), (-14, 12), (-18, 26), (-36, 24), (-16, 40), (0, 46), (16, 40), (36, 24), (18, 26), (14, 12))), Green, line);
    }

    /// <summary>
    /// Names are keys that Serve compares exactly; one it doesn't find gets foot 0 and white
    /// crumbs. The circles strewn over in "Brocade" are those of its crown, each 2 smaller, so
    /// change both together.
    /// </summary>
    static IEnumerable<Dish> Vegetables() =>
    [
        Food("Brocade", new(24, "78B84C", (1.25f, 1.13f, 2), Lean: 50), d => d
            .Clay(Line(0, -20, 0, -70, 38, 42) + Line(0, -40, 40, 4, 24).Mirror(), (Colour.Hex("CDEB98"), Colour.Hex("8CC35A")), Thick)
            .Clay(Circle(35).At(50, 12).Mirror() + Circle(38).At(26, 42).Mirror() + Circle(34).At(0, 58) + Circle(36).At(0, 14), (Colour.Hex("74C24F"), Colour.Hex("38863A")), Thick)
            .Strew(Circle(33).At(50, 12).Mirror() + Circle(36).At(26, 42).Mirror() + Circle(32).At(0, 58) + Circle(34).At(0, 14), 4, 44, i => Arc(8, 20, 160, 5), Colour.Hex("A4DE73"), Colour.Hex("2F7535"))),

        Food("Carrot", new(68, "F5913A", (1.23f, 1.19f, 2), Lean: -38), d => d
            .Leaf(26, 32, 52, 88).Leaf(30, 30, 54, 10).Leaf(28, 32, 62, 50)
            .Clay(Line(20, 24, -68, -68, 60, 12), Citrus, Thick, gloss: 0.4f)
            .Fill(Line(-4, 26, 8, 16, 6) + Line(16, -2, 28, -12, 6) + Line(-24, -2, -12, -14, 6) + Line(-42, -36, -34, -44, 5), Colour.Hex("D2600F"))),

        Food("Cocumber", new(12, "C6E5A0", (1.27f, 1.06f, 2)), d => d
            .Clay(Line(-50, -36, 52, 50, 56), (Colour.Hex("7CC653"), Colour.Hex("35803A")), Thick, gloss: 0.4f)
            .Fill(Line(-28, -8, -10, 8, 5) + Line(14, 26, 32, 42, 5) + Line(2, -12, 16, 0, 5) + Line(40, 20, 50, 29, 5), Colour.Hex("B7E58B"))
            .Sliced(20, -48).Sliced(-36, -46)),

        Food("Corn", new(2, "FFD95E", (1.18f, 1.16f, 2)), d =>
        {
            var cob = Oval(40, 80).At(0, 10);
            d.Clay(cob, Yellow, Thick);
            // Odd columns sit 6 higher. The & gives 1 for -1 as well, where % would give -1 and
            // push that column down. Cutting with the cob, shrunk by 2, keeps the kernels off its
            // outline.
            for (var x = -2; x <= 2; x++)
                for (var y = -3; y < 5; y++)
                    d.Clay(Box(15, 17, 6).At(x * 17, y * 19 + (x & 1) * 6) & cob.Grow(-2), Yellow, 0, 0.9f);
            return d.Clay(Blob((0, -92), (-44, -66), (-62, -6), (-54, 34), (-26, -10), (-4, -56)), Green, Thick)
                .Clay(Blob((0, -92), (44, -66), (62, -6), (54, 34), (26, -10), (4, -56)), Green, Thick)
                .Fill(Curve(4, (-14, -66), (-38, -36), (-48, 6)).Mirror(), Green.Bottom);
        }),

        Food("Onion", new(3, "F2DDB4", (1.34f, 1.11f, 1.8f)), d => d
            .Clay(Line(0, 30, 12, 88, 22, 9) + Line(0, 30, -16, 82, 20, 8), Green, Thick)
            .Clay(Oval(72, 56).At(0, -22).Join(Line(0, 20, 0, 50, 34, 18), 26), (Colour.Hex("E8B56E"), Colour.Hex("BF7A3A")), Thick, gloss: 0.5f)
            .Fill(Curve(5, (8, 44), (34, 10), (40, -28), (18, -68)).Mirror() + Curve(5, (0, 42), (0, -74)), Colour.Hex("9C5B28").WithAlpha(0.6f))
            .Clay(Line(0, -78, 10, -88, 6).Mirror() + Line(0, -78, 0, -90, 6), Cream, 4)),

        Food("Tomato", new(28, "E8594B", (1.23f, 1.05f, 2)), d =>
        {
            (Colour, Colour) skin = (Colour.Hex("FF7440"), Colour.Hex("E63A1E"));
            // Mirroring comes before the move: the two halves stand at 20 and -20, then at 6 and
            // -34. The cut tomato is painted last and lies in front.
            return d.Clay(Oval(54, 54).At(20, 0).Mirror().At(-14, 0), skin, Thick, gloss: 0.7f)
                .Fill(Curve(4, (20, 38), (36, 16), (38, -14)).Mirror().At(-14, 0), Colour.Hex("B82812").WithAlpha(0.4f), 4)
                .Clay((Polygon(4, (-11, 0), (0, 44), (11, 0)).Around(5) + Circle(10)).Stretch(1, 0.5f).At(-14, 46), Green, Thick)
                .Clay(Line(-14, 48, -7, 74, 11), Green, Thick)
                .Clay(Circle(42).At(48, -32), skin, Thick)
                .Fill(Circle(35).At(48, -32), Colour.Hex("FF9470"))
                .Fill(Oval(13, 10).At(0, 19).Around(4).Turn(40).At(48, -32), Colour.Hex("D8341C"))
                .Fill(Oval(2.4f, 4).At(5, 19).Mirror().Around(4).Turn(40).At(48, -32), Yellow.Top);
        }),
    ];

    /// <summary>
    /// The seeds are set around the middle first and moved with the slice afterwards. The two
    /// slices of a dish overlap, and the later call lies on top.
    /// </summary>
    static Drawing Sliced(this Drawing d, float x, float y) => d
        .Clay(Circle(34).At(x, y), Green, Thick).Fill(Circle(27).At(x, y), Colour.Hex("E6F7BE"))
        .Fill(Drop(3, 11).At(0, 12).Around(6).At(x, y), Colour.Hex("FFF8DC")).Fill(Circle(4).At(x, y), Colour.Hex("BFE38D"));
}
