/*
 * Tests how a race ends and what can end it early: places, times, coins and stars, rivals who
 * leave, and pauses that break the race off. Most tests start a race, disturb it by moving a
 * runner, jumping the clock or making a rival leave, and then wait for the result. Rewards and
 * stars are read from the saved settings, the places and numbers from the texts on the screen.
 * Saved coins carry over from race to race, so they are compared with their count before it.
 */
using KAVRO.Progression;
using KAVRO.Race;
using KAVRO.Race.Running;
using KAVRO.Services;

namespace KAVRO.Tests.Race;

public class ResultTests : RaceTest
{
    static bool IsDisconnected => World.Find<PanelDisconected>() != null;
    static int Coins => Saved<SettingsItems>().GetItem(TItem.Coins);
    static int Stars => Saved<SettingsOnline>().GetStarsOpenedCountForOnline([TOnline.Run1]);

    /// <summary>
    /// Run1 ends between 125 and 144, so 70 is about half of the track. The runner still has to run
    /// the rest and cross the line by itself.
    /// </summary>
    static void SendAhead(string name) => Runner(name).Node.LocalPosition += new Vector3(0, 0, 70);

    static void Minimise(double seconds)
    {
        // The clock jumps while the app is paused, so the gap falls between two frames. The three
        // frames afterwards give the race time to notice it.
        App.SetPaused(true);
        Clock.Jump(TimeSpan.FromSeconds(seconds));
        App.SetPaused(false);
        Frames(3);
    }

    [Fact]
    public void Each_win_pays_three_draws_and_one_more_star()
    {
        for (var wins = 1; wins <= 2; wins++)
        {
            var before = Coins;
            Start(seed: wins);
            SendAhead("playerGamer");
            Until(Race.IfOver);
            // The bounds are three times 7 to 11 coins. Second place gets two draws and so 14 to
            // 22.
            Assert.InRange(Coins - before, 21, 33);
            Assert.Equal(wins, Stars);
            Assert.Equal(1, Saved<SettingsOnline>().GetLastOpenedLevel(TOnline.Run1));
        }
        Assert.Equal(1, Saved<SettingsItems>().GetItem(TItem.StepsOnlineBase));
        // A kind that is listed twice counts twice: 2 stars for Run1, none for Run2 and 2 for Run1
        // again make 4.
        Assert.Equal(4, Saved<SettingsOnline>().GetStarsOpenedCountForOnline([TOnline.Run1, TOnline.Run2, TOnline.Run1]));
        Seconds(2);
        Assert.Equal(180, Gamer.Node.Find("Dog")!.LocalEuler.Y, 0.1f);
    }

    [Fact]
    public void The_number_never_contradicts_the_place_and_the_end_shows_the_times()
    {
        string[] names = ["playerGamer", "playerBot1", "playerBot2"];
        double NumberOf(string name) => double.Parse(TextOf($"{name}PlayersInfoLeaders", "points"));
        string PlaceOf(string name) => TextOf($"{name}PlayersInfoLeaders", "place");
        Start();
        for (var second = 0; second < 15; second++)
        {
            Seconds(1);
            Assert.All(names, name => Assert.NotEqual(0, NumberOf(name)));
            // Numbers are compared and not names, so runners with equal numbers may stand in
            // either order.
            Assert.Equal(names.OrderByDescending(NumberOf).Select(NumberOf), names.OrderBy(PlaceOf).Select(NumberOf));
        }
        Until(Race.IfOver);
        // The number has become the race time, so now the smallest comes first, where during the
        // race it was the largest.
        Assert.Equal(["1", "2", "3"], names.OrderBy(NumberOf).Select(PlaceOf));
        Assert.All(names, name => Assert.Equal(Runner(name).GetRaseTime(), NumberOf(name), 0.01));
    }

    [Fact]
    public void However_quickly_the_race_has_loaded_the_rivals_are_soon_there()
    {
        const int races = 8;
        var waited = 0;
        Open();
        for (var race = 1; race <= races; race++)
        {
            // Kept so that the wait below can tell the new race from the one that is still there.
            var last = Race;
            last.GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadOnline(TOnline.Run1, 0);
            Chance.Seed(race);
            Until(() => World.Find<SocCommon>() is { } scene && scene.Race != last, 20);
            for (; !World.All<ControllerCompetitionRunnerPlayersInfo>().TrueForAll(info => info.IfReadyForGame()); waited++)
                Frames(1);
        }
        // The frames of all eight races are added up. At 60 frames a second the limit is 5 seconds
        // a race on average, 2400 frames in all.
        Assert.InRange(waited / 60f / races, 0, 5);
    }

