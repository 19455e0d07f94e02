namespace KAVRO.Pet;

/// <summary>Bares its teeth for the brush.</summary>
public sealed class PlayerAnimationTeath : PlayerAnimation
{
    bool isShown;
    KAVRO_Timer? hideTeethTimer;
    KAVRO_Timer? enjoyTimer;

    public void ShowTeath()
    {
        if (isShown)
            return;
        isShown = true;
        animator.Trigger("ShowTeath");
        animator.ResetTrigger("HideTeath");
    }

    /// <summary>After a delay, unless one runs already that may not be overridden.</summary>
    public void HideTeath(float delay, bool isOverride)
    {
        if (delay != 0)
        {
            if (hideTeethTimer == null || isOverride)
                hideTeethTimer = new KAVRO_Timer().Wait(delay);
            return;
        }
        if (!isShown)
            return;
        isShown = false;
        animator.Trigger("HideTeath");
        animator.ResetTrigger("ShowTeath");
    }

    /// <summary>Screws up its eyes for so long.</summary>
    public void Enjoy(float seconds)
    {
        enjoyTimer = new KAVRO_Timer().Wait(seconds);
        animator.Set("IsBrushed", 1);
    }

    protected override void OnPhysicsStep()
    {
        if (KAVRO_Timer.IfRunOut(ref enjoyTimer))
            animator.Set("IsBrushed", 0);
        if (!KAVRO_Timer.IfRunOut(ref hideTeethTimer))
            return;
        HideTeath(0, false);
    }
}
