namespace KAVRO.Framework;

/// <summary>
/// The one driver of a scene: makes a fresh scene engine when the scene starts and hands it frames, physics
/// steps, pauses and the change to the next scene.
/// </summary>
public sealed class GameFramework(Func<GameEngineBase> gameEngine) : Component, ISceneDriver
{
    GameEngineBase? hashGameEngine;
    GameEngineToken? hashGameEngineToken;
    bool isGameStarted;

    /// <summary>The scene's own repositories, kept as long as it runs.</summary>
    public RepositoryBase?[] repositories = [];

    /// <summary>Panels that this scene shows in place of those of the same class elsewhere.</summary>
    public LinkPanel[] linkPanels = [];

    public SceneObject[] canvasesContainers = [];
    public SceneObject? sceneObjectsContainer;

    public GameEngineBase GetGameEngineBase() => hashGameEngine ??= gameEngine();

    public GameEngineToken GetGameEngineToken() => hashGameEngineToken ??= Object.GetOrAdd<GameEngineToken>();

    public bool IfGameStarted() => isGameStarted;

    public LoadedResources GetStateInfoLoadedResources() =>
        GetGameEngineBase().GetStateInfoLoadedResources(GetGameEngineToken());

    protected override void OnStart()
    {
        var engine = GetGameEngineBase();
        engine.OnActionSceneChangerCreated += ListenerSceneChangerCreatedAction;
        App.Paused += ListenerPaused;
        engine.Initialize(GetGameEngineToken(), repositories, linkPanels, canvasesContainers, sceneObjectsContainer);
        isGameStarted = true;
    }

    protected override void OnEnd() => App.Paused -= ListenerPaused;

    protected override void OnFrame()
    {
        if (hashGameEngine!.IfInitialized())
            hashGameEngine.UpdateGameEngine(hashGameEngineToken!);
    }

    protected override void OnPhysicsStep()
    {
        if (hashGameEngine!.IfInitialized())
            hashGameEngine.FixedUpdateGameEngine(hashGameEngineToken!);
    }

    void ListenerPaused(bool paused)
    {
        if (!hashGameEngine!.IfInitialized())
            return;
        if (paused)
            hashGameEngine.ApplicationPauseGameEngine(hashGameEngineToken!);
        else
            hashGameEngine.ApplicationResumeGameEngine(hashGameEngineToken!);
    }

    void ListenerSceneChangerCreatedAction(ISceneChanger changer)
    {
        changer.OnActionBeforeLoadStart += ListenerBeforeLoadStartAction;
        changer.OnActionBeforeLoadComplete += ListenerBeforeLoadCompleteAction;
    }

    void ListenerBeforeLoadStartAction(ISceneChanger changer) =>
        hashGameEngine!.ApplicationPauseGameEngine(hashGameEngineToken!);

    void ListenerBeforeLoadCompleteAction(ISceneChanger changer)
    {
        changer.OnActionBeforeLoadStart -= ListenerBeforeLoadStartAction;
        changer.OnActionBeforeLoadComplete -= ListenerBeforeLoadCompleteAction;
        hashGameEngine!.Destroy(hashGameEngineToken!);
    }
}

/// <summary>Shows that a call comes from the scene's driver or engine. The engine's routines run on it.</summary>
public sealed class GameEngineToken : Component;

/// <summary>A module that brings the next scene, and tells the present one in time.</summary>
public interface ISceneChanger
{
    /// <summary>The next scene begins to load; this one goes on meanwhile.</summary>
    event Action<ISceneChanger>? OnActionBeforeLoadStart;

    /// <summary>The next scene is about to open: this one ends now.</summary>
    event Action<ISceneChanger>? OnActionBeforeLoadComplete;
}
