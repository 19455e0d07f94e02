namespace KAVRO.Journey;

/// <summary>The soft shadow of a figure on a map. It lies flat under its parent, however that is tilted and scaled.</summary>
public sealed class GroundSpot(float width) : Component
{
    /// <param name="width">In units of the scene.</param>
    public static SceneNode Build(float width) => new(nameof(GroundSpot))
    {
        new GroundSpot(width),
        new SpriteRenderer(Land.Spot) { SortingLayer = SortingLayer.Bushes },
    };

    protected override void OnLate()
    {
        if (Node.Parent is not { } figure)
            return;
        var growth = Vector3.TransformNormal(Vector3.UnitX, figure.WorldMatrix).Length();
        if (growth < 0.001f)
            return;
        Node.Position = figure.Position with { Y = 0 };
        Node.Rotation = Turn.Euler(90, 0, 0);
        Node.LocalScale = new Vector3(width, width / 2, width) / growth;
    }
}
