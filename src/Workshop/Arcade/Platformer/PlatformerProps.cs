/*
 * Makes the sprites of the platformer's hazards, platforms, trees and bones. Most properties call
 * Photograph when first read, with a frame, an outline and a function that builds the model;
 * Photograph sets up light and pivot and hands the scene to Photographer. Platform,
 * SteppingStones, Shards, Coral and Thorny make the shapes that several pictures share. A frame is
 * in scene units of 100 pixels and also places the pivot, so a model that grows may need a larger
 * one. The balloon's shine and burst, the bubble and the shadow are drawn flat instead.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Miniatures;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// What the platformer's hero meets: photographs as large as their models, with their pivot at the model's origin.
/// What hurts has a heavy dark outline and hot colours, what helps a light one, and scenery has none.
/// </summary>
public static partial class PlatformerProps
{
    /// <summary>
    /// Stays above BalloonShine, whose initializer uses it: static initializers run in the order of
    /// the text.
    /// </summary>
    static readonly (string Colour, float Width) danger = ("3A1C2C", 0.075f);

    /// <summary>
    /// Thorny paints its thorns with the third colour, so a palette for it needs at least three;
    /// the fourth is Branch's wood.
    /// </summary>
    const string Bramble = "D0487C 8C2C6C FFF0C8 8A5638";

    /// <summary>
    /// The arc of 190 sets nine thorns from about -84 to 84 degrees off the top, so the underside
    /// stays bare.
    /// </summary>
    public static Sprite Bush => field ??= Photograph("Bush", (-1.4f, -0.65f, 1.4f, 1.5f), danger, () =>
        new("Bramble", Bramble,
        Thorny(Join(0.08f,
            Ball(0.56f).At(0, 0.48f, 0),
            Ball(0.45f).At(0.52f, 0.1f, -0.15f).Twin(),
            Ball(0.4f).At(0, 0, -0.4f),
            Block(4, 1, 4).At(0, -0.6f, 0).Dye(1, 0.8f)), new(0, 0.1f, 0), 1.5f, 9, 4, 0.27f, arc: 190)));

    /// <summary>A thorny crown that hangs over the way, from a trunk that stands behind it.</summary>
    public static Sprite LowTree => field ??= Photograph("LowTree", (-2.3f, -4.2f, 2.6f, 3.4f), danger, () =>
        new("BrambleTree", Bramble,
        Thorny(Leafage(4, 1.65f, 1.95f, 0.62f).At(0, 0.92f, 0), new(0, 0.92f, 0), 3, 17, 11, 0.32f)),
        behind: () => new("BrambleTrunk", "B98A66", Join(0.3f,
            Tube(0.34f, 0.22f, new(1.5f, -3.75f, 2), new(1.6f, -2.4f, 2), new(1.1f, -1, 2), new(0.2f, 0.3f, 2)),
            Limb(new(1.5f, -3.5f, 2), new(0.95f, -3.85f, 1.9f), 0.22f, 0.12f),
            Limb(new(1.5f, -3.5f, 2), new(2.1f, -3.85f, 1.9f), 0.22f, 0.12f)).Net(0.06f)));

    public static Sprite Cloud => field ??= Platform("Cloud", "FFFFFF C4E0FA", "3F7CC4");

    public static Sprite EveningCloud => field ??= Platform("EveningCloud", "FFF6E8 C8B4F5", "4C3488");

    /// <summary>
    /// Each eye is an egg whose top is cut off by a slanted block. Twin follows the move to x =
    /// 0.3, so the mirrored eye lands on the other side with the opposite slant.
    /// </summary>
    public static Sprite RainCloud => field ??= Photograph("RainCloud", (-1.8f, -1.8f, 1.8f, 1.3f), danger, () => new(
        "RainCloud", "6C74A4 FFD83C 5CB8F5 FFFFFF", [
            Join(0.12f,
                Ball(0.85f).At(-0.15f, 0.25f, 0),
                Ball(0.62f).At(0.7f, 0.15f, 0),
                Ball(0.5f).At(1.1f, -0.2f, 0).Twin(),
                Egg(1.3f, 0.42f, 0.7f).At(0, -0.3f, 0)).Net(0.05f),
            Slab(Shape.Polygon(0.02f, (-0.15f, -0.5f), (0.3f, -0.5f), (0.12f, -0.9f), (0.38f, -0.9f), (-0.2f, -1.62f),
                (-0.06f, -1.1f), (-0.32f, -1.1f)), 0.2f)
                .At(0, 0, -0.75f).Paint(1).Net(0.025f),
            Limb(new(0.8f, -0.95f, 0), new(0.8f, -1.2f, 0), 0.04f, 0.13f).Twin().Paint(2).Net(0.03f),
            Join(0, Egg(0.2f, 0.17f, 0.1f), Block(1, 0.4f, 1, 0.01f).Turn(0, 0, 24).At(0, 0.22f, 0).Cut())
                .At(0.3f, 0.12f, -0.85f).Twin()
                .Paint(3).Net(0.02f),
        ]));

    /// <summary>White, to be tinted: whole, then bursting. Its thorns tell that it isn't to be touched.</summary>
    public static Sprite[] Balloon => field ??=
    [
        Photograph("ThornyBalloon", (-1.5f, -2.5f, 1.5f, 1.7f), danger, () => new("ThornyBalloon", "FFFFFF FFFFFF FFFFFF",
            [.. Thorny(BalloonBody, new(0, 0.14f, 0), 1.1f, 11, 0, 0.36f, arc: 290), .. BalloonTail]) { Gloss = 0.8f }),
        .. Enumerable.Range(0, 5).Select(Burst),
    ];

    /// <summary>Lies over a whole balloon: a tint would take the highlight and the angry eyes with it.</summary>
    public static Sprite BalloonShine { get; } = Drawing.Sprite("PlatformerBalloonShine", 200, 240, d =>
    {
        // The turned box slices off the oval's upper part; the flipped copy, added below, makes
        // the other eye with the slant reversed.
        var eye = Shape.Oval(17, 21).At(-30, 6) - Shape.Box(70, 30).Turn(-24).At(-26, 26);
        var pupil = Shape.Circle(7).At(-27, 0);
        return d
            .Fill(Shape.Oval(68, 76).At(0, 18), Colour.White.WithAlpha(0.3f), 44)
            .Fill(Shape.Arc(66, 22, 66, 15).At(0, 20), Colour.White.WithAlpha(0.85f), 4)
            .Fill(Shape.Circle(7).At(68, 24), Colour.White.WithAlpha(0.85f), 4)
            .Clay(eye + eye.Flip(), Colour.White, line: 5, rim: 0, lineColour: Colour.Hex(danger.Colour))
            .Fill(pupil + pupil.Flip(), Colour.Hex(danger.Colour));
    }, fineness: 1);

    public static Sprite[] CanyonRocks => field ??= SteppingStones("CanyonRock", "FFE4A8 D9784A B85C3C", "6B3424");

    public static Sprite[] CrystalRocks => field ??= SteppingStones("CrystalRock", "D8F8FF 7C8CE0 5C64BC", "1C2458");

    public static Sprite FallingStone => field ??= Photograph("FallingStone", Around(1), danger, () =>
        new("FallingStone", "9488B0", Rock(2, 1.55f, 1.5f).Net(0.035f)), mirrors: true);

    /// <summary>
    /// At half size and with the foot at -0.55, the tallest tip comes to 2.35 * 0.5 - 0.55, about
    /// 0.63, so the origin lies near the middle.
    /// </summary>
    public static Sprite SmallStone => field ??= Photograph("SmallStone", (-0.95f, -0.8f, 0.95f, 0.9f), danger, () =>
        Shards("SmallStone", 0.5f, -0.55f));

    public static Sprite SlopeStone => field ??= Photograph("SlopeStone", (-1.15f, -0.7f, 1.15f, 1.15f), danger, () => new(
        "SlopeStone", "6A6078 FFF0F8",
        Join(0, Rock(4, 1.55f, 1.35f), Egg(0.9f, 0.4f, 1).At(-0.1f, 0.66f, 0).Dye(1, 0.04f)).At(0, 0.25f, 0).Net(0.03f),
        Rock(6, 0.7f, 0.55f).At(0.55f, -0.2f, -0.5f).Net(0.03f)));

    /// <summary>
    /// The outline is as wide as that of danger, but blue. The line on the front spirals out from
    /// 0.05 to 0.655 in a little over one and a half turns. Nearest lays its points on a ball of
    /// 0.65, just inside the snow's 0.66, so the line half sinks in.
    /// </summary>
    public static Sprite Snowball => field ??= Photograph("Snowball", Around(0.9f), ("27407C", 0.075f), () => new(
        "Snowball", "E8F2FF 7CB0EC",
        Join(0.08f, [Ball(0.66f), .. Times(9, i =>
            Ball(0.17f).At(0.54f, 0, -0.08f).Turn(0, 0, i * 40 + Vary(1, i) * 20))]).Net(0.03f),
        Tube(0.03f, 0.05f, [.. Enumerable.Range(0, 12).Select(i =>
            Ball(0.65f).Nearest(new(MathF.Cos(i * 0.9f) * (0.05f + i * 0.055f),
                MathF.Sin(i * 0.9f) * (0.05f + i * 0.055f), -0.6f)))])
            .Paint(1).Net(0.02f)), spins: true);

    /// <summary>
    /// The spikes start at 0.45, inside the ball of 0.55, so no gap shows at their feet.
    /// </summary>
    public static Sprite Sphere => field ??= Photograph("Sphere", Around(1), danger, () =>
        new Miniature("Sphere", "FF4C7C FFD83C",
        Ball(0.55f).Net(0.04f),
        Join(0, Times(10, i => Limb(new(0.45f, 0, 0), new(0.8f, 0, 0), 0.15f, 0.03f).Turn(0, 0, i * 36))).Paint(1)
            .Net(0.025f),
        Slab(Shape.Star(4, 0.36f, 0.14f, 0.03f), 0.2f).At(0, 0, -0.52f).Paint(1).Net(0.02f)) { Gloss = 0.7f }, spins: true);

    public static Sprite FloorRock => field ??= Photograph("FloorRock", (-1.25f, -0.35f, 1.25f, 1.8f), danger, () =>
        Shards("FloorRock", 0.68f, 0));

    /// <summary>
    /// The rocks widen upwards, from 1.7 to 2.96. Turned by 180 degrees, the large crystal hangs
    /// from -1.25 and ends at -4.15, just inside the frame's bottom of -4.3.
    /// </summary>
    public static Sprite CeilingRock => field ??= Photograph("CeilingRock", (-1.7f, -4.3f, 1.7f, 3.3f), danger, () =>
        new Miniature(
        "CeilingRock", "FF5C4C FF9C6C B890B4",
        Join(0.06f, Times(4, i => Rock(i + 1, 1.7f + i * 0.42f, 1.7f).At(i % 2 * 0.2f - 0.1f, i * 1.25f - 1.1f, -0.3f)))
            .Paint(2).Net(0.07f),
        Crystal(0.45f, 2.9f).Turn(0, 0, 180).At(0, -1.25f, 0),
        Crystal(0.2f, 0.9f).Turn(0, 0, 235).At(0.5f, 0.2f, -1),
        Crystal(0.2f, 0.9f).Turn(0, 0, 125).At(-0.7f, 1.4f, -1.2f).Paint(1),
        Crystal(0.28f, 2).Turn(0, 0, 188).At(0.42f, -1.2f, -0.35f).Paint(1),
        Crystal(0.26f, 1.6f).Turn(0, 0, 168).At(-0.42f, -1.2f, -0.35f).Paint(1)) { Gloss = 0.5f });

    public static Sprite FloorReef => field ??= Photograph("FloorReef", (-1.6f, -3.2f, 1.6f, 2.4f), danger, () =>
        new("FloorReef", "E84C58 FF9C88", Coral()));

    /// <summary>
    /// The half turn brings the coral's base to the top, so this frame reaches 3.2 up where that of
    /// FloorReef reaches 3.2 down.
    /// </summary>
    public static Sprite CeilingReef => field ??= Photograph("CeilingReef", (-1.6f, -2.6f, 1.6f, 3.2f), danger, () =>
        new("CeilingReef", "D8409C FFA0D0", Coral().Mirror().Turn(0, 0, 180)));

    public static Sprite Thorn => field ??= Photograph("Thorn", Around(1.25f), danger, () =>
        new("Thorn", "A040D0 A040D0 FFE0A0", Thorny(Join(0, Ball(0.64f)), default, 1, 13, 5, 0.4f)), spins: true);

    public static Sprite Bubble { get; } = Drawing.Sprite("PlatformerBubble", 56, 56, d => d
        .Fill(Shape.Circle(24), Colour.White.WithAlpha(0.18f))
        .Fill(Shape.Circle(23).Ring(3), Colour.White.WithAlpha(0.75f))
        .Fill(Shape.Arc(15, 100, 160, 5), Colour.White));

    /// <summary>It points up; turned, it sticks out of a trunk.</summary>
    public static Sprite Branch => field ??= Photograph("Branch", (-1.2f, -0.7f, 1.2f, 3.5f), danger, () =>
        new("Branch", Bramble, [
        Join(0.15f, Limb(new(0, -0.15f, 0), new(0.05f, 2, 0), 0.34f, 0.2f),
            Limb(new(0, 0.5f, 0), new(-0.5f, 1.2f, 0), 0.15f, 0.1f))
            .Paint(3).Net(0.05f),
        .. Thorny(Join(0.1f,
            Ball(0.6f).At(0, 2.35f, 0),
            Ball(0.46f).At(0.28f, 1.6f, -0.15f),
            Ball(0.42f).At(-0.36f, 1.5f, -0.1f)), new(0, 1.9f, 0), 1.5f, 9, 3, 0.26f, arc: 270),
    ]), spins: true);

    /// <summary>Of the left tree, whose bark faces the shaft on the right.</summary>
    public static Sprite Root => field ??= Photograph("Root", (-2.5f, -0.7f, 1.9f, 2.45f), null, () =>
        new("Root", BarkColours, Join(0.4f,
        Limb(new(-1.11f, 0.7f, 0), new(-1.11f, 3, 0), 1.2f),
        Tube(0.6f, 0.18f, new(-0.5f, 1.3f, -0.2f), new(0.3f, 0.25f, -0.3f), new(1.35f, -0.05f, -0.3f)),
        Tube(0.55f, 0.2f, new(-0.9f, 1.2f, -0.7f), new(-0.6f, 0.1f, -1.2f), new(-0.2f, -0.35f, -1.4f))).Unshaded()
            .Net(0.08f)), mirrors: true);

    /// <summary>10 high; it meets its own mirror image at both ends.</summary>
    public static Sprite Trunk => field ??= Photograph("Trunk", (-2.2f, -5, 0.7f, 5), null, () => new("Trunk", BarkColours, [
        Block(2.4f, 14, 2.4f, 1.2f).At(-0.78f, 0, 0).Unshaded(),
        .. Times(14, i => Limb(new(0, -0.5f - Vary(1, i) * 0.6f, 0), new(0, 0.6f, 0), 0.17f)
            .At(0, 0, -1.09f).Turn(0, 32 - i % 5 * 24, 0).At(-0.78f, i * 0.58f - 3.7f, 0).Paint(i % 3 == 0 ? 1 : 2)
                .Net(0.07f)),
        Ring(0.26f, 0.1f).Turn(90, 0, 0).Stretch(1, 1.4f, 1).At(-0.6f, 1.3f, -1.2f).Paint(1),
    ]), mirrors: true);

    /// <summary>The level shows it mirrored on the right tree, and once more upside down above that.</summary>
    public static Sprite Crown => field ??= Photograph("Crown", (-4.6f, -4.8f, 2.2f, 5), null, () =>
        new("Crown", "A8BC48 7CA048",
        Leafage(3, 2.9f, 4.5f, 1.05f).At(-1.3f, 0.1f, 0)), mirrors: true);

    public static Sprite Bone => field ??= Photograph("Bone", (-0.85f, -0.7f, 0.85f, 0.7f), ("A85C14", 0.05f), () =>
        new Miniature(
        "GoldenBone", "FFD030", Things.Bone()[0].Paint(0).Net(0.05f).Scale(0.58f)
            .Turn(0, 0, 22)) { Gloss = 0.75f }.Glowing(0.2f));

    /// <summary>The hero's soft shadow.</summary>
    public static Sprite Blot { get; } = Drawing.Sprite("PlatformerBlot", 260, 70, d => d
        .Fill(Shape.Oval(100, 17), Colour.Hex("30203C").WithAlpha(0.36f), 26), fineness: 1);

    const string BarkColours = "B47A4C 8F5A38 C48C5A";

    static Clay[] BalloonShape => [BalloonBody.Net(0.05f), .. BalloonTail];

    /// <summary>
    /// Left without Net, because Thorny measures distances to it and nets it itself; BalloonShape
    /// nets it for the flag. The wide joint of 0.5 draws egg and ball together into a pear.
    /// </summary>
    static Clay BalloonBody => Join(0.5f, Egg(0.92f, 1, 0.92f).At(0, 0.14f, 0), Ball(0.3f).At(0, -0.78f, 0));

    /// <summary>
    /// The knot spans -1.27 to -1.07 and so covers the body's lowest point at about -1.08; the
    /// thread starts inside the knot.
    /// </summary>
    static Clay[] BalloonTail =>
    [
        Drum(0.17f, 0.2f, 0.07f, 0.04f).At(0, -1.17f, 0).Net(0.025f),
        Tube(0.02f, 0.02f, new(0, -1.25f, 0), new(0.1f, -1.6f, 0), new(-0.08f, -1.95f, 0), new(0.05f, -2.3f, 0)).Net(0.018f),
    ];

    static Sprite Burst(int frame) => Drawing.Sprite($"PlatformerBurst{frame}", 400, 400, d =>
    {
        // Over frames 0 to 4 the scale falls from 1.15 to 0.35. It would drop below zero at frame
        // 6, so a longer burst needs smaller steps.
        var shred = Shape.Polygon(4, (-26, -20), (24, -26), (12, 4), (22, 30), (-16, 18)).Scale(1.15f - frame * 0.2f);
        // Each shred is turned about itself, moved out, and only then turned about the middle, 45
        // degrees further than the last; another order would land it elsewhere. In frame 4 they
        // are 146 to 170 out, within the picture's half width of 200.
        for (var i = 0; i < 8; i++)
            d.Clay(shred.Turn(i * 70 + frame * 25).At(0, 66 + frame * (20 + i % 3 * 3)).Turn(i * 45), Colour.White,
                line: 5 - frame * 0.6f);
        // The flash belongs to frames 0 and 1, with an alpha of 1 and 0.5; at frame 2 it would
        // reach 0.
        return frame > 1 ? d : d.Fill(Shape.Star(8, 56 + frame * 20, 24, 3), Colour.White.WithAlpha(1 - frame * 0.5f));
    }, fineness: 0.7f);

    /// <summary>A cloud to stand on: paws sink in to 0.3 above its origin.</summary>
    static Sprite Platform(string name, string colours, string outline) =>
        Photograph(name, (-2.05f, -1, 2.05f, 0.8f), (outline, 0.055f), () =>
            new Miniature("CloudPlatform", colours, Join(0.1f, [
            Block(3.2f, 0.7f, 0.9f, 0.35f).At(0, -0.38f, 0),
            Ball(0.68f).At(-0.4f, -0.02f, -0.1f),
            Ball(0.58f).At(0.56f, -0.04f, -0.1f),
            Ball(0.52f).At(1.34f, -0.16f, -0.1f).Twin(),
            Block(6, 2, 4).At(0, -1.45f, 0).Dye(1, 0.9f),
        ]).Unshaded().Net(0.05f)).Glowing(0.2f));

    /// <summary>Stacks with a pale flat top, 0.6 above their origin.</summary>
    static Sprite[] SteppingStones(string name, string colours, string outline) =>
    [
        .. Enumerable.Range(0, 3).Select(seed =>
            Photograph($"{name}{seed}", (-1.35f, -2.1f, 1.35f, 0.9f), (outline, 0.05f), () => new(
            $"SteppingStone{seed}", colours, [
                Drum(1.13f, 0.42f, round: 0.18f).Stretch(1, 1, 0.7f).Turn(-12, 0, 0).At(0, 0.39f, 0).Net(0.05f),
                .. Times(3, i => Rock(seed * 3 + i, 2.05f - Vary(seed, i) * 0.5f, 0.95f).Stretch(1, 1, 0.7f)
                    .At(Vary(seed, i + 5) * 0.24f - 0.12f, -0.1f - i * 0.66f, 0.1f).Paint(1 + (i + seed) % 2).Net(0.055f)),
            ]))),
    ];

    /// <summary>Hot crystals that stand at a height.</summary>
    static Miniature Shards(string name, float size, float foot) => new(name, "FF5C4C FF9C6C B890B4", new[]
    {
        Crystal(0.48f, 2.35f),
        Crystal(0.36f, 1.75f).Turn(0, 0, 28).At(-0.4f, 0.1f, -0.25f).Paint(1),
        Crystal(0.34f, 1.5f).Turn(0, 0, -34).At(0.4f, 0.1f, -0.3f).Paint(1),
        Rock(5, 2.5f, 0.9f).At(0, 0.12f, -0.1f).Paint(2).Net(0.07f),
    }.Scale(size).At(0, foot, 0)) { Gloss = 0.5f };

    /// <summary>
    /// Side arms start on arms listed before them, as the one from (0.65, -0.7) does on the arm
    /// through that same point, so moving an arm means moving its offshoots.
    /// </summary>
    static Clay Coral()
    {
        return Join(0.14f,
            Egg(1.25f, 0.7f, 0.7f).At(0, -3.1f, 0),
            Arm(0.55f, new(0, -2.8f, 0), new(0.12f, -1.2f, 0), new(-0.14f, 0.4f, 0), new(0.05f, 1.7f, 0)),
            Arm(0.3f, new(0, -1.9f, 0), new(-0.7f, -1.4f, -0.2f), new(-0.85f, -0.5f, -0.2f), new(-0.8f, 0.2f, -0.2f)),
            Arm(0.18f, new(-0.7f, -1.35f, -0.2f), new(-1.1f, -1.25f, -0.3f), new(-1.24f, -0.9f, -0.4f)),
            Arm(0.28f, new(0.1f, -1.2f, 0), new(0.65f, -0.7f, -0.2f), new(0.7f, 0, -0.2f), new(0.66f, 0.55f, -0.2f)),
            Arm(0.18f, new(0.65f, -0.7f, -0.2f), new(1.1f, -0.55f, -0.3f), new(1.22f, -0.2f, -0.4f)),
            Arm(0.2f, new(-0.1f, 0.4f, 0), new(-0.5f, 0.7f, -0.1f), new(-0.62f, 1.1f, -0.1f)),
            Arm(0.18f, new(0, 0.8f, 0), new(0.45f, 0.95f, -0.1f), new(0.62f, 1.3f, -0.1f)),
            Arm(0.24f, new(0.3f, -2.5f, -0.3f), new(0.9f, -2.1f, -0.4f), new(1.05f, -1.4f, -0.4f)),
            Arm(0.24f, new(-0.4f, -2.7f, -0.3f), new(-1, -2.4f, -0.4f), new(-1.2f, -1.9f, -0.4f)),
            Arm(0.2f, new(0, -1.2f, -0.3f), new(-0.1f, -0.9f, -0.7f), new(-0.2f, -0.5f, -0.8f))).Net(0.05f);

        // The tube narrows from radius to 0.14, and the ball sits on the last point, so way must
        // not be empty.
        static Clay Arm(float radius, params Vector3[] way) =>
            Join(0.1f, Tube(radius, 0.14f, way), Ball(0.27f).At(way[^1]).Paint(1));
    }

    /// <summary>A body with thorns of the third colour: along an arc of its outline, and on its front.</summary>
    static Clay[] Thorny(Clay body, Vector3 middle, float reach, int around, int inFront, float length, float arc = 360)
    {
        // Finds where a ray from outside meets the body and sets a thorn there. Degrees count
        // round the outline from straight up; aside runs from 0, straight at the viewer, to 1,
        // flat in the picture.
        Clay Thorn(float degrees, float aside)
        {
            // The vector has length 1 as long as aside is no more than 1; beyond that the root is
            // not a number.
            var way = Vector3.Transform(new Vector3(0, aside, -MathF.Sqrt(1 - aside * aside)), Turn.Euler(0, 0, degrees));
            var foot = middle + way * reach;
            // Each step goes inwards by the distance still left to the body, so the foot closes in
            // on the surface. The ray has to hit, so middle belongs inside the body and reach
            // beyond it.
            for (var i = 0; i < 24; i++)
                foot -= way * body.Distance(foot);
            // Less depth leans the thorn outwards, so more of its length shows. One that points
            // nearly straight down is a quarter shorter: 0.3 instead of 0.4.
            var tip = Vector3.Normalize(way with { Z = way.Z * 0.7f }) * length * (way.Y < -0.8f ? 0.75f : 1);
            return Limb(foot, foot + tip, length * 0.36f, 0.025f).Paint(2).Net(0.03f);
        }
        // The half step keeps the first and last thorn of a full circle apart: 13 thorns stand
        // from -166 to 166 degrees, 27.7 apart. Those in front spiral by the golden angle, with
        // aside growing from 0.35 towards 0.8.
        return
        [
            body.Net(reach * 0.03f),
            .. Times(around, i => Thorn(((i + 0.5f) / around - 0.5f) * arc, 0.97f)),
            .. Times(inFront, i => Thorn(i * 137.5f + 20, 0.35f + 0.45f * (i + 0.5f) / inFront)),
        ];
    }

    /// <summary>
    /// A square with the pivot in its middle, so a sprite can turn about it without shifting.
    /// </summary>
    static (float, float, float, float) Around(float radius) => (-radius, -radius, radius, radius);

    /// <param name="name">Names the picture.</param>
    /// <param name="frame">What the picture shows, in scene units.</param>
    /// <param name="outline">None for scenery.</param>
    /// <param name="model">What is shown.</param>
    /// <param name="behind">A harmless part, which has no outline.</param>
    /// <param name="spins">It is shown at any angle, so its light comes from the front.</param>
    /// <param name="mirrors">It is also shown upside down, so its light comes from the side.</param>
    static Sprite Photograph(string name, (float Left, float Bottom, float Right, float Top) frame,
        (string Colour, float Width)? outline,
        Func<Miniature> model, Func<Miniature>? behind = null, bool spins = false, bool mirrors = false)
    {
        var size = new Vector2(frame.Right - frame.Left, frame.Top - frame.Bottom);
        // Spins wins if both are set. The light for mirrors has no vertical part, so it still fits
        // when the sprite is upside down.
        var way = spins ? new Vector3(-0.1f, -0.25f, 1) : mirrors ? new(-0.6f, 0, 0.8f) : new(-0.35f, -0.6f, 0.72f);
        // Scale must agree with the factor 100 in the size passed below. The pivot is the model's
        // origin as a fraction of the frame: FlagPole's left of -0.7 in a width of 1.4 gives 0.5,
        // its bottom of -3.2 in a height of 5.6 about 0.57. Pictures higher than 4 units get the
        // lower fineness.
        var shot = new Shot
        {
            Pitch = 0,
            Yaw = 0,
            Scale = 100,
            Pivot = new Vector2(-frame.Left, -frame.Bottom) / size,
            Fineness = size.Y > 4 ? 1 : 1.5f,
            Light = Shots.YardLight with { Way = Vector3.Normalize(way), Bounce = Palette.Cream },
        };
        return Photographer.Sprite("Platformer" + name, () =>
        {
            var thing = model();
            var node = new SceneNode(name) { Shown(thing) };
            if (behind != null)
                node.Add(Shown(behind()));
            // The pattern doesn't match null, so scenery skips this step.
            if (outline is var (colour, width))
                Outline(node, thing.Mesh, Colour.Hex(colour), width);
            return node;
        }, size.X * 100, size.Y * 100, shot);

        static SceneNode Shown(Miniature thing) => new Prop(thing.Mesh, thing.Material(Colour.White, 0)).Node();
    }

    /// <summary>Flat copies behind the model, shifted all round.</summary>
    static void Outline(SceneNode node, Mesh mesh, Colour colour, float width)
    {
        // Twelve copies stand 30 degrees apart on a circle whose radius is the line's width, close
        // enough to look like an even rim.
        const int copies = 12;
        // Four equal colours, so a mesh painted with any place from 0 to 3 comes out in the one
        // ink.
        var ink = new Material("Outline") { Palette = [colour, colour, colour, colour], Unlit = true };
        for (var i = 0; i < copies; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / copies);
            // At a depth of 1.3 the copies lie behind the model but in front of LowTree's trunk,
            // which stands at 2.
            var copy = new SceneNode("Outline", cos * width, sin * width, 1.3f) { new MeshRenderer(mesh, ink) };
            // Squeezed in depth, a copy stays close to 1.3; at full depth its front could come
            // through the model.
            copy.LocalScale = new(1, 1, 0.05f);
            node.Add(copy);
        }
    }
}
