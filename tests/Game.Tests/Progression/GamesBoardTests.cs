/*
 * Checks which games and levels the board lists, which it locks, and where its tutorial hand
 * points. OpenBoard stores the progress first, then pauses the hub and waits a second, after which
 * the tests read the cells and labels or click them.
 */
using KAVRO.Play;
using KAVRO.Progression;

namespace KAVRO.Tests.Progression;

public class GamesBoardTests : HubTest
{
    /// <summary>
    /// One entry in stars for each opened level, the last being the highest opened. The total is
    /// updated after both are stored, because it counts only levels below the last opened one.
    /// </summary>
    void OpenBoard(int playerLevel, params int[] stars)
    {
        Open(TGame.Bramblit, playerLevel: playerLevel, before: () =>
        {
            for (var level = 0; level < stars.Length; level++)
                Games.SetStarsOpenedCountForLevel(TGame.Bramblit, level, stars[level]);
            Games.SetLastOpenedLevel(TGame.Bramblit, stars.Length - 1);
            Games.UpdateStarsOpenedCountForGame(TGame.Bramblit);
        });
        Hub.PauseState();
        Seconds(1);
    }

    static List<T> Cells<T>() where T : ControllerInfoCell => World.All<T>().FindAll(cell => cell.IfEnabled());

    [Theory]
    [InlineData(20, 1, 2, false, 360)]
    [InlineData(20, 5, 6, false, 1260)]
    [InlineData(3, 5, 4, true, 900)]
    public void The_path_ends_with_the_first_locked_level(int playerLevel, int opened, int cells, bool isByLevel, float width)
    {
        OpenBoard(playerLevel, new int[opened]);
        Board.OnActionGameSelectedLockedByLevel += (_, level) => Told.Add($"locked {level}");
        Board.OnActionGameLevelSelected += (_, level) => Told.Add($"picked {level}");
        // Drops whatever was told during opening, so that only the click is judged. A locked last
        // cell speaks up only when the player's level holds it back; otherwise the click stays
        // silent.
        Told.Clear();
        Click($"Level{cells - 1}");

        Assert.Equal(isByLevel ? [$"locked {cells - 1}"] : [], Told);
        Assert.Equal(cells, Cells<ControllerInfoGameLevel>().Count);
        Assert.Equal(width, ((UiRect)Finder.Find("levelsContainer")!).Size.X);
        Assert.Equal($"0/{3 * (cells - 1)}", Text("SlotBramblit/scoreStars"));
    }

    [Theory]
    [InlineData(4, new[] { 3, 1, 1, 0, 0 })]
    [InlineData(0, new[] { 0, 3, 3 })]
    public void The_hand_goes_to_the_last_level_with_the_fewest_stars(int level, int[] stars)
    {
        // With 3, 1, 1, 0, 0 levels 3 and 4 tie at no stars, and the later one gets the hand.
        OpenBoard(20, stars);
        Board.ActivateTutorial(TGame.Bramblit);
        Assert.NotNull(Finder.Find($"Level{level}/hand"));
        Assert.Null(Finder.Find("SlotBramblit/hand"));
    }

    [Fact]
    public void A_game_that_is_too_far_ahead_is_neither_listed_nor_drawn()
    {
        OpenBoard(1, 0);
        Assert.Equal([TGame.Bramblit, TGame.Valorbout], Cells<ControllerInfoGameSlot>().Select(slot => slot.GetTGame()).Order());
        // Drawn thirty times, since a single draw could miss the barred game by luck.
        Assert.All(Enumerable.Range(0, 30), _ => Assert.NotEqual(TGame.Crushwick, Games.GetRandomGame(1)));
    }

    [Fact]
    public void The_next_step_is_told_only_while_one_is_growing_back()
    {
        OpenBoard(5, 0);
        Assert.Null(Finder.Find("addStepsTimer"));
        Items.SpendItem(TItem.StepsGamesBase, 2);
        Items.AddItem(TItem.StepsGamesAdditional, 4);
        Seconds(1.1);
        // The count adds both kinds of steps: 5 - 2 that grow back and 4 additional make 7.
        Assert.Equal(("7", "+1"), (Text("stepsCount"), Text("addStepsTimerStepAmount")));
        Assert.Matches("^0[78]:", Text("addStepsTimerTimerText"));
    }
}
