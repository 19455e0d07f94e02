namespace KAVRO.Launcher;

/// <summary>The title picture: there at once, or clearing up out of the sky if it is still being made.</summary>
public sealed class Greeting : Component
{
    const float FadeSpeed = 5;

    readonly UiImage picture = new(Splashes.Main) { Colour = Colour.Clear };

    public static UiRect Build()
    {
        var greeting = new Greeting();
        return new("Title", 0, 0, 2048, 2048) { greeting.picture, greeting, new Preload { Splashes.Main } };
    }

    protected override void OnStart()
    {
        if (Splashes.Main.Picture.Ready)
            picture.Colour = Colour.White;
    }

    protected override void OnFrame()
    {
        if (Splashes.Main.Picture.Ready)
            picture.Colour = Colour.White.WithAlpha(Math.Min(1, picture.Colour.A + FadeSpeed * Clock.Delta));
    }
}
