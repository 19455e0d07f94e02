/*
 * Adds this display's words to TextTable as the module loads, with no call to Register needed.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.SpellFight.Hud;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Give up", "Сдаться" },
        { BuyProvementPopup.TitleKey, "Buy?", "Купить?" },
    });
}
