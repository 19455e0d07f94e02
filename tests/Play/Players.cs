namespace KAVRO.Play;

/// <summary>Saved games made by code: how far a player has come.</summary>
static class Players
{
    static readonly Dictionary<string, Action> known = new()
    {
        ["new"] = () => { },
    };

    public static void Make(string name, string folder)
    {
        if (!known.TryGetValue(name, out var make))
            throw new PlayException($"there is no saved player \"{name}\"; there are {string.Join(", ", known.Keys)}");
        App.DataFolder = folder;
        make();
        TextStore.Flush();
    }
}
