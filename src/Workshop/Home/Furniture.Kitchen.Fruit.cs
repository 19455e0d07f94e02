/*
 * Builds the kitchen's carpet, curtains, fridge and table as a lemon, a fruit stall's awning, a
 * strawberry and half a watermelon. Each method works about a local origin and moves its finished
 * list into the room at the end. Local functions make the pieces that recur, and shapes held in
 * variables are measured or cut again by later pieces, so a change to one of those carries over to
 * what sits on it.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    static Clay[] LemonCarpet()
    {
        // The line is longer than the oval, so its ends stick out as the lemon's two tips. The
        // leaves start inside the left one.
        var lemon = Shape.Oval(6.2f, 4.9f).Join(Shape.Line(-6.7f, 0, 6.7f, 0, 1.3f), 1.4f);
        // The round wheel of segments is stretched to about 5.4 by 4.1, which leaves an even white
        // border inside the oval of 5.7 by 4.4.
        Clay[] carpet =
        [
            Rug(Blade(3.4f, 1.7f).Turn(176).At(-6.5f, -0.3f) + Blade(3, 1.5f).Turn(10).At(-6.5f, 0.3f), 0)
                .Fixed(DarkLeaf),
            Rug(lemon, 1),
            Rug(Shape.Oval(5.7f, 4.4f), 2).Fixed(White),
            Rug(Segments(4.1f).Stretch(1.31f, 1), 3).Paint(1),
        ];
        return carpet.At(-0.3f, Ground, -0.6f);
    }

    /// <summary>The awning of a fruit stall, with its wares on strings.</summary>
    static Clay[] StallCurtains()
    {
        // Stripes are 1.14 wide but only 1.12 apart, so they overlap slightly and show no gaps.
        // Nine of them, from 0 to 8, centre on the fourth.
        Clay Stripe(int i) => Join(0.2f,
            Block(1.14f, 2.3f, 0.3f, 0.14f).Turn(38, 0, 0).At(0, -0.2f, -0.3f),
            Drum(0.57f, 0.3f, round: 0.14f).Turn(90, 0, 0).At(0, -1.35f, -1.02f))
            .At((i - 4) * 1.12f, 0, 0).Paint(i % 2).Net(0.12f);
        // The string runs behind or through the fruit at the same x. Citrus and round fruit are
        // placed by their middles, cherries by the top of their stalks.
        Clay[] Wares(float x, Crayon first, Crayon second) =>
        [
            Limb(new(x, -1, 0), new(x, -6, 0), 0.07f).Fixed(DarkLeaf).Net(0.08f),
            .. Citrus(0.85f, 0.3f, first).At(x, -2.9f, -0.1f),
            .. RoundFruit(0.62f, second).At(x, -4.65f, -0.1f),
            .. Cherries().At(x, -5.5f, -0.1f),
        ];
        Clay[] curtains =
        [
            Limb(new(-5.2f, 0.75f, 0.4f), new(5.2f, 0.75f, 0.4f), 0.24f).Paint(2),
            .. Many(9, Stripe),
            Block(2, 6.8f, 0.3f, 0.14f).At(-4.1f, -4, 0.45f).Twin().Paint(3),
            .. Wares(-4.1f, Orange, Red).At(0, 0, -0.2f),
            .. Wares(4.1f, Yellow, Plum).At(0, 0, -0.2f),
        ];
        return curtains.At(0, 14.9f, 9);
    }

    static Clay[] StrawberryFridge()
    {
        // Doors and seeds take their curve from this body, so they follow when it changes.
        var berry = Join(1.2f,
            Egg(2.9f, 2.5f, 2.2f).At(0, 7, 0),
            Egg(2.3f, 4, 1.95f).At(0, 4.2f, 0));
        // A skin 0.16 proud of the berry, kept only where the block meets it. The doors span 6.55
        // to 8.65 and 2 to 6.4, leaving a gap between them.
        Clay Door(float y, float width, float height) =>
            Join(0.14f, berry.Grow(0.16f), Block(width, height, 3, 0.5f).At(0, y, -2.2f).Keep()).Paint(2).Net(0.11f);
        // Nearest drops the rough point onto a surface grown by 0.14, just under the door's 0.16,
        // so the seed is rooted in the door.
        Clay Seed(float x, float y) =>
            Pip(0.3f).Turn(0, -x * 18, 180).At(berry.Grow(0.14f).Nearest(new(x, y, -2.2f))).Paint(3);
        // The seeds at the sides use the bare berry, since no door reaches that far out. The crown
        // leans 114 degrees, past level, so its leaves droop.
        Clay[] fridge =
        [
            berry.Net(0.2f),
            Door(7.6f, 4.2f, 2.1f),
            Door(4.2f, 3.7f, 4.4f),
            .. Many(3, i => Seed(i * 1.05f - 1.5f, 7.9f - i % 2 * 0.7f)),
            .. Many(8, i => Seed(i % 2 * 1.2f - 1.3f + i / 2 % 2 * 0.6f, 5.8f - i / 2 * 1.05f)),
            .. Many(3, i => Pip(0.3f).Turn(0, -60, 180).At(berry.Nearest(new(2.9f, 7.4f - i * 1.7f, -1.2f))).Twin().Paint(3)),
            Tube(0.16f, 0.16f, new(1.3f, 4.2f, -1.7f), new(1.3f, 4.5f, -2.3f), new(1.3f, 5.6f, -2.5f), new(1.3f, 5.9f, -2))
                .Fixed(White).Net(0.08f),
            Tube(0.16f, 0.16f, new(1.4f, 7, -2), new(1.4f, 7.2f, -2.5f), new(1.4f, 7.9f, -2.35f), new(1.4f, 8.1f, -1.8f))
                .Fixed(White).Net(0.08f),
            .. Rosette(7, 2.9f, 1.5f, 114).Turn(20).At(0, 10.1f, 0).Select(leaf => leaf.Paint(1)),
            Tube(0.42f, 0.3f, new(0, 9.5f, 0), new(0, 10.5f, 0), new(0.6f, 11.3f, 0)).Paint(1).Net(0.14f),
            .. Many(3, i => Foliage(2.4f, 1.5f).Turn(68, 110 + i * 70, 0).At(0, 0.1f, 0).Paint(1)),

            // a blossom in its hair
            Slab(Shape.Circle(0.36f).At(0, 0.45f).Around(5), 0.2f, 0.1f).Turn(25, 0, 0).At(-1.4f, 9.9f, -1.7f)
                .Fixed(White).Net(0.07f),
            Ball(0.26f).At(-1.4f, 9.93f, -1.78f).Fixed(Yellow),
        ];
        return fridge.Turn(-14).At(-6.1f, Ground, 5.8f);
    }

    /// <summary>Half a watermelon on its own leaves.</summary>
    static Clay[] MelonTable()
    {
        var melon = Egg(4.3f, 3.7f, 2.7f).At(0, 3.6f, 0);
        // Keeps the melon up to 3.68, just above its middle at 3.6.
        var below = Block(10, 4, 8, 0.02f).At(0, 1.68f, 0);
        // Flattened by 0.63 to match the melon's 2.7 by 4.3, and 9 thick so that the stripes pass
        // through its whole height.
        var stripes = Slab(Shape.Line(0, 0.5f, 0, 4.4f, 0.2f, 0.95f).Around(14).Stretch(1, 0.63f), 9, 0).Turn(90, 0, 0);
        // Pips are turned on a circle of 1.7, then shifted sideways to form an oval without being
        // stretched themselves: at 75 degrees x becomes 1.64 + 1.35 = 2.99.
        Clay[] table =
        [
            Join(0.2f, melon, below.Keep(), stripes.Dye(2, 0.4f)).Paint(1).Net(0.17f),
            Slab(Shape.Oval(4.1f, 2.5f), 0.4f, 0.1f).Turn(90, 0, 0).At(0, 3.53f, 0).Paint(3).Net(0.14f),
            Slab(Shape.Oval(3.8f, 2.22f), 0.4f, 0.08f).Turn(90, 0, 0).At(0, 3.57f, 0).Net(0.14f),
            .. Many(12, i => Pip(0.3f).Turn(-90, 0, 0).At(0, 3.73f, 1.7f).Turn(0, i * 30 + 15, 0)
                .At(MathF.Sin((i * 30 + 15) * MathF.PI / 180) * 1.4f, 0, 0).Fixed(Cocoa)),
            .. Many(5, i => VineLeaf(2.3f).Turn(78, 60 + i * 60, 0).At(0, 0.2f, 0).Stretch(1.4f, 1, 1).Fixed(DarkLeaf)),
        ];
        return table.At(-0.48f, Ground, -1.3f);
    }
}
