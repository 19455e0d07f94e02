/*
 * Builds the scene of a race and gathers what it has to have loaded. Register hands Build to
 * Scenes under the scene's name. Build makes one engine and one camera follower, and gives both to
 * SocCommon as well as to the scene, so that all work on the same two objects. It also puts the
 * list from Things into the scene; other code may ask for that list earlier, while the race is
 * still to come.
 */
using System.Runtime.CompilerServices;
using KAVRO.Race.Running;

namespace KAVRO.Race;

/// <summary>What stands in the race's scene when it opens.</summary>
public static class RaceScene
{
    public const string Name = "OnlineRun";

    /// <summary>
    /// The runtime runs this when it initialises the module, so nothing has to call it before the
    /// scene is looked up by name.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(Name, Build);

    static IEnumerable<SceneNode> Build()
    {
        var race = new GameEngine();
        var follower = new ControllerCompetitionRunnerCamera();
        var eye = SceneBuilder.MainCamera(RaceSky.Lens(), Vector3.Zero, new(RaceSky.Pitch, 0, 0));
        eye.Add(follower);
        return SceneBuilder.Scene(
            race,
            [
                new CanvasNode(new CanvasInterface())
                {
                    new UiRect(new PanelRewards(), name: nameof(PanelRewards)).Stretch(),
                    new UiRect(new PanelCompetitionRunnerPlayersInfo(), name: nameof(PanelCompetitionRunnerPlayersInfo)).Stretch(),
                    PanelLeaders.Build(),
                    PanelStartGameTimer.Build(),
                    PanelDisconected.Build(),
                    PanelButtons.Build(),
                },
            ],
            new(Name) { new SocCommon(race, follower), Things(), eye, RaceSky.Build(), RaceGates.Start() });
    }

    /// <summary>All that a race shows and plays. Whoever knows that one is coming can have it made early.</summary>
    public static Preload Things() => new()
    {
        TrackPieces.All,
        RaceSky.Build(),
        RaceGates.Start(),
        RaceGates.Finish(),
        ControllerCompetitionRunnerPlayer.Build(),
        Dog.Looks.Values.Select(look => look.Pattern),
        ControllerStardust.Build(),
        ControllerCompetitionRunnerPlayersInfo.Build(),
        ControllerCompetitionRunnerPlayersInfoLeaders.Build(),
        ControllerRewards.Build(),
        PanelStartGameTimer.Build(),
        PanelDisconected.Build(),
        PanelButtons.Build(),
        RunnerPlates.Dark,
        PanelStartGameTimer.Discs,
        FlipBooks.Get("Modifier3") ?? [],
        FlipBooks.Get("explosion_1") ?? [],
        sounds.Select(sound => SoundShelf.Get($"{sound}")),
    };

    /// <summary>
    /// Things turns each member's name into the key for SoundShelf, so MusicType.coin is fetched as
    /// "coin". Renaming a member changes the sound that is asked for.
    /// </summary>
    static readonly MusicType[] sounds =
    [
        MusicType.BackgroundRaceDrums, MusicType.Whoosh, MusicType.button_click_1,
        MusicType.CompetitionRunnerObstacleCollide, MusicType.CompetitionRunnerObstacleCollide2,
        MusicType.ball_ground_clap, MusicType.star, MusicType.coin, MusicType.event_win,
    ];
}
