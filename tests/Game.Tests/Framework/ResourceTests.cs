/*
 * Checks how repositories and the resources loaded through them are shared, counted and released.
 * The constructor opens a scene for each test and takes RepositoryToys through the engine's
 * selector, which makes the engine its first user. Managers and Owner objects then act as further
 * users. Loads answer at once or through callbacks in later frames, so tests step with Frames or
 * Seconds and compare Told, Warnings and Loaded.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class ResourceTests : SceneTest
{
    /// <summary>
    /// Records compare by value, so tests use Same and NotSame to tell a kept picture from one
    /// loaded anew.
    /// </summary>
    sealed record Picture(string Name) { public override string ToString() => Name; }

    sealed class Owner : IResourcesLoader
    {
        public bool Gone;
        /// <summary>
        /// A loader that answers true here gets no more callbacks.
        /// </summary>
        public bool IfDestroyFinalized() => Gone;
    }

    /// <summary>
    /// Gives this nested class the name from which its path is worked out.
    /// </summary>
    [FullName("KAVRO.Home.Shelf.RepositoryToys")]
    sealed class RepositoryToys : RepositoryBase
    {
        /// <summary>
        /// The attribute names the managers that may create from the field.
        /// </summary>
        [AttributeRepositoryController(typeof(ToysManager), typeof(TestManager))] readonly ButtonController duck = Template.Of(() => Made(new ButtonController()));
        /// <summary>
        /// Not a controller, so listing it logs the one error that a test below expects.
        /// </summary>
        [AttributeRepositoryController(typeof(ToysManager))] readonly object lost = new();
        [AttributeRepositoryController(typeof(ToysManager))] readonly ControllerBase bear = Template.Of(() => Made(new ButtonControllerScalable()));

        static T Made<T>(T controller) where T : Component
        {
            _ = new UiRect("Toy") { controller };
            return controller;
        }

        protected override void InitializeInherit() { }
    }

    sealed class ToysManager : TestManager
    {
        public override void ListenerRepositoryDestroyed(RepositoryBase repository)
        {
            base.ListenerRepositoryDestroyed(repository);
            Told.Add("loses its toys");
        }
    }

    static ResourceTests()
    {
        foreach (var name in new[] { "a", "b", "c" })
            Resources.Register($"Test/Pictures/{name}", () => new Picture(name));
        // Registered but not a Picture, so asking for it as one counts as absent.
        Resources.Register("Test/Pictures/text", () => "not a picture");
    }

    readonly TestEngine engine;
    readonly RepositoryToys toys;
    readonly Owner owner = new();

    public ResourceTests()
    {
        engine = OpenScene();
        toys = engine.GetSelector().Repository<RepositoryToys>();
    }

    IReadOnlyList<ResourcesContainer> Loaded => engine.GetStateInfoLoadedResources(engine.GetGameEngineToken()).resourcesContainer;

    /// <summary>
    /// The first part of the name gives way to "Repositories" and the dots become slashes. A class
    /// without the attribute goes by its real name.
    /// </summary>
    [Theory]
    [InlineData(typeof(RepositoryToys), "Repositories/Home/Shelf/RepositoryToys")]
    [InlineData(typeof(ResourceTests), "Repositories/Tests/Framework/ResourceTests")]
    public void The_full_name_of_a_repository_says_where_it_is(Type type, string path) =>
        Assert.Equal(path, GameEngineBase.GetRepositoryPath(type));

    [Fact]
    public void A_repository_stays_while_somebody_uses_it()
    {
        var manager = engine.Manager<TestManager>();
        Assert.Same(toys, manager.GetSelector().GetRepository<RepositoryToys>());
        Assert.Same(toys, manager.GetSelector().GetRepository<RepositoryToys>());
        // Releasing twice must not use up the manager's hold.
        engine.GetSelector().DestroyRepository(toys);
        engine.GetSelector().DestroyRepository(toys);
        Frames(2);
        Assert.Same(toys, engine.GetSelector().GetRepository<RepositoryToys>());
        engine.GetSelector().DestroyRepository(toys);
        // The manager took the repository twice and never released it; its end gives up both, and
        // the next request makes a new one.
        manager.Destroy();
        Frames(3);
        Assert.NotSame(toys, engine.GetSelector().GetRepository<RepositoryToys>());
    }

    [Fact]
    public void A_manager_makes_what_its_repository_lists_for_it_as_long_as_it_has_it()
    {
        var manager = engine.Manager<ToysManager>();
        var parent = World.Add(new UiRect("Parent"));
        var repository = manager.GetSelector().Repository<RepositoryToys>();
        manager.AddControllersForCreate(repository, parent, true);
        Assert.Contains("link to an object absent", Assert.Single(Errors));
        Errors.Clear();
        Assert.True(manager.IfRepositoryForCreateAdded<RepositoryToys>());
        Assert.NotNull(manager.CreateController<ButtonController>(default));
        var bear = manager.CreateController<ButtonControllerScalable>(new(5, 6, 0))!;
        Assert.Equal(new(5, 6), bear.Rect.AnchoredPosition);

        manager.GetSelector().DestroyRepository(repository);
        // Without the repository nothing more can be made, but what was made before lives on.
        Assert.Null(manager.CreateController<ButtonControllerScalable>(default));
        Assert.True(bear.IfEnabled());
        Errors.Clear();

        manager.GetSelector().GetRepository<RepositoryToys>();
        manager.Destroy();
        Frames(1);
        // The manager gave the repository up twice, by releasing it and by its own end, yet there
        // is one notice in all.
        Assert.Single(manager.Told, "loses its toys");

        // OtherManager derives from TestManager, which the duck lists, but the match is by exact
        // class and finds nothing.
        engine.Manager<OtherManager>().AddControllersForCreate(repository, parent, true);
        Assert.StartsWith("!!! No Controllers for create: (", Assert.Single(Warnings));
    }

    sealed class OtherManager : TestManager;

    [Fact]
    public void A_resource_is_loaded_once_and_goes_with_its_last_user()
    {
        var other = new Owner();
        var picture = toys.LoadRes<Picture>(owner, "Test/Pictures/a", true);
        Assert.Equal("a", picture!.Name);
        toys.LoadRes<Picture>(owner, "Test/Pictures/a", true);
        Assert.Same(picture, toys.LoadRes<Picture>(other, "Test/Pictures/a", false));
        toys.LoadRes<Picture>(other, "Test/Pictures/a", false);
        // Four loads leave three uses: with true an owner counts once however often it asks, with
        // false each load counts.
        Assert.Equal(3, Assert.Single(Loaded).GetUsedBy().Count);
        // Takes away one of the two uses that other has; the call without a path drops all uses of
        // its owner.
        toys.UnLoadRes<Picture>(other, "Test/Pictures/a");
        toys.UnLoadRes(owner);
        Assert.Same(picture, toys.LoadRes<Picture>(other, "Test/Pictures/a", true));
        toys.UnLoadRes(other);
        Assert.Empty(Loaded);
        // The last use is gone, so the picture is made again.
        Assert.NotSame(picture, toys.LoadRes<Picture>(owner, "Test/Pictures/a", true));
    }

    [Fact]
    public void A_missing_resource_is_named_each_time_and_a_folder_once()
    {
        Assert.Null(toys.LoadRes<Picture>(owner, "Test/Pictures/text", true));
        Assert.Null(toys.LoadRes<Picture>(owner, "Test/Pictures/text", true));
        Assert.All(Warnings, w => Assert.StartsWith("LoadRes. FILE ABSENT, repo: RepositoryToys  filePath: Test/Pictures/text  type: ", w));
        Assert.Equal(2, Warnings.Count);
        // The text in the same folder is left out because of its type.
        Assert.Equal(["a", "b", "c"], toys.LoadResAll<Picture>(owner, "Test/Pictures", true).Select(p => p.Name));
        // "Test/Pict" only begins like the real folder, and names are matched by whole parts. The
        // second try adds no warning, so two become three.
        Assert.Empty(toys.LoadResAll<Picture>(owner, "Test/Pict", true));
        Assert.Empty(toys.LoadResAll<Picture>(owner, "Test/Pict", true));
        Assert.Equal(3, Warnings.Count);
    }

    [Fact]
    public void Answers_come_in_the_next_frame_in_the_order_of_asking_and_later_ones_at_once()
    {
        var gone = new Owner();
        void Ask(IResourcesLoader asker, string name, string mark) =>
            toys.LoadResAsync<Picture>(asker, $"Test/Pictures/{name}", true, (picture, _) => Told.Add(mark + picture?.Name));

        Ask(owner, "b", "1");
        Ask(gone, "b", "never");
        Ask(owner, "b", "2");
        Ask(owner, "a", "3");
        Ask(owner, "text", "4");
        // Set after asking but before the answer, so the check must happen when the answer is
        // given.
        gone.Gone = true;
        Assert.Empty(Told);
        Frames(1);
        // A missing resource keeps its turn and answers null, hence the bare "4".
        Assert.Equal(["1b", "2b", "3a", "4"], Told.Where(t => !t.StartsWith("engine")));
        Told.Clear();
        Ask(owner, "b", "now ");
        // The picture is loaded by now, so the callback runs inside the call.
        Assert.Equal(["now b"], Told);
    }

    [Fact]
    public void Loading_at_once_answers_those_who_wait()
    {
        toys.LoadResAsync<Picture>(owner, "Test/Pictures/c", true, (picture, _) => Told.Add(picture!.Name));
        // This load also serves the waiting callback; the frames below must not call it again.
        toys.LoadRes<Picture>(owner, "Test/Pictures/c", true);
        Assert.Equal(["c"], Told);
        Frames(2);
        Assert.Single(Told, "c");
    }

    [Fact]
    public void A_slow_load_can_be_played_and_a_failing_answer_stops_nobody()
    {
        double took = 0;
        toys.LoadResAsync<Picture>(owner, "Test/Pictures/a", true, (_, _) => throw new InvalidOperationException("on purpose"));
        // The first callback throws; this one must still be answered, and the failure becomes a
        // single warning.
        toys.LoadResAsync<Picture>(owner, "Test/Pictures/a", true, (_, time) => took = time, delay: 2);
        Seconds(1.9);
        Assert.Equal(0, took);
        Seconds(0.2);
        // The time handed over is the delay asked for, not the 2.1 s that have passed.
        Assert.Equal(2, took);
        Assert.Contains("on purpose", Assert.Single(Warnings));
    }

    [Fact]
    public void Nobody_hears_of_a_repository_that_comes_after_his_end()
    {
        var manager = engine.Manager<TestManager>();
        manager.GetSelector().GetRepository<RepositoryToys>((_, _) => Told.Add("late"));
        // The repository is already there, so the answer comes at once.
        Assert.Contains("late", Told);
        Told.Clear();
        engine.GetSelector().DestroyRepository(toys);
        // With both users gone the repository goes, and the next request really has to load.
        manager.GetSelector().DestroyRepository(toys);
        Frames(2);
        manager.GetSelector().GetRepository<RepositoryToys>((_, _) => Told.Add("late"));
        // Ends the asker before its answer; the load must neither call back nor stay listed as in
        // progress.
        manager.Destroy();
        Frames(5);
        Assert.DoesNotContain("late", Told);
        Assert.False(GameEngineBase.ManagerGlobal<ManagerAsyncResLoader>().IfLoadResInProcess("Repositories/Home/Shelf/RepositoryToys", typeof(RepositoryToys)));
    }

    [Fact]
    public void A_scene_s_own_repositories_stay_and_its_own_panels_come_first()
    {
        var own = new RepositoryToys();
        var panel = new TestPanel();
        _ = new UiRect("Own") { panel };
        var canvas = new CanvasNode(new TestCanvas());
        var scene = new TestEngine(Told, null);
        Scenes.Register("Test", () =>
        [
            canvas,
            new SceneNode("Driver") { new GameFramework(scene)
            {
                // The empty slot in the list must be passed over.
                repositories = [null, own], linkPanels = [new(typeof(TestPanel), () => panel)], canvasesContainers = [canvas.Object],
            } },
        ]);
        Scenes.Open("Test");
        Frames(1);
        Assert.Same(own, scene.GetSelector().GetRepository<RepositoryToys>());
        scene.GetSelector().DestroyRepository(own);
        Frames(3);
        // Belonging to the scene keeps the repository even after its last user releases it.
        Assert.Same(own, scene.GetSelector().GetRepository<RepositoryToys>());
        // Asked for by the base class, so any linked panel would fit, and the scene's own must
        // win.
        Assert.Same(panel, Canvas.GetSelector().GetLinkPanel<PanelBase>()!.GetPanel());
    }

    [Fact]
    public void A_bundle_is_asked_before_the_resources()
    {
        // The bundle's key wraps the same path in a folder prefix and an extension. Only "a" is in
        // it, so "b" falls through to the registered resources.
        engine.SetBundle(new(new Dictionary<string, object> { ["Assets/_KAVRO/ResourcesBundle/Test/Pictures/a.asset"] = new Picture("bundled") }));
        foreach (var name in new[] { "a", "b" })
            toys.LoadResAsync<Picture>(owner, $"Test/Pictures/{name}", true, (picture, _) => Told.Add(picture!.Name));
        Frames(3);
        Assert.Equal(["bundled", "b"], Told.Where(t => !t.StartsWith("engine")));
    }
}
