/*
 * Manages the strip of save buttons, which shows what is being tried and how each piece can be
 * kept. AddSaveCustomizationButton finds the button that holds the element, reuses it if its kind
 * still fits, and otherwise removes it and makes another. saveCustomizationButtonList holds the
 * order, and each button made or removed leads to a new layout. AddSaveButtonsForCreate has to run
 * first, since Create needs the templates that it registers.
 */
using SaveButton = KAVRO.Customization.PanelCustomizationSelectedItemSaveButtonBase;

namespace KAVRO.Customization;

// the strip of save buttons: at most one of them holds an element
partial class PanelCustomization
{
    public enum TSaveCustomizationButton { Save, Multi, Adv, Money }

    const float SavePitch = 138;
    const float MultiPitch = 198;
    const float MultiHeadroom = 60;
    const float RoomForHand = 90;

    static readonly Vector2 handAtSave = new(33, -96);

    /// <summary>From the top down.</summary>
    readonly List<SaveButton> saveCustomizationButtonList = [];

    void AddSaveButtonsForCreate()
    {
        AddControllerForCreate(panelCustomizationSelectedItemSave, containerSelectedElements, usePool: true);
        AddControllerForCreate(panelCustomizationSelectedItemAdvMulti, containerSelectedElements, usePool: true);
        AddControllerForCreate(panelCustomizationSelectedItemAdv, containerSelectedElements, usePool: true);
        AddControllerForCreate(panelCustomizationSelectedItemMoney, containerSelectedElements, usePool: true);
    }

    /// <summary>
    /// An element that goes from Save to Adv loses its old button and gets a new one at the end of
    /// the list. With the same kind the button stays and only its item changes. Multi is shared: a
    /// second element joins the Multi button that is already there.
    /// </summary>
    public void AddSaveCustomizationButton(TSaveCustomizationButton kind, TCustomizationElement tElement, Enum tItem, int price)
    {
        var button = FindSaveButton(tElement);
        if (button?.Kind != kind)
        {
            RemoveSaveCustomizationButton(tElement);
            button = saveCustomizationButtonList.Find(one => kind == TSaveCustomizationButton.Multi && one.Kind == kind)
                ?? CreateSaveButton(kind);
        }
        // Must follow the creation, because a Multi button empties its list when it is enabled.
        // Without a settings entry the icon is null and the image is hidden.
        button.AddItem(tItem, tElement, FindItem(tItem)?.GetIcon());
        (button as PanelCustomizationSelectedItemMoney)?.SetPrice(price, settingsItems);
    }

    SaveButton? FindSaveButton(TCustomizationElement tElement) =>
        saveCustomizationButtonList.Find(button => button.IfContainsElement(tElement));

    SaveButton CreateSaveButton(TSaveCustomizationButton kind)
    {
        SaveButton button = kind switch
        {
            TSaveCustomizationButton.Save => Create<PanelCustomizationSelectedItemSave>(),
            TSaveCustomizationButton.Multi => Create<PanelCustomizationSelectedItemAdvMulti>(),
            TSaveCustomizationButton.Adv => Create<PanelCustomizationSelectedItemAdv>(),
            _ => Create<PanelCustomizationSelectedItemMoney>(),
        };
        // The handler passes on the captured button, so the listener can read its kind and items.
        button.OnClickAction += _ => OnSaveButtonClickAction?.Invoke(button);
        saveCustomizationButtonList.Add(button);
        PositionateSaveCustomizationButtons();
        return button;
    }

    /// <summary>
    /// A Multi button that holds more than one item gives up just this one and keeps its place.
    /// With its last item the whole button goes, as a button for a single item does.
    /// </summary>
    public void RemoveSaveCustomizationButton(TCustomizationElement tElement)
    {
        var button = FindSaveButton(tElement);
        if (button is PanelCustomizationSelectedItemAdvMulti multi && multi.GetItemsList().Count > 1)
            multi.RemoveItem(tElement);
        else if (button != null)
            RemoveSaveCustomizationButton(button);
    }

    public void RemoveSaveCustomizationButton(SaveButton button)
    {
        // A button that has already left the list is ignored, so it isn't destroyed twice.
        if (!saveCustomizationButtonList.Remove(button))
            return;
        button.Destroy();
        PositionateSaveCustomizationButtons();
    }

    /// <summary>The one that holds several items stays.</summary>
    public void RemoveAllSaveCustomizationsButtonForAdv()
    {
        foreach (var button in GetEnabledObjects<PanelCustomizationSelectedItemAdv>())
            RemoveSaveCustomizationButton(button);
        LeadToItemAgain();
    }

    /// <summary>
    /// Y runs downwards from 0. For Save, Multi, Adv the places are 0, -198 (138 for Save and 60 of
    /// headroom) and -396, and y ends at -534. The strip is then lifted to 40 + 534 = 574, or to
    /// 664 while a hand needs room. A Multi button at the top gets no headroom, and an empty list
    /// leaves the strip where it was.
    /// </summary>
    public void PositionateSaveCustomizationButtons()
    {
        var y = 0f;
        foreach (var button in saveCustomizationButtonList)
        {
            var isMulti = button.Kind == TSaveCustomizationButton.Multi;
            if (isMulti && y != 0)
                y -= MultiHeadroom;
            button.Rect.AnchoredPosition = new(0, y);
            y -= isMulti ? MultiPitch : SavePitch;
        }
        // it stands on the screen's lower edge and rises only as far as it must, out of the way of what is tried
        var foot = customizationMustBuy == null ? stripFoot : stripFoot + new Vector2(0, RoomForHand);
        if (y != 0)
            containerSelectedElements.AnchoredPosition = foot - new Vector2(0, y);
    }
}
