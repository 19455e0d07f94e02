namespace KAVRO.Events.Coloring;

public static class Numbers
{
    public const int AreaPoints = 3;

    public static readonly SettingsEventEntity Event = new(TEvent.Coloring, showLevel: 4,
    [
        new(openLevel: 0, time: 75, [9, 21, 36]),
        new(openLevel: 0, time: 75, [10, 22, 38]),
        new(openLevel: 0, time: 75, [10, 23, 39]),
        new(openLevel: 0, time: 75, [10, 24, 40]),
        new(openLevel: 0, time: 75, [11, 25, 42]),
        new(openLevel: 0, time: 75, [12, 26, 44]),
        new(openLevel: 0, time: 75, [12, 27, 45]),
    ]);
}
