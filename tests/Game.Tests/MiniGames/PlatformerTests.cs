/*
 * Plays the platformer's levels through keys, buttons and pauses, and checks layout, steering,
 * lives, and the rules of single level types. Most tests call Start, which runs just past the
 * countdown, or Open where the countdown itself matters, and then step time and read the hero, the
 * panels or the screen. Some move the hero or a cloud directly to reach a far place at once. Two
 * modifiers, for forces and for drifting, are tried on bare nodes by calling their Update without
 * the game.
 */
using KAVRO.Framework;
using KAVRO.MiniGames;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.Platformer.CloudJump;
using KAVRO.MiniGames.Platformer.RocksJump;
using KAVRO.Play;
using KAVRO.Progression;
using Numbers = KAVRO.MiniGames.Platformer.Numbers;

namespace KAVRO.Tests.MiniGames;

public class PlatformerTests : PlatformerTest
{
    static int Lives => World.Find<PanelGamesMainHorizontal>()!.GetLifesCount();

    /// <summary>
    /// The key goes down and up before any frame runs, so even a press of no length must be
    /// noticed. The two frames let it take effect.
    /// </summary>
    static void Press(KeyName key)
    {
        Input.PutKey(key, true);
        Input.PutKey(key, false);
        Frames(2);
    }

    static bool Shows(string name) => Finder.Find(name) != null;

    /// <summary>
    /// The rows fit four fifths of factor times points, rounded down: 7 gives 5.6 and pays 5, and
    /// 0.39 * 100 = 39 gives 31.2 and pays 31.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 7, 5)]
    [InlineData(1, 10, 8)]
    [InlineData(0.39f, 100, 31)]
    public void Points_pay_coins(float factor, int points, int coins) => Assert.Equal(coins, Numbers.Coins(factor, points));

    [Theory]
    [InlineData(0, false, 16, 270.28f, -1.32f)]
    [InlineData(1, true, 12, 1.38f, 196.68f)]
    [InlineData(2, false, 20, 352.64f, -63.08f)]
    [InlineData(3, false, 16, 270.28f, -1.32f)]
    [InlineData(4, true, 20, 1.38f, 360.52f)]
    [InlineData(6, true, 20, 1.38f, -350.52f)]
    [InlineData(7, false, 22, 393.16f, -1.32f)]
    [InlineData(8, false, 20, 352.64f, -63.08f)]
    [InlineData(10, true, 10, 1.38f, 155.72f)]
    [InlineData(11, false, 20, 352.2f, -1.32f)]
    [InlineData(12, false, 16, 270.28f, -1.32f)] // no level: the forest
    public void A_level_is_laid_out_and_the_screen_stands_again_after_it(
        int level, bool isTurned, int backs, float flagX, float flagY)
    {
        // The width is 1920 in upright levels too; only the turned flag tells them apart. Opening
        // another game must put both back, or that game would inherit this one's screen.
        Start(level);
        Assert.Equal((1920, isTurned), (Screen.Width, Screen.Turned));
        Assert.Equal(backs, World.All<ControllerBack>().Count);
        var flag = World.Find<ControllerFinishFlag>()!.Node.Position;
        Assert.Equal(flagX, flag.X, 0.01f);
        Assert.Equal(flagY, flag.Y, 0.01f);
        Assert.InRange(Lives, 2, 5);
        Scenes.Open("Crushwick");
        Assert.Equal((1080, false), (Screen.Width, Screen.Turned));
    }

