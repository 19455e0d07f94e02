namespace KAVRO.Events.Hockey;

/// <summary>Follows the first finger that is put on it, and remembers where that was last.</summary>
public sealed class ControllerFingerTouch : Component, IPointerDown, IPointerDrag, IPointerUp
{
    Vector2 currentPosition;
    int? pointerID;

    public bool IfTouched() => pointerID != null;

    /// <summary>From the lower left corner.</summary>
    public Vector2 GetCurrentPosition() => currentPosition;
    public void SetDefaultPosition(Vector2 position) => currentPosition = position;

    public void OnPointerDown(PointerEvent e)
    {
        pointerID ??= e.Id;
        OnPointerDrag(e);
    }

    public void OnPointerDrag(PointerEvent e)
    {
        if (e.Id == pointerID && Object.GetAbove<UiCanvas>() is { } canvas)
            currentPosition = canvas.FromScreen(e.Position, Rect) + Rect.Size / 2;
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (e.Id == pointerID)
            pointerID = null;
    }
}
