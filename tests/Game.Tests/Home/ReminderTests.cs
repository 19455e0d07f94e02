/*
 * Checks when reminders are planned, when they ring and when they are dropped. The plan is tested
 * alone with a held clock, then through pausing and resuming the app while the clock jumps. The
 * last test covers how the home reports that it is open, which changes when another scene replaces
 * it.
 */
using KAVRO.Framework;
using KAVRO.Home;

namespace KAVRO.Tests.Home;

public class ReminderTests : WorldTest
{
    [Theory]
    [InlineData(12, 0, 9000, "2:30 3:00 3:30 4:00 6:30 31:00")]
    [InlineData(12, 0, 0, "0:30 0:60 1:30 2:00 4:00 28:30")] // an hour is said in minutes
    [InlineData(21, 0, 5400, "10:00 10:30 11:00 11:30 12:00 36:30")]
    [InlineData(23, 10, 14400, "7:50 8:20 8:50 9:20 9:50 34:20")]
    public void They_come_as_needs_run_out_but_not_at_night(int hour, int minute, int secondsLeft, string delays)
    {
        // At 21:00 with 5400 seconds left the needs run out at 22:30, in the night, so the first
        // reminder moves to 7:00, ten hours away. The next ones follow every half hour until 9:00,
        // and the last comes at 9:30 a day later.
        Clock.Hold(new DateTime(2026, 5, 1, hour, minute, 0, DateTimeKind.Local));
        Assert.Equal(delays, string.Join(' ', LocalNotificationLibrary.Plan(_ => secondsLeft).Select(reminder => $"{reminder.hours}:{reminder.minutes:00}")));
    }

    [Fact]
    public void Without_a_home_nothing_is_planned()
    {
        Scenes.Open("Home");
        Frames(1);
        var driver = World.Find<GameFramework>()!;
        driver.GetGameEngineBase().Destroy(driver.GetGameEngineToken());
        // Cleared after the home is destroyed, so only warnings from the planning itself count.
        Warnings.Clear();
        new LocalNotificationLibrary().CreateNitifications();
        Assert.Empty(Warnings);
    }

    [Fact]
    public void They_last_only_while_the_player_is_away()
    {
        HomeTest.Open();
        List<Alarm?> calls = [];
        Alarms.Call = calls.Add;
        App.SetPaused(true);
        Clock.Jump(TimeSpan.FromMinutes(29));
        Alarms.Ring();
        Assert.Empty(calls);
        Clock.Jump(TimeSpan.FromDays(3));
        Alarms.Ring();
        // The second ring must add nothing; the six ids below would otherwise appear twice.
        Alarms.Ring();
        Assert.Equal([0, 1, 2, 3, 4, 8], calls.Select(call => call!.Id).Order());
        Assert.Equal("", calls[^1]!.Tag);
        Assert.Equal("Feed", calls.Find(call => call!.Id == (int)PlayerParameterType.Feed)!.Tag);

        // back after the first call: the others don't come any more
        App.SetPaused(false);
        App.SetPaused(true);
        App.SetPaused(false);
        calls.Clear();
        Clock.Jump(TimeSpan.FromDays(3));
        Alarms.Ring();
        Assert.Empty(calls);
        // The callback is shared, so it is taken away again before other tests run.
        Alarms.Call = null;
    }

    [Fact]
    public void A_home_that_was_ended_without_the_loader_is_no_longer_open()
    {
        HomeTest.Open();
        Assert.True(GameEngine.IfOpen());
        Scenes.Open("Trial");
        Assert.False(GameEngine.IfOpen());
    }
}
