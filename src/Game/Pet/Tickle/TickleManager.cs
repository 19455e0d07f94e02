/*
 * Runs one tickling session from Activate to Deactivate, driven by the pet's drag events and by
 * OnFrame. Drags fill the progress bar and restart two timers. OnFrame reads the bar, the timers
 * and the moment of the last release to show the helping hand, stop the animation or leave. The
 * close button, the time-outs and the finished bar share one way out, ListenerButtonExitClick. A
 * beginner gets neither the close button nor the time-outs, so here only the finished bar ends his
 * session.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Pet;

/// <summary>The player rubs the pet; it squirms and purrs until the bar is full.</summary>
public sealed class TickleManager : Manager
{
    const float PressRadius = 1.8f;
    /// <summary>
    /// Distance from the last counted position beyond which a drag is rubbing.
    /// </summary>
    const float Movement = 0.05f;
    /// <summary>
    /// Passed to the bar for a finger that is down but hardly moves: 0.1 over ten seconds, whatever
    /// the frame rate.
    /// </summary>
    const float RestingPerSecond = 0.01f;

    /// <summary>Seconds without a finger before it ends.</summary>
    const float delay = 1.5f;

    /// <summary>Seconds without rubbing until the hand comes, and until it ends.</summary>
    const float TrainDelay = 4;
    const float AutoDeactivateDelay = 10;

    readonly KAVRO_Timer showTrainTimer = new();
    readonly KAVRO_Timer autoDeactivateTimer = new();
    TickleTrain? tickleTrain;
    ControllerQuestProgressBar uiProgressBar;
    PlayerAnimationTickle playerAnimationTickle;
    /// <summary>
    /// Where the finger last counted as rubbing, not where it last was, so slow movement adds up:
    /// three steps of 0.02 in one direction make 0.06 and pass Movement.
    /// </summary>
    Vector3 fingerPositions;
    double lastAddTime;
    /// <summary>
    /// Clock.Now at the last release; Activate and a drag start set it back to 0.
    /// </summary>
    double time;
    float playerRadiusCollider;
    /// <summary>
    /// True while a finger is taken to be down. Activate sets it too, so the let-go rule in OnFrame
    /// can't apply before a first release.
    /// </summary>
    bool dragStart;
    bool isBeginner;

    static TickleSettings Settings => ObjectReferences.tickleSettings!;

    protected override void OnWake() => ObjectReferences.tickleManager = this;

    public override ManagerType GetManagerType() => ManagerType.TICKLE;

    public override void Activate(MainManager mainManager)
    {
        playerAnimationTickle = Pet.AnimationController<PlayerAnimationTickle>();
        playerRadiusCollider = Pet.ChangeRadiusCollider(PressRadius);
        dragStart = true;
        time = 0;
        Pet.ActivateDragging();
        Pet.OnMouseDragStart += ListenerMouseDragStart;
        Pet.OnMouseDragAction += ListenerMouseDragAction;
        Pet.OnMouseDragStop += ListenerMouseDragStop;

        // at the first level it shall be done to its end
        isBeginner = GameEngine.GetSettingsLevel().IfNewcomer();
        if (isBeginner)
            tickleTrain = ObjectReferences.trainingManager!.TrainTickleManager(important: true);
        else
            GameEngine.PanelClose().Offer(ListenerButtonExitClick);
        showTrainTimer.Wait(TrainDelay);
        autoDeactivateTimer.Wait(AutoDeactivateDelay);

        var fromInteraction = mainManager.GetPrevManager()?.GetManagerType() == ManagerType.PLAYER_INTERACTION;
        // Coming from the interaction, a drag start is made up from the pointer at the pet's
        // screen depth. Like a real one, it has no effect unless the pet already faces the camera.
        if (fromInteraction && Camera.Main is { } eye)
            ListenerMouseDragStart(Node.Position - eye.FromScreen(new(Input.PointerPosition, eye.ToScreen(Pet.Node.Position).Z)));
        Pet.StopMoving();
        Pet.EnableLookAtMainCamera();
        Pet.CallCamera(ControllerPlayer.PlayerCam.TICKLE, fromInteraction ? Settings.GetCamMoveSpeed() : null);
        uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.Tickle);
        uiProgressBar.Activate();
    }

    public override void Deactivate(MainManager mainManager)
    {
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        Pet.ChangeRadiusCollider(playerRadiusCollider);
        playerAnimationTickle.DeactivateTickle();
        Pet.DeactivateDragging();
        // The handlers must go, or drags in other states would still reach this session's bar.
        Pet.OnMouseDragStart -= ListenerMouseDragStart;
        Pet.OnMouseDragAction -= ListenerMouseDragAction;
        Pet.OnMouseDragStop -= ListenerMouseDragStop;
        Pet.DisableLookAtMainCamera();
        DropHand();
        uiProgressBar.Deactivate();
    }

    // --- the finger; it counts once the pet faces the camera

    public void ListenerMouseDragStart(Vector3 position)
    {
        if (!Pet.IfRotateToMainCameraFinished())
            return;
        playerAnimationTickle.ActivateTickle();
        fingerPositions = position;
        dragStart = true;
        time = 0;
    }

    public void ListenerMouseDragAction(Vector3 position)
    {
        // it may have come down before the pet faced the camera
        dragStart = true;
        if (!Pet.IfRotateToMainCameraFinished() || uiProgressBar.GetValue() == 1)
            return;
        var isRubbed = position.IfFartherToTargetThan(fingerPositions, Movement);
        // a beginner whose finger only rests is still shown how
        if (isRubbed || !isBeginner)
        {
            DropHand();
            showTrainTimer.Wait(TrainDelay);
            autoDeactivateTimer.Wait(AutoDeactivateDelay);
        }
        if (isRubbed)
        {
            GameEngineBase.GetManagerGlobal<ManagerVibration>()?.Vibration();
            // Strokes are limited by time, not by events: with a filling speed of 100 ms,
            // movements at 0, 60 and 120 ms add two strokes if the first one counts.
            var now = Tolvex_Helper.GetCurrentTimeInMs();
            // also after the system's clock was put back
            if (Math.Abs(now - lastAddTime) > Settings.GetFillingSpeedInMs())
            {
                lastAddTime = now;
                uiProgressBar.AddStroke(Settings.GetFillingAmount());
            }
            // Moves on even when the time limit held the stroke back, so the next one needs fresh
            // movement.
            fingerPositions = position;
        }
        else
            uiProgressBar.AddStroke(RestingPerSecond * Clock.Delta);
        // The animation may be off although the finger is down: the drag start was ignored while
        // the pet still turned, or OnFrame stopped it after a release.
        if (!playerAnimationTickle.TicklingIsPlay())
            playerAnimationTickle.ActivateTickle();
    }

    public void ListenerMouseDragStop(Vector3 position)
    {
        dragStart = false;
        time = Clock.Now;
    }

    // --- its course

    protected override void OnFrame()
    {
        if (!IfActive())
            return;
        // The null check keeps it to one hand at a time; DropHand clears the field, so another can
        // come later.
        if (showTrainTimer.IfReady() && tickleTrain == null && uiProgressBar.GetValue() != 1)
            tickleTrain = ObjectReferences.trainingManager!.TrainTickleManager(important: isBeginner);
        // After a release at 20 this holds once the clock passes 21.5, unless the finger is back
        // or the bar is full.
        var isLetGo = Clock.Now > time + delay && !dragStart && !uiProgressBar.IfFull();
        // Open training tasks hold back only the exit after letting go; the one after ten seconds
        // comes regardless.
        if (!isBeginner && (autoDeactivateTimer.IfReady() || isLetGo && !ObjectReferences.trainingManager!.IfHastasks()))
        {
            ListenerButtonExitClick();
            return;
        }
        // a beginner's pet waits for the finger to come back
        if (isLetGo && playerAnimationTickle.TicklingIsPlay())
            playerAnimationTickle.DeactivateTickle();
        // Full comes before finished: squirming and hand stop now, while the exit below waits
        // until the bar reports its end.
        if (uiProgressBar.IfFull())
        {
            playerAnimationTickle.DeactivateTickle();
            DropHand();
        }
        if (!uiProgressBar.IfFinished())
            return;
        // Only this way out reports the quest; closing or timing out leaves it open.
        ReportDone(TQuest.Tickle);
        ListenerButtonExitClick();
    }

    void DropHand()
    {
        tickleTrain?.Destroy(animated: true);
        tickleTrain = null;
    }

    public void ListenerButtonExitClick()
    {
        playerAnimationTickle.DeactivateTickle();
        Pet.SetTickleManagerActivateEnableTimer(1);
        GameEngine.ActivateFreeRoam();
    }
}
