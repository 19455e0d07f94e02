/*
 * Builds a flag as a chain of coats of paint on one drawing. Fields, bands and emblems come down
 * to Paint, which cuts a shape to the cloth, fills it and returns the same object, so the order of
 * calls is the order of layers and a later coat hides an earlier one. Emblems are mostly drawn 10
 * to either side and then scaled and moved by Emblem. Hem adds folds and outline straight to the
 * drawing and returns that instead, which ends the chain.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// Paints one flag from back to front, on a cloth that reaches 75 to either side and 50 up and down; the pole is on
/// the left. Coats of arms are told by their outline and colours, which is all that shows at this size.
/// </summary>
sealed class FlagCloth(Drawing drawing)
{
    static readonly Shape cloth = Box(150, 100, 9);

    public FlagCloth Paint(Colour colour, Shape shape)
    {
        // The cut lets shapes run past the edge, so callers may overshoot by a little and still
        // get a clean border with rounded corners.
        drawing.Fill(shape & cloth, colour);
        return this;
    }

    /// <summary>Soft folds, and the outline that all signs have.</summary>
    public Drawing Hem() => drawing
        .Fill(Line(-34, 60, -52, -60, 16) & cloth.Grow(-5), Colour.White.WithAlpha(0.13f), 14)
        .Fill(Line(52, 60, 34, -60, 18) & cloth.Grow(-5), Palette.Outline.WithAlpha(0.08f), 14)
        .Fill(cloth.Grow(1.5f).Ring(4.5f), Palette.Outline);

    // ---- fields

    public FlagCloth Plain(Colour colour) => Paint(colour, cloth);

    /// <summary>From the top; a colour that is named twice is twice as wide.</summary>
    public FlagCloth Rows(params Colour[] colours)
    {
        // Each box starts at the top of its own row and reaches below the cloth, and the next one
        // covers the rest, so no gap can open between rows. With three colours the tops lie at 50,
        // 16.7 and -16.7.
        for (var i = 0; i < colours.Length; i++)
            Paint(colours[i], Box(160, 110).At(0, -5 - 100f * i / colours.Length));
        return this;
    }

    public FlagCloth Columns(params Colour[] colours)
    {
        // As with rows, but from the left: three colours start at -75, -25 and 25, and each is
        // painted over by the next.
        for (var i = 0; i < colours.Length; i++)
            Paint(colours[i], Box(160, 110).At(5 + 150f * i / colours.Length, 0));
        return this;
    }

    /// <summary>
    /// Goes round the colours until there are enough rows: 5 stripes of two colours give A, B, A,
    /// B, A. At least one colour is needed, as the index is a remainder by their number.
    /// </summary>
    public FlagCloth Stripes(int count, params Colour[] colours) =>
        Rows([.. Enumerable.Range(0, count).Select(i => colours[i % colours.Length])]);

    public FlagCloth Block(Colour colour, float width, float height, float x = 0, float y = 0) =>
        Paint(colour, Box(width, height).At(x, y));

    public FlagCloth Area(Colour colour, params (float X, float Y)[] corners) => Paint(colour, Polygon(0, corners));
    public FlagCloth Band(Colour colour, float height, float y = 0) => Block(colour, 160, height, 0, y);
    public FlagCloth Pale(Colour colour, float width, float x = 0) => Block(colour, width, 110, x);
    /// <summary>
    /// The box is centred on the left edge, so half of it is cut away; hence the doubled width. A
    /// width of 40 shows from -75 to -35.
    /// </summary>
    public FlagCloth Hoist(Colour colour, float width) => Pale(colour, width * 2, -75);
    /// <summary>
    /// Doubled like Hoist, but around the upper left corner. The default size covers just the upper
    /// left quarter.
    /// </summary>
    public FlagCloth Canton(Colour colour, float width = 75, float height = 50) => Block(colour, width * 2, height * 2, -75, 50);
    public FlagCloth Border(Colour colour, float width) => Paint(colour, cloth - Box(150 - 2 * width, 100 - 2 * width));
    /// <summary>
    /// The length counts from the left edge: 75 puts the tip in the middle, 150 on the right edge.
    /// A smaller half leaves a strip of what lies below showing above and beneath.
    /// </summary>
    public FlagCloth Wedge(Colour colour, float length, float half = 50) => Area(colour, (-76, half), (length - 75, 0), (-76, -half));
    public FlagCloth Cross(Colour colour, float width, float x = 0) => Band(colour, width).Pale(colour, width, x);
    public FlagCloth Nordic(Colour colour, float width) => Cross(colour, width, -21);
    public FlagCloth Rising(Colour colour, float width) => Paint(colour, Line(-75, -50, 75, 50, width));
    public FlagCloth Falling(Colour colour, float width) => Paint(colour, Line(-75, 50, 75, -50, width));
    public FlagCloth Saltire(Colour colour, float width) => Rising(colour, width).Falling(colour, width);

    /// <summary>Parted from the lower left to the upper right.</summary>
    public FlagCloth Halves(Colour upper, Colour lower) => Plain(upper).Area(lower, (-78, -52), (78, 52), (78, -52));

    /// <summary>
    /// The left colours first fill whole rows; the two blocks then cover everything right of the
    /// middle.
    /// </summary>
    public FlagCloth Quarters(Colour upperLeft, Colour upperRight, Colour lowerLeft, Colour lowerRight) => Rows(upperLeft, lowerLeft)
        .Block(upperRight, 80, 60, 40, 30)
        .Block(lowerRight, 80, 60, 40, -30);

    /// <summary>A Y that lies with its arms at the pole.</summary>
    public FlagCloth Fork(Colour colour, float width) =>
        Paint(colour, Line(-75, 50, -8, 0, width) + Line(-75, -50, -8, 0, width) + Line(-8, 0, 80, 0, width));

    /// <summary>
    /// The strip ends at -37 and the teeth start at -38, so they overlap without a seam. Five teeth
    /// are 20 high each, with their middles at 40, 20, 0, -20 and -40.
    /// </summary>
    public FlagCloth Teeth(Colour colour, int count) =>
        Hoist(colour, 38).Repeat(count, i => Polygon(0, (-38, 50f / count), (-18, 0), (-38, -50f / count))
            .At(0, 50 - 100 * (i + 0.5f) / count), colour);

    public FlagCloth Repeat(int count, Func<int, Shape> shape, Colour colour)
    {
        for (var i = 0; i < count; i++)
            Paint(colour, shape(i));
        return this;
    }

    /// <summary>The crosses of the United Kingdom, over the whole cloth at a scale of 1.</summary>
    public FlagCloth Union(float scale = 0.5f)
    {
        // Cuts to the full flag before scaling, so the ends of the diagonals cannot spill out of a
        // small one. The shift keeps the upper left corner in place: at 0.5 the middle lands on
        // (-37.5, 25).
        FlagCloth Part(Colour colour, Shape shape) =>
            Paint(colour, (shape & Box(150, 100)).Scale(scale).At(75 * scale - 75, 50 - 50 * scale));

        Part(Flags.Navy, Box(150, 100));
        Part(Flags.White, Line(-75, -50, 75, 50, 20).Mirror() + Box(150, 33) + Box(33, 100));
        // The red arms lie 4 off the middle of the white ones, and the half turn puts them on the
        // other side across the flag. The white cross is taken out because this coat comes after
        // it.
        Part(Flags.Red, (Line(0, 4, 75, 54, 7) + Line(0, 4, 75, -46, 7)).Around(2) - Box(150, 33) - Box(33, 100));
        // Last, on top of the white cross, which still shows 6.5 wide on either side.
        return Part(Flags.Red, Box(150, 20) + Box(20, 100));
    }

    public FlagCloth Ensign() => Plain(Flags.Navy).Union();

    // ---- emblems; a size is half the width

    public FlagCloth Disc(Colour colour, float size, float x = 0, float y = 0) => Paint(colour, Circle(size).At(x, y));
    public FlagCloth Hoop(Colour colour, float size, float x = 0, float y = 0) => Paint(colour, Circle(size).Ring(size / 5).At(x, y));

    /// <summary>
    /// The second radius sets how deep the notches are. At 0.58 the edges of a six-pointed star
    /// line up like two crossed triangles; with more points 0.5 keeps the rays from getting too
    /// thin.
    /// </summary>
    public FlagCloth Star(Colour colour, float size, float x = 0, float y = 0, int points = 5) =>
        Paint(colour, Shape.Star(points, size, size * (points == 6 ? 0.58f : points > 6 ? 0.5f : 0.4f), 0).At(x, y));

    /// <summary>
    /// The class name is needed, since Star alone would mean the method above.
    /// </summary>
    public FlagCloth Stars(Colour colour, float size, params (float X, float Y)[] places) =>
        Repeat(places.Length, i => Shape.Star(5, size, size * 0.42f, 0).At(places[i].X, places[i].Y), colour);

    /// <summary>Stars on a circle, or on so many degrees of its top.</summary>
    public FlagCloth StarRing(Colour colour, int count, float radius, float size, float x = 0, float y = 0, float span = 360) =>
        Repeat(count, i => Shape.Star(5, size, size * 0.42f, 0).At(0, radius).Turn(span * ((i + 0.5f) / count - 0.5f)).At(x, y), colour);

    /// <summary>
    /// Only the stars follow the size; their distances are fixed. A second call with a smaller size
    /// at the same place therefore gives each star a rim.
    /// </summary>
    public FlagCloth SouthernCross(Colour colour, float size, float x, float y = 0) =>
        Stars(colour, size, (x, y + 30), (x - 17, y + 6), (x + 16, y + 11), (x, y - 30));

    /// <summary>Opens to the right, before it is turned.</summary>
    public FlagCloth Crescent(Colour colour, float size, float x = 0, float y = 0, float turn = 0) =>
        Emblem(colour, Circle(10) - Circle(8.2f).At(3, 0), size, x, y, turn);

    /// <summary>
    /// The disc is a little wider than the notches of the star at 5.4, so it hides them and only
    /// the tips stand out.
    /// </summary>
    public FlagCloth Sun(Colour colour, float size, float x = 0, float y = 0, int rays = 16) =>
        Emblem(colour, Shape.Star(rays, 10, 5.4f, 0) + Circle(5.8f), size, x, y);

    /// <summary>
    /// Each line is a whole diameter, so twelve turns of 30 degrees give 12 spokes, each drawn
    /// twice. The set turned by 15 fits between them and makes 24.
    /// </summary>
    public FlagCloth Wheel(Colour colour, float size, float x = 0, float y = 0) =>
        Emblem(colour, Circle(9.3f).Ring(1.4f) + Line(-9, 0, 9, 0, 0.6f).Around(12) + Line(-9, 0, 9, 0, 0.6f).Turn(15).Around(12)
            + Circle(2), size, x, y);

    public FlagCloth Plus(Colour colour, float size, float x = 0, float y = 0) => Emblem(colour, Box(20, 6) + Box(6, 20), size, x, y);

    /// <summary>
    /// A box for the top and the lower part of an oval for the point; they overlap by 1, which
    /// leaves no seam.
    /// </summary>
    public FlagCloth Shield(Colour colour, float size, float x = 0, float y = 0) =>
        Emblem(colour, Box(20, 11).At(0, 6) + (Oval(10, 14).At(0, 1) & Box(20, 15).At(0, -6)), size, x, y);

    /// <summary>A shield with a rim, and another colour in its lower half.</summary>
    public FlagCloth Arms(Colour rim, Colour upper, Colour lower, float size, float x = 0, float y = 0) => Shield(rim, size, x, y)
        .Shield(upper, size * 0.82f, x, y)
        .Emblem(lower, Oval(10, 14).At(0, 1) & Box(20, 14).At(0, -7), size * 0.82f, x, y);

    public FlagCloth Crown(Colour colour, float size, float x = 0, float y = 0) =>
        Emblem(colour, Polygon(0, (-8, -5), (-10, 5), (-4, 1), (0, 7), (4, 1), (10, 5), (8, -5)), size, x, y);

    /// <summary>
    /// Seven leaves start 12 degrees from the bottom and go up in steps of 21 to 138, and the
    /// mirror adds the other side. The top stays open for a crown or the like.
    /// </summary>
    public FlagCloth Wreath(Colour colour, float size, float x = 0, float y = 0) =>
        Repeat(7, i => Oval(2.5f, 1.1f).Turn(25).At(0, -10).Turn(12 + i * 21).Mirror().Scale(size / 10).At(x, y), colour);

    /// <summary>
    /// Only one half is drawn, from the middle line and back to it; the mirror adds the other.
    /// </summary>
    public FlagCloth Tree(Colour colour, float size, float x = 0, float y = 0) => Emblem(colour,
        Polygon(0, (0, 10), (4, 5), (2, 5), (7, 0), (4, 0), (10, -6), (1.2f, -5), (1.5f, -9), (0, -9)).Mirror(), size, x, y);

    /// <summary>With spread wings.</summary>
    public FlagCloth Eagle(Colour colour, float size, float x = 0, float y = 0, int heads = 1)
    {
        var wing = Polygon(0, (0, 3), (4, 3), (10, 8), (9, 3), (10, 2), (8, 0), (9, -1.5f), (6, -2), (3, -2), (6, -6), (4.5f, -7),
            (2, -4.5f), (2.5f, -8.5f), (0, -10.5f));
        // Neck and beak, looking left towards the pole.
        var head = Line(0, 2, -1, 7.5f, 3) + Line(-1, 8, -4, 7.2f, 2, 0.6f);
        // A single head stays unmirrored and looks one way. Any other number gives two, moved
        // apart and looking away from each other.
        return Emblem(colour, wing.Mirror().Grow(0.2f) + (heads == 1 ? head.At(0.5f, 0) : head.At(-1.2f, 0).Mirror()), size, x, y);
    }

    /// <summary>In flight, seen from the side.</summary>
    public FlagCloth Bird(Colour colour, float size, float x = 0, float y = 0) => Emblem(colour,
        Polygon(0, (-10, 3), (-4, 5), (0, 1), (4, 5), (10, 3), (5, 2), (2, -1), (3, -4), (0, -3), (-3, -4), (-2, -1), (-5, 2)).Grow(0.4f),
        size, x, y);

    /// <summary>Walks towards the pole.</summary>
    public FlagCloth Lion(Colour colour, float size, float x = 0, float y = 0) => Emblem(colour,
        Line(-3, 0, 5, 0, 6, 4.5f) + Circle(3.6f).At(-5, 3.5f) + Line(-6, 3.5f, -9, 3, 2.6f) + Line(-4, -1, -9, -1.5f, 1.8f)
        + Line(-2, -1, -3, -7, 2) + Line(4, -1, 3, -7, 2) + Line(6, -1, 8, -7, 2) + Curve(1.2f, (6, 1), (9, 4), (6, 6), (8, 8)),
        size, x, y);

    /// <summary>A line of flowing writing.</summary>
    public FlagCloth Script(Colour colour, float size, float x = 0, float y = 0) => Repeat(5, i =>
        (Curve(0.7f, (-1.6f, 0.6f), (-1, -1.4f), (0.4f, -0.6f), (1.4f, -1.4f)) + Line(1.5f, -1.4f, 1.5f, 2.4f - i % 2, 0.7f)
            + Line(0, 0.6f, 0, 1 + i % 3 * 0.8f, 0.6f)).At(i * 4 - 8, 0).Scale(size / 10).At(x, y), colour);

    /// <summary>A shape that is drawn 10 to either side.</summary>
    public FlagCloth Emblem(Colour colour, Shape shape, float size, float x = 0, float y = 0, float turn = 0) =>
        Paint(colour, shape.Turn(turn).Scale(size / 10).At(x, y));
}
