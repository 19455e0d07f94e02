namespace KAVRO.Framework;

/// <summary>
/// All words that the game shows; each subject adds its own in its Texts.cs. The English text is the key, unless a line
/// has three parts: key, English, Russian.
/// </summary>
public sealed class TextTable : Dictionary<string, (string English, string Russian)>
{
    static readonly TextTable all = [];

    public void Add(string english, string russian) => Add(english, english, russian);
    public void Add(string key, string english, string russian) => Add(key, (english, russian));

    public static void Register(TextTable texts)
    {
        foreach (var (key, text) in texts)
            all.Add(key, text);
    }

    /// <summary>Nothing when the key has no text.</summary>
    public static string? Get(string key, HelperLocalization.SupportedLanguages language) =>
        !all.TryGetValue(key, out var texts) ? null
        : language == HelperLocalization.SupportedLanguages.ru ? texts.Russian
        : texts.English;
}
