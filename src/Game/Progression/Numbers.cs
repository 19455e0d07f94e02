namespace KAVRO.Progression;

/// <summary>
/// How fast the player gets on. All prices follow from one measure: a task done pays 2 experience, and each point of
/// experience puts 4 gems aside for the moneybox.
/// </summary>
static class Numbers
{
    /// <summary>The first coins buy ten of the cheapest foods, or a meal and a first carpet. The first tasks never wait.</summary>
    public static readonly SettingsItems.Items[] StartAmounts =
    [
        new(TItem.Coins, 50),
        new(TItem.Gems, 20),
        new(TItem.QuestsCanComplete, 40),
        new(TItem.StepsEventsBase, 5),
        new(TItem.StepsGamesBase, 5),
        new(TItem.StepsJourneyBase, 40),
        new(TItem.StepsOnlineBase, 3),
        new(TItem.StepsGuestsBase, 3),
    ];

    /// <summary>
    /// Tasks grow back about as fast as they are done, a step within ten minutes, and everything is full after an hour.
    /// A journey takes a step for each move, 16 on the smallest map, so it fills in handfuls.
    /// </summary>
    public static readonly SettingsItems.ItemsRestore[] Refills =
    [
        new(TItem.QuestsCanComplete, 20, 1, 1),
        new(TItem.StepsEventsBase, 5, 6, 1),
        new(TItem.StepsGamesBase, 5, 8, 1),
        new(TItem.StepsJourneyBase, 40, 5, 5),
        new(TItem.StepsOnlineBase, 3, 10, 1),
        new(TItem.StepsGuestsBase, 3, 10, 1),
    ];

    /// <summary>
    /// What gems buy. A full moneybox pays two evenings of more steps. Bought experience fills the moneybox too, so its
    /// price stays well above the 20 gems that come back. The result's packs use the price alone.
    /// </summary>
    public static readonly SettingsPrices.PackForGems[] PacksForGems =
    [
        new(SettingsPrices.PackForGemsType.StarsAdditional1, 50, 5),
        new(SettingsPrices.PackForGemsType.Coins1, 25, 60),
        new(SettingsPrices.PackForGemsType.Coins2, 60, 180),
        new(SettingsPrices.PackForGemsType.GamesAddCoins1, 10, 0),
        new(SettingsPrices.PackForGemsType.GamesAddCoins2, 18, 0),
        new(SettingsPrices.PackForGemsType.GamesAddLimit, 12, 0),
        new(SettingsPrices.PackForGemsType.StepsEventsAdditional1, 30, 5),
        new(SettingsPrices.PackForGemsType.StepsGamesAdditional1, 30, 5),
        new(SettingsPrices.PackForGemsType.StepsJourneyAdditional1, 30, 40),
        new(SettingsPrices.PackForGemsType.StepsOnlineAdditional1, 30, 3),
        new(SettingsPrices.PackForGemsType.StepsGuestsAdditional1, 30, 3),
        new(SettingsPrices.PackForGemsType.ToysStarsAdditional1, 20, 5),
    ];

    /// <summary>What five seconds with a sponsor give: about a third of the smallest pack for gems.</summary>
    public static readonly SettingsPrices.PackForAds[] PacksForAds =
    [
        new(SettingsPrices.PackForAdsType.Coins1, 20),
        new(SettingsPrices.PackForAdsType.Gems1, 8),
        new(SettingsPrices.PackForAdsType.StepsEventsAdditional1, 1),
        new(SettingsPrices.PackForAdsType.StepsGamesAdditional1, 1),
        new(SettingsPrices.PackForAdsType.StepsJourneyAdditional1, 10),
        new(SettingsPrices.PackForAdsType.StepsOnlineAdditional1, 1),
        new(SettingsPrices.PackForAdsType.StepsGuestsAdditional1, 1),
    ];

    /// <summary>
    /// Experience needed to leave each level. The third task ever fills up the first level, so it must need more than 6;
    /// the home opens at the next, two tasks later. The fifth, from which toys rest after a fight, comes only when the
    /// bathroom has been won back. From there each level takes two tasks more than the one before: with half an hour a
    /// day the twentieth comes in the second or third week. The last level is never left.
    /// </summary>
    public static readonly int[] LevelsNeedExp =
    [
          7,   4,  10,  18,  20,  24,  28,  32,  36,  40,
         44,  48,  52,  56,  60,  64,  68,  72,  76,  80,
         84,  88,  92,  96, 100, 104, 108, 112, 116, 120,
        124, 128, 132, 136, 140, 144, 148, 152, 156, 160,
        164, 168, 172, 176, 180, 184, 188, 192, 196, 200,
    ];

    /// <summary>The moneybox can be emptied from 100 gems on, 25 experience, and holds 300.</summary>
    public static readonly int[] MoneyboxMarks = [100, 300];

    /// <summary>Six pictures; the third begins where the moneybox is ready, the last is the full one.</summary>
    public static readonly int[] MoneyboxPictures = [0, 12, 33, 55, 78, 100];

    /// <summary>So many waiting gems open the moneybox by themselves: seldom enough to be a treat.</summary>
    public const int MoneyboxOpensAt = 60;

    /// <summary>
    /// The games. All are there from the start; the further levels open with the player's own. Stars of the platformer
    /// are about 30, 55 and 75 percent of the signs that a run brings, and its lives too few to get through by doing
    /// nothing. Those of the fruit game follow the robot: at a click a second it smashes about 50 fruits, which is one
    /// star; the third takes 80 to 90 percent of what it gets at two clicks.
    /// In the spell fight it has three stars in three matches of ten, and our general alone hardly ever one.
    /// </summary>
    public static readonly SettingsGameEntity[] Games =
    [
        new(TGame.Valorbout, Palette.Blue.Bottom, 1,
        [
            // level, lives or seconds, points for the three stars
            new(1, 0, [7, 12, 15]), new(2, 0, [9, 14, 17]), new(3, 0, [12, 20, 23]), new(4, 0, [22, 38, 47]),
            new(5, 0, [5, 8, 10]), new(6, 0, [15, 25, 32]), new(8, 0, [33, 34, 35]), new(10, 0, [40, 44, 50]),
            new(12, 0, [30, 35, 40]), new(14, 0, [27, 28, 30]),
        ]),
        new(TGame.Bramblit, Palette.Go.Bottom, 1,
        [
            new(1, 5, [9, 16, 22]), new(2, 5, [25, 45, 62]), new(3, 5, [32, 58, 80]), new(4, 3, [10, 19, 28]),
            new(5, 4, [35, 64, 88]), new(6, 4, [9, 16, 22]), new(7, 4, [28, 51, 70]), new(8, 4, [34, 63, 86]),
            new(10, 5, [32, 58, 80]), new(12, 4, [21, 39, 53]), new(14, 3, [22, 40, 54]), new(16, 3, [42, 76, 104]),
        ]),
        new(TGame.Crushwick, Palette.Orange.Bottom, 2,
        [
            new(2, 60, [20, 55, 75]), new(3, 60, [25, 56, 80]), new(4, 60, [28, 58, 84]),
            new(5, 60, [25, 55, 72]), new(6, 60, [28, 56, 74]), new(7, 60, [30, 56, 75]),
            new(9, 60, [34, 64, 94]), new(11, 60, [32, 58, 80]), new(13, 60, [36, 65, 95]),
        ]),
    ];
}
