/*
 * Models the bathroom's furniture as fruit: carpet, washstand with mirror, shower and its head,
 * toilet stall and door. Each piece is built around an origin of its own and, but for head and
 * door, moved to its place in the room at the end, so shapes can be mirrored and turned about x =
 * 0 first. Paint gives a piece a colour by number, while Fixed names a crayon. Kiwi makes the
 * slice for both the toilet's lid and the door.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    static Clay[] CherryCarpet()
    {
        // Doubled about x = 0, so it has to be shaped before it is moved. Cherry and shine go to
        // the same two places, which have to be changed together.
        var cherry = Shape.Circle(1.65f).At(0.35f, 0).Mirror();
        var shine = Shape.Arc(1.15f, 110, 165, 0.36f).At(-0.2f, 0);
        // The second number of a Rug is its layer. The stalks lie lowest and end about half a unit
        // inside the fruit, which hides their ends; the leaf starts where both stalks meet, at
        // (0.5, 3.3).
        Clay[] carpet =
        [
            Rug(Shape.Curve(0.42f, (-2.1f, 0), (-1.2f, 2), (0.5f, 3.3f))
                + Shape.Curve(0.42f, (2.1f, -0.4f), (1.6f, 1.8f), (0.5f, 3.3f)), 0).Fixed(DarkLeaf),
            Rug(Blade(3.2f, 1.7f).Turn(-92).At(0.5f, 3.3f), 1).Paint(1),
            Rug(cherry.At(-2.1f, -1) + cherry.At(2.1f, -1.5f), 1),
            Rug(shine.At(-2.1f, -1) + shine.At(2.1f, -1.5f), 2).Fixed(Pink),
        ];
        return OnBathroomFloor(carpet);
    }

    /// <summary>Half a green apple holds the basin, and a red one with a lodger frames the glass.</summary>
    static Clay[] AppleMirror()
    {
        // Leaning oval, set off the middle and melted with its flipped self, which leaves the
        // dents of an apple above and below. Frame and glass both grow from this outline; the
        // glass grows less, so its edge stays behind the frame.
        var apple = Shape.Oval(1.85f, 2.35f).Turn(-14).At(0.72f, 0);
        apple = apple.Join(apple.Flip(), 0.15f).At(0, 7.7f);
        // Kept whole here, since it serves twice: cut flat at y = 4.1 it is the stand, and grown
        // by 0.1 and cropped to a block at the front it is a drawer that follows the curve. The
        // pale flesh closes the cut at 4.2, the height that the shared Basin needs; the clam in
        // ShellMirror ends at 4.22.
        var half = Join(0.8f, Egg(3.1f, 3.3f, 1.95f).At(0, 3.5f, 0.1f), Egg(1.1f, 1.2f, 1.2f).At(0.8f, 1.1f, 0.1f).Twin());
        Clay[] mirror =
        [
            Join(0.2f, half, Block(8, 4, 8, 0.1f).At(0, 6.1f, 0).Cut()).Paint(1).Net(0.18f),
            Drum(2.9f, 0.4f, round: 0.12f).Stretch(1, 1, 0.62f).At(0, 4, 0.1f).Paint(2).Net(0.12f),
            .. Basin(),
            Tube(0.17f, 0.14f, new(0, 4.2f, 1.1f), new(0, 5.2f, 1.1f), new(0, 5.35f, 0.6f), new(0, 5, 0.3f))
                .Fixed(DarkWood).Net(0.1f),
            Foliage(0.9f, 0.5f).Turn(0, 0, 62).At(-0.1f, 4.4f, 1).Twin().Fixed(DarkLeaf),
            MugLedge().Fixed(DarkLeaf),
            .. RoundFruit(0.45f, Orange).At(-2.2f, 4.6f, 0.3f),

            // a drawer, with a pip to pull
            Join(0.1f, half.Grow(0.1f), Block(3, 1.4f, 2, 0.5f).At(0, 2.7f, -1.8f).Keep()).Paint(2).Net(0.1f),
            Pip(0.55f).Turn(0, 0, 90).At(0, 2.7f, -2).Fixed(Cocoa),

            Limb(new(0, 3.6f, 1.6f), new(0, 5.2f, 2.1f), 0.5f).Fixed(DarkWood),
            Slab(apple.Grow(0.3f).Ring(0.72f), 0.8f, 0.34f).At(0, 0, 1.9f).Net(0.12f),
            Things.MirrorGlass(apple.Grow(0.2f), 0.4f).At(0, 0, 1.95f).Fixed(Glass),
            Tube(0.2f, 0.28f, new(0, 10.3f, 1.9f), new(0, 11.2f, 1.9f), new(-0.4f, 11.9f, 1.9f)).Fixed(DarkWood)
                .Net(0.12f),
            Foliage(2.4f, 1.3f).Turn(0, 0, -62).At(0.1f, 10.9f, 1.8f).Fixed(DarkLeaf),

            // the lodger
            Tube(0.24f, 0.27f, new(-2.2f, 10, 1.8f), new(-2.6f, 10.5f, 1.5f), new(-2.4f, 11, 1.4f)).Paint(1).Net(0.1f),
            Ball(0.42f).At(-2.3f, 11.25f, 1.35f).Paint(1),
            Ball(0.08f).At(0.16f, 0, 0).Twin().At(-2.28f, 11.32f, 0.98f).Fixed(Cocoa),
        ];
        return mirror.At(washstand);
    }

    /// <summary>A hollow pineapple, open towards the cameras.</summary>
    static Clay[] PineappleShower()
    {
        // The fruit reaches from y = -1.7 to 12, and keeping only what is in "above" cuts it off
        // level at 0. Hollowing it by 0.4 leaves a wall whose inner half, from y = 3.4 up, is dyed
        // by "pale". The ring lies at 3.4 to cover that border, so the two heights belong
        // together.
        var fruit = Limb(new(0, 1.9f, 0), new(0, 8.4f, 0), 3.6f);
        var doorway = Slab(Shape.Box(6, 13, 3), 5, 0.1f).At(0, 3.4f, -3.1f);
        var pale = Join(0, fruit.Grow(-0.2f), Block(9, 9, 9, 0.02f).At(0, 7.9f, 0).Keep());
        var above = Block(9, 13, 9, 0.02f).At(0, 6.5f, 0);
        Clay[] shower =
        [
            Join(0.1f, fruit, fruit.Grow(-0.4f).Cut(), doorway.Cut(), above.Keep(), pale.Dye(1)).Net(0.2f),
            Join(0, Ring(3.2f, 0.16f).At(0, 3.4f, 0), doorway.Cut()).Paint(3).Net(0.15f),
            Join(0, fruit.Grow(-0.18f), doorway.Seam(0.33f), above.Keep()).Paint(3).Net(0.17f),
            .. Rosette(7, 3, 1.3f, 58).At(0, 11.5f, 0).Select(leaf => leaf.Paint(2)),
            .. Rosette(5, 3.7f, 1.3f, 24).Turn(30).At(0, 11.6f, 0).Select(leaf => leaf.Paint(2)),

            // a ring of it to stand on
            Drum(3.2f, 0.3f, round: 0.1f).At(0, -0.02f, 0).Fixed(Yellow).Net(0.14f),
            Rug(Segments(2.6f), 2).Fixed(Cream),
            .. Citrus(0.48f, 0.3f, Red).At(-0.7f, 4.4f, 2.9f),
            .. Citrus(0.48f, 0.3f, Leaf).At(0.5f, 4.4f, 2.9f),
        ];
        // Turned about its own axis first; after the move, the turn would swing it around the
        // room's origin.
        return shower.Turn(25).At(showerTray);
    }

    /// <summary>
    /// Hangs down from its origin and is cut flat at y = -3.1. JellyfishHead ends at nearly the
    /// same height, so both can share Hose and Nozzles.
    /// </summary>
    static Clay[] PineappleHead() =>
    [
        Hose(-0.8f),
        Join(0.15f, Egg(1, 1.1f, 1).At(0, -2.75f, 0), Block(3, 2, 3).At(0, -4.1f, 0).Cut()).Net(0.1f),
        .. Rosette(5, 0.95f, 0.45f, 42).At(0, -1.8f, 0).Select(leaf => leaf.Paint(2)),
        .. Nozzles(),
    ];

    /// <summary>Half a kiwi with a slice for its lid and a lemon for its tank, behind a hedge of leaves.</summary>
    static Clay[] KiwiToilet()
    {
        // Built around its own middle, with the seat towards -z and the tank behind. The two cuts
        // leave the bowl between y = 0 and 1.75, just under the seat. The lid is a full slice, as
        // a circle of 2 crops nothing from a radius of 1.45, and its nine pips, 40 degrees apart,
        // go all the way round.
        Clay[] toilet =
        [
            Join(0.15f, Egg(1.55f, 2, 1.7f).At(0, 1.6f, 0), Block(5, 3, 5).At(0, 3.25f, 0).Cut(),
                Block(5, 2, 5, 0.1f).At(0, -1, 0).Cut()).Paint(2).Net(0.15f),
            Ring(1.12f, 0.3f).Stretch(1, 1, 1.12f).At(0, 1.8f, 0).Net(0.13f),
            Drum(0.95f, 0.2f).Stretch(1, 1, 1.12f).At(0, 1.72f, 0).Fixed(Sky),
            .. Kiwi(1.45f, Shape.Circle(2), Many(9, i => Pip(0.22f).At(0, 0.72f, 0).Turn(0, 0, i * 40)))
                .Tilt(10, 0, 0).At(0, 3.2f, 1.65f),
            Limb(new(0, 0.3f, 2.7f), new(0, 4.4f, 2.9f), 0.45f).Fixed(DarkLeaf),
            Join(0.5f, Egg(1.75f, 1.2f, 1), Limb(new(-1.85f, 0, 0), new(1.85f, 0, 0), 0.25f)).At(0, 5.3f, 2.9f)
                .Fixed(Yellow).Net(0.15f),
            Foliage(1.3f, 0.7f).Turn(0, 0, 55).At(0, 6.4f, 2.9f).Twin().Fixed(DarkLeaf),
        ];
        // These places are along the room, and the last move shifts the whole stall. The leaves
        // alternate in length, depth and colour so that they read as a hedge. Both posts come from
        // one lambda, whose return type is written out because a collection expression has none of
        // its own to infer.
        Clay[] stall =
        [
            .. toilet.At(-49.17f, 0, 6),
            .. Many(5, i => Foliage(4.4f - i % 2 * 0.5f, 1.9f).Turn(0, 90, 0)
                .At(-46.3f + i % 2 * 0.15f, 0, 3 + i * 1.5f).Fixed(i % 2 == 0 ? DarkLeaf : Leaf)),
            .. new[] { -46.3f, -52.9f }.SelectMany(IEnumerable<Clay> (x) =>
            [
                Limb(new(x, 0, 1.65f), new(x, 4.4f, 1.65f), 0.26f).Paint(1),
                .. RoundFruit(0.55f, Red).At(x, 4.8f, 1.65f),
            ]),
            .. Paper().At(-46.9f, 3, 5.7f),
        ];
        // Fruit and whale stall share most of their numbers but not this shift, so a place copied
        // from one to the other ends up elsewhere.
        return stall.At(0.1f, Ground, -2.28f);
    }

    /// <summary>What lies within a shape of a slice that faces the camera.</summary>
    static Clay[] Kiwi(float radius, Shape within, Clay[] pips) =>
    [
        Slab(Shape.Circle(radius) & within, 0.34f, 0.15f).Paint(2).Net(0.13f),
        Slab(Shape.Circle(radius * 0.92f) & within.Grow(0.02f), 0.44f, 0.12f).Net(0.13f),
        Slab(Shape.Star(12, radius * 0.4f, radius * 0.3f, radius * 0.03f) & within.Grow(0.04f), 0.54f, 0.1f)
            .Paint(1).Net(radius * 0.035f),
        .. pips.At(0, 0, -0.22f).Select(pip => pip.Fixed(Cocoa)),
    ];

    /// <summary>
    /// Keeps what is below 0.2 above the slice's middle, a half with its flat edge up. The pips
    /// turn from 104 to 256 degrees, evenly about straight down, because Kiwi doesn't crop them.
    /// Its middle is 3.3 from the hinges, half the 6.6 between the stall's posts, and a radius of
    /// 3.05 leaves 0.25 on either side.
    /// </summary>
    static Clay[] KiwiDoor() =>
    [
        .. Kiwi(3.05f, Shape.Box(7, 3.4f).At(0, -1.5f),
            Many(9, i => Pip(0.36f).At(0, 1.6f + i % 2 * 0.4f, 0).Turn(0, 0, 104 + i * 19))).At(3.3f, 3.5f, 0),
        .. Hinges(2.3f, 3.3f),
    ];
}
