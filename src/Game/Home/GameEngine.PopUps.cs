using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Home;

// screens that open over the rooms, and the way back to where the player was
partial class GameEngine : IOfferScene
{
    /// <summary>
    /// Opens a panel of that class and makes the rooms rest meanwhile. It shows once it is enabled.
    /// </summary>
    T ActivateManagerWithPanel<T>(ManagerType managerType) where T : PanelBase
    {
        var panel = canvas.OpenPanel<T>();
        ActivateManagerMock(managerType);
        InHome.Pet.EnableLookAtMainCamera();
        return panel;
    }

    void ActivateManagerMock(ManagerType managerType)
    {
        managerMock.SetManagerType(managerType);
        InHome.MainManager.ActivateManager(managerMock);
    }

    /// <summary>What is active now, to be active again later.</summary>
    Action RememberActiveManager()
    {
        var mainManager = InHome.MainManager;
        var (manager, type) = (mainManager.GetActiveManager()!, mainManager.GetActiveManager()!.GetManagerType());
        return () =>
        {
            if (manager == managerMock)
                managerMock.SetManagerType(type);
            mainManager.ActivateManager(manager);
        };
    }

    /// <summary>Back to the rooms, from whatever is done.</summary>
    public static void ActivateFreeRoam() => InHome.MainManager.ActivateManager(InHome.FreeRoam);

    // --- coins, gems, moneybox

    public string GetOffersPlace(string wish = "") => PermissionsSystem.GetInstance().IfGuest() ? $"{TGuests.Default}" : $"Home{wish}";

    public T OpenOffer<T>(Action? onClose) where T : PanelOffer
    {
        var goBack = onClose ?? RememberActiveManager();
        // each offer has a type of its own name
        var panel = ActivateManagerWithPanel<T>(Enum.Parse<ManagerType>(typeof(T).Name));
        panel.Enable();
        panel.OnActionClose += () => Close(panel, goBack);
        return panel;
    }

    static void Close(PanelBase panel, Action goBack)
    {
        panel.Destroy();
        goBack();
    }

    // --- the level bar

    void ListenToPanelLevel()
    {
        this.ServeLevelBar(panelLevel, seller: "Home");
        panelLevel.OnActionShowLevel += () => ActivateModuleLevelUp(isLevelUpAction: false);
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
        {
            PrepareGift();
            ManagerAnalytic.Send(TAnalytics.level_up, ("Level", settingsLevel.GetCurrentLevel()));
        }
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
