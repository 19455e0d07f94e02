/*
 * Sets glowDot back to scale 1 at each enabling, so that a scale from an earlier use doesn't stay.
 */
namespace KAVRO.Services;

public sealed class ControllerEffectNewItemOpened : ControllerEffectBase
{
    [Set] public Particles glowDot;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        SetGlowDotScale(1);
    }

    public void SetGlowDotScale(float scale) => glowDot.Scale = scale;
}
