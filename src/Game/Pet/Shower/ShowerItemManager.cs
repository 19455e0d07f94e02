/*
 * Runs one visit of the pet to the shower, as a state machine that OnFrame advances through
 * showerAction. Activate prepares the tools and splits the missing hygiene into two budgets, and
 * PlayerCloseSet starts the sequence once the pet is there. While washing, Wash reads the pointer:
 * Drag moves sponge or shower head and leads to Lather or Rinse, which add to or take from
 * lathersCreated and pass their gain through Gain to the progress bar and the stored need. Finish,
 * the close button or idling lead to the shaking states, which end in free roam. Deactivate undoes
 * everything, from whatever state the visit is in.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>The sponge leaves foam on the pet, the shower head rinses it off; clean, the pet shakes itself dry.</summary>
public sealed class ShowerItemManager : ItemManager
{
    /// <summary>
    /// In the order in which a visit passes through them. NONE lasts until the pet has arrived; an
    /// exit request jumps from any later state to SHAKE, so SHAKE and what follows must also work
    /// before the progress bar exists.
    /// </summary>
    public enum ShowerAction { NONE, CHAR_ROTATE, CHAR_ROTATING, UPDATE_ACTION, SHAKE, LEATHTER_DESTROY, GO_OUT }

    sealed record LatherElement(ShowerLatherController element);

    const float AutoDeactivateDelay = 10;
    const float ExitDelay = 0.2f;
    const float BrushDepth = 8.2f;
    const float TapDepth = 9;
    const float ShakeDropsPause = 0.1f;
    const float ShakeDropsTime = 0.65f;

    /// <summary>The share of the bar from which the shower head asks to be used.</summary>
    const float TapNeededFrom = 0.499f;

    /// <summary>A pet that was no dirtier is washed only for love, unless it has asked for it.</summary>
    const float PaidBelow = 0.7f;

    /// <summary>So little of a budget is only what rounding has left of it.</summary>
    const float UsedUp = 0.0001f;

    /// <summary>
    /// Corners of the box that the shower head can't leave while it is dragged; each component of
    /// tapLow must stay below that of tapHigh for the clamp.
    /// </summary>
    static readonly Vector3 tapLow = new(-38.5f, 10, 1.5f);
    static readonly Vector3 tapHigh = new(-36.5f, 12, 2.9f);

    readonly KAVRO_Timer bubbleCreateTimer = new();
    readonly KAVRO_Timer dropCreateTimer = new();
    readonly KAVRO_Timer latherFlushTimer = new();
    readonly KAVRO_Timer leatherDestroyTimer = new();
    readonly KAVRO_Timer shakeDropsCreateTimer = new();
    readonly KAVRO_Timer shakeDropsStopCreateTimer = new();
    KAVRO_Timer? autoDeactivateTimer;
    KAVRO_Timer? autoExitTimer;

    ShowerAction showerAction;
    ShowerSettings showerSettings;
    ControllerPlayer playerController;
    PlayerAnimationShower playerAnimationShower;
    ControllerQuestProgressBar? uiProgressBar;
    ShowerBrushController brushController;
    ShowerBrushController tapController;
    ScaleChangeLerp? brushScaleChangeLerp;
    ScaleChangeLerp? tapScaleChangeLerp;
    bool isBrushDragging;
    bool isTapDragging;
    /// <summary>
    /// Set by the first frame of rinsing and kept until the next Activate. It decides whether
    /// leaving takes a shake with sound and drops, or happens almost at once.
    /// </summary>
    bool activateShake;
    SceneNode[] bones = [];
    /// <summary>
    /// In the order of touching, which activeBone relies on: when the sponge leaves the latest
    /// bone, the one touched before it takes over.
    /// </summary>
    readonly List<SceneNode> touchedBones = [];
    List<LatherElement> lathersCreated = [];
    /// <summary>
    /// What soap and water may still add to hygiene in this visit. Both start equal, and may end a
    /// little below zero because the last gain isn't cut.
    /// </summary>
    float leatherCanIncrease;
    float flushCanIncrease;
    /// <summary>
    /// Hygiene on arrival. Payment is judged by this value both when the bar is created and in
    /// Finish, since the current one rises during the wash.
    /// </summary>
    float startHygieneValue;
    int oneThirdOfScreen;

    /// <summary>Of those that the sponge touches, the one that it reached last.</summary>
    SceneNode? activeBone => touchedBones.Count > 0 ? touchedBones[^1] : null;

    static SettingsPlayerParameters Needs => GameEngine.GetSettingsPlayerParameters();

    protected override void OnWake() => ObjectReferences.showerItemManager = this;

    protected override void OnStart()
    {
        // ShowerSettings registers itself in its OnWake, so this has to wait for OnStart.
        showerSettings = ObjectReferences.showerSettings!;
        playerController = InHome.Pet;
        playerAnimationShower = playerController.AnimationController<PlayerAnimationShower>();
        bones = Array.ConvertAll(boneTypes, bone => playerController.GetBoneTransform(bone)!);
    }

    static readonly ControllerPlayer.BoneType[] boneTypes = [ControllerPlayer.BoneType.SHOWER_HEAD, ControllerPlayer.BoneType.SHOWER_BODY];

    public override ManagerType GetManagerType() => ManagerType.SHOWER;

    // --- coming and going

    public override void Activate(MainManager mainManager)
    {
        // The tools outlive a visit, so their controllers are added and subscribed once; a second
        // subscription would list a bone twice for one touch.
        if (IfFirstTimeActivated())
        {
            brushController = showerSettings.GetShowerBrush().Object.Add<ShowerBrushController>();
            brushController.OnTriggerEnterAction += ListenerTriggerEnter;
            brushController.OnTriggerExitAction += ListenerTriggerExit;
            tapController = showerSettings.GetTap().Object.Add<ShowerBrushController>();
        }
        oneThirdOfScreen = Screen.Height / 3;
        GameEngine.PanelClose().Offer(ListenerButtonExitClick);
        playerController.EnableLookAtMainCamera();
        showerAction = ShowerAction.NONE;
        isBrushDragging = isTapDragging = activateShake = false;
        lathersCreated = [];
        autoExitTimer = null;
        touchedBones.Clear();
        brushScaleChangeLerp = Pulse(showerSettings.GetShowerBrush(), new(1.3f));
        brushController.ActivateGlow();
        foreach (var bone in boneTypes)
            playerController.ActivateBone(bone);
        startHygieneValue = Needs.GetValue(PlayerParameterType.Hygiene);
        // Rounds the missing share down to thousandths and halves it. The 0.01 keeps float noise
        // from costing a step: arriving with 0.35, 649.9999 still becomes 650, so each budget is
        // 0.325.
        leatherCanIncrease = flushCanIncrease = MathF.Floor((1 - startHygieneValue) * 1000 + 0.01f) / 1000 * 0.5f;
        base.Activate(mainManager);
    }

    /// <summary>
    /// Adds a new component to the tool each time, so Deactivate has to destroy it, or pulses would
    /// pile up from visit to visit.
    /// </summary>
    static ScaleChangeLerp Pulse(SceneNode tool, Vector3 scale) =>
        tool.Object.Add<ScaleChangeLerp>().SetMaxScale(scale).SetScaleChangeSpeed(2).Enable();

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        if (!value)
            return;
        // The sponge has glowed since Activate, but the hand waits until the pet is there to be
        // washed.
        if (brushController.IfGlowActive())
            brushController.ActivateHandHelper();
        showerAction = ShowerAction.CHAR_ROTATE;
    }

    /// <summary>
    /// Has to cope with a visit broken off at any point: the bar and the pulses may not exist yet,
    /// and water may still be running. It needs an earlier Activate, which creates both tool
    /// controllers.
    /// </summary>
    public override void Deactivate(MainManager mainManager)
    {
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        brushController.Normalize(showerSettings.GetBrushMoveBackSpeed());
        playerController.DisableLookAtMainCamera();
        playerController.ForgetPress();
        foreach (var bone in boneTypes)
            playerController.DeactivateBone(bone);
        // also when something else calls the pet away
        playerAnimationShower.DisableShowerIdle();
        playerAnimationShower.SetDefaultValues();
        uiProgressBar?.Deactivate();
        uiProgressBar = null;
        StopWater();
        tapController.Normalize(showerSettings.GetTapMoveBackSpeed());
        tapController.LookAtStop();
        KeepWish(TQuest.Shower, PlayerParameterType.Hygiene);
        StopAskingForSoap();
        brushScaleChangeLerp?.DestroyScript();
        brushScaleChangeLerp = null;
        tapScaleChangeLerp?.DestroyScript();
        tapScaleChangeLerp = null;
        // whoever is called away takes no foam along
        DestroyLathers(lathersCreated.Count);
        base.Deactivate(mainManager);
    }

    /// <summary>By the close button, after a while without washing, or when the pet is clean.</summary>
    public void ListenerButtonExitClick()
    {
        // Before the pet has arrived there is nothing to wind up, so it is free at once. Later the
        // exit goes through SHAKE, which puts the tools back and removes the foam.
        if (showerAction == ShowerAction.NONE)
            GameEngine.ActivateFreeRoam();
        else
            showerAction = ShowerAction.SHAKE;
    }

    // --- step by step

    protected override void OnFrame()
    {
        if (!IfActive())
            return;
        switch (showerAction)
        {
            case ShowerAction.CHAR_ROTATE:
                showerAction = ShowerAction.CHAR_ROTATING;
                break;

            // Until the turn is finished no case matches, so the frame passes without effect and
            // the finger can't wash yet.
            case ShowerAction.CHAR_ROTATING when playerController.IfRotateToMainCameraFinished():
                uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.Shower, isPaid: startHygieneValue < PaidBelow);
                uiProgressBar.Activate();
                // Read afresh instead of taking startHygieneValue, as the need may have changed on
                // the way.
                uiProgressBar.SetValue(Needs.GetValue(PlayerParameterType.Hygiene), animated: true);
                playerAnimationShower.EnableShowerIdle();
                autoDeactivateTimer = new KAVRO_Timer().Wait(AutoDeactivateDelay);
                showerAction = ShowerAction.UPDATE_ACTION;
                break;

            case ShowerAction.UPDATE_ACTION:
                Wash();
                if (autoDeactivateTimer?.IfReady() == true)
                    ListenerButtonExitClick();
                break;

            // Lasts a single frame, so that the sound, the timers and the withdrawal of the close
            // button happen once.
            case ShowerAction.SHAKE:
                Shake();
                showerAction = ShowerAction.LEATHTER_DESTROY;
                break;

            case ShowerAction.LEATHTER_DESTROY:
                if (leatherDestroyTimer.IfReady())
                {
                    DestroyLathers(lathersCreated.Count);
                    showerAction = ShowerAction.GO_OUT;
                }
                CreateShakeDrops();
                break;

            case ShowerAction.GO_OUT:
                // A dry pet leaves right away; a wet one stays until its animation ends, and may
                // go on throwing drops.
                if (!activateShake || playerAnimationShower.IfShakeActionFinished())
                    GameEngine.ActivateFreeRoam();
                else
                    CreateShakeDrops();
                break;
        }
    }

    /// <summary>Only who got wet has to shake.</summary>
    void Shake()
    {
        StopWater();
        tapController.Normalize(showerSettings.GetTapMoveBackSpeed());
        if (activateShake)
        {
            playerAnimationShower.ShakeAction();
            ManagerMusic.Play(MusicType.sneez, delayExtra: 1);
        }
        // Without a shake the wait is 0, so foam that was never rinsed vanishes without a pause.
        leatherDestroyTimer.Wait(activateShake ? showerSettings.GetLeatherDestroyDelay() : 0);
        shakeDropsCreateTimer.Wait(ShakeDropsPause);
        shakeDropsStopCreateTimer.Wait(ShakeDropsTime);
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        brushController.Normalize(showerSettings.GetBrushMoveBackSpeed());
        StopAskingForSoap();
    }

    void CreateShakeDrops()
    {
        // Drops need all three: the pet is shaking, 0.1 seconds have passed since the last burst,
        // and the 0.65 seconds counted from Shake aren't over.
        if (!playerAnimationShower.IfShaking() || !shakeDropsCreateTimer.IfReady() || shakeDropsStopCreateTimer.IfReady())
            return;
        shakeDropsCreateTimer.Wait(ShakeDropsPause);
        for (var i = 0; i < 4; i++)
        {
            var pet = playerController.Node;
            var drop = Create(showerSettings.GetShakeDropPrefab(), pet.Parent!, pet.LocalPosition + new Vector3(0, 3.5f, 0), new(0, 0, -0.5f));
            var angle = Chance.Int(showerSettings.GetShakeDropAngleMin(), showerSettings.GetShakeDropAngleMax());
            // The model is turned 90 degrees further than the direction in which the drop flies.
            drop.Node.Find("main_model")!.LocalEuler = new(0, 0, angle + 90);
            drop.SetMoveVector(new(KAVRO_Helper.GetDegreeToVector2(angle), 0)).SetMoveSpeed(showerSettings.GetShakeDropSpeed());
        }
    }

    /// <summary>A clone that faces the camera, moved from a place along its own axes.</summary>
    static T Create<T>(T template, SceneNode parent, Vector3 position, Vector3 moved) where T : Component
    {
        var created = Tolvex_Helper.Instantiate(template, parent, position)!;
        // Has to come before Translate, which moves the clone along the axes that it gets here.
        created.Node.Rotation = Camera.Main!.Node.Rotation;
        created.Node.Translate(moved);
        return created;
    }

    // --- washing

    void Wash()
    {
        // The bar exists here, because UPDATE_ACTION is entered only after it was created. The
        // limit lies just below one half, so ten dabs of 0.05 from an empty bar reach it despite
        // rounding.
        if (uiProgressBar!.GetValue() > TapNeededFrom)
        {
            tapScaleChangeLerp ??= Pulse(showerSettings.GetTap(), new(1.2f, 1.15f, 1.2f));
            if (isTapDragging)
                tapScaleChangeLerp.Disable();
            playerController.DeactivateFlies();
        }
        // autoExitTimer doubles as the mark that Finish has run; without it the reward would be
        // given again on each frame of the exit delay.
        if (uiProgressBar.IfFinished() && autoExitTimer == null)
            Finish();
        else if (autoExitTimer?.IfReady() == true)
            ListenerButtonExitClick();

        // The exit above may have just changed the state; a held finger must then not start the
        // water or take up a tool again.
        if (!Input.Held())
            LetGo();
        else if (showerAction == ShowerAction.UPDATE_ACTION)
            Drag();

        if (lathersCreated.Count == 0 || !bubbleCreateTimer.IfReady())
            return;
        bubbleCreateTimer.Wait(showerSettings.GetBubbleCreateSpeed());
        var lather = Chance.Of(lathersCreated).element.Node;
        Create(showerSettings.GetBubblePrefab(), lather.Parent!, lather.LocalPosition, new(0, 0, -0.5f)).moveSpeed = 2;
    }

    void Finish()
    {
        autoExitTimer = new KAVRO_Timer().Wait(ExitDelay);
        SetDone();
        Needs.AddValue(PlayerParameterType.Hygiene, 1);
        // The direct experience point is for a pet that came in below 0.7 while no running quest
        // covers the shower. In all other cases ReportDone takes over.
        if (startHygieneValue < PaidBelow && ManagerQuests.Running?.GetQuestFirstActivate(TQuest.Shower) == null)
        {
            GameEngine.GetSettingsLevel().AddExp(1, true);
            GameEngine.GetPanelLevel()?.ActionAddExp(0);
        }
        else
            ReportDone(TQuest.Shower);
    }

    void Drag()
    {
        var pixel = Input.PointerPosition;
        var camera = Camera.Main!;
        // The tool is chosen on the first frame of a press and kept until release, so crossing the
        // shower head with the sponge doesn't swap them. A press that misses the shower head takes
        // the sponge, wherever it lands.
        if (!isBrushDragging && !isTapDragging)
        {
            var (origin, direction) = camera.Ray(pixel);
            var tap = showerSettings.GetTap().Object;
            isTapDragging = Space.Ray(origin, direction, 100, out var hit, tap.Layer) && hit.Object == tap;
            isBrushDragging = !isTapDragging;
            if (isTapDragging)
                StartWater();
            else
                brushController.Rotate(camera.Node.Rotation);
        }
        StopAskingForSoap();
        // Restarted on every held frame, so the ten seconds count from the last touch.
        autoDeactivateTimer = new KAVRO_Timer().Wait(AutoDeactivateDelay);
        if (isBrushDragging)
        {
            brushController.MoveTo(camera.FromScreen(new(pixel, BrushDepth)), showerSettings.GetBrushFollowSpeed());
            Lather();
        }
        else
        {
            // Aims a third of the screen's height away from the finger: on a screen 1920 high, 640
            // is added to its y.
            var place = camera.FromScreen(new(pixel.X, pixel.Y + oneThirdOfScreen, TapDepth));
            tapController.MoveTo(Vector3.Clamp(place, tapLow, tapHigh), showerSettings.GetTapFollowSpeed());
            Rinse();
        }
    }

    void LetGo()
    {
        if (isBrushDragging)
        {
            brushController.Normalize(showerSettings.GetBrushMoveBackSpeed());
            brushController.LookAtStop();
        }
        if (isTapDragging)
        {
            StopWater();
            tapController.Normalize(showerSettings.GetTapMoveBackSpeed());
            tapController.LookAtStop();
        }
        // Asks only on the frame of release, when no foam is left and soap can still give
        // something. The flags are read here, so they are cleared afterwards.
        if ((isBrushDragging || isTapDragging) && lathersCreated.Count == 0 && leatherCanIncrease > UsedUp)
            AskForSoap();
        isBrushDragging = isTapDragging = false;
    }

    /// <summary>Who has rinsed too early is shown the sponge again.</summary>
    void AskForSoap()
    {
        brushScaleChangeLerp?.Enable();
        brushController.ActivateGlow();
        brushController.ActivateHandHelper();
    }

    void StopAskingForSoap()
    {
        brushScaleChangeLerp?.Disable();
        brushController.DeactivateGlow();
        brushController.DeactivateHandHelper();
    }

    void StartWater()
    {
        showerSettings.GetSpray().Play();
        ManagerMusic.Play(MusicType.shower_flush, new() { loop = true });
    }

    /// <summary>
    /// Also called when no water is running, as leaving and shaking don't check for it.
    /// </summary>
    void StopWater()
    {
        showerSettings.GetSpray().Stop();
        Log.Guard(() => GameEngineBase.GetManagerGlobal<ManagerMusic>()?.StopAudio(MusicType.shower_flush));
    }

    public void ListenerTriggerEnter(Collider other)
    {
        // The sponge's trigger may meet other colliders; only the two shower bones count.
        if (bones.Contains(other.Node))
            touchedBones.Add(other.Node);
    }

    public void ListenerTriggerExit(Collider other) => touchedBones.Remove(other.Node);

    /// <summary>Foam comes below the sponge, wherever there is none yet.</summary>
    void Lather()
    {
        if (activeBone is not { } bone)
            return;
        // the sponge is nearer to the camera than the pet, which looks at the shower from its left
        var aside = GameEngine.GetTMossgrove() == TMossgrove.Barkwell ? 2 : 1;
        // Subtracting this cancels the bone's own place across the view, so the foam follows the
        // sponge sideways and in height, while its depth comes from the bone. With an unturned
        // camera, bone at x -37, sponge at -38 and aside 1, the foam lands at -37 + 0.25 + 1 - 1 =
        // -36.75.
        var away = bone.Position - showerSettings.GetShowerBrush().Position;
        var eye = Camera.Main!.Node.Rotation;
        var place = bone.Position + Vector3.Transform(
            showerSettings.GetLatherPosition() + new Vector3(aside - away.X, -away.Y, Math.Max(0, bone.LocalPosition.Z) - 2.5f), eye);
        // Foam closer than this to an existing dab is refused and earns nothing, so rubbing one
        // spot doesn't fill the bar. Squares are compared, which saves the root.
        var least = showerSettings.GetLatherMinDist();
        foreach (var other in lathersCreated)
            if (Vector3.DistanceSquared(other.element.Node.Position, place) < least * least)
                return;
        var lather = Tolvex_Helper.Instantiate(showerSettings.GetLatherPrefab(), bone, place, isLocalPosition: false)!;
        lather.Node.Rotation = eye;
        lather.Node.LocalScale = showerSettings.GetLatherScale();
        lather.Cling(showerSettings.GetShowerBrush().Position);
        lathersCreated.Add(new(lather));
        // Once the soap budget is spent, foam still appears but no longer adds hygiene.
        Gain(ref leatherCanIncrease, showerSettings.GetIncreaseValue());
    }

    void Rinse()
    {
        // Set even if there is no foam to rinse, because water alone makes the pet wet.
        activateShake = true;
        var tap = showerSettings.GetTap();
        if (dropCreateTimer.IfReady())
        {
            dropCreateTimer.Wait(showerSettings.GetDropCreateSpeed());
            Create(showerSettings.GetDropPrefab(), tap.Parent!, tap.LocalPosition + new Vector3(0, -3.8f, 0), new(Chance.Real(-0.7f, 0.7f), 0, -0.5f)).moveSpeed = 10;
        }
        if (lathersCreated.Count == 0 || !latherFlushTimer.IfReady())
            return;
        latherFlushTimer.Wait(showerSettings.GetFlushSpeed());
        // The last gush may find fewer dabs than it could take, yet gives its full value: seven
        // dabs go as 2, 2, 2 and 1.
        DestroyLathers(Math.Min(showerSettings.GetFlushCount(), lathersCreated.Count));
        Gain(ref flushCanIncrease, showerSettings.GetFlushIncreaseValue());
    }

    /// <summary>
    /// Takes the oldest foam first. The count must not exceed the list's, or RemoveRange throws.
    /// </summary>
    void DestroyLathers(int count)
    {
        foreach (var lather in lathersCreated.Take(count))
            lather.element.Destroy();
        lathersCreated.RemoveRange(0, count);
    }

    /// <summary>Soap and water each have a budget, whose last gain is given whole.</summary>
    void Gain(ref float budget, float amount)
    {
        // A spent budget gives nothing more. From 0.325, six dabs of 0.05 leave 0.025, so the
        // seventh still counts whole and takes it to -0.025. The budget must be one of the two
        // fields, passed by reference, because the check at the end reads both after the
        // subtraction.
        if (budget <= UsedUp)
            return;
        budget -= amount;
        uiProgressBar!.AddStroke(amount);
        Needs.AddValue(PlayerParameterType.Hygiene, amount);
        // the need ran down on the way here, so both budgets together may end a hair below a full bar
        if (leatherCanIncrease <= UsedUp && flushCanIncrease <= UsedUp)
            uiProgressBar.SetValue(1, animated: true);
    }
}
