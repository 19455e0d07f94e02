/*
 * Drives three kinds of advert platform against pretended SDKs, which write each request into a
 * shared log and keep the callbacks they are given. A test plays both the game, by calling Show,
 * and the viewer, by calling the kept callbacks. Expect then compares the lines and their order,
 * so it also checks that the next advert is requested before the game hears how the last one
 * ended.
 */
using KAVRO.Framework;
using KAVRO.Services;
using KAVRO.Tests.Framework;
using static KAVRO.Framework.SettingsGameEngineBase;
using static KAVRO.Services.ManagerAd;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Tests.Services;

/// <summary>Each platform against a pretended SDK that writes down what it is asked for.</summary>
public class PlatformTests : SceneTest
{
    readonly List<string> log = [];

    /// <summary>
    /// Two lines can come of one call: the immediate result, such as "Shown", and later the
    /// outcome, such as "Shown Finished". When nothing is ready only the first appears.
    /// </summary>
    void Show(PlatformBase platform, ShowAdType type) =>
        log.Add($"{platform.Show(type, (result, state) => log.Add($"{result} {state}"))}");

    void Expect(params string[] lines)
    {
        Assert.Equal(lines, log);
        // Clearing makes the next Expect start from here, so its lines are those logged since this
        // call.
        log.Clear();
    }

    sealed class Units(List<string> log) : IUnitNetworkSdk, IVideoRewarded
    {
        public sealed class Interstitial(List<string> log) : IInterstitial
        {
            public bool IsLoaded;
            public Action Close = null!;
            public void Load(bool isTestMode) => log.Add("load interstitial");
            public bool IfLoaded() => IsLoaded;
            public void Destroy() => log.Add("destroy");

            public bool Show(Action closed)
            {
                Close = closed;
                return true;
            }
        }

        public Interstitial Last = null!;
        public bool IsLoaded;
        public Action Reward = null!;
        public Action Close = null!;

        public void Initialize(string applicationId) => log.Add(applicationId);
        public IInterstitial CreateInterstitial(string unitId) => Last = new(log);
        public IVideoRewarded VideoRewarded => this;
        public void Load(string unitId, bool isTestMode) => log.Add(unitId);
        public bool IfLoaded() => IsLoaded;

        public bool Show(Action rewarded, Action closed)
        {
            (Reward, Close) = (rewarded, closed);
            return true;
        }
    }

    [Fact]
    public void A_network_with_units_loads_the_next_advert_as_soon_as_one_ends()
    {
        var sdk = new Units(log);
        var platform = new PlatformUnitNetwork(sdk);
        platform.Initialize("");
        // An empty application id starts nothing, not even a first load.
        Expect();
        platform.Initialize("app");
        Expect("app", "load interstitial", "Barkwell_VideoRewardedMain");

        Show(platform, ShowAdType.Default);
        Show(platform, ShowAdType.VideoRewarded);
        Expect("NotReady", "NotReady");
        sdk.IsLoaded = true;
        Show(platform, ShowAdType.VideoRewarded);
        // Closing without a reward counts as skipped.
        sdk.Close();
        Expect("Shown", "Barkwell_VideoRewardedMain", "Shown Skipped");
        // No interstitial is loaded, so the rewarded video steps in. Reward and Close together
        // lead to two load requests but to one outcome.
        Show(platform, ShowAdType.InterstitialRewarded);
        sdk.Reward();
        sdk.Close();
        Expect("Shown", "Barkwell_VideoRewardedMain", "Barkwell_VideoRewardedMain", "Shown Finished");

        sdk.Last.IsLoaded = true;
        // Now both are loaded and the interstitial is preferred. It has no reward, so closing it
        // is enough for Finished, and it is destroyed before the next one is made.
        Show(platform, ShowAdType.InterstitialRewarded);
        sdk.Last.Close();
        Expect("Shown", "destroy", "load interstitial", "Shown Finished");
        // The interstitial just created hasn't loaded yet.
        Assert.False(platform.IfReady(ShowAdType.Default));
    }

