/*
 * Fades a dimmer in when the panel is enabled and out when it is disabled or destroyed. Build is
 * registered with LinkPanel by a module initializer, so the panel can be opened by its type.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

/// <summary>Dims a game that stands still, and keeps taps from it.</summary>
public sealed class PanelGamePauseSubstrate : PanelBase
{
    const float DestroySeconds = 2;

    [Set] Animator animator;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelGamePauseSubstrate Build()
    {
        var panel = new PanelGamePauseSubstrate();
        _ = new UiRect("PanelGamePauseSubstrate")
        {
            panel,
            (panel.animator = new(PanelMotions.Fade)),
            new UiRect("Container") { new UiGroup(), new UiDimmer() },
        };
        return panel;
    }

    protected override void EnableInherit() => animator.SetShown(true);

    protected override DisableRules? DisableInherit()
    {
        animator.SetShown(false);
        return null;
    }

    protected override DestroyRules DestroyInherit()
    {
        animator.SetShown(false);
        // The delay keeps the node for two seconds, so that the fade started above can be seen.
        return new() { delayTime = DestroySeconds };
    }
}
