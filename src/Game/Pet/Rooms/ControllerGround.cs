namespace KAVRO.Pet;

/// <summary>A piece of floor that tells where it is tapped.</summary>
public sealed class ControllerGround : Component, IPointerUp
{
    /// <summary>The place in the home that lies under the finger.</summary>
    public event Action<Vector3>? OnMouseUpAction;

    protected override void OnWake() => ObjectReferences.groundController.Add(this);

    public void OnPointerUp(PointerEvent e)
    {
        var isOverScreen = e.Over == null || e.Over.Node is UiRect;
        if (!isOverScreen && PermissionsSystem.GetInstance().IfGroundClickAvailable())
            OnMouseUpAction?.Invoke(e.Point);
    }
}
