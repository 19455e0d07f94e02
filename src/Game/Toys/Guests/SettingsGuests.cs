/*
 * Tells which kinds of visit are open at a player's level, and keeps in the preferences the last
 * visit, the last opened level of each kind and the stars. Stars are stored level by level through
 * StoredStars, and once more as a total for each kind in a single Json.
 * UpdateStarsOpenedCountForGuests works out that total from the levels, so it has to run after
 * stars or the last opened level have changed; until then GetStarsOpenedCountForGuests gives the
 * old sum.
 */
namespace KAVRO.Toys;

/// <summary>The kinds of visit, the one that was made last, and the stars won on them.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsGuests")]
public sealed class SettingsGuests : SettingsBase
{
    public enum Key { LastPlayedGuests, LastPlayedLevel, LastOpenedLevel, StarsOpenedCountForGuests, StarsOpenedCountForLevels }

    /// <summary>In any order; of two entries of one kind the later one is looked up.</summary>
    public SettingsGuestsEntity[] Guestss { private get; set; } = Numbers.Guests;

    // --- what there is

    public SettingsGuestsEntity[] GetGuestsEntities() => Guestss;
    public SettingsGuestsEntity? GetGuestsEntity(TGuests tGuests) => Array.FindLast(Guestss, kind => kind.tGuests == tGuests);
    /// <summary>
    /// A kind that is missing from the table gives an empty array, never null.
    /// </summary>
    public SettingsGuestsEntity.LevelHolder[] GetLevelHolderList(TGuests tGuests) => GetGuestsEntity(tGuests)?.levels ?? [];

    /// <summary>
    /// Levels count from 0. With three levels, 2 is the last that has a holder; 3, -1 or an unknown
    /// kind give null.
    /// </summary>
    public SettingsGuestsEntity.LevelHolder? GetLevelHolder(TGuests tGuests, int level) =>
        GetLevelHolderList(tGuests).ElementAtOrDefault(level);

    /// <summary>One that is open at that level of the player.</summary>
    public TGuests GetRandomGuests(int currentLevel) => GetOpenGuests(currentLevel).PickRandom()?.tGuests ?? TGuests.Default;

    /// <summary>
    /// A kind with showLevel 3 whose first level needs 5 is not open at level 4, but is at 5.
    /// Without levels it is never open.
    /// </summary>
    public SettingsGuestsEntity[] GetOpenGuests(int currentLevel) => Array.FindAll(
        Guestss, kind => kind.showLevel <= currentLevel && kind.levels is [var first, ..] && first.openLevel <= currentLevel);

    // --- where the player has been

    public void SetLastPlayedGuests(TGuests tGuests, int level)
    {
        SetPref(Key.LastPlayedGuests, tGuests);
        SetPref(Key.LastPlayedLevel, level);
    }

    /// <summary>
    /// None stands for nothing stored. Then the kind with the lowest showLevel is taken, and
    /// Default if the table is empty.
    /// </summary>
    public TGuests GetLastPlayedGuests() => GetPref(Key.LastPlayedGuests, TGuests.None) is var stored and not TGuests.None
        ? stored
        : Guestss.MinBy(kind => kind.showLevel)?.tGuests ?? TGuests.Default;

    public int GetLastPlayedLevel() => Math.Max(0, GetPref(Key.LastPlayedLevel, 0));
    /// <summary>
    /// The name of the kind goes along with the key, so each kind has its own value; getter and
    /// setter must pass it in the same form.
    /// </summary>
    public int GetLastOpenedLevel(TGuests tGuests) => Math.Max(0, GetPref(Key.LastOpenedLevel, 0, $"{tGuests}"));
    public void SetLastOpenedLevel(TGuests tGuests, int level) => SetPref(Key.LastOpenedLevel, level, $"{tGuests}");

    // --- stars

    Json StarsOfKinds => GetPref<Json>(Key.StarsOpenedCountForGuests, new());

    StoredStars StarsOf(TGuests tGuests) => new(this, Key.StarsOpenedCountForLevels, tGuests);

    public int GetStarsOpenedCountForLevel(TGuests tGuests, int[] levels) => StarsOf(tGuests).Sum(levels);

    public void SetStarsOpenedCountForLevel(TGuests tGuests, int level, int starsCount) =>
        StarsOf(tGuests).Set(level, starsCount);

    public int GetStarsOpenedCountForGuests(TGuests[] kinds) => kinds.Sum(kind => StarsOfKinds.GetField(kind, 0));

    /// <summary>Counts the stars of the levels before the last opened one.</summary>
    public void UpdateStarsOpenedCountForGuests(TGuests tGuests)
    {
        var total = StarsOf(tGuests).SumBefore(GetLastOpenedLevel(tGuests));
        SetPref(Key.StarsOpenedCountForGuests, StarsOfKinds.AddField(tGuests, total));
    }

    /// <summary>
    /// Unlike the won stars, this counts the last opened level too. If that is 4, Take leaves the
    /// levels 0 to 4; if level 3 needs more than the player has, TakeWhile stops there and three
    /// levels are counted, each with InLevel stars.
    /// </summary>
    public int GetStarsAvailableCountForGuests(int currentLevel, TGuests[] kinds) => StoredStars.InLevel * Guestss
        .Where(kind => kinds.Contains(kind.tGuests) && kind.showLevel <= currentLevel)
        .SelectMany(kind => kind.levels
            .Take(GetLastOpenedLevel(kind.tGuests) + 1)
            .TakeWhile(holder => holder.openLevel <= currentLevel))
        .Count();
}
