/*
 * Moves gems between three stored counts: those waiting, those in the moneybox and the purse. A
 * timer polls for waiting gems while the panel is enabled, and closing takes in what is left; a
 * tap pays out once the settings call the amount ready. UpdateViewMoneybox draws everything from
 * the stored count, so the count has to be changed before it is called.
 */
using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>
/// The gems that experience sets aside. While it is open, those that wait fly in; from its first mark on a tap on the
/// moneybox empties it into the purse.
/// </summary>
public sealed partial class PanelMoneybox : PanelOffer
{
    const int mostGemsFly = 10;

    /// <summary>How high the moneybox stands at each stage of filling, and where gems fly from.</summary>
    static readonly (float Y, Vector2 GemStart)[] stages =
    [
        (-9.6f, new(-183, -125)), (28.48f, new(-190, -125)), (45.47f, new(-215, -172)),
        (254.8f, new(-179, 150)), (267.4f, new(-140, 10)), (267.4f, new(-140, 10)),
    ];

    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    /// <summary>
    /// Build fills the [Set] fields while it makes the tree; InitializeInherit already relies on
    /// them.
    /// </summary>
    [Set] ButtonItem buttonGems;
    [Set] ButtonControllerScalable buttonMoneybox;
    [Set] ControllerHandHelperUi handHelp;
    [Set] UiRect[] moneyboxViews;
    [Set] ModifierMoveTo moneyboxModifierMoveTo;
    [Set] ModifierTextAmountAnimatedChange moneyboxModifierAmountChange;
    [Set] UiText moneyboxLabel;
    [Set] UiText gemsMark1Label;
    [Set] UiText gemsMark2Label;
    [Set] UiImage[] gemsPool;
    [Set] UiRect effectAdded;
    [Set] UiRect hintLocked;
    [Set] UiRect hintReady;
    [Set] UiText hintAmount;
    SettingsMoneybox settingsMoneybox;
    KAVRO_Timer updateViewTimer = new();

    /// <summary>
    /// More than the base's 1400, as the board alone is 1620 high. SetView uses it for the
    /// horizontal view.
    /// </summary>
    protected override float Height => 1760;

    protected override void InitializeInherit()
    {
        // Goes first: it sets settingsItems and managerEffects, which the gem button is given
        // below.
        base.InitializeInherit();
        settingsMoneybox = GetSelector().GetSettings<SettingsMoneybox>();
        buttonGems.ActivateAutoUpdate(settingsItems, managerEffects, this);
        buttonGems.GainsFrom = moneyboxModifierMoveTo.Rect;
        buttonGems.OnClickAction += _ => OnActionGemsMore?.Invoke(TAnalyticsOpenPlace.PanelMoneybox_Button_Gems);
        buttonMoneybox.OnClickAction += _ => PayOut();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        ManagerMusic.Play(MusicType.WindowOpen);
        updateViewTimer = new KAVRO_Timer().Wait(1);
        (gemsMark1Label.Text, gemsMark2Label.Text) = ($"{settingsMoneybox.GetGemsMarkValues()[0]}", $"{settingsMoneybox.GetGemsMarkValues()[1]}");
        // Draws the stored amount at once. Waiting gems aren't in it yet; they come with the
        // timer, and are animated.
        UpdateViewMoneybox(false, 0);
        buttonGems.UpdateViewItems(settingsItems);
    }

    protected override void FixedUpdateInherit()
    {
        if (!updateViewTimer.IfReady())
            return;
        updateViewTimer.Wait(0.5f);
        // TakeWaitingGems stands last because it empties the storage: on a panel that is disabled
        // or closing it isn't reached, and the gems go on waiting.
        if (!IfEnable() || IfRequestForDestroy() || TakeWaitingGems() is not (> 0 and var added))
            return;
        ShowEffectAdded();
        UpdateViewMoneybox(true, added);
    }

    /// <summary>Who closes it before the gems fly has them all the same, or the home would open it again and again.</summary>
    protected override DestroyRules? DestroyInherit()
    {
        TakeWaitingGems();
        return base.DestroyInherit();
    }

    /// <summary>How many have gone in. What comes to a full moneybox is lost.</summary>
    int TakeWaitingGems()
    {
        int inside = settingsItems.GetItem(TItem.MoneyboxGems), waiting = settingsItems.GetItem(TItem.MoneyboxGemsStorage);
        if (waiting <= 0)
            return 0;
        // Emptied before the check for a full moneybox, so the same gems aren't found again at the
        // next look.
        settingsItems.SetItem(TItem.MoneyboxGemsStorage, 0);
        if (settingsMoneybox.IfFull(inside))
            return 0;
        // With a maximum of 1000, 980 inside and 50 waiting, 1000 is stored.
        settingsItems.SetItem(TItem.MoneyboxGems, Math.Min(settingsMoneybox.GetGemsMaxValue(), inside + waiting));
        return waiting;
    }

