/*
 * Checks single widgets and helpers, from screen fades, tap blocking and late clicks to
 * flip-books, pools and a waving flag. Most tests put the widget on the canvas through OpenScene;
 * those that need no interface add nodes to the world directly. Time passes through Seconds or
 * Frames, at 60 frames a second, and input is put in through Input, to be delivered by the frames
 * that follow. The flip-book tests share Book, which records the sprite shown in each frame, while
 * their events go into the same Told list as the engine's.
 */
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Framework;

public class WidgetTests : SceneTest
{
    /// <summary>
    /// Builds the fader without a scene. The caller passes panel.Rect to OpenScene, and the opening
    /// fade starts with that.
    /// </summary>
    static (PanelSceneFader Panel, UiImage Cover) Fader()
    {
        var cover = new UiImage { Colour = Colour.Black };
        var panel = new PanelSceneFader();
        _ = new UiRect("Fader") { panel, new CameraScreenFader(cover), new UiRect("Cover") { cover } };
        return (panel, cover);
    }

    [Fact]
    public void A_scene_opens_out_of_the_dark_and_fades_back_almost()
    {
        var (panel, cover) = Fader();
        OpenScene(panel: panel.Rect);
        List<string> told = [];
        panel.OnCameraFadeActivateCompleted += _ => told.Add("dark");
        panel.OnCameraFadeDeactivateCompleted += _ => told.Add("clear");
        // At 1.25 seconds the cover is off and clear, but the event comes only a little later.
        // Whoever waits for it can rely on the cover being gone.
        Seconds(1.15);
        Assert.True(cover.Object.Active);
        Seconds(0.1);
        Assert.Equal((false, 0), (cover.Object.Active, cover.Colour.A));
        Assert.Empty(told);
        Seconds(0.1);
        Assert.Equal(["clear"], told);

        panel.ActivateSceneFade(1, 10);
        Seconds(0.25);
        Assert.Equal(["clear", "dark"], told);
        // The fade back to dark is told as complete although it stops just short of 1.
        Assert.Equal(0.99f, cover.Colour.A);
    }

    [Fact]
    public void A_counter_turns_glassy_while_something_to_be_seen_is_behind_it()
    {
        OpenScene();
        // The counter reaches from 100 to 300. With a radius of 50 the ball at 40 ends at 90,
        // outside, at 60 it touches, and at 360 it begins at 310, outside again.
        var counter = new UiRect("Counter", 200, 0, 200, 100) { new SeeThrough() };
        var isThere = true;
        var ball = new UiRect("Ball", 40, 0, 0, 0) { new KeptInSight(radius: 50, () => isThere) };
        // The ball is added before the counter and so lies behind it.
        Canvas.Node.Add(ball);
        Canvas.Node.Add(counter);
        float Opacity()
        {
            // A second is long enough for the opacity to settle, so a test reads its end value and
            // not a stage between.
            Seconds(1);
            return counter.Object.Get<UiGroup>()!.Opacity;
        }
        Assert.Equal(1, Opacity());
        ball.AnchoredPosition = new(60, 0);
        Assert.InRange(Opacity(), 0.1f, 0.5f);
        ball.AnchoredPosition = new(360, 0);
        Assert.Equal(1, Opacity());
        ball.AnchoredPosition = new(200, 0);
        Assert.InRange(Opacity(), 0.1f, 0.5f);
        // The ball stays behind the counter, but counts no longer once its own condition says no;
        // the same holds below for an inactive object.
        isThere = false;
        Assert.Equal(1, Opacity());
        isThere = true;
        ball.Object.Active = false;
        Assert.Equal(1, Opacity());
    }

