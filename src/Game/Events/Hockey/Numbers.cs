namespace KAVRO.Events.Hockey;

public static class Numbers
{
    public const float WasherSeconds = 0.8f;
    public const int GoldPercent = 25;
    public const int GoldPoints = 3;

    /// <summary>Between the flights of a gold puck's points.</summary>
    public const float GoldPointSeconds = 0.25f;

    /// <summary>In how many turns a special puck comes besides; ice comes more often on the level that brings it.</summary>
    public const int SpecialPercent = 25;
    public const int FirstIcePercent = 30;

    public const float WindReach = 950;
    public const float WindSpeed = 750;
    public const float WindSeconds = 0.5f;

    public static readonly SettingsEventEntity Event = new(TEvent.Hockey, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
        new(openLevel: 0, time: 60, [45, 58, 70]),
    ]);
}
