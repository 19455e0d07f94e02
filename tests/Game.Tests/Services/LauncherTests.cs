/*
 * Starts the whole game twice on the same data folder and checks which launch event ends the log
 * and that Home is reached within three seconds. Setting the first-launch flag after round one is
 * what makes round two log the other event.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Services;

public class LauncherTests : SceneTest
{
    [Fact]
    public void The_game_reports_its_launch_and_goes_home()
    {
        var folder = Directory.CreateTempSubdirectory("launch").FullName;
        var log = Path.Combine(folder, "events.log");
        // Events are logged only if the file exists already.
        File.WriteAllText(log, "");
        foreach (var launch in new[] { "scene_launcher_first_open", "scene_launcher_open" })
        {
            World.Reset();
            Barkwell.Start(new() { DataFolder = folder });
            Frames(2);
            Assert.Contains($" {launch} ", File.ReadAllLines(log)[^1]);
            Seconds(3);
            Assert.Equal("Home", Scenes.Current);
            var home = Selector;
            Assert.Equal(SettingsSceneLoader.Scenes.Launcher, home.GetSettings<SettingsSceneLoader>().GetPrevScene());
            home.GetSettings<SettingsGameEngineBase>().SetFirstLaunchAlreadyBeen(true);
        }
        // The store is turned away from the folder before it is deleted.
        TextStore.Open("");
        App.DataFolder = "";
        Directory.Delete(folder, true);
    }
}
