/*
 * Keeps the template of an inventory cell and a small table that gives each kind of slot its
 * background, which GetBackground searches.
 */
namespace KAVRO.Toys;

/// <summary>The cell of an item, and its ground for each kind of slot.</summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerToys.RepositoryManagerToysInventoryUi")]
public sealed class RepositoryManagerToysInventoryUi : RepositoryBase
{
    public sealed record SlotParameters(TToyInventorySlotType tToyInventorySlotType, Sprite background);

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyInventorySlot controllerToyInventorySlot = Template.Of(ControllerToyInventorySlot.Build);

    /// <summary>The first serves all skins.</summary>
    readonly SlotParameters[] slotParameters =
    [
        new(TToyInventorySlotType.SlotSkinBear, ToySigns.SkinSlot),
        new(TToyInventorySlotType.Weapon0, ToySigns.WeaponSlot),
        new(TToyInventorySlotType.Accessory0, ToySigns.AccessorySlot),
    ];

    /// <summary>
    /// A type that isn't in the table gets the first entry's background, so that entry must stay
    /// the skin one; another skin slot, for example, ends up there.
    /// </summary>
    public Sprite GetBackground(TToyInventorySlotType type) =>
        (Array.FindLast(slotParameters, slot => slot.tToyInventorySlotType == type) ?? slotParameters[0]).background;
}
