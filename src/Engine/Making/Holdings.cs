using System.Collections.Concurrent;

namespace KAVRO.Engine;

/// <summary>
/// Owns all that was made, and ends it: soon after a scene has opened, what neither it nor the home uses is freed.
/// Handles stay good; what they stand for comes back from the cache when it is needed again.
/// </summary>
public static class Holdings
{
    /// <summary>Frames that a new scene has to take over things from the old one.</summary>
    const int Handover = 10;

    /// <summary>Above so many bytes a scene also loses what it hasn't used for so many frames.</summary>
    const long Plenty = 256 << 20;
    const int LongUnused = 30 * 60;

    /// <summary>In the maker's queue it comes after what is being drawn.</summary>
    const int OutOfView = 2;

    static readonly ConcurrentDictionary<object, Holding> all = [];
    static readonly List<Made> inUse = [];
    static int openedAt;
    static int sweepAt;
    static bool atHome;

    static Holdings() => App.MemoryWanted += () => sweepAt = Math.Max(Now, openedAt + Handover);

    /// <summary>Of all triangles, pixels and samples, whether a device has them or not.</summary>
    public static long Bytes => all.Values.Sum(holding => (long)holding.Bytes);

    /// <summary>Counts frames and scene changes.</summary>
    internal static int Now { get; private set; }

    /// <summary>What is drawn for a photograph is not in use by the scene.</summary>
    internal static bool Photographing { get; set; }

    /// <summary>Will be shown: the device takes them when it has time.</summary>
    internal static HashSet<Made> Expected { get; } = [];

    /// <summary>Where nothing is made, there is nothing to share or to end.</summary>
    internal static Holding Of(object key) => Maker.On ? all.GetOrAdd(key, _ => new()) : new();

    /// <summary>Has things made, and sent to the device before they are first seen.</summary>
    internal static void Expect(List<Made> things, int order = 0)
    {
        if (!Maker.On)
            return;
        foreach (var thing in things)
            thing.Ask(order);
        // what the maker passed over would never come, and be waited for by every visit anew
        Expected.UnionWith(things.Where(thing => thing is not Sound && (thing.Ready || thing.Holding.Busy)));
    }

    /// <summary>A model that has come into the scene out of view: it must be there when the camera turns to it.</summary>
    internal static void Expect(MeshRenderer body)
    {
        if (!Maker.On || body.Mesh is not { Ready: false } mesh || Expected.Contains(mesh) || body.Object.GetAbove<Offstage>() != null)
            return;
        List<Made> parts = [];
        body.CollectMade(parts);
        Expect(parts, OutOfView);
    }

    /// <summary>Before the next scene asks for anything: what it needs must not count as the home's.</summary>
    internal static void LeaveScene()
    {
        if (!atHome || !Maker.On)
            return;
        atHome = false;
        UseScene();
        foreach (var holding in all.Values)
        {
            holding.OfHome = holding.LastUse >= openedAt && !holding.Large && !holding.OfNextScene;
            holding.OfNextScene = false;
        }
    }

    internal static void EnterScene(bool isHome)
    {
        atHome = isHome;
        openedAt = ++Now;
        sweepAt = Now + Handover;
    }

    /// <summary>The scene has been furnished anew: what it no longer uses goes as if another had opened.</summary>
    public static void Renew() => EnterScene(atHome);

    /// <summary>The scene is gone without another in its place.</summary>
    internal static void Reset()
    {
        atHome = false;
        Expected.Clear();
    }

    internal static void Step()
    {
        if (++Now < sweepAt || !Maker.On)
            return;
        sweepAt = Now + LongUnused;
        UseScene();
        Free(holding => holding.LastUse < openedAt && !holding.OfHome);
        if (Bytes > Plenty)
            Free(holding => holding.LastUse < Now - LongUnused && (atHome || !holding.OfHome));
    }

    /// <summary>What only stood model for photographs goes with the last of them.</summary>
    internal static void FreeModels() => Free(holding => holding.LastUse < 0);

    /// <summary>As at a new start of the program.</summary>
    public static void FreeAll() => Free(_ => true);

    /// <summary>All that stands in the scene is in use, seen or not, and so is all that the next one waits for.</summary>
    static void UseScene()
    {
        foreach (var root in World.Roots)
            Preload.Collect(root, inUse, hiddenToo: true);
        inUse.AddRange(Scenes.Awaited);
        foreach (var thing in inUse)
            thing.Use();
        inUse.Clear();
    }

    static void Free(Func<Holding, bool> unused)
    {
        Expected.RemoveWhere(thing => unused(thing.Holding));
        foreach (var (key, holding) in all)
            if (!holding.Busy && unused(holding) && all.TryRemove(key, out _))
                holding.Free();
    }
}
