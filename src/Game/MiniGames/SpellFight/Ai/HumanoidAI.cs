/*
 * Runs a fighter's decisions and actions from repeated calls to UpdateAi. When the update timer is
 * ready, the call goes to Decide, which restarts the timer, moves the route on, refreshes both
 * monitors and lets the subclass choose in UpdateTasks. Other calls carry on with the rotate task,
 * then the move task, and let the subclass try a spell at most every 0.1 seconds. Subclasses fill
 * targetInfoHolder and allyInfoHolder in UpdateTasks, and UseSpell reads them in later calls, so a
 * choice stands until the next decision.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// A fighter's mind. Twice a second it looks round and picks one task for its feet and one for its face; in between it
/// carries them out, and shoots when it can.
/// </summary>
public abstract partial class HumanoidAI(HumanoidController humanoidController)
{
    const float UpdateDelay = 0.5f;
    const float SpellCheckDelay = 0.1f;
    const float NextPointDistance = 5;
    const float ShotMaxAngle = 65;

    // squared distances
    protected const float SqrFightReach = 160;
    protected const float SqrCircleReach = 60;
    /// <summary>
    /// This is 8 units, a little more than the circling reach of about 7.7, so a fighter close
    /// enough to circle is also close enough to shoot.
    /// </summary>
    protected const float ShotMaxSqrDist = 64;

    protected readonly HumanoidController humanoidController = humanoidController;
    protected readonly BotAiMonitorHumanoids botAiMonitorHumanoids = new(humanoidController);
    protected HumanoidInfoHolder? targetInfoHolder;
    protected HumanoidInfoHolder? allyInfoHolder;
    protected bool isAttacked;

    readonly BotAiMonitorBullets botAiMonitorBullets = new(humanoidController);
    readonly KAVRO_Timer updateTimer = new();
    readonly KAVRO_Timer spellCheckTimer = new KAVRO_Timer().Wait(SpellCheckDelay);
    MoveToPoint? currentMoveToPoint;
    MoveToPoint? prevMoveToPoint;
    MoveTask? moveTask;
    RotateTask? rotateTask;

    /// <summary>What dodging keeps close to; zero is the waypoint.</summary>
    Vector3 stayCloseToPosition;
    bool patrolCurrentMoveToPoint;
    bool isMoveToImportant;
    bool isMoveToMust;
    bool isActive = true;

    /// <summary>It has done something else than walk since it picked its waypoint.</summary>
    bool haveBeenInZone;

    public event Action<MoveToPoint>? OnMoveToPointChangedEvent;

    /// <summary>No route of today has an end, so no mind raises it by itself.</summary>
    public event Action<MoveToPoint>? OnFinishMoveToPointReachedEvent;

    protected abstract void UpdateTasks();
    protected abstract void UseSpell();

    public void UpdateAi()
    {
        if (!isActive)
            return;
        if (updateTimer.IfReady())
        {
            // A call that decides does nothing else: the new tasks get their first Update in the
            // next call.
            Decide();
            return;
        }
        rotateTask?.Update();
        moveTask?.Update();
        if (!spellCheckTimer.IfReady())
            return;
        // The wait starts again before the attempt, so a try that casts nothing also costs 0.1
        // seconds.
        spellCheckTimer.Wait(SpellCheckDelay);
        UseSpell();
    }

    /// <summary>
    /// The monitors must be refreshed before UpdateTasks, because the subclasses take their target
    /// and isAttacked from them.
    /// </summary>
    void Decide()
    {
        updateTimer.Wait(UpdateDelay);
        AdvanceRoute();
        botAiMonitorHumanoids.Update();
        isAttacked = botAiMonitorBullets.MonitorBullets().Count > 0;
        // A forced walk skips UpdateTasks, so the target holders keep their last values. It asks
        // to face the way it walks, and ShootAtEnemy holds fire unless the fighter is set to face
        // its enemy.
        if (isMoveToMust)
            SetTasks(MoveTaskType.MOVE_TO_POSITION, RotateTaskType.ROTATE_TO_MOVE_VECTOR);
        else
            UpdateTasks();
    }

    /// <summary>
    /// Picks the next waypoint once the current one is done with. Nothing changes without a
    /// waypoint, at a locked one, or under an important order.
    /// </summary>
    void AdvanceRoute()
    {
        if (currentMoveToPoint is not { } point || point.IfLocked() || isMoveToImportant)
            return;
        // Being within 5 units is enough, and so is having been busy with something else on the
        // way.
        var isDone = haveBeenInZone
            || humanoidController.GetPosition().IfCloserToTargetThan(point.GetPosition(), NextPointDistance);
        if (!isDone || point.GetNextRandomMoveToPoint(prevMoveToPoint) is not { } next)
            return;
        // The old point is kept so that the next pick can avoid turning back: after A to B, A is
        // left out when B chooses. The event comes last, so listeners already read the new
        // waypoint.
        prevMoveToPoint = point;
        currentMoveToPoint = next;
        patrolCurrentMoveToPoint = false;
        haveBeenInZone = false;
        OnMoveToPointChangedEvent?.Invoke(next);
    }

    // --- what the kinds share

    protected bool IfEnemyWithin(float sqrDistance) => targetInfoHolder?.sqrMagnitude < sqrDistance;

    protected static bool IfInRange(HumanoidInfoHolder? other) =>
        other is { angle: < ShotMaxAngle, sqrMagnitude: < ShotMaxSqrDist };

    /// <summary>On its route while no enemy is near; then closing in; then circling.</summary>
    protected MoveTaskType MoveByDistance() => targetInfoHolder?.sqrMagnitude switch
    {
        null or > SqrFightReach => MoveTaskType.MOVE_TO_POSITION,
        < SqrCircleReach => MoveTaskType.STRAFE_CIRCKE_MOVEMENT_KEEP_DISTANCE,
        _ => MoveTaskType.KEEP_DISTANCE,
    };

    protected void ShootAtEnemy()
    {
        if (GetRotateTaskType() != RotateTaskType.ROTATE_TO_ENAMY || !IfInRange(targetInfoHolder))
            return;
        var weapon = humanoidController.GetHumanoidWeapon();
        // Tries the bolts in the numeric order of SpellType and fires the first that has a bullet,
        // one for each call. Reordering the enum changes both the preference and which spells are
        // tried.
        for (var bolt = SpellType.FIRE_BULLET; bolt <= SpellType.POISON_BULLET; bolt++)
            if (weapon.IfHasBullet(bolt))
            {
                weapon.UseSpell(bolt);
                return;
            }
    }

    // --- orders

    public void Reset()
    {
        // The current waypoint, the targets, the timers and isActive are left as they are.
        haveBeenInZone = false;
        prevMoveToPoint = null;
        isMoveToMust = false;
        isMoveToImportant = false;
        patrolCurrentMoveToPoint = false;
        moveTask = null;
        rotateTask = null;
        stayCloseToPosition = Vector3.Zero;
    }

    /// <summary>
    /// Holds the current waypoint, while UpdateTasks still chooses freely. MoveToMust also takes
    /// that choice away.
    /// </summary>
    public void MoveToImportant() => isMoveToImportant = true;
    public void MoveToMust() => isMoveToImportant = isMoveToMust = true;
    public bool IfMoveToMust() => isMoveToMust;

    public void ResetMoveToMust()
    {
        isMoveToImportant = false;
        isMoveToMust = false;
        // The wait of zero lets the next decision come without sitting out the rest of the half
        // second.
        ResetUpdateTimer();
    }

    public void ReachFinish(MoveToPoint point) => OnFinishMoveToPointReachedEvent?.Invoke(point);
    public void SetUpdateTimer(float seconds) => updateTimer.Wait(seconds);
    public void ResetUpdateTimer() => SetUpdateTimer(0);
    public void ResetRotateTask() => rotateTask = null;
    public void ActivateBotAi() => isActive = true;
    public void DeactivateBotAi() => isActive = false;
    public void SetStayCloseToPosition(Vector3 position) => stayCloseToPosition = position;
    /// <summary>
    /// Neither the previous waypoint nor haveBeenInZone changes, and no event is raised.
    /// </summary>
    public void SetCurrentMoveToPoint(MoveToPoint? point) => currentMoveToPoint = point;

    public void Pause()
    {
        updateTimer.Pause();
        spellCheckTimer.Pause();
    }

    public void Resume()
    {
        updateTimer.Resume();
        spellCheckTimer.Resume();
    }

    public void MainBulletMoveVectorChangeAction(MainBullet bullet) =>
        (moveTask as EvadeBullets)?.MainBulletMoveVectorChangeAction(bullet);

    // --- questions

    /// <summary>Nobody, once the chosen one has fallen.</summary>
    public HumanoidController? GetTarget() => Living(targetInfoHolder);
    public HumanoidController? GetTargetAlly() => Living(allyInfoHolder);
    public bool IfHasTarget() => GetTarget() != null;
    public bool IfHasAllyTarget() => GetTargetAlly() != null;
    public MoveToPoint? GetCurrentMoveToPoint() => currentMoveToPoint;
    public MoveToPoint? GetPrevMoveToPoint() => prevMoveToPoint;
    public MoveTaskType GetMoveTaskType() => moveTask?.GetMoveTaskType() ?? MoveTaskType.NONE;
    public RotateTaskType GetRotateTaskType() => rotateTask?.GetRotateTaskType() ?? RotateTaskType.NONE;

    /// <summary>
    /// Walking counts as patrolling, too, once the fighter has done something else since it picked
    /// its waypoint.
    /// </summary>
    public bool IfPatrolZone() =>
        GetMoveTaskType() == MoveTaskType.PATROL_ZONE || haveBeenInZone && GetMoveTaskType() == MoveTaskType.MOVE_TO_POSITION;

    static HumanoidController? Living(HumanoidInfoHolder? seen) =>
        seen?.humanoidController is { } fighter && !fighter.IfDead() ? fighter : null;
}
