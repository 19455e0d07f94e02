/*
 * Keeps unworn items in one stored list for each slot type, and beside them the state of each
 * colour, the mark for the newest item and a few flags. A change to a list reads it, edits the
 * copy and writes it back whole, so altering an item that was handed out stores nothing. Worn
 * items are kept with their toys, and whoever moves one between toy and store has to update both
 * sides. New items get their number from a stored counter, and by that number they are found
 * again.
 */
namespace KAVRO.Toys;

/// <summary>The items that no toy wears, and which of their colours are unlocked. What is handed out is a fresh copy.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsToysInventory")]
public sealed partial class SettingsToysInventory : SettingsBase
{
    /// <summary>
    /// Also what a missing entry reads as, so no draw may give 0, or it would be drawn again at the
    /// next call.
    /// </summary>
    const int NotDrawn = 0;

    /// <summary>
    /// ToyInventory is kept for each slot type, and the available, advert and cost keys for each
    /// item and colour. The others hold one value each.
    /// </summary>
    public enum Key
    {
        ToyInventory, ToyInventoryIndexIncrementer, ToyInventoryColorAvailable, ToyInventoryColorCanOpenForAdv,
        ToyInventoryColorOpenCost, ToyInventoryAttractAttention, ToyInventoryAttractAttentionColorIndex,
        IsGift0GaveOut, IfRandomGift0GaveOut, NewsPointedAt,
    }

    /// <summary>
    /// Compared by value, so an item read afresh still matches one handed out earlier.
    /// </summary>
    public readonly record struct ToyInventoryIndex(int index);

    /// <summary>One item that the player owns.</summary>
    public sealed class ToyInventory(
        TToyInventory tToyInventory, TToyInventorySlotType tToyInventorySlotType, int colorIndex, ToyInventoryIndex toyInventoryIndex)
    {
        public TToyInventory tToyInventory = tToyInventory;
        public TToyInventorySlotType tToyInventorySlotType = tToyInventorySlotType;
        /// <summary>
        /// A negative colour becomes 0, so -1 gives the first colour. That holds only when the item
        /// is made; the field can be set freely later.
        /// </summary>
        public int colorIndex = Math.Max(0, colorIndex);
        public ToyInventoryIndex toyInventoryIndex = toyInventoryIndex;
    }

    /// <summary>
    /// The two stores refer to each other. This one is filled in by InitializeInheritPost, and
    /// drawing a gift needs it to look up the friends.
    /// </summary>
    SettingsToys settingsToys;

    protected override void InitializeInheritPost() => settingsToys = GetSelector()!.GetSettings<SettingsToys>();

    // --- items

    public ToyInventory[] GetToyInventories(TToyInventorySlotType slotType) => [.. Read(slotType)];

    /// <summary>
    /// The items must belong to the slot type given: it picks the list, while RemoveToyInventory
    /// looks in the list of the item's own slot. Null or an empty array writes nothing.
    /// </summary>
    public void AddToyInventories(TToyInventorySlotType slotType, ToyInventory[]? items)
    {
        if (items is { Length: > 0 })
            Write(slotType, [.. Read(slotType), .. items]);
    }

    /// <summary>Something won: it is owned from now on, and pointed out as new.</summary>
    public void AddNewItem(TToyInventory item, TToyInventorySlotType slotType, int colorIndex)
    {
        AddToyInventories(slotType, [CreateToyInventory(item, slotType, colorIndex)]);
        // There is only one mark, so of several items added in a row just the last stays marked.
        SetToyInventoryAttractAttention(item, colorIndex);
    }

    public void RemoveToyInventory(ToyInventory item)
    {
        var items = Read(item.tToyInventorySlotType);
        // Looks for the number alone, so two items of the same kind and colour aren't mixed up.
        var last = items.FindLastIndex(other => other.toyInventoryIndex == item.toyInventoryIndex);
        if (last >= 0)
            items.RemoveAt(last);
        Write(item.tToyInventorySlotType, items);
    }

    public int ToyInventoryIndexIncrementerNext()
    {
        // The first call returns 1 and stores 2. The counter moves on before the item is stored,
        // so a number isn't given out again even if its item is thrown away.
        var next = GetPref(Key.ToyInventoryIndexIncrementer, 1);
        SetPref(Key.ToyInventoryIndexIncrementer, next + 1);
        return next;
    }

    /// <summary>It has its number, but isn't stored yet.</summary>
    public ToyInventory CreateToyInventory(TToyInventory item, TToyInventorySlotType slotType, int colorIndex) =>
        new(item, slotType, colorIndex, new(ToyInventoryIndexIncrementerNext()));

    List<ToyInventory> Read(TToyInventorySlotType slotType) =>
        StoredRecords.ReadAll<ToyInventory>(GetPrefListString(Key.ToyInventory, slotType.ToString()));

    /// <summary>
    /// Replaces the whole list of that slot type, so pass all that should remain and not just what
    /// changed.
    /// </summary>
    void Write(TToyInventorySlotType slotType, List<ToyInventory> items) =>
        SetPrefListString(Key.ToyInventory, items.ConvertAll(KAVRO_HelperJson.ToJson), slotType.ToString());

