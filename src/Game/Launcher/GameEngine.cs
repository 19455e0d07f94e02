/*
 * Registers the "Launcher" scene as the module loads, then runs it. Initialization starts a timer
 * and reports the opening, with an event of its own for a first launch. The fixed update polls
 * that timer and, once it has run out, asks the scene loader for Home.
 */
using System.Runtime.CompilerServices;
using KAVRO.Services;

namespace KAVRO.Launcher;

/// <summary>The first scene: greets the player and goes straight on home.</summary>
public sealed class GameEngine : GameEngineBase
{
    KAVRO_Timer? nextSceneLoadingStartTimer;

    [ModuleInitializer]
    internal static void Register() =>
        Scenes.Register("Launcher", () => SceneBuilder.Scene(new GameEngine(),
            [new CanvasNode(new CanvasInterface()) { Greeting.Build() }], SocCommon.Build(), beginsDark: false));

    protected override void InitializeInherit()
    {
        nextSceneLoadingStartTimer = new();
        ManagerAnalytic.Send(GetSelector().GetSettings<SettingsGameEngineBase>().IfFirstLaunch()
            ? TAnalytics.scene_launcher_first_open
            : TAnalytics.scene_launcher_open);
    }

    protected override void FixedUpdateInherit()
    {
        // The timer goes in by ref, so the helper can change the field itself and not just read
        // it.
        if (!KAVRO_Timer.IfRunOut(ref nextSceneLoadingStartTimer))
            return;
        // the loader closes with the title, and the home opens with it
        GetSelector().GetModule<ModuleSceneLoader>().LoadScene(SettingsSceneLoader.Scenes.Home,
            new() { fadeSceneSpriteLvl1 = Splashes.Clouds, fadeSceneSpriteLvl2 = Splashes.Main });
    }
}

public sealed class CanvasInterface : CanvasInterfaceBase;
