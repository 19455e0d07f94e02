using System.Collections;

namespace Tolvex;

/// <summary>The older mover of rooms and fights. Its first step comes inside the start, before the start is told.</summary>
public sealed class MoveTo3D : Component
{
    bool isLocalPosition;
    bool isStrictly = true;
    bool isLerpMovement;
    float moveSpeed = 1;
    float stopDistance = 0.05f;
    float sqrStartMagnitude;
    Vector3 moveVector;
    Vector3 startPosition;
    Routine? movingTo;

    public event Action<MoveTo3D>? OnMovingStart, OnMovingStop;

    /// <summary>Smoothly, that part of the way a second; or in a straight line, 500 times that many units a second.</summary>
    public void MoveToStart(Vector3 moveTo, float moveSpeed, bool isLocalPosition, bool isLerpMovement)
    {
        this.moveSpeed = moveSpeed;
        this.isLocalPosition = isLocalPosition;
        this.isLerpMovement = isLerpMovement;
        if (!isLerpMovement)
        {
            startPosition = Position;
            moveVector = KAVRO.Framework.KAVRO_Helper.GetMoveVectorToTarget(startPosition, moveTo);
            this.moveSpeed *= 500;
            sqrStartMagnitude = Vector3.DistanceSquared(startPosition, moveTo);
        }
        movingTo?.Stop();
        // one that ends at once has told its listeners, who may have started the next
        if (StartRoutine(MovingTo(moveTo)) is { Running: true } started)
            movingTo = started;
        OnMovingStart?.Invoke(this);
    }

    public void MoveToStart(Vector3 moveTo, float moveSpeed) => MoveToStart(moveTo, moveSpeed, isLocalPosition: false, isLerpMovement: true);
    public void MoveToStart(Vector3 moveTo) => MoveToStart(moveTo, moveSpeed);

    public void MoveToStop() => movingTo?.Stop();

    /// <summary>From now on movements end near their point, not on it.</summary>
    public void DisableStrictlyMode() => isStrictly = false;

    public void SetMoveSpeed(float value) => moveSpeed = value;
    public float GetMoveSpeed() => moveSpeed;
    public void SetStopDistance(float value) => stopDistance = value;
    public float GetStopDistance() => stopDistance;
    public float GetCurrentDistance(Vector3 target) => Vector3.Distance(Position, target);
    public SceneNode GetTransform() => Node;
    public SceneNode GetHashTransform() => Node;

    Vector3 Position
    {
        get => isLocalPosition ? Node.LocalPosition : Node.Position;
        set
        {
            if (isLocalPosition)
                Node.LocalPosition = value;
            else
                Node.Position = value;
        }
    }

    IEnumerator MovingTo(Vector3 moveTo)
    {
        var distance = GetCurrentDistance(moveTo);
        while (distance > stopDistance)
        {
            distance = GetCurrentDistance(moveTo);
            if (isLerpMovement)
                Position = Vector3.Lerp(Position, moveTo, Math.Min(moveSpeed * Clock.Delta, 1));
            else
            {
                Position += moveVector * moveSpeed * Clock.Delta;
                if (Vector3.DistanceSquared(startPosition, Position) > sqrStartMagnitude)
                    break;
            }
            yield return null;
        }
        if (isStrictly)
            Position = moveTo;
        OnMovingStop?.Invoke(this);
    }
}
