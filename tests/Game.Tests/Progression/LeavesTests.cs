/*
 * Checks that the leaf cover is up after a short or a longer wait, and that it goes only some time
 * after its manager is destroyed and the panel disabled.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class LeavesTests : SceneTest
{
    [Theory]
    [InlineData(0.1)]
    [InlineData(2)]
    public void Leaves_close_over_the_screen_and_go_when_they_have_opened(double seconds)
    {
        var engine = OpenScene();
        var manager = engine.Manager<ManagerUiLeaves>();
        var panel = engine.GetSelector().Panel<PanelUiLeaves>();
        var leaves = panel.Node.FindChildByName("leaves", false)!;
        Seconds(seconds);
        Assert.True(leaves.Object.Active);
        manager.Destroy();
        panel.Disable();
        // Half a second after closing the panel must still live; 1.6 s after, it must be gone.
        Seconds(0.5);
        Assert.True(panel.Alive());
        Seconds(1.1);
        Assert.False(panel.Alive());
    }
}
