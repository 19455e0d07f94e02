namespace KAVRO.Framework;

/// <summary>
/// What the game can load, by path: a builder stands for each thing and runs when it is first asked for. Folders
/// register their things in a module initializer, so that there is no list to keep.
/// </summary>
public static class Resources
{
    static readonly Dictionary<string, Func<object>> builders = [];
    static readonly Dictionary<string, object> loaded = [];

    public static IEnumerable<string> Paths => builders.Keys;

    public static void Register(string path, Func<object> build)
    {
        if (!builders.TryAdd(path, build))
            throw new InvalidOperationException($"There are two things at \"{path}\"");
    }

    /// <summary>The thing at the path, one for the whole process, or nothing when there is none of that class.</summary>
    public static object? Load(string path, Type type)
    {
        if (loaded.TryGetValue(path, out var known))
            return type.IsInstanceOfType(known) ? known : null;
        var made = builders.TryGetValue(path, out var build) ? build()
            // the class of a repository is its own asset
            : type.IsSubclassOf(typeof(RepositoryBase)) && !type.IsAbstract ? Activator.CreateInstance(type)
            : null;
        if (made == null)
            return null;
        loaded[path] = made;
        return type.IsInstanceOfType(made) ? made : null;
    }

    public static T? Load<T>(string path) where T : class => (T?)Load(path, typeof(T));

    /// <summary>All things of that class in a folder and below it, by name.</summary>
    public static T[] LoadAll<T>(string folder) where T : class
    {
        var found = new List<T>();
        foreach (var path in builders.Keys.Where(p => p.StartsWith(folder.TrimEnd('/') + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
            if (Load<T>(path) is { } thing)
                found.Add(thing);
        return [.. found];
    }

    /// <summary>The next one to ask gets a new one.</summary>
    public static void Unload(object asset)
    {
        foreach (var (path, thing) in loaded)
            if (thing == asset)
            {
                loaded.Remove(path);
                return;
            }
    }
}

/// <summary>Things that are looked up before the resources of the same path.</summary>
public sealed class AssetBundle(IReadOnlyDictionary<string, object> assets)
{
    public object? Load(string name, Type type) =>
        assets.TryGetValue(name, out var asset) && type.IsInstanceOfType(asset) ? asset : null;
}
