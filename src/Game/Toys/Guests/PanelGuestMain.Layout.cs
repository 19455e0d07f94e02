/*
 * Writes out the node tree of the guest panel in code and fills the panel's [Set] members while
 * the tree is being built. Register hands Build to LinkPanel, so the panel is made through that
 * link and not by a direct call. The steps line supplies the counter, the timer and the packs that
 * are laid out around it.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

partial class PanelGuestMain
{
    /// <summary>
    /// The runtime calls this when the module is loaded, so nothing has to call it by hand; for
    /// that it must stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>Along the lower edge, below the floor on which toys and chests stand.</summary>
    static PanelGuestMain Build()
    {
        var panel = new PanelGuestMain();
        // Made ahead of the tree, whose entries already call Count, Timer and Packs on it. Counter
        // and refill timer both lie at -186, 20, because UpdateViewHeader shows only one of them
        // at a time.
        var line = panel.stepsLine = new();
        _ = new UiRect("PanelGuestMain")
        {
            panel,
            (panel.animator = new(PanelMotions.Rise)),
            new UiRect("Container", 0, 122)
            {
                new UiGroup(),
                new UiRect("StepsLine", 0, -4, 650, 180)
                {
                    line,
                    new UiImage(Plates.Plate(Palette.Plate), takesTaps: true),
                    (panel.stepsContainer = new("stepsContainer", -186, 20) { line.Count(0, width: 200) }),
                    (panel.refillContainer = new("refillContainer", -186, 20) { line.Timer(4), new UiSign(Signs.Paw, -92, 1, 56) }),
                    (panel.score = new("score", -186, -48)
                    {
                        new UiSign(Signs.Block, -34, 0, 36),
                        new UiRect(panel.scoreParts = UiLabel.Ink("", 26), 18, 0, 64, 32),
                    }),
                    line.Packs(124, 20),
                },
                new UiButton(panel.closeButton = new(), -434, 14, 164, Palette.Orange, Signs.Home),
                Caption("Go home", -434),
                new UiButton(panel.nextGuest = new(), 434, 14, 164, Palette.Go, Signs.ArrowRight),
                Caption("Next door", 434),
                (panel.restClock = new("restClock", 424, 142, 200, 80)
                {
                    new UiImage(Plates.Counter(Palette.Plate)),
                    new UiSign(Signs.Dream, -60, 0, 46),
                    new UiRect(panel.restTime = UiLabel.Ink("", 48), 24, 0, 114, 66),
                }),
            }.Anchor(0.5f, 0),
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// The x has to equal that of the button it names, -434 or 434, so a button and its caption are
    /// moved together.
    /// </summary>
    static UiRect Caption(string text, float x) => new("Caption", x, -82, 190, 46) { new UiText(text, 36), new LocalizationUiText() };
}
