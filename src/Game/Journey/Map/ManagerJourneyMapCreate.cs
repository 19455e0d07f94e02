/*
 * Turns a map's cells into tiles with their secrets and obstacles, and later puts marks on the
 * tiles the dog can reach. CreateMap first records the ground of all cells, then builds each tile,
 * so that a tile can be compared with neighbours that come later. Once the tiles exist,
 * GetStartTile and GetTilesCanMove search the enabled ones, and ActivatePlayerCanMoveTiles sets
 * the marks, whose taps are passed on through OnTileMoveClickAction. During training it also
 * places a hand that points to the next tile of a fixed route.
 */
using KAVRO.Services;

namespace KAVRO.Journey;

/// <summary>Lays a map out on the plane y = 0, and marks where the dog may step.</summary>
public sealed class ManagerJourneyMapCreate : ManagerBase
{
    /// <summary>Of the distance between two tiles that share an edge.</summary>
    const float NeighbourSquare = 1.25f;
    /// <summary>
    /// Enough for rounding, yet far from the nearest other distance: one step along a row is (1,
    /// 0.5), squared 1.25, while tiles that touch at a corner are (0, 1) or (2, 0) apart, squared 1
    /// and 4.
    /// </summary>
    const float NeighbourTolerance = 0.01f;

    const string MarksLayer = nameof(SortingLayer.JourneyMapTileMove);
    const float MarkFrameSeconds = 0.035f;
    const float MarkOpacityOverSecret = 0.5f;
    const int HandOrder = 5000;

    /// <summary>The tiles along which the hand leads on the first island, over its first chest.</summary>
    static readonly int[] trainingRoute = [36, 37, 38, 39, 27, 28];

    SettingsJourney settingsJourney;
    RepositoryJourneyMapCreate repositoryJourneyMapCreate;
    RepositoryEffects repositoryEffects;

    /// <summary>What lies where, also in the stretches that were laid before.</summary>
    readonly Dictionary<Vector2, TJourneyMapTile> grounds = [];

    /// <summary>
    /// Raised with the tapped mark, whose GetTile tells where to go.
    /// </summary>
    public event Action<ControllerTileMove>? OnTileMoveClickAction;

