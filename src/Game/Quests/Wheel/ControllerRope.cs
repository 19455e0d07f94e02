namespace KAVRO.Quests;

/// <summary>Pulled down far enough and let go, it starts the wheel, once.</summary>
public sealed class ControllerRope : ControllerUiBase, IPointerDown, IPointerDrag, IPointerUp
{
    public const float RestY = 1440;
    public const float AwayY = 1900;
    const float LowestY = 760;
    const float SpinsBelowY = 1260;
    const float ReturnSpeed = 400;

    bool isDragEnable;

    public event Action? OnDragStart;

    /// <summary>With the power of the pull, from 1.14 to 1.9.</summary>
    public event Action<float>? OnActivate;

    public bool IfDragEnable() => isDragEnable;

    protected override void EnableInherit() => isDragEnable = true;

    public void OnPointerDown(PointerEvent e)
    {
        if (!isDragEnable)
            return;
        GetModifier<ModifierMoveTo>().Deactivate();
        OnDragStart?.Invoke();
    }

    public void OnPointerDrag(PointerEvent e)
    {
        if (!isDragEnable)
            return;
        var place = Rect.AnchoredPosition;
        Rect.AnchoredPosition = place with { Y = Math.Clamp(place.Y + GiveAt(place.Y) * e.Delta.Y, LowestY, RestY) };
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!isDragEnable)
            return;
        var place = Rect.AnchoredPosition;
        if (place.Y < SpinsBelowY)
        {
            isDragEnable = false;
            OnActivate?.Invoke(RestY / place.Y);
        }
        MoveToEnable(place with { Y = RestY }, new() { moveSpeed = ReturnSpeed });
    }

    /// <summary>Units for a pixel: the further it is pulled, the stiffer it gets.</summary>
    static float GiveAt(float y) => y switch
    {
        > 1200 => 2.4f,
        > 1000 => 1.5f,
        > 900 => 0.72f,
        _ => 0.48f,
    };
}
