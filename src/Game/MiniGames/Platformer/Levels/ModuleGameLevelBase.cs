/*
 * Carries a level from its set-up to its finish and leaves the moves to the derived classes.
 * InitializeInherit gathers the managers and panels, Activate fetches the hero and connects the
 * buttons, and StartGame lets UpdateInherit run the play. Each frame then goes either to Finish or
 * to UpdateStarted. The strip must be laid in full before StartGame, which reads its end for the
 * path. Managers and timers that should stop with a pause are taken through GetLevelManager and
 * NewLevelTimer.
 */
using KAVRO.Services;
using Direction = KAVRO.MiniGames.Platformer.PanelGamePathStateBase.Direction;

namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// What all levels share: the buttons, the signs as points, the strip of backgrounds, the path and the finish. A level is laid
/// out by <see cref="ShowBacks"/>, set up by <see cref="Activate"/>, and set going by <see cref="StartGame"/>.
/// </summary>
public abstract partial class ModuleGameLevelBase : ModuleBase
{
    /// <summary>Things are made so far ahead of the hero, out of sight.</summary>
    protected const float Ahead = 20;

    const int EffectOrder = 100;

    /// <summary>Brings a flip-book to the two units that the levels' scales are meant for.</summary>
    const float EffectSize = 1.56f;

    protected PanelPlayerControl panelPlayerControl;
    protected RepositoryGameLevelBase repositoryGameLevelBase;
    protected SettingsGameLevelBase settingsGameLevelBase;
    protected SettingsBacks settingsBacks;
    /// <summary>
    /// Set only when Activate runs without a delay; until then HeroPlace can't be read.
    /// </summary>
    protected ControllerPlayer player;
    protected ControllerCameraMain camera;
    protected ControllerFinishFlag finishFlag;

    /// <summary>
    /// Filled by GetLevelManager. A manager taken straight from the selector isn't stopped by it,
    /// which is why managerSigns is paused by name.
    /// </summary>
    readonly List<ManagerBase> pausedManagers = [];
    readonly List<KAVRO_Timer> pausedTimers = [];
    PanelGamePathStateBase panelGamePathStateBase;
    ManagerBacks managerBacks;
    ManagerGround managerGround;
    ManagerEffectsSpritesAnimation managerEffectsSpritesAnimation;
    ManagerSigns managerSigns;
    ManagerPlayer managerPlayer;
    CanvasBase canvas;
    /// <summary>
    /// Runs only between a delayed Activate and the real one.
    /// </summary>
    KAVRO_Timer? activateDelayTimer;
    /// <summary>
    /// The newest danger only; an older one no longer moves signs that are put later.
    /// </summary>
    KeepOut? lastKeepOut;
    bool isGameStarted;
    bool isTrainsEnabled;
    bool isLevelCompleted;

    public event Action? OnTrainsStartAction;
    public event Action? OnTrainsFinishAction;
    public event Action? OnGameLevelCompletedAction;

    /// <summary>So many points, and the place on the canvas from where they fly.</summary>
    public event Action<int, Vector2>? OnActionAddPoints;

    protected Vector3 HeroPlace => player.Node.LocalPosition;

    public abstract bool IfScreenOrientationHorizontal();
    public virtual float GetAddCoinsMultiplier() => 1;

    // --- life

