using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>The little world on which the dog warms up. It turns about z and is seen from -z; take the crayons' materials.</summary>
public static class Planet
{
    public const float Radius = 3;

    /// <summary>Degrees round the rim and from it towards the viewer, and the size.</summary>
    static readonly (float Round, float Front, float Size)[] lands =
    [
        (10, 8, 1.1f), (30, 22, 0.9f), (48, 6, 0.8f), (22, 44, 0.6f),
        (120, 12, 1.2f), (142, 30, 0.9f), (104, 36, 0.7f), (150, 58, 0.7f), (158, 4, 0.7f),
        (226, 10, 1), (250, 24, 1.05f), (274, 6, 0.85f), (268, 50, 0.6f),
        (322, 30, 0.5f), (196, 34, 0.35f), (72, 54, 0.35f), (330, 68, 0.3f),
    ];

    public static Mesh Mesh() => new Sculpture("Planet",
    [
        Ball(Radius).In(Blue).Net(0.12f),
        Lands(0.14f, 0.05f).In(Cream),
        Lands(0, 0.13f).In(Leaf),
        .. new[] { (18, 24), (34, 14), (116, 24), (138, 34), (150, 58), (232, 18), (268, 46), (322, 30) }
            .SelectMany(place => Stand(Tree(), place.Item1, place.Item2)),
        .. Stand(Cottage(Coral), 252, 24),
        .. Stand(Cottage(Violet), 132, 15),
        .. Stand(Cottage(Red), 26, 40),
        .. new[] { (80, 20), (190, 16), (304, 16), (350, 48), (205, 60) }.SelectMany(place => Stand(Cloud(), place.Item1, place.Item2)),
    ]) { Detail = 6 }.Mesh();

    /// <summary>Clumps of balls, shaved to a shell a little above the sea.</summary>
    static Clay Lands(float wider, float height)
    {
        var clumps = Join(0.3f, [.. lands.Select(land => Stand([Ball(land.Size + wider)], land.Round, land.Front)[0])]);
        return Join(0.06f, clumps, Join(0, Ball(6), Ball(Radius + height).Cut()).Cut()).Net(0.07f);
    }

    static Clay[] Stand(Clay[] thing, float round, float front) =>
        Array.ConvertAll(thing, piece => piece.At(0, Radius, 0).Turn(-front, 0, 0).Turn(0, 0, round));

    static Clay[] Tree() =>
    [
        Limb(new(0, 0, 0), new(0, 0.4f, 0), 0.08f).In(DarkWood),
        Join(0.08f, Ball(0.26f).At(0, 0.58f, 0), Ball(0.18f).At(0.18f, 0.46f, 0), Ball(0.18f).At(-0.18f, 0.46f, 0)).In(DarkLeaf),
    ];

    static Clay[] Cottage(Crayon roof) =>
    [
        Block(0.5f, 0.5f, 0.5f, 0.06f).At(0, 0.25f, 0).In(White),
        Drum(0.42f, 0.34f, 0.06f, 0.05f).At(0, 0.64f, 0).In(roof),
    ];

    static Clay[] Cloud() =>
    [
        Join(0.08f, Ball(0.26f).At(0, 0.3f, 0), Ball(0.19f).At(0.3f, 0.22f, 0), Ball(0.17f).At(-0.3f, 0.22f, 0)).In(White),
    ];
}
