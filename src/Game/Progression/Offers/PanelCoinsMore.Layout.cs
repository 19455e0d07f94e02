using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelCoinsMore
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelCoinsMore Build()
    {
        var panel = new PanelCoinsMore();
        Frame(panel, 100, new UiBoard("Board", 0, 0, 960, 1250, "More coins", Palette.Orange, panel.buttonClose = new())
        {
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), 0, 498, 320, 96),
            Pack(262, Signs.CoinPiles[0], panel.pack1CoinsLabel1 = new(), panel.pack1CoinsLabel2 = new(),
                ButtonAd.Button(panel.pack1Button = new(), 245, 0, 300, 150)),
            Pack(-48, Signs.CoinPiles[1], panel.pack2CoinsLabel1 = new(), panel.pack2CoinsLabel2 = new(),
                ButtonItem.Counter(panel.buttonGems1 = new(TItem.Gems), 245, 68, 230, 76), Price(panel.pack2Button = new(), panel.pack2GemsLabel1 = new("", 64))),
            Pack(-358, Signs.CoinPiles[2], panel.pack3CoinsLabel1 = new(), panel.pack3CoinsLabel2 = new(),
                ButtonItem.Counter(panel.buttonGems2 = new(TItem.Gems), 245, 68, 230, 76), Price(panel.pack3Button = new(), panel.pack3GemsLabel1 = new("", 64))),
        });
        return panel;
    }

    static UiRect Pack(float y, Sprite pile, UiText amount, UiText shade, params UiRect[] right)
    {
        var pack = new UiRect("Pack", 0, y, 850, 290)
        {
            new UiImage(Plates.Slot((Colour.Hex("F2D9B0"), Colour.Hex("F8E6C6")))),
            new UiSign(pile, -270, 4, 250),
            ThickNumber(amount, shade, -30, 0),
        };
        foreach (var part in right)
            pack.Add(part);
        return pack;
    }

    static UiRect Price(ButtonControllerScalable button, UiText gems, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, 245, -50, 300, 130, Palette.Go, name)
    {
        new UiSign(Signs.Gem, -70, 4, 80),
        new UiRect(gems, 45, 5, 140, 90),
    };
}
