using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelInfoGames
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows, for a scene in which it may open.</summary>
    public static Preload Pictures() => new()
    {
        Build(), ControllerInfoSlot.Build<ControllerInfoGameSlot>(), ControllerInfoLevel.Build<ControllerInfoGameLevel>(),
        RepositoryManagerInfoGames.Icons,
    };

    static PanelInfoGames Build()
    {
        var panel = new PanelInfoGames();
        Frame(panel, "Games", Palette.Pink,
            new UiLandscape(
                UiLandscape.Levels(panel.levelsContainerScrollRect = new(), panel.levelsContainer = new("levelsContainer")),
                UiLandscape.Slots(panel.slotsContainerScrollRect = new(), panel.slotsContainer = new("slotsContainer"))),
            UiLandscape.ScrollBar(panel.levelsContainerScrollbar = new(), panel.levelsContainerScrollRect),
            new UiButton(panel.buttonCloseInGameScene = new(), 30, -26, 112, Palette.Orange, Signs.Home).Anchor(0, 1),
            new UiHand(panel.tutorialHomeClick = new(), 70, -30, 80).Anchor(0, 1));
        return panel;
    }

    /// <summary>In a game it keeps clear of the result, the level bar and the points.</summary>
    void Arrange(ViewState view)
    {
        var isTurned = view == ViewState.GameSceneVerticalBramblit;
        var isWide = view == ViewState.GameSceneHorizontal;
        place.LocalEuler = new(0, 0, isTurned ? 90 : 0);
        place.SizeDelta = isWide ? new(800, 950) : new(984, 872);
        place.AnchoredPosition = isWide ? new(290, -35) : isTurned ? new(508, 0) : new(0, -508);
        // below the result there is no room for the ribbon
        place.Find("Title")?.Object.Active = isWide;
    }
}
