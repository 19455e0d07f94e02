/*
 * Steers a running pup and feeds its run clip. On each physics step it turns the node towards the
 * agent's wished way and sets Forward and Turn on the animator. The animator answers through
 * Carried with the way its clip has gone, which becomes the agent's velocity. In a fight, in
 * death, in a pause or with the animator off, both paths stand still.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Out of a fight a pup runs: its clip carries it forward, and this steers it along the walker's way.</summary>
public sealed class BotRunModeController(BotController bot) : Component
{
    const float ForwardAcceleration = 3;
    const float ForwardMlpSpeed = 5;
    const float TurnSpeed = 5;
    const float TurnSensitivity = 0.2f;
    const float MovingTurnSpeed = 5;

    Vector3 lastForward;
    float forward;
    /// <summary>
    /// Starts at 0 and closes in on 1, so the first run begins softly; it is not reset afterwards.
    /// </summary>
    float forwardMlp;
    bool isPaused;

    bool IsRunning => !isPaused && !bot.IfFightMode() && !bot.IfDead() && bot.GetAnimator().SwitchedOn;

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;

    protected override void OnStart()
    {
        // Taken before the first step, so that the first Turn is measured from a real direction.
        lastForward = Node.Forward;
        bot.GetAnimator().Carried += ListenerRootMotion;
    }

    void ListenerRootMotion(Vector3 way, float turn)
    {
        if (!IsRunning)
            return;
        // Turns a distance into a speed: 0.06 units in 0.02 seconds gives 3 a second.
        bot.GetNavMeshAgent().Velocity = way / Clock.Delta;
        Node.Rotation = Turn.Euler(0, turn, 0) * Node.Rotation;
    }

    protected override void OnPhysicsStep()
    {
        if (!IsRunning)
            return;
        forwardMlp = float.Lerp(forwardMlp, 1, Clock.Delta * ForwardMlpSpeed);
        // Unit leaves a length of 1 or 0, so forward heads for full run or stand, whatever speed
        // the agent wishes.
        var move = bot.GetNavMeshAgent().WishedVelocity.Unit();
        if (bot.GetBotJumpMode().IfJumpModeActive())
            forward = 0;
        else
        {
            forward = float.Lerp(forward, move.Length(), Clock.Delta * ForwardAcceleration);
            // Closes a part of the angle each step: 90 degrees off at a Delta of 0.02 turns 9
            // degrees. With no wished way YawTo gives 0 and the pup keeps its heading.
            Node.Rotation = Turn.Euler(0, Node.YawTo(move) * Clock.Delta * MovingTurnSpeed, 0) * Node.Rotation;
        }
        UpdateStateAnimation(forward * forwardMlp);
    }

    void UpdateStateAnimation(float forwardSpeed)
    {
        // The old heading lies to the left after a right turn, hence the minus. Two degrees to the
        // right in 0.02 seconds give -2 * 0.2 * -0.01 / 0.02 = 0.2; from 10 degrees on it stays at
        // 1.
        var turn = Math.Clamp(Node.YawTo(lastForward) * TurnSensitivity * -0.01f / Clock.Delta, -1, 1);
        lastForward = Node.Forward;
        var animator = bot.GetAnimator();
        animator.Set("Turn", float.Lerp(animator.Float("Turn"), turn, Clock.Delta * TurnSpeed));
        animator.Set("Forward", forwardSpeed);
    }
}
