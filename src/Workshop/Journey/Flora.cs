/*
 * Sculpts bushes, flowers, stones, stumps, cacti and vines from clay pieces, and offers each group
 * as an array of sprites. An entry pairs a palette with a function that returns the pieces; Low
 * sets the picture's size and an enlargement, and Kind wraps the function so that the sculpting
 * waits until Standing runs the lambda. The sculptors keep no state: seeds and lengths come in as
 * arguments. They build around the origin with the ground at y = 0 and the seen side towards -z,
 * and callers move the result into place.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Land;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>The plants and stones that stand in a traveller's way. Each fills its tile well enough to say "not here".</summary>
public static partial class Flora
{
    // each: light and dark of the leaves or the stone, then two more
    const string Green = "7CC862 4E9E52 9BD873 F7E3B8";
    const string DeepGreen = "58B060 3B8A50 7CC862 F7E3B8";
    const string Lime = "B4DC62 7CB84A D2EA86 F7E3B8";
    const string Gold = "FBCB55 EE9E3A FFE08A F7E3B8";
    const string Rust = "F79A52 DC6840 FFBE78 F7E3B8";
    const string Rose = "FFB8CC EE8AAC FFD6E2 F7E3B8";
    const string Granite = "C9C6D2 A7A3B6 6DB85A E4E1EA";
    const string Terracotta = "EE9E6A D27A50 F8C896 B9623F";

    /// <summary>
    /// The place in the list becomes part of the name, Bush0 to Bush4, so a new entry at the end
    /// leaves the other names alone. The same goes for the other arrays built through Low.
    /// </summary>
    public static readonly Sprite[] Bushes = Low("Bush",
    [
        (Green, () => Shrub(1, 3, leaves => Fruit(leaves, 1, 9, 0.3f, 0.5f, 0.05f, Red))),
        (DeepGreen, () => Shrub(2, 2, leaves => Blooms(leaves, 2, 7, 0.3f, 0.5f, White))),
        (DeepGreen, () => Shrub(3, 3, leaves => Fruit(leaves, 3, 11, 0.3f, 0.5f, 0.045f, Blue))),
        (Green, () => Shrub(4, 1, leaves => Blooms(leaves, 4, 6, 0.35f, 0.36f, Pink))),
        (DeepGreen, Topiary),
    ]);

    public static readonly Sprite[] Flowers = Low("Flower",
    [
        (Green, () => Bed(1, 5, i => Flower(White, 1 + Vary(1, i) * 0.7f, 0.42f).Scale(0.36f))),
        (Green, () => Bed(2, 6, i => Tulip(i % 2 == 0 ? Red : Yellow, 1.1f + Vary(2, i) * 0.5f).Scale(0.38f))),
        (Green, () => Bed(3, 3, i => Flower(Yellow, 1.3f + i * 0.35f, 0.5f, DarkWood).Scale(0.42f))),
        (Green, () => Bed(4, 5, i => Lupin(i % 2 == 0 ? Violet : Pink, 0.6f + Vary(4, i) * 0.25f))),
    ]);

    /// <summary>
    /// Seven fronds at 51 degrees make 357, so the ring closes with a last gap of 54. Own(i % 2 *
    /// 2) gives 0 and 2 in turn; as seven is odd, the first and last fronds are neighbours with the
    /// same 0.
    /// </summary>
    public static readonly Sprite[] Grasses = Low("Grass",
    [
        (Green, () => [Fan(1, 13, 0.7f).Own(0), Fan(2, 7, 0.4f).At(0.36f, 0, -0.2f).Own(1)]),
        (DeepGreen, () => [.. Enumerable.Range(0, 7).Select(i =>
            Frond(0.6f, 0.5f).Turn(0, i * 51, 0).At(0, 0.05f, 0).Own(i % 2 * 2))]),
        (Green, () => [Fan(3, 9, 0.5f).Own(1), .. Reeds(6, 0.9f)]),
    ]);

    public static readonly Sprite[] OvergrownStones = Low("OvergrownStone",
    [
        (Granite, () => [Mossy(1, 0.8f, 0.55f), .. Tufts(1)]),
        (Granite, () => [Mossy(2, 0.55f, 0.8f), .. Tufts(2)]),
        (Granite, () => [Mossy(3, 0.6f, 0.5f).At(-0.2f, 0, 0.1f), Mossy(4, 0.45f, 0.32f).At(0.3f, 0, -0.1f), .. Tufts(3)]),
        (Granite, () => [Mossy(5, 0.75f, 0.45f), .. Tufts(4), .. Flower(Yellow, 1.4f, 0.4f).Scale(0.3f).At(0.42f, 0, -0.25f)]),
        (Granite, () => [.. Cairn(), .. Tufts(5)]),
        (Granite, () => [Mossy(6, 0.7f, 0.5f), .. Tufts(6), .. Mushroom(Orange, 0.26f).At(0.35f, 0, -0.38f)]),
        (Granite, () => [Mossy(7, 0.85f, 0.4f), .. Tufts(7), .. Snail().At(0, 0.36f, -0.05f)]),
    ]);

    public static readonly Sprite[] Mushrooms = Low("Mushrooms",
    [
        (Green, () =>
        [
            .. Mushroom(Red, 0.72f).At(-0.08f, 0, 0.1f),
            .. Mushroom(Red, 0.42f).At(0.38f, 0, -0.15f),
            .. Mushroom(Orange, 0.3f).At(-0.35f, 0, -0.28f),
        ]),
    ]);

    public static readonly Sprite[] Stones = Low("Stone",
    [
        (Granite, () => [Boulder(11, 0.95f, 0.7f).Own(0)]),
        (Granite, () => [Boulder(12, 0.6f, 0.85f).Own(0), Boulder(13, 0.36f, 0.25f).At(0.36f, 0, -0.2f).Own(1)]),
        (Granite, Cairn),
        (Granite, () =>
        [
            Boulder(14, 0.66f, 0.55f).At(0.1f, 0, 0.15f).Own(0),
            Boulder(15, 0.45f, 0.35f).At(-0.35f, 0, -0.08f).Own(1),
            Boulder(16, 0.3f, 0.2f).At(0.2f, 0, -0.35f).Own(3),
        ]),
    ]);

    public static readonly Sprite[] Stumps = Low("Stump",
    [
        (Green, () => Stump(0.3f, 0.36f)),
        (Green, () => [.. Stump(0.27f, 0.32f), .. Mushroom(Red, 0.3f).At(0.4f, 0, -0.25f), .. Tufts(8)]),
        (Green, () => [.. Stump(0.22f, 0.62f), .. Sprig().At(0.18f, 0.35f, -0.08f)]),
        (Green, () => [.. FallenLog(), .. Tufts(9)]),
    ]);

    public static readonly Sprite[] Cacti = Low("Cactus",
    [
        (DeepGreen, ArmedCactus),
        (Green, () => [.. BallCactus(0.3f, Pink).At(-0.12f, 0, 0.1f), .. BallCactus(0.18f, Yellow).At(0.34f, 0, -0.18f)]),
        (Green, PricklyPear),
    ]);

    public static readonly Sprite[] Vines = Low("Vine",
    [
        (Green, Arbour),
        (Lime, () => Trellis(1, Plum)),
        (Green, () => Pumpkins()),
        (Green, () => Trellis(2, Yellow)),
        (Lime, () => Stake(3, 0, Plum)),
        (Green, () => [.. Stake(4, -0.28f, Red), .. Stake(5, 0.28f, Red)]),
    ]);

    /// <summary>
    /// The balanced egg is fitted to its mesa: the third layer has its middle at 0.09 + 2 * 0.18 =
    /// 0.45 and its top at 0.56, and the egg reaches down to about 0.66 - 0.14 = 0.52. Another
    /// number of layers would bury it or leave it floating.
    /// </summary>
    public static readonly Sprite[] ClayRocks = Low("ClayRock",
    [
        (Terracotta, () => [Mesa(0.42f, 3)]),
        (Terracotta, () => [Mesa(0.3f, 5).At(-0.12f, 0, 0.05f), Mesa(0.2f, 2).At(0.35f, 0, -0.15f)]),
        (Terracotta, () => [RockArch()]),
        (Terracotta, () => [Boulder(21, 0.8f, 0.55f).Own(0), Boulder(22, 0.34f, 0.24f).At(-0.4f, 0, -0.24f).Own(1)]),
        (Terracotta, () => [Mesa(0.22f, 3), Egg(0.36f, 0.14f, 0.32f).Turn(0, 0, 8).At(0, 0.66f, 0).Own(1)]),
    ]);

    /// <summary>
    /// Lengths in the sculptors are taken before this enlargement, so a post of height 1 ends up
    /// 1.12 high. Width and height go to the picture and do not scale the clay.
    /// </summary>
    static Sprite[] Low(string name, (string Colours, Func<Clay[]> Pieces)[] models) =>
        Kind(name, 170, 166, models, size: 1.12f);

    static Sprite[] Kind(
        string name, float width, float height, (string Colours, Func<Clay[]> Pieces)[] models, float size = 1) =>
    [
        .. models.Select((model, i) =>
            Standing($"{name}{i}", width, height, () => Model($"{name}{i}", model.Pieces().Scale(size), model.Colours))),
    ];

    // --- leaves, and what grows on them

    static Clay Leaves(int seed, float size) => Crown(seed, size).Own();

    /// <summary>Places on the side of a crown that the camera sees.</summary>
    static IEnumerable<Vector3> OnFront(Clay leaves, int seed, int count, float height, float radius) =>
        Strewn(seed, count, radius).Select(spot => leaves.Nearest(
            Vector3.Transform(new(spot.Place.X * 1.15f, spot.Place.Z * 0.8f, -radius * 1.1f), Turn.Euler(25, 0, 0))
            + new Vector3(0, height, 0)));

    /// <summary>
    /// OnFront stands strewn spots up as a wall at z = -radius * 1.1, tips it by 25 degrees, lifts
    /// it by height and asks the crown for its nearest point to each. Each ball has its middle at
    /// such a point, so part of it sinks into the leaves. The crown must already be in its final
    /// place, for the fruit does not follow later moves.
    /// </summary>
    static Clay[] Fruit(Clay leaves, int seed, int count, float height, float radius, float size, Crayon colour) =>
        [.. OnFront(leaves, seed, count, height, radius).Select(place => Ball(size).At(place).In(colour))];

    static Clay[] Blooms(Clay leaves, int seed, int count, float height, float radius, Crayon petals) =>
        [.. OnFront(leaves, seed, count, height, radius).SelectMany(place =>
            Orchard.Blossom(petals, 0.075f).At(place).At(0, 0.02f, -0.03f))];

    /// <summary>
    /// Uses the first clumps of the three crowns, so the number must be 1 to 3; 4 makes the range
    /// throw. A lone crown is bigger, 0.48 instead of 0.42, and with two the main one moves to x =
    /// -0.12 to balance the second at 0.36.
    /// </summary>
    static Clay[] Shrub(int seed, int clumps, Func<Clay, Clay[]> bearing)
    {
        Clay[] all =
        [
            Crown(seed, clumps == 1 ? 0.48f : 0.42f).At(clumps == 2 ? -0.12f : 0, 0.34f, 0.05f),
            Crown(seed + 1, 0.28f).At(0.36f, 0.2f, -0.1f),
            Crown(seed + 2, 0.26f).At(-0.38f, 0.18f, -0.12f),
        ];
        // The crowns stay separate pieces, but bearing gets them joined. Asked crown by crown, the
        // nearest point could lie where a neighbour covers it.
        return [.. all[..clumps].Select(clump => clump.Own()), .. bearing(Join(0, all[..clumps]))];
    }

    static Clay[] Topiary() =>
    [
        Limb(default, new(0, 0.8f, 0), 0.05f).In(DarkWood),
        Leaves(5, 0.4f).At(0, 0.28f, 0),
        Leaves(6, 0.25f).At(0, 0.88f, 0),
    ];

    static Clay[] Bed(int seed, int count, Func<int, Clay[]> flower) =>
    [
        Fan(seed, 11, 0.3f).Stretch(1.7f, 1, 1.5f).Own(1),
        .. Strewn(seed, count, 0.42f).SelectMany(spot => flower(spot.Number).At(spot.Place)),
    ];

    /// <summary>
    /// Sixteen balls climb in a spiral, each turned 137 degrees on, close to the golden angle, so
    /// they do not line up in columns. They shrink from 0.055 to 0.0325, move in from 0.06 to
    /// 0.0075 and rise from height - 0.3 to height + 0.03. The height must therefore exceed 0.3,
    /// and from i = 18 on the distance from the stem would turn negative.
    /// </summary>
    static Clay[] Lupin(Crayon petals, float height) =>
    [
        Limb(default, new(0, height, 0), 0.02f).In(DarkLeaf),
        Join(0.01f, [.. Enumerable.Range(0, 16).Select(i =>
            Ball(0.055f - i * 0.0015f).At(0.06f - i * 0.0035f, height - 0.3f + i * 0.022f, 0).Turn(0, i * 137, 0))])
            .Net(0.015f).In(petals),
    ];

    /// <summary>Fat blades that lean out from one root.</summary>
    static Clay Fan(int seed, int blades, float height) => Join(0.02f,
    [
        .. Strewn(seed, blades, height * 0.62f).Select(blade => Limb(
            blade.Place * 0.3f, blade.Place with { Y = height - blade.Place.Length() * 0.7f }, 0.04f + height * 0.05f, 0.022f)),
    ]).Net(0.018f);

    /// <summary>
    /// Tips in a Fan sink with their distance from the root: in the first tuft, a blade whose spot
    /// is 0.1 out ends at 0.32 - 0.1 * 0.7 = 0.25.
    /// </summary>
    static Clay[] Tufts(int seed) =>
    [
        Fan(seed, 5, 0.32f).At(-0.42f, 0, -0.15f).In(DarkLeaf),
        Fan(seed + 1, 4, 0.22f).At(0.05f + Vary(seed) * 0.2f, 0, -0.44f).In(Leaf),
    ];

    /// <summary>
    /// Takes no seed: spots come from seed 1 and heights from seed 2, so calls with the same count
    /// and height ask for the same clump.
    /// </summary>
    internal static Clay[] Reeds(int count, float height) =>
    [
        .. Strewn(1, count, height * 0.3f).SelectMany(reed =>
        {
            var top = reed.Place with { Y = height * (1 - Vary(2, reed.Number) * 0.3f) };
            var foot = reed.Place * 0.4f;
            // The dark head lies on the last 22 percent of the stem's own line and is thicker,
            // 0.042 against 0.018, so it hides the stem inside it.
            return (Clay[])[Limb(foot, top, 0.018f).In(DarkLeaf), Limb(Vector3.Lerp(foot, top, 0.78f), top, 0.042f)
                .In(DarkWood)];
        }),
    ];

    /// <summary>A leaf that rises along +x and droops, in lobes.</summary>
    static Clay Frond(float length, float rise) => Join(0.035f,
    [
        .. Enumerable.Range(1, 6).Select(i =>
        {
            // Starts at 1/6 because the limb below covers the beginning. That limb ends at rise *
            // 0.35, and the curve puts the first lobe at about rise * 0.347, so the two meet.
            var t = i / 6f;
            // The turn follows the slope of the height curve: rise * t * (2.4 - 1.9t) has the
            // derivative rise * (2.4 - 3.8t), so 3.8 must stay twice 1.9 or the lobes tilt off the
            // leaf's line. With length 0.6 and rise 0.5, t = 0.5 gives a height of 0.3625 and a
            // tilt of about 23 degrees; the tip hangs at 0.25, tilted by about -49.
            return Egg(length * 0.14f, 0.03f, 0.04f + 0.11f * MathF.Sin(t * 2.7f))
                .Turn(0, 0, float.RadiansToDegrees(MathF.Atan(rise * (2.4f - 3.8f * t) / length)))
                .At(t * length, rise * t * (2.4f - 1.9f * t), 0);
        }),
        Limb(default, new(length / 6, rise * 0.35f, 0), 0.03f),
    ]).Net(0.02f);

    // --- stone and wood

    static Clay Mossy(int seed, float width, float height) => Join(0,
        Boulder(seed, width, height),
        Egg(width * 0.42f, height * 0.3f, width * 0.42f).At(-width * 0.12f, height * 0.92f, 0).Dye(2, 0.03f))
        .Net(width * 0.03f).Own();

    /// <summary>
    /// Each stone sinks into the one below: the lowest reaches up to 0.13 + 0.17 = 0.3, the next
    /// down to about 0.38 - 0.14 = 0.24. A change to one height has to be carried on to the stones
    /// above it.
    /// </summary>
    static Clay[] Cairn() =>
    [
        Egg(0.42f, 0.17f, 0.38f).At(0, 0.13f, 0).Own(1),
        Egg(0.31f, 0.14f, 0.28f).Turn(0, 0, 6).At(0.03f, 0.38f, 0).Own(0),
        Egg(0.2f, 0.11f, 0.19f).Turn(0, 0, -8).At(-0.02f, 0.58f, 0).Own(3),
        Egg(0.11f, 0.08f, 0.11f).At(0.01f, 0.74f, 0).Own(0),
    ];

    static Clay[] Snail() =>
    [
        Tube(0.035f, 0.05f, new(-0.16f, 0.03f, 0), new(0.08f, 0.04f, 0), new(0.16f, 0.14f, 0)).In(Cream),
        Egg(0.12f, 0.12f, 0.08f).At(-0.02f, 0.15f, 0).In(Orange),
        Ring(0.055f, 0.02f).Turn(90, 0, 0).At(-0.02f, 0.15f, -0.065f).In(Coral),
        Ball(0.02f).At(0.15f, 0.21f, -0.02f).In(Cocoa),
        Ball(0.02f).At(0.2f, 0.2f, -0.02f).In(Cocoa),
    ];

    /// <summary>
    /// Lifting the drum by half its height sets it on the ground. The five roots, 72 degrees apart,
    /// start inside it and end 0.17 beyond the radius, and the rings keep to 0.86 of the radius so
    /// that a rim of bark remains.
    /// </summary>
    static Clay[] Stump(float radius, float height) =>
    [
        Join(0.08f,
        [
            Drum(radius * 1.1f, height, radius, 0.04f).At(0, height / 2, 0),
            .. Enumerable.Range(0, 5).Select(i =>
                Limb(new(radius * 0.6f, 0.14f, 0), new(radius + 0.17f, 0.03f, 0), 0.11f, 0.05f).Turn(0, i * 72 + 20, 0)),
        ]).Net(0.025f).In(DarkWood),
        .. Rings(radius * 0.86f).At(0, height, 0),
    ];

    static Clay[] Rings(float radius) =>
    [
        Drum(radius, 0.04f).Own(3),
        Ring(radius * 0.62f, 0.014f).At(0, 0.015f, 0).In(Wood),
        Ring(radius * 0.26f, 0.014f).At(0, 0.015f, 0).In(Wood),
    ];

    static Clay[] Sprig() =>
    [
        Limb(default, new(0.18f, 0.2f, 0), 0.04f, 0.025f).In(DarkWood),
        Egg(0.11f, 0.05f, 0.06f).Turn(0, 0, 30).At(0.28f, 0.26f, 0).In(Leaf),
        Egg(0.05f, 0.1f, 0.06f).At(0.16f, 0.3f, 0).In(DarkLeaf),
    ];

    /// <summary>
    /// Sculpted upright, then every piece gets the same turn and lift, so branch and rings stay on
    /// the trunk. The rings sit at 0.45, half the drum's length, and the lift is 0.01 less than the
    /// radius, which beds the log into the ground.
    /// </summary>
    static Clay[] FallenLog() => Array.ConvertAll<Clay, Clay>(
    [
        Join(0.04f, Drum(0.22f, 0.9f, 0.22f, 0.04f), Limb(default, new(0, 0.1f, 0.32f), 0.07f, 0.05f)).Net(0.025f).In(DarkWood),
        .. Rings(0.18f).At(0, 0.45f, 0),
    ], piece => piece.Turn(-90, -50, 0).At(0, 0.21f, 0));

    /// <summary>
    /// Layers are 0.22 thick but 0.18 apart, so neighbours overlap by 0.04. Each is narrower by
    /// 0.09 of the radius, from 1.1 down to 0.74 at the fifth; a fourteenth would turn negative.
    /// The sideways shift draws on the number of layers, not on a seed, so mesas with equal counts
    /// are shifted alike.
    /// </summary>
    static Clay Mesa(float radius, int layers) => Join(0.03f,
    [
        .. Enumerable.Range(0, layers).Select(i => Drum(radius * (1.1f - i * 0.09f), 0.22f, round: 0.08f)
            .At((Vary(layers, i) - 0.5f) * 0.08f, 0.09f + i * 0.18f, 0).Paint(((int[])[1, 0, 2])[i % 3])),
    ]).Net(0.022f).Own();

    /// <summary>
    /// The two blocks are dye and add no shape: at 2 wide they reach past the arch and colour level
    /// bands across it, from 0.36 to 0.48 and below 0.2.
    /// </summary>
    static Clay RockArch() => Join(0.08f,
        Tube(0.2f, 0.17f, new(-0.36f, 0.08f, 0), new(-0.28f, 0.55f, 0), new(0.05f, 0.76f, 0), new(0.32f, 0.5f, 0),
            new(0.38f, 0.08f, 0)),
        Block(2, 0.12f, 2).At(0, 0.42f, 0).Dye(2, 0.03f),
        Block(2, 0.4f, 2).Dye(1, 0.03f)).Net(0.022f).Own();

    // --- the desert

    /// <summary>A pumpkin's body.</summary>
    internal static Clay Ribbed(float radius, float height) => Join(0.015f, [.. Enumerable.Range(0, 8).Select(i =>
        Egg(radius * 0.55f, height / 2, radius * 0.42f).At(radius * 0.48f, height / 2 - 0.04f, 0).Turn(0, i * 45, 0))])
            .Net(0.018f);

    static Clay[] Spines(Clay body, int count, float height, float radius) =>
        [.. OnFront(body, 1, count, height, radius).Select(place => Ball(0.017f).At(place).In(Cream))];

    /// <summary>
    /// The other measures follow from radius. At 0.3 the body is built 0.63 high, Ribbed lowers it
    /// by 0.04, and the blossom at 0.63 sits just over the top at 0.59.
    /// </summary>
    static Clay[] BallCactus(float radius, Crayon petals)
    {
        var body = Ribbed(radius, radius * 2.1f);
        return [body.Own(0), .. Spines(body, 10, radius, radius), .. Orchard.Blossom(petals, radius * 0.4f)
            .At(0, radius * 2.1f, -0.03f)];
    }

    static Clay[] ArmedCactus()
    {
        var body = Join(0.04f,
            Limb(new(0, 0.1f, 0), new(0, 0.9f, 0), 0.17f),
            Tube(0.09f, 0.1f, new(0, 0.36f, 0), new(-0.32f, 0.42f, 0), new(-0.36f, 0.7f, 0)),
            Tube(0.09f, 0.1f, new(0, 0.5f, 0), new(0.3f, 0.56f, 0), new(0.34f, 0.82f, 0))).Net(0.022f);
        return [body.Own(0), .. Spines(body, 16, 0.5f, 0.5f), .. Orchard.Blossom(Coral, 0.09f).At(0.04f, 1.08f, -0.06f)];
    }

    static Clay[] PricklyPear()
    {
        // One pad serves three times. It is scaled and turned about its own middle before it is
        // moved; moved first, it would swing around the origin.
        var pad = Egg(0.2f, 0.26f, 0.08f);
        var body = Join(0.03f,
            pad.Scale(1.2f).At(0, 0.26f, 0),
            pad.Turn(0, 0, 35).At(-0.26f, 0.66f, 0),
            pad.Scale(0.85f).Turn(0, 0, -30).At(0.25f, 0.66f, 0)).Net(0.02f);
        return [body.Own(0), .. Spines(body, 14, 0.45f, 0.45f), Ball(0.06f).At(-0.38f, 0.9f, 0).In(Red), Ball(0.06f)
            .At(0.36f, 0.88f, 0).In(Red)];
    }

    // --- the vineyard

    static Clay[] Grapes(Crayon colour) =>
    [
        Join(0.005f, [.. new (float X, float Y)[] { (-1, 0), (0, 0.1f), (1, 0), (-0.5f, -0.85f), (0.5f, -0.85f), (0, -1.7f) }
            .Select(berry => Ball(0.044f).At(berry.X * 0.066f, berry.Y * 0.066f, 0))]).Net(0.012f).In(colour),
    ];

    /// <summary>
    /// Each bunch goes with a crown: its z, -0.28 and -0.24, is close to the crown's size, 0.28 and
    /// 0.23, so a bigger crown would swallow the grapes.
    /// </summary>
    static Clay[] Stake(int seed, float x, Crayon fruit) => ((Clay[])
    [
        Limb(default, new(0, 1, 0), 0.04f).In(Wood),
        Leaves(seed, 0.28f).At(0.03f, 0.3f, 0),
        Leaves(seed + 1, 0.23f).At(-0.03f, 0.7f, 0),
        .. Grapes(fruit).At(0.08f, 0.4f, -0.28f),
        .. Grapes(fruit).At(-0.08f, 0.76f, -0.24f),
    ]).At(x, 0, 0);

    /// <summary>
    /// The seed picks the three crowns, from seed - 1 to seed + 1, and also the turn: 1 gives 20
    /// degrees, any other number -20.
    /// </summary>
    static Clay[] Trellis(int seed, Crayon fruit) => ((Clay[])
    [
        Limb(new(-0.48f, 0, 0), new(-0.48f, 0.8f, 0), 0.045f).Twin().In(Wood),
        Limb(new(-0.55f, 0.35f, 0), new(0.55f, 0.35f, 0), 0.03f).In(Wood),
        Tube(0.05f, 0.03f, default, new(0.07f, 0.25f, -0.04f), new(-0.04f, 0.6f, 0)).In(DarkWood),
        .. Enumerable.Range(-1, 3).Select(i => Leaves(seed + i, 0.22f).At(i * 0.3f, 0.7f, 0)),
        .. Enumerable.Range(-1, 3).SelectMany(i => Grapes(fruit).At(i * 0.28f, 0.56f + Math.Abs(i) * 0.04f, -0.2f)),
    ]).Turn(seed == 1 ? 20 : -20);

    /// <summary>
    /// The crowns are placed by hand along the tube's curve, so a change to the arch has to be
    /// repeated there. Their index is their seed, so a place inserted early in the list reseeds
    /// those after it.
    /// </summary>
    static Clay[] Arbour() =>
    [
        Tube(0.045f, 0.045f, new(-0.45f, 0, 0), new(-0.42f, 0.6f, 0), new(0, 0.95f, 0), new(0.42f, 0.6f, 0),
            new(0.45f, 0, 0)).In(White),
        .. new (float X, float Y)[] { (-0.44f, 0.2f), (-0.38f, 0.68f), (0, 0.92f), (0.38f, 0.7f), (0.45f, 0.14f) }
            .Select((at, i) => Leaves(i, 0.2f).At(at.X, at.Y, 0)),
        .. Grapes(Plum).At(-0.2f, 0.72f, -0.16f),
        .. Grapes(Plum).At(0.22f, 0.7f, -0.18f),
    ];

    /// <summary>
    /// The stem starts at 0.42, below the big pumpkin's top at 0.52 - 0.04 = 0.48, so its root is
    /// hidden. It repeats the body's x and z and has to move along with it.
    /// </summary>
    static Clay[] Pumpkins() =>
    [
        Ribbed(0.34f, 0.52f).At(-0.1f, 0, 0.05f).In(Orange),
        Limb(new(-0.1f, 0.42f, 0.05f), new(-0.05f, 0.58f, 0.05f), 0.045f, 0.035f).In(DarkLeaf),
        Ribbed(0.18f, 0.3f).At(0.38f, 0, -0.18f).In(Yellow),
        Frond(0.4f, 0.2f).Turn(0, 120, 0).At(-0.2f, 0.04f, -0.15f).Own(1),
        Frond(0.4f, 0.3f).Turn(0, -20, 0).At(0.15f, 0.04f, 0.1f).Own(1),
    ];
}
