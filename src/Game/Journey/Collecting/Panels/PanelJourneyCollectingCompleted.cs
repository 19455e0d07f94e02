/*
 * Shows the closing panel with its stars and home button, and passes a tap on that button on as
 * OnActionNextGame. Build makes the tree and fills the fields that the later steps use. Enabling
 * starts the animator's showing motion. Disabling starts the hiding one and leaves the object
 * active until the delay is over.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>The end of the walk: the way home, below the cheering toys.</summary>
public sealed class PanelJourneyCollectingCompleted : PanelBase
{
    /// <summary>
    /// The object goes inactive after this time, so it must not be shorter than the hiding motion
    /// of PanelMotions.Pop.
    /// </summary>
    const float HideSeconds = 1.5f;

    [Set] ButtonControllerScalable homeButton;
    [Set] Animator animator;

    public event Action? OnActionNextGame;

    public static UiRect Build()
    {
        var panel = new PanelJourneyCollectingCompleted();
        return new UiRect(nameof(PanelJourneyCollectingCompleted), 0, 380)
        {
            panel,
            (panel.animator = new(PanelMotions.Pop)),
            new UiRect("Container")
            {
                new UiGroup(),
                new UiRect("Rays", 0, 0, 900, 900) { new UiImage(Signs.Rays), new Animator(PanelMotions.Spin) },
                new UiSign(Signs.Star, -215, 170, 160),
                new UiSign(Signs.Star, 215, 170, 160),
                new UiSign(Signs.Star, 0, 250, 200),
                new UiButton(panel.homeButton = new(), 0, -20, 310, Palette.Orange, Signs.Home),
            },
        }.Anchor(0.5f, 0);
    }

    protected override void InitializeInherit()
    {
        homeButton.Closes = true;
        homeButton.OnClickAction += _ => OnActionNextGame?.Invoke();
    }

    protected override void EnableInherit() => animator.SetShown(true);

    protected override DisableRules DisableInherit()
    {
        animator.SetShown(false);
        // The switch-off is handed back as a callback, because doing it here at once would cut off
        // the motion just started.
        return new() { delayTime = HideSeconds, callback = () => Object.Active = false };
    }
}
