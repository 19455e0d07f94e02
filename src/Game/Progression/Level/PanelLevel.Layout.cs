/*
 * Builds the bar's tree of buttons, counters and labels, fills the fields PanelLevel works with,
 * and registers the builder with LinkPanel. Positions count from the upper left corner, so
 * negative y leads downwards.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelLevel
{
    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the builder is
    /// known without anyone calling it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All within 455 units of the left edge, or something would stay in sight when it is hidden.</summary>
    public static PanelLevel Build()
    {
        var panel = new PanelLevel();
        // One sign for each stage of filling, stacked on one spot; UpdateViewMoneybox leaves a
        // single one active.
        panel.moneyboxViews = [.. Signs.Moneybox.Select(sign => new UiSign(sign, 0, 0, 116))];
        // The clear image takes the taps for the whole square, whichever sign is in sight.
        var moneybox = new UiRect(panel.buttonMoneybox = new(), 380, -284, 116, 116) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } };
        foreach (var view in panel.moneyboxViews)
            moneybox.Add(view);
        moneybox.Add(new UiBadge(panel.moneyboxLabel = new(), 0, -68, Palette.Violet, 44, takesTaps: true) { SizeDelta = new(84, 44) });

        // The rightmost edges are the gem counter's, 343 + 95 = 438, and the moneybox's, 380 + 58
        // = 438, both inside the limit. The offer sits in its own rect within the button, so that
        // UpdateViewLevel can hide it without touching the button.
        _ = new UiRect("PanelLevel", 0, 0, 0, 0)
        {
            panel,
            (panel.expProgressBar = new("expProgressBar", 272, -76, 330, 52)
            {
                new UiBar(panel.expProgressBarForeground = new(), 0, 0, 330, 52, Palette.Go),
                (panel.expProgressBarModifierFillAmountChange = new()),
                (panel.topLevel = new UiRect("topLevel", 24, 2, 250, 50) { new UiLabel("Top level", 36, 0) }),
            }),
            new UiRect(panel.buttonShowLevels = new(), 80, -74, 132, 132)
            {
                (panel.star = new(Signs.Star)),
                new UiRect(panel.textLevel = new("1", 60), 0, -6, 84, 70),
            },
            moneybox,
            new UiRect(panel.buttonBuyStars = new(), 162, -280, 284, 92)
            {
                (panel.starsOffer = new UiRect("starsOffer")
                {
                    new UiImage(Plates.Plate(Palette.Violet), takesTaps: true),
                    new UiRect(panel.textBuyStarsAmount = new("", 44), -100, 2, 58, 70),
                    new UiSign(Signs.Star, -42, 2, 62),
                    (panel.priceBuyStars = new(Signs.Gem, panel.textBuyStarsGems = new(), 62, 0, 140, 74)),
                }.Stretch()),
            },
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), 128, -182, 216, 76),
            ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 343, -182, 190, 76),
        }.Anchor(0, 1);
        return panel;
    }
}
