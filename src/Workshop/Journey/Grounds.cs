/*
 * Builds the blocks of ground as sprites, one array for each kind of ground. For each function in
 * a list, Kind sculpts a body in variant i % 3, adds the Lip over the far edges if the body is
 * seamless, and lays the function's pieces on top as a second model, all inside the lambda given
 * to Photographer.Sprite. Bodies have their upper face at y = 0, which is the level that strewn
 * things are placed against, and their square blocks are turned 45 degrees to fit the tile.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Land;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>The blocks that islands are made of. What lies on them is low, so that nobody takes it for an obstacle.</summary>
public static partial class Grounds
{
    /// <param name="IsSeamless">It melts into its neighbours, where rocks and paving keep their joints.</param>
    sealed record Body(string Name, Func<int, Clay[]> Sculpt, bool IsSeamless);

    /// <summary>
    /// Static fields are set in the order they are written, so the four bodies must stay above the
    /// sprite arrays; below them, Kind would be handed null.
    /// </summary>
    static readonly Body soil = new(nameof(Soil), Soil, IsSeamless: true);
    static readonly Body patchy = new(nameof(Patchy), Patchy, IsSeamless: true);
    static readonly Body crag = new(nameof(Crag), Crag, IsSeamless: false);
    static readonly Body paving = new(nameof(Paving), Paving, IsSeamless: false);

    // each: the top, its patches, the side, and what shows in the side
    const string Grass = "96D06A 88C660 C98A54 A96C42";
    const string LightGrass = "9CD46C AEDE7A C98A54 A96C42";
    const string PaleGrass = "A4D672 96CE68 C98A54 A96C42";
    const string DarkGrass = "7CC462 68B458 B87A4C 95603C";
    const string DeepGrass = "84CA68 97D472 B87A4C 95603C";
    const string Dune = "EDD098 E6C286 E3A56C CC8856";
    const string Flags = "E4B982 EED09E D9955F BE7A4C";
    const string Clayey = "E6BE8A DAAD78 BE8352 9E6840";
    const string Humus = "D6A670 C4935E A87046 875636";

    public static readonly Sprite[] Turf = Kind("Turf", soil, Grass,
        [() => Blades(1, 2), () => Clover(2, 3), () => [.. Blades(3, 1), .. Pebbles(5, 2)]]);

    /// <summary>
    /// With six entries each body serves twice: entries 0 and 3 share variant 0, so what lies on
    /// them has to tell them apart.
    /// </summary>
    public static readonly Sprite[] Meadow = Kind("Meadow", patchy, LightGrass,
    [
        () => Daisies(1, 3, Yellow), () => Blades(4, 2), () => Daisies(2, 2, White), () => Clover(6, 4),
        () => Daisies(3, 4, Pink), () => [.. Blades(8, 1), .. Daisies(5, 2, Violet)],
    ]);

    public static readonly Sprite[] Moss = Kind("Moss", patchy, DarkGrass,
        [() => Blades(2, 3), () => Pebbles(1, 3), () => Daisies(7, 2, Sky)]);

    public static readonly Sprite[] Lawn = Kind("Lawn", soil, PaleGrass,
    [
        () => Clover(1, 2), () => Daisies(4, 3, White), () => Blades(5, 3), () => Daisies(6, 1, Coral),
        SteppingStones, () => [.. Clover(9, 2), .. Ladybird().At(0.25f, 0, -0.2f)],
    ]);

    public static readonly Sprite[] Glade = Kind("Glade", soil, DeepGrass,
        [() => Clover(3, 5), () => Daisies(8, 3, White), () => Blades(7, 2)]);

    /// <summary>
    /// The empty list is a bare block: Kind then adds no second model.
    /// </summary>
    public static readonly Sprite[] Sand = Kind("Sand", patchy, Dune,
    [
        () => Ripples(0), () => [], () => [.. Pebbles(2, 1), Starfish().At(-0.3f, 0, -0.15f)], () => Ripples(1),
        () => [Shell().At(0.3f, 0, -0.1f)], () => Pebbles(4, 3),
    ]);

    public static readonly Sprite[] Sandstone = Kind("Sandstone", soil, Flags,
        [() => Slabs(0, 3), () => Slabs(1, 5), () => [.. Slabs(2, 2), .. Pebbles(7, 2)]]);

    public static readonly Sprite[] Loam = Kind("Loam", patchy, Clayey,
        [() => Pebbles(3, 3), () => Blades(6, 1), PawPrints]);

    public static readonly Sprite[] ForestFloor = Kind("ForestFloor", patchy, Humus,
        [() => FallenLeaves(1, 3), () => [.. FallenLeaves(2, 2), .. Pebbles(6, 1)], () => FallenLeaves(4, 5)]);

    public static readonly Sprite[] BrownCrags = Kind("BrownCrag", crag, "E0AE7C EBC496 BC8052 976040",
    [
        () => Pebbles(1, 2), () => Blades(3, 2), () => Daisies(2, 2, White), () => Crystals(Pink), () => Crystals(Sky),
    ]);

    public static readonly Sprite[] GreyCrags = Kind("GreyCrag", crag, "CFCBD6 E0DDE6 A29CB2 837D98",
        [() => Pebbles(8, 2), () => Clover(4, 3), () => Slabs(3, 3)]);

    public static readonly Sprite[] DarkPaving = Paved("DarkPaving", "BCA6E6 D6C6F4 9580C8 7764AC");
    public static readonly Sprite[] LightPaving = Paved("LightPaving", "EADCC4 EBC070 C9AFD8 A48CC2");

    /// <summary>A pond, and a hillock on which a tree may stand.</summary>
    public static readonly Sprite[] Impassable = Kind("Impassable", soil, Grass, [() => Pond().Scale(0.88f), () => Hillock().Scale(0.88f)]);

    static Sprite[] Paved(string name, string colours) => Kind(name, paving, colours,
    [
        () => [Inlay(Shape.Star(5, 34, 18, 4))],
        () => [Inlay(Shape.Box(24, 24, 6).At(17, 17).Around(4).Turn(45))],
        () => [Inlay(Shape.Circle(30).Ring(8) + Shape.Circle(10))],
        () => [Inlay(Shape.Circle(30) - Shape.Circle(24).At(17, 10))],
    ]);

    /// <summary>Three bodies take turns under what lies on them.</summary>
    static Sprite[] Kind(string name, Body body, string colours, Func<Clay[]>[] strewn) =>
    [
        .. strewn.Select((things, i) => Photographer.Sprite($"Land{name}{i}", () =>
        {
            // The name holds the body and its variant but not the kind of ground, for Sculpt
            // depends on nothing else: Turf0 and Lawn0 both ask for Soil0 and differ in the
            // colours handed over beside it.
            var block = Model($"{body.Name}{i % 3}", body.Sculpt(i % 3), colours, Gloss);
            if (body.IsSeamless)
                block.Add(Lip(colours, i % 3));
            // The pattern matches only a list with at least one piece, so a bare block gets no
            // empty model.
            if (things() is [_, ..] pieces)
                block.Add(Model($"{name}{i}", pieces, colours));
            return block;
        }, 220, 216, Shots.Garden with { Pivot = new(0.5f, 0.66f) })),
    ];

    // --- bodies: sculpted square, then turned on their corner

    /// <summary>A little more than the 1.414 of a tile, so that the round edge lies under or over the neighbour.</summary>
    const float Side = 1.5f;

    /// <summary>
    /// Shared by the body's model and by Lip, so that the bulges over the far edges shine like the
    /// block they belong to.
    /// </summary>
    const float Gloss = 0.05f;

    /// <summary>
    /// Only the sod is turned here, since Earth turns itself; another turn would set the two askew.
    /// </summary>
    static Clay[] Soil(int seed) => [Sod(seed).Turn(0, 45, 0).Own(), Earth(seed)];

    /// <summary>
    /// The patches are dye within the sod's own Join, and come after its turn, so their spots are
    /// measured along the tile and not along the block's sides.
    /// </summary>
    static Clay[] Patchy(int seed) =>
    [
        Join(0,
        [
            Sod(seed).Turn(0, 45, 0),
            .. Strewn(seed, 3, 0.42f).Select(patch =>
                Egg(0.2f + Vary(seed, patch.Number) * 0.12f, 0.3f, 0.2f).At(patch.Place).Dye(1, 0.12f)),
        ]).Net(0.025f).Own(),
        Earth(seed),
    ];

    /// <summary>It hangs over the two sides that are seen in drops, as icing does.</summary>
    static Clay Sod(int seed) => Join(0.05f,
    [
        Block(Side, 0.2f, Side, 0.045f).At(0, -0.1f, 0),
        .. Enumerable.Range(0, 10).Select(i =>
        {
            // Numbers 0 to 4 and 5 to 9 both run from -0.56 to 0.56 along a side. With 0.14 for
            // the drop itself that makes 0.7, inside the block's corner at 0.75.
            var along = (i % 5 - 2) * 0.28f;
            // The drop's middle is at the sod's lower edge, y = -0.2, and its front at -0.705 -
            // 0.055 = -0.76, just outside the block's face at -0.75, so it bulges out a little.
            var drop = Egg(0.14f, 0.09f + Vary(seed, i) * 0.06f, 0.055f).At(along, -0.2f, 0.045f - Side / 2);
            return i < 5 ? drop : drop.Turn(0, -90, 0);
        }),
    ]).Net(0.025f);

    /// <summary>
    /// At 1.42 the earth is narrower than the sod's 1.5, which leaves an overhang of 0.04 on each
    /// side, and its top at -0.09 is hidden in the sod. The wide block is dye for the lower part,
    /// tilted by -3, 0 or 3 degrees for seeds 0 to 2. Of the four stones, i / 2 is whole-number
    /// division: 0 and 1 stay on one seen face, 2 and 3 turn to the other.
    /// </summary>
    static Clay Earth(int seed) => Join(0.12f,
    [
        Block(1.42f, 0.62f, 1.42f, 0.14f).At(0, -0.4f, 0).Paint(2),
        Block(1.3f, 0.4f, 1.3f, 0.2f).At(0, -0.72f, 0).Paint(2),
        Block(3, 1, 3).Turn(0, 0, seed * 3 - 3).At(0, -1.17f, 0).Dye(3, 0.08f),
        .. Enumerable.Range(0, 4).Select(i => Egg(0.07f + Vary(seed, i + 20) * 0.06f, 0.055f, 0.05f)
            .At(i % 2 * 0.7f - 0.55f + Vary(seed, i + 30) * 0.4f, -0.42f - Vary(seed, i + 40) * 0.16f, -0.71f)
            .Turn(0, i / 2 * -90, 0)
            .Paint(3)
            .Soft(0.01f)),
    ]).Turn(0, 45, 0).Net(0.03f).Own();

    /// <summary>
    /// The seed moves the dyed patch to x = -0.15, 0 or 0.15, and Underside uses it to shift the
    /// tip of its main spike by 0.08 a step.
    /// </summary>
    static Clay[] Crag(int seed) =>
    [
        Join(0,
            Block(1.46f, 0.26f, 1.46f, 0.12f).Turn(0, 45, 0).At(0, -0.13f, 0),
            Egg(0.4f, 0.3f, 0.3f).At(seed * 0.15f - 0.15f, 0, 0.1f).Dye(1, 0.2f)).Net(0.03f).Own(),
        Underside(seed),
    ];

    /// <summary>
    /// The slab is the same for each seed; only the rock beneath changes. Its width of 1.44 is less
    /// than Side, and it gets no Lip, so the joints stay visible.
    /// </summary>
    static Clay[] Paving(int seed) => [Block(1.44f, 0.24f, 1.44f, 0.09f).Turn(0, 45, 0).At(0, -0.12f, 0)
        .Own(0), Underside(seed)];

    /// <summary>Rock that hangs in the air, in blunt spikes.</summary>
    static Clay Underside(int seed) => Join(0.1f,
    [
        Block(1.3f, 0.3f, 1.3f, 0.14f).Turn(0, 45, 0).At(0, -0.3f, 0).Paint(2),
        Limb(new(0, -0.6f, -0.1f), new(seed * 0.08f - 0.08f, -1.36f, -0.1f), 0.52f, 0.1f).Paint(2),
        .. new Vector3[] { new(-0.55f, 0, -0.08f), new(0.55f, 0, -0.08f), new(-0.2f, 0, -0.48f), new(0.25f, 0, -0.42f) }
            .Select((foot, i) => Limb(foot with { Y = -0.42f }, (foot * 0.9f) with { Y = -0.72f - Vary(seed, i) * 0.3f },
                0.28f, 0.08f)
                .Paint(2)),
        Block(4, 1, 4).At(0, -1.3f, 0).Dye(3, 0.5f),
    ]).Net(0.035f).Own();
}
