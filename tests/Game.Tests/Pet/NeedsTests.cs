/*
 * Checks how the pet's needs run down with real time, also while the game is closed. Clock.Jump
 * moves the clock, and NextScene reads the stored needs afresh, as a restart would. Set fixes both
 * the value and the time until it is used up, so the expected numbers can be worked out by hand.
 */
using KAVRO.Pet;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Pet;

public class NeedsTests : SceneTest
{
    const PlayerParameterType Sleep = PlayerParameterType.Sleep;
    const PlayerParameterType Feed = PlayerParameterType.Feed;
    const PlayerParameterType Sentiment = PlayerParameterType.Sentiment;

    /// <summary>
    /// Belongs to the first scene. After a jump most tests ask a new scene's settings instead.
    /// </summary>
    readonly SettingsPlayerParameters needs;

    public NeedsTests() => needs = NextScene();

    SettingsPlayerParameters NextScene() => OpenScene().GetSelector().GetSettings<SettingsPlayerParameters>();

    /// <summary>A value that runs down in so many minutes.</summary>
    void Set(PlayerParameterType need, float value, float minutes)
    {
        needs.SetValue(need, value);
        // Written after the value, so that this time holds whatever SetValue may have stored. The
        // speed follows from both: 0.5 in 30 minutes is as fast as 1 in 60.
        needs.SetPref(SettingsPlayerParameters.Key.ReduceToZeroInMinutes, minutes, need.ToString());
    }

    static void Minutes(double minutes) => Clock.Jump(TimeSpan.FromMinutes(minutes));

    [Fact]
    public void Needs_run_down_while_the_game_is_closed()
    {
        Set(Feed, 1, 40);
        Minutes(10);
        var next = NextScene();
        // Ten of forty minutes take a quarter, and the remaining thirty are 1800 seconds.
        Assert.Equal((0.75f, 1800f), (next.GetValue(Feed), next.GetTimeLeftInSeconds(Feed)));
        Minutes(3 * 24 * 60);
        next = NextScene();
        Assert.Equal((0f, 0f), (next.GetValue(Feed), next.GetTimeLeftInSeconds(Feed)));
        // Three days leave the need at zero, not below it, so the meal counts in full.
        next.AddValue(Feed, 0.1f);
        Assert.Equal(0.1f, next.GetValue(Feed));
    }

    [Fact]
    public void A_full_pet_is_hungry_within_the_hour_and_tired_in_the_afternoon()
    {
        // Asked many times, since the answer may differ from call to call.
        for (var i = 0; i < 300; i++)
        {
            Assert.InRange(needs.GetReduceToZeroInMinutes(Feed), 30, 59);
            Assert.InRange(needs.GetReduceToZeroInMinutes(Sleep), 90, 149);
        }
        needs.SetValue(Sleep, 1.7f);
        Assert.Equal(1, needs.GetValue(Sleep));
        needs.SetValue(Sleep, -0.2f);
        Assert.Equal((0f, 0f), (needs.GetValue(Sleep), needs.GetTimeLeftInSeconds(Sleep)));
    }

    [Fact]
    public void Every_hundredth_reads_as_it_was_stored_and_steps_add_up()
    {
        for (var i = 0; i <= 100; i++)
        {
            needs.SetValue(Sleep, i / 100f);
            // Compared without tolerance: storing and reading must give back the very same float.
            Assert.Equal(i / 100f, needs.GetValue(Sleep));
        }
        Set(Sleep, 0.4999f, 60);
        // Cut to hundredths, not rounded, which would give 0.5.
        Assert.Equal(0.49f, needs.GetValue(Sleep));
        needs.SetValue(Sleep, 0);
        for (var i = 0; i < 20; i++)
            needs.AddValue(Sleep, 0.05f);
        // 0.05 has no exact float, yet twenty steps must reach exactly 1.
        Assert.Equal(1, needs.GetValue(Sleep));
    }

    [Fact]
    public void What_was_never_written_stays_full()
    {
        Assert.Equal(1, needs.GetValue(Sentiment));
        Minutes(60);
        // After an hour the full 150 minutes are still left. Reading alone must not store the
        // need, or it would start to run down.
        Assert.Equal((1f, 9000f), (needs.GetValue(Sentiment), needs.GetTimeLeftInSeconds(Sentiment)));
        Assert.False(needs.IfHas(SettingsPlayerParameters.Key.PlayerParameterType, Sentiment.ToString()));
    }

    [Fact]
    public void Reading_while_the_clock_is_set_back_stores_nothing()
    {
        Set(Feed, 0.5f, 30);
        Minutes(-365 * 24 * 60);
        // With the clock a year back, the need reads as full. Nothing is written, so at the old
        // time the stored 0.5 is there again.
        Assert.Equal(1, needs.GetValue(Feed));
        Minutes(365 * 24 * 60);
        Assert.Equal(0.5f, NextScene().GetValue(Feed));
    }

    [Fact]
    public void A_need_that_was_stored_under_a_clock_far_ahead_runs_down_all_the_same()
    {
        const double Year = 365 * 24 * 60;
        Set(Feed, 0.5f, 30);
        Minutes(-Year);
        Assert.Equal(1, NextScene().GetValue(Feed));
        Minutes(45);
        var next = NextScene();
        // Counted from the full 1 seen by the scene before, at the stored speed of 1 in 60
        // minutes: 45 minutes leave a quarter, or 15 minutes.
        Assert.Equal((0.25f, 900f), (next.GetValue(Feed), next.GetTimeLeftInSeconds(Feed)));

        // it was the second clock that was wrong
        Minutes(Year - 45);
        // The jumps add up to zero, so this is the moment of storing again. The first record must
        // have survived the time under the other clock.
        Assert.Equal(0.5f, NextScene().GetValue(Feed));
    }
}
