/*
 * Models the bed, wardrobe, carpet and curtains of the bedroom as arrays of clay pieces. Bed and
 * wardrobe are built square around their own origin, with y up from the floor, and are turned and
 * moved into the room as a whole at the end. The carpet's pieces are placed in the room one by
 * one, and the curtains are only shifted sideways. Paint takes a colour by number, Fixed a named
 * crayon.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>
    /// Its pillow lies to the left. The dog jumps onto it from the right end, and lies with its hips 5.6 further on, 2
    /// above the floor.
    /// </summary>
    static Clay[] Bed()
    {
        var headboard = Join(0.4f, Block(0.7f, 4.6f, 5.8f, 0.3f).At(0, 2.3f, 0), Egg(0.35f, 1.5f, 2.1f).At(0, 4.7f, 0));
        // The mattress ends at a height of 2 (1.55 and half of 0.9) and the blanket at 2.04, which
        // is where the dog lies; a change to either leaves it floating or sunk.
        Clay[] bed =
        [
            headboard.At(-4.5f, 0, 0).Paint(2),
            Block(9, 0.9f, 5.5f, 0.25f).At(0.1f, 0.95f, 0).Paint(2),
            Block(0.6f, 2.3f, 5.8f, 0.28f).At(4.7f, 1.15f, 0).Paint(2),
            .. new[] { -2.85f, 2.85f }.SelectMany(z => new[] { Limb(new(4.7f, 0.2f, z), new(4.7f, 2.5f, z), 0.34f).Paint(2), Ball(0.42f).At(4.7f, 2.95f, z).Paint(3) }),
            Block(8.8f, 0.9f, 5.2f, 0.4f).At(0, 1.55f, 0).Fixed(Crayon.White),
            // the blanket falls over both sides and is turned back towards the pillow
            Block(6.2f, 0.36f, 5.9f, 0.17f).At(1.35f, 1.86f, 0),
            Block(6.2f, 1.3f, 0.3f, 0.14f).At(1.35f, 1.3f, -2.85f), Block(6.2f, 1.3f, 0.3f, 0.14f).At(1.35f, 1.3f, 2.85f),
            Block(1.2f, 0.46f, 5.96f, 0.22f).At(-1.9f, 1.88f, 0).Paint(1), Block(1.2f, 1.1f, 0.34f, 0.15f).At(-1.9f, 1.4f, -2.87f).Paint(1),
            Cushion(2, 0.9f, 4.4f).Turn(0, 0, -8).At(-3.25f, 2, 0).Paint(1),
            Slab(Shape.Heart(1.1f), 0.3f).Turn(0, 90, 0).At(-4.05f, 4.6f, 0).Paint(3),
        ];
        // Turned before it is moved, or it would swing around the middle of the room instead of
        // its own.
        return bed.Turn(-4.23f).At(-26.5f, Ground, 2.5f);
    }

    /// <summary>A wide door that has room for a sticker, and drawers beside it.</summary>
    static Clay[] Wardrobe()
    {
        // The front is towards negative z: body, door, panel and handle come forward in that
        // order. The five drawers are 1.85 high and 2.02 apart, which leaves gaps of 0.17 from a
        // middle of 2.15 up to one of 10.23.
        Clay[] wardrobe =
        [
            Block(6, 11.4f, 3.2f, 0.35f).At(0.5f, 6, 1.85f),
            Block(6.6f, 0.7f, 3.7f, 0.3f).At(0.5f, 11.8f, 1.75f).Paint(2), Block(6.4f, 0.7f, 3.6f, 0.28f).At(0.5f, 0.5f, 1.75f).Paint(2),
            Block(3.9f, 10, 0.5f, 0.22f).At(-0.3f, 6.2f, 0.35f).Paint(1),
            Block(3.2f, 9.3f, 0.3f, 0.1f).At(-0.3f, 6.2f, 0.24f),
            Limb(new(1.3f, 5.4f, -0.1f), new(1.3f, 6.9f, -0.1f), 0.14f).Paint(3),
            .. Enumerable.Range(0, 5).SelectMany(i => new[]
            {
                Block(1.55f, 1.85f, 0.5f, 0.2f).At(2.6f, 2.15f + i * 2.02f, 0.35f).Paint(1),
                Ball(0.2f).At(2.6f, 2.15f + i * 2.02f, 0.02f).Paint(3),
            }),
            .. new[] { -2.1f, 3.1f }.SelectMany(x => new[] { 0.6f, 3 }.Select(z => Ball(0.4f).At(x, 0.3f, z).Paint(2))),
            // on top: a hat box and a rolled blanket
            Drum(1, 1.3f, round: 0.15f).At(-0.8f, 12.8f, 1.9f).Fixed(Crayon.Pink), Drum(1.08f, 0.4f, round: 0.12f).At(-0.8f, 13.5f, 1.9f).Fixed(Crayon.Cream),
            Limb(new(1.1f, 12.75f, 1.9f), new(2.7f, 12.75f, 1.9f), 0.62f).Fixed(Crayon.Yellow),
        ];
        return wardrobe.Turn(38.2f).At(-15.91f, Ground - 0.1f, 5.33f);
    }

    /// <summary>
    /// Sixteen discs, 22.5 degrees apart, overlap into a scalloped edge: their middles are about
    /// 1.76 apart and they are 1.9 wide. The inner disc is thicker by 0.08 and so rises 0.04 above
    /// the border. Both need the same stretch and place to stay concentric.
    /// </summary>
    static Clay[] BedroomCarpet() =>
    [
        Join(0.25f, [Drum(4.4f, 0.16f, round: 0.07f), .. Enumerable.Range(0, 16).Select(i => Drum(0.95f, 0.16f, round: 0.07f).At(0, 0, 4.5f).Turn(0, i * 22.5f, 0))])
            .Stretch(1.15f, 1, 0.78f).At(-18.6f, Ground + 0.05f, -1).Paint(1).Net(0.22f),
        Drum(4.1f, 0.24f, round: 0.11f).Stretch(1.15f, 1, 0.78f).At(-18.6f, Ground + 0.05f, -1),
    ];

    static Clay[] BedroomCurtains()
    {
        // Twin mirrors at x = 0, so the window's middle has to be there until all pieces are made.
        // The swag's three tubes hang deeper one by one, to 13.7, 13.28 and 12.86 in the middle.
        Clay[] curtains =
        [
            Limb(new(-5.2f, 0, 0), new(5.2f, 0, 0), 0.17f).At(0, 14.7f, 9.2f).Paint(2), Ball(0.34f).At(-5.3f, 14.7f, 9.2f).Twin().Paint(3),
            .. Folds(2.6f, 8.6f, 4, 0.85f).At(-3.7f, 14.7f, 9.2f).Select(fold => fold.Twin()),
            Limb(new(-5, 9.2f, 9), new(-2.6f, 9.5f, 9), 0.2f).Twin().Paint(1),
            // a swag between them
            .. Enumerable.Range(0, 3).Select(i => Tube(0.3f, 0.3f, new(-4.4f, 14.6f - i * 0.1f, 8.9f), new(0, 13.7f - i * 0.42f, 8.75f), new(4.4f, 14.6f - i * 0.1f, 8.9f)).Paint(i == 2 ? 1 : 0).Net(0.16f)),
        ];
        // Heights and depths are the room's already; only x is still missing.
        return curtains.At(-22, 0, 0);
    }
}
