using static KAVRO.Framework.SettingsGameEngineBase;
using static KAVRO.Services.ManagerAd;

namespace KAVRO.Services;

/// <summary>What an SDK with zones must be able to do. Its events may come on any thread.</summary>
public interface IZoneNetworkSdk
{
    event Action? OnConfigured;
    event Action<IZoneAdvert>? OnReceived;
    event Action? OnExpiring;

    /// <param name="isConsentNeeded">The player's data are protected by law.</param>
    /// <param name="isConsentGiven">He has agreed to their use.</param>
    void Configure(string applicationId, string[] zoneIds, bool isConsentNeeded, bool isConsentGiven);

    void RequestInterstitial(string zoneId);
}

public interface IZoneAdvert
{
    void Show(Action closed);
}

/// <summary>A network with rewarded videos only. The game doesn't use it: whoever wants to adds it to <see cref="ManagerAd"/>.</summary>
public sealed class PlatformZoneNetwork : PlatformBase
{
    public enum Zone { defaultZone, rewardedZone }
    public enum VideoZoneType { Interstitial, Rewarded }
    public sealed record VideoZone(string zoneId, VideoZoneType zoneType);

    readonly IZoneNetworkSdk sdk;
    readonly Dictionary<Zone, VideoZone> videoZones = [];
    IZoneAdvert? _ad;

    public PlatformZoneNetwork(IZoneNetworkSdk sdk, OsType osType, TMossgrove tMossgrove)
    {
        this.sdk = sdk;
        if (osType != OsType.Other)
            videoZones[Zone.rewardedZone] = new($"{tMossgrove}_{osType}", VideoZoneType.Interstitial);
    }

    /// <param name="ids">The second is that of the application.</param>
    public override PlatformBase Initialize(params string[] ids)
    {
        sdk.OnConfigured += Request;
        sdk.OnReceived += ad => _ad = ad;
        sdk.OnExpiring += Request;
        // nobody has asked the player
        sdk.Configure(ids[1], GetVideoZoneIdsAsStringArray(), isConsentNeeded: true, isConsentGiven: false);
        return this;
    }

    void Request()
    {
        if (GetZone(Zone.rewardedZone) is { } zone)
            sdk.RequestInterstitial(zone.zoneId);
    }

    string[] GetVideoZoneIdsAsStringArray() => [.. videoZones.Values.Select(zone => zone.zoneId)];
    public VideoZone? GetZone(Zone zone) => videoZones.GetValueOrDefault(zone);

    public override SettingsAd.AdPlatforms GetAdsPlatformType() => SettingsAd.AdPlatforms.ZoneNetwork;
    public override bool IfReady(ShowAdType showAdType) => showAdType == ShowAdType.VideoRewarded && _ad != null;

    public override ShowAdResult Show(ShowAdType showAdType, Action<ShowAdResult, ShowAdState> showAdResultCallBack)
    {
        if (!IfReady(showAdType) || Interlocked.Exchange(ref _ad, null) is not { } ad)
            return ShowAdResult.NotReady;
        ad.Show(() =>
        {
            Request();
            showAdResultCallBack(ShowAdResult.Shown, ShowAdState.Finished);
        });
        return ShowAdResult.Shown;
    }
}
