/*
 * Fades a veil in when the panel is enabled and out when it is destroyed, both through the same
 * ModifierColorAlphaChange.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events;

/// <summary>Calms the room behind a game's pieces, and leaves the pet in sight.</summary>
public sealed class PanelEventsVeil : PanelBase
{
    const float FadeSeconds = 0.5f;

    [Set] UiImage veil;
    [Set] ModifierColorAlphaChange fade;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    internal static PanelEventsVeil Build()
    {
        var panel = new PanelEventsVeil();
        _ = new UiRect(nameof(PanelEventsVeil))
        {
            panel,
            (panel.veil = new(EventPictures.Veil) { Colour = Colour.White.WithAlpha(0) }),
            (panel.fade = new()),
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// The speed is opacity a second: 1 / 0.5 gives 2, so the way from 0 to 1 takes half a second.
    /// </summary>
    protected override void EnableInherit() => fade.Activate(veil, 1, 1 / FadeSeconds);

    protected override DestroyRules DestroyInherit()
    {
        // The delay matches the length of the fade; with a shorter one the panel would vanish
        // before the veil had cleared.
        fade.Activate(veil, 0, 1 / FadeSeconds);
        return new() { delayTime = FadeSeconds };
    }
}
