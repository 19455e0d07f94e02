/*
 * Shows one item in one colour and reports taps on it to its owner. Build makes the nodes and
 * fills the fields, and EnableInherit then brings the cell back to an empty, unlocked, unselected
 * one. Only after that should the owner set item, icon, lock and selection, since enabling wipes
 * them. Whether the cell is locked or selected is kept in the active flags of its nodes, not in
 * fields. The three events pass the cell itself, so one handler can serve many cells.
 */
using ToyInventory = KAVRO.Toys.SettingsToysInventory.ToyInventory;

namespace KAVRO.Toys;

/// <summary>The cell of an item in one colour: to put on, to take off, or still to be opened.</summary>
public sealed class ControllerToyInventorySlot : ControllerUiBase
{
    /// <summary>Of the sign in an empty cell.</summary>
    public const float EmptySize = 160;

    [Set] ButtonControllerScalable buttonClose;
    [Set] ButtonController buttonSelect;
    [Set] UiImage background;
    [Set] UiImage stateIconImage;
    [Set] UiImage iconImage;
    [Set] ControllerHandHelperUi handHelp;
    [Set] UiRect lockState;
    [Set] ButtonControllerScalable lockStateButtonOpen;
    [Set] UiText lockStateButtonOpenCost;
    [Set] UiPrice lockStateOpenForMoneyContainer;
    [Set] UiRect lockStateOpenForAdvContainer;
    ToyInventory? toyInventory;
    /// <summary>
    /// Tells something only while the cell is locked, as ResetLockedState leaves it unchanged.
    /// </summary>
    bool openForAdv;
    /// <summary>
    /// Written only by SetLockedStateForCoins. A later lock for an advert keeps the old number, so
    /// ask IfOpenForAdv first.
    /// </summary>
    int openCost;
    bool isInScrollArea;

    public event Action<ControllerToyInventorySlot>? OnActionBuyButtonClick;
    public event Action<ControllerToyInventorySlot>? OnActionSelect;
    public event Action<ControllerToyInventorySlot>? OnActionClose;

    protected override void EnableInherit()
    {
        Node.LocalScale = Vector3.One;
        toyInventory = null;
        isInScrollArea = false;
        buttonClose.Object.Active = false;
        iconImage.Object.Active = false;
        ResetLockedState();
        DeactivateTraining();
        SetDefaultState();
        // The event is looked up at the tap, not here, so a handler that the owner adds after
        // enabling is still reached.
        lockStateButtonOpen.OnClickAction += _ => OnActionBuyButtonClick?.Invoke(this);
        buttonSelect.OnClickAction += _ => OnActionSelect?.Invoke(this);
        buttonClose.OnClickAction += _ => OnActionClose?.Invoke(this);
    }

    public void SetBackground(Sprite sprite) => background.Sprite = sprite;

    public void SetIcon(Sprite sprite)
    {
        iconImage.Sprite = sprite;
        // Takes away the faint tint that ShowEmpty may have left.
        iconImage.Colour = Colour.White;
        iconImage.Object.Active = true;
    }

    /// <summary>The shadow of what belongs here.</summary>
    public void ShowEmpty(Sprite sign)
    {
        SetIcon(Signs.Large(sign, EmptySize));
        // Has to follow SetIcon, which paints the icon white and would wipe out the shadow.
        iconImage.Colour = Palette.Outline.WithAlpha(0.16f);
    }

    /// <summary>
    /// Stores the item only; icon and lock have to be set apart from it.
    /// </summary>
    public void SetToyInventory(ToyInventory? value) => toyInventory = value;
    public ToyInventory? GetToyInventory() => toyInventory;
    public void SetInScrollArea(bool value) => isInScrollArea = value;
    public bool IfInScrollArea() => isInScrollArea;
    public void ShowCloseButton() => buttonClose.Object.Active = true;
    public void SetDefaultState() => stateIconImage.Object.Active = false;
    public void SetSelectedState() => stateIconImage.Object.Active = true;
    /// <summary>
    /// Read from the frame's own visibility, so the answer can't differ from what is seen.
    /// </summary>
    public bool IfSelectedState() => stateIconImage.Object.Active;
    /// <summary>
    /// Applies to the face of the cell; the buttons for buying and taking off aren't touched.
    /// </summary>
    public void DisableClicks() => buttonSelect.DisableClicks();

