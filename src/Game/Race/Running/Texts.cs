/*
 * Adds the Russian wording of the two connection-loss messages to TextTable when the module loads.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Race.Running;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Disconnected", "Нет связи" },
        { "The race was broken off", "Забег прерван" },
    });
}
