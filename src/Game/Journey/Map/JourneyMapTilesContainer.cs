namespace KAVRO.Journey;

/// <summary>The pictures of one kind of ground.</summary>
public sealed class JourneyMapTilesContainer(TJourneyMapTile tJourneyMapTile, Sprite[] tiles)
{
    public IReadOnlyList<Sprite> Sprites => tiles;

    public TJourneyMapTile GetTJourneyMapTile() => tJourneyMapTile;

    /// <summary>Any one for an index outside the list, such as -1.</summary>
    public Sprite GetTileSprite(int index) => tiles.ElementAtOrDefault(index) ?? Chance.Of(tiles);
}
