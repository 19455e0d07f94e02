namespace KAVRO.Pet;

// where it goes and how it turns
partial class ControllerPlayer
{
    public enum MoveType { STEP, RUN, TELEPORT }

    /// <summary>How fast it goes to things: of the rows with at least the asked number the least one counts.</summary>
    public readonly record struct MoveSpeed(int lessThan, float speed);

    const float ShortestWalk = 1;
    const float NearlyThere = 0.1f;
    const float TurnedEnough = 3;

    /// <summary>Half of what the resting camera sees of the walking line.</summary>
    const float HalfView = 12.3f;

    /// <summary>From its middle to the tip of an ear, and a little air.</summary>
    const float HalfWidth = 3;

    /// <summary>Up to this angle it turns slowly and exactly; wider turns come from the motion itself.</summary>
    const float SmallTurn = 30;
    const float SmallTurnSpeed = 50;

    /// <summary>How it slows down before it arrives, in units a second squared.</summary>
    const float Braking = 45;

    readonly MoveSpeed[] moveSpeed = Numbers.MoveSpeeds;
    readonly float stepMoveSpeed = 4;
    readonly float stepRotateSpeed = 480;
    readonly float runMoveSpeed = 10;
    readonly float runRotateSpeed = 720;

    readonly Tolvex_Timer moveStartTimer = new();
    Vector3 moveTo;
    Vector3 uiShowPreposition;
    Quaternion rotateTo = Quaternion.Identity;
    ControllerItem? clickedItem;
    bool _isMoveing;
    bool isMoovingJustStarted;
    bool isRotating;
    bool isRotationLocked;
    bool itemClose;
    bool lookAtMainCamera;
    int moovingJustStartedIncrementer;
    float extraAngle;
    float lookAtMainCameraAngle;

    /// <summary>How fast it is told to go, and how fast its steps carry it now.</summary>
    float speed = 4;
    float stepped;

    public event Action? OnMoveToStart, OnMoveToFinished;
    public event Action<ControllerItem>? OnMoveToItemFinished, OnMoveOutOfItemStart;

    /// <summary>Seconds within which a second tap on the floor makes it run.</summary>
    public float ClickSpeed { get; } = 1;

    public bool isMoveing
    {
        get => _isMoveing;
        private set
        {
            _isMoveing = value;
            if (value)
            {
                isRotating = false;
                isMoovingJustStarted = true;
                moovingJustStartedIncrementer = 0;
                moveStartTimer.Wait(playerAnimationLocomotion.GetIdleType() == IdleType.IDLE_MIDDLE ? 0.5 : 0.1);
                playerAnimationLocomotion.UpdateLocomotion(true, false, 0.01f, 0);
                navMeshAgent.Stopped = false;
            }
            else if (!isVisible || !Object.ActiveInHierarchy)
                navMeshAgent.Stopped = true;
        }
    }

    public bool IfMoveing() => _isMoveing;

    // --- sent somewhere; a place that is near already needs no walk

    public void MoveTo(Vector3 target)
    {
        LeaveItem();
        Walk(target);
        OnMoveToStart?.Invoke();
    }

    /// <summary>Along its walking line, to the target's x.</summary>
    public void MoveTo2D(Vector3 target)
    {
        LeaveItem();
        OnMoveToStart?.Invoke();
        Walk(new(target.X, Node.Position.Y, offset.Z));
    }

    public void MoveTo3D(Vector3 target)
    {
        LeaveItem();
        OnMoveToStart?.Invoke();
        Walk(target);
    }

    /// <summary>The nearest x on its walking line at which all of it is seen, once the camera rests at that x.</summary>
    public float KeepInSight(float x, float cameraX)
    {
        var camera = Camera.Main!;
        var reach = Math.Max(0, camera.HalfView(offset.Z - camera.Node.Position.Z).X - HalfWidth);
        return Math.Clamp(x, cameraX - reach, cameraX + reach);
    }

    void LeaveItem()
    {
        var left = itemClose ? clickedItem : null;
        itemClose = false;
        clickedItem = null;
        if (left != null)
            OnMoveOutOfItemStart?.Invoke(left);
    }

    void Walk(Vector3 target)
    {
        // also from nearby: a teleport may follow
        moveTo = target with { Y = offset.Y };
        // who is on his way elsewhere comes back even from nearby
        if (_isMoveing || Node.Position.IfFartherToTargetThan(target, ShortestWalk))
            isMoveing = true;
    }

    /// <summary>To a thing, to use it from exactly that place. Who is near already stands right at once.</summary>
    public void MoveToItem(ControllerItem item, Vector3 moveTo, Quaternion rotateTo, IReadOnlyList<ControllerItem.Parameter>? parameters)
    {
        SwapPlayerToCamera();
        StopMovingForce();
        MoveTo(moveTo);
        clickedItem = item;
        this.rotateTo = rotateTo;
        SetMoveSpeed(15);
        if (_isMoveing)
            return;
        navMeshAgent.Warp(moveTo with { Y = Node.Position.Y });
        Node.Rotation = rotateTo;
        OnMoveToFinished?.Invoke();
        OnMoveToItemFinished?.Invoke(item);
    }

