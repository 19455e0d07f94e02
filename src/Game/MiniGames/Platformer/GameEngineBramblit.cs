/*
 * Runs a round from countdown to win or fail, passing control between the level module, the hero,
 * the panels and the hub. Initialization collects managers and panels, opens the hub, places the
 * camera, builds the level and starts the countdown, whose end calls StartGame on the module.
 * After that events drive it: damage takes lives until FailAction, and completion starts a timer
 * that FixedUpdateInherit turns into WinAction. PauseGame and ResumeGame stop and release module
 * and hero together, guided by isGamePaused, areBoardsShown and isCountingIn. The camera must be
 * placed before the hero is made, since the hero's place is derived from it.
 */
using KAVRO.Cheats;
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// The platformer: twelve small games with one hero. Each level's module keeps its own rules; the engine counts down,
/// turns hits into lost lives and signs into points, and is the only one that talks to the hub.
/// </summary>
public sealed class GameEngineBramblit : GameEngineWithHub
{
    const TGame tGame = TGame.Bramblit;
    const int StartCountdown = 5;
    const int BoughtCountdown = 3;
    /// <summary>
    /// Seconds between completion and WinAction, in which the confetti and the cheering can be
    /// seen.
    /// </summary>
    const float WinDelay = 2.5f;
    const float PointSpeed = 35;
    const float HudFadeSpeed = 6;

    /// <summary>From the camera: beyond the edge of the view, from where it flies across.</summary>
    static readonly Vector3 confettiPlace = new(15, 0, 10);
    static readonly Vector3 uprightConfettiPlace = new(10, 0, 10);
    static readonly Vector3 outOfSight = new(-9999, -9999, 0);

    /// <summary>
    /// Null only before the first level is built and for a moment during a replay; the methods that
    /// may run then test for it.
    /// </summary>
    ModuleGameLevelBase? currentModuleGameLevelBase;
    ModuleFlareRain moduleFlareRain;
    ManagerPlayer managerPlayer;
    ManagerEffects managerEffects;
    PanelStartGameTimer panelStartGameTimer;
    PanelButtonsTopRight panelButtonsTopRight;
    PanelButtonsTopLeft panelButtonsTopLeft;
    ControllerPlayer? player;
    ControllerCameraMain controllerCameraMain;
    SocCommon socCommon;
    /// <summary>
    /// Set from completion until the win is announced; a fresh start clears it.
    /// </summary>
    KAVRO_Timer? pauseGameAfterWinTimer;
    int level;

    /// <summary>By a pause, a fail or the win. A prompt of the training holds the level too, but can be paused.</summary>
    bool isGamePaused;
    bool areBoardsShown;

    /// <summary>Lives were bought, and the level waits for the end of the countdown.</summary>
    bool isCountingIn;

    /// <summary>
    /// With no module the comparison is null != false, so the answer is horizontal.
    /// </summary>
    bool IsHorizontal => currentModuleGameLevelBase?.IfScreenOrientationHorizontal() != false;
    PanelPlayerControl Controls => Panel<PanelPlayerControl>();
    /// <summary>
    /// Depends on the current module, so the same property can give another panel once the module
    /// is gone or replaced.
    /// </summary>
    PanelPauseButton PauseButton => IsHorizontal ? panelButtonsTopLeft : panelButtonsTopRight;

    // --- the start