    [Fact]
    public void A_fade_may_end_half_way_rest_and_be_replaced()
    {
        var (panel, cover) = Fader();
        OpenScene(panel: panel.Rect);
        var fader = panel.GetSceneFader();
        var told = 0;
        fader.OnCameraFadeDeactivateCompleted += _ => told++;
        // Breaks off the opening fade. Its end is then not told, even after a second.
        fader.ActionSceneFadeChangeImmediate(1);
        Seconds(1);
        Assert.Equal((1, 0), (cover.Colour.A, told));
        // Speed, wait and final opacity: from 1 down to 0.3 at 1 per second, after half a second.
        // The pause falls into the wait, with 0.1 seconds of it left, and the three seconds of
        // rest do not count.
        fader.DeactivateSceneFade(1, 0.5f, 0.3f);
        Seconds(0.4);
        fader.Pause();
        Seconds(3);
        Assert.Equal(1, cover.Colour.A);
        fader.Resume();
        Seconds(0.1 + 0.7 + 0.02);
        Assert.InRange(cover.Colour.A, 0.3f, 0.31f);
        // The cover stays active because it is not fully clear, and the end has not been told yet.
        Assert.Equal((0, true), (told, cover.Object.Active));
        // the end that wasn't told yet is forgotten
        fader.DeactivateSceneFade(10, 0, 0.5f);
        Assert.Equal(0, told);
        Seconds(0.2);
        // Two fades have run and only one end is told, that of the second.
        Assert.Equal((1, 0.5f), (told, cover.Colour.A));
    }

    [Fact]
    public void The_blocker_takes_every_tap_and_the_log_none()
    {
        var button = new ButtonController();
        OpenScene(panel: new UiRect("Button", 100, 100, 200, 200) { button, new UiImage(null, takesTaps: true) });
        // The button's centre lies 100 to the right and 100 up or down from the middle of the
        // screen, so this point hits it.
        var at = Screen.Size / 2 + new Vector2(100);
        Canvas.Log("one");
        Canvas.Log("two");
        Assert.Equal("one\n\rtwo\n\r", World.FindByName("Text")!.Object.Get<UiText>()!.Text);
        Assert.Same(button.Object, Input.At(at));
        Canvas.DisableAllClicks();
        // Blocking twice and releasing once must free the button again: the calls are not counted.
        Canvas.DisableAllClicks();
        // The first part of the path is cut off, so the check does not depend on the name of the
        // node at the top.
        Assert.Equal("PanelBlockAllClicks/Image", Input.At(at)!.Path.Split('/', 2)[1]);
        Canvas.EnableAllClicks();
        Assert.Same(button.Object, Input.At(at));
    }

    /// <param name="every">Seconds from one click to the next.</param>
    [Theory]
    [InlineData(9, 0, 1)]
    [InlineData(0.4, 1.2, 2.2)]
    [InlineData(0.4, 9, 3)]
    public void Late_clicks_reach_nothing_until_the_hand_has_rested(double every, double until, double awaited)
    {
        var clicks = 0;
        var button = new ButtonController();
        OpenScene(panel: new UiRect("Button", 0, 0, 400, 400) { button, new UiImage(null, takesTaps: true) });
        button.OnClickAction += _ => clicks++;
        // AwaitRest is given no place, so the pointer has to be there beforehand.
        Input.PutMove(Screen.Size / 2);
        Frames(1);
        LateClicks.AwaitRest();
        var frames = 0;
        // The loop runs until the place is free again, and the number of frames is then the
        // measured wait. With 0.4 a click falls on every 24th frame.
        for (; LateClicks.Expects(Screen.Size / 2); frames++)
        {
            if (frames / 60.0 <= until && frames % (int)(every * 60) == 0)
                Click(Screen.Size / 2);
            Frames(1);
        }
        Assert.Equal(0, clicks);
        Assert.Equal(awaited, frames / 60.0, 0.1);
    }

