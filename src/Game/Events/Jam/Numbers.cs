namespace KAVRO.Events.Jam;

static class Numbers
{
    public static readonly SettingsEventEntity Event = new(TEvent.Jam, showLevel: 4,
    [
        new(openLevel: 0, time: 60, [24, 56, 90]),
        new(openLevel: 0, time: 60, [26, 60, 95]),
        new(openLevel: 0, time: 60, [28, 64, 100]),
        new(openLevel: 0, time: 60, [30, 68, 105]),
        new(openLevel: 0, time: 60, [32, 72, 110]),
    ]);
}
