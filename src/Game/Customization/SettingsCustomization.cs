/*
 * Single entry to the looks of all targets. Most methods pick the settings of the target and pass
 * the question on, so prices, opened flags and current choices live in those and not here. On top
 * of that it translates rooms and item names from tasks, and draws random looks in three nested
 * steps: target, element, item. Each step goes round its list from a random start until the step
 * inside gives an answer.
 */
using static KAVRO.Customization.SettingsCustomizationBase;

namespace KAVRO.Customization;

/// <summary>All looks of the pet and the rooms, by target.</summary>
[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomization")]
public sealed class SettingsCustomization : SettingsBase
{
    /// <summary>What a random look is drawn from.</summary>
    public sealed class RandomCustomizationParameters(List<TCustomization> availableCustomization)
    {
        public List<TCustomization> availableCustomization = availableCustomization;

        /// <summary>Only what the player could open now.</summary>
        public bool onlyClosed;

        /// <summary>1: only what an advert may open; -1: only the rest.</summary>
        public int forAdv;

        /// <summary>
        /// All six targets, with no filter on price, level or advert. Each instance gets its own
        /// list, so changing one doesn't affect another.
        /// </summary>
        public RandomCustomizationParameters() : this([TCustomization.Player, TCustomization.Bathroom, TCustomization.Bedroom,
            TCustomization.Kitchen, TCustomization.Yard, TCustomization.Nursery]) { }
    }

    /// <summary>
    /// These six are filled by InitializeInheritPost; before that, lookups by target find nothing.
    /// </summary>
    SettingsCustomizationPlayer settingsCustomizationPlayer;
    SettingsCustomizationBathroom settingsCustomizationBathroom;
    SettingsCustomizationBedroom settingsCustomizationBedroom;
    SettingsCustomizationKitchen settingsCustomizationKitchen;
    SettingsCustomizationNursery settingsCustomizationNursery;
    SettingsCustomizationYard settingsCustomizationYard;

    protected override void InitializeInheritPost()
    {
        var selector = GetSelector()!;
        settingsCustomizationPlayer = selector.GetSettings<SettingsCustomizationPlayer>();
        settingsCustomizationBathroom = selector.GetSettings<SettingsCustomizationBathroom>();
        settingsCustomizationBedroom = selector.GetSettings<SettingsCustomizationBedroom>();
        settingsCustomizationKitchen = selector.GetSettings<SettingsCustomizationKitchen>();
        settingsCustomizationNursery = selector.GetSettings<SettingsCustomizationNursery>();
        settingsCustomizationYard = selector.GetSettings<SettingsCustomizationYard>();
    }

    /// <summary>
    /// None ends here as null, which is also what TargetOf leads to for a room without looks. The
    /// methods below turn that null into no info, an empty list, false, or a save that does
    /// nothing.
    /// </summary>
    public SettingsCustomizationBase? _GetSettingsCustomization(TCustomization tCustomization) => tCustomization switch
    {
        TCustomization.Player => settingsCustomizationPlayer,
        TCustomization.Bathroom => settingsCustomizationBathroom,
        TCustomization.Bedroom => settingsCustomizationBedroom,
        TCustomization.Kitchen => settingsCustomizationKitchen,
        TCustomization.Nursery => settingsCustomizationNursery,
        TCustomization.Yard => settingsCustomizationYard,
        _ => null,
    };

    public CustomizationInfo? GetCustomizationInfo(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem) =>
        _GetSettingsCustomization(tCustomization)?.GetCustomizationInfo(tElement, tItem);

    public CustomizationInfo? GetCustomizationInfoCurrent(TCustomization tCustomization, TCustomizationElement tElement) =>
        _GetSettingsCustomization(tCustomization)?.GetCustomizationInfoCurrent(tElement);

    public ElementInfo? GetElementInfo(TCustomization tCustomization, TCustomizationElement tElement) =>
        _GetSettingsCustomization(tCustomization)?.GetElementInfo(tElement);

    public List<TCustomizationElement> GetAvailableElementsForCustomization(TCustomization tCustomization) =>
        _GetSettingsCustomization(tCustomization)?.GetAvailableElementsForCustomization() ?? [];

    /// <summary>
    /// Null for an unknown target or element, whereas the list of elements is empty in such a case;
    /// callers that loop must allow for it.
    /// </summary>
    public List<Enum>? GetAvailableItems(TCustomization tCustomization, TCustomizationElement tElement) =>
        _GetSettingsCustomization(tCustomization)?.GetAvailableItems(tElement);

    public List<Enum>? GetAvailableItemsForPlayerSelect(TCustomizationElement tElement) =>
        settingsCustomizationPlayer.GetAvailableItemsForPlayerSelect(tElement);

    /// <summary>
    /// Compares with the stored choice, not with what is being tried on, so a look that is only
    /// shown gives false.
    /// </summary>
    public bool IfCurrentCustomization(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem) =>
        _GetSettingsCustomization(tCustomization)?.IfCurrentCustomization(tElement, tItem) ?? false;

    public void SaveMakeCustomizationActive(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem) =>
        _GetSettingsCustomization(tCustomization)?.SaveMakeCustomizationActive(tElement, tItem);

    public void SaveMakeCustomizationOpened(TCustomization tCustomization, Enum tItem) =>
        _GetSettingsCustomization(tCustomization)?.SaveMakeCustomizationOpened(tItem);

    /// <summary>What a task wants, which knows its item by name only; none when the room has no such thing.</summary>
    public CustomizationInfo? GetCustomizationInfo(RoomType roomType, TCustomizationElement customizationBuyTElement, string customizationBuyTItem)
    {
        var settings = _GetSettingsCustomization(TargetOf(roomType));
        // ItemOf turns the name into the element's enum value, ignoring case. The name may exist
        // in the enum and still be missing from the target's table of looks; the second lookup
        // then gives null.
        return settings?.ItemOf(customizationBuyTElement, customizationBuyTItem) is { } tItem
            ? settings.GetCustomizationInfo(customizationBuyTElement, tItem) : null;
    }

    public static TCustomization TargetOf(RoomType roomType) => roomType switch
    {
        RoomType.BEDROOM => TCustomization.Bedroom,
        RoomType.KITCHEN => TCustomization.Kitchen,
        RoomType.YARD => TCustomization.Yard,
        RoomType.BATHROOM => TCustomization.Bathroom,
        RoomType.NURSERY => TCustomization.Nursery,
        _ => TCustomization.None,
    };

    // --- by chance

    public CustomizationInfo? GetRandomCustomization(RandomCustomizationParameters parameters) =>
        FirstFromAnywhere(parameters.availableCustomization, tCustomization => GetRandomCustomizationForElement(parameters, tCustomization));

    /// <summary>An element whose draw doesn't suit is passed over, even when it holds others that would.</summary>
    public CustomizationInfo? GetRandomCustomizationForElement(RandomCustomizationParameters parameters, TCustomization tCustomization) =>
        FirstFromAnywhere(GetAvailableElementsForCustomization(tCustomization), tElement =>
            GetRandomCustomizationForElement(tCustomization, tElement, parameters.onlyClosed) is { } info
            && (parameters.forAdv is not (1 or -1) || info.openForAdv == (parameters.forAdv == 1)) ? info : null);

    /// <param name="onlyClosed">Only what costs something, isn't opened yet, and is within the player's level.</param>
    public CustomizationInfo? GetRandomCustomizationForElement(TCustomization tCustomization, TCustomizationElement tElement, bool onlyClosed)
    {
        // Read once, as it is the same for all items of the draw.
        var level = GetSelector()!.GetSettings<SettingsLevel>().GetCurrentLevel();
        // At level 5 with onlyClosed, a closed look for 100 coins from level 5 passes, while one
        // that is free, opened or from level 6 is skipped and the next is asked. Without
        // onlyClosed the first look asked is taken. An unknown element gives an empty list and so
        // null.
        return FirstFromAnywhere(GetAvailableItems(tCustomization, tElement) ?? [], tItem =>
            GetCustomizationInfo(tCustomization, tElement, tItem) is { } info
            && (!onlyClosed || !info.opened && info.price != 0 && info.lvl <= level) ? info : null);
    }

    /// <summary>The first answer on a round through the list that begins anywhere.</summary>
    static CustomizationInfo? FirstFromAnywhere<T>(List<T> list, Func<T, CustomizationInfo?> ask)
    {
        // An empty list has no valid start, so the random call is left out and the loop below
        // doesn't run.
        var start = list.Count == 0 ? 0 : Chance.Int(list.Count);
        // With four entries and start 2 the order is 2, 3, 0, 1, so each is asked once and null
        // means that none suited. The chances aren't even when some don't suit: if only 0 and 1
        // do, starts 2, 3 and 0 all end at 0, and only start 1 gives 1.
        for (var i = 0; i < list.Count; i++)
            if (ask(list[(start + i) % list.Count]) is { } info)
                return info;
        return null;
    }

    public void BuyAllItems()
    {
        // Opens every look without asking for coins or level, and leaves the looks in use as they
        // are. A key without settings has an empty element list and is passed over; the items
        // can't be null, since each element comes from the same target's table.
        foreach (var tCustomization in GetAllKeys<TCustomization>())
            foreach (var tElement in GetAvailableElementsForCustomization(tCustomization))
                foreach (var tItem in GetAvailableItems(tCustomization, tElement)!)
                    SaveMakeCustomizationOpened(tCustomization, tItem);
    }
}
