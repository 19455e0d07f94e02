/*
 * Checks two things kept between scenes: which scene came before, and references to objects that
 * may be gone.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class ReferenceTests : WorldTest
{
    [Fact]
    public void The_scene_before_is_the_last_target()
    {
        var player = GameEngineObject.GetInstance();
        player.SetNextSceneType(SceneType.Guests);
        player.SetNextSceneType(SceneType.Home);
        Assert.True(player.IfFromGuest());
        // Going from Home to Home still moves the record on, so Guests is forgotten.
        player.SetNextSceneType(SceneType.Home);
        Assert.Equal(SceneType.Home, player.GetPrevSceneType());
    }

    [Fact]
    public void What_has_gone_with_its_scene_reads_as_nothing()
    {
        var pool = new Tolvex.PoolManager();
        var node = World.Add(new SceneNode("Pool") { pool });
        // Nothing assigns the reference here; adding the node to the world is enough.
        Assert.Same(pool, ObjectReferences.poolManager);
        node.Object.Destroy();
        Assert.Null(ObjectReferences.poolManager);
    }
}
