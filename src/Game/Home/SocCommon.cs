/*
 * Gives the rest of the game one place to ask for the home's fixed objects. The constructor
 * searches the finished room tree once, by node name or by type, and throws if something is
 * missing, so the getters for walls, shower tap and items need no check. Cameras, player and
 * managers are looked up at each call instead and may be null.
 */
using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Toys;

namespace KAVRO.Home;

/// <summary>The home's fixed things, for the engine and its modules.</summary>
public sealed class SocCommon : SocBase
{
    readonly ControllerItemEventsStandBoard controllerItemEventsStandBoard;
    readonly ControllerJourneyMap controllerJourneyMap;
    readonly ControllerSlotMachine controllerSlotMachine;
    readonly ControllerItemGlobe controllerItemGlobe;
    /// <summary>
    /// Built before the constructor's body runs, thus before the rooms are searched.
    /// </summary>
    readonly ToyStage toyStage = ToyStage.Build();
    readonly MeshRenderer bathroomMeshRenderer;
    readonly MeshRenderer bedroomMeshRenderer;
    readonly MeshRenderer kitchenMeshRenderer;
    readonly MeshRenderer nurseryMeshRenderer;
    readonly MeshRenderer showerTapMeshRenderer;

    /// <param name="rooms">As <see cref="Rooms.Build"/> makes them.</param>
    public SocCommon(SceneNode rooms)
    {
        // The names must match the nodes in the room tree. A missing room, a missing thing and a
        // thing without a renderer all end in the same exception, so "The Bathroom has no
        // ShowerTap" can also mean that there is no Bathroom.
        MeshRenderer Find(string room, string thing) => rooms.Find(room)?.Find(thing)?.Object.Get<MeshRenderer>()
            ?? throw new ArgumentException($"The {room} has no {thing}");
        bathroomMeshRenderer = Find("Bathroom", "Wallpaper");
        bedroomMeshRenderer = Find("Bedroom", "Wallpaper");
        kitchenMeshRenderer = Find("Kitchen", "Wallpaper");
        nurseryMeshRenderer = Find("Nursery", "Wallpaper");
        showerTapMeshRenderer = Find("Bathroom", "ShowerTap");

        // The search includes inactive objects, so an item may be switched off while this is set
        // up.
        T Item<T>() where T : ControllerItem => rooms.Object.GetBelow<T>(inactive: true)
            ?? throw new ArgumentException($"The rooms have no {typeof(T).Name}");
        controllerItemEventsStandBoard = Item<ControllerItemEventsStandBoard>();
        controllerJourneyMap = Item<ControllerJourneyMap>();
        controllerSlotMachine = Item<ControllerSlotMachine>();
        controllerItemGlobe = Item<ControllerItemGlobe>();
    }

    /// <summary>
    /// Null when there is no such component in the world, or no camera on the same object.
    /// </summary>
    public Camera? GetCameraCanvasInterfacec() => World.Find<CanvasInterfacePortrait>()?.Object.Get<Camera>();
    public Camera? GetCameraMain() => Camera.Main;
    /// <summary>
    /// Read anew at each call, so a caller sees the present controller and not the one from
    /// construction.
    /// </summary>
    public ControllerCamera? GetControllerCamera() => ObjectReferences.mainCameraController;
    public ControllerPlayer? GetControllerPlayer() => ObjectReferences.playerController;
    public ManagerMock? GetManagerMock() => World.Find<ManagerMock>();

    /// <summary>The walls that take a room's wallpaper; the yard has none.</summary>
    public MeshRenderer? GetWallpaperMeshRenderer(TCustomization tCustomization) => tCustomization switch
    {
        TCustomization.Bathroom => bathroomMeshRenderer,
        TCustomization.Bedroom => bedroomMeshRenderer,
        TCustomization.Kitchen => kitchenMeshRenderer,
        TCustomization.Nursery => nurseryMeshRenderer,
        _ => null,
    };

    public MeshRenderer GetShowerTapMeshRenderer() => showerTapMeshRenderer;

    public ControllerItemEventsStandBoard GetControllerItemEventsStandBoard() => controllerItemEventsStandBoard;
    public ControllerJourneyMap GetControllerJourneyMap() => controllerJourneyMap;
    public ControllerSlotMachine GetControllerSlotMachine() => controllerSlotMachine;
    public ControllerItemGlobe GetControllerItemGlobe() => controllerItemGlobe;

    /// <summary>
    /// This and the four getters below hand out parts of the one stage, so their callers share it.
    /// </summary>
    public ToyStage GetToyStage() => toyStage;
    public SceneNode GetToysTutorialContainer() => toyStage.Node;
    public SceneNode GetToysTutorialTeamFriendsContainer() => toyStage.Friends;
    public SceneNode GetToysTutorialTeamEnemiesContainer() => toyStage.Enemies;
    public Camera GetToysTutorialCamera() => toyStage.Eye;
}
