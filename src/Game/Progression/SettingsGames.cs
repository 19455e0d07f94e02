namespace KAVRO.Progression;

/// <summary>The games with levels, how far each is opened, and the stars won.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsGames")]
public sealed class SettingsGames : SettingsBase
{
    public enum Key
    {
        LastPlayedGame, LastPlayedLevel, LastOpenedLevel,
        StarsOpenedCountForGame, StarsOpenedCountForLevels, IsJourneyCollectingCompleted,
    }

    readonly SettingsGameEntity[] games = Numbers.Games;

    protected override void ResetInherit()
    {
        foreach (var key in GetAllKeys<Key>())
            Delete(key);
    }

    // --- what there is

    public SettingsGameEntity[] GetGameEntities() => games;
    public SettingsGameEntity? GetGameEntity(TGame tGame) => Array.FindLast(games, game => game.tGame == tGame);
    public SettingsGameEntity.LevelHolder[] GetLevelHolderList(TGame tGame) => GetGameEntity(tGame)?.levels ?? [];
    public SettingsGameEntity.LevelHolder? GetLevelHolder(TGame tGame, int level) => GetLevelHolderList(tGame).ElementAtOrDefault(level);

    /// <summary>Those that the board lists at that level of the player, the earliest first.</summary>
    public List<SettingsGameEntity> GetShownGames(int currentLevel) =>
    [
        .. from game in games
           where game.showLevel <= currentLevel && game.levels.Length > 0
           orderby game.showLevel
           select game,
    ];

    /// <summary>One that can be played at that level of the player.</summary>
    public TGame GetRandomGame(int currentLevel) =>
        GetOpenGames(currentLevel).PickRandom()?.tGame ?? TGame.Crushwick;

    public List<SettingsGameEntity> GetOpenGames(int currentLevel) =>
        GetShownGames(currentLevel).FindAll(game => game.levels[0].openLevel <= currentLevel);

    /// <summary>The level itself, or the first when the game has no such level.</summary>
    public int GetLevelInTable(TGame tGame, int level) => GetLevelHolder(tGame, level) != null ? level : 0;

    // --- what was played last

    public void SetLastPlayedGame(TGame tGame, int level)
    {
        SetPref(Key.LastPlayedGame, tGame);
        SetPref(Key.LastPlayedLevel, level);
    }

    public TGame GetLastPlayedGame()
    {
        var stored = GetPref(Key.LastPlayedGame, TGame.None);
        return stored != TGame.None ? stored : games.MinBy(game => game.showLevel)!.tGame;
    }

    public int GetLastPlayedLevel() => Math.Max(0, GetPref(Key.LastPlayedLevel, 0));

    /// <summary>The level that the game's scene starts with; the stored one may be another game's.</summary>
    public int GetLastPlayedLevel(TGame tGame) => GetLevelInTable(tGame, GetLastPlayedLevel());

    public int GetLastOpenedLevel(TGame tGame) => Math.Max(0, GetPref(Key.LastOpenedLevel, 0, tGame.ToString()));
    public void SetLastOpenedLevel(TGame tGame, int level) => SetPref(Key.LastOpenedLevel, level, tGame.ToString());

    /// <summary>Whether the first walk has been finished.</summary>
    public bool GetIsJourneyCollectingCompleted() => GetPref(Key.IsJourneyCollectingCompleted, false);
    public void SetIsJourneyCollectingCompleted(bool value) => SetPref(Key.IsJourneyCollectingCompleted, value);

    // --- stars

    StoredStars StarsOf(TGame tGame) => new(this, Key.StarsOpenedCountForLevels, tGame);

    public int GetStarsOpenedCountForLevel(TGame tGame, int[] levels) => StarsOf(tGame).Sum(levels);

    /// <summary>Also overwrites more stars with fewer.</summary>
    public void SetStarsOpenedCountForLevel(TGame tGame, int level, int starsCount) =>
        StarsOf(tGame).Set(level, starsCount);

    public int GetStarsOpenedCountForGame(TGame[] tGames)
    {
        var stars = GetPref<Json>(Key.StarsOpenedCountForGame, new());
        return tGames.Sum(tGame => Math.Clamp(stars.GetField(tGame, 0), 0, StoredStars.InLevel * GetLevelHolderList(tGame).Length));
    }

    /// <summary>Counts the stars of all levels that have been passed.</summary>
    public void UpdateStarsOpenedCountForGame(TGame tGame)
    {
        var passed = Enumerable.Range(0, Math.Min(GetLastOpenedLevel(tGame), GetLevelHolderList(tGame).Length));
        var stars = GetPref<Json>(Key.StarsOpenedCountForGame, new());
        SetPref(Key.StarsOpenedCountForGame, stars.AddField(tGame, GetStarsOpenedCountForLevel(tGame, [.. passed])));
    }

    /// <summary>The stars that can be had now. In a guest's home chance says how far he has come.</summary>
    public int GetStarsAvailableCountForGame(int currentLevel, TGame[] tGames)
    {
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        var count = 0;
        foreach (var game in games)
        {
            if (!tGames.Contains(game.tGame) || game.showLevel > currentLevel)
                continue;
            for (var level = 0; level < game.levels.Length && game.levels[level].openLevel <= currentLevel; level++)
            {
                if (isGuest ? !StoredStars.DrawReachedByHost(level) : level > GetLastOpenedLevel(game.tGame))
                    break;
                count += StoredStars.InLevel;
            }
        }
        return count;
    }
}
