/*
 * Lays out the panel for a finished level and fills the fields its methods work with. Stars and
 * covers are made first, because the board takes them by index; the other controls are assigned
 * inside the nested initialisers, which puts the same object into both field and tree.
 */
namespace KAVRO.MiniGames.Menus;

partial class PanelLevelCompleted
{
    public static UiRect Build()
    {
        var panel = new PanelLevelCompleted
        {
            stars = [new(Signs.Star), new(Signs.Star)],
            substrates = [.. Enumerable.Range(1, 4).Select(number => ControllerWallpaperSubstrate.Quarter(number, 600))],
        };
        // Each of these two images goes to a controller as well as into the tree, so that the
        // controller changes the image on show.
        var icon = new UiImage(Signs.Lock);
        var frontEnd = new UiImage();
        // The board is evaluated before Root is entered, so the fields are set before the panel
        // joins its node.
        return panel.Root(dims: false, new UiBoard("Board", 0, 80, 1500, 820, "", Palette.Go)
        {
            new UiRect("wallpaper", -360, 0, 600, 600)
            {
                new UiImage(Splashes.Hopwick),
                panel.substrates[0].Node,
                panel.substrates[1].Node,
                panel.substrates[2].Node,
                panel.substrates[3].Node,
                new UiRect("lockMain", 0, 0, 200, 200) { (panel.lockMain = new(icon)), icon },
            },
            new UiRect("Star1", 230, 220, 190, 190) { panel.stars[0] },
            new UiRect("Star2", 450, 220, 190, 190) { panel.stars[1] },
            new UiBar(frontEnd, 340, 20, 600, 80, Palette.Coin)
            {
                (panel.signsProgressbar = new(frontEnd)),
                new UiLabel(panel.signsCount = new("", 54), margin: 6),
            },
            (panel.buttonHome = Round(nameof(buttonHome), 90, -210, 140, Palette.Orange, Signs.Home)).Node,
            (panel.buttonGallery = Round(nameof(buttonGallery), 250, -210, 140, Palette.Violet, Signs.Paints)).Node,
            (panel.buttonReplay = Round(nameof(buttonReplay), 410, -210, 140, Palette.Blue, Signs.Again)).Node,
            (panel.buttonNext = Round(nameof(buttonNext), 590, -210, 170, Palette.Go, Signs.Play)).Node,
        });
    }
}
