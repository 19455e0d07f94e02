/*
 * Runs a visit to the toilet as a chain of steps, at most one a frame, from shutting the door to
 * the flush and back to free roam. Activate parks the chain at NONE, PlayerCloseSet(true) starts
 * it, and OnFrame moves it on while the manager is active and the pet is close. A step whose
 * condition does not hold yet is simply tried again in the next frame. Deactivate puts away the
 * bar, the pose and the hidden hat, whatever the step.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>The door shuts, the pet takes its time, and then it flushes. There is no way out before that.</summary>
public sealed class ToiletItemManager : ItemManager
{
    public enum ToiletAction { NONE, DOOR_CLOSE, DOOR_CLOSING, ROTATING_PLAYER, PLAYER_MOVEING_UP, USING, PLAYER_MOVEING_DOWN, DOOR_OPEN, DOOR_OPENING }

    const float LongestGettingUp = 2.5f;

    readonly float waitAfterDoorClose = 0.5f;
    readonly float waitAfterDoorOpen = 0.5f;
    readonly KAVRO_Timer animationTimer = new();
    readonly KAVRO_Timer toiletUpTimer = new();
    Animator? animator;
    PlayerAnimationToilet playerAnimationToilet;
    ControllerQuestProgressBar? uiProgressBar;
    ToiletAction toiletAction;

    protected override void OnWake() => ObjectReferences.toiletItemManager = this;
    protected override void OnStart() => playerAnimationToilet = Pet.AnimationController<PlayerAnimationToilet>();

    public override ManagerType GetManagerType() => ManagerType.TOILET;

    public override void Activate(MainManager mainManager)
    {
        // Set before the base call, so that a PlayerCloseSet(true) coming out of it would not be
        // overwritten.
        toiletAction = ToiletAction.NONE;
        base.Activate(mainManager);
    }

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        // Each true starts again at the door, whatever step was reached; false leaves the step as
        // it is.
        if (value)
            toiletAction = ToiletAction.DOOR_CLOSE;
    }

    public override void Deactivate(MainManager mainManager)
    {
        uiProgressBar?.Deactivate();
        uiProgressBar = null;
        // should anything call the pet away from there, it gets up
        playerAnimationToilet.Deactivate();
        Pet.ShowHat();
        KeepWish(TQuest.Toilet, PlayerParameterType.Toilet);
        base.Deactivate(mainManager);
    }

    protected override void OnFrame()
    {
        if (!IfActive() || !IfPlayerClose())
            return;
        switch (toiletAction)
        {
            case ToiletAction.DOOR_CLOSE:
                // Looked up on each visit; if nothing is found, the animator from before stays.
                // With none at all the trigger is skipped, but the timer still carries the chain
                // on.
                animator = InHome.Items.FindItem(ItemType.TOILET)?.Object.GetBelow<Animator>() ?? animator;
                animator?.Trigger("CloseDoor");
                animationTimer.Wait(waitAfterDoorClose);
                toiletAction = ToiletAction.DOOR_CLOSING;
                break;

            case ToiletAction.DOOR_CLOSING when animationTimer.IfReady():
                uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.Toilet);
                uiProgressBar.Activate();
                ShowNeed();
                toiletAction = ToiletAction.ROTATING_PLAYER;
                break;

            case ToiletAction.ROTATING_PLAYER:
                playerAnimationToilet.Activate();
                toiletUpTimer.Wait(LongestGettingUp);
                toiletAction = ToiletAction.PLAYER_MOVEING_UP;
                break;

            // Whichever comes first, so an animation that does not report its end holds the pet
            // here for 2.5 seconds at most.
            case ToiletAction.PLAYER_MOVEING_UP when playerAnimationToilet.ActivateFinished() || toiletUpTimer.IfReady():
                Pet.HideHat();
                ParameterInfluence();
                toiletAction = ToiletAction.USING;
                break;

            // True once the value set is 1 and the bar is drawn to at least 0.98. At its usual 0.2
            // a second, an empty bar needs about 4.9 seconds, even if the need is full at once.
            case ToiletAction.USING when uiProgressBar!.IfFinished():
                // Reported before the pet gets down, so being called away during the last steps
                // does not lose the visit.
                ReportDone(TQuest.Toilet);
                playerAnimationToilet.Deactivate();
                toiletAction = ToiletAction.PLAYER_MOVEING_DOWN;
                break;

            case ToiletAction.USING:
                ShowNeed();
                break;

            case ToiletAction.PLAYER_MOVEING_DOWN when playerAnimationToilet.DeactivateFinished():
                Pet.ShowHat();
                toiletAction = ToiletAction.DOOR_OPEN;
                break;

            case ToiletAction.DOOR_OPEN:
                animator?.Trigger("OpenDoor");
                animationTimer.Wait(waitAfterDoorOpen);
                ManagerMusic.Play(MusicType.toilet_flush);
                toiletAction = ToiletAction.DOOR_OPENING;
                break;

            case ToiletAction.DOOR_OPENING when animationTimer.IfReady():
                GameEngine.ActivateFreeRoam();
                break;
        }
    }

    /// <summary>
    /// Sets only the bar's target, which the bar then follows at its own speed. DOOR_CLOSING must
    /// have made the bar first.
    /// </summary>
    void ShowNeed() => uiProgressBar!.SetValue(GameEngine.GetSettingsPlayerParameters().GetValue(PlayerParameterType.Toilet), animated: true);
}
