/*
 * Builds the sea models of the kitchen: carpet, curtains, fridge and table. Each builder shapes
 * its parts round an origin of its own and moves the whole set to its place in the room as the
 * last step, so the numbers inside are local. The front is towards negative z. Paint leaves a
 * part's colour to the item's palette, Fixed sets it here.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>The table stands on its sand, and fish swim round it.</summary>
    static Clay[] IslandCarpet()
    {
        // The thirteen small circles reach 4.4 + 1.05 = 5.45 from the middle, 0.55 past the big
        // one, which gives a scalloped edge. Stretching comes last, so the bumps widen too.
        var sea = Shape.Circle(4.9f).Join(Shape.Circle(1.05f).At(0, 4.4f).Around(13), 0.25f).Stretch(1.32f, 1);
        var sand = Shape.Blob((-4.2f, 0.4f), (-2.4f, 3.2f), (2, 3.4f), (4.2f, 0.6f), (2.6f, -2.2f), (0, -2.4f), (-2.9f, -2.1f));
        // Indexed by the number of the fish below, so it needs as many colours as there are fish.
        Crayon[] fish = [Orange, Yellow, Pink, Yellow, Orange];
        // The layer numbers rise from the white rim to the sand. The fish are turned by -84 to 84
        // degrees about the middle and stretched only then, so that their ring becomes an oval
        // like the sea.
        Clay[] carpet =
        [
            Rug(sea, 0).Fixed(White),
            Rug(sea.Grow(-0.25f), 1),
            Rug(sand.Grow(0.5f), 2).Fixed(Sky),
            Rug(sand, 3).Paint(1),
            .. Many(5,
                i => Rug(FishShape(1.7f).At(0, -4).Turn(i * 42 - 84).Stretch(1.36f, 1), 2).Fixed(fish[i]).Net(0.08f)),
        ];
        return carpet.At(-0.3f, Ground, -0.4f);
    }

    /// <summary>The window lies under water: waves above it, and kelp with fish at both sides.</summary>
    static Clay[] KelpCurtains()
    {
        // Heights count down from zero at the top. Kelp grows upwards, so it is turned over before
        // it is moved. The yellow fish is mirrored before its move too, or it would land on the
        // other side.
        Clay[] curtains =
        [
            Slab(Waves(10.4f, 2.1f, 6), 0.4f, 0.18f).At(0, -1.1f, -0.1f).Net(0.11f),
            Slab(Waves(10.6f, 1.35f, 8), 0.4f, 0.18f).At(0, -1.6f, -0.4f).Paint(1).Net(0.1f),
            .. Many(3, i => Kelp(6 - i * 1.1f, 0.75f, 0.4f).Turn(0, 0, 180)
                .At(i * 0.7f - 4.5f, -1.2f, i % 2 * -0.2f + 0.1f).Twin().Paint(2 + i % 2)),
            .. Fish(1.9f, Orange).At(3.8f, -3, -0.45f),
            .. Fish(1.4f, Pink).At(4.3f, -5.4f, -0.45f),
            .. Fish(1.8f, Yellow).Select(part => part.Mirror().At(-3.9f, -4.2f, -0.45f)),
            Starfish(0.8f).Turn(0, 0, 14).At(-4.3f, -1.2f, -0.75f).Fixed(Coral),
            Scallop(1.2f).At(0, -1.8f, -0.7f).Fixed(Pink),
        ];
        return curtains.At(0, 14.9f, 9.1f);
    }

    /// <summary>It rides on a wave. The hatch in its side is the door, the tower is the freezer.</summary>
    static Clay[] SubmarineFridge()
    {
        var hull = Join(1,
            Egg(2.8f, 2.45f, 1.9f).At(-0.3f, 4.7f, 0),
            Limb(new(1, 4.8f, 0), new(2.7f, 5.1f, 0), 1.2f, 0.4f),
            Block(2.9f, 3, 2.4f, 0.8f).At(-0.3f, 7.7f, 0).Soft(0.5f));
        // A line through the middle makes two arms, so three copies give all six; a short bar sits
        // on one arm and needs six copies.
        var flake = Shape.Line(0, -0.62f, 0, 0.62f, 0.15f).Around(3) + Shape.Line(-0.16f, 0.42f, 0.16f, 0.42f, 0.12f).Around(6);
        // The hatch is stacked towards the front: its drum ends at z -1.55 - 0.6 = -2.15, where
        // the porthole starts, and the snowflake lies before that. The bolts are turned about the
        // origin first, then moved to the hatch.
        Clay[] fridge =
        [
            Block(5.2f, 1.7f, 3.4f, 0.5f).At(0, 0.85f, 0.1f).Paint(2),
            Slab(Waves(5.8f, 3, 3), 0.6f, 0.25f).At(0, 0, -1.5f).Paint(2).Net(0.12f),
            Slab(Waves(6, 1.7f, 4), 0.5f, 0.22f).At(0, 0, -1.95f).Fixed(Sky).Net(0.12f),
            hull.Net(0.16f),
            Block(3.1f, 0.45f, 2.6f, 0.22f).At(-0.3f, 9.1f, 0).Paint(1),

            // the hatch
            Drum(1.65f, 1.2f, round: 0.22f).Turn(90, 0, 0).At(-0.4f, 4.9f, -1.55f).Paint(1).Net(0.1f),
            .. Many(8, i => Ball(0.11f).At(0, 1.38f, 0).Turn(0, 0, 22 + i * 45).At(-0.4f, 4.9f, -2.14f).Paint(3)),
            .. Porthole(0.95f).At(-0.4f, 4.9f, -2.15f),
            Slab(flake, 0.2f, 0.06f).At(-0.4f, 4.9f, -2.3f).Fixed(White).Net(0.04f),
            Tube(0.14f, 0.14f, new(1.5f, 4.2f, -1.2f), new(1.55f, 4.4f, -1.9f), new(1.55f, 5.4f, -1.9f), new(1.5f, 5.6f, -1.2f))
                .Paint(3).Net(0.08f),
            .. Porthole(0.42f).At(-0.9f, 8, -1.22f),
            .. Porthole(0.42f).At(0.3f, 8, -1.22f),

            // periscope, rudder and screw
            Tube(0.24f, 0.24f, new(0, 9.1f, 0), new(0, 10.4f, 0), new(-0.15f, 10.9f, -0.1f), new(-0.7f, 11, -0.5f))
                .Paint(1).Net(0.1f),
            .. Porthole(0.36f).Turn(50).At(-0.9f, 11, -0.66f),
            Slab(Shape.Line(2.2f, 5.6f, 2.7f, 6.8f, 1, 0.6f), 0.36f, 0.17f).Paint(1).Net(0.1f),
            .. Many(3, i => Egg(0.16f, 0.55f, 0.34f).At(0, 0.55f, 0).Turn(i * 120 + 20, 0, 0).Turn(0, 25, 0)
                .At(3.2f, 5.15f, -0.1f).Paint(1)),
            Ball(0.26f).At(3.3f, 5.15f, -0.15f).Paint(3),
        ];
        // Turned before it is moved, so that it turns on the spot; the other way round it would
        // swing about the room's origin.
        return fridge.Turn(-14).At(-6.3f, Ground, 5);
    }

    /// <summary>A crab carries the top on its back and steadies it with both claws.</summary>
    static Clay[] CrabTable()
    {
        var top = Shape.Box(7.6f, 4.7f, 1.6f);
        var crab = Egg(2.3f, 1.3f, 1.8f).At(0, 1.6f, -0.7f);
        var claw = Shape.Oval(0.75f, 1) - Shape.Line(0, 0.1f, 0, 1.2f, 0.15f, 0.7f);
        // The surface comes to 3.545 + 0.45 / 2 = 3.77 above Ground, and has to agree with
        // TableTop if dishes are to stand on it.
        Clay[] table =
        [
            Slab(top, 0.45f, 0.1f).Turn(90, 0, 0).At(0, 3.545f, 0).Net(0.16f),
            Slab(top.Ring(0.44f), 0.5f, 0.22f).Turn(90, 0, 0).At(0, 3.54f, 0).Paint(1).Net(0.13f),
            Drum(1.1f, 1.2f, 1.6f).At(0, 2.9f, 0.2f).Paint(1),
            crab.Paint(2).Net(0.15f),
            .. Face(crab, 1.75f, 1.9f),
            .. Many(3, i => Tube(0.28f, 0.17f, new(1.7f, 1.2f, 0), new(2.7f, 1.3f, 0), new(3.2f, 0.3f, 0))
                .Turn(0, 22 - i * 24, 0).At(0, 0, -0.7f).Twin().Paint(2).Net(0.13f)),
            Tube(0.34f, 0.28f, new(1.8f, 1.9f, -1.1f), new(3.4f, 2, -1.7f), new(4.2f, 2.8f, -1.7f)).Twin().Paint(2).Net(0.14f),
            Slab(claw, 0.7f, 0.3f).Turn(0, 0, 38).At(4.15f, 3.4f, -1.7f).Twin().Paint(2).Net(0.1f),
        ];
        return table.At(-0.48f, Ground, -1.2f);
    }
}
