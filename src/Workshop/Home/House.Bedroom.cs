/*
 * Builds the bedroom as one RoomModel, from its bounds, floor, wall colour, window opening and two
 * lists of clay pieces. The first list has the chest, what stands on it and other low things; the
 * second has what is fixed to the wall or hangs from the ceiling. Groups are put together around
 * an origin of their own and moved as a whole. Furniture makes the bed, wardrobe, carpet and
 * curtains, so their places stay empty here.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// lilac and quiet, full of stars
partial class House
{
    /// <summary>
    /// What stands on the chest is put at 3.9, the top of its lid (3.7 + 0.2), and must move with
    /// it. In the mobile, a thread is turned by i * 72 degrees while its star or cloud is placed
    /// with i * 1.2566, the same angle in radians; change both together. For i = 1 the thread ends
    /// at -1.5 and the cloud hangs at -1.8, about 1.43 to the right and 0.46 back.
    /// </summary>
    public static RoomModel Bedroom() => Room("Bedroom", BathAndBed, BedAndKitchen, Ground, 5,
        Surface("BedroomFloor", "EBC3A0", Patterns.Planks("DDAE88"), 0.125f),
        "F6F0FF",
        [new(-25.5f, 7.6f, 7, 6.4f)],
        [
            // a chest below the window
            Block(4.4f, 3, 2.6f, 0.3f).At(-19, 2.1f, 8.4f).In(Cream),
            Block(4.8f, 0.4f, 3, 0.18f).At(-19, 3.7f, 8.3f).In(Violet),
            .. new[] { 1.35f, 2.7f }
                .SelectMany(y => new[]
                {
                    Block(3.8f, 1.15f, 0.3f, 0.13f).At(-19, y, 7.05f).In(White),
                    Ball(0.17f).At(-19, y, 6.85f).In(Violet),
                }),
            .. TableLamp(Yellow).At(-20.2f, 3.9f, 8.6f),
            .. Books(1.5f, 5).At(-18.3f, 3.9f, 9.2f),
            .. Bear(Orange).At(-18.2f, 3.9f, 7.8f),
            .. Plant(6, Violet, 0.7f).At(-24.6f, 7.5f, 9.1f),
            .. Slippers(Pink).At(-18, Ground, 4.4f),
        ],
        [
            .. Window(7, 6.4f).At(-22, 7.6f, Back),
            .. Enumerable.Range(0, 3)
                .Select(i => Block(21.4f, 0.9f, 0.8f, 0.2f).At(-21, Ceiling - 0.25f, 8.4f - i * 4.4f).In(Cream)),
            .. Picture(2.6f, 3.2f, Wood, Sky,
                Slab(Shape.Circle(0.8f) - Shape.Circle(0.72f).At(0.45f, 0.2f), 0.2f).In(Yellow),
                Ball(0.12f).At(0.65f, 0.6f, 0).In(White)).At(-29.3f, 12, Back),
            .. Shelf(5.2f, 1.6f, Cream).At(-13.6f, 15.2f, Back),
            .. Bear(Pink).Scale(0.9f).At(-15.2f, 15.2f, 9.1f),
            .. Books(1.6f, 11).At(-13.7f, 15.2f, Back),
            .. Bunny(White).Scale(0.9f).At(-12, 15.2f, 9.1f),
            .. Garland(new(-31.4f, 19.2f, 9.6f), new(-21, 19.6f, 9.6f), 1.1f, 8,
                i => Star(i % 2 == 0 ? Yellow : Cream)),
            .. Garland(new(-21, 19.6f, 9.6f), new(-10.6f, 19.2f, 9.6f), 1.1f, 8,
                i => Star(i % 2 == 0 ? Cream : Yellow)),
            // a mobile over the bed
            Limb(new(0, 0, 0), new(0, -2.4f, 0), 0.06f).At(-27, Ceiling, 2.5f).In(Cocoa),
            Ring(1.5f, 0.12f).At(-27, Ceiling - 2.6f, 2.5f).In(Wood),
            .. Enumerable.Range(0, 5).SelectMany(i => new[]
            {
                Limb(new(0, 0, 1.5f), new(0, -0.8f - i % 2 * 0.7f, 1.5f), 0.04f).Turn(0, i * 72, 0).In(Cocoa),
                (i % 2 == 0 ? Slab(Shape.Star(5, 0.55f, 0.3f, 0.08f), 0.26f).In(Yellow) : Egg(0.62f, 0.36f, 0.36f).In(White))
                    .At(MathF.Sin(i * 1.2566f) * 1.5f, -1.1f - i % 2 * 0.7f, MathF.Cos(i * 1.2566f) * 1.5f),
            }).ToArray().At(-27, Ceiling - 2.6f, 2.5f),
        ]);
}
