/*
 * Picks the backdrop for a level and hands it to the background's controller. The level's holder
 * in the settings names a kind, and the repository below turns the kind into a backdrop through a
 * fixed table. A missing holder counts as the default kind, and a kind without an entry gets the
 * first backdrop, so a lookup does not fail.
 */
namespace KAVRO.Journey;

public sealed class ManagerJourneyBackground : ManagerBase
{
    public void ShowBackground(TJourney tJourney, int level, ControllerJourneyBackground controllerJourneyBackground)
    {
        var holder = GetSelector().GetSettings<SettingsJourney>().GetLevelHolder(tJourney, level);
        var repository = GetSelector().Repository<RepositoryManagerJourneyBackground>();
        controllerJourneyBackground.SetBackground(repository.GetBackground(holder?.tJourneyBackground ?? default));
    }
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryManagerJourneyBackground")]
public sealed class RepositoryManagerJourneyBackground : RepositoryBase
{
    /// <summary>
    /// The first entry doubles as the fallback, so reordering the table changes what unlisted kinds
    /// show.
    /// </summary>
    static readonly Background[] backgrounds =
    [
        new(TJourneyBackground.Bakcground1, Backdrops.Sea),
        new(TJourneyBackground.Bakcground2, Backdrops.Lagoon),
        new(TJourneyBackground.Bakcground4, Backdrops.Dusk),
        new(TJourneyBackground.Bakcground8, Backdrops.Sunrise),
    ];

    sealed record Background(TJourneyBackground tJourneyBackground, JourneyBackdrop backdrop);

    /// <summary>The first for a kind that has none.</summary>
    public JourneyBackdrop GetBackground(TJourneyBackground tJourneyBackground) => Of(tJourneyBackground);

    /// <summary>
    /// For callers that hold the level already and need no repository instance; null is allowed.
    /// </summary>
    public static JourneyBackdrop Of(SettingsJourneyEntity.LevelHolder? level) => Of(level?.tJourneyBackground ?? default);

    static JourneyBackdrop Of(TJourneyBackground tJourneyBackground) =>
        (Array.Find(backgrounds, entry => entry.tJourneyBackground == tJourneyBackground) ?? backgrounds[0]).backdrop;
}
