namespace KAVRO.Events;

/// <summary>One event and its levels.</summary>
/// <param name="showLevel">From this level of the player on tasks ask for it and its stars are counted.</param>
public sealed record SettingsEventEntity(TEvent tEvent, int showLevel, SettingsEventEntity.LevelHolder[] levels)
{
    /// <param name="time">Seconds.</param>
    /// <param name="points">What each star takes.</param>
    public sealed record LevelHolder(int openLevel, int time, int[] points);
}
