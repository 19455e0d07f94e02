namespace KAVRO.Events.Guess;

static class Numbers
{
    public static readonly SettingsEventEntity Event = new(TEvent.Guess, showLevel: 4,
    [
        new(openLevel: 0, time: 60, [6, 12, 19]),
        new(openLevel: 0, time: 60, [6, 13, 21]),
        new(openLevel: 0, time: 60, [7, 14, 22]),
        new(openLevel: 0, time: 60, [7, 15, 24]),
        new(openLevel: 0, time: 60, [7, 15, 25]),
        new(openLevel: 0, time: 60, [7, 16, 27]),
        new(openLevel: 0, time: 60, [8, 17, 28]),
        new(openLevel: 0, time: 60, [8, 18, 30]),
    ]);
}
