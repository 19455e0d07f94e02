namespace KAVRO.MiniGames.FruitTap;

/// <summary>What the fruit game pays and grants. Its times and stars stand with those of all games.</summary>
public static class Numbers
{
    public const int CoinsLimit = 35;

    /// <summary>A hair above 0.32, so that 25 points are never a hair below 8 coins.</summary>
    const float CoinsForPoint = 0.32000002f;

    /// <summary>Seconds that can be bought after a fail.</summary>
    public const int SecondsForAd = 20;
    public const int SecondsForGems = 40;

    /// <summary>Comes on top of bought time, to find the fruit again.</summary>
    public const int SecondsExtra = 2;

    public static int Coins(int points) => Math.Min(CoinsLimit, (int)(points * CoinsForPoint));
}
