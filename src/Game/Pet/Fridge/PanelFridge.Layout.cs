/*
 * Builds the fridge panel as a tree of rects and keeps hold of the parts that the rest of
 * PanelFridge works with. Build makes the panel and fills its fields while the tree is put
 * together, so the fields are ready before the panel's own setup adds listeners to the buttons.
 * Shelf and Door make the parts that need a fixed inner structure. The order of children is the
 * order of layers, from the body at the back to the door in front.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Pet;

partial class PanelFridge
{
    [Set] ButtonControllerScalable nextDepartment;
    [Set] ButtonControllerScalable prevDepartment;
    [Set] ButtonControllerScalable closeButton;
    [Set] ButtonItem buttonCoins;
    /// <summary>
    /// Has no size and sits at the panel's middle, as the shelves are placed from there too. So a
    /// shelf's position can be used directly for foods in here: the shelf at 345 gives slots at
    /// 340.
    /// </summary>
    [Set] UiRect containerFood;
    [Set] UiRect door;
    [Set] UiRect shelf1;
    [Set] UiRect shelf2;
    [Set] UiRect shelf3;
    [Set] UiText shelf1Price;
    [Set] UiText shelf2Price;
    [Set] UiText shelf3Price;

    static readonly (Colour, Colour) body = (Colour.Hex("A6E6E9"), Colour.Hex("74C3CF"));
    static readonly (Colour, Colour) cold = (Colour.Hex("F7FEFF"), Colour.Hex("C3EAF4"));

    /// <summary>
    /// The runtime calls this by itself when the module loads, so the panel can be opened without
    /// anyone registering it first.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelFridge Build()
    {
        var panel = new PanelFridge();
        // containerFood stands between the back and the front of the basket, so that bought foods
        // drop in between the two. The door comes last to cover everything until it has swung
        // open.
        _ = new UiRect("PanelFridge")
        {
            panel,
            new UiRect("Body") { new UiImage(Plates.Plate(body), takesTaps: true) }.Stretch(-30),
            new UiRect("Seal", 0, 125, 1040, 1550) { new UiImage(Plates.Plate((Colour.White, Colour.Hex("DDF1F4")))) },
            new UiRect("Inside", 0, 125, 980, 1490) { new UiImage(Plates.Slot(cold)) },
            new UiSign(Signs.Glow, 0, 740, 1300),
            new UiSign(Tableware.Lamp, 0, 826, 320),
            (panel.shelf1 = Shelf(345, panel.shelf1Price = UiLabel.Ink("", 62))),
            (panel.shelf2 = Shelf(-45, panel.shelf2Price = UiLabel.Ink("", 62))),
            (panel.shelf3 = Shelf(-435, panel.shelf3Price = UiLabel.Ink("", 62))),
            new UiSign(Tableware.BasketBack, 0, -765, 660),
            (panel.containerFood = new("containerFood", 0, 0, 0, 0)),
            new UiSign(Tableware.Basket, 0, -875, 660),
            new UiButton(panel.prevDepartment = new() { CountsEachClick = true }, -440, -840, 150, Palette.Orange, Signs.ArrowLeft),
            new UiButton(panel.nextDepartment = new() { CountsEachClick = true }, 440, -840, 150, Palette.Orange, Signs.ArrowRight),
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -340, 850, 270),
            UiButton.Close(panel.closeButton = new()),
            (panel.door = Door()),
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// The pivot lies on the left edge, because EnableInherit shrinks the door's width to 0 and it
    /// has to narrow towards its hinge.
    /// </summary>
    static UiRect Door()
    {
        var door = new UiRect("Door")
        {
            new UiRect("Front") { new UiImage(Plates.Button(body)) }.Stretch(-40),
            new UiRect("Handle", -110, 0, 70, 620) { new UiImage(Plates.Button((Colour.White, Colour.Hex("DDEBEE")))) }.Anchor(1, 0.5f),
            new UiSign(Signs.Heart, -60, 260, 230),
        }.Stretch();
        // its hinge
        return door.PivotAt(0, 0.5f);
    }

    /// <summary>Stands at the height of its foods; the price of all of them hangs on its edge.</summary>
    static UiRect Shelf(float y, UiText price)
    {
        // Kept in a variable because it is both drawn and handed to PriceLook. PriceLook has to
        // share a rect with the price text, since Show looks for it on the label's own object.
        var tag = new UiImage(Tableware.PriceTag);
        return new("Shelf", 0, y)
        {
            new UiRect("Pane", 0, -12, 1000, 110) { new UiImage(Tableware.Pane) },
            new UiRect("Price", -378, 82, 220, 190)
            {
                tag,
                new UiSign(Signs.Coin, -48, 22, 74),
                new UiRect("Amount", 36, 24, 110, 80) { price, new PriceLook(tag, price, Tableware.PriceTagTooDear) },
            },
        };
    }
}
