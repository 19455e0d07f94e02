/*
 * Builds the fruit models of the yard: a banana bench, a melon fence and an orange gate. Local
 * functions make the repeated pieces about a simple origin, and the builder then moves them into
 * rows or along the arch. The fence is centred on its gateway, while the gate starts at x 0 and
 * extends to the right.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>Bananas for seat and back, on two oranges.</summary>
    static Clay[] BananaBench()
    {
        // Only the right half is modelled; Twin mirrors it into a crescent that is lowest in the
        // middle and 2 * length wide. The tip and the stalk come after that, each at one end only.
        Clay[] Banana(float length, float bend) =>
        [
            Tube(0.68f, 0.3f, default, new(length * 0.55f, bend * 0.25f, 0), new(length, bend, 0))
                .Soft(0.01f).Twin().Net(0.14f),
            Ball(0.22f).At(length + 0.2f, bend + 0.18f, 0).Paint(2),
            Limb(new(-length, bend, 0), new(-length - 0.35f, bend + 0.65f, 0), 0.24f, 0.2f).Paint(1),
        ];
        Clay[] bench =
        [
            .. RoundFruit(0.95f, Orange).At(-1.8f, 0.85f, -0.2f),
            .. RoundFruit(0.95f, Orange).At(1.8f, 0.85f, -0.2f),
            Limb(new(1.6f, 0, 1.4f), new(1.6f, 4.6f, 1.8f), 0.24f).Twin().Paint(1),
            .. Banana(3.3f, 1.1f).At(0, 1.9f, -0.7f),
            .. Banana(3.3f, 1.1f).At(0, 1.9f, 0.35f),
            .. Banana(3.1f, 1).At(0, 3.2f, 1.15f),
            .. Banana(2.7f, 0.9f).At(0, 4.45f, 1.4f),
            .. Citrus(0.85f, 0.45f, Red).Tilt(25, 0, 0).At(1.2f, 3.35f, 0.1f),
        ];
        return InYard(bench);
    }

    /// <summary>Wedges of melon, and an arch of vine over the gate.</summary>
    static Clay[] MelonFence()
    {
        // The point of the wedge at height 4.7 is also the centre of the round cut and of the
        // cream and green arcs, so flesh, pith and rind stay parallel. Move them together.
        var wedge = Shape.Polygon(0.2f, (0, 4.7f), (-1.55f, -0.2f), (1.55f, -0.2f));
        Clay[] Wedge(float x) =>
        [
            Slab(wedge & Shape.Circle(3.75f).At(0, 4.7f), 0.5f, 0.15f).At(x, 0, 0).Net(0.17f),
            Slab(Shape.Arc(3.85f, 253.5f, 286.5f, 0.34f).At(0, 4.7f), 0.54f, 0.15f).At(x, 0, 0).Fixed(Cream).Net(0.15f),
            Slab(Shape.Arc(4.3f, 255, 285, 0.66f).At(0, 4.7f), 0.62f, 0.25f).At(x, 0, 0).Paint(2).Net(0.17f),
        ];
        // Counts degrees from the top of the arch: 0 gives (0, 9.4), and 90 gives (2.8, 6.6),
        // where the post ends.
        Vector3 Arch(float degrees) =>
            new(MathF.Sin(degrees * MathF.PI / 180) * 2.8f, 6.6f + MathF.Cos(degrees * MathF.PI / 180) * 2.8f, 0);
        Crayon[] fruit = [Orange, Red, Yellow, Red, Orange];
        // Wedges stand every 2.7 from x 4.6 to 20.8 on both sides. Each leaf is turned by the
        // opposite of its angle on the arch, so that it points outwards. The fruit array must
        // match the five balls, of which the middle one is larger.
        Clay[] fence =
        [
            .. Many(7, i => Wedge(-4.6f - i * 2.7f)),
            .. Many(7, i => Wedge(4.6f + i * 2.7f)),
            Block(19.4f, 0.4f, 0.3f, 0.12f).At(12.6f, 2.2f, 0.35f).Twin().Paint(1),
            Limb(new(2.8f, 0, 0), new(2.8f, 6.6f, 0), 0.42f, 0.34f).Twin().Paint(2),
            Tube(0.34f, 0.34f, [.. Enumerable.Range(0, 5).Select(i => Arch(i * 45 - 90))]).Paint(2).Net(0.2f),
            .. Many(8, i => VineLeaf(1.7f).Turn(0, 0, 105 - i * 30).At(Arch(i * 30 - 105)).Paint(1 + i % 2)),
            .. Many(5, i => Ball(i == 2 ? 0.85f : 0.68f).At(Arch(i * 42 - 84)).At(0, 0, -0.5f).Fixed(fruit[i])),
            Grapes(3, 0.42f).At(2.9f, 6.2f, -0.5f).Twin().Fixed(Plum),
        ];
        return fence.At(gateway);
    }

    /// <summary>
    /// The leaves are twinned about x 0 and moved to the middle of the gate, 2.3, only afterwards;
    /// moved first, their twins would land on the far side of x 0.
    /// </summary>
    static Clay[] OrangeGate() =>
    [
        .. Citrus(2.2f, 0.45f, Orange).At(2.3f, 2.4f, 0),
        .. Many(2, i => Block(1.1f, 0.36f, 0.3f, 0.14f).At(4.3f, 1.5f + i * 1.8f, 0).Paint(2)),
        Foliage(1.4f, 0.8f).Turn(0, 0, 58).At(0, 4.5f, 0).Twin().At(2.3f, 0, 0).Paint(2),
    ];
}
