/*
 * Keeps one quest's data and takes its card from appearing to leaving. Activate shows the card and
 * SetBackground brings its picture, in either order. Complete only marks the quest; the fixed step
 * waits until the card is active, at rest and above the screen's edge, then raises
 * OnCompleteAction, plays the farewell and destroys the card. Flags hold the stage reached, and
 * EnableInherit clears them, so a card has to be enabled before it is set up.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Race;
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>
/// A task as a card. It comes into view when the pet has asked for it; a tap leads to where it can be done. Done, it waits
/// until it can be seen, tells so, and is gone.
/// </summary>
public sealed partial class ControllerQuest : ButtonControllerScalable
{
    const float ClickTimeout = 1;
    const float ShowDelay = 1.5f;
    const float ShowSpeed = 2;
    const float FadeSpeed = 2;
    /// <summary>
    /// The fade begins just after the face starts to leave, which is at 0.5 seconds in the Paid
    /// clip, so the stamp is seen on a full picture.
    /// </summary>
    const float PaidDelay = 0.55f;
    /// <summary>
    /// Longer than the 1.3 seconds of the Paid clip, so that it plays out before the card is
    /// destroyed.
    /// </summary>
    const float EndDelay = 2;
    const float RestoredDelay = 0.8f;

    /// <summary>A food is on its way to the mouth first, and bitten.</summary>
    const float EatenDelay = 0.9f;

    SettingsQuests.QuestValues quest = new();
    ControllerHandHelperUi? handClickHelp;
    ModifierMoveTo modifierMoveTo;
    KAVRO_Timer? completeCallActionDelayTimer;
    bool isBackgroundSet;
    bool isQuestActivated;
    bool isFromNotification;
    bool isDestroyStarted;

    /// <summary>Once, when it is done and has been seen.</summary>
    public event Action<ControllerQuest>? OnCompleteAction;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        SetClickTimeout(ClickTimeout);
        modifierMoveTo = GetModifier<ModifierMoveTo>();
        // below the screen's edge it would peep in when it hops
        modifierMoveTo.OnActionStart += _ => face.Active = true;
        // A card that stops at Y 0 or lower hides its face until its next slide starts.
        modifierMoveTo.OnActionFinish += _ =>
        {
            face.Active = Rect.AnchoredPosition.Y > 0;
            motions.Trigger("Land");
        };
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        OnClickAction += _ => ClickTaskEmulate();
        isBackgroundSet = false;
        isQuestActivated = false;
        isFromNotification = false;
        isDestroyStarted = false;
        completeCallActionDelayTimer = null;
        face.Active = true;
        touch.TakesTaps = true;
        backgroundHolder.Active = false;
        icon.Object.Active = false;
        preloader.Object.Active = false;
        // Made clear at once and without a fade, so that ShowBackground has 0 to rise from.
        GetModifierColorAlphaChange().Activate(background, 0, FadeSpeed, animatedChange: false);
        Node.LocalScale = Vector3.Zero;
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        DestroyHand();
        // Without this the camera would go on calling a destroyed card when the room changes.
        StopAwaitingRoom();
        GetModifierScaleChange().Disable();
    }

    // --- coming into view

    public void Activate(bool animated)
    {
        if (isQuestActivated)
            return;
        isQuestActivated = true;
        if (animated)
            GetModifierScaleChange().Enable(Vector3.One, ShowSpeed, ShowDelay);
        else
        {
            // A growth still under way would overwrite the full size set next. The wait after it
            // gives a quest that is already done 0.8 seconds in view before it ends.
            GetModifierScaleChange().Disable();
            Node.LocalScale = Vector3.One;
            completeCallActionDelayTimer = new KAVRO_Timer().Wait(RestoredDelay);
        }
        if (isBackgroundSet)
            ShowBackground();
        else
            preloader.Active(FadeSpeed, 0);
    }

    public void SetBackground(Sprite? sprite)
    {
        // Set for a null sprite too, so the spinner goes either way. Whichever of this method and
        // Activate is called second shows the picture.
        isBackgroundSet = true;
        background.Sprite = sprite;
        preloader.Deactivate(FadeSpeed, 0);
        if (isQuestActivated)
            ShowBackground();
    }

    void ShowBackground()
    {
        backgroundHolder.Active = true;
        GetModifierColorAlphaChange().Activate(background, 1, FadeSpeed);
    }

    /// <summary>A second picture, above the first.</summary>
    public void SetIcon(Sprite? sprite)
    {
        icon.Object.Active = true;
        icon.Sprite = sprite;
        // On an active card the icon fades in from 0. Before that the card has no size, so the
        // icon can be opaque at once and grow with it.
        icon.Colour = Colour.White.WithAlpha(isQuestActivated ? 0 : 1);
        if (isQuestActivated)
            FadeIcon(1);
    }

    /// <summary>
    /// The icon has a modifier on its own object, as the card's is busy with the background and
    /// both fade at the same time in the end.
    /// </summary>
    void FadeIcon(float alpha, float delay = 0) => icon.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(icon, alpha, FadeSpeed, true, delay);

    // --- done

    /// <summary>It ends by itself as soon as it can be seen.</summary>
    public void Complete()
    {
        quest.isCompleted = true;
        if (quest.tQuest == TQuest.Food)
            completeCallActionDelayTimer = new KAVRO_Timer().Wait(EatenDelay);
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        var isSeen = isQuestActivated && !modifierMoveTo.IfActivate() && Rect.AnchoredPosition.Y > 0;
        // Without a timer the last test compares null with false, which are not equal, so nothing
        // is waited for. A timer still running gives false and holds the card back.
        if (!quest.isCompleted || isDestroyStarted || !isSeen || completeCallActionDelayTimer?.IfReady() == false)
            return;
        // Set first, as the step can run again in the 2 seconds before the card is destroyed, and
        // the event must come only once.
        isDestroyStarted = true;
        touch.TakesTaps = false;
        OnCompleteAction?.Invoke(this);
        motions.Trigger("Paid");
        GetModifierColorAlphaChange().Activate(background, 0, FadeSpeed, true, PaidDelay);
        if (icon.Object.Active)
            FadeIcon(0, PaidDelay);
        Destroy(EndDelay);
    }

    // --- a tap

    public void SetControllerHandHelperUi(ControllerHandHelperUi hand)
    {
        // The card owns the hand from here on: it is destroyed when another replaces it, at a tap,
        // and together with the card.
        DestroyHand();
        handClickHelp = hand;
    }

    void DestroyHand()
    {
        if (handClickHelp.Alive())
            handClickHelp.Destroy();
        handClickHelp = null;
    }

    // --- what it stands for

    public void SetQuestData(SettingsQuests.QuestValues values)
    {
        // A copy, so that Complete marks this card's values and not the caller's.
        quest = values with { };
        Object.Name = $"Quest{quest.tQuest}";
    }

    public SettingsQuests.QuestValues GetQuestData() => quest;

    /// <summary>For analytics.</summary>
    public string GetQuestAsString() => quest.tQuest switch
    {
        TQuest.Food => $"{quest.tQuest}_{quest.tFood}",
        TQuest.Event => $"{quest.tQuest}_{quest.tEvent}",
        TQuest.Game => $"{quest.tQuest}_{quest.tGame}",
        TQuest.Online => $"{quest.tQuest}_{quest.tOnline}",
        TQuest.Guests => $"{quest.tQuest}_{quest.tGuests}",
        TQuest.Journey => $"{quest.tQuest}_{quest.tJourney}",
        TQuest.CustomizationBuy => $"{quest.tQuest}_{quest.tCustomization}_{quest.tElement}_{quest.tItem}",
        _ => quest.tQuest.ToString(),
    };

    /// <summary>
    /// The kind decides which of the other values matter: Food goes with tFood, Game with tGame.
    /// </summary>
    public TQuest GetTQuest() => quest.tQuest;
    public TFood GetTFood() => quest.tFood;
    public TEvent GetTEvent() => quest.tEvent;
    public TGame GetTGame() => quest.tGame;
    public TOnline GetTOnline() => quest.tOnline;
    public TGuests GetTGuests() => quest.tGuests;
    public TJourney GetTJourney() => quest.tJourney;
    public TToyInventory GetTToyInventory() => quest.tToyInventory;
    public int GetToyInventoryColor() => quest.toyInventoryColor;
    public TRoom GetTRoom() => quest.tRoom;
    public TCustomization GetTCustomization() => quest.tCustomization;
    public TCustomizationElement GetTElement() => quest.tElement;
    public string? GetTItem() => quest.tItem;
    public Sprite? GetBackground() => background.Sprite;
    /// <summary>
    /// True as soon as Activate is called, even while the growth still waits out its 1.5 seconds.
    /// </summary>
    public bool IfQuestActivated() => isQuestActivated;
    public bool IfCompleted() => quest.isCompleted;
    public bool IfFromNotification() => isFromNotification;
    /// <summary>
    /// Has to be called after the card is enabled, which sets the value back to false.
    /// </summary>
    public void SetFromNotification(bool value) => isFromNotification = value;
}
