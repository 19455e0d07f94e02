using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>What a player's saved game holds, for whoever looks into his report.</summary>
static class SavedText
{
    /// <summary>Works on a copy: looking at a save must not change it.</summary>
    /// <returns>Whether there is one.</returns>
    public static bool Print(string folder)
    {
        string[] saves = Directory.Exists(folder) ? Directory.GetFiles(folder, "saved*") : [];
        if (saves is [])
            return false;
        var copy = Directory.CreateTempSubdirectory("barkwell-").FullName;
        foreach (var file in saves.Concat(Directory.GetFiles(folder, "cipher")))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        TextStore.Open(copy);
        Cipher.Prepare();
        foreach (var line in TextStore.Keys().Where(key => key != "cipher").Select(Line).Order(StringComparer.Ordinal))
            Console.WriteLine(line);
        TextStore.Abandon();
        Directory.Delete(copy, recursive: true);
        return true;
    }

    static string Line(string key)
    {
        var name = Cipher.Instance.Decipher(key);
        var stored = TextStore.Get(key) ?? "";
        if (name == "")
            return $"{key} = {stored}";
        var prefs = PrefsObject.GetInstance();
        // only the head of a list has that mark
        return $"{name} = {(stored.Contains('|')
            ? string.Join(", ", prefs.GetArray<string>(name, useEncrypt: true))
            : prefs.GetPref(name, "", useEncrypt: true))}";
    }
}
