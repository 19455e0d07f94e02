/*
 * Builds three cottages out of clay pieces: gabled, round and long. They stand on y = 0 with their
 * front towards negative z, and share door, window and garden; two have a chimney. These parts are
 * modelled around their own origin and moved onto the front wall by the house. Own(n) picks from
 * the house's colours in the order wall, roof, door, trim, while In gives a colour that is the
 * same for every house.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>Three ways to build a neighbour's house, about 2.3 wide. Their own colours are wall, roof, door and trim.</summary>
static class Cottages
{
    /// <summary>
    /// The walls are 1.4 deep, hence -0.7 for door and windows. The roof boards are made for the
    /// right side and mirrored, and get 0.03 shorter from one to the next on the way down.
    /// </summary>
    public static Clay[] Gabled() =>
    [
        Slab(Shape.Polygon(0.06f, (-0.85f, 0), (0.85f, 0), (0.85f, 1), (0, 1.7f), (-0.85f, 1)), 1.4f, 0.08f).Net(0.04f).Own(0),
        .. Enumerable.Range(0, 3).Select(i => Block(0.56f, 0.17f, 1.72f - i * 0.03f, 0.08f)
            .Turn(0, 0, -33).At(0.19f + i * 0.33f, 1.66f - i * 0.28f, 0).Twin().Own(1)),
        Limb(new(0, 1.83f, -0.8f), new(0, 1.83f, 0.8f), 0.11f).Own(1),
        .. Chimney().At(0.55f, 1.45f, 0.3f),
        .. Door().At(0, 0, -0.7f),
        .. Window(0.17f).At(0, 1.24f, -0.7f),
        .. Window(0.15f).At(-0.58f, 0.62f, -0.7f),
        .. Window(0.15f).At(0.58f, 0.62f, -0.7f),
        .. Garden(),
    ];

    /// <summary>
    /// Each tier of the roof starts wider than the one below it ends (0.75 over 0.66), which makes
    /// the eaves. The side windows are moved first and turned afterwards, so they travel around the
    /// wall.
    /// </summary>
    public static Clay[] Round() =>
    [
        Drum(0.8f, 1.2f, round: 0.08f).At(0, 0.6f, 0).Own(0),
        .. Enumerable.Range(0, 3).Select(i =>
            Drum(1.05f - i * 0.3f, 0.42f, topRadius: 0.66f - i * 0.28f, round: 0.07f).At(0, 1.38f + i * 0.32f, 0).Own(1)),
        Ball(0.15f).At(0, 2.3f, 0).Own(3),
        .. Door().At(0, 0, -0.77f),
        .. Window(0.17f).At(0, 0.62f, -0.79f).Turn(48),
        .. Window(0.17f).At(0, 0.62f, -0.79f).Turn(-48),
        .. Garden(),
    ];

    /// <summary>
    /// The roof's triangle is turned by 90 degrees to run along the house, and juts out 0.13 at
    /// both ends. The logs lie on its front slope only.
    /// </summary>
    public static Clay[] Long() =>
    [
        Block(2, 1.15f, 1.3f, 0.08f).At(0, 0.57f, 0).Own(0),
        Slab(Shape.Polygon(0.1f, (-0.76f, 0), (0.76f, 0), (0, 0.78f)), 2.26f, 0.08f).Net(0.04f).Turn(0, 90, 0).At(0, 1.1f, 0).Own(1),
        .. Enumerable.Range(0, 3).Select(i =>
            Limb(new(-1.08f, 1.2f + i * 0.24f, -0.68f + i * 0.24f), new(1.08f, 1.2f + i * 0.24f, -0.68f + i * 0.24f), 0.09f).Own(1)),
        .. Chimney().At(-0.6f, 1.55f, 0.1f),
        .. Door().At(0, 0, -0.65f),
        .. Window(0.2f).At(-0.65f, 0.6f, -0.65f),
        .. Window(0.2f).At(0.65f, 0.6f, -0.65f),
        .. Garden(),
    ];

    /// <summary>
    /// The leaf is thicker than its frame, 0.18 to 0.12, and so stands out 0.03 before it.
    /// </summary>
    static Clay[] Door()
    {
        var arch = Shape.Box(0.46f, 0.5f, 0.03f).At(0, 0.27f) + Shape.Circle(0.23f).At(0, 0.54f);
        return
        [
            Slab(arch.Grow(0.07f), 0.12f, 0.04f).Net(0.025f).Own(3),
            Slab(arch, 0.18f, 0.04f).Net(0.025f).Own(2),
            Ball(0.045f).At(0.12f, 0.36f, -0.11f).In(Brass),
            Block(0.7f, 0.1f, 0.36f, 0.04f).At(0, 0.04f, -0.14f).In(Cream),
        ];
    }

    static Clay[] Window(float radius) =>
    [
        Drum(radius, 0.08f).Turn(90, 0, 0).In(Sky),
        Ring(radius, 0.045f).Turn(90, 0, 0).At(0, 0, -0.03f).Own(3),
        Limb(new(-radius, 0, -0.04f), new(radius, 0, -0.04f), 0.022f).Own(3),
        Limb(new(0, -radius, -0.04f), new(0, radius, -0.04f), 0.022f).Own(3),
    ];

    /// <summary>
    /// Its foot is 0.05 below its origin, to sink into a sloping roof.
    /// </summary>
    static Clay[] Chimney() =>
    [
        Block(0.26f, 0.6f, 0.26f, 0.05f).At(0, 0.25f, 0).In(Brick),
        Block(0.34f, 0.11f, 0.34f, 0.04f).At(0, 0.56f, 0).In(Cream),
    ];

    /// <summary>
    /// The flowers sit on the surface of the bushes, so they have to move along with them. Twin
    /// repeats it all on the other side of the door.
    /// </summary>
    static Clay[] Garden() =>
    [
        Join(0.06f, Ball(0.22f).At(0.95f, 0.15f, -0.72f), Ball(0.16f).At(0.7f, 0.1f, -0.86f)).Twin().In(DarkLeaf),
        Ball(0.055f).At(0.92f, 0.3f, -0.88f).Twin().In(Pink),
        Ball(0.05f).At(0.68f, 0.2f, -0.98f).Twin().In(Yellow),
    ];
}
