/*
 * Blends the node's local scale between two ends: Activate records both and leaves time, delay and
 * callbacks to Begin of the base class, and Apply turns a share of the way into a scale.
 */
namespace KAVRO.Framework;

/// <summary>Scales its object within a given time.</summary>
public sealed class ModifierScaleChangeTime : ModifierOverTime<ModifierScaleChangeTime>
{
    Vector3 valueFrom;
    Vector3 valueTo;

    public void Activate(Vector3 valueTo, float speedInSeconds, float delay = 0,
        Action<ModifierScaleChangeTime>? OnActionUpdate = null, Action<ModifierScaleChangeTime>? OnActionComplete = null)
    {
        // Read at the call, before any delay has passed, so a later change of scale doesn't move
        // the starting point.
        valueFrom = Node.LocalScale;
        this.valueTo = valueTo;
        Begin(speedInSeconds, delay, OnActionUpdate, OnActionComplete);
    }

    public Vector3 GetValueCurrent() => Node.LocalScale;

    /// <summary>
    /// At exactly 1 the target itself is set, so no rounding is left over; from 1 to 3, a share of
    /// 0.5 gives 2.
    /// </summary>
    protected override void Apply(float percent) => Node.LocalScale = percent == 1 ? valueTo : Vector3.Lerp(valueFrom, valueTo, percent);
}
