/*
 * Generates the ground and plants of the walk, stretch by stretch. The constructor fills the first
 * stretch whole and marks its starting square, while GetNextMapPart makes each further one without
 * the corner that is already covered. GenerateMap draws one style for a stretch and asks Tile for
 * each square. Tile lets the sum of row and column decide whether a plant stands there, so the
 * walls and the lane between them run diagonally across the grid.
 */
using static KAVRO.Journey.TJourneyMapTile;
using static KAVRO.Journey.TJourneyMapTileObstacle;

namespace KAVRO.Journey.Collecting;

/// <summary>The road without an end: squares of one kind of ground each, with a lane between two walls of plants.</summary>
public sealed class JourneyMapCollecting1 : JourneyMapConstructorBase
{
    const int Side = 15;
    /// <summary>
    /// Each of the 15 rows takes 16 slots, its squares and then a row end: 15 * 16 = 255. A change
    /// of Side must be carried over here by hand.
    /// </summary>
    const int Slots = 255;
    /// <summary>
    /// 255 / 2 + 7 = 134, which is row 8, column 6 (8 * 16 + 6). The sum 14 lies in the lane,
    /// between the walls at 11 to 12 and 16 to 17.
    /// </summary>
    const int StartSlot = Slots / 2 + 7;

    /// <summary>The corner of a further stretch that the one before covers.</summary>
    const int Overlap = 5;

    const int AnySprite = -1;

    static readonly Vector3 nearWallOffset = new(-0.2f, 0, 0);
    static readonly Vector3 farWallOffset = new(0.1f, 0, 0);

    /// <summary>
    /// Must stay above styles: static fields are set in the order of the text, and styles reads
    /// this array while it is being set.
    /// </summary>
    static readonly TJourneyMapTileObstacle[] plants = [Bush, Flower, Stump, Oak, Palm, Tree];
    static readonly TJourneyMapTileObstacle[] lowPlants = [Bush, Stump];

    static readonly TilesHelper[] styles =
    [
        new TilesHelper([TJourneyMapTile.None, DirtTileDark]).SetObstacles(plants),
        new TilesHelper([RockTileDark, RockTileLight]).SetObstacles(plants),
        new TilesHelper([DirtTileWithGrass, GrassSmudgesTileLight]).SetObstacles(plants),
        new TilesHelper([GrassSmudgesTileDark, GrassTileDark]).SetObstacles(plants),
        new TilesHelper([GrassTileLight]).SetObstacles(plants),
    ];

    public JourneyMapCollecting1()
    {
        map = GenerateMap(isFirst: true);
        map[StartSlot]?.SetStartingTale();
    }

    /// <summary>All that a stretch may show.</summary>
    public static IEnumerable<Sprite> Pictures() => styles.SelectMany(style => style.TileTypes)
        .SelectMany(kind => RepositoryJourneyMapCreate.PicturesOf(kind))
        .Concat(plants.SelectMany(kind => RepositoryJourneyMapCreate.PicturesOf(kind)));

    /// <summary>
    /// The tiles are generated before tileSidIncrementer is read, so the new part receives the
    /// value as it stands after they were made. The part is a plain JourneyMapConstructorBase and
    /// doesn't carry this override.
    /// </summary>
    public override JourneyMapConstructorBase GetNextMapPart(int sortingOrderStart, int mapZStart) =>
        new JourneyMapConstructorBase()
            .SetMap(GenerateMap(isFirst: false))
            .SetTileSidIncrementer(tileSidIncrementer)
            .SetSortingOrderStart(sortingOrderStart)
            .SetMapZStart(mapZStart);

    MapTile?[] GenerateMap(bool isFirst)
    {
        // Drawn once, outside the loops, so that a stretch keeps to one style.
        var style = Chance.Of(styles);
        var slots = new MapTile?[Slots];
        for (var row = 0; row < Side; row++)
        {
            for (var column = 0; column < Side; column++)
                if (isFirst || row >= Overlap || column < Side - Overlap)
                    slots[row * (Side + 1) + column] = Tile(style, row, column);
            // Column 15 holds no ground but closes the row, also in the rows that were cut short.
            slots[row * (Side + 1) + Side] = T().SetRowEnd();
        }
        return slots;
    }

    /// <summary>None where no wall stands. The near one has a gap, in which the monster waits.</summary>
    static Vector3? WallOffset(int row, int column) => (row + column) switch
    {
        11 or 12 when row is not (10 or 11) => nearWallOffset,
        16 or 17 => farWallOffset,
        _ => null,
    };

    /// <summary>There only low plants grow, or the monster would seem to sit in a tree's crown.</summary>
    static bool IsBeforeGap(int row, int column) => (row, column) is (12, 0) or (2 or 3, 9);

    MapTile Tile(TilesHelper style, int row, int column)
    {
        var ground = (int)style.GetTileRandom();
        // A null offset means the lane or the land outside the walls: ground only, without a
        // plant.
        if (WallOffset(row, column) is not { } offset)
            return T(ground, (int)TJourneyMapTileObstacle.None, style.GetTileColorRandom(), AnySprite);
        var plant = IsBeforeGap(row, column) ? Chance.Of(lowPlants) : style.GetObstacleRandom();
        return T(ground, (int)plant, style.GetTileColorRandom(), AnySprite).SetObstacleExtraOffset(offset);
    }

    /// <summary>One style of ground: the kinds and pictures that a stretch is drawn from.</summary>
    public sealed class TilesHelper(TJourneyMapTile[] tileTypes)
    {
        /// <summary>
        /// These stay empty until a setter fills them, and Draw then gives its fallback. No style
        /// above sets tile indexes, so their GetTileColorRandom returns AnySprite.
        /// </summary>
        int[] tileIndexes = [];
        TJourneyMapTileObstacle[] obstacleTypes = [];
        int[] obstacleIndexes = [];

        public IReadOnlyList<TJourneyMapTile> TileTypes => tileTypes;

        public TJourneyMapTile GetTileRandom() => Chance.Of(tileTypes);
        public int GetTileColorRandom() => Draw(tileIndexes, AnySprite);
        public TJourneyMapTileObstacle GetObstacleRandom() => Draw(obstacleTypes, TJourneyMapTileObstacle.None);
        public int GetObstacleColorRandom() => Draw(obstacleIndexes, 0);

        public TilesHelper SetTileIndexes(int[] value) => With(out tileIndexes, value);
        public TilesHelper SetObstacles(TJourneyMapTileObstacle[] value) => With(out obstacleTypes, value);
        public TilesHelper SetObstacleIndexes(int[] value) => With(out obstacleIndexes, value);

        static TValue Draw<TValue>(TValue[] values, TValue otherwise) => values is [] ? otherwise : Chance.Of(values);

        /// <summary>
        /// The out parameter is the field itself, so the assignment changes this helper, and
        /// returning it lets the setters be chained.
        /// </summary>
        TilesHelper With<TValue>(out TValue field, TValue value)
        {
            field = value;
            return this;
        }
    }
}
