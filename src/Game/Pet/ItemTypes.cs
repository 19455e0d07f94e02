namespace KAVRO.Pet;

public static class ItemTypes
{
    /// <summary>What can be tapped in the rooms.</summary>
    public enum ItemType
    {
        DEFAULT,
        FRIDGE, DINNER_TABLE, TOILET, MIRROR, SHOWER, BED, BALL, WARDROBE,
        CAROUSEL = 10,
        MINIGAME_SLOT_MACHINE = 16, EVENT_BOARD, FENCE, BENCH, NONE, JOURNEY_MAP, GLOBE,
    }
}