    [Fact]
    public void The_countdown_begins_at_four_stands_still_in_a_pause_and_frees_the_buttons()
    {
        Open(7);
        Frames(2);
        Assert.Equal("4", Finder.TextOf(Finder.Find("countdownText")!));
        // The space key is pressed while the count still runs and must leave the hero idle.
        Seconds(1.5);
        Press(KeyName.Space);
        Assert.Equal(ControllerPlayer.PlayerState.IDLE, Hero.GetPlayerState());
        Game.PauseGame(isFail: false, isWin: false);
        Seconds(5);
        Assert.Equal("3", Finder.TextOf(Finder.Find("countdownText")!));
        Game.ResumeGame();
        // Without the pause, about 3.9 seconds have run by the next line and the hero still
        // stands; 0.3 more takes it past four and it moves. The five paused seconds must not
        // count.
        Seconds(2.3);
        Assert.False(Hero.IfMoveing());
        Seconds(0.3);
        Assert.True(Hero.IfMoveing());
    }

    [Fact]
    public void After_a_pause_keys_work_at_once()
    {
        Start(7);
        Seconds(1);
        Game.PauseGame(isFail: false, isWin: false);
        Seconds(1);
        // Pressed during the pause, this key must be dropped rather than kept for the first frame
        // after it. The second press then has to work at once, with no countdown in between.
        Press(KeyName.Space);
        Game.ResumeGame();
        Frames(1);
        Assert.NotEqual(ControllerPlayer.PlayerState.JUMP, Hero.GetPlayerState());
        Press(KeyName.Space);
        Assert.Equal(ControllerPlayer.PlayerState.JUMP, Hero.GetPlayerState());
    }

    [Fact]
    public void Counted_in_again_after_buying_lives_a_player_can_pause_and_no_press_is_kept()
    {
        Start(5);
        // The gems pay for the pack of lives bought below, so they must be there before the button
        // is clicked.
        Saved.Get<SettingsItems>().SetItem(TItem.Gems, 99);
        Seconds(3);
        // Damage is repeated with a little time between until the panel shows no lives, which
        // brings up the offer.
        while (Lives > 0)
        {
            Hero.Damage();
            Seconds(0.1);
        }
        Seconds(1);
        Finder.Find("pack5Button")!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Seconds(0.5);
        // The position is taken at the start of the new countdown. Button and key presses, a pause
        // and three more seconds follow, and x must still be exactly the same; only the press
        // after that may move the hero.
        var place = Hero.Node.Position;
        World.All<ButtonPlayerControl>().ForEach(button => button.OnPointerDown(new()));
        Press(KeyName.Right);
        Game.PauseGame(isFail: false, isWin: false);
        Seconds(5);
        Assert.True(Shows("pauseState"));
        Game.ResumeGame();
        Seconds(1);
        Assert.True(Shows("countdownText"));
        Seconds(2);
        Assert.Equal(place.X, Hero.Node.Position.X);
        Press(KeyName.Right);
        Seconds(2);
        Assert.True(Hero.Node.Position.X > place.X + 2);
    }

    [Theory]
    [InlineData(0, "buttonBottomLeft", "buttonBottomRight", "buttonBottomRight", "buttonBottomLeft")]
    [InlineData(2, "buttonBottomLeft", "buttonBottomRight", "buttonBottomRight", "")]
    [InlineData(5, "buttonBottomLeft", "buttonBottomRight", "buttonBottomRight", "")]
    [InlineData(1, "buttonBottomRight", "buttonTopRight", "", "")]
    public void Keys_press_the_buttons_as_the_player_sees_them(int level, string left, string right, string up, string down)
    {
        // Names are joined as buttons go down, so a key that reached two buttons would show both.
        // An empty name in the table means that the key does nothing on this level. In the upright
        // level 1 the right key works buttonTopRight, since the picture is turned.
        Start(level);
        var pressed = "";
        foreach (var button in World.All<ButtonPlayerControl>())
            button.OnDownAction += _ => pressed += button.Node.Name;
        (KeyName, string)[] table =
        [
            (KeyName.Left, left), (KeyName.A, left), (KeyName.Right, right), (KeyName.D, right),
            (KeyName.Up, up), (KeyName.W, up), (KeyName.Space, up), (KeyName.Down, down), (KeyName.S, down),
        ];
        foreach (var (key, button) in table)
        {
            pressed = "";
            Press(key);
            // The key stands on both sides of the comparison only so that a failure names it.
            Assert.Equal((key, button), (key, pressed));
        }
    }

