/*
 * Translates between TRoom and RoomType, with one switch for each direction. The five rooms
 * survive a round trip; None does not, as it goes out as YARD and comes back as Yard.
 */
namespace KAVRO.Toys;

/// <summary>The rooms in which toys fight.</summary>
public enum TRoom { None, Bathroom, Bedroom, Kitchen, Nursery, Yard }

public static class TRoomExtensions
{
    /// <summary>
    /// A value without an arm here becomes None.
    /// </summary>
    public static TRoom Parse(this RoomType roomType) => roomType switch
    {
        RoomType.BEDROOM => TRoom.Bedroom,
        RoomType.KITCHEN => TRoom.Kitchen,
        RoomType.YARD => TRoom.Yard,
        RoomType.BATHROOM => TRoom.Bathroom,
        RoomType.NURSERY => TRoom.Nursery,
        _ => TRoom.None,
    };

    /// <summary>What is no room counts as the yard.</summary>
    public static RoomType Parse(this TRoom tRoom) => tRoom switch
    {
        TRoom.Bathroom => RoomType.BATHROOM,
        TRoom.Bedroom => RoomType.BEDROOM,
        TRoom.Kitchen => RoomType.KITCHEN,
        TRoom.Nursery => RoomType.NURSERY,
        _ => RoomType.YARD,
    };
}
