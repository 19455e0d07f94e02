/*
 * Checks two things the home can show: an object that swings to and fro, and a present that lights
 * up under the pointer and vanishes when clicked.
 */
using KAVRO.Home;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Home;

public class PropTests : SceneTest
{
    [Fact]
    public void A_shown_thing_swings_between_its_limits_until_it_is_stopped()
    {
        var turner = new DemonstrateObject();
        var node = new SceneNode("Shown") { turner };
        node.LocalEuler = new(0, 10, 0);
        World.Add(node);
        // The limits count from the starting angle: it starts at 10, so -30 and 30 give a swing
        // from -20 to 40.
        turner.SetMinY(-30).SetMaxY(30).SetRotateVecor(Vector3.UnitY).SetRotateSpeed(40).DemonstrateStart();
        var angles = new List<float>();
        for (var frame = 0; frame < 400; frame++)
        {
            Frames(1);
            // Brings the angle into the range from -180 up to 180, so that 340 becomes 880, then
            // 160, then -20. Without it the minimum and maximum would be meaningless.
            angles.Add((node.Euler.Y + 540) % 360 - 180);
        }
        Assert.Equal(-20, angles.Min(), 1f);
        Assert.Equal(40, angles.Max(), 1f);

        turner.DemonstrateStop();
        var rest = node.LocalRotation;
        Frames(5);
        Assert.Equal(rest, node.LocalRotation);
    }

    [Fact]
    public void A_present_shines_under_the_pointer_and_goes_at_a_tap()
    {
        var light = new HighlightObject();
        var box = new GiftBoxWorld();
        var look = new Material("Paper");
        World.Add(new SceneNode("Present") { light, box, new MeshRenderer { Materials = [look] } });
        light.OnPointerEnter(new());
        light.OnPointerDown(new());
        Assert.Equal(light.mousedownColor, look.Emission);
        light.OnPointerUp(new());
        Assert.Equal(light.highlightColor, look.Emission);
        light.OnPointerExit(new());
        // A release after the pointer has left must not bring the highlight back.
        light.OnPointerUp(new());
        Assert.Equal(light.initialColor, look.Emission);

        box.OnPointerClick(new());
        Assert.True(box.IfDestroyed());
        Assert.False(box.Alive());
    }
}
