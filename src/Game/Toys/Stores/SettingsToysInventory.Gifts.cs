/*
 * Chooses gifts in three steps: a slot of the given friend by weight, an item of that slot that is
 * owned least, and a colour. What is owned is counted over the stored items and those that friends
 * wear. The first gift of all skips these steps and is fixed. The result only names slot, item and
 * colour; no item is made here.
 */
namespace KAVRO.Toys;

// a gift is something of which the player has the fewest; whoever asks for one stores it
partial class SettingsToysInventory
{
    public sealed record RandomGiftToyInventoryItemResult(
        TToyInventorySlotType tToyInventorySlotType, TToyInventory tToyInventory, int colorIndex);

    sealed record RandomGiftToyInventoryItem(TToyInventory tToyInventory, int countInInventory);

    /// <summary>
    /// The chance is a weight against the other slots, not a percentage.
    /// </summary>
    sealed record RandomGiftToySelectHelper(
        TToyInventorySlotType tSlotType, int chance, RandomGiftToyInventoryItem[] availableItems);

    /// <summary>For any of the friends.</summary>
    public RandomGiftToyInventoryItemResult? GetRandomGift(RepositoryManagerToysInventory repository) =>
        GetRandomGift(settingsToys.GetToys(TToyTeam.Friends).PickRandom(), repository);

    /// <summary>The very first is the sword that an early task asks for.</summary>
    public RandomGiftToyInventoryItemResult? GetRandomGift(SettingsToys.Toy? toy, RepositoryManagerToysInventory repository)
    {
        // Comes before the toy is looked at, so even a null toy gets the first gift.
        if (!GetPref(Key.IfRandomGift0GaveOut, false))
        {
            // Set at once, so the fixed gift comes only once, even if the caller drops it.
            SetPref(Key.IfRandomGift0GaveOut, true);
            SetToyInventoryColorAvailable(TToyInventory.Sword03, 0);
            return new(TToyInventorySlotType.Weapon0, TToyInventory.Sword03, 0);
        }
        if (toy == null || !toy.tToyType.IfFriend())
            return null;

        var groups = Array.ConvertAll(toy.GetTToyInventorySlotTypes(), GetGiftGroup);
        // Weights of 2, 1 and 1 would give the first slot half of the draws.
        var group = groups.PickRandom(Array.ConvertAll(groups, one => (float)one.chance), null)!;
        var item = PickRarest(group.availableItems, one => one.countInInventory).tToyInventory;
        // An item without an asset gives no gift, so callers must be ready for null here too.
        if (repository.GetToyInventoryItem(item) is not { } asset)
            return null;
        var owned = GetOwned(group.tSlotType);
        var colours = Enumerable.Range(0, asset.toyInventoryMaterials.Length);
        // A skin takes a colour owned least: with 2, 0 and 1 owned, colour 1. Other items take any
        // of theirs.
        var colorIndex = asset.isSkin
            ? PickRarest(colours, colour => owned.Count(had => had.colorIndex == colour))
            : asset.GetRandomColorIndex();
        return new(group.tSlotType, item, colorIndex);
    }

    RandomGiftToySelectHelper GetGiftGroup(TToyInventorySlotType slotType)
    {
        var owned = GetOwned(slotType);
        var items = GetAvailableItems(slotType)
            .Select(item => new RandomGiftToyInventoryItem(item, owned.Count(had => had.tToyInventory == item)));
        return new(slotType, GetGiftWeight(slotType), [.. items]);
    }

    /// <summary>Worn or not.</summary>
    ToyInventory[] GetOwned(TToyInventorySlotType slotType)
    {
        // Null for a friend with nothing in that slot; OfType leaves those out below.
        var worn = settingsToys.GetToys(TToyTeam.Friends).Select(friend => friend.GetToyInventory(slotType));
        return [.. Read(slotType), .. worn.OfType<ToyInventory>()];
    }

    static int GetGiftWeight(TToyInventorySlotType slotType) => slotType switch
    {
        TToyInventorySlotType.Weapon0 => Numbers.GiftWeightOfWeapon,
        TToyInventorySlotType.Accessory0 => Numbers.GiftWeightOfAccessory,
        _ => Numbers.GiftWeightOfSkin,
    };

    static T PickRarest<T>(IEnumerable<T> all, Func<T, int> countOf)
    {
        // Needs at least one element, as Min throws on none. Ties are settled by chance: counts of
        // 1, 0 and 0 leave the last two to draw from. The sequence is run through more than once,
        // so it must give the same elements each time.
        var least = all.Min(countOf);
        return Chance.Of(all.Where(one => countOf(one) == least).ToArray());
    }
}
