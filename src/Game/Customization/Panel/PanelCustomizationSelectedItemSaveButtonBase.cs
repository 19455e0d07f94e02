/*
 * Gives the save buttons their common look and one way to ask what they hold. GetItemsList is the
 * basis: both lookups go through it, so a subclass only has to define how items are stored.
 * SingleItemSaveButton stores one pair, and its three sealed subclasses differ in colour, sign and
 * kind, with the money one adding a price. Each static Build must call Lay before the button is
 * used, because Lay creates the icon that AddItem fills.
 */
using static KAVRO.Customization.PanelCustomization;

namespace KAVRO.Customization;

/// <summary>Keeps what is being tried, and shows what that costs.</summary>
public abstract class PanelCustomizationSelectedItemSaveButtonBase(TSaveCustomizationButton kind) : ButtonControllerScalable
{
    public TSaveCustomizationButton Kind => kind;

    public override float GetMaxScale() => 1.1f;

    /// <summary>
    /// Enum equality compares the type as well as the value, so items of two different enums don't
    /// match even if their numbers are the same.
    /// </summary>
    public bool IfContainsItem(Enum tItem) => GetItemsList().ContainsValue(tItem);
    public bool IfContainsElement(TCustomizationElement tElement) => GetItemsList().ContainsKey(tElement);

    /// <summary>In place of the item that it holds for that element.</summary>
    public abstract void AddItem(Enum tItem, TCustomizationElement tElement, Sprite? icon);

    public abstract Dictionary<TCustomizationElement, Enum> GetItemsList();

    /// <summary>
    /// Without a sprite the image is hidden, while the slot's frame around it stays.
    /// </summary>
    protected static void ShowIcon(UiImage image, Sprite? icon)
    {
        image.Sprite = icon;
        image.Visible = icon != null;
    }

    /// <summary>
    /// The button itself and the image that takes its taps sit on the same node, where the
    /// subclasses find them again.
    /// </summary>
    protected UiRect Face(float height, (Colour, Colour) colours) => new($"Save{kind}", 0, 0, 276, height)
    {
        this,
        new UiImage(Plates.Button(colours), takesTaps: true),
    };

    protected static UiRect Slot(UiImage icon, float x, float y, float size) => new("Slot", x, y, size, size)
    {
        new UiImage(Plates.Slot(IconCell.Plain)),
        new UiRect(icon).Stretch(5),
    };
}

/// <summary>A save button for one item.</summary>
public abstract class SingleItemSaveButton(TSaveCustomizationButton kind) : PanelCustomizationSelectedItemSaveButtonBase(kind)
{
    [Set] protected UiImage itemIcon;
    Enum tItem = TCustomizationElement.None;
    TCustomizationElement tElement;

    /// <summary>
    /// Overwrites the pair even if the element differs, so the caller has to check first whether
    /// the button belongs to the element.
    /// </summary>
    public override void AddItem(Enum tItem, TCustomizationElement tElement, Sprite? icon)
    {
        this.tItem = tItem;
        this.tElement = tElement;
        ShowIcon(itemIcon, icon);
    }

    /// <summary>
    /// A new dictionary with exactly one entry, even before AddItem has run; then it is None under
    /// the default element. Lookups mean something only after AddItem.
    /// </summary>
    public override Dictionary<TCustomizationElement, Enum> GetItemsList() => new() { [tElement] = tItem };

    /// <param name="cost">Stands to the right of the icon.</param>
    protected void Lay((Colour, Colour) colours, params UiRect[] cost)
    {
        var face = Face(126, colours);
        foreach (var part in (UiRect[])[Slot(itemIcon = new(), -74, 3, 98), .. cost])
            face.Add(part);
    }
}

public sealed class PanelCustomizationSelectedItemSave() : SingleItemSaveButton(TSaveCustomizationButton.Save)
{
    public static PanelCustomizationSelectedItemSave Build()
    {
        var button = new PanelCustomizationSelectedItemSave();
        button.Lay(Palette.Go, new UiSign(Signs.Ok, 54, 4, 92));
        return button;
    }
}

public sealed class PanelCustomizationSelectedItemAdv() : SingleItemSaveButton(TSaveCustomizationButton.Adv)
{
    public static PanelCustomizationSelectedItemAdv Build()
    {
        var button = new PanelCustomizationSelectedItemAdv();
        button.Lay(Palette.Violet, new UiSign(Signs.Advert, 54, 4, 100));
        return button;
    }
}

public sealed class PanelCustomizationSelectedItemMoney() : SingleItemSaveButton(TSaveCustomizationButton.Money)
{
    [Set] UiText price;
    int hashPrice;

    public int GetPrice() => hashPrice;

    /// <summary>
    /// The check captures this value, so a change of price has to come through here again to
    /// replace it.
    /// </summary>
    public void SetPrice(int value, SettingsItems purse)
    {
        Object.Get<PriceLook>()!.CanPay = () => purse.IfEnough(TItem.Coins, value);
        hashPrice = value;
        price.Text = $"{value}";
    }

    public static PanelCustomizationSelectedItemMoney Build()
    {
        var button = new PanelCustomizationSelectedItemMoney();
        // Lay comes first, since the next line fetches the background image from the node that it
        // made. The PriceLook added there is what SetPrice later relies on.
        button.Lay(Palette.Go, new UiSign(Signs.Coin, 8, 4, 58), new UiRect(button.price = new("", 52), 80, 5, 88, 80));
        button.Node.Add(new PriceLook(button.Object.Get<UiImage>()!, button.price, Plates.Button(Palette.Stone)));
        return button;
    }
}
