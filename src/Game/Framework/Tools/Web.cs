using System.Collections;

namespace KAVRO.Framework;

/// <summary>What came back: a text, or what went wrong.</summary>
public readonly record struct WebAnswer(string Text, string Error);

/// <summary>Asks a server from a routine, so that answers arrive between frames.</summary>
static class Web
{
    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(30) };

    public static IEnumerator Send(string url, HttpContent? form, Action<WebAnswer> dispatcher)
    {
        var asked = form == null ? client.GetAsync(url) : client.PostAsync(url, form);
        while (!asked.IsCompleted)
            yield return null;
        if (!asked.IsCompletedSuccessfully || !asked.Result.IsSuccessStatusCode)
        {
            dispatcher(new("", asked.Exception?.InnerException?.Message ?? (asked.IsCanceled ? "Time out." : asked.Result.ReasonPhrase ?? "No answer")));
            yield break;
        }
        var read = asked.Result.Content.ReadAsStringAsync();
        while (!read.IsCompleted)
            yield return null;
        dispatcher(read.IsCompletedSuccessfully ? new(read.Result, "") : new("", "The answer was cut"));
    }
}
