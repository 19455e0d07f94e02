using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>What a player's saved game holds, for whoever looks into his report.</summary>
static class SavedText
{
    /// <summary>Works on a copy: looking at a save must not change it.</summary>
    public static void Print(string folder)
    {
        var copy = Directory.CreateTempSubdirectory("barkwell-").FullName;
        foreach (var file in Directory.GetFiles(folder).Where(file => Path.GetFileName(file) is "cipher" or ['s', 'a', 'v', 'e', 'd', ..]))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        TextStore.Open(copy);
        Cipher.Prepare();
        foreach (var line in TextStore.Keys().Where(key => key != "cipher").Select(Line).Order(StringComparer.Ordinal))
            Console.WriteLine(line);
        TextStore.Abandon();
        Directory.Delete(copy, recursive: true);
    }

    static string Line(string key)
    {
        var name = Cipher.Instance.Decipher(key);
        if (name == "")
            return $"{key} = {TextStore.Get(key)}";
        var prefs = PrefsObject.GetInstance();
        var value = prefs.GetPref(name, "", useEncrypt: true);
        return $"{name} = {(value != "" ? value : string.Join(", ", prefs.GetArray<string>(name, useEncrypt: true)))}";
    }
}
