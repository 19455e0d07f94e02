namespace KAVRO.Engine;

/// <summary>
/// A thing in a scene: a name, a node in the tree, and components. Trees are built asleep; they wake when
/// they come under something that is awake, or into the world.
/// </summary>
public sealed class SceneObject
{
    readonly List<Component> parts = new(2);
    bool active = true;
    internal bool InWorld;
    internal bool Announced;
    internal bool Dead;

    internal SceneObject(string name, SceneNode node) => (Name, Node) = (name, node);

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31: which cameras see it and which rays meet it.</summary>
    public int Layer { get; set; }

    public SceneNode Node { get; }
    public IReadOnlyList<Component> Components => parts;

    /// <summary>Stays when another scene opens. Only roots are asked.</summary>
    public bool Survives { get; set; }

    /// <summary>The object's own switch; it is active only if all above it are, too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || Dead)
                return;
            active = value;
            Refresh();
        }
    }

    public bool ActiveInHierarchy { get; private set; }

    /// <summary>What built this tree, when it can be cloned.</summary>
    internal Func<Component>? Recipe;

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        if (component.Attached)
            throw new InvalidOperationException($"{component} already has an object");
        component.AttachTo(this);
        if (Dead)
        {
            component.Dead = true;
            return;
        }
        parts.Add(component);
        if (Announced)
            Announce(component);
    }

    internal void Remove(Component component)
    {
        End(component);
        parts.Remove(component);
    }

    public T? Get<T>() where T : class
    {
        foreach (var part in parts)
            if (part is T found)
                return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first T on this object or below it, in tree order.</summary>
    public T? GetBelow<T>(bool inactive = false) where T : class
    {
        if (Dead || !inactive && !ActiveInHierarchy)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Node.Children)
            if (child.Object.GetBelow<T>(inactive) is { } found)
                return found;
        return null;
    }

    /// <summary>Every T on this object and below it, in tree order.</summary>
    public List<T> AllBelow<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, inactive);
        return found;
    }

    public void CollectBelow<T>(List<T> into, bool inactive = false) where T : class
    {
        if (Dead || !inactive && !ActiveInHierarchy)
            return;
        foreach (var part in parts)
            if (part is T found)
                into.Add(found);
        for (var i = 0; i < Node.Children.Count; i++)
            Node.Children[i].Object.CollectBelow(into, inactive);
    }

    /// <summary>The nearest T on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = Node; node != null; node = node.Parent)
            if (node.Object.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Sets the layer of this object and all below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in Node.Children)
            child.Object.SetLayerBelow(layer);
    }

    /// <summary>Ends the object and all below it, now: their end hooks run, then nothing finds them any more.</summary>
    public void Destroy()
    {
        if (Dead)
            return;
        EndTree();
        Node.LeaveParent();
    }

    void EndTree()
    {
        Dead = true;
        ActiveInHierarchy = Announced = false;
        for (var i = 0; i < parts.Count; i++)
            End(parts[i]);
        var children = Node.Children;
        for (var i = 0; i < children.Count; i++)
            if (!children[i].Object.Dead)
                children[i].Object.EndTree();
    }

    static void End(Component component)
    {
        if (component.Dead)
            return;
        if (component.Listed)
        {
            World.Unlist(component);
            Log.Guard(component.OnInactive);
        }
        component.Dead = true;
        if (component.Woken)
            Log.Guard(component.OnEnd);
    }

    /// <summary>Brings activity and wakefulness of the whole tree in line with its place and switches.</summary>
    internal void Refresh()
    {
        Mark();
        Tell();
    }

    void Mark()
    {
        var above = Node.Parent?.Object;
        if (above != null)
            InWorld = above.InWorld;
        ActiveInHierarchy = active && InWorld && (above?.ActiveInHierarchy ?? true);
        for (var i = 0; i < Node.Children.Count; i++)
            Node.Children[i].Object.Mark();
    }

    void Tell()
    {
        if (Dead)
            return;
        if (ActiveInHierarchy && !Announced)
        {
            Announced = true;
            for (var i = 0; i < parts.Count && Announced; i++)
                Announce(parts[i]);
        }
        else if (!ActiveInHierarchy && Announced)
        {
            Announced = false;
            for (var i = 0; i < parts.Count; i++)
                if (parts[i].Listed)
                {
                    World.Unlist(parts[i]);
                    Log.Guard(parts[i], static part => part.OnInactive());
                }
        }
        // hooks may have moved, added or destroyed things: the list is read anew at each index
        var children = Node.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].Object.Tell();
    }

    static void Announce(Component component)
    {
        if (component.Dead)
            return;
        if (!component.Woken)
        {
            component.Woken = true;
            Log.Guard(component.OnWake);
        }
        if (component.Dead || component.Listed || !component.Object.Announced)
            return;
        World.Enlist(component);
        Log.Guard(component, static part => part.OnActive());
    }

    /// <summary>Names from the root: "PanelFridge/Shelf/Price".</summary>
    public string Path => Node.Parent is { } parent ? $"{parent.Object.Path}/{Name}" : Name;

    public override string ToString() => Path;
}
