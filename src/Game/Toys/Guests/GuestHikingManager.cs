/*
 * Leads from the board to the visit in steps driven by camera events. Activate moves the camera to
 * the yard, or skips that if it is there already; WalkToDoor then sends off both pet and camera,
 * and the camera's arrival completes the visit. The kind and level must be set before that, as
 * they are handed on at the end.
 */
using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Toys;

/// <summary>The pet's run to the gate. Until the camera is there, the visit can be given up for nothing.</summary>
public sealed class GuestHikingManager : Manager
{
    static readonly Vector3 door = new(35.06f, 0.2f, 8.49f);
    static readonly Vector3 cameraAtDoor = new(37.04f, 7.28f, -5.01f);

    TGuests tGuests;
    int level;
    ControllerCamera camera;
    ControllerPlayer pet;

    /// <summary>The camera is in the yard, and the pet is on its way out.</summary>
    public bool IsAtDoor { get; private set; }

    protected override void OnWake() => ObjectReferences.guestHikingManager = this;

    public void SetTGuests(TGuests tGuests) => this.tGuests = tGuests;
    public void SetLevel(int level) => this.level = level;
    public override ManagerType GetManagerType() => ManagerType.GUEST_HIKING;

    public override void Activate(MainManager mainManager)
    {
        camera = InHome.Camera;
        pet = InHome.Pet;
        GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        // Unknown room settings count as being elsewhere, so the room change is made.
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type == RoomType.YARD)
            WalkToDoor();
        else
        {
            // Subscribed before the change is asked for, so that the event can't be missed.
            camera.OnRoomChanged += ListenerRoomChanged;
            camera.RoomChange(RoomType.YARD);
        }
    }

    public override void Deactivate(MainManager mainManager)
    {
        IsAtDoor = false;
        // The visit may be given up at any step; removing a listener that isn't attached does no
        // harm.
        Unsubscribe();
        pet.UnlockRotation();
    }

    void Unsubscribe()
    {
        camera.OnRoomChanged -= ListenerRoomChanged;
        camera.OnCameraPositionChangedAction -= ListenerCameraArrived;
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
    }

    void ListenerRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        // Listens for one change only, or a later one would start the walk again.
        camera.OnRoomChanged -= ListenerRoomChanged;
        WalkToDoor();
    }

    void WalkToDoor()
    {
        IsAtDoor = true;
        pet.SwapPlayerToCamera();
        pet.MoveTo3D(door);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        pet.LockRotation();
        camera.MoveToPosition(cameraAtDoor, default);
        camera.OnCameraPositionChangedAction += ListenerCameraArrived;
    }

    void ListenerCameraArrived(Vector3 position)
    {
        // Comes before completion, so that further camera moves can't complete the visit twice.
        // The pet's own arrival isn't waited for.
        Unsubscribe();
        GameEngine._GuestManagerComplete(tGuests, level);
    }
}
