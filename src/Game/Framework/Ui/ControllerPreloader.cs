/*
 * Fades a turning picture in and out: Active switches the object on and starts the fade,
 * Deactivate starts the opposite fade and a one-second timer, and the fixed step switches the
 * object off once that timer is ready.
 */
namespace KAVRO.Framework;

/// <summary>A sign that turns while something is on its way.</summary>
public sealed class ControllerPreloader : ControllerUiBase
{
    [Set] public UiImage mainModel;
    KAVRO_Timer? deactivateTimer;
    /// <summary>
    /// Cleared only when the timer has run out, so the picture goes on turning while it fades.
    /// </summary>
    bool isActive;

    protected override void EnableInherit() => GetModifierColorAlphaChange().Activate(mainModel, 0, 2, animatedChange: false);

    public void Active(float showSpeed, float showDelay)
    {
        isActive = true;
        // Drops a hide that is still counting, which would switch the sign off again.
        deactivateTimer = null;
        Object.Active = true;
        GetModifierColorAlphaChange().Activate(mainModel, 1, showSpeed, true, showDelay);
    }

    /// <summary>Gone after a second, however far it has faded.</summary>
    public void Deactivate(float hideSpeed, float hideDelay)
    {
        deactivateTimer = new KAVRO_Timer().Wait(1);
        GetModifierColorAlphaChange().Activate(mainModel, 0, hideSpeed, true, hideDelay);
    }

    protected override void UpdateInherit()
    {
        if (isActive)
            mainModel.Node.LocalRotation *= Turn.Euler(0, 0, -45 * Clock.Delta);
    }

    protected override void FixedUpdateInherit()
    {
        if (deactivateTimer?.IfReady() != true)
            return;
        isActive = false;
        deactivateTimer = null;
        Object.Active = false;
    }
}
