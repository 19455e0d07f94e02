/*
 * Tests the order in which an engine, its modules and its managers are stepped, paused and ended.
 * They write to one list, Told, so the order of its entries is the order of the calls. Modules and
 * managers are made through the engine or asked for through a selector, which returns the one it
 * has or makes it. Destroy often only starts an end that later frames complete, so the tests check
 * the state both before and after Frames or Seconds.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class EngineTests : SceneTest
{
    /// <summary>
    /// Stands in for whatever changes scenes: Start and Complete raise the two events by hand, so a
    /// test can look at the engine between them.
    /// </summary>
    sealed class Loader : ModuleBase, ISceneChanger
    {
        public event Action<ISceneChanger>? OnActionBeforeLoadStart, OnActionBeforeLoadComplete;
        public void Start() => OnActionBeforeLoadStart?.Invoke(this);
        public void Complete() => OnActionBeforeLoadComplete?.Invoke(this);
        protected override void InitializeInherit() { }
        protected override void DestroyInherit() { }
        protected override void PauseInherit() { }
        protected override void ResumeInherit() { }
        protected override void UpdateInherit() { }
        protected override void FixedUpdateInherit() { }
    }

    /// <summary>
    /// The action sets Told and Name before the module begins, so even "new begins" is written to
    /// the right list under the right name.
    /// </summary>
    TestModule Module(TestEngine engine, string name = "module") => engine.Module<TestModule>(m => (m.Told, m.Name) = (Told, name));

    TestManager Manager(TestEngine engine, DestroyRules? rules = null) =>
        engine.Manager<TestManager>(m => (m.Told, m.Rules) = (Told, rules));

    int Count(string text) => Told.Count(t => t == text);

    [Fact]
    public void A_frame_goes_from_the_newest_to_the_oldest_and_passes_over_the_paused()
    {
        TestGlobal.Told = Told;
        var engine = OpenScene(e =>
        {
            foreach (var name in new[] { "a", "b", "c" })
            {
                Module(e, name);
                e.Manager<TestManager>(m => (m.Told, m.Name) = (Told, $"manager {name}"));
            }
            // The global manager is paused here and yet expected in both walks below; of all the
            // names, module a alone is passed over.
            GameEngineBase.ManagerGlobal<TestGlobal>().Pause();
        });
        engine.GetSelector().GetModule<TestModule>().Pause();
        Told.Clear();
        Frames(1);
        Assert.Equal(["c step", "b step", "manager c step", "manager b step", "manager a step", "global step", "engine step",
            "c", "b", "manager c", "manager b", "manager a", "global", "engine"], Told);
    }

    /// <summary>
    /// The walk goes d, c, b, a. In the first frame d ends b and itself, so b gets no turn; c makes
    /// a module and throws, yet a still follows. The new module waits for the second frame, where
    /// it comes first as the newest.
    /// </summary>
    [Fact]
    public void Who_leaves_joins_or_fails_during_a_walk_disturbs_nobody()
    {
        var engine = OpenScene();
        var (a, b, c, d) = (Module(engine, "a"), Module(engine, "b"), Module(engine, "c"), Module(engine, "d"));
        d.Do = () => { b.Destroy(); d.Destroy(); };
        // A name is written to Told before Do runs, so the count is 1 in the first frame and 2 in
        // the second, where c does nothing more.
        c.Do = () => { if (Count("c") == 1) { Module(engine, "new"); throw new InvalidOperationException("on purpose"); } };
        Told.Clear();
        Frames(2);
        Assert.Equal(["d", "b ends", "d ends", "c", "new begins", "a", "new", "c", "a"], Told.Where(t => !t.Contains("step") && t != "engine"));
        Assert.Contains("on purpose", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_module_ends_in_the_step_in_which_its_time_has_come_but_not_while_paused()
    {
        var engine = OpenScene();
        var module = Module(engine);
        module.Destroy(2);
        Seconds(1.9);
        Assert.False(module.IfDestroyed());
        // The clock goes on during the pause and only the end itself waits. After Resume two
        // frames are enough, though 1.9 seconds and two frames alone would not reach 2.
        module.Pause();
        Seconds(5);
        Assert.False(module.IfDestroyed());
        module.Resume();
        Frames(2);
        Assert.True(module.IfDestroyed());
        Told.Clear();
        Frames(3);
        Assert.DoesNotContain("module", Told);
        Assert.False(engine.GetSelector().IfModuleCreated<TestModule>());
    }

    [Fact]
    public void A_module_about_to_go_is_known_but_not_used_again()
    {
        var engine = OpenScene();
        var selector = engine.GetSelector();
        var module = selector.GetModule<TestModule>();
        Assert.Same(module, selector.GetModule<TestModule>());
        module.Pause();
        // Destroy is only a request until the next frame: the module still counts as created and
        // can be asked to end again, but GetModule already returns a new one.
        Assert.True(selector.DestroyModule<TestModule>());
        Assert.True(selector.IfModuleCreated<TestModule>());
        Assert.True(selector.DestroyModule<TestModule>());
        Assert.NotSame(module, selector.GetModule<TestModule>());
        Assert.Empty(Warnings);
        module.GetSelector();
        module.GetSelector();
        Assert.Equal(["Use selector after destroy."], Warnings);
        Frames(1);
        Assert.True(selector.DestroyModule<TestModule>());
        Frames(1);
        // False means that no module of this class is left, so the old one has gone as well,
        // although it was paused when its end was asked for.
        Assert.False(selector.DestroyModule<TestModule>());
    }

    [Fact]
    public void A_manager_works_until_its_delay_has_passed_and_its_condition_holds()
    {
        var isDone = false;
        var engine = OpenScene();
        // Both the delay and the condition must be met. At 1.4 seconds the condition holds but the
        // delay does not; at 3.0 it is the other way round, and the manager has worked on for 3 *
        // 60 = 180 frames.
        var manager = Manager(engine, new() { delayTime = 1.5f, methodDestroyIfTrue = () => isDone, callback = () => Told.Add("gone") });
        manager.Destroy();
        manager.Destroy();
        Assert.Equal(1, Count("manager ends"));
        Seconds(1.4);
        isDone = true;
        Assert.False(manager.IfDestroyFinalized());
        isDone = false;
        Seconds(1.6);
        Assert.Equal(180, Count("manager"));
        Assert.False(manager.IfDestroyFinalized());
        manager.Pause();
        isDone = true;
        // The condition is asked again at this call, so the end is known without a further frame.
        // The three frames after it add no work and the callback runs once.
        Assert.True(manager.IfDestroyFinalized());
        Frames(3);
        Assert.Equal((180, 1), (Count("manager"), Count("gone")));
    }

    [Fact]
    public void Private_managers_go_with_their_module_and_shared_ones_stay()
    {
        var engine = OpenScene();
        var (one, other) = (Module(engine), Module(engine));
        var mine = one.GetSelector().GetManager<TestManager>();
        Assert.Same(mine, one.GetSelector().GetManager<TestManager>());
        Assert.NotSame(mine, other.GetSelector().GetManager<TestManager>());
        var shared = one.GetSelector().GetManager<TestManager>(isGlobal: true);
        Assert.Same(shared, other.GetSelector().GetManager<TestManager>(isGlobal: true));
        // A manager that has been asked to end is not handed out again, so the selector makes a
        // second one. That one is still in use when the module goes, and must go with it.
        mine.Destroy();
        var second = one.GetSelector().GetManager<TestManager>();
        Assert.NotSame(mine, second);
        Assert.True(one.GetSelector().IfManagerCreated<TestManager>());
        one.Destroy();
        Frames(1);
        Assert.True(second.IfRequestForDestroy());
        Assert.False(shared.IfRequestForDestroy());
        Assert.True(other.GetSelector().IfManagerCreated<TestManager>(out var known, isGlobal: true));
        Assert.Same(shared, known);
    }

    [Fact]
    public void The_player_going_away_is_told_once_and_stops_no_steps()
    {
        OpenScene();
        App.SetPaused(true);
        // The engine is told of the same pause a second time, directly, and must not note it
        // again.
        GetDriver().GetGameEngineBase().ApplicationPauseGameEngine(GetDriver().GetGameEngineToken());
        Frames(1);
        App.SetPaused(false);
        Assert.Equal(["engine pauses", "engine step", "engine", "engine resumes"], Told);
    }

    static GameFramework GetDriver() => World.Find<GameFramework>()!;

    [Fact]
    public void A_scene_change_silences_the_loader_then_ends_the_engine_and_its_global_managers()
    {
        TestGlobal.Told = Told;
        // Told and Rules are static, so they are set before the global manager is made. The delay
        // of 10 seconds is far longer than the test runs, so "global gone" can come only from the
        // scene change.
        TestGlobal.Rules = new() { delayTime = 10, callback = () => Told.Add("global gone") };
        var engine = OpenScene();
        var changer = engine.GetSelector().GetModule<Loader>();
        var manager = GameEngineBase.ManagerGlobal<TestGlobal>();
        GameEngineBase.GetManagerGlobal<ManagerAsyncResLoader>();
        manager.Destroy();
        Frames(1);
        // Unlike a module, a global manager whose end is pending is still the one returned.
        Assert.Same(manager, GameEngineBase.GetManagerGlobal<TestGlobal>());
        Told.Clear();

        changer.Start();
        changer.Start();
        Assert.Equal(["engine pauses"], Told);
        Assert.False(GameEngineBase.IfManagerGlobalCreatedTemp<ManagerAsyncResLoader>());
        // Between Start and Complete the loader is gone, and asking for it throws instead of
        // making another.
        Assert.Throws<InvalidOperationException>(() => GameEngineBase.GetManagerGlobal<ManagerAsyncResLoader>());
        Frames(1);
        Assert.Contains("engine", Told);
        Told.Clear();

        changer.Complete();
        Assert.Equal(["engine ends", "global gone"], Told);
        Frames(2);
        Assert.Equal(2, Told.Count);
        Assert.Null(GameEngineBase.GetManagerGlobal<TestGlobal>());
        OpenScene();
        Assert.NotSame(manager, GameEngineBase.GetManagerGlobal<TestGlobal>());
    }

    [Fact]
    public void Memory_is_freed_in_the_tenth_frame_however_often_it_is_asked_for()
    {
        var freed = 0;
        void Count() => freed++;
        App.MemoryWanted += Count;
        try
        {
            var engine = OpenScene();
            // Sets aside whatever opening the scene has freed. The second request in frame 5
            // neither adds a collection nor delays the first: after 5 + 4 frames there is none,
            // after the tenth there is one.
            freed = 0;
            engine.GcCollect();
            Frames(5);
            engine.GcCollect();
            Frames(4);
            Assert.Equal(0, freed);
            Frames(1);
            Assert.Equal(1, freed);
            engine.GcCollectBlockTime(5);
            // A request within the blocked time frees nothing, and the one made after it brings
            // the total to 2.
            engine.GcCollect();
            Seconds(5.1);
            Assert.Equal(1, freed);
            engine.GcCollect();
            Frames(20);
            Assert.Equal(2, freed);
        }
        finally
        {
            // Taken off even when an assertion fails, so that no listener is left behind for other
            // tests.
            App.MemoryWanted -= Count;
        }
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        var engine = OpenScene(panel: new("Panel") { new TestPanel(), new UiRect("Button") { new ButtonControllerScalable() } });
        engine.Manager<Quiet>();
        Canvas.GetPanel<TestPanel>()!.Enable();
        // A growing list allocates a new array, which would count as garbage of the frame. The
        // room must last for 200 frames, which allows 50 entries in each.
        Told.Capacity = 10_000;
        // Lets allocations that happen only once pass before the measuring starts.
        Frames(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    sealed class Quiet : ManagerBase
    {
        protected override void InitializeInherit() { }
        protected override DestroyRules? DestroyInherit() => null;
        protected override void PauseInherit() { }
        protected override void ResumeInherit() { }
        protected override void UpdateInherit() { }
        protected override void FixedUpdateInherit() { }
    }
}
