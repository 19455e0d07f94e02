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

    /// <summary>
    /// Bed, toilet and shower refuse the pet while its need stands above that percentage. The shower gleams by a number of
    /// its own, which has to agree with its gate.
    /// </summary>
    public const int BedUsablePercent = 80;
    public const int ToiletUsablePercent = 80;
    public const int ShowerGate = 80;
    public const int ShowerUsablePercent = 80;

    /// <summary>Below that percentage of hygiene flies come.</summary>
    public const int ShowerLowPercent = 30;

    /// <summary>Coins for a food on the upper, the middle and the lower shelf of the fridge.</summary>
    public static readonly int[] ShelfPrices = [5, 15, 20];

    /// <summary>Where each need is met.</summary>
    public static readonly PlayerParameterSettings.PlayerParameterOptions[] Places =
    [
        new("Sleep", PlayerParameterType.Sleep, RoomType.BEDROOM, ItemType.BED),
        new("Food", PlayerParameterType.Feed, RoomType.KITCHEN, ItemType.FRIDGE),
        new("Fun", PlayerParameterType.Sentiment, RoomType.YARD, ItemType.BALL),
        new("Toilet", PlayerParameterType.Toilet, RoomType.BATHROOM, ItemType.TOILET),
        new("Hygiene", PlayerParameterType.Hygiene, RoomType.BATHROOM, ItemType.SHOWER),
    ];

    /// <summary>The rooms from left to right, each with the place of the camera before its middle.</summary>
    public static readonly RoomSettings.RoomParameters[] Rooms =
    [
        new("Bathroom", RoomType.BATHROOM, -43),
        new("Bedroom", RoomType.BEDROOM, -21),
        new("Kitchen", RoomType.KITCHEN, 0),
        new("Yard", RoomType.YARD, 35),
        new("Nursery", RoomType.NURSERY, 69),
    ];

    /// <summary>
    /// What the pet does by itself, the likelier the greater the number: mostly it just stands and breathes. A single
    /// entry goes on for as long as nothing else happens.
    /// </summary>
    public static readonly ManagerSettings.ManagerIdleSystemList[] Idles =
    [
        new("Free roam", ManagerType.DEFAULT,
            [new(IdleType.IDLE_MIDDLE, 6), new(IdleType.IDLE_002, 3), new(IdleType.IDLE_003, 2), new(IdleType.ATTENTION, 1)]),
        new("Table", ManagerType.DINNER_TABLE, [new(IdleType.IDLE_MIDDLE, 1)]),
        new("First meeting", ManagerType.START_GAME, [new(IdleType.IDLE_MIDDLE, 3), new(IdleType.ATTENTION, 2)]),
    ];

    /// <summary>How fast the pet goes: things in the rooms ask with 15, and it must keep up with the camera.</summary>
    public static readonly ControllerPlayer.MoveSpeed[] MoveSpeeds = [new(15, 16)];
}
