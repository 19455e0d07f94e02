/*
 * Follows the road of events from the stored progress to the level that starts. Tests open the
 * home, often with progress prepared in the before callback, and then either start a level
 * directly or open the event manager and let Pick tap a cell. Afterwards they compare the running
 * module with what Progress has recorded.
 */
using KAVRO.Cheats;
using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Progression;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Events;

public class EventRoadTests : HomeTest
{
    static SettingsEvents Progress => Selector.GetSettings<SettingsEvents>();

    /// <summary>Taps the farthest cell that is open.</summary>
    static void Pick(Func<ControllerInfoEventLevel, bool> isLiked)
    {
        // Tuples compare the row first, so isLiked decides only between cells of the same farthest
        // row. MaxBy gives null when no cell is open, which the next line reports.
        var cell = World.All<ControllerInfoEventLevel>().Where(one => !one.isLocked).MaxBy(one => (one.roadIndex, isLiked(one)));
        Assert.True(cell != null, $"No cell is open after {Progress.GetEventsRoadLastOpenedIndex()} levels");
        cell.Object.GetBelow<ButtonController>()!.OnPointerClick(new());
    }

    [Theory]
    [InlineData(1, 0, 1, 1)]
    [InlineData(2, 0, 0, 1)]
    [InlineData(2, 40, 2, 3)]
    public void A_level_ends_a_second_after_its_time_and_a_newcomer_never_fails(int playerLevel, int points, int stars, int delay)
    {
        Open(playerLevel);
        GameEngine._EventStart(TEvent.Balloons, 0);
        var module = GameEngine.GetModuleEvent()!;
        module.AddPoints(points, null, 0);
        // The end must fall between 60.9 and 61.1 seconds. Points added after it change neither
        // the score nor the stars.
        Seconds(60.9);
        Assert.False(module.IfGameFinished());
        Assert.False(Main.IfCanClickItem(KAVRO.Pet.ItemTypes.ItemType.EVENT_BOARD));
        Seconds(0.2);
        module.AddPoints(100, null, 0);
        Assert.Equal((points, stars), (module.GetPoints(), Progress.GetStarsOpenedCountForLevel(TEvent.Balloons, [0])));
        // The home comes back delay seconds after the end: with 3 it is still closed at 63.9
        // seconds and open at 64.1.
        Seconds(delay - 0.2);
        Assert.False(FreeRoam.IfActive());
        Seconds(0.2);
        Assert.True(FreeRoam.IfActive());
    }

    [Fact]
    public void An_event_without_a_level_left_plays_its_last_again()
    {
        var levels = KAVRO.Events.Hockey.Numbers.Event.levels.Length;
        // Last opened equal to the number of levels means that none is left; the tap must then
        // play index levels - 1 and record it in the row.
        Open(before: stores => stores.GetSettings<SettingsEvents>().SetLastOpenedLevel(TEvent.Hockey, levels));
        GameEngine._EventManagerStart();
        Pick(cell => cell.tEvent == TEvent.Hockey);
        Assert.Equal((levels - 1, levels - 1), (GameEngine.GetModuleEvent()!.GetLevel(), Progress.GetEventsRoadHolder(0)!.selectedLevel));
    }

    /// <summary>
    /// Each holder takes the place of row 0, and the number is stored as the count of rows passed.
    /// The text only names the case.
    /// </summary>
    public static TheoryData<string, SettingsEvents.EventsRoadHolder, int> Damages => new()
    {
        { "cells without a name", new(0, []), 0 },
        { "a choice beside the cells", new(0, [TEvent.Balloons]) { selectedRoadIndex = 7 }, 0 },
        { "a choice before the cells", new(0, [TEvent.Balloons]) { selectedRoadIndex = -7 }, 0 },
        { "a level that nobody reaches", new(int.MaxValue, [TEvent.Balloons]), 0 },
        { "more rows than there are", new(0, [TEvent.Balloons]), int.MaxValue },
        { "fewer rows than none", new(0, [TEvent.Balloons]), int.MinValue },
    };

    [Theory, MemberData(nameof(Damages))]
    public void A_damaged_row_does_not_end_the_road(string _, SettingsEvents.EventsRoadHolder row, int passed)
    {
        // The damage must be stored before the home opens, so that the road is built from it.
        Open(before: stores =>
        {
            stores.GetSettings<SettingsEvents>().UpdateEventsRoadHolder(row, 0);
            stores.GetSettings<SettingsEvents>().SetEventsRoadLastOpenedIndex(passed);
        });
        GameEngine._EventManagerStart();
        Pick(_ => true);
        Assert.NotNull(GameEngine.GetModuleEvent());
    }

    [Fact]
    public void A_played_event_says_that_it_can_be_played_again_when_nothing_new_is_open()
    {
        Open();
        // No cell shows the sign before anything was played; after one level exactly one does.
        foreach (var offers in (int[])[0, 1])
        {
            GameEngine._EventManagerStart();
            Seconds(1);
            Assert.Equal(offers, World.All<ControllerInfoEventLevel>().Count(cell => cell.Node.Find("again")!.Object.Active));
            Pick(_ => true);
            // The level has to end and free roam return before the manager is opened again.
            Until(() => FreeRoam.IfActive(), 100);
        }
    }

    [Fact]
    public void The_road_leads_through_exhausted_events_to_its_end()
    {
        Open(30, before: stores => stores.GetSettings<SettingsItems>().SetItem(TItem.StepsEventsAdditional, 200));
        Seconds(1);
        // With the cheats enabled the loop below goes on one frame after each tap, without playing
        // the level out.
        Selector.GetModule<ModuleCheats>().EnablePanelCheats();
        GameEngine._EventManagerStart();
        Seconds(1);
        var games = Progress.GetEventEntities();
        var rows = 0;
        // the event that has come farthest is the first to run out
        for (; Progress.GetEventsRoadHolder(rows) is { } row; rows++)
        {
            // Opened minus available is zero or less: 8 of 10 gives -2 and beats 3 of 10 with -7.
            // An exhausted event gives 0 and is taken whenever it stands in the row.
            var liked = row.events.MaxBy(one => Progress.GetLastOpenedLevel(one) - Progress.GetLevelHolderList(one).Length);
            Pick(cell => cell.tEvent == liked);
            Assert.Equal(Array.IndexOf(row.events, liked), Progress.GetEventsRoadHolder(rows)!.selectedRoadIndex);
            Frames(1);
        }
        Assert.All(games, one => Assert.Equal(one.levels.Length, Progress.GetLastOpenedLevel(one.tEvent)));
        // A row passes one level at most, so 40 levels need 40 rows, and 42 would show that two
        // rows went to exhausted events.
        Assert.True(rows >= games.Sum(one => one.levels.Length) + 2, $"Only {rows} rows: no event was played twice over");
    }
}
