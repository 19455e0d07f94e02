/*
 * Checks the order in which a camera's TaskController starts, finishes and drops tasks, and then
 * how the real movement tasks behave. Step stands for a task of known length, and Make hooks its
 * listeners to the told list, which records events with their frame counted from began. The
 * controller sits on a node in the World, so running frames is what moves its tasks on. The
 * movement tests use real tasks and read the node's position or ask Break directly.
 */
using KAVRO.Pet;
using KAVRO.Pet.CameraTask;
using static KAVRO.Pet.TaskController;
using Task = KAVRO.Pet.ControllerTask.Task;

namespace KAVRO.Tests.Home;

public class TaskTests : WorldTest
{
    sealed class Controller : TaskController;

    /// <summary>Takes a number of steps.</summary>
    sealed class Step(string name, int steps, bool yields = false) : Task
    {
        /// <summary>
        /// Counts the captured constructor parameter down, so a Step is used up once it has run and
        /// can't be added again for the same length.
        /// </summary>
        public override void Update(TaskController controller) => steps--;
        public override bool IfFinished(TaskController controller) => steps <= 0;
        /// <summary>
        /// The answer doesn't depend on who asks, which lets a test decide alone whether the
        /// running task gives way.
        /// </summary>
        public override bool Break(TaskController controller, Task task) => yields;
        public override string ToString() => name;
    }

    readonly List<string> told = [];
    readonly Controller controller = new();

    public TaskTests() => World.Add(new SceneNode("Camera") { controller });

    Step Make(string name, int steps, bool yields = false)
    {
        var task = new Step(name, steps, yields);
        task.SetOnStartListener(_ => told.Add($"{name} starts at {World.FrameCount - began}"))
            .SetOnFinishListener(_ => told.Add($"{name} ends at {World.FrameCount - began}"))
            .SetOnBreakListener(_ => told.Add($"{name} breaks"));
        return task;
    }

    /// <summary>
    /// Field initialisers run before the base constructor, so this is the frame count from before
    /// any set-up there. Frames run during set-up would shift every expected number.
    /// </summary>
    readonly int began = World.FrameCount;

    /// <summary>
    /// A start comes two frames after the last end: b runs in frames 4 and 5, so c starts at 7. The
    /// first task, added with ADD to an idle controller, starts at 2, whereas BREAK in the next
    /// test starts one at 1. A finished task stays held until another replaces it, hence c at the
    /// end.
    /// </summary>
    [Fact]
    public void Each_waiting_task_starts_two_frames_after_the_one_before()
    {
        controller.AddTask(Make("a", 1), Behavior.ADD);
        controller.AddTask(Make("b", 2), Behavior.ADD);
        controller.AddTask(Make("c", 1), Behavior.ADD);
        Frames(10);
        Assert.Equal(["a starts at 2", "a ends at 2", "b starts at 4", "b ends at 5", "c starts at 7", "c ends at 7"], told);
        Assert.Equal("c", controller.GetTask()!.ToString());
    }

    /// <summary>
    /// "firm" refuses both BREAK requests, and "second" ousts "waiting" and "first" from the queue,
    /// then starts at 4 + 2 = 6. Nine frames have run by then, so "soft" starts at 10; it yields,
    /// and "new" starts in the very next frame. "dropped" leaves no trace because its turn never
    /// came.
    /// </summary>
    [Fact]
    public void A_running_task_decides_whether_it_makes_way()
    {
        controller.AddTask(Make("firm", 4), Behavior.BREAK);
        controller.AddTask(Make("waiting", 1), Behavior.ADD);
        Frames(1);
        controller.AddTask(Make("first", 1), Behavior.BREAK);
        controller.AddTask(Make("second", 1, yields: true), Behavior.BREAK);
        Frames(8);
        // the refused ones wait alone: the newest replaces all others
        Assert.Equal(["firm starts at 1", "firm ends at 4", "second starts at 6", "second ends at 6"], told);

        told.Clear();
        controller.AddTask(Make("soft", 9, yields: true), Behavior.BREAK);
        controller.AddTask(Make("dropped", 1), Behavior.ADD);
        Frames(1);
        controller.AddTask(Make("new", 1), Behavior.BREAK);
        Frames(3);
        Assert.Equal(["soft starts at 10", "soft breaks", "new starts at 11", "new ends at 11"], told);
    }

