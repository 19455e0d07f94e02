/*
 * Keeps the bar in step with the player's level, experience and gems, and passes taps on as
 * events. Two kinds of movement are layered: enabling and disabling slide the whole bar, while
 * ActivateState slides its elements singly, by state and quest progress. UpdateInherit runs the
 * delayed state changes and gains, and FixedUpdateInherit refreshes the level about once a second.
 * SetViewState has to come after initialization, which records the resting places, and before
 * enabling, which slides the bar according to it.
 */
using KAVRO.Quests;
using KAVRO.Services;
using static KAVRO.Progression.TAnalyticsOpenPlace;

namespace KAVRO.Progression;

/// <summary>
/// The bar at the upper left: level and experience, coins, gems, moneybox, and experience for gems. What the first tasks
/// haven't led to yet stays out of sight. Its scene opens what its buttons ask for.
/// </summary>
public sealed partial class PanelLevel : PanelBase
{
    /// <summary>
    /// Default shows what the quests have led to, AddExp only the level and its bar, Hidden none of
    /// the elements.
    /// </summary>
    public enum State { Hidden, Default, AddExp }

    /// <summary>Where the bar stands; <see cref="GameSceneVerticalBramblit"/> is a game played with the screen turned.</summary>
    public enum ViewState { Default, GameSceneVerticalBramblit, JourneyScene }

    /// <summary>A gain of one point that waits for its moment.</summary>
    sealed record ActionAddExpDelayHolder(UiRect? effectMoveFrom, KAVRO_Timer delayTimer);

    /// <summary>
    /// Serves as the bar's hidden x, as its hidden y when turned, and as the shift of a single
    /// hidden element.
    /// </summary>
    const float hideX = -455;
    /// <summary>
    /// Further out, because SetViewState moves the moneybox to x = 530 there, and its right edge to
    /// 588.
    /// </summary>
    const float hideXJourney = -850;
    const float speed = 500;

    public event Action<TAnalyticsOpenPlace>? OnActionCoinsMore, OnActionGemsMore, OnActionMoneybox;
    public event Action? OnActionShowLevel, OnActionBuyStars;

    [Set] ButtonControllerScalable buttonShowLevels;
    [Set] ButtonControllerScalable buttonBuyStars;
    [Set] ButtonControllerScalable buttonMoneybox;
    [Set] ButtonItem buttonCoins;
    [Set] ButtonItem buttonGems;
    [Set] UiRect starsOffer;
    [Set] UiPrice priceBuyStars;
    [Set] UiImage star;
    [Set] UiRect expProgressBar;
    [Set] UiImage expProgressBarForeground;
    [Set] ModifierImageFillAmountChange expProgressBarModifierFillAmountChange;
    [Set] UiText textLevel;
    [Set] UiText textBuyStarsGems;
    [Set] UiText textBuyStarsAmount;
    [Set] UiRect topLevel;
    [Set] UiText moneyboxLabel;
    [Set] UiRect[] moneyboxViews;
    SettingsLevel settingsLevel;
    SettingsQuests settingsQuests;
    SettingsPrices settingsPrices;
    SettingsItems settingsItems;
    SettingsMoneybox settingsMoneybox;
    ManagerEffects managerEffects;
    readonly List<ActionAddExpDelayHolder> actionAddExpDelayHolderList = [];
    /// <summary>
    /// Resting places, which Show measures from. They can't be read from the elements later, since
    /// those may be halfway through a slide.
    /// </summary>
    readonly Dictionary<UiRect, Vector2> defaultPositions = [];
    readonly KAVRO_Timer updateViewLevelTimer = new();
    /// <summary>
    /// Holds a single waiting change: a later delayed call replaces it, and an immediate one
    /// cancels it.
    /// </summary>
    KAVRO_Timer? activateStateDelayTimer;
    State activateStateDelayState;
    State state;
    ViewState viewState;
    /// <summary>
    /// Checked at the moment of the tap, so the handlers stay attached throughout.
    /// </summary>
    bool isButtonsEnabled;

