/*
 * Tests when an advert may be shown, which platform shows it and what the caller hears. A test
 * sets a rule for an action, asks for an advert and then ends it through the callback that the
 * fake platform has kept. The answers are collected as text in the order they arrive. What a
 * caller hears about a finished advert comes in a later frame, while a refusal comes during the
 * request itself. Other tests feed in parameters from a file or use the built-in sponsor break,
 * which runs on scene time.
 */
using KAVRO.Framework;
using KAVRO.Services;
using KAVRO.Tests.Framework;
using static KAVRO.Services.ManagerAd;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Tests.Services;

public class AdvertTests : SceneTest
{
    /// <summary>Shows whatever it is asked for, and ends it when the test says so.</summary>
    sealed class Television(AdPlatforms name, bool ready = true, ShowAdResult answer = ShowAdResult.Shown) : PlatformBase
    {
        /// <summary>
        /// Callbacks of adverts that are still running, oldest first. Taking one out and calling it
        /// ends that advert.
        /// </summary>
        public readonly Queue<Action<ShowAdResult, ShowAdState>> Running = [];
        public override AdPlatforms GetAdsPlatformType() => name;
        public override bool IfReady(ShowAdType showAdType) => ready;

        public override ShowAdResult Show(ShowAdType showAdType, Action<ShowAdResult, ShowAdState> showAdResultCallBack)
        {
            // Only an advert that is really shown has an end to report; any other answer is just
            // returned.
            if (answer == ShowAdResult.Shown)
                Running.Enqueue(showAdResultCallBack);
            return answer;
        }
    }

    readonly Television television = new(AdPlatforms.PlacementNetwork);
    readonly List<string> answers = [];
    ManagerAd adverts;

    /// <summary>
    /// xUnit makes a new instance for each test, so the platform and the list of answers start
    /// empty.
    /// </summary>
    public AdvertTests() => adverts = Open(television);

    /// <summary>
    /// May be called again without platforms to change the scene: the television added earlier goes
    /// on showing adverts.
    /// </summary>
    ManagerAd Open(params PlatformBase[] platforms)
    {
        OpenScene();
        var manager = GameEngineBase.ManagerGlobal<ManagerAd>();
        foreach (var platform in platforms)
            manager.AddPlatform(platform);
        return manager;
    }

    /// <summary>
    /// The platforms are pasted in as JSON, so they need their own quotes and commas.
    /// </summary>
    void Rule(ShowAdAction action, int requests, int seconds, string platforms = "\"PlacementNetwork\"", string more = "") => adverts.SetShowAdsRulesFromParameters(JsonNode.Parse(
        $$"""{"showAdActions":[{"action":"{{action}}","platforms":[{{platforms}}],"showAfterRequestCount":{{requests}},"showAfterSeconds":{{seconds}},"showAdType":"VideoRewarded"{{more}}}]}"""));

    void Ask(ShowAdAction action, string who = "") => adverts.ShowAd(action, (result, state) => answers.Add($"{who}{result} {state}"));

    [Fact]
    public void The_third_request_shows_one_and_then_the_wait_begins()
    {
        Rule(ShowAdAction.PanelGemsMore_AddGems, 3, 60);
        for (var i = 0; i < 2; i++)
            Ask(ShowAdAction.PanelGemsMore_AddGems);
        adverts = Open(); // the count outlives the scene
        Ask(ShowAdAction.PanelGemsMore_AddGems);
        television.Running.Dequeue()(ShowAdResult.Shown, ShowAdState.Finished);
        Frames(1);
        Assert.Equal(["NeedMoreRequests NotLaunched", "NeedMoreRequests NotLaunched", "Shown Finished"], answers);
        Assert.Equal(0, adverts.GetShowAdsRules(ShowAdAction.PanelGemsMore_AddGems)!.GetRequestIncrementer());
        // The shown advert has set the count back to 0 and started the wait of 60 seconds. Once
        // that is over the action counts as ready, although no new request has been made.
        Assert.Equal(60, adverts.GetLeftSecondsForAdShow(ShowAdAction.PanelGemsMore_AddGems));
        Clock.Jump(TimeSpan.FromSeconds(61));
        Assert.True(adverts.IfAdReady(ShowAdAction.PanelGemsMore_AddGems));
    }

