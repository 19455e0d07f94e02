/*
 * Pairs each kind of ground and obstacle with its pictures, already fitted to their placement, and
 * keeps the templates from which map objects are made. The picture tables are static, filled once
 * and shared by all instances, while the templates belong to each repository. Lookups go through
 * Find, which gives null for a kind without pictures; the DefaultIfNull getters and PicturesOf put
 * light dirt or stumps in its place. PicturesOf for a map gathers what its cells need, so that it
 * can be loaded beforehand.
 */
using Ground = KAVRO.Journey.TJourneyMapTile;
using Standing = KAVRO.Journey.TJourneyMapTileObstacle;

namespace KAVRO.Journey;

/// <summary>The pictures of all grounds and obstacles.</summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryJourneyMapCreate")]
public sealed class RepositoryJourneyMapCreate : RepositoryBase
{
    /// <summary>
    /// Both defaults must stay above the arrays that list them. Static fields are filled in the
    /// order of the text, so further down they would still be null when the arrays take them, and
    /// Find would fail on the empty entry.
    /// </summary>
    static readonly JourneyMapTilesContainer defaultTiles = Of(Ground.DirtTileLight, Grounds.Loam);
    static readonly JourneyMapObstacleContainer defaultObstacles = Of(Standing.Stump, Flora.Stumps);

    /// <summary>
    /// None, SnowTile and SnowTileClear have no entry, so GetTile gives null for them and
    /// GetTileDefaultIfNull gives the light dirt.
    /// </summary>
    static readonly JourneyMapTilesContainer[] tiles =
    [
        Of(Ground.RockTileDark, Grounds.Sandstone),
        Of(Ground.RockTileLight, Grounds.Sand),
        Of(Ground.DirtTileDark, Grounds.ForestFloor),
        defaultTiles,
        Of(Ground.DirtTileWithGrass, Grounds.Turf),
        Of(Ground.GrassSmudgesTileLight, Grounds.Meadow),
        Of(Ground.GrassSmudgesTileDark, Grounds.Moss),
        Of(Ground.GrassTileLight, Grounds.Lawn),
        Of(Ground.GrassTileDark, Grounds.Glade),
        Of(Ground.SkyRockBrown, Grounds.BrownCrags),
        Of(Ground.SkyRockGray, Grounds.GreyCrags),
        Of(Ground.SkyRockTileDark, Grounds.DarkPaving),
        Of(Ground.SkyRockTileLight, Grounds.LightPaving),
        Of(Ground.DirtTileWithGrassAndObstacle, Grounds.Impassable),
    ];

    /// <summary>
    /// None, Chest and Gift are absent, as they have no pictures here. Find goes by kind, so the
    /// order of entries is free, but of two with one kind only the first would be found.
    /// </summary>
    static readonly JourneyMapObstacleContainer[] obstacles =
    [
        Of(Standing.Bush, Flora.Bushes),
        Of(Standing.Flower, Flora.Flowers),
        Of(Standing.Grass, Flora.Grasses),
        Of(Standing.GrassWithStone, Flora.OvergrownStones),
        Of(Standing.Mushrooms, Flora.Mushrooms),
        Of(Standing.Stone, Flora.Stones),
        defaultObstacles,
        Of(Standing.Oak, Flora.Oaks),
        Of(Standing.Palm, Flora.Palms),
        Of(Standing.Thorns, Flora.Cacti),
        Of(Standing.Tree, Flora.Trees),
        Of(Standing.TreeDry, Flora.DryTrees),
        Of(Standing.TreeWithLabel, Flora.NoticeTrees),
        Of(Standing.TreeWithPointer, Flora.SignpostTrees),
        Of(Standing.Vine, Flora.Vines),
        Of(Standing.StoneСlay, Flora.ClayRocks),
    ];

    readonly ControllerTileUi controllerTileUi = Template.Of(ControllerTileUi.Build);

    public ControllerTileUi GetControllerTileUi() => controllerTileUi;
    public JourneyMapTilesContainer? GetTile(Ground kind) => Find(kind);
    public JourneyMapObstacleContainer? GetObstacle(Standing kind) => Find(kind);
    public JourneyMapTilesContainer GetTileDefaultIfNull(Ground kind) => Find(kind) ?? defaultTiles;
    /// <summary>
    /// Unlike PicturesOf, this gives the stumps even for None, Chest and Gift; a caller that must
    /// tell them apart uses GetObstacle.
    /// </summary>
    public JourneyMapObstacleContainer GetObstacleDefaultIfNull(Standing kind) => Find(kind) ?? defaultObstacles;

