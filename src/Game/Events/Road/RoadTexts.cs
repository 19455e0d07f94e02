/*
 * Registers the Russian text for "Events" when the module loads.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events;

static class RoadTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Events", "События" },
    });
}
