using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>Marks a static method that makes a saved game, for <c>saved NAME</c>: how far a player has come.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class PreparedAttribute(string name) : Attribute
{
    static readonly Dictionary<string, Action<SelectorForSettings>> known = Marked.Methods<PreparedAttribute>()
        .ToDictionary(found => found.Mark.Name, found => found.Method.CreateDelegate<Action<SelectorForSettings>>());

    public string Name { get; } = name;

    public static void Make(string name, string folder)
    {
        if (!known.TryGetValue(name, out var make))
            throw new PlayException($"there is no saved player \"{name}\"; there are {string.Join(", ", known.Keys.Order())}");
        App.DataFolder = folder;
        TextStore.Open(folder);
        make(Saved.WithoutScene());
        TextStore.Flush();
    }
}
