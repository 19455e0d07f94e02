/*
 * Holds the recipes of the things a toy carries in its hand: a table from a name to a ToyThing
 * with its fit, main colours, two fixed colours and a sculpting function. The functions run when
 * Sculpt is called, not when the table is built, and return fresh clay. They mostly thicken flat
 * outlines with Plump and add round pieces; the helpers under the table give the handles, guards
 * and outlines. Paint takes a place in the palette that ToyThing makes, so one sculpture serves
 * all main colours. Toybox merges this table with that of the hats.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Shape;
using static KAVRO.Workshop.ToyPaint;

namespace KAVRO.Workshop;

/// <summary>
/// Weapons, held at the origin, their tips up and their fronts along +z. Each shows what its special attack does.
/// </summary>
static class ToyWeapons
{
    /// <summary>
    /// Toybox.Meshes scales the sculpted clay of hand items by this, so the measures below are
    /// those before it: a staff with 3.2 between its ends comes out at 3.68.
    /// </summary>
    public const float Oversize = 1.15f;

    /// <summary>
    /// Places in the palette that ToyThing.Colours builds, where 0 is the main colour. They must
    /// follow its order: main, deep, Third, Fourth.
    /// </summary>
    const int Deep = 1;
    const int Third = 2;
    const int Fourth = 3;

    /// <summary>
    /// The second argument's position is the colour number: colour 2 of "Wand01" is Gold. A name
    /// must not be among the hats too, since joining both tables throws on a duplicate key. Names
    /// that begin with "Shield" are also posed differently for their icons.
    /// </summary>
    public static readonly Dictionary<string, ToyThing> All = new()
    {
        ["Wand01"] = new(ToyFit.Hand, [Pink, Red, Gold, Sky], White, Green, () =>
        [
            Staff(),
            Plump(Heart(1.6f).Grow(0.25f), 0.7f).At(0, 3.15f, 0),
            Egg(0.55f, 0.26f, 0.16f).Turn(0, 0, -25).At(-0.48f, 2.05f, 0).Paint(Fourth).Twin(),
        ]),
        ["Wand05"] = new(ToyFit.Hand, [Orange, Sky, Lime, Violet], Brown, "FFEB7A", () =>
        [
            Join(0.2f, Staff(), Drum(0.25f, 0.6f, 0.62f).At(0, 2.1f, 0).Paint(Third)),
            Plump(Flame(), 0.75f).At(0, 2.25f, 0),
            Limb(new(0, 2.85f, 0), new(0, 3.4f, 0), 0.5f, 0.2f).Paint(Fourth),
        ]),
        ["Wand07"] = new(ToyFit.Hand, [Gold, Red, Teal, Violet], White, Blue, () =>
        [
            Staff(),
            Plump(Vane() + Vane().Turn(180), 0.34f).At(0, 3, 0.2f),
            Plump(Vane().Turn(90) + Vane().Turn(270), 0.34f).At(0, 3, 0.2f).Paint(Fourth),
            Ball(0.3f).At(0, 3, 0.3f).Paint(Third),
        ]),
        ["Wand09"] = new(ToyFit.Hand, [Sky, Pink, Lime, Orange], Violet, Gold, () =>
        [
            Staff(),
            Ball(0.8f).At(0, 3.1f, 0),
            Ring(1.08f, 0.15f).Turn(18, 0, 22).At(0, 3.1f, 0).Paint(Fourth),
            Drum(0.24f, 0.5f, 0.5f).At(0, 2.2f, 0).Paint(Fourth),
        ]),
        ["Wand10"] = new(ToyFit.Hand, [Violet, Gold, Teal, Red], Navy, White, () =>
        [
            Staff(),
            Plump((Circle(1) - Circle(0.9f).At(0.5f, 0.35f)).Grow(0.1f), 0.55f).At(0, 3.15f, 0),
            Plump(Star(5, 0.6f, 0.32f, 0.08f), 0.36f).At(0.5f, 3.5f, 0).Paint(Fourth),
        ]),
        ["Sword03"] = new(ToyFit.Hand, [Red, Blue, Green, Violet], Steel, Gold, () =>
        [
            Hilt(0),
            Plump(Blob((-0.3f, 0.5f), (-0.3f, 1.8f), (-0.1f, 3), (0.55f, 3.9f), (0.95f, 2.9f), (0.7f, 1.6f),
                (0.3f, 0.5f)), 0.36f)
                .Paint(Third),
            Egg(0.8f, 0.26f, 0.5f).At(0, 0.62f, 0),
            Ball(0.3f).At(0, -0.75f, 0).Paint(Fourth),
        ]),
        ["Sword04"] = new(ToyFit.Hand, [Sky, Pink, Lime, Orange], Brown, Gold, () =>
        [
            Hilt(Third),
            Plump(Polygon(0.1f, (-0.4f, 0.6f), (0.4f, 0.6f), (0.56f, 3.3f), (0, 4.2f), (-0.56f, 3.3f)), 0.36f),
            Limb(new(0, 0.9f, 0), new(0, 3.2f, 0), 0.25f, 0.21f).Paint(Deep),
            Guard(Fourth),
            Ball(0.3f).At(0, -0.75f, 0).Paint(Fourth),
        ]),
        ["Sword05"] = new(ToyFit.Hand, [Gold, Sky, Pink, Lime], Navy, White, () =>
        [
            Hilt(Third),
            Plump(Polygon(0.08f,
                (-0.35f, 0.6f), (0.3f, 0.6f), (0.85f, 2.55f), (0.2f, 2.45f), (0.6f, 4.4f), (-0.9f, 1.7f), (-0.15f, 1.8f))
                .Grow(0.1f), 0.46f),
            Join(0.1f, Ball(0.42f).At(0, 0.72f, 0), Ball(0.32f).At(-0.52f, 0.65f, 0).Twin()).Paint(Fourth),
        ]),
        ["Sword09"] = new(ToyFit.Hand, [Lime, Orange, Teal, Pink], Brown, Violet, () =>
        [
            Hilt(Third),
            Plump(Blob((0, 0.6f), (0.7f, 1.5f), (0.65f, 2.7f), (0, 4.1f), (-0.65f, 2.7f), (-0.7f, 1.5f))
                - Circle(0.3f).At(0.8f, 2.2f) - Circle(0.26f).At(-0.62f, 2.9f), 0.32f),
            Limb(new(0, 0.6f, 0), new(0, 3.2f, 0), 0.24f, 0.17f).Paint(Deep),
            Ball(0.36f).At(-0.34f, 0.7f, 0).Paint(Fourth).Twin(),
        ]),
        ["Shield02"] = new(ToyFit.Hand, [Orange, Blue, Pink, Green], Gold, White, () =>
            Shield(Star(10, 1.6f, 1.15f, 0.12f), Circle(1), Flame().Scale(0.62f).At(0, -0.62f))),
        ["Shield03"] = new(ToyFit.Hand, [Red, Green, Violet, Sky], Gold, White, () =>
            Shield(Heart(3), Heart(2.4f).At(0, 0.03f), Shape.Box(1.15f, 0.4f, 0.12f) + Shape.Box(0.4f, 1.15f, 0.12f))),
        ["Shield06"] = new(ToyFit.Hand, [Blue, Red, Green, Violet], Steel, Gold, () =>
            Shield(Kite(), Kite().Grow(-0.25f), Star(5, 0.75f, 0.38f, 0.08f).At(0, 0.1f))),
        ["Shield09"] = new(ToyFit.Hand, [Teal, Violet, Pink, Navy], Steel, White, () =>
            Shield(Hexagon(1.55f), Hexagon(1.27f), Line(0, 0, 0, 0.7f, 0.2f, 0.32f).Around(6))),
    };

    /// <summary>
    /// The last argument grows with the thickness, 0.1728 for a slab of 0.36, so thin and thick
    /// pieces keep the same proportions.
    /// </summary>
    static Clay Plump(Shape shape, float thick) => Slab(shape, thick, thick * 0.48f);

    /// <summary>
    /// It passes through the origin, where the hand is, and ends at y 2.4. The wands' heads are
    /// placed by numbers of their own, so another length means moving them as well.
    /// </summary>
    static Clay Staff() => Limb(new(0, -0.8f, 0), new(0, 2.4f, 0), 0.19f).Paint(Third);

    /// <summary>
    /// It ends at y 0.6, about where the blades' outlines begin; the pommels at -0.75 cover its
    /// lower end.
    /// </summary>
    static Clay Hilt(int place) => Limb(new(0, -0.65f, 0), new(0, 0.6f, 0), 0.21f).Paint(place);

    /// <summary>
    /// Lies across at y 0.66, just above the hilt's end, and so hides where hilt and blade meet.
    /// </summary>
    static Clay Guard(int place) => Limb(new(-0.75f, 0.66f, 0), new(0.75f, 0.66f, 0), 0.25f).Paint(place);

    /// <summary>
    /// Its foot is at the origin, so a caller places it by its foot. On "Shield02" the scale of
    /// 0.62 brings the top point from 2.1 to about 1.3, and the move by -0.62 then puts it near
    /// 0.68, roughly centred on the field.
    /// </summary>
    static Shape Flame() =>
        Blob((0, 0), (0.7f, 0.3f), (0.8f, 1.2f), (0.45f, 1.05f), (0.1f, 2.1f), (-0.35f, 1.3f), (-0.65f, 1.45f),
            (-0.75f, 0.4f));

    /// <summary>
    /// One corner is at the origin, so turned copies meet there as around a hub. "Wand07" turns it
    /// by 0 and 180 for one colour, and by 90 and 270 for the other.
    /// </summary>
    static Shape Vane() => Polygon(0.08f, (0, 0), (0.65f, 0.5f), (0, 1.25f)).Grow(0.1f);

    /// <summary>
    /// Drawn around the origin, so that the same outline shrunk by 0.25 lies inside it as the field
    /// and leaves an even rim.
    /// </summary>
    static Shape Kite() =>
        Polygon(0.25f, (-1.25f, 1.2f), (0, 1.5f), (1.25f, 1.2f), (1.15f, -0.5f), (0, -1.65f), (-1.15f, -0.5f));

    /// <summary>
    /// A star of three points has six corners, tips and notches in turn. With the same radius for
    /// both they lie on one circle and make a regular hexagon.
    /// </summary>
    static Shape Hexagon(float radius) => Star(3, radius, radius, 0.2f);

    /// <summary>It stands before the hand, upright again and turned a little outwards and up.</summary>
    static Clay[] Shield(Shape rim, Shape field, Shape sign) => Array.ConvertAll(
    [
        Plump(rim, 0.36f).Paint(Third),
        Plump(field, 0.4f).At(0, 0, 0.14f),
        Plump(sign, 0.3f).At(0, 0, 0.34f).Paint(Fourth),
    ], piece => piece.Scale(0.92f).Turn(-16, 12, 14).At(0.25f, 0, 0.68f));
}
