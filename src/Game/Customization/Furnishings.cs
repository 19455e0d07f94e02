/*
 * Registers a loader for the models and materials of the rooms and the pet, and builds the
 * furniture with its moving parts. Register ties each resource path to a function, so meshes are
 * made when a path is loaded, not at start. Piece does the building, for those loaders and for
 * Showpiece, which dresses a single piece for display. Places in the catalogue are given in the
 * room, so Piece turns them into places relative to the furniture.
 */
using System.Runtime.CompilerServices;
using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Customization;

/// <summary>The models and materials of the catalogue, by the paths under which looks are loaded.</summary>
static class Furnishings
{
    /// <summary>
    /// Kinds not listed here get the enum's zero value from GetValueOrDefault, which Piece relies
    /// on being ItemType.DEFAULT: no tap area, no gleam.
    /// </summary>
    static readonly Dictionary<TCustomizationElement, ItemType> types = new()
    {
        [TCustomizationElement.Mirror] = ItemType.MIRROR, [TCustomizationElement.Shower] = ItemType.SHOWER, [TCustomizationElement.Toilet] = ItemType.TOILET,
        [TCustomizationElement.Bed] = ItemType.BED, [TCustomizationElement.Wardrobe] = ItemType.WARDROBE, [TCustomizationElement.Fridge] = ItemType.FRIDGE,
        [TCustomizationElement.Table] = ItemType.DINNER_TABLE, [TCustomizationElement.Bench] = ItemType.BENCH, [TCustomizationElement.Fence] = ItemType.FENCE,
    };

    /// <summary>
    /// Makes new settings objects on every read, so keep the result if the same ones are needed
    /// twice.
    /// </summary>
    internal static SettingsCustomizationBase[] Rooms =>
    [
        new SettingsCustomizationBathroom(),
        new SettingsCustomizationBedroom(),
        new SettingsCustomizationKitchen(),
        new SettingsCustomizationNursery(),
        new SettingsCustomizationYard(),
    ];

    /// <summary>
    /// The runtime calls this when the module is initialised, so the paths are known before other
    /// code here asks for them. The catalogues are read at that moment.
    /// </summary>
    [ModuleInitializer]
    internal static void Register()
    {
        foreach (var room in Rooms)
        {
            var folder = $"Customization/{room.Target}";
            foreach (var look in room.Catalogue())
                Resources.Register($"{folder}/{look.Kind}/Materials/{look.Item}", () => Furniture.Look($"{room.Target}/{look.Item}"));
            // several looks may share a model
            foreach (var (kind, _, model, place, turn, aside) in room.Catalogue().DistinctBy(look => look.Model))
                if (model != null)
                    Resources.Register($"{folder}/{kind}/Prefabs/{model}", () =>
                    {
                        // Place, turn and aside come from the first look that names this model, so
                        // looks that share a model must agree on them. The mesh is made outside
                        // the template's function, which lets its pieces share it.
                        var mesh = Furniture.Mesh($"{room.Target}/{model}", place, turn);
                        return Template.Of<Component>(() => Piece(kind, model, mesh, place, turn, aside));
                    });
        }

        var pet = new SettingsCustomizationPlayer();
        var wardrobe = $"Customization/Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}";
        foreach (var (kind, item, model, place, turn, _) in pet.Catalogue())
            if (model == null)
                Resources.Register($"{wardrobe}/{kind}/Materials/{item}", () => Dog.Looks[item.ToString()]);
            else
                Resources.Register($"{wardrobe}/{kind}/Prefabs/{model}", () => Template.Of<Component>(() =>
                {
                    // Despite the "var", the pattern does not match null: without a hat, an empty
                    // renderer is returned, so the path still yields a component.
                    var hat = Dog.Hat(model, place, turn) is var (mesh, material) ? new MeshRenderer(mesh, material) : new MeshRenderer();
                    return new SceneNode(model) { hat }.Object.Get<MeshRenderer>()!;
                }));
    }

    /// <summary>A piece in one look as it stands in its room, without door and seat, which would hide it.</summary>
    internal static SceneNode Showpiece(TCustomization room, CatalogueEntry entry)
    {
        var (kind, item, name, place, turn, aside) = entry;
        var model = name ?? throw new ArgumentException($"{item} has no model");
        var piece = Piece(kind, model, Furniture.Mesh($"{room}/{model}", place, turn), place, turn, aside);
        piece.ApplyCustomization(Furniture.Look($"{room}/{item}"));
        // Piece leaves its node at the origin; place and turn are set here, as the offsets of its
        // parts expect.
        piece.Node.LocalPosition = place;
        piece.Node.LocalEuler = turn;
        // This switches off all direct children, gleam and duvet included. A fence keeps them,
        // since its gate is one of them.
        if (kind != TCustomizationElement.Fence)
            foreach (var part in piece.Node.Children)
                part.Object.Active = false;
        return new("Showpiece") { piece.Node };
    }

