/*
 * Builds the pause panel stretched over its parent, its button anchored to the upper left and
 * given a SeeThrough.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class PanelButtonsMain
{
    public static UiRect Build(PanelButtonsMain panel)
    {
        var button = new UiButton(panel.buttonPause = new(), 100, -100, 130, Palette.Blue, Signs.Pause).Anchor(0, 1);
        // The field is assigned among the button's arguments above, so this line cannot come
        // earlier.
        panel.buttonPause.Closes = true;
        button.Add(new SeeThrough());
        return new UiRect("PanelButtonsMain") { panel, button }.Stretch();
    }
}
