using KAVRO.Home;
using KAVRO.Pet.CameraTask;
using KAVRO.Toys;

namespace KAVRO.Pet;

/// <summary>
/// The home's camera. It stands on a rail before the rooms and slides along it; things in the rooms, close-ups of the
/// pet and new looks take it off its rail for a while.
/// </summary>
public sealed partial class ControllerCamera : TaskController
{
    const float RoomAccuracy = 0.2f;
    const float ItemAccuracy = 0.1f;
    const float WardrobeSpeed = 6;

    CameraZooming3D zoomingScript;
    CameraSliding slidingScript;
    CameraBorders cameraBorders;
    ItemType itemActivateAfterRoomChange;

    /// <summary>What was active when that was asked for: a screen that has opened meanwhile isn't disturbed.</summary>
    Manager? managerBeforeRoomChange;

    /// <summary>The way back to the rail, without the yard's extra depth; it counts while the camera is off the rail.</summary>
    Vector3 backupPosition;
    Quaternion backupRoattion;
    bool isMovingToPosition;
    bool isItemZooming;

    /// <summary>A move to a place has ended there.</summary>
    public event Action<Vector3>? OnCameraPositionChangedAction;

    /// <summary>A zoom onto a thing starts, and has arrived. The things' screens open then.</summary>
    public event Action<ItemType>? OnItemZoomingStart;
    public event Action<ItemType>? OnItemZoomed;

    /// <summary>The camera leaves a thing; always DEFAULT.</summary>
    public event Action<ItemType>? OnItemMoveingOutStart;

    /// <summary>The side, and where the swipe began.</summary>
    public event Action<int, float>? OnSwipe;

    /// <summary>Another room is reached: where the camera will stop, and how far to the sides it sees the pet.</summary>
    public event Action<Vector3, float>? OnRoomChanged;

    /// <summary>When all have heard of the other room.</summary>
    public event Action? OnRoomChangedAfter;

    public event Action<float, float>? OnZoomExtraZChanged;
    public event Action? OnZoomAutoUpdated;

    /// <summary>Asked on arrival in a room: where monsters stand, no thing can be used.</summary>
    public event Func<SettingsToys>? OnRequestSettingsToys;

    public CameraFraming Framing { get; private set; }

    protected override void OnWake()
    {
        ObjectReferences.mainCameraController = this;
        Framing = Object.GetOrAdd<CameraFraming>();
        OnRoomChangedAfter += ListenerRoomChangedAfter;

        cameraBorders = Object.GetOrAdd<CameraBorders>();
        SetDefaultBorders();

        zoomingScript = Object.GetOrAdd<CameraZooming3D>();
        zoomingScript.SetYMax(CameraSettings.yMax);
        zoomingScript.SetYMin(CameraSettings.yMin);
        zoomingScript.SetZMax(CameraSettings.zMax);
        zoomingScript.SetZMin(CameraSettings.zMin);
        zoomingScript.SetXAngleMax(CameraSettings.xAngleMax);
        zoomingScript.SetXAngleMin(CameraSettings.xAngleMin);
        zoomingScript.UpdateSettings(CameraSettings.startGameValueY);
        zoomingScript.UpdateCameraPosition();
        zoomingScript.OnZoomingStart += () =>
        {
            AccelerationRestore();
            SlidingDisable();
        };
        zoomingScript.OnZoomingStop += () =>
        {
            SetSlidingSpeed();
            GameEngine.ControllerCameraSlidingEnable(true);
        };
        zoomingScript.ExtraZoomZChanged += (prev, curr) =>
        {
            OnZoomExtraZChanged?.Invoke(prev, curr);
            accelerationDefaultPosition.Z += curr - prev;
        };
        zoomingScript.OnAutoZoomUpdate += () => OnZoomAutoUpdated?.Invoke();

        slidingScript = Object.GetOrAdd<CameraSliding>();
        slidingScript.SetSwipeSensative(CameraSettings.swipeSensative);
        SetSlidingSpeed();
        slidingScript.OnSlidingStart += ListenerSlidingStart;
        slidingScript.OnSlidingStop += () => ZoomingEnable(true);
        slidingScript.OnSwipe += ListenerSwipe;

        SlidingDisable();
        zoomingScript.Disable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        UpdateYardZoom();
        UpdateAcceleration();
        UpdateSlidingState();
    }

    void ListenerSlidingStart()
    {
        AccelerationRestore();
        // the finger catches a camera that a swipe has sent away
        if (GetTask() is RoomChange change && change.IfSwiping())
            DestroyTasks();
        zoomingScript.Disable();
    }

    void ListenerSwipe(int side, float x)
    {
        if (ObjectReferences.roomSettings is { } rooms)
            RoomChange(rooms.GetNextRoomCenter(x + 8 * side, side), Behavior.BREAK, enableSwipe: true);
        OnSwipe?.Invoke(side, x);
    }

    // --- what it is doing

    public bool IfItemZooming() => isItemZooming;
    public bool IfItemMoveingOut() => GetTask() is MoveOutOfItem task && !task.IfFinished();

