using KAVRO.Customization;
using KAVRO.Pet;

namespace KAVRO.Home;

/// <summary>The home's fixed things, for the engine and its modules.</summary>
public sealed class SocCommon : SocBase
{
    readonly MeshRenderer bathroomMeshRenderer, bedroomMeshRenderer, kitchenMeshRenderer, nurseryMeshRenderer, showerTapMeshRenderer;

    /// <param name="rooms">As <see cref="Rooms.Build"/> makes them.</param>
    public SocCommon(SceneNode rooms)
    {
        MeshRenderer Find(string room, string thing) => rooms.Find(room)?.Find(thing)?.Object.Get<MeshRenderer>()
            ?? throw new ArgumentException($"The {room} has no {thing}");
        bathroomMeshRenderer = Find("Bathroom", "Wallpaper");
        bedroomMeshRenderer = Find("Bedroom", "Wallpaper");
        kitchenMeshRenderer = Find("Kitchen", "Wallpaper");
        nurseryMeshRenderer = Find("Nursery", "Wallpaper");
        showerTapMeshRenderer = Find("Bathroom", "ShowerTap");
    }

    public Camera? GetCameraMain() => Camera.Main;
    public ControllerCamera? GetControllerCamera() => ObjectReferences.mainCameraController;
    public ControllerPlayer? GetControllerPlayer() => ObjectReferences.playerController;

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
}
