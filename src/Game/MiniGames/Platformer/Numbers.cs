namespace KAVRO.MiniGames.Platformer;

/// <summary>What the platformer pays and grants. Its lives and stars stand with those of all games.</summary>
public static class Numbers
{
    /// <summary>Times the level's own factor.</summary>
    const float CoinsForPoint = 0.8f;

    /// <summary>Lives that can be bought after a fail.</summary>
    public const int LivesForAd = 2;
    public const int LivesForGems = 3;

    public static int Coins(float multiplier, int points) => (int)(multiplier * CoinsForPoint * points);
}
