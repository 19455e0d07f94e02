/*
 * Builds the garden from clay models and photographs it once into Picture; Crate and CrateSide are
 * meshes of their own and not in the photograph. Picture and At share Eye, Pitch and FieldOfView,
 * so At can turn a pixel of the picture into the place on the lawn seen there. Model uses this
 * through Stand to put things where the screen needs them. Most builders shape a thing around its
 * own origin, but Path and Growth call At themselves and give garden places.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// Harvest day in the dog's garden: what lies behind the fruit game's field. All that stands still is photographed
/// once, through the lens through which the dog is seen. What is solid keeps to the sides, and nothing is round,
/// bright and outlined: that is how fruit looks.
/// </summary>
public static class HarvestGarden
{
    /// <summary>
    /// Measured from the lower to the upper edge: At takes half of it for half the height, 960
    /// pixels.
    /// </summary>
    public const float FieldOfView = 40;

    /// <summary>Degrees that the view is turned down.</summary>
    public const float Pitch = 8;

    /// <summary>
    /// Picture takes it while the static fields are being set, so it must stay above.
    /// </summary>
    public static readonly Vector3 Eye = new(0, 11.5f, 0);

    /// <summary>The height on the screen at which the fence stands.</summary>
    public const float LawnEnd = 1072;

    /// <summary>As large as the screen.</summary>
    public static readonly Sprite Picture = Photographer.Sprite("HarvestGarden", Model, 1080, 1920,
        Shots.Garden with { Pitch = Pitch, Lens = (Eye, FieldOfView), Fineness = 1 });

    /// <summary>The place on the lawn that is seen at a pixel of the screen.</summary>
    public static Vector3 At(float x, float y)
    {
        // The size of a pixel one unit before the eye: tan 20° / 960, about 0.00038.
        var reach = MathF.Tan(FieldOfView * MathF.PI / 360) / 960;
        // Pixels count from the lower left corner, and (540, 960) looks straight along the lens.
        var way = Vector3.Transform(new((x - 540) * reach, (y - 960) * reach, 1), Turn.Euler(Pitch, 0, 0));
        // The ray is drawn out until it has sunk by the eye's height, where the lawn lies at 0.
        // For the middle pixel that is z = 11.5 / tan 8°, about 82. Near y = 1331 the ray runs
        // level and meets no lawn, so y has to stay below that.
        return Eye + way * (Eye.Y / -way.Y);
    }

    /// <summary>Full of carrots, the smaller the nearer to the dog's face: it hides behind them.</summary>
    public static readonly Prop Crate = Live("Crate",
    [
        .. Enumerable.Range(0, 3).SelectMany(i => new[]
        {
            Block(4.4f, 0.7f, 0.3f, 0.12f).At(0, 0.4f + i * 0.82f, -1.5f).In(Wood),
            Block(0.3f, 0.7f, 3, 0.12f).At(2.1f, 0.4f + i * 0.82f, 0).Twin().In(Wood),
        }),
        Block(0.5f, 2.6f, 0.5f, 0.14f).At(2.1f, 1.3f, -1.55f).Twin().In(DarkWood),
        Block(4, 1.7f, 2.8f).At(0, 1, 0).In(Cocoa),
        .. Enumerable.Range(0, 5).SelectMany(i =>
            Array.ConvertAll(Carrot(), piece => piece.Scale(0.76f - i * 0.07f).Turn(0, 0, 14 - i * 5))
                .At(i * 0.72f - 1.6f, 1.4f, i % 2 * 0.9f - 0.7f)),
    ]);

    public static readonly Prop CrateSide = Live("CrateSide", [.. Pumpkin().Scale(2.3f)]);

    static Prop Live(string name, Clay[] things) =>
        new(new Sculpture("Harvest" + name, things) { Detail = 3, Coarseness = 2 }.Mesh(), Crayons.Materials);

    static SceneNode Model()
    {
        var garden = new SceneNode("HarvestGarden");

        var sky = House.Heaven().Node();
        sky.LocalScale = new(4.5f, 1.35f, 4.5f);
        garden.Add(sky);

        garden.Add(new Prop(new Sculpture("HarvestHills", Hills()) { Detail = 60, Coarseness = 0.3f }.Mesh(), Crayons.Shadowless).Node());
        // Lawn and meadow share this line, at z of about 118, so no gap opens between them. The
        // lower edge of the screen sees z of about 21.6, and the lawn already begins at 15.
        var hedge = At(540, LawnEnd).Z;
        garden.Add(House.Floor("HarvestLawn", -60, 60, 0, 15, hedge,
            House.Surface("HarvestLawn", "A9DD7C", Patterns.Mown("86CC62"), 0.055f, 0.07f)).Node());
        garden.Add(House.Floor("HarvestMeadow", -250, 250, 0, hedge, 430,
            House.Surface("HarvestMeadow", "A9DD7C", Patterns.Meadow("86CC62"), 0.03f, 0.05f)).Node());

        // Heights above LawnEnd lie behind the fence: this tree's foot at 1112 is at z of about
        // 140.
        Stand("LeftTree", Tree(1, Pink), 95, 1112, 2.05f);
        Stand("RightTree", Tree(7, White), 1005, 1120, 2);
        Stand("Hedge", Hedge(), 540, LawnEnd + 14);
        Stand("Fence", Fence(), 540, LawnEnd);
        Stand("Path", Path());

        // Bed takes the plants of one row and makes two rows, so 5 gives ten tulips.
        Stand("TulipBed", Bed(10, 5, i => Tulip(i % 3 == 0 ? Yellow : i % 3 == 1 ? Pink : Coral, 1.9f).Scale(1.25f)), 120, 1010);
        Stand("CabbageBed", Bed(8.6f, 4, i => Cabbage(i)), 70, 900);
        Stand("Can", WateringCan().Turn(150), 722, 905);

        Stand("Stall", Stall(), 960, 935);
        Stand("Barrow", Barrow().Turn(-14), 945, 740);
        Stand("Growth", Growth());
        Stand("RightShrub", Shrub(2, White), 1050, 40, 0.8f);
        Stand("LeftShrub", Shrub(8, Pink), 15, 40, 0.7f);
        return garden;

        // A y of 0 means that the parts already hold garden places, and the node stays at the
        // origin. Otherwise the thing is set on the lawn at that pixel, and size scales it about
        // its own origin.
        void Stand(string name, Clay[] things, float x = 540, float y = 0, float size = 1)
        {
            var node = new Prop(new Sculpture("Harvest" + name, things) { Detail = 6 }.Mesh(), Crayons.Materials).Node();
            if (y > 0)
                node.LocalPosition = At(x, y);
            node.LocalScale = new(size);
            garden.Add(node);
        }
    }

    /// <summary>The home's, seen from farther away.</summary>
    static Clay[] Hills() =>
    [
        .. Rolling(Mint, (90, 600, 640, 104), (-330, 560, 420, 92)),
        .. Rolling(Leaf, (95, 310, 240, 47), (-100, 330, 220, 36)),
        .. Rolling(DarkLeaf, (-50, 245, 130, 21), (105, 235, 110, 19)),
    ];

    static IEnumerable<Clay> Rolling(Crayon colour, params (float X, float Z, float Width, float Height)[] hills) =>
        hills.Select(hill => Hill(hill.X, hill.Z, hill.Width, hill.Height).Net(hill.Width / 70).In(colour));

    static Clay[] Tree(int seed, Crayon petals) => Orchard.BlossomTree(seed, 4.7f, petals);

    /// <summary>
    /// Twin mirrors the right half; its pales run from 4.4 to 30, past the edge of the view at
    /// about 24. The gate is built shut from its hinge at 0, turned, and only then moved to the
    /// post at 3; moved first, it would swing around the middle of the fence.
    /// </summary>
    static Clay[] Fence() =>
    [
        .. Enumerable.Range(0, 17).Select(i => Pale(3.4f).At(4.4f + i * 1.6f, 0, 0).Twin().In(White)),
        .. new[] { 1.1f, 2.7f }.Select(y => Block(28, 0.5f, 0.3f).At(17, y, 0.35f).Twin().In(Cream).Net(0.2f)),
        Block(1, 5, 1, 0.2f).At(3, 2.5f, 0).Twin().In(White),
        Ball(0.72f).At(3, 5.4f, 0).Twin().In(Coral),
        // the gate stands open
        .. ((Clay[])
        [
            .. Enumerable.Range(0, 3).Select(i => Pale(i == 1 ? 3.9f : 3.4f).At(1.1f + i * 1.5f, 0, 0).In(White)),
            .. new[] { 1.1f, 2.6f }.Select(y => Block(5, 0.5f, 0.3f).At(2.5f, y, 0.3f).In(Cream)),
        ]).Turn(62).At(3, 0, 0.6f),
    ];

    static Clay Pale(float height) => Slab(
        Shape.Polygon(0.16f, (-0.52f, 0), (0.52f, 0), (0.52f, height), (0, height + 0.7f), (-0.52f, height)), 0.4f, 0.14f).Net(0.15f);

    /// <summary>
    /// The bushes begin at 7 on either side, which keeps the gateway open. Different seeds keep the
    /// halves from mirroring each other.
    /// </summary>
    static Clay[] Hedge() =>
    [
        .. Enumerable.Range(0, 5).SelectMany(i => Bush(i + 3, 2.6f + Vary(i) * 0.8f).At(7 + i * 5.2f, 0, 0)),
        .. Enumerable.Range(0, 5).SelectMany(i => Bush(i + 9, 2.4f + Vary(i, 1) * 0.8f).At(-7 - i * 5.2f, 0, 0)),
    ];

    /// <summary>From the gate to the front, in a soft bend.</summary>
    static Clay[] Path() =>
    [
        .. Enumerable.Range(0, 14).Select(i =>
        {
            // Fourteen stones have 13 steps, so this goes from 0 at the gate to 1 at the front.
            var way = i / 13f;
            // The power crowds the far stones, as distance does: the first step is about 23
            // pixels, the last about 102.
            var y = float.Lerp(LawnEnd - 12, 130, MathF.Pow(way, 1.45f));
            // The sway widens from 19 pixels at the gate to 114 in front, while the stones get
            // smaller to make up for their nearness.
            return Stone(i, 1.35f - way * 0.45f).At(At(550 + MathF.Sin(way * 4.6f) * 95 * (0.2f + way), y)).In(Cream);
        }),
    ];

    // --- what is grown

    /// <summary>A bed between boards. Each plant stands on the origin.</summary>
    static Clay[] Bed(float width, int plants, Func<int, Clay[]> plant) =>
    [
        Block(width, 1.7f, 0.5f, 0.15f).At(0, 0.8f, -2).In(Wood),
        Block(width, 1.7f, 0.5f, 0.15f).At(0, 0.8f, 2).In(Wood),
        Block(0.5f, 1.7f, 4.2f, 0.15f).At(width / 2, 0.8f, 0).Twin().In(Wood),
        Block(0.8f, 2.1f, 0.8f, 0.2f).At(width / 2, 1, -2).Twin().In(Wood),
        Block(width - 0.4f, 0.8f, 3.8f).At(0, 1, 0).In(Cocoa),
        .. Enumerable.Range(0, plants * 2).SelectMany(i => plant(i)
            .At(((i / 2 + 0.5f + i % 2 * 0.3f - 0.15f) / plants - 0.5f) * (width - 0.8f), 1.3f, i % 2 * 2 - 1.2f)),
    ];

    /// <summary>
    /// Each leaf is tilted and pushed outwards before it is turned by steps of 60 degrees, which
    /// makes the ring. An odd seed gives the dark green.
    /// </summary>
    static Clay[] Cabbage(int seed) =>
    [
        Ball(0.62f).At(0, 0.55f, 0).In(Mint),
        Join(0.05f, [.. Enumerable.Range(0, 6).Select(i => Egg(0.5f, 0.62f, 0.16f).Turn(-32, 0, 0).At(0, 0.5f, -0.66f).Turn(0, i * 60 + seed * 20, 0))])
            .In(seed % 2 == 0 ? Leaf : DarkLeaf).Net(0.09f),
    ];

    /// <summary>
    /// Stands on its tip, greens up. In the crate the tips start at 1.4 and the filling reaches
    /// 1.85, so the points are hidden.
    /// </summary>
    static Clay[] Carrot() =>
    [
        Limb(default, new(0, 1.5f, 0), 0.12f, 0.42f).In(Orange),
        Join(0.06f, [.. Enumerable.Range(0, 4).Select(i =>
            Limb(new(0, 1.8f, 0), new(MathF.Cos(i * 1.6f) * 0.42f, 2.75f + i % 2 * 0.25f, MathF.Sin(i * 1.6f) * 0.3f), 0.1f, 0.2f))]).In(DarkLeaf).Net(0.08f),
    ];

    /// <summary>Half a unit high.</summary>
    static Clay[] Pumpkin() =>
    [
        Flora.Ribbed(0.34f, 0.5f).In(Orange),
        Limb(new(0, 0.4f, 0), new(0.06f, 0.58f, 0), 0.06f, 0.045f).In(DarkLeaf),
    ];

    // --- what is used

    static Clay[] WateringCan() =>
    [
        Drum(1.1f, 2, 0.95f, 0.25f).At(0, 1, 0).In(Blue),
        Limb(new(0.8f, 0.7f, 0), new(2.2f, 2.2f, 0), 0.26f, 0.18f).In(Blue),
        Drum(0.5f, 0.3f, 0.3f).Turn(0, 0, -45).At(2.3f, 2.3f, 0).In(Sky),
        Ring(0.85f, 0.15f).Turn(90, 0, 0).At(-0.9f, 1.4f, 0).In(Sky),
    ];

    /// <summary>A table with a garland, and what was cooked from the last harvest.</summary>
    static Clay[] Stall() =>
    [
        Block(10, 0.5f, 4.2f, 0.2f).At(0, 4, 0).In(Wood),
        Block(7, 0.3f, 4.5f, 0.14f).At(0.4f, 4.2f, 0).In(Cream),
        Limb(new(-4.5f, 0, -1.7f), new(-4.5f, 3.9f, -1.7f), 0.34f).Twin().In(Wood),
        Limb(new(-4.5f, 0, 1.7f), new(-4.5f, 3.9f, 1.7f), 0.34f).Twin().In(DarkWood),
        Block(9, 0.4f, 0.4f).At(0, 1.3f, -1.7f).In(Wood),
        .. Enumerable.Range(0, 6).SelectMany(i => Flag(i % 3 == 0 ? Coral : i % 3 == 1 ? Yellow : Sky, 0.95f).At(-3.6f + i * 1.45f, 3.9f, -2.35f)),
        .. Jar(Plum, 1.5f, Cream).At(-2.4f, 4.35f, 0.2f),
        .. Jar(Teal, 1.9f, Cream).At(-1.3f, 4.35f, 0.6f),
        .. Jar(Plum, 1.3f, Yellow).At(-0.6f, 4.35f, -0.6f),
        Drum(1.3f, 1.5f, round: 0.2f).At(2.2f, 5.1f, 0.2f).In(Sky),
        Drum(1.36f, 0.25f, round: 0.1f).At(2.2f, 5.95f, 0.2f).In(White),
        Ball(0.24f).At(2.2f, 6.2f, 0.2f).In(White),
    ];

    /// <summary>
    /// The wheel's radius of 1.25 is also the height of its centre, so it touches the lawn. Handle
    /// and leg are built on the side towards the eye alone.
    /// </summary>
    static Clay[] Barrow() =>
    [
        Slab(Shape.Polygon(0.3f, (-3, 3.6f), (3, 3.6f), (2.1f, 1.2f), (-2.1f, 1.2f)), 3.4f, 0.3f).In(Teal),
        Block(5.2f, 0.5f, 2.8f).At(0, 3.5f, 0).In(Cocoa),
        Drum(1.25f, 0.6f, round: 0.2f).Turn(90, 0, 0).At(-3.4f, 1.25f, 0).In(Cocoa),
        Drum(0.5f, 0.75f, round: 0.15f).Turn(90, 0, 0).At(-3.4f, 1.25f, 0).In(Wood),
        Limb(new(-3.4f, 1.25f, -0.9f), new(4.8f, 3.1f, -1.5f), 0.2f).In(Wood),
        Limb(new(1.9f, 0, -1.3f), new(1.7f, 1.8f, -1.3f), 0.24f).In(Wood),
        .. Pumpkin().Scale(3.6f).At(-1, 3.6f, 0),
        .. Pumpkin().Scale(2.7f).At(1.5f, 3.6f, -0.4f),
        .. Cabbage(3).Scale(1.3f).At(0.6f, 3.6f, 0.8f),
    ];

    // --- what grows by itself

    static Clay[] Shrub(int seed, Crayon petals)
    {
        // Kept by itself because Nearest is asked for places on it: eight points in two rows of
        // four are pulled onto the leaves, then moved 0.08 towards the eye so that the blossoms do
        // not sink in.
        var leaves = Crown(seed, 1.8f).At(0, 1, 0);
        return
        [
            leaves.Material(1),
            .. Enumerable.Range(0, 8).SelectMany(i => Orchard.Blossom(petals, 0.2f + Vary(seed, i) * 0.05f)
                .At(leaves.Nearest(new(i % 4 * 1.1f - 1.8f + i / 4 * 0.5f, 0.7f + i / 4 * 1.5f + i % 2 * 0.5f, -1.9f)) - new Vector3(0, 0, 0.08f))),
        ];
    }

    /// <summary>Tufts and flowers at the sides; the middle stays calm.</summary>
    static Clay[] Growth() =>
    [
        .. Enumerable.Range(0, 18).SelectMany(i => Tuft(i, 0.7f + Vary(i, 1) * 0.4f).At(Aside(i, 18))),
        .. Enumerable.Range(0, 9).SelectMany(i =>
            Flower(i % 3 == 0 ? Pink : i % 3 == 1 ? White : Violet, 0.5f + Vary(i, 8) * 0.4f, 0.28f).At(Aside(i + 40, 9))),
    ];

    /// <summary>
    /// The remainder of seed by count picks a strip of the height from 80 to 930, so count seeds in
    /// a row use each strip once; even seeds go left, odd ones right. Seed 43 of 9 has strip 7,
    /// which starts at about 741, on the right.
    /// </summary>
    static Vector3 Aside(int seed, int count)
    {
        var y = 80 + (seed % count + Vary(seed, 2)) / count * 850;
        var x = 10 + Vary(seed, 3) * 150;
        return At(seed % 2 == 0 ? x : 1080 - x, y);
    }
}
