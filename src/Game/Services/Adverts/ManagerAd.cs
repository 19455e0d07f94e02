using System.Collections.Concurrent;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Services;

/// <summary>
/// Decides whether an advert may be shown for a reason, shows it, and tells its caller how it ended. The rules and the
/// platforms are the same in all scenes.
/// </summary>
public sealed class ManagerAd : ManagerGlobalBase
{
    /// <summary>The last two pay.</summary>
    public enum ShowAdType { Default, VideoRewarded, InterstitialRewarded }

    public enum ShowAdResult { Shown, NotReady, NeedMoreRequests, NotAvailable }
    public enum ShowAdState { None, NotLaunched, Finished, Faild, Skipped }

    const int Never = 99 * 60;
    const float checkParametersDelay = 5;

    /// <summary>After any advert those that come by themselves wait for at least so many seconds.</summary>
    static readonly Dictionary<ShowAdAction, int> pauses = new()
    {
        [ShowAdAction.Action_LevelUp] = 50,
        [ShowAdAction.Action_HomeSceneOpen] = 50,
        [ShowAdAction.Action_HomeSceneFromOnline] = 120,
        [ShowAdAction.Action_GameWin] = 120,
        [ShowAdAction.Action_GuestHiking] = 50,
    };

    sealed class Shared
    {
        public bool settingsFromServerChecked;
        public readonly List<ShowAdsRules> showAdsRules = [];
        public readonly List<PlatformBase> platformInstances = [];
    }

    sealed record Ended(Action<ShowAdResult, ShowAdState>? Dispatcher, ShowAdResult Result, ShowAdState State);
    sealed record Delayed(KAVRO_Timer Timer, ShowAdAction Action, Action<ShowAdResult, ShowAdState>? Dispatcher);

    static readonly PerStart<Shared> shared = new(() => new());

    readonly ConcurrentQueue<Ended> showAdResultDispatcherInMainThreadList = new();
    SettingsAd settingsAd;
    Delayed? delayedShow;
    KAVRO_Timer? checkParameters;

    /// <summary>Notes all rules in the log, before and after the maker's parameters have changed them.</summary>
    public bool isDebugShowAdRulesFromParameters;

    /// <summary>The rule in force for one reason, and how far it is from the next advert.</summary>
    public sealed class ShowAdsRules(SettingsAd settingsAd, ShowAdRules rules)
    {
        public readonly ShowAdRules rules = rules;
        internal SettingsAd settingsAd = settingsAd;
        int requestIncrementer = rules.resetRequestIncrementerAfterAppReload ? 0 : settingsAd.GetRequestIncrementer(rules.showAdAction);

        public int GetRequestIncrementer() => requestIncrementer;

        public void SetRequestIncrementer(int value)
        {
            requestIncrementer = value;
            if (!rules.resetRequestIncrementerAfterAppReload)
                settingsAd.SetRequestIncrementer(rules.showAdAction, value);
        }

        /// <summary>Never more than its own wait or the pause after another advert: the clock may once have been wrong.</summary>
        public int GetSecondLeftForAdShow() => settingsAd.GetSecondLeftForAdShow(rules.showAdAction,
            Math.Max(rules.showAfterSeconds, pauses.GetValueOrDefault(rules.showAdAction)));

        public void ResetSecondLeftForAdShow() => ResetSecondLeftForAdShow(rules.showAfterSeconds);
        public void ResetSecondLeftForAdShow(int seconds) => settingsAd.SetSecondLeftForAdShow(rules.showAdAction, 0, seconds);

        public override string ToString() => $"""
            showAdAction: {rules.showAdAction}
            showAdType: {rules.showAdType}
            AdPlatforms: {string.Join(", ", rules.adPlatforms)}
            showAfterRequestCount: {rules.showAfterRequestCount}
            showAfterSeconds: {rules.showAfterSeconds}
            resetRequestIncrementerAfterAppReload: {rules.resetRequestIncrementerAfterAppReload}
            requestIncrementer: {requestIncrementer}
            """;
    }

