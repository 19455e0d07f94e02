namespace KAVRO.Journey;

/// <summary>A map as mere data: rows of cells, each closed by a row end. An empty cell is null.</summary>
public class JourneyMapConstructorBase
{
    protected MapTile?[] map = [];
    protected int tileSidIncrementer;
    int chestsCount;
    int giftsCount;
    int sortingOrderStart;
    int mapZStart;

    /// <summary>Only an endless map goes on.</summary>
    public virtual JourneyMapConstructorBase GetNextMapPart(int sortingOrderStart, int mapZStart) => new();

    public MapTile?[] GetMap() => map;
    public int GetChestsCount() => chestsCount;
    public int GetGiftsCount() => giftsCount;
    public int GetSortingOrderStart() => sortingOrderStart;
    public int GetMapZStart() => mapZStart;

    /// <summary>All slots, with empty cells and row ends: what the explored share is a part of.</summary>
    public int GetTilesCount() => map.Length;

    /// <summary>The slots from there to the row's end, that included.</summary>
    public int GetRowLength(int index)
    {
        if (index >= map.Length)
            return 0;
        var end = Array.FindIndex(map, index, slot => slot?.IfRowEnd() == true);
        return (end < 0 ? map.Length : end + 1) - index;
    }

    /// <summary>The tiles in reading order, each with where it lies. Only the first row begins at the given column.</summary>
    public IEnumerable<Cell> GetCells(int row = 0, int column = 0)
    {
        var rowLength = GetRowLength(0);
        for (var i = 0; i < map.Length; i++)
        {
            if (map[i]?.IfRowEnd() == true)
            {
                rowLength = GetRowLength(i + 1);
                row++;
                column = 0;
                continue;
            }
            if (map[i] is { } tile)
                yield return new(tile, row, column, i + sortingOrderStart + 2 * (rowLength - column));
            column++;
        }
    }

    public JourneyMapConstructorBase SetMap(MapTile?[] value)
    {
        map = value;
        return this;
    }

    public JourneyMapConstructorBase SetSortingOrderStart(int value)
    {
        sortingOrderStart = value;
        return this;
    }

    public JourneyMapConstructorBase SetMapZStart(int value)
    {
        mapZStart = value;
        return this;
    }

    public JourneyMapConstructorBase SetTileSidIncrementer(int value)
    {
        tileSidIncrementer = value;
        return this;
    }

    /// <summary>A slot that is no tile, to close a row with.</summary>
    protected static MapTile T() => new(-1);

    /// <summary>The map's next tile.</summary>
    protected MapTile T(int tile, int obstacle, int tileIndex, int obstacleIndex)
    {
        var standing = (TJourneyMapTileObstacle)obstacle;
        if (standing == TJourneyMapTileObstacle.Gift)
            giftsCount++;
        if (standing == TJourneyMapTileObstacle.Chest)
            chestsCount++;
        return new MapTile(++tileSidIncrementer)
            .SetTJourneyMapTile((TJourneyMapTile)tile)
            .SetTJourneyMapTileObstacle(standing)
            .SetTileSpriteIndex(tileIndex)
            .SetObstacleSpriteIndex(obstacleIndex);
    }

    /// <param name="SortingOrder">Later rows, and earlier cells of a row, lie in front.</param>
    public readonly record struct Cell(MapTile Tile, int Row, int Column, int SortingOrder)
    {
        /// <summary>To the right and up: a row climbs, a column descends.</summary>
        public Vector2 Place => new(Row + Column, (Column - Row) / 2f);
    }

    /// <param name="sid">Its number in its map, from 1.</param>
    public sealed class MapTile(int sid)
    {
        bool isRowEnd;
        TJourneyMapTile tJourneyMapTile;
        TJourneyMapTileObstacle tJourneyMapTileObstacle;
        int tileSpriteIndex;
        int obstacleSpriteIndex;
        Vector3? obstacleExtraOffset;
        bool isStartingTale;

        public int GetSid() => sid;
        public bool IfRowEnd() => isRowEnd;
        public TJourneyMapTile GetTJourneyMapTile() => tJourneyMapTile;
        public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;
        public int GetTileSpriteIndex() => tileSpriteIndex;
        public int GetObstacleSpriteIndex() => obstacleSpriteIndex;
        public bool IfStartingTale() => isStartingTale;
        public bool IfObstacleHasExtraOffset() => obstacleExtraOffset != null;
        public Vector3 GetObstacleExtraOffset() => obstacleExtraOffset ?? default;

        public MapTile SetRowEnd(bool value = true) => With(out isRowEnd, value);
        public MapTile SetTJourneyMapTile(TJourneyMapTile value) => With(out tJourneyMapTile, value);
        public MapTile SetTJourneyMapTileObstacle(TJourneyMapTileObstacle value) => With(out tJourneyMapTileObstacle, value);
        public MapTile SetTileSpriteIndex(int value) => With(out tileSpriteIndex, value);
        public MapTile SetObstacleSpriteIndex(int value) => With(out obstacleSpriteIndex, value);
        public MapTile SetStartingTale(bool value = true) => With(out isStartingTale, value);
        public MapTile SetObstacleExtraOffset(Vector3 value) => With(out obstacleExtraOffset, value);

        MapTile With<TValue>(out TValue field, TValue value)
        {
            field = value;
            return this;
        }
    }
}