    static ControllerItem Piece(TCustomizationElement kind, string model, Mesh mesh, Vector3 place, Vector3 turn, Vector3 aside)
    {
        var type = types.GetValueOrDefault(kind);
        // The first material is there twice, which moves the whole list up by one slot:
        // Crayons.Materials[2] sits in slot 3.
        var body = new MeshRenderer(mesh, [Crayons.Materials[0], .. Crayons.Materials]);
        var item = type switch
        {
            ItemType.TOILET => new ControllerItemToilet(),
            ItemType.FENCE => new ControllerItemFence(),
            _ => new ControllerItem(type),
        };
        item.mainModelMeshRenderer = body;
        var node = new SceneNode(model) { item, body };
        // what only lies and hangs there lets taps pass
        if (type != ItemType.DEFAULT)
        {
            // These bounds are relative to the piece. For a table the room's height of the top is
            // therefore lowered by place.Y: a top at 5 on a piece placed at 1 gives a limit of 4.
            var reach = mesh.Bounds;
            // what stands on a table must get the taps, also where claws rise beside it
            if (type == ItemType.DINNER_TABLE)
                reach = reach with { Max = reach.Max with { Y = Furniture.TableTop - place.Y } };
            node.Add(new BoxCollider { Centre = reach.Centre, Size = reach.Size });
        }

        // parts that move, told by their places in the room
        var back = Quaternion.Conjugate(Engine.Turn.Euler(turn));
        void Part(SceneNode part, float x, float y, float z)
        {
            // With no turn, a place at x = 10 and an aside of 2, a part given at x = 11 lands at
            // 11 + 2 - 10 = 3 beside the piece's origin. The height of aside is left out, so parts
            // stay on their level.
            part.LocalPosition = Vector3.Transform(new Vector3(x, y, z) + aside with { Y = 0 } - place, back);
            part.LocalRotation = back;
            node.Add(part);
        }
        if (type is not (ItemType.DEFAULT or ItemType.BENCH or ItemType.FENCE))
        {
            // over its front, as the room sees it
            var middle = Vector3.Transform(mesh.Bounds.Centre, Engine.Turn.Euler(turn)) + place - aside with { Y = 0 };
            var size = mesh.Bounds.Size;
            // Part adds aside again, which is why middle had it taken off. The gleam ends up 0.3
            // before the front, on the side of smaller Z.
            Part(Gleam.Build(new(size.X * 0.8f, size.Y * 0.7f, 0.2f)), middle.X, middle.Y, middle.Z - size.Z / 2 - 0.3f);
        }
        switch (item)
        {
            case ControllerItemToilet toilet:
                toilet.toiletDorMeshRenderer = new(Furniture.ToiletDoor(model), [Crayons.Materials[0], .. Crayons.Materials]);
                // The frame takes the place and the turn back; the door inside it starts from
                // zero, so the clip can set its angle outright. The clip finds it by the name
                // "Door".
                Part(new("DoorFrame") { new SceneNode("Door") { toilet.toiletDorMeshRenderer } }, -52.9f, House.Ground, 1.65f);
                node.Add(new Animator(doorMotion));
                break;
            case var _ when type == ItemType.DINNER_TABLE:
                Part(new("Seat") { new SceneNode("Cushion") { new RisingSeat(Furniture.HighSeatHeight, Dog.TableLift), new MeshRenderer(Furniture.HighSeat(model), body.Materials) } }, -0.13f,
                    House.Ground, 2.77f);
                node.Add(new TableTop(body));
                break;
            case var _ when type == ItemType.BED:
                // one list of materials for both, so that it changes its look with the bed
                var (blanket, bed, bedTurn) = Furniture.BlanketOf(model);
                var duvet = new SceneNode("Duvet") { new MeshRenderer(blanket.Mesh, body.Materials), new Duvet(blanket) };
                duvet.LocalPosition = Vector3.Transform(bed - place, back);
                // Part would set the turn back alone, but the blanket also has the bed's own turn,
                // so it is placed by hand, and without aside.
                duvet.LocalRotation = back * Engine.Turn.Euler(0, bedTurn, 0);
                node.Add(duvet);
                node.Add(HatPeg.Build(model));
                break;
            case ControllerItemFence fence:
                var gate = fence.BuildGate(new(Furniture.Gate(model), body.Materials));
                Part(new("GateFrame") { gate }, Furniture.GateHinge.X, Furniture.GateHinge.Y, Furniture.GateHinge.Z);
                break;
            case var _ when type == ItemType.MIRROR:
                // The stool's offsets to the right and ahead are turned by 79.4 degrees about the
                // vertical and added to a fixed point on the ground.
                var stool = new Vector3(-44.62f, House.Ground, 1.11f)
                    + Vector3.Transform(new(Dog.StoolRight, 0, Dog.StoolAhead), Turn.Euler(0, 79.4f, 0));
                Part(new("Stool") { new SceneNode("Cushion") { new RisingSeat(Dog.StoolHeight, Dog.StoolHeight), new MeshRenderer(Furniture.Stool(model), body.Materials) } },
                    stool.X, stool.Y, stool.Z);
                break;
        }
        return item;
    }

    /// <summary>The door of the toilet stands open until somebody is inside.</summary>
    static readonly Machine doorMotion = new("ToiletDoor", triggers: ["OpenDoor", "CloseDoor"], layers:
    [
        new(
        [
            new("Open", new Clip("Open", 0.45f, new Track("Door", Channel.Turn, new(0, default, Ease.Back), new(0.45f, new(0, 84, 0))))) { Phase = 1 },
            new("Closed", new Clip("Closed", 0.45f, new Track("Door", Channel.Turn, new(0, new(0, 84, 0), Ease.Back), new(0.45f, default)))),
        ],
        [
            new("Open", "Closed", "CloseDoor"), new("Closed", "Open", "OpenDoor"),
        ]),
    ]);
}
