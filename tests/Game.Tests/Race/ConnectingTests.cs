/*
 * Checks the panel that gathers rivals for an online race, from the first connection to the launch
 * or the closing. Begin opens a home and starts connecting, and Connect also waits until that
 * state is over. The panel then waits for players, counts down once they are there and reports
 * through the module's events, which the tests collect in order in one list. Rivals are generated
 * with delays and chances, so their times are checked as limits and their levels as shares of many
 * draws.
 */
using KAVRO.Framework;
using KAVRO.Play;
using KAVRO.Race;
using KAVRO.Tests.Home;
using static KAVRO.Race.PanelOnlineConnecting;

namespace KAVRO.Tests.Race;

public class ConnectingTests : HomeTest
{
    /// <summary>
    /// Launches and closings go into one list, so comparing it whole also shows that nothing was
    /// reported twice.
    /// </summary>
    readonly List<string> told = [];
    SettingsOnline store = null!;
    ModuleCompetitionsOnlineList module = null!;

    static PanelOnlineConnecting Panel => World.Find<PanelOnlineConnecting>()!;
    static UiText Timer => Panel.Node.Find("textTimer")!.Object.Get<UiText>()!;

    void Connect(bool isFirst)
    {
        Begin(isFirst);
        Until(() => Panel.GetState() != State.Connecting);
    }

    void Begin(bool isFirst)
    {
        Open(level: 9, before: stores =>
        {
            store = stores.GetSettings<SettingsOnline>();
            // The store holds whether a first game has been played, the opposite of isFirst. It
            // has to be set before the scene opens.
            store.SetFirstGamePlayed(!isFirst);
            stores.GetSettings<SettingsFlag>().SetSelectedFlagCode("US");
        });
        module = Selector.GetModule<ModuleCompetitionsOnlineList>();
        // Both events are subscribed to before connecting starts, so no report can be missed.
        module.OnActionReadyToLaunch += kind => told.Add($"launch {kind}");
        module.OnActionClose += () => told.Add("close");
        module.ConnectingStart(TOnline.Run2);
    }

    [Fact]
    public void In_the_first_race_they_come_one_by_one_and_are_written_down()
    {
        Connect(isFirst: true);
        var runners = Panel.GetParticipants();
        Assert.Equal([true, false, false], runners.Select(one => one.isConnected));
        // The first rival comes within 5.1 seconds. The second stays away for at least 1.9 more,
        // and the countdown starts once it has come too.
        Until(() => runners[1].isConnected, 5.1);
        Seconds(1.9);
        Assert.False(runners[2].isConnected);
        Until(() => Panel.GetState() == State.Launching, 3.3);
        // The countdown takes four seconds: at 3.9 the timer shows 1 and nothing is launched, and
        // at 4.1 the launch has been reported.
        Seconds(3.9);
        Assert.Empty(told);
        Assert.Equal("1", Timer.Text);
        Seconds(0.2);

        Assert.Equal(["launch Run2"], told);
        Assert.Equal(new(null, 0, 0), store.GetPlayerInfo());
        Assert.Equal(new(runners[1].flagCode, runners[1].level, 1), store.GetBot1Info());
        Assert.Equal(new(runners[2].flagCode, runners[2].level, 2), store.GetBot2Info());
    }

    [Fact]
    public void One_who_leaves_stops_the_countdown_until_another_has_come()
    {
        Connect(isFirst: true);
        Until(() => Panel.GetState() == State.Launching, 11);
        // Makes the first rival leave two seconds on, halfway through the countdown. The panel
        // must go back to waiting and hide the timer.
        Panel.GetParticipants()[1].disconectSecconds = 2;
        Seconds(2.2);
        Assert.Equal(State.WaitingForPlayers, Panel.GetState());
        Assert.False(Timer.Object.Active);

        Until(() => Panel.GetState() == State.Launching, 6.2);
        // The countdown begins again from 4 and doesn't carry on from where it stopped, so the
        // launch needs the full four seconds once more.
        Assert.Equal("4", Timer.Text);
        Seconds(4.1);
        Assert.Equal(["launch Run2"], told);
    }

