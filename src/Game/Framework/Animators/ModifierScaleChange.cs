/*
 * Steps the scale towards its target each frame and reports once the last axis is there.
 */
namespace KAVRO.Framework;

/// <summary>Scales its object at a constant speed, each axis on its own.</summary>
public sealed class ModifierScaleChange : ModifierBase
{
    Vector3 targetScale;
    float changeSpeed;

    public event Action<ModifierScaleChange>? OnChangeFinishedAction;

    public void Enable(Vector3 scale, float changeSpeed, float delay = 0)
    {
        targetScale = scale;
        this.changeSpeed = changeSpeed;
        Begin(delay);
    }

    public void Disable() => Deactivate();

    protected override void Step()
    {
        Node.LocalScale = CalculateValue(Node.LocalScale, targetScale, new(changeSpeed));
        // CalculateValue lands exactly on the target, so this can compare exactly. From 1 to (2,
        // 1.5, 1) at speed 1, Y arrives after 0.5 seconds, X and the report after 1.
        if (Node.LocalScale != targetScale)
            return;
        isActive = false;
        OnChangeFinishedAction?.Invoke(this);
    }
}
