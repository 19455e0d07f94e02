/*
 * Drives a ModifierForce2D by hand in fixed physics steps and compares where the hero ends up with
 * worked-out positions. The constructor builds a floor, a wall and the hero and counts the two
 * ground events. A test sets a start and a gravity, adds jumps or falls, and then calls Step,
 * which alone moves the force on. The expected heights rest on steps of 0.02 s, so a speed of 10
 * moves the hero 0.2 a step.
 */
using KAVRO.MiniGames;
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.Tests.MiniGames;

/// <summary>A hero whose centre stands 1 above a floor at 0 and 0.5 from a wall at x 10; steps of 0.02 s.</summary>
public class ForceTests : WorldTest
{
    /// <summary>
    /// Y is the height expected after Steps updates and From the height at the start. X left at
    /// null means that the hero must not have moved sideways, and Within is the tolerance for both.
    /// </summary>
    public sealed record Case(string Name, int Steps, float Y)
    {
        public Action<ModifierForce2D> Do { get; init; } = _ => { };
        public ForceSide Gravity { get; init; } = ForceSide.DOWN;
        public float From { get; init; } = 1;
        public float? X { get; init; }
        public bool OnGround { get; init; }
        public int Landings { get; init; }
        public int Nears { get; init; }
        public float Within { get; init; } = 1e-4f;
        public override string ToString() => Name;
    }

    static Force Push(float value, ForceType type, float delay = 0) =>
        new(new Force.Settings { forceType = type, value = value, delayTime = delay });

    /// <summary>
    /// A jump rises 0.24 and then 0.22, that is speeds 12 and 11. A fall stands still in its first
    /// step and gains 0.3 with each one after: 0.3 * 0.02 = 0.006, then 0.012, which gives 19.994
    /// and 19.982. A fast fall starts at speed 2, so with a jump on top 20 + 0.24 - 0.04 = 20.2. A
    /// push of 1000 covers 20 in one step: from 5 it is stopped by the floor at 1, from -10 it ends
    /// at -30.
    /// </summary>
    public static TheoryData<Case> Cases =>
    [
        new("nothing pulls it", 50, 5) { Gravity = ForceSide.NONE, From = 5 },
        new("a jump's first step", 1, 1.24f) { Do = f => f.Jump(ForceSide.UP) },
        new("a jump's second step", 2, 1.46f) { Do = f => f.Jump(ForceSide.UP) },
        new("a fall's first step", 1, 20) { From = 20 },
        new("a fall's second step", 2, 19.994f) { From = 20 },
        new("a fall's third step", 3, 19.982f) { From = 20 },
        new("a fast fall's first step", 1, 19.96f) { From = 20, Do = f => f.Fall(true, ForceSide.DOWN) },
        new("it lands once and rests exactly on the ground", 300, 1) { From = 5, Do = f => f.SetSnapToGround(true), OnGround = true, Landings = 1 },
        new("without snapping it rests within reach", 300, 1.05f) { From = 5, OnGround = true, Landings = 1, Within = 0.05f },
        new("a jump and back: the ground is near once, touched once", 300, 1)
        {
            Do = f => { f.SetSnapToGround(true); f.Jump(ForceSide.UP); }, OnGround = true, Landings = 1, Nears = 1,
        },
        new("a delayed force waits", 5, 5) { Gravity = ForceSide.NONE, From = 5, Do = f => f.Jump(Push(10, ForceType.NONE, 0.09f), ForceSide.UP) },
        new("and then acts", 6, 5.2f) { Gravity = ForceSide.NONE, From = 5, Do = f => f.Jump(Push(10, ForceType.NONE, 0.09f), ForceSide.UP) },
        new("a jump keeps the fall that is on", 1, 20.2f)
        {
            From = 20, Do = f => { f.Fall(true, ForceSide.DOWN); f.Jump(ForceSide.UP); },
        },
        new("a fall ends all jumps", 1, 20) { From = 20, Do = f => { f.Jump(ForceSide.UP); f.JumpHigh(ForceSide.UP); f.Fall(false, ForceSide.DOWN); } },
        new("a step that would pass the ground lands on it", 1, 1) { From = 5, Do = f => f.Jump(Push(1000, ForceType.FALL), ForceSide.DOWN) },
        new("where no ground is it falls on", 1, -30) { From = -10, Do = f => f.Jump(Push(1000, ForceType.FALL), ForceSide.DOWN) },
        new("water slows a fall", 50, 18) { From = 20, Do = f => f.SetEnvironment(ModifierForce2D.Environment.WATER) },
        new("it falls to the side and lands on a wall", 300, 5)
        {
            Gravity = ForceSide.RIGHT, From = 5, Do = f => f.SetSnapToGround(true), X = 9.5f, OnGround = true, Landings = 1,
        },
    ];

