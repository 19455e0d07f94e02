using GameScenes = KAVRO.Progression.SettingsSceneLoader.Scenes;

namespace KAVRO.Progression;

/// <summary>
/// The only way from one scene to the next: hides the old one behind a splash, shows how the next one is getting ready,
/// and opens it once it is and the splash has closed.
/// </summary>
public class ModuleSceneLoader : ModuleBase, ISceneChanger
{
    enum Task { NONE, LOAD_SCENE, LAUNCH_SCENE }

    /// <summary>What closes the old scene when the bar is full.</summary>
    public enum Behavior { AT_THE_END_SHOW_FADE_LEVEL_2, AT_THE_END_HIDE_PROGRESSBAR }

    /// <summary>How the change looks. What is empty or 0 stays as the panel has it.</summary>
    public sealed record Settings
    {
        public bool showFadeLevel1 = true;
        public Behavior behavior;
        public float showFadeLevel1Fillnes = 0.8f;

        /// <summary>The scene's interface canvas, unless another is named.</summary>
        public CanvasBase? canvasInterface;

        public Sprite? fadeSceneSpriteLvl1;
        public Sprite? fadeSceneSpriteLvl2;

        /// <summary>Degrees.</summary>
        public float panelRotation;

        public Vector2 panelSpritesScale;
        public Vector2 progressBarPosition;

        /// <summary>Opacity a second.</summary>
        public float subsShowSpeedLvl1;
        public float subsShowSpeedLvl2;
    }

    CanvasBase canvasInterface;
    SceneLoad? asyncSceneLoader;
    Task task;
    PanelSceneLoader? panelSceneLoader;
    GameScenes loadingScene;
    Settings settings = new();

    public event Action<ISceneChanger>? OnActionBeforeLoadStart, OnActionBeforeLoadComplete;

    /// <summary>Once a change has begun there is no other: the scene ends with it.</summary>
    protected bool IfLoadStarted() => task != Task.NONE;

    public void LoadScene(GameScenes scene, Settings? settings = null)
    {
        if (IfLoadStarted())
            return;
        var name = GetSelector().GetSettings<SettingsSceneLoader>().GetSceneName(scene);
        if (!Scenes.Names.Contains(name))
        {
            // the player stays where he is, and can go on
            Log.Error($"There is no scene \"{name}\" to go to");
            return;
        }
        loadingScene = scene;
        this.settings = settings ??= new();
        canvasInterface = settings.canvasInterface ?? GetSelector().InterfaceCanvas;
        if (settings.showFadeLevel1)
            GetPanelSceneLoader().TaskSubstrateLvl1Show(settings.showFadeLevel1Fillnes);
        canvasInterface.DisableAllClicks();
        GetPanelSceneLoader().TaskShowProgressBar();
        task = Task.LOAD_SCENE;
        OnActionBeforeLoadStart?.Invoke(this);
        asyncSceneLoader = Scenes.Load(name, hold: true);
    }

    protected override void UpdateInherit()
    {
        if (task != Task.LOAD_SCENE || asyncSceneLoader is not { } load)
            return;
        if (load.Ready)
            task = Task.LAUNCH_SCENE;
        GetPanelSceneLoader().TaskFill(load.Ready ? 1 : load.Progress);
    }

    PanelSceneLoader GetPanelSceneLoader()
    {
        if (panelSceneLoader != null)
            return panelSceneLoader;
        var panel = panelSceneLoader = canvasInterface.AddPanel(GetSelector().Repository<RepositorySceneLoader>().panelSceneLoader, Vector2.Zero);
        if (settings.panelRotation != 0)
            panel.SetPanelRotation(settings.panelRotation);
        if (settings.panelSpritesScale != default)
            panel.SetSpritesScale(settings.panelSpritesScale);
        if (settings.progressBarPosition != default)
            panel.SetProgressBarPosition(settings.progressBarPosition);
        if (settings.fadeSceneSpriteLvl1 != null)
            panel.SetFadeSceneSprite(settings.fadeSceneSpriteLvl1, settings.fadeSceneSpriteLvl2);
        panel.SetSubsShowSpeed(settings.subsShowSpeedLvl1, settings.subsShowSpeedLvl2);
        panel.OnSubstrateLvl1ShowAction += StopDrawingScene;
        panel.OnFilledAction += ListenerFilled;
        panel.OnProgressbarHidedAction += LaunchScene;
        panel.OnSubstrateLvl2ShowAction += LaunchScene;
        panel.Enable();
        return panel;
    }

    /// <summary>
    /// Behind a splash nobody sees the old scene. Without a graphics card, drawing it would take the cores on which the next
    /// one is being made.
    /// </summary>
    void StopDrawingScene()
    {
        if (settings.showFadeLevel1Fillnes >= 1 && settings.fadeSceneSpriteLvl1 != null && Camera.Main is { } camera)
            camera.Layers = 0;
    }

    void ListenerFilled()
    {
        if (task != Task.LAUNCH_SCENE || GetPanelSceneLoader().GetrProgressbarValue() != 1)
            return;
        if (settings.behavior == Behavior.AT_THE_END_HIDE_PROGRESSBAR)
            GetPanelSceneLoader().TaskHideProgressBar();
        else
            GetPanelSceneLoader().TaskSubstrateLvl2Show();
    }

    void LaunchScene()
    {
        if (task == Task.LAUNCH_SCENE)
            asyncSceneLoader!.Release(before: () =>
            {
                GetSelector().GetSettings<SettingsSceneLoader>().LoadNextScene(loadingScene);
                OnActionBeforeLoadComplete?.Invoke(this);
            });
    }
}
