/*
 * Pins down the life of components: when they wake, start, get frames and physics steps, run
 * routines, fail and die. Small components write each call into a shared list or count it, and the
 * tests compare the list as a whole, so order matters as much as presence. World.Add brings a tree
 * into the world, and Frames or Seconds then let time pass. Many cases change the tree from inside
 * a callback, because that is where a walk over components could go wrong.
 */
namespace KAVRO.Tests.Engine;

public class ObjectTests : WorldTest
{
    sealed class Teller(string name, List<string> told) : Component
    {
        protected override void OnWake() => told.Add($"{name} wakes");
        protected override void OnStart() => told.Add($"{name} starts");
        protected override void OnActive() => told.Add($"{name} on");
        protected override void OnInactive() => told.Add($"{name} off");
        protected override void OnEnd() => told.Add($"{name} ends");
    }

    sealed class Driver(List<string> told) : Component, ISceneDriver
    {
        protected override void OnStart() => told.Add("driver starts");
        protected override void OnFrame() => told.Add("driver frame");
    }

    sealed class Counter : Component
    {
        public int FrameCount;
        public int PhysicsCount;
        public Action? Do;
        /// <summary>
        /// The count goes up before Do runs, so a frame counts even if Do throws or destroys the
        /// object, and Do can read the number of the frame it is in.
        /// </summary>
        protected override void OnFrame() { FrameCount++; Do?.Invoke(); }
        protected override void OnPhysicsStep() => PhysicsCount++;
    }

    [Fact]
    public void A_scene_wakes_in_tree_order_and_its_driver_starts_last()
    {
        var told = new List<string>();
        // The driver is listed first on purpose: tree order alone would start it before a and b.
        Scenes.Register("Test", () =>
        [
            new SceneNode("Driver") { new Driver(told) },
            new SceneNode("A") { new Teller("a", told), new SceneNode("B") { new Teller("b", told) } },
        ]);
        Scenes.Load("Test");
        World.Frame();
        // Each component is woken and switched on before the next one wakes, whereas the starts
        // come only after all the wakes. The driver still starts in time for its first frame
        // within the same World.Frame.
        Assert.Equal(["a wakes", "a on", "b wakes", "b on", "a starts", "b starts", "driver starts", "driver frame"], told);
    }

    [Fact]
    public void Waking_waits_for_activity_and_comes_inside_the_call_that_brings_it()
    {
        var told = new List<string>();
        var child = new SceneNode("Child") { new Teller("child", told) };
        // Switched off before it is hung in the world, so World.Add must leave it unwoken.
        child.Object.Active = false;
        var root = World.Add(new SceneNode("Root") { child });
        Assert.Empty(told);
        child.Object.Active = true;
        Assert.Equal(["child wakes", "child on"], told);
        // The parent's activity reaches the child, but coming back brings only another "on":
        // waking happens once.
        root.Object.Active = false;
        root.Object.Active = true;
        Assert.Equal(["child wakes", "child on", "child off", "child on"], told);
    }

    [Fact]
    public void The_dead_are_found_by_nobody_and_take_no_more_calls()
    {
        var told = new List<string>();
        var part = new Teller("part", told);
        var counter = new Counter();
        var root = World.Add(new SceneNode("Root") { new SceneNode("Child") { part, counter } });
        // The destruction comes from within the walk of the first frame, so of the three frames
        // only that one is counted.
        counter.Do = () => root.Object.Destroy();
        Frames(3);
        Assert.Equal(1, counter.FrameCount);
        Assert.False(part.Alive());
        Assert.Null(World.Find<Teller>(inactive: true));
        Assert.Equal(["part wakes", "part on", "part starts", "part off", "part ends"], told);
        // From here on the objects are dead. Destroying again, setting activity and changing
        // parents must neither throw nor take effect, which is why the path still reads
        // "Root/Child".
        root.Object.Destroy();
        part.Object.Active = false;
        part.Node.SetParent(World.Add(new SceneNode("Other")));
        Assert.Equal("Root/Child", part.Object.Path);
    }

    [Fact]
    public void Physics_steps_come_fifty_times_a_second_and_frames_sixty()
    {
        var counter = new Counter();
        World.Add(new SceneNode("Root") { counter });
        Seconds(10);
        // The counts are exact: 10 s make 600 frames and 500 steps, with no step lost or doubled
        // where the two rates do not line up.
        Assert.Equal((600, 500), (counter.FrameCount, counter.PhysicsCount));
        // A component that is switched off gets no more frames but stays on its object, so Get
        // still finds it.
        counter.SwitchedOn = false;
        Seconds(1);
        Assert.Equal(600, counter.FrameCount);
        Assert.NotNull(counter.Object.Get<Counter>());
    }

