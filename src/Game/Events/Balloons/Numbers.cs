namespace KAVRO.Events.Balloons;

public static class Numbers
{
    public const int BalloonPoints = 2;
    public const float BalloonSeconds = 1;
    public const float ReloadSeconds = 2;

    /// <summary>How many balloons are special on a level with one such kind, and of each kind on a level with both.</summary>
    public const int SpecialPercent = 30;
    public const int MixedSpecialPercent = 20;

    public const float BombReach = 650;
    public const float BombSeconds = 0.35f;
    public const float WindReach = 950;
    public const float WindSpeed = 500;
    public const float WindSeconds = 1;

    public static readonly SettingsEventEntity Event = new(TEvent.Balloons, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [10, 20, 34]),
        new(openLevel: 0, time: 60, [11, 22, 38]),
        new(openLevel: 0, time: 60, [12, 24, 41]),
        new(openLevel: 0, time: 60, [13, 26, 45]),
        new(openLevel: 0, time: 60, [13, 28, 49]),
        new(openLevel: 0, time: 60, [14, 30, 53]),
        new(openLevel: 0, time: 60, [15, 32, 56]),
        new(openLevel: 0, time: 60, [16, 34, 60]),
    ]);
}