    protected override void InitializeInherit()
    {
        settingsAd = GetSelector().GetSettings<SettingsAd>();
        foreach (var rule in shared.Value.showAdsRules)
            rule.settingsAd = settingsAd;
        if (shared.Value.showAdsRules.Count > 0)
            return;
        SetShowAdsRulesDefault();
        var gameId = GetSelector().GetSettings<SettingsGameEngineBase>().GetGameId();
        if (PlatformPlacementNetwork.Installed is { } placements && placements.IfSupported())
            AddPlatform(new PlatformPlacementNetwork(placements).Initialize(gameId));
        AddPlatform(new PlatformUnitNetwork(PlatformUnitNetwork.Installed ?? new SponsorBreaks()).Initialize(gameId));
    }

    // --- platforms

    /// <summary>Of several of one kind the first counts.</summary>
    public void AddPlatform(PlatformBase platform) => shared.Value.platformInstances.Add(platform);

    public PlatformBase? GetPlatformInstance(AdPlatforms platform) =>
        shared.Value.platformInstances.Find(known => known.GetAdsPlatformType() == platform);

    // --- showing

    /// <param name="showAdResultDispatcher">Gets the end of this very advert, or at once why there is none. Only Finished pays.</param>
    /// <param name="delay">Seconds of game time; a later request with a delay takes the place of one that still waits.</param>
    public void ShowAd(ShowAdAction showAdAction, Action<ShowAdResult, ShowAdState>? showAdResultDispatcher = null, float delay = 0)
    {
        if (delay != 0)
        {
            delayedShow = new(new KAVRO_Timer().Wait(delay), showAdAction, showAdResultDispatcher);
            return;
        }
        var result = Show(showAdAction, showAdResultDispatcher);
        if (result != ShowAdResult.Shown)
        {
            showAdResultDispatcher?.Invoke(result, ShowAdState.NotLaunched);
            return;
        }
        foreach (var (action, seconds) in pauses)
            if (action != showAdAction)
                SetShowAdsRulesIfLower(action, seconds);
    }

    ShowAdResult Show(ShowAdAction showAdAction, Action<ShowAdResult, ShowAdState>? dispatcher)
    {
        var result = ShowAdResult.NotAvailable;
        if (GetShowAdsRules(showAdAction) is not { } rule)
            return result;
        foreach (var name in rule.rules.adPlatforms)
        {
            if (GetPlatformInstance(name) is not { } platform)
                continue;
            if (!platform.IfReady(rule.rules.showAdType))
            {
                result = ShowAdResult.NotReady;
                continue;
            }
            rule.SetRequestIncrementer(rule.GetRequestIncrementer() + 1);
            if (rule.GetRequestIncrementer() < rule.rules.showAfterRequestCount || rule.GetSecondLeftForAdShow() > 0)
                return ShowAdResult.NeedMoreRequests;
            Log.Guard(() => Report(rule));
            result = platform.Show(rule.rules.showAdType, (shown, state) => showAdResultDispatcherInMainThreadList.Enqueue(new(dispatcher, shown, state)));
            if (result == ShowAdResult.Shown)
            {
                rule.SetRequestIncrementer(0);
                rule.ResetSecondLeftForAdShow();
            }
            if (result is ShowAdResult.Shown or ShowAdResult.NeedMoreRequests)
                return result;
        }
        return result;
    }

    void Report(ShowAdsRules rule) => ManagerAnalytic.Send(
        rule.rules.showAdType == ShowAdType.VideoRewarded ? TAnalytics.ads_videoRewarded : TAnalytics.ads_default,
        ("Level", GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel()),
        ("Place", rule.rules.showAdAction),
        ("Coins", GetSelector().GetSettings<SettingsItems>().GetItem(TItem.Coins)),
        ("Gems", GetSelector().GetSettings<SettingsItems>().GetItem(TItem.Gems)));

    protected override void UpdateInherit()
    {
        if (showAdResultDispatcherInMainThreadList.TryDequeue(out var ended))
            ended.Dispatcher?.Invoke(ended.Result, ended.State);
    }

    protected override void FixedUpdateInherit()
    {
        CheckParameters();
        if (delayedShow is not { } due || !due.Timer.IfReady())
            return;
        delayedShow = null;
        ShowAd(due.Action, due.Dispatcher);
    }

    // --- when the next one may come

    public bool IfAdReady(ShowAdAction showAdAction) => GetLeftSecondsForAdShow(showAdAction) < 1;

