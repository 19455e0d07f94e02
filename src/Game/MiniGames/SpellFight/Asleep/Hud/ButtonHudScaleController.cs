/*
 * Animates a button's scale from a few flags. Presses, AttractAttention and the repeating timer
 * only set flags; OnFrame then runs at most one movement per frame, and ScaleTo reports when that
 * movement has arrived so that its flag can fall. A pulse is two movements, Swell and then Settle.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A button that shrinks while it is pressed, and swells to be noticed.</summary>
public class ButtonHudScaleController : HudButton, IWidgetPress
{
    /// <summary>
    /// At speed 1 a press from 1 to 0.75 takes half a second, and the swelling from 1 to 1.2 takes
    /// 0.4.
    /// </summary>
    const float ScalePerSecond = 0.5f;
    const float PulseScale = 1.2f;

    KAVRO_Timer? attractAttentionAnimationTimer;
    float attractAttentionAnimationDelay;
    float deactivateScale = 0.75f;
    float animationSpeed = 1;
    bool normalizeAnimationSpeedAfterAnimationFinish;
    bool activateButton;
    bool deactivateButton;
    bool attractAttention;
    bool normalize;
    bool isPressed;

    public virtual MusicType OnClickPlaySound() => MusicType.button_click_1;

    public override void OnClick()
    {
        base.OnClick();
        // An override that returns the zero value makes the button silent.
        if (OnClickPlaySound() != 0)
            ManagerMusic.Play(OnClickPlaySound());
    }

    public void OnPress()
    {
        // The same call reports both the press and the release, so isPressed flips each time. A
        // waiting pulse is dropped in favour of the finger.
        attractAttention = false;
        isPressed = !isPressed;
        if (isPressed)
            deactivateButton = true;
        else
            activateButton = true;
    }

    public ButtonHudScaleController SetDeactivateScale(float value)
    {
        deactivateScale = value;
        return this;
    }

    public ButtonHudScaleController SetAnimationSpeed(float value, bool normalizeAnimationSpeedAfterAnimationFinish)
    {
        // The speed multiplies presses and pulses alike. With the flag set it falls back to 1 when
        // a pulse has settled, not after a press.
        animationSpeed = value;
        this.normalizeAnimationSpeedAfterAnimationFinish = normalizeAnimationSpeedAfterAnimationFinish;
        return this;
    }

    public void AttractAttention() => attractAttention = true;
    /// <summary>
    /// Ends the repetition only; a pulse that has begun still runs to its end.
    /// </summary>
    public void AttractAttentionAnimationStop() => attractAttentionAnimationTimer = null;

    public void AttractAttentionAnimationStart(float delay)
    {
        attractAttentionAnimationDelay = delay;
        attractAttentionAnimationTimer = new();
    }

    protected override void OnFrame()
    {
        // The order is the priority. After a quick tap both press flags are set, and the button
        // shrinks fully before it grows again.
        if (deactivateButton)
            deactivateButton = !ScaleTo(new(deactivateScale, deactivateScale, 1), -1);
        else if (activateButton)
            activateButton = !ScaleTo(Vector3.One, 1);
        else if (attractAttention)
            Swell();
        else if (normalize)
            Settle();
        if (attractAttentionAnimationTimer?.IfReady() != true)
            return;
        // The timer is armed again before the pulse has run; a request made during a press waits
        // until the branches above are done.
        attractAttentionAnimationTimer.Wait(attractAttentionAnimationDelay);
        attractAttention = true;
    }

    void Swell()
    {
        if (!ScaleTo(new(PulseScale), 1))
            return;
        attractAttention = false;
        normalize = true;
    }

    void Settle()
    {
        normalize = !ScaleTo(Vector3.One, -1);
        if (!normalize && normalizeAnimationSpeedAfterAnimationFinish)
            SetAnimationSpeed(1, false);
    }

    /// <summary>One frame's growth or shrinking; true when it is there.</summary>
    bool ScaleTo(Vector3 goal, int direction)
    {
        var step = direction * ScalePerSecond * animationSpeed * Clock.Delta;
        var scale = Node.LocalScale + new Vector3(step, step, 0);
        // The direction turns the comparison round, so one test serves both ways: shrinking to
        // 0.75, a scale of 0.745 gives -0.005 * -1, which is past the goal, and the scale snaps to
        // 0.75. Only X is compared, since X and Y take the same step.
        var isThere = (scale.X - goal.X) * direction >= 0;
        Node.LocalScale = isThere ? goal : scale;
        return isThere;
    }
}

public sealed class ButtonHudQuestController : ButtonHudScaleController
{
    public override MusicType OnClickPlaySound() => MusicType.magic_sound_2;
}
