namespace KAVRO.Pet;

/// <summary>A piece of floor that tells where it is tapped.</summary>
public sealed class ControllerGround : Component, IPointerDown, IPointerUp
{
    /// <summary>The place in the home that was tapped.</summary>
    public event Action<Vector3>? OnMouseUpAction;

    protected override void OnWake() => ObjectReferences.groundController.Add(this);

    /// <summary>Taps that meet a button or a panel never get here.</summary>
    public void OnPointerDown(PointerEvent e) { }

    public void OnPointerUp(PointerEvent e)
    {
        if (PermissionsSystem.GetInstance().IfGroundClickAvailable() && e.Over == Object)
            OnMouseUpAction?.Invoke(e.Point);
    }
}
