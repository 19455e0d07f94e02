/*
 * Shows the rooms, the pet at each thing it uses, and all furniture in a table. Nearly all
 * exhibits start with Open, which builds the home, gives each piece the wanted look and returns
 * the settings; camera and pet positions are then read from these. Show looks at a room from the
 * front, and Use puts the dog at an element and plays a motion there. The furniture table does
 * without the home and loads each piece by itself.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The home as the player sees it.</summary>
static partial class RoomExhibits
{
    [Exhibit("RoomBathroom")]
    static void ShowBathroom(Stage stage) => Show(stage, -43, -25, House.Ground);

    [Exhibit("RoomBedroom")]
    static void ShowBedroom(Stage stage) => Show(stage, -21, -25, House.Ground);

    [Exhibit("RoomKitchen")]
    static void ShowKitchen(Stage stage) => Show(stage, 0, -25, House.Ground);

    [Exhibit("RoomYard")]
    static void ShowYard(Stage stage) => Show(stage, 35, -30, House.YardGround);

    [Exhibit("RoomNursery")]
    static void ShowNursery(Stage stage) => Show(stage, 69, -25, House.NurseryGround);

    /// <summary>On the way from the kitchen to the yard.</summary>
    [Exhibit("RoomBetween")]
    static void ShowBetween(Stage stage) => Show(stage, 17, -27, House.YardGround);

    /// <summary>
    /// Camera and dog share the same x, so the dog stands in the middle of the view.
    /// </summary>
    static void Show(Stage stage, float x, float z, float ground, int look = 0)
    {
        Open(stage, look);
        stage.Camera.Node.Position = new(x, 7.28f, z);
        stage.Put(new DogFigure().Node, x, ground, -8);
        stage.Run(0.2f);
    }

    // --- the pet at its things, through the camera that looks on

    [Exhibit("UseMirror")]
    static void UseMirror(Stage stage) => Use(stage, TCustomization.Bathroom, TCustomizationElement.Mirror, "OnStool");

    [Exhibit("UseShower")]
    static void UseShower(Stage stage) => Use(stage, TCustomization.Bathroom, TCustomizationElement.Shower, "Showering");

    [Exhibit("UseToilet")]
    static void UseToilet(Stage stage) => Use(stage, TCustomization.Bathroom, TCustomizationElement.Toilet, "OnToilet");

    [Exhibit("UseBed")]
    static void UseBed(Stage stage) => Use(stage, TCustomization.Bedroom, TCustomizationElement.Bed, "Sleep");

    [Exhibit("UseWardrobe")]
    static void UseWardrobe(Stage stage) => Use(stage, TCustomization.Bedroom, TCustomizationElement.Wardrobe, "Stand");

    [Exhibit("UseFridge")]
    static void UseFridge(Stage stage) => Use(stage, TCustomization.Kitchen, TCustomizationElement.Fridge, "AtTable");

    [Exhibit("UseTable")]
    static void UseTable(Stage stage) => Use(stage, TCustomization.Kitchen, TCustomizationElement.Table, "AtTable");

    /// <summary>
    /// Plays a single motion in a loop and lets 0.8 seconds pass, whereas the overload that takes a
    /// Machine leaves the running to its caller.
    /// </summary>
    static void Use(Stage stage, TCustomization room, TCustomizationElement element, string motion, int look = 0,
        DogFigure? dog = null)
    {
        Use(stage, room, element, Machine.Loop(motion, Dog.Motions[motion]), look, dog);
        stage.Run(0.8f);
    }

    static void Use(Stage stage, TCustomization room, TCustomizationElement element, Machine motions, int look, DogFigure? dog)
    {
        // Comes first, because the furniture searched for below exists only once the home is
        // built.
        var all = Open(stage, look);
        var poses = all.GetElementInfo(room, element)!;
        stage.Camera.Node.Position = poses.cameraActivatePosition;
        stage.Camera.Node.Rotation = poses.cameraActivateRotation;
        dog ??= new();
        // Pegs, seats and duvets are given the hips of this very dog, so a figure passed in has to
        // be the one that is put on the stage.
        foreach (var peg in World.All<HatPeg>())
            peg.Hips = dog.Bone("hips");
        foreach (var seat in World.All<RisingSeat>())
            seat.Hips = dog.Bone("hips");
        foreach (var duvet in World.All<Duvet>())
            duvet.Hips = dog.Bone("hips");
        stage.Put(dog.Node).Add(new Animator(motions));
        // Set after Put, so it replaces the place Put gave. Only x and z come from the settings;
        // the height is that of the floor.
        dog.Node.Position = poses.playerActivatePosition with { Y = House.Ground };
        dog.Node.Rotation = poses.playerActivateRotation;
        // Takes the camera's position as it is now, so the camera has to be placed before.
        dog.Life.LookAt = stage.Camera.Node.Position;
        if (element == TCustomizationElement.Toilet)
            World.Find<ControllerItemToilet>()!.Get<Animator>()!.Trigger("CloseDoor");
    }

    /// <summary>As the player sees a room while he chooses its wallpaper.</summary>
    [Exhibit("RoomFromAfar")]
    static void ShowFromAfar(Stage stage)
    {
        var poses = Open(stage, 0).GetElementInfo(TCustomization.Bedroom, TCustomizationElement.Wallpaper)!;
        // Only the position is taken over, not the rotation.
        stage.Camera.Node.Position = poses.cameraCustomizationPosition;
        stage.Run(1.5f);
    }

    /// <summary>Each piece of furniture in all its looks.</summary>
    [Exhibit("Furniture")]
    static void ShowFurniture(Stage stage)
    {
        TextStore.Open("");
        stage.Look(new(0, 9, -60), new(0, 0, 0));
        var all = new SelectorForSettings(new Engine()).GetSettings<SettingsCustomization>();
        var paths = new RepositoryCustomization();
        var row = 0;
        // The first two values of TCustomization are passed over, here and in Open.
        foreach (var target in Enum.GetValues<TCustomization>().Skip(2))
            foreach (var element in all.GetAvailableElementsForCustomization(target).Where(element => element != TCustomizationElement.Wallpaper))
            {
                var items = all.GetAvailableItems(target, element)!;
                // Up to seven items get 23.1 / 7 = 3.3 each, and longer rows get narrower columns:
                // 11 items get 2.1.
                var width = 23.1f / Math.Max(7, items.Count);
                foreach (var (column, item) in items.Index())
                {
                    var info = all.GetCustomizationInfo(target, element, item)!;
                    var piece = (ControllerItem)Template.Clone(Resources.Load<Component>(paths.GetPrefabFilePath(info))!);
                    piece.ApplyCustomization(Resources.Load<Material>(paths.GetMaterialFilePath(info))!);
                    var bounds = piece.mainModelMeshRenderer!.Mesh!.Bounds;
                    // The longest side of the piece takes 0.88 of its column, so large and small
                    // pieces look about the same size.
                    var scale = width * 0.88f / Math.Max(bounds.Size.X, Math.Max(bounds.Size.Y, bounds.Size.Z));
                    // as it stands in its room, but all in one place
                    (piece.Node.LocalRotation, piece.Node.LocalPosition) = (info.rotation, Vector3.Transform(-bounds.Centre, Turn.Normal(info.rotation)));
                    stage.Put(new SceneNode("Piece") { piece.Node }, (column + 0.5f) * width - 11.55f, 17.5f - row * 2.7f, 0, 0).LocalScale = new(scale);
                }
                row++;
            }
        stage.Run(0.1f);
    }

    sealed class Engine : GameEngineBase;

    /// <summary>The rooms with one look for each piece: 0 to 4, 5 of fruit, 6 of the sea.</summary>
    static SettingsCustomization Open(Stage stage, int look)
    {
        TextStore.Open("");
        // Rooms.Light brings the home's own lighting, so the stage's sun has to go. There must be
        // one, or this fails.
        World.Find<Sun>()!.Object.Destroy();
        stage.Camera.FieldOfView = 60;
        var rooms = Rooms.Build();
        var engine = new Engine();
        var home = new SceneNode("Home") { rooms, Rooms.Light(), new SocCommon(rooms) };
        home.Add(new GameFramework(engine) { sceneObjectsContainer = home.Object });
        World.Add(home);
        // The framework gets a frame in the world before the engine is asked for its selector.
        World.Frame();

        var selector = engine.GetSelector();
        var all = selector.GetSettings<SettingsCustomization>();
        foreach (var target in Enum.GetValues<TCustomization>().Skip(2))
        {
            foreach (var element in all.GetAvailableElementsForCustomization(target))
                all.SaveMakeCustomizationActive(target, element, all.GetAvailableItems(target, element)![element == TCustomizationElement.Wallpaper ? look % 5 : look]);
            // Loaded once for each room, after all its choices are saved, since it applies what is
            // saved.
            selector.GetManager<ManagerCustomization>(true).LoadCurrentCustomization(target);
        }
        foreach (var item in new[] { ItemTypes.ItemType.MIRROR, ItemTypes.ItemType.WARDROBE })
            selector.GetModule<ModuleCustomizationSticker>().ActivateSticker(item, false);
        // The result isn't needed; the module is asked for only after the looks are loaded.
        selector.GetModule<ModuleMainScene>();
        return all;
    }
}
