namespace KAVRO.Launcher;

/// <summary>The title picture: it clears up out of the sky as soon as it is made.</summary>
public sealed class Greeting : Component
{
    const float FadeSpeed = 5;

    readonly UiImage picture = new(Splashes.Main) { Colour = Colour.Clear };

    public static UiRect Build()
    {
        var greeting = new Greeting();
        return new("Title", 0, 0, 2048, 2048) { greeting.picture, greeting };
    }

    protected override void OnFrame()
    {
        if (Splashes.Main.Picture.Ready)
            picture.Colour = Colour.White.WithAlpha(Math.Min(1, picture.Colour.A + FadeSpeed * Clock.Delta));
    }
}
