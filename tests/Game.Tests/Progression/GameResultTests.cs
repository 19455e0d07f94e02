/*
 * Checks what a game pays, costs, shows and reports when it is won, failed, paused or left. Each
 * test begins with Open, which fills Hub, Items, Games and Level, then drives the hub through its
 * state methods or clicks its buttons. Time is stepped with Seconds before labels and animated
 * places are read back. The stores are compared with what they held before, so starting amounts
 * may change without breaking the tests.
 */
using KAVRO.Play;
using KAVRO.Progression;

namespace KAVRO.Tests.Progression;

public class GameResultTests : HubTest
{
    /// <summary>
    /// Needs Open first, which sets Games, and a level that exists in the table. Entry 0 is the
    /// first star.
    /// </summary>
    int[] Thresholds(int level) => Games.GetLevelHolder(TGame.Crushwick, level)!.points;

    const int Last = 99;

    /// <summary>
    /// In these rows experience is the number of stars above those owned, and the gem comes only
    /// when the level played is the last one opened. So 3 stars on level 1 with 2 owned and level 2
    /// open pay 1 experience and no gem, and a win without a star still counts as one.
    /// </summary>
    [Theory]
    // level, opened and stars before, stars reached: stars kept, experience, gems
    [InlineData(0, 0, 0, 0, 1, 1, 1)]
    [InlineData(0, 0, 0, 2, 2, 2, 1)]
    [InlineData(1, 3, 2, 0, 2, 0, 0)]
    [InlineData(1, 3, 2, 1, 2, 0, 0)]
    [InlineData(1, 2, 2, 3, 3, 1, 0)]
    [InlineData(Last, Last, 0, 3, 3, 3, 1)]
    public void A_win_pays_for_what_is_new(int level, int opened, int owned, int reached, int stars, int exp, int gems)
    {
        // An attribute takes only constants, so 99 stands for the last level and is brought down
        // to its real index here. The table is read from settings made on the spot, because Games
        // is not set before Open.
        var last = new SettingsGames().GetLevelHolderList(TGame.Crushwick).Length - 1;
        (level, opened) = (Math.Min(level, last), Math.Min(opened, last));
        Open(level: level, playerLevel: 30, before: () =>
        {
            Games.SetLastOpenedLevel(TGame.Crushwick, opened);
            Games.SetStarsOpenedCountForLevel(TGame.Crushwick, level, owned);
        });
        var gemsBefore = Items.GetItem(TItem.Gems);
        // Exactly the points of a threshold are enough for its star.
        AddPoints(reached == 0 ? 0 : Thresholds(level)[reached - 1]);
        Hub.WinState(12);
        Seconds(3);

        Assert.Equal(stars, Games.GetStarsOpenedCountForLevel(TGame.Crushwick, [level]));
        Assert.Equal(stars, Games.GetStarsOpenedCountForGame([TGame.Crushwick]));
        Assert.Equal(Math.Max(1, reached), Hud.GetStarsEarnedCount());
        Assert.Equal(exp, Level.GetCurrentLevelExp());
        Assert.Equal(gems, Items.GetItem(TItem.Gems) - gemsBefore);
        // Winning the last level stores an index one past the table, and the board must then still
        // show the last level that exists.
        Assert.Equal(Math.Max(opened, level + 1), Games.GetLastOpenedLevel(TGame.Crushwick));
        Assert.Equal(Math.Min(last, Games.GetLastOpenedLevel(TGame.Crushwick)), Board.GetLastOpenedLevel()!.GetLevel());
    }

    [Fact]
    public void A_won_level_stays_won_and_pays_once()
    {
        Open();
        var coins = Items.GetItem(TItem.Coins);
        // A failure can still be taken back and won, but after the first win none of the later
        // calls may count: coins rise by 12, not 24.
        Hub.FailState();
        Hub.ResumeState();
        Hub.WinState(12);
        Hub.WinState(12);
        Hub.FailState();
        Hub.PauseState();
        Hub.ResumeState();
        Seconds(1);

        Assert.Equal(coins + 12, Items.GetItem(TItem.Coins));
        Assert.Equal(1, Level.GetCurrentLevelExp());
        Assert.Equal("+12", Text("winState/resultCoinsLabel"));
    }

