using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>
/// Free roam, the home's resting state: the player looks round the rooms, walks the pet with taps on the floor, and taps
/// things. Every activity leads back here.
/// </summary>
public sealed class GameManager : Manager
{
    const float SamePlace = 3;

    /// <summary>Seconds in which the hands of a player who claps or rubs on after the end don't begin to tickle.</summary>
    const float AfterCare = 1.5f;

    // a toy may rest on the pet's line at the right end of the yard
    const float ToyOnLine = 38.9f;
    const float BesideToy = 1.5f;

    static readonly ManagerMusic.Settings softly = new() { volume = 0.3f };

    ControllerItem? itemMouseDownRemembeer;
    bool isSliding;
    bool isZooming;
    bool isCanClickGround = true;
    bool isCanClickItem = true;
    ItemType canClickItem = ItemType.NONE;
    double groundLastClickTime;
    int groundClickCount;
    Vector3 lastGroundClickPos;
    KAVRO_Timer? interactionEnableDelay;

    /// <summary>The pet should go back to its walking line.</summary>
    public event Action? OnActionPlayerNormalizePosition;

    protected override void OnWake() => ObjectReferences.gameManager = this;

    public override bool IfCanCameraChange() => true;
    public override bool IfCanZoomAndSlide() => true;

    // --- what can be tapped

    public void SetCanClickItemState(bool value) => isCanClickItem = value;
    public void SetCanClickGroundtate(bool value) => isCanClickGround = value;

    /// <summary>The one thing that can be tapped even when the others can't.</summary>
    public void SetCanClickItem(ItemType value) => canClickItem = value;

    /// <summary>The fridge is reached over the table only.</summary>
    public override bool IfCanClickItem(ItemType itemType) =>
        itemType != ItemType.FRIDGE && isCanClickItem || itemType != ItemType.NONE && itemType == canClickItem;

    /// <summary>The thing under the finger: should the finger slide the camera, it isn't tapped.</summary>
    public void ItemMouseDownRemember(ControllerItem item) => itemMouseDownRemembeer = item;

    public bool IfSlidingOrZooming() => isSliding || isZooming;

    /// <summary>For so long a press on the pet doesn't lead into tickling. All else can be tapped.</summary>
    public void PausePet(float seconds)
    {
        InHome.Pet.DisablePlayerInteractionEnable();
        interactionEnableDelay = new KAVRO_Timer().Wait(seconds);
    }

    // --- coming and going

    public override void Activate(MainManager mainManager)
    {
        isSliding = isZooming = false;
        var camera = InHome.Camera;
        var pet = InHome.Pet;
        Subscribe();
        pet.EnableLookAtMainCamera();
        if (mainManager.GetPrevManager()?.IfDone() == true)
        {
            PausePet(AfterCare);
            LateClicks.AwaitRest();
        }
        else if (GetParameter("InteractionEnableDelay") == "true")
            PausePet(1);
        else
        {
            interactionEnableDelay = null;
            pet.EnablePlayerInteractionEnable();
        }

        if (mainManager.GetPrevManager() is not { } before)
            Arrive(mainManager, camera, pet);
        else if (before.GetManagerType() == ManagerType.BED)
        {
            camera.NormalizePosition(RoomType.BEDROOM);
            pet.NormalizePosition(InHome.Rooms.GetRoomCenter(RoomType.BEDROOM));
        }
        else
        {
            if (IfWanted("cameraNormalize"))
                camera.NormalizePosition();
            if (IfWanted("playerNormalize"))
                OnActionPlayerNormalizePosition?.Invoke();
        }

        camera.SlidingEnable();
        camera.ZoomingEnable();
        camera.EnableAnimateZChanging();
    }

    bool IfWanted(string parameter) => GetParameter(parameter)?.ToLowerInvariant() != "false";

    /// <summary>The home has just opened: camera and pet begin where the player comes from.</summary>
    void Arrive(MainManager mainManager, ControllerCamera camera, ControllerPlayer pet)
    {
        var from = GameEngineObject.GetInstance().GetPrevSceneType();
        var room = PermissionsSystem.GetInstance().IfGuest() ? GameEngine.guestSpawnRoom
            : from is SceneType.Game or SceneType.Online ? RoomType.NURSERY
            : RoomType.YARD;
        var middle = InHome.Rooms.GetRoomCenter(room);
        camera.TeleportToRoom(room);
        if (from is SceneType.Journey or SceneType.Guests)
        {
            pet.WrapTo(new(middle, 1, 5));
            pet.MoveTo(new(middle, 0, 0));
            pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        }
        else
        {
            pet.WrapTo(new(middle, 1, -8));
            pet.SetRotation(180);
        }
        if (room != RoomType.NURSERY)
            return;

        // another manager can't take over before this switch is complete
        var item = InHome.Items.FindItem(from == SceneType.Online ? ItemType.GLOBE : ItemType.MINIGAME_SLOT_MACHINE);
        if (item != null)
            mainManager.OnManagerChangeAction += Open;

        void Open(ManagerType _)
        {
            mainManager.OnManagerChangeAction -= Open;
            item.ActivateItem();
            camera.ForceTaskToFinishedState();
        }
    }

