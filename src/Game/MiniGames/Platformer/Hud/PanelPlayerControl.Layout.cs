/*
 * Creates the three steering buttons, each in its corner of a panel that fills the screen.
 */
namespace KAVRO.MiniGames.Platformer;

partial class PanelPlayerControl
{
    public static UiRect Build(bool isUpright)
    {
        // First the corner as a part of the canvas, then the way inwards from it, hence the minus
        // signs at the right and the top.
        var panel = new PanelPlayerControl
        {
            buttonBottomLeft = new(nameof(buttonBottomLeft), new(0, 0), new(200, 200), isUpright),
            buttonBottomRight = new(nameof(buttonBottomRight), new(1, 0), new(-200, 200), isUpright),
            buttonTopRight = new(nameof(buttonTopRight), new(1, 1), new(-200, -200), isUpright),
        };
        return new UiRect(nameof(PanelPlayerControl))
        {
            panel,
            panel.buttonBottomLeft.Button.Rect,
            panel.buttonBottomRight.Button.Rect,
            panel.buttonTopRight.Button.Rect,
        }.Stretch();
    }
}
