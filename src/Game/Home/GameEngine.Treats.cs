/*
 * Starts and closes the tasks that run as modules over the rooms. A start gives the manager mock
 * the task's type, which takes control from the rooms, and then asks the selector for the module.
 * A close destroys the module and goes back to free roam.
 */
using KAVRO.Quests;

namespace KAVRO.Home;

// the tasks that are played over the rooms: wheel, coins, and the dog's question
partial class GameEngine
{
    public static void ModuleQuestWheelOfFortuneStart() =>
        StartTreat<ModuleQuestWheelOfFortune>(ManagerType.ModuleQuestWheelOfFortune);

    public static void ModuleQuestWheelOfFortuneClose() => CloseTreat<ModuleQuestWheelOfFortune>();

    public static void ModuleQuestCoinsFallStart() => StartTreat<ModuleQuestCoinsFall>(ManagerType.ModuleQuestCoinsFall);
    public static void ModuleQuestCoinsFallClose() => CloseTreat<ModuleQuestCoinsFall>();

    /// <summary>The task is done by looking at the question, whatever the answer.</summary>
    public static void ModuleQuestRateUsStart()
    {
        StartTreat<ModuleQuestRateUs>(ManagerType.ModuleQuestRateUs);
        Log.Guard(() => Running.managerQuests.CheckQuestComplete(new(TQuest.RateUs)));
    }

    public static void ModuleQuestRateUsClose() => CloseTreat<ModuleQuestRateUs>();

    /// <summary>
    /// HomeScene.AtLeisure takes this as one of its lots, so what a new task needs should be listed
    /// here.
    /// </summary>
    internal static Preload TreatPictures() => new()
    {
        PanelQuestWheelOfFortune.Build(),
        ControllerWheelOfFortuneGold.Build(),
        ControllerCoin.Build(),
        PanelRateUs.Build(),
        PanelThankYou.Build(),
        FlipBooks.Get("light_1")!,
        FlipBooks.Get("cloud_explosion")!,
        SoundShelf.Get("wheel_tick")!,
        SoundShelf.Get("coin")!,
        SoundShelf.Get("magic_sound_3")!,
    };

    static void StartTreat<T>(ManagerType managerType) where T : ModuleBase, new()
    {
        Running.ActivateManagerMock(managerType);
        // The result isn't needed: asking the selector is what brings the module up, and
        // CloseTreat finds it there again.
        Running.GetSelector().GetModule<T>();
    }

    static void CloseTreat<T>() where T : ModuleBase
    {
        // Closing a task that isn't open does nothing. Without this check a late or second close
        // would activate free roam over whatever has been opened since.
        if (!Running.GetSelector().IfModuleCreated<T>(out var module))
            return;
        module?.Destroy();
        ActivateFreeRoam();
    }
}
