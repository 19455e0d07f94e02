/*
 * Hands out a present and runs its opening from start to close. The setters for the toy and the
 * place must be called first, since InitializeInherit reads both: it opens the panel, pays the
 * coins and gems, and picks and saves the content before the box is opened. A tap or the timer
 * then leads to ListenerGiftClickAction, which bursts the box and starts the closing timer. When
 * that runs out, FixedUpdateInherit raises OnCloseAction. Destroying the module destroys the panel
 * with it.
 */
using KAVRO.Services;
using KAVRO.Toys;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Customization;

/// <summary>A present: coins, gems, and a look or a toy's item in the box. It opens and closes by itself, too.</summary>
public sealed class ModuleCustomizationGift : ModuleBase
{
    public sealed record ResultGift(TToyInventory tToyInventory, TToyInventorySlotType tToyInventorySlotType, int colorIndex);

    /// <summary>
    /// Paid on every gift. When the box has neither a look nor a toy's item, Coins is paid a second
    /// time as its content, so the player gets 30 coins and 2 gems.
    /// </summary>
    const int Coins = 15;
    const int Gems = 2;
    const float AutoClickDelay = 4;
    /// <summary>
    /// Counted from the opening of the box, not from the start of the module.
    /// </summary>
    const float AutoCloseDelay = 3;
    const float ViewDelay = 0.5f;

    /// <summary>What the first levels bring, unless the player has it already.</summary>
    static readonly Dictionary<int, (TCustomization Target, TCustomizationElement Element, Enum Item)> levelGifts = new()
    {
        [2] = (TCustomization.Kitchen, TCustomizationElement.Table, SettingsCustomizationKitchen.TTable.Table3),
        [3] = (TCustomization.Bedroom, TCustomizationElement.Wardrobe, SettingsCustomizationBedroom.TWardrobe.Wardrobe2),
        [4] = (TCustomization.Yard, TCustomizationElement.Fence, SettingsCustomizationYard.TFence.Fence4),
    };

    /// <summary>
    /// Stays null for a toy's gift, and also when no look could be drawn; both can end in coins.
    /// </summary>
    CustomizationInfo? customizationInfo;
    PanelLevelUpGift panelLevelUpGift;
    KAVRO_Timer? autoClickGiftTimer;
    KAVRO_Timer? autoCloseTimer;

    TAnalyticsOpenPlace tAnalyticsOpenPlace;
    SettingsToys.Toy? toy;
    /// <summary>
    /// Set only when a toy's item was given, so listeners of OnCloseAction get null after a look or
    /// coins.
    /// </summary>
    ResultGift? resultGift;

    /// <summary>With the toy's item, if that was in the box.</summary>
    public event Action<ResultGift?>? OnCloseAction;

    /// <summary>Before it begins: the box holds an item for this toy.</summary>
    public void SetGiftForToys(SettingsToys.Toy? toy) => this.toy = toy;

    /// <summary>Before it begins.</summary>
    public void SetTAnalyticsOpenPlace(TAnalyticsOpenPlace place) => tAnalyticsOpenPlace = place;

    /// <summary>The look that was in the box; none when it held coins.</summary>
    public CustomizationInfo? GetCustomizationInfo() => customizationInfo;

