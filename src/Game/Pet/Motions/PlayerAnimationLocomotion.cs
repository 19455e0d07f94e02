/*
 * Feeds walking and turning to the animator and, while the pet stands still, picks idles by
 * itself. OnPhysicsStep runs IdleSystem, which asks the active manager for its list of idles and
 * draws one by weight once nothing else plays. Wishes and forced idles come from outside and share
 * the same triggers and wait timer, so moving or a change of manager clears them all. Once per
 * start of the game the pet beckons in place of its first idle.
 */
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>Walking, turning on the spot, and what the pet does by itself while nothing is asked of it.</summary>
public sealed class PlayerAnimationLocomotion : PlayerAnimation
{
    const int NoIdle = 9;

    static readonly (TQuest tQuest, string trigger)[] wishAnimations =
    [
        (TQuest.Sleep, "Want_to_sleep_idle"),
        (TQuest.Food, "Want_to_eat"),
        (TQuest.Toilet, "Want_in_toilet"),
        (TQuest.Shower, "Want_to_shower"),
        (TQuest.CleanTeeth, "WantCleanTeeth"),
        (TQuest.None, "Come_on"),
    ];

    /// <summary>The start of the game in which it has greeted the player already.</summary>
    static StartOptions? greetedAfter;

    /// <summary>
    /// Compared by reference: a new Options object makes the greeting due again, while a new
    /// instance of this component doesn't, since the field is static.
    /// </summary>
    static bool firstCall => !ReferenceEquals(greetedAfter, Barkwell.Options);

    readonly KAVRO_Timer idleSystemWaitTimer = new();
    KAVRO_Timer? wishAnimationRequestedDeactivateTimer;
    bool isTurning;
    bool isMoveing;
    bool wishAnimationRequested;
    IdleType idleType = IdleType.NONE;
    ManagerType prevManagerType = ManagerType.EMPTY_MANAGER;

    protected override void OnWake() => idleSystemWaitTimer.Wait(0.3);

    public static void DeactivateFirstCall() => greetedAfter = Barkwell.Options;

    // --- on its feet

    /// <summary>Moves, turns on the spot, or neither.</summary>
    /// <param name="angle">Quarter turns to the left. While it just stands: how fast its feet follow a small turn.</param>
    public void UpdateLocomotion(bool isMoveing, bool isRotating, float speed, float angle)
    {
        this.isMoveing = isMoveing;
        // Moving wins over rotating. A standing pet with no rotation but an angle of 0.2 is
        // neither moving nor turning, and only IsStepping is set.
        isTurning = !isMoveing && isRotating;
        animator.Set("Speed", isMoveing ? speed : 0);
        animator.Set("IsTurningStateBool", isTurning);
        animator.Set("IsStepping", !isMoveing && !isRotating && angle != 0);
        // Zero isn't passed on, so the animator keeps the last angle while a turn ends.
        if (!isMoveing && angle != 0)
            animator.Set("Angle", angle);
        if (isMoveing || isTurning)
            DeactiveAllIdleAndWishTriggers();
    }

    public bool IfTurnOnSpot() => animator.InState("TurnOnSpot");
    public bool IfMoveState() => animator.InState("Movement");
    public bool IfTurningStateBool() => animator.Bool("IsTurningStateBool");

    // --- idles and wishes

    /// <summary>The idle that it plays; NONE while it plays none.</summary>
    public IdleType GetIdleType() => IfIdlePlaying() ? idleType : IdleType.NONE;
    public bool IfIdlePlaying() => animator.HasTag("Idle");

    public bool IfWishAnimationActive()
    {
        foreach (var (_, trigger) in wishAnimations)
            if (animator.Bool(trigger))
                return true;
        return false;
    }

    public bool IfWishAnimationRequested() => wishAnimationRequested;

    public void BreakIdle() => animator.Trigger("IdleBreak");
    public void BreakIdleSResetTrigger() => animator.ResetTrigger("IdleBreak");

    public void PlayComeOnAnimation()
    {
        animator.Trigger("Come_on");
        BreakIdle();
    }

    /// <summary>By force it sits about at once, from anywhere in that motion, and stays so.</summary>
    public void PlayIdle(IdleType idleType, bool isForce)
    {
        // Goes straight to the state, starting at a random point of the clip, and skips the IdleId
        // and IdleActivate path. In this class only a change of manager in IdleSystem ends the
        // loop again.
        if (isForce)
        {
            BreakIdleSResetTrigger();
            this.idleType = IdleType.IDLE_MIDDLE;
            animator.Play("Idle_middle_01", 0, Chance.Real(0, 1));
            animator.Set("IsLoopIdleBool", true);
            return;
        }
        animator.Set("IdleId", (int)idleType);
        animator.Trigger("IdleActivate");
        BreakIdle();
    }

