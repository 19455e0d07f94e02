/*
 * Supplies ManagerMap with what it builds the field from: templates of the container, tile and
 * tree, and the sprites for them. The sprites are looked up by kind first and then by index within
 * that kind.
 */
using KAVRO.Journey;

namespace KAVRO.MiniGames.FruitTap;

[FullName("KAVRO.Crushwick.Managers.ManagerMap.RepositoryManagerMap")]
public sealed class RepositoryManagerMap : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerMap))]
    readonly ControllerMapContainer controllerMapContainer = Template.Of(ControllerMapContainer.Build);

    [AttributeRepositoryController(typeof(ManagerMap))]
    readonly ControllerTile controllerTile = Template.Of(ControllerTile.Build);

    [AttributeRepositoryController(typeof(ManagerMap))]
    readonly ControllerObstacle controllerObstacle = Template.Of(ControllerObstacle.Build);

    /// <summary>
    /// The lengths cover the highest index that MapBase asks for, 3 and 10. All entries are the
    /// same turf, so the index does not change the look.
    /// </summary>
    readonly JourneyMapTilesContainer[] tiles =
    [
        new(TJourneyMapTile.DirtTileWithGrass, [.. Enumerable.Repeat(Orchard.Turf, 4)]),
        new(TJourneyMapTile.GrassSmudgesTileLight, [.. Enumerable.Repeat(Orchard.Turf, 11)]),
    ];

    readonly JourneyMapObstacleContainer[] obstacles = [new(TJourneyMapTileObstacle.Tree, Orchard.Trees)];

    /// <summary>
    /// A kind that is not listed gives null rather than an exception.
    /// </summary>
    public Sprite? GetTile(TJourneyMapTile kind, int index) =>
        Array.Find(tiles, container => container.GetTJourneyMapTile() == kind)?.GetTileSprite(index);

    /// <summary>
    /// Maps passes -1 as the index, for any of the tree sprites.
    /// </summary>
    public Sprite? GetObstacle(TJourneyMapTileObstacle kind, int index) =>
        Array.Find(obstacles, container => container.GetTJourneyMapTileObstacle() == kind)?.GetObstaclesSprite(index);
}
