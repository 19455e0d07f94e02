namespace KAVRO.Events;

/// <summary>The events and their levels, the stars won, and how far the gift has filled.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsEvents")]
public sealed partial class SettingsEvents : SettingsBase
{
    const int FirstGiftParts = 2;
    const int LaterGiftParts = 3;

    public enum Key
    {
        LastPlayedEvent, LastPlayedLevel, LastOpenedLevel, StarsOpenedCountForEvent, StarsOpenedCountForLevels,
        PrevUsedIndex, EventsRoad_LastOpenedIndex, EventsRoadHolder, EventsRoadHolder_openLevel, EventsRoadHolder_events,
        EventsRoadHolder_selectedRoadIndex, EventsRoadHolder_selectedLevel, GiftParts, GiftIndex,
    }

    static readonly SettingsEventEntity[] events =
    [
        Balloons.Numbers.Event,
        Hockey.Numbers.Event,
        Memory.Numbers.Event,
        Coloring.Numbers.Event,
        Butterflies.Numbers.Event,
        Guess.Numbers.Event,
        Search.Numbers.Event,
        Jam.Numbers.Event,
    ];

    // --- what there is

    public SettingsEventEntity[] GetEventEntities() => events;
    public SettingsEventEntity? GetEventEntity(TEvent tEvent) => Array.FindLast(events, one => one.tEvent == tEvent);
    public SettingsEventEntity.LevelHolder[] GetLevelHolderList(TEvent tEvent) => GetEventEntity(tEvent)?.levels ?? [];

    /// <summary>Nothing beyond the last level; a negative one counts as the first.</summary>
    public SettingsEventEntity.LevelHolder? GetLevelHolder(TEvent tEvent, int level) =>
        GetLevelHolderList(tEvent).ElementAtOrDefault(Math.Max(0, level));

    /// <summary>The nearest level that the event has.</summary>
    public int GetLevelInTable(TEvent tEvent, int level) =>
        Math.Max(0, Math.Min(level, GetLevelHolderList(tEvent).Length - 1));

    /// <summary>One that can be played at that level of the player.</summary>
    public TEvent GetRandomEvent(int currentLevel) => events
        .Where(one => one.showLevel <= currentLevel && one.levels is [var first, ..] && first.openLevel <= currentLevel)
        .PickRandom()?.tEvent ?? TEvent.Balloons;

    // --- what was played

    public void SetLastPlayedEvent(TEvent tEvent, int level)
    {
        SetPref(Key.LastPlayedEvent, tEvent);
        SetPref(Key.LastPlayedLevel, level);
    }

    public TEvent GetLastPlayedEvent()
    {
        var stored = GetPref(Key.LastPlayedEvent, TEvent.None);
        return stored != TEvent.None ? stored : events.OrderBy(one => one.showLevel).First().tEvent;
    }

    public int GetLastPlayedLevel() => Math.Max(0, GetPref(Key.LastPlayedLevel, 0));

    /// <summary>How many levels are passed, and so the number of the next.</summary>
    public int GetLastOpenedLevel(TEvent tEvent) => Math.Max(0, GetPref(Key.LastOpenedLevel, 0, $"{tEvent}"));
    public void SetLastOpenedLevel(TEvent tEvent, int level) => SetPref(Key.LastOpenedLevel, level, $"{tEvent}");

    /// <summary>Goes round the list, for each level by itself, and remembers where it stands.</summary>
    public int GetNextObjectIndex(TEvent tEvent, int level, int[] imageIndexes)
    {
        var previous = GetPref(Key.PrevUsedIndex, -1, $"{tEvent}", $"{level}");
        var next = previous >= 0 && previous < imageIndexes.Length - 1 ? previous + 1 : 0;
        SetPref(Key.PrevUsedIndex, next, $"{tEvent}", $"{level}");
        return imageIndexes[next];
    }

