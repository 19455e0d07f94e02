/*
 * Shows a player's steps and sells more of them for an advert or for gems. Initialize comes first:
 * it stores the item settings, labels both packs and hooks up their buttons. From then on
 * UpdateView refreshes timer and count once a second, while either pack ends in AddSteps, which
 * refreshes the count at once.
 */
using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>The head of a board: the steps left, the time until more grow back, and two packs that add some.</summary>
public sealed partial class StepsLine : Component
{
    const float UpdateSeconds = 1;

    [Set] UiText stepsCount;
    [Set] UiRect addStepsTimer;
    [Set] UiText addStepsTimerStepAmount;
    [Set] UiText addStepsTimerTimerText;
    [Set] ButtonAd pack1Button;
    [Set] UiText pack1StepsLabel1;
    [Set] ButtonControllerScalable pack2Button;
    [Set] UiText pack2StepsLabel1;
    [Set] UiText pack2GemsLabel1;
    [Set] UiPrice pack2Price;
    [Set] UiRect paw;

    readonly KAVRO_Timer updateViewHeaderDelayTimer = new();
    /// <summary>
    /// Both are unset until Initialize, and every update of the view reads them.
    /// </summary>
    ActivitySteps steps;
    SettingsItems settingsItems;

    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    /// <param name="place">What analytics calls the screen on which gems were spent.</param>
    /// <param name="item">And what it calls the pack.</param>
    public void Initialize(SelectorBase selector, ActivitySteps steps, string place, string item = "PackForGemsStepsAdditional")
    {
        this.steps = steps;
        settingsItems = selector.GetSettings<SettingsItems>();
        var prices = selector.GetSettings<SettingsPrices>();

        // Prices must hold both packs; a missing one fails at its label.
        var forAd = prices.GetPackForAds(steps.PackForAds)!;
        pack1StepsLabel1.Text = $"+{forAd.addAmount}";
        pack1Button.Offer(steps.ShowAdAction, () => AddSteps(forAd.addAmount));

        var forGems = prices.GetPackForGems(steps.PackForGems)!;
        pack2StepsLabel1.Text = $"+{forGems.addAmount}";
        pack2GemsLabel1.Text = $"{forGems.price}";
        // Asked anew at each call, so the answer follows the gems held at that moment.
        pack2Price.CanPay = () => settingsItems.IfEnough(TItem.Gems, forGems.price);
        // Adds a handler each time, so a second Initialize would make one tap buy twice.
        pack2Button.OnClickAction += _ => Buy(forGems, place, item);
        UpdateView();
    }

    void Buy(SettingsPrices.PackForGems pack, string place, string item)
    {
        // Too few gems: the listener is told where to lead the player, and nothing is spent or
        // reported.
        if (!settingsItems.IfEnough(TItem.Gems, pack.price))
        {
            OnActionGemsMore?.Invoke(steps.NotEnoughGems);
            return;
        }
        settingsItems.SpendItem(TItem.Gems, pack.price);
        AddSteps(pack.addAmount);
        GemsSpent.Report(place, pack.price, item);
    }

    void AddSteps(int amount)
    {
        // Added steps go to their own item, not to Base, whose regrowth is reckoned against a
        // maximum.
        settingsItems.AddItem(steps.Additional, amount);
        UpdateViewHeader();
        paw.Object.GetOrAdd<ModifierScaleChangeJelly>().ActivateAttractAttentionOnce(2);
        ManagerMusic.Play(MusicType.PurchaseGems);
    }

    /// <summary>To be called at every physics step; it looks once a second.</summary>
    public void UpdateView()
    {
        if (!updateViewHeaderDelayTimer.IfReady())
            return;
        updateViewHeaderDelayTimer.Wait(UpdateSeconds);
        var left = settingsItems.RestoreItemGetSecondsLeft(steps.Base);
        // With no seconds left nothing is growing back, and the timer is hidden.
        addStepsTimer.Object.Active = left > 0;
        if (left > 0 && settingsItems.GetItemsRestore(steps.Base) is { } rule)
        {
            // Promises no more than fits: with 18 of 20 held and 5 to restore, it shows +2.
            var room = rule.amountMax - settingsItems.GetItem(steps.Base);
            addStepsTimerTimerText.Text = left.ToClock(2);
            addStepsTimerStepAmount.Text = $"+{Math.Min(rule.restoreAmount, room)}";
        }
        // Also picks up steps spent or won elsewhere, within a second.
        UpdateViewHeader();
    }

    public void UpdateViewHeader() => stepsCount.Text = $"{steps.GetCount(settingsItems)}";

    public void AttractAttentionPack() => pack2Button.AttractAttention();

    public void AttractAttentionNoSteps()
    {
        AttractAttentionPack();
        stepsCount.Object.GetOrAdd<ModifierColorAlarm>().Activate(stepsCount);
    }
}
