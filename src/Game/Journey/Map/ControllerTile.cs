/*
 * Keeps one tile's ground picture, its two edge shades and the facts that the map's logic asks
 * for: sid, kind of ground, what stands on it and the secret's controller. ManagerJourneyMapCreate
 * fills it after creation and later reads it to find neighbours, starting tiles and secrets. The
 * tile draws no conclusions from what is set but IsWalkable and HasSecret, which are worked out
 * anew at each call.
 */
namespace KAVRO.Journey;

/// <summary>A block of ground. It only holds its picture and what stands on it, and takes no steps.</summary>
public sealed class ControllerTile : Controller2DBase
{
    readonly SpriteRenderer mainModel = new() { SortingLayer = SortingLayer.Back2 };
    /// <summary>
    /// SetOverhangs takes the first for the left edge and the second for the right, so
    /// Grounds.EdgeShades must keep that order and hold at least two.
    /// </summary>
    readonly SpriteRenderer[] edgeShades =
        [.. Grounds.EdgeShades.Select(shade => new SpriteRenderer(shade) { SortingLayer = SortingLayer.Back2 })];
    /// <summary>
    /// Kept from Build, because the ground's placement depends on a kind and sprite that are known
    /// only later.
    /// </summary>
    [Set] SceneNode mainModelTransform;
    ControllerJourneyChest? controllerJourneyChest;
    ControllerJourneyGift? controllerJourneyGift;
    TJourneyMapTileObstacle tJourneyMapTileObstacle;
    TJourneyMapTile tJourneyMapTile;
    int sid;

    public static ControllerTile Build()
    {
        var tile = new ControllerTile();
        var node = new SceneNode("Tile") { tile, (tile.mainModelTransform = Placement.Flat("Ground", tile.mainModel)) };
        foreach (var shade in tile.edgeShades)
        {
            // under its own ground, and over that behind it
            var flat = Placement.Flat("Shade", shade, height: -0.01f);
            flat.LocalPosition += Placement.TileMiddle;
            node.Add(flat);
        }
        return tile;
    }

    protected override void InitializeInherit() => SwitchedOn = false;

    /// <summary>
    /// Leans on the order of the enum: whatever is declared from Bush on blocks the way, whatever
    /// comes before it does not. A new kind of obstacle must be put on the right side of Bush.
    /// </summary>
    public bool IsWalkable => tJourneyMapTile != TJourneyMapTile.DirtTileWithGrassAndObstacle
        && tJourneyMapTileObstacle < TJourneyMapTileObstacle.Bush;

    /// <summary>
    /// Turns false once the obstacle is set to None, as is done for a secret that was taken before.
    /// </summary>
    public bool HasSecret => tJourneyMapTileObstacle is TJourneyMapTileObstacle.Chest or TJourneyMapTileObstacle.Gift;

    /// <summary>
    /// Call it before anything is put on the tile, since secrets and obstacles copy their order
    /// from GetSortingOrder. The shades share the ground's order and differ from it by height
    /// alone.
    /// </summary>
    public void SetParameters(Sprite sprite, int sortingOrder)
    {
        mainModel.Sprite = sprite;
        mainModel.Order = sortingOrder;
        foreach (var shade in edgeShades)
            shade.Order = sortingOrder;
    }

    /// <summary>Where another ground lies behind the far left or the far right edge, this one hangs over it.</summary>
    public void SetOverhangs(bool left, bool right)
    {
        edgeShades[0].Visible = left;
        edgeShades[1].Visible = right;
    }

    /// <summary>
    /// Moves and shapes the ground's node only; the sprite itself comes through SetParameters.
    /// </summary>
    public void SetTJourneyMapTile(TJourneyMapTile kind, int spriteIndex)
    {
        tJourneyMapTile = kind;
        Placement.Of(kind, spriteIndex).Apply(mainModelTransform);
    }

    public TJourneyMapTile GetTJourneyMapTile() => tJourneyMapTile;
    public int GetSortingOrder() => mainModel.Order;

    public int GetSid() => sid;
    public void SetSid(int value) => sid = value;

    public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;
    public void SetTJourneyMapTileObstacle(TJourneyMapTileObstacle value) => tJourneyMapTileObstacle = value;

    public ControllerJourneyChest? GetControllerJourneyChest() => controllerJourneyChest;
    public void SetControllerJourneyChest(ControllerJourneyChest? value) => controllerJourneyChest = value;

    public ControllerJourneyGift? GetControllerJourneyGift() => controllerJourneyGift;
    public void SetControllerJourneyGift(ControllerJourneyGift? value) => controllerJourneyGift = value;
}