    /// <summary>To the first thing of that type, if there is one.</summary>
    public void MoveToItem(ItemType type)
    {
        if (ObjectReferences.itemSettings?.FindItem(type) is { playerMoveTo: { } place } item)
            MoveToItem(item, place.Position, place.Rotation, item.GetParameters());
    }

    // --- speed

    public void SetMoveSpeed(MoveType type)
    {
        if (type == MoveType.TELEPORT)
            WrapTo(moveTo);
        else if (type == MoveType.RUN)
            SetSpeed(runMoveSpeed, runRotateSpeed);
        else
            SetSpeed(stepMoveSpeed, stepRotateSpeed);
    }

    public void SetMoveSpeed(int parameterValue)
    {
        var row = moveSpeed.Where(row => row.lessThan >= parameterValue && row.lessThan < 9999).OrderBy(row => row.lessThan).FirstOrDefault();
        SetMoveSpeed(row.speed);
    }

    /// <summary>0 is its usual walk.</summary>
    public void SetMoveSpeed(float value) => SetSpeed(value == 0 ? stepMoveSpeed : value, runRotateSpeed);

    void SetSpeed(float move, float rotate) => (speed, navMeshAgent.TurnSpeed) = (move, rotate);

    // --- put somewhere

    /// <summary>At once, looking the way that it would have come.</summary>
    public void WrapTo(Vector3 position)
    {
        SetRotation(position.X < Node.Position.X ? -90 : 90);
        navMeshAgent.Warp(position);
    }

    /// <summary>Who has been left behind comes from just outside of the view.</summary>
    public void SwapPlayerToCamera()
    {
        if (ObjectReferences.mainCameraController is not { } camera)
            return;
        var away = Node.Position.X - camera.Node.Position.X;
        if (MathF.Abs(away) > HalfView)
            WrapTo(Node.Position with { X = camera.Node.Position.X + MathF.CopySign(HalfView, away) });
    }

    /// <summary>To so far before the point, on its own side.</summary>
    public void TeleportTo(Vector3 point, float offsetX)
    {
        MoveTo2D(point with { X = point.X + (point.X <= Node.Position.X ? offsetX : -offsetX) });
        SetMoveSpeed(MoveType.TELEPORT);
    }

    /// <summary>Back to its walking line, before the middle of the room that the camera shows.</summary>
    public void NormalizePosition() =>
        NormalizePosition(ObjectReferences.roomSettings?.GetClosestRoomCenter(Node.Position.X) ?? Node.Position.X);

    public void NormalizePosition(float roomCenter) => MoveTo2D(new(roomCenter, 0, 0));

    /// <summary>Brings it to within a distance of the place: who is there already only ends a run that leads out again.</summary>
    public void NormalizePosition(Vector3 moveTo, float xExtraDist)
    {
        var away = MathF.Abs(Node.Position.X - moveTo.X);
        if (away < xExtraDist)
        {
            StopMoving(moveTo, xExtraDist - 0.5f);
            return;
        }
        if (!IfCameraVisible() && away > xExtraDist + 3)
            TeleportTo(moveTo, xExtraDist + 3);
        MoveTo2D(moveTo);
        SetMoveSpeed(MoveType.RUN);
    }

    /// <summary>Stays where it is, or goes back to its walking line.</summary>
    public void StopMoving()
    {
        if (IfDefaultPositionZ())
            Halt();
        else
        {
            moveTo = Node.Position with { Z = offset.Z };
            isMoveing = true;
        }
    }

    /// <summary>Only when its way leads out of that range.</summary>
    public void StopMoving(Vector3 moveTo, float range)
    {
        if (_isMoveing && MathF.Abs(this.moveTo.X - moveTo.X) > range)
            StopMoving();
    }

    public void StopMovingForce()
    {
        Halt();
        isRotating = false;
        rotateTo = Node.LocalRotation;
    }

    void Halt()
    {
        isMoveing = false;
        navMeshAgent.ClearWay();
        navMeshAgent.Stopped = true;
    }

    public bool IfDefaultPositionZ() => MathF.Abs(MathF.Abs(Node.Position.Z) - MathF.Abs(offset.Z)) < 0.25f;

    public void DeactivateNavMeshAgent()
    {
        Halt();
        navMeshAgent.SwitchedOn = false;
    }

    public void ActivateNavMeshAgent() => navMeshAgent.SwitchedOn = true;

    public float GetPositionX() => Node.Position.X;

    /// <summary>On foot it stands on the floor there, whatever the height.</summary>
    public void SetPosition(Vector3 position)
    {
        if (navMeshAgent.SwitchedOn)
            navMeshAgent.Warp(position);
        else
            Node.Position = position;
    }

    // --- turned

    public void SetRotation(float angle) => Node.Rotation = Turn.Euler(0, angle, 0);

    public void RotateTo(float angle)
    {
        DisableLookAtMainCamera();
        rotateTo = Turn.Euler(0, angle, 0);
        isRotating = true;
    }

