/*
 * Carries a look from the tap to the purchase, for both the pet and the rooms. A derived class
 * sets the target and opens the panel, whose events come back here: an item tap shows the look and
 * offers a save button of the fitting kind, and a tap on that button pays by coins, by advert or
 * not at all. All three ways end in SaveCustomizationAsActive, which stores the choice and updates
 * the panel. Beside this runs a lead, a look the player is guided to, which lasts until something
 * is kept or a look already in use is tapped.
 */
using KAVRO.Quests;
using KAVRO.Services;
using static KAVRO.Customization.PanelCustomization;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;
using SaveButton = KAVRO.Customization.PanelCustomizationSelectedItemSaveButtonBase;

namespace KAVRO.Customization;

/// <summary>Trying looks and buying them. A tap only shows a look; its save button pays for it and keeps it.</summary>
/// <param name="isAdvMulti">One advert opens an item of each element.</param>
public abstract class ModuleCustomizationSelectBase(
    TAnalyticsOpenPlace coinsButtonPlace, TAnalyticsOpenPlace notEnoughPlace, bool isAdvMulti) : ModuleBase
{
    const SettingsAd.ShowAdAction Advert = SettingsAd.ShowAdAction.CustomizationBuy;
    const float FireworkScale = 3;

    readonly record struct Firework(float Shift, float Delay, Colour Colour);

    static readonly Firework[] fireworksForSaving = [new(0, 0, Palette.Go.Bottom)];
    /// <summary>
    /// The delays make the bursts go off one after another across the button: shift -135 at once, 0
    /// after 0.5, 135 after 1.
    /// </summary>
    static readonly Firework[] fireworksForBuying =
    [
        new(-135, 0, Palette.Coin.Top),
        new(0, 0.5f, Palette.Pink.Bottom),
        new(135, 1, Palette.Blue.Bottom),
    ];

    protected PanelCustomization? panelCustomization;
    protected TCustomization tCustomizationCurrent;
    /// <summary>
    /// Null when there is no lead. It is kept here as well as in the panel because it may be set
    /// before the panel exists; CreatePanelCustomization then passes it on.
    /// </summary>
    CustomizationInfo? customizationMustBuy;
    /// <summary>
    /// Means something only while customizationMustBuy is set; EndLead leaves it as it was.
    /// </summary>
    bool isCustomizationMustBuyGift;

    public event Action? OnCloseClickAction;
    public event Action<TAnalyticsOpenPlace>? OnActionMoreCoins;

    protected SettingsCustomization Settings => GetSelector().GetSettings<SettingsCustomization>();
    protected ManagerCustomization Looks => GetSelector().GetManager<ManagerCustomization>(true);
    ManagerEffectsSpritesAnimation Effects => GetSelector().GetManager<ManagerEffectsSpritesAnimation>();

    protected override void DestroyInherit()
    {
        panelCustomization?.Destroy();
        panelCustomization = null;
    }

    /// <summary>
    /// Call it only after tCustomizationCurrent is set, because the panel is activated for that
    /// target.
    /// </summary>
    protected void CreatePanelCustomization()
    {
        var panel = GetSelector().InterfaceCanvas.OpenPanel<PanelCustomization>();
        panelCustomization = panel;
        panel.Enable();
        panel.ActivateCustomization(tCustomizationCurrent);
        panel.OnElementSelectAction += ListenerElementSelectAction;
        panel.OnItemSelectAction += ListenerItemSelectAction;
        panel.OnSaveButtonClickAction += ListenerSaveButtonClickAction;
        // Forwarded through lambdas that read the module's event at the click, so handlers added
        // after the panel opened are called too.
        panel.OnCloseClickAction += () => OnCloseClickAction?.Invoke();
        panel.OnActionMoreCoins += () => OnActionMoreCoins?.Invoke(coinsButtonPlace);
        if (customizationMustBuy != null)
            panel.SetCustomizationMustBuy(customizationMustBuy, isCustomizationMustBuyGift);
        Effects.PreLoadEffect(TSpriteAnimation.Firework1);
    }

    public void SetCustomizationGift(CustomizationInfo value) => LeadTo(value, isGift: true);
    public void SetCustomizationMustBuy(CustomizationInfo value) => LeadTo(value, isGift: false);

    void LeadTo(CustomizationInfo value, bool isGift)
    {
        customizationMustBuy = value;
        isCustomizationMustBuyGift = isGift;
        panelCustomization?.SetCustomizationMustBuy(value, isGift);
    }

    /// <summary>
    /// Clears the module's copy and the panel's together; if one stayed, the lead would go on or
    /// return with the next panel.
    /// </summary>
    void EndLead(PanelCustomization panel)
    {
        customizationMustBuy = null;
        panel.ClearCustomizationMustBuy();
    }

    public void AttractAttentionLevel() => panelCustomization?.AttractAttentionLevel();
    public void HideAllElements() => panelCustomization?.HideAllElements();
    public void ShowAllElements() => panelCustomization?.ShowAllElements();

    public static bool IfAdvAvailable()
    {
        // Stays false unless the ad manager exists and answers true.
        var isReady = false;
        Log.Guard(() => isReady = GameEngineBase.GetManagerGlobal<ManagerAd>()?.IfAdReady(Advert) == true);
        return isReady;
    }

    // --- trying

    protected virtual void ListenerElementSelectAction(TCustomization tCustomization, TCustomizationElement tElement) { }

    /// <summary>The look has just been put on: something answers the tap.</summary>
    protected abstract void ShowOff(CustomizationInfo info);

    /// <summary>
    /// The cases are tried in order: level, already in use, opened or free, advert, coins. A closed
    /// look at 200 coins that allows adverts gets an advert button with price 0 while an advert is
    /// ready, and a coin button with 200 when none is.
    /// </summary>
    void ListenerItemSelectAction(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem)
    {
        if (panelCustomization is not { } panel || Settings.GetCustomizationInfo(tCustomization, tElement, tItem) is not { } info)
            return;
        // A look of level 5 is refused at level 4 and allowed at level 5. The refusal only draws
        // attention to the level; the look isn't put on. Looks already opened skip this test.
        if (!info.opened && GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel() < info.lvl)
        {
            panel.AttractAttentionLevel();
            return;
        }
        if (Settings.IfCurrentCustomization(tCustomization, tElement, tItem))
        {
            // This look is the stored one, so there is nothing to save, and a button left from
            // another look of the same element would save the wrong one.
            panel.RemoveSaveCustomizationButton(tElement);
            if (customizationMustBuy != null)
            {
                ReportBought(info);
                // no save button will come to end the lead
                EndLead(panel);
            }
        }
        else if (info.opened || info.price == 0)
            panel.AddSaveCustomizationButton(TSaveCustomizationButton.Save, tElement, tItem, 0);
        else if (info.openForAdv && IfAdvAvailable())
            panel.AddSaveCustomizationButton(isAdvMulti ? TSaveCustomizationButton.Multi : TSaveCustomizationButton.Adv, tElement, tItem, 0);
        else
            panel.AddSaveCustomizationButton(TSaveCustomizationButton.Money, tElement, tItem, info.price);
        // Showing comes before ShowOff, which in a room moves the piece that is on show at that
        // moment.
        Looks.ShowCustomization(tCustomization, tElement, tItem);
        ShowOff(info);
    }

    // --- keeping

    void ListenerSaveButtonClickAction(SaveButton button)
    {
        // A button that is neither for coins nor for a plain save is an advert button. Readiness
        // is asked again because the advert may have gone since the button was made; then the
        // offers change to coins and nothing is saved.
        if (button is PanelCustomizationSelectedItemMoney money)
            BuyForCoins(money);
        else if (button is PanelCustomizationSelectedItemSave)
            SaveCustomizationAsActive(button, alreadyOpened: true);
        else if (IfAdvAvailable())
            BuyForAdvert(button);
        else
            SwitchAllAdvItemsToMoney();
    }

    void BuyForCoins(PanelCustomizationSelectedItemMoney button)
    {
        var items = GetSelector().GetSettings<SettingsItems>();
        var price = button.GetPrice();
        // When coins are short, the look stays on and its button stays in place, so the player can
        // try again after getting more.
        if (!items.IfEnough(TItem.Coins, price))
        {
            OnActionMoreCoins?.Invoke(notEnoughPlace);
            return;
        }
        // Read before saving, which removes the button. First needs a button with at least one
        // item.
        var (element, item) = button.GetItemsList().First();
        SaveCustomizationAsActive(button, alreadyOpened: false);
        items.SpendItem(TItem.Coins, price);
        ManagerAnalytic.Send(TAnalytics.coins_spend,
            ("Place", $" ModuleCustomization_{tCustomizationCurrent}"), ("Spend", price), ("Item", $"{element}_{item}"));
    }

    /// <summary>The items are given however the advert ends, and also when it can't be shown.</summary>
    void BuyForAdvert(SaveButton button)
    {
        try
        {
            GameEngineBase.ManagerGlobal<ManagerAd>().ShowAd(Advert, (_, _) =>
            {
                // The module may be closing by the time the advert ends; then the callback touches
                // neither the settings nor the panel.
                if (IfRequestForDestroy())
                    return;
                GetSelector().GetSettings<SettingsQuests>().ResetQuestCustomizationHomeBuyTimer();
                SaveCustomizationAsActive(button, alreadyOpened: false);
            });
        }
        catch (Exception error)
        {
            Log.Warning($"The advert for a look failed: {error.Message}");
            SaveCustomizationAsActive(button, alreadyOpened: false);
        }
    }

    /// <summary>
    /// With alreadyOpened the items only become active; without it they are also stored as opened
    /// and redrawn in the panel. Nothing at all happens when the panel is gone or the button is
    /// disabled.
    /// </summary>
    void SaveCustomizationAsActive(SaveButton button, bool alreadyOpened)
    {
        if (panelCustomization is not { } panel || !button.IfEnabled())
            return;
        EndLead(panel);
        // The fireworks take their parent and position from the button, so this must come before
        // its removal.
        Celebrate(button, alreadyOpened ? fireworksForSaving : fireworksForBuying);
        // Fetched once, since the button is gone when the second loop needs the items.
        var saved = button.GetItemsList();
        foreach (var (element, item) in saved)
        {
            Settings.SaveMakeCustomizationActive(tCustomizationCurrent, element, item);
            if (alreadyOpened)
                continue;
            Settings.SaveMakeCustomizationOpened(tCustomizationCurrent, item);
            panel.UpdateItemViewToOpened(item);
        }
        panel.RemoveSaveCustomizationButton(button);
        // The advert just used may have been the last one ready; the remaining advert offers then
        // turn into coin offers.
        if (!alreadyOpened && !IfAdvAvailable())
            SwitchAllAdvItemsToMoney();
        // A second round, after everything is stored: an info is a snapshot, so only one asked for
        // now has opened set for new purchases. A button with several elements shows off and
        // reports each.
        foreach (var (element, item) in saved)
            if (Settings.GetCustomizationInfo(tCustomizationCurrent, element, item) is { } info)
            {
                ShowOff(info);
                ReportBought(info);
            }
    }

    void Celebrate(SaveButton button, Firework[] fireworks)
    {
        foreach (var (shift, delay, colour) in fireworks)
            Effects.GetControllerEffectsUi(TSpriteAnimation.Firework1)
                .SetParent(button.Node.Parent!)
                .SetLocalScale(new(FireworkScale))
                .SetLocalPosition(button.Node.LocalPosition + new Vector3(shift, 0, 0))
                .SetColor(colour)
                .SetActivateDelay(delay)
                .SetDestroyOnFinalSpriteShownAction(true);
    }

    /// <summary>
    /// Gives the looks locked behind an advert their coin price, then removes the advert save
    /// buttons. The player must tap a look again to get a coin button for it.
    /// </summary>
    void SwitchAllAdvItemsToMoney()
    {
        if (panelCustomization is not { } panel)
            return;
        foreach (var button in panel.GetAllItemsView().Where(button => button.IfClosedByAdv()))
            if (Settings.GetCustomizationInfo(tCustomizationCurrent, button.GetTElement(), button.GetTItem()) is { } info)
                button.ActivateStateClosePrice(info.price);
        panel.RemoveAllSaveCustomizationsButtonForAdv();
    }

    /// <summary>
    /// Runs for every look that is kept, also one opened long ago, and for a tap on the look in use
    /// while a lead is on.
    /// </summary>
    static void ReportBought(CustomizationInfo info) =>
        Log.Guard(() => ManagerQuests.Running?.CheckQuestComplete(new(TQuest.CustomizationBuy) { customizationInfo = info }));
}
