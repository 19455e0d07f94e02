/*
 * Shows a whole number beside a clock sign. It does no counting: the caller passes each new number
 * to SetValue, and Deactivate hides the sign and the number together.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

public sealed class PanelGameTimer : Panel
{
    [Set] UiText timerLable;

    public static PanelGameTimer Build()
    {
        var panel = new PanelGameTimer();
        _ = new UiRect(nameof(PanelGameTimer), 325, -56, 0, 0)
        {
            panel,
            new UiSign(Signs.Clock, -52, 0, 54),
            new UiRect(panel.timerLable = new("", 44) { Align = Align.Left }, 32, 0, 100, 60),
        };
        return panel;
    }

    public void SetValue(int value) => timerLable.Text = $"{value}";
    public void Deactivate() => Object.Active = false;
}
