/*
 * Makes butterfly wings in eight styles, a body to go with them, and two flower wreaths with their
 * ribbon. Wing outlines and markings share one set of coordinates, with the middle of the body at
 * zero; Pair sends them through Wing twice, which cuts the markings to the wing and sets the
 * pivot. Ring works out the seats of the blossoms, and Wreath draws from those same seats, so the
 * published positions match the picture. Tones, shapes and seats are read while the static fields
 * are being set and must stay above their users.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The two right wings of a butterfly, seen from above. Their pivots lie on the middle of its body.</summary>
public sealed record Wings(Sprite Big, Sprite Small);

/// <summary>
/// Butterflies, 190 units from tip to tip, and the wreaths that draw them. The flowers are pale, so that wings
/// stand out.
/// </summary>
public static class ButterflyPictures
{
    const float Outline = 4.5f;

    static readonly Colour White = Colour.White;
    static readonly Tone Lemon = (Colour.Hex("FFE766"), Colour.Hex("FDB827"));
    static readonly Tone Rose = (Colour.Hex("FF8FB4"), Colour.Hex("EE4F88"));
    static readonly Tone Sky = (Colour.Hex("6FCBFF"), Colour.Hex("2C86E4"));
    static readonly Tone Teal = (Colour.Hex("62E6CF"), Colour.Hex("1BAFA6"));
    static readonly Tone Plum = (Colour.Hex("C391FF"), Colour.Hex("8549DC"));
    static readonly Tone Fur = (Colour.Hex("A9744E"), Colour.Hex("7A4B30"));
    static readonly Tone Leaf = (Colour.Hex("C2E8A6"), Colour.Hex("94CF85"));
    static readonly Colour PaleLine = Colour.Hex("A08A6E");

    /// <summary>
    /// Right upper wings, with the body's middle at (0, 0). Wing shows x from -6 to 98 and y from
    /// -20 to 84, so a new outline must fit in there together with its line.
    /// </summary>
    static readonly Shape round = Blob((3, 2), (16, 40), (48, 68), (80, 66), (88, 36), (66, 6), (32, -6));
    static readonly Shape pointed = Blob((3, 2), (20, 40), (56, 66), (88, 72), (86, 42), (68, 6), (32, -6));
    static readonly Shape scalloped = Blob((3, 2), (18, 38), (50, 60), (72, 36), (56, 4), (28, -5))
        + Circle(20).At(58, 54) + Circle(19).At(70, 34) + Circle(17).At(60, 12);

    /// <summary>
    /// Right lower wings in the same coordinates; for these Wing shows y from -84 to 20.
    /// </summary>
    static readonly Shape drop = Blob((3, 0), (34, 4), (62, -14), (64, -44), (40, -58), (14, -36));
    static readonly Shape tailed = Blob((3, 0), (34, 4), (60, -14), (56, -40), (34, -48), (12, -30))
        .Join(Line(42, -40, 54, -64, 12, 15), 10);

    /// <summary>
    /// Each set of markings serves both wings: the parts above zero fall on the upper wing and
    /// those below on the lower, and Wing cuts away the rest.
    /// </summary>
    static readonly Shape eye = Circle(15).At(56, 38) + Circle(11).At(39, -28);
    static readonly Shape dots = Circle(9).At(66, 48) + Circle(7).At(60, 22) + Circle(6).At(40, 38)
        + Circle(8).At(45, -32) + Circle(5).At(30, -16);
    /// <summary>
    /// One ring round the middle of the body, so the stripe seems to run on from the upper wing to
    /// the lower.
    /// </summary>
    static readonly Shape band = Circle(56).Ring(13);
    static readonly Shape rays = Line(22, 18, 64, 52, 4, 16) + Line(26, 10, 64, 24, 4, 13) + Line(18, -14, 44, -34, 4, 15);

    public static readonly Wings[] Styles =
    [
        Pair("Orange", pointed, drop, Palette.Orange, Palette.Orange, dots, White),
        Pair("Sky", round, tailed, Sky, Sky, eye, White),
        Pair("Rose", scalloped, drop, Rose, Lemon, dots, White),
        Pair("Lemon", pointed, tailed, Lemon, Lemon, rays, Palette.Orange.Bottom),
        Pair("Plum", round, drop, Plum, Rose, eye, Lemon.Top),
        Pair("Teal", scalloped, tailed, Teal, Sky, rays, White),
        Pair("Red", round, drop, Palette.Alarm, Palette.Alarm, band, Palette.Cream),
        Pair("Violet", pointed, tailed, Plum, Teal, band, Teal.Top),
    ];

    /// <summary>
    /// The feelers are drawn first. They start at height 40 and the head reaches up to 45, so it
    /// covers their roots.
    /// </summary>
    public static readonly Sprite Body = Drawing.Sprite("ButterflyBody", 76, 156, d => d
        .Fill((Curve(4, (5, 40), (11, 58), (23, 67)) + Circle(5.5f).At(25, 68)).Mirror(), Palette.Outline)
        .Plump()
        .Clay(Line(0, 12, 0, -40, 22, 12), Fur, line: 4)
        .Clay(Circle(17).At(0, 28), (Colour.Hex("FFE9C7"), Colour.Hex("F6C48C")), line: 4)
        .Fill(Circle(3.2f).At(7, 31).Mirror() + Arc(7, 215, 325, 2.4f).At(0, 26), Palette.Dark), fineness: 1.5f);

    /// <summary>Where the blossoms of the two wreaths are, from their middles.</summary>
    public static readonly Vector2[] RoseSeats = Ring(4, 175, 45);
    /// <summary>
    /// Starts at (235, 0) and goes on in steps of 60 degrees. The roses start at 45 degrees
    /// instead, near (124, 124).
    /// </summary>
    public static readonly Vector2[] DaisySeats = Ring(6, 235, 0);

    /// <summary>
    /// Five circles reach 61 from the middle of a blossom, within the 75 that Wreath leaves beyond
    /// the seats.
    /// </summary>
    public static readonly Sprite Roses = Wreath("Roses", RoseSeats,
        Circle(27).At(0, 34).Around(5), (Colour.Hex("FFEAF0"), Colour.Hex("FFC4D6")));

    /// <summary>
    /// Nine petals, 40 degrees apart, widen from 18 to 27 outwards and reach about 61.
    /// </summary>
    public static readonly Sprite Daisies = Wreath("Daisies", DaisySeats,
        Line(0, 16, 0, 48, 18, 27).Around(9), (White, Colour.Hex("F3EEE2")));

    /// <summary>What a wreath hangs on; it is stretched to any length.</summary>
    public static readonly Sprite Ribbon = Drawing.Sprite("WreathRibbon", 20, 40, d => d
        .Clay(Box(9, 200), Colour.Hex("FFD9E3"), line: 3, rim: 0, lineColour: PaleLine), fineness: 1, border: new(0, 8, 0, 8));

    /// <summary>
    /// Spaces the points evenly on a circle, beginning at the angle first, in degrees. A count of
    /// zero gives an empty array, which Wreath can't take.
    /// </summary>
    static Vector2[] Ring(int count, float radius, float first) =>
    [
        .. from i in Enumerable.Range(0, count)
           let angle = float.DegreesToRadians(first + i * 360f / count)
           select radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)),
    ];

    /// <summary>
    /// The heights 32 and -32 centre each wing in its own square picture; markings and their colour
    /// are common to both.
    /// </summary>
    static Wings Pair(string name, Shape big, Shape small, Tone upper, Tone lower, Shape marks, Colour mark) => new(
        Wing(name + "Big", big, upper, marks, mark, middleY: 32),
        Wing(name + "Small", small, lower, marks, mark, middleY: -32));

    /// <summary>
    /// The pivot undoes the shift made by Placed, so it lands on the body's middle. For an upper
    /// wing that is (6, 20) of 104, about (0.06, 0.19); for a lower one (6, 84), about (0.06,
    /// 0.81).
    /// </summary>
    static Sprite Wing(string name, Shape wing, Tone tone, Shape marks, Colour mark, float middleY) =>
        Drawing.Sprite("Wing" + name, 104, 104, d =>
        {
            // The 46 and middleY here must match those in the pivot, or the wings come away from
            // the body.
            Shape Placed(Shape shape) => shape.At(-46, -middleY);
            // Glow and markings are cut in body coordinates and moved afterwards. Shrinking the
            // wing by 3 keeps the markings clear of its edge.
            return d.Plump()
                .Clay(Placed(wing), tone, Outline, gloss: 0.25f)
                .Fill(Placed(Circle(22) & wing), White.WithAlpha(0.35f), 10)
                .Fill(Placed(marks & wing.Grow(-3)), mark.WithAlpha(0.92f));
        }, fineness: 1.5f, pivot: new Vector2(52 - 46, 52 - middleY) / 104);

    static Sprite Wreath(string name, Vector2[] seats, Shape blossom, Tone petals)
    {
        // Takes the first seat's distance for the whole wreath, so the seats must lie on one
        // circle and there must be at least one.
        var radius = seats[0].Length();
        return Drawing.Sprite("Wreath" + name, 2 * radius + 150, 2 * radius + 150, d =>
        {
            var leaf = Blob((0, 0), (16, 14), (50, 6), (24, -12));
            d.Clay(Circle(radius).Ring(10), Leaf, line: 3, lineColour: PaleLine).Plump();
            // Gives four pairs of leaves for each seat: 4 seats make steps of 22.5 degrees and 16
            // pairs, 6 seats make steps of 15 and 24 pairs. Floats hold both steps exactly, so the
            // loop ends before a pair is drawn twice at 360.
            for (var angle = 0f; angle < 360; angle += 90f / seats.Length)
                d.Clay(leaf.Turn(48).At(radius, 0).Turn(angle), Leaf, line: 3, lineColour: PaleLine)
                    .Clay(leaf.Turn(135).At(radius, 22).Turn(angle), Leaf, line: 3, lineColour: PaleLine);
            // Blossoms come after the leaves and cover them. The seat's x serves as an angle in
            // degrees, which turns the blossoms differently yet the same way each time.
            foreach (var seat in seats)
                d.Clay(blossom.Turn(seat.X).At(seat.X, seat.Y), petals, line: 3, lineColour: PaleLine)
                    .Clay(Circle(17).At(seat.X, seat.Y), (Colour.Hex("FFEDA0"), Colour.Hex("FFD262")), line: 3,
                        lineColour: PaleLine);
            return d;
        }, fineness: 1);
    }
}
