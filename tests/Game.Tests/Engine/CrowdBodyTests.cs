/*
 * Checks that crowd bodies push each other apart, give way to walls, and that a ray can skip the
 * body that casts it.
 */
namespace KAVRO.Tests.Engine;

public class CrowdBodyTests : WorldTest
{
    /// <summary>
    /// Two radii of 0.5 make 1 the distance at which bodies just touch.
    /// </summary>
    static SceneNode Body(float x, float z) =>
        World.Add(new SceneNode("Body", x, 0, z) { new SphereCollider { Radius = 0.5f }, new CrowdBody() });

    [Theory]
    [InlineData(0.4f)]
    [InlineData(0)]
    public void Two_in_each_other_part_evenly_and_then_stand_still(float apart)
    {
        var one = Body(0, 0);
        var other = Body(0, apart);
        Frames(5);
        Assert.Equal(1, Vector3.Distance(one.Position, other.Position), 3);
        // An unchanged sum means equal shares: from 0 and 0.4 to -0.3 and 0.7.
        Assert.Equal(0, Vector3.Distance(new(0, 0, apart), one.Position + other.Position), 3);
    }

    [Fact]
    public void A_wall_gives_no_way()
    {
        World.Add(new SceneNode("Wall", 1, 0, 0) { new BoxCollider { Size = new(1, 2, 9) } });
        var body = Body(0.3f, 2);
        Frames(1);
        // The wall's face is at 0.5, so the body backs off from 0.3 to 0.
        Assert.Equal(0, Vector3.Distance(new(0, 0, 2), body.Position), 3);
    }

    [Fact]
    public void A_ray_passes_its_caller_and_meets_the_next()
    {
        var caller = Body(0, 0);
        var next = Body(0, 2);
        Assert.True(Space.Ray(new(0, 0, -0.5f), Vector3.UnitZ, 5, out var hit, caller: caller.Object));
        Assert.Same(next.Object, hit.Object);
    }
}
