/*
 * Answers what levels the journeys have and stores the player's progress on them. The levels come
 * from Numbers.Journeys and the maps from GetMap; everything else is read and written through
 * GetPref and SetPref. Most entries are kept per journey, or per journey and level, by adding
 * those as suffixes to the key, so reader and writer must use the same ones. Levels count from 0,
 * whereas openLevel and showLevel are compared with the player's own level. Stars per journey are
 * a saved total that must be refreshed after changes.
 */
namespace KAVRO.Journey;

/// <summary>The journeys' levels, and all that was seen, found and won on them.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsJourney")]
public sealed class SettingsJourney : SettingsBase
{
    /// <summary>
    /// One key can hold several values: LastPlayedLevel without a suffix is that of whichever
    /// journey came last, and with a journey's name that of this journey alone.
    /// </summary>
    public enum Key
    {
        LastPlayedJourney, LastPlayedLevel, LastOpenedLevel, StarsOpenedCountForJourney, StarsOpenedCountForLevels,
        PlayerTileSid, PlayerRotation, TilesExplored, SecretsPickedUp, Training,
    }

    /// <summary>
    /// Fields inside the stored Json. Tiles that count from the start are left out of TileSids.
    /// </summary>
    public enum TilesExploredKey { TileSids }

    public enum SecretsPickedUpKey { GiftsTileSids, ChestsTileSids }

    readonly SettingsJourneyEntity[] journeys = Numbers.Journeys;

    // --- what there is

    public SettingsJourneyEntity? GetJourneyEntity(TJourney tJourney) =>
        Array.FindLast(journeys, journey => journey.tJourney == tJourney);

    /// <summary>
    /// An unknown journey has no levels, so callers need no null check.
    /// </summary>
    SettingsJourneyEntity.LevelHolder[] GetLevels(TJourney tJourney) => GetJourneyEntity(tJourney)?.levels ?? [];

    /// <summary>
    /// Null for a level outside the array, negative ones included.
    /// </summary>
    public SettingsJourneyEntity.LevelHolder? GetLevelHolder(TJourney tJourney, int level) =>
        GetLevels(tJourney).ElementAtOrDefault(level);

    /// <summary>A new one each time.</summary>
    public JourneyMapConstructorBase GetMap(TJourney tJourney, int level) => (tJourney, level) switch
    {
        (TJourney.Journey2, 0) => new Collecting.JourneyMapCollecting1(),
        (TJourney.Journey2, _) => new JourneyMap1(),
        (_, 1) => new JourneyMap2(),
        (_, 2) => new JourneyMap3(),
        (_, 3) => new JourneyMap4(),
        (_, 4) => new JourneyMap5(),
        _ => new JourneyMap1(),
    };

    /// <summary>One that can be travelled at that level of the player.</summary>
    public TJourney GetRandomJourney(int currentLevel) =>
        GetOpenJourneys(currentLevel).PickRandom()?.tJourney ?? TJourney.Journey1;

    /// <summary>
    /// A journey without levels is left out. At player level 1 only Journey1 is open, as Journey2
    /// has showLevel 9999.
    /// </summary>
    public SettingsJourneyEntity[] GetOpenJourneys(int currentLevel) => Array.FindAll(
        journeys,
        journey => journey.showLevel <= currentLevel && journey.levels is [var first, ..] && first.openLevel <= currentLevel);

    // --- what was played

    /// <summary>The level that was loaded last, of whichever journey.</summary>
    public int GetLastPlayedLevel() => Math.Max(0, GetPref(Key.LastPlayedLevel, 0));

    /// <summary>
    /// Writes only the entries without a suffix; the journey's own last level is set by
    /// SetLastPlayedLevel.
    /// </summary>
    public void SetLastPlayedJourney(TJourney tJourney, int level)
    {
        SetPref(Key.LastPlayedJourney, tJourney);
        SetPref(Key.LastPlayedLevel, level);
    }

    public int GetLastPlayedLevel(TJourney tJourney) => Math.Max(0, GetPref(Key.LastPlayedLevel, 0, $"{tJourney}"));
    public void SetLastPlayedLevel(TJourney tJourney, int level) => SetPref(Key.LastPlayedLevel, level, $"{tJourney}");

    /// <summary>
    /// Starts at 0, so the first level is open without anything having been saved; a negative value
    /// is read as 0 too.
    /// </summary>
    public int GetLastOpenedLevel(TJourney tJourney) => Math.Max(0, GetPref(Key.LastOpenedLevel, 0, $"{tJourney}"));
    public void SetLastOpenedLevel(TJourney tJourney, int level) => SetPref(Key.LastOpenedLevel, level, $"{tJourney}");

    public bool IfTraining() => GetPref(Key.Training, true);
    public void SetTraining(bool value) => SetPref(Key.Training, value);

    // --- stars

