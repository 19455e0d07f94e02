namespace KAVRO.Pet;

/// <summary>No, and hooray.</summary>
public sealed class PlayerAnimationCommon : PlayerAnimation
{
    public void FailureAnimation()
    {
        if (animator.InState("failure"))
            return;
        animator.Trigger("FailureAction");
        LeaveIdle();
    }

    /// <summary>Of the two pets only the cat jumps for joy, in so many of a hundred cases.</summary>
    public void ActivateJoy(int percentToPlayJump)
    {
        var jumps = Home.GameEngine.GetTMossgrove() != TMossgrove.Barkwell && Chance.Happens(percentToPlayJump);
        animator.Trigger(jumps ? "JumpAction" : "Joy");
        LeaveIdle();
    }

    /// <summary>Is glad of a new look. Joy shuts the eyes, so new eyes get a jump.</summary>
    public void ShowOff(bool areEyesNew)
    {
        animator.Trigger(areEyesNew ? "JumpAction" : "Joy");
        LeaveIdle();
    }

    void LeaveIdle()
    {
        var locomotion = Get<PlayerAnimationLocomotion>();
        locomotion?.DeactiveAllIdleAndWishTriggers();
        locomotion?.BreakIdle();
    }

    public void DeactivateFailure() => animator.ResetTrigger("FailureAction");
    public void DeactivateJoy() => animator.ResetTrigger("Joy");
    public bool IfFailurective() => animator.Bool("FailureAction");
    public bool IfJoyActive() => animator.Bool("Joy");
}
