using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>On the ground, in the middle of the gate.</summary>
    public const float GateWidth = 4.6f;

    static readonly Vector3 gateway = new(34.95f, House.YardGround, 13);

    /// <summary>Where the origin of every gate stands.</summary>
    public static Vector3 GateHinge => gateway + new Vector3(GateWidth / 2, 0, 0);

    /// <summary>The leaf of a fence's gate. It reaches to the left from its origin, about which it turns.</summary>
    public static Mesh Gate(string model) => Part("Gate", model, new(Hung(PaleGate), Hung(OrangeGate), Hung(WheelGate)));

    static Func<Clay[]> Hung(Func<Clay[]> leaf) => () => leaf().At(-GateWidth, 0, 0);

    /// <summary>A bench looks at the camera and a little to the middle of the yard.</summary>
    static Clay[] InYard(Clay[] bench) => bench.Turn(33).At(50.3f, House.YardGround, 2.8f);

    static Clay[] Bench()
    {
        Clay[] bench =
        [
            .. Enumerable.Range(0, 3).Select(i => Block(6.4f, 0.36f, 0.72f, 0.16f).At(0, 2, -0.8f + i * 0.8f)),
            .. Enumerable.Range(0, 3)
                .Select(i => Block(6.4f, 0.72f, 0.34f, 0.15f).At(0, 3 + i * 0.86f, 1.2f + i * 0.14f).Paint(1)),
            Things.Heart(1.3f).At(0, 5.15f, 1.45f).Paint(3),
            Limb(new(-2.6f, 0, -0.9f), new(-2.6f, 1.9f, -0.8f), 0.25f).Twin().Paint(2),
            Limb(new(-2.6f, 0, 1.1f), new(-2.6f, 5.2f, 1.6f), 0.25f).Twin().Paint(2),
            Limb(new(-2.9f, 3.1f, -1), new(-2.9f, 3.3f, 1.2f), 0.22f).Twin().Paint(2),
            Limb(new(-2.9f, 1.9f, -1), new(-2.9f, 3.1f, -1), 0.2f).Twin().Paint(2),
            Cushion(1.7f, 0.9f, 1.7f).Turn(62, 0, 8).At(1.8f, 3, 0.6f).Fixed(Crayon.Yellow),
        ];
        return InYard(bench);
    }

    /// <summary>Along the whole yard, with room for the gate in its middle.</summary>
    static Clay[] Fence()
    {
        Clay[] fence =
        [
            .. Many(14, i => Pale(3.9f).At(3.7f + i * 1.36f, 0, 0).Twin()),
            .. Many(2, i => Block(19.4f, 0.42f, 0.3f, 0.12f).At(12.45f, 1.2f + i * 1.8f, 0.25f).Twin().Paint(1)),
            Block(0.9f, 5.4f, 0.9f, 0.2f).At(2.75f, 2.7f, 0).Twin().Paint(2),
            Ball(0.62f).At(2.75f, 5.8f, 0).Twin().Paint(3),
        ];
        return fence.At(gateway);
    }

    /// <summary>Bowed at the top.</summary>
    static Clay[] PaleGate() =>
    [
        .. Many(4, i => Pale(i is 1 or 2 ? 3.95f : 3.4f).At(0.6f + i * 1.14f, 0, 0)),
        .. Many(2, i => Block(4.6f, 0.42f, 0.3f, 0.12f).At(2.3f, 1.1f + i * 1.8f, 0.25f).Paint(1)),
        Things.Heart(0.9f).At(2.3f, 3, -0.28f).Paint(3),
    ];

    static Clay Pale(float height) => Join(0.05f,
        Block(0.95f, height, 0.32f, 0.12f).At(0, height / 2, 0),
        Slab(Shape.Polygon(0.14f, (-0.48f, 0), (0.48f, 0), (0, 0.62f)), 0.32f, 0.12f).At(0, height - 0.08f, 0)).Net(0.16f);
}