    /// <summary>All pictures of a kind, for a <see cref="Preload"/>.</summary>
    public static IReadOnlyList<Sprite> PicturesOf(Ground kind) => (Find(kind) ?? defaultTiles).Sprites;

    /// <summary>
    /// The kinds numbered below Bush are None, Chest and Gift. They yield nothing, as otherwise the
    /// fallback would load all stumps for each bare tile. This rests on the enum's order.
    /// </summary>
    public static IReadOnlyList<Sprite> PicturesOf(Standing kind) =>
        kind < Standing.Bush ? [] : (Find(kind) ?? defaultObstacles).Sprites;

    /// <summary>Those that the map names; where it leaves one to chance, all of that kind.</summary>
    public static IEnumerable<Sprite> PicturesOf(JourneyMapConstructorBase map) => map.GetCells()
        .SelectMany(cell => Named(PicturesOf(cell.Tile.GetTJourneyMapTile()), cell.Tile.GetTileSpriteIndex())
            .Concat(Named(PicturesOf(cell.Tile.GetTJourneyMapTileObstacle()), cell.Tile.GetObstacleSpriteIndex())));

    /// <summary>
    /// An index outside the list, negative ones included, gives null and so the whole list: with
    /// five pictures, 2 gives one and -1 gives all five. An empty list stays empty.
    /// </summary>
    static IReadOnlyList<Sprite> Named(IReadOnlyList<Sprite> all, int index) =>
        all.ElementAtOrDefault(index) is { } one ? [one] : all;

    static JourneyMapTilesContainer? Find(Ground kind) =>
        Array.Find(tiles, container => container.GetTJourneyMapTile() == kind);

    static JourneyMapObstacleContainer? Find(Standing kind) =>
        Array.Find(obstacles, container => container.GetTJourneyMapTileObstacle() == kind);

    /// <summary>
    /// The index in the array selects the placement, so reordering or inserting pictures also means
    /// changing Placement's tables. Picture 3 of a sky rock, for example, is divided by 1.9 and its
    /// neighbours by 1.7.
    /// </summary>
    static JourneyMapTilesContainer Of(Ground kind, Sprite[] pictures) =>
        new(kind, [.. pictures.Select((picture, i) => Placement.Of(kind, i).Fit(picture))]);

    static JourneyMapObstacleContainer Of(Standing kind, Sprite[] pictures) =>
        new(kind, [.. pictures.Select((picture, i) => Placement.Of(kind, i).Fit(picture))]);
}

/// <summary>
/// Holds the templates of the objects that stand in the world, apart from the one for the interface
/// above. Each getter returns the same instance every time, so a change made to it is seen by all
/// who ask later.
/// </summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryJourneyMapCreateWorldObjects")]
public sealed class RepositoryJourneyMapCreateWorldObjects : RepositoryBase
{
    readonly ControllerTile controllerTile = Template.Of(ControllerTile.Build);
    readonly ControllerJourneyObstacle controllerJourneyObstacle = Template.Of(ControllerJourneyObstacle.Build);
    readonly ControllerTileMove controllerTileMove = Template.Of(ControllerTileMove.Build);
    readonly ControllerJourneyChest controllerJourneyChest = Template.Of(ControllerJourneyChest.Build);
    readonly ControllerJourneyGift controllerJourneyGift = Template.Of(ControllerJourneyGift.Build);
    readonly ControllerHandHelper controllerHandHelper = Template.Of(ControllerHandHelper.Build);

    public ControllerTile GetControllerTile() => controllerTile;
    public ControllerJourneyObstacle GetControllerJourneyObstacle() => controllerJourneyObstacle;
    public ControllerTileMove GetControllerTileMove() => controllerTileMove;
    public ControllerJourneyChest GetControllerJourneyChest() => controllerJourneyChest;
    public ControllerJourneyGift GetControllerJourneyGift() => controllerJourneyGift;
    public ControllerHandHelper GetControllerHandHelper() => controllerHandHelper;
}
