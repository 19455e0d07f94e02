namespace KAVRO.Pet;

/// <summary>Where the rooms lie along the home.</summary>
public sealed class RoomSettings : Component
{
    /// <param name="focusX">Where the camera stands before the room's middle.</param>
    public sealed record RoomParameters(string caption, RoomType type, float focusX);

    readonly RoomParameters[] rooms = Numbers.Rooms;

    protected override void OnWake() => ObjectReferences.roomSettings = this;

    public RoomParameters? FindRoomSettings(RoomType type) => Array.Find(rooms, room => room.type == type);

    public float GetRoomCenter(RoomType type) => FindRoomSettings(type)?.focusX
        ?? throw new ArgumentException($"There is no room {type} in this home");

    /// <summary>The room before which the camera stands.</summary>
    public RoomParameters? GetClosestRoom() => GetClosestRoom(ObjectReferences.mainCameraController?.Node.LocalPosition.X ?? 0);

    RoomParameters? GetClosestRoom(float x)
    {
        RoomParameters? closest = null;
        foreach (var room in rooms)
            if (closest == null || IfCloser(closest, room, x))
                closest = room;
        return closest;
    }

    public float GetClosestRoomCenter(float defaultValue) => GetClosestRoom()?.focusX ?? defaultValue;

    /// <summary>Whether the second lies nearer.</summary>
    public static bool IfCloser(RoomParameters first, RoomParameters second, float x) =>
        MathF.Abs(second.focusX - x) < MathF.Abs(first.focusX - x);

    /// <summary>The nearest middle of a room to the left (-1) or right (1); beyond the last room that of the closest.</summary>
    public float GetNextRoomCenter(float currentX, int side)
    {
        RoomParameters? next = null;
        foreach (var room in rooms)
            if ((room.focusX - currentX) * side > 0 && (next == null || IfCloser(next, room, currentX)))
                next = room;
        return next?.focusX ?? GetClosestRoomCenter(currentX);
    }

    /// <summary>The neighbour to the right; the last room is its own.</summary>
    public static RoomType GetRoomNext(RoomType type) => type switch
    {
        RoomType.BATHROOM => RoomType.BEDROOM,
        RoomType.BEDROOM => RoomType.KITCHEN,
        RoomType.KITCHEN => RoomType.YARD,
        RoomType.YARD => RoomType.NURSERY,
        _ => type,
    };

    /// <summary>The neighbour to the left; the first room is its own.</summary>
    public static RoomType GetRoomPrev(RoomType type) => type switch
    {
        RoomType.NURSERY => RoomType.YARD,
        RoomType.YARD => RoomType.KITCHEN,
        RoomType.KITCHEN => RoomType.BEDROOM,
        RoomType.BEDROOM => RoomType.BATHROOM,
        _ => type,
    };
}
