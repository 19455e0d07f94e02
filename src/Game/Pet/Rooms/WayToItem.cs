using KAVRO.Pet.CameraTask;

namespace KAVRO.Pet;

/// <summary>Leads to a thing in the rooms: first into its room, if need be, and then onto it.</summary>
public static class WayToItem
{
    static readonly Dictionary<PlayerParameterType, (ItemType Item, RoomType Room)> needs = new()
    {
        [PlayerParameterType.Feed] = (ItemType.DINNER_TABLE, RoomType.KITCHEN),
        [PlayerParameterType.Toilet] = (ItemType.TOILET, RoomType.BATHROOM),
        [PlayerParameterType.Hygiene] = (ItemType.SHOWER, RoomType.BATHROOM),
        [PlayerParameterType.Sleep] = (ItemType.BED, RoomType.BEDROOM),
    };

    /// <summary>A pet that doesn't need it refuses on the spot.</summary>
    public static void Meet(PlayerParameterType need)
    {
        var (item, room) = needs[need];
        if (ObjectReferences.itemSettings?.FindItem(item)?.Refuse() != true)
            ActivateItem(item, room);
    }

    public static void ActivateItem(ItemType item, RoomType room)
    {
        if (!GoToRoom(room, item))
            ObjectReferences.itemSettings?.FindItem(item)?.ActivateItem(breakCurrentCameraTask: false);
    }

    /// <summary>False when the camera stands there already; it may also just pass by.</summary>
    public static bool GoToRoom(RoomType room, ItemType item = ItemType.DEFAULT)
    {
        var isPassing = ObjectReferences.mainCameraController?.GetTask() is RoomChange task && !task.IfFinished();
        if (!isPassing && ObjectReferences.roomSettings?.GetClosestRoom()?.type == room)
            return false;
        ObjectReferences.mainCameraController?.RoomChange(room, item);
        return true;
    }
}
