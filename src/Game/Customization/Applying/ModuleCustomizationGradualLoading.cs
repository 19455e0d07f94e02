/*
 * Dresses the rooms in one of two ways, driven by UpdateInherit from a list of places still
 * undressed. Normally each frame compares the camera's x with the places, applies the looks within
 * reach and strikes them off. In guest mode the whole list gets random looks in one frame. An
 * emptied list becomes null, which ends the work. ActivateGuestMode has to come before the first
 * frame that has a camera, or things nearby already wear the player's looks.
 */
using KAVRO.Home;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Customization;

/// <summary>Gives each thing in the rooms its look when the camera first comes near it, so that the home opens quickly.</summary>
public sealed class ModuleCustomizationGradualLoading : ModuleBase
{
    /// <summary>The mirror or the wardrobe stands and may wear its sticker.</summary>
    public event Action<ItemType>? OnActivateCustomizationForItemWithStickerAction;

    /// <summary>
    /// The distance must be below preloadDist: with the camera at 0, the bedroom carpet at -23.06
    /// is dressed and the bed at -26.12 waits.
    /// </summary>
    public sealed record CustomizationElement(TCustomizationElement tElement, float positionX, float preloadDist = 25);

    public sealed record CustomizationGroup(TCustomization tCustomization, List<CustomizationElement> customizationElementsList);

    /// <summary>What is still to come; none when all is there.</summary>
    List<CustomizationGroup>? preloadCustomizationList;
    SocCommon? socCommon;
    /// <summary>
    /// Added to the world rather than to this module, so DestroyInherit has to remove it.
    /// </summary>
    SceneNode? hostsLooks;
    bool isGuestMode;

    /// <summary>All things get looks by chance, and at once: nobody has had them made ahead, as the player's own are.</summary>
    public void ActivateGuestMode() => isGuestMode = true;

    protected override void InitializeInherit()
    {
        socCommon = GetSelector().GetSceneObjectsContainer<SocCommon>();
        preloadCustomizationList =
        [
            new(TCustomization.Bathroom, [new(Wallpaper, -42.73f), new(Carpet, -44.04f), new(Mirror, -42.21f), new(Shower, -36.6f), new(Toilet, -48.64f)]),
            new(TCustomization.Bedroom, [new(Wallpaper, -20.96f), new(Carpet, -23.06f), new(Curtains, -21.93f), new(Wardrobe, -14.97f), new(Bed, -26.12f)]),
            new(TCustomization.Kitchen, [new(Wallpaper, 0.81f), new(Carpet, -0.37f), new(Curtains, -0.26f), new(Fridge, -5.83f), new(Table, -0.48f)]),
            new(TCustomization.Yard, [new(Fence, 34.69f, 50), new(Bench, 50.34f)]),
            new(TCustomization.Nursery, [new(Wallpaper, 69.82f)]),
        ];
    }

    protected override void DestroyInherit() => hostsLooks?.Object.Destroy();

    protected override void UpdateInherit()
    {
        // Without a camera nothing is lost; the list waits for a later frame.
        if (preloadCustomizationList == null || socCommon?.GetControllerCamera() is not { } camera)
            return;
        if (isGuestMode)
        {
            FurnishAll(preloadCustomizationList, socCommon);
            preloadCustomizationList = null;
            return;
        }
        var x = camera.Node.LocalPosition.X;
        // Both loops run backwards, so that a removal doesn't shift entries still to be visited.
        for (var g = preloadCustomizationList.Count - 1; g >= 0; g--)
        {
            var (tCustomization, elements) = preloadCustomizationList[g];
            for (var i = elements.Count - 1; i >= 0; i--)
                if (MathF.Abs(x - elements[i].positionX) < elements[i].preloadDist)
                {
                    Apply(tCustomization, elements[i].tElement);
                    // Struck off once dressed, so a look changed later isn't applied over when the
                    // camera returns.
                    elements.RemoveAt(i);
                }
            if (elements.Count == 0)
                preloadCustomizationList.RemoveAt(g);
        }
        if (preloadCustomizationList.Count == 0)
            preloadCustomizationList = null;
    }

    void FurnishAll(List<CustomizationGroup> groups, SocCommon home)
    {
        var manager = GetSelector().GetManager<ManagerCustomization>(true);
        var looks = new Preload();
        foreach (var (room, elements) in groups)
            foreach (var element in elements)
            {
                Apply(room, element.tElement);
                // Wallpaper has no model of its own, so the room's walls are taken instead. Other
                // pieces can be asked for only after Apply has made them active.
                var shown = element.tElement == Wallpaper
                    ? home.GetWallpaperMeshRenderer(room)?.Node
                    : manager.GetShownPiece(room, element.tElement);
                if (shown != null)
                    looks.Add(shown);
            }
        hostsLooks = World.Add(new SceneNode("HostsLooks") { looks });
    }

    void Apply(TCustomization tCustomization, TCustomizationElement tElement)
    {
        var manager = GetSelector().GetManager<ManagerCustomization>(true);
        if (isGuestMode)
            manager.LoadRandomCustomizationForItem(tCustomization, tElement);
        else
            manager.LoadCurrentCustomizationForItem(tCustomization, tElement);
        // Raised after the look is applied, in guest mode too.
        if (tElement is Mirror or Wardrobe)
            OnActivateCustomizationForItemWithStickerAction?.Invoke(tElement == Mirror ? ItemType.MIRROR : ItemType.WARDROBE);
    }
}
