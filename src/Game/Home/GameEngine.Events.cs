using KAVRO.Events;
using KAVRO.Quests;

namespace KAVRO.Home;

// the events: their road, and a level played over the room
partial class GameEngine
{
    /// <summary>From this level of the player on an event ends at the stand in the nursery.</summary>
    const int EventEndsAtStandFromLevel = 10000;

    ModuleEventBase? moduleEvent;

    /// <summary>The event that is on, until the rooms are free again.</summary>
    public static ModuleEventBase? GetModuleEvent() => instance?.moduleEvent;

    /// <summary>Takes no step and leaves the road as it is.</summary>
    public static void _EventStart(TEvent tEvent, int level) => Running.EventStart(tEvent, level);

    void EventStart(TEvent tEvent, int level)
    {
        var settingsEvents = GetSelector().GetSettings<SettingsEvents>();
        level = settingsEvents.GetLevelInTable(tEvent, level);
        var holder = settingsEvents.GetLevelHolderList(tEvent)[level];
        moduleEvent = EventGames.GetModule(tEvent, GetSelector());
        Log.Guard(() => managerQuests.CheckQuestComplete(new(TQuest.Event) { tEvent = tEvent }));
        moduleEvent.OnActionFinished += ListenerEventFinished;
        settingsEvents.SetLastPlayedEvent(tEvent, level);
        moduleEvent.Activate(tEvent, level, holder.time, holder.points);
    }

    void ListenerEventFinished(ModuleEventBase module)
    {
        module.Destroy();
        moduleEvent = null;
        if (settingsLevel.GetCurrentLevel() < EventEndsAtStandFromLevel)
        {
            ActivateFreeRoam();
            return;
        }
        ObjectReferences.questEventManager?.CanClickEventBoard(true);
        if (ObjectReferences.roomSettings?.GetClosestRoom()?.type != RoomType.NURSERY)
            ObjectReferences.mainCameraController?.RoomChange(RoomType.NURSERY);
        ObjectReferences.itemSettings?.FindItem(ItemType.EVENT_BOARD)?.ActivateItem(
            activateType: ManagerActivateType.EVENT_FINISHED,
            parameters: new Dictionary<string, string> { ["ActivateQuestGlow"] = $"{module.GetTEvent()}" });
    }
}
