namespace KAVRO.Toys;

/// <summary>All toys, friends and monsters, in one list for each team. What is handed out is a fresh copy.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsToys")]
public sealed partial class SettingsToys : SettingsBase
{
    public enum Key
    {
        Toys, FightSlots, ToyIndexIncrementer, RoomOccupationCheckTimer, ToysStrengthPrevMedian,
        ToysStrengthPrevMedianUpdateTimer, ToysGiveOutLevelsLastIndex, EnemiesWave0Generated,
        GenerateFightSlotsBathroomFight0, IsGuestFirstWon,
    }

    public enum ToyTimers { FightBlock }

    public enum ToyContainerSearchMode { Equal, StartWith }

    /// <summary>How long a friend rests after a fight.</summary>
    public const int fightBlockSeconds = 180;

    /// <summary>What ending a rest costs is counted in these.</summary>
    public const int fightBlockResetPrice = 5;

    /// <summary>The player's levels that bring a friend each.</summary>
    readonly int[] toysGiveLevelsOut = [1, 1, 2, 8, 16, 24];

    SettingsToysInventory settingsToysInventory;
    SettingsLevel settingsLevel;

    protected override void InitializeInheritPost()
    {
        settingsToysInventory = GetSelector()!.GetSettings<SettingsToysInventory>();
        settingsLevel = GetSelector()!.GetSettings<SettingsLevel>();
    }

    // --- finding

    /// <param name="container">Without one, all of the team.</param>
    public Toy[] GetToys(TToyTeam team, string? container, ToyContainerSearchMode mode = default) =>
        [.. Read(team).Where(toy => string.IsNullOrEmpty(container) || IfIn(toy, container, mode))];

    public Toy[] GetToys(TToyTeam team, ToyContainerSearchMode mode = default) => GetToys(team, null, mode);

    public Toy[] GetToys(TToyTeam team, TRoom tRoom, ToyContainerSearchMode mode = default) =>
        GetToys(team, tRoom.ToString(), mode);

    public Toy[] GetToys(TToyTeam team, RoomType roomType, ToyContainerSearchMode mode = default) =>
        GetToys(team, roomType.Parse(), mode);

    public Toy[] GetToys(TToyTeam team, TToyContainer container, ToyContainerSearchMode mode = default) =>
        GetToys(team, container.ToString(), mode);

    public Toy[] GetToys(TToyTeam team, TToyContainer container, RoomType roomType, ToyContainerSearchMode mode = default) =>
        GetToys(team, ContainerOf(container, roomType), mode);

    public ToyIndex[] GetToysIndexes(TToyTeam team, TToyContainer container, ToyContainerSearchMode mode = default) =>
        Array.ConvertAll(GetToys(team, container, mode), toy => toy.toyIndex);

    public Toy? GetToy(ToyIndex toyIndex, TToyTeam team) => Read(team).Find(toy => toy.toyIndex == toyIndex);
    public Toy? GetToy(ToyIndex toyIndex) => GetToy(toyIndex, TToyTeam.Friends) ?? GetToy(toyIndex, TToyTeam.Enemies);

    /// <summary>Whether any friend wears the item in that colour.</summary>
    public bool IfWorn(TToyInventory item, int colorIndex) => GetToys(TToyTeam.Friends)
        .SelectMany(toy => toy.toyInventories)
        .Any(worn => worn.tToyInventory == item && worn.colorIndex == colorIndex);

    static string ContainerOf(TToyContainer container, RoomType roomType) => $"{container}_{roomType.Parse()}";

    static bool IfIn(Toy toy, string container, ToyContainerSearchMode mode) => mode == ToyContainerSearchMode.Equal
        ? toy.container == container
        : toy.container.StartsWith(container, StringComparison.Ordinal);

    // --- making, storing and removing

    public int ToyIndexIncrementerNext()
    {
        var next = GetPref(Key.ToyIndexIncrementer, 1);
        SetPref(Key.ToyIndexIncrementer, next + 1);
        return next;
    }

