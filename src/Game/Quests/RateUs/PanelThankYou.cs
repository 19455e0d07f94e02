/*
 * Shows a short thanks: enabling plays a sound and sets the time of its end, and UpdateInherit
 * scales the ribbon in and out by its age.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Quests;

/// <summary>A ribbon among hearts that pops up and goes by itself. Taps go through it.</summary>
public sealed class PanelThankYou : PanelBase
{
    const float Seconds = 2.6f;
    const float ShrinkSeconds = 0.25f;

    [Set] UiRect ribbon;
    float age;

    /// <summary>
    /// Registered by type as the assembly loads, so that PanelRateUs can add the panel without a
    /// template at hand.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelThankYou Build()
    {
        var panel = new PanelThankYou();
        _ = new UiRect("PanelThankYou")
        {
            panel,
            (panel.ribbon = new("Ribbon", 0, 200)
            {
                new UiSign(Signs.Heart, -215, 125, 140) { LocalEuler = new(0, 0, 20) },
                new UiSign(Signs.Heart, 215, 125, 140) { LocalEuler = new(0, 0, -20) },
                new UiSign(Signs.Large(Signs.Heart, 300), 0, 170, 280),
                new UiRect("Band", 0, 0, 870, 165)
                {
                    new UiImage(Plates.Ribbon(Palette.Pink)),
                    new UiRect("Text", 0, 10, 600, 130) { new UiText("Thank you!", 92), new LocalizationUiText() },
                },
            }),
        }.Stretch();
        // Starts at nothing, or the full ribbon could be seen before the first update.
        panel.ribbon.LocalScale = Vector3.Zero;
        return panel;
    }

    protected override void EnableInherit()
    {
        ManagerMusic.Play(MusicType.magic_sound_3);
        Destroy(Seconds);
    }

    protected override void UpdateInherit()
    {
        age += Clock.Delta;
        // 0 at the start, about 1.16 after a quarter of a second, then it settles at 1. The second
        // factor stays 1 until 2.35 seconds and reaches 0 at 2.6, just as the panel is destroyed.
        var pop = 1 - MathF.Exp(-7 * age) * MathF.Cos(12 * age);
        ribbon.LocalScale = new(pop * Math.Clamp((Seconds - age) / ShrinkSeconds, 0, 1));
    }
}
