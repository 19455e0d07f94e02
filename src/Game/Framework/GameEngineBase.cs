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
    GameEngineToken hashGameEngineToken = null!;
    SelectorForGameEngines selectorForGameEngines = null!;
    bool isPaused, isInitialized, isDestroyed, isNewSceneLoadStartAction, isForbidInitializeControllerBaseOnAwake;

    /// <summary>A module that changes scenes has been made.</summary>
    public event Action<ISceneChanger>? OnActionSceneChangerCreated;

    void AnnounceSceneChanger(ISceneChanger changer) => OnActionSceneChangerCreated?.Invoke(changer);

    /// <summary>Makes the scene's modules, managers and panels.</summary>
    protected abstract void InitializeInherit();
    protected abstract void DestroyInherit();
    protected abstract void ApplicationPauseInherit();
    protected abstract void ApplicationResumeInherit();
    protected abstract void UpdateInherit();
    protected abstract void FixedUpdateInherit();

    public void Initialize(GameEngineToken token, RepositoryBase?[] repositoriesArray, LinkPanel[] linkPanelsArray,
        SceneObject[] canvasesContainers, SceneObject? sceneObjectsContainer) => throw new NotImplementedException();

    public void UpdateGameEngine(GameEngineToken token) => throw new NotImplementedException();
    public void FixedUpdateGameEngine(GameEngineToken token) => throw new NotImplementedException();
    public void ApplicationPauseGameEngine(GameEngineToken token) => throw new NotImplementedException();
    public void ApplicationResumeGameEngine(GameEngineToken token) => throw new NotImplementedException();
    public void Destroy(GameEngineToken token) => throw new NotImplementedException();

    public bool IfPaused() => isPaused;
    public bool IfInitialized() => isInitialized;
    public bool IfNewSceneLoadStarted() => isNewSceneLoadStartAction;
    public bool IfDestroyed() => isDestroyed;
    public bool IfDestroyFinalized() => isDestroyed;
    public SelectorForGameEngines GetSelector() => selectorForGameEngines;
    public GameEngineToken GetGameEngineToken() => hashGameEngineToken;

    /// <summary>While set, controllers that wake leave it to others to initialize them.</summary>
    public static bool IfForbidInitializeControllerBaseOnAwake() =>
        instance is { isForbidInitializeControllerBaseOnAwake: true };

    public static void SetForbidInitializeControllerBaseOnAwake(bool value)
    {
        if (instance != null)
            instance.isForbidInitializeControllerBaseOnAwake = value;
    }
}