    public void EnableLookAtMainCamera()
    {
        lookAtMainCamera = true;
        lookAtMainCameraAngle = Turn.Angle(Turn.Look(Node.Forward with { Y = 0 }), ToCamera());
    }

    public void DisableLookAtMainCamera() => lookAtMainCamera = false;
    public float GetLookAtMainCameraAngle() => lookAtMainCameraAngle;
    public bool IfRotateToMainCameraFinished() => lookAtMainCameraAngle < 1;

    /// <summary>While it is locked, it stays turned as it arrives.</summary>
    public void LockRotation() => isRotationLocked = true;
    public void UnlockRotation() => isRotationLocked = false;

    Quaternion ToCamera() => Camera.Main is { } camera ? Turn.Look((camera.Node.Position - Node.Position) with { Y = 0 }) : Node.Rotation;

    // --- each frame

    void Go()
    {
        // its steps carry it: what the feet do and where it goes are one
        navMeshAgent.Speed = stepped;
        stepped = 0;
        if (_isMoveing)
            Walk();
        else if (lookAtMainCamera)
        {
            var camera = ToCamera();
            lookAtMainCameraAngle = Turn.Angle(Node.Rotation, camera);
            TurnTo(camera);
        }
        else if (!isRotating)
            playerAnimationLocomotion.UpdateLocomotion(false, false, 0, 0);
        else
        {
            lookAtMainCameraAngle = 90;
            TurnTo(rotateTo);
            if (Turn.Angle(Node.Rotation, rotateTo) >= TurnedEnough)
                return;
            Node.Rotation = rotateTo;
            isRotating = false;
            playerAnimationLocomotion.UpdateLocomotion(false, false, 0, 0);
            ArriveAtItem();
        }
    }

    void Walk()
    {
        lookAtMainCameraAngle = 90;
        if (!navMeshAgent.SwitchedOn)
            return;
        navMeshAgent.Destination = moveTo;
        if (!moveStartTimer.IfReady())
        {
            // it gathers itself, and turns to its way
            navMeshAgent.Speed = 0;
            playerAnimationLocomotion.UpdateLocomotion(true, false, 0.01f, 0);
            if (navMeshAgent.Ahead != default)
                Node.Rotation = Turn.Towards(Node.Rotation, Turn.Look(navMeshAgent.Ahead), navMeshAgent.TurnSpeed * Clock.Delta);
            return;
        }
        if (isMoovingJustStarted || navMeshAgent.Remaining >= NearlyThere)
        {
            playerAnimationLocomotion.UpdateLocomotion(true, false, Pace(), 0);
            if (++moovingJustStartedIncrementer >= 3)
                isMoovingJustStarted = false;
            return;
        }
        var place = moveTo with { Y = Node.Position.Y };
        if (navMeshAgent.CanReach(place))
            Node.Position = place;
        Halt();
        if (clickedItem == null)
            OnMoveToFinished?.Invoke();
        if (_isMoveing || isRotationLocked)
            return;
        if (lookAtMainCamera)
            ArriveAtItem();
        else
            isRotating = true;
    }

    /// <summary>Slower while it still turns into its way, and before it arrives.</summary>
    float Pace()
    {
        var ahead = Math.Max(0.1f, Vector3.Dot(Node.Forward, navMeshAgent.Ahead));
        return Math.Min(speed * ahead, MathF.Sqrt(2 * Braking * navMeshAgent.Remaining) + 0.3f);
    }

    void ArriveAtItem()
    {
        if (clickedItem == null)
            return;
        itemClose = true;
        OnMoveToItemFinished?.Invoke(clickedItem);
    }

    /// <summary>Takes the shorter way round.</summary>
    void TurnTo(Quaternion goal)
    {
        var angle = Turn.Angle(Node.Rotation, goal);
        var left = Vector3.Dot(Node.Right, Vector3.Transform(Vector3.UnitZ, goal)) <= 0 ? 1 : -1;
        if (angle < SmallTurn)
        {
            playerAnimationLocomotion.UpdateLocomotion(false, false, 0, angle < 0.5f ? 0 : left * SmallTurnSpeed / PetMachine.TurnSpeed);
            Node.Rotation = Turn.Towards(Node.Rotation, goal, SmallTurnSpeed * Clock.Delta);
            return;
        }
        if (!playerAnimationLocomotion.IfTurningStateBool())
        {
            extraAngle = left * Math.Max(0, angle - 90);
            playerAnimationLocomotion.UpdateLocomotion(false, true, 0, left * angle / 90);
        }
        if (extraAngle == 0)
            return;
        var step = Math.Clamp(extraAngle, -1, 1);
        extraAngle -= step;
        Node.Rotation = Turn.Euler(0, -step, 0) * Node.Rotation;
    }

    /// <summary>Hears how the present motion would move it.</summary>
    void Carried(Vector3 way, float turn)
    {
        if (_isMoveing)
            stepped = way.Length() / Clock.Delta;
        else if (playerAnimationLocomotion.IfTurningStateBool())
            Node.Rotation = Turn.Euler(0, turn, 0) * Node.Rotation;
    }
}
