namespace KAVRO.MiniGames.Platformer;

/// <summary>The countdown before a level, and after bought lives.</summary>
public sealed partial class PanelStartGameTimer : PanelCountdown
{
    [Set] UiText timerText;
    [Set] UiRect timerContainer;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        timerText.Text = "";
        Place(Vector2.Zero, isUpright: false);
    }

    public void EnableVerticalState() => Place(new(-300, 0), isUpright: true);
}
