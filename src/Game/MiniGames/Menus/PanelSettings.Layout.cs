/*
 * Builds the settings panel and arranges it for a pause or for plain settings. Build makes the
 * buttons and stores them in their fields; SetViewState then only moves, hides or re-signs them,
 * so it can be called again to change from one view to the other.
 */
namespace KAVRO.MiniGames.Menus;

partial class PanelSettings
{
    public static UiRect Build()
    {
        var panel = new PanelSettings();
        return panel.Root(dims: true,
            (panel.buttonMusic = Round<ButtonSoundsChanger>(nameof(buttonMusic), 0, 190, 220, Palette.Violet, Signs.Music)).Node,
            (panel.buttonSound = Round<ButtonSoundsChanger>(nameof(buttonSound), 0, -190, 220, Palette.Violet, Signs.Sound)).Node,
            (panel.buttonPlay = Round(nameof(buttonPlay), 200, 350, 240, Palette.Go, Signs.Play)).Node,
            (panel.buttonReplay = Round(nameof(buttonReplay), 200, 0, 220, Palette.Blue, Signs.Again)).Node,
            (panel.buttonHome = Round(nameof(buttonHome), 200, -350, 200, Palette.Orange, Signs.Home)).Node,
            (panel.buttonShowAds = Round(nameof(buttonShowAds), 200, 402, 200, Palette.Pink, Signs.Advert)).Node);
    }

    public void SetViewState(bool pauseState)
    {
        // In a pause the switches go left, to make room for the column at X 200.
        buttonMusic.Rect.AnchoredPosition = new(pauseState ? -200 : 0, 190);
        buttonSound.Rect.AnchoredPosition = new(pauseState ? -200 : 0, -190);
        // Outside a pause this button becomes a back arrow in the lower left, but its click raises
        // the same event.
        buttonHome.Rect.AnchoredPosition = pauseState ? new(200, -350) : new(-840, -400);
        buttonHome.SetSprite(pauseState ? Signs.Home : Signs.ArrowLeft);
        buttonReplay.Object.Active = pauseState;
        if (pauseState)
            ShowButtonResume();
        else
            HideButtonResume();
    }
}
