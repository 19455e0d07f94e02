using static KAVRO.Services.ManagerAd;

namespace KAVRO.Services;

/// <summary>What an SDK with ad units must be able to do. Whatever it is handed it may call from any thread.</summary>
public interface IUnitNetworkSdk
{
    void Initialize(string applicationId);

    /// <summary>A new one for each showing; nothing from those who only have videos.</summary>
    IInterstitial? CreateInterstitial(string unitId);

    /// <summary>The one through which all of them come.</summary>
    IVideoRewarded VideoRewarded { get; }
}

public interface IInterstitial
{
    void Load(bool isTestMode);
    bool IfLoaded();

    /// <returns>Whether it began.</returns>
    bool Show(Action closed);

    void Destroy();
}

public interface IVideoRewarded
{
    void Load(string unitId, bool isTestMode);
    bool IfLoaded();

    /// <param name="rewarded">The player has earned what he was promised. Counts only before the end.</param>
    /// <returns>Whether it began.</returns>
    bool Show(Action rewarded, Action closed);
}

/// <summary>A network with one interstitial and one rewarded video.</summary>
public sealed class PlatformUnitNetwork(IUnitNetworkSdk sdk) : PlatformBase
{
    public enum Block { InterstitialMain, VideoRewardedMain }

    /// <summary>Nobody, unless a maker sets one before the game starts. Without one the game's own sponsor breaks pay.</summary>
    public static IUnitNetworkSdk? Installed { get; set; }

    /// <summary>Asks for adverts that nobody pays for.</summary>
    const bool isTestMode = false;

    IInterstitial? interstitialMain;

    public override PlatformBase Initialize(params string[] ids)
    {
        if (ids is [not "", ..])
        {
            sdk.Initialize(ids[0]);
            LoadAdsInterstitialMain();
            LoadAdsVideoRewardedMain();
        }
        return this;
    }

    /// <summary>Each serves once.</summary>
    void LoadAdsInterstitialMain()
    {
        interstitialMain?.Destroy();
        interstitialMain = sdk.CreateInterstitial(GetBlockKey(Block.InterstitialMain));
        interstitialMain?.Load(isTestMode);
    }

    void LoadAdsVideoRewardedMain() => sdk.VideoRewarded.Load(GetBlockKey(Block.VideoRewardedMain), isTestMode);

    /// <summary>The name under which the SDK finds the unit in the maker's account.</summary>
    public static string GetBlockKey(Block block) => $"{SettingsGameEngineBase.GetTMossgrove()}_{block}";

    public override SettingsAd.AdPlatforms GetAdsPlatformType() => SettingsAd.AdPlatforms.UnitNetwork;

    public override bool IfReady(ShowAdType showAdType) =>
        IfVideo(showAdType) ? sdk.VideoRewarded.IfLoaded() : interstitialMain?.IfLoaded() == true;

    /// <summary>Where there is no interstitial, a video pays in its place.</summary>
    bool IfVideo(ShowAdType showAdType) => showAdType == ShowAdType.VideoRewarded
        || showAdType == ShowAdType.InterstitialRewarded && interstitialMain?.IfLoaded() != true;

    public override ShowAdResult Show(ShowAdType showAdType, Action<ShowAdResult, ShowAdState> showAdResultCallBack)
    {
        if (!IfReady(showAdType))
            return ShowAdResult.NotReady;
        var isShown = IfVideo(showAdType) ? ShowVideo(showAdResultCallBack) : ShowInterstitial(showAdResultCallBack);
        return isShown ? ShowAdResult.Shown : ShowAdResult.NotReady;
    }

    bool ShowVideo(Action<ShowAdResult, ShowAdState> showAdResultCallBack)
    {
        var state = ShowAdState.Skipped;
        return sdk.VideoRewarded.Show(
            rewarded: () =>
            {
                state = ShowAdState.Finished;
                LoadAdsVideoRewardedMain();
            },
            closed: () =>
            {
                LoadAdsVideoRewardedMain();
                showAdResultCallBack(ShowAdResult.Shown, state);
            });
    }

    bool ShowInterstitial(Action<ShowAdResult, ShowAdState> showAdResultCallBack) => interstitialMain!.Show(() =>
    {
        LoadAdsInterstitialMain();
        showAdResultCallBack(ShowAdResult.Shown, ShowAdState.Finished);
    });
}
