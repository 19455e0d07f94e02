/*
 * Marks CustomizationBuy and Wardrobe as built activities when the module loads.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;

namespace KAVRO.Customization;

static class Activities
{
    [ModuleInitializer]
    internal static void Register() => BuiltActivities.Add(TQuest.CustomizationBuy, TQuest.Wardrobe);
}
