/*
 * Opens the home with a given player level and a given last opened island, starts the island board
 * and compares its rows, written as one letter each, with the expected string. The helper hand
 * must sit inside the selected row.
 */
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Tests.Home;
using HomeEngine = KAVRO.Home.GameEngine;

namespace KAVRO.Tests.Journey;

public class JourneyBoardTests : HomeTest
{
    /// <param name="rows">Each is open (o), selected (s), locked (x), or locked by the player's level (l).</param>
    [Theory]
    [InlineData(1, 0, "sl")]
    [InlineData(20, 0, "sx")]
    [InlineData(6, 4, "oosl")]
    [InlineData(10, 3, "oosol")]
    [InlineData(20, 5, "oooos")]
    public void It_lists_islands_up_to_the_first_lock_and_picks_the_one_that_hides_most(int level, int opened, string rows)
    {
        // The opened index counts from 0, so 3 means four open islands, as in "oosol". It is
        // stored before the home opens.
        Open(level, before: stores => stores.GetSettings<SettingsJourney>().SetLastOpenedLevel(TJourney.Journey1, opened));
        Seconds(2);
        HomeEngine._JourneyManagerStart(TJourney.Journey1);
        Seconds(1);
        // The order of the checks matters: a row locked by level reads as l whatever its other
        // flags say.
        Assert.Equal(rows, string.Concat(World.All<ControllerInfoJourneyLevel>()
            .Select(row => row.IfLockedByLevel() ? 'l' : row.IfLocked() ? 'x' : row.IfSelected() ? 's' : 'o')));
        Assert.True(World.Find<PanelInfoJourney>()!.Object.GetBelow<ControllerHandHelperUi>()!
            .Object.GetAbove<ControllerInfoJourneyLevel>()!.IfSelected());
    }
}
