/*
 * Looks up offers by type in three tables, two taken from Numbers and one empty. Each lookup scans
 * its table from the start and gives null for a type that isn't listed, so callers have to expect
 * null. A pack only carries its numbers: nothing here takes gems or hands anything out.
 */
namespace KAVRO.Progression;

/// <summary>What is sold for gems, and what a watched sponsor break gives. The first entry of a type counts.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsPrices")]
public sealed class SettingsPrices : SettingsBase
{
    /// <summary>
    /// A member without a number follows the one before: Coins2 is 51, GamesAddCoins2 is 101.
    /// </summary>
    public enum PackForGemsType
    {
        None,
        StarsAdditional1 = 10,
        Coins1 = 50, Coins2,
        GamesAddCoins1 = 100, GamesAddCoins2,
        GamesAddLimit = 110,
        StepsEventsAdditional1 = 200,
        StepsGamesAdditional1 = 300,
        StepsJourneyAdditional1 = 400,
        StepsOnlineAdditional1 = 500,
        StepsGuestsAdditional1 = 600,
        ToysStarsAdditional1 = 2000,
    }

    /// <summary>
    /// Numbers don't match across the enums: 100 is Gems1 here but GamesAddCoins1 in
    /// PackForGemsType, so a cast between them can change the meaning.
    /// </summary>
    public enum PackForAdsType
    {
        None,
        Coins1 = 50,
        Gems1 = 100,
        StepsEventsAdditional1 = 200,
        StepsGamesAdditional1 = 300,
        StepsJourneyAdditional1 = 400,
        StepsOnlineAdditional1 = 500,
        StepsGuestsAdditional1 = 600,
    }

    /// <summary>Nothing is sold for coins yet.</summary>
    public enum PackForCoinsType;

    public sealed record PackForGems(PackForGemsType type, int price, int addAmount);
    public sealed record PackForAds(PackForAdsType type, int addAmount);
    public sealed record PackForCoins(PackForCoinsType type, int addAmount);

    readonly PackForGems[] packForGems = Numbers.PacksForGems;
    readonly PackForAds[] packForAds = Numbers.PacksForAds;
    readonly PackForCoins[] packForCoins = [];

    public PackForGems? GetPackForGems(PackForGemsType type) => Array.Find(packForGems, pack => pack.type == type);
    public PackForAds? GetPackForAds(PackForAdsType type) => Array.Find(packForAds, pack => pack.type == type);
    public PackForCoins? GetPackForCoins(PackForCoinsType type) => Array.Find(packForCoins, pack => pack.type == type);
}
