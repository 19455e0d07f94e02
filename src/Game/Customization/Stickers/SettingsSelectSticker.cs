using static KAVRO.Customization.TSticker;

namespace KAVRO.Customization;

/// <summary>Which stickers there are for the mirror, the wardrobe and the fridge, which the player owns, and which one each wears.</summary>
[FullName("KAVRO.Home.ModuleCustomizationSelectSticker.SettingsSelectSticker")]
public sealed class SettingsSelectSticker : SettingsBase
{
    public enum Key { MIRROR_STICKES, WARDROBE_STICKES, FRIDGE_STICKES, MIRROR_SELECTED, WARDROBE_SELECTED, FRIDGE_SELECTED }

    enum Field { tSticker, bought, haveParts }

    /// <summary>A sticker as one of the three things offers it.</summary>
    public sealed class Sticker(TSticker tSticker, int needLevel, int moneyCost)
    {
        public readonly TSticker tSticker = tSticker;
        public readonly int needLevel = needLevel;
        public readonly int moneyCost = moneyCost;

        /// <summary>Sold for an advert instead of coins.</summary>
        public bool forAdv;

        /// <summary>How many parts it takes to get it; 0 for those that are bought whole.</summary>
        public int needParts;

        public int haveParts;

        public bool bought = moneyCost == 0;

        /// <summary>It shines in its colours even while the player's level is too low for it.</summary>
        public bool showIfLevelHire;

        public bool selected;

        /// <summary>What it shines in, one after the other; none stays white.</summary>
        public Colour[]? colorStates;
    }

    public sealed record HelperSearchSticker(Sticker sticker, ItemType itemType);

    Sticker[] forMirror = [];
    Sticker[] forWardrobe = [];
    Sticker[] forFridge = [];

    protected override void InitializeInherit()
    {
        forFridge = [new(STICKER_1, 1, 0)];
        forWardrobe =
        [
            .. First(),
            .. From(4, (STICKER_6, 100), (STICKER_7, 30), (STICKER_8, 100)),
            .. From(6, (STICKER_10, 50), (STICKER_11, 70), (STICKER_12, 30)),
            .. From(8, (STICKER_13, 30), (STICKER_14, 30), (STICKER_15, 100)),
            .. From(10, (STICKER_16, 30), (STICKER_17, 50), (STICKER_18, 70)),
            .. From(12, (STICKER_19, 30), (STICKER_20, 30), (STICKER_21, 30)),
            .. From(14, (STICKER_24, 30), (STICKER_25, 70), (STICKER_26, 70)),
            .. From(16, (STICKER_27, 70), (STICKER_28, 70), (STICKER_29, 30)),
            .. From(18, (STICKER_30, 30), (STICKER_32, 30), (STICKER_33, 100), (STICKER_34, 30)),
        ];
        forMirror =
        [
            .. First(),
            .. From(5, (STICKER_6, 100), (STICKER_7, 30), (STICKER_8, 100)),
            .. From(7, (STICKER_9, 30), (STICKER_10, 50), (STICKER_11, 70)),
            .. From(9, (STICKER_12, 30), (STICKER_13, 30), (STICKER_14, 30)),
            .. From(11, (STICKER_15, 100), (STICKER_16, 30), (STICKER_17, 50)),
            .. From(13, (STICKER_18, 70), (STICKER_19, 30), (STICKER_20, 30)),
            .. From(15, (STICKER_21, 30), (STICKER_24, 30), (STICKER_25, 70)),
            .. From(17, (STICKER_26, 70), (STICKER_27, 70), (STICKER_28, 30)),
            .. From(19, (STICKER_29, 30), (STICKER_30, 30), (STICKER_31, 30)),
            .. From(21, (STICKER_32, 30), (STICKER_33, 100), (STICKER_34, 30)),
        ];
        ExecuteSaved();
    }

    /// <summary>Everybody has these; the first two don't shine.</summary>
    static Sticker[] First() => [new(STICKER_1, 1, 0), new(STICKER_2, 1, 0), .. From(1, (STICKER_3, 0), (STICKER_4, 0), (STICKER_5, 0))];

    static Sticker[] From(int level, params (TSticker Sticker, int Coins)[] rows) =>
        Array.ConvertAll(rows, row => new Sticker(row.Sticker, level, row.Coins) { showIfLevelHire = true, colorStates = Palette.Glow });

    // --- what belongs to a thing; other things have no stickers

    static readonly (ItemType Item, Key Owned, Key Worn)[] things =
    [
        (ItemType.MIRROR, Key.MIRROR_STICKES, Key.MIRROR_SELECTED),
        (ItemType.WARDROBE, Key.WARDROBE_STICKES, Key.WARDROBE_SELECTED),
        (ItemType.FRIDGE, Key.FRIDGE_STICKES, Key.FRIDGE_SELECTED),
    ];

