/*
 * Turns clicks on three buttons into events and shows or hides the buttons on request; what a
 * click does is up to the subscriber. Build creates the buttons and InitializeInherit connects
 * them, so the button fields must be filled by then.
 */
namespace KAVRO.Pet;

/// <summary>Arrows that bring other foods to the table, and the way to the fridge when there are none.</summary>
public sealed class PanelDinnerTable : PanelBase
{
    [Set] ButtonControllerScalable buttonNext;
    [Set] ButtonControllerScalable buttonPrev;
    [Set] ButtonControllerScalable buttonFridgeLink;

    public event Action? OnNextClickAction, OnPrevClickAction, OnFridgeLinkClickAction;

    protected override void InitializeInherit()
    {
        // The event is read at the click, not here, so handlers may subscribe after the panel is
        // initialized.
        buttonNext.OnClickAction += _ => OnNextClickAction?.Invoke();
        buttonPrev.OnClickAction += _ => OnPrevClickAction?.Invoke();
        buttonFridgeLink.OnClickAction += _ => OnFridgeLinkClickAction?.Invoke();
    }

    protected override void EnableInherit() => buttonFridgeLink.AttractAttentionAnimationStart(1);

    public void HideButtonFridgeLink() => buttonFridgeLink.Object.Active = false;
    public void ShowButtonFridgeLink() => buttonFridgeLink.Object.Active = true;
    public void HideScrollButtons() => buttonNext.Object.Active = buttonPrev.Object.Active = false;
    /// <summary>
    /// Both arrows switch together; ModuleDinnerTable shows them from a stock of four on, as three
    /// foods fill its slots.
    /// </summary>
    public void ShowScrollButtons() => buttonNext.Object.Active = buttonPrev.Object.Active = true;

    public static PanelDinnerTable Build()
    {
        var panel = new PanelDinnerTable();
        // Each button is assigned to its field inside the tree, so field and layout hold the same
        // object.
        _ = new UiRect("PanelDinnerTable")
        {
            panel,
            new UiButton(panel.buttonPrev = new() { CountsEachClick = true }, -465, -240, 120, Palette.Orange, Signs.ArrowLeft),
            new UiButton(panel.buttonNext = new() { CountsEachClick = true }, 465, -240, 120, Palette.Orange, Signs.ArrowRight),
            new UiButton(panel.buttonFridgeLink = new(), 0, -620, 250, Palette.Blue, Signs.Fridge),
        }.Stretch();
        return panel;
    }
}
