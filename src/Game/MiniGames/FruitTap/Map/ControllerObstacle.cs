namespace KAVRO.MiniGames.FruitTap;

/// <summary>A tree. Its place is in its crown, where fruit comes out and goes in.</summary>
public sealed class ControllerObstacle : Controller3DBase
{
    const float SizeInMiddle = 1.04f;
    const float SizePerUnit = 0.1f;
    const float LeastSize = 1;
    const float MostSize = 1.55f;

    readonly SpriteRenderer mainModel = new() { SortingLayer = SortingLayer.Bushes };
    int sid;

    public static ControllerObstacle Build()
    {
        var tree = new ControllerObstacle();
        // under the trunk only: a true shadow would lie over the dog
        var shade = new SceneNode("Shade", 0, -Orchard.TreeFoot)
        {
            new SpriteRenderer(Land.Spot) { SortingLayer = SortingLayer.Back2 },
        };
        shade.LocalScale = new(1.9f, 0.36f, 1);
        _ = new SceneNode("Tree") { tree, new SceneNode("Picture") { tree.mainModel, shade } };
        return tree;
    }

    public int GetSid() => sid;
    public void SetSid(int sid) => this.sid = sid;
    public void SetBackground(Sprite? sprite) => mainModel.Sprite = sprite;

    public void UpdateOrder() => mainModel.Order = Depth.OrderOf(Node);

    /// <summary>In the garden what stands lower is nearer: the bottom row is foliage before the player's eyes.</summary>
    public void Grow() => mainModel.Node.LocalScale =
        new(Math.Clamp(SizeInMiddle - Node.LocalPosition.Y * SizePerUnit, LeastSize, MostSize));
}
