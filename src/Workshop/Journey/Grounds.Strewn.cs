/*
 * Sculpts the low things that lie on a block: grass, petals, pebbles, prints, inlays, a pond and a
 * hillock. Many go through Each, which calls a sculptor for every strewn spot, enlarges the result
 * and moves it there; the others are placed by their own numbers or by the caller. The sprite
 * arrays of Grounds name these methods in functions that Kind runs while it builds a block.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Land;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// what lies and grows on a block
partial class Grounds
{
    const float Reach = 0.5f;

    /// <summary>Back a little, for the next blocks in front reach over this one.</summary>
    static readonly Vector3 strewnMiddle = new(0, 0, 0.1f);

    /// <summary>
    /// Enlarges before it moves, so a thing grows by 1.25 while its spot stays put: a slab 0.3 deep
    /// ends up 0.375 deep. The function gets the spot's number, to vary one thing from the next.
    /// </summary>
    static Clay[] Each(int seed, int count, Func<int, Clay[]> thing, float reach = Reach) =>
        [.. Strewn(seed, count, reach).SelectMany(spot => thing(spot.Number).Scale(1.25f).At(spot.Place + strewnMiddle))];

    static Clay[] Blades(int seed, int count) => Each(seed, count, i =>
    [
        Join(0.015f, [.. Enumerable.Range(-1, 3).Select(side =>
            Limb(new(side * 0.03f, 0, 0), new(side * 0.075f, 0.13f - Math.Abs(side) * 0.04f, 0), 0.028f, 0.014f))])
            .Net(0.01f).Scale(0.85f + Vary(seed, i) * 0.3f).In(Leaf),
    ]);

    /// <summary>
    /// A third of a full turn is enough for Vary, as three equal leaves look the same again after
    /// 120 degrees.
    /// </summary>
    static Clay[] Clover(int seed, int count) => Each(seed, count, i =>
        [Flat(Shape.Oval(3.4f, 4).At(0, 4.6f).Around(3).Turn(Vary(seed, i) * 120), 0.03f).In(Leaf)]);

    static Clay[] Daisies(int seed, int count, Crayon petals) => Each(seed, count, i =>
        Orchard.Blossom(petals, 0.06f + Vary(seed, i) * 0.02f).At(0, 0.06f, 0));

    static Clay[] Pebbles(int seed, int count) => Each(seed, count, i =>
        [Egg(0.08f, 0.04f, 0.06f).Net(0.012f).Scale(0.7f + Vary(seed, i) * 0.6f).Turn(0, i * 70, 0).At(0, 0.01f, 0).In(Cream)]);

    static Clay[] FallenLeaves(int seed, int count) => Each(seed, count, i =>
    [
        Flat(Shape.Drop(6, 20).Turn(Vary(seed, i) * 360), 0.035f).In(((Crayon[])[Orange, Yellow, Coral])[(seed + i) % 3]),
    ]);

    /// <summary>
    /// The i + 9 draws another number than the length does, so long slabs are not tied to one
    /// angle. Lowered by 0.015, a slab shows 0.035 of its 0.1 before Each enlarges it.
    /// </summary>
    static Clay[] Slabs(int seed, int count) => Each(seed, count, i =>
        [Block(0.3f + Vary(seed, i) * 0.1f, 0.1f, 0.3f, 0.05f).Turn(0, 30 + Vary(seed, i + 9) * 40, 0).At(0, -0.015f, 0)
            .Own(1)], reach: 0.4f);

    static Clay[] SteppingStones() => Each(2, 3, i => [Stone(i, 1).Scale(0.16f).In(Cream)]);

    /// <summary>
    /// Meant for seeds 0 and 1, which slant the three rows to opposite sides, by -0.15 and 0.15 a
    /// row; a seed of 2 would already shift them by 0.45.
    /// </summary>
    static Clay[] Ripples(int seed) =>
    [
        .. Enumerable.Range(-1, 3).Select(i =>
            Tube(0.03f, 0.03f, new(-0.24f, 0, 0), new(-0.08f, 0, 0.05f), new(0.08f, 0, -0.03f), new(0.24f, 0, 0.03f))
                .At(i * (seed - 0.5f) * 0.3f, -0.008f, i * 0.26f).Net(0.015f).Own(0)),
    ];

    /// <summary>
    /// In C# -1 % 2 is -1, so i % 2 * i is 1 for both outer prints and 0 for the middle one. They
    /// land at (-0.14, -0.32), (0, 0) and (0.3, 0.12) in x and z: the outer two step to the same
    /// side of the diagonal, as left and right feet do.
    /// </summary>
    static Clay[] PawPrints() =>
    [
        .. Enumerable.Range(-1, 3).Select(i =>
            Flat((Shape.Oval(6, 5) + Shape.Circle(2.6f).At(6, 7).Mirror() + Shape.Circle(2.6f).At(0, 10)).Turn(-45), 0.02f)
                .At(i * 0.22f + i % 2 * i * 0.08f, 0, i * 0.22f - i % 2 * i * 0.1f).Own(2)),
    ];

    static Clay Starfish() => Flat(Shape.Star(5, 14, 6, 2.5f).Turn(15), 0.07f).In(Coral);

    static Clay Shell() => Join(0.008f, [.. Enumerable.Range(-2, 5).Select(i =>
        Limb(default, new(0, 0.02f, 0.15f), 0.018f, 0.038f).Turn(0, i * 22, 0))]).Net(0.01f).In(Pink);

    static Clay[] Ladybird() =>
    [
        Egg(0.07f, 0.055f, 0.06f).In(Red),
        Ball(0.032f).At(-0.07f, 0.015f, -0.015f).In(Cocoa),
        Ball(0.016f).At(0.02f, 0.038f, -0.03f).In(Cocoa),
        Ball(0.016f).At(-0.015f, 0.048f, 0.01f).In(Cocoa),
    ];

    /// <summary>
    /// Lifted before the turn, each crystal leans about a point near its foot. The middle one is
    /// 0.34 long, the outer two 0.24.
    /// </summary>
    static Clay[] Crystals(Crayon colour) =>
    [
        .. Enumerable.Range(-1, 3).Select(i =>
            Drum(0.08f, 0.34f - Math.Abs(i) * 0.1f, 0.03f, 0.02f).At(0, 0.1f, 0).Turn(0, 0, i * -28).At(i * 0.07f, 0, 0)
                .In(colour)),
    ];

    static Clay Inlay(Shape sign) => Flat(sign.Scale(1.15f), 0.05f).Own(1);

    /// <summary>A shape, drawn in hundredths, that lies half sunk in the ground.</summary>
    static Clay Flat(Shape shape, float thick) => Slab(shape.Scale(0.01f), thick, thick / 2).Turn(90, 0, 0).Net(thick / 3);

    /// <summary>
    /// The 360f matters: whole numbers would give 27 degrees a stone and leave a wider gap after
    /// the thirteenth.
    /// </summary>
    static Clay[] Pond() =>
    [
        Drum(0.54f, 0.04f).In(Blue),
        Drum(0.36f, 0.04f).At(0.04f, 0.004f, -0.04f).In(Sky),
        .. Enumerable.Range(0, 13).Select(i =>
            Egg(0.14f, 0.06f + Vary(3, i) * 0.04f, 0.09f).At(0, 0.02f, 0.56f).Turn(0, i * 360f / 13, 0)
                .In(i % 3 == 0 ? White : Cream)),
        Flat(Shape.Slice(15, 20, 340), 0.04f).At(0.14f, 0.03f, -0.1f).In(Leaf),
        .. Orchard.Blossom(Pink, 0.07f).At(0.1f, 0.1f, -0.1f),
        .. Flora.Reeds(3, 0.4f).At(-0.3f, 0, 0.16f),
    ];

    static Clay[] Hillock() =>
    [
        Egg(0.6f, 0.16f, 0.6f).Own(1),
        Boulder(1, 0.3f, 0.2f).At(0.42f, 0.03f, -0.25f).In(Cream),
        Boulder(2, 0.2f, 0.15f).At(-0.45f, 0.03f, -0.22f).In(Cream),
        .. Mushroom(Red, 0.18f).At(-0.15f, 0.06f, -0.45f),
    ];
}
