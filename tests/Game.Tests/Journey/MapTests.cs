/*
 * Checks island maps as data, as a game that can be won, and as placed scene objects. The data
 * tests read maps straight from the settings, the star test searches for a good enough route over
 * the opened scene's tiles, and the last test builds a small scene of its own from Roadside and
 * RoadEngine to look at plants with a random picture.
 */
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.Progression;
using Standing = KAVRO.Journey.TJourneyMapTileObstacle;

namespace KAVRO.Tests.Journey;

public class MapTests : IslandTest
{
    /// <summary>
    /// Level 7 expects the same numbers as level 0, since a level outside the table falls back to
    /// the first. Slots exceed tiles because a map also counts places that hold no tile.
    /// </summary>
    [Theory]
    [InlineData(0, 128, 53, 2, 1)]
    [InlineData(1, 234, 121, 6, 1)]
    [InlineData(2, 357, 112, 8, 2)]
    [InlineData(3, 451, 94, 7, 2)]
    [InlineData(4, 648, 182, 9, 2)]
    [InlineData(7, 128, 53, 2, 1)]
    public void An_island_has_its_tiles_and_secrets_and_a_picture_for_each(int level, int slots, int tiles, int chests, int gifts)
    {
        var map = Store.GetMap(Islands, level);
        Assert.Equal((slots, chests, gifts), (map.GetTilesCount(), map.GetChestsCount(), map.GetGiftsCount()));
        // Sids must run from 1 without a gap and in the order of the cells.
        Assert.Equal(Enumerable.Range(1, tiles), map.GetCells().Select(cell => cell.Tile.GetSid()));
        foreach (var tile in map.GetCells().Select(cell => cell.Tile))
        {
            Assert.True(tile.GetTileSpriteIndex() < RepositoryJourneyMapCreate.PicturesOf(tile.GetTJourneyMapTile()).Count);
            // Obstacles that come before Bush in the enum are left out of the picture check.
            if (tile.GetTJourneyMapTileObstacle() is >= Standing.Bush and var standing)
                Assert.True(tile.GetObstacleSpriteIndex() < RepositoryJourneyMapCreate.PicturesOf(standing).Count);
        }
    }

    /// <summary>
    /// Searches step by step and keeps a limited number of the best routes. A route that is found
    /// proves the stars can be won, but a failure would not prove the opposite, as a dropped route
    /// might have caught up later.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Three_stars_can_be_won_with_one_store_of_steps(int level)
    {
        const int waysKept = 300;
        Open(level);
        var tiles = World.All<ControllerTile>();
        // Sids seen from a tile are packed into one number, a bit per sid, so joining two views is
        // a single OR and equal views compare as equal.
        var inSight = tiles.ToDictionary(tile => tile, tile => Bits(Near(tile, GameEngineJourney.SightRadius).Select(seen => seen.GetSid())));
        // Neighbours are the tiles from 1.1 up to just under 1.2 away, which takes in a step of 1
        // by 0.5 (about 1.118) and leaves out a straight step of 1.
        var steps = tiles.ToDictionary(tile => tile, tile => Near(tile, 1.2f).Except(Near(tile, 1.1f)).Where(next => next.IsWalkable).ToList());
        // The last threshold is a percentage of the slots, not of the tiles. If it were 30, an
        // island of 128 slots would need 38.4, so 39 tiles seen.
        var needed = Store.GetLevelHolder(Islands, level)!.points[^1] * Store.GetMap(Islands, level).GetTilesCount() / 100f;

        List<(ControllerTile At, BigInteger Seen)> ways = [(Pawn.GetCurrenTile(), Bits(Store.GetTilesExploredList(Islands, level)))];
        // The ways are sorted by tiles seen, so the first is the best. The goal is tested before
        // the steps left, which lets the last step still win.
        for (var left = Saved<SettingsItems>().GetItem(TItem.StepsJourneyBase); (int)BigInteger.PopCount(ways[0].Seen) < needed; left--)
        {
            Assert.True(left > 0);
            // Routes that end on the same tile with the same view are merged, or they would crowd
            // out different ones among those kept.
            ways = ways.SelectMany(way => steps[way.At].Select(next => (At: next, Seen: way.Seen | inSight[next])))
                .Distinct()
                .OrderByDescending(way => BigInteger.PopCount(way.Seen))
                .Take(waysKept)
                .ToList();
        }

        List<ControllerTile> Near(ControllerTile tile, float radius) =>
            tiles.FindAll(other => Vector3.Distance(other.Node.Position, tile.Node.Position) < radius);

        // BigInteger is needed because sids go beyond the 64 bits of a long.
        static BigInteger Bits(IEnumerable<int> sids) => sids.Aggregate(BigInteger.Zero, (bits, sid) => bits | BigInteger.One << sid);
    }

    [Fact]
    public void Tiles_lie_on_the_grid_and_later_rows_in_front()
    {
        Open(0);
        Assert.Equal((new Vector3(1, 0, -0.5f), 36), (Tile(1).Node.Position, Tile(1).GetSortingOrder()));
        // Tile 34 lies 4 further along z than tile 1 and sorts 42 higher.
        Assert.Equal((new Vector3(17, 0, 3.5f), 78), (Tile(34).Node.Position, Tile(34).GetSortingOrder()));
        Assert.All(World.All<ControllerTile>(), tile => Assert.False(tile.SwitchedOn));
    }

    sealed class Roadside : JourneyMapConstructorBase
    {
        /// <summary>
        /// The -1 values leave the picture to chance, and the extra offset must survive whatever
        /// placement the picture brings.
        /// </summary>
        public Roadside() => map =
        [
            .. Enumerable.Range(0, 40).Select(_ => T(0, (int)Standing.Bush, -1, -1).SetObstacleExtraOffset(new(0.1f, 0, 0))),
        ];
    }

    sealed class RoadEngine : GameEngineBase
    {
        protected override void InitializeInherit() =>
            GetSelector().GetManagerNew<ManagerJourneyMapCreate>().CreateMap(TJourney.Journey2, 0, new Roadside(), 0, 0);
    }

    [Fact]
    public void A_plant_that_is_left_to_chance_stands_as_its_picture_needs()
    {
        foreach (var node in SceneBuilder.Scene(new RoadEngine(), [new(new CanvasInterface())], new("Road")))
            World.Add(node);
        Frames(1);
        var pictures = RepositoryJourneyMapCreate.PicturesOf(Standing.Bush).ToList();
        var plants = World.All<ControllerJourneyObstacle>();
        Assert.Equal(40, plants.Count);
        foreach (var plant in plants)
        {
            // The picture can't be known beforehand, so it is read back from the sprite and the
            // placement is looked up from that.
            var wanted = Placement.Of(Standing.Bush, pictures.IndexOf(plant.Object.GetBelow<SpriteRenderer>()!.Sprite!));
            Assert.Equal(wanted.Position + new Vector3(0.1f, 0, 0), plant.Node.LocalPosition);
            Assert.Equal(wanted.Scale, plant.Node.LocalScale);
        }
    }
}
