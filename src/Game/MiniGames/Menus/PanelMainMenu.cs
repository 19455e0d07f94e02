/*
 * Builds a main menu as one root with the panel component and two rows of round buttons. Round
 * comes from PanelMenu through the static using and returns the button component, so its Node is
 * what goes into the tree.
 */
using static KAVRO.MiniGames.Menus.PanelMenu;

namespace KAVRO.MiniGames.Menus;

/// <summary>The buttons of a main menu, wired to nothing.</summary>
public sealed class PanelMainMenu : PanelBase
{
    public static UiRect Build()
    {
        var root = new UiRect(nameof(PanelMainMenu))
        {
            new PanelMainMenu(),
            Round("buttonPlay", 0, -120, 280, Palette.Go, Signs.Play).Node,
            Round("buttonPrevLevels", -330, -120, 160, Palette.Blue, Signs.ArrowLeft).Node,
            Round("buttonNextLevels", 330, -120, 160, Palette.Blue, Signs.ArrowRight).Node,
            Round("buttonLevels", -300, -400, 150, Palette.Orange, Signs.Map).Node,
            Round("buttonGallery", -100, -400, 150, Palette.Violet, Signs.Paints).Node,
            Round("buttonSettings", 100, -400, 150, Palette.Blue, Signs.Gear).Node,
            Round("buttonNewVersionDownload", 300, -400, 150, Palette.Pink, Signs.ArrowDown).Node,
        };
        // The menu stays out of sight until this object is made active.
        root.Object.Active = false;
        return root.Stretch();
    }
}
