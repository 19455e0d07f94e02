/*
 * Checks the first walk from its road to its end: how map stretches join, how points dress the
 * toys, how the crowd keeps its distance and what the way home shows. Apart from the road test,
 * which works on map data alone, the tests open the scene and mostly drive it with Solve and
 * Await. The toys follow at a greater z than the dog, so limits on the crowd are differences in z
 * from the dog to a toy.
 */
using KAVRO.Customization;
using KAVRO.Journey;
using KAVRO.Journey.Collecting;
using KAVRO.Progression;
using KAVRO.Toys;
using static KAVRO.Journey.Collecting.GameEngineJourneyCollecting;
using static KAVRO.Toys.TToyInventorySlotType;

namespace KAVRO.Tests.Journey;

public class WalkTests : WalkTest
{
    /// <summary>
    /// The world length of one pixel when half the picture's height is 960 pixels.
    /// </summary>
    const float Pixel = JourneyCollectingScene.HalfHeight / 960;

    static Vector3 Dog => World.Find<ControllerJourneyPlayer>()!.Node.Position;
    /// <summary>
    /// Builds a new array at every call, so a kept result is a snapshot that can be compared with a
    /// later one.
    /// </summary>
    static Vector3[] Places => [.. Walk.GetToys().Select(holder => holder.controllerToy.Node.Position)];

    static int Wearing(TToyInventorySlotType slot) => Walk.GetToys().Count(holder => holder.toy.GetToyInventory(slot) != null);

    [Fact]
    public void Stretches_join_without_hole_or_overlap_and_leave_the_lane_free()
    {
        var first = new JourneyMapCollecting1();
        JourneyMapConstructorBase[] road = [first, first.GetNextMapPart(500, -10), first.GetNextMapPart(1000, -20)];
        // Places are relative to their own stretch, so its z start is added before stretches are
        // compared.
        var cells = road.SelectMany(part => part.GetCells().Select(cell =>
            (cell.Tile, Place: cell.Place + new Vector2(0, part.GetMapZStart())))).ToList();

        Assert.Equal(Enumerable.Range(1, 625), cells.Select(cell => cell.Tile.GetSid()));
        Assert.Equal(127, cells.Single(cell => cell.Tile.IfStartingTale()).Tile.GetSid());
        // As many different places as tiles means that no two overlap.
        Assert.Equal(625, cells.DistinctBy(cell => cell.Place).Count());
        Assert.Equal(35, cells.Count(cell => cell.Place.X == 14));

        var plants = cells.FindAll(cell => cell.Tile.GetTJourneyMapTileObstacle() != TJourneyMapTileObstacle.None);
        Assert.Equal(21 + 16 + 16, plants.Count(cell => cell.Place.X is 11 or 12));
        Assert.Equal(25 + 20 + 20, plants.Count(cell => cell.Place.X is 16 or 17));
        // Columns 13 to 15 are the lane, with plants standing on both sides of it.
        Assert.DoesNotContain(plants, cell => cell.Place.X is >= 13 and <= 15);
    }

