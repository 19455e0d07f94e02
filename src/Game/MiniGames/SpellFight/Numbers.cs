namespace KAVRO.MiniGames.SpellFight;

/// <summary>What the fight is balanced by, and what it pays. Its stars stand with those of all games.</summary>
public static class Numbers
{
    /// <summary>
    /// A pup's bolt takes three quarters of the damage, a robot's one and a half times it. Who wins without a card hangs on
    /// this, on the room for dodging (the zones of <see cref="ArenaLayout"/>) and on how wide a pup is: measure them together.
    /// </summary>
    public static readonly BulletsSettings.Ball FireBall =
        new(lifeTime: 5, moveSpeed: 7, damage: 25, changeTrajectoryDelay: 2);
    public static readonly BulletsSettings.Ball IceBall = new(5, 5, 15, 2);
    public static readonly BulletsSettings.Ball PoisonBall = new(5, 5, 15, 2);

    /// <summary>
    /// The bursts are drawn for a reach of 4. With stronger fire the last level is over too soon; with
    /// weaker, theirs is beaten without a card.
    /// </summary>
    public static readonly BulletsSettings.BallFall FireBallFall =
        new(lifeTime: 3, moveSpeed: 8, damage: 80, sqrRadius: 16);
    public static readonly BulletsSettings.BallFall IceBallFall = new(3, 8, 60, 16);
    public static readonly BulletsSettings.BallFall PoisonBallFall = new(3, 8, 40, 16);
    public static readonly BulletsSettings.BallFall HealBallFall = new(3, 7, 70, 16);

    /// <summary>Fire throws a fighter about one unit far, the pull three.</summary>
    public const float Mass = 1.5f;

    /// <summary>Half of the distance that fighters keep from each other.</summary>
    public const float ElbowRoom = 0.75f;

    /// <summary>How high the robots float.</summary>
    public const float Hover = 0.9f;

    /// <summary>Soldiers that can be bought after a loss.</summary>
    public const int SoldiersForAd = 1;
    public const int SoldiersForGems = 2;

    const float CoinsForPoint = 0.8f;

    public static int Coins(int points, int coinsLimit) => Math.Min(coinsLimit, (int)(points * CoinsForPoint));
}