    protected override void InitializeInherit()
    {
        var settingsGames = GetSelector().GetSettings<SettingsGames>();
        level = settingsGames.GetLastPlayedLevel(tGame);
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        managerPlayer = GetSelector().GetManager<ManagerPlayer>(isGlobal: true);
        managerPlayer.OnDamageAction += ListenerPlayerDamageAction;
        // Made far out of view and gone after a tenth of a second, so the effect has been created
        // once before the win needs it.
        managerEffects.CreateEffect(TEffect.GameWin, outOfSight)?.Destroy(0.1f);

        panelButtonsTopRight = Panel<PanelButtonsTopRight>();
        panelButtonsTopLeft = Panel<PanelButtonsTopLeft>();
        panelStartGameTimer = Panel<PanelStartGameTimer>();
        panelButtonsTopRight.OnPauseClickAction += () => PauseGame(isFail: false, isWin: false);
        panelButtonsTopLeft.OnPauseClickAction += () => PauseGame(isFail: false, isWin: false);
        panelStartGameTimer.OnTimerCompletedAction += ListenerTimerCompletedAction;

        GetSelector().GetModule<ModuleCheats>();
        // The level serves as an index into the holder list, whose limit gives the number of lives
        // to begin with.
        CreateHub(settingsGames.GetLevelHolderList(tGame)[level].limit);
        moduleFlareRain = GetSelector().GetModule<ModuleFlareRain>();
        moduleFlareRain.EnableRain();
        socCommon = GetSelector().SceneObjects<SocCommon>();
        controllerCameraMain = socCommon.GetControllerCameraMain();
        // Must come before InitializeCurrentLevel, because CreatePlayer reads the camera's place.
        PlaceCameraAtStart();

        GetManagerGlobal<ManagerMusic>()?.PreLoadAudio(Level.Of(level).Sounds.Concat(Level.CommonSounds));
        ManagerMusic.Play(MusicType.background_Bramblit, new() { loop = true, isBackground = true });
        InitializeCurrentLevel();
        LaunchStartGameModuleTimer();
    }

    protected override void DestroyInherit()
    {
        panelStartGameTimer?.OnTimerCompletedAction -= ListenerTimerCompletedAction;
        pauseGameAfterWinTimer = null;
    }

    void CreateHub(int lives)
    {
        OpenHub(tGame, level);
        moduleGameCommon.LifesAdd(lives);
        moduleGameCommon.SetRestoreLimitAmount(Numbers.LivesForAd, Numbers.LivesForGems);
        moduleGameCommon.SetSceneView(ModuleGameCommon.SceneView.Horizontal);
    }

    void PlaceCameraAtStart() =>
        controllerCameraMain.Node.LocalPosition = new(GetSelector().GetSettings<SettingsBacks>().NextPosition, Depth.Camera);

    /// <summary>
    /// Takes the hero that exists or makes one, builds the module for the level and wires both up.
    /// The hero's limits, environment, gravity and pace are set back before Activate, so that
    /// whatever the module sets there has the last word.
    /// </summary>
    public void InitializeCurrentLevel()
    {
        var hero = player ??= CreatePlayer();
        var module = currentModuleGameLevelBase = Level.Of(level).CreateModule(GetSelector());
        // Back to automatic first, so that a direction forced by an earlier level doesn't stay;
        // only the one module below then overrides it.
        moduleFlareRain.ResetRainDirrectionToAuto();
        if (module is SkyFall.ModuleSkyFall1)
            moduleFlareRain.SetRainDirrection(ModuleFlareRain.RainDirrection.UP);
        // Needs the module assigned above, for the layout follows its orientation.
        ArrangeHub();

        hero.SetPositionXLimitation(false, 0, 0);
        hero.SetPositionYLimitation(false, 0, 0);
        hero.SetEnvironment(ModifierForce2D.Environment.NORMAL);
        hero.SetGravity(ModifierForce2D.ForceSide.DOWN);
        hero.EnableRunDefault();

        // Handlers are attached before Activate, so that a signal raised while the level is being
        // activated is heard too.
        module.OnActionAddPoints += (points, position) => moduleGameCommon.AddPoints(points, position, PointSpeed, 0);
        module.OnGameLevelCompletedAction += ListenerGameLevelCompletedAction;
        module.OnTrainsStartAction += ListenerGameLevelTrainsStartAction;
        module.OnTrainsFinishAction += ListenerGameLevelTrainsFinishAction;
        module.ShowBacks(onlyFirst: false);
        module.Activate(0);
    }

