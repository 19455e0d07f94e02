/*
 * Slides a button in from the right edge and passes its taps on as an event, if the permissions
 * allow it. Build makes the nodes and fills the fields that InitializeInherit then relies on;
 * Register offers Build to LinkPanel at module load.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

/// <summary>The way to new looks for the rooms.</summary>
public sealed class PanelCustomHome() : PanelAtEdge(-90, HideX)
{
    /// <summary>
    /// Anchored to the right edge, so a positive x lies outside the screen.
    /// </summary>
    const float HideX = 170;

    [Set] ButtonControllerScalable buttonCustomHome;
    [Set] ControllerHandHelperUi clickTrainHand;

    public event Action? OnActionButtonCustomHomeClick;

    protected override void InitializeInherit()
    {
        clickTrainHand.Deactivate();
        buttonCustomHome.OnClickAction += _ =>
        {
            // Asked at each tap. A refused tap raises no event and leaves the hand pointing.
            if (!PermissionsSystem.GetInstance().IfButtonAvailable(ButtonTypes.ButtonType.CUSTOMIZATION_SWITCHER))
                return;
            clickTrainHand.Deactivate();
            OnActionButtonCustomHomeClick?.Invoke();
        };
    }

    protected override void EnableInherit()
    {
        // The hand doesn't outlast a reopening; ActivateClickTrain has to be called again
        // afterwards.
        clickTrainHand.Deactivate();
        base.EnableInherit();
    }

    /// <summary>A hand points at the button.</summary>
    public void ActivateClickTrain()
    {
        clickTrainHand.Activate(true, 0.75f);
        clickTrainHand.SetParent(buttonCustomHome, 0, -110);
        clickTrainHand.SetScale(new(0.65f));
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelCustomHome Build()
    {
        var panel = new PanelCustomHome();
        new UiRect("PanelCustomHome", HideX, HudPlaces.CustomHomeY, 130, 130)
        {
            panel,
            new UiButton(panel.buttonCustomHome = new(), 0, 0, HudPlaces.ButtonSize, Palette.Coin, Signs.Sofa),
            new UiHand(panel.clickTrainHand = new()),
        }.Anchor(1, 0).Object.Active = false;
        return panel;
    }
}
