using System.Collections;

namespace KAVRO.Framework;

/// <summary>Keeps its object upright and turned towards another, until it is stopped.</summary>
public sealed class LookAt : Component
{
    float rotateSpeed = 100;
    Routine? lookAtTarget;

    public event Action? OnLookAtStart, OnLookAtStop;

    public void LookAtStart(SceneNode target)
    {
        lookAtTarget?.Stop();
        lookAtTarget = StartRoutine(LookAtTarget(target));
        OnLookAtStart?.Invoke();
    }

    public void LookAtStop()
    {
        lookAtTarget?.Stop();
        OnLookAtStop?.Invoke();
    }

    /// <summary>Degrees a second.</summary>
    public void SetRotateSpeed(float value) => rotateSpeed = value;

    IEnumerator LookAtTarget(SceneNode target)
    {
        while (target.Alive())
        {
            var direction = (target.Position - Node.Position) with { Y = 0 };
            if (direction.LengthSquared() > 1e-8f) // straight above or below there is nowhere to turn
                Node.Rotation = Turn.Towards(Node.Rotation, Turn.Look(direction), rotateSpeed * Clock.Delta);
            yield return null;
        }
    }
}