    /// <summary>It comes back from a thing and changes the room in one.</summary>
    bool IfMoveingOutToRoom() => GetTask() is RoomChange task && task.IfNormalizeCombine() && !task.IfFinished();

    /// <summary>It is on its way to another room than the nearest.</summary>
    public bool IfPassingBy() => GetTask() is RoomChange task && !task.IfFinished()
        && MathF.Abs(task.GetMoveToX() - (ObjectReferences.roomSettings?.GetClosestRoomCenter(0) ?? 0)) > RoomAccuracy;

    /// <summary>Something that was tapped leads to another room. A swipe only looks round.</summary>
    public bool IfSentToRoom() => GetTask() is RoomChange task && !task.IfSwiping() && !task.IfFinished();

    public bool IfItemMoveingToItem() => GetTask() is MoveToItem;
    public bool IfInBed() => GetTask() is MoveToItem task && task.GetItemType() == ItemType.BED;

    /// <summary>It is at that thing, or on the way to it.</summary>
    public bool CompareCutrrentActiveItem(int itemId) => GetTask() is MoveToItem task && task.GetItemId() == itemId;

    /// <summary>How far to both sides of a room's middle the pet still counts as seen.</summary>
    public float GetExtraDist()
    {
        var part = Screen.Width <= 250 ? 1.4f : 1.4f + (Screen.Width - 250) * 0.0004f;
        return part * (Get<Camera>()?.FieldOfView ?? 60) / 10 + 2;
    }

    // --- onto a thing, to a place, and back

    /// <summary>Breaks what the camera is doing, or with ADD waits for its end.</summary>
    public void MoveToItem(Vector3 position, Quaternion rotation, int itemId, ItemType type, Behavior behavior = Behavior.BREAK)
    {
        var speed = type == ItemType.WARDROBE ? WardrobeSpeed : CameraSettings.itemZoomSpeed;
        AddTask(new MoveToItem(position, rotation, itemId, speed, CameraSettings.itemSlowDownPercentStart, CameraSettings.itemSlowDownFrac, type)
            .SetOnStartListener(_ =>
            {
                LeaveRail();
                isItemZooming = true;
                OnItemZoomingStart?.Invoke(type);
            })
            .SetOnFinishListener(_ => OnItemZoomed?.Invoke(type)), behavior);
    }

    public void MoveToItemAddTask(Vector3 position, Quaternion rotation, int itemId, ItemType type) =>
        MoveToItem(position, rotation, itemId, type, Behavior.ADD);

    public void MoveToPosition(Vector3 position, Quaternion rotation, float speed = CameraSettings.itemZoomSpeed, float moveToAccuracy = ItemAccuracy)
    {
        // whoever looks at something on the way need not see the other room first
        if (GetTask() is RoomChange)
            DestroyTasks();
        AddTask(new MoveToPosition(position, rotation, speed, CameraSettings.itemSlowDownPercentStart, CameraSettings.itemSlowDownFrac, moveToAccuracy)
            .SetOnStartListener(_ => LeaveRail())
            .SetOnFinishListener(_ => OnCameraPositionChangedAction?.Invoke(Node.Position)), Behavior.BREAK);
    }

    /// <summary>A thing is left: a zoom onto it that hasn't begun must not begin afterwards.</summary>
    public void DropWaitingTasks()
    {
        ClearWaitingTasks();
        if (GetTask() is MoveToItem zoom && !zoom.IfStarted())
            DestroyTasks();
    }

    void LeaveRail()
    {
        StopHand();
        CusstomizationActivated();
    }

    /// <summary>Remembers the way back; a camera that is off its rail already keeps the one it has.</summary>
    public void CusstomizationActivated()
    {
        if (isMovingToPosition)
            return;
        backupPosition = (accelerationActivated ? accelerationDefaultPosition : Node.Position) - new Vector3(0, 0, zoomingScript.GetExtraZoomZ());
        backupRoattion = accelerationActivated ? accelerationDefaultRotation : Node.Rotation;
        accelerationActivated = false;
        SetOnRail(false);
    }

    /// <summary>Back to the rail before the nearest room; on the rail it stays as it is.</summary>
    public void NormalizePosition()
    {
        if (ObjectReferences.roomSettings?.GetClosestRoom() is { } room)
            NormalizePosition(room.type);
    }

    public void NormalizePosition(RoomType room)
    {
        if (!isMovingToPosition && GetTask() is not MoveOutOfItem || IfMoveingOutToRoom())
        {
            if (GetTask() is RoomChange)
                RoomChange(ObjectReferences.roomSettings?.GetClosestRoomCenter(Node.Position.X) ?? Node.Position.X);
            return;
        }
        AddTask(new MoveOutOfItem(RestPoint(room), backupRoattion, CameraSettings.itemZoomSpeed, CameraSettings.itemSlowDownPercentStart, CameraSettings.itemSlowDownFrac)
            .SetOnStartListener(_ =>
            {
                StopHand();
                OnItemMoveingOutStart?.Invoke(ItemType.DEFAULT);
            })
            .SetOnFinishListener(_ =>
            {
                ZoomingEnable(true);
                GameEngine.ControllerCameraSlidingEnable(true);
                isItemZooming = false;
                SetOnRail(true);
            })
            .SetOnBreakListener(_ =>
            {
                ZoomingEnable(true);
                GameEngine.ControllerCameraSlidingEnable(true);
            }), Behavior.BREAK);
    }

