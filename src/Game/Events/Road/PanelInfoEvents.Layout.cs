/*
 * Builds the panel's tree of rectangles, pictures and controls and sets the fields that the
 * panel's other methods then use. Register hands Build to LinkPanel when the module loads. The
 * road's container starts at a fixed size; ScrollToEnd later fits it to the number of rows, lays
 * the lawn and scrolls towards the last of them.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events;

partial class PanelInfoEvents
{
    const float FirstRowY = -170;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows; it belongs into the tree of the home.</summary>
    public static Preload Pictures() => new()
    {
        Build(),
        ControllerInfoEventLevel.Build(),
        RepositoryManagerInfoEvents.Icons,
        RoadPictures.Paths,
        RoadPictures.Lawn,
    };

    static PanelInfoEvents Build()
    {
        var panel = new PanelInfoEvents();
        panel.mainContainer = new("mainContainer", -12, 0, 580, 540)
        {
            (panel.ground = new UiRect("ground", 0, 0, 0, 0).Anchor(0.5f, 1)),
            new UiSign(RoadPictures.Bunting, 0, -52, 820).Anchor(0.5f, 1),
        };
        // The order counts here: the window's list creates mainContainerScrollRect, and only then
        // can ScrollBar take it as an argument.
        Frame(panel, "Events", Palette.Orange,
            new UiRect("Window", 0, -90, -84, -264)
            {
                new UiList(panel.mainContainerScrollRect = new(), panel.mainContainer, 0, 0, 0, 0).Stretch(),
                new UiRect("Frame") { new UiImage(HubPictures.WindowFrame) }.Stretch(),
            }.Anchor(0, 0, 1, 1),
            ScrollBar(panel.mainContainerScrollbar = new(), panel.mainContainerScrollRect),
            new UiRect(panel.giftButton = new(), 20, 26, 400, 104)
            {
                new UiImage(Plates.Counter(Palette.Plate), takesTaps: true),
                new UiBar(panel.giftForeground = new(), 36, 2, 270, 58, Palette.Coin),
                new UiRect(panel.giftParts = new("", 46), 40, 2, 160, 56),
                (panel.giftGlow = new("giftGlow", -168, 14, 300, 300)
                {
                    new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.Shade(0.4f) },
                    new Animator(PanelMotions.Spin),
                }),
                new UiSign(Signs.Gift, -168, 14, 140, takesTaps: true),
            }.Anchor(0.5f, 0));
        return panel;
    }

    /// <summary>Lies in the right edge of the window's frame.</summary>
    static UiRect ScrollBar(UiScrollBar bar, UiScroll scroll)
    {
        var rect = UiLandscape.ScrollBar(bar, scroll).Anchor(1, 0, 1, 1);
        rect.AnchoredPosition = new(-42, -90);
        // With anchors at 0 and 1 in height the size is a difference, so the bar is 420 shorter
        // than its parent.
        rect.SizeDelta = new(18, -420);
        return rect;
    }

    /// <summary>Lays lawn under so many rows, and for a pull beyond either end.</summary>
    void ScrollToEnd(int rows)
    {
        var height = rows * RoadPictures.RowHeight + 100;
        // Piece 0 lies above the top edge, and the loop ends with at least one spare below: a
        // height of 2.5 pieces gives five, reaching 4 down. Counting from Children.Count, a
        // repeated call adds just what is missing.
        for (var i = ground.Children.Count; (i - 2) * RoadPictures.LawnHeight < height; i++)
            ground.Add(new UiSign(RoadPictures.Lawn, 0, (0.5f - i) * RoadPictures.LawnHeight, RoadPictures.Lawn.Size.Y));
        mainContainer.SizeDelta = mainContainer.SizeDelta with { Y = height };
        mainContainer.AnchoredPosition = mainContainer.AnchoredPosition with { Y = height };
    }
}
