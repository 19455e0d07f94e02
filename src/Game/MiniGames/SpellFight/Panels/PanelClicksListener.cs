/*
 * Tells taps by comparing the release with the press. OnPointerDown starts a timer and notes the
 * place; OnPointerUp raises OnActionClick if the timer is still running and the pointer has stayed
 * near. The clear image is there to receive the touches.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Lies unseen over the field, and tells of short taps: not of long presses, nor of drags.</summary>
public sealed class PanelClicksListener : PanelBase, IPointerDown, IPointerUp
{
    const float LongestTap = 0.5f;
    const float FarthestTap = 40;

    readonly KAVRO_Timer pointerUpWaitAsClickTimer = new();
    Vector2 pointerDownPosition;

    public event Action<Vector2>? OnActionClick;

    public static UiRect Build() => new UiRect(nameof(PanelClicksListener))
    {
        new PanelClicksListener(),
        new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
    }.Stretch();

    public void OnPointerDown(PointerEvent e)
    {
        // A position of exactly zero is passed over here and on release, and leaves the last press
        // as it was noted.
        if (e.Position == Vector2.Zero)
            return;
        pointerUpWaitAsClickTimer.Wait(LongestTap);
        pointerDownPosition = e.Position;
    }

    public void OnPointerUp(PointerEvent e)
    {
        // A release after 0.3 seconds and 25 units away is a tap; one after 0.6 seconds, or 50
        // units away, is not.
        if (e.Position != Vector2.Zero && !pointerUpWaitAsClickTimer.IfReady()
            && e.Position.IfCloserToTargetThan(pointerDownPosition, FarthestTap))
            OnActionClick?.Invoke(e.Position);
    }
}
