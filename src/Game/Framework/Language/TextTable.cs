namespace KAVRO.Framework;

/// <summary>
/// The words of one language, out of the file in Languages that has its code for a name. English stands where the game
/// uses a word, and is shown for what the file lacks.
/// </summary>
public sealed class TextTable
{
    const string Folder = "Languages/";

    static readonly TextTable english = Of("en");

    readonly Dictionary<string, string> words = [];

    /// <summary>Of the languages that have a file.</summary>
    public static IEnumerable<string> Codes => typeof(TextTable).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(Folder))
        .Select(name => name[Folder.Length..]);

    /// <summary>Hears in English what the game says: the robot player tells if a language doesn't know it.</summary>
    public static Action<string>? OnSaid { get; set; }

    /// <summary>In English, in the order of the file.</summary>
    public IEnumerable<string> Words => words.Keys;

    /// <param name="language">As the system names it: for "pt-BR" the file "pt" will do, and English where there is none.</param>
    public static TextTable Of(string language) =>
        CodeFor(language) is { } code && typeof(TextTable).Assembly.GetManifestResourceStream(Folder + code) is { } file
            ? Read(code, file)
            : english;

    /// <summary>Whether there is a file for it.</summary>
    public static bool Speaks(string language) => CodeFor(language) != null;

    static string? CodeFor(string language)
    {
        for (var code = language; code != ""; code = code[..Math.Max(0, code.LastIndexOf('-'))])
            if (Codes.Contains(code))
                return code;
        return null;
    }

    static TextTable Read(string code, Stream file)
    {
        var table = new TextTable();
        using var reader = new StreamReader(file);
        while (reader.ReadLine()?.Trim() is { } line)
        {
            if (line == "" || line[0] == '#')
                continue;
            var middle = line.IndexOf('=');
            if (middle < 0 || !table.words.TryAdd(line[..middle].Trim(), line[(middle + 1)..].Trim()))
                Log.Error("The language " + code + " has a line without a =, or a word twice: " + line);
        }
        return table;
    }

    /// <param name="key">In English, or what en.txt has the English for.</param>
    public string Get(string key)
    {
        var text = english.words.GetValueOrDefault(key, key);
        OnSaid?.Invoke(text);
        return words.GetValueOrDefault(text) is { Length: > 0 } translated ? translated : text;
    }

    public bool IsWrittenIn(Typeface face)
    {
        foreach (var text in words.Values)
            foreach (var letter in text)
                if (!face.Glyphs.ContainsKey(letter))
                    return false;
        return true;
    }
}
