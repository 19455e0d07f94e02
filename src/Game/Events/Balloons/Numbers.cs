namespace KAVRO.Events.Balloons;

static class Numbers
{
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
