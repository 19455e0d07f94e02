/*
 * Drives one toy card in a column: its pictures, its choice state, its training hand and its lock.
 * Taps on its main buttons leave as events that carry the card itself, so the owner decides what
 * they mean. A timed lock runs through UpdateViewTimer, which FixedUpdateInherit calls on each
 * tick: it refreshes the clock and the coin price, and takes the lock off at zero. Enabling the
 * card clears the toy index, the training hand, the weapon icon and the lock, so these have to be
 * set after that.
 */
namespace KAVRO.Toys;

/// <summary>A toy's card: its looks and its weapon, and a lock while it rests or is still to come.</summary>
public sealed partial class ControllerToySelect : ControllerUiBase
{
    public enum State { Available, AvailableHighlighted, Unavailable, SelectedFriend, SelectedEnemy }

    public enum Side { Left, LeftToysAll, Right }

    const float Pitch = 275;
    const float FirstY = -175;
    const float ColumnExtra = 50;
    const float DestroyDelay = 0.5f;
    /// <summary>
    /// Higher than any clock shorter than about 27 hours, so the first reading of a rest passes the
    /// comparison in UpdateViewTimer and gets drawn.
    /// </summary>
    const int NoTimeShown = 99999;

    Vector2 buttonInfoDefaultPosition;
    SettingsToys.ToyIndex toyIndex;
    TToyTeam tToyTeam;
    State state;
    KAVRO_Timer? lockTimer;
    int lockTimerPrevTime;
    /// <summary>
    /// Follows the minute now shown. The reset event and the purse check both read this field, so
    /// they agree with the price on the label.
    /// </summary>
    int lockTimerResetPrice;

    public event Action<ControllerToySelect>? OnActionInfo;
    public event Action<ControllerToySelect>? OnActionSelect;

    /// <summary>With the coins that it costs now.</summary>
    public event Action<ControllerToySelect, int>? OnActionLockReset;

    protected override void InitializeInherit() => buttonInfoDefaultPosition = buttonInfo.Rect.AnchoredPosition;

    protected override void EnableInherit()
    {
        toyIndex = default;
        lockTimerPrevTime = NoTimeShown;
        DeactivateTraining();
        RemoveLock();
        HideWeaponIcon();
        DisableClicksThroughLockFader();
        buttonToySelect.OnClickAction += _ => OnActionSelect?.Invoke(this);
        buttonInfo.OnClickAction += _ => OnActionInfo?.Invoke(this);
        // A tap on the fader chooses nothing; while the card is locked it makes the paying button
        // pulse instead.
        buttonLockFader.OnClickAction += _ => AttractAttention();
        // The price is read at the moment of the tap, not when the handler is attached, so it is
        // the one last drawn.
        lockStateButtonOpen.OnClickAction += _ => OnActionLockReset?.Invoke(this, lockTimerResetPrice);
    }

    protected override void FixedUpdateInherit() => UpdateViewTimer();

    public void Activate() => Node.LocalScale = Vector3.One;
    public void Deactivate() => Destroy(DestroyDelay);

