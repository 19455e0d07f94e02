/*
 * The manager's signals for calling the ball and ending the game each set a target, and OnFrame
 * steps the ball towards it. At the play point FootballBallController takes over; at home this
 * component stays.
 */
namespace KAVRO.Pet;

/// <summary>The ball at rest in the yard, and on its way to the play point.</summary>
public sealed class BallInYardController : BallController
{
    protected override void OnWake()
    {
        base.OnWake();
        footballManager.OnDeactivate += SetPositionInYard;
        footballManager.MoveToCenterRoom += SetTargetPosition;
        footballSettings.SetBallPositionInYard(Node.Position);
    }

    protected override void OnEnd()
    {
        footballManager.OnDeactivate -= SetPositionInYard;
        footballManager.MoveToCenterRoom -= SetTargetPosition;
    }

    public void SetTargetPosition() => TravelTo(footballManager.GetPositionInstBall() with { Y = Node.Position.Y });
    public void SetPositionInYard() => TravelTo(footballSettings.GetBallPositionInYard());

    protected override void OnFrame()
    {
        // Travel ends exactly on its target, so z tells the two ends apart: home was built at
        // -4.5, the play point is 2.5 - 9 = -6.5.
        if (move && Travel() && Node.Position.Z != footballSettings.GetBallPositionInYard().Z)
            Become<FootballBallController>();
    }
}
