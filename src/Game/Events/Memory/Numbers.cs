namespace KAVRO.Events.Memory;

static class Numbers
{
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
