/*
 * Brings the home to life once a pet has been chosen. StartWithPet starts music, greeting and
 * fireflies and then takes one of three ways: after the launcher a coroutine loads the first looks
 * behind a title, a guest goes to StartAsGuest, and otherwise the first looks are requested
 * together. The ways that load firstLooks both end in OpenRooms, which activates free roam and
 * then the gradual loading. CoverWithTitle and Uncover belong together: the first blocks all
 * clicks on the canvas, and only the second lets them through again.
 */
using KAVRO.Pet;
using System.Collections;
using KAVRO.Customization;
using KAVRO.Home.Ui;
using KAVRO.Whiskel.Modules.Firefly;

namespace KAVRO.Home;

// the looks that are seen first
partial class GameEngine
{
    const float GreetingDelay = 0.5f;
    const float TitleSize = 2048;
    const float CoverSpeed = 10;
    const float UncoverSpeed = 0.6f;

    /// <summary>Of the loading bar.</summary>
    const float ShareOfALook = 0.17f;

    /// <summary>Seconds that the title waits at most for what is being made.</summary>
    const float LongestLoad = 15;

    /// <summary>
    /// After so many frames the bar is seen. Without a graphics card the scene's first picture, which comes then, takes
    /// nearly a second.
    /// </summary>
    const int FramesOfTitleAlone = 30;

    /// <summary>
    /// Both corners share the y of -0.8, so the starting places differ only in x and z, and the
    /// direction has nothing but an upward part.
    /// </summary>
    static readonly ModuleFirefly.Parameters yardFireflies = new(
        createDelay: 1.5f,
        createAmount: 1,
        createPositionMin: new(20.6f, -0.8f, -5),
        createPositionMax: new(57.7f, -0.8f, 9.2f),
        createPositions: null,
        direction: new(0, 1.5f, 0),
        destroyTimer: 20);

    /// <summary>
    /// ShareOfALook is fitted to these six entries. With five the bar would stop at 0.85, and with
    /// seven it would be full one look too early.
    /// </summary>
    static readonly (TCustomization, TCustomizationElement)[] firstLooks =
    [
        (TCustomization.Player, TCustomizationElement.Skin), (TCustomization.Player, TCustomizationElement.Eyes),
        (TCustomization.Player, TCustomizationElement.Suit), (TCustomization.Player, TCustomizationElement.Head),
        (TCustomization.Yard, TCustomizationElement.Fence), (TCustomization.Yard, TCustomizationElement.Bench),
    ];

    void StartWithPet()
    {
        PlayMusic(isFromStart: false);
        DogGreeting.Bark(GreetingDelay);
        ActivateFireflyesYard();
        if (GetSelector().GetSettings<SettingsSceneLoader>().GetPrevScene() == SettingsSceneLoader.Scenes.Launcher)
        {
            // The coroutine calls OpenRooms itself at its end, so this way must return here or the
            // rooms would open under the title and then a second time.
            GetGameEngineToken().StartRoutine(StartAsyncSceneLoad());
            return;
        }
        if (PermissionsSystem.GetInstance().IfGuest())
        {
            StartAsGuest();
            return;
        }
        foreach (var (target, element) in firstLooks)
            GetSelector().GetManager<ManagerCustomization>(true).LoadCurrentCustomizationForItem(target, element);
        OpenRooms();
    }

    void ActivateFireflyesYard() => GetSelector().GetModule<ModuleFirefly>().SetPropertioes(yardFireflies);

    /// <summary>After the launcher: one look after another behind a bar, so that nothing pops up in the yard later.</summary>
    IEnumerator StartAsyncSceneLoad()
    {
        CoverWithTitle();
        // With no layers the camera draws nothing of the scene during the frames of the title
        // alone; the slow first picture comes only after they have passed.
        DrawBehindTitle(false);
        for (var i = 0; i < FramesOfTitleAlone; i++)
            yield return null;
        DrawBehindTitle(true);
        var panel = Panel<PanelSceneLoadProcess>();
        // One deadline for all looks together, counted from after the title's frames. Once it has
        // passed, the looks that remain are still requested, but the loop no longer waits for
        // them.
        var end = Clock.Now + LongestLoad;
        for (var i = 0; i < firstLooks.Length; i++)
        {
            // Declared inside the loop, so each callback sets a flag of its own. A look that
            // reports after the deadline can't pass for a later one.
            var isDone = false;
            var (target, element) = firstLooks[i];
            GetSelector().GetManager<ManagerCustomization>(true)
                .LoadCurrentCustomizationForItemAsync(target, element, () => isDone = true);
            // The callback alone isn't enough: work that the look has caused may still be
            // outstanding in Maker.
            while ((!isDone || Maker.Outstanding > 0) && Clock.Now < end)
                yield return null;
            // The bar goes 0.17, 0.34 and so on to 0.85; the sixth look gives 1.02, which is cut
            // to 1.
            panel.SetProgressbarValue(Math.Min(1, (i + 1) * ShareOfALook));
        }
        Uncover(UncoverSpeed);
        OpenRooms();
    }

    /// <summary>The title that the launcher has shown, with a bar that moves.</summary>
    void CoverWithTitle()
    {
        var fader = Panel<PanelSceneFader>();
        canvas.MovePanelToTop(fader);
        fader.ShowPicture(Splashes.Main, TitleSize);
        fader.ActivateSceneFade(1, CoverSpeed);
        Panel<PanelSceneLoadProcess>().Enable();
        // Moved after the fader, so that the bar lies above the title and not behind it.
        canvas.MovePanelToTop(Panel<PanelSceneLoadProcess>());
        canvas.DisableAllClicks();
    }

    /// <summary>
    /// Showing sets all 32 layer bits and doesn't bring back an earlier mask. A main camera has to
    /// exist.
    /// </summary>
    static void DrawBehindTitle(bool isDrawn) => Camera.Main!.Layers = isDrawn ? uint.MaxValue : 0;

    /// <summary>
    /// Clicks come back at once, while the title may still be fading.
    /// </summary>
    void Uncover(float speed)
    {
        Panel<PanelSceneLoadProcess>().Disable();
        Panel<PanelSceneFader>().DeactivateSceneFade(speed);
        canvas.EnableAllClicks();
        LateClicks.AwaitShortRest();
    }

    void OpenRooms()
    {
        ActivateFreeRoam();
        StartGradualLoading();
    }

    void StartGradualLoading()
    {
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        // The handler is handed over for the time before the module initializes, so that a look
        // reported during initialization already gets its sticker.
        var loading = GetSelector().GetModule<ModuleCustomizationGradualLoading>(beforeInitializeDispatcher: module =>
            module.OnActivateCustomizationForItemWithStickerAction +=
                itemType => GetSelector().GetModule<ModuleCustomizationSticker>().ActivateSticker(itemType, isGuest));
        if (isGuest)
            loading.ActivateGuestMode();
    }
}