    [Fact]
    public void Who_fails_in_a_frame_is_named_and_holds_up_nobody()
    {
        var failing = new Counter { Do = () => throw new InvalidOperationException() };
        var next = new Counter();
        World.Add(new SceneNode("Root") { new SceneNode("Broken") { failing }, new SceneNode("Sound") { next } });
        Frames(3);
        // The failing component is called again in each frame, and the one after it in the tree
        // misses none, so a failure ends neither the walk nor the component's part in it.
        Assert.Equal((3, 3), (failing.FrameCount, next.FrameCount));
        Assert.Equal(3, Errors.Count(error => error.Contains("Broken")));
        Errors.Clear();
    }

    [Fact]
    public void A_walk_survives_those_who_leave_and_join_it()
    {
        var counters = Enumerable.Range(0, 100).Select(_ => new Counter()).ToArray();
        foreach (var counter in counters)
            World.Add(new SceneNode("Root") { counter });
        var late = new Counter();
        // This runs in the first counter's frame, before the others have had theirs. Counters 1 to
        // 89 therefore die without a frame, while 90 to 99 must keep all five although so many
        // before them vanish in mid-walk.
        counters[0].Do = () =>
        {
            for (var i = 1; i < 90; i++)
                counters[i].Object.Destroy();
            // A component outside the world is not alive, so late is added in the first frame
            // only. It gets its first call in the next one, hence four frames out of five.
            if (!late.Alive())
                World.Add(new SceneNode("Late") { late });
        };
        Frames(5);
        Assert.All(counters[1..90], c => Assert.Equal(0, c.FrameCount));
        Assert.All(counters[90..], c => Assert.Equal(5, c.FrameCount));
        Assert.Equal(4, late.FrameCount);
    }

    [Fact]
    public void A_routine_runs_to_its_first_wait_at_once_and_dies_with_its_object()
    {
        var steps = 0;
        // Each resumption adds one step, so the number of steps tells how often routines were
        // resumed.
        IEnumerable<object?> Steps() { while (true) { steps++; yield return null; } }
        var counter = new Counter();
        World.Add(new SceneNode("Root") { counter });
        var first = counter.StartRoutine(Steps().GetEnumerator());
        Assert.Equal(1, steps);
        Frames(2);
        Assert.Equal(3, steps);
        first.Stop();
        // The counter has had two frames, so this starts the routine in the middle of the third.
        // It takes its first step at once and must not be resumed again in that same frame: 3 + 1
        // = 4.
        counter.Do = () => { if (counter.FrameCount == 3) counter.StartRoutine(Steps().GetEnumerator()); };
        Frames(1);
        Assert.Equal(4, steps);
        // Going inactive ends the routine for good; coming back within the same moment does not
        // revive it.
        counter.Object.Active = false;
        counter.Object.Active = true;
        steps = 3;
        Frames(2);
        Assert.Equal(3, steps);
        // The same once more for a routine started between frames and ended before any frame has
        // resumed it: only its first step is added.
        counter.StartRoutine(Steps().GetEnumerator());
        counter.Object.Active = false;
        counter.Object.Active = true;
        Frames(2);
        Assert.Equal(4, steps);
    }

    [Fact]
    public void A_template_sleeps_and_its_clones_wake_where_they_are_hung()
    {
        var told = new List<string>();
        var template = Template.Of(() =>
        {
            // The factory returns just the part; the card that holds it comes along as its object,
            // which is how the template's size and the clone's node are reached.
            var part = new Teller("clone", told);
            _ = new UiRect("Card", 0, 0, 250, 80) { part };
            return part;
        });
        Assert.Equal(new(250, 80), template.Rect.Size);
        Assert.Empty(told);
        // A clone sleeps like its template until it hangs in the world, so a caller can still set
        // it up before OnWake runs.
        var clone = Template.Clone(template);
        Assert.Empty(told);
        World.Add(new SceneNode("Root") { clone.Node });
        Assert.Equal(["clone wakes", "clone on"], told);
        Assert.NotSame(template.Object, clone.Object);
    }
}
