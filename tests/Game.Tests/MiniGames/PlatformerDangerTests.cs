/*
 * Checks what the levels put in the hero's way, in the running game: which heights sea thorns
 * take, that a pause freezes things and their supply, and what a snowball does at a stone. Each
 * test starts a level past its countdown, lets things appear or makes one through the level's
 * module, and then compares lists of what the world holds.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.Platformer.CaveSwim;
using KAVRO.MiniGames.Platformer.SlideDown;
using KAVRO.Play;
using KAVRO.Progression;

namespace KAVRO.Tests.MiniGames;

/// <summary>How what stands in the hero's way comes, waits and goes.</summary>
public class PlatformerDangerTests : PlatformerTest
{
    [Theory]
    [InlineData(false, new[] { -2, 2 })]
    [InlineData(true, new[] { -2, 0, 2 })]
    public void Only_hard_thorns_bob_about_the_middle(bool isHard, int[] heights)
    {
        SortedSet<int> seen = [];
        for (var swim = 0; swim < 4; swim++)
        {
            Start(3);
            if (isHard)
                Game.GetSelector().GetModule<ModuleCaveSwim1>().dSeaThornHard = true;
            // far ahead of them all, so that they come one to a frame and hit nobody
            Hero.Node.LocalPosition += 250 * Vector3.UnitX;
            Frames(20);
            // Heights are rounded to the nearest even number, so 1.7 counts as 2 and 0.4 as 0.
            // Chance decides the heights, hence the union over four swims, which the sorted set
            // hands back in ascending order.
            seen.UnionWith(World.All<ControllerSeaThorn>().Select(thorn => 2 * (int)MathF.Round(thorn.Node.Position.Y / 2)));
        }
        Assert.Equal(heights, seen);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    public void A_long_pause_neither_moves_nor_ends_nor_brings_a_thing(int level)
    {
        Start(level);
        Seconds(4.5);
        Game.PauseGame(isFail: false, isWin: false);
        var before = Things();
        // Without this, a level that had brought nothing yet would pass with two empty lists.
        Assert.NotEmpty(before);
        Seconds(25);
        Assert.Equal(before, Things());
        Game.ResumeGame();
        Frames(2);
        // Two frames after the pause the count may differ by one at most. If the 25 paused seconds
        // were made up for, a whole batch would come at once.
        Assert.InRange(Things().Count, before.Count - 1, before.Count + 1);

        static List<(string, Vector3)> Things() =>
        [
            .. World.All<ControllerBase>()
                .Where(thing => thing is INumbered and not ControllerBubble)
                .Select(thing => (thing.Node.Name, thing.Node.Position)),
        ];
    }

    [Fact]
    public void A_snowball_bursts_on_a_stone_and_the_stone_stays()
    {
        Start(8);
        Seconds(4.2);
        var stone = Assert.Single(World.All<ControllerStone>());
        // dropped between the hero and the stone
        Game.GetSelector().GetModule<ModuleSlideDown2>().CreateSnowBall(ControllerSnowball.Behaviour.ROLL, 24);
        // The ball must still exist at half a second, which shows that it was made and rolled;
        // only then does its absence a second later mean that it burst.
        Seconds(0.5);
        Assert.Single(World.All<ControllerSnowball>());
        Seconds(1);
        Assert.Empty(World.All<ControllerSnowball>());
        Assert.True(stone.IfEnabled());
        Assert.False(Hero.IfInDamageState());
    }
}
