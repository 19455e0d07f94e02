namespace KAVRO.Framework;

/// <summary>
/// Fades what slides off the screen, so that it is gone before something else lies in its place. It takes no taps from then on.
/// </summary>
public sealed class FadeAway : Component
{
    const float Speed = 9;

    UiGroup group;

    public bool IsLeaving { get; set; }

    protected override void OnWake() => group = Object.GetOrAdd<UiGroup>();

    protected override void OnFrame()
    {
        group.BlocksTaps = !IsLeaving;
        group.Opacity = ModifierBase.CalculateValue(group.Opacity, IsLeaving ? 0 : 1, Speed);
    }
}
