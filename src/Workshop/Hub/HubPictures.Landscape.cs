/*
 * Paints the scenery of a board on which a path joins the levels: sky, cloud, window frame,
 * meadow, kennel, stretches of path and dotted links. The sprites are static fields whose lambdas
 * lay shape over shape on a Drawing, so a later call covers an earlier one. Coordinates start in
 * the sprite's middle, with y upwards. Meadow hands its drawing to Tree, Bush, Pond and Flower,
 * which shape things around the origin and then move them to x and y. MeadowWidth is four steps of
 * the path, 4 * 180, and the two must change together.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

// the little landscape on a board
partial class HubPictures
{
    /// <summary>The meadow repeats after four levels: its bush and pond lie in the bends of the path.</summary>
    public const float MeadowWidth = 720;

    static readonly Tone Timber = (Colour.Hex("E0A56C"), Colour.Hex("B87845"));
    static readonly Tone Crown = (Colour.Hex("7FCB62"), Colour.Hex("459C44"));
    internal static readonly Colour LeafLine = Colour.Hex("3F7A3A");

    /// <summary>
    /// The upper gradient ends at y 0 in the very colour that fills the rest, so no edge shows
    /// there. Both boxes are wider than the sprite's 8 units, which keeps their side edges out of
    /// it.
    /// </summary>
    public static readonly Sprite Sky = Drawing.Sprite("BoardSky", 8, 256, d => d
        .Fill(Box(20, 256), Colour.Hex("EAF9F6"))
        .Fill(Box(20, 130).At(0, 65), (Colour.Hex("7CC8F5"), Colour.Hex("EAF9F6"))), fineness: 1);

    public static readonly Sprite Cloud = Drawing.Sprite("BoardCloud", 210, 110, d => d
        .Fill(Box(190, 44, 22).At(0, -22) + Circle(40).At(-14, 4) + Circle(29).At(40, -4) + Circle(22).At(-58, -12),
            (Colour.White, Colour.Hex("E6F4FB"))));

    /// <summary>Thick enough to cover the square corners of what it frames.</summary>
    public static readonly Sprite WindowFrame = Drawing.Sprite("BoardWindowFrame", 100, 100, d => d
        .Fill(Box(48, 48, 14).Ring(8), Palette.Outline.WithAlpha(0.18f), 8)
        .Clay(Box(68, 68, 24).Ring(13), Timber, line: 4, rim: 0.4f), border: new(46), beyond: 16);

    /// <summary>A little wider than it repeats, so that two side by side overlap.</summary>
    public static readonly Sprite Meadow = Drawing.Sprite("BoardMeadow", MeadowWidth + 8, 680, d =>
    {
        // The order gives depth: far hills, trees, then the near meadow, which hides the feet of
        // the trunks. The first trunk reaches down to 146 - 30 * 0.56 = 129, while the meadow's
        // line never sinks below 172 - 16 = 156.
        d.Fill(Hills(218, 24, 2, 1), (Colour.Hex("BDE6C4"), Colour.Hex("8FD0A8")));
        Tree(d, -150, 146, 0.56f);
        Tree(d, 10, 160, 0.66f);
        Tree(d, 310, 168, 0.5f);
        d.Clay(Hills(172, 16, 1, 0), (Colour.Hex("BFE880"), Colour.Hex("7CC655")), line: 4, lineColour: LeafLine);
        // A whole number of waves makes a hill as high at x = -360 as at 360, whatever its phase,
        // so the meadow meets its own repetition without a step.
        d.Fill(Hills(20, 30, 2, 2.4f), Colour.Hex("5FB548").WithAlpha(0.16f));
        d.Fill(Hills(-150, 22, 3, 0.5f), Colour.Hex("4FA840").WithAlpha(0.22f));
        // Strews 24 marks without chance: steps of 0.618, less their whole part, spread x between
        // -330 and 330, such as 78 for i = 1 and -174 for i = 2. That range keeps them clear of
        // the seam at 360. Every third mark is a flower, ivory and pink by turns; the others are
        // tufts of grass.
        for (var i = 0; i < 24; i++)
        {
            var x = i * 0.618f % 1 * 660 - 330;
            var y = 130 - i * 15.5f;
            if (i % 3 == 0)
                Flower(d, x, y, i % 2 == 0 ? Ivory : Palette.Pink);
            else
                d.Fill((Line(0, 0, 0, 17, 6, 3) + Line(5, 0, 12, 12, 5, 3).Mirror()).At(x, y), LeafLine.WithAlpha(0.45f));
        }
        Bush(d, -180, -130);
        Pond(d, 192, -134);
        return d;
    }, fineness: 1.25f);

    /// <summary>All that lies below a line of so many waves to the meadow's width.</summary>
    static Shape Hills(float height, float swell, int waves, float phase) => new(
        p => p.Y - height - swell * MathF.Sin(p.X / MeadowWidth * MathF.Tau * waves + phase),
        new(-MeadowWidth, -360),
        new(MeadowWidth, height + swell));

    /// <summary>
    /// Scaling comes before moving, so x and y are not scaled along. The trunk's foot lies 30 *
    /// size below y, and the outline stays 3 wide at any size.
    /// </summary>
    internal static void Tree(Drawing d, float x, float y, float size) => d
        .Clay(Box(20, 80, 6).At(0, 10).Scale(size).At(x, y), Timber, line: 3)
        .Clay((Circle(44).At(0, 104) + Circle(36).At(32, 70).Mirror()).Scale(size).At(x, y), Crown, line: 3, lineColour: LeafLine)
        .Fill((Circle(8).At(-30, 72) + Circle(8).At(8, 112) + Circle(8).At(30, 66)).Scale(size).At(x, y), Palette.Coral);

    /// <summary>
    /// The side leaves are mirrored before the bush is moved; afterwards, the mirror would work
    /// across the meadow's middle.
    /// </summary>
    internal static void Bush(Drawing d, float x, float y) => d
        .Fill(Oval(62, 10).At(x, y - 20), LeafLine.WithAlpha(0.35f), 8)
        .Clay((Circle(30).At(0, 10) + Circle(22).At(32, 0).Mirror()).At(x, y), Crown, line: 4, lineColour: LeafLine)
        .Fill((Circle(5).At(-28, 2) + Circle(5).At(4, 20) + Circle(5).At(26, -4)).At(x, y), Palette.Pink.Top);

    internal static void Pond(Drawing d, float x, float y) => d
        .Clay(Oval(70, 28).Join(Oval(44, 22).At(34, -18), 14).At(x, y), Palette.Gem, line: 4, rim: -0.5f, lineColour: LeafLine)
        .Fill((Line(-40, 4, -12, 4, 4) + Line(20, -20, 50, -20, 4)).At(x, y), Colour.White.WithAlpha(0.7f))
        .Clay(Oval(15, 8).At(x + 26, y + 4), Palette.Go, line: 2, lineColour: LeafLine);

    /// <summary>
    /// Five petals stand 72 degrees apart around the origin before the flower is moved. The middle
    /// is painted last, over their inner ends.
    /// </summary>
    internal static void Flower(Drawing d, float x, float y, Tone petals) => d
        .Clay(Circle(6).At(0, 8).Around(5).At(x, y), petals, line: 2, rim: 0, lineColour: LeafLine)
        .Fill(Circle(5).At(x, y), Palette.Coin);

    /// <summary>Where the path begins.</summary>
    public static readonly Sprite Kennel = Drawing.Sprite("BoardKennel", 150, 150, d => d
        .Fill(Oval(62, 12).At(0, -56), LeafLine.WithAlpha(0.4f), 8)
        .Clay(Polygon(5, (-42, -56), (-42, 8), (0, 46), (42, 8), (42, -56)), Palette.Plate, line: 4)
        .Clay(Line(-52, 4, 0, 52, 20).Mirror(), (Palette.Coral, Colour.Hex("D95F52")), line: 4)
        .Fill(Circle(20).At(0, -22) + Box(40, 34).At(0, -39), Palette.Outline)
        .Fill(Heart(18).At(0, 14), Palette.Pink));

    /// <summary>From one level to the next: 180 to the right, and 160 up or down.</summary>
    public static readonly Sprite PathRising = Path("Rising", 80);
    public static readonly Sprite PathFalling = Path("Falling", -80);

    /// <summary>
    /// Here rise is half the climb: the way runs from (-90, -rise) to (90, rise), so 80 gives the
    /// 160 units between two levels and -80 leads down. The pebbles use rise too, which keeps them
    /// on the way in both directions.
    /// </summary>
    static Sprite Path(string name, float rise) => Drawing.Sprite("BoardPath" + name, 260, 260, d =>
    {
        // The way starts and ends gently and is steep between: for 80 the points climb 22 over the
        // first 64 units, then 115 over the next 52.
        var way = Curve(44, (-90, -rise), (-26, -rise * 0.72f), (26, rise * 0.72f), (90, rise));
        return d
            .Clay(way, (Colour.Hex("FBE6B4"), Colour.Hex("EFCB8C")), line: 4, rim: -0.3f, lineColour: Colour.Hex("A9773F"))
            .Fill(Oval(7, 5).At(-10, -rise * 0.36f) + Oval(5, 4).At(4, 0) + Oval(7, 5).At(8, rise * 0.38f), Colour.Hex("D9AC68"));
    });

    /// <summary>From one card to the next, through the sky.</summary>
    public static readonly Sprite DotsUp = Dots("Up", 1);
    public static readonly Sprite DotsDown = Dots("Down", -1);

    /// <summary>
    /// With bow 1 the middle dot lies 10 above the outer two, with -1 it lies 10 below.
    /// </summary>
    static Sprite Dots(string name, int bow) => Drawing.Sprite("BoardDots" + name, 90, 60, d => d
        .Clay(Circle(6).At(21, 0).Mirror() + Circle(6).At(0, 10 * bow), Ivory, line: 3, rim: 0));
}
