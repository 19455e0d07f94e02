/*
 * Plays levels of the fruit game and checks its rules: points and coins, stars, the fruit and its
 * flight, the dog, the hand that helps and the end of time. Open saves the level and the owned
 * stars and then loads the scene, so whatever a test wants saved has to be saved before it. After
 * that a test runs frames, presses places in the world and reads the state of the objects. Some
 * tests need no scene and ask the number tables, maps or sprite containers directly.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.MiniGames.FruitTap;
using KAVRO.Play;
using KAVRO.Progression;
using Numbers = KAVRO.MiniGames.FruitTap.Numbers;

namespace KAVRO.Tests.MiniGames;

public class FruitGameTests : WorldTest
{
    static PanelGamesMainHorizontal Hud => World.Find<PanelGamesMainHorizontal>()!;
    static string? TimeShown => Finder.TextOf(Finder.Find("timerText")!);
    /// <summary>
    /// Fruits that are not shown stay in the world, so they are filtered out here. Each call builds
    /// a new list, which can be compared with an earlier one.
    /// </summary>
    static List<ControllerFruitBase> Flying => World.All<ControllerFruitBase>().FindAll(fruit => fruit.IfShown());

    static void Open(int level, int starsOwned = 0)
    {
        var games = Saved.WithoutScene().GetSettings<SettingsGames>();
        games.SetLastPlayedGame(TGame.Crushwick, level);
        games.SetStarsOpenedCountForLevel(TGame.Crushwick, level, starsOwned);
        Scenes.Open("Crushwick");
        Frames(1);
    }

    static bool Shows(string name) => Finder.Find(name) != null;

    static void Score(int points) => Hud.AddPoints(points, (UiRect?)null, 5, 0);

    /// <summary>
    /// Stops when the clock shows 0:00, or without a failure after 3600 frames, which is one
    /// minute.
    /// </summary>
    static void RunOutOfTime()
    {
        for (var frame = 0; frame < 3600 && TimeShown != "0:00"; frame++)
            World.Frame();
    }

    /// <summary>
    /// Button down and up both come before the one frame, so the game gets a whole tap within it.
    /// </summary>
    static void Press(Vector3 place)
    {
        Input.PutButton(0, true, Eyes.PixelOf(place));
        Input.PutButton(0, false, Eyes.PixelOf(place));
        Frames(1);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(25, 8)]
    [InlineData(75, 24)]
    [InlineData(109, 34)]
    [InlineData(110, 35)]
    [InlineData(400, 35)]
    public void Points_pay_coins(int points, int coins) => Assert.Equal(coins, Numbers.Coins(points));

    [Fact]
    public void The_first_star_of_every_level_pays_at_least_a_cheap_food() =>
        Assert.All(Saved.WithoutScene().GetSettings<SettingsGames>().GetLevelHolderList(TGame.Crushwick),
            level => Assert.InRange(Numbers.Coins(level.points[0]), 5, 40));

    [Fact]
    public void Every_level_has_a_map()
    {
        var levels = Saved.WithoutScene().GetSettings<SettingsGames>().GetLevelHolderList(TGame.Crushwick).Length;
        Assert.All(Enumerable.Range(0, levels), level => Assert.NotEmpty(MapBase.OfLevel(level).GetSpawnProperties()));
    }

    [Fact]
    public void The_result_shows_the_dog_as_the_player_has_dressed_it()
    {
        var worn = Saved.WithoutScene().GetSettings<SettingsCustomizationPlayer>();
        // Both choices are saved before the scene opens. The third head appears as Hat3 in the
        // sprite's name, and the parts left alone appear as number 1.
        worn.SaveMakeCustomizationActive(TCustomizationElement.Skin, SettingsCustomizationPlayer.TSkin.Skin4);
        worn.SaveMakeCustomizationActive(TCustomizationElement.Head, SettingsCustomizationPlayer.THead.Head3);
        Open(0);
        Finder.Find("buttonPause")!.Object.GetBelow<ButtonController>()!.OnPointerClick(new());
        Seconds(1);
        Assert.EndsWith("Skin4Suit1Eyes1Hat3", Finder.Find("pauseState/Dog")!.Object.Get<UiImage>()!.Sprite!.Name);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Every_first_fruit_has_a_hand_but_only_one_is_seen_and_soon(int level)
    {
        Open(level);
        var seconds = 0;
        for (var frame = 0; frame < 20 * 60; frame++)
        {
            Frames(1);
            var hands = World.All<ControllerHandHelper>();
            // Hidden fruits count too: each fruit object in the world has its own hand, seen or
            // not.
            Assert.Equal(World.All<ControllerFruitBase>().Count, hands.Count);
            var seen = hands.Count(hand => hand.Object.GetBelow<SpriteRenderer>()!.Colour.A > 0.5f);
            Assert.InRange(seen, 0, 1);
            // Adds up frames, as seen is 0 or 1. The division by 60 below turns them into whole
            // seconds: a hand must be visible for 8 to 20 of the 20 seconds.
            seconds += seen;
        }
        Assert.InRange(seconds / 60, 8, 20);
    }

    static ControllerGardener Gardener => World.Find<ControllerGardener>()!;
    static string Doing => Gardener.Object.GetBelow<Animator>()!.StateName();

    [Fact]
    public void The_dog_points_until_fruit_is_in_sight_then_jumps_at_three_quick_hits_and_ducks_from_a_tomato()
    {
        Open(2);
        Seconds(2);
        Assert.Equal("Point", Doing);
        // Waits at most 300 frames for a fruit on the screen. A fruit can be shown and still be
        // outside the picture.
        for (var frame = 0; frame < 300 && !Flying.Exists(fruit => Finder.OnScreen(Finder.PixelOf(fruit.Node))); frame++)
            Frames(1);
        Seconds(0.5);
        Assert.Equal("Stand", Doing);

        var fruits = World.Find<GameFramework>()!.GetGameEngineBase().GetSelector().GetManager<ManagerFruits>();
        // Makes a fruit at the origin, gives it a frame to appear and taps it there, so the kind
        // and the time of each hit are fixed.
        void Hit(TFruit kind)
        {
            fruits.CreateControllerFruit(kind, default);
            Frames(1);
            Press(default);
        }
        Hit(TFruit.Apple);
        // The pause parts the first apple from the rest. Pear and cherry are then only two quick
        // hits and leave the dog standing, and the next apple is the third.
        Seconds(2);
        Hit(TFruit.Pear);
        Hit(TFruit.Cherry);
        Frames(10);
        Assert.Equal("Stand", Doing);
        Hit(TFruit.Apple);
        Frames(10);
        Assert.Equal("Cheer", Doing);
        Hit(TFruit.Tomato);
        Frames(10);
        Assert.Equal("Duck", Doing);
    }

    /// <summary>Also for a player who never taps.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void Fruit_never_hides_the_dogs_face_for_long(int level)
    {
        const int Watched = 50 * 60;
        const float FaceRadius = 90;
        Open(level);
        Seconds(3);
        // The dog is seen through a camera of its own, the one with a negative order, so its face
        // has to be projected through that one. The fruits use Eyes.PixelOf, and the two can be
        // compared in pixels.
        var garden = World.All<Camera>().Find(camera => camera.Order < 0)!;
        var head = Gardener.Object.Node.Find("head")!;
        var longest = 0;
        var running = 0;
        var hidden = 0;
        for (var frame = 0; frame < Watched; frame++)
        {
            Frames(1);
            var face = garden.ToScreen(head.ToWorld(new(0, 1, 1))).AsVector2();
            var isHidden = Flying.Exists(fruit => Vector2.Distance(Eyes.PixelOf(fruit.Node.Position), face) < FaceRadius);
            // running counts hidden frames in a row and falls back to 0 as soon as the face is
            // free. The longest run may last 1.5 seconds and all hidden frames together a fifth of
            // the time.
            running = isHidden ? running + 1 : 0;
            hidden += isHidden ? 1 : 0;
            longest = Math.Max(longest, running);
        }
        Assert.InRange(longest / 60f, 0, 1.5f);
        Assert.InRange((float)hidden / Watched, 0, 0.2f);
    }

    [Theory]
    [InlineData(0, 19, "failState")]
    [InlineData(0, 20, "winState")]
    [InlineData(1, 54, "failState")]
    [InlineData(1, 55, "winState")]
    [InlineData(3, 0, "winState")]
    public void A_new_star_wins_or_having_all_and_the_pause_button_can_not_come_between(int starsOwned, int points, string result)
    {
        // The cases put the first star at 20 points and the second at 55. With one star owned, 54
        // points bring nothing new and fail. With all three owned, even 0 points win.
        Open(0, starsOwned);
        Score(points);
        RunOutOfTime();
        // A tap on a visible fruit after the end must not change the points, and the click on
        // pause must not open its panel. First throws if no fruit is on the screen, so the tap can
        // not miss unnoticed.
        Press(Flying.First(fruit => Finder.OnScreen(Finder.PixelOf(fruit.Node))).Node.Position);
        Finder.Find("buttonPause")!.Object.GetBelow<ButtonController>()!.OnPointerClick(new());
        Seconds(1.4);
        Assert.Equal(points, Hud.GetPoints());
        Assert.False(Shows("pauseState") || Shows(result));
        Seconds(0.7);
        Assert.True(Shows(result));
    }

    /// <summary>In one of these frames a batch is due.</summary>
    [Fact]
    public void The_dog_jumps_before_the_tree_behind_it_and_stands_behind_the_one_in_front()
    {
        Open(6);
        var eye = Gardener.Eye;
        foreach (var tree in World.All<ControllerObstacle>())
        {
            var seen = eye.ToScreen(tree.Object.GetBelow<SpriteRenderer>()!.Node.Position);
            var inField = Camera.Main!.ToScreen(tree.Node.Position);
            // The trees are drawn for the dog's camera but belong to places in the field. Both
            // projections must agree to within one pixel, x and y taken together.
            Assert.Equal((inField.X, inField.Y), (seen.X, seen.Y), (a, b) => MathF.Abs(a.X - b.X) + MathF.Abs(a.Y - b.Y) < 1);
            // A smaller Z is nearer to the eye: the tree with sid 0 stands in front of the dog,
            // the others behind it.
            Assert.Equal(tree.GetSid() == 0, seen.Z < eye.ToScreen(Gardener.Node.Position).Z);
        }
    }

    [Fact]
    public void No_fruit_comes_after_the_time_whenever_it_ends()
    {
        // Moves the end of time on by one frame in each of 63 rounds, a little over a second in
        // all.
        for (var frames = 0; frames < 63; frames++)
        {
            Open(0);
            Frames(150 + frames);
            var whistle = new Whistle();
            World.Add(new SceneNode("Whistle") { whistle });
            Seconds(1.3);
            // The count was taken in the very step in which the time ended. After 1.3 seconds it
            // must be the same, so no fruit has come and none has gone.
            Assert.Equal(whistle.Fruits, Flying.Count);
        }
    }

    /// <summary>Ends the time in the next physics step, as the clock does.</summary>
    sealed class Whistle : Component
    {
        public int Fruits;

        protected override void OnPhysicsStep()
        {
            ((GameEngineCrushwick)World.Find<GameFramework>()!.GetGameEngineBase()).TimeOutAction();
            Fruits = Flying.Count;
            // Switches itself off, so that the time ends only once.
            SwitchedOn = false;
        }
    }

    [Theory]
    [InlineData(0, "1 2 2 2 1 2 2 2")]
    [InlineData(6, "0 1 1 1 0 1 1 1")]
    [InlineData(7, "0 1 0 1 1 0 1 1")]
    public void A_rule_carries_fractions_to_its_next_batch(int level, string batches)
    {
        // A rule gives out the whole part of a running sum and keeps the rest. At 1.75 a batch the
        // sums 1.75, 3.5, 5.25 and 7 give 1, 2, 2 and 2. The other rows fit 0.75 and 0.625 a
        // batch.
        var rule = MapBase.OfLevel(level).GetSpawnProperties()[0];
        rule.Initialize();
        foreach (var batch in batches.Split(' '))
        {
            Assert.Equal(int.Parse(batch), rule.GetCreateAmount());
            // After 0.9 seconds nothing is due yet, and after 1.05 the next batch is. The first
            // one is due at once after Initialize.
            Seconds(0.9);
            Assert.Equal(0, rule.GetCreateAmount());
            Seconds(0.15);
        }
    }

    [Fact]
    public void A_level_outside_the_table_is_the_first_and_begins_with_two_empty_seconds()
    {
        Open(11);
        Seconds(1.9);
        Assert.Empty(Flying);
        Seconds(0.2);
        Assert.NotNull(Assert.Single(Flying).Object.GetBelow<ControllerHandHelper>());
        var tiles = World.All<KAVRO.MiniGames.FruitTap.ControllerTile>();
        Assert.Equal(125, tiles.Count);
        Assert.Equal(new Vector3(-7.875f, 9.625f, 0), tiles[0].Node.Position);
        Assert.Equal(new Vector3(6.125f, -11.375f, 0), tiles[^1].Node.Position);
    }

    [Fact]
    public void A_fruit_zigzags_and_goes_straight_into_its_tree()
    {
        Open(2);
        Seconds(2.1);
        var fruit = Assert.Single(Flying);
        var tree = new Vector3(0, -0.875f, 0);
        var sides = new HashSet<int>();
        for (var frame = 0; frame < 1200 && fruit.IfShown(); frame++)
        {
            var way = tree - fruit.Node.Position;
            World.Frame();
            // The cross product of two unit vectors gives the sine of the angle between the flight
            // and the way to the tree, and its sign tells the side. The way is taken before the
            // frame because the frame moves the fruit.
            var off = Vector3.Cross(Vector3.Normalize(way), Vector3.Normalize(fruit.Velocity)).Z;
            if (way.Length() < 4)
                Assert.Equal(0, off, 0.001f);
            else
                sides.Add(Math.Sign(off));
        }
        // Farther than 4 from the tree it must have swerved to both sides and never have flown
        // exactly straight.
        Assert.Equal([-1, 1], sides.Order());
        Assert.InRange(Vector3.Distance(fruit.Node.Position, tree), 0.1f, 0.2f);
        Assert.Equal(0, Hud.GetPoints());
    }

    [Fact]
    public void A_press_smashes_only_the_fruit_in_front_also_below_the_points_bar()
    {
        Open(2);
        Seconds(3.5);
        var behind = Flying[0];
        var front = Flying[1];
        var bar = Camera.Main!.FromScreen(new(1010, 1200, 10));
        // Both fruits lie under the pressed place, the one behind only 0.3 higher, so the press
        // has to choose.
        behind.Node.Position = bar + new Vector3(0, 0.3f, 0);
        front.Node.Position = bar;
        Frames(1);
        Press(bar);
        Assert.Equal((true, false, 1), (behind.IfShown(), front.IfShown(), Hud.GetPoints()));
        // The first of these presses gets the fruit that was left, for the second point. The next
        // one finds nothing and must not score.
        Press(bar);
        Press(bar);
        Assert.Equal(2, Hud.GetPoints());
        Seconds(2.1);
        Assert.Empty(World.All<ControllerFruitSmash>());
    }

    [Fact]
    public void Only_new_fruit_makes_garbage()
    {
        Open(8);
        // Runs long enough for one-time allocations to be over before anything is measured.
        Seconds(40);
        var dirty = new List<string>();
        for (var frame = 0; frame < 480; frame++)
        {
            // This list is made before the first reading, and the next one after the second, so
            // the test's own garbage is not counted.
            var flying = Flying;
            var before = GC.GetAllocatedBytesForCurrentThread();
            World.Frame();
            var made = GC.GetAllocatedBytesForCurrentThread() - before;
            // A fruit shown now but not before the frame excuses that frame, also when it is an
            // old object shown again.
            if (made > 0 && !Flying.Except(flying).Any())
                dirty.Add($"{frame}: {made}");
        }
        Assert.True(dirty.Count == 0, string.Join(", ", dirty));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, 4)]
    [InlineData(4, 4)]
    public void An_index_outside_a_container_is_any_sprite(int index, int kinds)
    {
        // Index 1 gives one and the same sprite, while -1 and 4 fall outside and draw from all
        // four. If the four are equally likely, the chance that 60 draws miss one of them is about
        // one in eight million.
        var tiles = new JourneyMapTilesContainer(TJourneyMapTile.SnowTile, KAVRO.Workshop.Orchard.Trees);
        var trees = new JourneyMapObstacleContainer(TJourneyMapTileObstacle.Tree, KAVRO.Workshop.Orchard.Trees);
        Assert.Equal(kinds, Enumerable.Range(0, 60).Select(_ => tiles.GetTileSprite(index)).Distinct().Count());
        Assert.Equal(kinds, Enumerable.Range(0, 60).Select(_ => trees.GetObstaclesSprite(index)).Distinct().Count());
    }
}
