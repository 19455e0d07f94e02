namespace KAVRO.Journey;

/// <summary>A plant or a stone on a tile.</summary>
public sealed class ControllerJourneyObstacle : Controller2DBase
{
    readonly SpriteRenderer mainModel = new();
    TJourneyMapTileObstacle tJourneyMapTileObstacle;

    public static ControllerJourneyObstacle Build()
    {
        var obstacle = new ControllerJourneyObstacle();
        _ = new SceneNode("Obstacle") { obstacle, Placement.Flat("Picture", obstacle.mainModel, 0.01f) };
        return obstacle;
    }

    protected override void InitializeInherit() => SwitchedOn = false;

    public void SetParameters(Sprite sprite, int sortingOrder)
    {
        mainModel.Sprite = sprite;
        mainModel.Order = sortingOrder;
    }

    public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;

    public ControllerJourneyObstacle SetTJourneyMapTileObstacle(TJourneyMapTileObstacle value)
    {
        tJourneyMapTileObstacle = value;
        return this;
    }
}
