using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelLevel
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All within 455 units of the left edge, or something would stay in sight when it is hidden.</summary>
    static PanelLevel Build()
    {
        var panel = new PanelLevel();
        panel.moneyboxViews = [.. Signs.Moneybox.Select(sign => new UiSign(sign, 0, 0, 150))];
        var moneybox = new UiRect(panel.buttonMoneybox = new(), 345, -322, 150, 150) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } };
        foreach (var view in panel.moneyboxViews)
            moneybox.Add(view);
        moneybox.Add(new UiBadge(panel.moneyboxLabel = new(), 0, -62, Palette.Violet, 50) { SizeDelta = new(94, 50) });

        _ = new UiRect("PanelLevel", 0, 0, 0, 0)
        {
            panel,
            (panel.expProgressBar = new("expProgressBar", 262, -88, 350, 58)
            {
                new UiBar(panel.expProgressBarForeground = new(), 0, 0, 350, 58, Palette.Go),
                (panel.expProgressBarModifierFillAmountChange = new()),
            }),
            new UiRect(panel.buttonShowLevels = new(), 80, -88, 142, 142)
            {
                new UiImage(Signs.Star, takesTaps: true),
                new UiRect(panel.textLevel = new("1", 60), 0, -6, 84, 70),
            },
            moneybox,
            new UiButton(panel.buttonBuyStars = new(), 128, -322, 226, 104, Palette.Violet)
            {
                new UiSign(Signs.Star, -76, 4, 70),
                new UiRect(panel.textBuyStarsAmount = new("", 52), -32, 4, 44, 70),
                new UiSign(Signs.Gem, 26, 4, 56),
                new UiRect(panel.textBuyStarsGems = new("", 46), 74, 4, 54, 70),
            },
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), 126, -202, 222),
            ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 346, -202, 196),
        }.Anchor(0, 1);
        return panel;
    }
}
