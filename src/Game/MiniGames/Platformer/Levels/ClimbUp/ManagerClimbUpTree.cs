/*
 * Supplies the pieces of the two trees beside the climb. The templates come from
 * RepositoryClimbUp1, which also serves ManagerClimbUpObstacle. The concrete pieces add nothing to
 * their base; their types are what Create tells them apart by.
 */
namespace KAVRO.MiniGames.Platformer.ClimbUp;

public sealed class ManagerClimbUpTree() : ManagerProps("ManagerClimbUpTreeContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryClimbUp1>();

    public ControllerTreeRoot GetControllerTreeRoot() => Create<ControllerTreeRoot>();
    public ControllerTreeTrunk GetControllerTreeTrunk() => Create<ControllerTreeTrunk>();
    public ControllerTreeLeaves GetControllerTreeLeaves() => Create<ControllerTreeLeaves>();
}

/// <summary>Only a picture: the walls are ground of their own.</summary>
public abstract class ControllerTreePiece : ControllerProp
{
    public static T Build<T>(string name, Sprite sprite, int order) where T : ControllerTreePiece, new()
    {
        var piece = Build<T>(name, sprite);
        piece.spriteRenderer.Order = order;
        return piece;
    }

    /// <summary>
    /// CreateRoots sends the first pieces to the back, and CreateTree brings them forward again
    /// when it grows the rest of the trees.
    /// </summary>
    public void SetSortingLayerToBack() => spriteRenderer.SortingLayer = SortingLayer.Back2;
    public void SetSortingLayerToDefault() => spriteRenderer.SortingLayer = SortingLayer.BramblitPlayer;
}

public sealed class ControllerTreeRoot : ControllerTreePiece;

public sealed class ControllerTreeTrunk : ControllerTreePiece;

public sealed class ControllerTreeLeaves : ControllerTreePiece;
