/*
 * Registers, as the module is initialised, a builder for the scene "Rooms": the rooms with their
 * light, a dog turned half round, and a camera.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The rooms alone, to try things in them.</summary>
static class RoomsScene
{
    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Rooms", () =>
    {
        var dog = new SceneNode("Pet", 0, House.Ground, -8) { new DogFigure().Node };
        dog.LocalEuler = new(0, 180, 0);
        return [Rooms.Build(), Rooms.Light(), dog, SceneBuilder.MainCamera(new(), new(0, 7.28f, -25))];
    });
}
