namespace KAVRO.Events.Butterflies;

public static class Numbers
{
    public const float PauseSeconds = 1.3f;
    public const int FlowerPercent = 50;

    /// <param name="flowers">How many may come.</param>
    /// <param name="tries">After so many wrong answers the turn is over.</param>
    public sealed record Flock(int flowers, int fewest, int most, int tries);

    /// <summary>By level; the last is for all later ones.</summary>
    public static readonly Flock[] Flocks =
    [
        new(flowers: 0, fewest: 2, most: 6, tries: 3),
        new(flowers: 0, fewest: 2, most: 8, tries: 3),
        new(flowers: 1, fewest: 4, most: 8, tries: 2),
        new(flowers: 2, fewest: 4, most: 10, tries: 2),
        new(flowers: 2, fewest: 4, most: 10, tries: 1),
    ];

    public static readonly SettingsEventEntity Event = new(TEvent.Butterflies, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [12, 24, 36]),
        new(openLevel: 0, time: 60, [12, 23, 34]),
        new(openLevel: 0, time: 60, [9, 18, 28]),
        new(openLevel: 0, time: 60, [9, 18, 27]),
        new(openLevel: 0, time: 60, [9, 18, 27]),
    ]);
}