    [Fact]
    public void After_a_game_played_all_over_the_screen_nothing_can_be_tapped_until_the_hand_has_rested()
    {
        OpenScene();
        Vector2[] places = [new(60, 60), Screen.Size / 2, Screen.Size - new Vector2(60)];
        // Unlike AwaitRest this bars the whole screen, as the three places far apart show. One
        // click at half a second keeps it barred at 1.0; by 1.2 it is free everywhere.
        LateClicks.AwaitRestAnywhere();
        Seconds(0.5);
        Assert.All(places, place => Assert.True(LateClicks.Expects(place)));
        Click(places[0]);
        Seconds(0.5);
        Assert.All(places, place => Assert.True(LateClicks.Expects(place)));
        Seconds(0.2);
        Assert.All(places, place => Assert.False(LateClicks.Expects(place)));
    }

    /// <summary>A button ends a game by itself or at a click, and another stands there then.</summary>
    [Theory]
    [InlineData("goes on at the same place", 0)]
    [InlineData("had not clicked yet, and comes too late", 0)]
    [InlineData("goes on amid where it rubbed", 0)]
    [InlineData("was still down", 0)]
    [InlineData("taps elsewhere", 1)]
    [InlineData("comes back after a while", 1)]
    [InlineData("has ended it by a click", 0)]
    [InlineData("has ended it by a key", 1)]
    public void After_an_ending_only_late_clicks_reach_nothing(string hand, int taken)
    {
        var clicks = 0;
        var button = new ButtonController();
        // The button is large enough to cover both places, so a click that is not counted was held
        // back and did not miss.
        OpenScene(panel: new UiRect("Button", 0, 0, 1000, 1000) { button, new UiImage(null, takesTaps: true) });
        var game = Screen.Size / 2;
        var elsewhere = game + new Vector2(0, 200);
        if (hand == "goes on amid where it rubbed")
        {
            // The button is held down from one place to the other, so the game was played along a
            // line and not at a point.
            Input.PutButton(0, true, elsewhere);
            Frames(2);
            Input.PutMove(game);
            Seconds(0.5);
            Input.PutButton(0, false, game);
            Frames(2);
        }
        else if (hand == "had not clicked yet, and comes too late")
            Input.PutMove(game);
        else
            Click(game);
        Seconds(0.45);

        Action<ButtonController> end = _ => LateClicks.AwaitRest();
        Action back = () => LateClicks.AwaitRest();
        button.OnClickAction += end;
        // The key reaches the game through App.Back and not through the pointer, so no late click
        // is to be expected and the next one counts.
        App.Back += back;
        if (hand == "has ended it by a click")
            Click(game);
        else if (hand == "has ended it by a key")
            Input.PutKey(KeyName.Escape, true);
        else
        {
            // Pressed before the ending and let go after it, at a place where a fresh tap would be
            // taken: what matters is when the press began.
            if (hand == "was still down")
                Input.PutButton(0, true, elsewhere);
            Frames(2);
            LateClicks.AwaitRest();
        }
        Frames(3);
        App.Back -= back;
        button.OnClickAction -= end;
        // Counting starts only now, with the ending handlers removed, so the click that ended the
        // game is not counted itself.
        button.OnClickAction += _ => clicks++;
        Seconds(hand == "comes back after a while" ? 2 : 0.4);
        if (hand == "was still down")
            Input.PutButton(0, false, elsewhere);
        else
            Click(hand switch
            {
                "taps elsewhere" => elsewhere,
                "goes on amid where it rubbed" => (game + elsewhere) / 2,
                _ => game,
            });
        Frames(3);
        Assert.Equal(taken, clicks);
    }

    /// <summary>
    /// Down and up are put in without a frame between them. The caller has to let frames pass
    /// before looking at the result.
    /// </summary>
    static void Click(Vector2 at)
    {
        Input.PutButton(0, true, at);
        Input.PutButton(0, false, at);
    }

