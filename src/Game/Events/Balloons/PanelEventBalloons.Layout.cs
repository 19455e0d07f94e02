/*
 * Builds the panel's tree, fills the fields marked [Set] that the rest of the class uses, and
 * gives the places between which the shoot buttons slide. Both buttons are built at their hidden
 * places, just outside the edge to which each is anchored.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Balloons;

partial class PanelEventBalloons
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    internal static PanelEventBalloons Build()
    {
        var panel = new PanelEventBalloons();
        _ = new UiRect(nameof(PanelEventBalloons))
        {
            panel,
            (panel.balloonsContainer = new UiRect("balloonsContainer", 0, 0, 0, 0).Anchor(0.5f, 1)),
            new UiButton(panel.buttonShoot1 = new() { CountsEachClick = true }, 150, 150, 210, Palette.Orange, BalloonPictures.Ball).Anchor(1, 0),
            new UiButton(panel.buttonShoot2 = new() { CountsEachClick = true }, -150, 150, 210, Palette.Orange, BalloonPictures.Ball).Anchor(0, 0),
            new UiHand(panel.controllerHandHelperUi = new(), -190, 215, 210).Anchor(1, 0),
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// Number1 is anchored to the right edge, so -150 lies inside for it and 150 outside; for
    /// Number2 on the left it is the reverse. Number2 shown compares false with true and gets 150;
    /// hidden, it compares false with false and gets -150.
    /// </summary>
    static Vector2 GetButtonPlace(ButtonShootNumber number, bool isShown) =>
        new((number == ButtonShootNumber.Number1) == isShown ? -150 : 150, 150);
}
