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
        new(openLevel: 0, time: 75, [8, 16, 26]),
        new(openLevel: 0, time: 75, [8, 17, 27]),
        new(openLevel: 0, time: 75, [9, 18, 28]),
        new(openLevel: 0, time: 75, [9, 18, 30]),
        new(openLevel: 0, time: 75, [10, 19, 31]),
        new(openLevel: 0, time: 75, [10, 20, 32]),
    ]);
}
