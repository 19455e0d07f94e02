namespace KAVRO.Journey;

public enum TJourneyBackground { None, Bakcground1, Bakcground2, Bakcground4, Bakcground8 }

/// <param name="showLevel">The player's level from which it counts.</param>
public sealed record SettingsJourneyEntity(TJourney tJourney, int showLevel, SettingsJourneyEntity.LevelHolder[] levels)
{
    /// <param name="openLevel">The player's level that it needs.</param>
    public sealed record LevelHolder(int openLevel, TJourneyBackground tJourneyBackground, int playerTileSidDefault)
    {
        /// <summary>The explored share, in percent, that each star asks for.</summary>
        public int[] points { get; init; } = [0, 0, 0];
    }
}
