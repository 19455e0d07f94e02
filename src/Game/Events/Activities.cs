/*
 * Adds TQuest.Event to BuiltActivities through a module initialiser, which the runtime runs
 * without being called.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;

namespace KAVRO.Events;

static class Activities
{
    [ModuleInitializer]
    internal static void Register() => BuiltActivities.Add(TQuest.Event);
}