    public override void Deactivate(MainManager mainManager)
    {
        var camera = InHome.Camera;
        var pet = InHome.Pet;
        Unsubscribe();
        pet.DisableLookAtMainCamera();
        pet.DisablePlayerInteractionEnable();
        camera.SlidingDisable();
        camera.ZoomingDisable();
    }

    protected override void OnPhysicsStep()
    {
        if (!IfActive() || interactionEnableDelay?.IfReady() != true)
            return;
        interactionEnableDelay = null;
        ObjectReferences.playerController?.EnablePlayerInteractionEnable();
    }

    // --- what it listens to while active

    void Subscribe()
    {
        if (ObjectReferences.mainCameraSliding is { } sliding)
        {
            sliding.OnSlidingStart += ListenerSlidingStart;
            sliding.OnSlidingStop += ListenerSlidingStop;
        }
        if (ObjectReferences.mainCameraZooming is { } zooming)
        {
            zooming.OnZoomingStart += ListenerZoomingStart;
            zooming.OnZoomingStop += ListenerZoomingStop;
        }
        foreach (var ground in ObjectReferences.groundController)
            ground.OnMouseUpAction += ListenerGroundMouseUp;
    }

    void Unsubscribe()
    {
        if (ObjectReferences.mainCameraSliding is { } sliding)
        {
            sliding.OnSlidingStart -= ListenerSlidingStart;
            sliding.OnSlidingStop -= ListenerSlidingStop;
        }
        if (ObjectReferences.mainCameraZooming is { } zooming)
        {
            zooming.OnZoomingStart -= ListenerZoomingStart;
            zooming.OnZoomingStop -= ListenerZoomingStop;
        }
        foreach (var ground in ObjectReferences.groundController)
            ground.OnMouseUpAction -= ListenerGroundMouseUp;
    }

    void ListenerSlidingStart()
    {
        isSliding = true;
        itemMouseDownRemembeer?.NotClickable();
    }

    void ListenerZoomingStart()
    {
        isZooming = true;
        itemMouseDownRemembeer?.NotClickable();
    }

    void ListenerSlidingStop() => isSliding = false;
    void ListenerZoomingStop() => isZooming = false;

    // --- the floor

    /// <summary>Puts the pet so far short of the point, on the side that it comes from.</summary>
    public void teleportPlayerTo(Vector3 point, float offsetX) =>
        ObjectReferences.playerController?.TeleportTo(point, offsetX);

    /// <summary>The pet walks there. A second tap makes it run, a third does nothing.</summary>
    void ListenerGroundMouseUp(Vector3 point)
    {
        var camera = InHome.Camera;
        if (IfSlidingOrZooming() || !isCanClickGround || camera.IfItemMoveingToItem() && !camera.GetTask()!.IfFinished()
            || InHome.MainManager.GetActiveManager() != this)
            return;
        var pet = InHome.Pet;
        if (pet.ClickSpeed < Clock.Now - groundLastClickTime || groundClickCount == 3
            || Vector3.DistanceSquared(point, lastGroundClickPos) > SamePlace * SamePlace)
        {
            lastGroundClickPos = point;
            groundLastClickTime = Clock.Now;
            groundClickCount = 1;
            ManagerMusic.Play(MusicType.ball_ground_clap, softly);
            pet.SwapPlayerToCamera();
            pet.MoveTo2D(point with { X = ClearOfToy(pet.KeepInSight(point.X, RestX(camera))) });
            pet.SetMoveSpeed(ControllerPlayer.MoveType.STEP);
            camera.NormalizePosition();
            return;
        }
        groundClickCount++;
        groundLastClickTime = Clock.Now;
        if (groundClickCount == 2)
            pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }

    /// <summary>On its left, if that is in the picture.</summary>
    static float ClearOfToy(float x)
    {
        if (MathF.Abs(x - ToyOnLine) >= BesideToy)
            return x;
        const float left = ToyOnLine - BesideToy;
        return InHome.Pet.KeepInSight(left, RestX(InHome.Camera)) == left ? left : ToyOnLine + BesideToy;
    }

    /// <summary>A camera that is on its way is sent to the nearest room by a tap on the floor.</summary>
    static float RestX(ControllerCamera camera)
    {
        var x = camera.Node.Position.X;
        return camera.GetTask()?.IfFinished() == false ? InHome.Rooms.GetClosestRoomCenter(x) : x;
    }
}
