/*
 * Runs the screen of a single toy, from its rows of wearable items to its level bar. SetToy comes
 * first, because the field toyIndex decides which toy ReadToy fetches; the toy itself isn't kept,
 * so a change goes back through AddToySmart before the screen is redrawn. Stars wait in a list
 * until UpdateInherit lets them fly. A gained level stays pending in the toy's levelUpAction:
 * UpdateViewLevel starts newLevelActionTimer, FixedUpdateInherit waits for it and calls
 * CelebrateLevel, and giftActionTimer then leads to OnActionGiftOpen.
 */
using KAVRO.Services;
using static KAVRO.Progression.TAnalyticsOpenPlace;

namespace KAVRO.Toys;

/// <summary>One toy's screen: its level, health and strength, and all that it can wear.</summary>
public sealed partial class PanelToyInfo : PanelToyScreen
{
    /// <summary>
    /// A star that waits for its turn; a null effectMoveFrom stands for a bought star, which starts
    /// at boughtStarsFrom.
    /// </summary>
    sealed record ActionAddExpDelayHolder(UiRect? effectMoveFrom, KAVRO_Timer delayTimer);

    /// <summary>Where the home puts it.</summary>
    public static readonly Vector3 Place = new(0, -80, 0);

    const float StarInterval = 0.25f;
    const float FillSpeed = 0.1f;
    const float FillDelayAfterPurchase = 1;
    const float NewLevelDelay = 1;
    const float GiftDelay = 2;
    const float CountPart = 0.1f;
    const float CountStepSeconds = 0.05f;
    const float GlowDotScale = 260;

    /// <summary>Seen from the bar.</summary>
    static readonly Vector2 boughtStarsFrom = new(600, -750);

    readonly List<ActionAddExpDelayHolder> actionAddExpDelayHolderList = [];
    RepositoryManagerToysInventoryUi repositoryManagerToysInventoryUi;
    SettingsPrices.PackForGems starsPack;
    SettingsToys.ToyIndex toyIndex;
    /// <summary>
    /// Set while a pending level waits to be celebrated. UpdateViewLevel starts it afresh at each
    /// call that finds such a level, so a late redraw puts the celebration off.
    /// </summary>
    KAVRO_Timer? newLevelActionTimer;
    /// <summary>
    /// Set by CelebrateLevel. While it is set, no other celebration can begin.
    /// </summary>
    KAVRO_Timer? giftActionTimer;
    bool isBehindAdvert;

    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    /// <summary>With the key of the item that was too dear.</summary>
    public event Action<TAnalyticsOpenPlace, string>? OnActionCoinsMore;

