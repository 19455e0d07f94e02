/*
 * Sends the game's requests over real connections to a small server in the test process, and
 * checks what comes back, what is remembered and what is tried again. The constructor gives the
 * server one behaviour per path, Get collects answers in a list, and Until plays frames while the
 * network works. Later tests bring a server or a pretended analytics SDK of their own for
 * parameters and reports. Several switches, such as the service address, are static and outlive a
 * test, so whoever sets one has to put it back.
 */
using KAVRO.Framework;
using KAVRO.Play;
using KAVRO.Services;
using KAVRO.Tests.Framework;
using static KAVRO.Services.ControllerHttp;

namespace KAVRO.Tests.Services;

public class HttpTests : SceneTest
{
    readonly LocalServer server;
    readonly List<UrlRequestResult> answers = [];
    /// <summary>
    /// Counts requests on the server's side. In the constructor's server the first caller gets 1,
    /// while handlers using turn++ see 0 first.
    /// </summary>
    int turn;
    bool hungUp;

    public HttpTests()
    {
        OpenScene();
        server = new(async (path, to) =>
        {
            switch (path)
            {
                case "/never":
                    // A read gives 0 bytes only when the other side has closed, so this line both
                    // withholds an answer and notices the client leaving.
                    hungUp = await to.ReadAsync(new byte[1]) == 0;
                    break;
                case "/broken":
                    // The header promises 100 bytes but the body has four, so the answer ends
                    // before it is complete.
                    await LocalServer.Say(to, "half", length: 100);
                    break;
                case "/nonsense":
                    // There is no HTTP status line, so the client can't parse it as an answer.
                    await to.WriteAsync("Good morning!\r\n\r\n"u8.ToArray());
                    break;
                case "/large":
                    // 5 << 20 is 5,242,880 characters, and a body of that size is expected to be
                    // refused.
                    await LocalServer.Say(to, new('x', 5 << 20));
                    break;
                case "/failing":
                    await LocalServer.Say(to, "sorry", "500 Broken");
                    break;
                case "/turns":
                    // the first is answered last
                    var mine = Interlocked.Increment(ref turn);
                    await Task.Delay(mine == 1 ? 300 : 0);
                    await LocalServer.Say(to, $"{mine}");
                    break;
                default:
                    // The letters are outside ASCII, so a body decoded wrongly would show in the
                    // comparison.
                    await LocalServer.Say(to, "Привет");
                    break;
            }
        });
    }

    public override void Dispose()
    {
        server.Dispose();
        // The address is static. Left as it is, it would send the next test's requests to a server
        // that is gone.
        SettingsGameEngineBase.Service = "";
        base.Dispose();
    }

    static ManagerHttp Http => GameEngineBase.ManagerGlobal<ManagerHttp>();

    /// <summary>
    /// Answers are listed in the order they arrive, which need not be the order of asking.
    /// </summary>
    void Get(string path, float timeOut = -1, bool useHash = false, float delay = 0) => Http.GET(server.Address + path, answers.Add, useHash, timeOut, delay);

    /// <summary>Plays on while the network does its work.</summary>
    static void Until(Func<bool> done)
    {
        // The limit is ten seconds of real time, since the network doesn't follow the game's
        // clock. Each round still moves the game on by a sixtieth of a second, so game time may
        // run faster than real time here.
        for (var end = DateTime.UtcNow.AddSeconds(10); !done() && DateTime.UtcNow < end; Thread.Sleep(2))
            Frames(1);
        Assert.True(done());
    }

    [Theory]
    [InlineData("/broken")]
    [InlineData("/nonsense")]
    [InlineData("/large")]
    [InlineData("/failing")]
    public void What_goes_wrong_is_told_and_never_kept(string path)
    {
        Get(path);
        Until(() => answers.Count == 1);
        // The result is null even for /failing, whose body is "sorry": the text of a failed answer
        // isn't handed on.
        Assert.Equal((false, false, (string?)null), (answers[0].IfSuccess(), answers[0].IfTimeout(), answers[0].result));
        Get(path, useHash: true);
        Until(() => answers.Count == 2);
        // Had the first failure been remembered, the second call would be answered from memory and
        // the server would have been asked only once.
        Assert.Equal(2, server.Asked.Count);
    }

