/*
 * Carries one element and turns a click on the cell into an event that names it. The panel sets
 * the element, listens to the event and marks the button whose list is open.
 */
namespace KAVRO.Customization;

/// <summary>Opens the list of one element's items.</summary>
public sealed class PanelCustomizationElementButton : IconCell
{
    TCustomizationElement tElement;

    public event Action<TCustomizationElement>? OnElementSelectAction;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // tElement is read at the click, so SetElement may be called after this and may change it
        // later.
        OnClickAction += _ => OnElementSelectAction?.Invoke(tElement);
    }

    public TCustomizationElement GetElement() => tElement;

    public void SetElement(TCustomizationElement value)
    {
        tElement = value;
        Object.Name = $"Element{value}";
    }

    /// <summary>For the row, which counts from its left end.</summary>
    public static PanelCustomizationElementButton Build()
    {
        var button = Build(0, 244, 204);
        button.Rect.Anchor(0, 0.5f);
        return button;
    }

    /// <summary>
    /// The two large start buttons of the character selection come from here directly, with their
    /// own place and size.
    /// </summary>
    internal static PanelCustomizationElementButton Build(float x, float width, float height)
    {
        var button = new PanelCustomizationElementButton();
        button.Face("Element", x, width, height);
        return button;
    }
}
