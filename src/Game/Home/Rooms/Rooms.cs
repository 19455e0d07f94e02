using KAVRO.Pet;

namespace KAVRO.Home;

/// <summary>Sets up the <see cref="House"/>, with all in it that moves or can be tapped.</summary>
public static partial class Rooms
{
    /// <summary>All rooms without the furniture that the player can exchange, which comes with its looks.</summary>
    public static SceneNode Build() => new("Rooms")
    {
        Room(House.Bathroom(), ShowerSettings.Build(), MirrorSettings.Build()),
        Room(House.Bedroom()),
        Room(House.Kitchen()),
        Yard(),
        Room(House.Nursery(),
            Put(ControllerItemEventsStandBoard.Build(), new(69.4f, House.NurseryGround, 7.6f)),
            Put(ControllerSlotMachine.Build(), new(76.2f, House.NurseryGround, 5.4f), turn: 14),
            Put(ControllerItemGlobe.Build(), new(62.6f, House.NurseryGround, 5.4f), turn: -12)),
        Group("House", House.Exterior().Select(prop => prop.Node())),
        Floors(),
    };

    /// <summary>The sun over the shoulder of whoever looks in.</summary>
    public static SceneNode Light()
    {
        var light = new SceneNode("Sun") { new Sun(), new RoomLight() };
        light.LocalEuler = new(45, -30, 0);
        return light;
    }

    static SceneNode Room(RoomModel room, params SceneNode[] extras) => Group(room.Name,
    [
        room.Walls.Node("Wallpaper"),
        Ground(room.Floor),
        room.Ceiling.Node("Ceiling"),
        room.Things.Node(),
        room.Frame.Node(),
        .. extras,
    ]);

    static SceneNode Yard() => new("Yard")
    {
        Ground(House.Meadow()),
        House.Heaven().Node(),
        new SceneNode("Clouds", -130, 0, 150) { new CloudsSettings(), new CloudsManager() },
        House.Hills().Node(),
        House.YardThings().Node(),
        FootballSettings.Build(),
        Put(Tree(), new(24.6f, House.YardGround, 6.5f)),
        Put(ControllerJourneyMap.Build(), new(29.6f, House.YardGround, 5), turn: -12),
        new SceneNode("Vane", 41.2f, 8.9f, 6.9f)
        {
            new FlugerController(),
            new SphereCollider { Radius = 2.3f },
            House.Vane().Renderer(),
        },
    };

    static TreeController Tree()
    {
        var model = House.YardTree();
        var bounds = model.Mesh.Bounds;
        var tree = TreeController.Build(new() { Centre = bounds.Centre, Size = bounds.Size * new Vector3(0.8f, 1, 0.6f) });
        tree.Object.Add(model.Renderer());
        return tree;
    }

    /// <summary>A floor that can be tapped, to send the pet there.</summary>
    static SceneNode Ground(Prop model)
    {
        const float thickness = 0.2f;
        var bounds = model.Mesh.Bounds;
        var floor = model.Node();
        floor.Add(new BoxCollider { Centre = bounds.Centre - new Vector3(0, thickness / 2, 0), Size = bounds.Size with { Y = thickness } });
        floor.Object.Tag = "Ground";
        return floor;
    }

    /// <summary>Stands a thing in its room; a turn leads its face to the left.</summary>
    static SceneNode Put(Component thing, Vector3 place, float turn = 0)
    {
        thing.Node.LocalPosition = place;
        thing.Node.LocalEuler = new(0, turn, 0);
        return thing.Node;
    }

    static SceneNode Group(string name, IEnumerable<SceneNode> children)
    {
        var group = new SceneNode(name);
        foreach (var child in children)
            group.Add(child);
        return group;
    }
}