    [Fact]
    public void A_server_that_never_answers_is_left_when_the_time_is_out()
    {
        Get("/never", timeOut: 8);
        Get("/good");
        // The good answer arrives while the other request still hangs, so one doesn't block the
        // other. It is answers[0] though it was asked for second.
        Until(() => answers.Count == 1 && server.Asked.Count == 2);
        Assert.Equal("Привет", answers[0].result);
        // The time-out runs on game time, so these 480 frames use it up without eight real seconds
        // passing.
        Seconds(8);
        Assert.True(answers[1].IfTimeout());
        // Reporting the time-out isn't enough: the connection must be closed as well, and doing so
        // must not bring a further answer.
        Until(() => hungUp);
        Assert.Equal(2, answers.Count);
    }

    [Fact]
    public void Each_request_gets_its_own_answer_even_when_a_listener_fails()
    {
        Http.GET(server.Address + "/turns", _ => throw new InvalidOperationException("a clumsy listener"), false, -1, 0);
        // Waiting until the server has this request gives it turn 1, the slow one, before the
        // other two set out.
        Until(() => server.Asked.Count == 1);
        Get("/turns");
        Get("/turns");
        Until(() => answers.Count == 2 && Errors.Count > 0);
        // Requests 2 and 3 run side by side and may finish in either order, so the results are
        // sorted before comparing.
        Assert.Equal(["2", "3"], answers.Select(answer => answer.result).Order());
        Assert.Contains("a clumsy listener", Assert.Single(Errors));
        // Errors left in the list would fail the test when it is disposed of. Other tests that
        // provoke an error clear it likewise.
        Errors.Clear();
    }

    [Fact]
    public void A_good_answer_serves_again_but_nothing_that_is_sent_is_taken_for_sent()
    {
        Get("/good", useHash: true);
        Until(() => answers.Count == 1);
        Get("/good", useHash: true);
        // Two frames without any real waiting are enough, as a remembered answer needs no network.
        Frames(2);
        Assert.Equal((2, 1), (answers.Count, server.Asked.Count));
        // The address has a remembered answer and useHash is true, yet POST and PUT must both
        // reach the server.
        Http.POST(server.Address + "/good", new() { ["name"] = "A & B", ["age"] = "3" }, answers.Add, useHash: true, -1, 0);
        Http.PUT(server.Address + "/good", new() { ["a"] = "1", ["b"] = "2" }, answers.Add, useHash: true, -1, 0);
        Until(() => answers.Count == 4);
        // The first request is the GET, hence Skip(1). POST sends a form, with a space as + and &
        // as %26. PUT writes one JSON object per pair, one behind the other.
        Assert.Equal(["name=A+%26+B&age=3", "{\"a\":\"1\"}{\"b\":\"2\"}"], server.Asked.Skip(1).Select(asked => asked.Body).Order());
    }

    [Fact]
    public void What_waits_is_sent_in_the_next_scene()
    {
        Get("/good", delay: 5);
        // The delay of 5 s has 0.1 s left when the scene changes, so the request has to outlive
        // the scene to be sent at all.
        Seconds(4.9);
        OpenScene();
        Assert.Empty(server.Asked);
        Until(() => answers.Count == 1);
        // Carrying the request over must not leave a second controller beside the new scene's.
        Assert.Single(World.All<ControllerHttp>());
    }

    [Fact]
    public void The_game_answers_its_own_addresses_unless_the_network_is_off()
    {
        var system = App.Region;
        App.Region = "ru-RU";
        // The country is taken from the region, so ru-RU gives RU. No server is involved, and two
        // frames suffice.
        Http.GET(OwnService.Country, answers.Add, false, 8, 0);
        Frames(2);
        OwnService.IsOff = true;
        Http.GET(OwnService.Ping, answers.Add, false, 8, 0);
        Frames(2);
        OwnService.IsOff = false;
        // Both switches are back before the assertion, so a failure here doesn't spill into later
        // tests.
        App.Region = system;
        Assert.Equal(["{\"country_code\":\"RU\"}", null], answers.Select(answer => answer.result));
    }

    // --- the maker's service

    [Fact]
    public void Parameters_are_asked_for_until_they_make_sense()
    {
        string[] documents = ["{\"Version\":", "{\"Version\":\"12\",\"Quests\":[]}"];
        // The first request gets JSON that breaks off, and the Math.Min gives the second and later
        // ones the whole document.
        using var service = new LocalServer((_, to) => LocalServer.Say(to, documents[Math.Min(turn++, 1)]));
        SettingsGameEngineBase.Service = service.Address;
        OpenScene();
        var loader = GameEngineBase.ManagerGlobal<ManagerHttpParametersLoader>();
        Until(() => turn == 1);
        // The next try comes more than 6.5 s after the bad answer, so nothing can be loaded yet.
        Seconds(6.5);
        Assert.False(loader.IfParametersLoaded());
        Until(loader.IfParametersLoaded);
        Assert.Single(Warnings);
        Assert.Equal("12", loader.GetParameters(ManagerHttpParametersLoader.ParameterType.Version)!.Text);
        Assert.False(loader.IfHasParameters(ManagerHttpParametersLoader.ParameterType.AdParameters));
        Assert.StartsWith("GET /scripts/barkwelltales/parameters_request.php?version=", service.Asked.First().Line);
        // later scenes need no answer of their own
        OpenScene();
        Assert.True(GameEngineBase.ManagerGlobal<ManagerHttpParametersLoader>().IfParametersLoaded());
        Seconds(1);
        // Still two requests: the new scene took the parameters that were already loaded.
        Assert.Equal(2, turn);
    }

