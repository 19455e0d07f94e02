namespace KAVRO.Framework;

/// <summary>A selector whose owner has managers of its own: those of modules and panels.</summary>
public interface IManagersOwner
{
    LocalManagers LocalManagers { get; }
}

/// <summary>The private managers of a module or panel. They are asked to end when it does.</summary>
public sealed class LocalManagers(GameEngineBase gameEngine)
{
    readonly List<ManagerBase> localManagersList = [];

    internal T Get<T>(bool isGlobal, Action<T>? beforeInitializeDispatcher) where T : ManagerBase, new()
    {
        if (isGlobal)
            return gameEngine.GetManager(true, beforeInitializeDispatcher);
        for (var i = localManagersList.Count - 1; i >= 0; i--)
            if (localManagersList[i] is T known)
            {
                if (!known.IfRequestForDestroy())
                    return known;
                localManagersList.RemoveAt(i);
                break;
            }
        var manager = gameEngine.GetManager(false, beforeInitializeDispatcher);
        localManagersList.Add(manager);
        return manager;
    }

    internal bool IfCreated<T>(out T? manager, bool isGlobal) where T : ManagerBase
    {
        if (isGlobal)
            return gameEngine.IfManagerGlobalCreated(out manager);
        manager = localManagersList.OfType<T>().FirstOrDefault();
        return manager != null;
    }

    internal void Destroy()
    {
        foreach (var manager in localManagersList.ToArray())
            manager.Destroy();
        localManagersList.Clear();
    }
}

public static class ManagersOwner
{
    /// <summary>The owner's own manager of that class, or with isGlobal the one that the whole scene shares; made at its first use.</summary>
    public static T GetManager<T>(this IManagersOwner owner, bool isGlobal = false, Action<T>? beforeInitializeDispatcher = null) where T : ManagerBase, new() =>
        owner.LocalManagers.Get(isGlobal, beforeInitializeDispatcher);

    public static bool IfManagerCreated<T>(this IManagersOwner owner, bool isGlobal = false) where T : ManagerBase =>
        owner.LocalManagers.IfCreated<T>(out _, isGlobal);

    /// <summary>Also true for one that is about to go.</summary>
    public static bool IfManagerCreated<T>(this IManagersOwner owner, out T? manager, bool isGlobal = false) where T : ManagerBase =>
        owner.LocalManagers.IfCreated(out manager, isGlobal);

    public static void DestroyAllUsedManagers(this IManagersOwner owner) => owner.LocalManagers.Destroy();
}
