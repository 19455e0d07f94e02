/*
 * Builds a "-1" that drifts in a random direction, fades and removes itself. Enabling it restores
 * the full colour, starts the delay, picks the direction and sets its end; each frame then moves
 * it and, once the timer is ready, thins it out.
 */
namespace KAVRO.Journey;

/// <summary>A spent step that drifts off and fades.</summary>
public sealed class ControllerStepPointsMinus : ControllerUiBase
{
    const float Speed = 70;
    const float FadeDelay = 0.5f;
    const float FadeSpeed = 2;
    /// <summary>
    /// Longer than the delay and the half second of fading together, so the text is gone before the
    /// object is.
    /// </summary>
    const float LifeSeconds = 3;

    readonly KAVRO_Timer hideToAlphaTimer = new();
    [Set] UiText stepPoints;
    Vector2 way;

    public static ControllerStepPointsMinus Build()
    {
        var minus = new ControllerStepPointsMinus();
        _ = new UiRect("StepPointsMinus", 0, 0, 120, 80) { minus, (minus.stepPoints = new("-1", 64, Palette.Alarm.Top)) };
        return minus;
    }

    protected override void EnableInherit()
    {
        stepPoints.Colour = stepPoints.Colour.WithAlpha(1);
        hideToAlphaTimer.Wait(FadeDelay);
        var (sin, cos) = MathF.SinCos(Chance.Int(-180, 180));
        way = new(cos, sin);
        Destroy(LifeSeconds);
    }

    protected override void UpdateInherit()
    {
        Rect.AnchoredPosition += way * Speed * Clock.Delta;
        // Max keeps the alpha from falling below zero on a long frame.
        if (hideToAlphaTimer.IfReady())
            stepPoints.Colour = stepPoints.Colour.WithAlpha(Math.Max(0, stepPoints.Colour.A - FadeSpeed * Clock.Delta));
    }
}
