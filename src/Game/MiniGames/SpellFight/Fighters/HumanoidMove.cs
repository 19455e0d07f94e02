/*
 * Turns the fighter by a share of the missing angle per call, and each frame gives the animator
 * the walking direction relative to the body. Root motion from the animator's Carried event is
 * mixed with MoveInput and moves the node directly, apart from the walker. The subclasses decide
 * when the step direction is refreshed.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Turns a fighter, and tells its animator which way it steps as seen from itself.</summary>
public abstract class HumanoidMove(HumanoidController humanoidController) : Component
{
    protected readonly HumanoidController humanoidController = humanoidController;
    Vector3 velocity;

    /// <summary>A wish to move by itself, as seen from the fighter. In a match the walker does all moving.</summary>
    public Vector3 MoveInput { get; set; }

    static IHumanoidMoveSettings Settings => ObjectReferences.botSettings;

    protected abstract bool IfStepping();

    protected override void OnStart() => humanoidController.GetAnimator().Carried += ListenerRootMotion;

    protected override void OnFrame()
    {
        if (!humanoidController.IfPaused() && IfStepping())
            UpdateLocomotionAnimationParameters();
    }

    /// <summary>One frame's worth.</summary>
    public void Rotate(Vector3 faceDirection)
    {
        var angle = Node.YawTo(faceDirection);
        var step = angle * Clock.Delta * Settings.GetRotateSpeed();
        // Keeps the remaining angle within the maximum. With 90 degrees to go, a plain step of 9
        // and a maximum of 60, the step is raised to 30, so 60 are left.
        step = Math.Clamp(step, angle - Settings.GetMaxAngle(), angle + Settings.GetMaxAngle());
        Node.Rotation = Turn.Euler(0, step, 0) * Node.Rotation;
    }

    public void RotateToTarget(Vector3 position) => Rotate((position - Node.Position).Level().Unit());

    public void UpdateLocomotionAnimationParameters()
    {
        var heading = humanoidController.GetNavMeshAgent().Velocity.Unit();
        // From world to body: one who walks on but has turned a quarter aside gets a sidestep in X
        // instead of a stride in Z.
        var own = Vector3.Transform(heading, Quaternion.Inverse(Node.Rotation));
        humanoidController.GetAnimator().Set("X", own.X);
        humanoidController.GetAnimator().Set("Z", own.Z);
    }

    void ListenerRootMotion(Vector3 way, float turn)
    {
        if (humanoidController.IfPaused() || !humanoidController.IfFightMode())
            return;
        // Shortens only what is longer than 1, so a diagonal (1, 0, 1) isn't faster than a
        // straight wish, while a gentle one stays gentle.
        var input = MoveInput.LengthSquared() > 1 ? MoveInput.Unit() : MoveInput;
        var wished = Vector3.Transform(input, Node.Rotation) * Settings.GetMoveSpeed();
        velocity = Vector3.Lerp(velocity, wished, Clock.Delta * Settings.GetBlendSpeed());
        // At weight 0 the smoothed wish alone moves the fighter, at 1 the clip alone.
        Node.Position += Vector3.Lerp(velocity * Clock.Delta, way, Settings.GetRootMotionWeight());
    }
}

public sealed class BotMove(HumanoidController fighter) : HumanoidMove(fighter)
{
    protected override bool IfStepping() => humanoidController.IfFightMode() && humanoidController.IfMoveingTo();
}

/// <summary>For both kinds of robot.</summary>
public sealed class RobotMove(HumanoidController fighter) : HumanoidMove(fighter)
{
    protected override bool IfStepping() => humanoidController.IfMoveingTo();
}
