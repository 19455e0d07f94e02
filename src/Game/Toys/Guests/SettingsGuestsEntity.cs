namespace KAVRO.Toys;

/// <summary>One kind of visit, as the guests board shows it from a player's level on.</summary>
public sealed record SettingsGuestsEntity(TGuests tGuests, Colour color, int showLevel, SettingsGuestsEntity.LevelHolder[] levels)
{
    /// <param name="openLevel">The player's level that it needs.</param>
    public sealed record LevelHolder(int openLevel, int limit = 0)
    {
        public int[] points { get; init; } = [0, 0, 0];
    }
}
