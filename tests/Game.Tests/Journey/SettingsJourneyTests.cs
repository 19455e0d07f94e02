/*
 * Checks the rules of saved island progress: explored tiles, secrets, stars, level bounds and the
 * drawing of riddles. The tests write to the settings and read them back without opening a scene.
 * Several depend on the first island's contents, which are 128 slots, two chests and one gift.
 */
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.Progression;
using static KAVRO.Journey.SettingsJourneyCollectingQuests;
using Standing = KAVRO.Journey.TJourneyMapTileObstacle;

namespace KAVRO.Tests.Journey;

public class SettingsJourneyTests : IslandTest
{
    [Fact]
    public void Explored_tiles_count_once_and_the_first_seven_for_nothing()
    {
        // The seven free tiles out of 128 slots are 0.0547, which is reported as 0.05.
        Assert.Equal(0.05f, Store.GetMapExploredPercent(Islands, 0));
        Store.AddTilesExplored(Islands, 0, [3, 40, 40, 41]);
        Store.AddTilesExplored(Islands, 0, [41]);
        // Tile 3 is already among the free seven and 40 comes twice, yet both are listed once.
        // Added tiles come before the free ones, and the next island has no free tiles.
        Assert.Equal([40, 41, 1, 2, 3, 4, 5, 6, 7], Store.GetTilesExploredList(Islands, 0));
        Assert.Empty(Store.GetTilesExploredList(Islands, 1));
    }

    [Fact]
    public void A_journey_is_complete_when_every_level_in_reach_has_given_up_its_secrets()
    {
        Store.SetSecretPickedUp(Islands, 0, 21, Standing.Chest);
        // The same chest again must not count as the second one, or the gift below would already
        // complete the island.
        Store.SetSecretPickedUp(Islands, 0, 21, Standing.Chest);
        Store.SetSecretPickedUp(Islands, 0, 46, Standing.Gift);
        Assert.True(Store.IfHasNotCompletedLevel(Islands));
        Store.SetSecretPickedUp(Islands, 0, 27, Standing.Chest);
        Assert.False(Store.IfHasNotCompletedLevel(Islands));
        // A higher player level brings another island into reach, so a finished journey becomes
        // unfinished again.
        Saved<SettingsLevel>().SetCurrentLevel(3);
        Assert.True(Store.IfHasNotCompletedLevel(Islands));
    }

    [Fact]
    public void Stars_are_in_reach_on_opened_levels_and_a_host_has_opened_all()
    {
        // Levels count from 0, so this opens two of them, and at three stars each they make 6.
        Store.SetLastOpenedLevel(Islands, 1);
        Assert.Equal(6, Store.GetStarsAvailableCountForJourney(6, [Islands, TJourney.Journey2]));
        PermissionsSystem.GetInstance().ActivateGuest();
        Assert.Equal(9, Store.GetStarsAvailableCountForJourney(6, [Islands, TJourney.Journey2]));
        // The permissions are a shared instance, so the player's role is put back for whatever
        // runs next.
        PermissionsSystem.GetInstance().ActivatePlayer();
    }

    [Fact]
    public void There_is_no_level_before_the_first()
    {
        Store.SetLastPlayedJourney(Islands, -7);
        Store.SetLastPlayedLevel(Islands, -7);
        Store.SetLastOpenedLevel(Islands, -7);
        // Negative levels are raised to 0 by all three setters.
        Assert.Equal((0, 0, 0), (Store.GetLastPlayedLevel(), Store.GetLastPlayedLevel(Islands), Store.GetLastOpenedLevel(Islands)));
    }

    [Fact]
    public void No_task_asks_for_the_walk() =>
        Assert.All(Enumerable.Range(0, 100), level => Assert.Equal(Islands, Store.GetRandomJourney(level)));

    [Fact]
    public void Every_riddle_comes_before_one_comes_again()
    {
        var riddles = Saved<SettingsJourneyCollectingQuests>();
        Assert.Equal(
            Enum.GetValues<QuestType>().Except([QuestType.None, QuestType.QuestSimilarToys]),
            Enumerable.Range(0, 15).Select(_ => riddles.GetQuestTypeNext()).Order());
    }
}