    // --- colours

    static string[] KeyOf(TToyInventory item, int colorIndex) => [item.ToString(), colorIndex.ToString()];

    /// <summary>
    /// Locked until it has been unlocked, colour 0 included. Owning an item in that colour plays no
    /// part here.
    /// </summary>
    public bool IfToyInventoryColorAvailable(TToyInventory item, int colorIndex) =>
        GetPref(Key.ToyInventoryColorAvailable, false, KeyOf(item, colorIndex));

    public void SetToyInventoryColorAvailable(TToyInventory item, int colorIndex) =>
        SetPref(Key.ToyInventoryColorAvailable, true, KeyOf(item, colorIndex));

    /// <summary>Coins for unlocking the colour; drawn once.</summary>
    public int GetToyInventoryCost(TToyInventory item, int colorIndex) =>
        DrawOnce(Key.ToyInventoryColorOpenCost, item, colorIndex,
            () => Chance.Int(Numbers.ColourCoinsLeast, Numbers.ColourCoinsMost + 1));

    /// <summary>Whether a sponsor break unlocks the colour too; drawn once.</summary>
    public bool IfToyInventoryCanOpenForAdv(TToyInventory item, int colorIndex) =>
        DrawOnce(Key.ToyInventoryColorCanOpenForAdv, item, colorIndex,
            () => Chance.Happens(Numbers.ColourForAdvertPercent) ? 1 : -1) > 0;

    /// <summary>
    /// The first call draws and stores, and later ones read the same result, so a price doesn't
    /// change between two looks. For the advert a refusal is stored as -1 and not 0: it then counts
    /// as drawn, and the caller's test for more than 0 still reads it as no.
    /// </summary>
    int DrawOnce(Key key, TToyInventory item, int colorIndex, Func<int> draw)
    {
        var slots = KeyOf(item, colorIndex);
        if (GetPref(key, NotDrawn, slots) == NotDrawn)
            SetPref(key, draw(), slots);
        // Read back from the store, so the first call answers in the same way as later ones.
        return GetPref(key, NotDrawn, slots);
    }

    // --- the one item that is marked as new

    public void SetToyInventoryAttractAttention(TToyInventory item, int colorIndex)
    {
        SetPref(Key.ToyInventoryAttractAttention, item);
        SetPref(Key.ToyInventoryAttractAttentionColorIndex, colorIndex);
        // Each new mark empties the remembered news, even for the same item and colour. News to be
        // kept must therefore be set after the mark.
        SetNewsPointedAt("");
    }

    /// <summary>
    /// Leaves the colour as it was, so the colour means something only while the marked item isn't
    /// None.
    /// </summary>
    public void ResetToyInventoryAttractAttention() => SetPref(Key.ToyInventoryAttractAttention, TToyInventory.None);
    public TToyInventory GetToyInventoryAttractAttention() => GetPref(Key.ToyInventoryAttractAttention, TToyInventory.None);
    public int GetToyInventoryAttractAttentionColorIndex() => GetPref(Key.ToyInventoryAttractAttentionColorIndex, 0);

    /// <summary>The news of the toys that a hand has pointed at for long enough.</summary>
    public string GetNewsPointedAt() => GetPref(Key.NewsPointedAt, "");
    public void SetNewsPointedAt(string value) => SetPref(Key.NewsPointedAt, value);

    /// <summary>Whether the home has handed out the gift that follows the first tasks.</summary>
    public bool IfGift0GaveOut() => GetPref(Key.IsGift0GaveOut, false);
    /// <summary>
    /// Apart from the flag of the first random gift, which GetRandomGift sets by itself; this one
    /// is up to the caller.
    /// </summary>
    public void SetGift0GaveOut(bool value) => SetPref(Key.IsGift0GaveOut, value);

    // --- slots

    public static Colour GetSlotsColor(TToyInventorySlotType slotType) => slotType switch
    {
        >= TToyInventorySlotType.SlotSkinBear and <= TToyInventorySlotType.SlotSkinMonkey => Colour.Hex("E3E3E3"),
        TToyInventorySlotType.Weapon0 => Colour.Hex("E59773"),
        TToyInventorySlotType.Accessory0 => Colour.Hex("00D2FF"),
        _ => Colour.White,
    };

    /// <summary>What the player can own for that slot.</summary>
    public static TToyInventory[] GetAvailableItems(TToyInventorySlotType slotType) =>
        slotType is TToyInventorySlotType.None or TToyInventorySlotType.SlotSkinMonsterDefault
            ? []
            : Array.FindAll(Enum.GetValues<TToyInventory>(), item => item.GetSlotType() == slotType);

    /// <summary>Of friends only.</summary>
    public static TToyInventory GetTToyInventorySkin(TToyType kind) => kind.IfFriend() ? kind.GetSkin() : TToyInventory.None;
    /// <summary>
    /// A monster gets the slot type of None here, not that of its own skin.
    /// </summary>
    public static TToyInventorySlotType GetTToyInventorySlotTypeSkin(TToyType kind) => GetTToyInventorySkin(kind).GetSlotType();
}
