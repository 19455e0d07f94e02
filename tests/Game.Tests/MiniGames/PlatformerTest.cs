using KAVRO.Framework;
using KAVRO.MiniGames.Platformer;
using KAVRO.Play;
using KAVRO.Progression;

namespace KAVRO.Tests.MiniGames;

/// <summary>The real platformer without pictures, for a player who is past its training.</summary>
public abstract class PlatformerTest : WorldTest
{
    protected static ControllerPlayer Hero => World.Find<ControllerPlayer>()!;
    protected static GameEngineBramblit Game => (GameEngineBramblit)World.Find<GameFramework>()!.GetGameEngineBase();

    protected static void Open(int level)
    {
        var games = Saved.WithoutScene().GetSettings<SettingsGames>();
        games.SetLastPlayedGame(TGame.Bramblit, level);
        games.SetStarsOpenedCountForLevel(TGame.Bramblit, 0, 1);
        Scenes.Open("Bramblit");
        Frames(1);
    }

    /// <summary>Up to just after the countdown.</summary>
    protected static void Start(int level)
    {
        Open(level);
        Seconds(4.1);
    }
}