    /// <summary>
    /// Each type must be registered here before Create can be called for it. They are pooled, so
    /// what one use leaves behind has to be reset or set again in the next.
    /// </summary>
    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerJourneyMapCreateContainer");
        settingsJourney = GetSelector().GetSettings<SettingsJourney>();
        repositoryEffects = GetSelector().Repository<RepositoryEffects>();
        repositoryJourneyMapCreate = GetSelector().Repository<RepositoryJourneyMapCreate>();
        var templates = GetSelector().Repository<RepositoryJourneyMapCreateWorldObjects>();
        AddControllerForCreate(templates.GetControllerTile(), container, usePool: true);
        AddControllerForCreate(templates.GetControllerJourneyObstacle(), container, usePool: true);
        AddControllerForCreate(templates.GetControllerTileMove(), container, usePool: true);
        AddControllerForCreate(templates.GetControllerJourneyGift(), container, usePool: true);
        AddControllerForCreate(templates.GetControllerJourneyChest(), container, usePool: true);
        AddControllerForCreate(templates.GetControllerHandHelper(), container, usePool: true);
    }

    // --- the land

    public void CreateMap(TJourney tJourney, int level) =>
        CreateMap(tJourney, level, settingsJourney.GetMap(tJourney, level), 0, 0);

    /// <summary>Journey and level tell which secrets have been taken already.</summary>
    public void CreateMap(TJourney tJourney, int level, JourneyMapConstructorBase map, int startRowIndex, int startColIndex)
    {
        // The map's start shifts its cells along Z only; a later stretch thus continues in the
        // same coordinates as those before it.
        var start = new Vector2(0, map.GetMapZStart());
        var cells = map.GetCells(startRowIndex, startColIndex).ToList();
        // The places are whole numbers and halves, which a float holds exactly, so they can serve
        // as keys without rounding.
        foreach (var cell in cells)
            grounds[start + cell.Place] = cell.Tile.GetTJourneyMapTile();
        foreach (var cell in cells)
        {
            var slot = cell.Tile;
            var place = start + cell.Place;
            // The second part of the place becomes Z, as the land lies flat.
            var tile = CreateControllerTile(new(place.X, 0, place.Y));
            var looks = repositoryJourneyMapCreate.GetTileDefaultIfNull(slot.GetTJourneyMapTile());
            tile.SetSid(slot.GetSid());
            tile.SetParameters(looks.GetTileSprite(slot.GetTileSpriteIndex()), cell.SortingOrder);
            tile.SetTJourneyMapTile(slot.GetTJourneyMapTile(), slot.GetTileSpriteIndex());
            // The far left neighbour is the same column one row before, the far right one the next
            // column of the same row. The latter is read after this cell, which is why the grounds
            // are filled in a loop of their own.
            tile.SetOverhangs(HangsOver(place, new(-1, 0.5f)), HangsOver(place, new(1, 0.5f)));

            var standing = slot.GetTJourneyMapTileObstacle();
            tile.SetTJourneyMapTileObstacle(standing);
            // HasSecret reads the obstacle set just above. A secret already taken leaves a bare
            // tile, with neither a picture nor a faded mark.
            if (tile.HasSecret && settingsJourney.IfSecretPickedUp(tJourney, level, slot.GetSid(), standing))
                tile.SetTJourneyMapTileObstacle(TJourneyMapTileObstacle.None);
            else if (standing == TJourneyMapTileObstacle.Chest)
                tile.SetControllerJourneyChest(CreateSecret<ControllerJourneyChest>(tile));
            else if (standing == TJourneyMapTileObstacle.Gift)
                tile.SetControllerJourneyGift(CreateSecret<ControllerJourneyGift>(tile));
            else if (standing != TJourneyMapTileObstacle.None)
                CreateObstacle(tile, slot);
        }
    }

    /// <summary>
    /// False for sky rock, where nothing lies behind, and where the ground behind is the same. The
    /// place itself must be in grounds already, or the lookup throws.
    /// </summary>
    bool HangsOver(Vector2 place, Vector2 wayToNeighbour) => !Placement.IsSkyRock(grounds[place])
        && grounds.TryGetValue(place + wayToNeighbour, out var behind) && behind != grounds[place];

    public ControllerTile CreateControllerTile(Vector3 position) => Create<ControllerTile>(position);

    T CreateSecret<T>(ControllerTile tile) where T : ControllerJourneySecret
    {
        var secret = Create<T>();
        secret.SetParent(tile, resetTransform: false, worldPositionStays: false);
        secret.SetSortingOrder(tile.GetSortingOrder());
        Placement.Secret.Apply(secret.Node);
        return secret;
    }

    /// <summary>
    /// The index is settled once and used for both sprite and placement. Asked twice with -1,
    /// chance could give the picture of one and the placement of another.
    /// </summary>
    void CreateObstacle(ControllerTile tile, JourneyMapConstructorBase.MapTile slot)
    {
        var looks = repositoryJourneyMapCreate.GetObstacleDefaultIfNull(slot.GetTJourneyMapTileObstacle());
        // one that is left to chance stands as the picture needs that was drawn for it
        var index = looks.GetSpriteIndex(slot.GetObstacleSpriteIndex());
        var obstacle = Create<ControllerJourneyObstacle>().SetTJourneyMapTileObstacle(slot.GetTJourneyMapTileObstacle());
        obstacle.SetParameters(looks.GetObstaclesSprite(index), tile.GetSortingOrder());
        PositianateObstacle(obstacle, tile, index);
        // Added after the placement, so that it shifts the result; without an extra offset it adds
        // zero.
        obstacle.Node.LocalPosition += slot.GetObstacleExtraOffset();
    }

    /// <summary>
    /// The obstacle's kind must be set beforehand, as the placement is looked up by it. The parent
    /// comes first, because the placement is meant relative to the tile.
    /// </summary>
    public void PositianateObstacle(ControllerJourneyObstacle obstacle, ControllerTile tile, int obstacleSpriteIndex)
    {
        obstacle.SetParent(tile, resetTransform: false, worldPositionStays: false);
        Placement.Of(obstacle.GetTJourneyMapTileObstacle(), obstacleSpriteIndex).Apply(obstacle.Node);
    }

    public List<ControllerTile> GetTiles() => GetControllersEnabled<ControllerTile>();
    public List<ControllerJourneyObstacle> GetObstacles() => GetControllersEnabled<ControllerJourneyObstacle>();
    /// <summary>
    /// Null if no enabled tile has the sid; a full search at each call.
    /// </summary>
    public ControllerTile? GetTile(int sid) => GetTiles().Find(tile => tile.GetSid() == sid);

    /// <summary>
    /// Needs the map to be laid. Tries the player's tile, then the level's default, then sid 1, and
    /// throws only if none of them exists.
    /// </summary>
    public ControllerTile GetStartTile(TJourney tJourney, int level) =>
        GetTile(settingsJourney.GetPlayerTileSid(tJourney, level))
        ?? GetTile(settingsJourney.GetPlayerTileSidDefault(tJourney, level))
        ?? GetTile(1)
        ?? throw new InvalidOperationException($"Level {level} of {tJourney} has no tile to start on");

    /// <summary>
    /// At most the four tiles that share an edge; the tile itself is at distance 0 and falls out.
    /// </summary>
    public List<ControllerTile> GetTilesCanMove(ControllerTile tile) => GetTiles().FindAll(other => other.IsWalkable
        && MathF.Abs(Vector3.DistanceSquared(tile.Node.LocalPosition, other.Node.LocalPosition) - NeighbourSquare)
            < NeighbourTolerance);

    // --- where to step

    public void ActivatePlayerCanMoveTiles(ControllerJourneyPlayer player)
    {
        var here = player.GetCurrenTile();
        var isTraining = settingsJourney.IfTraining() && settingsJourney.GetLastPlayedLevel() == 0;
        // The position on the route, or -1 outside training and off the route. On JourneyMap1 sid
        // 27 is the cell E1a0; since sids count the filled cells in reading order, adding or
        // removing one before it would shift the route.
        var lesson = isTraining ? Array.IndexOf(trainingRoute, here.GetSid()) : -1;
        foreach (var tile in GetTilesCanMove(here))
        {
            CreateControllerTileMove(tile);
            // Must be tested before the next branch, which would read past the route's end from
            // its last tile. On sid 37 the lesson is 1 and the hand goes to 38; on 28 it is 5, and
            // training ends.
            if (lesson == trainingRoute.Length - 1)
                settingsJourney.SetTraining(false);
            else if (lesson >= 0 && tile.GetSid() == trainingRoute[lesson + 1])
                CreateHandClickHelper(tile);
        }
    }

    /// <summary>
    /// The mark must be shown at ControllerTileMove.Size, because its tap area is divided by that
    /// size to cover the whole tile. The turn by 90 degrees lays the upright picture on the ground.
    /// </summary>
    public ControllerTileMove CreateControllerTileMove(ControllerTile tile)
    {
        var mark = Create<ControllerTileMove>((tile.Node.LocalPosition + Placement.TileMiddle) with { Y = 0 });
        mark.OnClickAction += tapped => OnTileMoveClickAction?.Invoke(tapped);
        mark.SetTile(tile);
        var frames = repositoryEffects.GetEffectSprites(this, TSpriteAnimation.IsometricArea2);
        // The frames are played backwards. A tile with a secret gets a half clear mark, so that
        // the secret stays visible beneath it.
        mark.EnableAnimation([.. Enumerable.Reverse(frames)], 0, -1, MarkFrameSeconds)
            .SetSortingLayer(MarksLayer)
            .SetSpriteContainerRotation(90, Vector3.UnitX)
            .SetLocalScale(new(ControllerTileMove.Size))
            .SetColor(Colour.White.WithAlpha(tile.HasSecret ? MarkOpacityOverSecret : 1));
        return mark;
    }

    public void DestroyAllControllersTileMove()
    {
        foreach (var mark in GetControllersEnabled<ControllerTileMove>())
            mark.Destroy();
    }

    /// <summary>
    /// Lies flat like the marks and shares their sorting layer, with an order of its own.
    /// </summary>
    public ControllerHandHelper CreateHandClickHelper(ControllerTile tile)
    {
        var hand = Create<ControllerHandHelper>(tile.Node.LocalPosition + new Vector3(0.58f, 0, 0.22f));
        // from the tile's edge its finger reaches to the middle
        hand.SetReach(new(-0.3f, 1.7f, 0));
        return hand.SetScale(new(0.3f)).SetRotation(new(90, -47, 0)).SetSortingLayer(MarksLayer, HandOrder);
    }

    /// <summary>
    /// Does nothing once training is off, so the hands have to be removed while it still runs.
    /// </summary>
    public void DestroyHandClickHelperAll()
    {
        if (!settingsJourney.IfTraining())
            return;
        foreach (var hand in GetControllersEnabled<ControllerHandHelper>())
            hand.Destroy();
    }
}
