/*
 * Moves the pet on and off the toilet and reports each change as finished after a short wait,
 * without clip events.
 */
namespace KAVRO.Pet;

/// <summary>Onto the toilet and down again: one trigger both ways.</summary>
public sealed class PlayerAnimationToilet : PlayerAnimation
{
    public enum ToiletAction { ACTIVATED, DEACTIVATED }

    ToiletAction toiletAction = ToiletAction.DEACTIVATED;
    readonly Tolvex_Timer timer = new();

    public void Activate() => Change(ToiletAction.ACTIVATED, 0.3f);
    public void Deactivate() => Change(ToiletAction.DEACTIVATED, 0.4f);
    public bool ActivateFinished() => toiletAction == ToiletAction.ACTIVATED && timer.IfReady();
    public bool DeactivateFinished() => toiletAction == ToiletAction.DEACTIVATED && timer.IfReady();

    void Change(ToiletAction to, float seconds)
    {
        // Since the same trigger serves both ways, a repeated Activate would otherwise send the
        // pet down again.
        if (toiletAction == to)
            return;
        toiletAction = to;
        timer.Wait(seconds);
        animator.Trigger("ToiletAction");
    }
}
