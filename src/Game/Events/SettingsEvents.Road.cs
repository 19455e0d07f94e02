namespace KAVRO.Events;

// the road: rows of events, of which the player picks one each
partial class SettingsEvents
{
    /// <summary>The row to play, and a glimpse of the one behind it.</summary>
    const int RowsAhead = 2;
    const int FewestRandomCells = 2;
    const int MostRandomCells = 3;

    /// <param name="openLevel">The level of the player at which it opens.</param>
    public sealed record EventsRoadHolder(int openLevel, TEvent[] events)
    {
        /// <summary>The cell that was played; -1 while none was.</summary>
        public int selectedRoadIndex { get; init; } = -1;
        public int selectedLevel { get; init; }
    }

    static readonly EventsRoadHolder[] eventsRoadHolderArray =
    [
        new(0, [TEvent.Balloons, TEvent.Hockey]),
        new(0, [TEvent.Butterflies, TEvent.Memory, TEvent.Search]),
        new(4, [TEvent.Coloring, TEvent.Guess]),
    ];

    public bool IfViewRoadType() => true;

    /// <summary>How many levels were passed for the first time: never more than there are.</summary>
    public int GetEventsRoadLastOpenedIndex() =>
        Math.Clamp(GetPref(Key.EventsRoad_LastOpenedIndex, 0), 0, events.Sum(one => one.levels.Length));

    public void SetEventsRoadLastOpenedIndex(int index) => SetPref(Key.EventsRoad_LastOpenedIndex, index);

    /// <summary>A row in which an event's last level was played again is no first pass, yet the road goes on behind it.</summary>
    public int GetRowsShownCount()
    {
        var won = 0;
        while (GetStoredRow(won) is { } row && GetStarsOfRow(row) > 0)
            won++;
        return Math.Max(GetEventsRoadLastOpenedIndex(), won) + RowsAhead;
    }

    int GetStarsOfRow(EventsRoadHolder row) =>
        GetStarsOpenedCountForLevel(row.events.ElementAtOrDefault(row.selectedRoadIndex), [row.selectedLevel]);

    /// <summary>Made when it is first asked for, and the same ever after. Nothing where the road ends.</summary>
    public EventsRoadHolder? GetEventsRoadHolder(int roadIndex)
    {
        if (GetStoredRow(roadIndex) is { } stored)
            return stored;
        var row = GenerateNewRoad(roadIndex);
        if (row != null)
            UpdateEventsRoadHolder(row, roadIndex);
        return row;
    }

    /// <summary>
    /// What of it can't be meant must not end the road: a row without a cell is none, a choice beside the cells was never
    /// made, and no row opens later than it would today.
    /// </summary>
    EventsRoadHolder? GetStoredRow(int roadIndex)
    {
        if (GetPref<Json?>(Key.EventsRoadHolder, null, $"{roadIndex}") is not { } json)
            return null;
        TEvent[] cells = [.. json.GetFieldListEnum<TEvent>(Key.EventsRoadHolder_events).Where(one => GetEventEntity(one) != null)];
        var selected = json.GetField(Key.EventsRoadHolder_selectedRoadIndex, -1);
        return cells is [] ? null : new(Math.Min(json.GetField(Key.EventsRoadHolder_openLevel, 0), GetOpenLevel(roadIndex)), cells)
        {
            selectedRoadIndex = selected >= 0 && selected < cells.Length ? selected : -1,
            selectedLevel = json.GetField(Key.EventsRoadHolder_selectedLevel, -1),
        };
    }

    public void UpdateEventsRoadHolder(EventsRoadHolder row, int roadIndex)
    {
        var json = new Json()
            .AddField(Key.EventsRoadHolder_openLevel, row.openLevel)
            .AddField(Key.EventsRoadHolder_events, row.events.ToList())
            .AddField(Key.EventsRoadHolder_selectedRoadIndex, row.selectedRoadIndex)
            .AddField(Key.EventsRoadHolder_selectedLevel, row.selectedLevel);
        SetPref(Key.EventsRoadHolder, json, $"{roadIndex}");
    }

    /// <summary>Stores nothing. There is no row when no event has a level left.</summary>
    public EventsRoadHolder? GenerateNewRoad(int index)
    {
        var given = eventsRoadHolderArray.ElementAtOrDefault(index);
        TEvent[] cells = given?.events is [_, ..] ? [.. given.events] : DrawCells();
        return cells is [] ? null : new(GetOpenLevel(index), cells);
    }

    /// <summary>Every four rows ask for two more levels of the player, until the road lets him go.</summary>
    static int GetOpenLevel(int index) =>
        eventsRoadHolderArray.ElementAtOrDefault(index)?.openLevel ?? (index < 40 ? 4 + index / 4 * 2 : 0);

    TEvent[] DrawCells()
    {
        TEvent[] candidates =
            [.. from one in events where GetLastOpenedLevel(one.tEvent) < one.levels.Length select one.tEvent];
        var count = Chance.Int(FewestRandomCells, MostRandomCells + 1);
        return count > candidates.Length ? candidates : candidates.PickRandomToArray(count);
    }
}