    protected override void InitializeInherit()
    {
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        settingsPrices = GetSelector().GetSettings<SettingsPrices>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsMoneybox = GetSelector().GetSettings<SettingsMoneybox>();
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        Rect.AnchoredPosition = new(hideX, 0);
        // Recorded before the first ActivateState can move anything.
        foreach (var element in (UiRect[])[buttonShowLevels.Rect, expProgressBar, buttonCoins.Rect, buttonGems.Rect, buttonBuyStars.Rect, buttonMoneybox.Rect])
            defaultPositions[element] = element.AnchoredPosition;
        buttonCoins.ActivateAutoUpdate(settingsItems, managerEffects, this);
        buttonGems.ActivateAutoUpdate(settingsItems, managerEffects, this);
        settingsItems.OnActionItemsAmountChangeAdd(TItem.Gems, (_, _, _) => UpdateViewBuyStars());

        OnClick(buttonCoins, () => OnActionCoinsMore?.Invoke(PanelLevel_Button_Coins));
        OnClick(buttonGems, () => OnActionGemsMore?.Invoke(PanelLevel_Button_Gems));
        OnClick(buttonMoneybox, () => OnActionMoneybox?.Invoke(PanelLevel_Button_Moneybox));
        OnClick(buttonShowLevels, () => { if (state == State.Default) OnActionShowLevel?.Invoke(); });
        OnClick(buttonBuyStars, BuyStars);
        // Without animation, so the bar starts at its true fill instead of growing to it.
        UpdateViewLevel(false, 0);
    }

    void OnClick(ButtonController button, Action action) => button.OnClickAction += _ =>
    {
        if (isButtonsEnabled)
            action();
    };

    void BuyStars()
    {
        if (state != State.Default)
            return;
        // the last level may still wait to be celebrated
        if (settingsLevel.IfCurrentLevelMax())
            Refusal.Show(buttonBuyStars.Rect);
        else
            OnActionBuyStars?.Invoke();
    }

    protected override void EnableInherit()
    {
        isButtonsEnabled = true;
        // Only the axis that hid the bar is brought back to 0; in the turned view both end at 0.
        Slide(Rect, viewState == ViewState.GameSceneVerticalBramblit ? Vector2.Zero : Rect.AnchoredPosition with { X = 0 });
        UpdateViewBuyStars();
        buttonCoins.UpdateViewItems(settingsItems);
        buttonGems.UpdateViewItems(settingsItems);
        UpdateViewMoneybox();
        // The zero delay also drops a change that was still waiting.
        ActivateState(State.Default, 0);
        buttonCoins.SetAutoUpdateDelay(1);
        buttonGems.SetAutoUpdateDelay(1);
    }

    protected override DisableRules DisableInherit()
    {
        var at = Rect.AnchoredPosition;
        Slide(Rect, viewState switch
        {
            ViewState.JourneyScene => at with { X = hideXJourney },
            ViewState.GameSceneVerticalBramblit => at with { Y = hideX },
            _ => at with { X = hideX },
        });
        // Disabling is held up until the slide has ended, and only then is the object switched
        // off.
        return new() { methodDisableIfTrue = () => !GetModifier<ModifierMoveTo>().IfActive(), callback = () => Object.Active = false };
    }

    /// <summary>
    /// Each element keeps one mover, which is reused and given a new goal. At this speed the 455
    /// units of hiding take about 0.9 seconds.
    /// </summary>
    static void Slide(UiRect element, Vector2 to) => element.Object.GetOrAdd<ModifierMoveTo>().Activate(new(to, 0), new() { moveSpeed = speed });

    protected override void UpdateInherit()
    {
        // in games and on islands it is a sign, not a button
        star.TakesTaps = OnActionShowLevel != null && state == State.Default;
        if (activateStateDelayTimer?.IfReady() == true)
            ActivateState(activateStateDelayState, 0);
        // Runs backwards, so that removing an entry doesn't shift those still to be visited.
        for (var i = actionAddExpDelayHolderList.Count - 1; i >= 0; i--)
            if (actionAddExpDelayHolderList[i] is var gain && gain.delayTimer.IfReady())
            {
                actionAddExpDelayHolderList.RemoveAt(i);
                ShowAddedExp(gain.effectMoveFrom);
            }
    }

