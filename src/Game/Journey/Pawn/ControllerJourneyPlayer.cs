namespace KAVRO.Journey;

/// <summary>The dog on a map: it turns to a neighbouring tile, then walks there.</summary>
public sealed partial class ControllerJourneyPlayer : Controller3DBase
{
    const float MoveSpeed = 1;
    const float WalkGait = 3;
    const float DelayAfterTurn = 0.2f;

    // the last degrees of a turn are made without steps, and the very last at once
    const float SteplessAngle = 30;
    const float SteplessSpeed = 50;
    const float SnapAngle = 3;
    const float QuarterTurn = 90;

    /// <summary>The steps of a turn carry it this much farther than they do at home.</summary>
    const float TurnHaste = 2.6f;

    static readonly Vector3 offsetOnTile = new(0, 0.51f, 0.465f);

    ControllerTile currenTile = null!;
    Quaternion rotateTo;
    Vector3 moveTo;
    float rotateToAngle;
    bool rotateSideRight;
    bool isRotating;
    bool isMoving;
    bool isMovingStarted;
    KAVRO_Timer? movingStartTimer;
    float movingStartTimerDelay;

    /// <summary>What lies beyond a quarter turn, made up by a degree in each frame; to the right below 0.</summary>
    float extraAngle;

    public event Action<ControllerJourneyPlayer>? OnTileChangeCompleteAction;

    /// <summary>It has turned, and sets off.</summary>
    public event Action<ControllerJourneyPlayer>? OnTileChangeMoveStartAction;

    protected override void InitializeInherit()
    {
        rotateToAngle = 0;
        animator.Carried += TurnWithSteps;
        GetMoveTo().OnMovingFinishAction += _ => Arrive();
        GetMoveTo().OnMovingToInterruptAction += _ => Arrive();
    }

    protected override void UpdateInherit()
    {
        if (isRotating)
            Rotate();
        else if (isMoving)
            SetOff();
    }

    /// <summary>The tile that it stands on, or is on its way to.</summary>
    public ControllerTile GetCurrenTile() => currenTile;

    public float GetCurrenAngle() => rotateToAngle;
    public Vector3 GetTileMoveToPosition(ControllerTile tile) => tile.Node.LocalPosition + offsetOnTile;

    /// <param name="swap">Puts it there at once.</param>
    public void SetCurrenTile(ControllerTile tile, float angle, bool swap)
    {
        currenTile = tile;
        if (!swap)
            return;
        Node.LocalPosition = GetTileMoveToPosition(tile);
        rotateToAngle = angle;
        mainModel.LocalRotation = Turn.Euler(0, angle, 0);
    }

    public void MoveToNextTile(ControllerTile tile)
    {
        var angle = (Node.LocalPosition - tile.Node.LocalPosition) switch
        {
            { X: > 0, Z: > 0 } => 180,
            { X: > 0, Z: < 0 } => 270,
            { X: < 0, Z: > 0 } => 90,
            _ => 0,
        };
        movingStartTimerDelay = 0;
        if (angle != rotateToAngle)
        {
            isRotating = true;
            rotateSideRight = angle == (rotateToAngle + QuarterTurn) % 360;
            rotateToAngle = angle;
            rotateTo = Turn.Euler(0, angle, 0);
            movingStartTimerDelay = DelayAfterTurn;
        }
        isMoving = true;
        isMovingStarted = false;
        moveTo = GetTileMoveToPosition(tile);
        currenTile = tile;
    }

    // --- turning

    void Rotate()
    {
        var left = MathF.Abs(rotateToAngle) - MathF.Abs(mainModel.LocalEuler.Y);
        if (MathF.Abs(left) >= SnapAngle)
        {
            RotationAction(left);
            return;
        }
        mainModel.LocalRotation = rotateTo;
        UpdateLocomotion(false, false, 0, 0);
        isRotating = false;
    }

    /// <summary>One frame of a turn of which so many degrees are left.</summary>
    public void RotationAction(float angle)
    {
        var left = MathF.Abs(angle);
        if (left < SteplessAngle)
        {
            UpdateLocomotion(false, false, 0, 0);
            mainModel.LocalRotation = Turn.Towards(mainModel.LocalRotation, rotateTo, SteplessSpeed * Clock.Delta);
            return;
        }
        if (!IfTurningStateBool())
        {
            var side = rotateSideRight ? -1 : 1;
            extraAngle = side * Math.Max(0, left - QuarterTurn);
            UpdateLocomotion(false, true, 0, side * left / QuarterTurn);
        }
        var step = Math.Clamp(extraAngle, -1, 1);
        mainModel.LocalRotation *= Turn.Euler(0, -step, 0);
        extraAngle -= step;
    }

    /// <summary>About its own upright, which is not the world's; and its gaits move it nowhere.</summary>
    void TurnWithSteps(Vector3 way, float degrees)
    {
        if (IfTurningStateBool())
            mainModel.LocalRotation *= Turn.Euler(0, degrees * TurnHaste, 0);
    }

    // --- walking

    void SetOff()
    {
        if (!isMovingStarted)
        {
            isMovingStarted = true;
            UpdateLocomotion(true, false, WalkGait, 0);
            movingStartTimer = new KAVRO_Timer().Wait(movingStartTimerDelay);
        }
        if (movingStartTimer?.IfReady() != true)
            return;
        movingStartTimer = null;
        OnTileChangeMoveStartAction?.Invoke(this);
        GetModifier<ModifierMoveTo>().Activate(moveTo, new() { moveSpeed = MoveSpeed });
    }

    void Arrive()
    {
        if (!isMoving)
            return;
        isMoving = false;
        movingStartTimer = null;
        UpdateLocomotion(false, false, 0, 0);
        OnTileChangeCompleteAction?.Invoke(this);
    }

    /// <param name="speed">3 is a walk, 12 a run.</param>
    /// <param name="angle">Quarter turns to the left.</param>
    public void UpdateLocomotion(bool isMoving, bool isRotating, float speed, float angle)
    {
        var turnsOnSpot = isRotating && !isMoving;
        animator.Set("IsTurningStateBool", turnsOnSpot);
        if (turnsOnSpot)
            animator.Set("Angle", angle);
        else
            animator.Set("Speed", isMoving ? speed : 0);
    }

    /// <summary>Jumps for joy, unless it is on its way.</summary>
    public void Cheer() => animator.Trigger("Cheer");

    /// <summary>Shakes its head.</summary>
    public void Doubt() => animator.Trigger("Doubt");

    public bool IfTurningStateBool() => animator.Bool("IsTurningStateBool");

    public static float GetAngleBetweenTwoObjectsWtihSign(
        Vector3 objectPosition, Vector3 objectForvard, Vector3 targetPosition, Vector3 axis)
    {
        var angle = KAVRO_Helper.GetAngleBetweenTwoObjects(objectPosition, objectForvard, targetPosition);
        if (axis == Vector3.UnitY)
            objectPosition.Y = targetPosition.Y;
        return Vector3.Dot(objectForvard, Vector3.Cross(objectPosition, targetPosition)) < 0 ? angle : -angle;
    }
}
