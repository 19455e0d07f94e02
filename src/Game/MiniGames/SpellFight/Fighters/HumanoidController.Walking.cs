namespace KAVRO.MiniGames.SpellFight;

// the walk to a place, and being thrown
partial class HumanoidController
{
    const float BaseSpeed = 3;
    const float Acceleration = 5;

    /// <summary>
    /// Frames on one spot after which it looks for its way anew; a player under a strict order counts faster.
    /// </summary>
    const int StuckFrames = 60;
    const int PlayerImpatience = 20;

    Vector3 movingTo;
    Vector2 prevPosition;
    float stopDistance;

    /// <summary>Squared.</summary>
    float startDistance;
    float moveingSpeed;
    float moveSpeedAdditional;
    int prevPositionRepeatTimes;
    bool isMovingTo;
    bool isMovingEnable = true;

    public void MoveTo(Vector3 position, float stopDistance)
    {
        movingTo = position;
        this.stopDistance = stopDistance;
        startDistance = SqrWayLeft();
        UpdateMoveSpeed();
        hashNavMeshAgent.ClearWay();
        hashNavMeshAgent.Destination = position;
        hashNavMeshAgent.TurnSpeed = 0;
        hashNavMeshAgent.Acceleration = Acceleration;
        isMovingTo = true;
        hashAnimator.Set("IsMoveing", true);
    }

    /// <summary>An order from outside, which its route waits for; one that it must obey also ends its fighting.</summary>
    public void MoveToImportant(Vector3 position, float stopDistance, bool isMoveToMust)
    {
        MoveTo(position, stopDistance);
        if (isMoveToMust)
            humanoidAi.MoveToMust();
        else
            humanoidAi.MoveToImportant();
    }

    public void MoveToWarp(Vector3 position) => hashNavMeshAgent.Warp(position);
    public bool IfMoveingTo() => isMovingTo;
    public bool IfMoveToFinished() => !isMovingTo;

    /// <summary>By squared distances: half of the way is 75.</summary>
    public int DistanceTraveledPercent() => startDistance == 0 ? 100 : 100 - (int)(SqrWayLeft() * 100 / startDistance);

    /// <summary>Along the floor: who hovers would otherwise never arrive at a place on it.</summary>
    float SqrWayLeft() => (movingTo - GetPosition()).Level().LengthSquared();

    void MoveToUpdate()
    {
        if (SqrWayLeft() < stopDistance * stopDistance)
        {
            StopWalk();
            return;
        }
        var position = new Vector2(GetPosition().X.Floor(1), GetPosition().Z.Floor(1));
        if (position != prevPosition)
        {
            prevPosition = position;
            prevPositionRepeatTimes = 0;
            return;
        }
        prevPositionRepeatTimes++;
        if (gameObjectType == GameObjectType.PLAYER && humanoidAi.IfMoveToMust())
            prevPositionRepeatTimes += PlayerImpatience;
        if (prevPositionRepeatTimes < StuckFrames)
            return;
        prevPositionRepeatTimes = 0;
        if (hashNavMeshAgent.Remaining == 0)
        {
            // the place lies a little off the floor, and this is as near as one can come
            StopWalk();
            return;
        }
        hashNavMeshAgent.ClearWay();
        hashNavMeshAgent.Destination = movingTo;
    }

    void StopWalk()
    {
        hashNavMeshAgent.Stopped = true;
        isMovingTo = false;
        hashAnimator.Set("IsMoveing", false);
    }

    // --- speed

    public float GetMoveSpeed() => moveingSpeed;

    public void UpdateMoveSpeed()
    {
        moveingSpeed = isMovingEnable ? Math.Max(0, BaseSpeed + moveSpeedAdditional) : 0;
        hashNavMeshAgent.Speed = moveingSpeed;
    }

    public void IncreaseSpeed(float value)
    {
        moveSpeedAdditional += value;
        UpdateMoveSpeed();
    }

    public void ReduceSpeed(float value) => IncreaseSpeed(-value);

    public void DisableMovement(bool resetPath = true)
    {
        isMovingEnable = false;
        if (resetPath)
            hashNavMeshAgent.ClearWay();
        hashNavMeshAgent.Stopped = true;
        UpdateMoveSpeed();
    }

    /// <summary>The dead stay put, whatever they were in the middle of.</summary>
    public void EnableMovement(bool reactivatePrevMovement = false)
    {
        if (isDead)
            return;
        isMovingEnable = true;
        UpdateMoveSpeed();
        if (reactivatePrevMovement && isMovingTo)
            hashNavMeshAgent.Destination = movingTo;
    }

    // --- turning, and being thrown

    public void Rotate(Vector3 lookDirection) => hashHumanoidMove.Rotate(lookDirection);
    public void RotateToTarget(Vector3 position) => hashHumanoidMove.RotateToTarget(position);

    /// <summary>Acts for one physics step.</summary>
    public void AddForce(Vector3 forceVector, float force)
    {
        if (!isDead && !hashHumanoidJumpMode.IfJumpModeActive())
            hashNavMeshAgent.Push(forceVector * (force * Clock.PhysicsStep / Numbers.Mass));
    }

    /// <summary>A blast: it pushes, and who has legs rolls.</summary>
    public void Throw(Vector3 direction, float force)
    {
        (this as BotController)?.ExplosionAction(direction);
        AddForce(direction, force);
    }
}
