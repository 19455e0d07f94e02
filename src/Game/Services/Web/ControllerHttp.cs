using System.Collections;
using System.Text;

namespace KAVRO.Services;

/// <summary>
/// Carries requests to servers and answers back. The first one lives on through all scenes, and what waits is sent whoever
/// asked for it has gone.
/// </summary>
public sealed class ControllerHttp : Component
{
    const string TimeOut = "Time out.";

    /// <param name="result">Nothing when there is an error.</param>
    public sealed record UrlRequestResult(string url, string? result, string? error)
    {
        public bool IfSuccess() => error == null && result != null;
        public bool IfTimeout() => error == TimeOut;
        public override string ToString() => $" result: {result} error: {error} url: {url}";
    }

    /// <param name="useHash">Counts for GET only: what was sent before is never taken for sent now.</param>
    internal sealed record RequestStack(HttpMethod setdMethod, string url, Dictionary<string, string>? postOrPut,
        Action<UrlRequestResult>? dispatcher, bool useHash, float timeOut, KAVRO_Timer sendRequestTimer);

    readonly List<RequestStack> requestStackList = [];

    /// <summary>The last good answer of each address that was read.</summary>
    readonly Dictionary<string, string> urlRequestHashList = [];

    protected override void OnWake()
    {
        if (World.Find<ControllerHttp>() is { } first && first != this)
            Object.Destroy();
        else
            Object.Survives = true;
    }

    internal void Queue(RequestStack request) => requestStackList.Add(request);

    protected override void OnPhysicsStep() => NewestFirst.Walk(requestStackList, this, static (request, http) =>
    {
        if (!request.sendRequestTimer.IfReady())
            return false;
        http.Send(request);
        return true;
    });

    void Send(RequestStack request)
    {
        if (request.dispatcher == null || request.url == "")
            return;
        if (request.useHash && request.setdMethod == HttpMethod.Get && urlRequestHashList.TryGetValue(request.url, out var known) && known != "")
            Framework.Events.Tell(request.dispatcher, new(request.url, known, null));
        else
            StartRoutine(ExecuteRequest(request, request.dispatcher, request.timeOut == -1 ? null : new KAVRO_Timer().Wait(request.timeOut)));
    }

    IEnumerator ExecuteRequest(RequestStack request, Action<UrlRequestResult> dispatcher, KAVRO_Timer? timeOutTimer)
    {
        var (method, url) = (request.setdMethod, request.url);
        HttpContent? content = request.postOrPut is not { } fields ? null
            : method == HttpMethod.Post ? new FormUrlEncodedContent(fields)
            : new StringContent(string.Concat(fields.Select(entry => $"{{\"{entry.Key}\":\"{entry.Value}\"}}")), Encoding.UTF8);
        using var stop = new CancellationTokenSource();
        var stopped = stop.Token;
        // the first request of all has much to compile: not in the game's own time
        var transfer = OwnService.Answer(url) is { } own ? Task.FromResult(own) : Task.Run(() => Web.Ask(method, url, content, stopped));
        while (!transfer.IsCompleted)
        {
            if (timeOutTimer?.IfReady() == true)
            {
                stop.Cancel();
                dispatcher(new(url, null, TimeOut));
                yield break;
            }
            yield return null;
        }
        var answer = transfer.Result;
        if (answer.Error != "")
        {
            dispatcher(new(url, null, answer.Error));
            yield break;
        }
        if (method == HttpMethod.Get)
            urlRequestHashList[url] = answer.Text;
        dispatcher(new(url, answer.Text, null));
    }
}
