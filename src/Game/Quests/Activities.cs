/*
 * Adds four quests to BuiltActivities when the runtime initializes the module, without any call.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Quests;

static class Activities
{
    [ModuleInitializer]
    internal static void Register()
    {
        BuiltActivities.Add(TQuest.WheelOfFortune, TQuest.CoinsFall, TQuest.RateUs, TQuest.WatchAdv);
    }
}
