using System.Collections;

namespace KAVRO.Framework;

/// <summary>
/// Runs one scene: owns its modules, managers, canvases, settings and resources, steps them, and ends them.
/// A scene's own engine overrides only the Inherit operations.
/// </summary>
public abstract partial class GameEngineBase : IResourcesLoader
{
    static GameEngineBase? instance;

    readonly List<CanvasBase> canvasesList = [];
    readonly List<ManagerBase> createdManagersList = [];
    readonly List<ManagerGlobalBase> createdManagersGlobalList = [];
    readonly List<ModuleBase> createdModulesList = [];
    readonly List<SocBase> sceneObjectsContainersList = [];
    GameEngineToken hashGameEngineToken;
    SelectorForGameEngines selectorForGameEngines;
    bool isPaused;
    bool isInitialized;
    bool isDestroyed;
    bool isNewSceneLoadStartAction;
    bool isForbidInitializeControllerBaseOnAwake;
    bool isGcCollect;
    int gcCollectCounter;
    int mFrameRate = -1;
    KAVRO_Timer? gcCollectBlockTimer;
    Routine? lagsSimulateRoutine;

    /// <summary>A module that changes scenes has been made.</summary>
    public event Action<ISceneChanger>? OnActionSceneChangerCreated;

    /// <summary>Makes the scene's modules, managers and panels.</summary>
    protected virtual void InitializeInherit() { }
    protected virtual void DestroyInherit() { }
    protected virtual void ApplicationPauseInherit() { }
    protected virtual void ApplicationResumeInherit() { }
    protected virtual void UpdateInherit() { }
    protected virtual void FixedUpdateInherit() { }

    public bool IfPaused() => isPaused;
    public bool IfInitialized() => isInitialized;
    public bool IfNewSceneLoadStarted() => isNewSceneLoadStartAction;
    public bool IfDestroyed() => isDestroyed;
    public virtual bool IfDestroyFinalized() => isDestroyed;
    public SelectorForGameEngines GetSelector() => selectorForGameEngines;
    public GameEngineToken GetGameEngineToken() => hashGameEngineToken;

    /// <summary>Once, when the scene starts. All its objects are awake and have started by then.</summary>
    public void Initialize(GameEngineToken token, RepositoryBase?[] repositoriesArray, LinkPanel[] linkPanelsArray,
        SceneObject[] canvasesContainers, SceneObject? sceneObjectsContainer)
    {
        isInitialized = true;
        instance = this;
        hashGameEngineToken = token;
        selectorForGameEngines = new(this, this);
        foreach (var repository in repositoriesArray)
            if (repository != null)
            {
                AddRepository(repository);
                repository.IncreaseUsedAmount();
            }
        linkPanelsList.AddRange(linkPanelsArray);

        sceneObjectsContainer?.CollectBelow(sceneObjectsContainersList);
        foreach (var container in sceneObjectsContainersList)
            container.Initialize(token);

        foreach (var container in canvasesContainers)
            container.CollectBelow(canvasesList);
        for (var i = 0; i < canvasesList.Count; i++)
            canvasesList[i].Initialize(token, new(this, canvasesList[i]));

        mFrameRate = GetSettings<SettingsGameEngineBase>().GetFrameRate();
        InitializeInherit();
    }

    // --- steps

    public void UpdateGameEngine(GameEngineToken token)
    {
        if (isDestroyed)
            return;
        NewestFirst.Walk(createdModulesList, token, Step);
        NewestFirst.Walk(createdManagersList, token, Step);
        NewestFirst.Walk(createdManagersGlobalList, token, static (manager, token) =>
        {
            manager.Update(token);
            return false;
        });
        NewestFirst.Walk(canvasesList, token, static (canvas, token) =>
        {
            canvas.UpdateFrame(token);
            return false;
        });
        UpdateInherit();
        if (isGcCollect && ++gcCollectCounter == 10)
        {
            isGcCollect = false;
            gcCollectCounter = 0;
            App.FreeMemory();
        }
    }

    public void FixedUpdateGameEngine(GameEngineToken token)
    {
        if (isDestroyed)
            return;
        App.FrameRate = mFrameRate;
        NewestFirst.Walk(createdModulesList, token, FixedStep);
        NewestFirst.Walk(createdManagersList, token, FixedStep);
        NewestFirst.Walk(createdManagersGlobalList, token, static (manager, token) =>
        {
            manager.FixedUpdate(token);
            return false;
        });
        NewestFirst.Walk(canvasesList, token, static (canvas, token) =>
        {
            canvas.FixedUpdateFrame(token);
            return false;
        });
        UnloadRepositoriesOutOfUse();
        DispatchDelayed();
        FixedUpdateInherit();
    }

