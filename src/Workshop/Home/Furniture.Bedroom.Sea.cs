/*
 * Builds the bedroom's carpet, curtains and wardrobe as a turtle, a pair of sails and a
 * lighthouse. Each method shapes its pieces about a local origin, where turning and mirroring are
 * simple, and only then moves the whole list into the room.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>It paddles towards the camera.</summary>
    static Clay[] TurtleCarpet()
    {
        // A hexagon with flat sides above and below, so copies set around it at steps of 60
        // degrees face it side to side. At 1.82 from the middle they leave a gap of about 0.23 and
        // still end within the circle of 2.9.
        var plate = Shape.Polygon(0.25f, (1, 0), (0.5f, 0.87f), (-0.5f, 0.87f), (-1, 0), (-0.5f, -0.87f), (0.5f, -0.87f));
        // The head lies at negative y. Head, flippers and tail all begin inside the shell's radius
        // of 3.2, so they stay attached to it.
        var limbs = Shape.Oval(1.25f, 1.4f).At(0, -3.9f)
            + Blade(2.9f, 1.5f).Turn(-112).At(1.9f, -1.5f).Mirror()
            + Blade(2, 1.2f).Turn(-42).At(1.7f, 1.9f).Mirror()
            + Blade(1.3f, 0.6f).At(0, 2.8f);
        Clay[] carpet =
        [
            Rug(limbs, 0).Paint(1),
            Rug(Shape.Circle(3.2f), 1).Fixed(Cream),
            Rug(Shape.Circle(2.9f), 2),
            Rug(plate.Scale(0.95f) + plate.Scale(0.88f).At(0, 1.82f).Around(6), 3).Paint(2),
            Rug(Shape.Circle(0.22f).At(0.55f, -4.1f).Mirror()
                + Shape.Arc(0.55f, 225, 315, 0.17f).At(0, -4.25f), 2).Fixed(Cocoa),
        ];
        // Turned before it is moved, so it pivots on its own middle and not on the room's origin.
        return carpet.Turn(14).At(-19.6f, Ground, -1);
    }

    /// <summary>Two sails on a yard, with the wheel between them.</summary>
    static Clay[] SailCurtains()
    {
        // The left sail; Twin adds the right one. The circle hollows the slanting edge, by about
        // 0.44 halfway down, and misses both its ends.
        var sail = Shape.Polygon(0.15f, (-5.2f, -0.4f), (-0.3f, -0.4f), (-4.2f, -7), (-5.2f, -7)) - Shape.Circle(9).At(5.1f, -8.2f);
        // One crayon for each flag made below, red at x = 5 and yellow at x = -5; more flags need
        // more entries here.
        Crayon[] flags = [Red, Yellow];
        Clay[] curtains =
        [
            Limb(new(-5.6f, 0, 0), new(5.6f, 0, 0), 0.22f).Paint(2),
            Slab(sail, 0.36f, 0.18f).Twin().Net(0.14f),
            Slab(sail.Ring(0.24f), 0.46f, 0.12f).Twin().Paint(1).Net(0.1f),
            .. Many(3,
                i => Drum(0.32f, 0.3f, round: 0.12f).Turn(0, 0, 90).At(-1.7f - i * 1.6f, -0.08f, 0).Twin().Paint(1)),
            .. Lifebuoy(0.85f).At(-4.6f, -5.6f, -0.4f),
            Slab(Anchor(1.8f), 0.26f, 0.1f).At(4.6f, -5.6f, -0.35f).Fixed(Brass).Net(0.06f),
            .. ShipsWheel(1.5f).At(0, 0.1f, -0.5f),
            Limb(new(5, 0, 0), new(5, 1.9f, 0), 0.1f).Twin().Paint(2),
            .. Many(2, i => Slab(Shape.Polygon(0.06f, (0, 0), (0, 1), (-1.7f, 0.5f)), 0.18f)
                .At(5, 0.85f, 0).Turn(0, i * 180, 0).Fixed(flags[i]).Net(0.08f)),
        ];
        return curtains.At(-22, 14.7f, 9.2f);
    }

    static Clay[] LighthouseWardrobe()
    {
        // Each drum is as wide at its top as the next is at its foot, and they overlap by 0.2. The
        // tower stays round here so that posts and bars can be turned about its axis; it is
        // flattened afterwards.
        Clay[] tower =
        [
            .. Many(5, i => Drum(3 - i * 0.19f, 2.3f, 2.81f - i * 0.19f, 0.12f).At(0, 1.2f + i * 2.1f, 0)
                .Paint(i % 2).Net(0.18f)),
            Drum(2.2f, 0.6f, 2.7f, 0.2f).At(0, 10.9f, 0).Paint(2).Net(0.15f),
            Ring(2.45f, 0.12f).At(0, 12, 0).Paint(1).Net(0.12f),
            .. Many(8, i => Limb(new(0, 11, 2.45f), new(0, 12, 2.45f), 0.1f).Turn(0, 22 + i * 45, 0).Paint(1)),
            Drum(1.35f, 2.2f, round: 0.2f).At(0, 12.2f, 0).Fixed(Yellow),
            .. Many(6, i => Limb(new(0, 11.2f, 1.35f), new(0, 13.2f, 1.35f), 0.11f).Turn(0, i * 60, 0).Paint(2)),
            Drum(1.9f, 1.3f, 0.2f, 0.15f).At(0, 13.8f, 0).Net(0.14f),
            Ball(0.32f).At(0, 14.6f, 0).Fixed(Brass),
        ];
        // The second box cuts off the lower round end at 0.7 and leaves the arch on top.
        var door = Shape.Box(2.7f, 10, 1.35f).At(0, 4.9f) & Shape.Box(4, 10).At(0, 5.7f);
        // The wall leans back from about z = 0.23 at the foot to 0.9 at the top of the door, so
        // the frame is 1.4 deep to reach it all the way up.
        Clay[] wardrobe =
        [
            .. tower.Select(part => part.Stretch(1, 1, 0.74f).At(0, 0, 2.45f)),
            Slab(door.Grow(0.25f), 1.4f, 0.2f).At(0, 0, 0.95f).Paint(2).Net(0.13f),
            Slab(door, 0.5f, 0.15f).At(0, 0, 0.35f).Paint(3).Net(0.12f),
            .. Porthole(0.72f).At(0, 5.7f, 0.06f),
            Ball(0.22f).At(0.9f, 4.3f, 0).Fixed(Brass),
            Slab(Anchor(1.9f), 0.24f, 0.1f).At(0, 2.5f, 0.08f).Paint(1).Net(0.06f),
            Egg(1.1f, 0.9f, 0.9f).At(2.5f, 0.5f, 1).Fixed(Cream),
            Egg(0.7f, 0.5f, 0.6f).At(-2.1f, 0.35f, 0.6f).Fixed(Cream),
            Starfish(0.75f).Turn(25, -15, 10).At(2.5f, 0.95f, 0.2f).Fixed(Orange),
        ];
        return BehindSticker(wardrobe);
    }
}
