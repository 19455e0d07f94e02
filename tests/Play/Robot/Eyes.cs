namespace KAVRO.Play;

/// <summary>What a player can know of the scene: the things that are in view, and those that were when he last looked for them.</summary>
sealed class Eyes
{
    readonly HashSet<Component> known = [];

    public List<T> All<T>() where T : Component
    {
        // what goes back into a pool comes out as another thing
        known.RemoveWhere(thing => !thing.Alive() || !thing.Object.ActiveInHierarchy);
        return World.All<T>().FindAll(thing => known.Contains(thing) || InView(thing.Node) && known.Add(thing));
    }

    public T? First<T>(Predicate<T>? which = null) where T : Component => All<T>().Find(which ?? (_ => true));

    /// <summary>The first of those that a tap would reach now.</summary>
    public T? Tappable<T>(Predicate<T>? which = null) where T : Component =>
        World.All<T>().Find(thing => which?.Invoke(thing) != false && Finder.Target(thing.Node) != null);

    /// <summary>By its path, as in a play, if it is in view.</summary>
    public SceneNode? Find(string path) => Finder.Find(path) is { } node && InView(node) ? node : null;

    /// <summary>Its middle is on the screen, or a camera sees some of it.</summary>
    public static bool InView(SceneNode node)
    {
        if (node.Object.GetAbove<UiCanvas>() is { } canvas)
            return canvas.Seen && Finder.OnScreen(Finder.PixelOf(node));
        return Camera.Main is { } camera && camera.ToScreen(node.Position).Z > 0 && Finder.OnScreen(Finder.PixelOf(node))
            || node.Object.AllBelow<Renderer>().Exists(renderer => renderer.Seen);
    }

    /// <summary>Where the main camera shows a place of the scene.</summary>
    public static Vector2 PixelOf(Vector3 place)
    {
        var camera = Camera.Main ?? throw new PlayException("there is no main camera to see the scene with");
        return camera.ToScreen(place).AsVector2();
    }
}
