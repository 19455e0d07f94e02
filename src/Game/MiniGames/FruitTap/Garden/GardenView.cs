namespace KAVRO.MiniGames.FruitTap;

/// <summary>
/// The garden behind the flat field, with a camera of its own. It stands so far below the field that neither camera
/// sees what is the other's.
/// </summary>
static class GardenView
{
    const float BelowField = -200;

    /// <summary>The picture of all that stands still fills the view at this depth.</summary>
    const float PictureDepth = 260;

    const float CloudSeconds = 150;

    static readonly Clip drift = new("Drift", CloudSeconds,
        new Track("Cloud", Channel.Place, new(0, new(-75, 0, 0), Ease.Linear), new(CloudSeconds, new(75, 0, 0)))) { Loops = true };

    public static SceneNode Build(out ControllerGardener gardener)
    {
        var eye = new Camera { FieldOfView = HarvestGarden.FieldOfView, Order = -1 };
        gardener = ControllerGardener.Build(eye);
        var sun = new SceneNode("Sun")
        {
            new Sun { Colour = Shots.YardLight.Sun, Sky = Shots.YardLight.Sky, Bounce = Shots.YardLight.Bounce },
        };
        sun.LocalRotation = Turn.Look(Shots.YardLight.Way);

        var picture = new SceneNode("Picture", 0, 0, PictureDepth)
        {
            new SpriteRenderer(HarvestGarden.Picture) { SortingLayer = SortingLayer.Back },
        };
        // 100 pixels of it are one unit
        picture.LocalScale = new(eye.HalfView(PictureDepth).Y * 200 / HarvestGarden.Picture.Size.Y);
        var eyes = new SceneNode("Eye", HarvestGarden.Eye.X, HarvestGarden.Eye.Y, HarvestGarden.Eye.Z)
        {
            eye,
            picture,
            Cloud(0, 86, 5.6f, 0.34f),
            Cloud(2, 85, 4.4f, 0.7f),
        };
        eyes.LocalEuler = new(HarvestGarden.Pitch, 0, 0);
        return new("Garden", 0, BelowField, 0) { eyes, sun, gardener.Node };
    }

    /// <summary>Above the hills, from the left to the right.</summary>
    /// <param name="phase">The part of its way that lies behind it at first.</param>
    static SceneNode Cloud(int kind, float height, float size, float phase)
    {
        var cloud = new SceneNode("Cloud")
        {
            new SpriteRenderer(Backdrops.Clouds[kind]) { SortingLayer = SortingLayer.Back2 },
        };
        cloud.LocalScale = new(size);
        return new("Wind", 0, height, PictureDepth - 1)
        {
            new Animator(new("GardenCloud", [new([new("Drift", drift) { Phase = phase }])])),
            cloud,
        };
    }
}
