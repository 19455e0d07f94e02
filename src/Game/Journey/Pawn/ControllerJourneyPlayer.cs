using KAVRO.Customization;

namespace KAVRO.Journey;

/// <summary>The dog on a map: it turns to a neighbouring tile, then walks there.</summary>
public sealed partial class ControllerJourneyPlayer : ControllerDogBase
{
    const float MoveSpeed = 1;
    const float WalkGait = 3;
    const float DelayAfterTurn = 0.2f;

    /// <summary>The steps of a turn carry it this much farther than they do at home.</summary>
    const float TurnHaste = 2.6f;

    static readonly Vector3 offsetOnTile = new(0, 0.51f, 0.465f);

    ControllerTile currenTile;
    Vector3 moveTo;
    bool isMoving;
    bool isMovingStarted;
    KAVRO_Timer? movingStartTimer;
    float movingStartTimerDelay;

    public event Action<ControllerJourneyPlayer>? OnTileChangeCompleteAction;

    /// <summary>It has turned, and sets off.</summary>
    public event Action<ControllerJourneyPlayer>? OnTileChangeMoveStartAction;

    protected override void InitializeInherit()
    {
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
        FaceAtOnce(angle);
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
            StartTurn(angle, toRight: angle == (rotateToAngle + QuarterTurn) % 360);
            movingStartTimerDelay = DelayAfterTurn;
        }
        isMoving = true;
        isMovingStarted = false;
        moveTo = GetTileMoveToPosition(tile);
        currenTile = tile;
    }

    /// <summary>About its own upright, which is not the world's; and its gaits move it nowhere.</summary>
    void TurnWithSteps(Vector3 way, float degrees)
    {
        if (IfTurningStateBool())
            figure.Node.LocalRotation *= Turn.Euler(0, degrees * TurnHaste, 0);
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
        if (!KAVRO_Timer.IfRunOut(ref movingStartTimer))
            return;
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

    /// <summary>Jumps for joy, unless it is on its way.</summary>
    public void Cheer() => animator.Trigger("Cheer");

    /// <summary>Shakes its head.</summary>
    public void Doubt() => animator.Trigger("Doubt");

    public static float GetAngleBetweenTwoObjectsWtihSign(
        Vector3 objectPosition, Vector3 objectForvard, Vector3 targetPosition, Vector3 axis)
    {
        var angle = KAVRO_Helper.GetAngleBetweenTwoObjects(objectPosition, objectForvard, targetPosition);
        if (axis == Vector3.UnitY)
            objectPosition.Y = targetPosition.Y;
        return Vector3.Dot(objectForvard, Vector3.Cross(objectPosition, targetPosition)) < 0 ? angle : -angle;
    }
}
