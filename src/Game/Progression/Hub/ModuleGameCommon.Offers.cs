/*
 * Opens offer panels over the result: OpenOffer hides the menu and the points, and closing
 * destroys the offer before control goes on.
 */
namespace KAVRO.Progression;

// what opens over the result
partial class ModuleGameCommon : IOfferScene
{
    public string GetOffersPlace(string wish = "") => $"{tGame}{wish}";

    public T OpenOffer<T>(Action? onClose) where T : PanelOffer
    {
        var panel = canvas.OpenPanel<T>();
        panel.Enable();
        if (sceneView == SceneView.Horizontal)
            panel.SetView(PanelOffer.ViewState.Horizontal);
        HideMenu();
        panelGamesMainBase.HidePoints();
        panel.OnActionClose += () =>
        {
            // A given onClose replaces ShowMenuAgain, so the menu then stays hidden unless the
            // callback shows it.
            panel.Destroy();
            (onClose ?? ShowMenuAgain)();
        };
        return panel;
    }

    void ShowMenuAgain()
    {
        panelGamesResultHorizontal.Enable();
        panelLevel.Enable();
        panelInfoGames.Enable();
        panelGamesMainBase.ShowPoints();
    }
}
