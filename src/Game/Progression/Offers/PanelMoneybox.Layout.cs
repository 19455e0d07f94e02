/*
 * Builds the moneybox panel's tree and, as the assembly loads, registers Build with LinkPanel.
 * Build makes the panel first, then the tappable moneybox with a view for each stage and the row
 * of gem icons, and passes them to the base class's Frame, which adds the backdrop. On the way it
 * fills the fields that the panel's logic later moves, fades and switches.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

partial class PanelMoneybox
{
    /// <summary>The moneybox grows with what it holds.</summary>
    static readonly float[] sizes = [520, 560, 590, 600, 620, 640];

    static readonly Recipe glitter = new(Motes.Star, Motes.Twinkle)
    {
        Burst = 26, Life = (0.6f, 1.2f), Source = Source.Ball, Area = new(360, 360, 0), Speed = (150, 620), Drag = 2, Gravity = 300,
        Size = (34, 76), Sizes = [0.3f, 1, 1, 0], Spin = (-160, 160), Tints = [Palette.Gem.Top, Colour.White, Palette.Coin.Top],
    };

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelMoneybox Build()
    {
        var panel = new PanelMoneybox();
        // The clear image takes the taps, so the area to tap stays 560 by 560 whichever stage is
        // shown.
        var moneybox = new UiRect(panel.buttonMoneybox = new(), 0, 0, 560, 560) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } };
        // The index also picks the picture in Signs.Moneybox and, in UpdateViewMoneybox, the entry
        // of stages: a further size needs a further entry in both.
        panel.moneyboxViews = [.. sizes.Select((size, stage) => View(stage, size))];
        foreach (var view in panel.moneyboxViews)
            moneybox.Add(view);

        var row = new UiRect("Gems", 0, 40, 0, 0);
        panel.gemsPool = [.. Enumerable.Range(0, 10).Select(_ => new UiImage(Signs.Gem))];
        for (var i = 0; i < panel.gemsPool.Length; i++)
        {
            // Centres ten icons: i = 0 gives -4.5 * 84 = -378, i = 9 gives 378. The hollow one
            // goes in first at the same place, and is what remains when the gem over it has faded.
            row.Add(new UiRect("Hollow", (i - 4.5f) * 84, 0, 78, 78) { new UiImage(Signs.Gem) { Colour = Palette.Outline.WithAlpha(0.16f) } });
            row.Add(new UiRect(panel.gemsPool[i], (i - 4.5f) * 84, 0, 78, 78, "Gem"));
        }

        // The returned tree can be dropped, for it already holds the panel. Frame also sets
        // container, in which the gems fly.
        Frame(panel, 100, new UiRect("Content")
        {
            new UiBoard("Board", 0, 0, 1000, 1620, "Moneybox", Palette.Violet, panel.buttonClose = new()),
            new UiRect("Niche", 0, 100, 880, 1020)
            {
                new UiImage(Plates.Slot(Palette.Violet)),
                new UiRect("Rays", 0, 50, 880, 880) { new UiImage(Signs.Rays) { Colour = Colour.White.WithAlpha(0.6f) } },
            },
            new UiRect("Light", 0, 130, 900, 900) { new UiImage(Signs.Large(Signs.Glow, 400)) },
            ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 0, 686, 320, 88),
            // it ends behind the scale: the stand of a low, pressed moneybox would reach out below the board
            new UiRect("Window", 0, 0, 1080, 1480)
            {
                new UiClip(),
                new UiRect("Moneybox", 0, 0, 0, 0)
                {
                    (panel.moneyboxModifierMoveTo = new()),
                    moneybox,
                    new UiHand(panel.handHelp = new(), 170, -40, 30),
                },
            },
            (panel.effectAdded = new("effectAdded", 0, 60, 0, 0) { new UiRect("Glitter") { new Particles(glitter) } }),
            new UiRect("Scale", 0, -555, 896, 400)
            {
                new UiImage(Plates.Plate(Palette.Plate), takesTaps: true),
                new UiSign(Signs.Gem, -110, 140, 90),
                new UiRect(panel.moneyboxLabel = UiLabel.Ink("0", 96), 60, 140, 260, 110) { (panel.moneyboxModifierAmountChange = new()) },
                row,
                Mark(panel.gemsMark1Label = new(), 44),
                Mark(panel.gemsMark2Label = new(), 366),
                (panel.hintLocked = new UiRect("hintLocked", 0, -138)
                {
                    new UiSign(Signs.Lock, -290, 2, 76),
                    new UiRect("Words", -70, 0, 330, 70) { UiLabel.Ink("Opens at", 54), new LocalizationUiText() },
                    new UiSign(Signs.Gem, 140, 0, 66),
                    new UiRect(panel.hintAmount = UiLabel.Ink("", 60), 236, 0, 120, 70),
                }),
                (panel.hintReady = new UiRect("hintReady", 0, -138, 760, 80)
                {
                    new UiText("Tap to collect!", 60, Palette.Go.Top),
                    new LocalizationUiText(),
                }),
            },
        });
        // Off until ShowEffectAdded, so that opening alone brings no glitter.
        panel.effectAdded.Object.Active = false;
        return panel;
    }

    /// <summary>
    /// The stand sinks as the picture grows, to stay near its lower edge: size 520 puts it at
    /// -239.2, 640 at -294.4.
    /// </summary>
    static UiRect View(int stage, float size)
    {
        var view = new UiRect($"Stage{stage}", 0, 0, 0, 0);
        // the stand reaches down behind the scale, however high the moneybox is
        view.Add(new UiSign(Signs.Pedestal, 0, -size * 0.46f, 600));
        view.Add(new UiSign(Signs.Large(Signs.Moneybox[stage], size), 0, 0, size));
        return view;
    }

    /// <summary>
    /// Given 44 and 366, the badges come under the sixth icon (42) and the last (378), which
    /// IconsOf reaches at the first and last marks.
    /// </summary>
    static UiRect Mark(UiText text, float x)
    {
        (text.Size, text.Colour) = (46, Colour.White);
        return new UiRect("Mark", x, -40, 120, 58) { new UiImage(Plates.Badge(Palette.Violet)), new UiRect(text).Stretch(6) };
    }
}
