/*
 * Builds the outer look of both houses as a list of props for the scene. Clay pieces for edges,
 * floor fronts, steps and the two facades towards the yard are gathered into one prop, HouseEdges.
 * The large plain areas, four end walls and two roofs, are single panels with a patterned surface,
 * made by Outside and Roof. FrontOf works in the coordinates of the house, while Facade and the
 * Gable in it are told from the ground at the middle of a wall, looking to -z, and have to be
 * turned and moved into place.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

// what is seen of both houses from outside: edges of walls and floors, ends and roofs
partial class House
{
    /// <summary>
    /// The yard lies between the two houses, so only the ends at Right and NurseryLeft get a
    /// Facade. The turns of -90 and 90 make them look at each other across the yard; Turn comes
    /// before At because it turns about the origin. Wall is added or taken away so that panels and
    /// facades lie on the outer face, and the last argument of Outside must tell the same
    /// direction: 1 for an end towards greater x, -1 for the other.
    /// </summary>
    public static Prop[] Exterior() =>
    [
        Still("HouseEdges",
        [
            .. new[] { Left, BathAndBed, BedAndKitchen, Right, NurseryLeft, NurseryRight }.Select(x =>
                Block(1.1f, Ceiling + 0.8f, 0.8f, 0.25f).At(x, Ceiling / 2, WallsFrom - 0.1f).In(Cream)),
            .. FrontOf(Left, Right, Ground),
            .. FrontOf(NurseryLeft, NurseryRight, NurseryGround),
            // the step between the kitchen and the yard, and that of the nursery
            Block(1.4f, 0.9f, 6, 0.2f).At(Right + 1, -0.33f, -8).In(Wood),
            Block(1.4f, 1, 6, 0.2f).At(NurseryLeft - 1, -0.3f, -8).In(Wood),
            .. Facade(1).Turn(-90).At(Right + Wall, YardGround, 2.6f),
            .. Facade(2).Turn(90).At(NurseryLeft - Wall, YardGround, 2.6f),
        ]),
        Outside("HouseEnds", "FFF3DC", Right + Wall, 1),
        Outside("HouseStart", "FFF3DC", Left - Wall, -1),
        Outside("NurseryEnds", "FFE9EC", NurseryLeft - Wall, -1),
        Outside("NurseryStart", "FFE9EC", NurseryRight + Wall, 1),
        Roof("HouseRoof", Left, Right, "F29B86", "E88571"),
        Roof("NurseryRoof", NurseryLeft, NurseryRight, "9CD0EE", "86BEE2"),
    ];

    /// <summary>
    /// The counts are rounded down, so the rows stop short of the right end rather than run past
    /// it. A front 20 wide gets 13 stones, the last centred 18.4 from the left, and 10 tufts. The
    /// stones reach up to ground - 0.3 and the rim down to ground - 0.4, which leaves no gap
    /// between them. As 7 leaves 1 when divided by 3, the stones 0, 3, 6 and so on are of Wood.
    /// </summary>
    static Clay[] FrontOf(float left, float right, float ground) =>
    [
        // the rim of the floor, a stone base, and what grows before it
        Block(right - left + 1.1f, 0.42f, 0.7f, 0.18f).At((left + right) / 2, ground - 0.19f, Front).In(Cream),
        .. Enumerable.Range(0, (int)((right - left) / 1.5f))
            .Select(i => Block(1.44f, 1.2f, 0.5f, 0.2f).At(left + 0.4f + i * 1.5f, ground - 0.9f, Front + 0.1f)
                .In(i * 7 % 3 == 0 ? Wood : Brick).Closer(0.6f)),
        .. Enumerable.Range(0, (int)((right - left) / 1.9f))
            .SelectMany(i => Things.Tuft(i, 0.8f + Things.Vary(i, 3) * 0.5f).At(
                left + 0.8f + i * 1.9f + Things.Vary(i, 4), YardGround, Front - 0.75f - Things.Vary(i, 5) * 0.5f)),
        Block(right - left + 1.6f, 1.7f, 0.6f, 0.3f).At((left + right) / 2, Ceiling + 0.65f, WallsFrom - 0.25f).In(Cream),
    ];

    /// <summary>The end of the roof over a facade, and a small roof of tiles over its window.</summary>
    static Clay[] Gable(Crayon tiles) =>
    [
        Slab(Shape.Polygon(0.2f, (-7.6f, 21.4f), (7.6f, 21.4f), (0, 29.6f)), 0.6f).At(0, 0, 0.2f).In(Cream).Net(0.3f),
        Block(16.4f, 0.7f, 0.8f, 0.25f).At(0, 21.2f, -0.1f).In(Wood),
        Ring(1.2f, 0.26f).Turn(90, 0, 0).At(0, 24.6f, -0.2f).In(White),
        Drum(1.2f, 0.2f).Turn(90, 0, 0).At(0, 24.6f, -0.15f).In(Sky),
        .. new[] { -1, 1 }.SelectMany(side => new Clay[]
        {
            Block(15.4f, 0.6f, 0.8f, 0.2f).At(-0.3f * side, -0.5f, -0.2f).In(Wood),
            Block(15.6f, 0.9f, 0.5f, 0.2f).At(-0.3f * side, -0.5f, -2.8f).In(White),
        }.Concat(Enumerable.Range(0, 8).Select(i =>
            Block(2.3f, 0.7f, 3.8f, 0.3f).Turn(0, 0, side * 9).At((i - 3.6f) * 2 * side, 0.2f, -1.5f).In(tiles)))
            .Select(piece => piece.Turn(0, 0, side * -44.4f).At(side * 5.4f, 25.5f, 0))),

        // the small one
        .. Enumerable.Range(0, 27).Select(i => Block(1.2f, 0.42f, 1.7f, 0.2f).Turn(-24, 0, 0)
            .At((i % 9 - 4) * 1.16f, 16.6f - i / 9 * 0.85f, -0.7f - i / 9 * 1.2f).In(tiles)),
        Block(10.2f, 0.4f, 0.4f, 0.15f).At(0, 14.4f, -3).In(Wood),
        Limb(new(4.7f, 11.8f, -0.1f), new(4.7f, 14.3f, -2.9f), 0.22f).Twin().In(Wood),
        Limb(new(4.7f, 14.4f, -0.1f), new(4.7f, 14.4f, -2.9f), 0.22f).Twin().In(Wood),

        // it stands on stones
        .. Enumerable.Range(0, 10)
            .Select(i => Block(1.46f, 1.5f, 0.9f, 0.25f).At((i - 4.5f) * 1.5f, 0.6f, -0.1f)
                .In(i % 3 == 0 ? Wood : Brick)),
    ];

    /// <summary>What the yard sees of a house: its gable, a window with a box of flowers, a lamp, and ivy.</summary>
    static Clay[] Facade(int seed) =>
    [
        .. Gable(seed == 1 ? Coral : Sky),
        Block(4.6f, 5.4f, 0.2f).At(0, 10.2f, 0).In(Sky),
        .. Things.Window(4.6f, 5.4f).At(0, 7.5f, -0.1f),
        Block(1.3f, 5.6f, 0.3f, 0.12f).At(-3.5f, 10.2f, -0.2f).Twin().In(seed == 1 ? Teal : Blue),
        Block(5.4f, 0.9f, 1.1f, 0.2f).At(0, 6.6f, -0.8f).In(Wood),
        .. Enumerable.Range(0, 6)
            .SelectMany(i => Things.Flower(i % 3 == 0 ? Red : i % 3 == 1 ? Pink : White, 0.5f + Things.Vary(i) * 0.4f, 0.36f)
                .At(-2.2f + i * 0.88f, 6.9f, -0.9f)),
        Limb(new(5.2f, 10.6f, -0.1f), new(5.2f, 10.6f, -1.1f), 0.12f).In(Cocoa),
        Drum(0.6f, 0.9f, 0.35f, 0.1f).At(5.2f, 10, -1.1f).In(Yellow),
        Drum(0.7f, 0.2f, 0.4f).At(5.2f, 10.6f, -1.1f).In(Cocoa),
        // it climbs from the corner up to the roof
        Join(0.3f,
        [
            .. Enumerable.Range(0, 26)
                .Select(i => Egg(0.75f, 0.62f, 0.3f)
                    .At(-6.4f + Things.Vary(seed, i) * (2.6f - i * 0.06f), 0.5f + i * 0.68f, -0.15f)),
        ]).In(DarkLeaf).Net(0.2f),
        .. Enumerable.Range(0, 9)
            .Select(i => Ball(0.26f).At(-6 + Things.Vary(seed, i + 50) * 1.7f, 1 + i * 1.8f, -0.5f)
                .In(i % 2 == 0 ? Pink : Coral)),
    ];

    /// <summary>The outer side of a house's last wall, with clapboards.</summary>
    static Prop Outside(string name, string colour, float x, int side)
    {
        // Only the bottom of this box comes near the panel: it lies at -0.35, just above the
        // panel's lower edge at -0.4. The other sides are far outside.
        var box = new Box(new(x - 99, -0.35f, -99), new(x + 99, 99, 99));
        // For side 1 the panel runs from WallsFrom to Back, for -1 from Back to WallsFrom. It
        // covers the same strip, but the opposite direction turns its face the other way, so the
        // starting corner below must change together with this sign.
        Vector3 along = new(0, 0, (Back - WallsFrom) * side);
        return new(Shell.Of(name, box, new Panel(new(x, -0.4f, side > 0 ? WallsFrom : Back), along, new(0, Ceiling + 0.6f, 0))),
            Surface(name, colour, Patterns.Planks("E9D3B4"), 0.1f));
    }

    /// <summary>
    /// One sloping panel, the side towards the camera, that reaches 1 past the house at both ends.
    /// It rises 9 over a depth of 9.2, which is about 44.4 degrees, the angle by which Gable turns
    /// its boards and tiles; change one and the other no longer fits.
    /// </summary>
    static Prop Roof(string name, float left, float right, string colour, string mark)
    {
        // So large in all directions that it sets no limit to the roof, unlike the box in Outside.
        var box = new Box(new(-999), new(999));
        return new(Shell.Of(name, box, new Panel(new(left - 1, Ceiling + 0.6f, WallsFrom - 1.6f), new(right - left + 2, 0, 0), new(0, 9, 9.2f))),
            Surface(name, colour, Patterns.Shingles(mark), 0.16f));
    }
}
