/*
 * Runs the customization screen in two modes: ActivateCustomization fills a scrolling row with the
 * elements of one customization, and ActivateCharacterSelectState uses two large fixed buttons. In
 * both, a tap on an element reaches ListenerElementClickAction, which opens that element's items
 * and then tells the outside through an event. trainStepPlayerSelect and customizationMustBuy are
 * shared by the code that leads the player: they decide where a hand points and which taps are
 * refused. A mode has to be activated before SetCustomizationMustBuy, which looks for the
 * element's button in the row.
 */
using KAVRO.Services;
using CustomizationInfo = KAVRO.Customization.SettingsCustomizationBase.CustomizationInfo;

namespace KAVRO.Customization;

/// <summary>
/// The screen on which looks are chosen: a row of elements, a column of the open element's items, and a button to save
/// each item that is being tried. A hand can lead through all three.
/// </summary>
public sealed partial class PanelCustomization : PanelBase
{
    /// <summary>
    /// ClickElement is set when a hand is put on an element, and ClickItem once the awaited element
    /// was tapped. None leads nowhere.
    /// </summary>
    public enum TrainStepPlayerSelect { None, ClickElement, ClickItem }

    /// <summary>
    /// Button k stands at x = 200 + 280 * k, and the row is 280 * count + 120 wide. With 5 elements
    /// the last one is at 1320 in a row of 1520, so 200 is left at the right end, as much as at the
    /// left.
    /// </summary>
    const float FirstElementX = 200;
    const float ElementPitch = 280;
    const float RowMargin = 120;
    const float FinishedSpeed = 400;
    const float FinishedPulseDelay = 6;

    static readonly Vector2 finishedPlace = new(380, -840);
    static readonly Vector2 handAtElement = new(35, -95);
    static readonly Vector2 handAtFirstChoice = new(35, -165);

    RepositoryPanelCustomization repository;
    SettingsCustomization settingsCustomization;
    SettingsLevel settingsLevel;
    SettingsItems settingsItems;
    TCustomization tCustomizationCurr;
    TCustomizationElement tCustomizationElementCurr;
    bool characterSelectMode;
    TrainStepPlayerSelect trainStepPlayerSelect;
    /// <summary>
    /// While this is set, taps on other elements are refused and the save strip stands 90 higher.
    /// SetCustomizationMustBuy fills it and ClearCustomizationMustBuy empties it.
    /// </summary>
    CustomizationInfo? customizationMustBuy;
    bool isMustBuyCustomizationGift;
    /// <summary>
    /// What HideAllElements found, for ShowAllElements to bring back.
    /// </summary>
    bool containerSelectedElementsPrevState;
    bool containerElementButtonsPrevState;
    bool containerItemButtonsPrevState;

    public event Action<TCustomization, TCustomizationElement, Enum>? OnItemSelectAction;
    public event Action<TCustomization, TCustomizationElement>? OnElementSelectAction;
    public event Action<PanelCustomizationSelectedItemSaveButtonBase>? OnSaveButtonClickAction;
    public event Action? OnCloseClickAction;
    public event Action? OnActionMoreCoins;
    public event Action? OnPlayerSelectFinishedClickAction;

