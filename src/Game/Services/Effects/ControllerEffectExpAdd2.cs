namespace KAVRO.Services;

/// <summary>A star of experience that flies from one place of the interface through others to the last, where it fades.</summary>
public sealed class ControllerEffectExpAdd2 : ControllerEffectBase
{
    const float Speed = 1000;
    const float Near = 10;
    const float FadeSpeed = 2;
    const float FadeSeconds = 2;

    /// <summary>Of the ribbon, in opacity a second.</summary>
    const float RibbonFadeSpeed = 6;

    [Set] public UiImage background;
    [Set] public UiRect trail;
    [Set] public Trail ribbon;
    [Set] public Animator animator;

    readonly Queue<(UiRect Target, Vector2 Offset)> moveToList = [];
    Vector3 backgroundDefaultScale;
    Vector3 trailDefaultScale;
    Vector2 moveToOffset;
    bool isActive;

    /// <summary>Where the present target was in the frame before.</summary>
    Vector3 targetPlace;
    float ribbonOpacity;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        backgroundDefaultScale = background.Node.LocalScale;
        trailDefaultScale = trail.LocalScale;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        SetScale(1);
        background.Colour = background.Colour.WithAlpha(0);
        isActive = false;
        ribbonOpacity = 0;
        moveToList.Clear();
        animator.Play("Idle");
    }

    /// <summary>1 is its full size.</summary>
    public void SetScale(float percent) =>
        (background.Node.LocalScale, trail.LocalScale) = (backgroundDefaultScale * percent, trailDefaultScale * percent);

    public void Activate(UiRect moveFrom, UiRect moveTo, Vector2 startOffset = default) => Activate(moveFrom, [moveTo], [], startOffset);

    /// <param name="moveToOffset">Beside the targets, in their order; the rest are flown to exactly.</param>
    public void Activate(UiRect moveFrom, IReadOnlyList<UiRect> moveTo, IReadOnlyList<Vector2>? moveToOffset = null, Vector2 startOffset = default)
    {
        isActive = true;
        GetModifier<ModifierColorAlphaChange>().Activate(background, 1, FadeSpeed);
        Node.SetParent(moveFrom);
        Rect.AnchoredPosition = startOffset;
        for (var i = 0; i < moveTo.Count; i++)
            moveToList.Enqueue((moveTo[i], moveToOffset?.Count > i ? moveToOffset[i] : Vector2.Zero));
        GoOn();
        Node.LocalScale = Vector3.One;
        Node.LocalRotation = Quaternion.Identity;
    }

    /// <summary>The next target is where it hangs from now on, so that it follows a panel that moves.</summary>
    void GoOn()
    {
        var (target, offset) = moveToList.Dequeue();
        Node.SetParent(target);
        moveToOffset = offset;
        targetPlace = target.Position;
    }

    /// <summary>
    /// It belongs to the star and fades with it. While the target itself moves, with the camera or with its panel, the ribbon
    /// would show that way, and not the star's: then there is none.
    /// </summary>
    void UpdateRibbon()
    {
        var place = Node.Parent!.Position;
        ribbonOpacity = ModifierBase.CalculateValue(ribbonOpacity, place == targetPlace ? 1 : 0, RibbonFadeSpeed);
        targetPlace = place;
        if (ribbonOpacity == 0)
            ribbon.Clear();
        ribbon.Colour = Colour.White.WithAlpha(ribbonOpacity * background.Colour.A * background.Colour.A);
    }

    protected override void UpdateInherit()
    {
        if (!isActive)
            return;
        UpdateRibbon();
        var way = moveToOffset - Rect.AnchoredPosition;
        Rect.AnchoredPosition += way * Math.Min(Speed * Clock.Delta / Math.Max(way.Length(), 1e-3f), 1);
        if (IfDestroyOrDestroyRequested() || Vector2.Distance(Rect.AnchoredPosition, moveToOffset) >= Near)
            return;
        if (moveToList.Count > 0)
        {
            GoOn();
            return;
        }
        GetModifier<ModifierColorAlphaChange>().Activate(background, 0, FadeSpeed);
        Destroy(FadeSeconds);
    }

    public override void Destroy(float time)
    {
        base.Destroy(time);
        foreach (var system in particles)
            system.Stop();
        animator.Trigger("ActionHide");
    }
}
