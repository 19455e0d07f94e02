/*
 * Builds the node tree of PanelEventsMain and registers Build with LinkPanel as the module loads.
 * Build fills the panel's fields while it nests the nodes, and the panel itself hangs in that
 * tree, so returning the panel is enough.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events;

partial class PanelEventsMain
{
    /// <summary>
    /// The clock comes in sideways from x -550 to 130 and leaves upwards to y 170; the bar moves
    /// only along x.
    /// </summary>
    const float TimerShownX = 130;
    const float TimerGoneY = 170;
    const float PointsShownX = -470;
    const float PointsGoneX = 200;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The clock in the upper left corner, the bar along the upper half of the right edge. Neither takes taps.</summary>
    internal static PanelEventsMain Build()
    {
        var panel = new PanelEventsMain();
        _ = new UiRect(nameof(PanelEventsMain))
        {
            panel,
            new UiRect(panel.timerContainer = new(), -550, -90, 0, 0)
            {
                ClockFace.Build(panel.clockFace = new(), 50, 0),
            }.Anchor(0, 1),
            new UiRect(panel.pointsContainer = new(), -180, 900, 0, 0)
            {
                StarBar.Build(panel.starBar = new(), 114, 0),
            }.Anchor(1, 0),
            EventResult.Build(panel.result = new(), 0, 400),
            (panel.hintPlace = new(nameof(hintPlace)) { new UiHand(panel.hintHand = new()) }),
        }.Stretch();
        return panel;
    }
}
