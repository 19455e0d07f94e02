/*
 * Collects items of several elements on one button, so that a single advert stands for them
 * together. itemInfoList is the source of truth, and each change to it is followed by
 * PositionateEntities, which redraws the icon slots from it. The order in the list is the order of
 * the slots.
 */
namespace KAVRO.Customization;

/// <summary>One advert for an item of each element.</summary>
public sealed class PanelCustomizationSelectedItemAdvMulti()
    : PanelCustomizationSelectedItemSaveButtonBase(PanelCustomization.TSaveCustomizationButton.Multi)
{
    sealed record ItemInfo(TCustomizationElement tElement, Enum tItem, Sprite? icon);

    /// <summary>
    /// Four slots are drawn; a fifth item would be held and returned by GetItemsList, but have no
    /// icon.
    /// </summary>
    readonly UiImage[] itemIcons = [new(), new(), new(), new()];
    readonly List<ItemInfo> itemInfoList = [];

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // A button used again must not bring back the items of its earlier use.
        itemInfoList.Clear();
        PositionateEntities();
    }

    public override void AddItem(Enum tItem, TCustomizationElement tElement, Sprite? icon)
    {
        // An element already in the list is replaced in place, so its icon keeps its slot. This
        // also keeps elements unique, without which ToDictionary in GetItemsList would throw.
        var index = itemInfoList.FindIndex(info => info.tElement == tElement);
        if (index < 0)
            itemInfoList.Add(new(tElement, tItem, icon));
        else
            itemInfoList[index] = new(tElement, tItem, icon);
        PositionateEntities();
    }

    /// <summary>
    /// The items behind the removed one move up a slot.
    /// </summary>
    public void RemoveItem(TCustomizationElement tElement)
    {
        itemInfoList.RemoveAll(info => info.tElement == tElement);
        PositionateEntities();
    }

    public override Dictionary<TCustomizationElement, Enum> GetItemsList() =>
        itemInfoList.ToDictionary(info => info.tElement, info => info.tItem);

    public void PositionateEntities()
    {
        for (var sid = 0; sid < itemIcons.Length; sid++)
            if (sid < itemInfoList.Count)
                EnableItemIcon(sid, itemInfoList[sid].icon);
            else
                DisableItemIcon(sid);
    }

    /// <summary>
    /// An index outside the four slots is ignored.
    /// </summary>
    public void EnableItemIcon(int sid, Sprite? icon)
    {
        if (itemIcons.ElementAtOrDefault(sid) is { } image)
            ShowIcon(image, icon);
    }

    /// <summary>The empty slot stays in sight: it tells that more fits in.</summary>
    public void DisableItemIcon(int sid) => EnableItemIcon(sid, null);

    public static PanelCustomizationSelectedItemAdvMulti Build()
    {
        var button = new PanelCustomizationSelectedItemAdvMulti();
        var face = button.Face(200, Palette.Violet);
        // Two columns and two rows, 82 apart: slots 0 to 3 stand at (-84, 45), (-2, 45), (-84,
        // -37) and (-2, -37).
        foreach (var (i, icon) in button.itemIcons.Index())
            face.Add(Slot(icon, -84 + i % 2 * 82, 45 - i / 2 * 82, 80));
        face.Add(new UiSign(Signs.Advert, 84, 4, 86));
        return button;
    }
}
