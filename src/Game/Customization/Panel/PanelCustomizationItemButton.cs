/*
 * Shows one item of the open element and what stands in the way of having it. The caller sets item
 * and element, then calls one of the ActivateState methods, which all end in Show. Show keeps
 * viewMode and the visible marks in step, while the gift mark is switched separately. A click only
 * reports the item; what follows is left to the listener.
 */
namespace KAVRO.Customization;

/// <summary>One look in the column, with what it takes to get it.</summary>
public sealed class PanelCustomizationItemButton : IconCell
{
    public enum ViewMode { Opened, ClosedAdv, ClosedLvl, ClosedMoney }

    [Set] UiRect additionalAdv;
    [Set] UiRect additionalMoney;
    [Set] UiRect additionalGift;
    [Set] UiText additionalMoneyPrice;
    [Set] UiRect levelInfo;
    [Set] UiText levelInfoText;
    [Set] UiRect lockIcon;
    Enum tItem = TCustomizationElement.None;
    TCustomizationElement tElement;
    ViewMode viewMode;
    /// <summary>
    /// Read by the check that SetPurse installs, as well as being shown.
    /// </summary>
    int price;

    public event Action<Enum>? OnItemSelectAction;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        OnClickAction += _ => OnItemSelectAction?.Invoke(tItem);
        // Hidden at each enabling, so a button used again doesn't keep the gift mark of its
        // earlier item.
        HideGiftIcon();
    }

    public Enum GetTItem() => tItem;
    public TCustomizationElement GetTElement() => tElement;
    public void SetTElement(TCustomizationElement value) => tElement = value;

    public void SetTItem(Enum value)
    {
        tItem = value;
        Object.Name = $"Item{value}";
    }

    /// <summary>Another image shows the icon from now on.</summary>
    public void SetBackground(UiImage image) => background = image;

    public void ActivateStateOpened() => Show(ViewMode.Opened);
    public void ActivateStateCloseAdv() => Show(ViewMode.ClosedAdv);

    public void ActivateStateCloseLvl(int lvl)
    {
        Show(ViewMode.ClosedLvl);
        levelInfoText.Text = $"{lvl}";
    }

    /// <summary>
    /// The check reads the price field when it runs, not when it is installed. SetPurse may
    /// therefore come before ActivateStateClosePrice, and a later price counts too.
    /// </summary>
    public void SetPurse(SettingsItems items) =>
        additionalMoney.Object.Get<PriceLook>()!.CanPay = () => items.IfEnough(TItem.Coins, price);

    public void ActivateStateClosePrice(int price)
    {
        this.price = price;
        Show(ViewMode.ClosedMoney);
        additionalMoneyPrice.Text = $"{price}";
    }

    /// <summary>
    /// At most one of the three marks is visible, and none in Opened. The lock goes with each
    /// closed mode, but only an item closed by level is dimmed, to an alpha of 0.55.
    /// </summary>
    void Show(ViewMode mode)
    {
        viewMode = mode;
        additionalAdv.Object.Active = mode == ViewMode.ClosedAdv;
        additionalMoney.Object.Active = mode == ViewMode.ClosedMoney;
        levelInfo.Object.Active = mode == ViewMode.ClosedLvl;
        lockIcon.Object.Active = mode != ViewMode.Opened;
        background.Colour = Colour.White.WithAlpha(mode == ViewMode.ClosedLvl ? 0.55f : 1);
    }

    public bool IfClosedByLevel() => viewMode == ViewMode.ClosedLvl;
    public bool IfClosedByAdv() => viewMode == ViewMode.ClosedAdv;
    public void ShowGiftIcon() => additionalGift.Object.Active = true;
    public void HideGiftIcon() => additionalGift.Object.Active = false;

    /// <summary>
    /// The pivot lies at 0.41 of the height instead of 0.5, which lifts the face by 0.09 * 172,
    /// about 15 units.
    /// </summary>
    public static PanelCustomizationItemButton Build()
    {
        var button = new PanelCustomizationItemButton();
        // it stands a little above its place, so that the column's foot doesn't cut off the seventh price
        var face = button.Face("Item", 0, 168, 172).Anchor(0.5f, 1).PivotAt(0.5f, 0.41f);
        face.Add(button.lockIcon = new UiSign(Signs.Lock, -60, 62, 52));
        face.Add(button.additionalAdv = new UiSign(Signs.Advert, 50, -56, 74));
        face.Add(button.additionalGift = new UiSign(Signs.Gift, 50, -52, 84));
        face.Add(button.additionalMoney = SaleMarks.Tag("additionalMoney", Signs.Coin, button.additionalMoneyPrice = new(), 22, -60));
        face.Add(button.levelInfo = SaleMarks.Level(button.levelInfoText = new(), 48, -50));
        return button;
    }
}