    /// <summary>
    /// The held task hears of the break although it has already ended, while "b", which never
    /// started, stays silent.
    /// </summary>
    [Fact]
    public void Forgetting_all_tasks_tells_the_held_one()
    {
        controller.AddTask(Make("a", 1), Behavior.BREAK);
        controller.AddTask(Make("b", 1), Behavior.ADD);
        Frames(1);
        controller.DestroyTasks();
        Frames(3);
        Assert.Equal(["a starts at 1", "a ends at 1", "a breaks"], told);
        Assert.Null(controller.GetTask());
    }

    // --- how the camera moves

    [Theory]
    [InlineData(1, 40, 8)]
    [InlineData(1, 75, 4)]
    [InlineData(1, 90, 3.2f)]
    [InlineData(2, 51, 3.92f)]
    public void It_slows_down_on_the_second_half(float divisor, float percent, float pace)
    {
        // so slow that a frame stays within the same percent
        controller.AddTask(new MoveToPosition(new(1000, 0, 0), default, 1, 50, divisor, 0.1f), Behavior.BREAK);
        // The way is 1000 units long, so 75 percent is reached at X = 750. The rows fit a pace of
        // 8 that shrinks with the rest of the second half: 8 × 25/50 = 4 at 75, and 8 × 49/50 / 2
        // = 3.92 at 51 with divisor 2. At 90 that would give 1.6, but 3.2 is expected, so the pace
        // has a floor.
        while (controller.Node.Position.X < percent * 10)
            World.Frame();
        var before = controller.Node.Position.X;
        Frames(1);
        // Sixty frames make a second, which turns the step of one frame into units per second.
        Assert.Equal(pace, (controller.Node.Position.X - before) * 60, 0.05f);
    }

    [Fact]
    public void A_forced_move_jumps_and_then_ends()
    {
        // Forced before it is added, so the first frame already puts the node at the goal. The
        // task still reports itself unfinished then and ends one frame later, which code waiting
        // for the end must allow for.
        var move = new MoveToItem(new(50, 3, 0), Turn.Euler(0, 90, 0), 1, 4, 20, 1, KAVRO.Pet.ItemTypes.ItemType.BED);
        move.ForceToFinishedState();
        controller.AddTask(move, Behavior.BREAK);
        Frames(1);
        Assert.Equal(new(50, 3, 0), controller.Node.Position);
        Assert.False(move.IfFinished());
        Frames(1);
        Assert.True(move.IfFinished());
        Assert.Equal(90, controller.Node.Euler.Y, 3f);
    }

    /// <summary>
    /// The order of entries matters, since the expected strings list the names in it. The two items
    /// differ only in their third argument: 3 gives way to 4, but neither to an equal nor to a
    /// lower one does "item 3" yield.
    /// </summary>
    static readonly Dictionary<string, Task> tasks = new()
    {
        ["place"] = new MoveToPosition(default, default, 1, 50, 1, 0.1f),
        ["item 3"] = new MoveToItem(default, default, 3, 1, 50, 1, default),
        ["item 4"] = new MoveToItem(default, default, 4, 1, 50, 1, default),
        ["back"] = new MoveOutOfItem(default, default, 1, 50, 1),
        ["room"] = new RoomChange(0, 1, 0, null, false, 50, 1, 0.2f),
        ["look"] = new CustomizationMoveToItem(default, default, 1, 50, 1),
    };

    [Theory]
    [InlineData("place", "back")]
    [InlineData("item 3", "item 4, back")]
    [InlineData("back", "place, item 3, item 4, back, room")]
    [InlineData("room", "room")]
    [InlineData("look", "look")]
    public void What_may_cut_a_movement_short(string running, string yieldsTo) =>
        Assert.Equal(yieldsTo, string.Join(", ", tasks.Where(other => tasks[running].Break(controller, other.Value)).Select(other => other.Key)));
}
