using System.Text.RegularExpressions;
using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Race;
using KAVRO.Toys;

namespace KAVRO.Play;

// steps that strain the saved game
partial class Robot
{
    const int FramesThatMayBeLost = 60;

    /// <summary>Those for a task, a level or two, and a toy come one to a start.</summary>
    const int MostGiftsOwed = 4;

    /// <summary>What a damaged value is made of the sound one.</summary>
    static readonly (string Name, Func<string, string> Spoil)[] damages =
    [
        ("nonsense", _ => "?!"),
        ("cut", text => text[..(text.Length / 2)]),
        ("negative", text => Regex.Replace(text, @"(?<![\w.-])\d[\d.]*", "-7")),
        ("huge", text => Regex.Replace(text, @"(?<![\w.-])\d[\d.]*", "2147483647")),
        ("renamed", text => Regex.Replace(text, """(?<=[:\[,])"[A-Z]\w*"(?!:)""", "\"Unknown\"")),
        ("hollow", text => Regex.Replace(text, @"(?<=.)\{[^{}]*\}", "null")),
    ];

    /// <summary>
    /// kills 30: plays the dog's tasks and kills the game so many times, every other time right after it has paid. Each
    /// time at most a second is lost and there is a way home. It starts anew until the purse stays, and prints what was still paid.
    /// </summary>
    void DoKills(Step step)
    {
        for (var kill = 0; kill < step.Number(0, "how often"); kill++)
        {
            var lately = PlayUntilKill(afterPay: kill % 2 == 1);
            var where = Skill.Whereabouts();
            var purse = Purse();
            TextStore.Abandon();
            TextStore.Open(folder);
            if (!lately.Contains(StoredTexts()))
                throw new PlayException($"more than a second is lost; {where}");
            List<string> purses = [purse];
            while (Recover() is var recovered && recovered != purses[^1])
            {
                purses.Add(recovered);
                if (purses.Count > MostGiftsOwed + 1)
                    throw new PlayException($"every start pays: {string.Join("; ", purses)}; {where}");
            }
            Console.WriteLine($"  killed with {string.Join(", then ", purses)}; {where}");
            Say("leave");
        }
    }

    /// <summary>Gives all that the saved game has been in the last second.</summary>
    HashSet<string> PlayUntilKill(bool afterPay)
    {
        using var player = NewPlayer("attentive");
        for (var frame = dice.Next(60 * 90); frame > 0; frame--)
            player.Play();
        var lately = new Queue<string>();
        var purse = Purse();
        for (var left = afterPay ? 60 * 120 : 0; left > 0 && Purse() == purse; left--)
            player.Play();
        // what was on the disk when the watch began counts as of then
        TextStore.Flush();
        for (var frame = dice.Next(1, 150); frame > 0; frame--)
        {
            lately.Enqueue(StoredTexts());
            if (lately.Count > FramesThatMayBeLost)
                lately.Dequeue();
            player.Play();
        }
        return [.. lately, StoredTexts()];
    }

    string Recover()
    {
        Say("kill");
        // cards that were done pay a moment after the home has opened
        Seconds(10);
        return Purse();
    }

    static string Purse()
    {
        var items = Saved.Get<SettingsItems>();
        var level = Saved.Get<SettingsLevel>();
        return $"{items.GetItem(TItem.Coins)} coins, {items.GetItem(TItem.Gems)} gems, level {level.GetCurrentLevel()}+{level.GetCurrentLevelExp()}";
    }

    static string StoredTexts() => string.Join('\n', TextStore.Keys().Order().Select(key => key + TextStore.Get(key)));

    /// <summary>
    /// damage, damage Toys: spoils each stored value in turn, or those with that in their key. The home must open, and a day
    /// later there must be something to do.
    /// </summary>
    void DoDamage(Step step)
    {
        // what has run out is what a damaged value can keep from growing back
        foreach (var tItem in SettingsBase.GetAllKeys<TItem>().Where(one => Saved.Get<SettingsItems>().GetItemsRestore(one) != null))
            Saved.Get<SettingsItems>().SpendItem(tItem, int.MaxValue);
        Say("restart");
        var sound = TextStore.Keys().ToDictionary(key => key, key => TextStore.Get(key) ?? "");
        var cipher = Cipher.Instance;
        var tries = 0;
        var failures = 0;
        foreach (var (key, stored) in sound)
        {
            var name = cipher.Decipher(key);
            var isSecret = name != "";
            var text = isSecret ? cipher.Decipher(stored) : stored;
            if (key == "cipher" || !(name + key).Contains(step.Words.FirstOrDefault("")))
                continue;
            foreach (var (damage, spoil) in damages.Where(damage => damage.Spoil(text) != text))
            {
                tries++;
                if (OpenHomeWith(new(sound) { [key] = isSecret ? cipher.Encipher(spoil(text)) : spoil(text) }) is not { } failure)
                    continue;
                failures++;
                Console.WriteLine($"  {(isSecret ? name : key)}, {damage}: {failure}");
            }
        }
        Console.WriteLine($"  {tries} damaged games were opened");
        if (failures > 0 || tries == 0)
            throw new PlayException($"{failures} of {tries} damaged games don't open well");
    }

