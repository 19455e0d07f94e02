/*
 * Makes the sea trimmings that the larger models share, from fish and waves to portholes and
 * faces. Measures are mostly fractions of one size given by the caller, and so is the fineness of
 * the net, so a piece keeps its proportions at any size. Pieces are built about the origin for the
 * caller to turn and move; those that come back as a Shape still have to be made solid with Slab.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

// what the pieces of the sea are trimmed with; all of it faces the camera
static partial class Furniture
{
    /// <summary>
    /// Five arms at 72 degrees fill the circle, and each tip reaches 0.88 + 0.14 = 1.02 of the
    /// radius. The colour is left to the caller.
    /// </summary>
    static Clay Starfish(float radius) => Join(radius * 0.25f, Many(5, i =>
        Limb(default, new(0, radius * 0.88f, 0), radius * 0.32f, radius * 0.14f).Turn(0, 0, i * 72)))
        .Stretch(1, 1, 0.6f).Net(radius * 0.11f);

    /// <summary>Its ribs fan upwards from the origin.</summary>
    static Clay Scallop(float size) => Join(size * 0.05f, Many(5, i =>
        Limb(default, new(0, size * (0.8f - Math.Abs(i - 2) * 0.04f), 0), size * 0.12f, size * 0.2f)
            .Turn(0, 0, (i - 2) * 23)))
        .Stretch(1, 1, 0.7f).Net(size * 0.08f);

    /// <summary>The outline of a fish that swims to the left.</summary>
    static Shape FishShape(float length) =>
        Shape.Oval(0.37f, 0.26f).At(-0.12f, 0)
            .Join(Shape.Line(0.24f, 0, 0.43f, 0.15f, 0.1f, 0.16f) + Shape.Line(0.24f, 0, 0.43f, -0.15f, 0.1f, 0.16f), 0.04f)
            .Scale(length);

    /// <summary>
    /// The eye sits at the left, where the head is. The body's front is at -0.1 of the length and
    /// the eye reaches -0.135, so it stands out a little.
    /// </summary>
    static Clay[] Fish(float length, Crayon colour) =>
    [
        Slab(FishShape(length), length * 0.2f, length * 0.08f).Fixed(colour).Net(length * 0.05f),
        Ball(length * 0.055f).At(length * -0.3f, length * 0.05f, length * -0.08f).Fixed(Cocoa).Net(length * 0.03f),
    ];

    /// <summary>A band of curling waves, its foot at the origin.</summary>
    static Shape Waves(float width, float height, int count)
    {
        // Half the width of one wave, so that the crests fill the width side by side. The count
        // must be above zero.
        var radius = width / count / 2;
        // The smaller circle reaches 0.66 + 0.48 = 1.14 radii to the right and breaks through the
        // edge, which leaves a hook that curls over to the right.
        var crest = Shape.Circle(radius) - Shape.Circle(radius * 0.48f).At(radius * 0.66f, -radius * 0.08f);
        // Must stay above zero, so the height has to exceed 1.5 radii. For a width of 4.5, a
        // height of 2.6 and 3 waves the radius is 0.75: the box ends at 1.475, and the crests
        // reach from 1.1 to 2.6, sunk into it by half a radius.
        var trough = height - radius * 1.5f;
        return Enumerable.Range(0, count)
            .Select(i => crest.At((i * 2 + 1) * radius - width / 2, height - radius))
            .Aggregate(Shape.Box(width, trough, 0.2f).At(0, trough / 2), (sea, wave) => sea.Join(wave, radius * 0.15f));
    }

    static Clay[] Lifebuoy(float radius)
    {
        var quarters = Slab((Shape.Box(radius * 4, radius * 0.62f) + Shape.Box(radius * 0.62f, radius * 4)).Turn(45), radius, 0);
        var ring = Ring(radius * 0.74f, radius * 0.26f).Turn(90, 0, 0);
        // The red ring is grown slightly so that it covers the white one where the turned cross
        // keeps it; at equal size the two surfaces would coincide.
        return
        [
            ring.Fixed(White).Net(radius * 0.12f),
            Join(radius * 0.06f, ring.Grow(radius * 0.035f), quarters.Keep()).Fixed(Red).Net(radius * 0.07f),
        ];
    }

    static Clay[] Porthole(float radius) =>
    [
        Ring(radius, radius * 0.2f).Turn(90, 0, 0).Fixed(Brass).Net(radius * 0.13f),
        Egg(radius, radius, radius * 0.2f).Fixed(Sky).Net(radius * 0.14f),
    ];

    /// <summary>
    /// The spokes run past the rim, whose outer edge is at 0.79 of the radius, and thicken outwards
    /// into handles.
    /// </summary>
    static Clay[] ShipsWheel(float radius) =>
    [
        Ring(radius * 0.68f, radius * 0.11f).Turn(90, 0, 0).Fixed(DarkWood).Net(radius * 0.08f),
        .. Many(8, i => Limb(default, new(0, radius * 0.92f, 0), radius * 0.05f, radius * 0.09f)
            .Turn(0, 0, i * 45).Fixed(Wood).Net(radius * 0.06f)),
        Egg(radius * 0.22f, radius * 0.22f, radius * 0.16f).Fixed(Brass),
    ];

    /// <summary>
    /// Drawn about one unit tall, so that Scale turns it into the wanted height. Mirror belongs to
    /// the fluke alone, not to the whole sum.
    /// </summary>
    static Shape Anchor(float height) =>
        (Shape.Line(0, -0.42f, 0, 0.28f, 0.11f)
         + Shape.Line(-0.19f, 0.15f, 0.19f, 0.15f, 0.1f)
         + Shape.Circle(0.1f).Ring(0.08f).At(0, 0.38f)
         + Shape.Arc(0.36f, 195, 345, 0.12f).At(0, -0.08f)
         + Shape.Line(0.34f, -0.18f, 0.38f, -0.06f, 0.19f, 0.05f).Mirror()).Scale(height);

    /// <summary>Snakes upwards from the origin.</summary>
    static Clay Kelp(float height, float width, float sway) => Slab(
        Shape.Curve(width, [.. Enumerable.Range(0, 6).Select(i => (i % 2 * sway, height * i / 5))]),
        width * 0.5f, width * 0.25f).Net(width * 0.25f);

    /// <summary>A shining eye; its middle is at the origin.</summary>
    static Clay[] Eye(float radius) =>
    [
        Egg(radius, radius * 1.15f, radius * 0.6f).Fixed(Cocoa).Net(radius * 0.3f),
        Ball(radius * 0.32f).At(radius * 0.25f, radius * 0.4f, -radius * 0.42f).Fixed(White).Net(radius * 0.2f),
    ];

    /// <summary>Eyes, cheeks and a smile, laid on the front of a body at this height.</summary>
    static Clay[] Face(Clay body, float y, float width)
    {
        // Takes fractions of the face's width, starts level with the foremost point of the body
        // and goes to the nearest spot on its surface. On the crab, (-0.45, 0.1) starts from x
        // -0.855, y 1.94, z -2.5.
        Vector3 On(float x, float up) =>
            body.Nearest(new(x * width, y + up * width, body.Bounds.Min.Z));
        // The eyes are placed one by one because Twin would mirror their shine, which lies to the
        // right in both. The cheeks are twinned about x 0, so the body has to be centred there.
        return
        [
            .. Eye(width * 0.13f).At(On(-0.45f, 0.1f)),
            .. Eye(width * 0.13f).At(On(0.45f, 0.1f)),
            Egg(width * 0.13f, width * 0.08f, width * 0.07f).At(On(0.72f, -0.12f)).Twin().Fixed(Pink),
            Tube(width * 0.035f, width * 0.035f,
                On(-0.2f, -0.06f),
                On(-0.1f, -0.16f),
                On(0.1f, -0.16f),
                On(0.2f, -0.06f)).Fixed(Cocoa).Net(width * 0.03f),
        ];
    }
}
