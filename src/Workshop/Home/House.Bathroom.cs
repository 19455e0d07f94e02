/*
 * Builds the bathroom as one RoomModel by handing Room its bounds, floor pattern, wall colour,
 * window opening and two lists of clay pieces. The first list has the loose things low in the
 * room, the second the window, beams, shelf and picture. Pieces are told around their own origin
 * and then moved by At to their place in the house. The carpet, mirror, shower and toilet are
 * missing here because Furniture makes them.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// white tiles, sea air and a duck
partial class House
{
    /// <summary>
    /// The opening and its frame must agree: the opening starts at x -51.4 and is 4.4 wide, so
    /// Window stands at its middle, -49.2. The towels hang from one rail at 8.7: both tops come to
    /// 8.95 (7.65 + 1.3 and 7.9 + 1.05).
    /// </summary>
    public static RoomModel Bathroom() => Room("Bathroom", Left, BathAndBed, Ground, 7,
        Surface("BathroomFloor", "CDEBF2", Patterns.Tiles("B4DDE8"), 0.1f),
        "F2FFFC",
        [new(-51.4f, 10, 4.4f, 4.8f)],
        [
            .. Duck().At(-47.2f, Ground, -3.2f),
            // towels, below the sill
            Limb(new(-2.1f, 0, 0), new(2.1f, 0, 0), 0.13f).At(-49.2f, 8.7f, 9.4f).In(Brass),
            Limb(new(2, 0, 0), new(2, 0, 0.6f), 0.16f).Twin().At(-49.2f, 8.7f, 9.4f).In(Brass),
            Block(1.6f, 2.6f, 0.44f, 0.2f).At(-50.1f, 7.65f, 9.4f).In(Coral),
            Block(1.62f, 0.36f, 0.5f, 0.15f).At(-50.1f, 6.9f, 9.4f).In(Cream),
            Block(1.4f, 2.1f, 0.44f, 0.2f).At(-48.3f, 7.9f, 9.4f).In(Yellow),
            .. Plant(8, White, 1.3f).At(-33.6f, Ground, 8.6f),
            // the basket for washing
            Drum(1.25f, 2.3f, 1.45f, 0.2f).At(-39.6f + 0.6f, Ground + 1.15f, 8.2f).In(Wood),
            Ring(1.42f, 0.18f).At(-39, Ground + 2.3f, 8.2f).In(DarkWood),
            Join(0.4f,
                Egg(1.1f, 0.5f, 1),
                Egg(0.6f, 0.5f, 0.6f).At(0.6f, 0.3f, -0.4f)).At(-39, Ground + 2.5f, 8.2f).In(Pink),
        ],
        [
            .. Window(4.4f, 4.8f).At(-49.2f, 10, Back),
            .. Enumerable.Range(0, 3)
                .Select(i => Block(21.4f, 0.9f, 0.8f, 0.2f).At(-42.7f, Ceiling - 0.25f, 8.4f - i * 4.4f).In(White)),
            .. Shelf(6, 1.7f, White).At(-42.5f, 15.4f, Back),
            .. Bottle(Teal, 1.5f).At(-44.8f, 15.4f, 9),
            .. Bottle(Pink, 1.1f).At(-43.9f, 15.4f, 9),
            .. Jar(Cream, 1, Teal).At(-42.7f, 15.4f, 9),
            Limb(new(-0.9f, 0.5f, 0), new(0.9f, 0.5f, 0), 0.5f).At(-40.8f, 15.4f, 9).In(Coral),
            Limb(new(-0.8f, 1.4f, 0), new(0.8f, 1.4f, 0), 0.46f).At(-40.8f, 15.4f, 9).In(White),
            .. HangingPlant(3, Coral).At(-46.6f, Ceiling - 0.4f, 7),
            .. HangingPlant(4, Yellow).At(-37.4f, Ceiling - 0.4f, 8),
            .. Picture(2.4f, 2.4f, White, Sky,
                Slab(Shape.Oval(0.75f, 0.42f) + Shape.Polygon(0.08f, (0.55f, 0), (1, 0.4f), (1, -0.4f)), 0.2f)
                    .In(Orange),
                Ball(0.08f).At(-0.4f, 0.1f, -0.1f).In(Cocoa)).At(-37, 12.4f, Back),
        ]);
}
