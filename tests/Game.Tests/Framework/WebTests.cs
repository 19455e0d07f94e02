using System.Net;
using System.Text;
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class WebTests : WorldTest
{
    [Fact]
    public void Parameters_are_fetched_once_and_a_picture_is_saved_and_sent()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("web").FullName;
        Screen.Photograph = (_, _) => new(2, 3);
        using var server = new HttpListener();
        var address = $"http://localhost:{49200 + Environment.ProcessId % 10000}/";
        server.Prefixes.Add(address);
        server.Start();
        var asked = new List<string>();
        _ = Task.Run(async () =>
        {
            while (server.IsListening)
            {
                var call = await server.GetContextAsync();
                asked.Add(call.Request.Url!.PathAndQuery + new StreamReader(call.Request.InputStream, Encoding.Latin1).ReadToEnd());
                call.Response.OutputStream.Write("{\"AdParameters\":{\"a\":1}}"u8);
                call.Response.Close();
            }
        });

        var loader = new ParametersLoader { urlLink = address + "p", currentVersion = 1.5f };
        World.Add(new SceneNode("First") { loader });
        var second = World.Add(new SceneNode("Second") { new ParametersLoader { urlLink = address } });
        World.Add(new SceneNode("Shot") { new PngScreenshotAndUpload { makeScreenShot = true, uploadAfterScreenShot = true, uploadUrl = address + "up", saveFilePath = "../../shot.png" } });
        Assert.Null(loader.GetParameters(ParametersLoader.ParameterType.ADS));
        for (var i = 0; i < 500 && (asked.Count < 2 || loader.GetParameters(ParametersLoader.ParameterType.ADS) == null); i++)
        {
            World.Frame();
            World.Drawn();
            Thread.Sleep(10);
        }
        server.Stop();
        Assert.False(second.Alive());
        Assert.Equal("{\"a\":1}", loader.GetParameters(ParametersLoader.ParameterType.ADS)!.ToString());
        Assert.Equal("/p?version=1.5", asked.Min());
        Assert.Contains("PNG", asked.Max());
        Assert.True(File.Exists(Path.Combine(App.DataFolder, "shot.png")));

        Directory.Delete(App.DataFolder, true);
        (App.DataFolder, Screen.Photograph) = ("", null);
    }
}
