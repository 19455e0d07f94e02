/*
 * Builds the cover that PanelSceneLoader fades in over an ending scene; its images start clear, so
 * the old scene shows until a fade begins.
 */
namespace KAVRO.Progression;

partial class PanelSceneLoader
{
    public static PanelSceneLoader Build()
    {
        var panel = new PanelSceneLoader();
        // The order is the layering: mist under the splash, then the bar, and the closing cover
        // last, over them all.
        _ = new UiRect("PanelSceneLoader")
        {
            panel,
            new UiRect(panel.mist = new() { Colour = Colour.Clear }, 0, 0, 4000, 4000),
            new UiRect(panel.substrateLvl1 = new(Splashes.Clouds) { Colour = Colour.Clear }, 0, 0, 2048, 2048),
            (panel.progressbar = new("progressbar", 0, 190, 640, 64)
            {
                new UiRect(panel.progressbarBack = new(Plates.BarBack) { Colour = Colour.Clear }).Stretch(),
                new UiRect(panel.progressbarFront = new(Plates.BarFill(Palette.Go)) { FillKind = FillKind.Right, FillAmount = 0, Colour = Colour.Clear }).Stretch(7),
            }).Anchor(0.5f, 0),
            new UiRect(panel.substrateLvl2 = new(Splashes.Cover) { Colour = Colour.Clear }, 0, 0, 2048, 2048),
        }.Stretch();
        return panel;
    }
}
