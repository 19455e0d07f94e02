namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// A thing of a level with one picture. Its collider stands on its own object, where a contact looks for it.
/// </summary>
public abstract class ControllerProp : Controller2DBase, INumbered
{
    /// <summary>The child that holds the picture; clips move it, and leave the collider alone.</summary>
    protected const string Picture = "Picture";

    [Set] protected SpriteRenderer spriteRenderer;
    int sid;

    public int GetSid() => sid;
    public void SetSid(int value) => sid = value;

    public static T Build<T>(string name, Sprite sprite, Collider? collider = null, int layer = 0)
        where T : ControllerProp, new()
    {
        var prop = new T { spriteRenderer = new(sprite) { SortingLayer = SortingLayer.BramblitPlayer } };
        var node = new SceneNode(name) { prop, new SceneNode(Picture) { prop.spriteRenderer } };
        node.Object.Layer = layer;
        if (collider != null)
            node.Add(collider);
        return prop;
    }

    /// <summary>A round danger, so high above the thing's origin.</summary>
    public static SphereCollider Ball(float radius, float y = 0) =>
        new() { Radius = radius, Centre = new(0, y, 0), Trigger = true };

    /// <summary>A danger with round ends, between two heights.</summary>
    public static CapsuleCollider Post(float radius, float bottom, float top) =>
        new() { Radius = radius, Height = top - bottom, Centre = new(0, (bottom + top) / 2, 0), Trigger = true };

    /// <summary>What can be stood on.</summary>
    public static BoxCollider Platform(float width, float top) =>
        new() { Size = new(width, 0.5f, 1), Centre = new(0, top - 0.25f, 0) };
}
