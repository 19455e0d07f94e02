/*
 * Builds pictures of gifts, toys, treasure and other things as static sprites. Each one hands Sign
 * a function that gets a Drawing, lays Clay and Fill layers on it and returns it; a later layer
 * covers an earlier one, so the order of calls is the depth of the picture. Coordinates start in
 * the middle of the sheet, with y upwards. Stack, Bubble, Face and Dog paint a whole motif into a
 * Drawing they are given and return it, so that they fit into such a chain; the signs for the
 * pet's needs and the game's icon draw on them too.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// where to go and what to do
static partial class Signs
{
    /// <summary>
    /// Must stay above Gifts, which takes this sprite as its first item: static initialisers run in
    /// the order of the text, so the other way round the array would hold null there.
    /// </summary>
    public static readonly Sprite Gift = Wrapped("Gift", Palette.Pink, Palette.Coin);

    /// <summary>In other papers.</summary>
    public static readonly Sprite[] Gifts =
        [Gift, Wrapped("GiftBlue", Palette.Blue, Palette.Plate), Wrapped("GiftViolet", Palette.Violet, Palette.Coin), Wrapped("GiftGreen", Palette.Go, Palette.Pink)];

    /// <summary>
    /// The parts meet by their numbers. The lid spans y -1 to 29 and the body ends at -57, so the
    /// ribbon, 86 high around -14, runs exactly from -57 to 29. The last strip, from -6.5 to -1.5,
    /// is the shadow just under the lid's edge. The bow comes first, so that the lid hides its
    /// lower end.
    /// </summary>
    static Sprite Wrapped(string name, (Colour, Colour) paper, (Colour, Colour) ribbon) => Sign(name, d => d
        .Clay(Oval(15, 9).Turn(24).At(19, 40).Mirror().Ring(10), ribbon)
        .Clay(Box(88, 62, 9).At(0, -26), paper)
        .Clay(Box(106, 30, 9).At(0, 14), paper)
        .Fill(Box(19, 86).At(0, -14), ribbon)
        .Fill(Box(88, 5).At(0, -4), Line.WithAlpha(0.25f)));

    /// <summary>
    /// The rings come after the orange head, so they lie over its upper edge; the star is last, on
    /// the page below.
    /// </summary>
    public static readonly Sprite Calendar = Sign("Calendar", d => d
        .Clay(Box(102, 96, 14).At(0, -8), Ivory)
        .Clay(Box(102, 30, 12).At(0, 25), Palette.Orange)
        .Clay(Line(26, 32, 26, 50, 9).Mirror(), Steel, line: 4)
        .Clay(Star(5, 31, 18, 6).At(0, -25), Palette.Coin, line: 4));

    /// <summary>
    /// The sheet folds at x -20 and 20. The dark fill has the same four corners as the middle
    /// panel, so a moved fold has to be changed in both polygons. The marker is turned before it is
    /// moved: Turn goes around the middle of the sheet, so after At it would swing the marker to
    /// the opposite corner.
    /// </summary>
    public static readonly Sprite Map = Sign("Map", d => d
        .Clay(Polygon(6, (-58, 40), (-20, 26), (20, 40), (58, 26), (58, -46), (20, -32), (-20, -46), (-58, -32)), (Colour.Hex("C6ECA6"), Colour.Hex("8ECB78")))
        .Fill(Polygon(0, (-20, 26), (20, 40), (20, -32), (-20, -46)), Line.WithAlpha(0.12f))
        .Fill(Line(-42, -14, -35, -10, 7) + Line(-24, -6, -16, -6, 7) + Line(-4, -12, 2, -17, 7), Colour.White)
        .Clay(Drop(22, 62).Turn(180).At(22, 22), Palette.Pink)
        .Fill(Circle(8.5f).At(22, 31), Colour.White));

    /// <summary>
    /// A chequered flag on a pole, with the squares painted by a loop.
    /// </summary>
    public static readonly Sprite Race = Sign("Race", d =>
    {
        // Kept in a variable because it is used twice: as the cloth, and as the mask that gives
        // the squares its wavy edge.
        var flag = Blob((-38, 52), (-6, 44), (20, 54), (53, 46), (51, -2), (20, 6), (-8, -4), (-38, 4));
        d.Clay(Line(-42, 52, -42, -52, 12), Timber).Clay(flag, Ivory);
        // Columns stand at x -26, -2, 22 and 46, rows at y 38 and 13. An even x + y picks four of
        // the eight cells: the first and third above, the second and fourth below. Grow(-2)
        // shrinks the mask, so that the dark squares stay off the flag's outline.
        for (var x = 0; x < 4; x++)
            for (var y = 0; y < 2; y++)
                if ((x + y) % 2 == 0)
                    d.Fill(Box(24, 25).At(-26 + x * 24, 38 - y * 25) & flag.Grow(-2), Line);
        return d;
    });

    /// <summary>
    /// Mirror belongs to the grip inside Join, so both grips melt into the body and share one
    /// outline with it. Were they separate Clay layers, a line would run between grip and body.
    /// </summary>
    public static readonly Sprite Gamepad = Sign("Gamepad", d => d
        .Clay(Box(88, 54, 24).At(0, 6).Join(Line(40, 2, 45, -24, 32, 26).Mirror(), 12), Palette.Violet, gloss: 0.4f)
        .Fill(Line(-38, 8, -16, 8, 9) + Line(-27, -3, -27, 19, 9), Colour.White)
        .Clay(Circle(7).At(20, 2), Palette.Coin, line: 3).Clay(Circle(7).At(36, 14), Palette.Pink, line: 3));

    /// <summary>
    /// The inner call runs first, so the smaller cream dog at (23, 24) is painted before the larger
    /// one and stands behind it.
    /// </summary>
    public static readonly Sprite Friends = Sign("Friends", d => Dog(Dog(d, 23, 24, 0.58f, Palette.Cream, Palette.Sofa), -10, -16, 0.78f, Palette.Fur, Palette.Ear));

    /// <summary>The pet's place on a map, without its face: stands on the tip below.</summary>
    public static readonly Sprite Pin = Sign("Pin", d => d
        .Clay(Circle(44).At(0, 13) + Polygon(4, (-20, -24), (20, -24), (0, -53)), Ivory)
        .Fill(Circle(36).At(0, 13), Palette.Blue));

    /// <summary>
    /// The hook is an arc from -60 to 200 degrees, open at the lower left. Its stem runs down to y
    /// 14, below the collar at 20, and the garment painted over it hides the end.
    /// </summary>
    public static readonly Sprite Hanger = Sign("Hanger", d => d
        .Clay(Arc(13, -60, 200, 9).At(0, 40) + Line(0, 30, 0, 14, 9), Steel)
        .Clay(Polygon(13, (-26, 20), (26, 20), (60, -8), (42, -24), (32, -16), (32, -56), (-32, -56), (-32, -16), (-42, -24), (-60, -8)), Palette.Blue)
        .Fill(Heart(26).At(0, -20), Colour.White));

    /// <summary>
    /// The letter has the same Turn(8) and At(-17, -20) as its cube. Change them together, or the
    /// letter slides off the face.
    /// </summary>
    public static readonly Sprite Block = Sign("Block", d => d
        .Clay(Box(64, 64, 12).Turn(8).At(-17, -20), Palette.Blue)
        .Fill(Letters.Word("A", 62).Turn(8).At(-17, -20), Colour.White)
        .Clay(Circle(23).At(35, -30), Palette.Pink, gloss: 0.6f)
        .Clay(Polygon(8, (-12, 16), (14, 56), (42, 18)), Palette.Coin));

    /// <summary>
    /// A football: a star in the middle, five patches at the rim and a seam to each.
    /// </summary>
    public static readonly Sprite Ball = Sign("Ball", d =>
    {
        // Also the mask for the patches, which reach y 70 while the ball ends at 54; without it
        // they would stick out over the edge. Around(5) repeats a patch every 72 degrees, and the
        // seams from 24 to 46 use the same five steps, so they end at the patches' inner edges.
        var ball = Circle(54);
        return d.Clay(ball, Ivory)
            .Fill(Star(5, 26, 20, 4) & ball, Line)
            .Fill(Polygon(2, (-15, 46), (15, 46), (22, 70), (-22, 70)).Around(5) & ball, Line)
            .Fill(Line(0, 24, 0, 46, 4).Around(5), Line);
    });

    /// <summary>
    /// Arms first, then the ivory paws over their ends, then the pads. The pads are turned 8 and -8
    /// degrees, so that the pair leans symmetrically.
    /// </summary>
    public static readonly Sprite Paws = Sign("Paws", d => d
        .Clay(Line(-36, -40, -24, 0, 34), Palette.Fur).Clay(Line(36, -40, 24, 0, 34), Palette.Fur)
        .Clay(Circle(27).At(-24, 6), Ivory).Clay(Circle(27).At(24, 6), Ivory)
        .Fill(PawPrint.Scale(0.38f).Turn(8).At(-27, 5) + PawPrint.Scale(0.38f).Turn(-8).At(27, 5), Palette.Pink)
        .Clay(Line(0, 43, 0, 54, 7) + Line(22, 42, 30, 52, 7).Mirror(), Palette.Coin, line: 4));

    /// <summary>
    /// The quill is painted last, over the roots of the tufts and of the fine lines. Those lines
    /// start at (-16, -14), (-4, 6) and (12, 24), on or near the quill's curve, and the roots in
    /// Plume follow it as well: bend one and the others have to follow.
    /// </summary>
    public static readonly Sprite Feather = Sign("Feather", d => d
        .Clay(Plume(), (Colour.White, Palette.Pink.Top), line: 4)
        .Fill(Curve(2.5f, (-16, -14), (-22, 0), (-21, 12)) + Curve(2.5f, (-4, 6), (-7, 20), (-2, 33))
            + Curve(2.5f, (-16, -14), (0, -16), (13, -12)) + Curve(2.5f, (-4, 6), (12, 4), (25, 8))
            + Curve(2.5f, (12, 24), (24, 22), (36, 27)), Palette.Pink.Bottom.WithAlpha(0.55f))
        .Clay(Line(-42, -54, -22, -24, 7, 6) + Curve(4.5f, (-22, -24), (-4, 6), (12, 24), (28, 37)), Ivory, line: 2.5f));

    /// <summary>Soft tufts on both sides of a bent quill, and a tip that curls over.</summary>
    static Shape Plume()
    {
        (float X, float Y, float Way, float Long)[] roots =
            [(-24, -27, 58, 15), (-17, -15, 58, 29), (-9, -2, 55, 36), (0, 11, 48, 37), (11, 23, 38, 33), (22, 33, 22, 25)];
        // The curling tip, in two tapering pieces. Both are 12 wide at (44, 39), where they meet,
        // so the edge has no step.
        var plume = Line(22, 33, 44, 39, 16, 12) + Line(44, 39, 54, 30, 12, 5);
        // Each root gets two tufts, turned 52 degrees to the right and 46 to the left of its own
        // way. A tuft widens from 10 to 15 over 60 percent of its length and then narrows to 5.
        // Its end is shifted by -side * 0.06, which is 3.1 for -52 and -2.8 for 46, so on both
        // sides the tips bend back towards the way of the quill.
        foreach (var (x, y, way, length) in roots)
            foreach (var side in (int[])[-52, 46])
                plume += Line(0, 0, length * 0.6f, 0, 10, 15).Turn(way + side).At(x, y)
                    + Line(length * 0.6f, 0, length, -side * 0.06f, 15, 5).Turn(way + side).At(x, y);
        // One sum of all pieces, so that the caller's Clay draws a single outline around the
        // feather and none between the tufts.
        return plume;
    }

    /// <summary>
    /// Painted from back to front: feet, backrest, seat, arms, cushion. The arms have to follow the
    /// seat, whose ends they cover.
    /// </summary>
    public static readonly Sprite Sofa = Sign("Sofa", d => d
        .Clay(Line(38, -40, 40, -50, 9).Mirror(), Timber)
        .Clay(Box(92, 62, 20).At(0, 14), Palette.Sofa)
        .Clay(Box(96, 34, 12).At(0, -22), Palette.Sofa)
        .Clay(Box(24, 50, 12).At(46, -16).Mirror(), Palette.Sofa)
        .Clay(Box(30, 30, 9).Turn(10).At(-18, 6), Palette.Coin, line: 4));

    /// <summary>
    /// Built upright and then turned as a whole. Every part has Turn(-45) as its last step, around
    /// the middle of the sheet, so they stay in line: the knob at (0, -64) lands near (-45, -45). A
    /// new part needs the same turn after its At.
    /// </summary>
    public static readonly Sprite Sword = Sign("Sword", d => d
        .Clay(Line(0, -24, 0, 62, 30, 8).Turn(-45), Steel)
        .Fill(Line(0, -10, 0, 52, 4).Turn(-45), Line.WithAlpha(0.25f))
        .Clay((Line(-27, -24, 27, -24, 16) + Line(0, -30, 0, -56, 14)).Turn(-45), Timber)
        .Clay(Circle(11).At(0, -64).Turn(-45), Palette.Coin));

    /// <summary>
    /// A wheel of fortune with a fixed pointer at the top.
    /// </summary>
    public static readonly Sprite Wheel = Sign("Wheel", d =>
    {
        (Colour Top, Colour Bottom)[] colours = [Palette.Pink, Palette.Coin, Palette.Go, Palette.Blue, Palette.Violet, Palette.Orange];
        // Nine units wider than the slices of radius 43, which leaves a wooden rim around them.
        d.Clay(Circle(52).At(0, -6), Timber);
        // Six slices of 60 degrees close the circle. The count, the angle and the list of colours
        // belong together: a seventh slice would need a seventh colour and a smaller angle.
        for (var i = 0; i < 6; i++)
            d.Fill(Slice(43, 60 * i, 60 * i + 60).At(0, -6), colours[i].Top);
        // The pointer is painted after the slices. Its tip is at y 32 and the slices reach up to
        // 37, so it dips 5 units into them.
        return d.Clay(Circle(11).At(0, -6), Ivory, line: 4).Clay(Polygon(4, (-13, 58), (13, 58), (0, 32)), Palette.Pink, line: 4);
    });

    /// <summary>
    /// Four loose coins of different sizes.
    /// </summary>
    public static readonly Sprite Coins = Sign("Coins", d =>
    {
        // The ring is sized from the coin: a radius of 25 gives one of radius 17 and width 3.
        // Scaling the numbers keeps small and large coins alike.
        foreach (var (x, y, size) in new[] { (-26f, 28f, 25f), (32f, 34f, 19f), (14f, -20f, 33f), (-38f, -36f, 17f) })
            d.Clay(Circle(size).At(x, y), Palette.Coin).Fill(Circle(size * 0.68f).Ring(size * 0.12f).At(x, y), Colour.Hex("E08F17"));
        return d;
    });

    /// <summary>A few, a heap, and a chest full.</summary>
    public static readonly Sprite[] CoinPiles =
    [
        Sign("CoinPile1", d => d.Stack(-18, -30, 2, 30).Stack(24, -36, 1, 30)),
        Sign("CoinPile2", d => d.Stack(-28, -30, 4, 27).Stack(26, -26, 5, 27).Stack(0, -44, 2, 27)),
        Sign("CoinPile3", d => d
            .Stack(-27, 0, 2, 22).Stack(27, 2, 2, 22).Stack(0, 0, 3, 24)
            .Clay(Box(108, 56, 12).At(0, -29), Timber)
            .Fill(Box(108, 9).At(0, -8) + Box(11, 54).At(37, -29).Mirror(), Palette.Coin)
            .Clay(Box(26, 27, 7).At(0, -18), Steel, line: 4).Fill(Circle(5).At(0, -16) + Line(0, -16, 0, -24, 5), Line)),
    ];

    /// <summary>
    /// Six gems in a heap, back to front.
    /// </summary>
    public static readonly Sprite GemPile = Sign("GemPile", d =>
    {
        // The list is in order of depth: the last gem, at scale 1.2, lies in front of all others.
        // Gem and highlight take the same Scale and At, with Scale first, so that the size does
        // not change the place.
        foreach (var (x, y, size, tone) in new[] { (-36f, 6f, 0.8f, Palette.Violet), (34f, 10f, 0.9f, Palette.Gem), (0f, 30f, 0.85f, Palette.Pink), (-30f, -28f, 1f, Palette.Gem), (32f, -30f, 1f, Palette.Violet), (0f, -16f, 1.2f, Palette.Gem) })
            d.Clay(Polygon(4, (-26, 6), (-14, 20), (14, 20), (26, 6), (0, -24)).Scale(size).At(x, y), tone, line: 4)
                .Fill(Polygon(1, (-12, 5), (-6, 14), (6, 14), (12, 5)).Scale(size).At(x, y), Colour.White.WithAlpha(0.45f));
        return d;
    });

    /// <summary>Coins lying on each other.</summary>
    static Drawing Stack(this Drawing d, float x, float y, int count, float radius)
    {
        // From the bottom up, so that each coin covers part of the face below it. One coin is two
        // ovals 9 units apart with a box between them as its edge, and the next starts 14 higher:
        // with y 0 and count 3 they start at 0, 14 and 28, and the top face is at 37. A count of 0
        // draws nothing.
        for (var i = 0; i < count; i++)
            d.Clay(Oval(radius, radius * 0.52f).At(x, y + i * 14) + Oval(radius, radius * 0.52f).At(x, y + i * 14 + 9) + Box(radius * 2, 9).At(x, y + i * 14 + 4.5f), Palette.Coin, line: 4)
                .Fill(Oval(radius * 0.66f, radius * 0.3f).Ring(3).At(x, y + i * 14 + 9), Colour.Hex("E08F17"));
        // Given back so that piles can be chained, as CoinPiles does. Its chest comes after the
        // piles and hides their feet.
        return d;
    }

    /// <summary>
    /// Both hands start in the middle and are one shape, the long one straight up and the short one
    /// to the lower right: four o'clock.
    /// </summary>
    public static readonly Sprite Clock = Sign("Clock", d => d
        .Clay(Circle(52), Palette.Orange)
        .Clay(Circle(38), Ivory, line: 3, rim: 0)
        .Fill(Line(0, 0, 0, 24, 8) + Line(0, 0, 16, -10, 8), Line));

    /// <summary>
    /// Join melts the thumb into the fist under one outline. The three short lines then part the
    /// fingers.
    /// </summary>
    public static readonly Sprite Thumb = Sign("Thumb", d => d
        .Clay(Box(26, 58, 8).At(-42, -20), Palette.Blue)
        .Clay(Box(70, 62, 17).At(14, -20).Join(Line(-6, 4, 6, 44, 25), 12), Ivory)
        .Fill(Line(26, -6, 42, -6, 4) + Line(26, -20, 43, -20, 4) + Line(26, -34, 42, -34, 4), Line.WithAlpha(0.65f)));

    // ---- shapes that several signs share

    static Drawing Bubble(this Drawing d, float x, float y, float radius) => d
        .Clay(Circle(radius).At(x, y), (Colour.White, Colour.Hex("C9EFFA")), line: 4)
        .Fill(Circle(radius * 0.22f).At(x - radius * 0.35f, y + radius * 0.35f), Colour.White);

    /// <summary>
    /// Shapes are built around (0, 0), then scaled, then moved. Scale does not reach the outline,
    /// so the mouth's is multiplied by size by hand. The mouth is a circle cut off above y -4. The
    /// tongue is clipped to a circle of radius 26, one less than the mouth's 27, so it stays inside
    /// the lips.
    /// </summary>
    static Drawing Face(Drawing d, float x, float y, float size) => d
        .Clay(Circle(54 * size).At(x, y), Palette.Coin, gloss: 0.4f)
        .Fill((Oval(6.5f, 10).At(19, 10).Mirror()).Scale(size).At(x, y), Line)
        .Clay((Circle(27) & Box(80, 40).At(0, -24)).At(0, -2).Scale(size).At(x, y), (Colour.Hex("A8443F"), Colour.Hex("A8443F")), line: 4 * size, rim: 0)
        .Fill((Oval(14, 8).At(0, -26) & Circle(26).At(0, -2)).Scale(size).At(x, y), Palette.Pink.Top)
        .Fill(Circle(7).At(37, -8).Mirror().Scale(size).At(x, y), Palette.Orange.Bottom.WithAlpha(0.4f), 4);

    static Drawing Dog(Drawing d, float x, float y, float size, Colour coat, Colour ear)
    {
        // Scale has to come before At. The other way round the place would shrink too: at size
        // 0.58, (23, 24) would become about (13, 14).
        Shape Set(Shape shape) => shape.Scale(size).At(x, y);
        // The lights in the eyes are set one by one instead of mirrored: the eyes are at 17 and
        // -17, the lights at 19 and -15, each 2 units to the right, as if lit from one side.
        return d
            .Clay(Set(Box(78, 66, 30)), coat)
            .Clay(Set(Line(38, 22, 46, -12, 20, 26).Mirror()), ear)
            .Fill(Set(Oval(21, 15).At(0, -18)), Colour.White)
            .Fill(Set(Oval(6.5f, 8.5f).At(17, 4).Mirror() + Oval(8, 6).At(0, -10)), Line)
            .Fill(Set(Circle(2.5f).At(19, 7) + Circle(2.5f).At(-15, 7)), Colour.White)
            .Fill(Set(Arc(6, 190, 350, 3.5f).At(6, -19).Mirror()), Line);
    }
}
