/*
 * Builds the progress bar with its goal sign and the marker that travels along it, lying at the
 * top edge or standing at the left one.
 */
namespace KAVRO.MiniGames.Platformer;

partial class PanelGamePathStateBase
{
    public static UiRect Build(PanelGamePathStateBase panel, bool isUpright, DogLook look)
    {
        var road = new UiRect("Road", isUpright ? 126 : 0, isUpright ? 0 : -126, 0, 0)
        {
            new UiBar(panel.fill = new(), 0, 0, 490, 34, Palette.Go) { new SeeThrough() },
            new UiSign(PlatformerSigns.PathGoal, 252, 26, 72),
        };
        var marker = new UiRect(panel.controllerGamePathSlider = new(), 0, 0, 0, 0, "pathMarker")
        {
            new UiSign(PlatformerSigns.PathMarker(look), 0, 8, 104),
        };
        // Only these two turn, not their parent, so the marker's positions still count along the
        // screen's own axes.
        road.LocalEuler = marker.LocalEuler = new(0, 0, isUpright ? 90 : 0);
        var rect = new UiRect(panel.GetType().Name, 0, 0, 0, 0) 
        {
            panel,
            road,
            marker,
        };
        return panel.Hidden(isUpright ? rect.Anchor(0, 0.5f) : rect.Anchor(0.5f, 1));
    }
}
