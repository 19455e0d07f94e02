/*
 * Drives the pet's bed motions through a fixed cycle: lying down, in bed, woken, getting up, out
 * of bed. Activate, WakeUp and Deactivate each start from one state only and ignore calls in any
 * other, so they have to come in that order. Lying down and getting up end on a clip event or on a
 * timer checked in OnPhysicsStep, whichever comes first. The before-bed and after-bed flags stand
 * apart from the cycle and are set by clip events.
 */
namespace KAVRO.Pet;

/// <summary>Into bed, asleep, awake, and out again.</summary>
public sealed class PlayerAnimationBed : PlayerAnimation, IClipEvent
{
    const float Sleepy = 0.7f;
    const float Rested = 0.98f;
    const int Layer = 1;

    public enum BedAction { ACTIVETING, ACTIVE, WAKE_UP, DEACTIVETING, DEACTIVE }

    BedAction bedAction = BedAction.DEACTIVE;
    bool beforeBed;
    bool afterBed;
    bool afterBedStart;
    KAVRO_Timer? bedActivateTimer;
    KAVRO_Timer? bedDeactivateTimer;

    static float SleepNeed => Home.GameEngine.GetSettingsPlayerParameters().GetValue(PlayerParameterType.Sleep);

    public void Activate()
    {
        if (bedAction != BedAction.DEACTIVE)
            return;
        bedAction = BedAction.ACTIVETING;
        animator.ResetTrigger("Wake");
        bedActivateTimer = new KAVRO_Timer().Wait(3);
        animator.Trigger("BedActivate");
        animator.Set("IsSleepy", SleepNeed < Sleepy);
    }

    /// <summary>
    /// Dropped while it is still lying down, so a caller has to wait until IfBedActivated is true.
    /// </summary>
    public void WakeUp()
    {
        if (bedAction != BedAction.ACTIVE)
            return;
        bedAction = BedAction.WAKE_UP;
        animator.Trigger("Wake");
        animator.Set("IsSleepy", SleepNeed < Sleepy);
    }

    /// <summary>Only who has been woken gets up.</summary>
    public void Deactivate()
    {
        if (bedAction != BedAction.WAKE_UP)
            return;
        bedAction = BedAction.DEACTIVETING;
        bedDeactivateTimer = new KAVRO_Timer().Wait(Home.GameEngine.GetTMossgrove() == TMossgrove.Barkwell ? 3.6 : 4.3);
        animator.Trigger("BedDeactivate");
    }

    protected override void OnPhysicsStep()
    {
        if (bedActivateTimer?.IfReady() == true)
            LiesDown();
        if (bedDeactivateTimer?.IfReady() == true)
            IsUp();
    }

    /// <summary>
    /// Reached from the timer and from the clip event. The first one clears the timer and moves the
    /// state on; the state check makes a late second one harmless once the pet has been woken.
    /// </summary>
    void LiesDown()
    {
        bedActivateTimer = null;
        if (bedAction == BedAction.ACTIVETING)
            bedAction = BedAction.ACTIVE;
    }

    void IsUp()
    {
        bedDeactivateTimer = null;
        if (bedAction == BedAction.DEACTIVETING)
            bedAction = BedAction.DEACTIVE;
    }

    /// <summary>It is found in bed: asleep, or awake when it has slept enough.</summary>
    public void SetPlayerInSleepState()
    {
        // A need of 0.97 puts it to sleep, so WakeUp must come before Deactivate; at 0.98 it
        // starts as woken and Deactivate works at once.
        var sleeps = SleepNeed < Rested;
        bedAction = sleeps ? BedAction.ACTIVE : BedAction.WAKE_UP;
        animator.Trigger(sleeps ? "SetSleepAnimation" : "SetAwakeAnimation");
    }

    public bool IfBedActivated() => bedAction == BedAction.ACTIVE;
    public bool IfBedDeactivated() => bedAction == BedAction.DEACTIVE;
    /// <summary>
    /// Asks the animator instead of bedAction, so it can differ from IfBedActivated while the
    /// motions blend.
    /// </summary>
    public bool IfSleeping() => animator.InState("Sleep", Layer);

    public void PlayBeforeBedAnimation() => animator.Trigger("BeforeBed");
    public void PlayAfterBedAnimation() => animator.Trigger("AfterBed");
    public bool GetBeforeBed() => beforeBed;
    public bool GetAfterBed() => afterBed;
    public bool GetAfterBedStart() => afterBedStart;

    public void SetDefaultValues()
    {
        // whoever is still in bed gets up
        if (bedAction != BedAction.DEACTIVE)
            animator.Trigger("BedDeactivate");
        beforeBed = false;
        afterBed = false;
        bedAction = BedAction.DEACTIVE;
        // Without this a timer from the broken-off visit could end the next one's lying down or
        // getting up too early.
        bedActivateTimer = null;
        bedDeactivateTimer = null;
        animator.ResetTrigger("AfterBed");
    }

    public void SetLayerWeight(float value) => animator.SetWeight(Layer, value);
    public float GetLayerWeight() => animator.Weight(Layer);

    public void OnClipEvent(string name)
    {
        switch (name)
        {
            case "ListenerGoToBedAnimationEnd": LiesDown(); break;
            case "ListenerGoToBedAnimationBegin": IsUp(); break;
            case "ListenerBeforeBedStart": beforeBed = false; break;
            case "ListenerBeforeBedEnd": beforeBed = true; break;
            case "ListenerAfterBedStart": afterBedStart = true; break;
            case "ListenerAfterBed": afterBed = true; break;
        }
    }
}
