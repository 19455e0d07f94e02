using KAVRO.Framework;
using KAVRO.Pet;

namespace KAVRO.Play;

/// <summary>Screens and moments of feeding and washing.</summary>
static class CareExhibits
{
    [Exhibit("Fridge")]
    static void Fridge(Stage stage)
    {
        var fridge = Open<ModuleFridge>(stage);
        fridge.ScrollTo(TFood.Milk);
        stage.Run(1);
    }

    sealed class Kitchen : GameEngineBase
    {
        public T Module<T>() where T : ModuleBase, new() => GetSelector().GetModule<T>();
    }

    sealed class Screens : CanvasInterfaceBase;

    /// <summary>Opens a module in a scene with nothing else.</summary>
    static T Open<T>(Stage stage) where T : ModuleBase, new()
    {
        var engine = new Kitchen();
        World.Reset();
        foreach (var node in SceneBuilder.Scene(engine, [new CanvasNode(new Screens())], new("Scene")))
            World.Add(node);
        stage.Run(1);
        return engine.Module<T>();
    }
}
