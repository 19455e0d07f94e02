/*
 * Gives the movement tasks their common base and two of its kinds. HumanoidAI calls Update between
 * decisions; both kinds here order their walk once and leave the walking to the controller.
 * PatrolZone then watches for the arrival, rests, and reports through IfFinished that it is over.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>What a fighter's feet do until its next decision.</summary>
public abstract class MoveTask(MoveTaskType moveTaskType, HumanoidController humanoidController)
{
    protected const float StopDistance = 0.5f;

    protected readonly HumanoidController humanoidController = humanoidController;

    public MoveTaskType GetMoveTaskType() => moveTaskType;
    public abstract void Update();
    public virtual void Deactivate() { }
    public virtual bool IfFinished() => false;

    protected bool IfMoveToPointAvailable(Vector3 place) => humanoidController.GetNavMeshAgent().CanReach(place);
}

public sealed class MoveToPosition(MoveTaskType type, HumanoidController fighter, Vector3 position) : MoveTask(type, fighter)
{
    const float ArrivalDistance = 1;

    bool isOrdered;

    public Vector3 GetPosition() => position;

    public override void Update()
    {
        // The order is given only once, so later calls don't start the same walk anew.
        if (!isOrdered)
            humanoidController.MoveTo(position, ArrivalDistance);
        isOrdered = true;
    }
}

/// <summary>Strolls to some place of a zone, and stands there a while.</summary>
public sealed class PatrolZone : MoveTask
{
    /// <summary>
    /// The first value is the default of the state field, so a new patrol starts by walking unless
    /// the constructor lets it rest.
    /// </summary>
    enum State { ACTIVATE_MOVEMENT, MOVEING_TO_POINT, FINISHED }

    const float LongestSeconds = 7;
    const float RestSeconds = 2;
    const float RetrySeconds = 1;

    readonly KAVRO_Timer taskFinished = new();
    readonly KAVRO_Timer taskLifeTimer = new KAVRO_Timer().Wait(LongestSeconds);
    readonly Vector3 moveTo;
    State state;

    public PatrolZone(HumanoidController fighter, Vector3 centre, float zoneWidth, float zoneLength)
        : base(MoveTaskType.PATROL_ZONE, fighter)
    {
        moveTo = MoveToPoint.RandomInZone(centre.Level(), zoneWidth, zoneLength);
        // A place that can't be reached, or is within half a unit, is not walked to. The task goes
        // straight to its rest, for one second instead of two.
        if (!IfMoveToPointAvailable(moveTo) || fighter.GetPosition().IfCloserToTargetThan(moveTo, StopDistance))
            Rest(RetrySeconds);
    }

    /// <summary>
    /// The life timer runs from construction and ends the task in any state, so a walk that never
    /// arrives is over after 7 seconds.
    /// </summary>
    public override bool IfFinished() => state == State.FINISHED && taskFinished.IfReady() || taskLifeTimer.IfReady();

    public override void Update()
    {
        if (state == State.ACTIVATE_MOVEMENT)
        {
            humanoidController.MoveTo(moveTo, StopDistance);
            state = State.MOVEING_TO_POINT;
        }
        else if (state == State.MOVEING_TO_POINT && humanoidController.IfMoveToFinished())
            Rest(RestSeconds);
    }

    void Rest(float seconds)
    {
        state = State.FINISHED;
        taskFinished.Wait(seconds);
    }
}
