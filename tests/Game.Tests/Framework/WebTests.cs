/*
 * Runs the parameter loader and the screenshot sender against a small local server, over a real
 * connection. Everything is put into the world first; then frames are stepped until both requests
 * have arrived and the answer has been read. App and Screen hold static values for this, which are
 * put back at the end.
 */
using KAVRO.Framework;
using KAVRO.Play;

namespace KAVRO.Tests.Framework;

public class WebTests : WorldTest
{
    [Fact]
    public void Parameters_are_fetched_once_and_a_picture_is_saved_and_sent()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("web").FullName;
        Screen.Photograph = (_, _) => new(2, 3);
        using var server = new LocalServer((_, to) => LocalServer.Say(to, "{\"AdParameters\":{\"a\":1}}"));
        var loader = new ParametersLoader { urlLink = server.Address + "/p", currentVersion = 1.5f };
        World.Add(new SceneNode("First") { loader });
        // Only one loader may live: this one has to remove itself, without sending a request that
        // would be counted.
        var second = World.Add(new SceneNode("Second") { new ParametersLoader { urlLink = server.Address } });
        // The steps upward in the path are dropped, and the picture lands directly in the data
        // folder.
        World.Add(new SceneNode("Shot") { new PngScreenshotAndUpload { makeScreenShot = true, uploadAfterScreenShot = true, uploadUrl = server.Address + "/up", saveFilePath = "../../shot.png" } });
        Assert.Null(loader.GetParameters(ParametersLoader.ParameterType.ADS));
        // The server needs real time, so each round sleeps 10 milliseconds. After 500 rounds, at
        // least five seconds, the loop gives up and the checks below fail instead of hanging.
        for (var i = 0; i < 500 && (server.Asked.Count < 2 || loader.GetParameters(ParametersLoader.ParameterType.ADS) == null); i++)
        {
            World.Frame();
            // The screenshot needs a finished picture, so drawing is reported as well as the
            // frame.
            World.Drawn();
            Thread.Sleep(10);
        }
        Assert.False(second.Alive());
        Assert.Equal("{\"a\":1}", loader.GetParameters(ParametersLoader.ParameterType.ADS)!.ToString());
        Assert.Contains(server.Asked, it => it.Line.StartsWith("GET /p?version=1.5 "));
        Assert.Contains(server.Asked, it => it.Line.StartsWith("POST /up ") && it.Body.Contains("PNG"));
        Assert.True(File.Exists(Path.Combine(App.DataFolder, "shot.png")));

        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
        Screen.Photograph = null;
    }
}
