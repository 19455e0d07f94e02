/*
 * Draws the ground of the field. A tile has a sprite renderer that stays blank until ManagerMap
 * gives it a sprite and an order; the container draws nothing and is the parent by which the whole
 * field is scaled.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>A diamond of ground.</summary>
public sealed class ControllerTile : Controller3DBase
{
    readonly SpriteRenderer mainModel = new();

    public static ControllerTile Build()
    {
        var tile = new ControllerTile();
        _ = new SceneNode("Tile") { tile, tile.mainModel };
        return tile;
    }

    public void SetBackground(Sprite? sprite) => mainModel.Sprite = sprite;
    public void SetOrder(int order) => mainModel.Order = order;
}

/// <summary>Holds all tiles and trees of the field.</summary>
public sealed class ControllerMapContainer : Controller3DBase
{
    public static ControllerMapContainer Build()
    {
        var container = new ControllerMapContainer();
        _ = new SceneNode("Map") { container };
        return container;
    }
}
