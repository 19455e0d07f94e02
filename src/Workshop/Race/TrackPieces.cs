/*
 * Models the turf and bridges that a track is laid from, and lends its materials, paint numbers
 * and plants to the islands. Each piece runs along z from -Lead to its length less Lead, with its
 * walking surface at about height 0. Ground and Bridge gather lumps of clay into a Prop, once, as
 * the class is initialised. The initialisers run from top to bottom, so the materials have to stay
 * above the pieces that use them. All is put together only when read, which lets it name
 * SkyIslands although that class needs Turf from here.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// Turf and bridges of the race. Each is level at height 0 from end to end, so they meet in any order. A lane is 0.9
/// wide, a runner 1 high.
/// </summary>
public static class TrackPieces
{
    public const float GroundLength = 3.81f;
    /// <summary>
    /// Twice GroundLength, so a bridge takes the place of two pieces of ground.
    /// </summary>
    public const float BridgeLength = 7.62f;

    /// <summary>A piece begins so far before its origin.</summary>
    public const float Lead = 0.55f;

    // the places of the two materials of all that is turf
    internal const int Lawn = 0;
    internal const int Hedge = 1;
    internal const int Earth = 2;
    internal const int Rock = 3;
    /// <summary>
    /// The count starts again at 0 because these four index the palette of trim, the second
    /// material. They only come out right together with Material(1): paint 1 is Hedge in the first
    /// material and Blossom in the second.
    /// </summary>
    internal const int Chalk = 0;
    internal const int Blossom = 1;
    internal const int Gold = 2;
    internal const int Bark = 3;

    // and of timber
    const int Plank = 0;
    const int OldPlank = 1;
    const int Beam = 2;
    const int Rope = 3;

    /// <summary>
    /// Must stay above Turf and timber, which would otherwise pick up null. It is the second entry
    /// in both, so Gold with Material(1) works on ground and bridges alike.
    /// </summary>
    static readonly Material trim = Four("RaceTrim", "FFFAF0 FF9BB0 FBD36B 9A623E");

    internal static readonly Material[] Turf =
    [
        new("RaceTurf")
        {
            Palette = Colours("74BE62 58A850 B57A4C 8F6650"),
            Pattern = new("RaceLawn", 256, 256, Mown),
            PatternScale = 1 / GroundLength,
            Gloss = 0.1f,
        },
        trim,
    ];

    static readonly Material[] timber = [Four("RaceTimber", "AE7E58 966A4A 6B4530 F3DDB0"), trim];

    /// <summary>
    /// Bushes stand 0.3 inside the outer end, here at z -0.25 and for GroundEnd at 2.96.
    /// GroundMiddle has none, so it can be repeated between the two.
    /// </summary>
    public static Prop GroundStart { get; } = Ground("GroundStart", 1, [.. Corner(1, -Lead + 0.3f)]);
    public static Prop GroundMiddle { get; } = Ground("GroundMiddle", 2, []);
    public static Prop GroundEnd { get; } = Ground("GroundEnd", 3, [.. Corner(2, GroundLength - Lead - 0.3f)]);

    /// <summary>
    /// The widths hold three, two and one lanes of 0.9 with a little to spare, and the lines mark
    /// where lanes meet: at -0.45 and 0.45 for three, at 0 for two.
    /// </summary>
    public static Prop BridgeLarge { get; } = Bridge("BridgeLarge", 2.9f, -0.45f, 0.45f);
    public static Prop BridgeMedium { get; } = Bridge("BridgeMedium", 1.95f, 0);
    public static Prop BridgeSmall { get; } = Bridge("BridgeSmall", 1.15f);

    /// <summary>All that a track is put together from.</summary>
    public static IEnumerable<Made?> All =>
    [
        .. new[] { GroundStart, GroundMiddle, GroundEnd, BridgeLarge, BridgeMedium, BridgeSmall, Crates.Braced, Crates.Slatted }
            .Concat(SkyIslands.All)
            .SelectMany(prop => (Mesh?[])[prop.Mesh, prop.FarMesh]),
        RaceGates.Barrier.Mesh,
        Turf[0].Pattern,
    ];

    /// <summary>
    /// Exactly one space may part the colours, since two in a row would hand Colour.Hex an empty
    /// string.
    /// </summary>
    internal static Colour[] Colours(string colours) => Array.ConvertAll(colours.Split(' '), Colour.Hex);

    internal static Material Four(string name, string colours) => new(name) { Palette = Colours(colours) };

    /// <summary>Stripes across the way, which show the speed, and a few blades.</summary>
    static Pixels Mown()
    {
        var drawing = new Drawing(256, 256, 1).Fill(Shape.Box(300, 300), Colour.White);
        // The darker bands cover -96 to -32 and 32 to 96. That leaves 64 of white in the middle
        // and 32 at either end, which join to another 64 when the pattern repeats. As one repeat
        // is one GroundLength, the stripes run on evenly from piece to piece.
        foreach (var y in (float[])[-64, 64])
            drawing.Fill(Shape.Box(300, 64).At(0, y), Colour.Hex("E2F0E0"), 3);
        for (var i = 0; i < 60; i++)
        {
            var blades = Shape.Line(0, 0, 0, 6, 1.6f, 0.6f) + Shape.Line(1.5f, 0, 4, 4.5f, 1.6f, 0.6f).Mirror();
            // Blades grow upwards by 6, so y is shifted by 124 and not 120. They then stay within
            // the edge at 128 on all sides, and none is cut off where the pattern repeats.
            drawing.Fill(blades.At(Vary(i, 1) * 240 - 120, Vary(i, 2) * 240 - 124), Colour.Hex("C4DEC2"));
        }
        return drawing.Finish();
    }

    /// <summary>
    /// The dashes between lanes lie at a quarter and three quarters of the length, so their spacing
    /// of 1.905 carries on across the joint with the next piece. Both verges get seeds of their
    /// own, seed and seed + 10, so the sides differ.
    /// </summary>
    static Prop Ground(string name, int seed, Clay[] more) => Prop.NearAndFar("Race" + name, 2.6f, Turf,
    [
        // its round ends reach under the neighbours
        Block(3.1f, 0.3f, GroundLength + 0.2f, 0.1f).At(0, -0.15f, GroundLength / 2 - Lead).Paint(Lawn).Unshaded(),
        Soil(seed, 1.6f, GroundLength / 2).At(0, 0, GroundLength / 2 - Lead),
        Verge(seed, -1),
        Verge(seed + 10, 1),
        .. from x in (float[])[-0.45f, 0.45f]
           from i in Enumerable.Range(0, 2)
           select Block(0.07f, 0.04f, 1.1f, 0.02f).At(x, -0.008f, (i + 0.5f) * GroundLength / 2 - Lead).Paint(Chalk).Material(1).Unshaded(),
        .. Enumerable.Range(0, 4).SelectMany(i =>
            Bloom(i + seed, 0.1f).At(i % 2 == 0 ? -1.52f : 1.52f, 0.17f, (i + Vary(seed, i)) * 0.85f - 0.3f)),
        .. more,
    ]);

    /// <summary>Lumps of grass that hang over one side.</summary>
    static Clay Verge(int seed, int side) => Join(0.1f,
    [
        .. Enumerable.Range(0, 7).Select(i => Egg(0.2f + Vary(seed, i) * 0.1f, 0.19f + Vary(seed, i + 7) * 0.05f, 0.36f)
            .At(side * (1.58f + Vary(seed, i + 14) * 0.05f), -0.06f, (i + 0.5f) * GroundLength / 7 - Lead)),
    ]).Paint(Hedge).Net(0.1f);

    /// <summary>Earth below a lawn of that half width and half length: it bulges out, and hangs down in lumps.</summary>
    internal static Clay Soil(int seed, float wide, float along) => Join(wide * 0.16f,
    [
        Block(wide * 2, wide * 0.42f, along * 2, wide * 0.18f).At(0, -0.12f - wide * 0.21f, 0).Paint(Earth),
        .. Enumerable.Range(0, 6).Select(i =>
        {
            // Six lumps in two columns and three rows: i % 2 picks the side and i / 2 - 1 the row,
            // so i = 3 is on the right in the middle row.
            var top = new Vector3((i % 2 * 2 - 1) * wide * 0.74f, -0.2f - wide * 0.45f, (i / 2 - 1) * along * 0.58f);
            // The tip is drawn in towards the middle and let down by at least 0.4 of the half
            // width, so the soil narrows as it hangs.
            var tip = top * new Vector3(0.6f, 1, 0.8f) - Vector3.UnitY * wide * (0.4f + Vary(seed, i) * 0.5f);
            return Limb(top, tip, wide * (0.38f + Vary(seed, i + 6) * 0.07f), wide * 0.12f).Paint(Earth);
        }),
        Limb(new(0, -wide * 0.75f, 0), new(0, -wide * 1.6f, 0), wide * 0.5f, wide * 0.12f).Paint(Earth),
        Block(wide * 4, wide * 2, along * 4).At(0, -wide * 1.95f, 0).Dye(Rock, wide * 0.4f),
    ]).Net(wide * 0.12f);

    /// <summary>Bushes that round off an end.</summary>
    static Clay[] Corner(int seed, float z) => [Shrub(seed, 0.3f).At(-1.68f, 0.05f, z), Shrub(seed + 5, 0.3f).At(1.68f, 0.05f, z)];

    /// <summary>
    /// The first ball sits on top and the other four go round it, 1.6 radians apart, which is just
    /// over a quarter turn.
    /// </summary>
    internal static Clay Shrub(int seed, float size) => Join(size * 0.2f,
    [
        .. Enumerable.Range(0, 5).Select(i => Ball(size * (0.55f + Vary(seed, i) * 0.15f))
            .At(i == 0 ? new(0, size * 0.6f, 0) : new Vector3(MathF.Cos(i * 1.6f), 0.2f, MathF.Sin(i * 1.6f)) * size * 0.55f)),
    ]).Paint(Hedge).Net(size * 0.25f);

    /// <summary>A flower's head that looks up at the runners.</summary>
    internal static Clay[] Bloom(int kind, float size) =>
    [
        Join(size * 0.1f,
        [
            .. Enumerable.Range(0, 5).Select(i => Egg(size * 0.42f, size * 0.24f, size * 0.5f).At(0, 0, size * 0.6f).Turn(0, i * 72, 0)),
        ]).Turn(-25, 0, 0).Paint(kind % 2 == 0 ? Chalk : Blossom).Material(1).Net(size * 0.3f),
        Ball(size * 0.36f).At(0, size * 0.16f, -size * 0.08f).Paint(Gold).Material(1).Net(size * 0.36f),
    ];

    /// <param name="lines">Where two of its lanes meet.</param>
    static Prop Bridge(string name, float width, params float[] lines)
    {
        const int planks = 12;
        // Comes to 0.635. Planks are 0.07 shorter than that, which leaves gaps between them. Their
        // random turn is divided by the width, so the ends of a wide plank swing no further than
        // those of a narrow one, about 0.013, and neighbours do not touch.
        const float pitch = BridgeLength / planks;
        const float middle = BridgeLength / 2 - Lead;
        // The outer posts stand 0.2 inside the ends, at -0.35 and 6.87, so they do not run into
        // those of a bridge that follows.
        float[] posts = [-Lead + 0.2f, middle, BridgeLength - Lead - 0.2f];
        var edge = width / 2 + 0.05f;
        return Prop.NearAndFar("Race" + name, 1.2f, timber,
        [
            .. Enumerable.Range(0, planks).Select(i => Block(width + Vary(i, 1) * 0.16f, 0.13f, pitch - 0.07f, 0.05f)
                .Turn(0, (Vary(i, 2) - 0.5f) * 3 / width, 0)
                .At((Vary(i, 3) - 0.5f) * 0.08f, -0.063f, (i + 0.5f) * pitch - Lead)
                .Paint(i % 2 == 0 ? Plank : OldPlank)
                .Unshaded()),
            .. lines.Select(x => Block(0.06f, 0.04f, BridgeLength, 0.02f).At(x, -0.004f, middle).Paint(Rope).Unshaded()),
            .. ((float[])[-edge, edge]).SelectMany(x => (Clay[])
            [
                Block(0.2f, 0.2f, BridgeLength, 0.06f).At(x * 0.9f, -0.21f, middle).Paint(Beam).Unshaded(),
                Railing(x, posts[0], posts[1]),
                Railing(x, posts[1], posts[2]),
                .. posts.Select(z => Limb(new(x, -0.45f, z), new(x, 0.4f, z), 0.075f).Paint(Beam).Net(0.06f)),
                .. posts.Select(z => Ball(0.105f).At(x, 0.48f, z).Paint(Gold).Material(1).Net(0.07f)),
            ]),
        ]);
    }

    /// <summary>
    /// Seven points along half a sine wave: the rope is at 0.36 at both posts, just below their
    /// tops at 0.4, and sags to 0.16 midway.
    /// </summary>
    static Clay Railing(float x, float from, float to) => Tube(0.04f, 0.04f,
    [
        .. Enumerable.Range(0, 7).Select(i => new Vector3(x, 0.36f - MathF.Sin(i * MathF.PI / 6) * 0.2f, float.Lerp(from, to, i / 6f))),
    ]).Paint(Rope).Net(0.04f).Unshaded();
}
