namespace KAVRO.MiniGames.Platformer.ClimbUp;

// The two trees. The right one is the mirror image of the left, and ends lower, in a crown.
partial class ModuleClimbUp1
{
    const float SegmentHeight = 10;

    /// <summary>The right tree ends at least so far below the top of the strip.</summary>
    const float CrownRoom = 25;
    const int HigherOnTheLeft = 3;

    ManagerClimbUpTree managerClimbUpTree;
    readonly List<ControllerTreePiece> startPieces = [];
    Vector2 prevTreeLeft;
    Vector2 prevTreeRight;

    /// <summary>Every second segment is upside down, so that their bark fits.</summary>
    int treeTrunkIndex;

    public void CreateTree(bool onlyFirst)
    {
        if (startPieces.Count == 0)
            CreateRoots();
        if (onlyFirst)
            return;
        startPieces.ForEach(piece => piece.SetSortingLayerToDefault());
        for (; prevTreeRight.Y + CrownRoom <= playerFinalPositionY; treeTrunkIndex++)
        {
            Grow(ref prevTreeLeft, mirror: 1);
            Grow(ref prevTreeRight, mirror: -1);
        }
        for (var i = 0; i < HigherOnTheLeft; i++, treeTrunkIndex++)
            Grow(ref prevTreeLeft, mirror: 1);
        Put(managerClimbUpTree.GetControllerTreeLeaves(), prevTreeRight + new Vector2(-2.21f, 8.82f), new(-1, -1));
        Put(managerClimbUpTree.GetControllerTreeLeaves(), prevTreeRight + new Vector2(-2.21f, 1.22f), new(-1, 1));
        // where the hero ends, beside the flag
        var perch = Put(managerClimbUpTree.GetControllerTreeLeaves(), new(firstBackPositionX - 2.4f, playerFinalPositionY - 10.8f), new(0.42f));
        perch.Node.LocalEuler = new(0, 0, 90);
    }

    void CreateRoots()
    {
        var edge = firstBackPositionX - SettingsBacks.backHeight / 2;
        prevTreeLeft = CreateRoot(new(edge + 6.47f, GroundY), mirror: 1);
        prevTreeRight = CreateRoot(new(edge + 14, GroundY), mirror: -1);
        treeTrunkIndex = 1;
        startPieces.ForEach(piece => piece.SetSortingLayerToBack());
    }

    /// <summary>With its first two segments; gives the place of the upper one.</summary>
    Vector2 CreateRoot(Vector2 foot, float mirror)
    {
        var lower = foot + new Vector2(-0.33f * mirror, 7.35f);
        var upper = lower + SegmentHeight * Vector2.UnitY;
        startPieces.Add(Put(managerClimbUpTree.GetControllerTreeRoot(), foot, new(mirror, 1)));
        startPieces.Add(Put(managerClimbUpTree.GetControllerTreeTrunk(), lower, new(mirror, 1)));
        startPieces.Add(Put(managerClimbUpTree.GetControllerTreeTrunk(), upper, new(mirror, -1)));
        return upper;
    }

    void Grow(ref Vector2 top, float mirror)
    {
        top.Y += SegmentHeight;
        Put(managerClimbUpTree.GetControllerTreeTrunk(), top, new(mirror, treeTrunkIndex % 2 == 1 ? 1 : -1));
    }

    static ControllerTreePiece Put(ControllerTreePiece piece, Vector2 place, Vector2 scale)
    {
        piece.Node.LocalPosition = new(place, 0);
        piece.Node.LocalScale = new(scale, 1);
        return piece;
    }
}
