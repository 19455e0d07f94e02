/*
 * Models the islands' trees in clay and turns them into sprites. Each array lists pairs of a
 * palette's name and a function that builds the pieces, and Tall passes them to Kind with one
 * picture size. The methods below build one tree or one addition, standing on the origin with its
 * front towards -z; the lists combine them by scaling and moving. Shapes vary by seed and by the
 * numbers given, so a model comes out the same each time.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Land;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// none is much taller than the dog, or it would hide the tile behind the next
partial class Flora
{
    /// <summary>
    /// The cast is needed because a lambda inside a tuple gives Select no type to infer. Fruit and
    /// Blooms repeat the seed and the height 1.05 that RoundTree uses for its crown, so change them
    /// along with it.
    /// </summary>
    public static readonly Sprite[] Trees = Tall("Tree",
    [
        .. Enumerable.Range(0, 4).Select(i => (Green, (Func<Clay[]>)(() => Orchard.BlossomTree(i).Scale(0.135f)))),
        (Green, () => RoundTree(3, 0.58f, leaves => Fruit(leaves, 3, 8, 1.05f, 0.58f, 0.07f, Red))),
        (DeepGreen, Fir),
        (Lime, Birch),
        (Rose, () => RoundTree(9, 0.56f, leaves => Blooms(leaves, 9, 6, 1.05f, 0.55f, White))),
    ]);

    public static readonly Sprite[] Oaks = Tall("Oak",
    [
        (Rust, () => Oak(1, hollow: false)),
        (Gold, () => Oak(2, hollow: true)),
        (DeepGreen, () => Oak(3, hollow: true)),
        (Lime, () => Oak(4, hollow: false)),
    ]);

    /// <summary>
    /// Null for the nuts means none. Where two palms share a picture, each is scaled before it is
    /// moved, so the distance between them is not scaled.
    /// </summary>
    public static readonly Sprite[] Palms = Tall("Palm",
    [
        (Green, () => Palm(1.35f, 0.2f, 7, DarkWood)),
        (DeepGreen, () => Palm(1.25f, -0.22f, 6, DarkWood)),
        (Lime, () => Palm(1, 0.05f, 8, Orange)),
        (Green, () => [.. Palm(1.4f, 0.25f, 6, null).Scale(0.9f), .. Palm(1.1f, -0.4f, 5, null).Scale(0.68f)
            .At(-0.15f, 0, -0.15f)]),
        (DeepGreen, () => Palm(0.6f, 0, 9, null)),
        (Lime, () => Palm(1.45f, -0.1f, 5, Yellow)),
        (Green, () => [.. Palm(1.15f, -0.25f, 7, Yellow).At(0.1f, 0, 0), Fan(1, 7, 0.35f).At(0.32f, 0, -0.2f).Own(1)]),
        (DeepGreen, () => [.. Palm(1.3f, 0.15f, 8, Red), Ball(0.1f).At(-0.3f, 0.08f, -0.25f).In(DarkWood)]),
    ]);

    /// <summary>
    /// The second number is the count of boughs, which must be at least 2; see BareTree.
    /// </summary>
    public static readonly Sprite[] DryTrees = Tall("DryTree",
    [
        (Gold, () => [BareTree(1, 5)]),
        (Gold, () => [BareTree(2, 4), .. Nest().At(0.02f, 0.78f, -0.1f)]),
        (Gold, () => [BareTree(3, 3), Leaves(1, 0.5f).Stretch(1.3f, 0.45f, 1).At(0, 1.3f, 0)]),
        (Green, () => [BareTree(4, 4).Scale(0.8f), .. Birdhouse(Sky, Coral).Scale(0.17f).At(0, 0.4f, -0.2f)]),
    ]);

    /// <summary>
    /// The trees are pushed back, to +z, so that the board in front of them at z -0.35 stays free.
    /// An empty bearing leaves the round tree without fruit.
    /// </summary>
    public static readonly Sprite[] NoticeTrees = Tall("NoticeTree",
    [
        (Green, () => [.. RoundTree(11, 0.5f, _ => []).At(0, 0, 0.2f), .. Notice(Bone().Scale(0.14f))]),
        (DeepGreen, () => [.. Fir().At(0, 0, 0.2f), .. Notice([Heart(1).Scale(0.24f).In(Red)])]),
        (Green, () => [.. Palm(1.25f, 0.15f, 6, DarkWood).At(0, 0, 0.1f), .. Notice([Heart(1).Scale(0.24f).In(Coral)])]),
    ]);

    /// <summary>
    /// The tree moves left and back, since the post stands at x 0.32 in front. The last number
    /// turns the upper arrow.
    /// </summary>
    public static readonly Sprite[] SignpostTrees = Tall("SignpostTree",
    [
        (Lime, () => [.. RoundTree(12, 0.48f, _ => []).At(-0.15f, 0, 0.15f), .. Signpost(Coral, 0)]),
        (DeepGreen, () => [.. Fir().At(-0.15f, 0, 0.15f), .. Signpost(Yellow, 180)]),
        (Gold, () => [.. Birch().At(-0.15f, 0, 0.15f), .. Signpost(Sky, 0)]),
    ]);

    static Sprite[] Tall(string name, (string Colours, Func<Clay[]> Pieces)[] models) => Kind(name, 200, 216, models);

    /// <summary>
    /// The crown is made once, then handed in its final place to bearing, which returns the pieces
    /// to add to it, or an empty array.
    /// </summary>
    static Clay[] RoundTree(int seed, float crown, Func<Clay, Clay[]> bearing)
    {
        var leaves = Leaves(seed, crown).At(0, 1.05f, 0);
        return [Trunk(7.2f, 5.4f).Scale(0.14f), leaves, .. bearing(leaves)];
    }

    /// <summary>
    /// Three cones of 0.6 stand 0.36 apart, so each hides the top 0.24 of the one below, and the
    /// tree ends at 1.1 + 0.6 = 1.7.
    /// </summary>
    static Clay[] Fir() =>
    [
        Limb(default, new(0, 0.5f, 0), 0.12f, 0.09f).In(DarkWood),
        .. Enumerable.Range(0, 3).Select(tier =>
        {
            // 0.52, 0.395 and 0.27 from the lowest tier to the highest.
            var radius = 0.52f - tier * 0.125f;
            // Nine balls, 40 degrees apart, scallop the hem; 20 degrees more per tier set them
            // over the gaps of the tier below. The wide block adds no clay: it dyes the hem, up to
            // about 0.15, with a soft edge.
            return Join(0.05f,
            [
                Drum(radius, 0.6f, 0.06f, 0.05f).At(0, 0.3f, 0),
                .. Enumerable.Range(0, 9).Select(i =>
                    Ball(radius * 0.24f).At(radius * 0.8f, 0.04f, 0).Turn(0, i * 40 + tier * 20, 0)),
                Block(2, 0.3f, 2).Dye(1, 0.35f),
            ]).At(0, 0.38f + tier * 0.36f, 0).Net(0.028f).Own();
        }),
    ];

    /// <summary>
    /// The dark marks change sides, at x -0.03, 0.04 and -0.03, and sit at z -0.06, on the front of
    /// the trunk where they are seen.
    /// </summary>
    static Clay[] Birch() =>
    [
        Limb(default, new(0.03f, 0.9f, 0), 0.1f, 0.07f).In(White),
        .. Enumerable.Range(0, 3).Select(i =>
            Egg(0.05f, 0.018f, 0.04f).At(i % 2 * 0.07f - 0.03f, 0.12f + i * 0.15f, -0.06f).In(Cocoa)),
        Leaves(13, 0.44f).At(0, 0.95f, 0),
        Leaves(14, 0.3f).At(0.04f, 1.4f, 0),
    ];

    /// <summary>
    /// A hollow in the trunk or a mushroom beside it, never both. Vary lifts the side crowns by
    /// less than 0.1 and 0.15, so oaks differ in outline while the same seed gives the same oak.
    /// </summary>
    static Clay[] Oak(int seed, bool hollow) =>
    [
        Trunk(6, 8).Scale(0.15f),
        .. hollow ? [Egg(0.065f, 0.09f, 0.04f).At(0.01f, 0.3f, -0.16f).In(Cocoa)] : Mushroom(Red, 0.2f).At(0.36f, 0, -0.25f),
        Leaves(seed, 0.56f).At(0, 1.14f, 0.08f),
        Leaves(seed + 1, 0.36f).At(-0.42f, 0.92f + Vary(seed) * 0.1f, -0.05f),
        Leaves(seed + 2, 0.38f).At(0.42f, 0.9f + Vary(seed, 1) * 0.15f, -0.05f),
    ];

    /// <summary>
    /// Fronds tilt by -14 and 8 degrees in turn to make two layers, and height * 90 turns the whole
    /// crown, so palms of different heights do not look alike. The three nuts hang at -62, 0 and 62
    /// degrees, towards the camera.
    /// </summary>
    static Clay[] Palm(float height, float lean, int fronds, Crayon? nuts)
    {
        var top = new Vector3(lean, height, 0);
        // Rounds down: 1.35 / 0.16 = 8.4 gives 8 joints. A joint is 0.005 thinner than the one
        // below and widens upwards, and fills 0.7 of its step, which leaves the notches. The cast
        // to float below matters, as whole numbers would divide to 0.
        var joints = (int)(height / 0.16f);
        // The square lets the trunk rise upright and bend more and more; at t = 1 it arrives
        // exactly at top, where the fronds are fixed.
        Vector3 Along(float t) => new(lean * t * t, height * t, 0);
        return
        [
            Join(0.01f, [.. Enumerable.Range(0, joints).Select(i =>
                Limb(Along(i / (float)joints), Along((i + 0.7f) / joints), 0.1f - i * 0.005f, 0.125f - i * 0.005f)
                    .Paint(2 + i % 2))])
                .Net(0.02f),
            .. Enumerable.Range(0, fronds).Select(i =>
                Frond(0.58f, 0.2f).Turn(0, 0, i % 2 * 22 - 14).Turn(0, i * 360f / fronds + height * 90, 0).At(top).Own(i % 2)),
            Frond(0.36f, 0.3f).Turn(0, 0, 25).At(top).Twin().Own(2),
            .. nuts is { } colour
                ? Enumerable.Range(0, 3).Select(i =>
                    Ball(0.085f).At(0, -0.13f, -0.14f).Turn(0, i * 62 - 62, 0).At(top).In(colour))
                : [],
        ];
    }

    /// <summary>
    /// Needs two boughs or more: with one, the sum for side is 0 / 0, which is not a number and
    /// spoils the points built from it.
    /// </summary>
    static Clay BareTree(int seed, int boughs) => Join(0.06f,
    [
        Limb(default, new(0.03f, 0.7f, 0), 0.16f, 0.1f),
        Limb(new(0, 0.1f, 0), new(-0.28f, 0.02f, -0.08f), 0.09f, 0.05f).Twin(),
        .. Enumerable.Range(0, boughs).SelectMany(i =>
        {
            // Spreads the boughs from -1, far left, to 1, far right: five give -1, -0.5, 0, 0.5
            // and 1.
            var side = 2f * i / (boughs - 1) - 1;
            // Outer knees lie lower, at 0.75 against 0.95 in the middle, which rounds the crown;
            // every second one lies 0.2 further back.
            var knee = new Vector3(side * 0.36f, 0.95f - MathF.Abs(side) * 0.2f, i % 2 * 0.2f);
            var tip = knee + new Vector3(side * 0.14f, 0.3f + Vary(seed, i) * 0.2f, 0);
            // The 0.05 gives even the middle bough, whose side is 0, a twig that leans out. The
            // cast names the type that SelectMany could not infer from a bare list.
            return (Clay[])
            [
                Tube(0.08f, 0.035f, new(0.03f, 0.55f, 0), knee, tip),
                Limb(knee, knee + new Vector3(side * 0.26f + 0.05f, 0.1f, -0.08f), 0.045f, 0.028f).Soft(0.02f),
            ];
        }),
    ]).Net(0.02f).In(DarkWood);

    static Clay[] Nest() =>
    [
        Ring(0.13f, 0.06f).In(Brass),
        Egg(0.055f, 0.075f, 0.055f).At(-0.05f, 0.07f, 0).Twin().In(Sky),
    ];

    /// <summary>
    /// Things to show are modelled around the origin and already scaled to the board of 0.56 by
    /// 0.36. Its face lies at -0.35 - 0.035 = -0.385, so at -0.4 they stand out from it.
    /// </summary>
    static Clay[] Notice(Clay[] shows) =>
    [
        Limb(new(0, 0, -0.3f), new(0, 0.4f, -0.3f), 0.04f).In(DarkWood),
        Block(0.56f, 0.36f, 0.07f, 0.03f).At(0, 0.42f, -0.35f).In(Wood),
        .. shows.At(0, 0.42f, -0.4f),
    ];

    static Clay[] Signpost(Crayon colour, float turn)
    {
        // One arrow, pointing to +x, serves for both boards. The lower one gets 180 degrees more,
        // so the two point opposite ways whatever turn is.
        var arrow = Slab(Shape.Polygon(0.02f, (-0.2f, -0.08f), (0.14f, -0.08f), (0.26f, 0), (0.14f, 0.08f),
            (-0.2f, 0.08f)), 0.06f)
            .Net(0.014f);
        return
        [
            Limb(new(0.32f, 0, -0.28f), new(0.32f, 0.68f, -0.28f), 0.04f).In(Wood),
            arrow.Turn(0, turn, 8).At(0.32f, 0.56f, -0.34f).In(colour),
            arrow.Turn(0, turn + 180, 5).At(0.32f, 0.34f, -0.34f).In(Cream),
        ];
    }
}