    [Fact]
    public void What_happens_is_reported_with_its_game()
    {
        var folder = Directory.CreateTempSubdirectory("barkwell-").FullName;
        var log = Path.Combine(folder, "events.log");
        File.WriteAllText(log, "");
        // Set before Open, because the start of the level is already the first line expected.
        App.DataFolder = folder;
        try
        {
            Open(level: 4);
            Hub.FailState();
            Seconds(1);
            Click("pack5Button");
            Hub.WinState(12);
            Seconds(1);
            Click("winState/pack3Button");

            string[] expected =
            [
                "game_level_started .*Crushwick.*GameLevel.: ?4",
                "game_level_failed",
                "game_level_resume_for_gems",
                "gems_spend .*PanelGamesResultBase_Crushwick_4.*PackForGemsLimit",
                "game_level_completed .*Stars.: ?1.*CoinsResult.: ?12",
                "panel_gems_more_open .*Crushwick_PanelGamesResultBase_NotEnough_AddCoins2",
            ];
            var lines = File.ReadAllLines(log);
            // Zip stops at the shorter list, so without this check missing or extra lines would
            // pass. The patterns are matched by position, which makes the order of the events part
            // of the test.
            Assert.Equal(expected.Length, lines.Length);
            Assert.All(expected.Zip(lines), pair => Assert.Matches(pair.First, pair.Second));
        }
        finally
        {
            // Reset even when an assertion fails, since the static folder would outlast the test,
            // and done before the folder itself is deleted.
            App.DataFolder = "";
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_level_outside_the_table_is_the_first()
    {
        Open(level: 11);
        // The level last played is read against the table of the game asked about: 11 exists for
        // Bramblit but not for Crushwick, which falls back to 0. The win below therefore opens
        // level 1, not 12.
        Assert.Equal(0, Games.GetLastPlayedLevel(TGame.Crushwick));
        Assert.Equal(11, Games.GetLastPlayedLevel(TGame.Bramblit));
        Hub.WinState(0);
        Seconds(1);
        Assert.Equal(1, Games.GetLastOpenedLevel(TGame.Crushwick));
        Assert.Null(Finder.Find("winState/pack2Button"));
    }

    /// <summary>
    /// Steps that grow back are used up before the additional ones. With neither left, or with
    /// another scene already loading, nothing is taken and no game is loaded.
    /// </summary>
    [Theory]
    // steps that grow back and additional ones, before and after
    [InlineData(1, 2, false, 0, 2)]
    [InlineData(0, 2, false, 0, 1)]
    [InlineData(0, 0, false, 0, 0)]
    [InlineData(1, 2, true, 1, 2)]
    public void A_level_costs_a_step_unless_the_scene_is_being_left(int steps, int more, bool isLeaving, int stepsLeft, int moreLeft)
    {
        Open();
        Items.SetItem(TItem.StepsGamesBase, steps);
        Items.SetItem(TItem.StepsGamesAdditional, more);
        var loaded = 0;
        Hub.OnActionLoadGame += (_, _) => loaded++;
        Hub.PauseState();
        Seconds(1);
        if (isLeaving)
            Scenes.Load("Test", hold: true);
        // Two clicks in a row must cost one step and load one game.
        Click("Level0");
        Click("Level0");

        Assert.Equal((stepsLeft, moreLeft), (Items.GetItem(TItem.StepsGamesBase), Items.GetItem(TItem.StepsGamesAdditional)));
        Assert.Equal(steps + more - stepsLeft - moreLeft, loaded);
    }

    /// <summary>
    /// The height is 230 plus 700 times points over the highest threshold, stopping at 930: 25 of
    /// 30 gives 813.3. A star lights those before it, so 10, 5, 30 at 7 points gives two. Stars
    /// missing from the list light with the last one given, so a lone 5 gives three at 5 points,
    /// and an empty list gives three with the bar at its foot.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10, 20, 30 }, 25, 2, 813.3)]
    [InlineData(new[] { 10, 20, 30 }, 35, 3, 930)]
    [InlineData(new[] { 10, 5, 30 }, 7, 2, 393.3)]
    [InlineData(new[] { 5 }, 5, 3, 930)]
    [InlineData(new[] { -4, 8 }, 1, 1, 317.5)]
    [InlineData(new int[0], 1, 3, 230)]
    public void Points_light_stars_and_climb_the_bar(int[] thresholds, int points, int stars, double height)
    {
        Open();
        Hud.Activate(TGame.Crushwick, 0, thresholds);
        Hub.AddPoints(points, Vector2.Zero, 5, 0);
        Seconds(2);
        Assert.Equal(stars, Hub.GetStarsCountNew());
        Assert.Equal(height, ((UiRect)Finder.Find("pointsScore")!).AnchoredPosition.Y, 0.1);
    }

    [Fact]
    public void The_countdown_can_be_lengthened_and_ends_once_as_it_shows_zero()
    {
        Open();
        var ended = 0;
        Hub.OnActionTimeOut += () => ended++;
        Hub.TimeAdd(75);
        Assert.Equal("1:15", Text("timerText"));
        // Of 75 seconds 3.5 are left, and 5 more make 8.5, which is shown rounded down as 0:08.
        Seconds(71.5);
        Hub.TimeAdd(5);
        Assert.Equal("0:08", Text("timerText"));
        Seconds(7.3);
        Assert.Equal(0, ended);
        // Before this 1.2 seconds are left and after it 0.8, so the end comes as the label turns
        // to 0:00, not when the last fraction has run out.
        Seconds(0.4);
        Assert.Equal((1, "0:00"), (ended, Text("timerText")));
        Seconds(3);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void The_last_heart_of_the_row_leaves_also_when_hearts_are_used_again()
    {
        Open(TGame.Bramblit);
        Hub.LifesAdd(3);
        Hub.LifesRemove(2);
        Assert.Equal(1, Hub.LifesCount());
        Hub.LifesAdd(1);
        Seconds(4);
        // Hearts come to 3 - 2 + 1 + 2 - 1 = 3. They must fill the first three places, 33 apart
        // with the middle one 18 higher, and be back at full scale.
        Hub.LifesAdd(2);
        Hub.LifesRemove(1);
        Seconds(4);

        var hearts = World.All<ControllerGameLife>().FindAll(heart => heart.IfEnabled());
        Assert.Equal([new(0, 0), new(33, 18), new Vector2(66, 0)], hearts.Select(heart => heart.Rect.AnchoredPosition).OrderBy(at => at.X));
        Assert.All(hearts, heart => Assert.Equal(Vector3.One, heart.Node.LocalScale));
    }
}
