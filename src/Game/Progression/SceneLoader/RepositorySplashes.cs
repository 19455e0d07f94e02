namespace KAVRO.Progression;

/// <summary>The pictures that are shown on the way to a scene.</summary>
[FullName("KAVRO.Repositories.RepositorySplashes")]
public sealed class RepositorySplashes : RepositoryBase
{
    public enum Splash { Main = 0, Hopwick = 2, Crushwick = 4, BramblitHorizontal = 5, BramblitVertical = 6, Valorbout = 7 }

    /// <param name="tMossgrove">The game that the picture is for; None is for both.</param>
    public sealed record SplashHolder(Splash splash, Sprite image, TMossgrove tMossgrove = TMossgrove.None);

    readonly SplashHolder[] splashHolder =
    [
        new(Splash.Main, Splashes.Main),
        new(Splash.Hopwick, Splashes.Hopwick),
        new(Splash.Crushwick, Splashes.Crushwick),
        new(Splash.BramblitHorizontal, Splashes.BramblitHorizontal),
        new(Splash.BramblitVertical, Splashes.BramblitVertical),
        new(Splash.Valorbout, Splashes.Valorbout),
    ];

    /// <summary>Most ways lead home: its picture is made before it is needed.</summary>
    protected override void InitializeInherit() => Splashes.Main.Picture.Ask(9);

    public Sprite? GetSpriteSprite(Splash splash) => splashHolder.FirstOrDefault(holder =>
        holder.splash == splash && (holder.tMossgrove == TMossgrove.None || holder.tMossgrove == SettingsGameEngineBase.GetTMossgrove()))?.image;
}
