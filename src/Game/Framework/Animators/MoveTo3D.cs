/*
 * Supplies MoveToBase with coordinates, local or of the scene as settings.isLocalPosition says;
 * reading and writing must choose alike, because each step is computed from the position read
 * before.
 */
namespace KAVRO.Framework;

/// <summary>Moves a thing of the scene.</summary>
public sealed class MoveTo3D : MoveToBase
{
    protected override Vector3 PositionOf(SceneNode node) => settings.isLocalPosition ? node.LocalPosition : node.Position;

    protected override void Place(Vector3 position)
    {
        if (settings.isLocalPosition)
            Node.LocalPosition = position;
        else
            Node.Position = position;
    }
}
