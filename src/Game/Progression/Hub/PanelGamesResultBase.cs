/*
 * Runs the result card of a game: setters hand in the game, the level, the state and the amounts,
 * and the buttons read those amounts when they pay out, not when they are wired. Packs are paid
 * for with an ad or with gems, and the gem ones all go through Offer, which checks the balance,
 * spends, grants and reports. Coins are added to the player's items here, while a bought limit or
 * a resume is only announced by an event, for a listener to carry out.
 */
using static KAVRO.Progression.SettingsPrices;
using static KAVRO.Progression.TAnalyticsOpenPlace;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Progression;

/// <summary>
/// The card over a game that stands still. Won, it shows the coins and sells them again; failed, it sells a way to go
/// on; paused, it resumes.
/// </summary>
public abstract partial class PanelGamesResultBase : PanelBase
{
    public enum State { Win, Fail, Pause }
    public enum ViewState { Horizontal, Vertical, VerticalBramblit }
    public enum StepsType { Hearts, AvatarTeam1, Time }

    /// <summary>
    /// Multipliers of resultCoins, used for the labels and the payout alike, so both agree: with 50
    /// coins the packs show and pay 50, 100 and 150.
    /// </summary>
    const int IncreaseResultCoinsPack1 = 1;
    const int IncreaseResultCoinsPack2 = 2;
    const int IncreaseResultCoinsPack3 = 3;
    const float ResumePulseAfter = 0.5f;

    [Set] Animator animator;
    [Set] UiRect container;
    [Set] UiRect winState;
    [Set] UiRect failState;
    [Set] UiRect pauseState;
    [Set] UiRect confetti;
    [Set] UiImage dogWins;
    [Set] UiImage dogFails;
    [Set] UiImage dogWaits;
    [Set] UiText resultCoinsLabel;
    [Set] ButtonAd pack1Button;
    [Set] UiText pack1CoinsLabel1;
    [Set] ButtonControllerScalable pack2Button;
    [Set] UiText pack2CoinsLabel1;
    [Set] UiText pack2GemsLabel1;
    [Set] ButtonControllerScalable pack3Button;
    [Set] UiText pack3CoinsLabel1;
    [Set] UiText pack3GemsLabel1;
    [Set] ButtonAd pack4Button;
    [Set] UiText pack4CoinsLabel1;
    [Set] ButtonControllerScalable pack5Button;
    [Set] UiText pack5CoinsLabel1;
    [Set] UiText pack5GemsLabel1;
    [Set] UiImage[] stepImages;
    [Set] ButtonControllerScalable resumeButton;

    SettingsItems settingsItems;
    KAVRO_Timer? resumeButtonAnimationActivateTimer;
    int resultCoins;
    int addLimitForAd;
    int addLimitForGems;
    TGame tGame;
    int level;

    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;
    public event Action? OnActionResumeGame;

