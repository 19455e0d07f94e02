/*
 * Carries an event from the choice on the road to its end. A chosen level costs a step, is noted
 * on the road and goes to EventStart, which activates the module for that event. When the module
 * reports its end, ListenerEventFinished destroys it, refreshes the stars and leads to free roam
 * or to the stand in the nursery. The field moduleEvent is set between those two points and tells
 * the rest of the game that an event is on.
 */
using KAVRO.Cheats;
using KAVRO.Events;
using KAVRO.Quests;

namespace KAVRO.Home;

// the events: their road, and a level played over the room
partial class GameEngine
{
    /// <summary>From this level of the player on an event ends at the stand in the nursery.</summary>
    const int EventEndsAtStandFromLevel = 10000;

    ModuleEventBase? moduleEvent;

    SettingsEvents SettingsEvents => GetSelector().GetSettings<SettingsEvents>();

    /// <summary>The event that is on, until the rooms are free again.</summary>
    public static ModuleEventBase? GetModuleEvent() => instance?.moduleEvent;
    /// <summary>
    /// False with no event as well as with a finished one, because null doesn't equal false.
    /// </summary>
    public static bool IfEventPlayed() => GetModuleEvent()?.IfGameFinished() == false;

    /// <summary>Takes no step and leaves the road as it is.</summary>
    public static void _EventStart(TEvent tEvent, int level) => Running.EventStart(tEvent, level);

    /// <summary>Opens the road, or closes it.</summary>
    public static void _EventManagerStart() => Running.CreatePanelInfoEvents();

    void CreatePanelInfoEvents(Action? OnActionClose = null)
    {
        // Null means the board was already there and has been closed, shown again or left to go.
        // Listeners are attached only to a new board, so none is doubled.
        if (CreatePanelInfo<PanelInfoEvents>(ManagerType.PanelInfoEvents, OnActionClose) is not { } board)
            return;
        board.OnActionEventSelectedLockedByLevel += (_, _) => panelLevel.AttractAttention();
        board.OnActionGiftOpen += () => ListenerEventsGiftOpen(board);
        board.OnActionEventLevelSelected += (tEvent, level, slotPositionIndex, roadIndex) =>
            ListenerEventLevelSelected(board, tEvent, level, slotPositionIndex, roadIndex);
    }

    void ListenerEventLevelSelected(PanelInfoEvents board, TEvent tEvent, int level, int slotPositionIndex, int roadIndex)
    {
        if (Scenes.IsLoading || !board.CheckSteps())
            return;
        // Spent only after both checks above, so a refused tap costs nothing. A win by cheat pays
        // the step too.
        ActivitySteps.Events.Spend(settingsItems);
        if (SettingsEvents.IfViewRoadType() && SettingsEvents.GetEventsRoadHolder(roadIndex) is { } row)
            SettingsEvents.UpdateEventsRoadHolder(row with { selectedRoadIndex = slotPositionIndex, selectedLevel = level }, roadIndex);
        if (ModuleCheats.IfActive())
        {
            WinEventByCheat(board, tEvent, level);
            return;
        }
        board.Destroy();
        EventStart(tEvent, level);
    }

    /// <summary>One more star, without playing.</summary>
    void WinEventByCheat(PanelInfoEvents board, TEvent tEvent, int level)
    {
        var stars = SettingsEvents.GetStarsOpenedCountForLevel(tEvent, [level]);
        // A level that already has all its stars stays at the cap.
        SettingsEvents.SaveResult(tEvent, level, Math.Min(stars + 1, StoredStars.InLevel), settingsItems);
        // The board stays open here, so the stand in the room and the board's header, gift and
        // road are all redrawn by hand.
        UpdateViewScore(settingsLevel.GetCurrentLevel());
        board.UpdateViewHeader();
        board.UpdateViewGift();
        board.UpdateViewLevelsEventsRoad();
    }

    void ListenerEventsGiftOpen(PanelInfoEvents board)
    {
        // The parts start again from zero and the index moves on to the next gift before the board
        // goes and the gift screen opens.
        SettingsEvents.SetGiftParts(0);
        SettingsEvents.SetGiftIndex(SettingsEvents.GetGiftIndex() + 1);
        board.Destroy();
        ActivateModuleCustomizationGift(TAnalyticsOpenPlace.PanelInfoEvents_Gift, Friends.PickRandom());
    }

    /// <summary>A host never has them all.</summary>
    void UpdateViewScoreEvents(ControllerItemEventsStandBoard stand, int level)
    {
        var events = EnumExtensions<TEvent>.GetValues(TEvent.None);
        var max = SettingsEvents.GetStarsAvailableCountForEvent(level, events);
        var count = SettingsEvents.GetStarsOpenedCountForEvent(events);
        if (PermissionsSystem.GetInstance().IfGuest())
        {
            // At level 20 with 60 stars to win, the draw lies between 27 and 72. From 60 up it is
            // replaced by 51 to 55, which is 90 to 98 percent of 57, rounded down. With 3 stars or
            // fewer to win that replacement is 0.
            count = InventStars(level, max);
            if (count >= max)
                count = NearlyAllStars(max);
        }
        stand.SetViewInfo(count, max);
    }

    void EventStart(TEvent tEvent, int level)
    {
        // From here on the level is the one found in the table; it picks the time and points, is
        // saved as last played and is given to the module.
        level = SettingsEvents.GetLevelInTable(tEvent, level);
        var holder = SettingsEvents.GetLevelHolderList(tEvent)[level];
        moduleEvent = EventGames.GetModule(tEvent, GetSelector());
        Log.Guard(() => managerQuests.CheckQuestComplete(new(TQuest.Event) { tEvent = tEvent }));
        // Attached before Activate, so that even an end reported during activation is heard.
        moduleEvent.OnActionFinished += ListenerEventFinished;
        SettingsEvents.SetLastPlayedEvent(tEvent, level);
        moduleEvent.Activate(tEvent, level, holder.time, holder.points);
    }

    void ListenerEventFinished(ModuleEventBase module)
    {
        module.Destroy();
        // Cleared before the rooms are freed, so that whatever runs from there on finds no event.
        moduleEvent = null;
        UpdateViewScore(settingsLevel.GetCurrentLevel());
        if (settingsLevel.GetCurrentLevel() < EventEndsAtStandFromLevel)
        {
            ActivateFreeRoam();
            return;
        }
        ObjectReferences.questEventManager?.CanClickEventBoard(true);
        // The camera changes room only if it isn't at the nursery already. The stand is then
        // activated as after an event, with the event's name as the quest glow to light.
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type != RoomType.NURSERY)
            ObjectReferences.mainCameraController?.RoomChange(RoomType.NURSERY);
        ObjectReferences.itemSettings?.FindItem(ItemType.EVENT_BOARD)?.ActivateItem(
            activateType: ManagerActivateType.EVENT_FINISHED,
            parameters: new Dictionary<string, string> { ["ActivateQuestGlow"] = $"{module.GetTEvent()}" });
    }
}
