using KAVRO.Customization;
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>Prints, day by day, how far a player has come, what is new, and for how long he had nothing to do.</summary>
sealed class Diary
{
    /// <summary>Where the time went: those that took less are left out.</summary>
    const float LeastShare = 0.02f;

    static readonly TCustomization[] rooms =
        [TCustomization.Bathroom, TCustomization.Bedroom, TCustomization.Kitchen, TCustomization.Yard, TCustomization.Nursery];

    readonly HashSet<string> known = [];
    readonly Dictionary<string, int> secondsBySkill = [];
    int days;
    int seconds;
    int withoutTask;
    int withoutEither;
    int withoutEitherEver;

    /// <summary>One second of a visit.</summary>
    public void Note(Skill? skill, bool hasTask, bool hasStep)
    {
        var name = skill?.GetType().Name ?? "none";
        secondsBySkill[name] = secondsBySkill.GetValueOrDefault(name) + 1;
        seconds++;
        if (!hasTask)
            withoutTask++;
        if (!hasTask && !hasStep && skill is RoamSkill)
            withoutEither++;
    }

    public void CloseDay()
    {
        var items = Saved.Get<SettingsItems>();
        var level = Saved.Get<SettingsLevel>();
        Console.WriteLine($"  day {++days,2}  level {level.GetCurrentLevel(),2} +{level.GetCurrentLevelExp(),-3}"
            + $"  tasks {Saved.Get<SettingsQuests>().GetQuestSid(-1),4}"
            + $"  coins {items.GetItem(TItem.Coins),5}  gems {items.GetItem(TItem.Gems),5}"
            + $"  no task {Share(withoutTask)}  nor a step {Share(withoutEither)}");
        Console.WriteLine($"          time: {string.Join(", ", LongestSkills())}");
        var monsters = Saved.Get<SettingsToys>().GetToys(TToyTeam.Enemies)
            .Where(toy => Enum.IsDefined(typeof(TRoom), toy.container))
            .GroupBy(toy => toy.container);
        var cards = Saved.Get<SettingsQuests>().GetSavedQuests().Select(task => task.tQuest);
        Console.WriteLine($"          left: {string.Join(", ", [.. cards.Select(card => $"{card}"), .. monsters.Select(Tell)])}");
        if (Belongings().Where(known.Add).ToList() is [_, ..] news)
            Console.WriteLine($"          new: {string.Join(", ", news)}");
        withoutEitherEver += withoutEither;
        secondsBySkill.Clear();
        seconds = 0;
        withoutTask = 0;
        withoutEither = 0;
    }

    public void Close()
    {
        if (withoutEitherEver > 0)
            throw new PlayException($"for {withoutEitherEver} seconds there was neither a task nor a step");
    }

    static string Tell(IGrouping<string, SettingsToys.Toy> monsters) =>
        $"{monsters.Key} held by {string.Join('+', monsters.Select(toy => toy.GetStrength()))}";

    string Share(int part) => $"{100 * part / seconds,2} %";

    IEnumerable<string> LongestSkills() =>
        from skill in secondsBySkill
        where skill.Value >= LeastShare * seconds
        orderby skill.Value descending
        select $"{skill.Key.Replace("Skill", "")} {Share(skill.Value)}";

    static IEnumerable<string> Belongings()
    {
        var looks = Saved.Get<SettingsCustomization>();
        foreach (var room in rooms)
            foreach (var element in looks.GetAvailableElementsForCustomization(room))
                foreach (var item in looks.GetAvailableItems(room, element) ?? [])
                    if (looks.GetCustomizationInfo(room, element, item) is { opened: true, price: > 0 })
                        yield return $"{room}/{item}";
        foreach (var toy in Saved.Get<SettingsToys>().GetToys(TToyTeam.Friends))
            yield return $"toy {toy.tToyType}";
        var games = Saved.Get<SettingsGames>();
        foreach (var game in games.GetGameEntities())
            for (var level = 0; level < game.levels.Length; level++)
                if (games.GetStarsOpenedCountForLevel(game.tGame, [level]) > 0)
                    yield return $"{game.tGame} {level}";
        var journey = Saved.Get<SettingsJourney>();
        for (var level = 0; journey.GetLevelHolder(TJourney.Journey1, level) != null; level++)
            if (journey.GetStarsOpenedCountForLevel(TJourney.Journey1, [level]) > 0)
                yield return $"island {level}";
    }
}
