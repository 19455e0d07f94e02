using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Home;

// what the rooms, the pet and the tasks ask of the running home
partial class GameEngine
{
    static GameEngine Running => instance ?? throw new InvalidOperationException("No home is open");

    public static TMossgrove GetTMossgrove() => SettingsGameEngineBase.GetTMossgrove();
    public static SettingsLevel GetSettingsLevel() => Running.settingsLevel;
    public static SettingsQuests GetSettingsQuests() => Running.settingsQuests;
    public static SettingsPlayerParameters GetSettingsPlayerParameters() => Running.settingsPlayerParameters;

    /// <summary>Lets the finger slide the camera, as far as the player has come.</summary>
    public static void ControllerCameraSlidingEnable(bool ignoreTask)
    {
        if (instance != null && instance.settingsLevel.GetCurrentLevel() != 1)
            ObjectReferences.mainCameraController?.SlidingEnable(ignoreTask);
    }
}
