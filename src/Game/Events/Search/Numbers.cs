namespace KAVRO.Events.Search;

static class Numbers
{
    public static readonly SettingsEventEntity Event = new(TEvent.Search, showLevel: 0,
    [
        new(openLevel: 0, time: 60, [6, 12, 18]),
        new(openLevel: 0, time: 60, [6, 12, 19]),
        new(openLevel: 0, time: 60, [6, 13, 20]),
        new(openLevel: 0, time: 60, [7, 14, 21]),
        new(openLevel: 0, time: 60, [7, 14, 22]),
    ]);
}
