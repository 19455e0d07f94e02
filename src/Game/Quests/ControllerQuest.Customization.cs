/*
 * Opens the customization screen for the room that the card's quest names. If that room is already
 * the closest, the screen opens at once; otherwise the camera is sent there and its OnRoomChanged
 * event opens the screen. The stored task and a six second window decide whether a later event
 * still belongs to this tap. StopAwaitingRoom ends the listening, also when the card is destroyed.
 */
using KAVRO.Customization;
using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Quests;

// the way to a look that a card asks for: first its room, then the room's screen
partial class ControllerQuest
{
    const float RoomChangeWindow = 6;
    const float ReopenDelay = 2;
    const float RoomReach = 2;

    readonly KAVRO_Timer canActivateCustomizationAfterRoomChangeTimer = new();
    readonly KAVRO_Timer managerActivatedTimer = new();
    RoomType roomType;

    /// <summary>The camera's way to that room. Whoever sends it elsewhere has changed his mind about the look.</summary>
    Pet.ControllerTask.Task? wayToRoom;

    void GoToCustomization()
    {
        if (ObjectReferences.mainCameraController is not { } camera)
            return;
        roomType = quest.tCustomization switch
        {
            TCustomization.Bathroom => RoomType.BATHROOM,
            TCustomization.Bedroom => RoomType.BEDROOM,
            TCustomization.Nursery => RoomType.NURSERY,
            TCustomization.Yard => RoomType.YARD,
            _ => RoomType.KITCHEN,
        };
        // An earlier subscription is dropped first, so repeated taps don't leave the listener
        // attached twice.
        StopAwaitingRoom();
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type == roomType)
        {
            ActivateCustomizationManager();
            return;
        }
        wayToRoom = camera.RoomChange(roomType);
        canActivateCustomizationAfterRoomChangeTimer.Wait(RoomChangeWindow);
        camera.OnRoomChanged += ListenerCameraRoomChanged;
    }

    void StopAwaitingRoom()
    {
        if (ObjectReferences.mainCameraController is { } camera)
            camera.OnRoomChanged -= ListenerCameraRoomChanged;
    }

    void ListenerCameraRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        // The event counts only while the camera follows this card's task, the window is open, the
        // screen isn't, and the target lies less than 2 from the room's centre: with a centre at
        // 20, 21.5 passes and 22 does not.
        if (ObjectReferences.mainCameraController?.GetTask() == wayToRoom
            && !canActivateCustomizationAfterRoomChangeTimer.IfReady()
            && ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType() != ManagerType.CUSTOMIZATION
            && MathF.Abs(InHome.Rooms.GetRoomCenter(roomType) - moveTo.X) < RoomReach)
            ActivateCustomizationManager();
    }

    void ActivateCustomizationManager()
    {
        // The listener stays attached after the screen opens, so this two second pause keeps
        // another event or tap from opening it again.
        if (!managerActivatedTimer.IfReady())
            return;
        managerActivatedTimer.Wait(ReopenDelay);
        GameEngine.ListenerQuestCustomHomeClickAction(GameEngine.GetCustomizationInfoForQuest(roomType, quest.tElement, quest.tItem ?? ""));
    }
}
