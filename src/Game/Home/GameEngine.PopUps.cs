using KAVRO.Pet;
using KAVRO.Services;

namespace KAVRO.Home;

// screens that open over the rooms, and the way back to where the player was
partial class GameEngine
{
    static void ActivateFreeRoam() => ObjectReferences.mainManager!.ActivateManager(ObjectReferences.gameManager!);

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

    void CreatePanelMoneybox(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null) { _ = (openPlace, OnActionClose); }

    /// <summary>The road of levels: to look at, or because a new one has been reached.</summary>
    void ActivateModuleLevelUp(bool isLevelUpAction)
    {
        var goBack = RememberActiveManager();
        ActivateManagerMock(ManagerType.LEVEL_UP);
        var module = GetSelector().GetModule<ModuleLevelUp>();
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
            ActivateModuleCustomizationGift(TAnalyticsOpenPlace.ModuleLevelUp_Gift);
        };
    }
}
