/*
 * Turns a chosen move type and rotate type into running task objects. SetTasks deals with the move
 * first and the turn second; each compares the wish with the current task and replaces it only if
 * type, target or place no longer fits. This matters because decisions repeat, and a new task
 * would lose the progress of the old one. The route, the dodge, the fight and the escort each have
 * a method, and the first three also switch the fight mode.
 */
using static KAVRO.MiniGames.SpellFight.MoveTaskType;
using static KAVRO.MiniGames.SpellFight.RotateTaskType;

namespace KAVRO.MiniGames.SpellFight;

// from a decision to its tasks: one that is already doing the right thing is kept
partial class HumanoidAI
{
    const float PatrolDistance = 2;
    const float EnemyDistance = 4;
    const float EnemyDistanceAccuracy = 0.5f;
    const float BehindAlly = 2;
    const float BehindAllyAccuracy = 0.5f;

    Vector3 Position => humanoidController.GetPosition();
    /// <summary>
    /// Without a waypoint this is the fighter's own position, so its distance is zero.
    /// </summary>
    Vector3 Waypoint => currentMoveToPoint?.GetPosition() ?? Position;

    /// <summary>
    /// The type is checked as well as the class, because walking behind an ally is also a
    /// MoveToPosition.
    /// </summary>
    bool IsHeadingForWaypoint =>
        moveTask is MoveToPosition walk && walk.GetMoveTaskType() == MOVE_TO_POSITION && walk.GetPosition() == Waypoint;

    protected void SetTasks(MoveTaskType move, RotateTaskType rotate)
    {
        SetMoveTask(move);
        SetRotateTask(rotate);
    }

    public void ActivateMoveTask(MoveTask task)
    {
        // The old task is told to end before it is let go.
        moveTask?.Deactivate();
        moveTask = task;
    }

    void SetMoveTask(MoveTaskType type)
    {
        if (type == MOVE_TO_POSITION)
        {
            FollowRoute();
            return;
        }
        // Any choice but the route drops a compulsory move, even if no ally or enemy is found
        // below and the current task runs on.
        isMoveToImportant = false;
        haveBeenInZone = true;
        if (type == EVADE_BULLET)
            Evade();
        else if (type == STAY_BEHIND_ALLY && GetTargetAlly() is { } ally)
            StayBehind(ally);
        else if (type is KEEP_DISTANCE or STRAFE_CIRCKE_MOVEMENT_KEEP_DISTANCE && GetTarget() is { } enemy)
            Engage(type, enemy);
    }

    void FollowRoute()
    {
        // A compulsory move isn't disturbed until it ends. That pass only resets it; the route is
        // taken up at the next decision.
        if (isMoveToImportant)
        {
            if (humanoidController.IfMoveToFinished())
                ResetMoveToMust();
            return;
        }
        humanoidController.DisableFightMode();
        if (currentMoveToPoint is not { } point)
            return;
        // Walks until within 2 units, then patrols. The flag set below keeps it patrolling when
        // the patrol itself leads farther than 2 from the waypoint.
        if (!patrolCurrentMoveToPoint && Position.IfFartherToTargetThan(Waypoint, PatrolDistance))
        {
            if (!IsHeadingForWaypoint)
                ActivateMoveTask(new MoveToPosition(MOVE_TO_POSITION, humanoidController, Waypoint));
        }
        else if (moveTask is not PatrolZone || moveTask.IfFinished())
        {
            patrolCurrentMoveToPoint = true;
            ActivateMoveTask(new PatrolZone(humanoidController, Waypoint, point.GetZoneWidth(), point.GetZoneLength()));
        }
    }

    void Evade()
    {
        if (IfEnemyWithin(SqrFightReach))
            humanoidController.EnableFightMode();
        else
            humanoidController.DisableFightMode();
        // A position to stay close to goes before the waypoint as the place that dodges lean
        // towards.
        var reference = stayCloseToPosition != Vector3.Zero ? stayCloseToPosition : Waypoint;
        // If the current task is no dodge, the left side is null and differs from any reference,
        // so a new one is made.
        if ((moveTask as EvadeBullets)?.GetMoveToPosition() != reference)
            ActivateMoveTask(new EvadeBullets(humanoidController, reference));
    }

    void Engage(MoveTaskType type, HumanoidController enemy)
    {
        humanoidController.EnableFightMode();
        if (moveTask is DistanceTask running && running.GetMoveTaskType() == type && running.GetTarget() == enemy)
            return;
        ActivateMoveTask(type == KEEP_DISTANCE
            ? new KeepDistance(humanoidController, enemy, EnemyDistance, EnemyDistanceAccuracy)
            : new StrafeCircleMovementKeepDistance(humanoidController, enemy, EnemyDistance, EnemyDistanceAccuracy));
    }

    void StayBehind(HumanoidController ally)
    {
        // Taken at the fighter's own height, so that a difference in level doesn't count as
        // distance.
        var spot = (ally.GetPosition() - ally.Node.Forward * BehindAlly) with { Y = Position.Y };
        // A walk to the waypoint isn't broken off for this, nor is a gap of up to 0.5 worth a new
        // task.
        if (!IsHeadingForWaypoint && Position.IfFartherToTargetThan(spot, BehindAllyAccuracy))
            ActivateMoveTask(new MoveToPosition(STAY_BEHIND_ALLY, humanoidController, spot));
    }

    void SetRotateTask(RotateTaskType type)
    {
        // Null for the turns that need no other fighter, and when the one needed isn't there.
        var other = type == ROTATE_TO_ENAMY ? GetTarget() : type == ROTATE_TO_ALLY ? GetTargetAlly() : null;
        // A task that follows no transform gives null on the left, which equals a missing other,
        // so the type alone decides.
        if (GetRotateTaskType() == type && (rotateTask as RotateToTransform)?.GetTransform() == other?.Node)
            return;
        // A turn to an enemy or ally that is missing ends in the last case, facing the way it
        // moves.
        rotateTask = other != null ? new RotateToTransform(type, humanoidController, other.Node)
            : type == ROTATE_TO_MOVE_POINT ? new RotateToPosition(humanoidController, Waypoint)
            : new RotateToMoveVector(humanoidController);
    }
}
