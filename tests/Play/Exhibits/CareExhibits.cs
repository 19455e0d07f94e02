using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Workshop;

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

    [Exhibit("Washing")]
    static void ShowWashing(Stage stage)
    {
        stage.Put(new("Sponge") { new MeshRenderer(Washing.Sponge, Crayons.Materials) }, -1, 4.2f, turn: 20);
        stage.Put(new("Foam") { new MeshRenderer(Washing.Foam, Washing.FoamLook) }, 1.2f, 4.2f, turn: 0);
        stage.Put(new("Stand") { new MeshRenderer(Washing.Stand, Crayons.Materials) }, 0, 2.4f, turn: 0);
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