    [Fact]
    public void Each_caller_hears_of_his_own_advert()
    {
        Rule(ShowAdAction.PanelGemsMore_AddGems, 1, 0);
        Rule(ShowAdAction.PanelCoinsMore_AddCoins, 1, 0);
        Ask(ShowAdAction.PanelGemsMore_AddGems, "gems ");
        Ask(ShowAdAction.PanelCoinsMore_AddCoins, "coins ");
        // A request without a callback leaves no trace in the answers.
        adverts.ShowAd(ShowAdAction.Action_GameWin);
        television.Running.Dequeue()(ShowAdResult.Shown, ShowAdState.Finished);
        television.Running.Dequeue()(ShowAdResult.Shown, ShowAdState.Skipped);
        // Both adverts have ended, but one frame delivers only one answer, so the second caller
        // hears in the next frame.
        Frames(1);
        Assert.Equal(["gems Shown Finished"], answers);
        Frames(1);
        Assert.Equal(["gems Shown Finished", "coins Shown Skipped"], answers);
    }

    [Fact]
    public void The_first_platform_that_can_shows_it_and_without_any_the_caller_hears_at_once()
    {
        // ZoneNetwork says it is ready and then refuses to show. The manager has to move on to the
        // next platform in the rule, and only when none is left does the caller get NotReady.
        adverts.AddPlatform(new Television(AdPlatforms.ZoneNetwork, answer: ShowAdResult.NotReady));
        Rule(ShowAdAction.QuestWatchTv, 1, 0, "\"ZoneNetwork\",\"PlacementNetwork\"");
        Ask(ShowAdAction.QuestWatchTv);
        Assert.Single(television.Running);
        Ask(ShowAdAction.Action_GuestHiking);
        // A number outside the enum has no rule and is answered like an action that cannot be
        // shown.
        Ask((ShowAdAction)999);
        Rule(ShowAdAction.CustomizationBuy, 1, 0, "\"ZoneNetwork\"");
        Ask(ShowAdAction.CustomizationBuy);
        // No frame has passed, so these answers came from within ShowAd. QuestWatchTv is missing
        // because its advert is still running.
        Assert.Equal(["NotAvailable NotLaunched", "NotAvailable NotLaunched", "NotReady NotLaunched"], answers);
        Assert.Equal(5940, adverts.GetLeftSecondsForAdShow(ShowAdAction.Action_GuestHiking));
    }

    [Fact]
    public void After_any_advert_those_that_come_by_themselves_wait_whatever_their_own_rule_says()
    {
        Rule(ShowAdAction.Action_GameWin, 1, 0);
        Rule(ShowAdAction.PanelGemsMore_AddGems, 1, 0);
        Ask(ShowAdAction.PanelGemsMore_AddGems);
        // The rule for Action_GameWin asks for no wait, yet 119 seconds after another advert it is
        // refused and after 121 it is shown. The first advert has not been ended here, so the wait
        // runs from its showing.
        Clock.Jump(TimeSpan.FromSeconds(119));
        Ask(ShowAdAction.Action_GameWin);
        Assert.Equal(["NeedMoreRequests NotLaunched"], answers);
        Clock.Jump(TimeSpan.FromSeconds(2));
        Ask(ShowAdAction.Action_GameWin);
        Assert.Equal(2, television.Running.Count);
        Rule(ShowAdAction.Action_LevelUp, 1, 20);
        // This reports the 20 seconds of the action's own rule and not the longer wait that all
        // such adverts share.
        Assert.Equal(20, adverts.GetLeftSecondsForAdShow(ShowAdAction.Action_LevelUp));
    }

    const int OneDay = 24 * 60 * 60;

    /// <summary>
    /// The first three cannot be read as rules and give a warning. In the last the list is sound,
    /// and unknown platforms, unusable actions and a bare number are passed over silently.
    /// </summary>
    [Theory]
    [InlineData("""{"showAdActions":[{"action":"CustomizationBuy","platforms":["PlacementNetwork"]}]}""", true)]
    [InlineData("""{"showAdActions":{}}""", true)]
    [InlineData("""[1]""", true)]
    [InlineData("""{"showAdActions":[{"action":"CustomizationBuy","platforms":["Nobody","0"]},{"action":"51"},{"action":"None"},7]}""", false)]
    public void Parameters_that_make_no_sense_leave_the_rules_as_they_are(string parameters, bool told)
    {
        App.DataFolder = Directory.CreateTempSubdirectory("adverts").FullName;
        File.WriteAllText(Path.Combine(App.DataFolder, "parameters.json"), $$"""{"AdParameters":{{parameters}}}""");
        // Set before the file is read, which happens during the next second. A parse error puts
        // this rule back to 60 seconds, while entries that are only passed over leave the 9.
        Rule(ShowAdAction.PanelGemsMore_AddGems, 9, 9);
        Seconds(1);
        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
        Assert.Equal(told, Warnings.Exists(text => text.StartsWith("ManagerAd: Parameters parse error: ")));
        var rules = adverts.GetShowAdsRules(ShowAdAction.CustomizationBuy)!.rules;
        Assert.Equal((AdPlatforms.UnitNetwork, OneDay), (Assert.Single(rules.adPlatforms), rules.showAfterSeconds));
        Assert.Equal(told ? 60 : 9, adverts.GetShowAdsRules(ShowAdAction.PanelGemsMore_AddGems)!.rules.showAfterSeconds);
    }

