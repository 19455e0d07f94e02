namespace KAVRO.Launcher;

public sealed class SocCommon : SocBase
{
    public static SceneNode Build()
    {
        var dog = new DogFigure();
        dog.Node.LocalEuler = new(0, 180, 0);
        return new("Launcher") { new SocCommon(), SceneBuilder.MainCamera(new() { FieldOfView = 40 }, new(0, 3, -14)), new SceneNode("Sun") { new Sun() }, dog.Node };
    }
}
