/*
 * Registers Russian texts under English keys by a module initializer, without any explicit call.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Pet;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Sleep", "Спать" },
        { "Fridge", "Холодильник" },
    });
}