    [Fact]
    public void No_two_runners_have_the_same_flag_or_coat()
    {
        var flags = Saved<SettingsFlag>();
        flags.SetSelectedFlagCode("us");
        for (var seed = 1; seed <= 15; seed++)
        {
            Open(seed: seed);
            var online = Saved<SettingsOnline>();
            Assert.Equal(3, new[] { "us", online.GetBot1Info().flagCode, online.GetBot2Info().flagCode }.Distinct().Count());
            Assert.Equal(3, World.All<ControllerCompetitionRunnerPlayer>().DistinctBy(runner => runner.Coat).Count());
        }
    }

    [Fact]
    public void A_rival_who_has_left_is_last_however_early_it_arrives()
    {
        Start();
        var before = Coins;
        // Both rivals would beat the player, but playerBot1 leaves after a second. It gets the
        // third place and a dash instead of a time, and the player moves up to second, which pays
        // two draws and no star.
        SendAhead("playerBot1");
        SendAhead("playerBot2");
        Runner("playerBot1").SetDisconectDelay(1);
        Until(Race.IfOver);
        Assert.Equal("3", TextOf("playerBot1PlayersInfoLeaders", "place"));
        Assert.Equal("-", TextOf("playerBot1PlayersInfoLeaders", "points"));
        Assert.Equal("2", TextOf("playerGamerPlayersInfoLeaders", "place"));
        Assert.Equal(2, World.All<ControllerRewards>().Count);
        Assert.InRange(Coins - before, 14, 22);
        Assert.Equal(0, Stars);
    }

    [Fact]
    public void A_rival_who_leaves_during_the_countdown_starts_it_again()
    {
        Open();
        Until(() => World.Find<PanelStartGameTimer>() != null);
        // The rival goes after 2 seconds and the race starts between 4.8 and 5.2, about 3 seconds
        // after that, so the countdown does not simply run on.
        Runner("playerBot2").SetDisconectDelay(2);
        Seconds(4.8);
        Assert.False(Race.IfRunning());
        Seconds(0.4);
        Assert.True(Race.IfRunning());
    }

    /// <summary>
    /// One pause of 4 seconds is enough, two of 3.5 are not, and the third breaks the race off even
    /// if it lasts only 0.1 seconds.
    /// </summary>
    [Theory]
    [InlineData(2, 3.5, false)]
    [InlineData(3, 0.1, true)]
    [InlineData(1, 4, true)]
    public void A_long_pause_or_the_third_breaks_the_race_off(int pauses, double seconds, bool isBrokenOff)
    {
        Start();
        for (var i = 0; i < pauses; i++)
            Minimise(seconds);
        Assert.Equal(isBrokenOff, IsDisconnected);
        Assert.Equal(isBrokenOff, Gamer.Speed == 0);
    }

    [Fact]
    public void Dragging_the_window_is_no_stall()
    {
        Start();
        Clock.Jump(TimeSpan.FromSeconds(9));
        // The held seconds grow by as much as the clock has jumped. That cancels the gap, which at
        // 9 seconds would otherwise be long enough to break the race off.
        App.SecondsHeld += 9;
        Frames(3);
        Assert.False(IsDisconnected);
    }

    [Fact]
    public void After_a_stall_the_close_button_pulses_at_its_own_pace()
    {
        Start();
        Minimise(5);
        var close = World.All<KAVRO.Framework.ButtonController>().Single(button => button.Object.Name == "buttonClose");
        // The 5 seconds have broken the race off. The button must swell within a second and later
        // be back at exactly its normal size, so the stall must not have upset its timing.
        Until(() => close.Node.LocalScale.X > 1.2f, 1);
        Seconds(1.2);
        Assert.Equal(1, close.Node.LocalScale.X);
    }

    [Fact]
    public void After_the_results_nothing_disconnects()
    {
        Start();
        Until(Race.IfOver);
        // With the service off, three pauses of 5 seconds would each be reason enough to
        // disconnect during a race.
        OwnService.IsOff = true;
        for (var i = 0; i < 3; i++)
            Minimise(5);
        Seconds(6);
        Assert.False(IsDisconnected);
    }

    public override void Dispose()
    {
        // Dispose runs after each test, even a failed one, so the service is on again for the
        // next.
        OwnService.IsOff = false;
        base.Dispose();
    }
}
