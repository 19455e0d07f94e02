/*
 * Walks and turns a toy, on order or as a stroll of its own. MoveTo, MoveToFight and the RotateTo
 * methods only note state, goal and stateStep; UpdateMoving then takes the steps frame by frame,
 * while ModifierRotation and ModifierMoveTo do the motion. A walk ends in Arrive, which begins a
 * turn as a new state, and that turn ends in Stand, which makes the toy idle and sets the pause
 * before the next stroll. UpdateWandering waits for that pause and asks a listener for the next
 * goal. WrapTo and SwapToCamera skip the steps and set the position directly.
 */
namespace KAVRO.Toys;

// a walk is a turn towards the goal, the way there, and a turn to the final look
partial class ControllerToyBase
{
    /// <summary>
    /// Walks and plain turns share these steps. A plain turn ends at Turned; only a walk goes on to
    /// Walking.
    /// </summary>
    enum Step { BeginTurn, Turning, Turned, Walking }

    const float rotateSpeed = 180;
    const float moveSpeed = 5;
    /// <summary>
    /// A goal nearer than this needs no turn towards it, and is refused as the goal of a stroll.
    /// </summary>
    const float SamePlace = 0.25f;
    const float ViewEdge = 12.3f;
    const float YawOfFriends = -120;
    const float YawOfEnemies = 120;
    const float YawOfBroadEnemies = 100;

    /// <summary>Each up to, but without, its end.</summary>
    static readonly (int From, int End) restingYaw = (120, 180);
    /// <summary>
    /// One to four whole seconds for a toy just enabled, so it sets off sooner than after the five
    /// to nine between later strolls.
    /// </summary>
    static readonly (int From, int End) firstPauseSeconds = (1, 5);
    static readonly (int From, int End) pauseSeconds = (5, 10);

    /// <summary>
    /// One object for all walks of this toy; its Y velocity is written anew before each use.
    /// </summary>
    readonly MoveToBase.Settings walk = new() { moveSpeed = moveSpeed };
    /// <summary>
    /// Null means that no stroll is due. Walk clears it, and Stand sets the next one.
    /// </summary>
    KAVRO_Timer? moveToRandomPointDelayTimer;
    /// <summary>
    /// Holds a toy at its place in a fight: while it is true no new pause is set, so no stroll
    /// follows.
    /// </summary>
    bool moveToRandomPointBlock;
    Step stateStep;
    Vector3 moveTo;
    float rotateTo;

    /// <summary>Asked where in its room to stroll next.</summary>
    public event Func<RoomType, MoveToPoint?>? OnRequestMoveToDefaultPosition;

    /// <summary>It follows the home's floors up and down, whatever the height of its goal.</summary>
    public bool KeepsToFloor { get; set; }

    /// <summary>
    /// Leaves behaviourState alone, so a toy that was sent to fight still counts as fighting.
    /// </summary>
    public void MoveTo(Vector3 position) => Walk(State.MoveTo, position);

    /// <summary>There it faces the opponents, and stays until <see cref="MoveToDefault"/>.</summary>
    public void MoveToFight(Vector3 position)
    {
        behaviourState = BehaviourState.Fight;
        Walk(State.MoveToFight, position);
    }

    void Walk(State walking, Vector3 position)
    {
        // An earlier walk must stop here, or it would go on moving the toy while it turns towards
        // the new goal.
        GetModifier<ModifierMoveTo>().Deactivate();
        state = walking;
        stateStep = Step.BeginTurn;
        moveTo = position;
        moveToRandomPointDelayTimer = null;
    }

    /// <summary>It strolls off at once.</summary>
    public void MoveToDefault()
    {
        state = State.Idle;
        behaviourState = BehaviourState.Default;
        StopMoving();
        // Must be lifted, or a stroll for which no goal is found could set no new pause, and the
        // toy would never stroll again by itself.
        moveToRandomPointBlock = false;
        moveToRandomPointDelayTimer = new();
        AnimationActivateState(Animation.Idle);
    }

    /// <summary>More or less towards the player.</summary>
    public void RotateTo(bool isImmediately)
    {
        var angle = Chance.Int(restingYaw.From, restingYaw.End);
        // Gives 120 to 179 degrees to either side, with even chances.
        RotateTo(Chance.Happens(50) ? -angle : angle, isImmediately);
    }

    public void RotateTo(float angle, bool isImmediately) => RotateTo(State.RotateTo, angle, isImmediately);
    public void RotateToFight(float angle, bool isImmediately) => RotateTo(State.RotateToFight, angle, isImmediately);

    public void RotateTo(State turning, float angle, bool isImmediately)
    {
        rotateTo = angle;
        if (isImmediately)
        {
            // State and step stay as they were, so no Stand follows and no idle motion is started.
            Node.LocalEuler = new(0, angle, 0);
            return;
        }
        state = turning;
        stateStep = Step.BeginTurn;
    }

    /// <summary>From far away it comes to the edge of the view at once; says whether it did.</summary>
    public bool SwapToCamera(float defaultY, float defaultZ)
    {
        // Without a camera controller the toy's own X is used, the distance is 0 and nothing
        // happens. With the camera at 2 and the toy at 30, the distance is 28 and the toy lands at
        // 2 + 12.3 = 14.3.
        var cameraX = ObjectReferences.mainCameraController?.Node.Position.X ?? Node.Position.X;
        var away = Node.Position.X - cameraX;
        if (MathF.Abs(away) <= ViewEdge)
            return false;
        WrapTo(new(cameraX + MathF.CopySign(ViewEdge, away), defaultY, defaultZ));
        return true;
    }

