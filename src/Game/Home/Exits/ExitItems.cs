/*
 * Builds the things in the home that open activity boards. Each Build calls Stand, which puts
 * together the node with mesh, collider, hidden star counter and default places for pet and
 * camera; some then move those places to suit their shape. A tap wobbles the thing and opens its
 * board through GameEngine, and SetViewInfo fills the counter and makes it visible.
 */
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Race;

namespace KAVRO.Home;

/// <summary>A thing that leads out of the home and shows how many stars were won there. A tap opens its board.</summary>
public abstract class ControllerItemExit(ItemType type) : ControllerItem(type)
{
    [Set] internal UiText starsCountText;

    protected override void Use()
    {
        // The modifier is added on the first tap and used again on later ones, so taps don't pile
        // up modifiers.
        Object.GetOrAdd<ModifierScaleChangeJelly>().Activate(1, 6);
        OpenBoard();
    }

    protected abstract void OpenBoard();

    public void SetViewInfo(int starsCount, int starsCountMax) => SetViewInfo($"{starsCount}/{starsCountMax}");

    /// <summary>Until there is something to count, the plate is empty.</summary>
    protected void SetViewInfo(string stars) => (starsCountText.Text, starsCountText.Object.Active) = (stars, true);

    /// <summary>Stands the thing in its room, with its counter and the places of the pet and the camera.</summary>
    /// <param name="counter">The middle of its plate.</param>
    protected static T Stand<T>(T item, Mesh mesh, Vector3 counter, float tall) where T : ControllerItemExit
    {
        // The node is named after the type argument, so callers pass the concrete class: a
        // ControllerJourneyMap stands in a node of that name.
        var name = typeof(T).Name;
        var text = new UiRect("StarsCount", 0, 0, 190, 90) { (item.starsCountText = new("0", 66)), new SceneText() };
        // The text is laid out on 190 by 90 and shrunk to 1.9 by 0.9 in the scene.
        text.LocalScale = new(0.01f);
        text.Object.Active = false;
        item.playerMoveTo = new("PlayerMoveTo", 0, 0, -3.6f);
        // The camera looks from 62 percent of the height, which is 5.58 for a thing 9 tall. Both
        // places become children of the node, so they are relative to the thing.
        item.cameraMoveTo = new("CameraMoveTo", 0, tall * 0.62f, -11);
        // The node needs no variable: once the item is in it, it is reached through item.Node, as
        // the globe's Build does.
        _ = new SceneNode(name)
        {
            item, new MeshRenderer(mesh, Crayons.Materials), new BoxCollider { Centre = mesh.Bounds.Centre, Size = mesh.Bounds.Size },
            new SceneNode("Counter", counter.X, counter.Y, counter.Z) { text }, item.playerMoveTo, item.cameraMoveTo,
            new SceneNode("Front", 0, tall / 2, mesh.Bounds.Min.Z - 0.3f) { Gleam.Build(new(4, tall * 0.7f, 0.2f)) },
        };
        return item;
    }
}

public sealed class ControllerItemEventsStandBoard() : ControllerItemExit(ItemType.EVENT_BOARD)
{
    public static ControllerItemEventsStandBoard Build() => Stand(new ControllerItemEventsStandBoard(), Machines.EventBoard(), new(0.25f, 8.75f, -0.62f), 9);

    protected override void OpenBoard() => GameEngine._EventManagerStart();
}

public sealed class ControllerSlotMachine() : ControllerItemExit(ItemType.MINIGAME_SLOT_MACHINE)
{
    public static ControllerSlotMachine Build()
    {
        var machine = Stand(new ControllerSlotMachine(), Machines.SlotMachine(), new(0.25f, 7.7f, -1.78f), 9);
        // the pet stands beside it, so that both are seen and it never walks into the lens
        machine.playerMoveTo?.LocalPosition = new(-3.4f, 0, -4.2f);
        machine.playerMoveTo?.LocalEuler = new(0, 155, 0);
        machine.cameraMoveTo?.LocalPosition = new(-1.3f, 5.6f, -17);
        return machine;
    }

    /// <summary>
    /// None stands for no game picked, the value on which SlotMachineManager.Leave sends the player
    /// back to roaming.
    /// </summary>
    protected override void OpenBoard() => GameEngine._GameManagerStart(TGame.None);
}

public sealed class ControllerJourneyMap() : ControllerItemExit(ItemType.JOURNEY_MAP)
{
    public static ControllerJourneyMap Build()
    {
        var map = Stand(new ControllerJourneyMap(), Machines.JourneyMap(), new(0.25f, 7.5f, -0.57f), 8);
        map.playerMoveTo?.LocalPosition = new(3.8f, 0, -4);
        map.playerMoveTo?.LocalEuler = new(0, 205, 0);
        map.cameraMoveTo?.LocalPosition = new(1.8f, 5.6f, -18);
        return map;
    }

    protected override void OpenBoard() => GameEngine._JourneyManagerStart(TJourney.None);
}

public sealed class ControllerItemGlobe() : ControllerItemExit(ItemType.GLOBE)
{
    const float DegreesPerSecond = 15;

    /// <summary>
    /// Filled in by Build after Stand returns; OnFrame turns it without a check.
    /// </summary>
    [Set] SceneNode sphere;

    public static ControllerItemGlobe Build()
    {
        var globe = Stand(new ControllerItemGlobe(), Machines.GlobeStand(), new(0.25f, 1.5f, -1.94f), 8);
        globe.sphere = new("Sphere") { new MeshRenderer(Machines.Globe(), Machines.GlobeLook) };
        // its own z is the axis that leans
        var axis = new SceneNode("Axis", 0, 5.4f, 0) { globe.sphere };
        // The axis (0.4, 1, 0) leans about 22 degrees from upright. The lean sits on the parent
        // node, so the sphere's own rotation can be changed each frame without losing it.
        axis.LocalRotation = Engine.Turn.Look(Vector3.Normalize(new(0.4f, 1, 0)), -Vector3.UnitZ);
        globe.Node.Add(axis);
        globe.playerMoveTo?.LocalPosition = new(4.1f, 0, -4);
        globe.playerMoveTo?.LocalEuler = new(0, 205, 0);
        globe.cameraMoveTo?.LocalPosition = new(2.2f, 5.8f, -19);
        return globe;
    }

    /// <summary>
    /// Only the number won is shown, with no maximum beside it.
    /// </summary>
    public void SetViewInfo(int starsCount) => SetViewInfo($"{starsCount}");

    protected override void OpenBoard() => GameEngine._OnlineManagerStart(TOnline.None);

    /// <summary>
    /// Scaled by the frame's time, so the speed doesn't depend on the frame rate: a full turn takes
    /// 24 seconds.
    /// </summary>
    protected override void OnFrame() => sphere.LocalRotation *= Engine.Turn.Euler(0, 0, DegreesPerSecond * Clock.Delta);
}
