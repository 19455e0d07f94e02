namespace KAVRO.Progression;

/// <summary>
/// How fast the player gets on. All prices follow from one measure: a task done pays 2 experience, and each point of
/// experience puts 4 gems aside for the moneybox.
/// </summary>
static class Numbers
{
    /// <summary>The first coins buy two meals and a first carpet. The first tasks never wait.</summary>
    public static readonly SettingsItems.Items[] StartAmounts =
    [
        new(TItem.Coins, 100),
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
    /// What gems buy. A player earns about 250 a day, and 350 coins: were coins cheap, all looks would be his within two
    /// weeks, so gems are for what is never finished: the toys' levels and his own. Bought experience fills the moneybox
    /// too, so its price stays well above the 20 gems that come back. The result's packs use the price alone: to double
    /// a good win is the best way to more coins.
    /// </summary>
    public static readonly SettingsPrices.PackForGems[] PacksForGems =
    [
        new(SettingsPrices.PackForGemsType.StarsAdditional1, 80, 5),
        new(SettingsPrices.PackForGemsType.Coins1, 25, 25),
        new(SettingsPrices.PackForGemsType.Coins2, 100, 110),
        new(SettingsPrices.PackForGemsType.GamesAddCoins1, 25, 0),
        new(SettingsPrices.PackForGemsType.GamesAddCoins2, 35, 0),
        new(SettingsPrices.PackForGemsType.GamesAddLimit, 12, 0),
        new(SettingsPrices.PackForGemsType.StepsEventsAdditional1, 30, 5),
        new(SettingsPrices.PackForGemsType.StepsGamesAdditional1, 30, 5),
        new(SettingsPrices.PackForGemsType.StepsJourneyAdditional1, 30, 40),
        new(SettingsPrices.PackForGemsType.StepsOnlineAdditional1, 30, 3),
        new(SettingsPrices.PackForGemsType.StepsGuestsAdditional1, 30, 3),
        new(SettingsPrices.PackForGemsType.ToysStarsAdditional1, 60, 5),
    ];

    /// <summary>What five seconds with a sponsor give: somewhat less than the smallest pack for gems.</summary>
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
    /// bathroom has been won back. From there each level takes three tasks more than the one before: with half an hour
    /// a day the twentieth comes in the third week. The last level is never left.
    /// </summary>
    public static readonly int[] LevelsNeedExp =
    [
          7,   4,  10,  18,  20,  24,  30,  36,  42,  48,
         54,  60,  66,  72,  78,  84,  90,  96, 102, 108,
        114, 120, 126, 132, 138, 144, 150, 156, 162, 168,
        174, 180, 186, 192, 198, 204, 210, 216, 222, 228,
        234, 240, 246, 252, 258, 264, 270, 276, 282, 288,
    ];

    /// <summary>The moneybox can be emptied from 100 gems on, 25 experience, and holds 300.</summary>
    public static readonly int[] MoneyboxMarks = [100, 300];

    /// <summary>Six pictures; the third begins where the moneybox is ready, the last is the full one.</summary>
    public static readonly int[] MoneyboxPictures = [0, 12, 33, 55, 78, 100];

    /// <summary>So many waiting gems open the moneybox by themselves: seldom enough to be a treat.</summary>
    public const int MoneyboxOpensAt = 60;

    /// <summary>
    /// The games. All are there from the start; each new level of the player opens one or two further ones, up to the end
    /// of the first month.
    /// Stars of the platformer are about 30, 55 and 75 percent of the signs that a run brings, and its lives too few to
    /// get through by doing nothing. Those of the fruit game follow the robot: at a click a second it smashes about 50
    /// fruits, which is one star; the third takes 80 to 90 percent of what it gets at two clicks.
    /// In the spell fight it has three stars in three matches of ten, and our general alone hardly ever one.
    /// </summary>
    public static readonly SettingsGameEntity[] Games =
    [
        new(TGame.Valorbout, Palette.Blue.Bottom, 1,
        [
            // level, lives or seconds, points for the three stars
            new(1, 0, [7, 13, 16]), new(3, 0, [9, 15, 18]), new(6, 0, [12, 23, 27]), new(9, 0, [22, 47, 55]),
            new(12, 0, [5, 9, 11]), new(14, 0, [15, 32, 38]), new(17, 0, [27, 32, 37]), new(20, 0, [38, 47, 54]),
            new(23, 0, [30, 39, 45]), new(25, 0, [22, 31, 35]),
        ]),
        new(TGame.Bramblit, Palette.Go.Bottom, 1,
        [
            new(1, 5, [9, 16, 22]), new(2, 5, [25, 45, 62]), new(3, 5, [32, 58, 80]), new(5, 3, [10, 19, 28]),
            new(8, 4, [35, 64, 88]), new(11, 4, [9, 16, 22]), new(13, 4, [28, 51, 70]), new(15, 4, [34, 63, 86]),
            new(17, 5, [32, 58, 80]), new(19, 4, [21, 39, 53]), new(22, 3, [22, 40, 54]), new(26, 3, [42, 76, 104]),
        ]),
        new(TGame.Crushwick, Palette.Orange.Bottom, 2,
        [
            new(2, 60, [20, 55, 75]), new(3, 60, [25, 56, 80]), new(5, 60, [28, 58, 84]),
            new(7, 60, [25, 55, 72]), new(10, 60, [28, 56, 74]), new(16, 60, [30, 56, 75]),
            new(18, 60, [34, 64, 94]), new(21, 60, [32, 58, 80]), new(24, 60, [36, 65, 95]),
        ]),
    ];
}
