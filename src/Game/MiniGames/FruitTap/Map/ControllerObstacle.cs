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

    /// <summary>
    /// Shows it in the garden, so that it hides what stands behind it there and nothing else. What stands lower is nearer:
    /// the bottom row is foliage before the player's eyes.
    /// </summary>
    /// <param name="eye">The camera that sees the garden.</param>
    public void StandIn(Camera eye)
    {
        var field = Camera.Main!;
        var size = Math.Clamp(SizeInMiddle - Node.LocalPosition.Y * SizePerUnit, LeastSize, MostSize);
        var foot = field.ToScreen(Node.ToWorld(new(0, -Orchard.TreeFoot * size, 0)));
        var ground = HarvestGarden.At(foot.X, Math.Min(foot.Y, HarvestGarden.LawnEnd));
        var depth = eye.ToScreen(eye.Node.Parent!.ToWorld(ground)).Z;

        var picture = mainModel.Node;
        picture.Position = eye.FromScreen(field.ToScreen(Node.Position) with { Z = depth });
        picture.Rotation = eye.Node.Rotation;
        picture.LocalScale = new(size * eye.HalfView(depth).Y / field.HalfView(1).Y);
    }
}