    /// <summary>It has its number, but isn't stored yet.</summary>
    public Toy CreateToy(TToyType kind, TToyTeam team) => new(kind, team, new(ToyIndexIncrementerNext()));

    /// <summary>Stores a new toy, or a known one in its old place.</summary>
    public void AddToySmart(Toy toy)
    {
        var toys = Read(toy.tToyTeam);
        var known = toys.FindIndex(other => other.toyIndex == toy.toyIndex);
        if (known >= 0)
            toys[known] = toy;
        else
            toys.Add(toy);
        Write(toy.tToyTeam, toys);
    }

    public void RemoveToy(Toy toy) => RemoveToy(toy.toyIndex, toy.tToyTeam);

    public void RemoveToy(ToyIndex toyIndex, TToyTeam team)
    {
        var toys = Read(team);
        var last = toys.FindLastIndex(toy => toy.toyIndex == toyIndex);
        if (last >= 0)
            toys.RemoveAt(last);
        Write(team, toys);
    }

    public void RemoveToysByContainer(TToyTeam team, TToyContainer container, ToyContainerSearchMode mode = default) =>
        Write(team, Read(team).FindAll(toy => !IfIn(toy, container.ToString(), mode)));

    List<Toy> Read(TToyTeam team) =>
        StoredRecords.ReadAll<Toy>(GetPrefListString(Key.Toys, team.ToString())).FindAll(IfWhole);

    static bool IfWhole(Toy toy) =>
        toy.tToyType != TToyType.None && Enum.IsDefined(toy.tToyType) && toy.toyInventories?.All(worn => worn != null) == true;

    void Write(TToyTeam team, List<Toy> toys) =>
        SetPrefListString(Key.Toys, toys.ConvertAll(KAVRO_HelperJson.ToJson), team.ToString());

    // --- the give-out of friends

    public int[] GetToysGiveOutLevels() => toysGiveLevelsOut;

    /// <summary>The place in the table at which the next check begins.</summary>
    public int GetToysGiveOutLevelsLastIndex() => GetPref(Key.ToysGiveOutLevelsLastIndex, 0);
    public void SetToysGiveOutLevelsLastIndex(int index) => SetPref(Key.ToysGiveOutLevelsLastIndex, index);

    // --- rest

    public int GetToyTimersSeconds(ToyTimers timer) =>
        timer == ToyTimers.FightBlock && settingsLevel.GetCurrentLevel() >= Numbers.RestFromLevel ? fightBlockSeconds : 0;

    public void SetToyTimer(ToyTimers timer, int seconds, ToyIndex toyIndex) =>
        TimerLeftSet(timer, 0, 0, seconds, toyIndex.index.ToString());

    public void RemoveToyTimer(ToyTimers timer, ToyIndex toyIndex) => SetToyTimer(timer, 0, toyIndex);

    /// <summary>Seconds left; 0 or less when it is over. A clock set back makes no rest longer than a whole one.</summary>
    public int GetToyTimer(ToyTimers timer, ToyIndex toyIndex) =>
        TimerLeftGetWithinPeriod(timer, fightBlockSeconds, toyIndex.index.ToString());

    /// <summary>Seconds until the first friend wakes; 0 while one is awake.</summary>
    public int GetShortestRest() => GetToys(TToyTeam.Friends)
        .Select(toy => Math.Max(0, GetToyTimer(ToyTimers.FightBlock, toy.toyIndex)))
        .DefaultIfEmpty()
        .Min();

    /// <summary>Whether any friend has been in a fight: each begins to rest then, be it for no time.</summary>
    public bool IfEverFought() =>
        Array.Exists(GetToys(TToyTeam.Friends), toy => TimerLeftIfExists(ToyTimers.FightBlock, toy.toyIndex.index.ToString()));

    // --- visits

    public bool IfGuestFirstWon() => GetPref(Key.IsGuestFirstWon, false);
    public void SetGuestFirstWon(bool value) => SetPref(Key.IsGuestFirstWon, value);
}
