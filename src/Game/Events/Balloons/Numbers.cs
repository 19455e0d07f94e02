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
        new(openLevel: 0, time: 60, [16, 40, 66]),
        new(openLevel: 0, time: 60, [20, 46, 70]),
        new(openLevel: 0, time: 60, [24, 54, 80]),
        new(openLevel: 0, time: 60, [30, 64, 92]),
        new(openLevel: 0, time: 60, [18, 38, 52]),
        new(openLevel: 0, time: 60, [22, 46, 64]),
        new(openLevel: 0, time: 60, [28, 58, 80]),
        new(openLevel: 0, time: 60, [24, 50, 68]),
    ]);
}
