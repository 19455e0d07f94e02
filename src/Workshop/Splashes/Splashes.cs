using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What covers the screen between two scenes: 2048 units square, seen upright or lying.</summary>
public static class Splashes
{
    /// <summary>Closes a scene; the next one clears up out of the same dark.</summary>
    public static readonly Sprite Cover = new("SplashCover", new Picture("SplashCover", 4, 4,
        () => new Drawing(4, 4, 1).Fill(Box(9, 9), Palette.Dark).Finish()), new(100));

    /// <summary>Clouds that gather around the edges and leave the middle free.</summary>
    public static readonly Sprite Clouds = Drawing.Sprite("SplashClouds", 2048, 2048, d => d
        .Fill(Box(2100, 2100) - Oval(430, 760), Colour.White, 260), fineness: 0.25f);

    /// <summary>Blue sky over green hills.</summary>
    public static readonly Sprite Main = Drawing.Sprite("SplashMain", 2048, 2048, d => d
        .Fill(Box(2100, 2100), (Palette.Blue.Top, Palette.Cream)), fineness: 0.5f);
}
