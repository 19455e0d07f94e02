using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelMoneybox
{
    /// <summary>At the last stages the moneybox stands on a heap of gems.</summary>
    static readonly float[] sizes = [400, 460, 500, 560, 610, 660];

    static readonly Recipe glitter = new(Motes.Star, Motes.Twinkle)
    {
        Burst = 26, Life = (0.6f, 1.2f), Source = Source.Ball, Area = new(360, 360, 0), Speed = (150, 620), Drag = 2, Gravity = 300,
        Size = (34, 76), Sizes = [0.3f, 1, 1, 0], Spin = (-160, 160), Tints = [Palette.Gem.Top, Colour.White, Palette.Coin.Top],
    };

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelMoneybox Build()
    {
        var panel = new PanelMoneybox();
        var moneybox = new UiRect(panel.buttonMoneybox = new(), 0, 0, 560, 560) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } };
        panel.moneyboxViews = [.. sizes.Select((size, stage) => View(stage, size))];
        foreach (var view in panel.moneyboxViews)
            moneybox.Add(view);

        var row = new UiRect("Gems", 0, -40, 0, 0);
        panel.gemsPool = [.. Enumerable.Range(0, 10).Select(_ => new UiImage(Signs.Gem))];
        for (var i = 0; i < panel.gemsPool.Length; i++)
        {
            row.Add(new UiRect("Hollow", (i - 4.5f) * 88, 0, 82, 82) { new UiImage(Signs.Gem) { Colour = Palette.Outline.WithAlpha(0.16f) } });
            row.Add(new UiRect(panel.gemsPool[i], (i - 4.5f) * 88, 0, 82, 82, "Gem"));
        }

        Frame(panel, 100, new UiRect("Content")
        {
            new UiRect("Title", 0, 810, 620, 110) { new UiImage(Plates.Ribbon(Palette.Violet)), new UiLabel("Moneybox", 60) },
            new UiButton(panel.buttonClose = new(), 440, 810, 120, Palette.Pink, Signs.Close),
            ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 0, 664, 320, 96),
            new UiRect("Moneybox", 0, 0, 0, 0) { (panel.moneyboxModifierMoveTo = new()), moneybox, new UiHand(panel.handHelp = new(), 170, -40, 30) },
            (panel.effectAdded = new("effectAdded", 0, 60, 0, 0) { new UiRect("Glitter") { new Particles(glitter) } }),
            new UiRect("Scale", 0, -560, 980, 380)
            {
                new UiImage(Plates.Board(Palette.Violet), takesTaps: true),
                new UiSign(Signs.Gem, -120, 100, 100),
                new UiRect(panel.moneyboxLabel = UiLabel.Ink("0", 96), 60, 100, 300, 120) { (panel.moneyboxModifierAmountChange = new()) },
                row,
                Mark(panel.gemsMark1Label = new(), 44),
                Mark(panel.gemsMark2Label = new(), 392),
            },
        });
        panel.effectAdded.Object.Active = false;
        return panel;
    }

    static UiRect View(int stage, float size)
    {
        var view = new UiRect($"Stage{stage}", 0, 0, 0, 0);
        if (stage >= 3)
            foreach (var (x, y, heap) in new[] { (-210f, 0f, 230f), (210f, 0f, 230f), (-90f, 20f, 290f), (90f, 10f, 290f) })
                view.Add(new UiSign(Signs.GemPile, x, y - 330, heap));
        view.Add(new UiSign(Signs.MoneyboxLarge[stage], 0, 0, size));
        return view;
    }

    static UiRect Mark(UiText text, float x)
    {
        (text.Size, text.Colour) = (46, Colour.White);
        return new UiRect("Mark", x, -120, 130, 64) { new UiImage(Plates.Badge(Palette.Violet)), new UiRect(text).Stretch(6) };
    }
}
