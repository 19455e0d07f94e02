/*
 * Sculpts each wearable thing as an array of clay pieces and lists them by name in All, with the
 * way it fits and its colours. Most hats are shaped upright around the origin from shared parts
 * such as Dome, Band and Peak, then passed through Worn, which sets them on the head. Glasses,
 * moustache, scarf and the helmets that enclose the head are placed straight in the coordinates of
 * the standing body, so they must not go through Worn.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.ToyPaint;

namespace KAVRO.Workshop;

/// <summary>Hats and accessories, sculpted where they are on a standing friend.</summary>
static class ToyHats
{
    /// <summary>
    /// Numbers for Paint, which tell the parts of a thing apart by colour; pieces without Paint
    /// keep the default.
    /// </summary>
    const int Deep = 1;
    const int Third = 2;
    const int Fourth = 3;

    /// <summary>
    /// The table holds the sculpting methods themselves and calls none of them, so building it
    /// costs little. Entries are assigned by key: a name written twice would silently replace the
    /// earlier one. ToyFigure.Wear takes names that start with "Skin" for skins, so no thing may be
    /// named like that.
    /// </summary>
    public static readonly Dictionary<string, ToyThing> All = new()
    {
        ["GlassesA"] = new(ToyFit.Eyes, [Red, Blue, Gold, Coal], White, White, Glasses),
        ["Minihat"] = new(ToyFit.Trinket, [Violet, Coal, Red, Teal], Gold, White, MiniHat),
        ["Mustache"] = new(ToyFit.Trinket, ["6B4028", Coal, Orange, Violet], White, White, Moustache),
        ["Santahat"] = new(ToyFit.Hat, [Red, Blue, Green, Pink], White, White, WinterCap),
        ["ScarfA"] = new(ToyFit.Neck, [Red, Blue, Green, Violet], White, Gold, Scarf),
        ["AstronautHelmet01"] = new(ToyFit.Helmet, [Orange, Blue, Pink, Green], White, Red, SpaceHelmet),
        ["BeachHat01"] = new(ToyFit.Hat, [Straw, Pink, Sky, Lime], Red, White, SunHat),
        ["BikeHelmet01"] = new(ToyFit.Hat, [Lime, Red, Sky, Pink], White, Coal, BikeHelmet),
        ["CaptainsHat01"] = new(ToyFit.Hat, [Navy, Red, Teal, Violet], White, Gold, CaptainsCap),
        ["ChristmasElfHat01"] = new(ToyFit.Hat, [Green, Violet, Sky, Pink], Red, Gold, ElfCap),
        ["DetectiveHat01"] = new(ToyFit.Hat, [Tan, Green, Wine, Sky], Brown, White, Deerstalker),
        ["FBIHat01"] = new(ToyFit.Hat, [Navy, Red, Green, Orange], Gold, White, AgentsCap),
        ["Helmet01"] = new(ToyFit.Hat, [Red, Blue, Green, Violet], Steel, Gold, KnightsHelmet),
        ["LeprechaunHat01"] = new(ToyFit.Hat, [Green, Orange, Violet, Blue], Coal, Gold, BuckleHat),
        ["MafiaHat01"] = new(ToyFit.Hat, [Coal, Wine, Tan, Blue], White, Red, Fedora),
        ["NurseHat01"] = new(ToyFit.Hat, [Pink, Green, Blue, Violet], White, White, NursesCap),
        ["Paperbag01"] = new(ToyFit.Helmet, [Tan, Pink, Sky, Lime], White, "4A2B1E", PaperBag),
        ["PoliceHat01"] = new(ToyFit.Hat, [Blue, Green, Pink, Red], Coal, Gold, PoliceCap),
        ["RugbyHelmet01"] = new(ToyFit.Helmet, [Red, Blue, Gold, Green], White, Steel, RugbyHelmet),
        ["SailorHat01"] = new(ToyFit.Hat, [Blue, Red, Teal, Gold], White, Red, SailorsCap),
        ["UncleSamHat01"] = new(ToyFit.Hat, [Red, Green, Orange, Violet], White, Navy, ParadeHat),
    };

    /// <summary>Puts on the head, a little to the back, a round hat whose brim lies around the origin.</summary>
    static Clay[] Worn(params Clay[] hat) =>
        Array.ConvertAll(hat, piece => piece.Stretch(1, 1, 0.92f).Turn(-9, 0, 0).At(0, 5.22f, -0.05f));

    /// <summary>
    /// The big block keeps only what lies above y -0.12, which turns the egg into a dome with a
    /// flat underside. It reaches 3 to each side and up to 3.88, so a larger dome would be trimmed
    /// there too.
    /// </summary>
    static Clay Dome(float radius, float height) =>
        Join(0.15f, Egg(radius, height, radius), Block(6, 4, 6).At(0, 1.88f, 0).Keep());

    /// <summary>
    /// The rounding is half the height, so the edge is a full half circle.
    /// </summary>
    static Clay Brim(float radius) => Drum(radius, 0.26f, round: 0.13f);

    /// <summary>
    /// Lifted by half its height, so that it stands on the brim line at y 0.
    /// </summary>
    static Clay Band(float radius, float height) => Drum(radius, height, round: 0.12f).At(0, height / 2, 0);

    /// <summary>
    /// Tips down by 8 degrees at the front, which nearly cancels the 9 degrees that Worn leans the
    /// hat back.
    /// </summary>
    static Clay Peak(float length) => Egg(1.35f, 0.17f, length).Turn(8, 0, 0).At(0, 0, 1.55f);

    /// <summary>
    /// A positive lean tips the top backwards, to follow a dome; a negative one tips it forwards,
    /// for a crown that widens upwards. The turn comes before At, so the badge tilts about its own
    /// middle.
    /// </summary>
    static Clay Badge(Shape shape, float y, float z, float lean = 0) =>
        Slab(shape, 0.26f, 0.11f).Turn(-lean, 0, 0).At(0, y, z);

    static Shape Star(float radius) => Shape.Star(5, radius, radius * 0.52f, 0.06f);

    /// <summary>
    /// One rim and one temple are placed at negative x and mirrored by Twin; the bridge crosses the
    /// middle and needs no twin.
    /// </summary>
    static Clay[] Glasses() =>
    [
        Ring(0.66f, 0.12f).Turn(90, -14, 0).At(-0.9f, 4.3f, 1.74f).Twin(),
        Limb(new(-0.26f, 4.42f, 1.84f), new(0.26f, 4.42f, 1.84f), 0.11f),
        Tube(0.1f, 0.1f, new(-1.55f, 4.35f, 1.5f), new(-1.92f, 4.35f, 0.7f), new(-1.85f, 4.1f, -0.2f)).Paint(Deep).Twin(),
    ];

    /// <summary>
    /// Shaped upright around the origin, then all pieces get the same turn and shift, so they stay
    /// fitted together on the tilted hat.
    /// </summary>
    static Clay[] MiniHat() => Array.ConvertAll(
    [
        Join(0.1f, Drum(0.98f, 0.2f, round: 0.1f), Drum(0.55f, 1.25f, 0.7f, 0.15f).At(0, 0.62f, 0)),
        Band(0.64f, 0.42f).Paint(Third),
        Ball(0.2f).At(0, 0.28f, 0.66f).Paint(Fourth),
    ], piece => piece.Turn(14, 0, -8).At(0.1f, 5.85f, 0.55f));

    static Clay[] Moustache() =>
    [
        Join(0.25f,
            Egg(0.52f, 0.3f, 0.28f).Turn(0, -14, 14).At(-0.46f, 3.5f, 1.88f),
            Tube(0.24f, 0.11f, new(-0.7f, 3.4f, 1.82f), new(-1.25f, 3.4f, 1.66f), new(-1.5f, 3.78f, 1.55f))).Twin(),
    ];

    /// <summary>
    /// The two ends differ in length and angle but hang from the same height, close to the knot.
    /// </summary>
    static Clay[] Scarf() =>
    [
        Ring(1.08f, 0.4f).Turn(8, 0, 0).At(0, 2.68f, 0.08f),
        Ball(0.4f).At(0.45f, 2.42f, 1.38f).Paint(Deep),
        .. ScarfEnd(1.4f, 8, 0.4f),
        .. ScarfEnd(1.1f, 42, 0.6f),
    ];

    /// <summary>
    /// The strip hangs from y 0, so the turn swings it about its upper end. The hem is wider and
    /// thicker and covers the strip's tip: at length 1.4 it runs from -1.15 to -1.45, just past the
    /// end at -1.4.
    /// </summary>
    static Clay[] ScarfEnd(float length, float turn, float x) => Array.ConvertAll(
    [
        Slab(Shape.Box(0.66f, length, 0.15f), 0.26f, 0.12f).At(0, -length / 2, 0),
        Slab(Shape.Box(0.74f, 0.3f, 0.12f), 0.32f, 0.14f).At(0, 0.1f - length, 0).Paint(Third),
    ], piece => piece.Turn(-4, 0, turn).At(x, 2.4f, 1.3f));

    static Clay[] WinterCap() => Worn(
        Join(0.5f, Dome(1.55f, 1.3f),
            Tube(0.95f, 0.28f, new(0, 0.8f, 0), new(-0.4f, 1.7f, 0), new(-1.3f, 1.9f, 0), new(-1.9f, 1.3f, 0))),
        Ring(1.55f, 0.36f).At(0, 0.1f, 0).Paint(Third),
        Ball(0.46f).At(-2.05f, 0.95f, 0).Paint(Third));

    /// <summary>
    /// The flower lies about 1.69 from the axis, just outside the band's 1.6, and its turn of 35
    /// degrees makes it face outwards there.
    /// </summary>
    static Clay[] SunHat() => Worn(
        Join(0.2f, Dome(1.55f, 1.35f), Lathe(Shape.Curve(0.22f, (0, 0.1f), (1.6f, 0.08f), (2.65f, -0.12f)))),
        Band(1.6f, 0.55f).Paint(Third),
        Slab(Shape.Circle(0.26f).At(0, 0.33f).Around(5) + Shape.Circle(0.3f), 0.28f, 0.13f).Turn(-15, 35, 0)
            .At(0.95f, 0.62f, 1.4f).Paint(Fourth));

    static Clay[] BikeHelmet()
    {
        var shell = Join(0.5f, Dome(1.8f, 1.4f), Limb(new(0, 0.6f, -0.8f), new(0, 0.55f, -2.2f), 0.7f, 0.25f));
        // Vents are raised strips laid over the shell, not holes. The side pair is the middle one
        // tipped by 26 degrees and mirrored.
        Clay Vent(float turn) => Tube(0.17f, 0.17f, new(0, 0.62f, 1.55f), new(0, 1.2f, 0.85f), new(0, 1.38f, -0.2f))
            .Turn(0, turn, 0);
        return Worn(
            shell,
            Vent(0).Paint(Third),
            Vent(0).Turn(0, -8, 26).At(-0.28f, -0.06f, -0.08f).Paint(Third).Twin(),
            Peak(0.8f).Paint(Fourth));
    }

    static Clay[] CaptainsCap() => Worn(
        Egg(2, 0.52f, 2).Turn(-8, 0, 0).At(0, 0.88f, 0.05f).Paint(Third),
        Join(0.05f, Band(1.62f, 0.7f), Peak(1)),
        Badge(Shape.Arc(0.32f, 190, 350, 0.16f) + Shape.Line(0, -0.3f, 0, 0.4f, 0.16f)
            + Shape.Line(-0.2f, 0.2f, 0.2f, 0.2f, 0.15f), 0.72f, 2)
            .Paint(Fourth));

    /// <summary>
    /// A slab faces the front, so the collar is turned by 90 degrees to lie flat. Its inner radius
    /// of 1.6 is just over the dome's 1.55, so it shows all the way round.
    /// </summary>
    static Clay[] ElfCap() => Worn(
        Join(0.6f, Dome(1.55f, 1.1f), Tube(0.85f, 0.16f, new(0, 0.7f, 0), new(0, 1.7f, -0.1f), new(0.3f, 2.4f, -0.2f),
            new(0.9f, 2.4f, -0.2f))),
        Slab(Shape.Star(8, 2.25f, 1.6f, 0.12f), 0.34f, 0.16f).Turn(90, 0, 0).At(0, 0.05f, 0).Paint(Third),
        Ball(0.34f).At(1.15f, 2.2f, -0.2f).Paint(Fourth));

    /// <summary>
    /// The second peak is turned about the origin after it was put in place, which carries it round
    /// to the back.
    /// </summary>
    static Clay[] Deerstalker() => Worn(
        Join(0.1f, Dome(1.68f, 1.4f), Peak(1), Peak(1).Turn(0, 180, 0)),
        Egg(0.24f, 0.8f, 0.8f).Turn(0, 0, -36).At(-1.3f, 0.75f, 0).Paint(Deep).Twin(),
        Egg(0.4f, 0.2f, 0.22f).Turn(0, 0, -25).At(-0.32f, 1.55f, 0).Paint(Third).Twin());

    /// <summary>
    /// At height 0.72 the dome's surface is about 1.46 from the axis and slopes by some 33 degrees,
    /// hence the badge's z of 1.48 and lean of 32. Change these together with the dome.
    /// </summary>
    static Clay[] AgentsCap() => Worn(
        Dome(1.68f, 1.45f),
        Peak(1.4f).Paint(Deep),
        Ball(0.2f).At(0, 1.48f, 0).Paint(Third),
        Badge(Star(0.58f), 0.72f, 1.48f, 32).Paint(Third));

    static Clay[] KnightsHelmet() => Worn(
        Join(0.4f, Dome(1.7f, 1.4f), Ball(0.3f).At(0, 1.45f, 0)).Paint(Third),
        Join(0.1f, Band(1.78f, 0.4f).At(0, -0.1f, 0), Limb(new(0, 0.5f, 1.62f), new(0, -0.5f, 1.72f), 0.22f, 0.16f))
            .Paint(Fourth),
        Tube(0.24f, 0.52f, new(0, 1.5f, 0), new(0, 2.15f, -0.3f), new(0, 2.15f, -1.1f), new(0, 1.5f, -1.7f)));

    static Clay[] BuckleHat() => Worn(
        Join(0.1f, Brim(2.15f), Drum(1.4f, 1.9f, 1.65f, 0.25f).At(0, 0.95f, 0)),
        Band(1.55f, 0.75f).Paint(Third),
        Badge(Shape.Box(0.75f, 0.62f, 0.12f).Ring(0.22f), 0.55f, 1.58f).Paint(Fourth));

    /// <summary>
    /// The crown's top is at about 1.45 and the soft egg reaches down to 1.17, so it presses a
    /// crease nearly 0.3 deep from front to back.
    /// </summary>
    static Clay[] Fedora() => Worn(
        Join(0.15f,
            Lathe(Shape.Curve(0.22f, (0, 0), (1.7f, 0), (2.35f, 0.2f))),
            Drum(1.55f, 1.45f, 1.25f, 0.4f).At(0, 0.72f, 0),
            Egg(0.45f, 0.45f, 1.5f).At(0, 1.62f, 0).Soft(0.4f).Cut()),
        Band(1.6f, 0.72f).Paint(Third),
        Egg(0.12f, 0.6f, 0.26f).Turn(-25, 0, -12).At(1.58f, 0.85f, 0.2f).Paint(Fourth));

    /// <summary>
    /// The cutting block's underside passes through the origin when it is turned, so the slant
    /// pivots at height 1.05: the front keeps its full height and the back drops to about 0.6. The
    /// crown widens by 0.3 over 1.4, which is the 12 degrees of the badge's lean.
    /// </summary>
    static Clay[] NursesCap() => Worn(
        Join(0.1f,
            Drum(1.5f, 1.4f, 1.8f, 0.2f).At(0, 0.7f, 0),
            Block(6, 3, 6).At(0, 1.5f, 0).Turn(-16, 0, 0).At(0, 1.05f, 0).Cut()).Paint(Third),
        Band(1.6f, 0.3f),
        Badge(Shape.Heart(0.95f), 0.85f, 1.7f, -12));

    /// <summary>
    /// Equal radii make the four-pointed star an octagon. At 80 degrees it lies almost flat, with
    /// its front edge raised.
    /// </summary>
    static Clay[] PoliceCap() => Worn(
        Slab(Shape.Star(4, 2.1f, 2.1f, 0.2f), 0.7f, 0.3f).Turn(80, 0, 0).At(0, 0.9f, 0),
        Join(0.05f, Band(1.62f, 0.7f), Peak(1.1f)).Paint(Third),
        Badge(Shape.Polygon(0.1f, (-0.42f, 0.4f), (0, 0.55f), (0.42f, 0.4f), (0.36f, -0.2f), (0, -0.55f),
            (-0.36f, -0.2f)), 0.85f, 2.05f)
            .Paint(Fourth));

    static Clay[] SailorsCap() => Worn(
        Join(0.05f, Dome(1.5f, 1.55f), Drum(1.55f, 0.8f, 1.9f, 0.15f).At(0, 0.3f, 0)).Paint(Third),
        Ring(1.8f, 0.18f).At(0, 0.66f, 0),
        Limb(new(0, 0.5f, -1.7f), new(0.5f, -0.7f, -2.1f), 0.14f, 0.24f).Twin());

    /// <summary>
    /// Seven stripes stand evenly around the crown, the first at the front. They protrude about
    /// 0.1, and their lower ends vanish behind the wider band.
    /// </summary>
    static Clay[] ParadeHat() => Worn(
    [
        Join(0.1f, Brim(2.1f), Drum(1.3f, 2.4f, 1.5f, 0.2f).At(0, 1.2f, 0)).Paint(Third),
        .. Enumerable.Range(0, 7).Select(i =>
            Limb(new(0, 0.8f, 1.15f), new(0, 2.1f, 1.24f), 0.32f, 0.35f).Turn(0, i * 360f / 7, 0)),
        Band(1.54f, 0.85f).Paint(Fourth),
        Badge(Star(0.42f), 0.48f, 1.55f).Paint(Third),
    ]);

    /// <summary>A ball around the whole head, open where the face is.</summary>
    static Clay Visored(Clay window) => Join(0.4f, Egg(2.4f, 2.1f, 2.1f).At(0, 4.4f, 0), window.Cut());

    static Clay[] SpaceHelmet()
    {
        // The same window shapes both the opening and the piece made with Seam, so they stay
        // matched when it moves.
        var window = Egg(1.95f, 1.6f, 2.6f).At(0, 4.3f, 1.5f);
        return
        [
            Visored(window).Paint(Third),
            Join(0, Egg(2.32f, 2.02f, 2.02f).At(0, 4.4f, 0), window.Seam(0.22f)),
            Egg(0.32f, 0.65f, 0.65f).At(-2.36f, 4.3f, -0.1f).Twin(),
            Join(0.1f, Limb(new(2.4f, 4.7f, -0.1f), new(2.5f, 6.2f, -0.1f), 0.1f), Ball(0.26f).At(2.5f, 6.3f, -0.1f))
                .Paint(Fourth),
        ];
    }

    /// <summary>
    /// The window reaches down to y 1.6, below the ball's lowest point at 2.3, so the helmet is
    /// open at the chin too.
    /// </summary>
    static Clay[] RugbyHelmet() =>
    [
        Visored(Block(3.7f, 4, 4, 1).At(0, 3.6f, 1.9f)),
        Tube(0.24f, 0.24f, new(0, 5.8f, 1.45f), new(0, 6.38f, 0.3f), new(0, 6.1f, -1.1f), new(0, 4.8f, -1.95f))
            .Paint(Third),
        Tube(0.13f, 0.13f, new(-2, 3.6f, 0.6f), new(-1.4f, 3.1f, 1.75f), new(0, 2.95f, 2.25f), new(1.4f, 3.1f, 1.75f),
            new(2, 3.6f, 0.6f))
            .Paint(Fourth),
        Egg(0.2f, 0.52f, 0.52f).At(-2.32f, 4.1f, 0).Paint(Third).Twin(),
    ];

    static Clay[] PaperBag()
    {
        // The front outline, with a zigzag for the lower edge. The side outline starts at y 2,
        // below the zigzag, so as not to trim it.
        var paper = Shape.Polygon(0.1f,
            (-2.4f, 2.7f), (-1.6f, 3), (-0.8f, 2.7f), (0, 3), (0.8f, 2.7f), (1.6f, 3), (2.4f, 2.7f),
            (1.9f, 6.1f), (-1.9f, 6.1f));
        // it narrows to a fold, and so hides less of those who stand behind
        var side = Shape.Polygon(0.2f, (-2.2f, 2), (1.75f, 2), (1.75f, 5), (0.7f, 6.2f), (-1.2f, 6.2f), (-2.2f, 5.3f));
        // Keep leaves only what lies within both outlines. The quarter turn brings the side's
        // negative x to the front, which is why the face sits at z 2.2. The glints are not twins:
        // both are shifted by 0.17 to the same side of their eye.
        return
        [
            Join(0.15f, Slab(paper, 4.6f, 0.1f), Slab(side, 6, 0.1f).Turn(0, 90, 0).Keep()),
            Slab(Shape.Box(3.9f, 0.6f, 0.12f), 0.3f, 0.12f).Turn(-25, 0, 0).At(0, 6.25f, 0.4f).Paint(Deep),
            Egg(0.55f, 0.58f, 0.14f).At(-0.92f, 4.55f, 2.2f).Paint(Fourth).Twin(),
            Egg(0.2f, 0.22f, 0.1f).At(-0.75f, 4.75f, 2.32f).Paint(Third),
            Egg(0.2f, 0.22f, 0.1f).At(1.09f, 4.75f, 2.32f).Paint(Third),
            Slab(Shape.Arc(0.9f, 225, 315, 0.2f), 0.2f).At(0, 4.35f, 2.2f).Paint(Fourth),
        ];
    }
}
