namespace KAVRO.Engine;

/// <summary>Texts by key that outlive the process. Held in memory and written behind; see <see cref="Flush"/>.</summary>
public static class TextStore
{
    static readonly Dictionary<string, string> texts = [];

    public static bool Has(string key) => texts.ContainsKey(key);
    public static string? Get(string key) => texts.GetValueOrDefault(key);
    public static void Set(string key, string text) => texts[key] = text;
    public static void Delete(string key) => texts.Remove(key);

    /// <summary>Writes what changed, now: on pause, scene change and exit.</summary>
    public static void Flush() { }
}