    /// <summary>A level takes its repository and settings with <see cref="Use{TRepository, TSettings}"/> first.</summary>
    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        var scene = selector.SceneObjects<SocCommon>();
        camera = scene.GetControllerCameraMain();
        finishFlag = scene.GetControllerFinishFlag();
        settingsBacks = selector.GetSettings<SettingsBacks>();
        managerEffectsSpritesAnimation = selector.GetManager<ManagerEffectsSpritesAnimation>();
        managerSigns = selector.GetManager<ManagerSigns>();
        managerBacks = selector.GetManager<ManagerBacks>();
        managerGround = selector.GetManager<ManagerGround>();
        managerPlayer = selector.GetManager<ManagerPlayer>(isGlobal: true);
        canvas = selector.InterfaceCanvas;
        panelPlayerControl = selector.Panel<PanelPlayerControl>();
        // The panel is chosen once, by orientation; StartGame must then give it the matching axis.
        panelGamePathStateBase = IfScreenOrientationHorizontal()
            ? selector.Panel<PanelGamePathStateHorizontal>()
            : selector.Panel<PanelGamePathStateVertical>();
    }

    /// <summary>
    /// GroundY and the laying of backgrounds read these two fields, so a level calls this before
    /// anything that uses them.
    /// </summary>
    protected void Use<TRepository, TSettings>()
        where TRepository : RepositoryGameLevelBase
        where TSettings : SettingsGameLevelBase, new()
    {
        repositoryGameLevelBase = GetSelector().Repository<TRepository>();
        settingsGameLevelBase = GetSelector().GetSettings<TSettings>();
    }

    public void Activate(float delay)
    {
        // With a delay nothing is connected yet: FixedUpdateInherit calls again with 0 when the
        // time is up. A second call with 0 would add each listener twice, and one press would then
        // count double.
        if (delay != 0)
        {
            activateDelayTimer = new KAVRO_Timer().Wait(delay);
            return;
        }
        player = managerPlayer.GetControllerPlayer(Vector3.Zero);
        panelPlayerControl.OnButtonBottomLeftDownAction += ListenerControllerLeftDownAction;
        panelPlayerControl.OnButtonBottomLeftUpAction += ListenerControllerLeftUpAction;
        panelPlayerControl.OnButtonBottomRightDownAction += ListenerControllerRightDownAction;
        panelPlayerControl.OnButtonBottomRightUpAction += ListenerControllerRightUpAction;
        panelPlayerControl.OnButtonTopRightDownAction += ListenerControllerTopRightDownAction;
        panelPlayerControl.OnButtonTopRightUpAction += ListenerControllerTopRightUpAction;
        managerPlayer.OnSignCollideAction += ListenerPlayerSignCollideAction;
        managerPlayer.OnCollideAction += ListenerPlayerCollideAction;
        panelPlayerControl.Enable();
        panelGamePathStateBase.Enable();
        // Last, so that a level finds the hero, the listeners and the panels ready.
        ActivateInherit();
    }

    /// <summary>As most levels of its orientation are seen and steered; the others change what differs.</summary>
    protected virtual void ActivateInherit()
    {
        var isHorizontal = IfScreenOrientationHorizontal();
        camera.Rotate(isHorizontal ? 0 : 270);
        if (isHorizontal)
            panelPlayerControl.SetButtonsRotation(90, -90, 0);
        else
            panelPlayerControl.SetButtonsRotation(0, 90, -90);
        // A level lying on its side uses the two bottom buttons, an upright one the two on the
        // right.
        panelPlayerControl.ShowButtons(left: isHorizontal, right: true, rightTop: !isHorizontal);
        player.EnableSideState();
    }

    public virtual void StartGame()
    {
        isGameStarted = true;
        // Finds out whether the level has a star, which Teach asks in each frame from now on.
        StartLessons();
        panelPlayerControl.EnableButtons();
        // The path runs from the first background to the end that ShowBacks worked out, along the
        // axis in which the level leads.
        if (IfScreenOrientationHorizontal())
            panelGamePathStateBase.SetTarget(player.Node, firstBackPositionX, playerFinalPositionX, Direction.X);
        else
            panelGamePathStateBase.SetTarget(player.Node, firstBackPositionY, playerFinalPositionY, Direction.Y);
    }

    protected override void DestroyInherit()
    {
        // Takes the lesson's listener off its button before the panel is disabled.
        EndLesson();
        // Each line undoes one of Activate. Taking off a listener that was never added does
        // nothing, so a level may also go before it was activated.
        panelPlayerControl.OnButtonBottomLeftDownAction -= ListenerControllerLeftDownAction;
        panelPlayerControl.OnButtonBottomLeftUpAction -= ListenerControllerLeftUpAction;
        panelPlayerControl.OnButtonBottomRightDownAction -= ListenerControllerRightDownAction;
        panelPlayerControl.OnButtonBottomRightUpAction -= ListenerControllerRightUpAction;
        panelPlayerControl.OnButtonTopRightDownAction -= ListenerControllerTopRightDownAction;
        panelPlayerControl.OnButtonTopRightUpAction -= ListenerControllerTopRightUpAction;
        managerPlayer.OnSignCollideAction -= ListenerPlayerSignCollideAction;
        managerPlayer.OnCollideAction -= ListenerPlayerCollideAction;
        panelPlayerControl.Disable();
        panelGamePathStateBase.Disable();
    }

    // --- what stands still with the level

    protected T GetLevelManager<T>(Action<T>? beforeInitializeDispatcher = null) where T : ManagerBase, new()
    {
        // T is inferred from the dispatcher's type, even when that is null. The list holds
        // ManagerBase, hence the cast on the way out.
        pausedManagers.Add(GetSelector().GetManager(beforeInitializeDispatcher: beforeInitializeDispatcher));
        return (T)pausedManagers[^1];
    }

    protected KAVRO_Timer NewLevelTimer()
    {
        pausedTimers.Add(new());
        return pausedTimers[^1];
    }

    protected override void PauseInherit()
    {
        managerSigns.Pause();
        pausedManagers.ForEach(manager => manager.Pause());
        pausedTimers.ForEach(timer => timer.Pause());
    }

    protected override void ResumeInherit()
    {
        managerSigns.Resume();
        pausedManagers.ForEach(manager => manager.Resume());
        pausedTimers.ForEach(timer => timer.Resume());
    }

    // --- steps

    protected override void UpdateInherit()
    {
        // Before StartGame the hero may not exist, and the strip may not be complete.
        if (!isGameStarted)
            return;
        Teach();
        // Finish must lead to LevelCompletedAction, or it would run again in the next frame. Once
        // the level is completed, UpdateStarted goes on being called, so it has to cope with a
        // hero that has arrived.
        if (!isLevelCompleted && IfAtFinish())
            Finish();
        else
            UpdateStarted();
    }

    protected override void FixedUpdateInherit()
    {
        // An override must call this base step, or a delayed Activate never happens.
        if (KAVRO_Timer.IfRunOut(ref activateDelayTimer))
            Activate(0);
    }

    /// <summary>Each frame of the play, but for that of the finish.</summary>
    protected abstract void UpdateStarted();

    protected abstract bool IfAtFinish();

    /// <summary>Brings the hero to rest, and calls <see cref="LevelCompletedAction"/>.</summary>
    protected abstract void Finish();

    // --- what it tells

    public void LevelCompletedAction()
    {
        // The event goes out once, however often a level calls this.
        if (isLevelCompleted)
            return;
        isLevelCompleted = true;
        OnGameLevelCompletedAction?.Invoke();
    }

    public void TrainsStar()
    {
        // The flag changes before the event, so a listener that asks IfTrainsEnabled gets the new
        // answer; TrainsFinish keeps the same order.
        isTrainsEnabled = true;
        OnTrainsStartAction?.Invoke();
    }

    public void TrainsFinish()
    {
        isTrainsEnabled = false;
        OnTrainsFinishAction?.Invoke();
    }

    public bool IfLevelCompleted() => isLevelCompleted;
    public bool IfTrainsEnabled() => isTrainsEnabled;
    public bool IfGameStarted() => isGameStarted;

    // --- what it hears

    protected virtual void ListenerPlayerCollideAction(ControllerBase controller) { }
    protected virtual void ListenerControllerLeftDownAction() { }
    protected virtual void ListenerControllerRightDownAction() { }
    protected virtual void ListenerControllerTopRightDownAction() { }
    protected virtual void ListenerControllerLeftUpAction() { }
    protected virtual void ListenerControllerRightUpAction() { }
    protected virtual void ListenerControllerTopRightUpAction() { }

    protected virtual void ListenerPlayerSignCollideAction(ControllerSign sign)
    {
        // A sign that is already taken may be touched again while it vanishes; it must not give a
        // second point.
        if (sign.IfDestroyState())
            return;
        ManagerMusic.Play(MusicType.coin);
        // The sign lies in the world and the points fly on the canvas, so its place is converted
        // through the camera.
        var place = KAVRO_HelperUi.WorldPositionToCanvasPosition(canvas.Rect, sign.Node.Position, camera.GetCamera());
        OnActionAddPoints?.Invoke(1, place);
        sign.EnableDestroyState();
    }

    // --- for the levels

    /// <param name="life">Seconds; without any it stays until it is taken.</param>
    protected ControllerSign PutSign(float x, float y, float? life)
    {
        var sign = managerSigns.GetControllerSign(isGolden: false, new(x, y, 0));
        if (life is { } seconds)
            sign.Destroy(seconds);
        // A sign may be put beside a danger that was made before it, so it is cleared here too.
        lastKeepOut?.Clear(sign.Node);
        return sign;
    }

    /// <summary>Moves the signs out of a new danger, and those that are put before the next one comes.</summary>
    protected void KeepSignsOut(KeepOut danger)
    {
        // Remembered for the signs to come, while the loop moves those that are already there.
        lastKeepOut = danger;
        foreach (var sign in managerSigns.GetControllersEnabledAll())
            danger.Clear(sign.Node);
    }

    /// <summary>Mostly a good step, now and then a cluster.</summary>
    protected static float DrawCloseSignGap() => Chance.Happens(70) ? Chance.Int(2, 6) : Chance.Real(0.5f, 2);

    /// <summary>
    /// Steps of 5 to 11 for the most part, otherwise 1 to 3.
    /// </summary>
    protected static float DrawWideSignGap() => Chance.Happens(70) ? Chance.Int(5, 11) : Chance.Int(1, 3);

    /// <summary>A blinking hero is safe.</summary>
    protected void HurtPlayer()
    {
        if (!player.IfInDamageState())
            player.Damage();
    }

    /// <summary>Plays a flip-book once, before the hero.</summary>
    protected ControllerAnimationSprite2D PlayEffect(TSpriteAnimation effect, Vector3 place, float scale) =>
        managerEffectsSpritesAnimation.GetControllerEffects(effect)
            .SetLocalPosition(place with { Z = Depth.BeforeHero })
            .SetLocalScale(new(scale * EffectSize))
            .SetColor(ColourOf(effect))
            .SetSortingLayer(nameof(SortingLayer.BramblitPlayer))
            .SetSortingOrder(EffectOrder)
            .SetDestroyOnFinalSpriteShownAction(true);

    /// <summary>
    /// Tints the flip-books that need a colour; those not named here, such as cloud_explosion, keep
    /// their own under white.
    /// </summary>
    static Colour ColourOf(TSpriteAnimation effect) => effect switch
    {
        TSpriteAnimation.explosion_1 => Palette.Pink.Bottom,
        TSpriteAnimation.explosion_2 => Palette.Stone.Top,
        TSpriteAnimation.ice_1 => Palette.Blue.Top,
        TSpriteAnimation.sparkle_1 => Palette.Coin.Top,
        _ => Colour.White,
    };

    /// <summary>A plant that is hit sheds its leaves.</summary>
    protected ControllerAnimationSprite2D BreakPlant(ControllerBreakable plant)
    {
        // Put into its broken state at once, which callers test to leave a plant alone after the
        // first hit.
        plant.CollideWithPlayer();
        return PlayEffect(TSpriteAnimation.explosion_1, plant.Node.Position + 0.5f * Vector3.UnitY, 1.5f);
    }

    /// <summary>For levels that lead upwards: the hero is kept low in the view, and the flag waits at the top.</summary>
    protected void FollowUpwards()
    {
        // Needs the hero and the full strip, so it belongs in StartGame or later. The view keeps
        // the hero's present x, and so doesn't sway with its steps to the side.
        camera.SetFollowTarget(player, new()
        {
            freezeX = true,
            freezeXValue = HeroPlace.X,
            maxYValue = playerFinalPositionY,
            offset = camera.CalculateOffset(player),
        });
        // After SetFollowTarget, which sets the offset from where the view now stands; this leads
        // it from there to the low place of the hero.
        camera.ChangeOffsetTo(0, 5.36f);
        finishFlag.Activate(new(1.38f, playerFinalPositionY - 8.12f, 0));
    }

    /// <summary>
    /// With the end of the strip at 120, the level ends at a height of 110, while the flag is
    /// placed at 111.88.
    /// </summary>
    protected bool IfAtTop() => HeroPlace.Y >= playerFinalPositionY - 10;
}
