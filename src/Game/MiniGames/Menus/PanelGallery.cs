/*
 * Builds a gallery panel: a board with a wallpaper under four covers, an index label and round
 * buttons. PanelMenu supplies the sliding, and as dims is true, also the dark cover and the layer
 * that takes taps behind the board.
 */
namespace KAVRO.MiniGames.Menus;

/// <summary>A wallpaper with buttons to leaf on. They are wired to nothing.</summary>
public sealed class PanelGallery() : PanelMenu(shownY: -95, hiddenY: -1370, destroyDelay: 2)
{
    public static UiRect Build() => new PanelGallery().Root(dims: true, new UiBoard("Board", 0, 80, 1300, 900, "", Palette.Violet)
    {
        new UiRect("wallpaper", 0, 50, 640, 640)
        {
            // Quarter must get this rectangle's side: 640 gives covers of 320, centred 160 from
            // the middle on both axes.
            new UiImage(Splashes.BramblitVertical),
            ControllerWallpaperSubstrate.Quarter(1, 640).Node,
            ControllerWallpaperSubstrate.Quarter(2, 640).Node,
            ControllerWallpaperSubstrate.Quarter(3, 640).Node,
            ControllerWallpaperSubstrate.Quarter(4, 640).Node,
        },
        new UiRect("imageIndex", 0, -340, 300, 80) { UiLabel.Ink("1/1", 60) },
        Round("buttonPrev", -480, 50, 160, Palette.Blue, Signs.ArrowLeft).Node,
        Round("buttonNext", 480, 50, 160, Palette.Blue, Signs.ArrowRight).Node,
        Round("buttonHome", -480, -300, 150, Palette.Orange, Signs.Home).Node,
        Round("buttonOpenForAds", 480, -300, 150, Palette.Pink, Signs.Advert).Node,
    });
}