    /// <summary>It is there at once, and looks the way it came.</summary>
    public void WrapTo(Vector3 position)
    {
        // The modifiers stop first, or they would pull the toy back onto its old way. The yaw is
        // set before the position because it compares the new place with the old. The state isn't
        // touched: a toy in Step.Walking counts as arrived at the next UpdateMoving.
        StopMoving();
        Node.LocalEuler = new(0, position.X < Node.Position.X ? -90 : 90, 0);
        Node.Position = position;
    }

    /// <summary>Mirrored, it holds its weapon on the player's side when it looks to the left.</summary>
    public void SetSide(Side side) =>
        Node.LocalScale = Node.LocalScale with { X = MathF.CopySign(Node.LocalScale.X, side == Side.ToLeft ? -1 : 1) };

    void StopMoving()
    {
        GetModifier<ModifierRotation>().Deactivate();
        GetModifier<ModifierMoveTo>().Deactivate();
    }

    // --- strolling

    void ResetMoveToRandomPointTimer(bool isFromInit)
    {
        var pause = isFromInit ? firstPauseSeconds : pauseSeconds;
        // While blocked, the timer keeps the null that Walk gave it.
        if (!moveToRandomPointBlock)
            moveToRandomPointDelayTimer = new KAVRO_Timer().Wait(Chance.Int(pause.From, pause.End));
    }

    void UpdateWandering()
    {
        if (!KAVRO_Timer.IfRunOut(ref moveToRandomPointDelayTimer))
            return;
        // A stroll sets no pause here, as Stand does so at its end. With no listener, no goal or
        // one too near, a new pause has to be set at once, or the asking would stop.
        if (OnRequestMoveToDefaultPosition?.Invoke(roomType) is { } point && GetFlatDistance(point.position) > SamePlace)
            MoveTo(point.position);
        else
            ResetMoveToRandomPointTimer(isFromInit: false);
    }

    /// <summary>
    /// Height doesn't count: from (0, 0, 0) to (3, 5, 4) it is 5.
    /// </summary>
    public float GetFlatDistance(Vector3 point) => Vector3.Distance(Node.Position, point with { Y = Node.Position.Y });

    // --- each frame

    void UpdateMoving()
    {
        var isWalking = state is State.MoveTo or State.MoveToFight;
        if (!isWalking && state is not (State.RotateTo or State.RotateToFight))
            return;
        switch (stateStep)
        {
            // one that stands there already needn't turn round for it
            case Step.BeginTurn when isWalking && GetFlatDistance(moveTo) <= SamePlace:
                // The walk itself still follows and covers the little that is left.
                stateStep = Step.Turned;
                break;
            case Step.BeginTurn:
                var way = moveTo - Node.LocalPosition;
                // Yaw 0 looks along +Z: a way of (1, 0, 0) gives 90 degrees and (-1, 0, 0) gives
                // -90.
                BeginTurn(isWalking ? float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)) : rotateTo);
                break;
            case Step.Turning when !GetModifier<ModifierRotation>().IfActive():
                stateStep = Step.Turned;
                break;
            case Step.Turned when isWalking:
                // With 0 the modifier leaves the height alone, and the last case below sets it
                // from the floor instead.
                walk.moveSpeedVelocity.Y = KeepsToFloor ? 0 : 1;
                GetModifier<ModifierMoveTo>().Activate(moveTo, walk);
                AnimationActivateState(Animation.MoveToWalk);
                stateStep = Step.Walking;
                break;
            case Step.Turned:
                Stand();
                break;
            // Has to stand before the floor case, which would otherwise match on each frame and
            // keep such a toy from ever arriving.
            case Step.Walking when !GetModifier<ModifierMoveTo>().IfActive():
                Arrive();
                break;
            case Step.Walking when KeepsToFloor:
                var place = Node.Position;
                var floor = Floor.Height(new(place.X, place.Z), place.Y);
                // The height nears the floor at a limited speed, so a stair doesn't make the toy
                // jump.
                Node.Position = place with { Y = ModifierBase.CalculateValue(place.Y, floor, moveSpeed) };
                break;
        }
    }

    void BeginTurn(float yaw)
    {
        GetModifier<ModifierRotation>().Activate(yaw, Vector3.UnitY, rotateSpeed);
        AnimationActivateState(yaw >= 0 ? Animation.RotateRight : Animation.RotateLeft);
        stateStep = Step.Turning;
    }

    void Arrive()
    {
        // Read before RotateToFight changes the state. It is already true when Stand asks for a
        // new pause, so none is set after a walk to a fight; a plain walk lifts it.
        moveToRandomPointBlock = state == State.MoveToFight;
        if (moveToRandomPointBlock)
            RotateToFight(GetFightAngle(), isImmediately: false);
        else
            RotateTo(isImmediately: false);
    }

    void Stand()
    {
        // Kept in a local because the next line overwrites the state, and the motion still depends
        // on it.
        var isFight = state == State.RotateToFight;
        state = isFight ? State.IdleFight : State.Idle;
        AnimationActivateState(isFight ? Animation.IdleFight : Animation.Idle);
        ResetMoveToRandomPointTimer(isFromInit: false);
    }

    /// <summary>At the opponents, and half at the player.</summary>
    public float GetFightAngle() =>
        tToyTeam == TToyTeam.Friends ? YawOfFriends
        : tToyType is TToyType.KrakeA or TToyType.PuffeA or TToyType.CrabA ? YawOfBroadEnemies
        : YawOfEnemies;
}
