namespace KAVRO.Journey;

// the panels around the island, and the offers that open in their place
partial class GameEngineJourney
{
    PanelBase[] Hud => [panelJourneySecrets, panelClose, panelLevel, panelJourneyMapExploreInfo, panelJourneyStepPoints];

    void InitializeHud()
    {
        canvas = GetSelector().GetCanvasByInterface<ICanvasInterface>()!;
        panelJourneyMapExploreInfo = Panel<PanelJourneyMapExploreInfo>();
        panelJourneySecrets = Panel<PanelJourneySecrets>();
        panelJourneyStepPoints = Panel<PanelJourneyStepPoints>();
        panelClose = Panel<PanelClose>();
        panelLevel = AddPanel<PanelLevel>();
        panelJourneyMiniMap = AddPanel<PanelJourneyMiniMap>();
        panelLevel.SetViewState(PanelLevel.ViewState.JourneyScene);
        ShowHud();
        panelJourneyMapExploreInfo.Activate(tJourney, level, settingsJourney.GetLevelHolder(tJourney, level)?.points);
        panelJourneySecrets.UpdateInfo(tJourney, level);

        panelClose.OnButtonCloseClickAction += Leave;
        panelJourneyMapExploreInfo.OnActionButtonMapClick += ShowMiniMap;
        panelJourneyMapExploreInfo.OnActionStarOpened += ListenerStarOpened;
        panelJourneyMiniMap.OnButtonCloseClickAction += panelJourneyMiniMap.Disable;
        panelJourneyStepPoints.OnActionGemsMore += place => CreatePanelGemsMore([place]);
        Panel<PanelJourneySecretPickedUp>().OnActionCoinsShown += panelLevel.GetButtonCoins().ShowGain;
        panelLevel.OnActionCoinsMore += place => CreatePanelCoinsMore([place]);
        panelLevel.OnActionGemsMore += place => CreatePanelGemsMore([place]);
        panelLevel.OnActionMoneybox += place => CreatePanelMoneybox([place]);
        panelLevel.OnActionBuyStars += BuyStars;
    }

    T AddPanel<T>() where T : PanelBase =>
        canvas.AddPanel<T>() ?? throw new InvalidOperationException($"There is no template for {typeof(T).Name}");

    void ShowHud() => Array.ForEach(Hud, panel => panel.Enable());

    void ShowMiniMap()
    {
        panelJourneyMiniMap.Enable();
        panelJourneyMiniMap.CreateMap(tJourney, level);
    }

    void BuyStars()
    {
        if (!StarsPack.Buy(GetSelector(), panelLevel, "Journey"))
            CreatePanelGemsMore([TAnalyticsOpenPlace.PanelLevel_NotEnough_BuyStars]);
    }

    void CreatePanelCoinsMore(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null)
    {
        var coins = OpenOffer<PanelCoinsMore>(OnActionClose);
        coins.SendAnalyticsOpenEvent(openPlace, $"{tJourney}");
        coins.OnActionGemsMore += place => OpenGemsOver(coins, [.. openPlace, place]);
    }

    void CreatePanelMoneybox(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null)
    {
        var moneybox = OpenOffer<PanelMoneybox>(OnActionClose);
        moneybox.SendAnalyticsOpenEvent(openPlace, $"{tJourney}");
        moneybox.OnActionGemsMore += place => OpenGemsOver(moneybox, [.. openPlace, place]);
    }

    void CreatePanelGemsMore(TAnalyticsOpenPlace[] openPlace, Action? OnActionClose = null) =>
        OpenOffer<PanelGemsMore>(OnActionClose).SendAnalyticsOpenEvent(openPlace, $"{tJourney}");

    void OpenGemsOver(PanelOffer offer, TAnalyticsOpenPlace[] openPlace)
    {
        offer.Disable();
        CreatePanelGemsMore(openPlace, offer.Enable);
    }

    /// <param name="OnActionClose">Instead of bringing the panels back.</param>
    T OpenOffer<T>(Action? OnActionClose) where T : PanelOffer
    {
        var offer = AddPanel<T>();
        offer.Enable();
        Array.ForEach(Hud, panel => panel.Disable());
        offer.OnActionClose += () =>
        {
            offer.Destroy();
            (OnActionClose ?? ShowHud)();
        };
        return offer;
    }
}
