/*
 * Runs the pet's sleep as a state machine. Activate picks the first state, PlayerCloseSet sets out
 * for the bed, and OnFrame takes one step a frame while the item is active and the pet is close.
 * The usual way is PLAYER_CLOSE, BED_UP, SLEEPING, AWAKE, BED_DOWN, BED_DOWNING and then free
 * roam; the exit button cuts it short. Deactivate may come in any state and clears the bar, the
 * timers, the night and the music.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>The pet sleeps under a dark sky, with music of its own, until it has slept enough or is woken.</summary>
public sealed class BedItemManager : ItemManager
{
    /// <summary>
    /// Step has no case for NONE: it lasts until PlayerCloseSet reports the pet.
    /// </summary>
    public enum BedAction { NONE, PLAYER_CLOSE, BED_UP, SLEEPING, AWAKE, BED_DOWN, BED_DOWNING }

    BedAction bedAction;
    PlayerAnimationBed playerAnimationBed;
    ControllerQuestProgressBar? uiProgressBar;
    KAVRO_Timer? shadowHideTimer;
    KAVRO_Timer? enableMainMusicTimer;
    /// <summary>
    /// Both flags are set together but end apart: the night at AWAKE, the music 1.5 seconds after
    /// BED_DOWN, or both in Deactivate.
    /// </summary>
    bool isNight;
    bool isSleepMusic;

    /// <summary>The next time the pet is asleep as soon as it is there, and stays in bed when it is woken.</summary>
    public bool setInSleepStateOnAcrivate;

    static BedSettings Settings => ObjectReferences.bedSettings!;

    protected override void OnWake() => ObjectReferences.bedItemManager = this;
    protected override void OnStart() => playerAnimationBed = Pet.AnimationController<PlayerAnimationBed>();

    public override ManagerType GetManagerType() => ManagerType.BED;

    public override void Activate(MainManager mainManager)
    {
        OfferClose(true);
        bedAction = setInSleepStateOnAcrivate ? BedAction.SLEEPING : BedAction.NONE;
        // BED_UP, which otherwise calls this, is skipped when the pet starts out asleep.
        if (setInSleepStateOnAcrivate)
            ParameterInfluence();
        base.Activate(mainManager);
    }

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        // Only NONE may move on, so a repeated report doesn't restart a sleep, nor undo the
        // SLEEPING that Activate has set.
        if (value && bedAction == BedAction.NONE)
            bedAction = BedAction.PLAYER_CLOSE;
    }

    public override void Deactivate(MainManager mainManager)
    {
        OfferClose(false);
        Pet.DisableLookAtMainCamera();
        setInSleepStateOnAcrivate = false;
        playerAnimationBed.SetDefaultValues();
        HideProgressBar();
        // whatever ends the sleep, it leaves no night behind
        DeactivateSceneFader();
        Pet.ShowShadow();
        // A timer left over could hide the shadow again on the next visit.
        shadowHideTimer = null;
        PlayMainMusic();
        KeepWish(TQuest.Sleep, PlayerParameterType.Sleep);
        base.Deactivate(mainManager);
    }

    protected override void OnFrame()
    {
        if (!IfActive() || !IfPlayerClose())
            return;
        if (KAVRO_Timer.IfRunOut(ref shadowHideTimer))
            Pet.HideShadow();
        if (enableMainMusicTimer?.IfReady() == true)
            PlayMainMusic();
        Step();
    }

    void Step()
    {
        // A case whose condition fails leaves the state as it is, so the same question is asked
        // again at the next frame.
        switch (bedAction)
        {
            case BedAction.PLAYER_CLOSE:
                OfferClose(false);
                playerAnimationBed.Activate();
                shadowHideTimer = new KAVRO_Timer().Wait(Settings.GetShadowHideDelay());
                ActivateSceneFader();
                bedAction = BedAction.BED_UP;
                break;

            case BedAction.BED_UP when playerAnimationBed.IfBedActivated():
                ParameterInfluence();
                CreateProgressBar();
                OfferClose(true);
                bedAction = BedAction.SLEEPING;
                break;

            // Met when Activate began in SLEEPING, as no bar exists yet; after BED_UP there is
            // one. It has to stand before the next case, which reads the bar.
            case BedAction.SLEEPING when uiProgressBar == null:
                playerAnimationBed.SetPlayerInSleepState();
                Pet.HideShadow();
                ActivateSceneFader();
                CreateProgressBar();
                break;
            case BedAction.SLEEPING when uiProgressBar.IfFinished():
                // Cleared so that AWAKE goes on to BED_DOWN: a pet that has slept enough gets up
                // by itself.
                setInSleepStateOnAcrivate = false;
                ReportDone(TQuest.Sleep);
                OfferClose(false);
                HideProgressBar();
                bedAction = BedAction.AWAKE;
                break;

            case BedAction.SLEEPING:
                ShowNeed();
                break;

            case BedAction.AWAKE:
                playerAnimationBed.WakeUp();
                DeactivateSceneFader();
                ParameterIncreaseOff();
                // With the flag set, AWAKE repeats each frame until the exit button moves it to
                // BED_DOWN.
                if (!setInSleepStateOnAcrivate)
                    bedAction = BedAction.BED_DOWN;
                break;

            case BedAction.BED_DOWN:
                playerAnimationBed.Deactivate();
                enableMainMusicTimer = new KAVRO_Timer().Wait(1.5);
                bedAction = BedAction.BED_DOWNING;
                break;

            case BedAction.BED_DOWNING when playerAnimationBed.IfBedDeactivated():
                Pet.ShowShadow();
                GameEngine.ActivateFreeRoam();
                break;
        }
    }

    // --- the way out

    void OfferClose(bool value)
    {
        if (value)
            GameEngine.PanelClose().Offer(ListenerButtonExitClick);
        else
            GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
    }

    /// <summary>Who sleeps is woken first; who is on his way to bed turns back.</summary>
    public void ListenerButtonExitClick()
    {
        // who stays in bed needs a second press
        if (!setInSleepStateOnAcrivate || bedAction == BedAction.AWAKE)
            OfferClose(false);
        HideProgressBar();
        // Step doesn't run before the pet is close, so a new state would have no effect and free
        // roam is asked for directly. In bed, the first press leads to AWAKE and a press during
        // AWAKE to BED_DOWN.
        if (!IfPlayerClose())
            GameEngine.ActivateFreeRoam();
        else
            bedAction = bedAction == BedAction.AWAKE ? BedAction.BED_DOWN : BedAction.AWAKE;
    }

    // --- how far it has slept

    public void CreateProgressBar()
    {
        uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.Sleep);
        uiProgressBar.Activate();
        uiProgressBar.SetFillSpeed(0.1f);
        ShowNeed();
    }

    void ShowNeed() => uiProgressBar!.SetValue(GameEngine.GetSettingsPlayerParameters().GetValue(PlayerParameterType.Sleep), animated: true);

    /// <summary>
    /// Null also tells Step that a sleeping pet still needs its bar; a second call does nothing.
    /// </summary>
    void HideProgressBar()
    {
        uiProgressBar?.Deactivate();
        uiProgressBar = null;
    }

    // --- night

    public void ActivateSceneFader()
    {
        // A repeated call would stop the sleep music and start it anew.
        if (isNight)
            return;
        isNight = isSleepMusic = true;
        Settings.ShowNight(true);
        var music = GameEngineBase.ManagerGlobal<ManagerMusic>();
        music.StopBackgroundMusic(0, 0);
        music.PlayAudioClip(MusicType.background_sweet, new() { loop = true, fadeIn = 1.5f, isBackground = true });
    }

    /// <summary>
    /// Leaves the music playing, which PlayMainMusic ends later. AWAKE may call this at many
    /// frames, and Deactivate once more.
    /// </summary>
    public void DeactivateSceneFader()
    {
        if (!isNight)
            return;
        isNight = false;
        Settings.ShowNight(false);
    }

    void PlayMainMusic()
    {
        enableMainMusicTimer = null;
        // Without sleep music there is nothing to undo, so leaving before the night began doesn't
        // touch the main music.
        if (!isSleepMusic)
            return;
        isSleepMusic = false;
        var music = GameEngineBase.ManagerGlobal<ManagerMusic>();
        music.StopAudio(MusicType.background_sweet);
        // The clip was started as background music, so it is taken out of there before the
        // background resumes.
        music.GetSelector().GetSettings<SettingsManagerMusic>().RemoveBackgroundMusic(MusicType.background_sweet);
        music.ResumeBackgroundMusic(0);
    }
}