    [Fact]
    public void Later_rivals_have_places_and_flags_of_their_own_and_are_mostly_near_the_players_level()
    {
        Connect(isFirst: false);
        List<PlayerInfoParameters> rivals = [];
        for (var i = 0; i < 300; i++)
        {
            Panel.ActivateState(State.WaitingForPlayers, new(false, TOnline.Run2, LaunchGameType.WithConnection));
            var runners = Panel.GetParticipants();
            Assert.Equal([0, 1, 2], runners.Select(one => one.place).Order());
            Assert.Equal(3, runners.DistinctBy(one => one.flagCode.ToLower()).Count());
            // Places follow the order of arrival: a player who isn't first must find at least one
            // rival already connected, which makes two with the player.
            Assert.True(runners[0].place == 0 || runners.Count(one => one.isConnected) >= 2);
            rivals.AddRange(runners.Skip(1));
        }
        Assert.All(rivals, rival => Assert.InRange(rival.level, 8, 49));
        // 300 rounds with two rivals give 600 draws. Of these 420 to 498 must be below level 17,
        // the player's 9 and 8 more, and 144 to 216 must be due to leave. The margins allow for
        // chance.
        Assert.InRange(rivals.Count(rival => rival.level < 9 + 8) / 600f, 0.7f, 0.83f);
        Assert.InRange(rivals.Count(rival => rival.disconectSecconds > 0) / 600f, 0.24f, 0.36f);
    }

    [Theory]
    [InlineData(State.Launching, false, "close")]
    [InlineData(State.Launching, true, "launch Run2")]
    [InlineData(State.Ready, false, "launch Run2")]
    public void A_stall_closes_it_unless_the_window_is_dragged_or_the_race_is_loading(State state, bool isDragged, string expected)
    {
        Connect(isFirst: true);
        Until(() => Panel.GetState() == state, 15);
        Assert.False(Camera.Main!.Seeing);
        // Four seconds pass without a frame, as in a stall. SecondsHeld says how much of that was
        // due to the dragged window, and time so explained must not close the panel. In the Ready
        // state the race launches even when it isn't.
        Clock.Jump(TimeSpan.FromSeconds(4));
        App.SecondsHeld += isDragged ? 4 : 0;
        Seconds(5);
        Assert.Equal([expected], told);
        // The main camera is off while the panel is up. Closing turns it on again, but a launch
        // leaves it off for the race.
        Assert.Equal(expected == "close", Camera.Main.Seeing);
    }

    [Fact]
    public void Links_that_refuse_at_once_are_asked_again_after_a_pause()
    {
        using var service = new LocalServer((_, to) => LocalServer.Say(to, "", "503 Away"));
        SettingsGameEngineBase.Service = service.Address;
        Begin(isFirst: true);
        SettingsGameEngineBase.Service = "";
        // One round is three pings. All are refused at once, so without a pause the next round
        // would show within the 2.5 seconds below.
        PlayUntil(() => Pings() == 3);
        var end = Clock.Now + 2.5;
        PlayUntil(() => Clock.Now > end);
        Assert.Equal(3, Pings());
        PlayUntil(() => Pings() == 6);
        Assert.Equal(State.Connecting, Panel.GetState());

        int Pings() => service.Asked.Count(asked => asked.Line.Contains("ping"));

        // its answers come in real time
        static void PlayUntil(Func<bool> isDone)
        {
            for (var tries = 0; !isDone(); tries++)
            {
                Assert.True(tries < 5000);
                Frames(1);
                // Gives the server's threads real time to answer, which the scene clock can't do.
                // The limit of 5000 tries ends a wait that would otherwise hang.
                Thread.Sleep(2);
            }
        }
    }
}
