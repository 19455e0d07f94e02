using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using static KAVRO.Customization.SettingsCustomizationBase;

namespace KAVRO.Home;

// what the rooms, the pet and the tasks ask of the running home
partial class GameEngine
{
    static GameEngine Running => instance ?? throw new InvalidOperationException("No home is open");

    public static bool IfOpen() => instance != null;
    public static TMossgrove GetTMossgrove() => SettingsGameEngineBase.GetTMossgrove();
    public static SettingsLevel GetSettingsLevel() => Running.settingsLevel;
    public static SettingsQuests GetSettingsQuests() => Running.settingsQuests;
    public static SettingsPlayerParameters GetSettingsPlayerParameters() => Running.settingsPlayerParameters;

    public static ManagerPlayerParameters GetManagerPlayerParameters() => Running.managerPlayerParameters;
    public static PanelQuestProgressBar GetPanelQuestProgressBar() => Running.GetSelector().Panel<PanelQuestProgressBar>();
    public static PanelLevel? GetPanelLevel() => Running.GetSelector().GetPanel<PanelLevel>();
    public static PanelClose PanelClose() => Running.panelClose;

    /// <summary>Where camera and pet go for a piece of furniture in its present look.</summary>
    public static ElementInfo? GetElementInfo(TCustomization tCustomization, TCustomizationElement tElement) =>
        instance?.GetSelector().GetSettings<SettingsCustomization>().GetElementInfo(tCustomization, tElement);

    /// <summary>A new look has been won and not been shown yet.</summary>
    public static bool IfGiftWaiting() => instance?.levelUpGiftReceive != null;

    /// <summary>Lets the finger slide the camera, as far as the player has come.</summary>
    public static void ControllerCameraSlidingEnable(bool ignoreTask)
    {
        if (instance != null && instance.settingsLevel.GetCurrentLevel() != 1 && !IfGiftWaiting())
            ObjectReferences.mainCameraController?.SlidingEnable(ignoreTask);
    }
}
