/*
 * Finds the scene's objects by class in the engine's lists, and makes modules, managers and
 * settings that aren't there yet. Searches go from the oldest entry and accept subclasses. A new
 * module or manager is made, prepared and initialized, and only then listed, after which the
 * engine's steps reach it and drop it once it has asked to go and is ready. Global managers are
 * reached through the static instance, canvases and panels are only looked up.
 */
namespace KAVRO.Framework;

// what the selectors find and make
partial class GameEngineBase
{
    readonly List<SettingsBase> createdSettingsList = [];

    // --- modules

    internal T GetModule<T>(bool createNew, Action<T>? beforeInitializeDispatcher) where T : ModuleBase, new()
    {
        // One that has asked to be destroyed is passed over, so a new one may stand beside it
        // until a step removes it.
        if (!createNew)
            foreach (var known in createdModulesList)
                if (known is T found && !found.IfRequestForDestroy())
                    return found;
        var module = new T();
        // Hooked before the caller's action and Initialize, so that the engine's listener comes
        // ahead of any that those add.
        if (module is ISceneChanger changer)
            HookSceneChanger(changer);
        // Runs on a module that isn't initialized yet, to hand it what Initialize will need.
        beforeInitializeDispatcher?.Invoke(module);
        module.Initialize(hashGameEngineToken, new(this, module));
        createdModulesList.Add(module);
        return module;
    }

    /// <summary>Also true for one that is about to go.</summary>
    internal bool IfModuleCreated<T>(out T? module) where T : ModuleBase => (module = First<T>(createdModulesList)) != null;

    /// <summary>
    /// Asks the oldest living match to go and leaves the rest. True says that one was listed, even
    /// if it had asked to go already.
    /// </summary>
    internal bool DestroyModule<T>() where T : ModuleBase
    {
        if (!IfModuleCreated<T>(out _))
            return false;
        foreach (var module in createdModulesList)
            if (module is T && !module.IfRequestForDestroy())
            {
                module.Destroy();
                break;
            }
        return true;
    }

    // --- managers

    /// <summary>A new manager, or with isGlobal the one that the whole scene shares.</summary>
    internal T GetManager<T>(bool isGlobal, Action<T>? beforeInitializeDispatcher) where T : ManagerBase, new()
    {
        if (isGlobal)
            foreach (var known in createdManagersList)
                if (known is T found && known.IfGlobal() && !known.IfRequestForDestroy())
                    return found;
        var manager = new T();
        beforeInitializeDispatcher?.Invoke(manager);
        manager.Initialize(new(this, manager, manager), isGlobal);
        createdManagersList.Add(manager);
        return manager;
    }

    /// <summary>
    /// Looks among the managers made with isGlobal, not among the ManagerGlobalBase ones. One about
    /// to go still counts.
    /// </summary>
    internal bool IfManagerGlobalCreated<T>(out T? manager) where T : ManagerBase
    {
        manager = null;
        foreach (var known in createdManagersList)
            if (manager == null && known.IfGlobal())
                manager = known as T;
        return manager != null;
    }

    /// <summary>The global manager of that class, made at its first use; nothing between two scenes.</summary>
    public static T? GetManagerGlobal<T>() where T : ManagerGlobalBase, new() => instance?._GetManagerGlobal<T>();

    /// <summary>The same, where there must be a scene.</summary>
    public static T ManagerGlobal<T>() where T : ManagerGlobalBase, new() =>
        GetManagerGlobal<T>() ?? throw new InvalidOperationException($"{typeof(T).Name} was asked for between two scenes");

    internal T? _GetManagerGlobal<T>() where T : ManagerGlobalBase, new()
    {
        // Destroy sets this flag before it ends the managers; one made afterwards would have
        // nobody to end it.
        if (isDestroyed)
            return null;
        if (First<T>(createdManagersGlobalList) is { } known)
            return known;
        var manager = new T();
        // Managers of this kind were ended when loading began, and that happens once, so a new one
        // would miss it. Other kinds may still be made.
        if (isNewSceneLoadStartAction && manager is IManagerDestroyBeforeSceneLoadStartAction)
            throw new InvalidOperationException($"{typeof(T).Name} can't be used any more: the next scene is loading");
        manager.Initialize(new(this, manager, manager), false);
        createdManagersGlobalList.Add(manager);
        return manager;
    }

    /// <summary>Whether it exists already, without making it.</summary>
    public static bool IfManagerGlobalCreatedTemp<T>() where T : ManagerGlobalBase =>
        instance != null && First<T>(instance.createdManagersGlobalList) != null;

    // --- settings

    internal T GetSettings<T>() where T : SettingsBase, new()
    {
        if (First<T>(createdSettingsList) is { } known)
            return known;
        // A prepared object from the resources wins over a plain new one.
        var settings = Resources.Load<T>("Settings/" + typeof(T).Name) ?? new T();
        // Listed before Initialize, unlike the others: two settings that ask for each other in
        // InitializeInheritPost then find each other instead of being made without end.
        createdSettingsList.Add(settings);
        settings.Initialize(new(this), true);
        return settings;
    }

    // --- what was placed in the scene

    internal T? GetSceneObjectsContainer<T>() where T : SocBase => First<T>(sceneObjectsContainersList);
    internal T? GetCanvas<T>() where T : class => First<T>(canvasesList);

    /// <summary>
    /// The first canvas that has the panel wins, in the order they were collected.
    /// </summary>
    internal T? GetPanel<T>() where T : PanelBase
    {
        foreach (var canvas in canvasesList)
            if (canvas.GetPanel<T>() is { } panel)
                return panel;
        return null;
    }

    /// <summary>One that the scene can't do without.</summary>
    protected internal T Panel<T>() where T : PanelBase => GetPanel<T>() ?? throw Missing<T>();

    /// <summary>
    /// Returns the exception instead of throwing it, so that it fits behind "?? throw".
    /// </summary>
    internal InvalidOperationException Missing<T>() => new($"The scene of {GetType().Name} has no {typeof(T).Name}");

    /// <summary>
    /// Going by index spares the enumerator that foreach over an interface would allocate.
    /// </summary>
    static T? First<T>(IReadOnlyList<object> list) where T : class
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i] is T found)
                return found;
        return null;
    }
}
