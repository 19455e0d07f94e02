using KAVRO.Play;

namespace KAVRO.Tests.Play;

/// <summary>What the robot says about a play that is wrong, or doesn't come true: always where, and what instead.</summary>
public class ScriptTests : WorldTest
{
    [Theory]
    [InlineData("dance 3", "play:3: dance 3: there is no step \"dance\"")]
    [InlineData("wait soon", "play:3: wait soon: seconds should be a number, not \"soon\"")]
    [InlineData("tap", "play:3: tap: where is missing")]
    [InlineData("restart Nowhere", "play:3: restart Nowhere: there is no scene \"Nowhere\"")]
    [InlineData("tap buttonStar[2]", "play:3: tap buttonStar[2]: there is no \"buttonStar[2]\"")]
    [InlineData("tap Counter[x]", "play:3: tap Counter[x]: there is no \"Counter[x]\"")]
    [InlineData("text Counter 9", "play:3: text Counter 9: Counter shows \"0\", not \"9\"")]
    [InlineData("gone Counter 0.1", "play:3: gone Counter 0.1: \"Counter\" is still there")]
    // half behind the edge of its list, and behind the board
    [InlineData("tap buttonBalloon", "reaches GalleryCanvas/PanelPresents/Board")]
    [InlineData("tap Garden", "takes no taps")]
    [InlineData("tap buttonStar", null)]
    [InlineData("tap buttonStar/UiText", null)]
    [InlineData("tap 3 3", null)]
    public void A_wrong_step_is_told_with_its_place(string step, string? says)
    {
        var file = Path.Combine(Path.GetTempPath(), "the.play");
        File.WriteAllLines(file, ["# a remark", "scene Trial", step]);
        var failure = new Robot("", headless: true, watch: false).Run(file);
        if (says == null)
            Assert.Null(failure);
        else
            Assert.Contains(says, failure);
    }
}
