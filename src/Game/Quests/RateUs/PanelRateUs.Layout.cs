/*
 * Builds the rating panel's tree and keeps its picture moving. Build fills the fields that the
 * other half of the class uses for buttons, dimmer and fading; ShowDog is called from there at
 * initialisation, and UpdateInherit turns the rays and beats the heart from the shared age.
 */
namespace KAVRO.Quests;

partial class PanelRateUs
{
    [Set] UiVeil dimmer;
    [Set] Animator animator;
    [Set] ButtonControllerScalable buttonCancel;
    [Set] ButtonControllerScalable buttonApply;
    [Set] UiImage dog;
    [Set] UiRect heart;
    [Set] UiRect rays;
    float age;

    public static PanelRateUs Build()
    {
        // The panel comes before the tree, since the initialisers below assign its fields while
        // they build.
        var panel = new PanelRateUs();
        var board = new UiBoard("Board", 0, 40, 900, 1220, "", Palette.Pink)
        {
            new UiRect("Picture", 0, 215, 780, 660)
            {
                new UiImage(Plates.Card(Palette.Blue)),
                new UiRect("Window")
                {
                    new UiClip(),
                    (panel.rays = new("Rays", 0, 0, 1100, 1100)
                    {
                        new UiImage(Signs.Rays) { Colour = Colour.White.WithAlpha(0.5f) },
                    }),
                    new UiRect(panel.dog = new(), 0, -50, 612.5f, 700),
                    (panel.heart = new UiSign(Signs.Large(Signs.Heart, 300), 0, -175, 280)),
                }.Stretch(20),
            },
            // narrow enough for a second line
            new UiRect("Question", 0, -240, 560, 200)
            {
                new UiText("Do you like playing with me?", 72, Palette.Outline) { OutlineWidth = 0, Wraps = true },
                new LocalizationUiText(),
            },
            new UiButton(panel.buttonCancel = new() { Closes = true }, -200, -460, 360, 150, Palette.Orange)
            {
                new UiLabel("Ask later", 56),
            },
            new UiButton(panel.buttonApply = new(), 200, -460, 360, 150, Palette.Go) { new UiLabel("Yes!", 72) },
        };
        _ = new UiRect("PanelRateUs")
        {
            panel,
            (panel.dimmer = new(0.65f)),
            (panel.animator = new(PanelMotions.Fade)),
            new UiRect("Container") { new UiGroup(), board },
        }.Stretch();
        return panel;
    }

    /// <summary>The photograph is taken while the panel is still above the screen.</summary>
    void ShowDog(DogLook look)
    {
        dog.Sprite = Fairground.FondDog(look);
        Node.Add(new Preload { dog.Sprite });
    }

    protected override void UpdateInherit()
    {
        age += Clock.Delta;
        // Ten degrees a second, so a full turn takes 36 seconds.
        rays.LocalEuler = new(0, 0, -10 * age);
        // The sixth power is near zero for most of the wave and never negative, so the heart rests
        // at 1 and beats briefly to 1.1, about every 0.9 seconds.
        heart.LocalScale = new(1 + 0.1f * MathF.Pow(MathF.Sin(3.5f * age), 6));
    }
}
