/*
 * Builds the coins panel's tree of controls and fills the panel's fields on the way: each "panel.x
 * = new()" both creates a control and stores it for the logic in the other half of the class.
 * Register hands Build to LinkPanel when the module is initialized, before other code of the
 * module needs the panel. Texts for amounts and prices start empty and are set by
 * InitializeInherit.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelCoinsMore
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelCoinsMore Build()
    {
        var panel = new PanelCoinsMore();
        // The whole board is evaluated before Frame is called, so the panel's controls are already
        // assigned by then. The three packs are 280 apart and 260 high, which leaves gaps of 20.
        Frame(panel, 100, new UiBoard("Board", 0, 0, 960, 1250, "More coins", Palette.Orange, panel.buttonClose = new())
        {
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -160, 496, 290, 88),
            ButtonItem.Counter(panel.buttonGems1 = new(TItem.Gems), 160, 496, 290, 88),
            Pack(290, Signs.CoinPiles[0], panel.pack1CoinsLabel1 = new(), panel.pack1CoinsLabel2 = new(),
                ButtonAd.Button(panel.pack1Button = new(), 255, 0, 280, 140)),
            Pack(10, Signs.CoinPiles[1], panel.pack2CoinsLabel1 = new(), panel.pack2CoinsLabel2 = new(),
                Price(panel.pack2Button = new(), panel.pack2GemsLabel1 = new())),
            Pack(-270, Signs.CoinPiles[2], panel.pack3CoinsLabel1 = new(), panel.pack3CoinsLabel2 = new(),
                Price(panel.pack3Button = new(), panel.pack3GemsLabel1 = new())),
            new UiRect("Hint", -160, -500, 480, 80) { UiLabel.Ink("Short of gems?", 50), new LocalizationUiText() },
            WithPlus(ButtonItem.Counter(panel.buttonGems2 = new(TItem.Gems), 235, -500, 260, 80)),
        });
        return panel;
    }

    static UiRect Pack(float y, Sprite pile, UiText amount, UiText shade, params UiRect[] right)
    {
        var pack = new UiRect("Pack", 0, y, 850, 260)
        {
            new UiImage(Plates.Slot((Colour.Hex("F2D9B0"), Colour.Hex("F8E6C6")))),
            new UiSign(Signs.Large(pile, 230), -290, 10, 230),
            ThickNumber(amount, shade, -34, 0),
        };
        foreach (var part in right)
            pack.Add(part);
        return pack;
    }

    /// <summary>
    /// Offer finds the UiPrice in here through the button's node, by the name "Price", so it must
    /// stay below the button.
    /// </summary>
    static UiRect Price(ButtonControllerScalable button, UiText gems, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new(button, 255, 0, 280, 140, name) { new UiPrice(Signs.Gem, gems, 0, 0, 280, 140) };

    /// <summary>
    /// Centred at 136 on a counter 260 wide, the plus straddles its right edge, from 102 to 170.
    /// </summary>
    static UiRect WithPlus(UiRect counter)
    {
        counter.Add(new UiRect("More", 136, 0, 68, 68) { new UiImage(Plates.Round(Palette.Blue), takesTaps: true), new UiSign(Signs.Plus, 0, 2, 48) });
        return counter;
    }
}
