namespace KAVRO.Journey;

/// <summary>The pictures of one kind of obstacle.</summary>
public sealed class JourneyMapObstacleContainer(TJourneyMapTileObstacle tJourneyMapTileObstacle, Sprite[] obstacles)
{
    public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;

    /// <summary>Any one for an index outside the list, such as -1.</summary>
    public Sprite GetObstaclesSprite(int index) => obstacles.ElementAtOrDefault(index) ?? Chance.Of(obstacles);
}