    Json GetStarsOfJourneys() => GetPref<Json>(Key.StarsOpenedCountForJourney, new());

    StoredStars StarsOf(TJourney tJourney) => new(this, Key.StarsOpenedCountForLevels, tJourney);

    public int GetStarsOpenedCountForLevel(TJourney tJourney, int[] levels) => StarsOf(tJourney).Sum(levels);

    public void SetStarsOpenedCountForLevel(TJourney tJourney, int level, int starsCount) =>
        StarsOf(tJourney).Set(level, starsCount);

    /// <summary>
    /// Adds the saved totals, not the levels' stars. New stars therefore show here only after
    /// UpdateStarsOpenedCountForJourney has run.
    /// </summary>
    public int GetStarsOpenedCountForJourney(TJourney[] tJourneys) =>
        tJourneys.Sum(tJourney => GetStarsOfJourneys().GetField(tJourney, 0));

    /// <summary>Counts the stars of all levels before the last opened one: the first star of a level opens the next.</summary>
    public void UpdateStarsOpenedCountForJourney(TJourney tJourney)
    {
        // With last opened level 2 this adds levels 0 and 1. A newly opened level must be saved
        // before this call, or the stars of the one before it are missed.
        var total = StarsOf(tJourney).SumBefore(GetLastOpenedLevel(tJourney));
        SetPref(Key.StarsOpenedCountForJourney, GetStarsOfJourneys().AddField(tJourney, total));
    }

    public int GetStarsAvailableCountForJourney(int currentLevel, TJourney[] tJourneys)
    {
        // Guests are not held to the levels opened so far, only to those their player level
        // allows.
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        // Counts levels up to the first that fails a test, then multiplies by the stars in each.
        // In Journey1 at player level 7 with last opened level 1, levels 0 and 1 count; for a
        // guest also level 2, which opens at 6, but not level 3, which needs 10.
        return StoredStars.InLevel * journeys
            .Where(journey => tJourneys.Contains(journey.tJourney) && journey.showLevel <= currentLevel)
            .Sum(journey => journey.levels
                .TakeWhile((_, level) => isGuest || level <= GetLastOpenedLevel(journey.tJourney))
                .TakeWhile(holder => holder.openLevel <= currentLevel)
                .Count());
    }

    // --- explored tiles

    Json GetOfLevel(Key key, TJourney tJourney, int level) => GetPref<Json>(key, new(), $"{tJourney}", $"{level}");

    /// <summary>Those that count without having been seen.</summary>
    public List<int> GetTilesExploredStartList(TJourney tJourney, int level) => level == 0 ? [1, 2, 3, 4, 5, 6, 7] : [];

    /// <summary>
    /// The two parts are joined without removing duplicates. AddTilesExplored keeps them apart,
    /// since a tile listed twice would raise the count in GetMapExploredPercent.
    /// </summary>
    public List<int> GetTilesExploredList(TJourney tJourney, int level) =>
    [
        .. GetOfLevel(Key.TilesExplored, tJourney, level).GetFieldListInt(TilesExploredKey.TileSids),
        .. GetTilesExploredStartList(tJourney, level),
    ];

    public bool IfTileExplored(TJourney tJourney, int level, int tileSid) =>
        IfTileExplored(tileSid, GetTilesExploredList(tJourney, level));

    /// <summary>
    /// Takes a list fetched earlier, so that testing many tiles need not read the store for each.
    /// </summary>
    public bool IfTileExplored(int tileSid, List<int> tilesExploredList) => tilesExploredList.Contains(tileSid);

    public void AddTilesExplored(TJourney tJourney, int level, List<int>? tilesList)
    {
        if (tilesList is null or [])
            return;
        // Adds to what is stored and drops repeats and starting tiles. On level 0, adding 7, 8 and
        // 8 stores only 8, because 7 counts from the start.
        var explored = GetOfLevel(Key.TilesExplored, tJourney, level);
        var sids = explored.GetFieldListInt(TilesExploredKey.TileSids)
            .Union(tilesList.Except(GetTilesExploredStartList(tJourney, level)))
            .ToList();
        SetPref(Key.TilesExplored, explored.AddField(TilesExploredKey.TileSids, sids), $"{tJourney}", $"{level}");
    }

    /// <summary>In whole hundredths of all the map's slots, so it stays well below 1.</summary>
    public float GetMapExploredPercent(TJourney tJourney, int level) =>
        100 * GetTilesExploredList(tJourney, level).Count / GetMap(tJourney, level).GetTilesCount() / 100f;

    // --- secrets

    static SecretsPickedUpKey FieldOf(TJourneyMapTileObstacle obstacle) =>
        obstacle == TJourneyMapTileObstacle.Gift ? SecretsPickedUpKey.GiftsTileSids : SecretsPickedUpKey.ChestsTileSids;

