namespace KAVRO.Pet;

/// <summary>A way out that stands in the room itself.</summary>
public sealed class DefaultItemButtonExit : Component, IPointerClick
{
    bool isEnable = true;

    public event Action? OnClickAction;

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;

    /// <summary>Pulses up to that scale, to be seen.</summary>
    public void EnableScaleChange(Vector3 maxScale, float speed) =>
        Object.GetOrAdd<ScaleChangeLerp>().SetMaxScale(maxScale).SetScaleChangeSpeed(speed).Enable();

    public void DisableScaleChange() => Get<ScaleChangeLerp>()?.Disable();

    public void OnPointerClick(PointerEvent e) => OnClick();

    public void OnClick()
    {
        if (isEnable)
            OnClickAction?.Invoke();
    }
}
