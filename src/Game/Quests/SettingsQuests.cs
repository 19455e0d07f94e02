/*
 * Keeps the quest state that outlasts a session: the open quests as JSON, the counters of quests
 * made and the timers of the resting kinds. The generator reads a counter with GetQuestSid and
 * writes it back one higher with SetQuestSid; it asks a timer's ready method before it starts a
 * new rest with the reset method. Write and Read are the two halves of the saved form and have to
 * change together.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Race;
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>The player's tasks between sessions, how many there have been, and how long each special kind rests.</summary>
[FullName("KAVRO.Mossgroves.Managers.Quests.SettingsQuests")]
public sealed partial class SettingsQuests : SettingsBase
{
    /// <summary>
    /// Each level has its own counter, and ResetInherit deletes them up to this level; a higher
    /// level needs a larger number here for its counter to go too.
    /// </summary>
    const int LastLevelToReset = 49;
    /// <summary>
    /// At a count of 21 all lessons but the last of the 22 have had their turn, so the second place
    /// opens when the last one is due.
    /// </summary>
    const int TwoQuestsFrom = 21;

    /// <summary>Nobody does so many; a damaged count must still be able to grow.</summary>
    const int MostQuests = 1_000_000;

    /// <summary>
    /// ResetInherit walks these members, so a new key is cleared without more work. One used with
    /// IfRested or BeginRest also needs a row in restMinutes, whose indexer throws for a missing
    /// key.
    /// </summary>
    public enum Key
    {
        QuestWatchAdvTimer, QuestToyInventorySelectTimer, QuestToyFightRoomTimer, QuestCustomizationHomeBuyTimer,
        QuestWheelOfFortuneTimer, QuestCoinsFallTimer, RandomQuest, SavedQuests, QuestSid,
    }

    public enum SavedQuestsKey { QuestsList }

    public enum SavedQuestValuesKey
    {
        TQuest, TFood, TEvent, TGame, TOnline, TGuests, TJourney, TToyInventory, ToyInventoryColor, TRoom,
        TCustomization, TElement, TItem, IsCompleted,
    }

    /// <summary>One task: its kind, and the details that this kind uses.</summary>
    public sealed record QuestValues
    {
        public TQuest tQuest;
        public TFood tFood;
        public TEvent tEvent;
        public TGame tGame;
        public TOnline tOnline;
        public TGuests tGuests;
        public TJourney tJourney;
        public TToyInventory tToyInventory;
        /// <summary>
        /// Means something only beside tToyInventory, so Write saves the two together.
        /// </summary>
        public int toyInventoryColor;
        public TRoom tRoom;
        public TCustomization tCustomization;
        public TCustomizationElement tElement;

        /// <summary>The name of the wanted piece, such as "Bed2".</summary>
        public string? tItem;

        /// <summary>
        /// Counts in the record's equality like the other fields, so a finished quest doesn't equal
        /// the same quest unfinished.
        /// </summary>
        public bool isCompleted;

        public QuestValues() { }
        public QuestValues(TQuest tQuest) => this.tQuest = tQuest;
    }

    /// <summary>How long each special kind rests.</summary>
    static readonly Dictionary<Key, int> restMinutes = new()
    {
        [Key.QuestWatchAdvTimer] = 600,
        [Key.QuestWheelOfFortuneTimer] = 30,
        [Key.QuestCoinsFallTimer] = 180,
        [Key.QuestCustomizationHomeBuyTimer] = 20,
        [Key.QuestToyInventorySelectTimer] = 20,
        [Key.QuestToyFightRoomTimer] = 20,
    };

    protected override void ResetInherit()
    {
        foreach (var key in GetAllKeys<Key>())
            Delete(key);
        // The counters are stored with a level as suffix, so they are deleted one by one; -1 is
        // the count of all quests.
        for (var level = -1; level <= LastLevelToReset; level++)
            Delete(Key.QuestSid, level.ToString());
    }

    // --- counters

    /// <summary>How many tasks were made at that level; -1 counts all, which tells how far the player has been led.</summary>
    public int GetQuestSid(int level) => Math.Clamp(GetPref(Key.QuestSid, 0, level.ToString()), 0, MostQuests);

    /// <summary>
    /// Stores the number as given, since GetQuestSid applies the bounds on reading: after 1,000,000
    /// the generator writes 1,000,001, which reads as 1,000,000 again.
    /// </summary>
    public void SetQuestSid(int level, int newQuestSid) => SetPref(Key.QuestSid, newQuestSid, level.ToString());

    /// <summary>How many tasks are offered at a time.</summary>
    public int GetQuestShowMaxCount() => GetQuestSid(-1) < TwoQuestsFrom ? 1 : 2;

    // --- rests

    bool IfRested(Key key) => TimerLeftGetWithinPeriod(key, restMinutes[key] * 60) <= 0;
    /// <summary>
    /// Takes the entry in minutes, while IfRested turns the same entry into seconds: the wheel's 30
    /// becomes a period of 1800.
    /// </summary>
    void BeginRest(Key key) => TimerLeftSet(key, 0, restMinutes[key], 0);

    /// <summary>
    /// Asking doesn't start a rest; whoever hands out the quest has to call the matching reset.
    /// </summary>
    public bool IfQuestWatchAdvTimerReady() => IfRested(Key.QuestWatchAdvTimer);
    public void ResetQuestWatchAdvTimer() => BeginRest(Key.QuestWatchAdvTimer);

    public bool IfQuestWheelOfFortuneTimerReady() => IfRested(Key.QuestWheelOfFortuneTimer);
    public void ResetQuestWheelOfFortuneTimer() => BeginRest(Key.QuestWheelOfFortuneTimer);

    public bool IfQuestCoinsFallTimerReady() => IfRested(Key.QuestCoinsFallTimer);
    public void ResetQuestCoinsFallTimer() => BeginRest(Key.QuestCoinsFallTimer);

    public bool IfQuestCustomizationHomeBuyTimerReady() => IfRested(Key.QuestCustomizationHomeBuyTimer);
    public void ResetQuestCustomizationHomeBuyTimer() => BeginRest(Key.QuestCustomizationHomeBuyTimer);

    /// <summary>
    /// GenerateQuestToy starts this rest before it looks for a locked colour, but the one for rooms
    /// only once a room is found.
    /// </summary>
    public bool IfQuestToyInventorySelectTimerReady() => IfRested(Key.QuestToyInventorySelectTimer);
    public void ResetQuestToyInventorySelectTimer() => BeginRest(Key.QuestToyInventorySelectTimer);

    public bool IfQuestToyFightRoomTimerReady() => IfRested(Key.QuestToyFightRoomTimer);
    public void ResetQuestToyFightRoomTimer() => BeginRest(Key.QuestToyFightRoomTimer);

    // --- saved tasks

    /// <summary>In place of those saved before; nothing leaves them as they are.</summary>
    public void SaveQuests(QuestValues[]? quests)
    {
        // Only null skips the write; an empty array is saved and so clears the list.
        if (quests != null)
            SetPref(Key.SavedQuests, new Json().AddField(SavedQuestsKey.QuestsList, quests.Select(Write)));
    }

    public QuestValues[] GetSavedQuests() =>
        GetPref<Json>(Key.SavedQuests) is { } json ? [.. json.GetFieldList(SavedQuestsKey.QuestsList).Select(Read)] : [];

    static Json Write(QuestValues quest)
    {
        var json = new Json()
            .AddField(SavedQuestValuesKey.TQuest, quest.tQuest)
            .AddField(SavedQuestValuesKey.TFood, quest.tFood)
            .AddField(SavedQuestValuesKey.TEvent, quest.tEvent)
            .AddField(SavedQuestValuesKey.TGame, quest.tGame)
            .AddField(SavedQuestValuesKey.TOnline, quest.tOnline)
            .AddField(SavedQuestValuesKey.TGuests, quest.tGuests)
            .AddField(SavedQuestValuesKey.TJourney, quest.tJourney);
        // Read takes the presence of TCustomization as the sign that all three are there, so they
        // are written together or not at all.
        if (quest.tCustomization != TCustomization.None)
            json.AddField(SavedQuestValuesKey.TCustomization, quest.tCustomization)
                .AddField(SavedQuestValuesKey.TElement, quest.tElement)
                .AddField(SavedQuestValuesKey.TItem, quest.tItem);
        if (quest.tToyInventory != TToyInventory.None)
            json.AddField(SavedQuestValuesKey.TToyInventory, quest.tToyInventory)
                .AddField(SavedQuestValuesKey.ToyInventoryColor, quest.toyInventoryColor);
        // Read needs no HasField check for the room, as a missing one falls back to None, the very
        // value left out here.
        if (quest.tRoom != TRoom.None)
            json.AddField(SavedQuestValuesKey.TRoom, quest.tRoom);
        return json.AddField(SavedQuestValuesKey.IsCompleted, quest.isCompleted);
    }

    static QuestValues Read(Json json)
    {
        var quest = new QuestValues(json.GetField(SavedQuestValuesKey.TQuest, TQuest.None))
        {
            tFood = json.GetField(SavedQuestValuesKey.TFood, TFood.None),
            tEvent = json.GetField(SavedQuestValuesKey.TEvent, TEvent.None),
            tGame = json.GetField(SavedQuestValuesKey.TGame, TGame.None),
            tOnline = json.GetField(SavedQuestValuesKey.TOnline, TOnline.None),
            tGuests = json.GetField(SavedQuestValuesKey.TGuests, TGuests.None),
            tJourney = json.GetField(SavedQuestValuesKey.TJourney, TJourney.None),
            tRoom = json.GetField(SavedQuestValuesKey.TRoom, TRoom.None),
            isCompleted = json.GetField(SavedQuestValuesKey.IsCompleted, false),
        };
        if (json.HasField(SavedQuestValuesKey.TCustomization))
        {
            // These fallbacks name a real piece, so they must stay behind the check above;
            // otherwise a food quest would come back with a bed.
            quest.tCustomization = json.GetField(SavedQuestValuesKey.TCustomization, TCustomization.Bedroom);
            quest.tElement = json.GetField(SavedQuestValuesKey.TElement, TCustomizationElement.Bed);
            quest.tItem = json.GetField(SavedQuestValuesKey.TItem, "Bed2");
        }
        if (json.HasField(SavedQuestValuesKey.TToyInventory))
        {
            quest.tToyInventory = json.GetField(SavedQuestValuesKey.TToyInventory, TToyInventory.None);
            quest.toyInventoryColor = json.GetField(SavedQuestValuesKey.ToyInventoryColor, 0);
        }
        return quest;
    }

    /// <summary>The task of the reminder that opened the game. Reminders are only logged, so none ever does.</summary>
    public QuestValues? GetQuestFromNotification() => null;
}
