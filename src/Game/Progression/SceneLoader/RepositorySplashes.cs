using GameScenes = KAVRO.Progression.SettingsSceneLoader.Scenes;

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

    /// <summary>What is shown on the way to a scene, on the screen as it stands now.</summary>
    public Sprite? GetSpriteOfScene(GameScenes scene, int level)
    {
        Splash? splash = scene switch
        {
            GameScenes.Home or GameScenes.Journey or GameScenes.JourneyCollecting or GameScenes.OnlineRun => Splash.Main,
            GameScenes.Bramblit => level is 1 or 4 or 6 or 10 ? Splash.BramblitVertical : Splash.BramblitHorizontal,
            GameScenes.Valorbout => Splash.Valorbout,
            GameScenes.Crushwick => Splash.Crushwick,
            GameScenes.HOPWICK => Splash.Hopwick,
            _ => null,
        };
        var picture = splash is { } known ? GetSpriteSprite(known) : null;
        return picture != null && Screen.Lies ? Splashes.Lying(picture) : picture;
    }
}
