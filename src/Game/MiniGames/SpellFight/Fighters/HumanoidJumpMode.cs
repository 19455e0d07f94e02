/*
 * Runs a leap as a chain of states, advanced by OnFrame. While the walker stands on a link,
 * UpdateOnLink closes the link, turns the fighter, waits for the animator and then lets the walker
 * cross at a falling speed. Once the walker is off the link, UpdateOffLink plays the landing and
 * End gives back the usual speed. jumpValue drives the animator from 0 to 1, with 0.5 as the point
 * where take-off turns into descent. Reset can break the chain off at any state and must reopen
 * the link, which the controller needs when a fighter dies or is pooled.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// Takes a fighter over a link between two floors. Meanwhile it doesn't think, and in the air nothing hurts it.
/// </summary>
public abstract class HumanoidJumpMode(HumanoidController humanoidController) : Component
{
    public enum JumpState
    {
        NONE, ROTATE_TO_POINT, ACTIVATE_JUMPING, ACTIVATING_JUMPING, JUMPING_START, JUMPING_FINISH_ACTIVATE,
        JUMPING_FINISHING, JUMPING_END,
    }

    /// <summary>
    /// The three speeds fit together: from 15, losing 20 a second, the walker is down to 5 after
    /// 0.5 seconds, just when jumpValue reaches Middle and PassMiddle sets 5. Change one and the
    /// speed jumps there.
    /// </summary>
    const float JumpSpeedStartValue = 15;
    const float JumpSpeedMiddleValue = 5;
    const float JumpSpeedReduceSpeed = 20;
    const float JumpAnimationSpeed = 1;
    const float Middle = 0.5f;
    const float Touchdown = 0.7f;
    const float FacingAngle = 15;
    const float NearStart = 2;
    const float NearEnd = 0.5f;
    const float GiveUpSecondsPerUnit = 0.5f;
    const float SignalZone = 2;

    protected readonly HumanoidController humanoidController = humanoidController;

    /// <summary>Closed to others while it jumps.</summary>
    FloorLink? currentOffMeshLinkData;
    KAVRO_Timer? antyStackTimer;
    Vector3 offMeshLinkTargetPosition;
    float jumpValue;
    float jumpSpeedValue;
    bool jumpEndSignalCreated;

    /// <summary>
    /// Each assignment calls the hook, even one that repeats the value, so Reset reports NONE also
    /// when no leap was under way.
    /// </summary>
    public JumpState State
    {
        get;
        private set
        {
            field = value;
            JumpingStateChangedInherit(value);
        }
    }

    Walker Walker => humanoidController.GetNavMeshAgent();
    Animator Animator => humanoidController.GetAnimator();

    protected abstract void JumpingStateChangedInherit(JumpState jumpState);
    protected virtual void UpdateInherit() { }

    public bool IfJumpModeActive() => State != JumpState.NONE;
    /// <summary>
    /// Only the flight itself protects: while turning, taking off or landing the fighter can still
    /// be hurt.
    /// </summary>
    public bool IfJCanReceiveDamage() => State is not (JumpState.JUMPING_START or JumpState.JUMPING_FINISH_ACTIVATE);
    public virtual void Pause() => antyStackTimer?.Pause();
    public virtual void Resume() => antyStackTimer?.Resume();

    public void Reset()
    {
        State = JumpState.NONE;
        Walker.CrossesLinks = false;
        Animator.Set("JumpMode", false);
        currentOffMeshLinkData?.Open = true;
        currentOffMeshLinkData = null;
    }

    protected override void OnWake() => Walker.CrossesLinks = false;

    protected override void OnFrame()
    {
        // A leap freezes here in a pause. For the dead it isn't carried on, as the controller's
        // LeaveField has already reset it.
        if (humanoidController.IfDead() || humanoidController.IfPaused())
            return;
        if (Walker.Link is { } link)
            UpdateOnLink(link);
        else
            UpdateOffLink();
        UpdateInherit();
    }

    void UpdateOnLink(FloorLink link)
    {
        switch (State)
        {
            case JumpState.NONE:
                Begin(link);
                break;
            case JumpState.ROTATE_TO_POINT:
                humanoidController.RotateToTarget(link.End);
                // Height is left out, since the other end may lie far above or below and the angle
                // would then never get small enough.
                if (Node.Forward.AngleTo((link.End - Node.Position).Level()) < FacingAngle)
                    State = JumpState.ACTIVATE_JUMPING;
                break;
            case JumpState.ACTIVATE_JUMPING:
                ActivateJumpState();
                State = JumpState.ACTIVATING_JUMPING;
                break;
            // Until the animator has reached its jump state this case doesn't match and nothing
            // happens, so the walker doesn't slide over the edge in a walking pose.
            case JumpState.ACTIVATING_JUMPING when Animator.HasTag("JumpMode"):
                Walker.CrossesLinks = true;
                State = JumpState.JUMPING_START;
                break;
            case JumpState.JUMPING_START:
                jumpValue += Clock.Delta * JumpAnimationSpeed;
                jumpSpeedValue -= Clock.Delta * JumpSpeedReduceSpeed;
                if (jumpValue >= Middle)
                    PassMiddle();
                Walker.Speed = jumpSpeedValue;
                Animator.Set("Jump", jumpValue);
                break;
            case JumpState.JUMPING_FINISH_ACTIVATE:
                ComeDown(link);
                break;
        }
    }

    void Begin(FloorLink link)
    {
        currentOffMeshLinkData = link;
        // Within 2 units of the link's start the leap goes to its end, otherwise to its start.
        // From 0.3 on a link that runs from 0 to 6 the distance is 5.7, which allows 2.85 seconds.
        offMeshLinkTargetPosition = Node.Position.IfCloserToTargetThan(link.Start, NearStart) ? link.End : link.Start;
        var distance = Vector3.Distance(Node.Position, offMeshLinkTargetPosition);
        // Runs from here, so turning and take-off use up part of it, though only ComeDown looks at
        // it.
        antyStackTimer = new KAVRO_Timer().Wait(GiveUpSecondsPerUnit * distance);
        link.Open = false;
        State = JumpState.ROTATE_TO_POINT;
    }

    /// <summary>
    /// Clears what the last leap left behind; without it jumpValue would start at 1 and the flight
    /// would be skipped.
    /// </summary>
    public void ActivateJumpState()
    {
        Animator.Set("Jump", 0f);
        Animator.Set("JumpMode", true);
        jumpEndSignalCreated = false;
        jumpValue = 0;
        jumpSpeedValue = JumpSpeedStartValue;
    }

    void PassMiddle()
    {
        jumpValue = Middle;
        jumpSpeedValue = JumpSpeedMiddleValue;
        Walker.Speed = jumpSpeedValue;
        State = JumpState.JUMPING_FINISH_ACTIVATE;
    }

    void ComeDown(FloorLink link)
    {
        // Compared on X and Z separately and without height, so the place counts as reached inside
        // a square of half a unit each way.
        var left = Vector3.Abs(offMeshLinkTargetPosition - Node.Position);
        if (KAVRO_Timer.IfRunOut(ref antyStackTimer))
        {
            Log.Warning($"this.antyStackTimer {Object.Name}");
            Walker.Warp(link.End);
        }
        else if (left.X < NearEnd && left.Z < NearEnd)
            Walker.CompleteLink();
    }

    /// <summary>
    /// Reached in mid-leap when the walker has left the link. If that happens before the middle,
    /// PassMiddle is made up for first, so the landing still starts from 0.5.
    /// </summary>
    void UpdateOffLink()
    {
        antyStackTimer = null;
        if (State == JumpState.JUMPING_START)
            PassMiddle();
        else if (State == JumpState.JUMPING_FINISH_ACTIVATE)
            State = JumpState.JUMPING_FINISHING;
        else if (State == JumpState.JUMPING_FINISHING)
            Finish();
        else if (State == JumpState.JUMPING_END)
            End();
    }

    void Finish()
    {
        // Capped at exactly 1, which the equality test below depends on.
        jumpValue = Math.Min(1, jumpValue + Clock.Delta * JumpAnimationSpeed);
        // This runs in each frame from 0.7 to 1; the flag keeps it to one ring per leap.
        if (jumpValue >= Touchdown && !jumpEndSignalCreated)
        {
            jumpEndSignalCreated = true;
            CreateGroundSignal();
        }
        if (jumpValue == 1)
            State = JumpState.JUMPING_END;
        Animator.Set("Jump", jumpValue);
    }

    void End()
    {
        Reset();
        // The leap wrote its own speeds into the walker, and Reset doesn't touch them.
        humanoidController.UpdateMoveSpeed();
        var ai = humanoidController.GetHumanoidAi();
        // No current point at all also ends it here, since null is not true.
        if (ai.GetCurrentMoveToPoint()?.IfDeathMatchPoint() != true)
            return;
        ai.ResetMoveToMust();
        if (humanoidController.GetGameObjectType() == GameObjectType.PLAYER && humanoidController.GetTeam() == 1)
            ObjectReferences.cameraController.StartTargetFollow();
    }

    /// <summary>A ring at its feet.</summary>
    protected void CreateGroundSignal() => ObjectReferences.groundSignalsManager
        .GetAnimationPoolContainer<GroundSignalsAnimationSimpleCircle>()?.Take()
        .Activete(Node.Position - Vector3.UnitY * Walker.Hover, SignalZone, SignalZone);
}

public sealed class BotJumpMode(HumanoidController fighter) : HumanoidJumpMode(fighter)
{
    /// <summary>
    /// Adds a ring at take-off to the one at touchdown, and drops the AI's turning task once the
    /// middle is passed.
    /// </summary>
    protected override void JumpingStateChangedInherit(JumpState jumpState)
    {
        if (jumpState == JumpState.ACTIVATING_JUMPING)
            CreateGroundSignal();
        else if (jumpState == JumpState.JUMPING_FINISH_ACTIVATE)
            humanoidController.GetHumanoidAi().ResetRotateTask();
    }
}