    // --- the lock

    public bool IfOpenForAdv() => openForAdv;
    public int GetOpenCost() => openCost;
    public bool IfLockedState() => lockState.Object.Active;
    public void ResetLockedState() => lockState.Object.Active = false;
    public void SetLockedStateForAdv() => Lock(forAdvert: true);

    /// <summary>
    /// Passed on to the coin price, which does the asking; an advert has no such condition.
    /// </summary>
    public Func<bool> CanPay { set => lockStateOpenForMoneyContainer.CanPay = value; }

    /// <summary>
    /// A cost of 30 is kept as a number for GetOpenCost, written as "30" on the button, and shown
    /// in place of the advert sign.
    /// </summary>
    public void SetLockedStateForCoins(int cost)
    {
        openCost = cost;
        lockStateButtonOpenCost.Text = $"{cost}";
        Lock(forAdvert: false);
    }

    /// <summary>
    /// The one way into the locked state. It sets both containers each time, so exactly one of them
    /// is on and a cell can change from coins to advert without a reset.
    /// </summary>
    void Lock(bool forAdvert)
    {
        openForAdv = forAdvert;
        lockState.Object.Active = true;
        lockStateOpenForAdvContainer.Object.Active = forAdvert;
        lockStateOpenForMoneyContainer.Object.Active = !forAdvert;
    }

    // --- the hand

    /// <summary>Points at what can be tapped: the price, as long as there is one.</summary>
    public void ActivateTraining()
    {
        // The price button lies around (0, -92), so the hand moves down to it when the cell is
        // locked. The place is set even if the hand is already showing: call this again after the
        // lock has changed.
        handHelp.Rect.AnchoredPosition = IfLockedState() ? new(60, -104) : new(34, -40);
        // A hand that is already there isn't started anew.
        if (!handHelp.IfActive())
            handHelp.Activate(true, ToyHands.ShowSpeed);
    }

    public void DeactivateTraining() => handHelp.Deactivate();
    public bool IfTrainingActive() => handHelp.IfActive();

    // --- how it looks

    public static ControllerToyInventorySlot Build()
    {
        // Made first, so that the nested initialisers below can fill its fields while they build
        // the nodes. The buy button lies inside lockState and therefore comes and goes with the
        // lock.
        var cell = new ControllerToyInventorySlot();
        new UiRect("ItemCell", 0, 0, 236, 236)
        {
            cell,
            new UiRect(cell.buttonSelect = new ToyFrames.Face(), 0, 0, 236, 236)
            {
                (cell.background = new(null, takesTaps: true)),
                new UiRect(cell.stateIconImage = new(Plates.Frame(Palette.Go)), 0, 0, 244, 244),
                new UiRect(cell.iconImage = new(), 0, 0, 196, 196),
            },
            (cell.lockState = new UiRect("lockState", 0, 0, 0, 0)
            {
                new UiSign(Signs.Lock, -84, 84, 76),
                new UiRect(cell.lockStateButtonOpen = new(), 0, -92, 204, 88)
                {
                    (cell.lockStateOpenForMoneyContainer = new UiPrice(Signs.Coin, cell.lockStateButtonOpenCost = new(), 0, 0, 204, 88)),
                    (cell.lockStateOpenForAdvContainer = new UiRect("Advert", 0, 0, 204, 88)
                    {
                        new UiImage(Plates.Button(Palette.Violet), takesTaps: true),
                        new UiSign(Signs.Advert, 0, 4, 76),
                    }),
                },
            }),
            new UiButton(cell.buttonClose = new(), 104, 84, 88, Palette.Orange, Signs.ArrowDown, "buttonTakeOff"),
            new UiHand(cell.handHelp = new(), angle: 25) { LocalScale = new(0.8f) },
        }.Anchor(0.5f, 1);
        return cell;
    }
}