    /// <summary>
    /// The hero starts at the camera's x, with y shifted by defaultPlayerY. A camera at (40, 2) and
    /// a shift of -1 would put it at (40, 1, 0).
    /// </summary>
    ControllerPlayer CreatePlayer()
    {
        var hero = managerPlayer.GetControllerPlayer(Vector3.Zero);
        var view = controllerCameraMain.Node.LocalPosition;
        hero.Node.LocalPosition = new(view.X, view.Y + GetSelector().GetSettings<SettingsPlayer>().defaultPlayerY, 0);
        return hero;
    }

    /// <summary>
    /// The horizontal layout is complete after two view states; the upright one also rearranges the
    /// result and level panels. Hearts and the limit by lives are common to both.
    /// </summary>
    void ArrangeHub()
    {
        var result = Panel<PanelGamesResultHorizontal>();
        var board = Panel<PanelInfoGames>();
        var main = Panel<PanelGamesMainHorizontal>();
        result.SetStepsType(PanelGamesResultBase.StepsType.Hearts);
        if (IsHorizontal)
        {
            board.SetViewState(PanelInfoGames.ViewState.GameSceneHorizontal);
            main.SetViewState(PanelGamesMainBase.ViewState.BramblitHorizontal, PanelGamesMainBase.LimitType.Lifes);
            return;
        }
        result.SetViewState(PanelGamesResultBase.ViewState.VerticalBramblit);
        board.SetViewState(PanelInfoGames.ViewState.GameSceneVerticalBramblit);
        Panel<PanelLevel>().SetViewState(PanelLevel.ViewState.GameSceneVerticalBramblit);
        main.SetViewState(PanelGamesMainBase.ViewState.BramblitVertical, PanelGamesMainBase.LimitType.Lifes);
    }

    public void LaunchStartGameModuleTimer()
    {
        CountDown(StartCountdown);
        // A win timer left from the former round would otherwise announce a win in the new one.
        pauseGameAfterWinTimer = null;
        PauseButton.Enable();
    }

    /// <summary>
    /// Serves the start and the return after bought lives; isCountingIn tells
    /// ListenerTimerCompletedAction which of the two has ended.
    /// </summary>
    void CountDown(int seconds)
    {
        panelStartGameTimer.Enable();
        panelStartGameTimer.SetTimer(seconds);
        if (!IsHorizontal)
            panelStartGameTimer.EnableVerticalState();
    }

    void ListenerTimerCompletedAction()
    {
        panelStartGameTimer.Disable();
        if (!isCountingIn)
        {
            currentModuleGameLevelBase?.StartGame();
            return;
        }
        // Cleared before ResumeGame, which leaves the level standing as long as the flag is set.
        isCountingIn = false;
        Controls.EndCountIn();
        ResumeGame();
    }

    /// <summary>Builds the level anew without leaving the scene, further along the strip.</summary>
    public void ActionLevelReplay()
    {
        if (currentModuleGameLevelBase != null)
        {
            // Done while the module still exists: without it PauseButton would pick the horizontal
            // panel even for an upright level.
            PauseButton.Disable();
            currentModuleGameLevelBase.Destroy();
            currentModuleGameLevelBase = null;
        }
        isGamePaused = false;
        isCountingIn = false;
        areBoardsShown = false;
        panelStartGameTimer.Disable();
        player?.Destroy();
        // The null makes InitializeCurrentLevel create a new hero, at the place the camera gets
        // below.
        player = null;
        // Let go before the camera is placed, so that it isn't drawn after the old hero.
        controllerCameraMain.RemoveFollowTarget();
        PlaceCameraAtStart();
        InitializeCurrentLevel();
        LaunchStartGameModuleTimer();
    }

    // --- the end

    void ListenerPlayerDamageAction()
    {
        moduleGameCommon.LifesRemove(1);
        // Lives go down one at a time, so the test for exactly zero meets the last of them once.
        if (moduleGameCommon.LifesCount() == 0)
            FailAction();
    }

