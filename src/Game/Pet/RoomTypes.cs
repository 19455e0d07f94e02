namespace KAVRO.Pet;

public static class RoomTypes
{
    /// <summary>From left to right they lie: bathroom, bedroom, kitchen, yard, nursery.</summary>
    public enum RoomType { BEDROOM, KITCHEN, YARD, BATHROOM, NURSERY }
}
