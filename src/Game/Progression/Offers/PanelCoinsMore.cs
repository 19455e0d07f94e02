/*
 * Sells coins in three rows: the first for a sponsor break, the other two for gems.
 * InitializeInherit ties the counters to the item settings and wires the rows, so a purchase
 * merely changes the amounts and the counters follow by themselves. When gems are short, or a gem
 * counter is tapped, OnActionGemsMore asks the owner to open the gems offer, which covers this
 * panel until it closes.
 */
using KAVRO.Services;
using static KAVRO.Progression.SettingsPrices;

namespace KAVRO.Progression;

/// <summary>Coins, for a sponsor break or for gems.</summary>
public sealed partial class PanelCoinsMore : PanelOffer
{
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    [Set] ButtonItem buttonCoins;
    [Set] ButtonItem buttonGems1;
    [Set] ButtonItem buttonGems2;
    [Set] ButtonAd pack1Button;
    [Set] ButtonControllerScalable pack2Button;
    [Set] ButtonControllerScalable pack3Button;
    [Set] UiText pack1CoinsLabel1;
    [Set] UiText pack1CoinsLabel2;
    [Set] UiText pack2CoinsLabel1;
    [Set] UiText pack2CoinsLabel2;
    [Set] UiText pack2GemsLabel1;
    [Set] UiText pack3CoinsLabel1;
    [Set] UiText pack3CoinsLabel2;
    [Set] UiText pack3GemsLabel1;
    SettingsPrices settingsPrices;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsPrices = GetSelector().GetSettings<SettingsPrices>();
        foreach (var counter in (ButtonItem[])[buttonCoins, buttonGems1, buttonGems2])
            counter.ActivateAutoUpdate(settingsItems, managerEffects, this);
        buttonGems1.OnClickAction += _ => OnActionGemsMore?.Invoke(TAnalyticsOpenPlace.PanelCoinsMore_Button_Gems1);
        buttonGems2.OnClickAction += _ => OnActionGemsMore?.Invoke(TAnalyticsOpenPlace.PanelCoinsMore_Button_Gems2);

        // The pack must exist in the settings: a missing one fails here, while the panel is set
        // up, and not at a tap.
        var pack1 = settingsPrices.GetPackForAds(PackForAdsType.Coins1)!;
        pack1CoinsLabel1.Text = pack1CoinsLabel2.Text = pack1.addAmount.ToString();
        pack1Button.Offer(SettingsAd.ShowAdAction.PanelCoinsMore_AddCoins,
            () => settingsItems.AddItem(TItem.Coins, pack1.addAmount));

        // Rows and pack types are one apart: row two sells Coins1 and row three Coins2, as the
        // first row is the sponsor's. The names for analytics count the rows.
        Offer(settingsPrices.GetPackForGems(PackForGemsType.Coins1)!, pack2Button, pack2CoinsLabel1, pack2CoinsLabel2, pack2GemsLabel1,
            TAnalyticsOpenPlace.PanelCoinsMore_NotEnough_Pack2, "pack2", "PackForGemsCoins2");
        Offer(settingsPrices.GetPackForGems(PackForGemsType.Coins2)!, pack3Button, pack3CoinsLabel1, pack3CoinsLabel2, pack3GemsLabel1,
            TAnalyticsOpenPlace.PanelCoinsMore_NotEnough_Pack3, "pack3", "PackForGemsCoins3");
    }

    /// <summary>
    /// Fills a row's texts and wires its button. CanPay and the tap ask for the balance anew, so
    /// gems gained while the panel is open count at once. With 20 gems and a price of 25, a tap
    /// spends nothing and raises OnActionGemsMore with the row's own place.
    /// </summary>
    void Offer(PackForGems pack, ButtonController button, UiText coins1, UiText coins2, UiText gems,
        TAnalyticsOpenPlace notEnough, string name, string item)
    {
        coins1.Text = coins2.Text = pack.addAmount.ToString();
        gems.Text = pack.price.ToString();
        ((UiPrice)button.Node.Find("Price")!).CanPay = () => settingsItems.IfEnough(TItem.Gems, pack.price);
        button.OnClickAction += _ =>
        {
            if (!settingsItems.IfEnough(TItem.Gems, pack.price))
            {
                OnActionGemsMore?.Invoke(notEnough);
                return;
            }
            settingsItems.SpendItem(TItem.Gems, pack.price);
            settingsItems.AddItem(TItem.Coins, pack.addAmount);
            ManagerAnalytic.Send(TAnalytics.panel_coins_more_button_buy, ("pack", name), ("Place", openPlace));
            GemsSpent.Report(openPlace, pack.price, item);
        };
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // Counters ignore changes while their panel is disabled, as it is under the gems offer.
        // Without this refresh they would come back with the old amounts.
        foreach (var counter in (ButtonItem[])[buttonCoins, buttonGems1, buttonGems2])
            counter.UpdateViewItems(settingsItems);
    }

    public void SendAnalyticsOpenEvent(TAnalyticsOpenPlace[] openPlace, string prefix) =>
        SendAnalyticsOpenEvent(TAnalytics.panel_coins_more_open, openPlace, prefix);
}
