using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class ReferenceTests
{
    [Fact]
    public void The_scene_before_is_the_last_target()
    {
        var player = GameEngineObject.GetInstance();
        player.SetNextSceneType(SceneType.Guests);
        player.SetNextSceneType(SceneType.Home);
        Assert.True(player.IfFromGuest());
        player.SetNextSceneType(SceneType.Home);
        Assert.Equal(SceneType.Home, player.GetPrevSceneType());
    }
}