    protected override void InitializeInherit()
    {
        autoClickGiftTimer = new KAVRO_Timer().Wait(AutoClickDelay);
        panelLevelUpGift = GetSelector().InterfaceCanvas.OpenPanel<PanelLevelUpGift>();
        var items = GetSelector().GetSettings<SettingsItems>();
        items.AddItem(TItem.Coins, Coins);
        items.AddItem(TItem.Gems, Gems);
        panelLevelUpGift.Enable();
        panelLevelUpGift.SetMoney(Coins, Gems);
        panelLevelUpGift.OnGiftClickAction += ListenerGiftClickAction;

        var toyItems = GetSelector().Repository<RepositoryManagerToysInventory>();
        // A toy rules out a look: if nothing can be drawn for the toy, the box falls through to
        // coins, not to a look.
        customizationInfo = toy == null ? DrawLook() : null;
        if (customizationInfo != null)
            Give(customizationInfo);
        else if (toy != null && GetSelector().GetSettings<SettingsToysInventory>().GetRandomGift(toy, toyItems) is { } item)
            Give(new ResultGift(item.tToyInventory, item.tToyInventorySlotType, item.colorIndex), toyItems);
        else
        {
            panelLevelUpGift.SetMoneyGift(Coins);
            items.AddItem(TItem.Coins, Coins);
            panelLevelUpGift.ActivateGiftView(ViewDelay);
        }
        ManagerAnalytic.Send(toy == null ? TAnalytics.gift : TAnalytics.gift_toy, ("Place", tAnalyticsOpenPlace));
    }

    CustomizationInfo? DrawLook()
    {
        var looks = GetSelector().GetSettings<SettingsCustomization>();
        var level = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel();
        // The level's own gift wins only while it is closed and has a price. On level 2 that is
        // Table3; once that is open, or on a level without an entry, a random closed look is
        // drawn.
        return levelGifts.TryGetValue(level, out var gift)
            && looks.GetCustomizationInfo(gift.Target, gift.Element, gift.Item) is { opened: false, price: > 0 } look
            ? look
            : looks.GetRandomCustomization(new() { onlyClosed = true });
    }

    void Give(CustomizationInfo look)
    {
        // Saved before the pictures are asked for, so the player keeps the look even if the module
        // goes before they come.
        GetSelector().GetSettings<SettingsCustomization>().SaveMakeCustomizationOpened(look.tCustomization, look.tItem);
        var icons = GetSelector().Repository<RepositoryPanelCustomization>();
        icons.GetElementIcon(this, look.tElement, element =>
            icons.GetItemIcon(this, look.tCustomization, look.tElement, look.tItem, item =>
            {
                // The pictures come through callbacks, one after the other, and the panel may be
                // on its way out by then.
                if (IfRequestForDestroy())
                    return;
                panelLevelUpGift.SetGiftIcons(element, item);
                // Covers pictures that come late. If the box burst at 1 s and they arrive at 2 s,
                // the check at 1.5 s finds no content, and this one shows it at 2.5 s.
                panelLevelUpGift.ActivateGiftView(ViewDelay);
            }));
    }

    void Give(ResultGift item, RepositoryManagerToysInventory toyItems)
    {
        resultGift = item;
        GetSelector().GetSettings<SettingsToysInventory>().AddNewItem(item.tToyInventory, item.tToyInventorySlotType, item.colorIndex);
        panelLevelUpGift.SetGiftToys(
            GetSelector().Repository<RepositoryManagerToysInventoryUi>().GetBackground(item.tToyInventorySlotType),
            toyItems.GetIcon(item.tToyInventory, item.colorIndex));
        panelLevelUpGift.ActivateGiftView(ViewDelay);
    }

    protected override void DestroyInherit() => panelLevelUpGift.Destroy();

    public void ListenerGiftClickAction()
    {
        // The box bursts once: a further tap would otherwise start the closing time afresh.
        if (panelLevelUpGift.IfGiftExplosionState())
            return;
        // A tap by hand also cancels the automatic one.
        autoClickGiftTimer = null;
        panelLevelUpGift.ActivateExplosion();
        panelLevelUpGift.ActivateGiftView(ViewDelay);
        autoCloseTimer = new KAVRO_Timer().Wait(AutoCloseDelay);
    }

    protected override void FixedUpdateInherit()
    {
        if (autoClickGiftTimer?.IfReady() == true)
            ListenerGiftClickAction();
        if (!KAVRO_Timer.IfRunOut(ref autoCloseTimer))
            return;
        // Only tells that the time is up; the module doesn't destroy itself here.
        OnCloseAction?.Invoke(resultGift);
    }
}
