namespace KAVRO.Pet;

/// <summary>How the pet's needs are met, as far as the pace isn't given by their running down.</summary>
static class Numbers
{
    /// <summary>
    /// What a thing adds to a need every so many seconds while the pet uses it. A full sleep takes less than half a
    /// minute, the toilet ten seconds. Steps under 0.02 would get stuck, since needs are read down to the hundredth; and
    /// as a need falls again within a second, no pause is longer than two.
    /// </summary>
    public static readonly (ItemType Item, PlayerParameterType Need, float Seconds, float Amount)[] Increases =
    [
        (ItemType.BED, PlayerParameterType.Sleep, 1, 0.05f),
        (ItemType.TOILET, PlayerParameterType.Toilet, 1, 0.12f),
        (ItemType.MIRROR, PlayerParameterType.Hygiene, 2, 0.04f),
    ];

    /// <summary>Where each need is met.</summary>
    public static readonly PlayerParameterSettings.PlayerParameterOptions[] Places =
    [
        new("Sleep", PlayerParameterType.Sleep, RoomType.BEDROOM, ItemType.BED),
        new("Food", PlayerParameterType.Feed, RoomType.KITCHEN, ItemType.FRIDGE),
        new("Fun", PlayerParameterType.Sentiment, RoomType.YARD, ItemType.BALL),
        new("Toilet", PlayerParameterType.Toilet, RoomType.BATHROOM, ItemType.TOILET),
        new("Hygiene", PlayerParameterType.Hygiene, RoomType.BATHROOM, ItemType.SHOWER),
    ];
}
