/*
 * Gives race tests a real race and the tools to steer it. Open saves the kind of race, seeds
 * chance and loads the scene; Start does the same and then waits until the race is running. From
 * there a test moves runners with Place, presses keys with Press and lets time pass with Until.
 * Race and Gamer are looked up anew on each access, so they follow a change of scene.
 */
using KAVRO.Framework;
using KAVRO.Race;
using KAVRO.Race.Running;
using static KAVRO.Race.Running.ControllerTrackElementBase;
using RaceEngine = KAVRO.Race.Running.GameEngine;

namespace KAVRO.Tests.Race;

/// <summary>The real race without pictures, opened as the first scene.</summary>
public abstract class RaceTest : WorldTest
{
    protected static RaceEngine Race => World.Find<SocCommon>()!.Race;
    protected static ControllerCompetitionRunnerPlayer Gamer => Runner("playerGamer");

    protected static T Saved<T>() where T : SettingsBase, new() => KAVRO.Play.Saved.WithoutScene().GetSettings<T>();

    protected static ControllerCompetitionRunnerPlayer Runner(string name) =>
        World.All<ControllerCompetitionRunnerPlayer>().Single(runner => runner.Object.Name == name);

    protected static string TextOf(string owner, string name) =>
        World.All<UiText>().Single(text => text.Object.Name == name && text.Object.Path.Contains(owner + "/")).Text;

    /// <summary>
    /// Sorted by Z, so that neighbours in the list are neighbours on the track and the last piece
    /// is where the race ends.
    /// </summary>
    protected static List<ControllerTrackElementBase> Pieces() =>
    [
        .. World.All<ControllerTrackElementBase>()
            .Where(piece => piece is not ControllerDecorateIsland)
            .OrderBy(piece => piece.Node.Position.Z),
    ];

    protected static void Open(TOnline kind = TOnline.Run1, int seed = 1)
    {
        // Kind and seed have to be set before the scene opens, because the track is already there
        // one frame later.
        Saved<SettingsOnline>().SetLastPlayedOnline(kind, 0);
        Chance.Seed(seed);
        Scenes.Open(RaceScene.Name);
        Frames(1);
    }

    protected static void Start(TOnline kind = TOnline.Run1, int seed = 1)
    {
        Open(kind, seed);
        Until(Race.IfRunning, 20);
    }

    protected static void Place(ControllerCompetitionRunnerPlayer runner, TrackLine lane, float z)
    {
        // Lane and position are set together, so that the runner stands where its lane is and has
        // no way left to slide.
        runner.SetTrackLine(lane);
        runner.Node.LocalPosition = new(SideOf(lane) * LaneWidth, 0, z);
    }

    protected static void Press(KeyName key)
    {
        Input.PutKey(key, true);
        Frames(1);
        Input.PutKey(key, false);
        Frames(1);
    }

    /// <summary>As patient as a whole race is long.</summary>
    protected static void Until(Func<bool> holds) => Until(holds, seconds: 70);
}
