/*
 * Builds the field of a level from a MapBase. InitializeInherit has to run first, as it fetches
 * the repository that supplies both the pooled templates and the sprites. CreateMap then lays
 * tiles and trees under one container, scales that, and last fits the trees to the garden's
 * camera.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>Lays a map out in the scene: staggered rows of diamonds, and the trees.</summary>
public sealed class ManagerMap : ManagerBase
{
    const int Rows = 25;
    const int Columns = 5;
    const float MapScale = 1.75f;

    RepositoryManagerMap repositoryManagerMap;

    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerTilesContainer");
        repositoryManagerMap = GetSelector().Repository<RepositoryManagerMap>();
        AddControllersForCreate(repositoryManagerMap, container, usePool: true);
    }

    /// <param name="garden">The camera that sees the trees.</param>
    public void CreateMap(MapBase map, Camera garden)
    {
        var field = Create<ControllerMapContainer>();
        for (var i = 0; i < Rows * Columns; i++)
        {
            var (row, column) = Math.DivRem(i, Columns);
            // Odd rows shift by one unit, half a tile's step, so the diamonds interlock. Index 7
            // is row 1, column 2, at x = 1 - 4.5 + 4 = 0.5 and y = 5.5 - 0.5 = 5.
            var tile = CreateOn<ControllerTile>(field, new(row % 2 - 4.5f + 2 * column, 5.5f - 0.5f * row, 0));
            var mapTile = map.GetMapTile(i);
            tile.SetOrder(i);
            tile.SetBackground(repositoryManagerMap.GetTile(mapTile.tJourneyMapTile, mapTile.tileSpriteIndex));
        }
        foreach (var obstacle in map.GetObstacles())
        {
            var tree = CreateOn<ControllerObstacle>(field, obstacle.position);
            tree.SetSid(obstacle.sid);
            tree.SetBackground(repositoryManagerMap.GetObstacle(obstacle.tObstacle, obstacle.index));
            tree.UpdateOrder();
        }
        // Only after the children are in place: they keep their world position when attached, so a
        // field scaled earlier would not spread them.
        field.Node.LocalScale = new(MapScale);
        // StandIn reads world positions, so it needs the final scale.
        foreach (var tree in GetControllersEnabled<ControllerObstacle>())
            tree.StandIn(garden);
    }

    T CreateOn<T>(ControllerMapContainer field, Vector3 position) where T : ControllerBase
    {
        var controller = Create<T>(position);
        controller.SetParent(field, resetTransform: false, worldPositionStays: true);
        return controller;
    }

    /// <summary>
    /// Null if no enabled tree has this sid.
    /// </summary>
    public ControllerObstacle? GetObstacle(int sid) =>
        GetControllersEnabled<ControllerObstacle>().Find(tree => tree.GetSid() == sid);
}
