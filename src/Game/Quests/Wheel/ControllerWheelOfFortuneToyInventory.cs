/*
 * Holds a wheel sector that shows a toy item on a slot background and remembers which item it
 * pays. Build lays out the template, the panel's CreateItemSector fills it through SetInfo, and
 * ListenerWheelStop reads slot type, item and colour back to add the item to the player's
 * inventory.
 */
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>A sector that pays an item for the toys.</summary>
public sealed class ControllerWheelOfFortuneToyInventory : ControllerUiBase
{
    [Set] UiImage slotBackground;
    [Set] UiImage itemIcon;
    TToyInventorySlotType tToyInventorySlotType;
    TToyInventory tToyInventory;
    int colorIndex;

    public static ControllerWheelOfFortuneToyInventory Build()
    {
        var sector = new ControllerWheelOfFortuneToyInventory();
        _ = new UiRect("SectorToyItem")
        {
            sector,
            new UiRect(sector.slotBackground = new(), 0, -56, 196, 196),
            new UiRect(sector.itemIcon = new(), 0, -56, 176, 176),
        };
        return sector;
    }

    public ControllerWheelOfFortuneToyInventory SetInfo(Sprite? item, Sprite slotBackground,
        TToyInventorySlotType tToyInventorySlotType, TToyInventory tToyInventory, int colorIndex)
    {
        // The icon may be null, and the sector then still pays, because the prize rests on the
        // three values stored below.
        itemIcon.Sprite = item;
        this.slotBackground.Sprite = slotBackground;
        this.tToyInventorySlotType = tToyInventorySlotType;
        this.tToyInventory = tToyInventory;
        this.colorIndex = colorIndex;
        return this;
    }

    public TToyInventorySlotType GetTToyInventorySlotType() => tToyInventorySlotType;
    public TToyInventory GetTToyInventory() => tToyInventory;
    public int GetColorIndex() => colorIndex;
}