    static Vector3 RestPoint(RoomType room) => room switch
    {
        RoomType.BATHROOM => new(-43, 7.28f, -25),
        RoomType.BEDROOM => new(-21, 7.28f, -25),
        RoomType.KITCHEN => new(0, 7.28f, -25),
        RoomType.YARD => new(35, 7.28f, -30),
        _ => new(69, 7.28f, -25),
    };

    /// <summary>Into the view in which something gets a new look, and back.</summary>
    public void CustomizationMoveToItem(Vector3 position, Quaternion rotation) =>
        AddTask(new CustomizationMoveToItem(position, rotation, CameraSettings.itemZoomSpeed, CameraSettings.itemSlowDownPercentStart, CameraSettings.itemSlowDownFrac)
            .SetOnStartListener(_ => LeaveRail()), Behavior.BREAK);

    public void CustomizationMoveOutOfItem(Vector3 position, Quaternion rotation) => CustomizationMoveToItem(position, rotation);

    // --- along the rooms

    /// <param name="item">Is activated on arrival.</param>
    /// <returns>The camera's task until it is there, or sent elsewhere.</returns>
    public ControllerTask.Task RoomChange(RoomType room, ItemType item = ItemType.DEFAULT)
    {
        var task = RoomChange(ObjectReferences.roomSettings?.GetRoomCenter(room) ?? Node.Position.X);
        itemActivateAfterRoomChange = item;
        managerBeforeRoomChange = ObjectReferences.mainManager?.GetActiveManager();
        return task;
    }

    public ControllerTask.Task RoomChange(float moveToX, Behavior behavior = Behavior.BREAK, bool enableSwipe = false)
    {
        AccelerationRestore();
        // who goes elsewhere has changed his mind about the thing, too
        itemActivateAfterRoomChange = ItemType.DEFAULT;
        var task = new RoomChange(moveToX, CameraSettings.moveBasicSpeed, GetExtraDist(), ListenerRoomChanged, enableSwipe,
            CameraSettings.basicSlowDownPercentStart, CameraSettings.basicSlowDownFrac, RoomAccuracy);
        if (IfItemMoveingOut() || IfMoveingOutToRoom())
            task.NormalizeCombine(backupPosition + new Vector3(0, 0, ExtraZAt(moveToX)), backupRoattion);
        AddTask(task
            .SetOnStartListener(_ =>
            {
                zoomingScript.Disable();
                if (!enableSwipe)
                    SlidingDisable();
                OnZoomExtraZChanged += task.ForceZChange;
                OnZoomAutoUpdated += FollowZoom;
            })
            .SetOnFinishListener(_ =>
            {
                End();
                isItemZooming = false;
                if (task.IfNormalizeCombine())
                    SetOnRail(true);
            })
            .SetOnBreakListener(_ => End()), behavior);
        return task;

        void FollowZoom()
        {
            task.ForceYChange(Node.Position.Y);
            task.ForceZChange(Node.Position.Z);
        }

        void End()
        {
            OnZoomExtraZChanged -= task.ForceZChange;
            OnZoomAutoUpdated -= FollowZoom;
            ZoomingEnable(false);
            GameEngine.ControllerCameraSlidingEnable(false);
        }
    }

    void ListenerRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        OnRoomChanged?.Invoke(moveTo, xExtraDist);
        OnRoomChangedAfter?.Invoke();
    }

    void ListenerRoomChangedAfter()
    {
        var item = itemActivateAfterRoomChange;
        itemActivateAfterRoomChange = ItemType.DEFAULT;
        if (item != ItemType.DEFAULT && managerBeforeRoomChange == ObjectReferences.mainManager?.GetActiveManager() && !IfRoomHeld())
            ObjectReferences.itemSettings?.FindItem(item)?.ActivateItem(breakCurrentCameraTask: false);
    }

    bool IfRoomHeld() => ObjectReferences.roomSettings?.GetClosestRoom() is { } room
        && OnRequestSettingsToys?.Invoke().GetToys(TToyTeam.Enemies, room.type).Length > 0;

    // --- at once

    public void TeleportToRoom(RoomType room)
    {
        AccelerationRestore();
        if (ObjectReferences.roomSettings is { } rooms)
            Node.Position = Node.Position with { X = rooms.GetRoomCenter(room) };
    }

    public void SetPosition(Vector3 position)
    {
        AccelerationRestore();
        if (GetTask() != null)
            DestroyTasks();
        Node.Position = position;
    }

    /// <summary>A move to a place or thing jumps to its end at its next step.</summary>
    public void ForceTaskToFinishedState() => (GetTask() as MoveToPosition)?.ForceToFinishedState();
}
