/*
 * Holds a wheel sector that shows a sticker's progress and remembers the parts it pays. Build lays
 * out the bare template, SetInfo fills in pictures, figures and prize, and
 * PanelQuestWheelOfFortune reads the prize back through the getters when the wheel stops on it.
 * Until SetInfo has run, the getters return default values.
 */
using KAVRO.Customization;

namespace KAVRO.Quests;

/// <summary>A sector that pays parts of a sticker. No wheel has one so far.</summary>
public sealed class ControllerWheelOfFortuneSticker : ControllerUiBase
{
    [Set] UiImage itemIcon;
    [Set] UiImage stickerIcon;
    [Set] UiText cost;
    [Set] UiText addCount;
    ItemType itemType;
    TSticker tSticker;
    int addCountValue;

    public static ControllerWheelOfFortuneSticker Build()
    {
        var sector = new ControllerWheelOfFortuneSticker();
        _ = new UiRect("SectorSticker")
        {
            sector,
            new UiRect(sector.itemIcon = new(), 0, -170, 90, 90),
            new UiRect(sector.stickerIcon = new(), -60, -10, 130, 130),
            new UiRect(sector.addCount = new("", 80), 70, -10, 130, 100),
            new UiRect(sector.cost = new("", 44), 0, -95, 160, 56),
        };
        return sector;
    }

    public ControllerWheelOfFortuneSticker SetInfo(ItemType itemType, TSticker tSticker, Sprite item, Sprite sticker,
        int haveCount, int needCount, int addCount)
    {
        this.itemType = itemType;
        this.tSticker = tSticker;
        addCountValue = addCount;
        itemIcon.Sprite = item;
        stickerIcon.Sprite = sticker;
        // These two counts are for show and aren't kept: 3 and 10 read "3/10". The payout rests on
        // addCount alone, stored above as addCountValue.
        cost.Text = $"{haveCount}/{needCount}";
        this.addCount.Text = $"+{addCount}";
        return this;
    }

    public ItemType GetItemType() => itemType;
    public TSticker GetTSticker() => tSticker;
    public int GetAddCount() => addCountValue;
}
