/*
 * Registers the Russian text of the tutorial's caption as the module is initialised.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.JumpUp;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Press left, right, left", "Нажми влево, вправо, влево" },
    });
}
