namespace KAVRO.Pet;

/// <summary>
/// Tells where its object would be if it followed the finger, in each frame from press to release. It moves nothing itself.
/// </summary>
public sealed class ColliderMouseDrag : Component, IPointerDown, IPointerUp
{
    PointerEvent? finger;
    Vector3 screenPoint;
    Vector3 mouseDownPosition;
    bool isEnable;

    /// <summary>The start comes with the way from the finger to the object, the others with places.</summary>
    public event Action<Vector3>? OnMouseDragStart, OnMouseDragAction, OnMouseDragStop;

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;

    public void OnPointerDown(PointerEvent e)
    {
        if (Camera.Main is not { } camera)
            return;
        // remembered in any case: the press may lead to where it counts
        finger = e;
        screenPoint = camera.ToScreen(Node.Position);
        mouseDownPosition = Node.Position - UnderFinger(camera, e);
        if (isEnable)
            OnMouseDragStart?.Invoke(mouseDownPosition);
    }

    protected override void OnFrame()
    {
        if (isEnable && finger is { Held: true } && Camera.Main is { } camera)
            OnMouseDragAction?.Invoke(UnderFinger(camera, finger) + mouseDownPosition);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (isEnable && finger == e && Camera.Main is { } camera)
            OnMouseDragStop?.Invoke(UnderFinger(camera, e) + mouseDownPosition);
        finger = null;
    }

    Vector3 UnderFinger(Camera camera, PointerEvent e) => camera.FromScreen(new(e.Position, screenPoint.Z));
}