    readonly SceneNode hero = new("Hero");
    readonly ModifierForce2D force;
    int landings;
    int nears;

    public ForceTests()
    {
        // The box reaches to the right of its node and has its top at the node's height, so the
        // floor covers x -50 to 50 with its top at 0.
        BoxCollider Ground(Vector3 size) => new() { Size = size, Centre = new(size.X / 2, -size.Y / 2, 0) };
        var floor = new SceneNode("Floor", -50, 0, 0) { Ground(new(100, 1, 8)) };
        var wall = new SceneNode("Wall", 10, 2, 0) { Ground(new(100, 1, 8)) };
        // The turn makes the top of the box face left: the wall's face is at x 10 and it rises
        // from y 2, so a hero falling to the right at height 5 meets it.
        wall.LocalEuler = new(0, 0, 90);
        foreach (var node in new[] { floor, wall })
            World.Add(node).Object.Layer = 10;
        World.Add(hero);
        // The two sizes are the distances at which the hero rests: 1 above the floor and 0.5 from
        // the wall, at x 9.5.
        force = new(hero, 1, 0.5f);
        force.OnAfterFallGroundTouchAction += _ => landings++;
        force.OnAfterFallPreGroundTouchAction += _ => nears++;
    }

    sealed class Steps(Action step) : Component
    {
        protected override void OnPhysicsStep() => step();
    }

    /// <summary>
    /// Updates the force count times from within physics steps. The world runs 0.1 s longer than
    /// needed so that no step is missing, and the counter lets the surplus ones pass without an
    /// update. The stepper is destroyed at the end, or it would stay in the world beside the next
    /// one.
    /// </summary>
    void Step(int count)
    {
        var done = 0;
        var stepper = new Steps(() => { if (done++ < count) force.Update(); });
        World.Add(new SceneNode("Steps") { stepper });
        Seconds(count * 0.02 + 0.1);
        stepper.Object.Destroy();
    }

    [Theory, MemberData(nameof(Cases))]
    public void It_moves_as_the_table_says(Case at)
    {
        hero.LocalPosition = new(0, at.From, 0);
        force.SetGravity(at.Gravity);
        at.Do(force);
        Step(at.Steps);
        Assert.Equal(at.Y, hero.LocalPosition.Y, at.Within);
        Assert.Equal(at.X ?? 0, hero.LocalPosition.X, at.Within);
        Assert.Equal((at.OnGround, at.Landings, at.Nears), (force.IfOnGround(), landings, nears));
    }

    [Theory]
    [InlineData(false, 2.7f)]
    [InlineData(true, 10.3f)]
    public void A_jump_reaches_its_height_and_one_fall_follows(bool high, float height)
    {
        force.SetGravity(ForceSide.DOWN);
        if (high)
            force.JumpHigh(ForceSide.UP);
        else
            force.Jump(ForceSide.UP);
        var top = 0f;
        // One step at a time, so that the highest point is seen and the loop ends with the step in
        // which the jump is over.
        while (force.IfHasForce(ForceType.JUMP, ForceSide.UP))
        {
            Step(1);
            top = Math.Max(top, hero.LocalPosition.Y);
        }
        Assert.Equal(height, top, 0.2f);
        // The first of the 11 steps does not move the hero. The other ten add up to 1 + 2 + ... +
        // 10 = 55 parts of 0.006, a drop of 0.33. A second fall running beside the first would
        // make it more.
        Step(11);
        // steps 2 to 11 of one fall: 0.3 faster each time
        Assert.Equal(top - 0.3f * 0.02f * 55, hero.LocalPosition.Y, 0.01f);
    }

    [Fact]
    public void A_new_side_to_fall_to_begins_a_new_fall()
    {
        hero.LocalPosition = new(0, 20, 0);
        force.SetGravity(ForceSide.DOWN);
        Step(30);
        var height = hero.LocalPosition.Y;
        force.SetGravity(ForceSide.UP);
        Step(1);
        // The speed gained in 30 steps downwards must not carry over: the fall upwards stands
        // still for one step and then moves 0.006, like any new fall.
        Assert.Equal(height, hero.LocalPosition.Y);
        Step(1);
        Assert.Equal(height + 0.006f, hero.LocalPosition.Y, 1e-4f);
    }
}
