namespace KAVRO.Framework;

/// <summary>
/// Carries its object to a point, or after another object. Starting again replaces the movement without a report; a start
/// without delay tells its listeners inside the call.
/// </summary>
public abstract class MoveToBase : Component
{
    public enum MoveMode
    {
        /// <summary>At constant speed in a straight line.</summary>
        Default,
        /// <summary>Each frame a part of the remaining way.</summary>
        Lerp,
    }

    /// <summary>The mover keeps this very record: changing it changes the movement.</summary>
    public sealed class Settings
    {
        public MoveMode moveMode;

        /// <summary>Measured from the parent, or from the anchors of an interface rectangle; else in the scene.</summary>
        public bool isLocalPosition = true;
        public float delay;

        /// <summary>Units a second, or the part of the way a second.</summary>
        public float moveSpeed = 1;

        /// <summary>Factors for each axis at constant speed; 0 freezes it.</summary>
        public Vector3 moveSpeedVelocity = Vector3.One;
        public float stopDistance = 0.05f;

        /// <summary>Asked by <see cref="ModifierMoveTo"/>: off, it moves interface elements like things of the scene.</summary>
        public bool isUseMoveToUiForUiElements = true;
    }

    readonly KAVRO_Timer delayTimer = new();
    protected Settings settings = new();
    SceneNode? target;
    Vector3 targetPositionOffset;
    Vector3 moveToTargetPosition;
    Vector3 moveVector;
    bool isPaused;
    bool isMoveing;
    bool waits;

    public event Action<MoveToBase>? OnMovingStartAction, OnMovingToInterruptAction, OnMovingFinishAction, OnMovingUpdateAction;

    /// <summary>Follows the target; if it ends on the way, the movement finishes where it was last.</summary>
    public void Activate(SceneNode target, Vector3 targetPositionOffset, Settings settings)
    {
        (this.target, this.targetPositionOffset) = (target, InReach(targetPositionOffset));
        Begin(settings);
    }

    public void Activate(Vector3 moveTo, Settings settings)
    {
        (target, moveToTargetPosition) = (null, InReach(moveTo));
        Begin(settings);
    }

    void Begin(Settings settings)
    {
        this.settings = settings;
        isMoveing = SwitchedOn = true;
        isPaused = false;
        UpdateMoveVector();
        SetDelay(settings.delay);
        waits = settings.delay > 0;
        if (!waits)
            OnMovingStartAction?.Invoke(this);
    }

    public void Deactivate()
    {
        if (!isMoveing)
            return;
        isMoveing = false;
        OnMovingToInterruptAction?.Invoke(this);
    }

    public void Pause()
    {
        isPaused = true;
        delayTimer.Pause();
    }

    public void Resume()
    {
        isPaused = false;
        delayTimer.Resume();
    }

    public bool IfPaused() => isPaused;

    /// <summary>On its way, or waiting to go.</summary>
    public bool IfMoveing() => isMoveing;

    public void SetDelay(float delay)
    {
        delayTimer.Resume().Wait(delay);
        waits = true;
    }

    public void ResetDelay() => waits = false;

    public SceneObject GetSceneObject() => Object;
    public SceneNode GetTransform() => Node;

    /// <summary>The direction, one unit long before the factors of the axes.</summary>
    public Vector3 GetVelocity() => moveVector;

    public float GetDistanceToTarget() => Vector3.Distance(PositionOf(Node), Destination());

    /// <summary>In the coordinates that the settings ask for.</summary>
    protected abstract Vector3 PositionOf(SceneNode node);
    protected abstract void Place(Vector3 position);

    /// <summary>The point without the axes along which this mover can't go.</summary>
    protected virtual Vector3 InReach(Vector3 point) => point;

    protected override void OnFrame()
    {
        if (!isMoveing)
            SwitchedOn = false;
        if (!isMoveing || isPaused)
            return;
        if (waits)
        {
            if (!delayTimer.IfReady())
                return;
            waits = false;
            OnMovingStartAction?.Invoke(this);
            if (!isMoveing || waits)
                return;
        }
        if (target != null)
            UpdateMoveVector();
        if (Step(PositionOf(Node), Destination()))
            Finish();
        else
            OnMovingUpdateAction?.Invoke(this);
    }

    /// <summary>Moves for one frame; true on arrival.</summary>
    bool Step(Vector3 from, Vector3 to)
    {
        if (settings.moveMode == MoveMode.Lerp)
        {
            if (Vector3.Distance(from, to) < settings.stopDistance)
                return true;
            Place(Vector3.Lerp(from, to, Math.Min(settings.moveSpeed * Clock.Delta, 1)));
            return false;
        }
        if (from == to)
            return true;
        var next = from + moveVector * settings.moveSpeed * Clock.Delta;
        next = new(NotBeyond(next.X, to.X, moveVector.X), NotBeyond(next.Y, to.Y, moveVector.Y), NotBeyond(next.Z, to.Z, moveVector.Z));
        Place(next);
        var left = Vector3.Abs(next - to);
        return Math.Max(left.X, Math.Max(left.Y, left.Z)) <= settings.stopDistance;

        static float NotBeyond(float next, float to, float direction) => direction > 0 ? Math.Min(next, to) : Math.Max(next, to);
    }

    void Finish()
    {
        OnMovingUpdateAction?.Invoke(this);
        isMoveing = false;
        OnMovingFinishAction?.Invoke(this);
    }

    void UpdateMoveVector()
    {
        if (target.Alive())
            moveToTargetPosition = PositionOf(target) + targetPositionOffset;
        var direction = KAVRO_Helper.GetMoveVectorToTarget(PositionOf(Node), moveToTargetPosition) * settings.moveSpeedVelocity;
        moveVector = new(Part(direction.X), Part(direction.Y), Part(direction.Z));

        static float Part(float value) => MathF.Abs(value) < 0.00001f ? 0 : value;
    }

    /// <summary>An axis without direction stays where it is and doesn't hold up the arrival.</summary>
    Vector3 Destination()
    {
        var (here, to) = (PositionOf(Node), moveToTargetPosition);
        return new(moveVector.X == 0 ? here.X : to.X, moveVector.Y == 0 ? here.Y : to.Y, moveVector.Z == 0 ? here.Z : to.Z);
    }
}
