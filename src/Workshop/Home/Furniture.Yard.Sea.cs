/*
 * Builds the sea models of the yard: a boat for a bench, a rope fence and a gate with a ship's
 * wheel. They combine the shared sea trimmings with plain solids in local coordinates, and the
 * bench and fence are moved to their places as whole sets at the end.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>A dinghy with a cushion in it; its far side is the back rest.</summary>
    static Clay[] BoatBench()
    {
        var hull = Egg(3.6f, 2.9f, 1.7f).At(0, 3, 0);
        // A wide drum lying on its side, used to scoop out the boat. Its lowest point is at 11.3 -
        // 9 = 2.3 in the middle and rises to about 3.05 at x 3.6, which gives the rim its curve.
        var sheer = Drum(9, 6, round: 0.02f).Turn(90, 0, 0).At(0, 11.3f, 0);
        // Shell and rim trim use the same hull and sheer, so the trim follows the cut. The
        // portholes are laid on the uncut hull, which is right only while they stay below the rim,
        // and turn by 12, 0 and -12 degrees with its curve.
        Clay[] bench =
        [
            Join(0.1f, hull, sheer.Cut()).Net(0.15f),
            Join(0, hull, sheer.Seam(0.2f)).Paint(1).Net(0.12f),
            Cushion(4.6f, 0.7f, 2.3f).At(0, 2.55f, 0).Paint(1),
            .. Many(2, i => Block(4.6f - i * 0.6f, 0.62f, 0.3f, 0.14f).At(0, 3.2f + i * 0.75f, 1.2f).Paint(2)),
            .. Many(3,
                i => Porthole(0.3f).Tilt(-20, 12 - i * 12, 0).At(hull.Nearest(new(i * 1.3f - 1.3f, 1.7f, -1.6f)))),
            Slab(Waves(6.8f, 1.2f, 6), 0.4f, 0.18f).At(0, 0, -1.5f).Paint(3).Net(0.1f),
            Block(6.4f, 0.5f, 2.8f, 0.24f).At(0, 0.2f, 0).Paint(3),
            Limb(new(0, 2.4f, 1.45f), new(0, 9.2f, 1.45f), 0.18f, 0.14f).Paint(2),
            Slab(Shape.Polygon(0.15f, (0.3f, 4.6f), (0.3f, 8.7f), (3.2f, 4.6f)), 0.26f).At(0, 0, 1.45f).Paint(1)
                .Net(0.11f),
            Slab(Shape.Polygon(0.15f, (-0.3f, 4.6f), (-0.3f, 8), (-2.6f, 4.6f)), 0.26f).At(0, 0, 1.45f).Fixed(Yellow)
                .Net(0.11f),
            Slab(Anchor(1.4f), 0.4f, 0.08f).At(1.25f, 5.7f, 1.45f).Fixed(Blue).Net(0.05f),
            Slab(Shape.Polygon(0.06f, (0, 8.6f), (0, 9.3f), (-1.3f, 8.95f)), 0.18f).At(0, 0, 1.45f).Net(0.08f),
            .. Lifebuoy(0.8f).Tilt(22, 0, 0).At(-1.4f, 3.6f, 0.6f),
        ];
        return InYard(bench);
    }

    /// <summary>Ropes between mooring posts, and flags from mast to mast over the gate.</summary>
    static Clay[] RopeFence()
    {
        const float span = 3.2f;
        Clay[] Bay(int i)
        {
            // The first post stands at 2.8 + 3.2 = 6 and the sixth at 22. Each bay's ropes start
            // one span earlier, those of the first at the gate's mast.
            var x = 2.8f + (i + 1) * span;
            // Odd posts are 0.4 shorter, and their middles 0.2 lower, so that the feet stay on the
            // ground. The ropes sag by 0.6 halfway.
            return
            [
                Drum(0.48f, 4.2f - i % 2 * 0.4f, round: 0.2f).At(x, 2.1f - i % 2 * 0.2f, 0).Paint(2).Net(0.2f),
                Drum(0.62f, 0.6f, round: 0.26f).At(x, 3.2f, 0).Net(0.18f),
                .. Many(2, k => Tube(0.21f, 0.21f, new(x - span, 0, 0), new(x - span / 2, -0.6f, 0), new(x, 0, 0))
                    .At(0, 1.8f + k * 1.4f, 0).Net(0.17f)),
            ];
        }
        Crayon[] flags = [Red, Yellow, Blue, Orange];
        // The mast is four drums, each 1.9 tall but set 1.8 apart, so that they overlap and leave
        // no gap. The two outer flags hang higher, and the flags tilt from -15 to 15 degrees, as
        // the line sags between the masts.
        Clay[] fence =
        [
            .. Many(6, Bay).Select(part => part.Twin()),
            .. Lifebuoy(1.05f).At(-6, 2.3f, -0.7f),
            .. Lifebuoy(1.05f).At(6, 2.3f, -0.7f),
            .. Many(4, i => Drum(0.62f - i * 0.05f, 1.9f, 0.57f - i * 0.05f, 0.1f).At(2.9f, 0.9f + i * 1.8f, 0).Twin()
                .Fixed(i % 2 == 0 ? Red : White).Net(0.16f)),
            Drum(0.72f, 0.3f).At(2.9f, 7.3f, 0).Twin().Paint(1),
            Ball(0.55f).At(2.9f, 7.85f, 0).Twin().Fixed(Yellow),
            Drum(0.75f, 0.8f, 0.12f, 0.1f).At(2.9f, 8.55f, 0).Twin().Paint(1).Net(0.12f),
            Tube(0.1f, 0.1f, new(-2.7f, 8.3f, 0), new(0, 7.7f, 0), new(2.7f, 8.3f, 0)).Net(0.1f),
            .. Many(4, i => Slab(Shape.Polygon(0.08f, (-0.52f, 0), (0.52f, 0), (0, -1.2f)), 0.2f)
                .Turn(0, 0, i * 10 - 15).At(i * 1.1f - 1.65f, i is 0 or 3 ? 7.95f : 7.72f, 0).Fixed(flags[i])
                .Net(0.09f)),
        ];
        // The fence is built with x 0 in the middle of the opening, which this move brings to the
        // gateway.
        return fence.At(gateway);
    }

    /// <summary>
    /// Both bands of waves share one middle plane; the lower one is thicker, 0.66 against 0.36, and
    /// so stands out in front of the taller one. The wheel lies before both.
    /// </summary>
    static Clay[] WheelGate() =>
    [
        Slab(Waves(4.5f, 2.6f, 3), 0.36f, 0.16f).At(2.3f, 0.2f, 0.1f).Paint(1).Net(0.12f),
        Slab(Waves(4.5f, 1.4f, 4), 0.66f, 0.16f).At(2.3f, 0.15f, 0.1f).Paint(3).Net(0.11f),
        .. ShipsWheel(2.05f).At(2.3f, 3.2f, -0.3f),
    ];
}
