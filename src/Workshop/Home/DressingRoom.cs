/*
 * Builds the dressing room as six props, each a mesh with the materials its slots ask for. Props
 * gathers them; wall and boards come from House and Shell, the rest is modelled in clay and turned
 * into a mesh by Sculpture. The parts share no state but the constants, so moving Back or Floor
 * carries wall, boards, mirror and lamps along. Podium and lamps at its foot are centred on x = 0,
 * while mirror, curtains and the lamps around the glass are centred on Middle.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// Where the dog is chosen and dressed: a podium before a mirror with lamps, between curtains. The top of the podium is
/// the origin, and the camera looks along +z from 13 away.
/// </summary>
public static class DressingRoom
{
    const float Floor = -1.1f;
    const float Back = 7;
    const float Top = 20;
    const float HalfWidth = 10;

    /// <summary>The camera doesn't stand right before the podium.</summary>
    const float Middle = -0.66f;

    public static Prop[] Props() => [Wall(), Boards(), Podium(), Props("DressingThings", Furnishing()), Hangings(), Bulbs()];

    static Prop Wall()
    {
        // The wall closes the box at z = Back: its panel starts in the lower left corner and spans
        // 20 across and Top - Floor = 21.1 up.
        var box = new Box(new(-HalfWidth, Floor, -30), new(HalfWidth, Top, Back));
        var wall = new Panel(new(-HalfWidth, Floor, Back), new(2 * HalfWidth, 0, 0), new(0, Top - Floor, 0));
        var paper = House.Surface("DressingWall", "BFE8E0", Patterns.Upright("A8DCD3"), 0.4f);
        return new(Shell.Of("DressingWall", box, wall), paper);
    }

    static Prop Boards() => House.Floor("DressingFloor", -HalfWidth, HalfWidth, Floor, -12, Back,
        House.Surface("DressingFloor", "EBC3A0", Patterns.Planks("DDAE88"), 0.125f));

    /// <summary>
    /// Pieces have to be coloured with In, because the mesh's slots are looked up by index in
    /// Crayons.Materials.
    /// </summary>
    static Prop Props(string name, Clay[] pieces) =>
        new(new Sculpture(name, pieces) { Detail = 5 }.Mesh(), Crayons.Materials);

    /// <summary>
    /// The upper drum is 0.6 high around y = -0.3, so its top is at 0, the origin of the room. The
    /// white discs sit on the rim of the violet one and end 0.02 below its top, so that only their
    /// outer halves show as a scalloped edge. 26 of them on radius 4 are 0.97 apart, just more than
    /// their width of 0.9.
    /// </summary>
    static Prop Podium() => Props("Podium",
    [
        Drum(2.5f, 0.6f, round: 0.2f).At(0, -0.3f, 0).In(Cream),
        Drum(3, 0.7f, round: 0.22f).At(0, -0.78f, 0).In(Coral),
        Ring(2.5f, 0.1f).At(0, -0.42f, 0).In(Brass).Net(0.08f),
        Drum(4, 0.1f, round: 0.04f).At(0, Floor + 0.04f, 0).In(Violet).Unshaded(),
        .. Enumerable.Range(0, 26)
            .Select(i => Drum(0.45f, 0.12f, round: 0.05f).At(0, Floor + 0.01f, 4).Turn(0, i * 360f / 26, 0).In(White)
                .Unshaded().Net(0.04f)),
    ]);

    static Clay[] Furnishing() =>
    [
        // a rail of shirts
        Tube(0.12f, 0.12f, new(-6.4f, Floor, 4), new(-6.4f, 5.2f, 4)).In(Brass),
        Tube(0.12f, 0.12f, new(-3.1f, Floor, 4), new(-3.1f, 5.2f, 4)).In(Brass),
        Limb(new(-6.6f, 5.2f, 4), new(-2.9f, 5.2f, 4), 0.13f).In(Brass),
        .. Shirt(Blue).Turn(38).At(-5.6f, 5.2f, 4),
        .. Shirt(Yellow).Turn(34).At(-4.7f, 5.2f, 4),
        .. Shirt(Red).Turn(30).At(-3.8f, 5.2f, 4),
        .. Slippers(Sky).At(-4.4f, Floor, 2.2f),

        // boxes of hats
        .. HatBox(1.25f, 1.7f, Pink, White).At(4, Floor, 3.6f),
        .. HatBox(1, 1.3f, Yellow, Coral).At(3.9f, Floor + 1.85f, 3.6f),
        .. HatBox(0.75f, 1, Sky, Blue).At(4.1f, Floor + 3.3f, 3.6f),
        .. Bear(Orange).Scale(0.8f).At(4.1f, Floor + 4.45f, 3.6f),
    ];

    /// <summary>
    /// Its origin is the hook on the rail, from which the shirt hangs down to y = -2.7. So it is
    /// turned first and then placed at the rail's height, 5.2.
    /// </summary>
    static Clay[] Shirt(Crayon cloth) =>
    [
        Slab(Shape.Polygon(0.14f, (-0.6f, -2.7f), (0.6f, -2.7f), (0.6f, -1.4f), (1.05f, -1.55f), (1.2f, -1),
            (0.35f, -0.55f), (-0.35f, -0.55f), (-1.2f, -1), (-1.05f, -1.55f), (-0.6f, -1.4f)), 0.34f).In(cloth),
        Block(1.4f, 0.3f, 0.4f, 0.12f).At(0, -1.9f, 0).In(White),
        Limb(new(0, 0.1f, 0), new(0, -0.55f, 0), 0.07f).In(Cocoa),
    ];

    /// <summary>
    /// It stands on its origin, and its lid ends 0.15 above the given height. Stacked things have
    /// to add that: 1.7 + 0.15 = 1.85 for the second box, 1.3 + 0.15 more for the third, and 1.15
    /// more for the bear at 4.45.
    /// </summary>
    static Clay[] HatBox(float radius, float height, Crayon box, Crayon lid) =>
    [
        Drum(radius, height, round: 0.12f).At(0, height / 2, 0).In(box),
        Drum(radius + 0.1f, 0.42f, round: 0.14f).At(0, height - 0.06f, 0).In(lid),
    ];

    /// <summary>
    /// Outline for both pane and frame, so that they fit. It reaches from y = 0.6 to 10.2, and the
    /// centres of its upper corners lie at 7.1; Bulbs repeats these numbers by hand.
    /// </summary>
    static Shape Glass => Shape.Box(6.4f, 9.6f, 3.1f).At(0, 5.4f);

    /// <summary>
    /// Shadowless has its materials in the order of Crayons.Materials, so In works here as well.
    /// The drape is twinned about x = 0 before it moves to Middle, or the two curtains wouldn't
    /// hang evenly beside the mirror. Its colours rely on the order of Drape's pieces: the first
    /// four are coral, later ones brass.
    /// </summary>
    static Prop Hangings() => new(new Sculpture("DressingHangings",
    [
        Block(2 * HalfWidth, 0.9f, 0.4f, 0.15f).At(0, Floor + 0.4f, Back).In(White),

        MirrorGlass(Glass).At(Middle, 0, Back - 0.2f).In(Crayon.Glass),
        Slab(Glass.Ring(1.1f), 0.6f, 0.28f).At(Middle, 0, Back - 0.4f).In(Brass).Net(0.14f),
        Slab(Shape.Star(5, 1.1f, 0.6f, 0.2f), 0.5f).At(Middle, 11.9f, Back - 0.4f).In(Coral),

        .. Furniture.Drape(2.6f, 10.8f).Scale(1.7f).At(-5, 17.3f, Back - 1.2f)
            .Select((fold, i) => fold.Twin().At(Middle, 0, 0).In(i < 4 ? Coral : Brass)),
        .. Enumerable.Range(-4, 9).Select(i => Egg(1, 1.9f, 0.4f).At(Middle + i * 1.7f, 15.9f, Back - 2.3f)
            .In(i % 2 == 0 ? Red : Cream)),
        .. Garland(new(Middle - 4.4f, 14.2f, Back - 2), new(Middle + 4.4f, 14.2f, Back - 2), 0.9f, 7,
            i => Star(i % 2 == 0 ? Yellow : White)),
    ]) { Detail = 6 }.Mesh(), Crayons.Shadowless);

    /// <summary>
    /// The lamps are a prop of their own because they glow with a material of their own. Seven
    /// follow the arch in steps of 30 degrees, from (3.2, 7.1) over the top at 10.2 to (-3.2, 7.1),
    /// and two pairs go on down the sides. Nine small ones sit on the front rim of the lower drum,
    /// from -80 to 80 degrees.
    /// </summary>
    static Prop Bulbs()
    {
        var light = new Material("DressingBulbs")
        {
            Palette = [Colour.Hex("FFF3C8")],
            Emission = new(1, 0.92f, 0.6f, 0.45f),
            CastsShadow = false,
        };
        Clay Bulb(float x, float y) => Ball(0.34f).At(Middle + x, y, Back - 0.85f).Unshaded();
        return new(new Sculpture("DressingBulbs",
        [
            .. Enumerable.Range(0, 7).Select(i =>
                Bulb(MathF.Cos(i * MathF.PI / 6) * 3.2f, 7.1f + MathF.Sin(i * MathF.PI / 6) * 3.1f)),
            .. new[] { 5.5f, 3.9f }.SelectMany(y => new[] { Bulb(-3.2f, y), Bulb(3.2f, y) }),
            .. Enumerable.Range(-4, 9).Select(i => Ball(0.17f).At(0, -0.76f, -3).Turn(0, i * 20, 0).Unshaded()),
        ]) { Detail = 2 }.Mesh(), light);
    }
}
