namespace KAVRO.Events.Search;

public static class Numbers
{
    public const float FirstFoodSeconds = 0.5f;
    public const float FoodSeconds = 0.3f;
    public const int FoodsAtOnce = 2;
    public const float FirstWishSeconds = 1.5f;
    public const float WishSeconds = 0.5f;

    /// <summary>The pet shakes its head no sooner, and no more often.</summary>
    public const float FirstFailureSeconds = 1.5f;
    public const float FailureSeconds = 5;

    /// <param name="changePositionsCount">So many pairs trade places each time the delay has passed.</param>
    public sealed record Rummage(int optionsCountMax, float changePositionsTimerDelay, int changePositionsCount);

    /// <summary>By level; the last is for all others.</summary>
    public static readonly Rummage[] Rummages =
    [
        new(10, 9999, 0),
        new(30, 9999, 0),
        new(30, 3, 1),
        new(30, 3, 2),
        new(30, 2.5f, 2),
    ];

    public static readonly SettingsEventEntity Event = new(TEvent.Search, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [8, 16, 24]),
        new(openLevel: 0, time: 60, [6, 13, 19]),
        new(openLevel: 0, time: 60, [6, 13, 19]),
        new(openLevel: 0, time: 60, [6, 13, 20]),
        new(openLevel: 0, time: 60, [6, 13, 20]),
    ]);
}
