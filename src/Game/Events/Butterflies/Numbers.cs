namespace KAVRO.Events.Butterflies;

static class Numbers
{
    public static readonly SettingsEventEntity Event = new(TEvent.Butterflies, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [8, 16, 26]),
        new(openLevel: 0, time: 60, [8, 16, 27]),
        new(openLevel: 0, time: 60, [8, 17, 28]),
        new(openLevel: 0, time: 60, [8, 18, 29]),
        new(openLevel: 0, time: 60, [8, 18, 30]),
    ]);
}