    void ListenerGameLevelCompletedAction()
    {
        panelButtonsTopRight.Disable();
        panelButtonsTopLeft.Disable();
        Controls.Disable();
        socCommon.GetControllerFinishFlag().PlayFinishAnimation();
        ThrowConfetti();
        if (currentModuleGameLevelBase is { } module)
        {
            // A second completion signal would start the wait over. The points handler stays, so
            // points gained during the wait still count when PauseGame works out the coins.
            module.OnGameLevelCompletedAction -= ListenerGameLevelCompletedAction;
            module.OnTrainsStartAction -= ListenerGameLevelTrainsStartAction;
            module.OnTrainsFinishAction -= ListenerGameLevelTrainsFinishAction;
        }
        pauseGameAfterWinTimer = new KAVRO_Timer().Wait(WinDelay);
        ManagerMusic.Play(MusicType.event_win);
        // The view is changed before the cheer, because showing a view clears the Won parameter
        // that Cheer sets.
        if (IsHorizontal)
            player?.EnableSideState();
        player?.Cheer();
    }

    void ThrowConfetti()
    {
        var place = controllerCameraMain.Node.Position + (IsHorizontal ? confettiPlace : uprightConfettiPlace);
        if (managerEffects.CreateEffect(TEffect.GameWin, place) is not { } effect)
            return;
        effect.Node.LocalScale = new(4);
        effect.Node.LocalEuler = new(0, -90, 0);
        effect.SetLayer(nameof(SortingLayer.BramblitFront));
    }

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref pauseGameAfterWinTimer))
            WinAction();
    }

    // --- standing still

    public override void PauseGame(bool isFail, bool isWin)
    {
        // A second call while paused does nothing, so a fail or win is neither sounded nor paid
        // twice. Callers needn't check first.
        if (currentModuleGameLevelBase is not { } module || isGamePaused)
            return;
        isGamePaused = true;
        areBoardsShown = true;
        PauseLevel();
        // The countdown stops along with the level; otherwise it could run out and start the game
        // behind the boards.
        panelStartGameTimer.Pause();
        Controls.Pause();
        if (isFail)
        {
            ManagerMusic.Play(MusicType.event_lose);
            moduleGameCommon.FailState();
        }
        else if (isWin)
            PayWin(Numbers.Coins(module.GetAddCoinsMultiplier(), moduleGameCommon.GetPointsCount()));
        else
            moduleGameCommon.PauseState();
    }

    /// <summary>Path, buttons and countdown would peep out between the boards.</summary>
    protected override void UpdateInherit()
    {
        // The opacity moves towards its goal each frame, so a resume in the middle of fading goes
        // on from the value reached.
        var hud = socCommon.GetHud();
        hud.Opacity = ModifierBase.CalculateValue(hud.Opacity, areBoardsShown ? 0 : 1, HudFadeSpeed);
    }

    public override void ResumeGame()
    {
        if (currentModuleGameLevelBase is not { } module)
            return;
        isGamePaused = false;
        areBoardsShown = false;
        // The boards go away in any case, but module and hero stay still while a training prompt
        // is open or bought lives are being counted in. TrainsFinish or the end of the countdown
        // then releases them.
        if (!module.IfTrainsEnabled() && !isCountingIn)
            ResumeLevel();
        panelStartGameTimer.Resume();
        Controls.Resume();
        moduleGameCommon.ResumeState();
    }

    protected override void ListenerLimitBought(int addLimit)
    {
        moduleGameCommon.LifesAdd(addLimit);
        // Set before ResumeGame, which thus closes the boards and runs the three seconds without
        // moving the level. When they end, ListenerTimerCompletedAction clears the flag and calls
        // ResumeGame again, and now the level goes on.
        isCountingIn = true;
        Controls.BeginCountIn();
        CountDown(BoughtCountdown);
        ResumeGame();
    }

    /// <summary>
    /// Holds only module and hero and leaves isGamePaused alone, so the pause button still works
    /// during a prompt.
    /// </summary>
    void ListenerGameLevelTrainsStartAction() => PauseLevel();
    void ListenerGameLevelTrainsFinishAction() => ResumeLevel();

    void PauseLevel()
    {
        currentModuleGameLevelBase?.Pause();
        player?.Pause();
    }

    void ResumeLevel()
    {
        currentModuleGameLevelBase?.Resume();
        player?.Resume();
    }
}
