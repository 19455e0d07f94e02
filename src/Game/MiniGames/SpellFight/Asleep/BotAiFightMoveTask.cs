/*
 * Steers a pup's walker through small tasks that each name a destination. Update asks
 * GetDestination and, if there is one, writes it to the walker with the task's speeds; NeedUpdate
 * tells the caller when a task has run its course. Most destinations are offsets from the body's
 * present place, so they move along with it and the task needs repeated updates to keep the pup
 * going.
 */
namespace KAVRO.MiniGames.SpellFight.AiTasks;

/// <summary>The older tasks, which steer a pup's walker directly. No mind of today picks them.</summary>
public abstract class BotAiFightMoveTask(float moveSpeed, float angularSpeed = 0)
{
    /// <summary>Nothing leaves the walker as it is.</summary>
    protected abstract Vector3? GetDestination(SceneNode body);

    public virtual bool NeedUpdate(BotController bot) => false;

    public virtual void Update(BotController bot)
    {
        // On null, the walker's destination and both speeds stay as they were last set.
        if (GetDestination(bot.Node) is not { } destination)
            return;
        var walker = bot.GetNavMeshAgent();
        walker.Destination = destination;
        walker.Speed = moveSpeed;
        // Tasks that pass no angular speed set this to 0.
        walker.TurnSpeed = angularSpeed;
    }
}

public sealed class QzMoveBackAndRotate(float moveSpeed) : BotAiFightMoveTask(moveSpeed)
{
    /// <summary>
    /// One unit behind the body, measured anew in each update, so the pup keeps backing away.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) => body.Position - body.Forward;
}

public sealed class QzMoveFrontAndRotate(float moveSpeed) : BotAiFightMoveTask(moveSpeed)
{
    protected override Vector3? GetDestination(SceneNode body) => body.Position + body.Forward;
}

/// <summary>Sideways, away from the side that the target is on.</summary>
public sealed class QzMoveStrafeAndRotate(SceneNode target, float moveSpeed) : BotAiFightMoveTask(moveSpeed)
{
    /// <summary>
    /// A negative local X puts the target on the left, and the step then goes right. A target
    /// straight ahead has 0 and sends it left.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) =>
        body.Position + (body.ToLocal(target.Position).X < 0 ? body.Right : -body.Right);
}

public sealed class KeepDistance(SceneNode target, float moveSpeed, float keepDistance, float keepDistanceAccuracy)
    : BotAiFightMoveTask(moveSpeed)
{
    protected override Vector3? GetDestination(SceneNode body) =>
        body.Position + DistanceTask.Correction(target.Position - body.Position, keepDistance, keepDistanceAccuracy);

    public override void Update(BotController bot)
    {
        base.Update(bot);
        // This must follow the base update, which sets the destination. When the correction adds
        // nothing, the destination is the pup's own place and the walker halts; otherwise the same
        // line sets it going again.
        bot.GetNavMeshAgent().Stopped = bot.GetNavMeshAgent().Destination == bot.GetPosition();
    }
}

public sealed class MoveToPositionFight(Vector3 position, float moveSpeed, float angularSpeed)
    : BotAiFightMoveTask(moveSpeed, angularSpeed)
{
    const float ArrivalDistance = 2;

    /// <summary>
    /// A body whose walker is missing or switched off gets no destination.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) => body.Object.Get<Walker>()?.SwitchedOn == true ? position : null;
    /// <summary>
    /// True within 2 units of the place, when the walk has done its work.
    /// </summary>
    public override bool NeedUpdate(BotController bot) => bot.GetPosition().IfCloserToTargetThan(position, ArrivalDistance);
}

public sealed class MoveToTargetFight(SceneNode target, float moveSpeed, float angularSpeed)
    : BotAiFightMoveTask(moveSpeed, angularSpeed)
{
    /// <summary>
    /// Once the target is gone, the walker keeps its last destination, and NeedUpdate turns true.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) => target.Alive() ? target.Position : null;
    public override bool NeedUpdate(BotController bot) => !target.Alive();
}

/// <param name="strafeSide">1 is to the right, -1 to the left.</param>
public sealed class StrafeCircleMovement(float moveSpeed, int strafeSide) : BotAiFightMoveTask(moveSpeed)
{
    /// <summary>
    /// The step follows the body's own right side, so the path bends into a circle only as the body
    /// turns.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) => body.Position + body.Right * strafeSide;
}

public sealed class StrafeCircleMovementKeepDistance(
    SceneNode target, float moveSpeed, float keepDistance, float keepDistanceAccuracy, int strafeSide)
    : BotAiFightMoveTask(moveSpeed)
{
    /// <summary>
    /// Adds the sideways step and the distance correction, so the pup circles and mends its
    /// distance in one movement.
    /// </summary>
    protected override Vector3? GetDestination(SceneNode body) => body.Position + body.Right * strafeSide
        + DistanceTask.Correction(target.Position - body.Position, keepDistance, keepDistanceAccuracy);
}
