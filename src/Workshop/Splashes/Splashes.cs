using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What covers the screen between two scenes: 2048 units square, seen upright or lying.</summary>
public static class Splashes
{
    /// <summary>Closes a scene; the next one clears up out of the same dark.</summary>
    public static readonly Sprite Cover = new("SplashCover", new Picture("SplashCover", 4, 4,
        () => new Drawing(4, 4, 1).Fill(Box(9, 9), Palette.Dark).Finish()), new(100));

    /// <summary>A bank of clouds along the foot of the screen, that a bar can lie on; the rest stays free.</summary>
    public static readonly Sprite Clouds = Drawing.Sprite("SplashClouds", 2048, 2048, d => d
        .Fill(Bank(-700, 150, 5), Colour.White.WithAlpha(0.55f), 60)
        .Fill(Bank(-800, 120, 2), (Colour.White, Colour.Hex("DDF0FB")), 16), fineness: 0.5f);

    /// <summary>Round clouds side by side, with all that is below them.</summary>
    static Shape Bank(float top, float size, int seed)
    {
        var bank = Box(2300, 900).At(0, top - 450);
        for (var i = 0; i < 15; i++)
            bank += Circle(size * (0.75f + 0.45f * MathF.Sin(i * 2.4f + seed))).At(i * 150 - 1050, top + 14 * MathF.Cos(i * 1.7f + seed));
        return bank;
    }

    /// <summary>Blue sky over green hills.</summary>
    public static readonly Sprite Main = Drawing.Sprite("SplashMain", 2048, 2048, d => d
        .Fill(Box(2100, 2100), (Palette.Blue.Top, Palette.Cream)), fineness: 0.5f);
}
