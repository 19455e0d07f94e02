namespace KAVRO.Engine;

/// <summary>
/// The scenes by name. A scene is a builder function; the next one is built and its first picture made
/// while the old one goes on, and it opens when it is let.
/// </summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<SceneNode>>> builders = [];
    static SceneLoad? loading;
    static readonly HashSet<string> homes = [];

    /// <summary>Frames after which what it took to make the first picture is let go: still in the dark, and half of the memory.</summary>
    const int Settled = 12;
    static int unsettled;
    static bool startFailed;

    /// <summary>The name of the open scene.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>The next scene is on its way.</summary>
    public static bool IsLoading => loading != null;

    public static IEnumerable<string> Names => builders.Keys;

    /// <summary>Where the player is taken from a scene that can't be built or started. Without one the failure is the caller's.</summary>
    public static string? Refuge { get; set; }

    /// <summary>What the scene on its way needs.</summary>
    internal static IEnumerable<Made> Awaited => loading?.Shown ?? [];

    /// <param name="isHome">The player always comes back to it: what it uses stays made while he is elsewhere.</param>
    public static void Register(string name, Func<IEnumerable<SceneNode>> build, bool isHome = false)
    {
        builders[name] = build;
        if (isHome)
            homes.Add(name);
        else
            homes.Remove(name);
    }

    /// <summary>Takes a scene out of the list, and gives its builder if there was one.</summary>
    public static Func<IEnumerable<SceneNode>>? Unregister(string name) => builders.Remove(name, out var build) ? build : null;

    /// <summary>Begins to load. Unless it is held, the scene opens by itself when its first picture is made.</summary>
    public static SceneLoad Load(string name, bool hold = false)
    {
        if (!builders.TryGetValue(name, out var build))
            throw new ArgumentException($"There is no scene \"{name}\"");
        Holdings.LeaveScene();
        return loading = new(name, build, hold);
    }

    /// <summary>Opens a scene at once, whatever is made of it.</summary>
    public static void Open(string name)
    {
        var load = Load(name);
        Build(load);
        Open(load);
    }

    /// <summary>The open scene's driver couldn't start it: the next frame leaves it.</summary>
    public static void FailToStart() => startFailed = Refuge != null;

    static void Build(SceneLoad load)
    {
        try
        {
            load.Build();
        }
        catch (Exception e) when (Refuge != null)
        {
            Log.Error($"The scene {load.Name} can't be built: {e}");
            var refuge = Flee(load.Name);
            load.Divert(refuge, builders[refuge]);
            Build(load);
        }
    }

    static string Flee(string from)
    {
        if (Refuge == null || from == Refuge)
            throw new MishapException(Mishap.Broken, from);
        Mishap.Tell(Mishap.WentHome);
        // the scene that failed may have set up the screen for itself
        Screen.Width = 1080;
        Screen.Height = 1920;
        Screen.Turned = false;
        return Refuge;
    }

    internal static void Step()
    {
        Holdings.Step();
        if (unsettled > 0 && Maker.On && Maker.IsIdle && --unsettled == 0)
            App.GiveBackMemory();
        if (startFailed)
        {
            startFailed = false;
            Load(Flee(Current));
        }
        if (loading == null)
            return;
        if (loading.Trees == null)
            Build(loading);
        if (loading.Ready && !loading.Held)
            Open(loading);
    }

    static void Open(SceneLoad load)
    {
        loading = null;
        if (load.BeforeOpening is { } before)
            Log.Guard(before);
        Holdings.EnterScene(isHome: homes.Contains(load.Name));
        Current = load.Name;
        World.Open(load.Trees!);
        TextStore.Flush();
        load.Opened = true;
        unsettled = Settled;
    }

    internal static void Reset()
    {
        loading = null;
        Current = "";
        unsettled = 0;
        startFailed = false;
        Refuge = null;
        Holdings.Reset();
    }
}

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string name, Func<IEnumerable<SceneNode>> build, bool hold)
{
    internal readonly List<Made> Shown = [];
    internal List<SceneNode>? Trees;
    internal Action? BeforeOpening;

    public string Name { get; private set; } = name;
    public bool Held { get; private set; } = hold;
    public bool Opened { get; internal set; }

    /// <summary>0 to 0.9 while things are made; 1 once the scene is open.</summary>
    public float Progress
    {
        get
        {
            if (Opened)
                return 1;
            if (Trees == null)
                return 0;
            if (!Maker.On || Shown.Count == 0)
                return 0.9f;
            var made = 0;
            foreach (var thing in Shown)
                made += thing.Ready ? 1 : 0;
            // the share first: for some counts 0.9 * n / n is less than 0.9, and the scene would never open
            return 0.9f * ((float)made / Shown.Count);
        }
    }

    public bool Ready => Progress >= 0.9f;

    /// <summary>Lets the scene open in the next frame in which it is ready.</summary>
    /// <param name="before">Comes right before it opens; nothing of the old scene steps after that.</param>
    public void Release(Action? before = null) => (Held, BeforeOpening) = (false, before);

    internal void Divert(string toName, Func<IEnumerable<SceneNode>> toBuild)
    {
        Name = toName;
        build = toBuild;
    }

    internal void Build()
    {
        Trees = [.. build()];
        foreach (var tree in Trees)
            Preload.Collect(tree, Shown, hiddenToo: false);
        Holdings.Expect(Shown);
    }
}
