/*
 * Shows the steps left for visits, the score of sticker parts and the clock of resting toys, and
 * turns taps into events for whoever owns the panel. InitializeInherit fetches the settings and
 * wires the buttons before the first refresh. After that FixedUpdateInherit refreshes the steps
 * line on every call and the header once a second. UpdateViewHeader derives the counter, the
 * refill timer and the pulse of the home button from the same HasSteps, so the three agree.
 */
using KAVRO.Customization;

namespace KAVRO.Toys;

/// <summary>What a guest can do: go on to the next home, go back to his own, and get more steps.</summary>
public sealed partial class PanelGuestMain : PanelBase
{
    const float PulseEvery = 1.5f;
    const float UpdateSeconds = 1;

    /// <summary>
    /// The with expression makes a changed copy, so ActivitySteps.Guests itself keeps its own
    /// NotEnoughGems.
    /// </summary>
    static readonly ActivitySteps steps =
        ActivitySteps.Guests with { NotEnoughGems = TAnalyticsOpenPlace.PanelGuestMain_NotEnough_StepsGuestsAdditional1 };

    [Set] ButtonControllerScalable nextGuest;
    [Set] ButtonControllerScalable closeButton;
    [Set] StepsLine stepsLine;
    [Set] UiRect stepsContainer;
    [Set] UiRect refillContainer;
    [Set] UiRect score;
    [Set] UiText scoreParts;
    [Set] UiRect restClock;
    [Set] UiText restTime;
    [Set] Animator animator;

    readonly KAVRO_Timer updateViewHeaderDelayTimer = new();
    SettingsItems settingsItems;
    SettingsToys settingsToys;
    /// <summary>
    /// The state last handed to the button, so that the header's refresh starts or stops the pulse
    /// only on a change and not once a second.
    /// </summary>
    bool isCloseButtonAttractAttentionAnimationStarted;

    public event Action? OnActionClose;
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;
    public event Action? OnActionNextGuest;

    /// <summary>
    /// Asked of the settings on each use, so a tap is judged by the count of that moment and not by
    /// a header that may be a second old.
    /// </summary>
    bool HasSteps => steps.GetCount(settingsItems) > 0;

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsToys = GetSelector().GetSettings<SettingsToys>();
        stepsLine.Initialize(GetSelector(), steps, nameof(PanelGuestMain));
        stepsLine.OnActionGemsMore += place => OnActionGemsMore?.Invoke(place);
        closeButton.OnClickAction += _ => OnActionClose?.Invoke();
        nextGuest.OnClickAction += _ =>
        {
            // The tap only checks for a step and spends none here. Without one the event is not
            // raised, and the packs draw attention instead.
            if (HasSteps)
                OnActionNextGuest?.Invoke();
            else
                stepsLine.AttractAttentionPack();
        };
        // Both refreshes come last, because they read the settings and call the steps line that
        // were set up above.
        UpdatePartsCount();
        UpdateViewHeader();
    }

    protected override void EnableInherit()
    {
        Object.Active = true;
        animator.SetShown(true);
    }

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }

    protected override void FixedUpdateInherit()
    {
        stepsLine.UpdateView();
        if (!updateViewHeaderDelayTimer.IfReady())
            return;
        updateViewHeaderDelayTimer.Wait(UpdateSeconds);
        UpdateViewHeader();
    }

    /// <summary>The steps; without any, the time until the next, and the way home asks to be taken.</summary>
    public void UpdateViewHeader()
    {
        var isOut = !HasSteps;
        stepsLine.UpdateViewHeader();
        stepsContainer.Object.Active = !isOut;
        refillContainer.Object.Active = isOut;
        // the next home costs a step, also when nobody could fight there yet
        var rest = settingsToys.GetShortestRest();
        // The text is written even while the clock is hidden at zero, so it is right as soon as
        // the clock shows again.
        restClock.Object.Active = rest > 0;
        restTime.Text = rest.ToClock();
        // On a first call with steps left both values are false and the button is not touched.
        // When the last step is gone, isOut turns true and the pulse starts; with a new step it
        // turns false and the pulse stops.
        if (isOut == isCloseButtonAttractAttentionAnimationStarted)
            return;
        isCloseButtonAttractAttentionAnimationStarted = isOut;
        if (isOut)
            closeButton.AttractAttentionAnimationStart(PulseEvery);
        else
            closeButton.AttractAttentionAnimationStop();
    }

    /// <summary>Of stickers that are put together from parts; without any on offer there is no score.</summary>
    public void UpdatePartsCount()
    {
        var stickers = GetSelector().GetSettings<SettingsSelectSticker>();
        var level = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel();
        // With 10 parts on offer and 3 opened the text reads 3/10; at 0 the whole score is hidden.
        var available = stickers.GetAvailableParts(level);
        score.Object.Active = available > 0;
        scoreParts.Text = $"{stickers.GetOpenedParts(level)}/{available}";
    }

    /// <summary>
    /// Does nothing without steps, when the home button pulses instead.
    /// </summary>
    public void NextGuestButtonAttractAttention()
    {
        if (HasSteps)
            nextGuest.AttractAttentionAnimationStart(PulseEvery);
    }
}
