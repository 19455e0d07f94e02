/*
 * Supplies MoveToBase with flat coordinates: positions read and points aimed at all get Z 0, so
 * depth adds nothing to a distance.
 */
namespace KAVRO.Framework;

/// <summary>Moves an interface element within its canvas; its depth stays.</summary>
public sealed class MoveToUi : MoveToBase
{
    public UiRect GetRectTransform() => Rect;

    protected override Vector3 PositionOf(SceneNode node)
    {
        // A followed node that is no UiRect has no anchored position, so its local position stands
        // in.
        var place = settings.isLocalPosition ? node is UiRect rect ? new(rect.AnchoredPosition, 0) : node.LocalPosition : node.Position;
        return InReach(place);
    }

    protected override Vector3 InReach(Vector3 point) => point with { Z = 0 };

    protected override void Place(Vector3 position)
    {
        if (settings.isLocalPosition)
            Rect.AnchoredPosition = new(position.X, position.Y);
        else
            Node.Position = position with { Z = Node.Position.Z };
    }
}
