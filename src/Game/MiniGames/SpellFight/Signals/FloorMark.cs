/*
 * Builds a hidden, flat circle under a parent node and lets it spring open to a wished radius at
 * each Show.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A circle on the floor, below the fighters, that springs open when it is shown.</summary>
public sealed class FloorMark : Component
{
    /// <summary>Clear of the paving stones.</summary>
    public const float Lift = 0.08f;

    const float OpenSeconds = 0.14f;
    const float PixelsPerUnit = 100;

    [Set] SpriteRenderer picture;
    float scale;
    float radiusAtScaleOne;
    float age;

    public static FloorMark Below(SceneNode parent, Sprite sprite)
    {
        // Half the picture's width in units: a sprite 200 pixels wide has radius 1, so Show(3,
        // ...) gives scale 3.
        var mark = new FloorMark { picture = new(sprite), radiusAtScaleOne = sprite.Size.X / 2 / PixelsPerUnit };
        var node = new SceneNode(nameof(FloorMark)) { mark, mark.picture };
        node.LocalEuler = new(90, 0, 0);
        node.Object.Active = false;
        parent.Add(node);
        return mark;
    }

    public void Show(float radius, Colour colour)
    {
        scale = radius / radiusAtScaleOne;
        age = 0;
        picture.Colour = colour;
        Object.Active = true;
        // Sized at once, or the mark would keep its last size until OnFrame.
        Resize();
    }

    public void Hide() => Object.Active = false;

    protected override void OnFrame()
    {
        age += Clock.Delta;
        Resize();
    }

    void Resize()
    {
        // Starts at 0.3 of the full scale, is at 0.825 after 0.07 seconds and full from 0.14 on.
        var left = Math.Max(0, 1 - age / OpenSeconds);
        Node.LocalScale = new(scale * (1 - 0.7f * left * left));
    }
}
