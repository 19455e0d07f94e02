/*
 * Draws the scenery of the road and builds the panel that ModuleLevelUp moves its pin through. One
 * meadow picture, repeated upwards, carries a piece of winding path that joins onto itself. The
 * sights beside the road are placed by the same two constants, turn and firstTurn, so path and
 * scenery must change together. Build fills the fields of the panel and is registered with
 * LinkPanel when the module loads.
 */
using System.Runtime.CompilerServices;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Progression;

partial class PanelLevelUp
{
    /// <summary>The road comes back to the same side after so many units.</summary>
    const float turn = 840;
    /// <summary>
    /// Height of the first bend above the road's lower end; a seam between two meadows lies there.
    /// </summary>
    const float firstTurn = 90;

    /// <summary>
    /// Equal above and below, so no change of shade betrays the seams.
    /// </summary>
    static readonly (Colour, Colour) sand = (Colour.Hex("FFEBC4"), Colour.Hex("FFEBC4"));

    static readonly Sprite meadow = Drawing.Sprite("Meadow", width, turn, d =>
    {
        d.Fill(Box(width, turn), Colour.Hex("B9E08B"));
        foreach (var (x, y, size) in new[] { (-330f, 210f, 200f), (350f, 30f, 220f), (-90f, -260f, 190f) })
            d.Fill(Oval(size, size * 0.6f).At(x, y), Colour.Hex("CBEB9F"), 90);
        var tuft = Line(0, 0, 0, 24, 8, 4) + Line(9, 0, 18, 18, 8, 4).Mirror();
        // Fixed multiples scatter the tufts in the same way each time: i = 3 gives 1191 % 1020 -
        // 510 = -339 across and -331 up.
        for (var i = 0; i < 34; i++)
            d.Fill(tuft.At(i * 397 % 1020 - 510, i * 23 - 400), Colour.Hex("8FC867"));
        foreach (var (x, y, colour) in new[] { (-180f, 50f, Palette.Plate), (250f, 260f, Palette.Coin), (-120f, -110f, Palette.Violet), (150f, -370f, Palette.Plate), (260f, -230f, Palette.Pink) })
            d.Clay(Circle(9).At(0, 12).Around(5).At(x, y), colour, line: 3).Fill(Circle(7).At(x, y), Palette.Sun);
        (float, float)[] way = [(-143, -160), (-430, 0), (-143, 160), (144, 260), (431, 420), (144, 580), (-143, 680), (-430, 840), (-143, 1000)];
        // The last three points are the first three raised by 840, one full turn, so the path
        // leaves at the top just as it enters at the bottom. Moving it down by half a turn puts y
        // = 0 on the lower edge.
        d.Clay(Curve(104, way).At(0, -turn / 2), sand, line: 7, rim: -0.5f, lineColour: Palette.Wood);
        for (var i = 1; i < way.Length; i++)
        {
            // Halfway between two neighbouring points: (-430, 0) and (-143, 160) give (-286.5,
            // 80).
            var step = (new Vector2(way[i - 1].Item1, way[i - 1].Item2) + new Vector2(way[i].Item1, way[i].Item2)) / 2;
            var pebbles = Oval(15, 10).At(-22, 6) + Oval(10, 7).At(20, -10);
            d.Clay(pebbles.At(step.X, step.Y - turn / 2), Palette.Floor, line: 0);
        }
        return d;
    }, fineness: 1);

