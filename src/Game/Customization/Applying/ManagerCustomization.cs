/*
 * Turns a choice from the settings into something visible. The methods that show, load or pick at
 * random fetch a CustomizationInfo and pass it to ApplyCustomizationForItem or its Async twin,
 * which stop when it is null or already active. The repository then loads the look, keeps it as
 * the active one and supplies its model, and the last overload puts material and model on the pet,
 * the walls or the container. Room looks are kept without a wearer, so the lookups of shown pieces
 * ask with null.
 */
using KAVRO.Home;
using KAVRO.Pet;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Customization;

/// <summary>
/// Puts looks on the pet and into the rooms: the chosen ones, or others to try. Nothing is saved here. Ask for the
/// scene's shared one.
/// </summary>
public sealed class ManagerCustomization : ManagerBase
{
    /// <summary>
    /// Room pieces hang here, so their positions count from this node.
    /// </summary>
    SceneNode container;

    protected override void InitializeInherit() => container = CreateContainer("ManagerCustomizationContainer");

    SettingsCustomization Settings => GetSelector().GetSettings<SettingsCustomization>();
    RepositoryCustomization Repository => GetSelector().Repository<RepositoryCustomization>();

    // --- the chosen looks, and others

    public void ShowCustomization(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem) =>
        ApplyCustomizationForItem(tCustomization, tElement, Settings.GetCustomizationInfo(tCustomization, tElement, tItem), null);

    public void LoadCurrentCustomizationForItem(TCustomization tCustomization, TCustomizationElement tElement, ICustomizablePlayer? customizablePlayer = null) =>
        ApplyCustomizationForItem(tCustomization, tElement, Settings.GetCustomizationInfoCurrent(tCustomization, tElement), customizablePlayer);

    /// <summary>The callback comes when the look stands; never when it already did.</summary>
    public void LoadCurrentCustomizationForItemAsync(TCustomization tCustomization, TCustomizationElement tElement, Action? delegateComplete) =>
        ApplyCustomizationForItemAsync(tCustomization, tElement, Settings.GetCustomizationInfoCurrent(tCustomization, tElement), delegateComplete);

    public void LoadCurrentCustomization(TCustomization tCustomization)
    {
        foreach (var tElement in Settings.GetAvailableElementsForCustomization(tCustomization))
            LoadCurrentCustomizationForItem(tCustomization, tElement);
    }

    /// <summary>Has the chosen looks of all rooms made, so that they are there when the camera comes near.</summary>
    public void PreloadRooms()
    {
        var looks = new Preload();
        foreach (var room in Enum.GetValues<TCustomization>().Where(target => target != TCustomization.Player))
            foreach (var tElement in Settings.GetAvailableElementsForCustomization(room))
            {
                if (Settings.GetCustomizationInfoCurrent(room, tElement) is not { } info)
                    continue;
                // Loaded directly, not through GetCustomization, so nothing becomes active and the
                // look is still applied when its turn comes.
                if (Resources.Load<Component>(Repository.GetPrefabFilePath(info)) is { } model)
                    looks.Add(model);
                looks.Add(Resources.Load<Material>(Repository.GetMaterialFilePath(info))?.Pattern);
            }
        container.Add(Preload.AtLeisure(looks));
    }

    public void LoadRandomCustomizationForItem(TCustomization tCustomization, TCustomizationElement tElement, ICustomizablePlayer? customizablePlayer = null) =>
        ApplyCustomizationForItem(tCustomization, tElement, Settings.GetRandomCustomizationForElement(tCustomization, tElement, false), customizablePlayer);

    /// <summary>Back to the chosen looks; those that were only tried are let go.</summary>
    public void ResetCustomizations(TCustomization tCustomization)
    {
        // The chosen looks go first: a tried look then becomes an earlier one in its heap and can
        // be unloaded. The other way round, it would still be active during the clearing and stay
        // loaded.
        LoadCurrentCustomization(tCustomization);
        Repository.UnloadUnusedAssets(this, tCustomization);
    }

    /// <summary>None for an element without a model.</summary>
    public SceneNode? GetShownPiece(TCustomization tCustomization, TCustomizationElement tElement) =>
        Repository.Find(tCustomization, tElement, null)?.activeCustomization?.item;

