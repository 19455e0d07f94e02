/*
 * Builds the flag panel: a board with the player's own country on top and a list below that
 * scrolls sideways. Build is registered with LinkPanel when the module loads and fills the panel's
 * fields as it nests the nodes; the list's container stays empty here and gets its buttons when
 * the panel is enabled. Pictures takes in the board and the first 12 flags, which are four columns
 * of three.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Race;

partial class PanelFlagSelect
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The board, and the flags that are seen before it is scrolled.</summary>
    public static Preload Pictures() => new() { Build(), RepositoryPanelFlagSelect.InOrder().Take(4 * Rows) };

    static PanelFlagSelect Build()
    {
        var panel = new PanelFlagSelect();
        // The same container is the scroll's content and a field of the panel, so that
        // UpdateVisibility can read from its place how far the list is scrolled.
        var scroll = new UiScroll { Content = panel.flagsContainer = new("flagsContainer"), Horizontal = true, Vertical = false };
        // Built directly, not created from the pooled template as the list's buttons are, so it
        // outlasts each refilling of the list.
        panel.buttonDefaultFlag = ButtonFlagSelect.Build();
        panel.buttonDefaultFlag.Object.Name = nameof(buttonDefaultFlag);
        panel.buttonDefaultFlag.Rect.AnchoredPosition = new(170, 330);
        _ = new UiRect(nameof(PanelFlagSelect))
        {
            panel,
            (panel.animator = new(PanelMotions.Pop)),
            new UiDimmer(),
            new UiRect("Container")
            {
                new UiGroup(),
                new UiBoard("Board", -20, -126, 1000, 1076, "Your flag", Palette.Violet, panel.buttonClose = new())
                {
                    new UiRect("Own", -150, 346, 360, 60) { UiLabel.Ink("Your country", 52), new LocalizationUiText() },
                    panel.buttonDefaultFlag.Node,
                    new UiRect("Hollow", 0, -96, 926, 640) { new UiImage(Plates.Slot(HubPictures.Hollow)) },
                    new UiRect(scroll, 0, -96, 914, 628, "flagsScroll")
                    {
                        new UiClip(),
                        new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
                        // the first column stands close to the list's edge, and its names need room
                        new UiRect("Window", 24, 49, 866, ListHeight) { panel.flagsContainer.Anchor(0, 0.5f).PivotAt(0, 0.5f) },
                    },
                    ScrollBar(scroll),
                },
            }.Stretch(),
        }.Stretch();
        return panel;
    }

    /// <summary>Thick, because it is the quick way through so many.</summary>
    static UiRect ScrollBar(UiScroll scroll)
    {
        var bar = UiLandscape.ScrollBar(new(), scroll);
        bar.AnchoredPosition = new(0, 78);
        bar.SizeDelta = new(-130, 36);
        return bar;
    }
}
