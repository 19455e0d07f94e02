namespace KAVRO.Services;

/// <summary>
/// All that the game asks of servers goes through one queue, which lives through all scenes. An answer comes between two
/// frames, to the one who asked.
/// </summary>
public sealed class ManagerHttp : ManagerGlobalBase
{
    sealed record RequestStack(HttpMethod setdMethod, string url, Dictionary<string, string>? postOrPut,
        Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, KAVRO_Timer sendRequestTimer);

    static readonly PerStart<List<RequestStack>> requestStackList = new(() => []);

    ControllerHttp controllerHttp;

    protected override void InitializeInherit()
    {
        controllerHttp = World.Find<ControllerHttp>() ?? new();
        if (!controllerHttp.Alive())
            World.Add(new SceneNode("ControllerHttp") { controllerHttp });
    }

    protected override void FixedUpdateInherit() => NewestFirst.Walk(requestStackList.Value, controllerHttp, static (request, http) =>
    {
        if (!request.sendRequestTimer.IfReady())
            return false;
        http.Send(request.setdMethod, request.url, request.postOrPut, request.dispatcher, request.useHash, request.timeOut);
        return true;
    });

    /// <param name="useHash">The last answer of that address will do.</param>
    /// <param name="timeOut">Seconds of game time; -1 waits for ever.</param>
    /// <param name="delay">Seconds of game time until it is sent.</param>
    public void GET(string url, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        Queue(HttpMethod.Get, url, null, dispatcher, useHash, timeOut, delay);

    /// <summary>Sends the fields as a form.</summary>
    public void POST(string url, Dictionary<string, string> post, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        Queue(HttpMethod.Post, url, post, dispatcher, useHash, timeOut, delay);

    /// <summary>Sends each entry as a small object of its own, one after the other.</summary>
    public void PUT(string url, Dictionary<string, string> put, Action<ControllerHttp.UrlRequestResult>? dispatcher, bool useHash, float timeOut, float delay) =>
        Queue(HttpMethod.Put, url, put, dispatcher, useHash, timeOut, delay);

    static void Queue(HttpMethod method, string url, Dictionary<string, string>? fields, Action<ControllerHttp.UrlRequestResult>? dispatcher,
        bool useHash, float timeOut, float delay) =>
        requestStackList.Value.Add(new(method, url, fields, dispatcher, useHash, timeOut, new KAVRO_Timer().Wait(delay)));
}
