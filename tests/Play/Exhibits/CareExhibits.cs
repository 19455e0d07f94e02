/*
 * Sets up pictures of food and washing things. Most exhibits put models straight onto the stage,
 * while the fridge is a real module: Open builds a small engine and an empty canvas around it,
 * runs them, and hands the module back to be scrolled.
 */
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

    /// <summary>Every food on its plate, seen from as high above as at the table.</summary>
    [Exhibit("FoodsServed")]
    static void Served(Stage stage)
    {
        for (var i = 0; i < Foods.All.Count; i++)
        {
            var food = ControllerDinnerTableFoodElement.Build();
            var dish = ControllerDinnerTableDish.Build().Node;
            dish.LocalPosition = new(-0.066f, 0.15f, 0);
            var place = new SceneNode("Place") { dish, food.Node };
            // Four to a row: food 5 is in column 1 of row 1, at -0.75 across and 5.85 up.
            stage.Put(place, i % 4 * 1.5f - 2.25f, 7.2f - i / 4 * 1.35f, z: 4, turn: 0);
            // This needs the final position, so it follows Put. Turning each plate along its own
            // line from the camera before tilting it gives the same view of food at the edges as
            // in the middle.
            place.Rotation = Turn.Look(place.Position - Camera.Main!.Node.Position) * Turn.Euler(-20, 0, 0);
            food.SetSprite(Foods.All[i]);
        }
    }

    [Exhibit("Washing")]
    static void ShowWashing(Stage stage)
    {
        stage.Put(new("Sponge") { new MeshRenderer(Washing.Sponge, Crayons.Materials) }, -1, 4.2f, turn: 20);
        stage.Put(ShowerLatherController.Build().Node, 1.2f, 4.2f, turn: 0);
        stage.Put(new("Stand") { new MeshRenderer(Washing.Stand, Crayons.Materials) }, 0, 2.4f, turn: 0);
    }

    [Exhibit("BrushAndBall")]
    static void BrushAndBall(Stage stage)
    {
        stage.Put(new("Toothbrush") { new MeshRenderer(Washing.Toothbrush, Crayons.Materials) }, -1, 4.65f, turn: 0);
        stage.Put(new("Mug") { new MeshRenderer(Washing.Mug, Crayons.Materials) }, -0.9f, 3, turn: 0);
        stage.Put(Football.Model.Node(), 1, 3.8f, turn: 20);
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
        // The world is emptied before the new scene goes in, and then runs for a second so that
        // the engine has started before its module is asked for.
        World.Reset();
        foreach (var node in SceneBuilder.Scene(engine, [new CanvasNode(new Screens())], new("Scene")))
            World.Add(node);
        stage.Run(1);
        return engine.Module<T>();
    }
}
