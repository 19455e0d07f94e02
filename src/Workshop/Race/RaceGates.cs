/*
 * Models the props at both ends of a race and sets them out as scene nodes. Meshes and materials
 * are static and made once; Start and Finish build new nodes round them through At. Start uses the
 * scene's own depths, with the line at 4.55, while Finish counts from its line at 0 back to the
 * garden, so its caller must place it. Fields are filled in the order written, so the materials
 * must stay above the props, and party and chequered above shadowless.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.TrackPieces;

namespace KAVRO.Workshop;

/// <summary>Where a race begins and where it ends.</summary>
public static class RaceGates
{
    /// <summary>
    /// These four are places in party's palette, not colours, so their order must follow that of
    /// its colour list.
    /// </summary>
    const int White = 0;
    const int Red = 1;
    const int Yellow = 2;
    const int Blue = 3;

    /// <summary>
    /// Its parts choose their colour with Paint and one of the numbers above, so one material
    /// serves poles, pennants, balloons and barrier.
    /// </summary>
    static readonly Material party = new("RaceParty") { Palette = Colours("FFFAF0 F0675C FFD24A 68A5E0"), Gloss = 0.45f };

    /// <summary>
    /// The tile is cream with two dark quarters set corner to corner, so it repeats as a
    /// chequerboard. The cream box is larger than the tile and leaves no bare edge. The arch's
    /// board asks for Material(1), which is this one's place in shadowless, so the order of that
    /// list matters.
    /// </summary>
    static readonly Material chequered = new("RaceChequered")
    {
        Pattern = new("RaceChequers", 64, 64, () => new Drawing(64, 64, 1)
            .Fill(Shape.Box(80, 80), Colour.Hex("FFFAF0"))
            .Fill(Shape.Box(32, 32).At(-16, 16) + Shape.Box(32, 32).At(16, -16), Colour.Hex("54413C"))
            .Finish()),
        PatternScale = 1 / 0.48f,
    };

    /// <summary>The arch would throw its shadow before the finishers' feet.</summary>
    static readonly Material[] shadowless = Array.ConvertAll([party, chequered], look => new Material($"{look}High")
    {
        Palette = look.Palette,
        Pattern = look.Pattern,
        PatternScale = look.PatternScale,
        CastsShadow = false,
    });

    /// <summary>
    /// The line is 2.88 by 0.48, or six by one of the 0.48 in the pattern's scale; keep to whole
    /// multiples if either changes. Its top lies only 0.015 above its origin, and Finish lifts it a
    /// little more.
    /// </summary>
    static readonly Prop line = new(new Sculpture("RaceLine", Block(2.88f, 0.04f, 0.48f, 0.015f).At(0, -0.005f, 0)).Mesh(), chequered);

    /// <summary>
    /// The poles stand at 1.6, outside the line's half width of 1.44, so they leave the way free.
    /// </summary>
    static readonly Prop flags = new(new Sculpture("RaceStartFlags",
    [
        .. Pole(1.5f, 0.06f).At(-1.6f, 0, 0),
        .. Pole(1.5f, 0.06f).At(1.6f, 0, 0),
        Pennant(Blue).At(-1.6f, 1.2f, 0),
        Pennant(Yellow).Mirror().At(1.6f, 1.2f, 0),
    ]) { Coarseness = 1.5f }.Mesh(), party);

    /// <summary>So high that the camera passes below.</summary>
    static readonly Prop arch = new(new Sculpture("RaceArch",
    [
        .. Pole(4.8f, 0.15f).At(-1.75f, 0, 0),
        .. Pole(4.8f, 0.15f).At(1.75f, 0, 0),
        Block(3.5f, 0.72f, 0.12f, 0.05f).At(0, 4.32f, 0).Material(1),
        Limb(new(-1.75f, 4.7f, 0), new(1.75f, 4.7f, 0), 0.08f).Paint(Red).Net(0.07f),
        Limb(new(-1.75f, 3.94f, 0), new(1.75f, 3.94f, 0), 0.08f).Paint(Red).Net(0.07f),
        Slab(Shape.Star(5, 0.66f, 0.38f, 0.1f), 0.26f).At(0, 4.6f, -0.12f).Paint(Yellow).Net(0.06f),
        .. Balloons(0).At(-2.05f, 1.2f, -0.2f),
        .. Balloons(1).At(2.05f, 1.2f, -0.2f),
    ]) { Coarseness = 1.5f }.Mesh(), shadowless);

    /// <summary>The runners wait on a round island, whose far half lies under the track.</summary>
    static readonly Prop paddock = new(new Sculpture("RacePaddock",
    [
        .. SkyIslands.Round(4, 1.9f),
        Shrub(1, 0.36f).At(-1.3f, 0.05f, -0.85f),
        Shrub(2, 0.3f).At(1.35f, 0.05f, -0.8f),
        .. Enumerable.Range(0, 7).SelectMany(i => Bloom(i, 0.12f).At(0, 0.05f, -1.55f + i % 2 * 0.2f).Turn((i - 3) * 13)),
    ]) { Coarseness = 0.7f }.Mesh(), Turf);

    /// <summary>What the finishers are seen against.</summary>
    static readonly Prop garden = new(new Sculpture("RaceGarden",
    [
        .. SkyIslands.Round(5, 2.5f),
        .. SkyIslands.Tree(3, 1.9f, 0.95f, Blossom, slot: 1).At(-1.55f, 0, 0.9f),
        .. SkyIslands.Tree(4, 2.1f, 1, Hedge, slot: 0).At(1.5f, 0, 1.1f),
        .. Enumerable.Range(0, 4).Select(i => Shrub(i, 0.42f).At((i - 1.5f) * 0.62f, 0.05f, 1.9f - i % 2 * 0.15f)),
        .. Enumerable.Range(0, 10).SelectMany(i => Bloom(i, 0.13f).At((i - 4.5f) * 0.42f, 0.06f, 0.2f + Things.Vary(i) * 0.9f)),
    ]) { Coarseness = 0.8f }.Mesh(), Turf);

    /// <summary>
    /// Seeds 2 and 3 carry on from the arch's 0 and 1. The colours come round after three, so seed
    /// 3 looks like seed 0.
    /// </summary>
    static readonly Prop balloons = new(new Sculpture("RaceBalloons",
    [
        .. Balloons(2).At(-1.75f, 0, 0),
        .. Balloons(3).At(1.75f, 0, 0),
    ]) { Coarseness = 1.5f }.Mesh(), party);

    /// <summary>Stands across a lane that ends.</summary>
    public static Prop Barrier { get; } = new(new Sculpture("RaceBarrier",
    [
        .. Enumerable.Range(0, 3).Select(i => Block(0.3f, 0.3f, 0.09f, 0.035f).At((i - 1) * 0.26f, 0.4f, 0).Paint(i == 1 ? White : Red)),
        Block(0.08f, 0.4f, 0.07f).At(-0.27f, 0.12f, 0).Paint(White),
        Block(0.08f, 0.4f, 0.07f).At(0.27f, 0.12f, 0).Paint(White),
    ]) { Coarseness = 10 }.Mesh(), party);

    /// <summary>It goes down before a runner, and springs up again. It turns the node "Board".</summary>
    public static Clip Knock { get; } = new("BarrierKnock", 0.9f, new Track("Board", Channel.Turn,
        new(0, new(50, 0, 0), Ease.Out),
        new(0.08f, new(100, 0, 0)),
        new(0.45f, new(85, 0, 0), Ease.Back),
        new(0.9f, Vector3.Zero)));

    /// <summary>In the scene's own places.</summary>
    public static SceneNode Start() => new("Start")
    {
        At(paddock, 2.9f, -0.01f),
        At(line, 4.55f),
        At(flags, 4.55f),
    };

    /// <summary>Its origin is on the line.</summary>
    public static SceneNode Finish() => new("FinishGate")
    {
        At(line, 0, 0.012f),
        At(arch, 0),
        At(balloons, GroundLength + 1.7f),
        At(garden, 2 * GroundLength, -0.01f),
    };

    /// <summary>
    /// Depth comes before height in the arguments, since most pieces stand at height 0. The small
    /// heights given by Start and Finish keep surfaces that overlap from lying in one plane. The
    /// node takes its mesh's name.
    /// </summary>
    static SceneNode At(Prop prop, float z, float y = 0) => new(prop.Mesh.Name, 0, y, z) { prop.Renderer() };

    /// <summary>Striped like a stick of candy, with a golden knob.</summary>
    static Clay[] Pole(float height, float radius) =>
    [
        .. Enumerable.Range(0, 7).Select(i => Drum(radius, height / 7 + radius * 0.4f, round: radius * 0.35f)
            .At(0, (i + 0.5f) * height / 7 - 0.05f, 0).Paint(i % 2 == 0 ? Red : White).Net(radius * 0.5f)),
        Ball(radius * 1.7f).At(0, height + radius, 0).Paint(Yellow).Net(radius * 0.6f),
    ];

    /// <summary>
    /// The pole's edge is at x = 0 and the tip at -0.58, so it flies to the left of wherever it is
    /// placed; the right-hand flag has to be mirrored.
    /// </summary>
    static Clay Pennant(int colour) =>
        Slab(Shape.Polygon(0.03f, (0, 0.2f), (0, -0.2f), (-0.58f, 0)), 0.06f).Turn(0, 25, 0).Paint(colour).Net(0.035f);

    /// <summary>Three, tied to the origin.</summary>
    static Clay[] Balloons(int seed) =>
    [
        .. Enumerable.Range(0, 3).SelectMany(i =>
        {
            // The outer two hang at height 0.95 and the middle one at 1.29 and 0.12 further back,
            // so the three don't run into a flat row. The colour below starts from 1, which leaves
            // out white, the colour of the strings.
            var place = new Vector3((i - 1) * 0.27f, 0.95f + i % 2 * 0.34f, i % 2 * 0.12f);
            // A collection expression has no type of its own, so without the cast SelectMany
            // couldn't tell what it is given.
            return (Clay[])
            [
                Egg(0.22f, 0.26f, 0.22f).At(place).Paint(1 + (i + seed) % 3).Net(0.06f),
                Limb(default, place, 0.018f).Paint(White).Net(0.02f),
            ];
        }),
    ];
}
