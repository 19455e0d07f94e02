namespace KAVRO.Events.Memory;

public static class Numbers
{
    /// <summary>A find is worth one point and this bonus, of which each wrong tap takes one.</summary>
    public const int FullBonus = 2;
    public const float BonusPointSeconds = 0.25f;

    public const float ShowingSeconds = 2;
    public const float WrongCardSeconds = 3;
    public const float LockedSeconds = 1;

    public static readonly SettingsEventEntity Event = new(TEvent.Memory, showLevel: 0,
    [
        new(openLevel: 0, time: 75, [20, 42, 63]),
        new(openLevel: 0, time: 75, [18, 38, 57]),
        new(openLevel: 0, time: 75, [18, 38, 57]),
        new(openLevel: 0, time: 75, [16, 34, 51]),
        new(openLevel: 0, time: 75, [16, 35, 54]),
        new(openLevel: 0, time: 75, [20, 40, 60]),
    ]);
}
