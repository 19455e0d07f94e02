namespace KAVRO.Journey;

/// <summary>A plant or a stone on a tile.</summary>
public sealed class ControllerJourneyObstacle : Controller2DBase
{
    // heights of its picture: the camera looks straight down, so the higher hides the lower
    const float UnderDog = 0.01f;
    const float OverDog = 4;

    const float LeastInFront = 0.2f;
    const float DogHalfWidth = 0.7f;
    const float DogChest = 0.6f;
    const float SeeThrough = 0.5f;
    const float FadeEase = 0.15f;

    readonly SpriteRenderer mainModel = new();
    TJourneyMapTileObstacle tJourneyMapTileObstacle;

    public static ControllerJourneyObstacle Build()
    {
        var obstacle = new ControllerJourneyObstacle();
        _ = new SceneNode("Obstacle") { obstacle, Placement.Flat("Picture", obstacle.mainModel, UnderDog) };
        return obstacle;
    }

    protected override void InitializeInherit() => SwitchedOn = false;

    public void SetParameters(Sprite sprite, int sortingOrder)
    {
        mainModel.Sprite = sprite;
        mainModel.Order = sortingOrder;
    }

    /// <summary>Each frame: in front of the dog it covers it, and turns clear where it would hide its face.</summary>
    public void SortAgainst(Vector3 dog)
    {
        if (Node.Parent is not { } tile || mainModel.Sprite is not { } sprite)
            return;
        var foot = tile.Position + Placement.TileMiddle;
        var isInFront = foot.Z < dog.Z - LeastInFront;
        var height = isInFront ? OverDog : UnderDog;
        if (mainModel.Node.LocalPosition.Y != height)
            mainModel.Node.LocalPosition = new(0, height, 0);

        var top = Node.Position.Z + sprite.Size.Y / 100 * (1 - sprite.Pivot.Y) * Node.LocalScale.Z;
        var hidesDog = isInFront && MathF.Abs(foot.X - dog.X) < DogHalfWidth && top > dog.Z + DogChest;
        mainModel.Colour = Colour.White.WithAlpha(float.Lerp(mainModel.Colour.A, hidesDog ? SeeThrough : 1, FadeEase));
    }

    public TJourneyMapTileObstacle GetTJourneyMapTileObstacle() => tJourneyMapTileObstacle;

    public ControllerJourneyObstacle SetTJourneyMapTileObstacle(TJourneyMapTileObstacle value)
    {
        tJourneyMapTileObstacle = value;
        return this;
    }
}
