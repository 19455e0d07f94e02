/*
 * Builds the dishes of the warm and salty kind, as entries of a name, a Serving and a painting
 * function for Food. Pictures are stacked from back to front, so moving a call in a chain changes
 * what hides what. Shapes that serve twice, such as the pizza slice, are kept in a local variable,
 * so that what is derived from them follows a change.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>
    /// The hamburger is stacked from the lower bun up, and its upper bun is a flattened circle cut
    /// straight at y 15 by a box. In the hotdog the second bun half comes after the sausage and
    /// hides its lower side.
    /// </summary>
    static IEnumerable<Dish> Meals() =>
    [
        Food("Chicken", new(48, "DB8B3C", (1.15f, 1.21f, 2), Lean: 36), d => d
            .Clay(Line(20, -18, 62, -62, 20) + Circle(15).At(76, -62) + Circle(15).At(62, -76), Cream, Thick)
            .Clay(Oval(58, 48).Turn(-45).At(-18, 22).Join(Line(0, 0, 36, -36, 50, 28), 20), (Colour.Hex("FBB65A"), Colour.Hex("CC7227")), Thick, gloss: 0.5f)
            .Fill(Curve(6, (-52, 4), (-44, -14), (-26, -24)) + Curve(6, (14, 42), (26, 26), (30, 8)), Colour.Hex("93470F").WithAlpha(0.45f))),

        Food("Chips", new(5, "FFD95E", (1.24f, 1.28f, 2)), d => d
            .Clay(Blob((-62, 84), (0, 78), (62, 84), (54, 40), (58, -20), (64, -86), (0, -80), (-64, -86), (-58, -20), (-54, 40)), Red, Thick, gloss: 0.3f)
            .Fill(Line(-52, 66, 52, 66, 5) + Line(-54, -70, 54, -70, 5), White.WithAlpha(0.6f))
            .Clay(Circle(40).At(0, -8), Cream, 4, 0.2f)
            .Clay(Oval(30, 21).Turn(24).At(-4, -12), Yellow, 4).Fill(Curve(4, (-20, -18), (-4, -10), (12, -2)), Yellow.Bottom)
            .Fill(Signs.PawPrint.Scale(0.52f).At(0, 52), Yellow.Top)),

        Food("FrenchFries", new(1, "FFD95E", (1.26f, 1.16f, 2)), d =>
        {
            // A fry is 110 long and is turned about its own middle before it is placed, so top is
            // roughly where its upper end lies. The tallest, 88, ends at -22, still below the
            // bag's rim, which dips to -8 in the middle.
            foreach (var (x, top, lean) in new[] { (-46f, 56f, 8f), (-28f, 74f, 4f), (30f, 70f, -5f), (48f, 54f, -9f), (-10f, 88f, 2f), (12f, 80f, -2f), (-38f, 40f, 5f), (38f, 42f, -6f), (0f, 56f, 1f) })
                d.Clay(Box(17, 110, 4).Turn(lean).At(x, top - 55), Yellow, 5);
            // The bag must follow the fries, since it hides their lower ends.
            return d.Clay(Blob((-64, 16), (0, -8), (64, 16), (56, -40), (48, -88), (0, -92), (-48, -88), (-56, -40)), Red, Thick)
                .Fill(Heart(54).At(0, -46), Yellow.Top);
        }),

        Food("Hamburger", new(12, "E3A04E", (1.14f, 1.13f, 2)), d => d
            .Clay(Box(158, 40, 19).At(0, -62), Baked, Thick)
            .Clay(Box(164, 30, 14).At(0, -36), Brown, Thick)
            .Clay(Polygon(4, (-76, -16), (76, -16), (60, -28), (40, -44), (20, -28), (-30, -28), (-46, -42), (-62, -28)), Yellow, Thick)
            .Clay(Box(150, 17, 8).At(0, -8), Red, Thick)
            .Clay(Curve(17, (-78, 6), (-58, 12), (-38, 2), (-18, 12), (2, 2), (22, 12), (42, 2), (60, 12), (78, 6)), Green, Thick)
            .Clay(Circle(88).Stretch(0.95f, 0.78f).At(0, 16) & Box(200, 100, 14).At(0, 65), Baked, Thick, gloss: 0.4f)
            .Fill((Oval(6, 4).Turn(30).At(0, 66) + (Oval(6, 4).Turn(-20).At(30, 56) + Oval(6, 4).Turn(30).At(54, 38) + Oval(6, 4).At(16, 42)).Mirror()), Colour.Hex("FFF3D2"))),

        Food("Hotdog", new(46, "E3A04E", (1.17f, 0.99f, 2)), d => d
            .Clay(Line(-46, 4, 46, 4, 78).At(0, 10), Baked, Thick)
            .Clay(Line(-70, 4, 70, 4, 42).At(0, 6), (Colour.Hex("E9744A"), Colour.Hex("B4411F")), Thick, gloss: 0.4f)
            .Clay(Line(-48, -22, 48, -22, 52), Baked, Thick, gloss: 0.4f)
            .Clay(Curve(10, (-62, 14), (-48, 26), (-32, 8), (-16, 26), (0, 8), (16, 26), (32, 8), (48, 26), (62, 14)), Yellow, 4)),

        Food("Pizza", new(45, "F7B94A", (1.1f, 1.12f, 2), Lean: -62), d =>
        {
            var slice = Polygon(12, (-78, 56), (78, 56), (0, -92));
            // The cheese is the slice shrunk by 9, which leaves a rim of crust. Its two drips are
            // joined on after the shrinking, so they can run over that rim: at y -44 the slice is
            // about 25 wide to either side, and the left drip reaches 31. The thick crust comes
            // last and covers the upper edge.
            return d.Clay(slice, Baked, Thick)
                .Clay(slice.Grow(-9).Join(Line(-24, -20, -24, -44, 14), 8).Join(Line(26, -14, 26, -38, 13), 8), (Colour.Hex("FFE07A"), Colour.Hex("FBB93F")), 0)
                .Clay(Circle(19).At(-30, 24), Red, 4).Clay(Circle(18).At(26, 14), Red, 4).Clay(Circle(15).At(-2, -34), Red, 4)
                .Fill(Circle(4).At(-36, 28) + Circle(3).At(-24, 18) + Circle(4).At(30, 18) + Circle(3).At(20, 8) + Circle(3).At(0, -32), Red.Bottom.Shade(-0.1f))
                .Clay(Oval(12, 7).Turn(30).At(-2, 0), Green, 4).Clay(Oval(11, 6).Turn(-40).At(14, -22), Green, 4)
                .Clay(Line(-74, 62, 74, 62, 32), Baked, Thick, gloss: 0.3f);
        }),
    ];
}