    [Fact]
    public void The_later_of_two_keys_steers_and_only_its_release_stops()
    {
        // Each row is one change of a key and the direction expected after it. Letting go of left
        // while right is held keeps the hero going right, and only the last release brings it to a
        // full stop.
        Start(6);
        (KeyName Key, bool Down, int Way)[] table =
            [(KeyName.Left, true, -1), (KeyName.Right, true, 1), (KeyName.Left, false, 1), (KeyName.Right, false, 0)];
        foreach (var (key, down, way) in table)
        {
            Input.PutKey(key, down);
            Frames(2);
            var before = Hero.Node.Position.X;
            Frames(5);
            Assert.Equal(way, MathF.Sign(Hero.Node.Position.X - before));
        }
    }

    [Fact]
    public void A_key_that_is_held_since_the_countdown_steers_from_the_start()
    {
        Open(6);
        Input.PutKey(KeyName.Left, true);
        // Just before the count ends the hero has not moved at all. By 0.6 seconds later it is
        // about 2 to the left, though the key was never pressed again.
        Seconds(3.9);
        Assert.Equal(0, Hero.Node.Position.X);
        Seconds(0.6);
        Assert.InRange(Hero.Node.Position.X, -2.1f, -1.8f);
    }

    [Fact]
    public void At_the_top_of_the_trees_the_hero_is_sent_left_and_no_key_brings_it_back()
    {
        Start(4);
        Seconds(1);
        // The hero is lifted to some seven units below this level's flag at 360.52, which saves
        // the long climb. Pressing right afterwards must not change the side.
        Hero.Node.LocalPosition = Hero.Node.LocalPosition with { Y = 353.3f };
        Seconds(1.2);
        Press(KeyName.Right);
        Seconds(1);
        Assert.Equal(-2.78f, Hero.Node.Position.X, 0.01f);
    }

    [Fact]
    public void A_key_that_is_held_when_the_buttons_go_off_is_let_go()
    {
        Start(6);
        var buttons = World.Find<PanelPlayerControl>()!;
        var letGo = 0;
        // The key is never released in this test, so the single call has to come from the buttons
        // being switched off near the finish. The check after three frames shows that merely
        // holding the key does not cause it.
        buttons.OnButtonTopRightUpAction += () => letGo++;
        Input.PutKey(KeyName.Right, true);
        Frames(3);
        Assert.Equal(0, letGo);
        Hero.Node.LocalPosition = new(0, -345, 0);
        Seconds(1);
        Assert.False(buttons.GetButtonTopRight().IfActive());
        Assert.Equal(1, letGo);
    }

    [Fact]
    public void A_hit_costs_one_life_and_the_hero_alone_blinks_six_times()
    {
        Start(5);
        var lives = Lives;
        var body = Hero.Object.GetBelow<MeshRenderer>()!;
        var coat = body.Materials[0].Colour;
        var blinks = 0;
        Hero.Damage();
        for (var frame = 0; frame < 120; frame++)
        {
            var wasPale = body.Colour.G > 0.8f;
            Frames(1);
            // A blink is counted when green falls from above 0.8 to 0.8 or less between two
            // frames, so each pale phase counts once, however long it lasts.
            blinks += wasPale && body.Colour.G <= 0.8f ? 1 : 0;
            // The blink must lie in the renderer's own colour; the material has to stay as it was
            // in each frame.
            Assert.Equal(coat, body.Materials[0].Colour);
        }
        Assert.Equal(6, blinks);
        Assert.Equal((lives - 1, Colour.White, false), (Lives, body.Colour, Hero.IfInDamageState()));
    }

