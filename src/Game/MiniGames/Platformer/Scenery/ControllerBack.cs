/*
 * Shows one background picture at double size, which can be mirrored, restacked and faded out, and
 * which returns to a plain visible state whenever it is enabled.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>One picture of the strip behind a level.</summary>
public sealed class ControllerBack : Controller2DBase
{
    const float Scale = 2;

    [Set] SpriteRenderer image;

    public static ControllerBack Build()
    {
        var back = new ControllerBack();
        _ = new SceneNode("Back") { back, (back.image = new()) };
        return back;
    }

    protected override void EnableInherit()
    {
        // Undoes a flip, a layer, an order and a fade from earlier use. Settings made before
        // enabling are therefore lost, except the sprite.
        Node.LocalScale = new(Scale);
        image.Order = 0;
        image.SortingLayer = SortingLayer.Back;
        image.Colour = Colour.White;
    }

    public void SetSprite(Sprite sprite) => image.Sprite = sprite;
    public void SetSortingOrder(int order) => image.Order = order;
    public int GetSortingOrder() => image.Order;
    public void SetSortingLayerName(string name) => image.SetSortingLayer(name);

    /// <summary>The two don't combine.</summary>
    public void FlipX() => Node.LocalScale = new(-Scale, Scale, Scale);
    public void FlipY() => Node.LocalScale = new(Scale, -Scale, Scale);

    /// <summary>
    /// Runs through the colour modifier, at one unit of opacity a second, so white takes about a
    /// second to vanish.
    /// </summary>
    public void Hide() => GetModifierColorChange().Enable(image, Colour.White.WithAlpha(0), 1);
    public void HideFast() => image.Colour = Colour.White.WithAlpha(0);
    /// <summary>
    /// Asks whether the colour modifier is at work. HideFast doesn't use it, so that alone doesn't
    /// make this true.
    /// </summary>
    public bool IfInHideState() => GetModifierColorChange().IfEnabled();
}
