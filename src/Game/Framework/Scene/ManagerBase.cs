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
    /// <summary>Seconds of game time from the request on.</summary>
    public float delayTime;

    /// <summary>Comes once, at the very end.</summary>
    public Action? callback;

    public KAVRO_System.Action<bool>? methodDestroyIfTrue;

    bool isAsked;

    /// <summary>
    /// Whether the condition holds. It may itself ask whether its owner is gone, as each use of a panel's selector does: the
    /// owner is there until the condition has been answered.
    /// </summary>
    public bool IfConditionHolds()
    {
        if (methodDestroyIfTrue == null)
            return true;
        if (isAsked)
            return false;
        isAsked = true;
        try
        {
            return methodDestroyIfTrue();
        }
        finally
        {
            isAsked = false;
        }
    }
}

/// <summary>Owns a group of scene objects of one kind, or a service.</summary>
public abstract class ManagerAbstractStageFirst : SteppedBase, IRepositoryDestroyListener
{
    readonly HelperControllerCreate helperControllerCreate = new();
    readonly List<Type> createRepositoriesAddedTypesList = [];
    readonly List<SceneNode> containers = [];
    bool isGlobal;
    KAVRO_Timer? isReadyForDestroyTimer;
    DestroyRules? destroyRules;
    SelectorForManagers selector;

    /// <summary>What it returns says how long the manager goes on; nothing ends it at the engine's next step.</summary>
    protected virtual DestroyRules? DestroyInherit() => null;

    public void Initialize(SelectorForManagers selector, bool isGlobal)
    {
        if (isInitialized)
            return;
        isInitialized = true;
        this.isGlobal = isGlobal;
        this.selector = selector;
        InitializeInherit();
    }

    /// <summary>Asks it to end. It goes on working until its rules are met.</summary>
    public void Destroy()
    {
        if (!isInitialized || isRequestForDestroy)
            return;
        isRequestForDestroy = true;
        destroyRules = DestroyInherit();
        foreach (var container in containers)
            DestroyContainer(container.Object);
        if (destroyRules != null)
            isReadyForDestroyTimer = new KAVRO_Timer().Wait(destroyRules.delayTime);
        isDestroyed = true;
    }

    public bool IfGlobal() => isGlobal;
    public bool IfSingleton() => this is IManagerSingleton;

    public override bool IfDestroyFinalized() =>
        isDestroyed && isReadyForDestroyTimer?.IfReady() != false && destroyRules?.IfConditionHolds() != false;

    public SelectorForManagers GetSelector()
    {
        CheckSelectorUse();
        return selector;
    }

    // --- for the scene's engine

    public SelectorForManagers GetSelector(GameEngineToken token) => selector;

    /// <summary>The condition is asked each time, also while the delay runs.</summary>
    public override bool IfReadyForDestroy(GameEngineToken token) =>
        destroyRules?.IfConditionHolds() != false & isReadyForDestroyTimer?.IfReady() != false;

    public override void Dispose(GameEngineToken token)
    {
        if (destroyRules?.callback is { } callback)
            Log.Guard(callback);
        helperControllerCreate.Dispose();
        selector.Destroy(token);
    }

    // --- controllers

    /// <summary>Makes the templates that the repository lists for this manager known, each by its own class.</summary>
    public void AddControllersForCreate(RepositoryBase repository, SceneNode parent, bool usePool, bool logAddedControllers = false)
    {
        createRepositoriesAddedTypesList.Add(repository.GetType());
        var (name, manager) = (repository.GetType().Name, GetType().FullName);
        if (repository.GetControllersForCreate(GetType()) is not { } listed)
        {
            Log.Warning($"!!! No Controllers for create: ({manager}), (repository: {name})\r\n\r\n");
            return;
        }
        foreach (var template in listed.controllers)
        {
            if (template == null)
            {
                Log.Error($"Repository({name}), link to an object absent. Manager: ({manager})\r\n\r\n");
                continue;
            }
            if (logAddedControllers)
                Log.Note($"Repository({name}), Added object. Manager: ({template.GetType().FullName})\r\n\r\n");
            helperControllerCreate.Add(template.GetType(), () => template, parent, usePool, null, default, repository);
        }
    }

    public bool IfRepositoryForCreateAdded<T>() where T : RepositoryBase => createRepositoriesAddedTypesList.Contains(typeof(T));

    /// <summary>What came from a repository is forgotten with it.</summary>
    public virtual void ListenerRepositoryDestroyed(RepositoryBase repository) =>
        helperControllerCreate.RemoveAllByBindedRepository(repository);

    public void AddControllerForCreate<T>(T template, SceneNode parent, bool usePool, KAVRO_System.Action2<T>? beforeInitializeDispatcher = null,
        Vector3 instantiatePosition = default, RepositoryBase? bindToRepository = null) where T : ControllerBase =>
        helperControllerCreate.AddCreateControllerMethod(template, parent, usePool, beforeInitializeDispatcher, instantiatePosition, bindToRepository);

    public void AddControllerForCreateWithMethodRequest<T>(KAVRO_System.Action<T> getTemplateMethod, SceneNode parent, bool usePool,
        KAVRO_System.Action2<T>? beforeInitializeDispatcher = null, Vector3 instantiatePosition = default, RepositoryBase? bindToRepository = null) where T : ControllerBase =>
        helperControllerCreate.AddCreateControllerMethod(getTemplateMethod, parent, usePool, beforeInitializeDispatcher, instantiatePosition, bindToRepository);

    public T? CreateController<T>(Vector3 localPosition, Action<T>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null) where T : ControllerBase =>
        helperControllerCreate.CreateController(localPosition, justInstantiatedDispatcher, selectObjectAdditionalConditionMethod);

    /// <summary>The same for one whose class has to be registered.</summary>
    protected T Create<T>(Vector3 localPosition = default) where T : ControllerBase =>
        CreateController<T>(localPosition) ?? throw new InvalidOperationException($"{GetType().Name} has no template of {typeof(T).Name}");

    /// <summary>A pooled one of the template's own class. The parent that came with its first template stays.</summary>
    public ControllerBase? CreateController(ControllerBase template, SceneNode parent, Vector3 localPosition)
    {
        helperControllerCreate.Add(template.GetType(), () => template, parent, usePool: true, null, default, null);
        return helperControllerCreate.CreateController(template.GetType(), localPosition);
    }

    public int GetControllersEnabledCount<T>() where T : ControllerBase => helperControllerCreate.GetEnabledObjectsCount<T>();
    public List<T> GetControllersEnabled<T>() where T : ControllerBase => helperControllerCreate.GetEnabledObjects<T>();
    public List<ControllerBase> GetControllersEnabledAll() => helperControllerCreate.GetEnabledObjectsAll();

    /// <summary>A parent for its controllers in the scene. It ends with them when the manager is asked to end.</summary>
    protected SceneNode CreateContainer(string name)
    {
        var container = World.Add(new SceneNode(name));
        containers.Add(container);
        return container;
    }

    /// <summary>The same on the interface's canvas.</summary>
    protected UiRect CreateContainerUi(string name)
    {
        var container = new UiRect(name);
        GetSelector().InterfaceCanvas.Node.Add(container);
        containers.Add(container);
        return container;
    }

    /// <summary>Ends an object with all its controllers, whose listeners stay to hear of it.</summary>
    public void DestroyContainer(SceneObject container)
    {
        foreach (var controller in container.AllBelow<ControllerBase>())
        {
            controller.SetResetAllEventsWhenDestroy(false);
            controller.Destroy();
        }
        container.Destroy();
    }
}
