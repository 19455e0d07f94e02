using System.Collections;

namespace KAVRO.Framework;

/// <summary>Turns its object until it is near a rotation.</summary>
public sealed class RotateTo3D : Component
{
    float rotateSpeed = 50;
    float stopDistance = 0.2f;
    Routine? rotateTo;

    public event Action? OnRotateStart, OnRotateStop;

    public void RotateToStart(Quaternion rotateTo)
    {
        this.rotateTo?.Stop();
        // one that ends at once has told its listeners, who may have started the next
        if (StartRoutine(RotateTo(rotateTo)) is { Running: true } started)
            this.rotateTo = started;
        OnRotateStart?.Invoke();
    }

    public void RotateToStop() => rotateTo?.Stop();

    /// <summary>Degrees a second.</summary>
    public RotateTo3D SetRotateSpeed(float value)
    {
        rotateSpeed = value;
        return this;
    }

    public float GetRotateSpeed() => rotateSpeed;

    /// <summary>Degrees.</summary>
    public void SetStopDistance(float value) => stopDistance = value;
    public float GetStopDistance() => stopDistance;

    IEnumerator RotateTo(Quaternion to)
    {
        while (Turn.Angle(Node.Rotation, to) > stopDistance)
        {
            Node.Rotation = Turn.Towards(Node.Rotation, to, rotateSpeed * Clock.Delta);
            yield return null;
        }
        OnRotateStop?.Invoke();
    }
}