    [Fact]
    public void Points_go_by_the_answers_left_and_dress_skins_first_then_hats_then_weapons()
    {
        Open();
        // A riddle gives 3 points less one per mistake, so this one gives a single point and
        // dresses one toy.
        Solve(mistakes: 2);
        Assert.Equal(-3.9f, Dog.Z, 3);
        Assert.NotNull(Walk.GetToys()[^1].toy.GetToyInventory(SlotSkinMonsterDefault));
        Solve(mistakes: 1);
        Assert.Equal(3, Wearing(SlotSkinMonsterDefault));
        // Four perfect answers bring the 3 points so far to 15, which is a skin for all 12 toys
        // and 3 hats.
        for (var i = 0; i < 4; i++)
            Solve();
        Assert.Equal([12, 3, 0], new[] { SlotSkinMonsterDefault, Accessory0, Weapon0 }.Select(Wearing));
        Assert.DoesNotContain(Walk.GetToys(), holder => holder.toy.GetToyInventory(SlotSkinMonsterDefault)!.colorIndex is 0 or 3);
        // the first monster, and those of the last two riddles
        Assert.Equal(3, World.All<ControllerToyMonsterBase>().Count);

        // One more point and six perfect answers make 34 after 13 riddles, which leaves 2 of the
        // 36 things to give and the walk unfinished.
        Solve(mistakes: 2);
        for (var i = 0; i < 6; i++)
            Solve();
        var games = Walk.GetSelector().GetSettings<SettingsGames>();
        Assert.False(games.GetIsJourneyCollectingCompleted());

        // three points, and only two things left to give
        Solve();
        Seconds(8);
        Assert.Equal(12, Wearing(Weapon0));
        // The spare point must not ask for another riddle, so the walk ends at fourteen.
        Assert.Equal(14, Walk.GetQuestsCount());
        Assert.True(games.GetIsJourneyCollectingCompleted());
        Assert.Empty(Walk.GetSelector().GetSettings<SettingsToys>().GetToys(TToyTeam.Friends, TToyContainer.JourneyCollecting));
    }

    [Fact]
    public void An_answer_that_has_gone_counts_no_more()
    {
        Open();
        Await(PlayerState.QuestInProcess);
        var right = Riddle.GetButtonsAll().Single(button => button.IfCorrect());
        Click(right.Node);
        // Clicked again after it was answered. Had it counted twice, there would be more than 3
        // points.
        Click(right.Node);
        Assert.Equal(3, World.Find<PanelJourneyCollectingMain>()!.GetPointsCanUse());
    }

    [Fact]
    public void No_toy_falls_out_of_the_picture_on_a_run()
    {
        // Taken off the upper limit so that the whole toy stays in view and not just its foot.
        const float toyHeight = 0.7f;
        Open();
        for (var riddle = 0; riddle < 3; riddle++)
        {
            Solve();
            Await(PlayerState.MoveToQuestEnd);
            Assert.All(Places, place => Assert.InRange(place.Z - Dog.Z, 1, JourneyCollectingScene.HalfHeight - toyHeight));
        }
    }

    /// <summary>The studio opens from the title, and a home from the dark.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Before_there_is_a_dog_nothing_covers_the_title_on_the_way_home(bool hasDog)
    {
        Open();
        Selector.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(hasDog);
        var completed = World.Find<PanelJourneyCollectingCompleted>(inactive: true)!;
        completed.Enable();
        Seconds(1);
        Click(completed.Node);
        float cover = 0;
        // The condition also samples the loader's opacity each time it is asked, because the
        // loader may be gone once the home is open. The last value seen is the one that is judged.
        Until(() =>
        {
            if (World.Find<PanelSceneLoader>() is { } loader)
                cover = loader.Node.Find("substrateLvl2")!.Object.Get<UiImage>()!.Colour.A;
            return Scenes.Current == "Home";
        });
        Assert.Equal(hasDog, cover > 0);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_crowd_comes_to_rest_behind_the_dog_and_in_the_picture_without_merging(int seed)
    {
        Open(seed);
        for (var riddle = 0; riddle < 3; riddle++)
        {
            Await(PlayerState.QuestInProcess);
            Seconds(3);
            var places = Places;
            Assert.All(places, place => Assert.InRange(place.Z - Dog.Z, 1, JourneyCollectingScene.HalfHeight - 0.7f));
            // Every toy is at distance 0 from itself, so exactly one match means that no other is
            // nearer than 0.55.
            Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < 0.55f));
            for (var frame = 0; frame < 20; frame++)
            {
                Frames(1);
                // Measured from one frame to the next, so slow drift is allowed but trembling of
                // more than a quarter of a pixel is not.
                Assert.All(places.Zip(Places, Vector3.Distance), moved => Assert.InRange(moved, 0, Pixel / 4));
                places = Places;
            }
            Solve();
        }
    }
}
