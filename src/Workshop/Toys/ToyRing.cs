using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>
/// What makes a ring of a <see cref="ToyMat"/>: two large cubes with plush toys that watch, ropes between them, and some of
/// the room's own things that lie in front.
/// </summary>
public static class ToyRing
{
    /// <summary>Of the cubes and the ropes, from the middle of the mat.</summary>
    public const float BackZ = ToyMat.Depth / 2 + 0.45f;

    /// <summary>Of what lies between the mat and the edge of the floor.</summary>
    public const float FrontZ = -2.78f;

    const float Cube = 1.6f;

    public static Prop LeftCorner { get; } = new(
        new Sculpture("ToyRingLeft", [.. Pedestal(Violet), .. Things.Bear(Pink).Scale(0.82f).Turn(-16).At(0, Cube, 0)]).Mesh(),
        Crayons.Materials);

    public static Prop RightCorner { get; } = new(
        new Sculpture("ToyRingRight", [.. Pedestal(Blue), .. Things.Bunny(White).Scale(0.82f).Turn(16).At(0, Cube, 0)]).Mesh(),
        Crayons.Materials);

    /// <summary>One unit long, to be drawn out.</summary>
    public static Prop Ropes { get; } = new(
        new Sculpture("ToyRingRopes", Rope(1.15f, Red), Rope(0.7f, White)).Mesh(),
        Crayons.Materials);

    /// <summary>For the dog, behind the ropes.</summary>
    public static Prop Seat { get; } = new(
        new Sculpture("ToyRingSeat",
            Cushion(3.5f, 1.1f, 1.8f).At(0, Dog.CushionLift - 0.25f, 0).In(Violet)).Mesh(),
        Crayons.Materials);

    static readonly Dictionary<string, Prop> things = new()
    {
        ["BEDROOM"] = Lying("Bedroom",
        [
            .. Stick(Violet).Turn(14).At(-2.5f, 0, 0),
            .. Stick(Coral).Turn(-12).At(-0.6f, 0, 0),
            Ball(0.5f).At(2.5f, 0.5f, 0).In(Orange),
        ]),
        ["KITCHEN"] = Lying("Kitchen",
        [
            .. Spoon().Turn(8).At(-1.9f, 0, 0),
            .. Things.Cup(Coral).Scale(0.9f).At(2.6f, 0, 0),
        ]),
        ["BATHROOM"] = Lying("Bathroom",
        [
            .. Things.Duck().Scale(0.45f).Turn(20).At(-2.5f, 0, 0),
            Block(1.1f, 0.4f, 0.7f, 0.2f).Turn(0, -14, 0).At(2.3f, 0.2f, 0).In(Mint),
        ]),
        ["YARD"] = Lying("Yard",
        [
            .. Things.Bone().Scale(0.8f).At(-2.3f, 0.25f, 0),
            Ball(0.5f).At(2.5f, 0.5f, 0).In(Red),
        ]),
    };

    public static Prop ThingsOf(string room) => things[room];

    /// <summary>All that a fight needs but its mat.</summary>
    public static IEnumerable<Mesh> Meshes =>
        from prop in (Prop[])[LeftCorner, RightCorner, Ropes, Seat, .. things.Values] select prop.Mesh;

    static Prop Lying(string room, Clay[] pieces) =>
        new(new Sculpture("ToyRingThings" + room, pieces) { Detail = 2 }.Mesh(), Crayons.Materials);

    static Clay[] Pedestal(Crayon crayon) => ToyArena.ToyBlock(crayon, Shape.Star(5, 0.29f, 0.155f, 0.04f)).Scale(Cube / 0.9f);

    static Clay Rope(float height, Crayon crayon) =>
        Limb(new(-0.5f, height, -0.5f), new(0.5f, height, -0.5f), 0.09f).Net(0.06f).In(crayon);

    /// <summary>A thick crayon in its paper.</summary>
    static Clay[] Stick(Crayon crayon) =>
    [
        Drum(0.25f, 1.1f, round: 0.05f).Turn(0, 0, 90).At(0, 0.25f, 0).In(Cream),
        Drum(0.22f, 1.5f, round: 0.08f).Turn(0, 0, 90).At(0, 0.25f, 0).In(crayon),
        Limb(new(0.7f, 0.25f, 0), new(1.05f, 0.25f, 0), 0.2f, 0.07f).In(crayon),
    ];

    static Clay[] Spoon() =>
    [
        Join(0.1f, Limb(new(-1, 0.15f, 0), new(0.7f, 0.15f, 0), 0.11f), Egg(0.5f, 0.14f, 0.34f).At(1, 0.17f, 0)).In(Teal),
    ];
}
