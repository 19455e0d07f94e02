namespace KAVRO.Framework;

/// <summary>
/// The one driver of a scene: starts the scene's engine, a new one each time, and hands it frames, physics steps,
/// pauses and the change to the next scene.
/// </summary>
public sealed class GameFramework(GameEngineBase gameEngine) : Component, ISceneDriver
{
    GameEngineToken? hashGameEngineToken;
    bool isGameStarted;

    /// <summary>The scene's own repositories, kept as long as it runs.</summary>
    public RepositoryBase?[] repositories = [];

    /// <summary>Panels that this scene shows in place of those of the same class elsewhere.</summary>
    public LinkPanel[] linkPanels = [];

    public SceneObject[] canvasesContainers = [];
    public SceneObject? sceneObjectsContainer;

    public GameEngineBase GetGameEngineBase() => gameEngine;

    public GameEngineToken GetGameEngineToken() => hashGameEngineToken ??= Object.GetOrAdd<GameEngineToken>();

    public bool IfGameStarted() => isGameStarted;

    public LoadedResources GetStateInfoLoadedResources() =>
        gameEngine.GetStateInfoLoadedResources(GetGameEngineToken());

    protected override void OnStart()
    {
        gameEngine.OnActionSceneChangerCreated += ListenerSceneChangerCreatedAction;
        App.Paused += ListenerPaused;
        App.Back += ButtonController.GoBack;
        try
        {
            gameEngine.Initialize(GetGameEngineToken(), repositories, linkPanels, canvasesContainers, sceneObjectsContainer);
            isGameStarted = true;
            LateClicks.AwaitShortRest();
        }
        catch (Exception e)
        {
            Log.Error($"The scene {Scenes.Current} can't be started: {e}");
            Scenes.FailToStart();
            App.Paused -= ListenerPaused;
            gameEngine.Destroy(GetGameEngineToken());
        }
    }

    protected override void OnEnd()
    {
        App.Paused -= ListenerPaused;
        App.Back -= ButtonController.GoBack;
    }

    protected override void OnFrame()
    {
        if (gameEngine.IfInitialized())
            gameEngine.UpdateGameEngine(GetGameEngineToken());
    }

    protected override void OnPhysicsStep()
    {
        if (gameEngine.IfInitialized())
            gameEngine.FixedUpdateGameEngine(GetGameEngineToken());
    }

    void ListenerPaused(bool paused)
    {
        if (!gameEngine.IfInitialized())
            return;
        if (paused)
            gameEngine.ApplicationPauseGameEngine(GetGameEngineToken());
        else
            gameEngine.ApplicationResumeGameEngine(GetGameEngineToken());
    }

    void ListenerSceneChangerCreatedAction(ISceneChanger changer)
    {
        changer.OnActionBeforeLoadStart += ListenerBeforeLoadStartAction;
        changer.OnActionBeforeLoadComplete += ListenerBeforeLoadCompleteAction;
    }

    void ListenerBeforeLoadStartAction(ISceneChanger changer) =>
        gameEngine.ApplicationPauseGameEngine(GetGameEngineToken());

    void ListenerBeforeLoadCompleteAction(ISceneChanger changer)
    {
        changer.OnActionBeforeLoadStart -= ListenerBeforeLoadStartAction;
        changer.OnActionBeforeLoadComplete -= ListenerBeforeLoadCompleteAction;
        gameEngine.Destroy(GetGameEngineToken());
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
