namespace KAVRO.Framework;

/// <summary>Somebody who loads resources. What arrives after its end is final is dropped.</summary>
public interface IResourcesLoader
{
    bool IfDestroyFinalized();
}

public interface IRepositoryDestroyListener
{
    void ListenerRepositoryDestroyed(RepositoryBase repository);
}

/// <summary>
/// An owner's way to the rest of its scene; its kind says what the owner may reach. It remembers what it handed
/// out and gives it back when the owner ends.
/// </summary>
public abstract class SelectorBase
{
    private protected readonly GameEngineBase gameEngine;
    readonly IResourcesLoader loader;
    readonly IRepositoryDestroyListener? repositoryDestroyListener;
    readonly List<RepositoryBase> selectedRepositoryBaseList = [];
    bool isDestroyed;

    private protected SelectorBase(GameEngineBase gameEngine, IResourcesLoader loader, IRepositoryDestroyListener? listener = null) =>
        (this.gameEngine, this.loader, repositoryDestroyListener) = (gameEngine, loader, listener);

    /// <summary>The scene's settings of that class.</summary>
    public T GetSettings<T>() where T : SettingsBase, new() => gameEngine.GetSettings<T>();

    /// <summary>The scene's fixed objects of that class.</summary>
    public T? GetSceneObjectsContainer<T>() where T : SocBase => gameEngine.GetSceneObjectsContainer<T>();

    /// <summary>The same, where the owner can't do without them.</summary>
    public T SceneObjects<T>() where T : SocBase => GetSceneObjectsContainer<T>() ?? throw gameEngine.Missing<T>();

    /// <summary>Stays loaded as long as the owner lives.</summary>
    public T? GetRepository<T>() where T : RepositoryBase
    {
        if (Selected<T>() is { } known)
            return known;
        var repository = gameEngine.GetRepository<T>();
        if (repository != null)
            selectedRepositoryBaseList.Add(repository);
        return repository;
    }

    /// <summary>The same, where the owner can't do without it.</summary>
    public T Repository<T>() where T : RepositoryBase => GetRepository<T>() ?? throw gameEngine.Missing<T>();

    /// <summary>The dispatcher gets the repository, or nothing, and the seconds it took; at once when the owner has it.</summary>
    public void GetRepository<T>(Action<T?, double>? dispatcher, float delay = 0) where T : RepositoryBase
    {
        if (Selected<T>() is { } known)
        {
            dispatcher?.Invoke(known, 0);
            return;
        }
        gameEngine.GetRepository<T>((repository, time) =>
        {
            if (isDestroyed)
            {
                repository?.ReduceUsedAmount();
                return;
            }
            if (repository != null)
                selectedRepositoryBaseList.Add(repository);
            dispatcher?.Invoke(repository, time);
        }, delay);
    }

    T? Selected<T>() where T : RepositoryBase
    {
        for (var i = selectedRepositoryBaseList.Count - 1; i >= 0; i--)
            if (selectedRepositoryBaseList[i] is T found)
                return found;
        return null;
    }

    public IReadOnlyList<RepositoryBase> GetAllUsedRepositories() => selectedRepositoryBaseList;

    public void DestroyRepository(RepositoryBase repository)
    {
        var last = selectedRepositoryBaseList.LastIndexOf(repository);
        if (last < 0)
            return;
        selectedRepositoryBaseList.RemoveAt(last);
        Release(repository);
    }

    public void DestroyAllUsedRepositories()
    {
        foreach (var repository in selectedRepositoryBaseList.ToArray())
            Release(repository);
        selectedRepositoryBaseList.Clear();
    }

    void Release(RepositoryBase repository)
    {
        repository.ReduceUsedAmount();
        if (!isDestroyed)
            repositoryDestroyListener?.ListenerRepositoryDestroyed(repository);
    }

    public void Destroy()
    {
        isDestroyed = true;
        DestroyAllUsedRepositories();
        gameEngine.UnLoadRes(loader, null, null);
    }

    public bool IfDestroyed() => isDestroyed;
}

public sealed class SelectorForCanvases(GameEngineBase gameEngine, CanvasBase canvas) : SelectorBase(gameEngine, canvas)
{
    public SelectorForPanels GetSelectorForPanels(PanelBase panel) => new(gameEngine, panel);
    public LinkPanel? GetLinkPanel<T>() where T : PanelBase => gameEngine.GetLinkPanel<T>();
    public void Destroy(GameEngineToken token) => Destroy();
}

