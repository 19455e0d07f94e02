/*
 * Checks the geometry of scene nodes: turns and their angles, a child's place under changing
 * parents, a rectangle's layout from its anchors, and a camera's way from pixel to place and back.
 * Near compares vectors by their distance with a tolerance, while results that must be hit exactly
 * go through Assert.Equal. The nodes stand free of the world except in the camera test, which adds
 * its camera to World first.
 */
namespace KAVRO.Tests.Engine;

public class NodeTests : WorldTest
{
    static void Near(Vector3 expected, Vector3 actual, float by = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) < by, $"expected {expected}, got {actual}");

    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]     // positive yaw turns forward to the right
    [InlineData(90, 0, 0, 0, -1, 0)]    // positive pitch turns forward down
    [InlineData(34, 58, 55, 0.70306f, -0.55919f, 0.43932f)]
    public void Turns_are_those_of_a_left_handed_world(float x, float y, float z, float fx, float fy, float fz)
    {
        var turn = Turn.Euler(x, y, z);
        Near(new(fx, fy, fz), Vector3.Transform(Vector3.UnitZ, turn));
        // At pitch 90 yaw and roll turn about the same line, so many triples describe that turn;
        // the row with 90 also demands that both come back as 0.
        Near(new(x, y, z), Turn.ToEuler(turn), 0.01f);
    }

    [Fact]
    public void A_turn_towards_a_target_lands_on_it_exactly()
    {
        var (turn, goal) = (Turn.Euler(0, 10, 0), Turn.Euler(0, 100, 0));
        // The turns lie 90 degrees apart and nine steps add up to 90.009, so the last one must
        // stop at the goal instead of passing it.
        for (var i = 0; i < 9; i++)
            turn = Turn.Towards(turn, goal, 10.001f);
        Assert.Equal(goal, turn);
    }

    [Fact]
    public void Unnormalised_and_empty_turns_are_taken()
    {
        var node = new SceneNode("Node") { LocalRotation = new(0, 180, 0, 0) };
        Near(new(0, 0, -1), node.Forward);
        node.LocalRotation = default;
        Near(Vector3.UnitZ, node.Forward);
    }

    [Fact]
    public void A_child_may_change_parents_and_keep_its_place_in_the_world()
    {
        var a = new SceneNode("A", 1, 2, 3) { LocalEuler = new(0, 90, 0), LocalScale = new(2) };
        var b = new SceneNode("B", -5, 0, 0) { LocalEuler = new(0, 0, 45) };
        var child = new SceneNode("Child", 1, 0, 0);
        a.Add(child);
        // Scaling gives (2, 0, 0), the yaw turns that to (0, 0, -2), and adding (1, 2, 3) gives
        // (1, 2, 1).
        Near(new(1, 2, 1), child.Position);
        child.SetParent(b);
        Near(new(1, 2, 1), child.Position);
        Near(new(0, 90, 0), child.Euler, 0.01f);
        Near(new(2), child.WorldScale);
        child.SetParent(a, keepWorld: false);
        a.LocalPosition = Vector3.Zero;
        Near(a.ToWorld(child.LocalPosition), child.Position);
    }

    [Fact]
    public void A_rectangle_follows_its_anchors()
    {
        var panel = new UiRect("Panel", 0, 0, 1000, 500);
        var corner = new UiRect("Corner", -10, 20, 50, 50).Anchor(1, 0).PivotAt(1, 0);
        var strip = new UiRect("Strip", 0, 0, -20, 30).Anchor(0, 1, 1, 1);
        panel.Add(corner);
        panel.Add(strip);
        // The anchor is the lower right corner, (500, -250) from the middle; the offset (-10, 20)
        // leads to (490, -230).
        Near(new(490, -230, 0), corner.LocalPosition);
        // Between spread anchors the given size is added to their distance: 1000 - 20 across, 0 +
        // 30 up.
        Assert.Equal(new(980, 30), strip.Size);
        panel.SizeDelta = new(400, 300);
        Near(new(190, -130, 0), corner.LocalPosition);
        Assert.Equal(new(380, 30), strip.Size);
        corner.LocalPosition = new(0, 0, 0);
        Assert.Equal(new(-200, 150), corner.AnchoredPosition);
    }

    [Fact]
    public void A_pixel_and_its_depth_are_a_place_and_back()
    {
        var camera = new Camera();
        World.Add(new SceneNode("Camera", 0, 7.28f, -25) { camera }).LocalEuler = new(5, 10, 0);
        var pixel = new Vector3(300, 1500, 12);
        Near(pixel, camera.ToScreen(camera.FromScreen(pixel)), 0.05f);
    }
}
