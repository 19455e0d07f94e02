namespace KAVRO;

/// <summary>What leads out of the rooms, or opens over them.</summary>
public enum Activity { Events, Games, Journey, Online, Guests, CustomHome, Toys, Quests }

/// <summary>
/// What the game has of them. Buttons, signs and tasks of the others stay away, so that nothing can be tapped that leads
/// nowhere.
/// </summary>
public static class BuiltActivities
{
    static readonly Activity[] built = [];

    public static bool Has(Activity activity) => built.Contains(activity);
}