    [Fact]
    public void Reports_go_out_in_batches_and_again_when_they_were_lost()
    {
        // Only calls to save_data.php count as turns. The first of them is refused with 503 and
        // later ones hand out the number 532. Other paths, such as that for parameters, get an
        // empty object.
        using var service = new LocalServer((path, to) => !path.EndsWith("save_data.php") ? LocalServer.Say(to, "{}")
            : turn++ == 0 ? LocalServer.Say(to, "", "503 Away") : LocalServer.Say(to, "{\"userSid\":532,\"userId\":\"\"}"));
        // A plus sign must become a space before unescaping. The other way round, a real plus sent
        // as %2B would turn into a space too.
        string[] Sent() => [.. service.Asked.Where(asked => asked.Line.StartsWith("POST")).Select(asked => Uri.UnescapeDataString(asked.Body.Replace('+', ' ')))];
        SettingsGameEngineBase.Service = service.Address;
        var settings = OpenScene().GetSelector().GetSettings<SettingsGameEngineBase>();
        var analytic = GameEngineBase.ManagerGlobal<ManagerAnalytic>();
        analytic.SendEvent(TAnalytics.level_up, ("Level", 7), ("Place", "A"), ("Place", "B"), ("Size", 1.5));
        // With level_up this makes 101 events, one more than a batch holds.
        for (var i = 0; i < 100; i++)
            analytic.SendEvent(TAnalytics.gift);
        Seconds(9.9);
        Assert.Empty(Sent());
        Until(() => turn == 1);
        Seconds(5);
        Until(() => settings.GetUserSid() == 532);
        var sent = Sent();
        // The lost batch is sent again unchanged, still with userSid=-1, as the number wasn't
        // known when it was put together.
        Assert.Equal(sent[0], sent[1]);
        Assert.StartsWith("gameId=barkwell&userSid=-1&osType=Android&version=", sent[0]);
        // Of the two values for Place the first is kept, a fraction gets eight decimals, and Level
        // is reported as 1 rather than the 7 that was passed.
        Assert.Contains("[{\"category\":\"App\",\"action\":\"Default\",\"value\":{\"Place\":\"A\",\"Size\":1.50000000,\"ParametersVersion\":\"\",\"Level\":1,", sent[0]);
        // Split gives one piece more than there are matches. 99 gifts and one level_up fill the
        // batch of 100.
        Assert.Equal(99, sent[0].Split("\"lable\":\"gift\"").Length - 1);
        // the last of the 101 follows with the next batch
        Seconds(45);
        Until(() => turn == 3);
        Assert.Contains("userSid=532", Sent()[2]);
    }

    [Fact]
    public void A_report_that_was_lost_between_two_scenes_follows_in_the_next_which_learns_the_players_number()
    {
        using var service = new LocalServer((_, to) => turn++ == 0 ? LocalServer.Say(to, "", "503 Away") : LocalServer.Say(to, "{\"userSid\":532}"));
        SettingsGameEngineBase.Service = service.Address;
        OpenScene();
        var analytic = GameEngineBase.ManagerGlobal<ManagerAnalytic>();
        analytic.AddData(SettingsAnalytic.Category.App, SettingsAnalytic.Action.Launch, 1, "now", sendImmediately: true);
        Frames(2);
        var driver = World.Find<GameFramework>()!;
        // The engine is taken down while the report is under way, so the 503 comes when no scene
        // is running and the report has to wait for the next.
        driver.GetGameEngineBase().Destroy(driver.GetGameEngineToken());
        Until(() => turn == 1);
        Seconds(4);
        var settings = OpenScene().GetSelector().GetSettings<SettingsGameEngineBase>();
        Assert.Equal(-1, settings.GetUserSid());
        Until(() => settings.GetUserSid() == 532);
        // One refused and one accepted request: the report was neither dropped nor sent twice to
        // the good answer.
        Assert.Equal(2, turn);
    }

