using static KAVRO.Services.ManagerAd;

namespace KAVRO.Services;

/// <summary>For which reasons an advert may be shown, and when the next one is due.</summary>
[FullName("KAVRO.GameFramework.ManagersGlobal.ManagerAd.SettingsAd")]
public sealed class SettingsAd : SettingsBase
{
    /// <summary>Why an advert is shown. Those called actions come by themselves; the others are asked for and pay.</summary>
    public enum ShowAdAction
    {
        None = 1,
        Action_LevelUp, Action_HomeSceneOpen, Action_HomeSceneFromOnline, Action_GameWin,
        Action_GuestHiking = 10,
        PanelCoinsMore_AddCoins = 14, PanelGemsMore_AddGems,
        PanelInfoEvents_AddSteps, PanelInfoGames_AddSteps,
        PanelInfoJourney_AddSteps = 20, PanelInfoOnline_AddSteps, PanelInfoGuests_AddSteps,
        QuestWatchTv = 50, CustomizationBuy,
        PanelGamesResult_AddCoins = 101, PanelGamesResult_AddLimit,
        PanelToyInfo_OpenItem = 201,
    }

    public enum AdPlatforms { UnitNetwork, PlacementNetwork, ZoneNetwork }

    /// <param name="adPlatforms">In the order in which they are tried.</param>
    /// <param name="showAfterRequestCount">So many requests bring one advert.</param>
    /// <param name="showAfterSeconds">The wait from one advert to the next.</param>
    public sealed record ShowAdRules(ShowAdAction showAdAction, ShowAdType showAdType, AdPlatforms[] adPlatforms,
        int showAfterRequestCount = 1, int showAfterSeconds = 0, bool resetRequestIncrementerAfterAppReload = false);

    enum Key { SecondLeftForAdShow = 1, RequestIncrementer }

    /// <summary>One look a day is a present; more often, nobody would need coins for the others.</summary>
    const int OneDay = 24 * 60 * 60;

    /// <summary>Nothing comes by itself.</summary>
    readonly ShowAdRules showAdRulesDefault = new(ShowAdAction.None, ShowAdType.Default, []);

    readonly ShowAdRules[] showAdRulesList =
    [
        Rewarded(ShowAdAction.PanelCoinsMore_AddCoins, 60),
        Rewarded(ShowAdAction.PanelGemsMore_AddGems, 60),
        Rewarded(ShowAdAction.PanelInfoEvents_AddSteps, 300),
        Rewarded(ShowAdAction.PanelInfoGames_AddSteps, 300),
        Rewarded(ShowAdAction.PanelInfoJourney_AddSteps, 300),
        Rewarded(ShowAdAction.PanelInfoOnline_AddSteps, 300),
        Rewarded(ShowAdAction.PanelInfoGuests_AddSteps, 300),
        Rewarded(ShowAdAction.QuestWatchTv, 0),
        Rewarded(ShowAdAction.CustomizationBuy, OneDay),
        Rewarded(ShowAdAction.PanelGamesResult_AddCoins, 60),
        Rewarded(ShowAdAction.PanelGamesResult_AddLimit, 60),
        Rewarded(ShowAdAction.PanelToyInfo_OpenItem, 60),
    ];

    static ShowAdRules Rewarded(ShowAdAction action, int seconds) =>
        new(action, ShowAdType.VideoRewarded, [AdPlatforms.UnitNetwork], showAfterSeconds: seconds);

    public ShowAdRules GetShowAdRules(ShowAdAction action) =>
        Array.FindLast(showAdRulesList, rules => rules.showAdAction == action) ?? showAdRulesDefault;

    /// <summary>Requests since the last advert.</summary>
    public int GetRequestIncrementer(ShowAdAction action) => GetPref(Key.RequestIncrementer, 0, action.ToString());
    public void SetRequestIncrementer(ShowAdAction action, int value) => SetPref(Key.RequestIncrementer, value, action.ToString());

    public int GetSecondLeftForAdShow(ShowAdAction action, int periodSeconds) =>
        TimerLeftGetWithinPeriod(Key.SecondLeftForAdShow, periodSeconds, action.ToString());

    public void SetSecondLeftForAdShow(ShowAdAction action, int minutes, int seconds) =>
        TimerLeftSet(Key.SecondLeftForAdShow, 0, minutes, seconds, action.ToString());
}
