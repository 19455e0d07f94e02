using KAVRO.Journey;

namespace KAVRO.Home;

// the way to the islands: board, the map in the yard, and out of the home
partial class GameEngine
{
    /// <summary>Opens the journey board; with a journey, a hand points at the island to go to.</summary>
    public static void _JourneyManagerStart(TJourney tJourney) => Running.JourneyManagerStart(tJourney);

    /// <summary>The camera has come to the map. No step is taken here: every move on the island takes one.</summary>
    public static void _JourneyManagerComplete(TJourney tJourney, int level) =>
        Running.GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadJourney(tJourney, level);

    void JourneyManagerStart(TJourney tJourney)
    {
        CreatePanelInfoJourney();
        if (tJourney != TJourney.None)
            GetBoard<PanelInfoJourney>()?.ActivateTutorial(tJourney);
    }

    void CreatePanelInfoJourney(Action? OnActionClose = null)
    {
        if (CreatePanelInfo<PanelInfoJourney>(ManagerType.PanelInfoJourney, OnActionClose) is not { } board)
            return;
        board.OnActionJourneySelectedLockedByLevel += (_, _) => panelLevel.AttractAttention();
        board.OnActionJourneyMiniMapShow += CreatePanelJourneyMiniMap;
        board.OnActionJourneyLevelSelected += (tJourney, level) =>
        {
            if (Scenes.IsLoading || !board.CheckSteps())
                return;
            board.Destroy();
            JourneyStart(tJourney, level);
        };
    }

    void CreatePanelJourneyMiniMap(TJourney tJourney, int level)
    {
        var map = canvas.OpenPanel<PanelJourneyMiniMap>();
        map.Enable();
        map.CreateMap(tJourney, level);
        map.OnButtonCloseClickAction += map.Destroy;
    }

    static void JourneyStart(TJourney tJourney, int level)
    {
        GoToExit(RoomType.YARD, ItemType.JOURNEY_MAP);
        ObjectReferences.journeyMapManager?.SetTJourney(tJourney);
        ObjectReferences.journeyMapManager?.SetLevel(level);
    }

    void UpdateViewScoreJourney(ControllerJourneyMap map, int level)
    {
        var settingsJourney = GetSelector().GetSettings<SettingsJourney>();
        TJourney[] journeys = [TJourney.Journey1, TJourney.Journey2];
        var max = settingsJourney.GetStarsAvailableCountForJourney(level, journeys);
        var count = PermissionsSystem.GetInstance().IfGuest()
            ? InventStars(level, max, most: 1.1f)
            : settingsJourney.GetStarsOpenedCountForJourney(journeys);
        map.SetViewInfo(Math.Min(count, max), max);
    }
}
