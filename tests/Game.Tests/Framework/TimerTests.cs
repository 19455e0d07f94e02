/*
 * Checks the timer against two clocks: Seconds moves game time and real time together, while
 * Clock.Jump moves only the real one. The calls that change a timer return it, so the tests chain
 * them.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class TimerTests : WorldTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Runs_rests_and_goes_on_with_what_was_left(bool real)
    {
        var timer = new KAVRO_Timer(real);
        Assert.True(timer.IfReady());
        // One of five seconds is a share of 0.2. Four are left and stay left during the pause, and
        // a second Pause or Resume changes nothing: 3.9 is too early, 4.1 is past the end.
        timer.Wait(5, real);
        Seconds(1);
        Assert.Equal(0.2, timer.GetPassedTimeInPercent(), 0.001);
        timer.Pause();
        Seconds(10);
        Assert.Equal(4, timer.Pause().GetLeftTime(), 0.001);
        Assert.False(timer.IfReady());
        timer.Resume();
        Seconds(3.9);
        Assert.False(timer.Resume().IfReady());
        Seconds(0.2);
        Assert.True(timer.IfReady());
        Assert.True(timer.GetLeftTime() < 0 && timer.GetPassedTimeInPercent() > 1);
    }

    [Fact]
    public void Only_the_real_clock_goes_on_while_the_game_is_away()
    {
        KAVRO_Timer game = new KAVRO_Timer().Wait(60), real = new KAVRO_Timer().Wait(60, true);
        Clock.Jump(TimeSpan.FromMinutes(1));
        Assert.False(game.IfReady());
        Assert.True(real.IfReady());
    }

    [Fact]
    public void A_paused_timer_takes_new_times_and_stays_paused()
    {
        // Wait replaces 9 by 3, five more make 8, and a quarter less leaves 6. Taking 10 away then
        // gives -4, which is not cut to zero.
        var timer = new KAVRO_Timer().Wait(9).Pause().Wait(3).IncreaseWait(5).ReduceWaitInPercentDouble(0.25);
        Seconds(20);
        Assert.Equal(6, timer.GetLeftTime(), 0.001);
        timer.Resume().IncreaseWait(-10);
        Assert.Equal(-4, timer.GetLeftTimeInSeconds());
        Assert.True(timer.Complete().IfReady());
        // Complete puts the share at exactly 1, while a timer that ran out by itself goes beyond.
        Assert.Equal(1, timer.GetPassedTimeInPercent());
    }

    /// <summary>
    /// Minutes run on past 59 when no hours are shown, fractions of a second are cut off, and a
    /// negative rest is shown as zero.
    /// </summary>
    [Theory]
    [InlineData(3725, "62:05", "01:02:05")]
    [InlineData(90061, "1501:01", "25:01:01")]
    [InlineData(7.9, "00:07", "00:00:07")]
    [InlineData(0.9, "00:00", "00:00:00")]
    [InlineData(-70, "00:00", "00:00:00")]
    public void Says_what_is_left(double left, string minutes, string hours)
    {
        var timer = new KAVRO_Timer().Wait(left);
        Assert.Equal(minutes, timer.GetLeftTimeInStringFormat("{0}:{1}", 2, 2));
        Assert.Equal(hours, timer.GetLeftTimeInStringFormatWithHours("{0}:{1}:{2}", 2, 2, 2));
        // With a width of 0 a part that is zero disappears, leaving only the colon.
        Assert.Equal(":", timer.Wait(0.9).GetLeftTimeInStringFormat("{0}:{1}", 0, 0));
        Assert.Equal("2:05", timer.GetLeftTimeInStringFormatWithHours(125, "{1}:{2}", 0, 1, 2));
    }
}
