/*
 * Loads materials and models for looks and tracks them in one heap for each combination of
 * customization, element and wearer. Both GetCustomization overloads, direct and by callback, end
 * in Show, which builds the look and hands it to AddCustomizationToHeap. There the look gets a
 * model instance, becomes active and pushes the former one onto the stack, which ClearHeap then
 * trims to one. A load is given back by Release, while an instance is destroyed only when no look
 * left in the heap uses it.
 */
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Customization;

/// <summary>
/// Loads looks and keeps, for each element of each wearer, the one on show and the one before it. Looks of one model
/// share its instance and only change the material.
/// </summary>
[FullName("KAVRO.Whiskel.Managers.Customization.RepositoryCustomization")]
public sealed class RepositoryCustomization : RepositoryBase
{
    /// <summary>A loaded look.</summary>
    public sealed class Customization(Enum tItem)
    {
        public Material? material;
        /// <summary>
        /// Kept for Release, which unloads by the same path that was loaded.
        /// </summary>
        public string materialFilePath = "";
        public Component? prefab;
        public string prefabFilePath = "";

        /// <summary>The model as it stands in the scene.</summary>
        public SceneNode? item;

        public readonly Enum tItem = tItem;
        public Enum GetTItem() => tItem;
    }

    /// <summary>The looks of one element, the newest of the earlier ones first.</summary>
    public sealed class CustomizationHeap(TCustomization tCustomization, TCustomizationElement tElement, ICustomizablePlayer? wearer)
    {
        public List<Customization> stack = [];
        public Customization? activeCustomization;
        public readonly TCustomization tCustomization = tCustomization;
        public readonly TCustomizationElement tElement = tElement;
        public readonly ICustomizablePlayer? wearer = wearer;

        public Customization? GetActiveCustomization() => activeCustomization;
        public List<Customization> GetStack() => stack;
        public void ClearStack() => stack = [];

        /// <summary>Gives back the earlier looks that are the same as the new one.</summary>
        public List<Customization> SetActiveCustomization(Customization customization)
        {
            bool Same(Customization earlier) => earlier.material == customization.material && earlier.prefab == customization.prefab;
            // The doubles hold loads of their own, so the caller has to release them.
            var doubles = stack.FindAll(Same);
            stack.RemoveAll(Same);
            if (activeCustomization != null)
            {
                stack.Insert(0, activeCustomization);
                // A model shared with the new look must stay visible; another one is hidden, not
                // destroyed, so that going back can reuse it.
                if (activeCustomization.item is { } shown && shown != customization.item)
                    shown.Object.Active = false;
            }
            activeCustomization = customization;
            return doubles;
        }
    }

    List<CustomizationHeap> customizationHeap = [];

    protected override void InitializeInherit() => customizationHeap = [];

    // --- paths