    [Fact]
    public void A_fall_from_any_height_ends_on_the_floor()
    {
        World.Add(ControllerGround.Build().Node);
        var thing = World.Add(new SceneNode("Thing"));
        Frames(1);
        // A fast fall moves far in one step and could pass through the floor. A hundred heights,
        // half a unit apart, make the last step end at different distances from it.
        for (var height = 140f; height < 190; height += 0.5f)
        {
            thing.LocalPosition = new(5, height, 0);
            var forces = new ModifierForce2D(thing, 0.58f, 1);
            forces.SetGravity(ModifierForce2D.ForceSide.DOWN);
            for (var frame = 0; frame < 600; frame++)
                forces.Update();
            Assert.True(forces.IfOnGround(), $"from {height}");
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(8)]
    public void On_the_slope_a_jump_never_takes_the_dogs_ears_out_of_the_picture(int level)
    {
        // The hero's position lies below its ears, so this height is added before the point is
        // projected. In the viewport 1 is the upper edge: the limit of 0.98 keeps the ears in the
        // picture, and 0.8 proves that the jump took place.
        const float earsAboveOrigin = 4.1f;
        Start(level);
        Seconds(7);
        Press(KeyName.Up);
        var highest = 0f;
        for (var frame = 0; frame < 120; frame++)
        {
            Frames(1);
            highest = MathF.Max(highest, Camera.Main!.ToViewport(Hero.Node.Position + earsAboveOrigin * Vector3.UnitY).Y);
        }
        Assert.InRange(highest, 0.8f, 0.98f);
    }

    [Fact]
    public void A_landing_far_below_the_last_bounce_hurts_and_a_weak_cloud_breaks_for_a_while()
    {
        Start(10);
        var cloud = World.All<ControllerCloud>()[0];
        // The other clouds are moved 100 aside, so the hero can only bounce on the one placed
        // under it.
        foreach (var other in World.All<ControllerCloud>().Skip(1))
            other.Node.LocalPosition += 100 * Vector3.UnitX;
        cloud.Node.LocalPosition = new(0, -1.5f, 0);
        var lives = Lives;
        Seconds(1.6);
        Assert.True(cloud.IfWeakState());
        // what was made meanwhile is out of reach
        Seconds(1.8);
        // The broken cloud lets the hero through. No life is lost yet at 3.4 seconds, one is by
        // 5.8, and by 6.6 the cloud must bear again.
        Assert.False(cloud.Get<Collider>()!.Solid);
        Assert.Equal(lives, Lives);
        Seconds(2.4);
        Assert.Equal(lives - 1, Lives);
        Seconds(0.8);
        Assert.True(cloud.Get<Collider>()!.Solid);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(9)]
    public void The_row_of_rocks_can_always_be_hopped(int level)
    {
        Start(level);
        var row = new SortedDictionary<int, bool>();
        // Rocks appear as the hero gets near, so it is carried along in steps of 5 and what exists
        // is noted at each stop.
        for (var x = 0; x < 160; x += 5)
        {
            Hero.Node.LocalPosition = new(x, 8, 0);
            Frames(1);
            // A place is the distance from the first rock at 11.29 in steps of 2.52, so a rock at
            // 18.85 has number 3. One collider means a free rock; any further one means that
            // something is on it.
            foreach (var rock in World.All<ControllerRocksForJump>())
                row[(int)MathF.Round((rock.Node.Position.X - 11.29f) / 2.52f)] = rock.Object.AllBelow<Collider>().Count == 1;
        }
        // Free rocks become o, occupied ones x and missing ones a space. The range stops before
        // the highest number, so the last rock seen is left out.
        var places = string.Concat(Enumerable.Range(0, row.Keys.Max())
            .Select(i => !row.TryGetValue(i, out var isFree) ? ' ' : isFree ? 'o' : 'x'));
        Assert.StartsWith("ooooo ", places);
        Assert.Contains('x', places);
        // A hop can pass over one bad place but not two, so no gap or occupied rock may stand next
        // to another.
        Assert.DoesNotMatch("[x ][x ]", places);
    }

    [Fact]
    public void Who_dawdles_on_the_rocks_is_thrown_on_for_a_life()
    {
        Start(5);
        Seconds(2.5);
        var lives = Lives;
        for (var hop = 0; hop < 2; hop++)
        {
            Press(KeyName.Left);
            Seconds(1.9);
        }
        var stand = Hero.Node.Position.X;
        // Two hops end on rock 3, at 11.29 + 7.56 = 18.85.
        Assert.Equal(11.29f + 3 * 2.52f, stand, 0.01f);
        // Waiting 4.5 seconds is still free, and 7 in all costs a life and carries the hero one
        // rock on, to 21.37.
        Seconds(4.5);
        Assert.Equal(lives, Lives);
        Seconds(2.5);
        Assert.Equal(lives - 1, Lives);
        Assert.Equal(stand + 2.52f, Hero.Node.Position.X, 0.01f);
    }

    [Fact]
    public void A_drift_keeps_within_its_bounds_and_turns_by_its_timer()
    {
        var thing = World.Add(new SceneNode("Thing", 9, 0, 0));
        var drift = new ModifierChaoticMovement(thing);
        Frames(1);
        // Until a movement is enabled, an update leaves the node where it is.
        drift.Update();
        Assert.Equal(9, thing.Position.X);
        // With both x bounds at 2 the node is pinned there from the first update, though it stood
        // at 9. The y bounds are too wide to be reached, so only the timer turns it: speed 1 for 2
        // seconds gives a farthest distance of 2.
        drift.EnableMove(new()
        {
            moveType = ModifierChaoticMovement.MoveType.HORIZONTAL_VERTICAL,
            speedX = 1,
            minX = 2,
            maxX = 2,
            speedY = 1,
            minY = -50,
            maxY = 50,
            changeYDirrectionByTimer = true,
            changeYDirrectionByTimerDelay = 2,
        });
        var farthest = 0f;
        for (var frame = 0; frame < 600; frame++)
        {
            drift.Update();
            Assert.Equal(2, thing.Position.X);
            farthest = Math.Max(farthest, MathF.Abs(thing.Position.Y));
        }
        Assert.Equal(2, farthest, 0.05f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    public void Frames_in_which_nothing_comes_or_goes_make_no_garbage(int level)
    {
        Start(level);
        Seconds(2);
        var clean = 0;
        for (var frame = 0; frame < 300; frame++)
        {
            // Bytes are counted for this thread only and around one frame at a time. At least 240
            // of the 300 frames must allocate nothing; the other 60 are left for things that come
            // or go.
            var before = GC.GetAllocatedBytesForCurrentThread();
            World.Frame();
            clean += GC.GetAllocatedBytesForCurrentThread() == before ? 1 : 0;
        }
        Assert.InRange(clean, 240, 300);
    }

    [Fact]
    public void A_path_of_no_length_shows_its_start()
    {
        Start(0);
        // Start and end are both 5, so there is no length to divide by. The slider must stand at
        // its start instead of at an undefined position.
        World.Find<PanelGamePathStateHorizontal>()!.SetTarget(Hero.Node, 5, 5, PanelGamePathStateBase.Direction.X);
        Frames(1);
        Assert.Equal(new(-234, -126), World.Find<ControllerGamePathSlider>()!.Rect.AnchoredPosition);
    }

    [Fact]
    public void A_level_can_be_built_anew_in_its_scene()
    {
        Start(0);
        Seconds(3);
        // The level is replayed without opening the scene again, so what the first run left behind
        // would still be there. Sixteen backs, the number of a fresh level 0, show that the old
        // ones are gone.
        Game.ActionLevelReplay();
        Seconds(4.5);
        var start = Hero.Node.Position;
        Press(KeyName.Space);
        Seconds(0.5);
        Assert.Equal(16, World.All<ControllerBack>().Count);
        // The new run does not begin again at 0: the hero is already beyond 270.28, where the
        // first run's flag stood.
        Assert.InRange(start.X, 286, 290);
        Assert.True(Hero.Node.Position.Y > start.Y + 2);
        Assert.True(Shows("buttonPause"));
    }
}
