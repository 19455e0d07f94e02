using KAVRO.Customization;
using KAVRO.Services;

namespace KAVRO.Home;

// screens that open over the rooms, and the way back to where the player was
partial class GameEngine
{
    /// <summary>
    /// Opens a panel of that class and makes the rooms rest meanwhile. It shows once it is enabled.
    /// </summary>
    T ActivateManagerWithPanel<T>(ManagerType managerType) where T : PanelBase
    {
        var panel = canvas.AddPanel<T>()!;
        ActivateManagerMock(managerType);
        ObjectReferences.playerController!.EnableLookAtMainCamera();
        return panel;
    }

    void ActivateManagerMock(ManagerType managerType)
    {
        managerMock.SetManagerType(managerType);
        ObjectReferences.mainManager!.ActivateManager(managerMock);
    }

    /// <summary>What is active now, to be active again later.</summary>
    Action RememberActiveManager()
    {
        var mainManager = ObjectReferences.mainManager!;
        var (manager, type) = (mainManager.GetActiveManager()!, mainManager.GetActiveManager()!.GetManagerType());
        return () =>
        {
            if (manager == managerMock)
                managerMock.SetManagerType(type);
            mainManager.ActivateManager(manager);
        };
    }

    /// <summary>Back to the rooms, from whatever is done.</summary>
    public static void ActivateFreeRoam() => ObjectReferences.mainManager!.ActivateManager(ObjectReferences.gameManager!);

    // --- coins, gems, moneybox

    /// <param name="openPlace">How the player got here, from place to place.</param>
    /// <param name="OnActionClose">Instead of going back to what was active before.</param>
    void CreatePanelCoinsMore(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null, string analyticsPrefix = "")
    {
        var goBack = OnActionClose ?? RememberActiveManager();
        var panel = ActivateManagerWithPanel<PanelCoinsMore>(ManagerType.PanelCoinsMore);
        panel.Enable();
        panel.SendAnalyticsOpenEvent(openPlace, AnalyticsPlace(analyticsPrefix));
        panel.OnActionClose += () => Close(panel, goBack);
        panel.OnActionGemsMore += place => OpenGemsOver(panel, [.. openPlace, place]);
    }

    void CreatePanelGemsMore(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null)
    {
        var goBack = OnActionClose ?? RememberActiveManager();
        var panel = ActivateManagerWithPanel<PanelGemsMore>(ManagerType.PanelGemsMore);
        panel.Enable();
        panel.SendAnalyticsOpenEvent(openPlace, AnalyticsPlace());
        panel.OnActionClose += () => Close(panel, goBack);
    }

    void CreatePanelMoneybox(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null)
    {
        var goBack = OnActionClose ?? RememberActiveManager();
        var panel = ActivateManagerWithPanel<PanelMoneybox>(ManagerType.PanelMoneybox);
        panel.Enable();
        panel.SendAnalyticsOpenEvent(openPlace, AnalyticsPlace());
        panel.OnActionClose += () => Close(panel, goBack);
        panel.OnActionGemsMore += place => OpenGemsOver(panel, [.. openPlace, place]);
    }

    static void Close(PanelBase panel, Action goBack)
    {
        panel.Destroy();
        goBack();
    }

    void OpenGemsOver(PanelBase panel, TAnalyticsOpenPlace[] openPlace)
    {
        panel.Disable();
        CreatePanelGemsMore(openPlace, panel.Enable);
    }

    // --- the level bar

    void ListenToPanelLevel()
    {
        panelLevel.OnActionCoinsMore += place => CreatePanelCoinsMore([place]);
        panelLevel.OnActionGemsMore += place => CreatePanelGemsMore([place]);
        panelLevel.OnActionMoneybox += place => CreatePanelMoneybox([place]);
        panelLevel.OnActionShowLevel += () => ActivateModuleLevelUp(isLevelUpAction: false);
        panelLevel.OnActionBuyStars += ListenerBuyStars;
    }

    void ListenerBuyStars()
    {
        if (!StarsPack.Buy(GetSelector(), panelLevel, "Home"))
            CreatePanelGemsMore([TAnalyticsOpenPlace.PanelLevel_NotEnough_BuyStars]);
    }

    /// <summary>The road of levels: to look at, or because a new one has been reached.</summary>
    void ActivateModuleLevelUp(bool isLevelUpAction)
    {
        var goBack = RememberActiveManager();
        ActivateManagerMock(ManagerType.LEVEL_UP);
        var module = GetSelector().GetModule<ModuleLevelUp>();
        module.SetDogLook(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook());
        module.Activate(isLevelUpAction, settingsLevel.GetCurrentLevel() - settingsLevel.GetLevelUpAction());
        if (isLevelUpAction)
            GetManagerGlobal<ManagerAnalytic>()?.SendEvent(TAnalytics.level_up, ("Level", settingsLevel.GetCurrentLevel()));
        module.OnCloseAction += () =>
        {
            module.Destroy();
            if (!isLevelUpAction)
            {
                goBack();
                return;
            }
            settingsLevel.ReduceLevelUpAction();
            moduleToys.CheckToysGiveOutByLevel();
            UpdateViewScore(settingsLevel.GetCurrentLevel());
            ActivateModuleCustomizationGift(TAnalyticsOpenPlace.ModuleLevelUp_Gift);
        };
    }
}