    /// <summary>The first star on a level opens the next, lengthens the road, and pays a gem and a part of the gift.</summary>
    public void SaveResult(TEvent tEvent, int level, int starsCount, SettingsItems settingsItems)
    {
        SetStarsOpenedCountForLevel(tEvent, level, starsCount);
        if (starsCount > 0 && GetLastOpenedLevel(tEvent) <= level)
        {
            SetLastOpenedLevel(tEvent, level + 1);
            settingsItems.AddItem(TItem.Gems, 1);
            SetGiftParts(GetGiftParts() + 1);
            SetEventsRoadLastOpenedIndex(GetEventsRoadLastOpenedIndex() + 1);
        }
        UpdateStarsOpenedCountForEvent(tEvent);
    }

    // --- stars

    StoredStars StarsOf(TEvent tEvent) => new(this, Key.StarsOpenedCountForLevels, tEvent);

    public int GetStarsOpenedCountForLevel(TEvent tEvent, int[] levels) =>
        StarsOf(tEvent).Sum([.. levels.Select(level => Math.Max(0, level))]);

    /// <summary>Also overwrites more stars with fewer.</summary>
    public void SetStarsOpenedCountForLevel(TEvent tEvent, int level, int starsCount) =>
        StarsOf(tEvent).Set(level, starsCount);

    public int GetStarsOpenedCountForEvent(TEvent[] tEvents)
    {
        var stars = GetPref<Json>(Key.StarsOpenedCountForEvent, new());
        return tEvents.Sum(one => Math.Clamp(stars.GetField(one, 0), 0, StoredStars.InLevel * GetLevelHolderList(one).Length));
    }

    /// <summary>Counts the stars of all levels that have been passed.</summary>
    public void UpdateStarsOpenedCountForEvent(TEvent tEvent)
    {
        var passed = Enumerable.Range(0, Math.Min(GetLastOpenedLevel(tEvent), GetLevelHolderList(tEvent).Length));
        var stars = GetPref<Json>(Key.StarsOpenedCountForEvent, new());
        SetPref(Key.StarsOpenedCountForEvent, stars.AddField(tEvent, GetStarsOpenedCountForLevel(tEvent, [.. passed])));
    }

    /// <summary>The stars that can be had now. In a guest's home chance says how far he has come.</summary>
    public int GetStarsAvailableCountForEvent(int currentLevel, TEvent[] tEvents)
    {
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        return StoredStars.InLevel * events
            .Where(one => tEvents.Contains(one.tEvent) && one.showLevel <= currentLevel)
            .SelectMany(one => one.levels.TakeWhile((holder, level) =>
                holder.openLevel <= currentLevel && IfReached(one, level)))
            .Count();

        bool IfReached(SettingsEventEntity one, int level) =>
            isGuest ? StoredStars.DrawReachedByHost(level) : level <= GetLastOpenedLevel(one.tEvent);
    }

    // --- the gift

    public int GetGiftParts() => Math.Max(0, GetPref(PrefKey.Of(Key.GiftParts), 0));
    public void SetGiftParts(int parts) => SetPref(Key.GiftParts, parts);

    /// <summary>How many have been opened.</summary>
    public int GetGiftIndex() => GetPref(PrefKey.Of(Key.GiftIndex), 0);
    public void SetGiftIndex(int index) => SetPref(Key.GiftIndex, index);

    public int GetGiftPartsNeed() => GetGiftIndex() == 0 ? FirstGiftParts : LaterGiftParts;
    public bool IfGiftReady() => GetGiftParts() >= GetGiftPartsNeed();

    /// <summary>After the last gift some levels may be left, but too few for another.</summary>
    public bool IfGiftWithinReach() => GetGiftParts() + events.Sum(GetLevelsLeft) >= GetGiftPartsNeed();

    int GetLevelsLeft(SettingsEventEntity one) => Math.Max(0, one.levels.Length - GetLastOpenedLevel(one.tEvent));
}
