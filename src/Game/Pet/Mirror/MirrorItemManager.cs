/*
 * Runs the tooth-brushing game at the mirror as a chain of states that OnFrame moves on. When
 * PlayerCloseSet reports the pet near, it hops onto the stool, bares its teeth and the brush flies
 * to its rest spot; the brush's arrival opens the brushing state. There LatherUpdate follows the
 * finger, counts strokes for the progress bar and makes lather and bubbles. The close button, 14
 * seconds without brushing or a finished bar lead to ListenerButtonExitClick, and the pet steps
 * down before free roam begins. Deactivate can also come in mid-game, so the clearing up is done
 * there.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>The pet hops onto its stool and bares its teeth; strokes of the brush across them fill the bar.</summary>
public sealed class MirrorItemManager : ItemManager
{
    /// <summary>
    /// OnFrame makes the steps between these, except three: PlayerCloseSet enters CHIAR_UP,
    /// ListenerBrushActivated enters UPDATE_ACTION, and ListenerButtonExitClick may jump to
    /// MIRROR_DEACTIVATE.
    /// </summary>
    public enum MirrorAction
    {
        NONE, CHIAR_UP, CHIAR_UPING, PLAYER_ROTATE, UPDATE_ACTION, BRUSH_ACTIVATING, MIRROR_DEACTIVATE, MIRROR_DEACTIVATING,
    }

    sealed record LatherElement(SceneNode element, KAVRO_Timer lifeTimeTimer);

    // seconds
    const float AutoDeactivateDelay = 14;
    const float TrainDelay = 4;
    const float BeginnerTrainDelay = 0.2f;
    const float FinishedExitDelay = 0.2f;
    const float ExitDelay = 1;
    const float ProudGrinTime = 2.1f;
    const float EnjoyTime = 0.45f;

    const float BrushDepth = 3.8f;
    const float latherMinDist = 0.1f;
    const float BubbleSpeed = 2;
    const float TrainScale = 0.7f;

    static readonly Quaternion heldRotation = Turn.Euler(0, 0, 90);
    static readonly Vector3 bubbleOffset = new(0, 0, -0.5f);

    readonly KAVRO_Timer increaseTimer = new();
    readonly KAVRO_Timer latherCreateTimer = new();
    readonly KAVRO_Timer bubbleCreateTimer = new();
    readonly KAVRO_Timer deactivateTimer = new();
    readonly KAVRO_Timer autoDeactivateTimer = new();
    readonly List<LatherElement> lathersCreated = [];
    KAVRO_Timer? showTrainTimer;

    MirrorSettings settings;
    MirrorBrushController brushController;
    ControllerPlayer playerController;
    PlayerAnimationChair playerAnimationChair;
    PlayerAnimationTeath playerAnimationTeath;
    SceneNode teeth;

    MirrorAction mirrorAction;
    ControllerQuestProgressBar? uiProgressBar;
    TickleTrain? tickleTrain;
    Collider? mirrorCollider;
    /// <summary>
    /// A whole offset from the pet, not only its Y; the training hint is placed there.
    /// </summary>
    Vector3 playerMouthOffsetY;
    Vector3 brushActiveStatePosition;
    /// <summary>
    /// Where the last counted stroke ended, kept for each axis by itself. A new hold starts both at
    /// the finger.
    /// </summary>
    float clPrevPosX;
    float clPrevPosY;
    /// <summary>
    /// Enters less exits of the teeth's collider; the brush touches the teeth while this isn't
    /// zero.
    /// </summary>
    int isBoneAktive;
    bool isBrushDragging;
    bool deactivateManager;
    bool isFirstTrain;

    /// <summary>The finger has moved since it came down. The brush's flight to a finger that rests is no stroke.</summary>
    bool isStroking;

    protected override void OnWake() => ObjectReferences.mirrorItemManager = this;

    protected override void OnStart()
    {
        settings = ObjectReferences.mirrorSettings!;
        brushController = settings.GetBrush().Object.GetOrAdd<MirrorBrushController>();
        playerController = InHome.Pet;
        playerAnimationChair = playerController.AnimationController<PlayerAnimationChair>();
        playerAnimationTeath = playerController.AnimationController<PlayerAnimationTeath>();
        teeth = playerController.GetBoneTransform(ControllerPlayer.BoneType.TEATH)!;
    }

    public override ManagerType GetManagerType() => ManagerType.MIRROR;

    // --- coming and going

    public override void Activate(MainManager mainManager)
    {
        // If no mirror is found this stays null, and both this switch and the one back in
        // Deactivate do nothing.
        mirrorCollider = InHome.Items.FindItem(ItemType.MIRROR)?.Get<Collider>();
        mirrorCollider?.Solid = false;
        brushController.OnActivateAction += ListenerBrushActivated;
        brushController.OnTriggerEnterAction += ListenerTriggerEnter;
        brushController.OnTriggerExitAction += ListenerTriggerExit;
        GameEngine.PanelClose().Offer(ListenerButtonExitClick);

        var isDog = GameEngine.GetTMossgrove() == TMossgrove.Barkwell;
        playerMouthOffsetY = new(2, isDog ? 4.6f : 4.39f, -2);
        brushActiveStatePosition = new(isDog ? 2.948f : 3.24f, 4.24f, -2);
        mirrorAction = MirrorAction.NONE;
        isBrushDragging = false;
        deactivateManager = false;
        isFirstTrain = true;
        isBoneAktive = 0;
        playerController.ActivateBone(ControllerPlayer.BoneType.TEATH);
        // Comes after the resets, so that a state set from here on isn't overwritten with NONE.
        base.Activate(mainManager);
    }

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        // If the player closes the game while the pet is still on its way, its arrival no longer
        // starts the hop.
        if (value && !deactivateManager)
            mirrorAction = MirrorAction.CHIAR_UP;
    }

    /// <summary>The brush has come to its rest spot: for the first time, or after it was let go.</summary>
    public void ListenerBrushActivated()
    {
        // The brush also flies back when the game ends during a hold. It then arrives in a
        // deactivating state, and without this check it would open the brushing again.
        if (mirrorAction is not (MirrorAction.BRUSH_ACTIVATING or MirrorAction.UPDATE_ACTION))
            return;
        // Only a newcomer's first arrival of the brush in a visit brings the hint after 0.2 s;
        // each later one, and everyone else's, takes 4 s.
        var isBeginner = isFirstTrain && GameEngine.GetSettingsLevel().IfNewcomer();
        isFirstTrain = false;
        showTrainTimer = new KAVRO_Timer().Wait(isBeginner ? BeginnerTrainDelay : TrainDelay);
        autoDeactivateTimer.Wait(AutoDeactivateDelay);
        mirrorAction = MirrorAction.UPDATE_ACTION;
    }

    /// <summary>By the close button, after a while without brushing, or when the teeth are clean.</summary>
    public void ListenerButtonExitClick()
    {
        // Only the first call of a visit counts, so pressing again can't restart the exit timer.
        // The flag holds until the next Activate.
        if (deactivateManager)
            return;
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        deactivateManager = true;
        // a hop onto the stool is finished first
        if (mirrorAction is not (MirrorAction.CHIAR_UP or MirrorAction.CHIAR_UPING or MirrorAction.PLAYER_ROTATE))
            mirrorAction = MirrorAction.MIRROR_DEACTIVATE;
        // With a finished bar the wait is 0.2 s, otherwise 1 s. It is the least time only: the
        // step down from the stool must be over too.
        deactivateTimer.Wait(uiProgressBar?.IfFinished() == true ? FinishedExitDelay : ExitDelay);
        playerAnimationTeath.HideTeath(ExitDelay, isOverride: true);
    }

    public override void Deactivate(MainManager mainManager)
    {
        mirrorCollider?.Solid = true;
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        DestroyTrain();
        uiProgressBar?.Deactivate();
        uiProgressBar = null;
        playerController.DeactivateBone(ControllerPlayer.BoneType.TEATH);
        playerAnimationChair.DeactivateChiarImidetly();
        // also when something else calls the pet away
        playerController.ActivateNavMeshAgent();
        playerAnimationTeath.HideTeath(0, isOverride: true);
        foreach (var lather in lathersCreated)
            lather.element.Object.Destroy();
        lathersCreated.Clear();
        // The listeners go before the brush is sent home, so its arrival there no longer reaches
        // this manager.
        brushController.OnActivateAction -= ListenerBrushActivated;
        brushController.OnTriggerEnterAction -= ListenerTriggerEnter;
        brushController.OnTriggerExitAction -= ListenerTriggerExit;
        brushController.Normalize(settings.brushMoveBackSpeed);
        playerController.DisableLookAtMainCamera();
        playerController.ForgetPress();
        base.Deactivate(mainManager);
    }

    // --- step by step

    protected override void OnFrame()
    {
        if (!IfActive())
            return;
        // One step a frame: a state set in one case is acted on in the next frame. The cases with
        // a condition simply wait until it holds.
        switch (mirrorAction)
        {
            case MirrorAction.CHIAR_UP:
                ParameterInfluence();
                playerAnimationChair.Activate();
                playerController.DeactivateNavMeshAgent();
                mirrorAction = MirrorAction.CHIAR_UPING;
                break;

            case MirrorAction.CHIAR_UPING when playerAnimationChair.ActivateFinished():
                mirrorAction = MirrorAction.PLAYER_ROTATE;
                break;

            case MirrorAction.PLAYER_ROTATE:
                mirrorAction = MirrorAction.BRUSH_ACTIVATING;
                uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.CleanTeeth);
                uiProgressBar.Activate();
                uiProgressBar.SetFillSpeed(1);
                playerAnimationTeath.ShowTeath();
                brushController.ActivState(brushActiveStatePosition, settings.brushMoveBackSpeed);
                break;

            case MirrorAction.UPDATE_ACTION:
                // The hint is made once and kept. Any hold of the brush clears the timer, so the
                // hint returns only after the brush has come to rest again and waited anew.
                if (showTrainTimer?.IfReady() == true)
                    tickleTrain ??= CreateTrain();
                if (autoDeactivateTimer.IfReady())
                    ListenerButtonExitClick();
                LatherUpdate();
                // Catches a close during the hop: that left the state alone, so the chain ran on
                // through the brush's flight to here, and only now turns to the step down.
                if (deactivateManager)
                    mirrorAction = MirrorAction.MIRROR_DEACTIVATE;
                break;

            case MirrorAction.MIRROR_DEACTIVATE:
                playerAnimationChair.Deactivate();
                mirrorAction = MirrorAction.MIRROR_DEACTIVATING;
                break;

            // Both must be over, the animation and the exit wait, before free roam takes the pet.
            case MirrorAction.MIRROR_DEACTIVATING when playerAnimationChair.DeactivateFinished() && deactivateTimer.IfReady():
                GameEngine.ActivateFreeRoam();
                break;
        }
    }

    TickleTrain CreateTrain()
    {
        var pet = playerController.Node;
        // It hangs on the pet's parent at the pet's own local position plus the offset, so it
        // doesn't turn or scale with the pet.
        var train = ObjectReferences.trainingManager!
            .CreateTickleTrain(yMode: false, useUiHand: false, pet.Parent!, pet.LocalPosition + playerMouthOffsetY);
        train.SetScale(new(TrainScale));
        return train;
    }

    void DestroyTrain()
    {
        tickleTrain?.Destroy(animated: true);
        tickleTrain = null;
    }

    // --- brushing

    public void LatherUpdate()
    {
        // The exit leaves UPDATE_ACTION, the only state in which OnFrame calls this, so the quest
        // is reported once.
        if (uiProgressBar?.IfFinished() == true)
        {
            ReportDone(TQuest.CleanTeeth);
            ListenerButtonExitClick();
            return;
        }
        // Lather is added at the end and lives equally long, so the first is the next to go and
        // one check a frame is enough. At one per 0.1 s and 4 s of life, about 40 are there at
        // once.
        if (lathersCreated is [var oldest, ..] && oldest.lifeTimeTimer.IfReady())
        {
            oldest.element.Object.Destroy();
            lathersCreated.RemoveAt(0);
        }
        // A bubble rises from a randomly chosen lather, so there must be at least one.
        if (lathersCreated.Count > 0 && bubbleCreateTimer.IfReady())
            CreateBubble();

        // The state is asked again because the idle timer may have ended the game earlier in this
        // frame; a brush still held is then sent back to its rest spot.
        if (Input.Held() && mirrorAction == MirrorAction.UPDATE_ACTION)
            FollowFinger();
        else if (isBrushDragging)
        {
            isBrushDragging = false;
            brushController.ActivState(brushActiveStatePosition, settings.brushMoveBackSpeed);
        }
    }

    void FollowFinger()
    {
        var finger = Camera.Main!.FromScreen(new(Input.PointerPosition, BrushDepth));
        brushController.MoveTo(finger, settings.brushFollowSpeed);
        // The first frame of a hold: strokes are measured from this finger position, so the way to
        // it doesn't count.
        if (!isBrushDragging)
        {
            brushController.Rotate(heldRotation);
            isBrushDragging = true;
            isStroking = false;
            clPrevPosX = finger.X;
            clPrevPosY = finger.Y;
        }
        // Once true it stays so for the whole hold, though CountStroke moves the positions it was
        // measured from.
        isStroking |= IfMovedX(finger) || IfMovedY(finger);
        ShowerBrushDrug();
    }

    bool IfMovedX(Vector3 place) => MathF.Abs(place.X - clPrevPosX) > settings.minDistX;
    bool IfMovedY(Vector3 place) => MathF.Abs(place.Y - clPrevPosY) > settings.minDistY;

    public void ShowerBrushDrug()
    {
        // Any hold puts off the hint and the idle exit, even when the brush is away from the
        // teeth.
        showTrainTimer = null;
        autoDeactivateTimer.Wait(AutoDeactivateDelay);
        DestroyTrain();
        // A full bar takes no more strokes. The game ends later, when LatherUpdate finds the bar
        // finished.
        if (uiProgressBar?.IfFull() == true)
        {
            playerAnimationTeath.HideTeath(ProudGrinTime, isOverride: false);
            return;
        }
        if (!IfHasAktiveBone() || !isStroking)
            return;
        var brush = brushController.Node.Position;
        // The timer is set only by a stroke that counts, so a short movement is looked at again
        // each frame until it is long enough.
        if (increaseTimer.IfReady())
            CountStroke(brush);
        if (latherCreateTimer.IfReady())
            CreateLather(brush);
    }

    /// <summary>A slanting stroke counts twice.</summary>
    void CountStroke(Vector3 brush)
    {
        // With 0.3 on X and 0.1 on Y only X passes its 0.2, which gives 0.026; Y keeps its start
        // and goes on adding up to its 0.25. With 0.3 on both it is 0.052.
        var strokes = 0;
        if (IfMovedX(brush))
        {
            clPrevPosX = brush.X;
            strokes++;
        }
        if (IfMovedY(brush))
        {
            clPrevPosY = brush.Y;
            strokes++;
        }
        if (strokes == 0)
            return;
        increaseTimer.Wait(settings.increaseSpeed);
        uiProgressBar?.AddStroke(strokes * settings.increaseValue);
        playerAnimationTeath.Enjoy(EnjoyTime);
        ManagerMusic.Play(MusicType.teeth_brush);
    }

    void CreateLather(Vector3 brush)
    {
        // Set before the distance check, so a place refused for being too near to other lather
        // also costs the wait.
        latherCreateTimer.Wait(settings.latherCreateSpeed);
        // X and Y follow the brush but the depth is that of the teeth, since the brush is held
        // much nearer to the camera.
        var place = brush with { Z = teeth.Position.Z } + settings.latherPosition;
        foreach (var other in lathersCreated)
            if (Vector3.Distance(other.element.Position, place) < latherMinDist)
                return;
        var lather = Create(settings.latherPrefab, place, settings.latherScale);
        lathersCreated.Add(new(lather.Node, new KAVRO_Timer().Wait(settings.latherLifeTime)));
    }

    void CreateBubble()
    {
        bubbleCreateTimer.Wait(settings.bubbleCreateSpeed);
        var place = Chance.Of(lathersCreated).element.Position + bubbleOffset;
        Create(settings.bubblePrefab, place, settings.bubbleScale).moveSpeed = BubbleSpeed;
    }

    /// <summary>A clone that goes with the teeth and faces the camera.</summary>
    T Create<T>(T template, Vector3 place, Vector3 scale) where T : Component
    {
        var created = Tolvex_Helper.Instantiate(template, teeth, place, isLocalPosition: false)!;
        created.Node.Rotation = Camera.Main!.Node.Rotation;
        created.Node.LocalScale = scale;
        return created;
    }

    public bool IfHasAktiveBone() => isBoneAktive != 0;

    public void ListenerTriggerEnter(Collider other)
    {
        if (other.Node == teeth)
            isBoneAktive++;
    }

    public void ListenerTriggerExit(Collider other)
    {
        if (other.Node == teeth)
            isBoneAktive--;
        // Asked after any exit, also that of a collider other than the teeth, which leaves the
        // count as it was.
        if (!IfHasAktiveBone())
            brushController.LookAtStop();
    }
}