    sealed class Placements(List<string> log) : IPlacementNetworkSdk
    {
        public Action<IPlacementNetworkSdk.ShowResult> End = null!;
        public bool IfSupported() => true;
        public void Initialize(string gameId, bool isTestMode) => log.Add(gameId);
        public bool IfReady(string placement) => placement == "rewarded";

        public void Show(string placement, Action<IPlacementNetworkSdk.ShowResult> ended)
        {
            log.Add(placement);
            End = ended;
        }
    }

    [Fact]
    public void A_network_with_placements_is_there_for_the_game_once_it_is_installed()
    {
        var sdk = new Placements(log);
        PlatformPlacementNetwork.Installed = sdk;
        // The SDK must be installed before the world is built anew, because the platform is made
        // with the managers.
        World.Reset();
        OpenScene();
        var platform = (PlatformPlacementNetwork)GameEngineBase.ManagerGlobal<ManagerAd>().GetPlatformInstance(AdPlatforms.PlacementNetwork)!;
        PlatformPlacementNetwork.Installed = null;
        Expect("barkwell");
        platform.OnFailed += () => log.Add("failed");
        // Only the placement "rewarded" is ready, and for this network it doesn't stand in for an
        // interstitial.
        Show(platform, ShowAdType.InterstitialRewarded);
        foreach (var result in Enum.GetValues<IPlacementNetworkSdk.ShowResult>())
        {
            Show(platform, ShowAdType.VideoRewarded);
            sdk.End(result);
        }
        // The three results come in the order of the enum: failed, skipped, finished. OnFailed is
        // raised before the caller of Show gets its outcome.
        Expect("NotReady", "rewarded", "Shown", "failed", "Shown Faild", "rewarded", "Shown", "Shown Skipped", "rewarded", "Shown", "Shown Finished");
    }

    sealed class Zones(List<string> log) : IZoneNetworkSdk, IZoneAdvert
    {
        public Action Close = null!;
        public event Action? OnConfigured;
        public event Action<IZoneAdvert>? OnReceived;
        public event Action? OnExpiring;

        public void Configure(string applicationId, string[] zoneIds, bool isConsentNeeded, bool isConsentGiven)
        {
            log.Add($"{applicationId} {string.Join(' ', zoneIds)} {isConsentGiven}");
            // The event is raised inside Configure, so the platform must have subscribed before
            // calling it. Its first request for a zone follows straight away.
            OnConfigured!();
        }

        public void RequestInterstitial(string zoneId) => log.Add(zoneId);
        public void Receive() => OnReceived!(this);
        public void Expire() => OnExpiring!();
        public void Show(Action closed) => Close = closed;
    }

    [Fact]
    public void A_network_with_zones_shows_what_it_was_sent_and_claims_no_consent()
    {
        var sdk = new Zones(log);
        var platform = new PlatformZoneNetwork(sdk, OsType.Android, TMossgrove.Barkwell);
        platform.Initialize("", "app");
        Expect("app Barkwell_Android False", "Barkwell_Android");
        Show(platform, ShowAdType.VideoRewarded);
        sdk.Receive();
        Show(platform, ShowAdType.Default);
        Show(platform, ShowAdType.VideoRewarded);
        sdk.Close();
        Show(platform, ShowAdType.VideoRewarded);
        sdk.Expire();
        // The first Show comes before any advert and the second asks for a type this network
        // doesn't serve. The third plays the advert received. Closing uses it up and requests
        // another, so the fourth finds nothing, and expiry requests once more.
        Expect("NotReady", "NotReady", "Shown", "Barkwell_Android", "Shown Finished", "NotReady", "Barkwell_Android");
        Assert.Null(new PlatformZoneNetwork(sdk, OsType.Other, TMossgrove.Barkwell).GetZone(PlatformZoneNetwork.Zone.rewardedZone));
    }
}