    /// <summary>Shows what it misses; a wish without a motion of its own beckons.</summary>
    public void PlayWishAnimation(TQuest tQuest)
    {
        if (tQuest == TQuest.None)
            return;
        // Find gives a default tuple for a wish that isn't in the table; its trigger is null and
        // falls back to "Come_on".
        var own = Array.Find(wishAnimations, wish => wish.tQuest == tQuest);
        animator.Trigger(own.trigger ?? "Come_on");
        idleSystemWaitTimer.Wait(1.5);
        if (IfIdlePlaying())
            BreakIdle();
        // Withdraws an idle that was requested but not yet begun, which would otherwise compete
        // with the wish.
        animator.Set("IdleId", NoIdle);
        animator.ResetTrigger("IdleActivate");
        wishAnimationRequested = true;
        wishAnimationRequestedDeactivateTimer = null;
    }

    /// <summary>
    /// Also drops the pending wish request. IsLoopIdleBool is left as it is.
    /// </summary>
    public void DeactiveAllIdleAndWishTriggers()
    {
        idleType = IdleType.NONE;
        foreach (var (_, trigger) in wishAnimations)
            animator.ResetTrigger(trigger);
        animator.Set("IdleId", NoIdle);
        animator.ResetTrigger("IdleBreak");
        animator.ResetTrigger("IdleActivate");
        wishAnimationRequested = false;
        wishAnimationRequestedDeactivateTimer = null;
    }

    // --- by itself

    protected override void OnPhysicsStep()
    {
        IdleSystem();
        if (wishAnimationRequestedDeactivateTimer?.IfReady() == true)
        {
            wishAnimationRequested = false;
            wishAnimationRequestedDeactivateTimer = null;
        }
    }

    void IdleSystem()
    {
        // Movement, a running wait or a missing manager ends the pass before prevManagerType is
        // touched, so a change of manager in the meantime is still noticed later.
        if (isTurning || isMoveing || !idleSystemWaitTimer.IfReady() || ObjectReferences.mainManager?.GetActiveManager() is not { } manager)
            return;
        var type = manager.GetManagerType();
        var changed = type != prevManagerType;
        // A new manager is let through even when the pet is busy, so that the old one's idle or
        // wish gets broken off.
        if (!changed && IfBusy())
            return;
        var list = ObjectReferences.managerSettings?.GetAvailableAnimations(type);
        if (changed)
        {
            DeactiveAllIdleAndWishTriggers();
            animator.ResetTrigger("FailureAction");
            animator.Set("IsLoopIdleBool", false);
            if (list == null)
                BreakIdle();
            prevManagerType = type;
            // The change is already noted, so after these two seconds the next pass goes on to
            // draw an idle.
            if (type == ManagerType.DEFAULT && !firstCall)
            {
                idleSystemWaitTimer.Wait(2);
                return;
            }
        }
        // Reached only after the busy check, so the three seconds don't include the wish's own
        // motion.
        if (wishAnimationRequested)
            wishAnimationRequestedDeactivateTimer = new KAVRO_Timer().Wait(3);
        idleType = IdleType.NONE;
        if (list == null)
            return;
        if (firstCall)
        {
            // Marked as greeted even if the greeting gives way to a reminder's wish, so it isn't
            // made up for later.
            DeactivateFirstCall();
            idleSystemWaitTimer.Wait(1.5);
            if (!IfCalledByReminder())
                animator.Trigger("Come_on");
            return;
        }
        idleType = Choose(list);
        animator.Set("IdleId", (int)idleType);
        animator.Trigger("IdleActivate");
        // With a single entry there is nothing to alternate with, so the motion loops.
        if (list.Length == 1)
            animator.Set("IsLoopIdleBool", true);
    }

    /// <summary>
    /// The triggers count as well as the playing state; otherwise a request that the animator
    /// hasn't taken up yet would be followed by another on the next step.
    /// </summary>
    bool IfBusy() => IfIdlePlaying() || IfWishAnimationActive()
        || animator.Bool("IdleActivate") || animator.Bool("FailureAction") || animator.Bool("Joy");

    /// <summary>Then it shows that wish in place of a greeting.</summary>
    static bool IfCalledByReminder() => Home.GameEngine.IfOpen()
        && Home.GameEngine.GetSettingsQuests().GetQuestFromNotification() is { tQuest: not TQuest.None };

    /// <summary>
    /// Walks along the running sum of the weights until it reaches the drawn number. With weights
    /// 6, 3, 2 and 1, a draw of 8 passes 6 and stops at 9, the second entry; a 12 ends on the
    /// fourth. The list must have at least one entry.
    /// </summary>
    static IdleType Choose(ManagerSettings.AnimationPriority[] list)
    {
        var all = 0;
        foreach (var idle in list)
            all += idle.priority;
        var drawn = Chance.Int(0, all + 1);
        var at = 0;
        for (var total = list[0].priority; total < drawn; total += list[at].priority)
            at++;
        return list[at].idleType;
    }
}
