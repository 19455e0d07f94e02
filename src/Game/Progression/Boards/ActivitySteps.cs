/*
 * Ties each of five activities to its two stocks of steps and to the packs, ad action and
 * analytics place used to sell more. The methods here read only Base and Additional; the rest is
 * carried for the boards. The count adds both stocks as long and caps the sum, so two large stocks
 * cannot overflow into a negative number.
 */
using static KAVRO.Progression.SettingsPrices;
using static KAVRO.Services.SettingsAd;

namespace KAVRO.Progression;

/// <summary>The steps that pay for one activity, and how its board sells more of them.</summary>
public sealed record ActivitySteps(
    TItem Base,
    TItem Additional,
    PackForAdsType PackForAds,
    PackForGemsType PackForGems,
    ShowAdAction ShowAdAction,
    TAnalyticsOpenPlace NotEnoughGems)
{
    /// <summary>
    /// Arguments go by position, and the first two share a type: swapped, they would still compile,
    /// but Spend would use up the additional steps first.
    /// </summary>
    public static readonly ActivitySteps Events = new(
        TItem.StepsEventsBase,
        TItem.StepsEventsAdditional,
        PackForAdsType.StepsEventsAdditional1,
        PackForGemsType.StepsEventsAdditional1,
        ShowAdAction.PanelInfoEvents_AddSteps,
        TAnalyticsOpenPlace.PanelInfoEvents_NotEnough_StepsEventsAdditional1);

    public static readonly ActivitySteps Games = new(
        TItem.StepsGamesBase,
        TItem.StepsGamesAdditional,
        PackForAdsType.StepsGamesAdditional1,
        PackForGemsType.StepsGamesAdditional1,
        ShowAdAction.PanelInfoGames_AddSteps,
        TAnalyticsOpenPlace.PanelInfoGames_NotEnough_StepsGamesAdditional1);

    public static readonly ActivitySteps Journey = new(
        TItem.StepsJourneyBase,
        TItem.StepsJourneyAdditional,
        PackForAdsType.StepsJourneyAdditional1,
        PackForGemsType.StepsJourneyAdditional1,
        ShowAdAction.PanelInfoJourney_AddSteps,
        TAnalyticsOpenPlace.PanelInfoJourney_NotEnough_StepsJourneyAdditional1);

    public static readonly ActivitySteps Online = new(
        TItem.StepsOnlineBase,
        TItem.StepsOnlineAdditional,
        PackForAdsType.StepsOnlineAdditional1,
        PackForGemsType.StepsOnlineAdditional1,
        ShowAdAction.PanelInfoOnline_AddSteps,
        TAnalyticsOpenPlace.PanelInfoOnline_NotEnough_StepsOnlineAdditional1);

    public static readonly ActivitySteps Guests = new(
        TItem.StepsGuestsBase,
        TItem.StepsGuestsAdditional,
        PackForAdsType.StepsGuestsAdditional1,
        PackForGemsType.StepsGuestsAdditional1,
        ShowAdAction.PanelInfoGuests_AddSteps,
        TAnalyticsOpenPlace.PanelInfoGuests_NotEnough_StepsGuestsAdditional1);

    /// <summary>As the player is shown them: with what has grown back.</summary>
    public int GetCount(SettingsItems items) =>
        (int)Math.Min((long)items.GetItem(Base) + items.GetItem(Additional), int.MaxValue);

    /// <summary>
    /// Ask this before Spend, which falls back to Additional without checking it. With Base 0 and
    /// Additional 3 this is true, and Spend takes one from Additional; one step never draws on both
    /// stocks.
    /// </summary>
    public bool IfEnough(SettingsItems items) => items.IfEnough(Base, 1) || items.IfEnough(Additional, 1);

    /// <summary>Those that grow back go first.</summary>
    public void Spend(SettingsItems items) => items.SpendItem(items.IfEnough(Base, 1) ? Base : Additional, 1);
}
