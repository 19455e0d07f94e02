/*
 * Runs short plays through a headless Robot and compares the failure it returns, which is null
 * when the play comes true. The first theory writes its steps to a file and hands that to Run,
 * while the network test speaks single steps with Say between Prepare and Finish. The rest checks
 * how Finder reads a number out of a label, and that WayOut.Find throws a PlayException naming
 * what blocks the home scene.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Play;
using KAVRO.Services;

namespace KAVRO.Tests.Play;

/// <summary>What the robot says about a play that is wrong, or doesn't come true: always where, and what instead.</summary>
public class ScriptTests : WorldTest
{
    /// <summary>
    /// The expected text is only a fragment of the failure. Names given with "as" keep the number
    /// of that moment: Counter is 0 when stored as was, the tap makes it 1, and was + 3 - 2 is 1
    /// too, so that play passes.
    /// </summary>
    [Theory]
    [InlineData("dance 3", "play:3: dance 3: there is no step \"dance\"")]
    [InlineData("wait soon", "play:3: wait soon: seconds should be a number, not \"soon\"")]
    [InlineData("tap", "play:3: tap: where is missing")]
    [InlineData("wait 1;saved level5", "play:4: saved level5: this comes too late")]
    [InlineData("restart Nowhere", "play:3: restart Nowhere: there is no scene \"Nowhere\"")]
    [InlineData("tap buttonStar[2]", "play:3: tap buttonStar[2]: there is no \"buttonStar[2]\"")]
    [InlineData("tap Counter[x]", "play:3: tap Counter[x]: there is no \"Counter[x]\"")]
    [InlineData("text Counter 9", "play:3: text Counter 9: Counter shows \"0\", not \"9\"")]
    [InlineData("gone Counter 0.1", "play:3: gone Counter 0.1: \"Counter\" is still there")]
    // half behind the edge of its list, and behind the board
    [InlineData("tap buttonBalloon", "reaches GalleryCanvas/PanelPresents/Board")]
    [InlineData("tap Garden", "takes no taps")]
    [InlineData("number Counter >= 1", "Counter is 0, not >= 1")]
    [InlineData("number Counter as was;tap buttonStar;number Counter == was", "Counter is 1, not == 0")]
    [InlineData("number Counter as was;tap buttonStar;number Counter == was + 3 - 2", null)]
    [InlineData("number Counter = 0", "\"=\" is none of as, ==")]
    [InlineData("number food", "it is written food:FOOD")]
    [InlineData("number food:Shoe", "\"Shoe\" is no TFood")]
    [InlineData("play attentive", "there is nothing to play")]
    [InlineData("help 0.1 until QuestFood", "\"QuestFood\" hasn't come")]
    [InlineData("keydown Tab9", "there is no key \"Tab9\"")]
    [InlineData("keydown 99", "there is no key \"99\"")]
    [InlineData("number item:99", "\"99\" is no TItem")]
    [InlineData("tap buttonStar", null)]
    [InlineData("tap buttonStar/UiText", null)]
    [InlineData("tap 3 3", null)]
    public void A_wrong_step_is_told_with_its_place(string step, string? says)
    {
        // a folder of its own, since several runs of the tests may share a machine
        var folder = Directory.CreateTempSubdirectory("script");
        var file = Path.Combine(folder.FullName, "the.play");
        File.WriteAllLines(file, ["# a remark", "scene Trial", .. step.Split(';')]);
        var failure = new Robot("", headless: true, watch: false).Run(file);
        folder.Delete(recursive: true);
        if (says == null)
            Assert.Null(failure);
        else
            Assert.Contains(says, failure);
    }

    [Fact]
    public void With_the_network_off_no_request_is_answered_also_after_a_restart()
    {
        var robot = new Robot("", headless: true, watch: false);
        robot.Prepare();
        try
        {
            robot.Say("network off");
            robot.Say("wait 1");
            Assert.Equal("No network", Ask(OwnService.Ping).error);
            robot.Say("kill");
            // The switch has to outlast the kill: the same message must come back, not the error
            // of a failed connection.
            Assert.Equal("No network", Ask("http://localhost:1/").error);
            robot.Say("network on");
            Assert.Equal("1", Ask(OwnService.Ping).result);
        }
        finally
        {
            // Finish has to run when an assertion fails too, hence the finally.
            robot.Finish();
        }

        ControllerHttp.UrlRequestResult Ask(string url)
        {
            List<ControllerHttp.UrlRequestResult> answers = [];
            // The manager is looked up at each call, not kept across the kill. The answer arrives
            // through the callback while the robot waits, and Single fails when none has come as
            // well as when two have.
            GameEngineBase.ManagerGlobal<ManagerHttp>().GET(url, answers.Add, useHash: false, timeOut: 8, 0);
            robot.Say("wait 0.5");
            return Assert.Single(answers);
        }
    }

    /// <summary>
    /// Only the first number counts, so "2 (0:59)" is 2. A colon makes minutes and seconds, 1 * 60
    /// + 5 = 65, what follows a slash is left out, and a text without digits gives null.
    /// </summary>
    [Theory]
    [InlineData("+30", 30.0)]
    [InlineData("3/5", 3.0)]
    [InlineData("2 (0:59)", 2.0)]
    [InlineData("1:05", 65.0)]
    [InlineData("Level 7.", 7.0)]
    [InlineData("Play", null)]
    public void The_number_of_a_text_is_its_first(string text, double? number) => Assert.Equal(number, Finder.NumberIn(text));

    [Theory]
    [InlineData("glass", "neither the floor nor a task takes taps")]
    [InlineData("screen", "no way out; now there is no skill in Home LEVEL_UP")]
    [InlineData("button", "the close button stays")]
    public void A_home_that_is_stuck_is_found_out(string fault, string says)
    {
        // The home is opened and given three seconds to settle before one fault is put in: an
        // image on a canvas of order 999 that takes the taps, a close button switched on again, or
        // a mock screen made the main manager.
        KAVRO.Tests.Home.HomeTest.Open(level: 1);
        Seconds(3);
        if (fault == "glass")
            World.Add(UiCanvas.New("Glass", 999)).Add(new UiImage(null, takesTaps: true));
        else if (fault == "button")
            World.Find<PanelClose>(inactive: true)!.Enable();
        else
        {
            var screen = World.Find<ManagerMock>()!;
            screen.SetManagerType(ManagerTypes.ManagerType.LEVEL_UP);
            ObjectReferences.mainManager!.ActivateManager(screen);
        }
        Assert.Contains(says, Assert.Throws<PlayException>(new WayOut(new("", headless: true, watch: false)).Find).Message);
    }
}
