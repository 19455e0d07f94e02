/*
 * Adds Russian wording for two English keys to the text table as the module loads.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Journey;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Journey", "Путешествие" },
        { "Map", "Карта" },
    });
}
