using static KAVRO.Services.ManagerAd;

namespace KAVRO.Services;

/// <summary>What an SDK with named placements must be able to do.</summary>
public interface IPlacementNetworkSdk
{
    public enum ShowResult { Failed, Skipped, Finished }

    /// <summary>Whether it works on this device.</summary>
    bool IfSupported();

    void Initialize(string gameId, bool isTestMode);
    bool IfReady(string placement);

    /// <param name="ended">Called once, from any thread.</param>
    void Show(string placement, Action<ShowResult> ended);
}

/// <summary>A network with a placement for each kind of advert.</summary>
public sealed class PlatformPlacementNetwork(IPlacementNetworkSdk sdk) : PlatformBase
{
    public enum Zone { defaultZone, rewardedZone }

    /// <summary>Nobody, unless a maker sets one before the game starts.</summary>
    public static IPlacementNetworkSdk? Installed { get; set; }

    /// <summary>Asks for adverts that nobody pays for.</summary>
    const bool isTestMode = false;

    public event Action? OnFinished;
    public event Action? OnSkipped;
    public event Action? OnFailed;

    public override PlatformBase Initialize(params string[] ids)
    {
        if (ids is [not "", ..] && sdk.IfSupported())
            sdk.Initialize(ids[0], isTestMode);
        return this;
    }

    /// <summary>The name that the placement has in the maker's account.</summary>
    public static string GetZoneKey(Zone zone) => zone == Zone.rewardedZone ? "rewarded" : "default";

    static string PlacementFor(ShowAdType showAdType) =>
        GetZoneKey(showAdType == ShowAdType.VideoRewarded ? Zone.rewardedZone : Zone.defaultZone);

    public override SettingsAd.AdPlatforms GetAdsPlatformType() => SettingsAd.AdPlatforms.PlacementNetwork;
    public override bool IfReady(ShowAdType showAdType) => sdk.IfReady(PlacementFor(showAdType));

    public override ShowAdResult Show(ShowAdType showAdType, Action<ShowAdResult, ShowAdState> showAdResultCallBack)
    {
        if (!IfReady(showAdType))
            return ShowAdResult.NotReady;
        sdk.Show(PlacementFor(showAdType), showResult =>
        {
            var (listener, state) = showResult switch
            {
                IPlacementNetworkSdk.ShowResult.Finished => (OnFinished, ShowAdState.Finished),
                IPlacementNetworkSdk.ShowResult.Skipped => (OnSkipped, ShowAdState.Skipped),
                _ => (OnFailed, ShowAdState.Faild),
            };
            listener?.Invoke();
            showAdResultCallBack(ShowAdResult.Shown, state);
        });
        return ShowAdResult.Shown;
    }
}
