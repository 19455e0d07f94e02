/*
 * Models of built things and of animals, each a Miniature put together from clay pieces. A
 * property sculpts its model when first asked and keeps it in its backing field, so later calls
 * share one mesh; words such as In or Flipped return a changed copy and leave the kept one alone.
 * Paint gives a piece the number of a colour in the string, counted from 0, and pieces without it
 * take the first; Material fills four places, so a string should not need more. Fronts look
 * towards negative z, where doors, eyes and buttons of the models sit.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

// what somebody has built, and what swims and flies
static partial class Miniatures
{
    /// <summary>Walls, roof, woodwork, windows.</summary>
    public static Miniature Cottage => field ??= new("Cottage", "FFEFD4 EE8A76 A26A43 FFDF7E",
        Slab(Shape.Polygon(0.1f, (-2, -1.2f), (2, -1.2f), (2, 2.7f), (0, 4.4f), (-2, 2.7f)), 3, 0.15f).Net(0.16f),
        Block(3.5f, 0.5f, 3.7f, 0.22f).Turn(0, 0, 40).At(-1.22f, 3.55f, 0).Twin().Paint(1),
        Block(0.65f, 1.5f, 0.65f, 0.12f).At(1.2f, 4.3f, 0.3f).Paint(2),
        Block(1.1f, 2.7f, 0.3f, 0.14f).At(-0.8f, 0.65f, -1.5f).Paint(2),
        Ball(0.09f).At(-0.5f, 0.9f, -1.7f).Paint(3),
        Block(1.15f, 1.15f, 0.2f, 0.08f).At(0.9f, 1.5f, -1.5f).Paint(2),
        Block(0.4f, 0.4f, 0.2f, 0.05f).At(0.25f, 0.25f, 0).Twin().At(0.9f, 1.5f, -1.56f).Paint(3),
        Block(0.4f, 0.4f, 0.2f, 0.05f).At(0.25f, -0.25f, 0).Twin().At(0.9f, 1.5f, -1.56f).Paint(3),
        Ring(0.36f, 0.08f).Turn(90, 0, 0).At(0, 3.05f, -1.52f).Paint(2),
        Egg(0.34f, 0.34f, 0.08f).At(0, 3.05f, -1.5f).Paint(3));

    /// <summary>
    /// Each arm is first raised by half its length, so that its end lies at the origin, then turned
    /// to 30, 120, 210 or 300 degrees, and only then moved to the hub at height 4.1. Turned after
    /// that move, it would swing around the foot of the mill. The sails go through the same angles
    /// in a second list, so both lists must change together.
    /// </summary>
    public static Miniature Windmill => field ??= new("Windmill", "FFEFD4 EE8A76 A26A43 FFFFFF", [
        Drum(1.3f, 4.4f, 0.85f, 0.15f).At(0, 2, 0).Net(0.12f),
        Drum(1.15f, 1.3f, 0.15f, 0.14f).At(0, 4.75f, 0).Paint(1).Net(0.1f),
        Block(0.5f, 0.75f, 0.3f).At(0, 2.1f, -1).Paint(2),
        Ball(0.25f).At(0, 4.1f, -1.45f).Paint(2),
        .. Times(4, i => Block(0.14f, 2.4f, 0.14f).At(0, 1.2f, 0).Turn(0, 0, i * 90 + 30).At(0, 4.1f, -1.35f).Paint(2)),
        .. Times(4, i => Block(0.66f, 1.7f, 0.1f).At(0.36f, 1.5f, 0).Turn(0, 0, i * 90 + 30).At(0, 4.1f, -1.3f).Paint(3)),
    ]);

    /// <summary>
    /// Six drums make one even taper: the first goes from 0.95 to 0.89, the next starts at 0.89,
    /// and the last ends at 0.59. They are 0.8 high but only 0.73 apart, so they overlap and show
    /// no gap, and i % 2 paints them in turn with the first two colours. The lamp at 4.7 is the one
    /// piece left unshaded.
    /// </summary>
    public static Miniature Lighthouse => field ??= new("Lighthouse", "FFFAF0 EE7466 5B7FA8 FFE48A", [
        .. Times(6, i => Drum(0.95f - i * 0.06f, 0.8f, 0.89f - i * 0.06f, 0.06f).At(0, 0.2f + i * 0.73f, 0).Paint(i % 2)),
        Drum(0.9f, 0.22f).At(0, 4.25f, 0).Paint(2),
        Drum(0.5f, 0.8f).At(0, 4.7f, 0).Paint(3).Unshaded(),
        Drum(0.8f, 0.7f, 0.12f, 0.1f).At(0, 5.4f, 0).Paint(1),
    ]);

    /// <summary>2.4 long.</summary>
    public static Miniature Fence => field ??= new("Fence", "FFFAF0", [
        .. Times(4, i => Block(0.36f, 1.7f, 0.18f, 0.09f).At(i * 0.6f - 0.9f, 0.45f, 0)),
        .. Times(2, i => Block(2.5f, 0.18f, 0.14f).At(0, 0.35f + i * 0.55f, 0.12f)),
    ]);

    /// <summary>Its arrow points right.</summary>
    public static Miniature Signpost => field ??= new("Signpost", "E3AE74 A26A43 FFFAF0",
        Limb(new(0, -0.3f, 0.15f), new(0, 2.4f, 0.15f), 0.13f).Paint(1),
        Slab(Shape.Polygon(0.08f, (-0.85f, -0.42f), (0.6f, -0.42f), (1.1f, 0), (0.6f, 0.42f), (-0.85f, 0.42f)), 0.2f)
            .At(0, 1.8f, 0).Net(0.05f),
        Things.Bone()[0].Scale(0.45f).At(0, 1.8f, -0.1f).Paint(2));

    /// <summary>A string of pennants between two poles 8 apart.</summary>
    public static Miniature Bunting => field ??= new Miniature("Bunting", "F2907F FBD36B 7CC4F0 FFFAF0", [
        Limb(new(4, -0.3f, 0), new(4, 6.2f, 0), 0.13f).Twin().Paint(3),
        Ball(0.26f).At(4, 6.3f, 0).Twin().Paint(1),
        Tube(0.05f, 0.05f, new(-4, 6, 0), new(-2, 5.4f, 0), new(0, 5.2f, 0), new(2, 5.4f, 0), new(4, 6, 0)).Paint(3)
            .Net(0.05f),
        .. Times(9, i => Slab(Shape.Polygon(0.05f, (-0.32f, 0), (0.32f, 0), (0, -0.8f)), 0.12f)
            .Turn(0, 0, (i - 4) * 4.5f).At((i - 4) * 0.8f, 5.2f + (i - 4) * (i - 4) * 0.032f, 0).Paint(i % 3).Net(0.05f)),
    ]).Glowing(0.15f);

    /// <summary>
    /// The three balls are joined into one piece, so they melt into each other; scarf, hat and face
    /// are pieces of their own because each needs its own colour. The head's top is at 3.37 and the
    /// middle of the brim at 3.25, so the hat sits on it without a gap. Move the head, and eyes,
    /// nose, scarf and hat have to follow.
    /// </summary>
    public static Miniature Snowman => field ??= new("Snowman", "FFFFFF EE7466 4A4468 F8A955",
        Join(0.1f, Ball(0.95f).At(0, 0.7f, 0), Ball(0.7f).At(0, 1.9f, 0), Ball(0.52f).At(0, 2.85f, 0)).Net(0.08f),
        Ring(0.45f, 0.14f).At(0, 2.45f, 0).Paint(1),
        Limb(new(0.3f, 2.4f, -0.52f), new(0.42f, 1.85f, -0.62f), 0.12f).Paint(1),
        Drum(0.4f, 0.55f, 0.32f).At(0, 3.5f, 0).Paint(2),
        Drum(0.6f, 0.1f).At(0, 3.25f, 0).Paint(2),
        Ball(0.06f).At(0.18f, 2.98f, -0.46f).Twin().Paint(2),
        Limb(new(0, 2.82f, -0.5f), new(-0.3f, 2.8f, -0.95f), 0.1f, 0.04f).Paint(3),
        Limb(new(0.6f, 2, 0), new(1.35f, 2.5f, 0), 0.06f).Twin().Paint(2));

    /// <summary>Around its origin; the first colour is its light.</summary>
    public static Miniature Lantern => field ??= new("Lantern", "FFD978 5B4258",
        Join(0.03f, Times(5, i => Egg(0.42f - Math.Abs(i - 2) * Math.Abs(i - 2) * 0.03f, 0.16f, 0.38f)
            .At(0, (i - 2) * 0.15f, 0))).Net(0.035f),
        Drum(0.22f, 1.02f, round: 0.05f).Paint(1).Net(0.05f));

    /// <summary>An upright beam of height 1 around its origin, to be stretched.</summary>
    public static Miniature Beam => field ??= new("Beam", "A26A43", Block(1, 8, 1, 0.2f).Stretch(1, 0.125f, 1));

    /// <summary>A trunk that is longer than any picture.</summary>
    public static Miniature Pole => field ??= new("Pole", "A26A43", Block(1, 40, 1, 0.5f).Unshaded());

    /// <summary>
    /// The wheels have their middle at 0.36, which is also their radius, so they just touch the
    /// ground. The load is six balls in a row from -0.9 to 0.9, with remainders that shift height
    /// and depth to make it look heaped: the last, i = 5, lies at 0.9, 1.95, 0.1.
    /// </summary>
    public static Miniature Cart => field ??= new("Cart", "8F86A8 4A4060 FFD24A", [
        Slab(Shape.Polygon(0.1f, (-1, 0.4f), (1, 0.4f), (1.25f, 1.6f), (-1.25f, 1.6f)), 1.4f, 0.1f).Net(0.09f),
        Block(2.7f, 0.22f, 1.6f).At(0, 1.6f, 0).Paint(1),
        Drum(0.36f, 0.2f).Turn(90, 0, 0).At(0.6f, 0.36f, -0.75f).Twin().Paint(1),
        .. Times(6, i => Ball(0.32f).At(i * 0.36f - 0.9f, 1.75f + i % 2 * 0.2f, i % 3 * 0.2f - 0.3f).Paint(2).Net(0.1f)),
    ]);

    /// <summary>
    /// The box ends at height 1, and the seven coins have their middles at 1.05 and 1.18 by turns,
    /// so they rise out of it under the tilted lid. The bands are 1.14 by 1.38 against the box's
    /// 1.1 by 1.3; without that little more they would lie in the same faces as the wood. Bands,
    /// lock and coins share one colour.
    /// </summary>
    public static Miniature Chest => field ??= new("Chest", "B0734A FFD24A", [
        Block(2, 1.1f, 1.3f, 0.12f).At(0, 0.45f, 0),
        Block(2.05f, 0.6f, 1.3f, 0.28f).Turn(50, 0, 0).At(0, 1.6f, 0.5f),
        Block(0.24f, 1.14f, 1.38f, 0.08f).At(0.62f, 0.45f, 0).Twin().Paint(1),
        Block(0.34f, 0.4f, 0.2f).At(0, 0.72f, -0.66f).Paint(1),
        .. Times(7, i => Ball(0.24f).At(i * 0.24f - 0.72f, 1.05f + i % 2 * 0.13f, i % 3 * 0.15f - 0.35f).Paint(1)
            .Net(0.08f)),
    ]);

    /// <summary>
    /// The cloth narrows from 1.9 to 0.2 over a height of 3.6. Both stripes are short drums with
    /// nearly the same slope, 0.12 to 0.15 wider than the cloth at their height, so they lie on it
    /// and do not sink in; a new cone needs new radii for them. The door leans by 25 degrees to
    /// follow that slope.
    /// </summary>
    public static Miniature Tent => field ??= new("Tent", "FFEFD4 55ABAC 6B4937",
        Drum(1.9f, 3.6f, 0.2f, 0.15f).At(0, 1.7f, 0).Net(0.12f),
        Drum(1.78f, 0.4f, 1.6f, 0.08f).At(0, 0.6f, 0).Paint(1).Net(0.08f),
        Drum(0.97f, 0.4f, 0.8f, 0.08f).At(0, 2.35f, 0).Paint(1).Net(0.06f),
        Slab(Shape.Polygon(0.1f, (-0.62f, 0), (0.62f, 0), (0, 2)), 0.3f, 0.08f).Turn(25, 0, 0).At(0, 0, -1.9f).Paint(2)
            .Net(0.06f),
        Limb(new(-0.15f, 3, 0), new(0.35f, 4.1f, 0), 0.07f).Twin().Paint(2));

    /// <summary>Hull, two sails, mast.</summary>
    public static Miniature Boat => field ??= new("Boat", "EE7466 FFFAF0 FBD36B A26A43",
        Slab(Shape.Polygon(0.2f, (-1.2f, -0.2f), (1, -0.2f), (1.7f, 0.65f), (-1.5f, 0.6f)), 0.9f, 0.25f).Net(0.08f),
        Slab(Shape.Polygon(0.08f, (-1.4f, 0.9f), (-0.1f, 0.9f), (-0.1f, 3.3f)), 0.16f).Paint(1).Net(0.06f),
        Slab(Shape.Polygon(0.08f, (0.14f, 0.9f), (1.3f, 0.9f), (0.14f, 2.8f)), 0.16f).Paint(2).Net(0.06f),
        Limb(new(0, 0.5f, 0), new(0, 3.4f, 0), 0.07f).Paint(3));

    /// <summary>
    /// The fluke is turned and doubled near the origin and only then moved to the end of the tail;
    /// doubled after the move, its twin would land on the other side of the body. The eye's middle
    /// lies at depth -0.82, a little inside the skin at about -0.84, so most of its front half
    /// shows.
    /// </summary>
    public static Miniature Whale => field ??= new("Whale", "6C9FD8 EAF6FF 33405E",
        Join(0.4f,
            Egg(1.6f, 1.1f, 1),
            Tube(0.7f, 0.2f, new(-0.8f, -0.1f, 0), new(-1.9f, 0.1f, 0), new(-2.3f, 0.9f, 0)),
            Egg(0.45f, 0.2f, 0.15f).Turn(0, 0, 30).At(0.35f, 0, 0).Twin().At(-2.3f, 1.15f, 0).Soft(0.15f),
            Egg(2, 0.8f, 2).At(0.6f, -1, 0).Dye(1, 0.16f)).Net(0.07f),
        Ball(0.1f).At(0.85f, 0.15f, -0.82f).Paint(2));

    /// <summary>
    /// The tail fin begins at -0.3, inside a body that reaches to -0.45, so that the join has
    /// something to blend. All is far smaller than the whale, and blend and net are finer to match.
    /// </summary>
    public static Miniature Fish => field ??= new("Fish", "FFC45C FFF6E0 33405E",
        Join(0.08f,
            Egg(0.45f, 0.3f, 0.16f),
            Slab(Shape.Polygon(0.05f, (-0.3f, 0), (-0.75f, 0.28f), (-0.75f, -0.28f)), 0.12f),
            Block(0.14f, 1, 1).At(-0.05f, 0, 0).Dye(1, 0.03f)).Net(0.025f),
        Ball(0.05f).At(0.25f, 0.06f, -0.12f).Paint(2));

    /// <summary>
    /// Only the wing is doubled, as the body already lies in the middle. The wing rises to 0.2 and
    /// drops to 0.1 at its tip, which gives the bent outline of a bird far away.
    /// </summary>
    public static Miniature Bird => field ??= new("Bird", "FFFFFF",
        Join(0.06f, Egg(0.1f, 0.1f, 0.2f), Tube(0.08f, 0.035f, default, new(0.3f, 0.2f, 0), new(0.68f, 0.1f, 0)).Twin())
            .Net(0.03f));

    /// <summary>
    /// Each wing is tilted around its own middle, then moved out, then doubled, so left and right
    /// mirror each other. The body lies 0.05 nearer to the front than the wings, or they would hide
    /// part of it.
    /// </summary>
    public static Miniature Butterfly => field ??= new("Butterfly", "FFB3C1 FFF1B0 6B4937",
        Egg(0.2f, 0.28f, 0.05f).Turn(0, 0, -35).At(0.2f, 0.14f, 0).Twin().Net(0.03f),
        Egg(0.14f, 0.18f, 0.05f).Turn(0, 0, 35).At(0.15f, -0.17f, 0).Twin().Paint(1).Net(0.03f),
        Limb(new(0, -0.2f, -0.05f), new(0, 0.18f, -0.05f), 0.05f).Paint(2));

    /// <summary>Around the middle of its envelope.</summary>
    public static Miniature Airship => field ??= new("Airship", "F2907F FFF6E0 A26A43", [
        .. Times(10, i => Join(0.5f, Egg(0.5f, 1.1f, 0.5f).At(0.62f, 0, 0),
            Limb(new(0.55f, -0.4f, 0), new(0.16f, -1.3f, 0), 0.36f, 0.14f))
            .Turn(0, i * 36 + 18, 0).Paint(i % 2).Net(0.11f)),
        Limb(new(0.24f, -1.3f, 0), new(0.22f, -1.85f, 0), 0.03f).Twin().Paint(2),
        Block(0.58f, 0.42f, 0.58f).At(0, -1.95f, 0).Paint(2),
    ]);

    /// <summary>
    /// Takes the first piece of the bone, as the signpost does, but paints it with place 0, the one
    /// colour it has and the one that In changes first.
    /// </summary>
    public static Miniature Fossil => field ??= new("Fossil", "FFEFD4", Things.Bone()[0].Paint(0).Net(0.06f));

    /// <summary>
    /// With a single colour, all four palette places get it, and Glowing takes its shine from the
    /// same one.
    /// </summary>
    public static Miniature Star => field ??= new("Star", "FFE9A0",
        Slab(Shape.Star(5, 1, 0.52f, 0.14f), 0.45f, 0.2f).Net(0.08f));

    /// <summary>One band of a rainbow, of radius 1 around its origin.</summary>
    public static Miniature Hoop => field ??= new("Hoop", "FFFFFF", Ring(1, 0.045f).Turn(90, 0, 0).Unshaded().Net(0.022f));
}
