using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.FruitTap;

/// <summary>What stands in the fruit game's scene when it opens.</summary>
static class FruitScene
{
    /// <summary>A unit is 100 pixels. Any more would show the upper edge of the field.</summary>
    const float HalfHeight = 9.6f;

    [ModuleInitializer]
    internal static void Register() => Scenes.Register($"{TGame.Crushwick}", Build);

    static IEnumerable<SceneNode> Build()
    {
        var controller = new CameraControllerCrushwick();
        var eye = SceneBuilder.MainCamera(new() { HalfHeight = HalfHeight, Sky = Palette.Leaf }, new(0, 0, -10));
        eye.Add(controller);
        var garden = GardenView.Build(out var gardener);
        return SceneBuilder.Scene(
            new GameEngineCrushwick(),
            [new CanvasNode(new CanvasInterface()) { SpellFight.PanelButtonsMain.Build(new()) }],
            new("Crushwick") { new SocMain(controller, gardener), ModuleGameCommon.Pictures(), Later(), garden, eye });
    }

    static Preload Later() => new()
    {
        Orchard.All,
        FlyingFruits.All,
        Signs.Hand,
        Signs.HandPressed,
        Motes.Dot,
        SoundShelf.Get("fruit_smash"),
        SoundShelf.Get("event_win"),
        SoundShelf.Get("event_lose"),
    };
}

public sealed class CanvasInterface : CanvasInterfaceBase;

/// <summary>The camera stands still; the confetti of a win hangs below it.</summary>
public sealed class CameraControllerCrushwick : Controller3DBase;

public sealed class SocMain(CameraControllerCrushwick cameraController, ControllerGardener gardener) : SocBase
{
    public CameraControllerCrushwick GetCameraController() => cameraController;
    public ControllerGardener GetGardener() => gardener;
}