    [Fact]
    public void The_log_can_tell_what_the_makers_parameters_have_changed()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("adverts").FullName;
        File.WriteAllText(Path.Combine(App.DataFolder, "parameters.json"),
            """{"AdParameters":{"showAdActions":[{"action":"QuestWatchTv","platforms":["ZoneNetwork"],"showAdType":"Default","showAfterRequestCount":2,"showAfterSeconds":7}]}}""");
        // Has to be set before the file is read, as the rules are written to the log at that
        // moment.
        adverts.isDebugShowAdRulesFromParameters = true;
        Seconds(1);
        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
        var rules = Warnings.FindAll(text => text.StartsWith("showAdAction: QuestWatchTv\n"));
        // The rule is logged twice, first as it was and then as the file has changed it.
        Assert.Equal(2, rules.Count);
        Assert.Contains("\nAdPlatforms: UnitNetwork\nshowAfterRequestCount: 1\n", rules[0]);
        Assert.Contains("\nAdPlatforms: ZoneNetwork\nshowAfterRequestCount: 2\n", rules[1]);
    }

    /// <summary>
    /// The advert counts as watched somewhere between 4.5 and 5.5 seconds; closing it earlier gives
    /// Skipped.
    /// </summary>
    [Theory]
    [InlineData(4.5, "Shown Skipped")]
    [InlineData(5.5, "Shown Finished")]
    [InlineData(8, "Shown Finished")] // goes by itself
    public void A_sponsor_break_pays_whoever_stays_to_the_end(double seconds, string answer)
    {
        Ask(ShowAdAction.PanelCoinsMore_AddCoins);
        Seconds(seconds);
        // After 8 seconds the panel has gone, so nothing is found and the click is left out.
        World.Find<PanelSponsorBreak>()?.Object.GetBelow<ButtonController>()!.OnPointerClick(new());
        Seconds(0.5);
        Assert.Equal([answer], answers);
        // Inactive objects are searched too, so the panel must be gone and not merely hidden.
        Assert.Null(World.Find<PanelSponsorBreak>(inactive: true));
    }

    /// <summary>
    /// A known kind is taken over with its 7 seconds. An unknown one leaves the action at 60, but
    /// the advert is still shown and still pays.
    /// </summary>
    [Theory]
    [InlineData("InterstitialRewarded", 7)]
    [InlineData("VideoOfAnotherKind", 60)]
    public void Whatever_kind_the_maker_asks_for_an_offer_pays(string kind, int seconds)
    {
        adverts.SetShowAdsRulesFromParameters(JsonNode.Parse(
            $$"""{"showAdActions":[{"action":"PanelCoinsMore_AddCoins","platforms":["UnitNetwork"],"showAfterRequestCount":1,"showAfterSeconds":7,"showAdType":"{{kind}}"}]}"""));
        Assert.True(adverts.IfAdReady(ShowAdAction.PanelCoinsMore_AddCoins));
        Ask(ShowAdAction.PanelCoinsMore_AddCoins);
        Assert.Equal(seconds, adverts.GetLeftSecondsForAdShow(ShowAdAction.PanelCoinsMore_AddCoins));
        Seconds(8);
        Assert.Equal(["Shown Finished"], answers);
    }

    [Fact]
    public void A_clock_that_was_once_a_year_ahead_locks_nothing()
    {
        Rule(ShowAdAction.QuestWatchTv, 1, 0);
        Rule(ShowAdAction.Action_GameWin, 1, 0);
        Clock.Jump(TimeSpan.FromDays(365));
        Ask(ShowAdAction.QuestWatchTv);
        // The last showing now lies a year in the future. It must not count as a wait, so the
        // second request is shown at once.
        Clock.Jump(TimeSpan.FromDays(-365));
        Ask(ShowAdAction.QuestWatchTv);
        Assert.Equal(2, television.Running.Count);
        // The shared wait runs from the second showing, so 121 seconds are enough for an advert
        // that comes by itself.
        Clock.Jump(TimeSpan.FromSeconds(121));
        Ask(ShowAdAction.Action_GameWin);
        Assert.Equal(3, television.Running.Count);
    }
}
