using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>Looks at the camera and a little to the middle of the yard.</summary>
    static Clay[] Bench()
    {
        Clay[] bench =
        [
            .. Enumerable.Range(0, 3).Select(i => Block(6.4f, 0.36f, 0.72f, 0.16f).At(0, 2, -0.8f + i * 0.8f)),
            .. Enumerable.Range(0, 3).Select(i => Block(6.4f, 0.72f, 0.34f, 0.15f).At(0, 3 + i * 0.86f, 1.2f + i * 0.14f).Paint(1)),
            Things.Heart(1.3f).At(0, 5.15f, 1.45f).Paint(3),
            Limb(new(-2.6f, 0, -0.9f), new(-2.6f, 1.9f, -0.8f), 0.25f).Twin().Paint(2), Limb(new(-2.6f, 0, 1.1f), new(-2.6f, 5.2f, 1.6f), 0.25f).Twin().Paint(2),
            Limb(new(-2.9f, 3.1f, -1), new(-2.9f, 3.3f, 1.2f), 0.22f).Twin().Paint(2), Limb(new(-2.9f, 1.9f, -1), new(-2.9f, 3.1f, -1), 0.2f).Twin().Paint(2),
            Cushion(1.7f, 0.9f, 1.7f).Turn(62, 0, 8).At(1.8f, 3, 0.6f).Fixed(Crayon.Yellow),
        ];
        return bench.Turn(33).At(50.3f, -0.35f, 2.8f);
    }

    /// <summary>Along the whole yard, with a gate in its middle.</summary>
    static Clay[] Fence()
    {
        const float z = 13, ground = -0.35f;
        Clay[] Pale(float x, float height) =>
        [
            Join(0.05f, Block(0.95f, height, 0.32f, 0.12f).At(0, height / 2, 0),
                Slab(Shape.Polygon(0.14f, (-0.48f, 0), (0.48f, 0), (0, 0.62f)), 0.32f, 0.12f).At(0, height - 0.08f, 0)).At(x, ground, z).Net(0.16f),
        ];
        return
        [
            .. Enumerable.Range(0, 32).Where(i => i is < 14 or > 17).SelectMany(i => Pale(13.6f + i * 1.36f, 3.9f)),
            .. new[] { (13f, 32.2f), (37.7f, 57.4f) }
                .SelectMany(side => new[] { 1.2f, 3 }
                    .Select(y => Block(side.Item2 - side.Item1, 0.42f, 0.3f, 0.12f).At((side.Item1 + side.Item2) / 2, ground + y, z + 0.25f).Paint(1))),
            // posts and the gate, bowed at the top
            .. new[] { 32.2f, 37.7f }
                .SelectMany(x => new[] { Block(0.9f, 5.4f, 0.9f, 0.2f).At(x, ground + 2.7f, z).Paint(2), Ball(0.62f).At(x, ground + 5.8f, z).Paint(3) }),
            .. Enumerable.Range(0, 4).SelectMany(i => Pale(32.95f + 0.3f + i * 1.14f, 3.4f + (i is 1 or 2 ? 0.55f : 0))),
            Block(4.6f, 0.42f, 0.3f, 0.12f).At(34.95f, ground + 1.1f, z + 0.25f).Paint(1),
            Block(4.6f, 0.42f, 0.3f, 0.12f).At(34.95f, ground + 2.9f, z + 0.25f).Paint(1),
            Things.Heart(0.9f).At(34.95f, ground + 3, z - 0.28f).Paint(3),
        ];
    }
}
