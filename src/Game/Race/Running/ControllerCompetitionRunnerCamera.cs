namespace KAVRO.Race.Running;

/// <summary>Follows a runner along the middle of the track.</summary>
public sealed class ControllerCompetitionRunnerCamera : Controller3DBase
{
    Controller3DBase? followTarget;
    float followTargetSpeed;
    Vector3 followTargetOffset;

    /// <param name="speed">The part of the remaining way that it makes up in a second.</param>
    public void SetFollowTarget(Controller3DBase controller, float speed, Vector3 offset)
    {
        followTarget = controller;
        followTargetSpeed = speed;
        followTargetOffset = offset;
    }

    public void SetFollowTargetSpeed(float speed) => followTargetSpeed = speed;
    public SceneNode? GetTargetFollowTransform() => followTarget?.Node;

    protected override void OnLate()
    {
        if (IfPaused() || !followTarget.Alive())
            return;
        var goal = (followTarget.Node.Position + followTargetOffset) with { X = 0 };
        Node.Position = Vector3.Lerp(Node.Position, goal, Clock.Delta * followTargetSpeed);
    }
}
