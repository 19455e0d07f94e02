using KAVRO.Journey;

namespace KAVRO.MiniGames.FruitTap;

/// <summary>A level: its ground, its trees, and the rules by which fruit flies between them. One serves one play.</summary>
public abstract class MapBase
{
    readonly MapTile[] map;
    readonly Layout layout;
    readonly SpawnProperties[] spawnProperties;
    int tileSidIncrementer;

    protected MapBase(Layout layout, params SpawnProperties[] spawnProperties)
    {
        this.layout = layout;
        this.spawnProperties = spawnProperties;
        map =
        [
            T(TJourneyMapTile.DirtTileWithGrass, 0),
            T(TJourneyMapTile.DirtTileWithGrass, 0),
            T(TJourneyMapTile.DirtTileWithGrass, 0),
            T(TJourneyMapTile.DirtTileWithGrass, 3),
            T(TJourneyMapTile.GrassSmudgesTileLight, 10),
        ];
    }

    public static MapBase OfLevel(int level) => level switch
    {
        0 => new Map0(),
        1 => new Map1(),
        2 => new Map2(),
        3 => new Map3(),
        4 => new Map4(),
        5 => new Map5(),
        6 => new Map6(),
        7 => new Map7(),
        8 => new Map8(),
        _ => throw new ArgumentException($"The fruit game has no map for level {level}"),
    };

    MapTile T(TJourneyMapTile tile, int tileIndex) => new(++tileSidIncrementer, tile, tileIndex);

    /// <summary>The last tile of the list fills the rest of the field.</summary>
    public MapTile GetMapTile(int tileIndex) => map[Math.Min(tileIndex, map.Length - 1)];

    public MapObstacle[] GetObstacles() => layout.obstacles;
    public Vector2 GetGardenerPlace() => layout.gardenerPlace;
    public SpawnProperties[] GetSpawnProperties() => spawnProperties;

    /// <param name="tileSpriteIndex">-1 is any.</param>
    public sealed record MapTile(int sid, TJourneyMapTile tJourneyMapTile, int tileSpriteIndex);

    /// <param name="gardenerPlace">The pixel at which the dog stands: little fruit flies past its face there.</param>
    public sealed record Layout(Vector2 gardenerPlace, MapObstacle[] obstacles);

    /// <param name="position">In the map's units.</param>
    /// <param name="index">Of its sprite; -1 is any.</param>
    public sealed record MapObstacle(int sid, Vector3 position, TJourneyMapTileObstacle tObstacle, int index);

    /// <summary>A stream of fruit from some trees to others.</summary>
    /// <param name="createAmount">Fruits in a batch; fractions are carried to the next.</param>
    /// <param name="createVegetableChance">Tomatoes in a hundred.</param>
    public sealed record SpawnProperties(int[] fromObstacles, int[] toObstacles, float createAmount, int createVegetableChance)
    {
        readonly KAVRO_Timer startTimer = new();
        readonly KAVRO_Timer endTimer = new();
        readonly KAVRO_Timer createDelayTimer = new();
        float createAmountRest;

        public float startTime { get; init; }
        public float duration { get; init; } = 9999;
        public float createDelay { get; init; } = 1;
        public float moveSpeedMin { get; init; } = 2;
        public float moveSpeedMax { get; init; } = 4;

        /// <summary>Seconds from one bend of the zigzag to the next.</summary>
        public float waveringStrengthMin { get; init; } = 1;
        public float waveringStrengthMax { get; init; } = 2;

        public void Initialize()
        {
            startTimer.Wait(startTime);
            endTimer.Wait(startTime + duration);
            createDelayTimer.Complete();
        }

        public bool IfCanCreate() => startTimer.IfReady() && !endTimer.IfReady();

        /// <summary>Takes the next batch; none while the delay after the last one runs.</summary>
        public int GetCreateAmount()
        {
            if (!createDelayTimer.IfReady())
                return 0;
            createDelayTimer.Wait(createDelay);
            var total = createAmountRest + createAmount;
            createAmountRest = total - (int)total;
            return (int)total;
        }

        public void Pause()
        {
            startTimer.Pause();
            endTimer.Pause();
            createDelayTimer.Pause();
        }

        public void Resume()
        {
            startTimer.Resume();
            endTimer.Resume();
            createDelayTimer.Resume();
        }
    }
}
