/*
 * Drifts an island up and down between two heights, with a random look, turn, speed and starting
 * height given each time it is enabled. Build makes the node and its renderer; EnableInherit then
 * sets the state that UpdateInherit moves on by each frame.
 */
namespace KAVRO.Race.Running;

/// <summary>An island that floats up and down beside the track.</summary>
public sealed class ControllerDecorateIsland : ControllerTrackElementBase
{
    const float MinY = -1.2f;
    const float MaxY = 0.7f;
    const float LeastSpeed = 0.2f;
    const float MostSpeed = 1;

    [Set] MeshRenderer model;
    bool isMovingUp;
    float moveSpeed;

    public static ControllerDecorateIsland Build()
    {
        var island = new ControllerDecorateIsland { model = SkyIslands.All[0].Renderer() };
        _ = new SceneNode("DecorateIsland") { island, island.model };
        return island;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        Node.LocalPosition = Node.LocalPosition with { Y = Chance.Real(MinY, MaxY) };
        isMovingUp = Chance.Happens(50);
        moveSpeed = Chance.Real(LeastSpeed, MostSpeed);
        var look = Chance.Of(SkyIslands.All);
        model.Mesh = look.Mesh;
        model.FarMesh = look.FarMesh;
        Node.LocalEuler = new(0, Chance.Real(-50, 50), 0);
    }

    protected override void UpdateInherit()
    {
        Node.LocalPosition += Vector3.UnitY * (isMovingUp ? moveSpeed : -moveSpeed) * Clock.Delta;
        var y = Node.LocalPosition.Y;
        // The direction turns only once a limit has been passed: an island rising past 0.7 starts
        // to fall, and keeps falling through the whole range until it is below -1.2.
        isMovingUp = y < MinY || isMovingUp && y <= MaxY;
    }
}
