namespace KAVRO.Journey;

/// <summary>The pictures of one kind of obstacle.</summary>
public sealed class JourneyMapObstacleContainer(TJourneyMapTileObstacle tJourneyMapTileObstacle, Sprite[] obstacles)
{
    public IReadOnlyList<Sprite> Sprites => obstacles;

    public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;

    /// <summary>Any one for an index outside the list, such as -1.</summary>
    public Sprite GetObstaclesSprite(int index) => obstacles[GetSpriteIndex(index)];

    /// <summary>The index itself where the list has it, else any that it has.</summary>
    public int GetSpriteIndex(int index) => index >= 0 && index < obstacles.Length ? index : Chance.Int(obstacles.Length);
}