    /// <summary>99 minutes when there is nobody to show one. Whoever asks this waits no longer than the reason's own rule says.</summary>
    public int GetLeftSecondsForAdShow(ShowAdAction showAdAction)
    {
        if (GetShowAdsRules(showAdAction) is not { } rule || !rule.rules.adPlatforms.Any(name => GetPlatformInstance(name)?.IfReady(rule.rules.showAdType) == true))
            return Never;
        return settingsAd.GetSecondLeftForAdShow(showAdAction, rule.rules.showAfterSeconds);
    }

    public void SetShowAdsRulesIfLower(ShowAdAction showAdAction, int seconds)
    {
        if (GetShowAdsRules(showAdAction) is { } rule && rule.GetSecondLeftForAdShow() < seconds)
            rule.ResetSecondLeftForAdShow(seconds);
    }

    // --- rules

    public ShowAdsRules? GetShowAdsRules(ShowAdAction showAdAction) => shared.Value.showAdsRules.Find(rule => rule.rules.showAdAction == showAdAction);

    public void SetShowAdsRulesDefault()
    {
        shared.Value.showAdsRules.Clear();
        foreach (var action in Enum.GetValues<ShowAdAction>())
            shared.Value.showAdsRules.Add(new(settingsAd, settingsAd.GetShowAdRules(action) with { showAdAction = action }));
    }

    void CheckParameters()
    {
        if (shared.Value.settingsFromServerChecked)
            return;
        checkParameters ??= new KAVRO_Timer().Wait(0.5);
        if (!checkParameters.IfReady())
            return;
        shared.Value.settingsFromServerChecked = SetShowAdsRulesFromParameters();
        checkParameters.Wait(checkParametersDelay);
    }

    /// <summary>False until the maker's parameters are there. Broken ones leave the game's own rules in force.</summary>
    public bool SetShowAdsRulesFromParameters()
    {
        if (GameEngineBase.GetManagerGlobal<ManagerHttpParametersLoader>()?.GetParameters(ManagerHttpParametersLoader.ParameterType.AdParameters) is not { } adParameters)
            return false;
        NoteRules();
        try
        {
            SetShowAdsRulesFromParameters(adParameters);
        }
        catch (FormatException e)
        {
            Log.Warning("ManagerAd: Parameters parse error: " + e.Message);
            SetShowAdsRulesDefault();
        }
        NoteRules();
        return true;
    }

    void NoteRules()
    {
        if (isDebugShowAdRulesFromParameters)
            shared.Value.showAdsRules.ForEach(rule => Log.Note($"{rule}"));
    }

    /// <summary>Reasons that aren't named, or have no platform or kind of advert that is known, keep their rules.</summary>
    public void SetShowAdsRulesFromParameters(JsonNode adParameters)
    {
        foreach (var element in Need(adParameters, "showAdActions", JsonKind.Array).Elements)
        {
            if (Named<ShowAdAction>(element["action"]?.Text) is not { } action || action == ShowAdAction.None)
                continue;
            var platforms = (element["platforms"]?.Elements ?? []).Select(name => Named<AdPlatforms>(name.Text)).OfType<AdPlatforms>().ToArray();
            if (platforms.Length == 0 || Named<ShowAdType>(Need(element, "showAdType", JsonKind.Text).Text) is not { } showAdType)
                continue;
            var rules = new ShowAdRules(action, showAdType, platforms,
                (int)Need(element, "showAfterRequestCount", JsonKind.Number).Number, (int)Need(element, "showAfterSeconds", JsonKind.Number).Number,
                element["resetRequestIncrementerAfterAppReload"]?.Bool == true);
            shared.Value.showAdsRules.RemoveAll(rule => rule.rules.showAdAction == action);
            shared.Value.showAdsRules.Add(new(settingsAd, rules));
        }
    }

    static JsonNode Need(JsonNode node, string name, JsonKind kind) => node[name] is { } found && found.Kind == kind ? found
        : throw new FormatException($"\"{name}\" is missing, or is no {kind}");

    /// <summary>Only by a name exactly as it is written; numbers don't count.</summary>
    static T? Named<T>(string? name) where T : struct, Enum => Enum.IsDefined(typeof(T), name ?? "") ? Enum.Parse<T>(name!) : null;
}
