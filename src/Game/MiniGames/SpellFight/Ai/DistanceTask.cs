/*
 * Two ways to fight at a set distance from one enemy. Both take a unit step from Correction:
 * KeepDistance walks just that step, while the circling task adds it to a sideways leg and so
 * drifts back to its distance as it goes round. The target is fixed for a task's life, so a new
 * enemy needs a new task.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Keeps a fighter so far from its enemy, by steps of one unit.</summary>
public abstract class DistanceTask(
    MoveTaskType type, HumanoidController fighter, HumanoidController target, float keepDistance, float keepDistanceAccuracy)
    : MoveTask(type, fighter)
{
    public HumanoidController GetTarget() => target;

    /// <summary>
    /// With a distance of 4 and an accuracy of 0.5, an enemy 3.4 away gives a step back, one 4.6
    /// away a step nearer, and 3.5 to 4.5 gives zero.
    /// </summary>
    protected Vector3 Correction() =>
        Correction(target.GetPosition() - humanoidController.GetPosition(), keepDistance, keepDistanceAccuracy);

    /// <summary>A step away or nearer; zero at the right distance.</summary>
    public static Vector3 Correction(Vector3 toTarget, float keepDistance, float accuracy) =>
        toTarget.Length() < keepDistance - accuracy ? -toTarget.Unit()
        : toTarget.Length() > keepDistance + accuracy ? toTarget.Unit()
        : Vector3.Zero;
}

public sealed class KeepDistance(HumanoidController fighter, HumanoidController target, float keepDistance, float accuracy)
    : DistanceTask(MoveTaskType.KEEP_DISTANCE, fighter, target, keepDistance, accuracy)
{
    public override void Update()
    {
        // At the right distance no order is given, so an earlier move isn't replaced.
        var step = Correction();
        if (step != Vector3.Zero)
            humanoidController.MoveTo(humanoidController.GetPosition() + step, StopDistance);
    }
}

/// <summary>Circles the enemy in short legs, more often to the right.</summary>
public sealed class StrafeCircleMovementKeepDistance(
    HumanoidController fighter, HumanoidController target, float keepDistance, float accuracy)
    : DistanceTask(MoveTaskType.STRAFE_CIRCKE_MOVEMENT_KEEP_DISTANCE, fighter, target, keepDistance, accuracy)
{
    enum State { ACTIVATE_MOVEMENT, MOVEING_TO_POSITION, NO_WAY }

    const float LegLength = 2;
    const int LegDonePercent = 70;
    const int RightsInTen = 6;

    State state;

    /// <summary>
    /// NO_WAY is final, since Update has no branch that leaves it.
    /// </summary>
    public override bool IfFinished() => state == State.NO_WAY;

    public override void Update()
    {
        // A new task starts here, as ACTIVATE_MOVEMENT is the enum's zero value. A leg that is
        // over 70 percent done counts as finished, and the next begins at the following update, so
        // the fighter needn't come to a stop between legs.
        if (state == State.ACTIVATE_MOVEMENT)
            BeginLeg();
        else if (state == State.MOVEING_TO_POSITION
                 && (humanoidController.IfMoveToFinished() || humanoidController.DistanceTraveledPercent() > LegDonePercent))
            state = State.ACTIVATE_MOVEMENT;
    }

    void BeginLeg()
    {
        var side = humanoidController.Node.Right * (Chance.Int(10) < RightsInTen ? LegLength : -LegLength);
        var start = humanoidController.GetPosition() + Correction();
        // A barred side is swapped for the other, which is then tested in turn; only when both are
        // barred does the task give up.
        if (!IfMoveToPointAvailable(start + side))
            side = -side;
        state = IfMoveToPointAvailable(start + side) ? State.MOVEING_TO_POSITION : State.NO_WAY;
        if (state != State.NO_WAY)
            humanoidController.MoveTo(start + side, StopDistance);
    }
}