    void PayOut()
    {
        var gems = settingsItems.GetItem(TItem.MoneyboxGems);
        if (!settingsMoneybox.IfReady(gems))
            return;
        settingsItems.SetItem(TItem.MoneyboxGems, 0);
        settingsItems.AddItem(TItem.Gems, gems);
        ShowEffectAdded();
        UpdateViewMoneybox(true, 0);
    }

    public void ShowEffectAdded()
    {
        effectAdded.Object.Active = true;
        // Nothing here switches the object off again, so later bursts depend on this restart.
        Particles.Restart(effectAdded.Object);
    }

    /// <param name="addedCount">So many gems have just gone in: some of them are seen flying.</param>
    public void UpdateViewMoneybox(bool isAnimated, int addedCount)
    {
        var gems = settingsItems.GetItem(TItem.MoneyboxGems);
        // The cap keeps the index within moneyboxViews; stages is read with it too.
        var stage = Math.Min(settingsMoneybox.GetImageIndex(gems), moneyboxViews.Length - 1);
        var place = moneyboxModifierMoveTo.Rect.AnchoredPosition with { Y = stages[stage].Y };
        var lastVisible = IconsOf(gems);
        if (isAnimated)
        {
            // Stops a count that may still be running before the next one starts.
            moneyboxModifierAmountChange.Deactivate();
            moneyboxModifierAmountChange.Activate(moneyboxLabel, gems, 0.1f, 0.1f, 0, "", moneyboxLabel.Colour);
            moneyboxModifierMoveTo.Activate(new(place, 0), new() { moveSpeed = 500 });
        }
        else
        {
            moneyboxLabel.Text = gems.ToString();
            moneyboxModifierMoveTo.Rect.AnchoredPosition = place;
        }

        // Counts only icons that change, so the delays have no gaps: if the last visible goes from
        // 2 to 5, icons 3, 4 and 5 start at 0, 0.25 and 0.5.
        var changed = 0;
        for (var i = 0; i < gemsPool.Length; i++)
        {
            // A lastVisible of -1 hides the whole row, and 10, from a full moneybox, shows all of
            // it.
            var alpha = i <= lastVisible ? 1 : 0;
            var fade = gemsPool[i].Object.GetOrAdd<ModifierColorAlphaChange>();
            if (!isAnimated)
                fade.Activate(gemsPool[i], alpha, 0, animatedChange: false);
            else if (gemsPool[i].Colour.A != alpha)
                fade.Activate(gemsPool[i], alpha, 2, delay: 0.25f * changed++);
        }
        // One flies for every three added: 2 give none, 12 give four, 30 or more give ten. The
        // target is clamped because lastVisible can be -1 or 10.
        for (var i = 0; i < Math.Min(addedCount / 3, mostGemsFly); i++)
            FlyIn(stages[stage].GemStart, gemsPool[Math.Clamp(lastVisible, 0, gemsPool.Length - 1)].Rect, i * 0.25f);

        for (var i = 0; i < moneyboxViews.Length; i++)
            moneyboxViews[i].Object.Active = i == stage;
        hintAmount.Text = $"{settingsMoneybox.GetGemsMinValue()}";
        hintReady.Object.Active = settingsMoneybox.IfReady(gems);
        hintLocked.Object.Active = !hintReady.Object.Active;
        if (settingsMoneybox.IfReady(gems))
        {
            buttonMoneybox.AttractAttentionAnimationStart(1.5f);
            handHelp.Activate(true, 0.75f);
        }
        else
        {
            buttonMoneybox.AttractAttentionAnimationStop();
            handHelp.Deactivate();
        }
    }

    /// <summary>The last gem of the row that is seen, -1 for none: half of the row leads to the first mark, half to the last.</summary>
    int IconsOf(int gems)
    {
        if (settingsMoneybox.GetFillPercent(gems) <= 0)
            return -1;
        int first = settingsMoneybox.GetGemsMinValue(), last = settingsMoneybox.GetGemsMaxValue();
        // Whole-number division rounds down. With marks at 500 and 1000, 250 gems give 25 and icon
        // 2, 500 give 50 and icon 5, 1000 give 100 and 10, one past the last icon. The last mark
        // must lie above the first, or this divides by zero.
        var fill = gems < first ? gems * 50 / first : 50 + (gems - first) * 50 / (last - first);
        return fill * gemsPool.Length / 100;
    }

    void FlyIn(Vector2 from, UiRect to, float delay)
    {
        // Without an effect only the flight is missing; the gems are already stored.
        if (managerEffects.CreateEffect(TEffect.GemsAdd, default) is not { } gem)
            return;
        gem.SetParent(container, resetTransform: true, worldPositionStays: false);
        // Set after SetParent, which resets the transform, and so measured within container.
        gem.GetRectTransform().AnchoredPosition = from;
        gem.ActivateMoveToTarget(ControllerEffectBase.MoveToType.Random, to, Vector2.Zero, 0.25f, delay,
            arrived => arrived.GetModifierScaleChange().Enable(Vector3.Zero, 2));
    }

    public void SendAnalyticsOpenEvent(TAnalyticsOpenPlace[] openPlace, string prefix) =>
        SendAnalyticsOpenEvent(TAnalytics.panel_moneybox_open, openPlace, prefix);
}
