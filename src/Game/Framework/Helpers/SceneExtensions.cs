/*
 * Adds searches, layer changes and sizing as calls on scene nodes, objects, sprite renderers and
 * interface parts. Name searches and layer changes over a subtree share one lazy walk, Tree, and
 * the searches share one name test, Fits. Writes of layers and sorting layers are passed on to
 * KAVRO_HelperLayers, so its rules for unknown names and its debug log hold here too.
 */
namespace KAVRO.Framework;

/// <summary>Searches walk in tree order, the node itself first. Level 0 is the node alone, a negative one has no end.</summary>
public static class SceneNodeExtensions
{
    public static SceneNode? FindChildByName(this SceneNode target, string name, bool nameCanBeSubstring) =>
        target.FindChildByName(name, -1, nameCanBeSubstring);

    /// <summary>
    /// The walk is lazy and stops at the first fit, so of several nodes the earliest in tree order
    /// is returned, and null when none fits.
    /// </summary>
    public static SceneNode? FindChildByName(this SceneNode target, string name, int maxLevel, bool nameCanBeSubstring) =>
        target.Tree(maxLevel).FirstOrDefault(n => Fits(n, name, nameCanBeSubstring));

    public static List<SceneNode> FindChildrenByName(this SceneNode target, string name, bool nameCanBeSubstring) =>
        target.FindChildrenByName(name, -1, nameCanBeSubstring);

    /// <summary>
    /// The matches are gathered into a list before the caller gets them, so changing the nodes
    /// afterwards doesn't disturb the search.
    /// </summary>
    public static List<SceneNode> FindChildrenByName(this SceneNode target, string name, int maxLevel, bool nameCanBeSubstring) =>
        [.. target.Tree(maxLevel).Where(n => Fits(n, name, nameCanBeSubstring))];

    public static TLayer GetLayer(this SceneNode target) => target.Object.GetLayer();
    public static void SetLayer(this SceneNode target, TLayer layer) => KAVRO_HelperLayers.SetLayer(target, layer);

    /// <summary>
    /// The target itself changes as well as everything below it. A value that TLayer doesn't name
    /// leaves all these nodes as they were.
    /// </summary>
    public static void SetLayerToAllChildren(this SceneNode target, TLayer layer)
    {
        foreach (var node in target.Tree())
            node.SetLayer(layer);
    }

    /// <summary>
    /// Takes the number as it is, so a layer that TLayer doesn't name is still written to the whole
    /// subtree.
    /// </summary>
    public static void SetLayerToAllChildren(this SceneNode target, int layerId)
    {
        foreach (var node in target.Tree())
            KAVRO_HelperLayers.SetLayer(node, layerId);
    }

    /// <summary>
    /// The name must match in full, at any depth, the target included. Children of a matching node
    /// keep their layer unless they bear the name too.
    /// </summary>
    public static void SetLayerToAllChildrenWithName(this SceneNode target, TLayer layer, string name)
    {
        foreach (var node in target.FindChildrenByName(name, nameCanBeSubstring: false))
            node.SetLayer(layer);
    }

    /// <summary>0 to 180 degrees between where the node looks and where the target lies.</summary>
    public static float GetAngleForward(this SceneNode node, SceneNode target) =>
        KAVRO_Helper.GetAngleBetweenTwoObjects(node.Position, node.Forward, target.Position);

    /// <summary>
    /// Each step down passes one level less: 1 gives the node and its children, 2 the grandchildren
    /// too. Starting at -1 the count moves away from 0, so the walk ends where there are no more
    /// children. A child's whole subtree comes before the next child.
    /// </summary>
    static IEnumerable<SceneNode> Tree(this SceneNode node, int maxLevel = -1) =>
        maxLevel == 0 ? [node] : node.Children.SelectMany(c => c.Tree(maxLevel - 1)).Prepend(node);

    /// <summary>
    /// Both tests heed case and compare character by character, whatever the player's language.
    /// </summary>
    static bool Fits(SceneNode node, string name, bool part) => part ? node.Name.Contains(name) : node.Name == name;
}

public static class SceneObjectExtensions
{
    /// <summary>
    /// The cast doesn't check anything, so a number without a name comes back as a TLayer that
    /// prints as digits.
    /// </summary>
    public static TLayer GetLayer(this SceneObject target) => (TLayer)target.Layer;
    public static void SetLayer(this SceneObject target, TLayer layer) => KAVRO_HelperLayers.SetLayer(target, layer);
}

public static class RendererExtensions
{
    public static TSortingLayer GetSortingLayer(this SpriteRenderer renderer) => KAVRO_HelperLayers.GetSortingLayer(renderer);
    public static void SetSortingLayer(this SpriteRenderer renderer, TSortingLayer layer) => KAVRO_HelperLayers.SetSortingLayer(renderer, layer);
    public static void SetSortingLayer(this SpriteRenderer renderer, TSortingLayer layer, int order) => KAVRO_HelperLayers.SetSortingLayer(renderer, layer, order);
    public static void SetSortingLayer(this SpriteRenderer renderer, string layer) => KAVRO_HelperLayers.SetSortingLayer(renderer, layer);
    public static void SetSortingLayer(this SpriteRenderer renderer, string layer, int order) => KAVRO_HelperLayers.SetSortingLayer(renderer, layer, order);
}

public static class UiRectExtensions
{
    /// <summary>
    /// Depth is carried over, because the new position has just x and y.
    /// </summary>
    public static void SetPositionOfPivot(this UiRect rectangle, Vector2 newPos) =>
        rectangle.LocalPosition = new(newPos, rectangle.LocalPosition.Z);

    /// <summary>
    /// An image without a sprite has the native size zero, so the rectangle shrinks to nothing.
    /// </summary>
    public static void SetSpriteNativeSize(this UiRect rectangle, UiImage image) => rectangle.SetSize(image.GetSpriteNativeSize());
}

public static class ImageExtensions
{
    /// <summary>The size of the sprite that it shows, in canvas units.</summary>
    public static Vector2 GetSpriteNativeSize(this UiImage image) => image.Sprite?.Size ?? Vector2.Zero;
    public static void SetSpriteNativeSize(this UiImage image, UiRect rectangle) => rectangle.SetSpriteNativeSize(image);
}

/// <summary>
/// The child's local position is simply negated, which fits a child lying directly in the content:
/// one at (40, -300) gives (-40, 300).
/// </summary>
public static class ScrollViewExtensions
{
    /// <summary>Where the content must stand for the child to lie at its origin.</summary>
    public static Vector2 GetPositionOfTheChild(this UiScroll view, UiRect child) => -new Vector2(child.LocalPosition.X, child.LocalPosition.Y);
}
