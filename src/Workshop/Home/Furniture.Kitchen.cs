/*
 * Builds the common kitchen furniture and the round seats. The furniture methods return painted
 * parts already standing at their places in the room. The seats go further and return a mesh:
 * HighSeat and Stool both call Seat, which hands Part one recipe for each style of model.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>The height at which the dishes stand, on every table.</summary>
    public const float TableTop = 4.3f;

    /// <summary>
    /// Everything is centred on x -0.48, z -1.2. The cloth's top is at 4.27 + 0.05 = 4.32, just
    /// about TableTop, so moving one means moving the other. The nine hem balls run from x -2.88 to
    /// 1.92 in steps of 0.6, centred on the same x.
    /// </summary>
    static Clay[] Table() =>
    [
        Block(7.8f, 0.5f, 4.7f, 0.24f).At(-0.48f, 4.03f, -1.2f).Paint(1),
        Block(7.2f, 0.5f, 4.1f, 0.1f).At(-0.48f, 3.65f, -1.2f).Paint(2),
        Block(5.4f, 0.1f, 4.86f, 0.05f).At(-0.48f, 4.27f, -1.2f),
        Block(5.4f, 1.2f, 0.1f, 0.05f).At(-0.48f, 3.74f, -3.6f),
        .. Enumerable.Range(0, 9)
            .Select(i => Ball(0.31f).Stretch(1, 1, 0.25f).At(-2.88f + i * 0.6f, 3.16f, -3.6f).Paint(3)),
        .. new[] { -3.9f, 2.94f }.SelectMany(x => new[] { -3f, 0.6f }.Select(z =>
            Limb(new(x, 3.5f, z), new(x, Ground + 0.2f, z), 0.32f, 0.24f).Paint(2))),
    ];

    /// <summary>
    /// This is the length of the column, which starts 0.3 below the seat's origin and so ends 3.0
    /// below it.
    /// </summary>
    public const float HighSeatHeight = 2.7f;

    /// <summary>
    /// The colour given here shows on the default model only; the fruit and sea recipes bring their
    /// own.
    /// </summary>
    public static Mesh HighSeat(string model) => Seat(model, HighSeatHeight, Crayon.Coral);

    /// <summary>Stands before the mirror.</summary>
    public static Mesh Stool(string model) => Seat(model, Dog.StoolHeight, Crayon.Yellow);

    /// <summary>A round cushion on a column, its top at the origin, so that it can sink into the floor.</summary>
    static Mesh Seat(string model, float height, Crayon colour)
    {
        // A drum is placed by its middle, hence the half height: for 2.7 the column runs from -0.3
        // to -3.0. Its top is hidden inside the cushion, which reaches down to -0.42.
        Clay Column(Crayon crayon) => Drum(0.55f, height, 0.4f, 0.1f).At(0, -0.3f - height / 2, 0).Fixed(crayon);
        // The recipes are functions, so a model's clay is not shaped until its recipe is called.
        return Part("Seat", model, new(
            Default: () =>
            [
                Drum(1.25f, 0.5f, round: 0.22f).At(0, -0.17f, 0).Fixed(colour),
                Ring(1.22f, 0.09f).At(0, -0.17f, 0).Fixed(Crayon.Cream).Net(0.1f),
                Column(Crayon.Wood),
            ],
            Fruit: () => [.. Citrus(1.3f, 0.42f, Crayon.Orange).Tilt(90, 0, 0).At(0, -0.19f, 0), Column(Crayon.DarkLeaf)],
            Sea: () =>
            [
                .. Lifebuoy(1.3f).Tilt(90, 0, 0).At(0, -0.27f, 0),
                Drum(0.9f, 0.4f).At(0, -0.17f, 0).Fixed(Crayon.Teal),
                Column(Crayon.Wood),
            ]));
    }

    /// <summary>
    /// The doors span heights 0.7 to 6.4 and 6.55 to 9.55, which leaves a gap of 0.15 between them.
    /// Their fronts are at z -2.35, and the magnets must lie before that to be seen.
    /// </summary>
    static Clay[] Fridge()
    {
        Clay[] fridge =
        [
            Block(5, 9.4f, 3.9f, 0.7f).At(0, 5.2f, 0),
            Block(4.7f, 5.7f, 0.7f, 0.32f).At(0, 3.55f, -2),
            Block(4.7f, 3, 0.7f, 0.32f).At(0, 8.05f, -2),
            Limb(new(1.75f, 3.6f, -2.6f), new(1.75f, 5.4f, -2.6f), 0.17f).Paint(1),
            Limb(new(1.75f, 7.2f, -2.6f), new(1.75f, 8.4f, -2.6f), 0.17f).Paint(1),
            Block(1.5f, 0.45f, 0.12f, 0.05f).At(-1.2f, 8.9f, -2.36f).Paint(1),
            Ball(0.4f).At(-1.7f, 0.35f, -1.2f).Twin().Paint(3),
            Ball(0.4f).At(-1.7f, 0.35f, 1.2f).Twin().Paint(3),
            // magnets, and a drawing that they hold
            Block(1.3f, 1.6f, 0.06f, 0.03f).Turn(0, 0, 6).At(-0.9f, 4.9f, -2.37f).Fixed(Crayon.White),
            Things.Heart(0.7f).Turn(0, 0, 6).At(-0.9f, 4.8f, -2.42f).Fixed(Crayon.Coral),
            Ball(0.13f).At(-0.95f, 5.6f, -2.42f).Fixed(Crayon.Yellow),
            Slab(Shape.Star(5, 0.3f, 0.16f, 0.05f), 0.14f).At(0.55f, 7.9f, -2.4f).Fixed(Crayon.Yellow).Net(0.035f),
            Ball(0.18f).Stretch(1, 1, 0.6f).At(-0.2f, 7.4f, -2.38f).Fixed(Crayon.Leaf),
        ];
        return fridge.Turn(-14).At(-6.1f, Ground, 5.8f);
    }

    /// <summary>
    /// The middle is 0.5 narrower on each side and its top 0.04 higher than the border's; at equal
    /// heights the two surfaces would flicker.
    /// </summary>
    static Clay[] KitchenCarpet() =>
    [
        Block(13.5f, 0.16f, 8.6f, 0.08f).At(-0.3f, Ground + 0.05f, 1).Paint(1),
        Block(12.5f, 0.2f, 7.6f, 0.1f).At(-0.3f, Ground + 0.07f, 1),
    ];

    /// <summary>At both sides of the window over the sink, below their rod.</summary>
    static Clay[] KitchenCurtains() =>
    [
        Limb(new(-5.4f, 0, 0), new(5.4f, 0, 0), 0.17f).At(0, 14.9f, 9.2f).Paint(2),
        Ball(0.32f).At(-5.5f, 14.9f, 9.2f).Twin().Paint(2).Closer(2.2f),
        .. Drape(2.4f, 7.3f).At(-3.9f, 14.9f, 9.2f).Select(fold => fold.Twin()),
        .. Folds(8.4f, 1.8f, 10).At(0, 15, 9).Select(fold => fold.Paint(1).Closer(2.2f)),
    ];
}
