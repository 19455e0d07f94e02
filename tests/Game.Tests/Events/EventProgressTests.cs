/*
 * Checks the stored progress of events directly on the settings, without playing a level. The
 * constructor opens a scene and takes the event and item settings from one selector, and each test
 * then writes results or levels and reads back rows, stars, gift parts and pictures. Opening
 * another scene shows what has been kept.
 */
using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Events;

public class EventProgressTests : SceneTest
{
    readonly SettingsEvents events;
    readonly SettingsItems items;

    public EventProgressTests()
    {
        var selector = OpenScene().GetSelector();
        events = selector.GetSettings<SettingsEvents>();
        items = selector.GetSettings<SettingsItems>();
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 4)]
    [InlineData(3, 4)]
    [InlineData(4, 6)]
    [InlineData(7, 6)]
    [InlineData(39, 22)]
    [InlineData(40, 0)]
    public void A_row_opens_at_its_level_and_never_changes(int index, int openLevel)
    {
        var row = events.GetEventsRoadHolder(index)!;
        // A selectedRoadIndex of -1 means that no cell of the row has been chosen.
        Assert.Equal((openLevel, -1), (row.openLevel, row.selectedRoadIndex));
        Assert.InRange(row.events.Distinct().Count(), 2, 3);

        events.UpdateEventsRoadHolder(row with { selectedRoadIndex = 1, selectedLevel = 4 }, index);
        // The row is read through a second scene. Its events must be those drawn the first time,
        // or the road would change under the player.
        var kept = OpenScene().GetSelector().GetSettings<SettingsEvents>().GetEventsRoadHolder(index)!;
        Assert.Equal(row.events, kept.events);
        Assert.Equal((openLevel, 1, 4), (kept.openLevel, kept.selectedRoadIndex, kept.selectedLevel));
    }

    [Fact]
    public void Only_events_with_a_level_left_are_drawn()
    {
        // Leaves Hockey one level and the others none, so a draw can only give Hockey. Once that
        // level is gone too, there is no row but null.
        foreach (var one in events.GetEventEntities())
            events.SetLastOpenedLevel(one.tEvent, one.levels.Length - (one.tEvent == TEvent.Hockey ? 1 : 0));
        Assert.Equal([TEvent.Hockey], events.GenerateNewRoad(9)!.events);
        events.SetLastOpenedLevel(TEvent.Hockey, events.GetLevelHolderList(TEvent.Hockey).Length);
        Assert.Null(events.GetEventsRoadHolder(9));
    }

    [Fact]
    public void Only_the_first_pass_pays()
    {
        // Paid gives, in order, gems gained since here, gift parts, rows passed and stars.
        var gems = items.GetItem(TItem.Gems);
        (int, int, int, int) Paid() => (items.GetItem(TItem.Gems) - gems, events.GetGiftParts(),
            events.GetEventsRoadLastOpenedIndex(), events.GetStarsOpenedCountForEvent([TEvent.Hockey, TEvent.Jam]));

        events.SaveResult(TEvent.Hockey, 0, 0, items);
        Assert.Equal((0, 0, 0, 0), Paid());
        events.SaveResult(TEvent.Hockey, 0, 1, items);
        Assert.Equal((1, 1, 1, 1), Paid());
        // A better replay lifts the stars to 3, the best result and not the sum of 4, and pays
        // nothing more.
        events.SaveResult(TEvent.Hockey, 0, 3, items);
        Assert.Equal((1, 1, 1, 3), Paid());
        Assert.Equal(6, events.GetStarsAvailableCountForEvent(3, [TEvent.Hockey, TEvent.Jam]));
        Assert.Equal(9, events.GetStarsAvailableCountForEvent(4, [TEvent.Hockey, TEvent.Jam]));
    }

    [Fact]
    public void A_gift_is_offered_as_long_as_the_levels_left_can_fill_it()
    {
        List<bool> offered = [];
        var lastOpened = 0;
        foreach (var one in events.GetEventEntities())
            for (var level = 0; level < one.levels.Length; level++)
            {
                // Asked before the level is passed, so entry n tells what was offered with n
                // levels done.
                offered.Add(events.IfGiftWithinReach());
                events.SaveResult(one.tEvent, level, 1, items);
                if (!events.IfGiftReady())
                    continue;
                // Counts the passes up to the latest full gift. Had the last one filled on pass 50
                // of 52, entries 0 to 49 would have to be true and 50 and 51 false.
                lastOpened = offered.Count;
                events.SetGiftParts(0);
                events.SetGiftIndex(events.GetGiftIndex() + 1);
            }
        Assert.All(offered.Index(), pass => Assert.Equal(pass.Index < lastOpened, pass.Item));
        Assert.False(events.IfGiftWithinReach());
    }

    [Fact]
    public void Pictures_go_round_for_each_level_and_survive_damage()
    {
        int Next(int level) => events.GetNextObjectIndex(TEvent.Memory, level, [7, 8, 9]);
        // Each level keeps its own turn: level 1 starts at 7 while level 0 has reached 9, after
        // which level 0 begins again at 7.
        Assert.Equal([7, 8, 7, 9, 7], [Next(0), Next(0), Next(1), Next(0), Next(0)]);

        // A stored index outside the list starts the round afresh, and a level below zero gets the
        // holder of level 0.
        events.SetPref(SettingsEvents.Key.PrevUsedIndex, -5, "Memory", "0");
        Assert.Equal([7, 8], [Next(0), Next(0)]);
        Assert.Same(events.GetLevelHolder(TEvent.Memory, 0), events.GetLevelHolder(TEvent.Memory, -1));
    }
}