    [Fact]
    public void The_cross_closes_one_screen_for_a_double_click_and_the_back_key_as_many_as_it_is_pressed()
    {
        var closed = 0;
        // Four crosses lie on top of each other in the middle. Each hides itself when pressed, so
        // a second click would hit the one below.
        OpenScene(panel: new UiRect("Screens") { Cross(), Cross(), Cross(), Cross() });
        // The clicks are 0.15 seconds apart, and the second is held back as part of a double
        // click.
        for (var click = 0; click < 2; click++)
        {
            Click(Screen.Size / 2);
            Seconds(0.15);
        }
        Assert.Equal(1, closed);
        // Key presses are meant one by one and close one screen each, so two of them raise the
        // count from 1 to 3.
        for (var press = 0; press < 2; press++)
        {
            Input.PutKey(KeyName.Escape, true);
            Input.PutKey(KeyName.Escape, false);
            Frames(3);
        }
        Assert.Equal(3, closed);
        // The mouse works again by now and closes the last one.
        Click(Screen.Size / 2);
        Frames(3);
        Assert.Equal(4, closed);

        UiRect Cross()
        {
            var button = new ButtonController();
            var cross = new UiButton(button, 0, 0, 124, Palette.Pink, Signs.Close);
            button.OnClickAction += _ =>
            {
                closed++;
                cross.Object.Active = false;
            };
            return cross;
        }
    }

    [Fact]
    public void A_text_blinks_and_a_sign_turns()
    {
        var (text, sign, preloader) = (new UiText("3"), new UiImage(), new ControllerPreloader());
        preloader.mainModel = sign;
        OpenScene(panel: new UiRect("Panel") { new UiRect("Text") { text }, new UiRect("Preloader") { preloader, new UiRect("Sign") { sign } } });
        // The text goes from white to full red in a quarter of a second and is white again after
        // half a second.
        var alarm = text.Object.Add<TextAlarmUi>().SetText(text);
        alarm.ActivateAlarm(4, 1);
        Seconds(0.25);
        Assert.Equal(new(1, 0, 0), text.Colour);
        Seconds(0.25);
        Assert.Equal(Colour.White, text.Colour);

        Assert.Equal(0, sign.Colour.A);
        preloader.Active(2, 0);
        Seconds(1);
        // After a second the sign is fully visible and has turned backwards by 45 degrees, which
        // reads as 315.
        Assert.Equal((1, 315), (sign.Colour.A, MathF.Round(sign.Rect.LocalEuler.Z)));
        preloader.Deactivate(2, 0);
        Seconds(0.5);
        // Called while the sign is on its way out. The earlier farewell must not switch the object
        // off later, which is why two seconds pass before the check.
        preloader.Active(2, 0);
        Seconds(2);
        Assert.True(preloader.Object.Active);
        preloader.Deactivate(0.5f, 2);
        Seconds(1.1);
        Assert.False(preloader.Object.Active);
    }

    // --- flip-books

    static readonly Sprite[] frames = Sprite.Frames("Puff", new("Puff", 40, 4, () => new(40, 4)), 10, 1, 10, new(4, 4));

    (ControllerSpriteAnimationSimple Effect, Func<int, List<int>> Play) Book()
    {
        // Opens a scene and takes a flip-book from the manager at a given place. The three
        // handlers write into Told, which the engine fills as well. Call this once, before any
        // animation is enabled.
        var manager = OpenScene().Manager<ManagerSpriteAnimation>();
        var effect = manager.GetControllerSpriteAnimationSimple(new(1, 2, 3));
        Assert.Equal(new(1, 2, 3), effect.Node.LocalPosition);
        effect.OnFinalSpriteReachedAction += _ => Told.Add("end");
        effect.OnFinalSpriteShownAction += _ => Told.Add("shown");
        effect.OnFirstSpriteReachedAction += _ => Told.Add("first");
        var renderer = (SpriteRenderer)effect.spriteRenderer;
        // Notes the sprite before stepping the frame, so the first entry is what stands there
        // right after EnableAnimation. The engine's lines are removed at the end, which leaves
        // only the book's events in Told.
        return (effect, count =>
        {
            var seen = new List<int>();
            while (count-- > 0)
            {
                seen.Add(Array.IndexOf(frames, renderer.Sprite));
                World.Frame();
            }
            Told.RemoveAll(line => line.StartsWith("engine"));
            return seen;
        });
    }

