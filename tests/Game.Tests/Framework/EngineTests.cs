using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class EngineTests : SceneTest
{
    [Fact]
    public void A_frame_goes_from_the_newest_to_the_oldest_and_passes_over_the_paused()
    {
        TestGlobal.Told = Told;
        var engine = OpenScene(e =>
        {
            foreach (var name in new[] { "a", "b", "c" })
            {
                e.Module<TestModule>(m => (m.Told, m.Name) = (Told, name));
                e.Manager<TestManager>(m => (m.Told, m.Name) = (Told, $"manager {name}"));
            }
            GameEngineBase.GetManagerGlobal<TestGlobal>()!.Pause();
        });
        engine.GetSelector().GetModule<TestModule>().Pause();
        Told.Clear();
        Frames(1);
        Assert.Equal(["c step", "b step", "manager c step", "manager b step", "manager a step", "global step", "engine step",
            "c", "b", "manager c", "manager b", "manager a", "global", "engine"], Told);
    }
}