    [Theory]
    [InlineData("https://example.org/", "https://example.org")]
    [InlineData("example.org", "")]
    [InlineData("file:///bin/sh", "")]
    [InlineData("javascript:alert()", "")]
    [InlineData("", "")]
    public void Only_the_web_is_a_service_or_opened(string address, string service)
    {
        // The pretended browser accepts everything, so isOpened is false only when OpenPage itself
        // turns an address down.
        App.Browse = _ => true;
        var isOpened = App.OpenPage(address);
        App.Browse = null;
        SettingsGameEngineBase.Service = address;
        Assert.Equal((service, service != ""), (SettingsGameEngineBase.Service, isOpened));
        // A refused address gives a warning, but an empty one, which just means no service, is
        // passed over in silence.
        Assert.Equal(service == "" && address != "", Warnings.Count > 0);
    }

    // --- an analytics SDK

    sealed class Listener : IAnalyticsSdk
    {
        public readonly List<string> Heard = [];
        public Action<string?> Answer = null!;
        /// <summary>
        /// Keeping the callback lets the test choose when the SDK is ready. Null means ready, and a
        /// text is the reason why not.
        /// </summary>
        public void Prepare(Action<string?> answered) => Answer = answered;
        /// <summary>
        /// The type name is written out because the conversion matters: an int has to arrive as
        /// Int64. An event without parameters ends in a space, as in "gift ".
        /// </summary>
        public void LogEvent(string name, IReadOnlyDictionary<string, object> parameters) =>
            Heard.Add($"{name} {string.Join(' ', parameters.Select(one => $"{one.Key}:{one.Value.GetType().Name}={one.Value}"))}");
    }

    [Theory]
    [InlineData(null)]
    [InlineData("out of date")]
    public void An_analytics_SDK_hears_all_from_the_start_once_it_is_ready(string? obstacle)
    {
        var listener = new Listener();
        AnalyticsSdk.Installed = listener;
        // The listener has to be installed before the world is built anew, so that the scene
        // opened next finds it.
        World.Reset();
        OpenScene();
        ManagerAnalytic.Send(TAnalytics.gift);
        // Four of the seven values are expected to be heard. The second Place, the float and the
        // bool are left out.
        ManagerAnalytic.Send(TAnalytics.level_up, ("Level", 7), ("Place", "A"), ("Place", "B"), ("Size", 1.5), ("Half", 0.5f), ("New", true), ("Sum", 9L));
        OpenScene();
        Assert.Empty(listener.Heard);
        listener.Answer(obstacle);
        // The two events held back come out with the later one first, so level_up is heard before
        // gift. The one sent after the answer follows them.
        ManagerAnalytic.Send(TAnalytics.gift_toy);
        AnalyticsSdk.Installed = null;
        if (obstacle == null)
            Assert.Equal(["level_up Level:Int64=7 Place:String=A Size:Double=1.5 Sum:Int64=9", "gift ", "gift_toy "], listener.Heard);
        else
        {
            Assert.Empty(listener.Heard);
            Assert.Contains(obstacle, Assert.Single(Errors));
            Errors.Clear();
        }
    }

    [Fact]
    public void Without_a_service_reports_go_to_a_local_log_if_the_player_wants_one()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("events").FullName;
        var log = Path.Combine(App.DataFolder, "events.log");
        var analytic = GameEngineBase.ManagerGlobal<ManagerAnalytic>();
        analytic.SendEvent(TAnalytics.gift);
        Assert.False(File.Exists(log));
        // An empty events.log is how the player asks for a log. Without the file the event before
        // it left no trace.
        File.WriteAllText(log, "");
        analytic.SendEvent(TAnalytics.level_up, ("Place", "A"));
        var line = File.ReadAllText(log);
        // The line is already read, so the folder can go before the assertion and isn't left
        // behind if that fails.
        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
        Assert.Contains(" level_up {\"Place\":\"A\",", line);
    }

    [Fact]
    public void A_listener_that_fails_at_a_remembered_answer_is_called_once()
    {
        Get("/good", useHash: true);
        Until(() => answers.Count == 1);
        var calls = 0;
        Http.GET(server.Address + "/good", _ => throw new InvalidOperationException($"call {++calls}"), useHash: true, -1, 0);
        Seconds(1);
        // A second of frames would show a remembered answer being delivered again after the
        // exception: the count of calls would grow.
        Assert.Equal((1, 1), (calls, Errors.Count));
        Errors.Clear();
    }
}
