namespace KAVRO.Progression;

// what opens over the result
partial class ModuleGameCommon
{
    /// <param name="onClose">Instead of bringing back the result and all around it.</param>
    public void CreatePanelCoinsMore(TAnalyticsOpenPlace[] openPlace, Action? onClose = null)
    {
        var panel = OpenOffer<PanelCoinsMore>(onClose);
        panel.SendAnalyticsOpenEvent(openPlace, $"{tGame}");
        panel.OnActionGemsMore += place => OpenGemsOver(panel, [.. openPlace, place]);
    }

    public void CreatePanelMoneybox(TAnalyticsOpenPlace[] openPlace, Action? onClose = null)
    {
        var panel = OpenOffer<PanelMoneybox>(onClose);
        panel.SendAnalyticsOpenEvent(openPlace, $"{tGame}");
        panel.OnActionGemsMore += place => OpenGemsOver(panel, [.. openPlace, place]);
    }

    public void CreatePanelGemsMore(TAnalyticsOpenPlace[] openPlace, Action? onClose = null) =>
        OpenOffer<PanelGemsMore>(onClose).SendAnalyticsOpenEvent(openPlace, $"{tGame}");

    void OpenGemsOver(PanelOffer panel, TAnalyticsOpenPlace[] openPlace)
    {
        panel.Disable();
        CreatePanelGemsMore(openPlace, panel.Enable);
    }

    T OpenOffer<T>(Action? onClose) where T : PanelOffer
    {
        var panel = AddPanel<T>();
        panel.Enable();
        if (sceneView == SceneView.Horizontal)
            panel.SetView(PanelOffer.ViewState.Horizontal);
        HideMenu();
        panelGamesMainBase.HidePoints();
        panel.OnActionClose += () =>
        {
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

    void ListenerBuyStars()
    {
        if (!StarsPack.Buy(GetSelector(), panelLevel, $"ModuleGameCommon_{tGame}"))
            CreatePanelGemsMore([TAnalyticsOpenPlace.PanelLevel_NotEnough_BuyStars]);
    }
}
