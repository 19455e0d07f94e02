namespace KAVRO.Progression;

/// <summary>
/// Everything that the player counts. The steps that pay for an activity come in two kinds: base ones grow back with
/// time and are spent first, additional ones are earned or bought.
/// </summary>
public enum TItem
{
    None,
    Coins,
    Gems,
    Stars,
    /// <summary>Quests that may still be completed.</summary>
    QuestsCanComplete = 10,
    /// <summary>Gems in the moneybox, and those that still wait to go in.</summary>
    MoneyboxGems = 20, MoneyboxGemsStorage,
    StarsAdditional = 30,
    StepsEventsBase = 100, StepsEventsAdditional,
    StepsGamesBase, StepsGamesAdditional,
    StepsJourneyBase, StepsJourneyAdditional,
    StepsOnlineBase, StepsOnlineAdditional,
    StepsGuestsBase, StepsGuestsAdditional,
}