    /// <summary>A way to go on has been paid for: how much, and whether with gems.</summary>
    public event Action<int, bool>? OnActionLimitBought;

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        pack1Button.Offer(ShowAdAction.PanelGamesResult_AddCoins, () => PayAgain(pack1Button, IncreaseResultCoinsPack1));
        Offer(pack2Button, pack2GemsLabel1, PackForGemsType.GamesAddCoins1, PanelGamesResultBase_NotEnough_AddCoins1,
            "PackForGemsCoins1", () => PayAgain(pack2Button, IncreaseResultCoinsPack2));
        Offer(pack3Button, pack3GemsLabel1, PackForGemsType.GamesAddCoins2, PanelGamesResultBase_NotEnough_AddCoins2,
            "PackForGemsCoins2", () => PayAgain(pack3Button, IncreaseResultCoinsPack3));
        // The amount is read when the reward is granted, so SetRestoreLimitAmount may run after
        // this wiring.
        pack4Button.Offer(ShowAdAction.PanelGamesResult_AddLimit, () => OnActionLimitBought?.Invoke(addLimitForAd, false));
        Offer(pack5Button, pack5GemsLabel1, PackForGemsType.GamesAddLimit, PanelGamesResultBase_NotEnough_AddLimit,
            "PackForGemsLimit", () => OnActionLimitBought?.Invoke(addLimitForGems, true));
        resumeButton.OnClickAction += _ => OnActionResumeGame?.Invoke();
    }

    /// <summary>
    /// Reads the price once, so the label, the CanPay check and the charge agree until the panel is
    /// initialized again. The button needs a child named "Price" that is a UiPrice.
    /// </summary>
    void Offer(ButtonController button, UiText label, PackForGemsType type, TAnalyticsOpenPlace notEnough,
        string item, Action grant)
    {
        var price = GetSelector().GetSettings<SettingsPrices>().GetPackForGems(type)!.price;
        label.Text = $"{price}";
        ((UiPrice)button.Node.Find("Price")!).CanPay = () => settingsItems.IfEnough(TItem.Gems, price);
        button.OnClickAction += _ =>
        {
            // The balance is checked at the tap, as it may have changed since the card opened.
            // With too few gems nothing is spent or granted.
            if (!settingsItems.IfEnough(TItem.Gems, price))
            {
                OnActionGemsMore?.Invoke(notEnough);
                return;
            }
            settingsItems.SpendItem(TItem.Gems, price);
            grant();
            GemsSpent.Report($"PanelGamesResultBase_{tGame}_{level}", price, item);
        };
    }

    /// <summary>Each pack pays once.</summary>
    void PayAgain(ButtonController pack, int times)
    {
        settingsItems.AddItem(TItem.Coins, times * resultCoins);
        ManagerMusic.Play(MusicType.coin);
        // Hiding the pack is what stops a second payout; SetCoinsCount brings it back for the next
        // result.
        ShowPack(pack, false);
    }

    /// <summary>
    /// Switches the button's parent, so whatever stands around the button goes with it. Without a
    /// parent nothing happens.
    /// </summary>
    static void ShowPack(ButtonController pack, bool isShown) => pack.Node.Parent?.Object.Active = isShown;

    protected override void EnableInherit()
    {
        animator.SetShown(true);
        resumeButtonAnimationActivateTimer = new KAVRO_Timer().Wait(ResumePulseAfter);
    }

    protected override DisableRules? DisableInherit()
    {
        animator.SetShown(false);
        // Only SetState lights the confetti again, so a card that is reopened for a win needs that
        // call.
        confetti.Object.Active = false;
        return null;
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref resumeButtonAnimationActivateTimer))
            return;
        resumeButton.AttractAttentionAnimationStart(1);
    }

    public void SetTGame(TGame tGame) => this.tGame = tGame;
    public void SetLevel(int level) => this.level = level;

    /// <summary>
    /// At most one of the three groups is shown, and the confetti follows the win.
    /// </summary>
    public void SetState(State state)
    {
        winState.Object.Active = state == State.Win;
        failState.Object.Active = state == State.Fail;
        pauseState.Object.Active = state == State.Pause;
        confetti.Object.Active = state == State.Win;
    }

    /// <summary>
    /// For 40 the label reads "+40" and the packs 40, 80 and 120. For 0 it has no plus, and the
    /// three coin packs are hidden, since a multiple of 0 sells nothing.
    /// </summary>
    public void SetCoinsCount(int value)
    {
        resultCoins = value;
        resultCoinsLabel.Text = value > 0 ? $"+{value}" : $"{value}";
        pack1CoinsLabel1.Text = $"{IncreaseResultCoinsPack1 * value}";
        pack2CoinsLabel1.Text = $"{IncreaseResultCoinsPack2 * value}";
        pack3CoinsLabel1.Text = $"{IncreaseResultCoinsPack3 * value}";
        foreach (var pack in (ButtonController[])[pack1Button, pack2Button, pack3Button])
            ShowPack(pack, value != 0);
    }

    /// <summary>
    /// Call it before pack 4 or 5 can be tapped: both fields start at 0, and that is what the event
    /// would carry.
    /// </summary>
    public void SetRestoreLimitAmount(int forAd, int forGems)
    {
        addLimitForAd = forAd;
        addLimitForGems = forGems;
        pack4CoinsLabel1.Text = $"{forAd}";
        pack5CoinsLabel1.Text = $"{forGems}";
    }
}

public sealed class PanelGamesResultHorizontal : PanelGamesResultBase;
