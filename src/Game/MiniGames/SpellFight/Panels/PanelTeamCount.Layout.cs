/*
 * Builds the enemy counter from a plate, a helmet and a label, and hands the container and the
 * label to the panel's fields. The container's zero position does not last, as SetViewState moves
 * it when the panel is initialized.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class PanelTeamCount
{
    public static UiRect Build()
    {
        var panel = new PanelTeamCount();
        return new UiRect(nameof(PanelTeamCount))
        {
            panel,
            (panel.team1CountContainer = new UiRect("team1CountContainer", 0, 0, 0, 0)
            {
                new UiRect("Plate", 110, 60, 210, 92) { new SeeThrough(), new UiImage(Plates.Counter(Palette.Plate)) },
                new UiSign(SpellSigns.Helmet, 35, 64, 136),
                new UiRect(panel.team1TotalCountText = UiLabel.Ink("", 60), 148, 62, 110, 80),
            }.Anchor(0, 1)),
        }.Stretch();
    }
}
