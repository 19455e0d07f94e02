/*
 * Puts the pet on the chair and takes it down again. Going up takes time and ends on a two-second
 * timer or a clip event; going down counts as done the moment it is triggered. Callers poll
 * ActivateFinished and DeactivateFinished.
 */
namespace KAVRO.Pet;

/// <summary>On the chair at the mirror.</summary>
public sealed class PlayerAnimationChair : PlayerAnimation, IClipEvent
{
    public enum ChairAction { ACTIVE, ACTIVETING, DEACTIVE, DEACTIVETING }

    ChairAction chairAction = ChairAction.DEACTIVE;
    KAVRO_Timer? activateTimer;

    public void Activate()
    {
        if (chairAction != ChairAction.DEACTIVE)
            return;
        chairAction = ChairAction.ACTIVETING;
        animator.Trigger("IsChairUp");
        activateTimer = new KAVRO_Timer().Wait(2);
    }

    protected override void OnPhysicsStep()
    {
        if (activateTimer?.IfReady() == true)
            (activateTimer, chairAction) = (null, ChairAction.ACTIVE);
    }

    /// <summary>
    /// Ignored while the pet is still climbing up; DeactivateChiarImidetly also works then.
    /// </summary>
    public void Deactivate()
    {
        if (chairAction == ChairAction.ACTIVE)
            StepDown();
    }

    /// <summary>Whatever it was about to do.</summary>
    public void DeactivateChiarImidetly()
    {
        if (chairAction != ChairAction.DEACTIVE)
            StepDown();
        // Cleared even when it is already down, so that an unused trigger can't send it up later.
        animator.ResetTrigger("IsChairUp");
    }

    void StepDown()
    {
        // A timer left running would set the state back to ACTIVE after the pet has stepped down.
        activateTimer = null;
        chairAction = ChairAction.DEACTIVE;
        animator.Trigger("IsChairDown");
    }

    public bool ActivateFinished() => chairAction == ChairAction.ACTIVE;
    public bool DeactivateFinished() => chairAction == ChairAction.DEACTIVE;

    public void OnClipEvent(string name)
    {
        if (name == "ListenerChairActivateFinished")
            chairAction = ChairAction.ACTIVE;
        else if (name == "ListenerChairDeactivateFinished")
            chairAction = ChairAction.DEACTIVE;
    }
}