    /// <summary>The toy wears something else.</summary>
    public event Action? OnUpdateToysTutorial;
    public event Action? OnActionGiftOpen;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        repositoryManagerToysInventoryUi = GetSelector().Repository<RepositoryManagerToysInventoryUi>();
        // The pack is taken as present: its price and amount are read later with no check for
        // null.
        starsPack = GetSelector().GetSettings<SettingsPrices>()
            .GetPackForGems(SettingsPrices.PackForGemsType.ToysStarsAdditional1)!;
        buttonGems.OnClickAction += _ => OnActionGemsMore?.Invoke(PanelToysInfo_Button_Gems1);
        buttonCoins.OnClickAction += _ => OnActionCoinsMore?.Invoke(PanelToysInfo_Button_Coins1, "");
        buttonBuyStars.OnClickAction += _ => BuyStars();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        textBuyStarsGems.Text = $"{starsPack.price}";
        textBuyStarsAmount.Text = $"+{starsPack.addAmount}";
        // The purse is asked inside the lambda, so the answer follows the gems held at that moment
        // and not those held when the screen opened.
        priceBuyStars.CanPay = () => settingsItems.IfEnough(TItem.Gems, starsPack.price);
    }

    /// <summary>A level that has been celebrated keeps its gift, however soon the screen is closed.</summary>
    protected override DestroyRules DestroyInherit()
    {
        // Dropping this wait loses nothing: only CelebrateLevel lowers levelUpAction, so the level
        // is still pending in the toy and SetToy starts the wait again at the next visit.
        newLevelActionTimer = null;
        giftActionTimer?.Complete();
        return base.DestroyInherit();
    }

    public void SetToy(SettingsToys.ToyIndex toyIndex)
    {
        // Must precede ReadToy and UpdateViewLevel, which both look the toy up by this field.
        this.toyIndex = toyIndex;
        var toy = ReadToy();
        // Slot types beyond the number of rows are left out.
        foreach (var type in toy.GetTToyInventorySlotTypes().Take(rows.Length))
        {
            RecreateToyInventorySlotType(type, isScrollToLast: true);
            UpdateSelectedToyInventory(toy, type);
        }
        UpdateToyParameters(toy, isAnimated: false);
        UpdateViewLevel(isAnimated: false, 0);
        settingsToysInventory.ResetToyInventoryAttractAttention();
    }

    SettingsToys.Toy ReadToy() =>
        settingsToys.GetToy(toyIndex) ?? throw new InvalidOperationException($"There is no toy {toyIndex.index} to show");

    /// <summary>A level that hasn't been celebrated doesn't count yet.</summary>
    public void UpdateToyParameters(SettingsToys.Toy toy, bool isAnimated)
    {
        // A toy at level 3 with one level pending shows the health and strength of level 2, so
        // that the numbers can climb during the celebration.
        var level = toy.level - toy.levelUpAction;
        Show(parametersHealthText, toy.GetHealth(level) + toy.GetHealthFromInventory());
        Show(parametersStrengthText, toy.GetStrength(level) + toy.GetStrengthFromInventory());

        void Show(UiText text, int value)
        {
            if (isAnimated)
                text.Object.GetOrAdd<ModifierTextAmountAnimatedChange>().Activate(text, value, CountPart, CountStepSeconds);
            else
                text.Text = $"{value}";
        }
    }

    // --- level and experience

    public UiRect GetExpProgressBar() => expProgressBar;

    public void UpdateViewLevel(bool isAnimated, float fillDelay)
    {
        var toy = ReadToy();
        // Levels are stored from 0 and shown from 1, less those pending: level 3 with one pending
        // reads "3", and "4" once it has been celebrated.
        textLevel.Text = $"{toy.level - toy.levelUpAction + 1}";
        if (toy.HasLevelUpAction())
            newLevelActionTimer = new KAVRO_Timer().Wait(NewLevelDelay);
        ShowBest(toy.IfCurrentLevelMax() && !toy.HasLevelUpAction());
        var fill = toy.GetLevelProgress();
        if (!isAnimated)
        {
            expProgressBarForeground.FillAmount = fill;
            return;
        }
        // A fill lower than the one shown means that a level was passed. From 0.8 to 0.2 the bar
        // is emptied first and grows to 0.2, where it would otherwise run backwards.
        if (fill < expProgressBarForeground.FillAmount)
            expProgressBarForeground.FillAmount = 0;
        expProgressBarModifierFillAmountChange.Activate(expProgressBarForeground, fill, FillSpeed, delay: fillDelay);
    }

    void BuyStars()
    {
        var toy = ReadToy();
        // Refused before any gems are spent: at the top level, and while a gained level still
        // waits for its celebration.
        if (toy.IfCurrentLevelMax() || toy.HasLevelUpAction())
            return;
        if (!settingsItems.IfEnough(TItem.Gems, starsPack.price))
        {
            OnActionGemsMore?.Invoke(PanelToysInfo_NotEnough_BuyStars);
            return;
        }
        settingsItems.SpendItem(TItem.Gems, starsPack.price);
        toy.AddExp(starsPack.addAmount);
        // Stored before the redraw, because UpdateViewLevel reads the toy again.
        settingsToys.AddToySmart(toy);
        // One star for each point: with 3 points they leave at 0, 0.25 and 0.5 seconds. The first
        // has no delay and flies within this call.
        for (var i = 0; i < starsPack.addAmount; i++)
            ActionAddExp(i * StarInterval);
        UpdateViewLevel(isAnimated: true, FillDelayAfterPurchase);
        GemsSpent.Report("Home", starsPack.price, $"{starsPack.type}");
    }

    public void ActionAddExp(float delay) => ActionAddExp(null, delay);

    /// <summary>A star flies to the bar.</summary>
    public void ActionAddExp(UiRect? effectMoveFrom, float delay)
    {
        // A delayed star is only listed here; UpdateInherit calls this method again with delay 0,
        // which takes the path below.
        if (delay != 0)
        {
            actionAddExpDelayHolderList.Add(new(effectMoveFrom, new KAVRO_Timer().Wait(delay)));
            return;
        }
        ManagerMusic.Play(MusicType.star);
        if (managerEffects.CreateEffect(TEffect.ExpAdd2, default) is ControllerEffectExpAdd2 star)
            star.Activate(effectMoveFrom ?? expProgressBar, expProgressBar, effectMoveFrom == null ? boughtStarsFrom : default);
    }

    protected override void UpdateInherit()
    {
        // Runs from the end, so that RemoveAt shifts only entries already visited. The call with
        // delay 0 adds nothing to the list.
        for (var i = actionAddExpDelayHolderList.Count - 1; i >= 0; i--)
        {
            var star = actionAddExpDelayHolderList[i];
            if (!star.delayTimer.IfReady())
                continue;
            actionAddExpDelayHolderList.RemoveAt(i);
            ActionAddExp(star.effectMoveFrom, 0);
        }
    }

    protected override void FixedUpdateInherit()
    {
        // not behind an offer, nor over a sponsor's card
        if (!IfEnable() || isBehindAdvert)
            return;
        // The null check comes first, so the level timer isn't even asked while a gift is due.
        if (giftActionTimer == null && KAVRO_Timer.IfRunOut(ref newLevelActionTimer))
            CelebrateLevel();
        if (KAVRO_Timer.IfRunOut(ref giftActionTimer))
            OnActionGiftOpen?.Invoke();
    }

    void CelebrateLevel()
    {
        var toy = ReadToy();
        // The pending level is checked again, as the toy is read anew when the wait ends.
        if (!toy.HasLevelUpAction())
            return;
        giftActionTimer = new KAVRO_Timer().Wait(GiftDelay);
        toy.ReduceLevelUpAction();
        settingsToys.AddToySmart(toy);
        UpdateToyParameters(toy, isAnimated: true);
        // With two levels pending, one is left here and this call starts newLevelActionTimer
        // again. That is why the timer is cleared after it and not before.
        UpdateViewLevel(isAnimated: true, 0);
        // a further level waits for the next visit
        newLevelActionTimer = null;
        ManagerMusic.Play(MusicType.magic_sound_1);
        if (managerEffects.CreateEffect(TEffect.NewItemOpened, default) is not ControllerEffectNewItemOpened burst)
            return;
        burst.SetParent(levelStar, resetTransform: true, worldPositionStays: false);
        burst.Node.SiblingIndex = 0;
        burst.SetGlowDotScale(GlowDotScale);
    }
}
