namespace KAVRO.Events.Hockey;

static class Numbers
{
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
