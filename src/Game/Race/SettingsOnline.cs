using KAVRO.Services;

namespace KAVRO.Race;

/// <summary>The kinds of race, the stars won in them, and who takes part in the next one.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsOnline")]
public sealed class SettingsOnline : SettingsBase
{
    public enum Key
    {
        LastPlayedOnline, LastPlayedLevel, LastOpenedLevel,
        StarsOpenedCountForOnline, StarsOpenedCountForLevels, IsFirstGamePlayed,
    }

    /// <summary>Far more than can be won: it keeps the sums of a damaged save from overflowing.</summary>
    const int MostStars = 1_000_000;

    /// <param name="place">The slot 0, 1 or 2 on the connecting screen, which gives the lane at the start.</param>
    public readonly record struct PlayerInfo(string? flagCode, int level, int place);

    sealed class Participants
    {
        public PlayerInfo playerInfo;
        public PlayerInfo bot1Info;
        public PlayerInfo bot2Info;
    }

    /// <summary>Written at home and read in the race; never saved.</summary>
    static readonly PerStart<Participants> participants = new(() => new());

    readonly SettingsOnlineEntity[] onlines = Numbers.Onlines;
    readonly string[] linkToPingServer = OwnService.Pings;

    protected override void ResetInherit()
    {
        foreach (var key in GetAllKeys<Key>())
            Delete(key);
    }

    // --- what there is

    public SettingsOnlineEntity[] GetOnlineEntities() => onlines;
    public SettingsOnlineEntity? GetOnlineEntity(TOnline tOnline) => Array.FindLast(onlines, race => race.tOnline == tOnline);
    public SettingsOnlineEntity.LevelHolder[] GetLevelHolderList(TOnline tOnline) => GetOnlineEntity(tOnline)?.levels ?? [];

    public SettingsOnlineEntity.LevelHolder? GetLevelHolder(TOnline tOnline, int level) =>
        GetLevelHolderList(tOnline).ElementAtOrDefault(level);

    /// <summary>One that can be run at that level of the player.</summary>
    public TOnline GetRandomOnline(int currentLevel) => GetOpenOnlines(currentLevel).PickRandom()?.tOnline ?? TOnline.Run1;

    public SettingsOnlineEntity[] GetOpenOnlines(int currentLevel) => Array.FindAll(
        onlines, race => race.showLevel <= currentLevel && race.levels is [var first, ..] && first.openLevel <= currentLevel);

    /// <summary>The links are tried in turn; there is nothing after the last.</summary>
    public string? GetLinkToPingServer(int index) => linkToPingServer.ElementAtOrDefault(index);

    // --- who takes part

    public PlayerInfo GetPlayerInfo() => participants.Value.playerInfo;
    public PlayerInfo GetBot1Info() => participants.Value.bot1Info;
    public PlayerInfo GetBot2Info() => participants.Value.bot2Info;

    public void SetPlayerInfo(PlayerInfo info) => participants.Value.playerInfo = info;
    public void SetBot1Info(PlayerInfo info) => participants.Value.bot1Info = info;
    public void SetBot2Info(PlayerInfo info) => participants.Value.bot2Info = info;

    // --- what was run

    public void SetLastPlayedOnline(TOnline tOnline, int level)
    {
        SetPref(Key.LastPlayedOnline, tOnline);
        SetPref(Key.LastPlayedLevel, level);
    }

    public TOnline GetLastPlayedOnline()
    {
        var stored = GetPref(Key.LastPlayedOnline, TOnline.None);
        return stored != TOnline.None ? stored : onlines.OrderBy(race => race.showLevel).First().tOnline;
    }

    public int GetLastPlayedLevel() => Math.Max(0, GetPref(Key.LastPlayedLevel, 0));

    public int GetLastOpenedLevel(TOnline tOnline) => Math.Max(0, GetPref(Key.LastOpenedLevel, 0, tOnline.ToString()));
    public void SetLastOpenedLevel(TOnline tOnline, int level) => SetPref(Key.LastOpenedLevel, level, tOnline.ToString());

    public bool IfFirstGamePlayed() => GetPref(Key.IsFirstGamePlayed, false);
    public void SetFirstGamePlayed(bool value) => SetPref(Key.IsFirstGamePlayed, value);

    // --- stars: one for each win, without a limit

    StoredStars StarsOf(TOnline tOnline) => new(this, Key.StarsOpenedCountForLevels, tOnline, MostStars);

    public int GetStarsOpenedCountForLevel(TOnline tOnline, int[] levels) => StarsOf(tOnline).Sum(levels);

    public void SetStarsOpenedCountForLevel(TOnline tOnline, int level, int starsCount) =>
        StarsOf(tOnline).Set(level, starsCount);

    public int GetStarsOpenedCountForOnline(TOnline[] tOnlines)
    {
        var stars = GetPref<Json>(Key.StarsOpenedCountForOnline, new());
        return tOnlines.Sum(tOnline => Math.Clamp(stars.GetField(tOnline, 0), 0, MostStars));
    }

    /// <summary>Counts the stars of all levels that have been won.</summary>
    public void UpdateStarsOpenedCountForOnline(TOnline tOnline)
    {
        var total = StarsOf(tOnline).SumBefore(GetLastOpenedLevel(tOnline));
        SetPref(Key.StarsOpenedCountForOnline, GetPref<Json>(Key.StarsOpenedCountForOnline, new()).AddField(tOnline, total));
    }

    public int GetStarsAvailableCountForOnline(int currentLevel, TOnline[] tOnlines) => StoredStars.InLevel * onlines
        .Where(race => tOnlines.Contains(race.tOnline) && race.showLevel <= currentLevel)
        .Sum(race => race.levels
            .TakeWhile((holder, level) => level <= GetLastOpenedLevel(race.tOnline) && holder.openLevel <= currentLevel)
            .Count());
}