    [Fact]
    public void A_flip_book_holds_each_frame_and_begins_again()
    {
        var (effect, play) = Book();
        // 0.03 seconds are 1.8 frames, so a sprite stays for two whole frames; only the first is
        // seen once, as its change comes with the first step.
        effect.EnableAnimation(frames, 0, 10, 0.03f);
        Assert.Equal([0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8], play(16));
        Assert.Empty(Told);
        Assert.Equal([8, 9, 9, 0, 0, 1], play(6));
        Assert.Equal(["end", "shown"], Told);
        // During the pause 120 frames show one and the same sprite.
        effect.Pause();
        Assert.Single(play(120).Distinct());
        effect.Resume();
        // The book switches itself off at the end of this round. Enable then stands for its next
        // use.
        effect.SetDestroyOnFinalSpriteShownAction(true);
        play(30);
        Assert.False(effect.Object.Active);
        effect.Enable();
        Told.Clear();
        effect.EnableAnimation(frames, 0, -1, 0.03f);
        // Sixty frames are enough for 30 sprites, three times through the book, and still nothing
        // is told: the handlers went with the use that ended.
        play(60);
        Assert.Empty(Told);
    }

    [Fact]
    public void A_flip_book_may_turn_back_after_a_lead_in()
    {
        var (effect, play) = Book();
        // The 7 is where the turning part begins: 0 to 6 are shown once as a lead-in, then the
        // book swings between 7 and 9. With an interval of 0 each frame brings the next sprite.
        effect.ActivateReverse().EnableAnimation(frames, 7, -1, 0).ActivateReverse();
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 8, 7, 8, 9, 8], play(15));
        Assert.Equal(["shown", "first", "end", "shown", "first", "end", "shown", "first"], Told);
        // A start beyond the end is held to the last sprite, 9. An empty book must get through its
        // frames without an exception.
        effect.EnableAnimation(frames, 99, -1, 0);
        Assert.Equal([9, 9], play(2));
        effect.EnableAnimation([], 0, -1, 0);
        play(2);
    }

    [Fact]
    public void A_delayed_flip_book_that_ends_early_is_seen_at_its_next_use()
    {
        var (effect, play) = Book();
        effect.EnableAnimation(frames, 0, -1, 0).SetActivateDelay(0.5f).SetColor(Colour.Black).SetLocalScale(new(3));
        var shown = ((Component)effect.spriteRenderer).Object;
        // 25 frames are about 0.42 seconds, less than the delay, so the book waits at its first
        // sprite with the renderer's object hidden.
        Assert.Equal([0], play(25).Distinct());
        Assert.False(shown.Active);
        // Ended while still hidden, black and three times its size. The next use must begin
        // visible, white and at scale 1.
        effect.Destroy();
        effect.Enable();
        Assert.Equal((true, Colour.White, Vector3.One), (shown.Active, effect.spriteRenderer.Colour, effect.Node.LocalScale));
    }

    // --- the older ones

    sealed class Bubble : Component, IPoolObject
    {
        /// <summary>
        /// The pool asks this to learn what is free: an inactive bubble may be handed out again.
        /// </summary>
        public bool PoolIfObjectActive() => Object.Active;
    }

    [Fact]
    public void The_older_pool_hands_out_what_is_free_and_alive()
    {
        // Adding the manager to the world is what makes ObjectReferences.poolManager available, so
        // it has to come before the container.
        World.Add(new SceneNode("Pools") { new Tolvex.PoolManager() });
        ObjectReferences.poolManager!.AddPoolConTainer(new PoolContainer<Bubble>())
            .SetCreateObjectFunction(() => World.Add(new SceneNode("Bubble")).Object.Add<Bubble>());
        Bubble? Get() => ObjectReferences.poolManager!.GetPoolObject<Bubble>();
        // Nobody gives a bubble back, so three requests must create three different ones.
        var (first, second, third) = (Get()!, Get()!, Get()!);
        Assert.Equal(3, new[] { first, second, third }.Distinct().Count());
        second.Object.Active = false;
        Assert.Same(second, Get());
        third.Object.Active = false;
        // Inactive counts as free, but a destroyed object must not be handed out even so.
        third.Object.Destroy();
        Assert.NotSame(third, Get());
    }

    [Fact]
    public void Things_tagged_hide_are_gone_while_the_switch_is_there()
    {
        SceneNode Hidden(string name)
        {
            var node = World.Add(new SceneNode(name));
            node.Object.Tag = "hide";
            return node;
        }
        // Both have to be tagged before the switch is added, as it looks for them when it comes.
        var (lamp, table) = (Hidden("Lamp"), Hidden("Table"));
        var room = World.Add(new SceneNode("Switch") { new OnOff() });
        Assert.False(lamp.Object.Active || table.Object.Active);
        // The lamp loses its tag while hidden and is still brought back, and later hidden again:
        // the switch remembers the objects it found. The destroyed table must not disturb this.
        lamp.Object.Tag = "";
        table.Object.Destroy();
        room.Object.Active = false;
        Assert.True(lamp.Object.Active);
        room.Object.Active = true;
        Assert.False(lamp.Object.Active);
    }

    [Fact]
    public void The_older_clone_keeps_its_size_below_a_large_parent()
    {
        // The template makes its part and node through this function, so nothing of it stands in
        // the world beforehand.
        var template = Template.Of(() =>
        {
            var part = new Bubble();
            _ = new SceneNode("Bubble") { part };
            return part;
        });
        // The parent stands at 5 with scale 2. By default the position is taken as local, (1, 0,
        // 0). With false it is a place in the world, which gives (1 - 5) / 2 = -2. The local scale
        // stays 1 in both.
        var large = World.Add(new SceneNode("Large", 5) { LocalScale = new(2) });
        Assert.Equal((Vector3.One, new Vector3(1, 0, 0)), Place(Tolvex_Helper.Instantiate(template, large, new(1, 0, 0))!));
        Assert.Equal((Vector3.One, new Vector3(-2, 0, 0)), Place(Tolvex_Helper.Instantiate(template, large, new(1, 0, 0), false)!));
        static (Vector3, Vector3) Place(Component part) => (part.Node.LocalScale, part.Node.LocalPosition);

        // The older timer counts in milliseconds, so 500 are over after half a second; one that
        // was never set is ready.
        var timer = new Tolvex_Timer().Wait(500, useRealTime: true);
        Assert.False(timer.IfReady());
        Clock.Jump(TimeSpan.FromSeconds(0.5));
        Assert.True(timer.IfReady() && new Tolvex_Timer().IfReady());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_flag_ripples_along_the_axes_that_are_on_unless_it_is_static(bool isStatic)
    {
        var cloth = KAVRO.Workshop.FlatMesh.Wall("Cloth", 1, 1);
        var renderer = new MeshRenderer(cloth);
        var flag = new FlagWave { isStatic = isStatic, waveX = false, windDirection = 40 };
        World.Add(new SceneNode("Flag") { renderer, flag });
        Seconds(0.5);
        Assert.Equal(40, flag.Node.LocalEuler.Y, 0.01);
        // A waving flag works on a mesh of its own and leaves the one it was given alone. That is
        // why the cloth can serve below as the shape at rest.
        Assert.Equal(isStatic, renderer.Mesh == cloth);
        if (isStatic)
            return;
        var moved = renderer.Mesh!.Data!.Positions.Zip(cloth.MakeNow().Positions, (now, rest) => now - rest).ToArray();
        // With waveX off nothing moves along X. Along Z every point has moved, by about 0.02 at
        // most, and the normals still point almost straight along -Z.
        Assert.All(moved, by => Assert.True(by.X == 0 && MathF.Abs(by.Z) is > 0 and <= 0.0201f));
        Assert.All(renderer.Mesh.Data.Normals, normal => Assert.InRange(normal.Z, -1, -0.99f));
    }
}
