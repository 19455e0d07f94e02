/*
 * Builds the nursery as one RoomModel, with toys on the floor in the first list of pieces and
 * windows, beams, flags and a shelf in the second. Furniture has no models for this room, so its
 * things are the same in any look.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// peach and sky, and toys wherever one looks
partial class House
{
    /// <summary>
    /// The room is laid out around x = 69.8: both windows are 7.2 away from it, and the two
    /// garlands meet there at one point, which must stay the same in both.
    /// </summary>
    public static RoomModel Nursery() => Room("Nursery", NurseryLeft, NurseryRight, NurseryGround, 5,
        Surface("NurseryFloor", "F2D3A4", Patterns.Planks("E6BE8A"), 0.125f),
        "FFF6EA",
        [new(60.6f, 9, 4, 4.8f), new(75, 9, 4, 4.8f)],
        [
            .. Blocks().At(76.4f, NurseryGround, 0),
            .. Train().Turn(-6).At(68.6f, NurseryGround, 5.4f),
        ],
        [
            .. Window(4, 4.8f).At(62.6f, 9, Back),
            .. Window(4, 4.8f).At(77, 9, Back),
            .. Enumerable.Range(0, 3)
                .Select(i => Block(21.4f, 0.9f, 0.8f, 0.2f).At(69.8f, Ceiling - 0.25f, 8.4f - i * 4.4f).In(White)),
            .. Garland(new(59.4f, 18.6f, 9.5f), new(69.8f, 19, 9.5f), 1.4f, 8,
                i => Flag(new[] { Coral, Yellow, Sky, Leaf }[i % 4])),
            .. Garland(new(69.8f, 19, 9.5f), new(80.2f, 18.6f, 9.5f), 1.4f, 8,
                i => Flag(new[] { Coral, Yellow, Sky, Leaf }[i % 4])),
            .. Shelf(6.4f, 1.6f, White).At(69.8f, 14.4f, Back),
            .. Bunny(Pink).At(67.7f, 14.4f, 9.1f),
            .. Books(2, 21).At(69.6f, 14.4f, Back),
            .. Bear(Yellow).At(72, 14.4f, 9.1f),
        ]);
}
