/*
 * Switches the shower idle on and off and runs one shake per visit. A shake is finished by its
 * clip event or by a one-second timer, whichever comes first, and stays finished until
 * SetDefaultValues allows another.
 */
namespace KAVRO.Pet;

/// <summary>Under the shower, and shaking itself dry.</summary>
public sealed class PlayerAnimationShower : PlayerAnimation, IClipEvent
{
    public enum ShowerAction { NONE, SHAKE }

    ShowerAction showerAction;
    bool isShakeActionFinished;
    KAVRO_Timer? shakeAnimationTimer;

    public void EnableShowerIdle()
    {
        animator.ResetTrigger("ShowerDeactivateAction");
        animator.Trigger("ShowerAction");
    }

    public void DisableShowerIdle()
    {
        animator.ResetTrigger("ShowerAction");
        animator.Trigger("ShowerDeactivateAction");
    }

    public void ShakeAction()
    {
        if (showerAction != ShowerAction.NONE)
            return;
        showerAction = ShowerAction.SHAKE;
        isShakeActionFinished = false;
        animator.Trigger("ShowerShakeAction");
        shakeAnimationTimer = new KAVRO_Timer().Wait(1);
    }

    protected override void OnPhysicsStep()
    {
        if (!KAVRO_Timer.IfRunOut(ref shakeAnimationTimer))
            return;
        // The state check keeps a timer that outlives SetDefaultValues from reporting a finished
        // shake, and the |= keeps what the clip event has already set.
        isShakeActionFinished |= showerAction == ShowerAction.SHAKE;
    }

    public bool IfShakeActionFinished() => showerAction == ShowerAction.SHAKE && isShakeActionFinished;
    /// <summary>
    /// Goes by the timer alone. Without a timer the comparison is null with false, which gives
    /// false.
    /// </summary>
    public bool IfShaking() => shakeAnimationTimer?.IfReady() == false;

    public void SetDefaultValues() => (showerAction, isShakeActionFinished) = (ShowerAction.NONE, false);

    public void OnClipEvent(string name)
    {
        if (name == "ListenerShakeActionFinished" && showerAction == ShowerAction.SHAKE)
            isShakeActionFinished = true;
    }
}
