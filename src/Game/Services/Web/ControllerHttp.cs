using System.Collections;
using System.Text;

namespace KAVRO.Services;

/// <summary>Carries requests to servers and answers back. The first one lives on through all scenes.</summary>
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

    /// <summary>The last good answer of each address that was read.</summary>
    readonly Dictionary<string, string> urlRequestHashList = [];

    protected override void OnWake()
    {
        if (World.Find<ControllerHttp>() is { } first && first != this)
            Object.Destroy();
        else
            Object.Survives = true;
    }

    /// <param name="useHash">Counts for GET only: what was sent before is never taken for sent now.</param>
    public void Send(HttpMethod method, string url, Dictionary<string, string>? fields, Action<UrlRequestResult>? dispatcher, bool useHash, float timeOut)
    {
        if (dispatcher == null || url == "")
            return;
        if (useHash && method == HttpMethod.Get && urlRequestHashList.TryGetValue(url, out var known) && known != "")
            Framework.Events.Tell(dispatcher, new(url, known, null));
        else
            StartRoutine(ExecuteRequest(method, url, fields, dispatcher, timeOut == -1 ? null : new KAVRO_Timer().Wait(timeOut)));
    }

    IEnumerator ExecuteRequest(HttpMethod method, string url, Dictionary<string, string>? fields, Action<UrlRequestResult> dispatcher, KAVRO_Timer? timeOutTimer)
    {
        HttpContent? content = fields == null ? null
            : method == HttpMethod.Post ? new FormUrlEncodedContent(fields)
            : new StringContent(string.Concat(fields.Select(entry => $"{{\"{entry.Key}\":\"{entry.Value}\"}}")), Encoding.UTF8);
        using var stop = new CancellationTokenSource();
        var transfer = OwnService.Answer(url) is { } own ? Task.FromResult(own) : Web.Ask(method, url, content, stop.Token);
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
