using System.Runtime.CompilerServices;
using KAVRO.Customization;

namespace KAVRO.MiniGames.Platformer;

/// <summary>What stands in the platformer's scene when it opens. Only the chosen level's pictures are made.</summary>
static class PlatformerScene
{
    /// <summary>A unit is 100 pixels.</summary>
    const float HalfHeight = 5.4f;

    [ModuleInitializer]
    internal static void Register() => Scenes.Register($"{TGame.Bramblit}", Build);

    static IEnumerable<SceneNode> Build()
    {
        var engine = new GameEngineBramblit();
        var stores = new SelectorForSettings(engine);
        var number = stores.GetSettings<SettingsGames>().GetLastPlayedLevel(TGame.Bramblit);
        var level = Level.Of(number);
        var scenery = Scenery.Of(number);

        var camera = new ControllerCameraMain();
        var eye = SceneBuilder.MainCamera(new() { HalfHeight = HalfHeight }, new(0, 0, Depth.Camera));
        eye.Add(camera);
        var flag = ControllerFinishFlag.Build(scenery.IsSky);
        var look = stores.GetSettings<SettingsCustomizationPlayer>().GetLook();
        var fading = new UiGroup();
        var hud = new UiRect("Hud")
        {
            fading,
            PanelPlayerControl.Build(level.IsUpright),
            PanelGamePathStateBase.Build(new PanelGamePathStateHorizontal(), isUpright: false, look),
            PanelGamePathStateBase.Build(new PanelGamePathStateVertical(), isUpright: true, look),
            PanelStartGameTimer.Build(),
            PanelButtonsTopLeft.Build(),
            PanelButtonsTopRight.Build(),
        };
        var canvas = new CanvasNode(new CanvasInterface()) { hud.Stretch() };
        var world = new SceneNode("Bramblit")
        {
            new SocCommon(camera, flag, fading),
            ModuleGameCommon.Pictures(),
            new Preload
            {
                look.Figure().Node,
                scenery.Props,
                flag,
                canvas,
                PlatformerSigns.DoubleArrow,
                Plates.Round(Palette.Orange),
                PlatformerSigns.Pointer,
                Signs.Hand,
                level.Effects.Append(Services.TSpriteAnimation.flare_1).SelectMany(effect => FlipBooks.Get($"{effect}")!),
                // the way home: photographed during the play, it would make that stumble
                level.IsUpright ? Splashes.Main : Splashes.Lying(Splashes.Main),
                level.Sounds.Concat(Level.CommonSounds).Select(sound => SoundShelf.Get($"{sound}")),
            },
            eye,
            scenery.Backdrop(eye),
            flag.Node,
        };
        // first of all, so that the canvas wakes on the screen that it will fill
        var screen = new SceneNode("Screen") { new WideScreen(level.IsUpright) };
        return [screen, .. SceneBuilder.Scene(engine, [canvas], world)];
    }
}

public sealed class CanvasInterface : CanvasInterfaceBase;

public sealed class SocCommon(
    ControllerCameraMain controllerCameraMain, ControllerFinishFlag controllerFinishFlag, UiGroup hud) : SocBase
{
    public UiGroup GetHud() => hud;
    public ControllerCameraMain GetControllerCameraMain() => controllerCameraMain;
    public ControllerFinishFlag GetControllerFinishFlag() => controllerFinishFlag;
}

/// <summary>Places along z. The dog is a solid body and hides the flat pictures behind it, whatever their layer.</summary>
static class Depth
{
    public const float Camera = -10;
    public const float BeforeHero = -5;
    public const float Hero = -2.5f;
}
