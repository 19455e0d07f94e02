/*
 * Registers the Russian captions of the difficulty buttons as the module is initialised.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.Menus;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Easy", "Легко" },
        { "Normal", "Обычно" },
    });
}
