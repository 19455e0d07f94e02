/*
 * Builds the drinks and the sweets, again as a name, a Serving and a painting function for Food.
 * Poured paints a glass and its contents for three of the drinks; the other pictures are painted
 * directly. Layers go from back to front, and parts that repeat, such as chocolate pieces, waffle
 * lines and swirl arms, come from loops. Berry, which cake, yogurt and porridge use, is shared
 * with the strawberry.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>
    /// The straw is an argument of Poured, so it is painted before the glass and shows through it.
    /// Poured cuts the contents out of the glass, shrunk by 7, with a box whose upper edge is at
    /// height: for 34 it spans -166 to 34. Drink makes drops fall instead of crumbs, for the yogurt
    /// too.
    /// </summary>
    static IEnumerable<Dish> Drinks() =>
    [
        Food("Lemonade", new(6, "FFE46B", (1.33f, 1.28f, 1.6f), Drink: true), d =>
            Poured(d.Straw(6, 0, 26, 84, Palette.Pink.Bottom), Polygon(14, (-54, 56), (46, 56), (36, -88), (-44, -88)), 34,
                (Colour.Hex("FFF29A"), Colour.Hex("FFD23F")))
            .Fill(Box(24, 24, 6).Turn(20).At(-20, 12) + Box(22, 22, 6).Turn(-14).At(14, -6), White.WithAlpha(0.6f))
            .Slice(48, 48, 32, Yellow)),

        Food("Shake", new(1, "FFB3C8", (1.24f, 1, 1.45f), Drink: true), d =>
            Poured(d.Straw(10, 20, 42, 82, Palette.Blue.Bottom), Polygon(16, (-52, 34), (52, 34), (30, -84), (-30, -84)), 34,
                (Colour.Hex("FFC4D2"), Colour.Hex("F58AA6")))
            .Clay(Line(-34, -86, 34, -86, 14), Glass, Thick)
            .Clay(Oval(56, 20).At(0, 34).Join(Oval(40, 18).At(-4, 52), 8).Join(Oval(22, 15).At(-6, 68), 8), Cream, Thick)
            .Clay(Circle(13).At(-8, 80), Red, Thick, gloss: 0.4f)
            .Strew(Oval(52, 26).At(0, 44), 3, 12, i => Line(-3, 0, 3, 0, 5).Turn(i * 50), Palette.Pink.Bottom, Palette.Blue.Bottom, Palette.Coin.Bottom)),

        Food("HotChocolate", new(12, "8A5638", (1.16f, 1.18f, 2), Drink: true), d => d
            .Clay(Circle(23).Ring(14).At(60, -24), Palette.Coral, Thick)
            .Clay(Polygon(26, (-68, 36), (62, 36), (52, -82), (-58, -82)), Palette.Coral, Thick)
            .Clay(Oval(62, 17).At(-3, 34), Cream, Thick)
            .Fill(Oval(53, 12).At(-3, 32), Brown)
            .Clay(Box(30, 22, 8).Turn(10).At(-24, 42), Cream, 4).Clay(Box(28, 21, 8).Turn(-12).At(10, 40), Cream, 4)
            .Fill(Heart(44).At(-6, -24), White)
            .Steam((-34, 52), (0, 50), (30, 52))),

        Food("Milk", new(5, "FFFFFF", (1.3f, 1.24f, 1.6f), Drink: true), d => d
            .Clay(Box(92, 118, 8).At(0, -30), Cream, Thick)
            .Clay(Polygon(6, (-46, 30), (46, 30), (28, 66), (-28, 66)), (White, Colour.Hex("D9E9F5")), Thick)
            .Clay(Box(60, 18, 5).At(0, 74), Palette.Blue, Thick)
            .Fill(Blob((-46, -20), (-20, -34), (0, -18), (24, -32), (46, -18), (46, -89), (-46, -89)) & Box(92, 118, 8).At(0, -30), Palette.Blue)
            .Fill(Drop(17, 54).At(0, 3), Palette.Blue.Bottom).Fill(Drop(9, 28).At(0, -4), Palette.Blue.Top)),

        Food("OrangeJuice", new(10, "FF9E32", (1.24f, 1.24f, 1.6f), Drink: true), d =>
            Poured(d.Straw(0, 0, -26, 84, Palette.Go.Bottom), Polygon(20, (-50, 50), (50, 50), (42, -84), (-42, -84)), 32, Citrus)
            .Fill(Circle(5).At(-14, 6) + Circle(4).At(8, -20) + Circle(6).At(18, 10) + Circle(4).At(-20, -40), White.WithAlpha(0.45f))
            .Slice(46, 44, 34, Citrus)),

        Food("Yogurt", new(8, "FFD3DE", (1.24f, 0.72f, 2), Drink: true), d => d
            .Clay(Line(34, 20, 58, 76, 13).Join(Oval(11, 16).Turn(-22).At(60, 74), 6), Palette.Blue, Thick)
            .Clay(Polygon(10, (-58, 28), (58, 28), (44, -86), (-44, -86)), Cream, Thick)
            .Clay(Box(132, 22, 11).At(0, 30), Cream, Thick)
            .Clay(Oval(50, 22).At(0, 42).Join(Oval(24, 16).At(-6, 60), 10), (White, Colour.Hex("FFD5DE")), Thick)
            .Fill(Polygon(4, (-52, 6), (52, 6), (46, -52), (-46, -52)), Palette.Pink)
            .Berry(0, -22, 0.36f)),
    ];

    /// <summary>A glass with something in it up to this height.</summary>
    static Drawing Poured(Drawing d, Shape glass, float height, (Colour, Colour) colours) => d
        .Clay(glass, (Glass.Top.WithAlpha(0.85f), Glass.Bottom.WithAlpha(0.85f)), Thick)
        .Clay(glass.Grow(-7) & Box(200, 200).At(0, height - 100), colours, 0)
        .Fill(Line(-30, height - 16, -25, -50, 9), White.WithAlpha(0.55f));

    /// <summary>
    /// In the cake's filling, a band 15 high is cut with itself moved down by 4, so the lower 11
    /// turn to cream and a strip of pink stays above. The berry follows the cream it sits on.
    /// </summary>
    static IEnumerable<Dish> Sweets() =>
    [
        Food("Cake", new(6, "F9C273", (1.21f, 1.18f, 2)), d => d
            .Clay(Oval(92, 16).At(0, -72), (White, Colour.Hex("C9DDEA")), Thick)
            .Clay(Polygon(8, (-72, 22), (76, 22), (70, -68), (-66, -68)), (Colour.Hex("FFDF9E"), Colour.Hex("EDB25E")), Thick)
            .Fill(Line(-66, -22, 68, -22, 15), Palette.Pink.Top).Fill(Line(-66, -22, 68, -22, 15).At(0, -4) & Line(-66, -22, 68, -22, 15), Cream.Top)
            .Clay(Polygon(10, (-78, 26), (80, 26), (30, 58), (-40, 58)).Join(Line(-56, 20, -56, 4, 20), 6).Join(Line(-18, 20, -18, -6, 20), 6)
                .Join(Line(22, 20, 22, 6, 20), 6).Join(Line(58, 20, 58, -4, 20), 6), Palette.Pink, Thick, gloss: 0.4f)
            .Clay(Oval(28, 13).At(-4, 58), Cream, Thick)
            .Berry(-4, 74, 0.4f)),

        Food("Chocolate", new(14, "7C4A30", (1.29f, 1.16f, 2), Lean: 14), d =>
        {
            // The parts are placed upright and then turned by -14 about the middle of the picture,
            // so they stay in line. Turned before being placed, they would tilt one by one in a
            // straight grid.
            d.Clay(Box(104, 150, 10).At(0, 5).Turn(-14), Brown, Thick);
            // Columns stand at -32, 0 and 32, rows at -36, 0, 36 and 72. The wrapper later hides
            // the lowest row and part of the next.
            for (var x = 0; x < 3; x++)
                for (var y = 0; y < 4; y++)
                    d.Clay(Box(25, 28, 5).At(x * 32 - 32, y * 36 - 36).Turn(-14), (Colour.Hex("B67A54"), Colour.Hex("7E4A30")), 0, 0.8f);
            // The foil goes first: the paper over it begins 16 lower, which leaves the jagged edge
            // in sight.
            return d.Clay(Polygon(3, (-60, -2), (-40, 12), (-20, -2), (0, 12), (20, -2), (40, 12), (60, -2), (60, -76), (-60, -76)).Turn(-14), (White, Colour.Hex("BFCBD6")), Thick)
                .Clay(Polygon(5, (-60, -18), (60, -18), (60, -76), (-60, -76)).Turn(-14), Palette.Violet, Thick)
                .Fill(Heart(40).At(0, -46).Turn(-14), Cream.Top);
        }),

        Food("Donuts", new(6, "F59BB8", (1.12f, 1.26f, 2)), d =>
        {
            // Three drips are joined to the rim; the distance sets how far they hang, the turn
            // where. The hole is taken out last, so no joining can fill it. At 25 it is wider than
            // the 20 of the dough, which shows as a ring inside.
            var icing = (Circle(76).Join(Circle(14).At(0, -76).Turn(20), 14).Join(Circle(14).At(0, -74).Turn(75), 14).Join(Circle(14).At(0, -76).Turn(-40), 14)) - Circle(25);
            // Sprinkles are strewn between 30 and 68, well within the icing's 25 to 76. Steps of
            // 67 degrees make their directions look random without repeating soon.
            return d.Clay(Circle(88) - Circle(20), Baked, Thick)
                .Clay(icing, Palette.Pink, 0, gloss: 0.5f)
                .Strew(Circle(68) - Circle(30), 5, 46, i => Line(-6, 0, 6, 0, 7).Turn(i * 67), White, Palette.Blue.Bottom, Palette.Coin.Top, Palette.Go.Top);
        }),

        Food("Icecream", new(36, "EDB06A", (1.05f, 1.03f, 2), Lean: 62), d =>
        {
            var cone = Polygon(9, (-42, -4), (42, -4), (0, -98));
            d.Clay(cone, Baked, Thick);
            // Two sets of slanting lines cross to make the waffle. They reach beyond the cone and
            // are cut to it.
            for (var i = -3; i <= 3; i++)
                d.Fill((Line(i * 24 - 50, -100, i * 24 + 50, 10, 5) + Line(i * 24 + 50, -100, i * 24 - 50, 10, 5)) & cone, Baked.Bottom.Shade(-0.15f).WithAlpha(0.6f));
            // The bar's round ends reach 37 to either side, just as far as the circle, so it
            // squares off the lower part of the scoop. It is placed relative to x and y and moves
            // along.
            Shape Scoop(float x, float y) => Circle(37).At(x, y).Join(Line(x - 26, y - 24, x + 26, y - 24, 22), 8);
            // The two lower scoops cover the cone's upper edge, and the pink one lies over both.
            // Its sprinkles use the same middle, so move them together.
            return d.Clay(Scoop(25, 20), (Colour.Hex("C99268"), Colour.Hex("8E5A3B")), Thick, gloss: 0.4f)
                .Clay(Scoop(-25, 20), (Colour.Hex("FFF6CF"), Colour.Hex("F8D98C")), Thick, gloss: 0.5f)
                .Clay(Scoop(0, 55), Palette.Pink, Thick, gloss: 0.5f)
                .Strew(Circle(34).At(0, 55), 2, 14, i => Line(-4, 0, 4, 0, 5).Turn(i * 67), White, Palette.Coin.Top);
        }),

        Food("Lollipop", new(46, "F59BB8", (1.18f, 1.08f, 2), Lean: -64), d =>
        {
            // The stick begins at 0, but the disc reaches down to -32 and hides its upper end.
            d.Clay(Line(0, 0, 0, -86, 12), Cream, Thick).Clay(Circle(62).At(0, 30), (White, Colour.Hex("FFE3EA")), Thick);
            for (var arm = 0; arm < 5; arm++)
            {
                // An arm has seven points, each 10 farther out and 24 degrees further on, so it
                // ends at 60 after 144 degrees. ToArray works them out at once, while arm still
                // has the value of this turn.
                var way = Enumerable.Range(0, 7).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos((arm * 72 + i * 24) * MathF.PI / 180);
                    // The 30 moves the swirl to the middle of the disc. For arm 1 and i 2 the
                    // angle is 120 degrees and the distance 20, which gives about (-10, 47).
                    return (cos * i * 10, sin * i * 10 + 30);
                }).ToArray();
                // The broad stroke would stick out at its end, so it is cut at 60, which leaves a
                // rim of 2. With five arms in two colours, the last and the first are both pink.
                d.Fill(Curve(17, way) & Circle(60).At(0, 30), arm % 2 == 0 ? Palette.Pink.Bottom : Palette.Orange.Top);
            }
            // The knot comes after the mirrored bow and covers the point where its wings meet.
            return d.Fill(Arc(48, 110, 165, 9).At(0, 30), White.WithAlpha(0.7f))
                .Clay(Polygon(6, (0, -44), (34, -28), (34, -62)).Mirror(), Palette.Blue, Thick).Clay(Circle(10).At(0, -45), Palette.Blue, Thick);
        }),

        Food("Porridge", new(14, "F6E2B8", (1.22f, 0.92f, 2)), d => d
            .Clay(Line(34, 24, 74, 78, 13), Palette.Coin, Thick)
            .Clay(Oval(84, 30).At(0, 12), (Colour.Hex("FFF1CF"), Colour.Hex("EFD09A")), Thick)
            .Clay((Circle(84).At(0, 12) & Box(200, 100).At(0, -42)) + Box(64, 16, 7).At(0, -72), Palette.Blue, Thick, gloss: 0)
            .Fill(Circle(7).At(0, -34).Mirror() + Circle(7).At(36, -26).Mirror(), White)
            .Clay(Oval(76, 22).At(0, 14), (Colour.Hex("FFF1CF"), Colour.Hex("EFD09A")), 4)
            .Clay(Box(34, 20, 6).Turn(-10).At(-4, 24), Yellow, 4)
            .Clay(Circle(9).At(-42, 18), Palette.Violet, 4).Clay(Circle(9).At(-28, 8), Palette.Violet, 4).Berry(38, 22, 0.3f)
            .Steam((-38, 52), (-4, 56))),
    ];
}
