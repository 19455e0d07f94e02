/*
 * Plays the small life around the home scene: sparks, fireflies, clouds, a tree and a vane. Each
 * test builds just the nodes it needs, lets frames or seconds go by, then counts or measures what
 * World holds. Effects are found by their controller type, so the counts depend on what the opened
 * scene contains.
 */
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Managers.ManagerFlowersYard;
using KAVRO.Pet;
using KAVRO.Tests.Framework;
using KAVRO.Whiskel.Modules.Firefly;

namespace KAVRO.Tests.Home;

public class AmbienceTests : SceneTest
{
    [Fact]
    public void Sparks_fly_in_the_room_that_is_seen_and_end()
    {
        var eye = new SceneNode("Eye") { new ControllerCamera(), new Camera() };
        var engine = OpenScene(scene: new SceneNode("Home") { new RoomSettings(), eye });
        engine.Module<ModuleMainScene>();
        Assert.Equal(10, World.All<ControllerFlowersYard>().Count);
        // The camera stands at X 0, then at X 69, and the bounds move along with it. One spark
        // inside them is enough, while the total must stay at six or fewer.
        foreach (var (x, left, right) in new[] { (0f, -9.9f, 11.33f), (69, 60.4f, 79.21f) })
        {
            eye.LocalPosition = new(x, 7, -25);
            Seconds(3);
            var sparks = World.All<ControllerSpriteAnimationSimple>();
            Assert.InRange(sparks.Count, 1, 6);
            Assert.Contains(sparks, spark => spark.Node.Position is { Z: > -14.41f and < -11.02f } place && place.X > left && place.X < right);
        }
    }

    [Fact]
    public void Fireflies_rise_from_where_they_are_told_and_go_out()
    {
        var module = OpenScene().Module<ModuleFirefly>();
        Seconds(2);
        Assert.Empty(World.All<ControllerFirefly>());
        module.SetPropertioes(new(1.5f, 0, default, default, [new(5, 1, 0)], new(0, 1.5f, 0), 4));
        Frames(2);
        var first = Assert.Single(World.All<ControllerFirefly>());
        Seconds(1);
        Assert.InRange(first.Node.Position.Y, 2.8f, 3.2f);
        Seconds(20);
        // The upper bound fails if old fireflies pile up, the lower one if no more come after the
        // first.
        Assert.InRange(World.All<ControllerFirefly>().Count, 2, 3);
    }

    [Fact]
    public void For_each_cloud_that_leaves_a_new_one_comes()
    {
        World.Add(new SceneNode("Clouds") { new CloudsSettings(), new CloudsManager() });
        Frames(1);
        var clouds = World.All<CloudController>();
        Assert.Equal([0, 41, 82, 123, 164, 205, 246, 287], clouds.Select(cloud => MathF.Round(cloud.Node.LocalPosition.X)));
        // The row ends at 287 with steps of 41, so 330 lies just beyond one further step.
        clouds[0].Node.LocalPosition = new(330, 50, 0);
        Frames(2);
        var now = World.All<CloudController>();
        Assert.Equal(8, now.Count);
        // The newcomer is expected last in the list, already a little past its start at 0.
        Assert.True(now[^1].Node.LocalPosition.X is > 0 and < 1);
    }

    [Fact]
    public void Only_the_crown_of_the_tree_rustles()
    {
        var camera = new Camera();
        World.Add(new SceneNode("Camera", 0, 10, -20) { camera }).Object.Tag = Camera.MainTag;
        var tree = World.Add(TreeController.Build(new() { Size = new(10, 40, 2) }).Node);
        // Turns a height in the world into a pixel, so the touch goes through the camera like a
        // real one.
        void Touch(float height)
        {
            Input.PutButton(0, true, new(540, camera.ToScreen(new(0, height, -1)).Y));
            Frames(1);
            Input.PutButton(0, false, new(540, 0));
            Frames(1);
        }
        Touch(9.8f);
        Assert.Empty(tree.Children);
        Touch(12);
        Assert.Equal(12, Assert.Single(tree.Children).Position.Y, 0.01f);
        Assert.True(tree.Find("Leaves")!.Object.Active);
        Seconds(1);
        Assert.Empty(tree.Children);
    }

    [Fact]
    public void A_touched_vane_turns_faster_for_a_while()
    {
        var vane = new FlugerController();
        var node = World.Add(new SceneNode("Vane") { vane });
        // Adding 360 before the remainder keeps a turn across zero positive: from 1 to 358 gives 1
        // - 358 + 360 = 3.
        float Turned()
        {
            var before = node.LocalEuler.Z;
            Frames(1);
            return MathF.Round((before - node.LocalEuler.Z + 360) % 360, 1);
        }
        Frames(2);
        Assert.Equal(3, Turned());
        vane.OnPointerDown(new());
        Assert.InRange(Turned(), 9.9f, 10);
        Seconds(2.4);
        Assert.Equal(3, Turned());
    }
}
