/*
 * Builds the smallest world in which the pet can walk: a floor strip, a camera, the managers and a
 * chair. The pet starts at z -8, turned by 180 degrees. Its movement events are written to Told as
 * short words, so derived tests can compare both which events came and in what order. The closing
 * frame runs before a test body begins.
 */
using KAVRO.Framework;
using KAVRO.Pet;

namespace KAVRO.Tests.Pet;

/// <summary>The pet on a floor of its own, its face to a camera, with a manager that can be given any type.</summary>
public abstract class PetTest : WorldTest
{
    protected readonly ControllerPlayer Pet = ControllerPlayer.Build();
    protected readonly List<string> Told = [];
    protected readonly MainManager Main = new();
    protected readonly ManagerMock Mock = new();
    protected readonly ControllerItem Chair = new(ItemType.DEFAULT);

    protected PetTest()
    {
        World.Add(new SceneNode("Floor") { new WalkableStrip(100, 40) });
        World.Add(SceneBuilder.MainCamera(new(), new(0, 7, -25)));
        World.Add(new SceneNode("Managers") { Main, Mock, new ManagerSettings(), new RoomSettings() });
        World.Add(new SceneNode("Chair") { Chair });
        Pet.Node.LocalPosition = new(0, 0, -8);
        Pet.SetRotation(180);
        World.Add(Pet.Node);
        Pet.OnMoveToStart += () => Told.Add("goes");
        Pet.OnMoveToFinished += () => Told.Add("there");
        Pet.OnMoveToItemFinished += item => Told.Add($"at {item.Object.Name}");
        Pet.OnMoveOutOfItemStart += item => Told.Add($"leaves {item.Object.Name}");
        Frames(1);
    }
}
