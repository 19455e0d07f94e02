/*
 * Shows a number that moves off in a random direction from the moment it is enabled, begins to
 * fade when its timer runs out, and destroys itself once the fade is complete.
 */
namespace KAVRO.Race.Running;

/// <summary>A number of lost points that drifts away and fades.</summary>
public sealed class ControllerPlayersInfoPointsChange : ControllerUiBase
{
    const float ShownSeconds = 1.5f;
    const float FadeSpeed = 2;
    const float DriftSpeed = 200;
    const float DriftWay = 1000;

    [Set] UiText label;
    KAVRO_Timer? hideTimer;

    public static ControllerPlayersInfoPointsChange Build()
    {
        var marker = new ControllerPlayersInfoPointsChange();
        _ = new UiRect("PointsChange") { marker, new UiRect(marker.label = new("", 60, Palette.Alarm.Top), 0, 0, 200, 80) };
        return marker;
    }

    public void SetCount(int count) => label.Text = $"{count}";

    protected override void EnableInherit()
    {
        // The fade takes the alpha down to 0, so it is put back before the number shows.
        label.Colour = label.Colour.WithAlpha(1);
        hideTimer = new KAVRO_Timer().Wait(ShownSeconds);
        // Sine and cosine of one angle give a step of length 1, so the target is 1000 away in
        // whichever direction.
        var (sin, cos) = MathF.SinCos(Chance.Int(-180, 180));
        GetMoveTo().Activate(new(Rect.AnchoredPosition + new Vector2(cos, sin) * DriftWay, 0), new() { moveSpeed = DriftSpeed });
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref hideTimer))
            return;
        GetModifierColorAlphaChange().Activate(label, 0, FadeSpeed, OnActionComplete: _ => Destroy());
    }
}
