using KAVRO.Services;

namespace KAVRO.Journey;

/// <summary>The mark on a tile that the dog may step to. The whole diamond takes the tap.</summary>
public sealed class ControllerTileMove : ControllerEffects, IPointerClick
{
    /// <summary>It is shown at this scale.</summary>
    public const float Size = 0.8f;

    ControllerTile controllerTile;

    public event Action<ControllerTileMove>? OnClickAction;

    public static ControllerTileMove Build()
    {
        var ring = new SpriteRenderer();
        var mark = new ControllerTileMove { spriteRenderer = ring };
        var picture = new SceneNode("Sprite") { ring };
        picture.LocalScale = new(2.08f, 1.04f, 1);

        // a square on its corner, pressed to half its depth
        var square = new SceneNode("Square") { new BoxCollider { Size = new(MathF.Sqrt(2), 0.1f, MathF.Sqrt(2)) } };
        square.LocalEuler = new(0, 45, 0);
        var diamond = new SceneNode("Diamond") { square };
        diamond.LocalScale = new Vector3(1, 1, 0.5f) / Size;

        _ = new SceneNode("TileMove") { mark, picture, diamond };
        return mark;
    }

    public ControllerTile GetTile() => controllerTile;

    public void SetTile(ControllerTile tile)
    {
        controllerTile = tile;
        Object.Name = $"StepTo{tile.GetSid()}";
    }

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        OnClickAction?.Invoke(this);
    }
}