    /// <summary>
    /// FieldOf treats every obstacle but Gift as a chest, so pass only Chest or Gift.
    /// </summary>
    List<int> GetSecretsPickedUp(TJourney tJourney, int level, TJourneyMapTileObstacle obstacle) =>
        GetOfLevel(Key.SecretsPickedUp, tJourney, level).GetFieldListInt(FieldOf(obstacle));

    public void SetSecretPickedUp(TJourney tJourney, int level, int tileSid, TJourneyMapTileObstacle obstacle)
    {
        // The union keeps a secret that is picked up twice from counting twice.
        var sids = GetSecretsPickedUp(tJourney, level, obstacle).Union([tileSid]).ToList();
        // The Json is read again and only one field replaced, so that saving a chest keeps the
        // gifts.
        var secrets = GetOfLevel(Key.SecretsPickedUp, tJourney, level).AddField(FieldOf(obstacle), sids);
        SetPref(Key.SecretsPickedUp, secrets, $"{tJourney}", $"{level}");
    }

    public bool IfSecretPickedUp(TJourney tJourney, int level, int tileSid, TJourneyMapTileObstacle obstacle) =>
        GetSecretsPickedUp(tJourney, level, obstacle).Contains(tileSid);

    public int GetSecretPickedUpCount(TJourney tJourney, int level, TJourneyMapTileObstacle obstacle) =>
        GetSecretsPickedUp(tJourney, level, obstacle).Count;

    public SecretsFound GetSecretsFound(TJourney tJourney, int level)
    {
        // GetMap builds a new map on each call, so one is kept for all four counts.
        var map = GetMap(tJourney, level);
        // The stored count may exceed what the map holds. Five saved chests on a map with four
        // count as four, which keeps Left from going below 0.
        return new(
            Math.Min(GetSecretPickedUpCount(tJourney, level, TJourneyMapTileObstacle.Chest), map.GetChestsCount()),
            map.GetChestsCount(),
            Math.Min(GetSecretPickedUpCount(tJourney, level, TJourneyMapTileObstacle.Gift), map.GetGiftsCount()),
            map.GetGiftsCount());
    }

    /// <summary>Whether a level that the player is old enough for still hides something.</summary>
    public bool IfHasNotCompletedLevel(TJourney tJourney)
    {
        var currentLevel = GetSelector()!.GetSettings<SettingsLevel>().GetCurrentLevel();
        // The player's level is tested first, so no map is built for levels still out of reach,
        // and the search ends at the first level with something left.
        return GetLevels(tJourney)
            .Where((holder, level) => holder.openLevel <= currentLevel && GetSecretsFound(tJourney, level).Left > 0)
            .Any();
    }

    // --- the dog

    public int GetPlayerTileSid(TJourney tJourney, int level) =>
        GetPref(Key.PlayerTileSid, GetPlayerTileSidDefault(tJourney, level), $"{tJourney}", $"{level}");

    /// <summary>
    /// Until this has been called for a level, GetPlayerTileSid answers with the default.
    /// </summary>
    public void SetPlayerTileSid(TJourney tJourney, int level, int sid) =>
        SetPref(Key.PlayerTileSid, sid, $"{tJourney}", $"{level}");

    public int GetPlayerTileSidDefault(TJourney tJourney, int level)
    {
        // Only Journey2 marks its starting tile on the map, whose slots may be null. Other
        // journeys skip building the map, which matters because GetPlayerTileSid works out this
        // default even when a tile is saved.
        var marked = tJourney == TJourney.Journey2
            ? Array.Find(GetMap(tJourney, level).GetMap(), slot => slot?.IfStartingTale() == true)
            : null;
        // The marked slot comes first, then the level's own default, then 1. Level 1 of Journey1
        // gives 12; a level that does not exist gives 1.
        return marked?.GetSid() ?? GetLevelHolder(tJourney, level)?.playerTileSidDefault ?? 1;
    }

    public float GetPlayerRotation(TJourney tJourney, int level) =>
        GetPref(Key.PlayerRotation, GetPlayerRotationDefault(tJourney, level), $"{tJourney}", $"{level}");

    /// <summary>
    /// Kept per level like the tile, so that both can be restored together.
    /// </summary>
    public void SetPlayerRotation(TJourney tJourney, int level, float rotation) =>
        SetPref(Key.PlayerRotation, rotation, $"{tJourney}", $"{level}");

    public float GetPlayerRotationDefault(TJourney tJourney, int level) => 0;
}

/// <summary>Never more than there are.</summary>
public readonly record struct SecretsFound(int Chests, int AllChests, int Gifts, int AllGifts)
{
    /// <summary>
    /// Not below 0 as long as the found counts are capped, as GetSecretsFound does. With 1 of 2
    /// chests and 3 of 3 gifts, 2 + 3 - 1 - 3 leaves 1.
    /// </summary>
    public int Left => AllChests + AllGifts - Chests - Gifts;
}
