namespace KAVRO.Framework;

/// <summary>
/// Changes one value of its object over game time. A start replaces what ran before and goes on from the value the
/// object has; nothing moves inside the start itself. While idle it costs nothing.
/// </summary>
public abstract class ModifierBase : Component
{
    protected readonly KAVRO_Timer delayTimer = new();
    protected bool isActive;

    public virtual SceneNode GetTransform() => Node;
    public virtual UiRect? GetRectTransform() => Node as UiRect;
    public virtual SceneObject GetSceneObject() => Object;

    /// <summary>Waiting for its delay, or running.</summary>
    public virtual bool IfActive() => isActive;

    /// <summary>The value stays where it is, and nothing is reported.</summary>
    public virtual void Deactivate() => isActive = false;

    protected void Begin(float delay)
    {
        delayTimer.Wait(delay);
        isActive = SwitchedOn = true;
    }

    protected override void OnFrame()
    {
        if (!isActive)
            SwitchedOn = false;
        else if (delayTimer.IfReady())
            Step();
    }

    /// <summary>One frame. Whoever arrives clears <see cref="isActive"/> before telling, so that a listener may start it again.</summary>
    protected virtual void Step() { }

    /// <summary>One frame's way at that speed a second; it lands on the target, never beyond.</summary>
    public static float CalculateValue(float currentValue, float targetValue, float speed)
    {
        var (way, step) = (targetValue - currentValue, speed * Clock.Delta);
        // a rest smaller than the arithmetic's error would cost a frame of its own
        return MathF.Abs(way) <= step + 1e-5f ? targetValue : currentValue + MathF.CopySign(step, way);
    }

    /// <summary>Each axis goes at the full speed and arrives on its own.</summary>
    protected static Vector3 CalculateValue(Vector3 current, Vector3 target, Vector3 speed) => new(
        CalculateValue(current.X, target.X, speed.X), CalculateValue(current.Y, target.Y, speed.Y), CalculateValue(current.Z, target.Z, speed.Z));

    public static Colour CalculateValue(Colour current, Colour target, float speed) => new(
        CalculateValue(current.R, target.R, speed), CalculateValue(current.G, target.G, speed),
        CalculateValue(current.B, target.B, speed), CalculateValue(current.A, target.A, speed));
}
