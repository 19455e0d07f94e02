namespace KAVRO.MiniGames.FruitTap;

/// <summary>A tree. Its place is in its crown, where fruit comes out and goes in.</summary>
public sealed class ControllerObstacle : Controller3DBase
{
    readonly SpriteRenderer mainModel = new() { SortingLayer = SortingLayer.Bushes };
    int sid;

    public static ControllerObstacle Build()
    {
        var tree = new ControllerObstacle();
        _ = new SceneNode("Tree") { tree, tree.mainModel };
        return tree;
    }

    public int GetSid() => sid;
    public void SetSid(int sid) => this.sid = sid;
    public void SetBackground(Sprite? sprite) => mainModel.Sprite = sprite;

    /// <summary>In a row from right to left, or a tree's shadow would lie on its neighbour.</summary>
    public void UpdateOrder() => mainModel.Order = Depth.OrderOf(Node) - (int)Node.Position.X;
}
