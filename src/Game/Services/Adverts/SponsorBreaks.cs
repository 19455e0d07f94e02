namespace KAVRO.Services;

/// <summary>Stands in for an advertising network: cards of the game's own, for those who ask for one. None comes by itself.</summary>
public sealed class SponsorBreaks : IUnitNetworkSdk, IVideoRewarded
{
    PanelSponsorBreak? shown;

    public void Initialize(string applicationId) { }
    public IInterstitial? CreateInterstitial(string unitId) => null;
    public IVideoRewarded VideoRewarded => this;

    public void Load(string unitId, bool isTestMode) { }
    public bool IfLoaded() => World.Find<ICanvasInterface>() != null;

    public bool Show(Action rewarded, Action closed)
    {
        if (shown.Alive() || (World.Find<ICanvasInterface>() as CanvasBase)?.AddPanel<PanelSponsorBreak>() is not { } panel)
            return false;
        shown = panel;
        panel.OnFinishAction += isWatched =>
        {
            if (isWatched)
                rewarded();
            closed();
        };
        panel.Enable();
        return true;
    }
}
