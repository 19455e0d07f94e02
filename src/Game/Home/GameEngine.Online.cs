using KAVRO.Race;

namespace KAVRO.Home;

// the way to the race: board, flag, globe, the wait for rivals, and out of the home
partial class GameEngine
{
    /// <summary>Opens the race board; with a kind of race, a hand points at it.</summary>
    public static void _OnlineManagerStart(TOnline tOnline) => Running.OnlineManagerStart(tOnline);

    /// <summary>The camera has come to the globe.</summary>
    public static void _OnlineManagerComplete(TOnline tOnline, int level) => Running.OnlineManagerComplete(tOnline, level);

    void OnlineManagerStart(TOnline tOnline)
    {
        CreatePanelInfoOnline();
        if (tOnline != TOnline.None)
            GetBoard<PanelInfoOnline>()?.ActivateTutorial(tOnline);
    }

    void CreatePanelInfoOnline(Action? OnActionClose = null)
    {
        if (CreatePanelInfo<PanelInfoOnline>(ManagerType.PanelInfoOnline, OnActionClose) is not { } board)
            return;
        board.OnActionOnlineSelectedLockedByLevel += _ => panelLevel.AttractAttention();
        board.OnActionSelectFlag += () => CreatePanelFlagSelect(isChosen =>
        {
            if (isChosen)
                board.UpdateFlagIcon();
        });
        board.OnActionOnlineSlotSelected += tOnline =>
        {
            if (Scenes.IsLoading || !board.CheckSteps())
                return;
            board.Destroy();
            OnlineStart(tOnline, 0);
        };
    }

    /// <param name="OnActionClose">Is told whether a flag was chosen.</param>
    void CreatePanelFlagSelect(Action<bool>? OnActionClose)
    {
        var panel = canvas.OpenPanel<PanelFlagSelect>();
        panel.Enable();
        panel.OnButtonCloseClickAction += () => Close(panel, () => OnActionClose?.Invoke(false));
        panel.OnFlagSelectAction += flagCode =>
        {
            GetSelector().GetSettings<SettingsFlag>().SetSelectedFlagCode(flagCode);
            Close(panel, () => OnActionClose?.Invoke(true));
        };
    }

    static void OnlineStart(TOnline tOnline, int level)
    {
        GoToExit(RoomType.NURSERY, ItemType.GLOBE);
        ObjectReferences.globeManager?.SetTOnline(tOnline);
        ObjectReferences.globeManager?.SetLevel(level);
    }

    /// <summary>The race itself takes the step, so that giving up the wait costs nothing.</summary>
    void OnlineManagerComplete(TOnline tOnline, int level)
    {
        if (Scenes.IsLoading || GetSelector().IfModuleCreated<ModuleCompetitionsOnlineList>())
            return;
        var module = GetSelector().GetModule<ModuleCompetitionsOnlineList>();
        module.OnActionReadyToLaunch += _ =>
        {
            // from here on the module only ends with the home
            module.OnActionClose -= ActivateFreeRoam;
            GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadOnline(tOnline, level);
        };
        module.OnActionClose += ActivateFreeRoam;
        module.ConnectingStart(tOnline);
    }

    void UpdateViewScoreOnline(ControllerItemGlobe globe, int level) =>
        globe.SetViewInfo(PermissionsSystem.GetInstance().IfGuest()
            ? InventStars(level, max: level, least: 0.2f)
            : GetSelector().GetSettings<SettingsOnline>().GetStarsOpenedCountForOnline([TOnline.Run1, TOnline.Run2]));
}
