/*
 * Opens the panels around the island, ties their events to the engine and lets offers take their
 * place. InitializeHud fills the panel fields and shows the panels before it hooks up the events.
 * Hud names the ones that come and go together: OpenOffer turns them off, and closing the offer
 * turns them on again unless the caller has other plans.
 */
namespace KAVRO.Journey;

// the panels around the island, and the offers that open in their place
partial class GameEngineJourney : IOfferScene
{
    /// <summary>
    /// Read anew on each use, so the fields must be filled before ShowHud is first called. The mini
    /// map isn't among them and is opened by its own button.
    /// </summary>
    PanelBase[] Hud => [panelJourneySecrets, panelClose, panelLevel, panelJourneyMapExploreInfo, panelJourneyStepPoints];

    void InitializeHud()
    {
        canvas = GetSelector().InterfaceCanvas;
        panelJourneyMapExploreInfo = Panel<PanelJourneyMapExploreInfo>();
        panelJourneySecrets = Panel<PanelJourneySecrets>();
        panelJourneyStepPoints = Panel<PanelJourneyStepPoints>();
        panelClose = Panel<PanelClose>();
        panelLevel = canvas.OpenPanel<PanelLevel>();
        panelJourneyMiniMap = canvas.OpenPanel<PanelJourneyMiniMap>();
        panelLevel.SetViewState(PanelLevel.ViewState.JourneyScene);
        ShowHud();
        // A level without a holder passes null for its points.
        panelJourneyMapExploreInfo.Activate(tJourney, level, settingsJourney.GetLevelHolder(tJourney, level)?.points);
        panelJourneySecrets.UpdateInfo(tJourney, level);

        // The handlers are added, not replaced, so running this twice on the same panels would
        // make each click count twice.
        panelClose.OnButtonCloseClickAction += Leave;
        panelJourneyMapExploreInfo.OnActionButtonMapClick += ShowMiniMap;
        panelJourneyMapExploreInfo.OnActionStarOpened += ListenerStarOpened;
        panelJourneyMiniMap.OnButtonCloseClickAction += panelJourneyMiniMap.Disable;
        panelJourneyStepPoints.OnActionGemsMore += place => this.CreatePanelGemsMore([place]);
        Panel<PanelJourneySecretPickedUp>().OnActionCoinsShown += panelLevel.GetButtonCoins().ShowGain;
        this.ServeLevelBar(panelLevel, seller: "Journey");
    }

    void ShowHud() => Array.ForEach(Hud, panel => panel.Enable());

    void ShowMiniMap()
    {
        panelJourneyMiniMap.Enable();
        panelJourneyMiniMap.CreateMap(tJourney, level);
    }

    /// <summary>
    /// The wish is put right after the journey, and without one the journey alone is the place.
    /// </summary>
    public string GetOffersPlace(string wish = "") => $"{tJourney}{wish}";

    public T OpenOffer<T>(Action? onClose) where T : PanelOffer
    {
        var offer = canvas.OpenPanel<T>();
        offer.Enable();
        Array.ForEach(Hud, panel => panel.Disable());
        // A caller that gives onClose replaces ShowHud with it, and must call for the panels
        // itself or they stay off.
        offer.OnActionClose += () =>
        {
            offer.Destroy();
            (onClose ?? ShowHud)();
        };
        return offer;
    }
}
