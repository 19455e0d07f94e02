using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>The fruit game's garden: photographs of the same clay as the yard, in its light.</summary>
public static class Orchard
{
    /// <summary>The nearest trees are shown this much larger than they are.</summary>
    const float Enlarged = 2.5f;

    const float TreeHeight = 7.2f;

    /// <summary>What a tile of the field shows: nothing, for the lawn of the garden lies behind it.</summary>
    public static readonly Sprite Turf = Drawing.Sprite("OrchardTurf", 8, 8, clear => clear);

    /// <summary>How far below its pivot a tree stands on the ground.</summary>
    public const float TreeFoot = 1;

    /// <summary>Each has its pivot in its crown. They are in blossom: nothing on them looks like a thing to tap.</summary>
    public static readonly Sprite[] Trees = [.. Enumerable.Range(0, 4).Select(TreePicture)];

    public static IEnumerable<Sprite> All => [Turf, .. Trees];

    static Sprite TreePicture(int number)
    {
        var shot = Shots.Garden with { Pitch = 16, Scale = 17, Aim = new(0, TreeHeight - 1, 0), Pivot = new(0.5f, 0.51f), Fineness = Enlarged };
        return Photographer.Sprite($"OrchardTree{number}", () => Model($"Tree{number}", BlossomTree(number)), 210, 256, shot);
    }

    /// <summary>They grow on the journeys' islands too.</summary>
    internal static Clay[] BlossomTree(int number) => number switch
    {
        0 => BlossomTree(1, 4.6f, White),
        1 => BlossomTree(2, 4.3f, Pink),
        2 => BlossomTree(5, 4.8f, Pink),
        _ => BlossomTree(7, 4.4f, White),
    };

    internal static Clay[] BlossomTree(int seed, float crown, Crayon petals)
    {
        const float height = TreeHeight;
        var leaves = Crown(seed, crown).At(0, height, 0);
        return
        [
            Trunk(height, crown * 1.2f),
            leaves.Material(1),
            .. Enumerable.Range(0, 9).SelectMany(i =>
            {
                var round = MathF.Sqrt((i + 0.5f) / 9) * crown * 1.15f;
                var turn = i * 2.4f + seed;
                var near = new Vector3(MathF.Cos(turn) * round, MathF.Sin(turn) * round * 0.9f, -crown * 1.2f);
                var place = leaves.Nearest(Vector3.Transform(near, Turn.Euler(30, 0, 0)) + new Vector3(0, height, 0));
                return Blossom(petals, 0.42f + Vary(seed, i) * 0.14f).At(place.X, place.Y + 0.1f, place.Z - 0.15f);
            }),
        ];
    }

    internal static Clay[] Blossom(Crayon petals, float size) =>
    [
        Join(0.03f, [.. Enumerable.Range(0, 5).Select(i => Egg(0.42f, 0.5f, 0.25f).At(0, 0.58f, 0).Turn(0, 0, i * 72))])
            .Turn(30, 0, 0).Net(0.14f).Scale(size).In(petals),
        Ball(0.3f).At(0, 0.12f, -0.2f).Net(0.14f).Scale(size).In(Yellow),
    ];

    static SceneNode Model(string name, Clay[] things) =>
        new Prop(new Sculpture("Orchard" + name, things).Mesh(), Crayons.Materials).Node();
}
