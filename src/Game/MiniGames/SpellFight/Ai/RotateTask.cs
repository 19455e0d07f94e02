/*
 * Gives the facing tasks their common base and three kinds: along the walk, at a fixed place, or
 * at a node that may move. HumanoidAI calls Update between decisions, and each kind works out its
 * aim and hands it to RotateToTarget.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Where a fighter looks until its next decision.</summary>
public abstract class RotateTask(RotateTaskType rotateTaskType)
{
    public RotateTaskType GetRotateTaskType() => rotateTaskType;
    public abstract void Update();
}

public sealed class RotateToMoveVector(HumanoidController fighter) : RotateTask(RotateTaskType.ROTATE_TO_MOVE_VECTOR)
{
    /// <summary>
    /// The aim is the fighter's own place plus its velocity, a point that lies ahead on its current
    /// course.
    /// </summary>
    public override void Update() => fighter.RotateToTarget(fighter.GetPosition() + fighter.GetNavMeshAgent().Velocity);
}

public sealed class RotateToPosition(HumanoidController fighter, Vector3 position)
    : RotateTask(RotateTaskType.ROTATE_TO_MOVE_POINT)
{
    public Vector3 GetPosition() => position;
    public override void Update() => fighter.RotateToTarget(position);
}

public sealed class RotateToTransform(RotateTaskType type, HumanoidController fighter, SceneNode transform) : RotateTask(type)
{
    public SceneNode GetTransform() => transform;

    public override void Update()
    {
        // The node can vanish between two decisions; the fighter then gets no new order to turn.
        if (transform.Alive())
            fighter.RotateToTarget(transform.Position);
    }
}
