using System.Runtime.CompilerServices;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Progression;

partial class PanelLevelUp
{
    /// <summary>The road comes back to the same side after so many units.</summary>
    const float turn = 840, firstTurn = 90;

    static readonly (Colour, Colour)
        sand = (Colour.Hex("FFEBC4"), Colour.Hex("F3D39A")),
        bush = (Colour.Hex("8FD07A"), Colour.Hex("5DA85A"));

    static readonly Sprite meadow = Drawing.Sprite("Meadow", width, turn, d =>
    {
        d.Fill(Box(width, turn), Colour.Hex("B9E08B"));
        foreach (var (x, y, size) in new[] { (-330f, 210f, 200f), (350f, 30f, 220f), (-90f, -260f, 190f) })
            d.Fill(Oval(size, size * 0.6f).At(x, y), Colour.Hex("CBEB9F"), 90);
        foreach (var (x, y, size) in new[] { (430f, -290f, 1f), (470f, 300f, 0.8f), (-445f, 40f, 1.1f), (-20f, 330f, 0.7f), (60f, -60f, 0.75f) })
        {
            var leaves = Circle(52).At(0, 22) + Circle(42).At(46, -14).Mirror() + Circle(40).At(0, -20);
            d.Shadow(leaves.Scale(size).At(x, y), down: 10).Clay(leaves.Scale(size).At(x, y), bush)
                .Fill((Arc(20, 60, 140, 7).At(-6, 34) + Arc(16, 60, 140, 6).At(44, -8) + Arc(16, 60, 140, 6).At(-48, -10)).Scale(size).At(x, y), Colour.White.WithAlpha(0.35f));
        }
        foreach (var (x, y, colour) in new[] { (-260f, 130f, Palette.Pink), (-180f, 50f, Palette.Plate), (250f, 260f, Palette.Coin), (190f, 60f, Palette.Violet), (-440f, -230f, Palette.Coin), (445f, 170f, Palette.Pink), (150f, -370f, Palette.Plate), (260f, -230f, Palette.Pink) })
            d.Clay(Circle(9).At(0, 12).Around(5).At(x, y), colour, line: 3).Fill(Circle(7).At(x, y), Palette.Sun);
        (float, float)[] way = [(-143, -160), (-430, 0), (-143, 160), (144, 260), (431, 420), (144, 580), (-143, 680), (-430, 840), (-143, 1000)];
        return d.Clay(Curve(84, way).At(0, -turn / 2), sand, line: 6, rim: 0.4f);
    }, fineness: 1);

    static readonly Machine hop = Machine.Loop("Hop", new("Hop", 0.5f,
        new("Face", Channel.Place, new(0, default, Ease.Out), new(0.25f, new(0, 26, 0), Ease.In), new(0.5f, default)),
        new("Face", Channel.Scale, new(0, new(1.08f, 0.92f, 1)), new(0.12f, Vector3.One), new(0.42f, Vector3.One), new(0.5f, new(1.08f, 0.92f, 1))))
    { Loops = true });

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelLevelUp Build()
    {
        var panel = new PanelLevelUp();
        var road = panel.containerLevels = new("containerLevels", 0, 0, width, turn);
        for (var y = firstTurn - turn; y < 7300; y += turn)
            road.Add(new UiRect("Meadow", 0, y, width, turn + 1) { new UiImage(meadow) }.Anchor(0.5f, 0).PivotAt(0.5f, 0));
        road.Add(panel.player = new UiRect("player", 0, 0, 0, 0)
        {
            new Animator(hop),
            new UiRect("Face", 0, -90, 190, 190) { new UiImage(Signs.Pin) }.PivotAt(0.5f, 0),
        }.Anchor(0.5f, 0));
        _ = new UiRect("PanelLevelUp")
        {
            panel,
            new UiRect("Road")
            {
                new UiScroll { Content = road },
                new UiImage(null, takesTaps: true) { Colour = Colour.Hex("B9E08B") },
                road.Anchor(0.5f, 0).PivotAt(0.5f, 0),
            }.Stretch(),
            new UiButton(panel.closeButton = new(), -100, -110, 130, Palette.Pink, Signs.Close).Anchor(1, 1),
        }.Stretch();
        return panel;
    }
}
