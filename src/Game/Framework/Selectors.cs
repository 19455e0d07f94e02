/*
 * Declares the typed lookups by which owners in a scene ask for its other parts, with generic
 * constraints limiting what may be asked for. What an owner can reach is set by inheritance:
 * managers add canvases and panels to the shared lookups, modules add managers to those, and game
 * engines add modules. Panels branch off with managers only, and canvases keep to the shared
 * lookups.
 */
namespace KAVRO.Framework;

/// <summary>Somebody who loads resources. What arrives after its end is final is dropped.</summary>
public interface IResourcesLoader
{
    /// <summary>
    /// SteppedBase answers with isDestroyed unless a subclass overrides it, so an end can become
    /// final later than the destroy itself.
    /// </summary>
    bool IfDestroyFinalized();
}

public interface IRepositoryDestroyListener
{
    void ListenerRepositoryDestroyed(RepositoryBase repository);
}

/// <summary>
/// An owner's way to the rest of its scene. It remembers what it handed out and gives it back when the owner ends.
/// </summary>
public abstract class SelectorBase
{
    public T GetSettings<T>() where T : SettingsBase, new() => throw new NotImplementedException();
    /// <summary>
    /// Nullable, unlike GetSettings: T has no new() constraint here, so callers have to handle
    /// null.
    /// </summary>
    public T? GetSceneObjectsContainer<T>() where T : SocBase => throw new NotImplementedException();
    public T? GetRepository<T>() where T : RepositoryBase => throw new NotImplementedException();
    public void GetRepository<T>(Action<T?, double>? dispatcher, float delay) where T : RepositoryBase => throw new NotImplementedException();
    public IReadOnlyList<RepositoryBase> GetAllUsedRepositories() => throw new NotImplementedException();
    public void DestroyAllUsedRepositories() => throw new NotImplementedException();
    public void DestroyRepository(RepositoryBase repository) => throw new NotImplementedException();
    public bool IfDestroyed() => throw new NotImplementedException();
}

public sealed class SelectorForCanvases : SelectorBase;

public sealed class SelectorForPanels : SelectorBase
{
    public T GetManager<T>(bool isGlobal = false, Action<T>? beforeInitializeDispatcher = null) where T : ManagerBase, new() => throw new NotImplementedException();
}

public class SelectorForManagers : SelectorBase
{
    public T? GetCanvas<T>() where T : CanvasBase => throw new NotImplementedException();
    public T? GetCanvasByInterface<T>() where T : class => throw new NotImplementedException();
    public T? GetPanel<T>() where T : PanelBase => throw new NotImplementedException();
}

public class SelectorForModules : SelectorForManagers
{
    public T GetManager<T>(bool isGlobal = false, Action<T>? beforeInitializeDispatcher = null) where T : ManagerBase, new() => throw new NotImplementedException();
}

public sealed class SelectorForGameEngines : SelectorForModules
{
    public T GetModule<T>(bool createNew = false, Action<T>? beforeInitializeDispatcher = null) where T : ModuleBase, new() => throw new NotImplementedException();
}

/// <summary>
/// Neither this nor SelectorForSettings derives from SelectorBase, so code that holds one has none
/// of the lookups above.
/// </summary>
public sealed class SelectorForRepositories;
public sealed class SelectorForSettings;
