/*
 * Checks the stored progress of the games, the level tables behind it and the star bar those
 * tables feed. The constructor opens a scene and takes its SettingsGames, which the tests write to
 * and read back. One test opens a second scene to see that the progress is carried over. The bar
 * tests build a StarBar by hand, and Activate has to give it the thresholds before heights are
 * asked for.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class GamesTests : SceneTest
{
    readonly SettingsGames games;

    public GamesTests() => games = OpenScene().GetSelector().GetSettings<SettingsGames>();

    [Fact]
    public void A_new_player_has_the_first_level_of_every_game()
    {
        Assert.Equal((TGame.Valorbout, 0), (games.GetLastPlayedGame(), games.GetLastPlayedLevel()));
        Assert.All(games.GetGameEntities(), game => Assert.Equal(0, games.GetLastOpenedLevel(game.tGame)));
        // Three stars each for Bramblit and Valorbout; at player level 1 Crushwick adds none.
        Assert.Equal(6, games.GetStarsAvailableCountForGame(1, [TGame.Bramblit, TGame.Valorbout, TGame.Crushwick]));
        Assert.Equal(TGame.Crushwick, games.GetRandomGame(0));
        // Levels count from 0, so 12 is just past the end of Bramblit's table. An index outside
        // it, or no game, gives null and doesn't throw.
        Assert.Null(games.GetLevelHolder(TGame.Bramblit, 12));
        Assert.Null(games.GetLevelHolder(TGame.Bramblit, -1));
        Assert.Null(games.GetLevelHolder(TGame.None, 0));
    }

    [Fact]
    public void Every_level_has_a_picture_on_the_board() => Assert.All(games.GetGameEntities(), game =>
    {
        // Levels and pictures are kept in separate tables, so a level added to one needs its
        // picture in the other.
        var pictures = new RepositoryManagerInfoGames().GetIconsHolder(game.tGame)!.levelIcons.Length;
        Assert.True(game.levels.Length == pictures,
            $"{game.tGame} has {game.levels.Length} levels, and LevelIcons has pictures for {pictures}");
    });

    /// <summary>Nearer than three quarters of a star they would hide each other.</summary>
    [Fact]
    public void The_stars_of_a_level_stand_apart_on_its_bar()
    {
        const int nearest = 78;
        var bar = new StarBar();
        _ = StarBar.Build(bar, 0, 0);
        foreach (var game in games.GetGameEntities())
            foreach (var level in game.levels)
            {
                bar.Activate(level.points, 0);
                var heights = level.points.Select(bar.GetHeight).ToArray();
                // The differences are signed, so thresholds that don't rise from star to star fail
                // as well.
                Assert.True(heights[1] - heights[0] >= nearest && heights[2] - heights[1] >= nearest, $"{game.tGame}: {string.Join(' ', level.points)}");
            }
    }

    [Fact]
    public void A_bar_looks_full_only_once_its_last_star_is_reached()
    {
        const float starFoot = 52;
        var bar = new StarBar();
        var rect = StarBar.Build(bar, 0, 0);
        World.Add(rect);
        bar.Activate([48, 60, 72], 0);
        var fill = rect.Find("Front")!.Object.Get<UiImage>()!;
        float HeightAfter(int points)
        {
            bar.SetPoints(points);
            Seconds(1.5f);
            // Turns the filled share, 0 to 1, into a height between those of no points and of the
            // last star, so it can be compared with GetHeight.
            return bar.GetHeight(0) + fill.FillAmount * (bar.GetHeight(72) - bar.GetHeight(0));
        }
        // One point short, the fill must end at least 10 below the foot of the last star, or it
        // would look reached.
        Assert.InRange(HeightAfter(71), bar.GetHeight(60), bar.GetHeight(72) - starFoot - 10);
        Assert.Equal(bar.GetHeight(72), HeightAfter(72), 0.1f);
    }

    [Fact]
    public void Stars_are_counted_for_the_levels_passed()
    {
        games.SetStarsOpenedCountForLevel(TGame.Crushwick, 0, 3);
        games.SetStarsOpenedCountForLevel(TGame.Crushwick, 1, 3);
        // A later, lower count replaces the earlier one, so level 1 ends with 2.
        games.SetStarsOpenedCountForLevel(TGame.Crushwick, 1, 2);
        games.SetStarsOpenedCountForLevel(TGame.Crushwick, 2, 1);
        games.SetLastOpenedLevel(TGame.Crushwick, 2);
        games.UpdateStarsOpenedCountForGame(TGame.Crushwick);
        games.SetLastPlayedGame(TGame.Crushwick, 1);

        var next = OpenScene().GetSelector().GetSettings<SettingsGames>();
        Assert.Equal((TGame.Crushwick, 1), (next.GetLastPlayedGame(), next.GetLastPlayedLevel()));
        // The game has 3 + 2 = 5, without the star of level 2, which is opened but not passed.
        // Asked by level, 1 and 2 give 2 + 1 = 3, level 7 adds nothing, and an empty list gives 0.
        Assert.Equal([5, 3, 0], [next.GetStarsOpenedCountForGame([TGame.Crushwick, TGame.Bramblit]),
            next.GetStarsOpenedCountForLevel(TGame.Crushwick, [1, 2, 7]), next.GetStarsOpenedCountForLevel(TGame.Crushwick, [])]);
        Assert.Equal(9, next.GetStarsAvailableCountForGame(50, [TGame.Crushwick]));
    }

    [Fact]
    public void A_guest_home_has_come_some_way_too()
    {
        PermissionsSystem.GetInstance().ActivateGuest();
        var counts = Enumerable.Range(0, 60).Select(_ => games.GetStarsAvailableCountForGame(50, [TGame.Bramblit])).ToArray();
        Assert.True(counts.Distinct().Count() > 3);
        // Counts for a guest vary from call to call, but can't exceed three stars for each of
        // Bramblit's 12 levels.
        Assert.All(counts, count => Assert.InRange(count, 0, 36));
    }
}
