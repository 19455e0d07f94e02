/*
 * Holds the close button at the right edge, passes its click on as an event and lets the engine
 * start or stop its pulse.
 */
namespace KAVRO.Journey;

/// <summary>The way home. It pulses when there is nothing more to do here.</summary>
public sealed class PanelClose() : PanelAtEdge(shownX: 0, HideX)
{
    const float HideX = 275;
    const float PulseSeconds = 1.5f;

    [Set] ButtonControllerScalable buttonClose;

    public event Action? OnButtonCloseClickAction;

    public static UiRect Build()
    {
        var panel = new PanelClose();
        // Built at HideX, so the panel begins outside its shown place at 0.
        return new UiRect(nameof(PanelClose), HideX, 0, 0, 0)
        {
            panel,
            UiButton.Close(panel.buttonClose = new()),
        }.Anchor(1, 1);
    }

    protected override void InitializeInherit() => buttonClose.OnClickAction += _ => OnButtonCloseClickAction?.Invoke();

    public void ActivateButtonCloseAttractAttentionAnimation() => buttonClose.AttractAttentionAnimationStart(PulseSeconds);
    public void DeactivateButtonCloseAttractAttentionAnimation() => buttonClose.AttractAttentionAnimationStop();
}
