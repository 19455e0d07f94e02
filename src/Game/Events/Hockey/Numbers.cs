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
        new(openLevel: 0, time: 60, [48, 60, 72]),
        new(openLevel: 0, time: 60, [53, 64, 76]),
        new(openLevel: 0, time: 60, [53, 63, 74]),
        new(openLevel: 0, time: 60, [46, 55, 64]),
        new(openLevel: 0, time: 60, [48, 55, 62]),
        new(openLevel: 0, time: 60, [50, 64, 78]),
        new(openLevel: 0, time: 60, [53, 66, 78]),
    ]);
}
