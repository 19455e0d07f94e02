/*
 * Builds the tree of objects for the sponsor card and lists the sponsors it can show. Register
 * hands Build to LinkPanel when the module loads. Build makes the panel and, while nesting the
 * tree, stores in its fields the parts that the other half of the class later fills and moves. The
 * sponsor's name, words and picture are only placeholders here until the card is enabled.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Services;

partial class PanelSponsorBreak
{
    /// <summary>
    /// One entry is drawn at each opening. Name and Words stay untranslated here, because they pass
    /// through Localize only then.
    /// </summary>
    static readonly (string Name, string Words, Sprite Sign)[] sponsors =
    [
        ("Biscuit & Bone", "Cakes baked before you wake up.", Foods.Of("Cake")),
        ("Puddle Bath House", "Splash first, shake later.", Signs.Large(Signs.Soap, 360)),
        ("Old Slipper Sofas", "Already chewed. Already yours.", Signs.Large(Signs.Sofa, 360)),
        ("Sky Ball Club", "You throw. We fetch.", Signs.Large(Signs.Ball, 360)),
    ];

    /// <summary>
    /// The runtime calls this by itself when the module loads, so nothing else has to.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelSponsorBreak Build()
    {
        // Made before the tree, since the assignments nested in it write to this panel's fields.
        var panel = new PanelSponsorBreak();
        _ = new UiRect("PanelSponsorBreak")
        {
            panel,
            new UiGroup(),
            new Animator(UiBackdrop.Fades),
            new UiBackdrop(Palette.Blue),
            new UiRect("Upright")
            {
                (panel.board = new UiBoard("Board", 0, 0, 900, 1200, "A short break", Palette.Violet, panel.buttonClose = new())
                {
                    new UiRect("Picture", 0, 160, 720, 620)
                    {
                        // The frame of 720 by 620 has a diagonal of about 950, so the square of
                        // 1000 with the rays covers it at every angle as it turns.
                        new UiImage(Plates.Card(Palette.Blue)),
                        new UiRect("Window")
                        {
                            new UiClip(),
                            (panel.rays = new("Rays", 0, 0, 1000, 1000) { new UiImage(Signs.Rays) { Colour = Colour.White.WithAlpha(0.5f) } }),
                            (panel.thing = new("Thing", 0, 0, 360, 360) { new UiRect(panel.picture = new(Signs.Ball)).Stretch() }),
                        }.Stretch(20),
                    },
                    new UiRect(panel.textName = new("", 68), 0, -205, 760, 90),
                    new UiRect(panel.textWords = UiLabel.Ink("", 46), 0, -285, 760, 70),
                    new UiRect("Clock", -270, -440, 170, 170)
                    {
                        new UiImage(Plates.Round(Palette.Plate)),
                        new UiRect(panel.clock = new(Plates.Dial) { FillKind = FillKind.Round, FillAmount = 0 }).Stretch(),
                        new UiRect(panel.textLeft = new("5", 84)).Stretch(20),
                        (panel.done = new UiSign(Signs.Ok, 0, 3, 110)),
                    },
                    new UiRect(panel.textPromise = UiLabel.Ink("Stay for your gift!", 52, Align.Left), 100, -440, 500, 150) { new LocalizationUiText() },
                }),
            }.Stretch(),
        }.Stretch();
        return panel;
    }
}
