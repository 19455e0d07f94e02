using KAVRO.Quests;

namespace KAVRO;

/// <summary>
/// What of all that can be asked of the player is there already. Buttons, signs and tasks of the rest stay away, so that
/// nothing can be tapped that leads nowhere.
/// </summary>
public static class BuiltActivities
{
    static readonly TQuest[] built = [TQuest.Food, TQuest.Shower, TQuest.Toilet, TQuest.Sleep, TQuest.PatACake, TQuest.Tickle, TQuest.WatchAdv];

    public static bool Has(TQuest activity) => built.Contains(activity);
}
