/*
 * Adds three TQuest values to BuiltActivities as the module loads, before its other code runs.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;

namespace KAVRO.Toys;

static class Activities
{
    [ModuleInitializer]
    internal static void Register() => BuiltActivities.Add(TQuest.ToyFightRoom, TQuest.ToyInventorySelect, TQuest.Guests);
}
