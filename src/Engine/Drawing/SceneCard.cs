namespace KAVRO.Engine;

/// <summary>
/// Shows the images and texts on and below its node in the scene instead of on a canvas: a price that hangs over a
/// chest. Its rectangle is scaled down (0.01 makes 100 of its units one of the scene).
/// </summary>
public sealed class SceneCard : FlatRenderer
{
    internal override Box Bounds => new(new(Rect.Min, 0), new(Rect.Max, 0));
}
