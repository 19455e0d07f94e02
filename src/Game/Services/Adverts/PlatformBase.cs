namespace KAVRO.Services;

/// <summary>Somebody who has adverts to show.</summary>
public abstract class PlatformBase
{
    public abstract SettingsAd.AdPlatforms GetAdsPlatformType();

    /// <summary>One of that kind could be shown now.</summary>
    public abstract bool IfReady(ManagerAd.ShowAdType showAdType);

    /// <summary>The callback comes once, when an advert that was shown has ended.</summary>
    public abstract ManagerAd.ShowAdResult Show(ManagerAd.ShowAdType showAdType, Action<ManagerAd.ShowAdResult, ManagerAd.ShowAdState> showAdResultCallBack);
}

/// <summary>Sponsor breaks of our own, for those who ask for one.</summary>
public sealed class PlatformUnitNetwork : PlatformBase
{
    PanelSponsorBreak? shown;

    public override SettingsAd.AdPlatforms GetAdsPlatformType() => SettingsAd.AdPlatforms.UnitNetwork;

    public override bool IfReady(ManagerAd.ShowAdType showAdType) =>
        showAdType == ManagerAd.ShowAdType.VideoRewarded && World.Find<ICanvasInterface>() != null;

    public override ManagerAd.ShowAdResult Show(ManagerAd.ShowAdType showAdType, Action<ManagerAd.ShowAdResult, ManagerAd.ShowAdState> showAdResultCallBack)
    {
        if (shown.Alive() || !IfReady(showAdType) || (World.Find<ICanvasInterface>() as CanvasBase)?.AddPanel<PanelSponsorBreak>() is not { } panel)
            return ManagerAd.ShowAdResult.NotReady;
        shown = panel;
        panel.OnFinishAction += watched => showAdResultCallBack(ManagerAd.ShowAdResult.Shown, watched ? ManagerAd.ShowAdState.Finished : ManagerAd.ShowAdState.Skipped);
        panel.Enable();
        return ManagerAd.ShowAdResult.Shown;
    }
}
