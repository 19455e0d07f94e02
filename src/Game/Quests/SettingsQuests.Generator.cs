/*
 * Picks the next quest for the panel and mends quests whose details can't be played.
 * GenerateQuestNext counts the attempt in the saved counters, then asks its sources in turn; null
 * passes the turn on, except that a lesson or a chosen treat that comes up empty ends the attempt.
 * Needs and treats look into PanelQuests first, so that they don't ask twice at a time.
 * GenerateQuestValues builds one quest of a given kind, for some treats and for the random draws.
 * InitializeInheritPost fills the settings fields and has to run before the generators.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Race;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Quests;

// what the player is asked to do next: what the maker wants, the first lessons, then what the pet needs, treats that have rested, anything by
// chance, and food at the last
partial class SettingsQuests
{
    /// <summary>
    /// GenerateQuestNeed compares with &lt;=, so exactly 0.4 already puts a need ahead of treats
    /// and random draws.
    /// </summary>
    const float NeedUrgent = 0.4f;
    /// <summary>
    /// Below this a need can still come up in a random draw. At 0.5 GenerateQuestNeed passes it
    /// over but GenerateQuestValues accepts it; at 0.6 neither asks.
    /// </summary>
    const float NeedLow = 0.6f;
    /// <summary>
    /// A drawn kind may have nothing to ask for, so GenerateQuestRandom tries again, but only this
    /// often before it settles for food.
    /// </summary>
    const int RandomDraws = 10;
    const int RandomRepeatDistance = 4;

    /// <summary>One after the other they lead a newcomer through the whole game.</summary>
    static readonly QuestValues[] lessons =
    [
        new(TQuest.Tickle),
        new(TQuest.Food) { tFood = TFood.Apple },
        new(TQuest.PatACake),
        new(TQuest.Event) { tEvent = TEvent.Balloons },
        new(TQuest.ToyInventorySelect) { tToyInventory = TToyInventory.Sword03 },
        new(TQuest.ToyFightRoom) { tRoom = TRoom.Bedroom },
        new(TQuest.Game) { tGame = TGame.Valorbout },
        new(TQuest.Journey) { tJourney = TJourney.Journey1 },
        new(TQuest.Wardrobe),
        new(TQuest.PatACake),
        new(TQuest.Game) { tGame = TGame.Bramblit },
        new(TQuest.Shower),
        new(TQuest.WheelOfFortune),
        new(TQuest.Event) { tEvent = TEvent.Hockey },
        new(TQuest.CleanTeeth),
        new(TQuest.Online) { tOnline = TOnline.Run1 },
        new(TQuest.CoinsFall),
        new(TQuest.Sleep),
        new(TQuest.Guests) { tGuests = TGuests.Default },
        new(TQuest.CustomizationBuy),
        new(TQuest.Guests) { tGuests = TGuests.Default },
        new(TQuest.PlayBall),
    ];

    /// <summary>The most urgent first.</summary>
    static readonly (PlayerParameterType Need, TQuest Quest)[] needs =
    [
        (PlayerParameterType.Feed, TQuest.Food),
        (PlayerParameterType.Toilet, TQuest.Toilet),
        (PlayerParameterType.Hygiene, TQuest.Shower),
        (PlayerParameterType.Sleep, TQuest.Sleep),
    ];

    /// <summary>
    /// GenerateQuestValues has no case for None or WatchAdv, so drawing either would only use up
    /// one of the RandomDraws tries.
    /// </summary>
    static readonly TQuest[] randomQuests = EnumExtensions<TQuest>.GetValues(TQuest.None, TQuest.WatchAdv);

    SettingsLevel settingsLevel;
    SettingsPlayerParameters settingsPlayerParameters;
    SettingsCustomization settingsCustomization;
    SettingsGameEngineBase settingsGameEngineBase;
    SettingsEvents settingsEvents;
    SettingsGames settingsGames;
    SettingsOnline settingsOnline;
    SettingsJourney settingsJourney;
    SettingsGuests settingsGuests;
    SettingsItems settingsItems;

    /// <summary>
    /// The generators use these fields without a null check, so a new settings field needs its line
    /// here too.
    /// </summary>
    protected override void InitializeInheritPost()
    {
        var selector = GetSelector()!;
        settingsLevel = selector.GetSettings<SettingsLevel>();
        settingsPlayerParameters = selector.GetSettings<SettingsPlayerParameters>();
        settingsCustomization = selector.GetSettings<SettingsCustomization>();
        settingsGameEngineBase = selector.GetSettings<SettingsGameEngineBase>();
        settingsEvents = selector.GetSettings<SettingsEvents>();
        settingsGames = selector.GetSettings<SettingsGames>();
        settingsOnline = selector.GetSettings<SettingsOnline>();
        settingsJourney = selector.GetSettings<SettingsJourney>();
        settingsGuests = selector.GetSettings<SettingsGuests>();
        settingsItems = selector.GetSettings<SettingsItems>();
        settingsToys = selector.GetSettings<SettingsToys>();
        settingsToysInventory = selector.GetSettings<SettingsToysInventory>();
    }

    /// <summary>The next task, or nothing this time. Whatever comes of it, it counts.</summary>
    public QuestValues? GenerateQuestNext(PanelQuests panelQuests)
    {
        var level = settingsLevel.GetCurrentLevel();
        var number = GetQuestSid(-1);
        var numberInLevel = GetQuestSid(level);
        // Both counters move before anything is chosen, so an attempt that ends in null still uses
        // up its number and can't hold the player at a lesson that yields nothing. The choice
        // below works with the values read before: the very first attempt has number 0.
        SetQuestSid(level, numberInLevel + 1);
        SetQuestSid(-1, number + 1);
        // A server quest that falls on a lesson's number replaces that lesson for good, as the
        // counter has already moved on.
        if (GenerateQuestFromServer(level, numberInLevel, number) is { } wanted)
            return wanted;
        // The count of all quests is also the index into lessons. With 22 entries, 21 gives the
        // last one, and from 22 on the result is null and the needs get their turn.
        if (lessons.ElementAtOrDefault(number) is { } lesson)
            return GenerateQuestLesson(lesson);
        // Once IfQuestTimed returns true its quest is taken even if it is null; only false leads
        // to a random draw.
        return GenerateQuestNeed(panelQuests)
            ?? (IfQuestTimed(panelQuests, out var quest) ? quest : GenerateQuestRandom(panelQuests));
    }

    /// <summary>The maker's parameters may put a task in any place; whatever of them can't be read is passed over.</summary>
    static QuestValues? GenerateQuestFromServer(int level, int numberInLevel, int number)
    {
        var list = GameEngineBase.GetManagerGlobal<ManagerHttpParametersLoader>()?.GetParameters(ManagerHttpParametersLoader.ParameterType.Quests);
        // The first match in list order wins. An element matches by level and sid together or by
        // sidGlobal alone, but level and sid must be present either way. Counting starts at 0, so
        // level 3 with sid 0 is the first attempt at level 3. A missing sidGlobal reads as -1,
        // which number never is.
        foreach (var quest in list?.Elements ?? [])
            if (quest["level"] is { } atLevel && quest["sid"] is { } sid
                && ((int)atLevel.Number == level && (int)sid.Number == numberInLevel || (int)(quest["sidGlobal"]?.Number ?? -1) == number)
                && Read(quest) is { tQuest: not TQuest.None } wanted)
                return wanted;
        return null;
    }

    /// <summary>
    /// A kind that can't be read becomes None, and GenerateQuestFromServer skips it; an unreadable
    /// detail only falls back to its default. The colour is bounded below by 0 here, while its
    /// upper end depends on the item and is left to GenerateQuestToyDetails.
    /// </summary>
    static QuestValues Read(JsonNode quest) => new(Named<TQuest>(quest["tQuest"]))
    {
        tFood = Named<TFood>(quest["tFood"]),
        tEvent = Named<TEvent>(quest["tEvent"]),
        tGame = Named<TGame>(quest["tGame"]),
        tOnline = Named<TOnline>(quest["tOnline"]),
        tGuests = Named<TGuests>(quest["tGuests"]),
        tJourney = Named<TJourney>(quest["tJourney"]),
        tToyInventory = Named<TToyInventory>(quest["tToyInventory"]),
        toyInventoryColor = Math.Max(0, (int)(quest["toyInventoryColor"]?.Number ?? 0)),
        tRoom = Named<TRoom>(quest["tRoom"]),
        tCustomization = Named<TCustomization>(quest["tCustomization"]),
        tElement = Named<TCustomizationElement>(quest["tElement"]),
        tItem = quest["tItem"] is { Kind: JsonKind.Text } tItem ? tItem.Text : "Bed2",
    };

    static T Named<T>(JsonNode? name) where T : struct, Enum => KAVRO_Helper.ParseEnum(name?.Text, default(T));

    /// <summary>Whether the first lesson of that kind is behind the player: the one after it has been given.</summary>
    public bool IfLessonPassed(TQuest tQuest) => GetQuestSid(-1) > Array.FindIndex(lessons, lesson => lesson.tQuest == tQuest) + 1;

    QuestValues? GenerateQuestLesson(QuestValues lesson)
    {
        // The lesson names no piece, because which ones are still closed depends on the player;
        // one is looked for now, and null means that none was found.
        if (lesson.tQuest == TQuest.CustomizationBuy)
            return GenerateQuestCustomizationBuy();
        // the platform game must not end for want of steps before it has begun
        if (lesson.tGame == TGame.Bramblit && settingsItems.GetItem(TItem.StepsGamesBase) <= 1)
            settingsItems.SetItem(TItem.StepsGamesBase, 2);
        return lesson;
    }

    QuestValues? GenerateQuestNeed(PanelQuests panelQuests)
    {
        // One open quest of any of the four kinds holds back the others: with a shower on the
        // panel, hunger isn't asked for.
        if (IfNeedAsked(panelQuests))
            return null;
        // The order of the table decides, not the lowest value: with Feed at 0.4 and Sleep at 0.1,
        // food is asked for.
        foreach (var (need, quest) in needs)
            if (settingsPlayerParameters.GetValue(need) <= NeedUrgent)
                return quest == TQuest.Food ? GenerateQuestFood() : new(quest);
        return null;
    }

    static bool IfNeedAsked(PanelQuests panelQuests) => Array.Exists(needs, need => panelQuests.GetQuestFirst(need.Quest) != null);

    static QuestValues GenerateQuestFood() => new(TQuest.Food) { tFood = EnumExtensions<TFood>.PickRandom(TFood.None) };

    /// <summary>Whether the choice fell on a treat; even then there may be nothing to ask for.</summary>
    bool IfQuestTimed(PanelQuests panelQuests, out QuestValues? quest)
    {
        quest = null;
        // Each kind gets its chance only after those above have failed, so its real share is below
        // its percent. With all rested and none on the panel, the wheel comes up in 30 of 100
        // attempts, the coins in 30% of the other 70, which is 21, and a home piece in 15% of the
        // last 49, about 7.
        if (Falls(TQuest.WheelOfFortune, 30, IfQuestWheelOfFortuneTimerReady))
        {
            // The wheel and the coins start their rest here, because GenerateQuestValues makes
            // both kinds without touching a timer; the other resting kinds start theirs where
            // their quest is made.
            ResetQuestWheelOfFortuneTimer();
            quest = new(TQuest.WheelOfFortune);
        }
        else if (Falls(TQuest.CoinsFall, 30, IfQuestCoinsFallTimerReady))
        {
            ResetQuestCoinsFallTimer();
            quest = new(TQuest.CoinsFall);
        }
        else if (Falls(TQuest.CustomizationBuy, 15, IfQuestCustomizationHomeBuyTimerReady))
            quest = GenerateQuestValues(TQuest.CustomizationBuy, panelQuests);
        else if (Falls(TQuest.ToyInventorySelect, 20, IfQuestToyInventorySelectTimerReady))
            quest = GenerateQuestToy(TQuest.ToyInventorySelect, panelQuests);
        else if (Falls(TQuest.ToyFightRoom, 20, IfQuestToyFightRoomTimerReady))
            quest = GenerateQuestToy(TQuest.ToyFightRoom, panelQuests);
        else if (Falls(TQuest.Event, 10))
            quest = GenerateQuestValues(TQuest.Event, panelQuests);
        else if (Falls(TQuest.Game, 10))
            quest = GenerateQuestValues(TQuest.Game, panelQuests);
        else
            return false;
        return true;

        // Event and Game pass no hasRested, and null != false is true, so they need no rest. A
        // kind that is already on the panel fails here and lets the chain go on to the next.
        bool Falls(TQuest tQuest, int percent, Func<bool>? hasRested = null) =>
            hasRested?.Invoke() != false && Chance.Happens(percent) && panelQuests.GetQuestFirst(tQuest) == null;
    }

    QuestValues GenerateQuestRandom(PanelQuests panelQuests)
    {
        for (var i = 0; i < RandomDraws; i++)
        {
            var drawn = GetRandomValueFromEnumArray(randomQuests, Key.RandomQuest, RandomRepeatDistance);
            if (GenerateQuestValues(drawn, panelQuests) is { } quest)
                return quest;
        }
        // This last resort looks neither at hunger nor at the panel, so a random draw always ends
        // in a quest.
        return GenerateQuestFood();
    }

    /// <summary>A task of that kind, if it makes sense now.</summary>
    public QuestValues? GenerateQuestValues(TQuest tQuest, PanelQuests panelQuests)
    {
        var level = settingsLevel.GetCurrentLevel();
        switch (tQuest)
        {
            case TQuest.Food or TQuest.Toilet or TQuest.Shower or TQuest.Sleep:
                // The four kinds must each have a row in needs; without one Array.Find would give
                // a default tuple, and the parameter with enum value 0 would be read.
                var (need, _) = Array.Find(needs, need => need.Quest == tQuest);
                return settingsPlayerParameters.GetValue(need) >= NeedLow || IfNeedAsked(panelQuests) ? null
                    : tQuest == TQuest.Food ? GenerateQuestFood() : new(tQuest);
            case TQuest.CustomizationBuy:
                // IfQuestTimed has checked both already, but a random draw arrives here without
                // those checks.
                if (!IfQuestCustomizationHomeBuyTimerReady() || panelQuests.GetQuestFirst(tQuest) != null)
                    return null;
                // The rest starts before the search, so a search that finds nothing also holds
                // this kind back for 20 minutes.
                ResetQuestCustomizationHomeBuyTimer();
                return GenerateQuestCustomizationBuy();
            case TQuest.Event:
                return new(tQuest) { tEvent = settingsEvents.GetRandomEvent(level) };
            case TQuest.Game:
                return new(tQuest) { tGame = settingsGames.GetRandomGame(level) };
            case TQuest.Journey:
                return new(tQuest) { tJourney = settingsJourney.GetRandomJourney(level) };
            case TQuest.Online:
                return new(tQuest) { tOnline = settingsOnline.GetRandomOnline(level) };
            case TQuest.Guests:
                return new(tQuest) { tGuests = settingsGuests.GetRandomGuests(level) };
            case TQuest.ToyInventorySelect or TQuest.ToyFightRoom:
                return GenerateQuestToy(tQuest, panelQuests);
            case TQuest.RateUs:
                return settingsGameEngineBase.IfRateUsApplyClicked() ? null : new(tQuest);
            case TQuest.Wardrobe or TQuest.CleanTeeth or TQuest.PatACake or TQuest.PlayBall or TQuest.Tickle or TQuest.WheelOfFortune or TQuest.CoinsFall:
                return new(tQuest);
            default:
                return null;
        }
    }

    /// <param name="forAdv">1: a piece that an advert opens; -1: one that it doesn't.</param>
    public QuestValues? GenerateQuestCustomizationBuy(int forAdv)
    {
        var found = settingsCustomization.GetRandomCustomization(new(
            [TCustomization.Bathroom, TCustomization.Bedroom, TCustomization.Kitchen, TCustomization.Yard, TCustomization.Nursery])
            { onlyClosed = true, forAdv = forAdv });
        // The item travels as text, as in saved quests and server parameters;
        // IfCustomizationInReach turns it back through ItemOf.
        return found == null ? null : new(TQuest.CustomizationBuy)
        {
            tCustomization = found.tCustomization, tElement = found.tElement, tItem = found.tItem.ToString(),
        };
    }

    /// <summary>
    /// A piece without an advert is looked for only when no advert piece is found.
    /// </summary>
    QuestValues? GenerateQuestCustomizationBuy() => GenerateQuestCustomizationBuy(1) ?? GenerateQuestCustomizationBuy(-1);

    /// <summary>
    /// A task that names nothing the player could do would stand in the way of all that follow: it gets something else of
    /// its kind, or is dropped.
    /// </summary>
    public QuestValues? GenerateQuestDetails(QuestValues quest)
    {
        var level = settingsLevel.GetCurrentLevel();
        // A quest with nothing amiss comes back as the same object, while a replacement is new and
        // starts with isCompleted false. Toy kinds pass through unchanged, as
        // GenerateQuestToyDetails sees to them.
        return quest.tQuest switch
        {
            TQuest.Food when quest.tFood == TFood.None => GenerateQuestFood(),
            TQuest.Game when !settingsGames.GetOpenGames(level).Any(game => game.tGame == quest.tGame) =>
                new(TQuest.Game) { tGame = settingsGames.GetRandomGame(level) },
            TQuest.Journey when !settingsJourney.GetOpenJourneys(level).Any(journey => journey.tJourney == quest.tJourney) =>
                new(TQuest.Journey) { tJourney = settingsJourney.GetRandomJourney(level) },
            TQuest.Online when !settingsOnline.GetOpenOnlines(level).Any(race => race.tOnline == quest.tOnline) =>
                new(TQuest.Online) { tOnline = settingsOnline.GetRandomOnline(level) },
            TQuest.Guests when !settingsGuests.GetOpenGuests(level).Any(kind => kind.tGuests == quest.tGuests) =>
                new(TQuest.Guests) { tGuests = settingsGuests.GetRandomGuests(level) },
            TQuest.CustomizationBuy when !IfCustomizationInReach(quest, level) => GenerateQuestCustomizationBuy(),
            _ => quest,
        };
    }

    /// <summary>
    /// If the room, the item name or its info isn't found, the chain stops and the answer is false.
    /// An opened piece counts at any level; a closed one with lvl 7 counts from level 7 on.
    /// </summary>
    bool IfCustomizationInReach(QuestValues quest, int level) =>
        settingsCustomization._GetSettingsCustomization(quest.tCustomization) is { } room
        && room.ItemOf(quest.tElement, quest.tItem ?? "") is { } tItem
        && room.GetCustomizationInfo(quest.tElement, tItem) is { } info
        && (info.opened || info.lvl <= level);
}
