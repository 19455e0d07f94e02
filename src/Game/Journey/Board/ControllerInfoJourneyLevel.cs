/*
 * A row holds no rules of its own: the panel creates it, gives it a level and then calls the
 * setters for either the open or the locked state. Whether it is locked isn't stored in a field
 * but read back from the active flags of lockObject and levelIcon. Clicks are passed on with the
 * row itself as argument, so that a listener can ask it for its level and state.
 */
namespace KAVRO.Journey;

/// <summary>One island on the board: what was won and found there and the way to it, or its lock.</summary>
public sealed partial class ControllerInfoJourneyLevel : ControllerUiBase
{
    const float PulseSeconds = 1.5f;

    [Set] ButtonControllerScalable buttonPlay;
    [Set] ButtonJourneyMiniMap buttonJourneyMiniMap;
    [Set] UiImage background;

    /// <summary>Holds the counts and both buttons.</summary>
    [Set] UiRect openedView;
    [Set] UiText chests;
    [Set] UiText gifts;
    [Set] UiImage[] stars;
    [Set] UiRect levelIcon;
    [Set] UiText levelLabel;
    [Set] UiRect lockObject;
    [Set] UiRect handPlace;

    ControllerHandHelperUi? hand;
    bool isSelected;
    int level;

    public event Action<ControllerInfoJourneyLevel>? OnActionButtonPlayClick;
    public event Action<ControllerInfoJourneyLevel>? OnActionButtonMiniMapClick;

    /// <summary>
    /// Puts the row into a neutral state, with no lock, no stars and no selection, so the setters
    /// have to be called after it.
    /// </summary>
    protected override void EnableInherit()
    {
        isSelected = false;
        levelIcon.Object.Active = false;
        lockObject.Object.Active = false;
        Array.ForEach(stars, star => star.Object.Active = false);
        buttonPlay.OnClickAction += _ => OnActionButtonPlayClick?.Invoke(this);
        buttonJourneyMiniMap.OnClickAction += _ => OnActionButtonMiniMapClick?.Invoke(this);
    }

    /// <summary>
    /// The hand was given to this row, so it goes with it.
    /// </summary>
    protected override void DestroyInherit() => SetHand(null);

    public int GetLevel() => level;

    public void SetLevel(int value)
    {
        level = value;
        Object.Name = $"Level{level}";
    }

    public void SetLevelIcon(Sprite sprite) => background.Sprite = sprite;

    /// <summary>
    /// With 2 the first two stars are lit and the third is unlit; 0 leaves all unlit. A locked row
    /// never gets this call from the panel and so shows no stars.
    /// </summary>
    public void SetStarsCount(int starsCount)
    {
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Object.Active = true;
            stars[i].Sprite = i < starsCount ? Signs.Star : Signs.StarUnlit;
        }
    }

    public void SetSecretsInfo(int chestsCurrent, int chestsTotal, int giftCurrent, int giftTotal)
    {
        chests.Text = $"{chestsCurrent}/{chestsTotal}";
        gifts.Text = $"{giftCurrent}/{giftTotal}";
    }

    public void SetOpenedState(float mapExploredPercent)
    {
        openedView.Object.Active = true;
        buttonJourneyMiniMap.SetMapExploredPercent(mapExploredPercent);
    }

    public void SetLockedState()
    {
        lockObject.Object.Active = true;
        openedView.Object.Active = false;
    }

    /// <summary>
    /// The parameter is the player's level that opens the island, and hides the field of the same
    /// name, which is the island's own number.
    /// </summary>
    public void SetLockedStateByLevel(int level)
    {
        SetLockedState();
        levelIcon.Object.Active = true;
        levelLabel.Text = $"{level}";
    }

    /// <summary>
    /// True for both kinds of lock; IfLockedByLevel tells them apart.
    /// </summary>
    public bool IfLocked() => lockObject.Object.Active;
    public bool IfLockedByLevel() => levelIcon.Object.Active;

    public void SetSelectedState() => isSelected = true;
    public bool IfSelected() => isSelected;

    /// <summary>Where a hand is hung: small enough there to leave the row readable.</summary>
    public UiRect GetHandPlace() => handPlace;

    /// <summary>
    /// Takes over the hand and destroys the one before, so don't pass the hand it already holds.
    /// Null just removes it.
    /// </summary>
    public void SetHand(ControllerHandHelperUi? value)
    {
        hand?.Destroy();
        hand = value;
    }

    public void AttractAttention() => buttonPlay.AttractAttention();
    public void ButtonPlayAttractAttentionAnimationStart() => buttonPlay.AttractAttentionAnimationStart(PulseSeconds);
}
