/*
 * Builds the kitchen as one RoomModel, from its bounds, floor, wall colour, window opening and two
 * lists of clay pieces. The first list has the counter, sink and stove with the things on and over
 * them, the second the window, beams, lamp and upper shelf. Two groups in them are flattened to
 * single pieces, so that Closer can give these another fineness than the rest of the room. The
 * fridge, table, carpet and curtains come from Furniture.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// warm and yellow, smelling of soup
partial class House
{
    /// <summary>
    /// Heights hang together: the counter's top is at 5.275, so jars stand at 5.25 and the pot and
    /// kettle at 5.3. The sink is no hole but a white block with a smaller blue one that rises 0.07
    /// above it. Cupboard knobs sit 0.8 to the right of even doors and 0.8 to the left of odd ones,
    /// so that doors pair up: the first two are centred at -1.15 and 1.2, their knobs at -0.35 and
    /// 0.4. Closer gets 0.5 for the far corner and 2.2 for the plates and onions that are seen
    /// large.
    /// </summary>
    public static RoomModel Kitchen() => Room("Kitchen", BedAndKitchen, Right, Ground, 5.6f,
        Surface("KitchenFloor", "F3C896", Patterns.Planks("E9B988"), 0.125f),
        "FFF8EA",
        [new(-3.6f, 7.6f, 7.2f, 6.8f)],
        [
            // the counter, with a sink below the window and the stove beside it
            Block(14, 0.55f, 4, 0.2f).At(4.5f, 5, 8).In(Wood),
            Block(9.8f, 4.1f, 3.5f, 0.2f).At(2.5f, 2.7f, 8.2f).In(Mint),
            .. Enumerable.Range(0, 4).SelectMany(i => new[]
            {
                Block(2.1f, 3.2f, 0.3f, 0.12f).At(-1.15f + i * 2.35f, 2.6f, 6.35f).In(Mint),
                Ball(0.17f).At(-0.35f + i * 2.35f - i % 2 * 1.6f, 3.4f, 6.1f).In(Brass),
            }),
            Block(3.4f, 0.5f, 2.2f, 0.22f).At(0.2f, 5.12f, 7.9f).In(White),
            Block(2.8f, 0.4f, 1.7f, 0.2f).At(0.2f, 5.24f, 7.8f).In(Sky),
            Tube(0.16f, 0.14f, new(0.2f, 5.2f, 9.3f), new(0.2f, 6.8f, 9.3f), new(0.2f, 7.1f, 8.6f),
                new(0.2f, 6.5f, 8.2f)).In(Brass),

            // the stove
            Block(4, 4.6f, 3.8f, 0.3f).At(9.3f, 2.85f, 8).In(Coral),
            Block(3.1f, 2, 0.3f, 0.14f).At(9.3f, 2.4f, 6.05f).In(Cocoa),
            Limb(new(8, 3.9f, 5.8f), new(10.6f, 3.9f, 5.8f), 0.14f).In(Cream),
            .. Enumerable.Range(0, 4).Select(i => Ball(0.2f).At(8.1f + i * 0.8f, 4.6f, 6).In(Cream)),
            .. Jar(Coral).At(4, 5.25f, 9),
            .. Jar(Yellow, 0.9f).At(5.1f, 5.25f, 9.1f),
            .. Jar(Leaf, 1.4f).At(6.1f, 5.25f, 9),
            .. Plant(3, Brick, 0.8f).At(-2.6f, 7.5f, 9.1f),
            .. Plant(4, Violet, 0.7f).At(2.6f, 7.5f, 9.1f),

            // on the wall
            .. Shelf(5.4f).At(8.2f, 11.6f, Back),
            Limb(new(5.8f, 9.6f, 9.4f), new(10.8f, 9.6f, 9.4f), 0.1f).In(Brass),

            // no camera comes close to that corner
            .. new Clay[][]
            {
                CookingPot(Yellow).At(8.6f, 5.3f, 7.4f),
                Kettle(Teal).At(10.4f, 5.3f, 8.6f),
                Jar(Pink, 1.3f).At(6.4f, 11.6f, 9.1f),
                Cup(Sky).At(7.6f, 11.6f, 9.1f),
                Cup(Yellow).At(8.8f, 11.6f, 9.1f),
                Books(1.7f, 7).At(10.1f, 11.6f, Back),
                Pan(Brick, 0.7f).At(6.6f, 9.6f, 9.5f),
                Pan(Coral, 0.55f).At(8.3f, 9.6f, 9.5f),
                Pan(Brick, 0.6f).At(9.8f, 9.6f, 9.5f),
            }.SelectMany(things => things)
                .Select(piece => piece.Closer(0.5f)),
        ],
        [
            .. Window(7.2f, 6.8f).At(0, 7.6f, Back),
            .. Enumerable.Range(0, 4)
                .Select(i => Block(21.4f, 1, 0.9f, 0.2f).At(0.8f, Ceiling - 0.3f, 8.6f - i * 3.6f).In(Wood)),
            .. Shelf(8).At(0, 17, Back),
            .. Clock(1.2f, Coral).At(-7.2f, 14.2f, Back),
            .. Pendant(4.6f, Coral).At(-0.5f, Ceiling, -1.2f),

            // while the dog eats, they fill the screen behind it
            .. new Clay[][]
            {
                [.. new[] { Coral, Blue, Leaf, Yellow }.SelectMany((c, i) => StandingPlate(c, Cream).At(-3 + i * 2, 17, 9.4f))],
                Onions(6).At(-4.9f, 17.5f, 9.6f),
                Onions(5).At(5.2f, 17.5f, 9.6f),
            }.SelectMany(things => things).Select(piece => piece.Closer(2.2f)),
        ]);
}
