namespace KAVRO.Services;

/// <summary>
/// All that the game asks of servers goes through one queue, which lives through all scenes. An answer comes between two
/// frames, to the one who asked. A manager whose scene has ended still takes requests.
/// </summary>
public sealed class ManagerHttp : ManagerGlobalBase
{
    ControllerHttp controllerHttp;

    protected override void InitializeInherit()
    {
        controllerHttp = World.Find<ControllerHttp>() ?? new();
        if (!controllerHttp.Alive())
            World.Add(new SceneNode("ControllerHttp") { controllerHttp });
    }

    /// <param name="useHash">The last answer of that address will do.</param>
    /// <param name="timeOut">Seconds of game time; -1 waits for ever.</param>
    /// <param name="delay">Seconds of game time until it is sent.</param>
    public void GET(string url, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        controllerHttp.Queue(new(HttpMethod.Get, url, null, dispatcher, useHash, timeOut, new KAVRO_Timer().Wait(delay)));

    /// <summary>Sends the fields as a form.</summary>
    public void POST(string url, Dictionary<string, string> post, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        controllerHttp.Queue(new(HttpMethod.Post, url, post, dispatcher, useHash, timeOut, new KAVRO_Timer().Wait(delay)));

    /// <summary>Sends each entry as a small object of its own, one after the other.</summary>
    public void PUT(string url, Dictionary<string, string> put, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        controllerHttp.Queue(new(HttpMethod.Put, url, put, dispatcher, useHash, timeOut, new KAVRO_Timer().Wait(delay)));
}
