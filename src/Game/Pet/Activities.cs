/*
 * Enters eight activities in BuiltActivities from a module initializer, which the runtime runs
 * ahead of the module's ordinary code, so nothing has to call Register.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;

namespace KAVRO.Pet;

static class Activities
{
    [ModuleInitializer]
    internal static void Register()
    {
        BuiltActivities.Add(TQuest.Food);
        BuiltActivities.Add(TQuest.Shower);
        BuiltActivities.Add(TQuest.Toilet);
        BuiltActivities.Add(TQuest.Sleep);
        BuiltActivities.Add(TQuest.PatACake);
        BuiltActivities.Add(TQuest.Tickle);
        BuiltActivities.Add(TQuest.CleanTeeth);
        BuiltActivities.Add(TQuest.PlayBall);
    }
}
