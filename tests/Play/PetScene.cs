/*
 * Registers a scene named "Pet" that holds the pet, a sun, the managers and a checked floor, with
 * no home around them. Build makes the pet first, because the tree and the Follower both need the
 * same one. From then on the Follower passes each place tapped on the ground to the pet and moves
 * the main camera along with it.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The pet alone on a floor, seen as at home: a place to watch how it moves.</summary>
static class PetScene
{
    /// <summary>
    /// The runtime calls this by itself when the assembly's module is loaded, so no other code has
    /// to.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Pet", Build);

    static IEnumerable<SceneNode> Build()
    {
        var pet = ControllerPlayer.Build();
        (pet.Node.LocalPosition, pet.Node.LocalEuler) = (new(0, 0, -8), new(0, 180, 0));
        // The floor's box is 0.2 high and centred at -0.1, so its top lies at height 0, where the
        // pet stands.
        var scene = new SceneNode("Scene")
        {
            SceneBuilder.MainCamera(new() { FieldOfView = 42 }, default),
            new SceneNode("Sun") { new Sun() },
            new SceneNode("Managers") { new MainManager(), new ManagerSettings(), new RoomSettings(), new ItemSettings(), new GameManager(),
                new HeartManagerSettings(), new HeartManager(), new CommonSettings() },
            new SceneNode("Floor")
            {
                new WalkableStrip(80, 30), new ControllerGround(), new Follower(pet), new BoxCollider { Size = new(80, 0.2f, 40), Centre = new(0, -0.1f, 0) },
                new MeshRenderer(FlatMesh.Floor("PetSceneFloor", 80, 40), new Material("PetSceneFloor")
                    { Palette = [Palette.Floor], Pattern = Patterns.Checks("F4E0C0"), PatternScale = 0.25f, CastsShadow = false }),
            },
            pet.Node,
        };
        scene.Find("Sun")!.LocalEuler = new(45, -30, 0);
        return SceneBuilder.Scene(new GameEngine(), [new CanvasNode(new PetCanvas())], scene);
    }

    sealed class PetCanvas : CanvasInterfaceBase;

    /// <summary>Stays before the pet, and sends it where the floor is tapped.</summary>
    sealed class Follower(ControllerPlayer pet) : Component
    {
        protected override void OnStart() => Get<ControllerGround>()!.OnMouseUpAction += place => pet.MoveTo3D(place);
        /// <summary>
        /// Set anew in each late step from where the pet is then: with the pet at (0, 0, -8) the
        /// camera is at (0, 3.2, -20).
        /// </summary>
        protected override void OnLate() => Camera.Main!.Node.Position = pet.Node.Position + new Vector3(0, 3.2f, -12);
    }
}
