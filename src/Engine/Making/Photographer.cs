namespace KAVRO.Engine;

/// <summary>
/// Takes pictures of models: icons of furniture, hats, toys. The window takes them at leisure; then they are
/// kept like all that is made. Runs without a window have none.
/// </summary>
public static class Photographer
{
    static readonly List<Photo> waiting = [];

    /// <summary>A sprite that shows a sleeping tree, as large as fits, on nothing.</summary>
    /// <param name="name">Names it in the cache: the same model, materials and side have the same name.</param>
    /// <param name="model">Builds what is shown.</param>
    /// <param name="from">Where the camera stands, seen from the model; if not given, before it as in a room (at -z), a little to the right and above.</param>
    /// <param name="fineness">Pixels to a unit of the sprite.</param>
    public static Sprite Sprite(string name, Func<SceneNode> model, float width = 200, float height = 200, Vector3? from = null, float fineness = 1.5f) =>
        new(name, new Photo(name, (int)(width * fineness), (int)(height * fineness), model, from ?? new(0.4f, 0.35f, -1)), new(width, height));

    internal static void Add(Photo photo)
    {
        lock (waiting)
            waiting.Add(photo);
    }

    /// <summary>The next one whose model is made; else none, and whether any still waits for that.</summary>
    internal static Photo? Next(out bool more)
    {
        lock (waiting)
        {
            for (var i = 0; i < waiting.Count; i++)
                if (waiting[i].ModelMade)
                {
                    var photo = waiting[i];
                    waiting.RemoveAt(i);
                    more = waiting.Count > 0;
                    return photo;
                }
            more = waiting.Count > 0;
            return null;
        }
    }
}

/// <summary>A picture that needs the window to be made.</summary>
sealed class Photo(string name, int width, int height, Func<SceneNode> model, Vector3 from)
    : Picture(name, width, height, () => throw new InvalidOperationException($"{name} is a photograph: only a window can take it"))
{
    readonly List<Made> parts = [];
    SceneNode? tree;
    CacheEntry? cache;

    public Vector3 From { get; } = from;

    public SceneNode Model => tree ??= model();

    internal override void Make(CacheEntry? entry)
    {
        cache = entry;
        if (entry?.Take<Pixels>() is { } kept)
            Finish(kept);
        else
            Photographer.Add(this);
    }

    public bool ModelMade
    {
        get
        {
            if (tree == null)
            {
                Collect(Model);
                foreach (var part in parts)
                    part.Ask();
            }
            foreach (var part in parts)
                if (!part.Ready)
                    return false;
            return true;
        }
    }

    void Collect(SceneNode node)
    {
        foreach (var component in node.Object.Components)
            component.CollectMade(parts);
        foreach (var child in node.Children)
            Collect(child);
    }

    public void Develop(Pixels pixels)
    {
        Finish(pixels);
        tree = null;
        parts.Clear();
        if (cache is { } entry)
            ThreadPool.QueueUserWorkItem(_ => entry.Keep(pixels));
    }
}
