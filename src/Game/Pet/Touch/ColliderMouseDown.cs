namespace KAVRO.Pet;

/// <summary>Tells when its collider is pressed.</summary>
public sealed class ColliderMouseDown : Component, IPointerDown
{
    public event Action? OnMouseDownAction;

    public void OnPointerDown(PointerEvent e) => OnMouseDownAction?.Invoke();
}
