/*
 * Builds toys and small things for the rooms from clay pieces, as arrays that a caller can place
 * as a whole. Most stand on y = 0, but Star has its origin at the upper end of its string and
 * reaches downwards. Bear and Bunny share the body made by Plush and pass in only their ears,
 * which Plush melts into the head in the same fur. Plush animals and slippers point towards -z,
 * while the duck and the train lie along x.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Things
{
    /// <summary>A sitting animal of plush: ears make the difference.</summary>
    static Clay[] Plush(Crayon fur, Crayon light, params Clay[] ears) =>
    [
        Join(0.14f,
        [
            Egg(0.55f, 0.62f, 0.5f).At(0, 0.6f, 0),
            Ball(0.56f).At(0, 1.5f, 0),
            Limb(new(-0.3f, 0.3f, -0.1f), new(-0.52f, 0.22f, -0.62f), 0.23f).Twin(),
            Limb(new(-0.45f, 0.95f, 0), new(-0.72f, 0.6f, -0.3f), 0.18f).Twin(),
            .. ears,
        ]).In(fur).Net(0.1f),
        Egg(0.28f, 0.22f, 0.2f).At(0, 1.38f, -0.46f).In(light),
        Egg(0.36f, 0.4f, 0.2f).At(0, 0.62f, -0.36f).In(light),
        Ball(0.09f).At(0, 1.46f, -0.66f).In(Cocoa),
        Ball(0.08f).At(-0.22f, 1.62f, -0.48f).Twin().In(Cocoa),
    ];

    /// <summary>
    /// The ear has to overlap the head to melt into it: its middle is 0.62 from the head's, less
    /// than the two radii, 0.56 + 0.2. Twin adds the other ear.
    /// </summary>
    public static Clay[] Bear(Crayon fur) => Plush(fur, Cream, Ball(0.2f).At(-0.42f, 1.95f, 0).Twin());

    /// <summary>
    /// White fur gets a pink muzzle and belly, since white ones would not stand out; other furs get
    /// white. The ears start inside the head, 0.45 from its middle, and so grow out of it without a
    /// seam.
    /// </summary>
    public static Clay[] Bunny(Crayon fur) => Plush(fur, fur == White ? Pink : White, Limb(new(-0.2f, 1.9f, 0), new(-0.32f, 2.75f, 0), 0.15f, 0.17f).Twin());

    /// <summary>Hangs from a string.</summary>
    public static Clay[] Star(Crayon colour, float size = 0.42f) =>
    [
        Limb(default, new(0, -0.4f, 0), 0.035f).In(Cocoa),
        Slab(Shape.Star(5, size, size * 0.55f, size * 0.14f), size * 0.5f).At(0, -0.4f - size * 0.8f, 0).In(colour)
            .Net(size * 0.2f),
    ];

    /// <summary>
    /// The shade reaches from 1.3 to 2.5, so the stalk's end at 1.4 is hidden in it. The white ring
    /// trims the shade's lower edge and has to move with it.
    /// </summary>
    public static Clay[] TableLamp(Crayon shade) =>
    [
        Join(0.15f,
            Drum(0.5f, 0.25f, round: 0.1f).At(0, 0.12f, 0),
            Ball(0.36f).At(0, 0.55f, 0),
            Limb(new(0, 0.8f, 0), new(0, 1.4f, 0), 0.1f)).In(White).Net(0.1f),
        Drum(0.95f, 1.2f, 0.6f, 0.14f).At(0, 1.9f, 0).In(shade),
        Ring(0.94f, 0.07f).At(0, 1.36f, 0).In(White).Net(0.09f),
    ];

    /// <summary>
    /// The block cuts the upper off flat at y = 0.1, which lies within the sole, so no gap shows.
    /// Its cut acts only inside this Join and leaves the sole whole.
    /// </summary>
    public static Clay[] Slippers(Crayon colour) =>
    [
        .. new[] { -0.55f, 0.55f }
            .SelectMany(x => new[]
            {
                Egg(0.42f, 0.13f, 0.75f).At(x, 0.13f, 0).In(Cream),
                Join(0.03f,
                    Egg(0.44f, 0.4f, 0.5f).At(x, 0.18f, -0.3f),
                    Block(2, 1, 3).At(x, -0.4f, 0).Cut()).In(colour).Net(0.09f),
                Ball(0.15f).At(x, 0.6f, -0.45f).In(White),
            }),
    ];

    /// <summary>
    /// The duck looks along +x, and its eye and wing are only on the -z side. The eye's middle lies
    /// 0.5 from the head's, just on its surface, so it must move if the head changes.
    /// </summary>
    public static Clay[] Duck() =>
    [
        Join(0.25f,
            Egg(0.85f, 0.6f, 0.62f).At(0, 0.58f, 0),
            Limb(new(-0.6f, 0.7f, 0), new(-1.05f, 1.1f, 0), 0.25f, 0.1f),
            Ball(0.5f).At(0.55f, 1.4f, 0)).In(Yellow).Net(0.11f),
        Egg(0.32f, 0.13f, 0.24f).At(1.08f, 1.32f, 0).In(Orange),
        Ball(0.08f).At(0.75f, 1.56f, -0.43f).In(Cocoa),
        Egg(0.42f, 0.26f, 0.16f).At(-0.15f, 0.68f, -0.58f).In(Orange),
    ];

    /// <summary>An engine with a chimney, and a wagon full of balls.</summary>
    public static Clay[] Train() =>
    [
        Block(2, 0.8f, 1.2f, 0.2f).At(0, 0.85f, 0).In(Red),
        Limb(new(-0.9f, 1.2f, 0), new(0.2f, 1.2f, 0), 0.5f).In(Red),
        Block(0.9f, 1.4f, 1.1f, 0.16f).At(0.65f, 1.5f, 0).In(Blue),
        Block(1.2f, 0.22f, 1.4f, 0.1f).At(0.65f, 2.25f, 0).In(Yellow),
        Drum(0.18f, 0.7f, 0.28f, 0.08f).At(-0.75f, 1.95f, 0).In(Yellow),
        Ball(0.14f).At(-1.42f, 1.2f, 0).In(Yellow),
        Block(1.9f, 0.9f, 1.2f, 0.2f).At(2.5f, 0.95f, 0).In(Leaf),
        .. new[] { (2, Coral), (2.55f, Sky), (3, Yellow) }.Select(b => Ball(0.42f).At(b.Item1, 1.5f, 0).In(b.Item2)),
        .. new[] { -0.65f, 0.6f, 2, 3 }
            .Select(x => Drum(0.4f, 1.5f, round: 0.12f).Turn(90, 0, 0).At(x, 0.4f, 0).In(Cocoa)),
        Limb(new(1, 0.7f, 0), new(1.6f, 0.7f, 0), 0.1f).In(Cocoa),
    ];

    /// <summary>Three wooden cubes, one on the others.</summary>
    public static Clay[] Blocks() =>
    [
        Block(1.3f, 1.3f, 1.3f, 0.2f).Turn(0, 12, 0).At(-0.8f, 0.65f, 0).In(Red),
        Slab(Shape.Star(5, 0.4f, 0.22f, 0.05f), 0.2f).At(-0.8f, 0.65f, -0.66f).Turn(0, 0, 0).In(White),
        Block(1.3f, 1.3f, 1.3f, 0.2f).Turn(0, -16, 0).At(0.8f, 0.65f, 0.2f).In(Blue),
        Block(1.3f, 1.3f, 1.3f, 0.2f).Turn(0, 24, 0).At(0.05f, 1.95f, 0.1f).In(Yellow),
    ];
}