    static bool Step(SteppedBase it, GameEngineToken token)
    {
        if (IfDisposed(it, token))
            return true;
        if (!it.IfPaused())
            it.Update(token);
        return false;
    }

    static bool FixedStep(SteppedBase it, GameEngineToken token)
    {
        if (IfDisposed(it, token))
            return true;
        if (!it.IfPaused())
            it.FixedUpdate(token);
        return false;
    }

    static bool IfDisposed(SteppedBase it, GameEngineToken token)
    {
        if (!it.IfRequestForDestroy())
            return false;
        try
        {
            if (!it.IfReadyForDestroy(token))
                return false;
            it.Dispose(token);
        }
        catch (Exception e)
        {
            // it goes all the same, or it would fail again at every step
            Log.Error($"{it}: {e}");
        }
        return true;
    }

    // --- pause, scene change, end

    /// <summary>Stops no steps: what has to rest while the player is away is paused by the scene's own engine.</summary>
    public void ApplicationPauseGameEngine(GameEngineToken token)
    {
        if (isPaused)
            return;
        isPaused = true;
        ApplicationPauseInherit();
    }

    public void ApplicationResumeGameEngine(GameEngineToken token)
    {
        if (!isPaused)
            return;
        isPaused = false;
        ApplicationResumeInherit();
    }

    /// <summary>The engine hears of a scene change before its driver does.</summary>
    void HookSceneChanger(ISceneChanger changer)
    {
        if (OnActionSceneChangerCreated == null)
            return;
        changer.OnActionBeforeLoadStart += ListenerActionBeforeSceneLoadStart;
        OnActionSceneChangerCreated(changer);
    }

    /// <summary>From now on nothing may arrive that was asked for on behalf of this scene.</summary>
    public void ListenerActionBeforeSceneLoadStart(ISceneChanger changer)
    {
        isNewSceneLoadStartAction = true;
        changer.OnActionBeforeLoadStart -= ListenerActionBeforeSceneLoadStart;
        NewestFirst.Walk(createdManagersGlobalList, hashGameEngineToken, static (manager, token) =>
        {
            if (manager is not IManagerDestroyBeforeSceneLoadStartAction)
                return false;
            manager.Destroy();
            manager.Dispose(token);
            return true;
        });
    }

    /// <summary>Modules, canvases and most managers aren't asked: they end with their scene.</summary>
    public void Destroy(GameEngineToken token)
    {
        isDestroyed = true;
        Log.Guard(DestroyInherit);
        selectorForGameEngines.Destroy(token);
        repositoriesList = null;
        for (var i = 0; i < createdManagersGlobalList.Count; i++)
        {
            createdManagersGlobalList[i].Destroy();
            createdManagersGlobalList[i].Dispose(token);
        }
        createdManagersGlobalList.Clear();
        App.FreeMemory();
    }

    // --- controllers that wake

    /// <summary>While set, controllers that wake leave it to others to initialize them.</summary>
    public static bool IfForbidInitializeControllerBaseOnAwake() =>
        instance is { isForbidInitializeControllerBaseOnAwake: true };

    public static void SetForbidInitializeControllerBaseOnAwake(bool value)
    {
        if (instance != null)
            instance.isForbidInitializeControllerBaseOnAwake = value;
    }

    // --- pictures a second and memory

    /// <summary>Pictures a second from the next physics step on; -1 leaves it to the screen. Game time doesn't change.</summary>
    public void SetFrameRate(int value) => mFrameRate = value;

    /// <summary>Frees memory in the tenth frame from the first request on.</summary>
    public void GcCollect() => isGcCollect |= gcCollectBlockTimer?.IfReady() ?? true;

    /// <summary>For so many seconds requests are dropped, not put off.</summary>
    public void GcCollectBlockTime(float seconds) => gcCollectBlockTimer = new KAVRO_Timer().Wait(seconds);

    // --- a slow machine, to try the game on

    public void ActivateLagsSimulate(int strength)
    {
        if (lagsSimulateRoutine != null)
            return;
        Log.Warning("GameEngineBase Lags Simulate.\r\n\r\n");
        lagsSimulateRoutine = hashGameEngineToken.StartRoutine(LaggsSimulate(strength));
    }

    public void DeactivateLagsSimulate()
    {
        lagsSimulateRoutine?.Stop();
        lagsSimulateRoutine = null;
    }

    static IEnumerator LaggsSimulate(int strength)
    {
        while (true)
        {
            for (var i = 0; i < strength; i++)
                foreach (var component in World.All<Component>())
                    for (var look = 0; look < 5; look++)
                        component.Get<GameEngineToken>();
            yield return null;
        }
    }
}
