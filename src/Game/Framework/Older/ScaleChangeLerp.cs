/*
 * Moves the object's scale back and forth in the physics step while enabled, with isMaximizing as
 * the direction. The scale found at waking is the lower end and what Disable and DestroyScript put
 * back.
 */
namespace KAVRO.Framework;

/// <summary>Pulses between the normal scale and a larger one; only the width decides when it turns.</summary>
public sealed class ScaleChangeLerp : Component
{
    Vector3 normalScale;
    Vector3 maxScale;
    float scaleChangeSpeed;
    bool isMaximizing;
    bool isEnable;

    protected override void OnWake() => normalScale = Node.LocalScale == Vector3.Zero ? Vector3.One : Node.LocalScale;

    public ScaleChangeLerp Enable()
    {
        // Enabling again while it runs must not turn a shrinking pulse around.
        if (!isEnable)
            isEnable = isMaximizing = true;
        return this;
    }

    public ScaleChangeLerp Disable()
    {
        if (isEnable)
            Node.LocalScale = normalScale;
        isEnable = false;
        return this;
    }

    public bool IfEnable() => isEnable;

    public ScaleChangeLerp SetMaxScale(Vector3 value)
    {
        maxScale = value;
        return this;
    }

    /// <summary>The part of the way a second.</summary>
    public ScaleChangeLerp SetScaleChangeSpeed(float value)
    {
        scaleChangeSpeed = value;
        return this;
    }

    public void DestroyScript()
    {
        Node.LocalScale = normalScale;
        RemoveFromObject();
    }

    protected override void OnPhysicsStep()
    {
        if (!isEnable)
            return;
        Node.LocalScale = Vector3.Lerp(Node.LocalScale, isMaximizing ? maxScale : normalScale, Math.Min(scaleChangeSpeed * Clock.Delta, 1));
        // Lerp only nears its goal, so it turns 0.05 early: between 1 and 1.2 it grows until X
        // passes 1.15, then shrinks until X is below 1.05.
        isMaximizing = isMaximizing ? Node.LocalScale.X <= maxScale.X - 0.05f : Node.LocalScale.X < normalScale.X + 0.05f;
    }
}