public sealed class SelectorForPanels(GameEngineBase gameEngine, PanelBase panel) : SelectorBase(gameEngine, panel), IManagersOwner
{
    public LocalManagers LocalManagers { get; } = new(gameEngine);

    public void Destroy(CanvasToken token)
    {
        LocalManagers.Destroy();
        Destroy();
    }
}

public class SelectorForManagers(GameEngineBase gameEngine, IResourcesLoader owner, IRepositoryDestroyListener? listener = null)
    : SelectorBase(gameEngine, owner, listener)
{
    public T? GetCanvas<T>() where T : CanvasBase => gameEngine.GetCanvas<T>();

    /// <summary>The scene's interface canvas answers to <see cref="ICanvasInterface"/>.</summary>
    public CanvasBase? GetCanvasByInterface<T>() where T : class => gameEngine.GetCanvas<T>() as CanvasBase;

    public CanvasBase InterfaceCanvas => GetCanvasByInterface<ICanvasInterface>() ?? throw gameEngine.Missing<ICanvasInterface>();

    public T? GetPanel<T>() where T : PanelBase => gameEngine.GetPanel<T>();

    /// <summary>One that the scene can't do without.</summary>
    public T Panel<T>() where T : PanelBase => gameEngine.Panel<T>();

    public virtual void Destroy(GameEngineToken token) => Destroy();
}

public class SelectorForModules(GameEngineBase gameEngine, IResourcesLoader owner) : SelectorForManagers(gameEngine, owner), IManagersOwner
{
    public LocalManagers LocalManagers { get; } = new(gameEngine);

    /// <summary>Always a new manager, that nobody ends but the scene.</summary>
    public T GetManagerNew<T>(Action<T>? beforeInitializeDispatcher = null) where T : ManagerBase, new() =>
        gameEngine.GetManager(false, beforeInitializeDispatcher);

    public void SetBundle(AssetBundle bundle) => gameEngine.SetBundle(bundle);
    public AssetBundle? GetBundle() => gameEngine.GetBundle();
    public void RemoveBundle() => gameEngine.RemoveBundle();

    public override void Destroy(GameEngineToken token)
    {
        LocalManagers.Destroy();
        base.Destroy(token);
    }
}

/// <summary>Only a scene's engine makes modules.</summary>
public sealed class SelectorForGameEngines(GameEngineBase gameEngine, IResourcesLoader owner) : SelectorForModules(gameEngine, owner)
{
    /// <summary>The scene's module of that class, made when there is none or a new one is asked for.</summary>
    public T GetModule<T>(bool createNew = false, Action<T>? beforeInitializeDispatcher = null) where T : ModuleBase, new() =>
        gameEngine.GetModule(createNew, beforeInitializeDispatcher);

    public bool IfModuleCreated<T>() where T : ModuleBase => gameEngine.IfModuleCreated<T>(out _);
    public bool IfModuleCreated<T>(out T? module) where T : ModuleBase => gameEngine.IfModuleCreated(out module);

    /// <summary>Whether there was one; it is never made for this.</summary>
    public bool DestroyModule<T>() where T : ModuleBase => gameEngine.DestroyModule<T>();
}

/// <summary>Loads on behalf of an owner, and says which repository he loaded through.</summary>
public sealed class SelectorForRepositories(GameEngineBase gameEngine, RepositoryBase repository)
{
    public T GetSettings<T>() where T : SettingsBase, new() => gameEngine.GetSettings<T>();

    public T? LoadRes<T>(IResourcesLoader loader, string filePath, bool useHash) where T : class =>
        gameEngine.LoadRes<T>(repository, loader, filePath, useHash);

    public T[] LoadResAll<T>(IResourcesLoader loader, string filePath, bool useHash) where T : class =>
        gameEngine.LoadResAll<T>(repository, loader, filePath, useHash);

    public void LoadResAsync<T>(IResourcesLoader loader, string filePath, bool useHash, Action<T?, double>? dispatcher, float delay) where T : class =>
        gameEngine.LoadResAsync(repository, loader, filePath, useHash, dispatcher, delay);

    public void UnLoadRes(IResourcesLoader loader, string? filePath, Type? type) => gameEngine.UnLoadRes(loader, filePath, type);
}

public sealed class SelectorForSettings(GameEngineBase gameEngine)
{
    public T GetSettings<T>() where T : SettingsBase, new() => gameEngine.GetSettings<T>();
}
