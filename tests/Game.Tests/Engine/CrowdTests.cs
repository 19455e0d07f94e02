/*
 * Each test lays strips of floor where it needs them, puts walkers down, gives orders or pushes,
 * and compares places after a span of time. The last test leaves walkers aside and mixes step
 * clips by a direction, using an animator alone.
 */
namespace KAVRO.Tests.Engine;

/// <summary>Walkers among others: orders in every frame, hovering, pushes, elbow room and links.</summary>
public class CrowdTests : WorldTest
{
    /// <summary>
    /// The node is made at the origin; Warp brings the walker to its place once it is in the world.
    /// </summary>
    static Walker Put(Walker walker, Vector3 place)
    {
        World.Add(new SceneNode("Walker") { walker });
        walker.Warp(place);
        return walker;
    }

    static void Lay(Vector3 middle, float length, float depth, Vector2 slope = default) =>
        World.Add(new SceneNode("Floor", middle.X, middle.Y, middle.Z) { new WalkableStrip(length, depth) { Slope = slope } });

    [Fact]
    public void A_new_order_keeps_the_speed()
    {
        var walker = Put(new() { Speed = 3, Acceleration = 5 }, default);
        for (var frame = 0; frame < 120; frame++)
        {
            // Dropping the way and ordering anew in each frame must not brake the walker. It needs
            // 0.6 seconds to reach speed 3, covering about 0.9, and the remaining 1.4 seconds add
            // 4.2.
            walker.ClearWay();
            walker.Destination = walker.Node.Position + Vector3.UnitX;
            Frames(1);
        }
        Assert.Equal(5.13, walker.Node.Position.X, 0.01);
    }

    [Fact]
    public void A_push_fades_and_ends_at_the_edge()
    {
        Lay(default, 10, 10);
        var gently = Put(new() { Hover = 0.9f }, new(0, 0, -3));
        var hard = Put(new(), new(0, 0, 3));
        // The upward 5 is ignored: the height stays at Hover.
        gently.Push(new(7, 5, 0));
        hard.Push(new(40, 0, 0));
        Seconds(3);
        Assert.Equal(2, gently.Node.Position.X, 0.05);
        Assert.Equal(0.9f, gently.Node.Position.Y);
        // The floor is 10 long around 0, so the push of 40 stops at 5.
        Assert.Equal(new(5, 0, 3), hard.Node.Position);
    }

    [Fact]
    public void Those_on_one_spot_part_unless_they_have_no_radius()
    {
        var crowd = Enumerable.Range(0, 4).Select(_ => Put(new() { Radius = 0.5f }, default)).ToArray();
        var ghost = Put(new(), default);
        Seconds(1);
        // Four touching bodies would be 1 apart; 0.95 leaves room for pairs not fully parted yet.
        foreach (var one in crowd)
            Assert.All(crowd.Except([one]), other => Assert.True(Vector3.Distance(one.Node.Position, other.Node.Position) > 0.95f));
        Assert.Equal(Vector3.Zero, ghost.Node.Position);
    }

    [Fact]
    public void The_way_leads_up_a_ramp_and_over_an_open_link_but_never_back()
    {
        Lay(default, 10, 10);
        // The ramp covers z from 6 to 16 and falls by 0.2 for each unit, from height 2 at the link
        // to 0 at the walker's start.
        Lay(new(0, 1, 11), 2, 10, slope: new(0, -0.2f));
        var link = new FloorLink(new(0, 0, 2)) { Open = false };
        World.Add(new SceneNode("Link", 0, 2, 6) { link });
        var walker = Put(new() { Speed = 5, Hover = 1, CrossesLinks = false }, new(0, 0, 16));
        walker.Destination = new(3, 0, -3);
        Seconds(3);
        Assert.Null(walker.Link);
        // Height 2 at the upper edge plus Hover 1.
        Assert.Equal(3, walker.Node.Position.Y, 0.01);

        link.Open = true;
        Seconds(1);
        // An open link is taken up, but the walker waits at its edge until CrossesLinks allows the
        // step.
        Assert.Same(link, walker.Link);
        Assert.Equal(6, walker.Node.Position.Z, 0.01);

        walker.CrossesLinks = true;
        Seconds(3);
        Assert.True(Vector3.Distance(new(3, 1, -3), walker.Node.Position) < 0.01f);
        walker.Destination = new(0, 0, 16);
        Seconds(5);
        // The link leads one way, so the walker gets no further than the lower floor's edge at 5.
        Assert.InRange(walker.Node.Position.Z, -5, 5.01f);
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 0, 1, 0)]
    [InlineData(0, -0.5f, 0, -0.5f)]
    [InlineData(-0.7f, 0.7f, -0.5f, 0.5f)]
    public void Steps_are_mixed_by_a_direction(float x, float z, float leansX, float leansZ)
    {
        static Clip At(float x, float z) => new("At", 1, new Track("Body", Channel.Place, new Key(0, new(x, 0, z)))) { Loops = true };
        // Angles run from +Z towards +X, and each clip moves the body by 1 its own way. (-0.7,
        // 0.7) points to 315, half way between 270 and 0, and so leans half to each.
        var steps = new MotionState("Step", "X", "Z", At(0, 0), (0, At(0, 1)), (90, At(1, 0)), (180, At(0, -1)), (270, At(-1, 0)));
        var animator = new Animator(new("Steps", [new([steps])], values: ["X", "Z"]));
        var body = new SceneNode("Body");
        World.Add(new SceneNode("Pup") { animator, body });
        animator.Set("X", x);
        animator.Set("Z", z);
        Seconds(1);
        Assert.True(Vector3.Distance(new(leansX, 0, leansZ), body.LocalPosition) < 0.01f, $"{body.LocalPosition}");
    }
}
