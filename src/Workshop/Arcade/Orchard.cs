using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>The fruit game's garden: photographs of the same clay as the yard, in its light.</summary>
public static partial class Orchard
{
    /// <summary>Tiles and trees are shown this much larger than they are.</summary>
    const float Enlarged = 1.75f;

    const float TreeHeight = 7.2f;

    static readonly Material grass = new("OrchardGrass") { Palette = [.. Enumerable.Repeat(Colour.Hex("A4D978"), 4)], Gloss = 0.1f };

    /// <summary>Diamonds 2 wide and 1 high, with a hair of overlap. Their edges are plain grass, so any two meet unseen.</summary>
    public static readonly Sprite Lawn = Tile("Lawn", []);

    public static readonly Sprite Seedlings = Tile("Seedlings",
    [
        Bed(),
        .. Sprout().At(-0.28f, 0.05f, -0.16f),
        .. Sprout().At(0, 0.05f, -0.36f),
        .. Sprout().At(0.28f, 0.05f, -0.16f),
    ]);

    public static readonly Sprite FlowerBed = Tile("FlowerBed",
    [
        Bed(),
        .. Tulip(Yellow).Scale(0.14f).At(-0.28f, 0.05f, -0.3f),
        .. Tulip(Pink).Scale(0.14f).At(0, 0.05f, -0.44f),
        .. Tulip(Yellow).Scale(0.14f).At(0.28f, 0.05f, -0.3f),
    ]);

    /// <summary>Each has its pivot in its crown. They are in blossom: nothing on them looks like a thing to tap.</summary>
    public static readonly Sprite[] Trees = [.. Enumerable.Range(0, 4).Select(TreePicture)];

    public static IEnumerable<Sprite> All => [Lawn, Seedlings, FlowerBed, .. Trees, .. Plants.All];

    static Sprite Tile(string name, Clay[] things) => Photographer.Sprite("Orchard" + name, () =>
    {
        const float half = 1.03f;
        var diamond = FlatMesh.Of("OrchardDiamond", (new(0, 0, -half), new(half, 0, half), new(-half, 0, half)));
        var tile = new Prop(diamond, grass).Node();
        if (things.Length > 0)
            tile.Add(Model(name, things));
        return tile;
    }, 212, 108, Shots.Garden with { Fineness = Enlarged });

    static Clay Bed() => Drum(0.6f, 0.12f, 0.56f, 0.05f).In(Wood).Net(0.02f);

    static Clay[] Sprout() => [Egg(0.075f, 0.035f, 0.04f).Turn(0, 0, 35).At(0.06f, 0.07f, 0).Twin().In(DarkLeaf).Net(0.012f)];

    static Sprite TreePicture(int number)
    {
        var shot = Shots.GardenPlant with { Scale = 17, Aim = new(0, TreeHeight - 1, 0), Pivot = new(0.58f, 0.48f), Fineness = Enlarged * 1.25f };
        return Photographer.Sprite($"OrchardTree{number}", () => Model($"Tree{number}", BlossomTree(number)), 270, 240, shot);
    }

    /// <summary>They grow on the journeys' islands too.</summary>
    internal static Clay[] BlossomTree(int number) => number switch
    {
        0 => BlossomTree(1, 4.6f, White),
        1 => BlossomTree(2, 4.3f, Pink),
        2 => BlossomTree(5, 4.8f, Pink),
        _ => BlossomTree(7, 4.4f, White),
    };

    static Clay[] BlossomTree(int seed, float crown, Crayon petals)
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
