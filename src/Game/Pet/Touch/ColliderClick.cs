namespace KAVRO.Pet;

/// <summary>Tells when its collider is clicked.</summary>
public sealed class ColliderClick : Component, IPointerClick
{
    public event Action? OnColliderClickAction;

    public void OnPointerClick(PointerEvent e) => OnColliderClickAction?.Invoke();
}
