/*
 * Runs one spell card through the shop, the hand and its charging. spellState says what the card
 * is, task what its slide is for, and isEnable whether it counts as usable; Enable and Disable
 * change the look together with that flag. For an offer the purse's event drives UpdateCard, and
 * for a card in the hand OnPhysicsStep counts the charge down and enables it again. Presses only
 * set flags, which the same step turns into animations. Taps leave through OnClickAction, and what
 * they do is decided by the listeners.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A spell's card: on offer with its price, or in the player's hand, where it charges after each cast.</summary>
public sealed partial class HudSpellInfoController : Component, IWidgetClick, IWidgetPress
{
    public enum Task
    {
        NONE, MOVE_FOR_SALE, HIDE_FROM_SALE, SHOW_ACTIVE_SPELL, SHOW_BOUGHT_SPELL, FALL_DOWN, HIDE_ACTIVE_VALORBOUT3D,
    }

    public enum SpellState { NONE, FOR_SALE, ACTIVE_SPELL, BOUGHT_SPELL, TUTORIAL, FALL_DOWN }

    /// <summary>
    /// A lesson's card charges this long whatever its spell.
    /// </summary>
    const int TutorialChargeSeconds = 3;
    const float PulseSeconds = 2;
    const float PressedOfferScale = 0.85f;
    const float DimAlpha = 0.4f;
    const float PressSpeed = 2;
    internal const float DimSpeed = 2.5f;
    internal const float Accuracy = 5;

    [Set] UiImage spellIconUiSprite;
    [Set] UiImage glowBorderUiSprite;
    [Set] UiText costLabel;
    [Set] ButtonHudScaleController faqButton;

    /// <summary>Unseen; it takes the taps.</summary>
    [Set] UiImage boxCollider;

    readonly UiSpriteModifier spellIconUiSpriteModifier = new();
    readonly UiSpriteModifier glowBorderUiSpriteModifier = new();
    ButtonHudScaleController? buttonHudScaleController;
    KAVRO_Timer? prepareSpellTimer;
    SpellType spellType;
    SpellState spellState;
    Task task;
    string spriteName = "";
    int prepareSpellDelay = CardsManager.UsualPrepareDelay;
    int slotId;
    int cost;
    int team;
    /// <summary>
    /// A switch for clicks alone, apart from isEnable: it changes neither the look nor the press
    /// animation.
    /// </summary>
    bool isClickEnable = true;
    bool isEnable;
    bool isPressed;
    bool isPause;
    bool activateButton;
    bool deactivateButton;

    public event Action<HudSpellInfoController>? OnClickAction;
    public event Action<HudSpellInfoController>? OnFaqClickAction;
    public event Action<HudSpellInfoController>? OnMoveToStopEvent;
    public event Action<HudSpellInfoController>? OnDestroyEvent;

    static SignsPanel? Purse => ObjectReferences.topRightAnchor?.GetSignsPanel();
    /// <summary>
    /// With no anchor yet the hand counts as active.
    /// </summary>
    static bool IsHandDeactivated => ObjectReferences.bottomAnchor?.GetPanelPlayerSpells().IfSpellsDeactivated() == true;
    bool IsInHand => spellState is SpellState.ACTIVE_SPELL or SpellState.TUTORIAL;
    /// <summary>
    /// Without a timer the spell is ready, so a card that was never cast isn't charging.
    /// </summary>
    bool IsCharging => IsInHand && !IfSpellReady();
    int ChargeSeconds => spellState == SpellState.TUTORIAL ? TutorialChargeSeconds : prepareSpellDelay;

    protected override void OnWake()
    {
        spellIconUiSprite.Object.Add(spellIconUiSpriteModifier.SetUiSprite(spellIconUiSprite));
        // The glow's modifier sits on the icon's object, so it doesn't stop when the glow's object
        // is switched off.
        spellIconUiSprite.Object.Add(glowBorderUiSpriteModifier.SetUiSprite(glowBorderUiSprite));
        this.GetMoveTo3D().OnMovingStop += _ => ListenerMovingStop();
        faqButton.OnClickAction += () => OnFaqClickAction?.Invoke(this);
        DeactivateGlow();
    }

    protected override void OnStart()
    {
        WatchSigns(true);
        // Only offers get the pulse and the press from this component; a card in the hand animates
        // through its modifiers.
        if (spellState == SpellState.FOR_SALE)
            buttonHudScaleController = Object.Add<ButtonHudScaleController>().SetDeactivateScale(PressedOfferScale);
        // Disable first gives a known start, with look and flag in step, and UpdateCard then lifts
        // it if the card is usable. With a deactivated hand it stays disabled.
        Disable();
        if (!IsHandDeactivated)
            UpdateCard();
    }

    protected override void OnActive() => WatchSigns(true);
    protected override void OnInactive() => WatchSigns(false);
    protected override void OnEnd() => WatchSigns(false);

    void WatchSigns(bool watches)
    {
        if (Purse is not { } purse)
            return;
        // OnStart and OnActive may both ask for the watch. Leaving first, which does nothing if
        // the card wasn't listening, keeps it to one subscription.
        purse.OnChangeSignsCountEvent -= UpdateCard;
        if (watches && spellState == SpellState.FOR_SALE)
            purse.OnChangeSignsCountEvent += UpdateCard;
    }

    // --- usable or not

    public void Enable()
    {
        if (spellState == SpellState.FOR_SALE)
        {
            spellIconUiSprite.SetSpriteName(spriteName);
            spellIconUiSprite.Colour = Colour.White;
            costLabel.Colour = affordable;
            // An offer within reach draws the eye every two seconds.
            buttonHudScaleController?.AttractAttentionAnimationStart(PulseSeconds);
            boxCollider.TakesTaps = true;
        }
        else if (IsInHand && !IsCharging)
        {
            spellIconUiSprite.Colour = Colour.White;
            // The growth to full size is left to OnPhysicsStep, after any shrinking has finished.
            activateButton = true;
        }
        isEnable = true;
    }

    public void Disable()
    {
        DeactivateGlow();
        // An offer that is being withdrawn keeps its look on the way out.
        if (spellState == SpellState.FOR_SALE && task != Task.HIDE_FROM_SALE)
        {
            spellIconUiSprite.SetSpriteName(spriteName + HudIcons.Disabled);
            costLabel.Colour = tooDear;
            buttonHudScaleController?.AttractAttentionAnimationStop();
        }
        else if (IsInHand)
        {
            // A card in the hand shrinks and fades instead of changing its sprite, and gets back
            // to full size through activateButton.
            spellIconUiSpriteModifier.Deactivate(SmallSize, DimSpeed, Accuracy);
            spellIconUiSprite.Colour = Colour.White.WithAlpha(DimAlpha);
        }
        else if (spellState == SpellState.FALL_DOWN)
        {
            DisableClicks();
            this.SlideToX(FallenX, MoveSpeed);
        }
        isEnable = false;
    }

    public void UpdateCard()
    {
        // Enable and Disable run only on a change, so a purse that goes from 5 to 6 doesn't
        // restart the pulse of a card that costs 3. With no purse the comparison is false and the
        // offer is disabled. Other states, and a hand card that charges, keep what they have.
        var isUsable = spellState switch
        {
            SpellState.BOUGHT_SPELL => true,
            SpellState.ACTIVE_SPELL when !IsCharging => true,
            SpellState.FOR_SALE => Purse?.GetSingsCount(team) >= cost,
            _ => isEnable,
        };
        if (isUsable && !isEnable)
            Enable();
        else if (!isUsable && isEnable)
            Disable();
    }

    // --- taps

    public void OnClick()
    {
        // isEnable isn't asked, so an offer that is too dear still reports its tap and the
        // listener can check IfEnable. A pause stops only cards in the hand.
        if (isClickEnable && !IsCharging && !(isPause && spellState == SpellState.ACTIVE_SPELL))
            OnClickAction?.Invoke(this);
    }

    public void OnPress()
    {
        // Offers are left out because their added button component plays the press.
        if (isPause || !isEnable || spellState == SpellState.FOR_SALE || spellState == SpellState.ACTIVE_SPELL && IsCharging)
            return;
        // The call comes for press and release alike, so the flag flips.
        isPressed = !isPressed;
        if (isPressed)
            deactivateButton = true;
        else
            activateButton = true;
    }

    public void ClickSimulation()
    {
        // With both flags set, one step starts the shrinking and a later one the growth, as in a
        // real tap.
        deactivateButton = true;
        activateButton = true;
        ActivateGlow();
    }

    // --- charging

    public bool IfSpellReady() => prepareSpellTimer?.IfReady() != false;

    public void PrepareSpell()
    {
        if (!IsInHand)
            return;
        // The timer comes first: Charge writes the number from it, and without that call the label
        // would show its old text until the next step.
        prepareSpellTimer = new KAVRO_Timer().Wait(ChargeSeconds);
        costLabel.Object.Active = true;
        Charge();
        Disable();
    }

    public void Pause()
    {
        // The flag also stops OnPhysicsStep, so the countdown and the start of animations stand
        // still with the timer.
        isPause = true;
        prepareSpellTimer?.Pause();
    }

    public void Resume()
    {
        isPause = false;
        prepareSpellTimer?.Resume();
    }

    protected override void OnPhysicsStep()
    {
        if (isPause)
            return;
        if (IsInHand)
            Charge();
        if (deactivateButton)
        {
            // One change per step: the shrinking starts at once, the growth waits until the icon's
            // modifier has finished.
            deactivateButton = false;
            spellIconUiSpriteModifier.Deactivate(SmallSize, PressSpeed, Accuracy);
            glowBorderUiSpriteModifier.Deactivate(smallGlow, PressSpeed, Accuracy);
        }
        else if (activateButton && spellIconUiSpriteModifier.IfFinished())
        {
            // Cleared before the check, so the growth of a card that is disabled or charging is
            // dropped, not put off. Enable asks for it anew, which is why a card stays small after
            // a cast until it has charged.
            activateButton = false;
            if (!isEnable || spellState == SpellState.ACTIVE_SPELL && IsCharging)
                return;
            spellIconUiSpriteModifier.Activate(FullSize, PressSpeed, Accuracy);
            glowBorderUiSpriteModifier.Activate(fullGlow, PressSpeed, Accuracy);
        }
    }

    void Charge()
    {
        // The number is the time left plus one, but at most the whole charge: of 3 seconds, 3 left
        // shows 3 and not 4, and 0 left shows 1, so it never reaches 0.
        if (KAVRO_Timer.IfRunOut(ref prepareSpellTimer))
        {
            costLabel.Object.Active = false;
            // In a deactivated hand the card stays dim though its charge is done; a lesson's card
            // is enabled regardless.
            if (!IsHandDeactivated || spellState == SpellState.TUTORIAL)
                Enable();
        }
        else if (prepareSpellTimer != null)
            costLabel.Text = $"{Math.Min(ChargeSeconds, prepareSpellTimer.GetLeftTimeInSeconds() + 1)}";
    }

    // --- what it is

    public SpellType GetSpellType() => spellType;

    public void SetSpellType(SpellType value)
    {
        spellType = value;
        // The name is kept because Enable and Disable derive the normal and the greyed sprite from
        // it.
        spriteName = CommonSettings.GetHudSpriteName(value);
        spellIconUiSprite.SetSpriteName(spriteName);
        // A spell without a long delay of its own leaves the present one as it is.
        prepareSpellDelay = CardsManager.GetLongPrepareDelay(value) ?? prepareSpellDelay;
    }

    public int GetCost() => cost;

    public void SetCost(int value)
    {
        // Doesn't judge the offer again; that waits for UpdateCard. The label is shared with the
        // countdown, so set the price while the card is an offer.
        cost = value;
        costLabel.Text = $"{value}";
    }

    /// <summary>
    /// Decides whose signs UpdateCard compares with the cost.
    /// </summary>
    public void SetTeam(int value) => team = value;
    public int GetSlotId() => slotId;
    public void SetSlotId(int value) => slotId = value;
    public UiImage GetSpellIcon() => spellIconUiSprite;
    public UiImage GetBoxCollider() => boxCollider;
    /// <summary>
    /// Fills the icon upwards by this share; it changes the picture only and has no part in the
    /// charge timer.
    /// </summary>
    public void SetSpellReadiness(float fill) => spellIconUiSprite.FillAmount = fill;
    public void ActivateGlow() => glowBorderUiSprite.Object.Active = true;
    public void DeactivateGlow() => glowBorderUiSprite.Object.Active = false;
    public bool IfGlowActivated() => glowBorderUiSprite.Object.Active;
    public void EnableClicks() => isClickEnable = true;
    public void DisableClicks() => isClickEnable = false;
    public bool IfClickEnable() => isClickEnable;
    public bool IfEnable() => isEnable;
}
