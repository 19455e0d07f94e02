/*
 * Counts a player's seconds by skill and prints them as a report for each day. Note is to be
 * called once for each second of a visit, CloseDay at the end of a day, and Close after the last
 * day. CloseDay reads the saved settings for level, tasks and belongings, then clears the day's
 * counts. The known belongings, the number of days and the total of idle seconds live on from day
 * to day. Two ledgers, for coins and gems, are fed by each Note and closed every seventh day.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.ItemTypes;

namespace KAVRO.Play;

/// <summary>
/// Prints, day by day, how far a player has come, what is new, and for how long he had nothing to do; and each week where
/// coins and gems came from and went.
/// </summary>
sealed class Diary
{
    const int DaysInWeek = 7;

    /// <summary>Where the time went: those that took less are left out.</summary>
    const float LeastShare = 0.02f;

    /// <summary>
    /// Never cleared, so a belonging is news only once; the first report lists all that the player
    /// has by then.
    /// </summary>
    readonly HashSet<string> known = [];
    readonly Dictionary<string, int> secondsBySkill = [];
    readonly Ledger[] ledgers = [new(TItem.Coins), new(TItem.Gems)];
    int days;
    int seconds;
    int withoutTask;
    int withoutEither;
    int withoutEitherEver;

    /// <summary>One second of a visit.</summary>
    public void Note(Skill? skill, bool hasTask, bool hasStep)
    {
        // RoamSkill becomes "Roam", and a second without a skill is counted under "none".
        var name = skill?.GetType().Name.Replace("Skill", "") ?? "none";
        var scene = Scenes.Current;
        // At home the ledger is given the skill's name, anywhere else the name of the scene.
        foreach (var ledger in ledgers)
            ledger.Note(scene == "Home" ? name : scene);
        secondsBySkill[name] = secondsBySkill.GetValueOrDefault(name) + 1;
        seconds++;
        if (!hasTask)
            withoutTask++;
        // Stricter than the count above: there must be no step either, and the player must be
        // roaming.
        if (!hasTask && !hasStep && skill is RoamSkill)
            withoutEither++;
    }

    public void CloseDay()
    {
        var items = Saved.Get<SettingsItems>();
        var level = Saved.Get<SettingsLevel>();
        // The day is counted up inside this text, and the weekly check further down relies on it.
        Console.WriteLine($"  day {++days,2}  level {level.GetCurrentLevel(),2} +{level.GetCurrentLevelExp(),-3}"
            + $"  tasks {Saved.Get<SettingsQuests>().GetQuestSid(-1),4}"
            + $"  coins {items.GetItem(TItem.Coins),5}  gems {items.GetItem(TItem.Gems),5}"
            + $"  no task {Share(withoutTask)}  nor a step {Share(withoutEither)}");
        Console.WriteLine($"          time: {string.Join(", ", LongestSkills())}");
        // Only enemies whose container is the name of a room count; they are grouped so that each
        // room is told once, with the strengths joined, as in "3+5".
        var monsters = Saved.Get<SettingsToys>().GetToys(TToyTeam.Enemies)
            .Where(toy => Enum.IsDefined(typeof(TRoom), toy.container))
            .GroupBy(toy => toy.container);
        var cards = Saved.Get<SettingsQuests>().GetSavedQuests().Select(task => task.tQuest);
        Console.WriteLine($"          left: {string.Join(", ", [.. cards.Select(card => $"{card}"), .. monsters.Select(Tell)])}");
        // Add returns true only for a name not yet in the set, so this both picks the news and
        // remembers it; the line is left out when there is none.
        if (Belongings().Where(known.Add).ToList() is [_, ..] news)
            Console.WriteLine($"          new: {string.Join(", ", news)}");
        if (days % DaysInWeek == 0)
            foreach (var ledger in ledgers)
                ledger.Close();
        // Must come before the day's count is set back to 0, or the total that Close judges by
        // would miss this day.
        withoutEitherEver += withoutEither;
        secondsBySkill.Clear();
        seconds = 0;
        withoutTask = 0;
        withoutEither = 0;
    }

    /// <summary>
    /// Fails the play for a single such second on any day. Only days ended by CloseDay are in the
    /// total.
    /// </summary>
    public void Close()
    {
        if (withoutEitherEver > 0)
            throw new PlayException($"for {withoutEitherEver} seconds there was neither a task nor a step");
    }

    static string Tell(IGrouping<string, SettingsToys.Toy> monsters) =>
        $"{monsters.Key} held by {string.Join('+', monsters.Select(toy => toy.GetStrength()))}";

    /// <summary>
    /// Whole numbers, rounded down: 59 of 3600 seconds give 1 %. The day must have at least one
    /// noted second, since it is the divisor.
    /// </summary>
    string Share(int part) => $"{100 * part / seconds,2} %";

    /// <summary>
    /// Of 3600 seconds a skill needs 72 to be listed. The query runs only when it is joined into
    /// text, so that has to happen before the counts are cleared.
    /// </summary>
    IEnumerable<string> LongestSkills() =>
        from skill in secondsBySkill
        where skill.Value >= LeastShare * seconds
        orderby skill.Value descending
        select $"{skill.Key} {Share(skill.Value)}";

    /// <summary>
    /// Gives one text for each thing owned or reached. The texts are the keys of the known set, so
    /// a changed wording makes old things news again.
    /// </summary>
    static IEnumerable<string> Belongings()
    {
        // Only opened items with a price are told, so what is free never shows up as news.
        var looks = Saved.Get<SettingsCustomization>();
        foreach (var target in Enum.GetValues<TCustomization>())
            foreach (var element in looks.GetAvailableElementsForCustomization(target))
                foreach (var item in looks.GetAvailableItems(target, element) ?? [])
                    if (looks.GetCustomizationInfo(target, element, item) is { opened: true, price: > 0 })
                        yield return $"{target}/{item}";
        var stickers = Saved.Get<SettingsSelectSticker>();
        foreach (var thing in (ItemType[])[ItemType.MIRROR, ItemType.WARDROBE])
            foreach (var sticker in Enum.GetValues<TSticker>())
                if (stickers.GetStickerSettings(thing, sticker) is { bought: true, moneyCost: > 0 })
                    yield return $"{thing}_{sticker}".ToLowerInvariant();
        foreach (var toy in Saved.Get<SettingsToys>().GetToys(TToyTeam.Friends))
            yield return $"toy {toy.tToyType}";
        // Levels count from 0, and one is told as soon as it has a star.
        var games = Saved.Get<SettingsGames>();
        foreach (var game in games.GetGameEntities())
            for (var level = 0; level < game.levels.Length; level++)
                if (games.GetStarsOpenedCountForLevel(game.tGame, [level]) > 0)
                    yield return $"{game.tGame} {level}";
        // The last opened level is not included itself: a value of 3 gives 0, 1 and 2.
        var events = Saved.Get<SettingsEvents>();
        foreach (var tEvent in Enum.GetValues<TEvent>())
            for (var level = 0; level < events.GetLastOpenedLevel(tEvent); level++)
                yield return $"{tEvent} {level}";
        // The number of islands isn't asked for; the loop ends at the first level without a
        // holder.
        var journey = Saved.Get<SettingsJourney>();
        for (var level = 0; journey.GetLevelHolder(TJourney.Journey1, level) != null; level++)
            if (journey.GetStarsOpenedCountForLevel(TJourney.Journey1, [level]) > 0)
                yield return $"island {level}";
    }
}
