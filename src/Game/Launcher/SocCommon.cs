namespace KAVRO.Launcher;

/// <summary>The dog looks over its fence, under the name of the game.</summary>
public sealed class SocCommon : SocBase
{
    public static SceneNode Build()
    {
        var dog = new DogFigure();
        dog.Node.LocalEuler = new(0, 180, 0);
        var clouds = TitleGarden.Clouds().Node("Clouds");
        var title = Letters.Title("Barkwell", 6);
        title.LocalPosition = new(0, 8.5f, 0);
        var sun = new SceneNode("Sun") { new Sun() };
        sun.LocalEuler = new(42, -28, 0);
        return new("Launcher")
        {
            new SocCommon(),
            new Greeting(dog, title, clouds),
            SceneBuilder.MainCamera(new() { FieldOfView = 40, Sky = Colour.Hex("A9DDF7") }, new(0, 4.9f, -16)),
            // in the order in which they are made
            sun,
            TitleGarden.Meadow().Node("Meadow"),
            TitleGarden.Hills().Node("Hills"),
            title,
            TitleGarden.Fence().Node("Fence"),
            clouds,
            dog.Node,
        };
    }
}
