namespace KAVRO.Toys;

// a gift is something of which the player has the fewest; whoever asks for one stores it
partial class SettingsToysInventory
{
    public sealed record RandomGiftToyInventoryItemResult(
        TToyInventorySlotType tToyInventorySlotType, TToyInventory tToyInventory, int colorIndex);

    /// <summary>For any of the friends.</summary>
    public RandomGiftToyInventoryItemResult? GetRandomGift(RepositoryManagerToysInventory repository) =>
        GetRandomGift(settingsToys.GetToys(TToyTeam.Friends).PickRandom(), repository);

    /// <summary>The very first is the sword that an early task asks for.</summary>
    public RandomGiftToyInventoryItemResult? GetRandomGift(SettingsToys.Toy? toy, RepositoryManagerToysInventory repository)
    {
        if (!GetPref(Key.IfRandomGift0GaveOut, false))
        {
            SetPref(Key.IfRandomGift0GaveOut, true);
            SetToyInventoryColorAvailable(TToyInventory.Sword03, 0);
            return new(TToyInventorySlotType.Weapon0, TToyInventory.Sword03, 0);
        }
        if (toy == null || !toy.tToyType.IfFriend())
            return null;

        var slotTypes = toy.GetTToyInventorySlotTypes();
        var slotType = slotTypes.PickRandom(Array.ConvertAll(slotTypes, GetGiftWeight), null);
        var worn = settingsToys.GetToys(TToyTeam.Friends).Select(friend => friend.GetToyInventory(slotType));
        ToyInventory[] owned = [.. Read(slotType), .. worn.OfType<ToyInventory>()];

        var item = PickRarest(GetAvailableItems(slotType), kind => owned.Count(had => had.tToyInventory == kind));
        if (repository.GetToyInventoryItem(item) is not { } asset)
            return null;
        var colours = Enumerable.Range(0, asset.toyInventoryMaterials.Length);
        var colorIndex = asset.isSkin
            ? PickRarest(colours, colour => owned.Count(had => had.colorIndex == colour))
            : asset.GetRandomColorIndex();
        return new(slotType, item, colorIndex);
    }

    static float GetGiftWeight(TToyInventorySlotType slotType) => slotType switch
    {
        TToyInventorySlotType.Weapon0 => Numbers.GiftWeightOfWeapon,
        TToyInventorySlotType.Accessory0 => Numbers.GiftWeightOfAccessory,
        _ => Numbers.GiftWeightOfSkin,
    };

    static T PickRarest<T>(IEnumerable<T> all, Func<T, int> countOf)
    {
        var least = all.Min(countOf);
        return Chance.Of(all.Where(one => countOf(one) == least).ToArray());
    }
}
