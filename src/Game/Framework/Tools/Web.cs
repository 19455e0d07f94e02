using System.Collections;
using System.Text;

namespace KAVRO.Framework;

/// <summary>What came back: a text, or what went wrong.</summary>
public readonly record struct WebAnswer(string Text, string Error);

/// <summary>Asks a server from a routine, so that answers arrive between frames.</summary>
static class Web
{
    /// <summary>Longer answers are broken off.</summary>
    const int MostBytes = 4 << 20;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = MostBytes };

    public static IEnumerator Send(string url, HttpContent? form, Action<WebAnswer> dispatcher)
    {
        var patience = new CancellationTokenSource(TimeSpan.FromSeconds(30));
        var asked = Ask(form == null ? HttpMethod.Get : HttpMethod.Post, url, form, patience.Token);
        while (!asked.IsCompleted)
            yield return null;
        dispatcher(asked.Result);
    }

    /// <summary>Never fails: what goes wrong is told in the answer.</summary>
    public static async Task<WebAnswer> Ask(HttpMethod method, string url, HttpContent? content, CancellationToken stop)
    {
        try
        {
            using var request = new HttpRequestMessage(method, url) { Content = content };
            using var response = await client.SendAsync(request, stop).ConfigureAwait(false);
            if (!response.IsSuccessStatusCode)
                return new("", $"{(int)response.StatusCode} {response.ReasonPhrase}");
            try
            {
                return new(await response.Content.ReadAsStringAsync(stop).ConfigureAwait(false), "");
            }
            catch (InvalidOperationException)
            {
                // letters that the system doesn't know
                return new(Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync(stop).ConfigureAwait(false)), "");
            }
        }
        catch (OperationCanceledException)
        {
            return new("", "Time out.");
        }
        catch (Exception e) when (e is HttpRequestException or IOException or FormatException or InvalidOperationException or NotSupportedException)
        {
            return new("", e.Message);
        }
    }
}
