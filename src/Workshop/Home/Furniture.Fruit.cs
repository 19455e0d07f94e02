using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

// what the pieces of fruit are trimmed with; all of it faces the camera
static partial class Furniture
{
    /// <summary>The outline of a leaf that grows upwards from the origin.</summary>
    static Shape Blade(float length, float width) =>
        Shape.Line(0, 0, 0, length * 0.42f, width * 0.2f, width)
        + Shape.Line(0, length * 0.42f, 0, length, width, width * 0.16f);

    static Clay Foliage(float length, float width) =>
        Slab(Blade(length, width), width * 0.24f, width * 0.12f).Net(width * 0.12f);

    /// <summary>Leaves all round the origin, leaning outwards by so many degrees.</summary>
    static Clay[] Rosette(int count, float length, float width, float lean) =>
        Many(count, i => Foliage(length, width).Turn(lean, i * 360f / count, 0));

    static Clay Pip(float size) =>
        Limb(new(0, -size * 0.3f, 0), new(0, size * 0.6f, 0), size * 0.5f, size * 0.22f)
            .Stretch(1, 1, 0.6f).Net(size * 0.25f);

    /// <summary>The flesh of a cut orange.</summary>
    static Shape Segments(float radius) =>
        Shape.Polygon(0.07f, (0, 0.08f), (0.35f, 0.91f), (0.17f, 0.99f), (-0.17f, 0.99f), (-0.35f, 0.91f))
            .Around(8).Scale(radius);

    static Clay[] Citrus(float radius, float thick, Crayon colour) =>
    [
        Slab(Shape.Circle(radius), thick, thick * 0.4f).Fixed(colour).Net(radius * 0.08f),
        Slab(Shape.Circle(radius * 0.88f), thick * 1.12f, thick * 0.2f).Fixed(Cream).Net(radius * 0.08f),
        Slab(Segments(radius * 0.8f), thick * 1.3f, thick * 0.15f).Fixed(colour).Net(radius * 0.04f),
    ];

    /// <summary>A round fruit with a leaf, its middle at the origin.</summary>
    static Clay[] RoundFruit(float radius, Crayon colour) =>
    [
        Egg(radius, radius * 0.93f, radius).Fixed(colour).Net(radius * 0.2f),
        Foliage(radius, radius * 0.6f).Turn(-20, 0, -50).At(0, radius * 0.88f, -radius * 0.1f).Fixed(DarkLeaf),
    ];

    /// <summary>A pair that hangs from the origin, about 2 long.</summary>
    static Clay[] Cherries() =>
    [
        Tube(0.07f, 0.07f, default, new(0.36f, -0.6f, 0), new(0.48f, -1.3f, 0)).Twin().Fixed(DarkLeaf).Net(0.07f),
        Ball(0.46f).At(0.48f, -1.55f, 0).Twin().Fixed(Red).Net(0.12f),
        Foliage(0.9f, 0.5f).Turn(0, 0, -85).At(0, -0.05f, -0.1f).Fixed(Leaf),
    ];

    /// <summary>A bunch that hangs from the origin, a grape less in each row.</summary>
    static Clay Grapes(int rows, float radius) => Join(radius * 0.12f, Many(rows, row => Many(rows - row, i =>
        Ball(radius).At(
            (i - (rows - row - 1) / 2f) * radius * 1.6f,
            -radius * (1 + row * 1.55f),
            -radius * 0.6f * MathF.Sin((i + 0.5f) / (rows - row) * MathF.PI))))).Net(radius * 0.25f);

    static Clay VineLeaf(float size) =>
        Slab(Blade(size, size * 0.6f) + Blade(size * 0.8f, size * 0.5f).Turn(58).Mirror(), size * 0.14f, size * 0.07f)
            .Net(size * 0.07f);
}
