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
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type == roomType)
            ActivateCustomizationManager();
        else
            camera.RoomChange(roomType);
        canActivateCustomizationAfterRoomChangeTimer.Wait(RoomChangeWindow);
        StopAwaitingRoom();
        camera.OnRoomChanged += ListenerCameraRoomChanged;
    }

    void StopAwaitingRoom()
    {
        if (ObjectReferences.mainCameraController is { } camera)
            camera.OnRoomChanged -= ListenerCameraRoomChanged;
    }

    void ListenerCameraRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        if (!canActivateCustomizationAfterRoomChangeTimer.IfReady()
            && ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType() != ManagerType.CUSTOMIZATION
            && MathF.Abs(InHome.Rooms.GetRoomCenter(roomType) - moveTo.X) < RoomReach)
            ActivateCustomizationManager();
    }

    void ActivateCustomizationManager()
    {
        if (!managerActivatedTimer.IfReady())
            return;
        managerActivatedTimer.Wait(ReopenDelay);
        GameEngine.ListenerQuestCustomHomeClickAction(GameEngine.GetCustomizationInfoForQuest(roomType, quest.tElement, quest.tItem ?? ""));
    }
}