    /// <summary>Hangs the cards into the column, one below the other, and opens it.</summary>
    public static void LineUp(List<ControllerToySelect> cards, ControllerContainerElements column, string name, Action? onOpen = null)
    {
        // Each card in turn becomes the first sibling, so the siblings end in reverse order: the
        // last card first and card 0 after the rest.
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].Object.Name = name + i;
            // Three cards stand at y -175, -450 and -725. The column is opened with the same pitch
            // and count, so its length follows from the same numbers.
            cards[i].Rect.AnchoredPosition = new(0, FirstY - Pitch * i);
            // a hand reaches over the card below
            cards[i].Node.SiblingIndex = 0;
        }
        column.ActivateCharacterSelectState(Pitch, cards.Count, ColumnExtra, onOpen);
    }

    // --- what it shows

    public void SetToyIndex(SettingsToys.ToyIndex value) => toyIndex = value;
    public SettingsToys.ToyIndex GetToyIndex() => toyIndex;
    public TToyTeam GetTToyTeam() => tToyTeam;
    public State GetState() => state;
    public Sprite? GetIcon() => toyIconImage.Sprite;

    public void SetTToyTeam(TToyTeam value)
    {
        tToyTeam = value;
        ground.Sprite = ToyFrames.Ground(value);
    }

    public void SetIcon(Sprite? sprite)
    {
        toyIconImage.Sprite = sprite;
        toyIconImage.Visible = sprite != null;
    }

    public void SetWeaponIcon(TToyInventory weapon, Sprite sprite)
    {
        // A shield hangs in another place than a weapon held in the hand. A kind that isn't listed
        // here is put at weaponPlace.
        var isShield = weapon is TToyInventory.Shield02 or TToyInventory.Shield03 or TToyInventory.Shield06 or TToyInventory.Shield09;
        toyWeaponIconImage.Object.Active = true;
        toyWeaponIconImage.Sprite = sprite;
        toyWeaponIconImage.Rect.AnchoredPosition = isShield ? shieldPlace : weaponPlace;
    }

    public void HideWeaponIcon() => toyWeaponIconImage.Object.Active = false;
    public void HideInfoButton() => buttonInfo.Object.Active = false;

    public void SetState(State value)
    {
        state = value;
        tick.Object.Active = value == State.SelectedFriend;
        // Unavailable keeps the colour that was there before, and SelectedFriend falls to the last
        // arm.
        stateIconImage.Colour = value switch
        {
            State.Available => ToyFrames.Free,
            State.AvailableHighlighted => ToyFrames.Lit,
            State.Unavailable => stateIconImage.Colour,
            State.SelectedEnemy => ToyFrames.ChosenEnemy,
            _ => ToyFrames.Chosen,
        };
    }

    /// <summary>What can be tapped on it pulses: the toy, or the price of waking it.</summary>
    public void AttractAttention() => (IfLocked() ? lockStateButtonOpen : buttonToySelect).AttractAttention();

    public void ActivateTraining()
    {
        if (!handHelp.IfActive())
            handHelp.Activate(true, ToyHands.ShowSpeed);
    }

    public void DeactivateTraining() => handHelp.Deactivate();
    public bool IfTrainingActive() => handHelp.IfActive();

    // --- the lock

    public void EnableClicksThroughLockFader() => lockFader.TakesTaps = false;
    public void DisableClicksThroughLockFader() => lockFader.TakesTaps = true;
    public bool IfLocked() => lockState.Object.Active;

    /// <summary>
    /// Hides both extras, so a level or a rest shown earlier doesn't stay. The two methods below
    /// call it first and then turn on their own part; in the other order it would hide that again.
    /// </summary>
    public void SetLock()
    {
        lockState.Object.Active = true;
        lockStateLevelIcon.Object.Active = false;
        lockStateRest.Object.Active = false;
    }

    public void SetLockWithLevel(int level)
    {
        SetLock();
        HideInfoButton();
        lockStateLevelIcon.Object.Active = true;
        lockStateLevelLabel.Text = $"{level}";
    }

    public void SetLockWithTimer(float seconds)
    {
        SetLock();
        lockStateRest.Object.Active = true;
        lockTimer = new KAVRO_Timer().Wait(seconds, useRealTime: true);
        // Drawn at once, so the clock and the price are there before the next fixed tick.
        UpdateViewTimer();
    }

    /// <summary>What the price of waking the toy is paid from.</summary>
    public void SetPurse(SettingsItems settingsItems) =>
        lockStatePrice.CanPay = () => settingsItems.IfEnough(TItem.Coins, lockTimerResetPrice);

    /// <summary>
    /// With the timer gone UpdateViewTimer returns early, so a lock that was paid off isn't counted
    /// down any further.
    /// </summary>
    public void RemoveLock()
    {
        lockState.Object.Active = false;
        lockTimer = null;
    }

    /// <summary>Ends the toy's rest for coins. False, with nothing spent, when there are too few.</summary>
    public bool PayOffRest(int price, SettingsItems settingsItems, SettingsToys settingsToys)
    {
        // A card without a lock counts as paid, and no coins are taken.
        if (!IfLocked())
            return true;
        if (!settingsItems.IfEnough(TItem.Coins, price))
            return false;
        settingsItems.SpendItem(TItem.Coins, price);
        // The stored rest has to go along with the one on the card: CreateCard reads it, and would
        // lock the next card of this toy again.
        settingsToys.RemoveToyTimer(SettingsToys.ToyTimers.FightBlock, toyIndex);
        RemoveLock();
        return true;
    }

    void UpdateViewTimer()
    {
        if (lockTimer == null)
            return;
        // One is added, so the clock still reads 1 when the timer reports 0, and the lock comes
        // off once it reports -1 or less. Max keeps the label from going below zero.
        var shown = Math.Max(0, lockTimer.GetLeftTimeInSeconds() + 1);
        // This runs on each fixed tick but goes on just when the number has dropped, so the text
        // isn't rebuilt needlessly.
        if (shown >= lockTimerPrevTime)
            return;
        lockTimerPrevTime = shown;
        lockStateTimer.Text = shown.ToClock();
        if (shown == 0)
        {
            RemoveLock();
            return;
        }
        // Whole minutes plus one, by integer division: 59 seconds cost 1, 60 cost 2 and 125 cost 3
        // times fightBlockResetPrice.
        lockTimerResetPrice = (shown / 60 + 1) * SettingsToys.fightBlockResetPrice;
        lockStateButtonOpenCost.Text = $"{lockTimerResetPrice}";
    }
}
