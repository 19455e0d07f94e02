/*
 * Builds the wearable items on demand from the Toybox and keeps them by type, so that later
 * requests get the same object.
 */
namespace KAVRO.Toys;

/// <summary>All that toys can wear. An item is put together when it is first asked for.</summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerToys.RepositoryManagerToysInventory")]
public sealed class RepositoryManagerToysInventory : RepositoryBase
{
    readonly Dictionary<TToyInventory, ToyInventoryItem> toyInventoryItems = [];

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyInventoryBase controllerToyInventory = Template.Of(ControllerToyInventoryBase.Build);

    public ToyInventoryItem? GetToyInventoryItem(TToyInventory item)
    {
        // None and numbers outside the enum give null and are never stored; GetIcon passes that
        // null on.
        if (item == TToyInventory.None || !Enum.IsDefined(item))
            return null;
        if (!toyInventoryItems.TryGetValue(item, out var asset))
            toyInventoryItems[item] = asset = new(item, ColoursOf(item));
        return asset;
    }

    public Sprite? GetIcon(TToyInventory item, int colorIndex) => GetToyInventoryItem(item)?.GetToyMaterial(colorIndex).icon;

    /// <summary>
    /// An entry's position is its colour index, and the icon is fetched with that same number, so
    /// material and picture stay matched.
    /// </summary>
    static ToyInventoryItem.ToyMaterial[] ColoursOf(TToyInventory item) =>
    [
        .. Toybox.Colours($"{item}")
            .Select((material, colour) => new ToyInventoryItem.ToyMaterial(material, Toybox.Icon($"{item}", colour))),
    ];
}