    protected override void FixedUpdateInherit()
    {
        if (!updateViewLevelTimer.IfReady())
            return;
        // The level is polled, so a change shows up here without anybody reporting it.
        updateViewLevelTimer.Wait(1);
        if (state != State.Hidden)
            UpdateViewLevel(true, 0.5f);
    }

    // --- what is in sight

    public void ActivateState(State state, float delay)
    {
        // Only notes the wish; the present state stays until UpdateInherit finds the timer ready.
        if (delay != 0)
        {
            (activateStateDelayState, activateStateDelayTimer) = (state, new KAVRO_Timer().Wait(delay));
            return;
        }
        this.state = state;
        activateStateDelayTimer = null;
        // Outside Default this is 0, which hides whatever depends on quests. In Default a value of
        // 5 shows level, bar, coins and gems, 10 shows the same, and 11 adds the star offer and
        // the moneybox.
        var led = state == State.Default ? settingsQuests.GetQuestSid(-1) : 0;
        Show(state == State.AddExp || led > 0, buttonShowLevels.Rect, expProgressBar);
        Show(led > 4, buttonCoins.Rect, buttonGems.Rect);
        Show(led > 10, buttonBuyStars.Rect, buttonMoneybox.Rect);
        buttonCoins.SetActiveState(state == State.Default);
        buttonGems.SetActiveState(state == State.Default);
        if (state == State.Default)
            UpdateViewMoneybox();
    }

    void Show(bool shown, params UiRect[] elements)
    {
        foreach (var element in elements)
        {
            // Goals count from the resting place, so repeated calls don't add up: the coins rest
            // at 128 and hide at -327.
            Slide(element, defaultPositions[element] + new Vector2(shown ? 0 : hideX, 0));
            element.Object.GetOrAdd<FadeAway>().IsLeaving = !shown;
        }
    }

    /// <summary>While the road hasn't been seen, the bar stays full and the old level stands.</summary>
    public void UpdateViewLevel(bool isAnimated, float fillDelay)
    {
        var isPending = settingsLevel.HasLevelUpAction();
        // Levels not yet celebrated are taken off: level 7 with one pending reads 6.
        textLevel.Text = $"{settingsLevel.GetCurrentLevel() - settingsLevel.GetLevelUpAction()}";
        // stars lead no further there, so none are sold
        topLevel.Object.Active = settingsLevel.IfCurrentLevelMax() && !isPending;
        // Exactly one of the two is in sight.
        starsOffer.Object.Active = !topLevel.Object.Active;
        // The cast keeps the fraction: 30 of 120 points give 0.25, where whole numbers would give
        // 0.
        var fill = isPending ? 1 : settingsLevel.GetCurrentLevelExp() / (float)settingsLevel.GetCurrentLevelNeedExp();
        if (!isAnimated)
        {
            expProgressBarForeground.FillAmount = fill;
            return;
        }
        // Less than is shown means that a new level has begun, so the bar grows from empty instead
        // of running backwards.
        if (fill < expProgressBarForeground.FillAmount)
            expProgressBarForeground.FillAmount = 0;
        // a full bar must be seen before the road opens
        if (isPending && expProgressBarForeground.FillAmount < 1)
            expProgressBarModifierFillAmountChange.Activate(expProgressBarForeground, 1, 1);
        else if (!expProgressBarModifierFillAmountChange.IfActive())
            expProgressBarModifierFillAmountChange.Activate(expProgressBarForeground, fill, 0.1f, delay: fillDelay);
    }

