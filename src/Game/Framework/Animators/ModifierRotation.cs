/*
 * Stores a goal and a speed on Activate, then turns the object by one step a frame until the rest
 * fits into a step. A pause holds back the frames and the delay together, and a new start lifts
 * it.
 */
namespace KAVRO.Framework;

/// <summary>Turns its object towards a rotation the shortest way, that many degrees a second.</summary>
public sealed class ModifierRotation : ModifierBase
{
    Quaternion targetQuaternion;
    float speed;
    bool isPaused;

    public event Action<ModifierRotation>? OnFinishAction;

    /// <summary>The target's Euler angles are the axis times the angle.</summary>
    public void Activate(float angle, Vector3 axis, float speed, float delay = 0) => Activate(Turn.Euler(axis * angle), speed, delay);

    public void Activate(Quaternion targetQuaternion, float speed, float delay = 0)
    {
        this.targetQuaternion = Turn.Normal(targetQuaternion);
        this.speed = speed;
        isPaused = false;
        delayTimer.Resume();
        Begin(delay);
    }

    public void Pause()
    {
        isPaused = true;
        delayTimer.Pause();
    }

    public void Resume()
    {
        isPaused = false;
        delayTimer.Resume();
    }

    public bool IfPaused() => isPaused;

    protected override void OnFrame()
    {
        // While paused it still counts as active, since only the base class's frame is left out.
        if (!isPaused)
            base.OnFrame();
    }

    protected override void Step()
    {
        var step = speed * Clock.Delta;
        // Measured before the turn: at 90 degrees a second and a frame of 0.02 seconds the step is
        // 1.8, so a rest of 1.5 arrives.
        var arrives = Turn.Angle(Node.LocalRotation, targetQuaternion) <= step;
        Node.LocalRotation = Turn.Towards(Node.LocalRotation, targetQuaternion, step);
        if (!arrives)
            return;
        isActive = false;
        OnFinishAction?.Invoke(this);
    }
}
