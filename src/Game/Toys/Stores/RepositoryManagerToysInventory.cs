namespace KAVRO.Toys;

/// <summary>All that toys can wear. An item is put together when it is first asked for.</summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerToys.RepositoryManagerToysInventory")]
public sealed class RepositoryManagerToysInventory : RepositoryBase
{
    readonly Dictionary<TToyInventory, ToyInventoryItem> toyInventoryItems = [];

    public ToyInventoryItem? GetToyInventoryItem(TToyInventory item)
    {
        if (item == TToyInventory.None || !Enum.IsDefined(item))
            return null;
        if (!toyInventoryItems.TryGetValue(item, out var asset))
            toyInventoryItems[item] = asset = new(item, ColoursOf(item));
        return asset;
    }

    static ToyInventoryItem.ToyMaterial[] ColoursOf(TToyInventory item) =>
    [
        .. Enumerable.Range(0, item.IfFriendSkin() ? 5 : item.IfMonsterSkin() ? 3 : 4)
            .Select(colour => new ToyInventoryItem.ToyMaterial(Material.Plain($"{item} {colour}", Colour.White), Signs.Block)),
    ];
}
