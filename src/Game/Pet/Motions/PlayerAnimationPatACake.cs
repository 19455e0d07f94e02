/*
 * Plays the clapping game on an animator layer of its own. Callers start it, report pressed hands,
 * and poll the state checks to learn which paw is up and how far its motion has got. Nothing here
 * enforces an order between these calls.
 */
using System.Collections;

namespace KAVRO.Pet;

/// <summary>Raises its paws one after the other and waits for the player's hands; the state machine keeps the order.</summary>
public sealed class PlayerAnimationPatACake : PlayerAnimation
{
    const int Layer = 2;

    /// <summary>
    /// Tells what was last asked for, not what the animator is showing.
    /// </summary>
    bool activateAnimation;

    public void ActivatePatACake()
    {
        activateAnimation = true;
        animator.Trigger("PatACakeActivate");
    }

    public void DeactivatePatACake()
    {
        activateAnimation = false;
        animator.Trigger("PatACakeDeactivate");
    }

    public bool IsActivated() => activateAnimation;
    public int GetLayerIndex() => Layer;

    public void PressedHand() => animator.Trigger("PressedHand");

    /// <summary>
    /// Returns at once; the routine fires the trigger when the wait is over, and the purr is
    /// requested with a further 0.4 of delay.
    /// </summary>
    public void PressedBothHand(float wait)
    {
        StartRoutine(Press());

        IEnumerator Press()
        {
            var timer = new KAVRO_Timer().Wait(wait);
            while (!timer.IfReady())
                yield return null;
            animator.Trigger("PressedBothHand");
            ManagerMusic.Play(MusicType.purr_at_start, delayExtra: 0.4f);
        }
    }

    /// <summary>
    /// Each paw has three states, asked for separately: the raising one, its idle and the waiting
    /// one. The names must match the animator's states on this layer.
    /// </summary>
    public bool PlayStartBothHand() => animator.InState("ladushki_both", Layer);
    public bool PlayBothIdleHand() => animator.InState("ladushki_both_idle", Layer);
    public bool PlayBothHand() => animator.InState("Ladushki_both_waiting", Layer);
    public bool PlayStartLeftHand() => animator.InState("ladushki_left", Layer);
    public bool PlayLeftIdleHand() => animator.InState("ladushki_left_idle", Layer);
    public bool PlayLeftHand() => animator.InState("Ladushki_left_waiting", Layer);
    public bool PlayStartRightHand() => animator.InState("ladushki_right", Layer);
    public bool PlayRightIdleHand() => animator.InState("ladushki_right_idle", Layer);
    public bool PlayRightHand() => animator.InState("Ladushki_right_waiting", Layer);
    public bool PlayJoy() => animator.InState("Joy", Layer);
}
