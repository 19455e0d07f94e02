namespace KAVRO.Progression;

/// <summary>One game with levels, as the games board shows it from a player's level on.</summary>
public sealed record SettingsGameEntity(TGame tGame, Colour color, int showLevel, SettingsGameEntity.LevelHolder[] levels)
{
    /// <summary>The player's level that it needs, the lives or seconds that it grants, and the points for each star.</summary>
    public sealed record LevelHolder(int openLevel, int limit, int[] points);
}