    string? OpenHomeWith(Dictionary<string, string> texts)
    {
        var now = Clock.UnixMilliseconds;
        World.Reset();
        foreach (var key in TextStore.Keys())
            TextStore.Delete(key);
        foreach (var (key, text) in texts)
            TextStore.Set(key, text);
        try
        {
            StartAgain("Home", now);
            Seconds(2);
            return errors.FirstOrDefault()
                ?? (ObjectReferences.mainManager?.GetActiveManager() == null ? "no home opens" : WhatHasEnded())
                ?? errors.FirstOrDefault();
        }
        catch (Exception e) when (e is MishapException or PlayException)
        {
            return errors.FirstOrDefault() ?? e.Message;
        }
        finally
        {
            errors.Clear();
        }
    }

    /// <summary>Seconds: from one look for new tasks to the next, and until a board has made way for another.</summary>
    const float NewTaskComes = 7;
    const float BoardChanges = 1;

    static readonly (string Name, ActivitySteps Steps, Action Open)[] boards =
    [
        ("events", ActivitySteps.Events, Home.GameEngine._EventManagerStart),
        ("games", ActivitySteps.Games, () => Home.GameEngine._GameManagerStart(TGame.None)),
        ("journey", ActivitySteps.Journey, () => Home.GameEngine._JourneyManagerStart(TJourney.None)),
        ("race", ActivitySteps.Online, () => Home.GameEngine._OnlineManagerStart(TOnline.None)),
        ("guests", ActivitySteps.Guests, () => Home.GameEngine._GuestManagerStart(TGuests.None)),
    ];

    /// <summary>What a player who comes back the next day can't do any more: a task, or an activity for want of steps or cells.</summary>
    string? WhatHasEnded()
    {
        Clock.Jump(TimeSpan.FromDays(1));
        if (!HasTask())
        {
            // what celebrates a new level comes first
            Say("leave");
            Seconds(NewTaskComes);
        }
        if (!HasTask())
            return "no task comes any more";
        foreach (var (name, steps, open) in boards)
        {
            if (steps.GetCount(Saved.Get<SettingsItems>()) < 1)
                return $"no step for {name} comes any more";
            open();
            Seconds(BoardChanges);
            if (!HasOpenCells())
                return $"nothing is open on the board of {name}";
        }
        var levels = Saved.Get<SettingsLevel>();
        var level = levels.GetCurrentLevel();
        levels.AddExp(levels.GetCurrentLevelNeedExp(), isAddMoneyboxGems: false);
        return levels.GetCurrentLevel() > level || levels.IfCurrentLevelMax() ? null : "no level comes any more";
    }

    static bool HasTask() => World.All<ControllerQuest>(inactive: true).Exists(card => card.IfEnabled());

    static bool HasOpenCells()
    {
        List<bool>[] locks =
        [
            World.All<ControllerInfoEventLevel>().FindAll(IsNextOnRoad).ConvertAll(cell => cell.isLocked && !IsInReach(cell)),
            World.All<ControllerInfoJourneyLevel>().ConvertAll(cell => cell.IfLocked()),
            World.All<ControllerInfoSlot>().ConvertAll(cell => cell.IfLocked()),
            World.All<ControllerInfoLevel>().ConvertAll(cell => cell.IfLocked()),
        ];
        var shown = Array.FindAll(locks, kind => kind.Count > 0);
        return shown.Length > 0 && Array.TrueForAll(shown, kind => kind.Contains(false));
    }

    /// <summary>The row behind the last one that was won; what was won can always be played again.</summary>
    static bool IsNextOnRoad(ControllerInfoEventLevel cell) => cell.roadIndex == 1 + World.All<ControllerInfoEventLevel>()
        .Where(one => !one.isLocked && one.GetStarsCount() > 0)
        .Select(one => one.roadIndex)
        .DefaultIfEmpty(-1)
        .Max();

    /// <summary>It only waits for a level of the player.</summary>
    static bool IsInReach(ControllerInfoEventLevel cell) => cell.isLockedByLevel
        && Saved.Get<SettingsEvents>().GetEventsRoadHolder(cell.roadIndex)?.openLevel < 50;
}
