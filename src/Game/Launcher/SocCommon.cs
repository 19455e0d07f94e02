namespace KAVRO.Launcher;

/// <summary>Only sky stands behind the title picture, for the moment until that is made.</summary>
public sealed class SocCommon : SocBase
{
    public static SceneNode Build() => new("Launcher")
    {
        new SocCommon(),
        SceneBuilder.MainCamera(new() { Sky = Colour.Hex("A9DDF7") }, default),
    };
}
