/*
 * Moves the stick toward the place the panel names, and keeps the ice on it. Whether it is frozen
 * hangs on frozenStateDuration alone: null means free, a timer means slow. The panel sends the
 * stick on every update, so a change of speed takes hold with the next call.
 */
namespace KAVRO.Events.Hockey;

/// <summary>Chases the finger; under ice it is slow.</summary>
public sealed partial class ControllerHockeyStick : ControllerUiBase
{
    public const float BladeWidth = 150;
    const float FrozenSeconds = 2;
    const float IceFadeSpeed = 5;
    const float IceCreepSpeed = 1.5f;

    /// <summary>The part of the ice's picture that lies below the blade, and so is there at once.</summary>
    const float IceAtOnce = 0.45f;

    static readonly MoveToBase.Settings free = new() { moveSpeed = 500 };
    static readonly MoveToBase.Settings frozen = new() { moveSpeed = 200 };

    [Set] Animator animator;
    [Set] UiImage bottomIce;
    [Set] UiImage stickIce;

    KAVRO_Timer? frozenStateDuration;

    public float Speed => Moving.moveSpeed;
    MoveToBase.Settings Moving => frozenStateDuration == null ? free : frozen;

    protected override void FixedUpdateInherit()
    {
        if (frozenStateDuration?.IfReady() == true)
            DeactivateFrozenState();
    }

    public void MoveToPosition(Vector3 position) => GetMoveTo().Activate(position, Moving);
    public void ActionHit() => animator.Trigger("ActionHit");
    public void ActionHide() => animator.Trigger("ActionHide");

    /// <summary>More ice makes it last from now on.</summary>
    public void ActivateFrozenState()
    {
        // Only the first ice sets the filling back, so that a further one does not make the ice
        // jump down.
        if (frozenStateDuration == null)
        {
            stickIce.FillAmount = IceAtOnce;
            stickIce.Object.GetOrAdd<ModifierImageFillAmountChange>().Activate(stickIce, 1, IceCreepSpeed);
        }
        // A new timer replaces the old one and adds nothing to it: ice at 0 and 1.5 seconds ends
        // at 3.5, not at 4.
        frozenStateDuration = new KAVRO_Timer().Wait(FrozenSeconds);
        FadeIce(1);
    }

    public void DeactivateFrozenState()
    {
        frozenStateDuration = null;
        FadeIce(0);
    }

    void FadeIce(float alpha)
    {
        foreach (var ice in (UiImage[])[bottomIce, stickIce])
            ice.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(ice, alpha, IceFadeSpeed);
    }
}
