namespace KAVRO.Race;

/// <summary>One kind of race, as the race board shows it from a player's level on.</summary>
public sealed record SettingsOnlineEntity(TOnline tOnline, Colour color, int showLevel, SettingsOnlineEntity.LevelHolder[] levels)
{
    /// <param name="openLevel">The player's level that it needs; that of the first is also the lowest level of a rival.</param>
    public sealed record LevelHolder(int openLevel, int limit = 0)
    {
        public int[] points { get; init; } = [0, 0, 0];
    }
}
