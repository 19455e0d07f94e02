/*
 * Builds the pause panel stretched over its parent, with its button anchored to the upper left
 * corner.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class PanelButtonsMain
{
    public static UiRect Build(PanelButtonsMain panel) => new UiRect("PanelButtonsMain")
    {
        panel,
        new UiButton(panel.buttonPause = new() { Closes = true }, 100, -100, 130, Palette.Blue, Signs.Pause, "buttonPause")
            .Anchor(0, 1),
    }.Stretch();
}
