namespace KAVRO;

/// <summary>
/// What of all that can be asked of the player is there already: kinds of tasks, and single games, events and journeys.
/// Each subject adds its own where it registers. Buttons, signs and tasks of the rest stay away, so that nothing can be
/// tapped that leads nowhere.
/// </summary>
public static class BuiltActivities
{
    static readonly HashSet<Enum> built = [];

    /// <summary>A game adds both its kind of task and itself: <c>Add(TQuest.Game, TGame.Bramblit)</c>.</summary>
    public static void Add(params Enum[] activities) => built.UnionWith(activities);

    public static void Remove(params Enum[] activities) => built.ExceptWith(activities);

    public static bool Has(Enum activity) => built.Contains(activity);
}