    internal Sticker[] TableOf(ItemType itemType) => itemType switch
    {
        ItemType.MIRROR => forMirror,
        ItemType.WARDROBE => forWardrobe,
        ItemType.FRIDGE => forFridge,
        _ => [],
    };

    public Sticker[] GetStickersForFridge() => forFridge;
    public Sticker[] GetStickersForWardrobe() => forWardrobe;
    public Sticker[] GetStickersForMirror() => forMirror;

    public Sticker? GetStickerSettings(ItemType itemType, TSticker tSticker) => Array.Find(TableOf(itemType), row => row.tSticker == tSticker);

    // --- worn

    public TSticker GetSticker(ItemType itemType) =>
        Array.Find(things, thing => thing.Item == itemType) is { Worn: var key } && TableOf(itemType).Length > 0
            ? Named(GetPref(key, (itemType == ItemType.FRIDGE ? NONE : STICKER_1).ToString())) ?? NONE : NONE;

    public void SetSticker(ItemType itemType, TSticker tSticker)
    {
        if (TableOf(itemType).Length > 0)
            SetPref(Array.Find(things, thing => thing.Item == itemType).Worn, tSticker.ToString());
    }

    /// <summary>One that the level has reached, if three draws bring one.</summary>
    public TSticker GetRandomSticker(ItemType itemType, int level)
    {
        var table = TableOf(itemType);
        if (table.Length == 0)
            return STICKER_1;
        for (var draw = 1; ; draw++)
            if (table[Chance.Int(table.Length)] is var row && (row.needLevel <= level || draw == 3))
                return row.tSticker;
    }

    // --- owned

    /// <summary>Whoever calls pays.</summary>
    public void ByuSticker(ItemType itemType, TSticker tSticker)
    {
        if (GetStickerSettings(itemType, tSticker) is not { } row)
            return;
        row.bought = true;
        UpdateSticker(itemType);
    }

    public void AddPartsSticker(ItemType itemType, TSticker tSticker, int addCount)
    {
        if (GetStickerSettings(itemType, tSticker) is not { } row)
            return;
        row.haveParts += addCount;
        UpdateSticker(itemType);
    }

    /// <summary>One of the first few, on each thing, that still lack parts.</summary>
    public HelperSearchSticker? GetRandomStickerForParts(int levelDepth)
    {
        var lacking = new List<HelperSearchSticker>();
        foreach (var (item, _, _) in things)
            lacking.AddRange(TableOf(item).Where(row => !row.bought && row.haveParts < row.needParts).Take(levelDepth)
                .Select(row => new HelperSearchSticker(row, item)));
        return lacking.Count == 0 ? null : lacking[Chance.Int(lacking.Count)];
    }

    public int GetAvailableParts(int level) => Reached(level).Sum(row => row.needParts);
    public int GetOpenedParts(int level) => Reached(level).Sum(row => row.haveParts);

    IEnumerable<Sticker> Reached(int level) => things.SelectMany(thing => TableOf(thing.Item)).Where(row => row.needLevel <= level);

    // --- saved

    /// <summary>Writes what the player owns for one thing.</summary>
    public void UpdateSticker(ItemType itemType)
    {
        if (TableOf(itemType) is { Length: > 0 } table)
            SetPref(Array.Find(things, thing => thing.Item == itemType).Owned, JsonNode.Of(table.Select(row => new Json()
                .AddField(Field.tSticker, row.tSticker).AddField(Field.bought, row.bought).AddField(Field.haveParts, row.haveParts))).ToString());
    }

    /// <summary>What can't be read, or isn't offered any more, leaves the tables as they are.</summary>
    public void ExecuteSaved()
    {
        foreach (var (item, owned, _) in things)
            if (Json.TryParse(GetPref(owned, ""))?.GetJsonObject() is { Kind: JsonKind.Array } saved)
                foreach (var node in saved.Elements)
                    if (Named(node[nameof(Field.tSticker)]?.Text) is { } name && GetStickerSettings(item, name) is { } row)
                    {
                        var json = new Json(node);
                        row.bought = json.GetField(Field.bought, row.bought);
                        row.haveParts = json.GetField(Field.haveParts, row.haveParts);
                    }
    }

    /// <summary>Numbers are no names.</summary>
    static TSticker? Named(string? text) =>
        GetAllKeys<TSticker>().Cast<TSticker?>().FirstOrDefault(sticker => sticker.ToString()!.Equals(text, StringComparison.OrdinalIgnoreCase));
}