    /// <summary>
    /// Wires what both modes need. The handlers look up the panel's events at the moment of the
    /// click, so outside listeners may subscribe later. Templates for the element and save buttons
    /// are registered only in ActivateCustomization, because character selection has its element
    /// buttons in the tree.
    /// </summary>
    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        repository = selector.Repository<RepositoryPanelCustomization>();
        settingsCustomization = selector.GetSettings<SettingsCustomization>();
        settingsLevel = selector.GetSettings<SettingsLevel>();
        settingsItems = selector.GetSettings<SettingsItems>();
        selectPlayerAtStartButtonItem1.OnElementSelectAction += ListenerElementClickAction;
        selectPlayerAtStartButtonItem2.OnElementSelectAction += ListenerElementClickAction;
        buttonCoins.ActivateAutoUpdate(settingsItems, selector.GetManager<ManagerEffects>(), this);
        buttonClose.OnClickAction += _ => OnCloseClickAction?.Invoke();
        buttonPlayerSelectFinished.OnClickAction += _ => OnPlayerSelectFinishedClickAction?.Invoke();
        buttonCoins.OnClickAction += _ => OnActionMoreCoins?.Invoke();
        AddControllerForCreate(repository.GetPanelCustomizationItemButton(), containerItemButtons, usePool: true);
        AddControllerForCreate(controllerHandHelperUi, Rect, usePool: true);
    }

    protected override void EnableInherit() => textLevel.Text = $"{settingsLevel.GetCurrentLevel()}";

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }

    protected override void UpdateInherit()
    {
        GrowColumn();
        ShowMoreBelow();
        LoadNextIcon();
    }

    // --- the two modes

    public void ActivateCustomization(TCustomization tCustomization)
    {
        tCustomizationCurr = tCustomization;
        ShowButtons(true);
        ShowContainers(strip: true, row: true, column: false);
        containerSelectPlayerAtStart.Object.Active = false;
        AddControllerForCreate(repository.GetPanelCustomizationElementButton(), containerElementButtons, usePool: true);
        AddSaveButtonsForCreate();

        var elements = settingsCustomization.GetAvailableElementsForCustomization(tCustomization);
        foreach (var (k, element) in elements.Index())
            ShowElement(element, Create<PanelCustomizationElementButton>(
                new(FirstElementX + ElementPitch * k, 0, 0),
                made => made.OnElementSelectAction += ListenerElementClickAction));
        containerElementButtons.SizeDelta = new(ElementPitch * elements.Count + RowMargin, 0);
    }

    /// <summary>For a new pet: two elements, all items free, and no way out but to finish.</summary>
    public void ActivateCharacterSelectState(TCustomizationElement tElement1, TCustomizationElement tElement2)
    {
        tCustomizationCurr = TCustomization.Player;
        characterSelectMode = true;
        ShowButtons(false);
        ShowContainers(strip: false, row: false, column: false);
        containerSelectPlayerAtStart.Object.Active = true;
        ShowElement(tElement1, selectPlayerAtStartButtonItem1);
        ShowElement(tElement2, selectPlayerAtStartButtonItem2);
        trainStepPlayerSelect = TrainStepPlayerSelect.ClickElement;
        PointAt(selectPlayerAtStartButtonItem1, handAtFirstChoice);
    }

    /// <summary>
    /// SetElement must come before ShowOwnIcon, which asks the button for its element. The icons
    /// arrive through the SetBackground callback; the preloader is started before they are
    /// requested.
    /// </summary>
    void ShowElement(TCustomizationElement tElement, PanelCustomizationElementButton button)
    {
        button.ActivatePreloader();
        button.SetElement(tElement);
        repository.GetElementIcon(this, tElement, button.SetBackground, TriedCoat);
        ShowOwnIcon(button);
    }

    /// <summary>Each room has its own curtains: there an element looks like the thing that is in its place.</summary>
    void ShowOwnIcon(PanelCustomizationElementButton button)
    {
        if (tCustomizationCurr != TCustomization.Player && GetShownItem(button.GetElement()) is { } tItem)
            repository.GetItemIcon(this, tCustomizationCurr, button.GetElement(), tItem, button.SetBackground);
    }

    /// <summary>For a pet that was chosen before: it may be changed, but nothing asks for that.</summary>
    public void SkipCharacterSelectTraining()
    {
        trainStepPlayerSelect = TrainStepPlayerSelect.None;
        DestroyHands();
        ActivateButtonPlayerSelectFinished();
    }

    /// <summary>
    /// Build put the button at x 680; from there it goes 300 units to the left, to finishedPlace.
    /// </summary>
    public void ActivateButtonPlayerSelectFinished()
    {
        buttonPlayerSelectFinished.MoveToEnable(finishedPlace, new() { moveSpeed = FinishedSpeed });
        buttonPlayerSelectFinished.AttractAttentionAnimationStart(FinishedPulseDelay);
    }

    // --- the way to one item

    public void SetCustomizationGift(CustomizationInfo value) => SetCustomizationMustBuy(value, true);

    /// <summary>A hand leads to it, and other elements and items are deaf until it is saved.</summary>
    public void SetCustomizationMustBuy(CustomizationInfo value, bool isGift)
    {
        if (customizationMustBuy != null)
            return;
        customizationMustBuy = value;
        isMustBuyCustomizationGift = isGift;
        var button = FindElement(value.tElement);
        // Scrolls the row until the wanted button stands where the first one normally does. A
        // button at x 760 gives 200 - 760 = -560, which brings it to 200 in the window.
        containerElementButtons.AnchoredPosition = new(FirstElementX - (button?.Rect.AnchoredPosition.X ?? 0), 0);
        if (button == null)
            return;
        PointAt(button, handAtElement);
        trainStepPlayerSelect = TrainStepPlayerSelect.ClickElement;
    }

    /// <summary>It can't be had for an advert any more: tapped once more, it is offered for coins.</summary>
    void LeadToItemAgain()
    {
        if (customizationMustBuy == null)
            return;
        DestroyHands();
        trainStepPlayerSelect = TrainStepPlayerSelect.ClickItem;
        ShowItems(tCustomizationElementCurr);
    }

    /// <summary>The player has it: that is cheered, and all elements and items answer again.</summary>
    public void ClearCustomizationMustBuy()
    {
        if (customizationMustBuy == null)
            return;
        customizationMustBuy = null;
        confetti.Object.Active = true;
        ManagerMusic.Play(MusicType.magic_sound_1);
        DestroyHands();
        foreach (var button in GetAllItemsView())
            button.HideGiftIcon();
    }

    /// <summary>
    /// place is counted from the button, and the point handed to the hand lies 44 higher: (35, -95)
    /// becomes (35, -51). Each call makes another hand, so callers that move it call DestroyHands
    /// first.
    /// </summary>
    ControllerHandHelperUi PointAt(ButtonController button, Vector2 place, float angle = 0)
    {
        var hand = Create<ControllerHandHelperUi>().SetParent(button, place.X, place.Y);
        hand.Node.LocalEuler = new(0, 0, angle);
        // its finger reaches beyond the point, onto the button
        return hand.PointAt(place + new Vector2(0, 44), angle);
    }

    void DestroyHands()
    {
        foreach (var hand in GetEnabledObjects<ControllerHandHelperUi>())
            hand.Destroy();
    }

    /// <summary>
    /// Suppose Eyes must be bought. At ClickElement a tap on Skin is refused and raises no event,
    /// while a tap on Eyes moves the step to ClickItem, opens the list and raises the event. From
    /// then on element taps are refused, Eyes included, until the purchase is cleared. With nothing
    /// to buy no tap is refused, and Skin is the awaited element.
    /// </summary>
    void ListenerElementClickAction(TCustomizationElement tElement)
    {
        var isAwaited = trainStepPlayerSelect == TrainStepPlayerSelect.ClickElement
            && tElement == (customizationMustBuy?.tElement ?? TCustomizationElement.Skin);
        if (customizationMustBuy != null && !isAwaited)
        {
            FindElement(tElement)?.Refuse();
            return;
        }
        if (isAwaited)
            trainStepPlayerSelect = TrainStepPlayerSelect.ClickItem;
        // Also true for later taps in character selection, so a hand left from the list before
        // doesn't outlive the change to another element.
        if (trainStepPlayerSelect == TrainStepPlayerSelect.ClickItem)
            DestroyHands();
        ShowItems(tElement);
        OnElementSelectAction?.Invoke(tCustomizationCurr, tElement);
    }

    /// <summary>
    /// Null if no enabled button stands for the element.
    /// </summary>
    PanelCustomizationElementButton? FindElement(TCustomizationElement tElement) =>
        GetEnabledObjects<PanelCustomizationElementButton>().Find(button => button.GetElement() == tElement);

    /// <summary>
    /// Walks the tree instead of asking for enabled objects made by Create, so the two start
    /// buttons that Build placed there are marked as well.
    /// </summary>
    void SetOpenElement(TCustomizationElement tElement)
    {
        tCustomizationElementCurr = tElement;
        foreach (var button in Object.AllBelow<PanelCustomizationElementButton>())
            button.SetChosen(button.GetElement() == tElement);
    }

    /// <summary>Tells that the level is too low for what was tapped.</summary>
    public void AttractAttentionLevel()
    {
        buttonLevel.AttractAttention();
        textLevel.Object.GetOrAdd<ModifierColorAlarm>().Activate(textLevel);
    }

    // --- while another panel lies on top

    public void HideAllElements()
    {
        containerSelectedElementsPrevState = containerSelectedElements.Object.Active;
        containerElementButtonsPrevState = elementRow.Object.Active;
        containerItemButtonsPrevState = itemColumn.Object.Active;
        ShowContainers(strip: false, row: false, column: false);
        ShowButtons(false);
    }

    public void ShowAllElements()
    {
        ShowContainers(containerSelectedElementsPrevState, containerElementButtonsPrevState, containerItemButtonsPrevState);
        ShowButtons(true);
    }

    void ShowContainers(bool strip, bool row, bool column)
    {
        containerSelectedElements.Object.Active = strip;
        elementRow.Object.Active = row;
        itemColumn.Object.Active = column;
    }

    /// <summary>
    /// The finish button is left out on purpose of this switch: ActivateButtonPlayerSelectFinished
    /// brings it in by itself.
    /// </summary>
    void ShowButtons(bool value)
    {
        foreach (var button in (ButtonController[])[buttonClose, buttonCoins, buttonLevel])
            button.Object.Active = value;
    }
}