    /// <summary>Another of the same model, placed as the shown one is below its parent. The caller frees it.</summary>
    public SceneNode? CopyShownPiece(TCustomization tCustomization, TCustomizationElement tElement)
    {
        // A look of material alone has no model to copy, and neither has an element that was not
        // shown yet.
        if (Repository.Find(tCustomization, tElement, null)?.activeCustomization is not { prefab: { } prefab, item: { } shown })
            return null;
        var copy = KAVRO_Helper.Instantiate(prefab, null, shown.LocalPosition).Node;
        copy.LocalRotation = shown.LocalRotation;
        copy.LocalScale = shown.LocalScale;
        return copy;
    }

    // --- applying

    public void ApplyCustomizationForItem(TCustomization tCustomization, TCustomizationElement tElement, CustomizationInfo? info,
        ICustomizablePlayer? customizablePlayer)
    {
        // GetCustomization has to stay last, since it loads the look and makes it active at once.
        // Were the check for an active look made after it, it would find the new one and nothing
        // would be put on.
        if (info != null && !Repository.IfCustomizationAlreadyActive(tCustomization, tElement, info, customizablePlayer)
            && Repository.GetCustomization(this, info, customizablePlayer) is { } customization)
            ApplyCustomizationForItem(tCustomization, tElement, info, customization, customizablePlayer);
    }

    public void ApplyCustomizationForItemAsync(TCustomization tCustomization, TCustomizationElement tElement, CustomizationInfo? info, Action? delegateComplete)
    {
        // The check is made when asked, before loading begins. No wearer is passed, so the look is
        // kept under null.
        if (info != null && !Repository.IfCustomizationAlreadyActive(tCustomization, tElement, info))
            Repository.GetCustomization(this, info, customization =>
            {
                // The look is put in place first, so the callback can count on it.
                ApplyCustomizationForItem(tCustomization, tElement, info, customization, null);
                delegateComplete?.Invoke();
            });
    }

    public void ApplyCustomizationForItem(TCustomization tCustomization, TCustomizationElement tElement, CustomizationInfo info,
        RepositoryCustomization.Customization customization, ICustomizablePlayer? customizablePlayer)
    {
        // May be null; then the walls, the shower tap and the pet at home are skipped.
        var home = GetSelector().GetSceneObjectsContainer<SocCommon>();
        if (tCustomization == TCustomization.Player)
        {
            // At home the scene's own pet is dressed and the wearer given is ignored; elsewhere
            // only that wearer is dressed, if there is one.
            if (GetSelector().GetSettings<SettingsSceneLoader>().GetCurrentScene() == SettingsSceneLoader.Scenes.Home)
                home?.GetControllerPlayer()?.ApplyCustomization(tElement, customization.material, customization.item);
            else
                customizablePlayer?.ApplyCustomization(tElement, customization.material, customization.item);
        }
        else if (tElement == TCustomizationElement.Wallpaper)
        {
            if (customization.material != null && home?.GetWallpaperMeshRenderer(tCustomization) is { } walls)
                walls.Materials = [customization.material];
            // The walls already stand in the room, so there is no model to place.
            return;
        }
        else if (customization.item is { } item)
        {
            if (customization.material != null)
            {
                item.Object.Get<ControllerItem>()?.ApplyCustomization(customization.material);
                if (tElement == TCustomizationElement.Shower && home?.GetShowerTapMeshRenderer() is { } tap)
                {
                    // The tap is a separate mesh in the room and must follow the shower's model.
                    // info.prefab can't be null here, because an item exists only when a prefab
                    // was loaded.
                    tap.Mesh = Furniture.ShowerHead(info.prefab!);
                    tap.Materials = [customization.material];
                }
            }
            item.SetParent(container, keepWorld: false);
        }
        if (customization.item is { } placed)
        {
            // Local to the parent just given: the container for a room piece, or the head bone for
            // a dog's hat. Scale isn't touched.
            placed.LocalPosition = info.position;
            placed.LocalRotation = info.rotation;
        }
    }
}
