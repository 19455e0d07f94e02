/*
 * Starts the home with stored values that are out of range or with a file that cannot be read, and
 * checks that play goes on. Bad values are written into the stores through the callback given to
 * Open. The locked file is instead held open by the test itself while the home starts twice.
 */
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Progression;

namespace KAVRO.Tests.Home;

public class DamagedDataTests : HomeTest
{
    [Theory]
    [InlineData(3)]
    [InlineData(99)]
    public void More_waiting_level_ups_than_levels_begin_at_the_first_level(int waiting)
    {
        Open(level: 3, before: stores => stores.GetSettings<SettingsLevel>().SetPref(SettingsLevel.Key.LEVEL_UP_ACTION, waiting));
        // The panel has to be seen first; waiting only for its absence would succeed before it had
        // ever opened.
        Until(() => World.Find<PanelLevelUp>() != null);
        Until(() => World.Find<PanelLevelUp>() == null);
        Assert.Empty(Errors);
        Assert.InRange(GameEngine.GetSettingsLevel().GetLevelUpAction(), 1, 2);
    }

    [Theory]
    [InlineData("-4", 0, 0)]
    [InlineData("1e30", 3, 9999)]
    public void Stars_and_foods_stay_within_their_bounds(string stored, int stars, int apples) => Open(before: stores =>
    {
        var games = stores.GetSettings<SettingsGames>();
        games.SetPref(SettingsGames.Key.StarsOpenedCountForLevels, $$"""{"0":{{stored}}}""", "Crushwick");
        games.SetPref(SettingsGames.Key.StarsOpenedCountForGame, $$"""{"Crushwick":{{stored}}}""");
        Assert.Equal(stars, games.GetStarsOpenedCountForLevel(TGame.Crushwick, [0]));
        Assert.Equal(stars * games.GetLevelHolderList(TGame.Crushwick).Length, games.GetStarsOpenedCountForGame([TGame.Crushwick]));

        var fridge = stores.GetSettings<SettingsFridge>();
        fridge.SetPref(SettingsFridge.Key.FOOD_ELEMENT, $$"""[{"tFood":"Apple","count":{{stored}}}]""");
        Assert.Equal(apples, fridge.GetFoodCount(TFood.Apple));
    });

    [Fact]
    public void Parameters_that_cannot_be_opened_cost_one_warning()
    {
        var folder = Directory.CreateTempSubdirectory("parameters").FullName;
        App.DataFolder = folder;
        try
        {
            // The lock ends with the try block, before the folder is deleted in finally.
            using var locked = File.Open(Path.Combine(folder, "parameters.json"), FileMode.Create, FileAccess.Write, FileShare.None);
            Open();
            Seconds(1);
            Open();
            Assert.Same(FreeRoam, Main.GetActiveManager());
            Assert.Single(Warnings, warning => warning.Contains("parameters.json"));
        }
        finally
        {
            App.DataFolder = "";
            Directory.Delete(folder, recursive: true);
        }
    }
}
