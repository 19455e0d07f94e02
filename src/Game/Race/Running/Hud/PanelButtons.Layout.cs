namespace KAVRO.Race.Running;

partial class PanelButtons
{
    // where they are shown, each from its corner; hidden they are as far beyond the edge
    static readonly Vector2 rightPlace = new(-200, 200);
    static readonly Vector2 leftPlace = new(200, 200);
    static readonly Vector2 nextPlace = new(-210, 210);
    static readonly Vector2 closePlace = new(-110, -330);

    public static UiRect Build()
    {
        var panel = new PanelButtons
        {
            buttonMoveLeft = new ButtonControllerChangeTrackLine(),
            buttonMoveRight = new ButtonControllerChangeTrackLine(),
        };
        var root = new UiRect(nameof(PanelButtons))
        {
            panel,
            new UiButton(panel.buttonMoveLeft, -leftPlace.X, leftPlace.Y, 230, Palette.Violet, Signs.ArrowLeft).Anchor(0, 0),
            new UiButton(panel.buttonMoveRight, -rightPlace.X, rightPlace.Y, 230, Palette.Violet, Signs.ArrowRight).Anchor(1, 0),
            new UiButton(panel.buttonNext = new(), -nextPlace.X, nextPlace.Y, 220, Palette.Orange, Signs.Home).Anchor(1, 0),
            new UiButton(panel.buttonClose = new(), -closePlace.X, closePlace.Y, 124, Palette.Pink, Signs.Close).Anchor(1, 1),
        };
        // a slip of the hand mustn't cost a race
        panel.buttonClose.Closes = false;
        return root.Stretch();
    }
}
