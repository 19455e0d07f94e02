/*
 * Builds the bedroom's carpet, curtains and wardrobe as an orange, a vine and a pear. Each method
 * lists its pieces about a local origin and moves the finished list into the room with its last
 * call, so the numbers inside a list only relate its pieces to one another. Paint takes a number,
 * where Fixed names a crayon.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    static Clay[] OrangeCarpet()
    {
        // The circles shrink from 4 to 3.6, which leaves a rim of rind 0.4 wide. Both leaves start
        // just inside radius 4, so no gap opens between them and the rind.
        Clay[] carpet =
        [
            Rug(Blade(3.2f, 1.6f).Turn(105).At(-0.6f, -3.9f) + Blade(2.6f, 1.4f).Turn(-130).At(-0.5f, -3.8f), 0)
                .Fixed(DarkLeaf),
            Rug(Shape.Circle(4), 1),
            Rug(Shape.Circle(3.6f), 2).Fixed(Cream),
            Rug(Segments(3.3f), 3).Paint(1),
            Rug(Shape.Line(0, 1.2f, 0, 1.7f, 0.14f, 0.34f).Around(4).Turn(45), 4).Fixed(Cream),
        ];
        return carpet.At(-19.6f, Ground, -0.8f);
    }

    /// <summary>A vine for a rod, with a heavy bunch before each curtain.</summary>
    static Clay[] GrapeCurtains()
    {
        // Even leaves fan from 45 to -45 degrees, odd ones hang at 160, 180 and 200.
        Clay[] curtains =
        [
            Tube(0.22f, 0.22f,
            [
                .. Enumerable.Range(0, 7).Select(i => new Vector3(i * 1.8f - 5.4f, i % 2 * 0.6f - 0.2f, -0.2f)),
            ]).Paint(2).Net(0.15f),
            .. Drape(2.4f, 7.1f).At(-3.8f, 0, 0.1f).Select(fold => fold.Twin()),
            Grapes(4, 0.55f).At(-3.6f, -0.4f, -0.6f).Twin().Paint(3),
            Grapes(3, 0.36f).At(0, -0.2f, -0.4f).Paint(3),
            .. Many(7, i => VineLeaf(1.6f - i % 2 * 0.2f).Turn(0, 0, i % 2 == 0 ? 45 - i * 15 : 150 + i * 10)
                .At(i * 1.45f - 4.35f, -0.15f + i % 2 * 0.4f, -0.8f - i % 2 * 0.2f)
                .Fixed(i % 2 == 0 ? DarkLeaf : Leaf)),
        ];
        return curtains.At(-22, 14.7f, 9.2f);
    }

    /// <summary>A halved pear: its flesh is the doors, its pips are their handles.</summary>
    static Clay[] PearWardrobe()
    {
        var pear = Shape.Circle(3.3f).At(0, 3.7f).Join(Shape.Line(0, 6, 0, 9.6f, 4.4f, 3.9f), 1.2f);
        var flesh = pear.Grow(-0.5f);
        // Parts the doors from the flesh above: the upper panel begins at 6.46 and the doors end
        // at 6.35, which leaves a narrow gap.
        var low = Shape.Box(9, 6.4f).At(0, 3.2f);
        Clay[] wardrobe =
        [
            Slab(pear, 3.4f, 0.9f).At(0, 0, 2.05f).Net(0.2f),
            Slab(flesh - low.Grow(0.06f), 0.9f, 0.22f).At(0, 0, 0.55f).Paint(1).Net(0.11f),
            Slab(flesh & Shape.Box(4, 6.3f).At(2.06f, 3.2f), 0.9f, 0.22f).At(0, 0, 0.55f).Twin().Paint(1).Net(0.11f),
            Slab(Shape.Line(0.75f, 3.3f, 0.45f, 4.7f, 1.2f, 0.5f), 0.3f).At(0, 0, 0.15f).Twin().Paint(2).Net(0.09f),
            Pip(0.75f).Turn(0, 0, 12).At(0.7f, 3.55f, -0.08f).Twin().Fixed(Cocoa),
            Ball(0.2f).At(0, 6.8f, 0.02f).Fixed(Cocoa),
            Tube(0.26f, 0.38f, new(0, 11.3f, 1.8f), new(0.1f, 12.5f, 1.8f), new(0.7f, 13.5f, 1.8f)).Fixed(DarkWood)
                .Net(0.14f),
            Foliage(3, 1.6f).Turn(0, 0, 66).At(0, 12.1f, 1.6f).Fixed(DarkLeaf),
            Foliage(2.2f, 1.3f).Turn(-50, 0, -75).At(1, 0.5f, 0.7f).Twin().Fixed(DarkLeaf),
            Egg(2.2f, 0.5f, 1.5f).At(0, 0.35f, 2).Fixed(DarkLeaf),

            // a ladybird on its way up
            Egg(0.42f, 0.5f, 0.3f).Turn(0, 0, 25).At(2.45f, 6.1f, 0.55f).Fixed(Red),
            Ball(0.22f).At(2.24f, 6.55f, 0.5f).Fixed(Cocoa),
            Ball(0.1f).At(0.17f, 0, 0).Twin().Turn(0, 0, 25).At(2.45f, 6.1f, 0.32f).Fixed(Cocoa),
        ];
        // At 8.24 the sticker meets the upper panel, clear of the doors.
        return BehindSticker(wardrobe);
    }
}