    /// <summary>
    /// Runs on enabling and on each change of gems. The price check is a function, so it asks for
    /// the gems held at the time it is called.
    /// </summary>
    void UpdateViewBuyStars()
    {
        var pack = settingsPrices.GetPackForGems(SettingsPrices.PackForGemsType.StarsAdditional1)!;
        textBuyStarsGems.Text = $"{pack.price}";
        textBuyStarsAmount.Text = $"+{pack.addAmount}";
        priceBuyStars.CanPay = () => settingsItems.IfEnough(TItem.Gems, pack.price);
    }

    public void UpdateViewMoneybox()
    {
        var gems = settingsItems.GetItem(TItem.MoneyboxGems);
        moneyboxLabel.Text = gems.ToString();
        // An index beyond the last sign is held at the last one, so a very full moneybox still has
        // a picture.
        var stage = Math.Min(settingsMoneybox.GetImageIndex(gems), moneyboxViews.Length - 1);
        for (var i = 0; i < moneyboxViews.Length; i++)
            moneyboxViews[i].Object.Active = i == stage;
    }

    public void SetViewState(ViewState viewState)
    {
        this.viewState = viewState;
        if (viewState == ViewState.JourneyScene)
        {
            // The resting place changes along with the element, or the next Show would slide it
            // back to its old spot.
            buttonMoneybox.Rect.AnchoredPosition = defaultPositions[buttonMoneybox.Rect] = new(530, -260);
            Rect.AnchoredPosition = new(hideXJourney, 0);
            if (settingsQuests.GetQuestSid(-1) <= 9)
                buttonBuyStars.Object.Active = buttonMoneybox.Object.Active = false;
        }
        else if (viewState == ViewState.GameSceneVerticalBramblit)
        {
            // Turned by a quarter, the bar's own x axis points up the screen, which is why this
            // view hides and returns along y.
            Rect.Anchor(0, 0).PivotAt(0.5f, 0.5f);
            Rect.LocalEuler = new(0, 0, 90);
            Rect.AnchoredPosition = new(0, hideX);
        }
    }

    public ButtonItem GetButtonCoins() => buttonCoins;
    public UiRect GetExpProgressBar() => expProgressBar;
    /// <summary>
    /// Enabling the panel sets this to true again, so a lock has to be placed after that.
    /// </summary>
    public void SetButtonsEnabled(bool value) => isButtonsEnabled = value;
    public void HideButtonMoreMoney() => buttonCoins.Object.Active = false;

    /// <summary>The player picked something that needs a higher level.</summary>
    public void AttractAttention()
    {
        buttonShowLevels.AttractAttention();
        textLevel.Object.GetOrAdd<ModifierColorAlarm>().Activate(textLevel, new(1, 0, 0), 6, 5);
    }

    // --- experience

    /// <summary>Shows one point won, that flies from where it was earned.</summary>
    public void ActionAddExp(UiRect? effectMoveFrom, float delay)
    {
        // A delayed gain keeps its source, which may be gone by the time UpdateInherit shows it.
        if (delay != 0)
            actionAddExpDelayHolderList.Add(new(effectMoveFrom, new KAVRO_Timer().Wait(delay)));
        else
            ShowAddedExp(effectMoveFrom);
    }

    public void ActionAddExp(float delay) => ActionAddExp(null, delay);

    void ShowAddedExp(UiRect? effectMoveFrom)
    {
        ManagerMusic.Play(MusicType.star);
        if (managerEffects.CreateEffect(TEffect.ExpAdd2, default) is ControllerEffectExpAdd2 star)
        {
            // With no living source the star starts from an offset to the bar instead.
            if (effectMoveFrom.Alive())
                star.Activate(effectMoveFrom, expProgressBar);
            else
                star.Activate(expProgressBar, expProgressBar, new Vector2(600, -750));
        }
        // A hidden bar comes out for two seconds. The order matters, since the immediate call
        // clears the timer the second one sets. Another gain in that time finds AddExp and doesn't
        // extend the stay.
        if (state == State.Hidden)
        {
            ActivateState(State.AddExp, 0);
            ActivateState(State.Hidden, 2);
        }
    }
}
