/*
 * Activation sends the pet to the nearest room's focus and brings the camera there with sliding
 * off, while deactivation only ends the pet's look at the camera. The event board is the one item
 * that can be tapped, and only once CanClickEventBoard has allowed it.
 */
namespace KAVRO.Pet;

/// <summary>While an event is played: the pet watches from the middle of the room, and the room takes no taps.</summary>
public sealed class QuestEventManager : Manager
{
    bool canClickEventBoard;

    protected override void OnWake() => ObjectReferences.questEventManager = this;

    public override ManagerType GetManagerType() => ManagerType.QUEST_EVENT;
    public override bool IfCanClickItem(ItemType itemType) => itemType == ItemType.EVENT_BOARD && canClickEventBoard;
    public void CanClickEventBoard(bool value) => canClickEventBoard = value;

    public override void Activate(MainManager mainManager)
    {
        // Each event starts with the board locked, so permission has to be given after activation.
        canClickEventBoard = false;
        if (ObjectReferences.playerController is not { } pet || ObjectReferences.mainCameraController is not { } camera)
            return;
        // Without a nearest room the camera's own x serves, so the pet comes to the camera.
        var x = ObjectReferences.roomSettings?.GetClosestRoom()?.focusX ?? camera.Node.Position.X;
        pet.EnableLookAtMainCamera();
        pet.MoveTo2D(new(x, 0, 0));
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        camera.SlidingDisable();
        camera.RoomChange(x);
    }

    public override void Deactivate(MainManager mainManager) => ObjectReferences.playerController?.DisableLookAtMainCamera();
}
