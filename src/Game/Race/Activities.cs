/*
 * Adds the online race to the built activities when the module loads.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;

namespace KAVRO.Race;

static class Activities
{
    [ModuleInitializer]
    internal static void Register() => BuiltActivities.Add(TQuest.Online);
}
