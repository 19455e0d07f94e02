/*
 * Takes controllers through their life: placed or made, enabled, paused, put away, taken out again
 * and dead. Toy notes its callbacks in Told, so a test reads the order of events from a list. A
 * controller placed with World.Add does without the manager, while CreateController makes one from
 * a registered Template, and with usePool true it hands the same one out again after Destroy.
 * Frames and Seconds let time pass in between, and Errors holds what was reported.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class ControllerTests : SceneTest
{
    /// <summary>
    /// Enabling notes the X of the node at that moment, so "on at 5" proves that the position was
    /// set before EnableInherit ran.
    /// </summary>
    class Toy : Controller3DBase
    {
        public readonly List<string> Told = [];
        public event Action? Squeaked;
        public void Squeak() => Squeaked?.Invoke();
        protected override void InitializeInherit() => Told.Add("begins");
        protected override void EnableInherit() => Told.Add($"on at {Node.LocalPosition.X}");
        protected override void DestroyInherit() => Told.Add("off");
        protected override void PauseInherit() => Told.Add("pauses");
        protected override void ResumeInherit() => Told.Add("resumes");
        protected override void UpdateInherit() { }
        protected override void FixedUpdateInherit() { }
    }

    /// <summary>
    /// Squeaked is declared in Toy and its backing field is private there, so clearing the
    /// listeners of a Ball has to reach the events of its base class.
    /// </summary>
    sealed class Ball : Toy;

    sealed class Tag : ControllerUiBase
    {
        protected override void InitializeInherit() { }
        protected override void EnableInherit() { }
        protected override void DestroyInherit() { }
        protected override void PauseInherit() { }
        protected override void ResumeInherit() { }
        protected override void UpdateInherit() { }
        protected override void FixedUpdateInherit() { }
    }

    /// <summary>
    /// The controller keeps hold of the new node through its Node property, so discarding the
    /// variable loses nothing. The child Part carries a Toy of its own, which the manager does not
    /// count, as the expected counts show.
    /// </summary>
    static T Template<T>() where T : ControllerBase, new() => KAVRO.Engine.Template.Of(() =>
    {
        var toy = new T();
        _ = new SceneNode(typeof(T).Name) { toy, new SceneNode("Part") { new Toy() } };
        return toy;
    });

    readonly SceneNode floor;
    readonly TestManager manager;

    public ControllerTests()
    {
        floor = new("Floor");
        manager = OpenScene(scene: floor).Manager<TestManager>();
    }

    [Fact]
    public void A_placed_controller_begins_when_it_wakes_and_is_put_away_and_taken_out_again()
    {
        var (toy, part) = (new Toy(), new Toy());
        World.Add(new SceneNode("Toy", 3) { toy, new SceneNode("Part") { part } });
        Assert.Equal(["begins", "on at 3"], toy.Told);
        // The reset moves the toy from X 3 to 0 without switching it off, so Told gains nothing
        // until Destroy. The second Destroy adds no second "off", and Enable does not repeat
        // "begins".
        toy.SetParent(floor, resetTransform: true, worldPositionStays: false);
        toy.Destroy();
        toy.Destroy();
        Assert.Null(toy.Node.Parent);
        Assert.False(toy.Object.Active);
        Assert.Equal(["begins", "on at 0", "off"], part.Told);
        toy.Enable();
        Assert.True(part.Object.ActiveInHierarchy && part.IfEnabled());
        Assert.Equal(["begins", "on at 3", "off", "on at 0"], toy.Told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_made_controller_begins_in_its_place(bool usePool)
    {
        var made = 0;
        manager.AddControllerForCreate(Template<Toy>(), floor, usePool);
        // The callback counts makings, not uses. With the pool the second call returns the first
        // toy and made stays 1; without it the first is dead right after Destroy and made becomes
        // 2.
        var first = manager.CreateController<Toy>(new(5, 0, 0), _ => made++)!;
        Assert.Equal(["begins", "on at 5"], first.Told);
        Assert.Same(floor, first.Node.Parent);
        first.Destroy();
        var second = manager.CreateController<Toy>(new(7, 0, 0), _ => made++)!;
        Assert.Equal(usePool, first == second);
        Assert.Equal(usePool, first.Alive());
        Assert.Equal(usePool ? 1 : 2, made);
        Assert.Equal("on at 7", second.Told[^1]);
        Assert.Equal(1, manager.GetControllersEnabledCount<Toy>());
        Assert.False(GameEngineBase.IfForbidInitializeControllerBaseOnAwake());
    }

    /// <summary>
    /// The first Destroy is heard by OnDestroyAction, which makes 1, and drops the listeners of
    /// both events, so the next Squeak is silent. Once the reset is switched off, the new listener
    /// outlives Destroy and hears the last Squeak, which makes 2.
    /// </summary>
    [Fact]
    public void A_pooled_controller_loses_every_listener()
    {
        var heard = 0;
        manager.AddControllerForCreate(Template<Ball>(), floor, true);
        var ball = manager.CreateController<Ball>(default)!;
        ball.Squeaked += () => heard++;
        ball.OnDestroyAction += _ => heard++;
        ball.Destroy();
        manager.CreateController<Ball>(default);
        ball.Squeak();
        ball.SetResetAllEventsWhenDestroy(false);
        ball.Squeaked += () => heard++;
        ball.Destroy();
        ball.Squeak();
        Assert.Equal(2, heard);
    }

    [Fact]
    public void A_pool_makes_a_new_one_when_no_free_one_will_do()
    {
        manager.AddControllerForCreate(Template<Toy>(), floor, true);
        // A second pooled registration of the same class changes nothing: the toys must still hang
        // on floor, not on Ignored.
        manager.AddControllerForCreate(Template<Toy>(), new SceneNode("Ignored"), true);
        var toy = manager.CreateController<Toy>(default)!;
        toy.Destroy();
        // The filter turns down the one free toy, so another is made. The refused toy stays in the
        // pool, and the next call gets it.
        Assert.NotSame(toy, manager.CreateController<Toy>(default, null, free => free != toy));
        Assert.Same(toy, manager.CreateController<Toy>(default));
        Assert.Equal(2, manager.GetControllersEnabled<Toy>().Count);
        Assert.All(manager.GetControllersEnabledAll(), t => Assert.Same(floor, t.Node.Parent));
    }

    [Fact]
    public void A_pool_never_hands_out_the_dead()
    {
        var box = World.Add(new SceneNode("Box"));
        manager.AddControllerForCreate(Template<Toy>(), box, true);
        manager.AddControllerForCreate(Template<Ball>(), box, false);
        var toy = manager.CreateController<Toy>(default)!;
        manager.CreateController<Ball>(default);
        toy.Destroy();
        // The box is destroyed without the manager being asked, while the ball is still enabled
        // and the toy already free. After that the ball may not be listed, nor the toy handed out.
        box.Object.Destroy();
        Assert.Empty(manager.GetControllersEnabledAll());
        Assert.NotSame(toy, manager.CreateController<Toy>(default));
        manager.Destroy();
        Frames(2);
    }

    [Fact]
    public void The_last_way_to_make_a_class_counts_and_unknown_classes_are_named()
    {
        manager.AddControllerForCreate(Template<Toy>(), floor, false);
        // Without a pool the newest registration wins, and its function is given the made
        // controller before CreateController returns it.
        manager.AddControllerForCreate(Template<Toy>(), floor, false, made => { made.Node.Object.Name = "Second"; return made; });
        manager.AddControllerForCreate(Template<Ball>(), floor, false);
        Assert.Equal("Second", manager.CreateController<Toy>(default)!.Object.Name);
        manager.CreateController<Ball>(default);
        // Ball derives from Toy, so one of each counts as 2.
        Assert.Equal(2, manager.GetControllersEnabledCount<Toy>());
        Assert.Null(manager.CreateController<Tag>(default));
        Assert.Contains(typeof(Tag).FullName!, Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_factory_ends_all_that_it_made()
    {
        manager.AddControllerForCreate(Template<Toy>(), floor, true);
        manager.AddControllerForCreate(Template<Ball>(), floor, false);
        ControllerBase[] made = [manager.CreateController<Toy>(default)!, manager.CreateController<Ball>(default)!, manager.CreateController<Ball>(default)!];
        manager.Destroy();
        Frames(1);
        Assert.All(made, c => Assert.False(c.Alive()));
        // Cameras may stay under the floor; a child without one would be something that the
        // factory left behind.
        Assert.All(floor.Children, child => Assert.NotNull(child.Object.Get<Camera>()));
    }

    [Fact]
    public void A_timed_end_waits_for_a_paused_controller()
    {
        var toy = new Toy();
        World.Add(new SceneNode("Toy") { toy });
        // The delay counts only the time in which the toy runs: 1 + 0.9 seconds fall short of 2,
        // the 5 paused ones add nothing, and 0.2 more reach 2.1.
        toy.Destroy(2);
        Assert.True(toy.IfDestroyOrDestroyRequested());
        Seconds(1);
        toy.Pause();
        Seconds(5);
        toy.Resume();
        Seconds(0.9);
        Assert.True(toy.IfEnabled());
        Seconds(0.2);
        Assert.False(toy.IfEnabled());
    }

    [Fact]
    public void A_controller_can_end_with_another()
    {
        var (dog, lead, bone) = (new Toy(), new Toy(), new Toy());
        foreach (var toy in new[] { dog, lead, bone })
            World.Add(new SceneNode("Toy") { toy });
        // The later call replaces the earlier one, so the end of bone leaves lead enabled.
        lead.Destroy(bone);
        lead.Destroy(dog);
        bone.Destroy();
        Assert.True(lead.IfEnabled());
        dog.Destroy();
        Assert.False(lead.IfEnabled());
        // This tie is asked for while lead is already put away, and it must not hold after Enable.
        lead.Destroy(dog);
        lead.Enable();
        dog.Enable();
        dog.Destroy();
        Assert.True(lead.IfEnabled());
    }

    [Fact]
    public void A_container_ends_with_its_controllers_and_their_listeners_hear_of_it()
    {
        var heard = 0;
        var box = World.Add(new SceneNode("Box"));
        manager.AddControllerForCreate(Template<Toy>(), box, true);
        manager.CreateController<Toy>(default)!.OnDestroyAction += _ => heard++;
        manager.DestroyContainer(box.Object);
        manager.DestroyContainer(box.Object);
        Assert.Equal(1, heard);
        Assert.False(box.Alive());
    }

    [Fact]
    public void Animators_are_shared_by_all_who_ask()
    {
        var asked = 0;
        var toy = new Toy();
        World.Add(new SceneNode("Toy") { toy });
        Assert.False(toy.IfHasModifier<Wobble>());
        // Arguments are evaluated from left to right, so Wobble is made first and then serves the
        // request for its base class too. The callback runs only at the making, hence asked is 1.
        Assert.Same(toy.GetModifier<Wobble>(_ => asked++), toy.GetModifier<ModifierBaseProbe>(_ => asked++));
        Assert.Equal(1, asked);
        Assert.Single(toy.Object.Components.OfType<Wobble>());
    }

    class ModifierBaseProbe : ModifierBase;
    sealed class Wobble : ModifierBaseProbe;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Calls_on_the_dead_do_nothing(bool wasPutAway)
    {
        var toy = new Toy();
        World.Add(new SceneNode("Toy") { toy });
        if (wasPutAway)
            toy.Destroy();
        toy.Object.Destroy();
        // Drops what was noted up to the death, so that a later entry can come only from the calls
        // below.
        toy.Told.Clear();
        toy.Enable();
        toy.Pause();
        toy.Destroy();
        Assert.False(toy.StartRoutine(Steps()).Running);
        Frames(2);
        Assert.Empty(toy.Told);

        // The body of an iterator runs at its first MoveNext, so "routine" in Told would show that
        // the dead controller had started it.
        System.Collections.IEnumerator Steps()
        {
            toy.Told.Add("routine");
            yield return null;
        }
    }

    [Fact]
    public void A_listener_that_fails_does_not_keep_a_controller_alive()
    {
        var toy = new Toy();
        World.Add(new SceneNode("Toy") { toy });
        toy.OnDestroyAction += _ => throw new InvalidOperationException("listener");
        // The delay ends early in the second that follows, so a listener called again in later
        // frames would leave more than one error.
        toy.Destroy(0.1f);
        Seconds(1);
        Assert.False(toy.IfEnabled());
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void A_flip_book_of_the_interface_is_placed_from_its_anchors()
    {
        manager.AddControllerForCreate(KAVRO.Engine.Template.Of(() =>
        {
            var flipBook = new ControllerAnimationSpriteUi();
            var picture = new UiImage();
            flipBook.spriteRenderer = picture;
            new UiRect("FlipBook") { flipBook, new UiRect("Sprite") { picture } }.Anchor(0, 1);
            return flipBook;
        }), Canvas.Node, usePool: true);
        // The template is anchored at (0, 1), and the position given here has to come back as the
        // offset from that anchor.
        var made = manager.CreateController<ControllerAnimationSpriteUi>(new(30, -40, 0))!;
        Assert.Equal(new(30, -40), made.Rect.AnchoredPosition);
    }
}
