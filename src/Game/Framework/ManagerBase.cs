namespace KAVRO.Framework;

/// <summary>Private to the module or panel that asked for it, or shared by the scene.</summary>
public abstract class ManagerBase : ManagerAbstractStageFirst;

/// <summary>One for each class and scene, reached from anywhere; stepped always, and ended with its scene.</summary>
public abstract class ManagerGlobalBase : ManagerAbstractStageFirst;

/// <summary>Marks a manager of which there is one.</summary>
public interface IManagerSingleton;

/// <summary>Marks a global manager that ends as soon as the next scene begins to load.</summary>
public interface IManagerDestroyBeforeSceneLoadStartAction;

/// <summary>How an end is stretched over time: until the delay has passed and the condition holds.</summary>
public sealed class DestroyRules
{
    public float delayTime;
    public Action? callback;
    public KAVRO_System.Action<bool>? methodDestroyIfTrue;
}

/// <summary>Owns a group of scene objects of one kind, or a service.</summary>
public abstract class ManagerAbstractStageFirst : IResourcesLoader, IRepositoryDestroyListener
{
    protected abstract void InitializeInherit();

    /// <summary>What it returns says how long the manager goes on; nothing ends it at the next step.</summary>
    protected abstract DestroyRules? DestroyInherit();
    protected abstract void PauseInherit();
    protected abstract void ResumeInherit();
    protected abstract void UpdateInherit();
    protected abstract void FixedUpdateInherit();

    public void Initialize(SelectorForManagers selector, bool isGlobal) => throw new NotImplementedException();
    public void Destroy() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();
    public bool IfPaused() => throw new NotImplementedException();
    public bool IfRequestForDestroy() => throw new NotImplementedException();
    public bool IfDestroyed() => throw new NotImplementedException();
    public bool IfGlobal() => throw new NotImplementedException();
    public bool IfSingleton() => throw new NotImplementedException();
    public bool IfInitialized() => throw new NotImplementedException();
    public virtual bool IfDestroyFinalized() => throw new NotImplementedException();
    public SelectorForManagers GetSelector() => throw new NotImplementedException();
    public virtual void ListenerRepositoryDestroyed(RepositoryBase repository) => throw new NotImplementedException();

    public void AddControllersForCreate(RepositoryBase repository, SceneNode parent, bool usePool, bool logAddedControllers = false) => throw new NotImplementedException();

    public void AddControllerForCreate<T>(T template, SceneNode parent, bool usePool, KAVRO_System.Action2<T>? beforeInitializeDispatcher = null,
        Vector3 instantiatePosition = default, RepositoryBase? bindToRepository = null) where T : ControllerBase => throw new NotImplementedException();

    public T? CreateController<T>(Vector3 localPosition, Action<T>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null) where T : ControllerBase => throw new NotImplementedException();

    public int GetControllersEnabledCount<T>() where T : ControllerBase => throw new NotImplementedException();
    public List<T> GetControllersEnabled<T>() where T : ControllerBase => throw new NotImplementedException();
    public List<ControllerBase> GetControllersEnabledAll() => throw new NotImplementedException();
    public void DestroyContainer(SceneObject container) => throw new NotImplementedException();
}
