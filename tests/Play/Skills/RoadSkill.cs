using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>The road of events: opens the gift when it is full, and else plays the farthest cell that is open.</summary>
[Skill(SkillLayer.Panel)]
sealed class RoadSkill : Skill
{
    /// <summary>Seconds in which the board comes to rest and is read.</summary>
    const float Reading = 1;

    int turns;

    static SettingsEvents Events => Saved.Get<SettingsEvents>();

    public override bool IsRunning => IsOpen<PanelInfoEvents>();

    public override void Play()
    {
        if (turns++ > 0 && !Pick())
            Leave();
        Hands.Rest(Reading);
    }

    bool Pick()
    {
        if (Events.IfGiftReady())
            return Hands.Tap("PanelInfoEvents/giftButton");
        if (ActivitySteps.Events.GetCount(Saved.Get<SettingsItems>()) == 0)
            return turns <= 2 && Hands.Tap("PanelInfoEvents/pack1Button");
        var cell = Eyes.All<ControllerInfoEventLevel>().Where(one => !one.isLocked).MaxBy(one => one.roadIndex);
        return Hands.Tap(cell?.Node.Find("button"));
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Number("roadRows")]
    static int Rows() => Events.GetRowsShownCount();

    /// <summary>1 when no event has a level left for another row.</summary>
    [Number("roadEnds")]
    static int Ends() => Events.GenerateNewRoad(Rows()) == null ? 1 : 0;

    [Number("giftParts")]
    static int GiftParts() => Events.GetGiftParts();

    /// <summary>Has won three rows, has one step left, and lacks one part of his second gift.</summary>
    [Prepared("onTheRoad")]
    static void OnTheRoad(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 60, level: 5, exp: 0, coins: 640, gems: 40, moneybox: 0);
        var items = stores.GetSettings<SettingsItems>();
        var events = stores.GetSettings<SettingsEvents>();
        items.SpendItem(TItem.StepsEventsBase, 4);
        Win(0, [TEvent.Balloons, TEvent.Hockey], slot: 1, stars: 3);
        Win(1, [TEvent.Butterflies, TEvent.Memory, TEvent.Search], slot: 0, stars: 2);
        Win(2, [TEvent.Coloring, TEvent.Guess], slot: 1, stars: 1);
        events.UpdateEventsRoadHolder(new(4, [TEvent.Jam, TEvent.Balloons, TEvent.Hockey]), 3);
        events.SetGiftIndex(1);
        events.SetGiftParts(2);

        void Win(int row, TEvent[] cells, int slot, int stars)
        {
            events.UpdateEventsRoadHolder(new(0, cells) { selectedRoadIndex = slot }, row);
            events.SaveResult(cells[slot], 0, stars, items);
        }
    }

    /// <summary>Has passed all levels but the last of the jam game; the next row also offers an event that he has finished.</summary>
    [Prepared("nearRoadsEnd")]
    static void NearRoadsEnd(SelectorForSettings stores)
    {
        Players.Level20(stores);
        var events = stores.GetSettings<SettingsEvents>();
        var levels = events.GetEventEntities().SelectMany(one => one.levels.Select((_, level) => (one.tEvent, level))).ToArray()[..^1];
        foreach (var (row, (tEvent, level)) in levels.Index())
        {
            events.UpdateEventsRoadHolder(new(0, [tEvent]) { selectedRoadIndex = 0, selectedLevel = level }, row);
            events.SaveResult(tEvent, level, 2, stores.GetSettings<SettingsItems>());
        }
        events.UpdateEventsRoadHolder(new(0, [TEvent.Balloons, TEvent.Jam]), levels.Length);
        events.SetGiftParts(0);
    }
}