    /// <summary>The road ends under it, so that no place lies below the cross.</summary>
    static readonly Sprite leafyEdge = Drawing.Sprite("RoadHedge", width, 210, d =>
    {
        // Wider than the picture, so that its rounded ends and their outline fall outside.
        var leaves = Box(width + 80, 120).At(0, 66);
        for (var i = 0; i < 10; i++)
            leaves = leaves.Join(Circle(66).At(i * 122 - 549, i % 2 * 14 - 6), 12);
        d.Shadow(leaves, down: 12, soft: 20).Clay(leaves, (Colour.Hex("9EDB7A"), Colour.Hex("62B052")), line: 6);
        foreach (var (x, y, colour) in new[] { (-470f, 8f, Palette.Pink), (-250f, 40f, Palette.Plate), (-60f, -8f, Palette.Coin), (160f, 36f, Palette.Pink), (330f, -6f, Palette.Plate) })
            d.Clay(Circle(10).At(0, 13).Around(5).At(x, y), colour, line: 3).Fill(Circle(8).At(x, y), Palette.Sun);
        return d;
    }, fineness: 1);

    /// <summary>
    /// Moves only the child Face, while the module moves the pin that holds it, so hopping and
    /// walking don't disturb each other. First and last keys are equal, which keeps the loop free
    /// of jumps.
    /// </summary>
    static readonly Machine hop = Machine.Loop("Hop", new("Hop", 0.5f,
        new("Face", Channel.Place,
            new(0, default, Ease.Out),
            new(0.25f, new(0, 26, 0), Ease.In),
            new(0.5f, default)),
        new("Face", Channel.Scale,
            new(0, new(1.08f, 0.92f, 1)),
            new(0.12f, Vector3.One),
            new(0.42f, Vector3.One),
            new(0.5f, new(1.08f, 0.92f, 1))))
    { Loops = true });

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelLevelUp Build()
    {
        var panel = new PanelLevelUp();
        var road = panel.containerLevels = new("containerLevels", 0, 0, width, turn);
        // Starts one turn early, at -750, so there is ground below the first bend; the tenth and
        // last meadow begins at 6810. Each is one unit taller than its step, to cover the seam.
        for (var y = firstTurn - turn; y < 7300; y += turn)
            road.Add(new UiRect("Meadow", 0, y, width, turn + 1) { new UiImage(meadow) }.Anchor(0.5f, 0).PivotAt(0.5f, 0));
        // each bend has a sight across from it, and something small beside that
        for (var bend = 0; bend < 19; bend++)
        {
            // The path bends left at even counts and right at odd ones, so the sight goes to the
            // opposite side.
            var side = bend % 2 == 0 ? 1 : -1;
            // Bends follow every half turn: number 1 lies at 510, and its sight 50 higher, at 560.
            var y = firstTurn + 50 + bend * turn / 2;
            road.Add(new UiSign(Roadside.Sights[bend % Roadside.Sights.Length], side * 375, y, 330).Anchor(0.5f, 0));
            road.Add(new UiSign(Roadside.Trifles[bend % Roadside.Trifles.Length], side * 10, y - 20, 100).Anchor(0.5f, 0));
        }
        // Without a size of its own, its position is the very point the pin stands on. Face is
        // pivoted at its lower edge, so the squash of the hop presses it down onto the ground.
        road.Add(panel.player = new UiRect("player", 0, 0, 0, 0)
        {
            new Animator(hop),
            new UiRect("Face", 0, -120, 240, 240)
            {
                new UiImage(Signs.Large(Signs.Pin, 240)),
                new UiRect(panel.face = new(), 0, -22, 180, 170).PivotAt(0.5f, 0),
            }.PivotAt(0.5f, 0),
        }.Anchor(0.5f, 0));
        // The road is held at the middle of its lower edge, the edge its heights are counted from.
        _ = new UiRect("PanelLevelUp")
        {
            panel,
            new UiGroup(),
            new Animator(UiBackdrop.Fades),
            new UiRect("Road")
            {
                new UiScroll { Content = road },
                new UiImage(null, takesTaps: true) { Colour = Colour.Hex("B9E08B") },
                road.Anchor(0.5f, 0).PivotAt(0.5f, 0),
            }.Stretch(),
            (panel.hedge = new UiSign(leafyEdge, 0, 0, width).Anchor(0.5f, 1).PivotAt(0.5f, 1)),
            UiButton.Close(panel.closeButton = new()),
        }.Stretch();
        return panel;
    }
}
