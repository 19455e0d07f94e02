/*
 * Runs the dealings of the sticker list, from opening it to acting on taps. ActivateStickers notes
 * the item type and starts a timer; once that has run out, FixedUpdateInherit enables the panel
 * and fills it. Taps then come back through ListenerStickerClickAction, which goes by the card's
 * sell type to wear, take off, buy or report what is lacking. Coins and ownership are settled
 * here, but the choice of what to wear is only announced through OnStickerSelectAction and not
 * saved by this class.
 */
using static KAVRO.Customization.ControllerCustomizationSelectSticker;

namespace KAVRO.Customization;

/// <summary>The list of one thing's stickers: a tap buys one, puts it on, or takes it off.</summary>
public sealed class ModuleCustomizationSelectSticker : ModuleBase
{
    PanelCustomizationSelectSticker panelCustomizationSelectSticker;
    SettingsSelectSticker settingsSelectSticker;
    ItemType itemType;
    KAVRO_Timer? activateStickersTimer;
    bool isCanShowButtonGuestHiking;

    /// <summary>What the thing is to wear; nothing when its sticker is taken off.</summary>
    public event Action<ControllerCustomizationSelectSticker?, ItemType>? OnStickerSelectAction;
    public event Action<TAnalyticsOpenPlace>? OnActionMoreMoney;
    public event Action? OnActionLockedByLevel;
    public event Action? OnActionNotEnoughParts;

    protected override void InitializeInherit()
    {
        panelCustomizationSelectSticker = GetSelector().Panel<PanelCustomizationSelectSticker>();
        panelCustomizationSelectSticker.OnClickAction += ListenerStickerClickAction;
        settingsSelectSticker = GetSelector().GetSettings<SettingsSelectSticker>();
    }

    protected override void DestroyInherit()
    {
        // With the timer gone and the handler off, neither a pending wait nor a tap on the panel
        // can reach this module again.
        activateStickersTimer = null;
        panelCustomizationSelectSticker.OnClickAction -= ListenerStickerClickAction;
        panelCustomizationSelectSticker.Disable();
    }

    public void ActivateStickers(ItemType itemType, float delay, bool canShowButtonGuestHiking)
    {
        this.itemType = itemType;
        isCanShowButtonGuestHiking = true;
        // A second call during the wait replaces the timer, so the delay starts again and only the
        // later item type is shown.
        activateStickersTimer = new KAVRO_Timer().Wait(delay);
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref activateStickersTimer))
            return;
        panelCustomizationSelectSticker.Enable();
        panelCustomizationSelectSticker.ShowStickers(itemType);
    }

    /// <summary>A list that hasn't come yet waits, too.</summary>
    public void HideAllElements()
    {
        activateStickersTimer?.Pause();
        panelCustomizationSelectSticker.Object.Active = false;
    }

    public void ShowAllElements()
    {
        activateStickersTimer?.Resume();
        panelCustomizationSelectSticker.Object.Active = true;
    }

    void ListenerStickerClickAction(ControllerCustomizationSelectSticker entry)
    {
        switch (entry.GetTSellType())
        {
            case SellType.SOLD:
                PutOn(entry);
                break;
            case SellType.ACTIVE:
                panelCustomizationSelectSticker.ResetSelected();
                // Null means that nothing is worn. The card is already back to SOLD, so another
                // tap on it puts the sticker on again.
                OnStickerSelectAction?.Invoke(null, itemType);
                break;
            // Catches stickers above the player's level first, so that Buy is reached only when
            // the level is met.
            case SellType.FOR_MONEY when entry.IfLockedByLevel():
                OnActionLockedByLevel?.Invoke();
                break;
            case SellType.FOR_MONEY:
                Buy(entry);
                break;
            case SellType.FOR_PARTS:
                // The two checks are independent: a card that lacks both level and parts can raise
                // both events.
                if (entry.IfLockedByLevel())
                    OnActionLockedByLevel?.Invoke();
                if (entry.IfNotEnoughParts() && isCanShowButtonGuestHiking)
                    OnActionNotEnoughParts?.Invoke();
                break;
        }
    }

    void Buy(ControllerCustomizationSelectSticker entry)
    {
        // ByuSticker takes no coins, so the price is checked and spent here before it is called.
        // With 20 coins and a price of 30, OnActionMoreMoney is raised, and neither the purse nor
        // the sticker changes.
        var items = GetSelector().GetSettings<SettingsItems>();
        if (!items.IfEnough(TItem.Coins, entry.GetNeedMoney()))
        {
            OnActionMoreMoney?.Invoke(TAnalyticsOpenPlace.ModuleCustomizationSelectSticker_NotEnough_Coins);
            return;
        }
        items.SpendItem(TItem.Coins, entry.GetNeedMoney());
        settingsSelectSticker.ByuSticker(entry.GetItemType(), entry.GetTSticker());
        PutOn(entry);
    }

    void PutOn(ControllerCustomizationSelectSticker entry)
    {
        // Has to come before ActivateState: afterwards it would find the new card ACTIVE as well
        // and turn it back to SOLD.
        panelCustomizationSelectSticker.ResetSelected();
        entry.ActivateState(SellType.ACTIVE);
        OnStickerSelectAction?.Invoke(entry, itemType);
    }
}