    static string Folder(CustomizationInfo info) =>
        $"Customization/{(info.tCustomization == TCustomization.Player ? $"Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}" : info.tCustomization)}/{info.tElement}";

    /// <summary>
    /// A kitchen table with the material "Oak" gives Customization/Kitchen/Table/Materials/Oak; for
    /// the player, the middle part also names the current TMossgrove.
    /// </summary>
    public string GetMaterialFilePath(CustomizationInfo customizationInfo) => $"{Folder(customizationInfo)}/Materials/{customizationInfo.material}";
    public string GetPrefabFilePath(CustomizationInfo customizationInfo) => $"{Folder(customizationInfo)}/Prefabs/{customizationInfo.prefab}";

    // --- loading

    public Customization? GetCustomization(IResourcesLoader loader, CustomizationInfo? customizationInfo, ICustomizablePlayer? wearer = null)
    {
        if (customizationInfo is not { } info)
            return null;
        var prefab = info.prefab == null ? null : LoadRes<Component>(loader, GetPrefabFilePath(info), false);
        return Show(loader, info, prefab, info.material == null ? null : LoadRes<Material>(loader, GetMaterialFilePath(info), false), wearer);
    }

    /// <summary>The dispatcher gets the look when it stands; never when there is nothing to load.</summary>
    public void GetCustomization(IResourcesLoader loader, CustomizationInfo? customizationInfo, Action<Customization> dispatcher)
    {
        if (customizationInfo is not { } info)
            return;
        if (info.prefab != null)
            LoadResAsync<Component>(loader, GetPrefabFilePath(info), false, (prefab, _) =>
            {
                // The material is loaded only after the model, and Show waits for both, so the
                // look enters the heap complete.
                if (info.material == null)
                    dispatcher(Show(loader, info, prefab, null, null));
                else
                    LoadResAsync<Material>(loader, GetMaterialFilePath(info), false, (material, _) => dispatcher(Show(loader, info, prefab, material, null)));
            });
        else if (info.material != null)
            LoadResAsync<Material>(loader, GetMaterialFilePath(info), false, (material, _) => dispatcher(Show(loader, info, null, material, null)));
    }

    Customization Show(IResourcesLoader loader, CustomizationInfo info, Component? prefab, Material? material, ICustomizablePlayer? wearer)
    {
        var customization = new Customization(info.tItem)
        {
            material = material, materialFilePath = GetMaterialFilePath(info), prefab = prefab, prefabFilePath = GetPrefabFilePath(info),
        };
        // Fills in the look's item, so it has to run before the look is handed out.
        AddCustomizationToHeap(loader, info.tCustomization, info.tElement, customization, wearer);
        return customization;
    }

    // --- what is on show

    internal CustomizationHeap? Find(TCustomization tCustomization, TCustomizationElement tElement, ICustomizablePlayer? wearer) =>
        customizationHeap.Find(heap => heap.tCustomization == tCustomization && heap.tElement == tElement && heap.wearer == wearer);

    /// <summary>
    /// Equals compares enum values, where == on the Enum type would compare boxed references.
    /// Without a heap or an active look the other side is null and the answer is false.
    /// </summary>
    public bool IfCustomizationAlreadyActive(TCustomization tCustomization, TCustomizationElement tElement, CustomizationInfo customizationInfo,
        ICustomizablePlayer? wearer = null) => customizationInfo.tItem.Equals(Find(tCustomization, tElement, wearer)?.activeCustomization?.tItem);

    public void AddCustomizationToHeap(IResourcesLoader loader, TCustomization tCustomization, TCustomizationElement tElement, Customization customization,
        ICustomizablePlayer? wearer = null)
    {
        if (Find(tCustomization, tElement, wearer) is not { } heap)
            customizationHeap.Add(heap = new(tCustomization, tElement, wearer));
        if (customization.prefab != null)
        {
            // Earlier looks are searched too: on the way from model A to B and back to A, the
            // hidden A is used again instead of a second instance.
            var known = heap.activeCustomization is { } active && active.prefab == customization.prefab ? active
                : heap.stack.Find(earlier => earlier.prefab == customization.prefab);
            customization.item = known?.item ?? KAVRO_Helper.Instantiate(customization.prefab, null, Vector3.Zero).Node;
            // A model taken from the stack was hidden when it was replaced.
            customization.item.Object.Active = true;
        }
        // Only the loads are given back. Doubles have the new look's prefab, so their instance is
        // the one now on show and must not be destroyed.
        foreach (var earlier in heap.SetActiveCustomization(customization))
            Release(loader, earlier);
        // After looks A, B and C the stack is B, A; A goes and B stays for a quick return.
        ClearHeap(loader, heap, false);
    }

    /// <summary>Lets earlier looks go: all of them, or all but the newest.</summary>
    public void ClearHeap(IResourcesLoader loader, CustomizationHeap heap, bool fullClear)
    {
        // Runs from the oldest to index 1, or to 0 for a full clear, so removals don't shift what
        // is still to be visited.
        for (var i = heap.stack.Count - 1; i >= (fullClear ? 0 : 1); i--)
        {
            var earlier = heap.stack[i];
            heap.stack.RemoveAt(i);
            Release(loader, earlier);
            // The look is already off the stack, so the search finds only others that share its
            // model; the last user takes the instance with it.
            if (earlier.item != heap.activeCustomization?.item && !heap.stack.Exists(other => other.item == earlier.item))
                earlier.item?.Object.Destroy();
        }
        if (fullClear)
            heap.ClearStack();
    }

    void Release(IResourcesLoader loader, Customization customization)
    {
        if (customization.material != null)
            UnLoadRes<Material>(loader, customization.materialFilePath);
        if (customization.prefab != null)
            UnLoadRes<Component>(loader, customization.prefabFilePath);
    }

    public void UnloadUnusedAssets(IResourcesLoader loader, TCustomization tCustomization)
    {
        // Wearers are not told apart: each heap of this customization loses its earlier looks,
        // while the active one stays.
        foreach (var heap in customizationHeap)
            if (heap.tCustomization == tCustomization)
                ClearHeap(loader, heap, true);
    }
}
