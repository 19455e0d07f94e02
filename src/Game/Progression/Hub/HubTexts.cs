/*
 * Registers the hub's translations from a module initializer, which the runtime runs by itself, so
 * no other code has to call Register.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

static class HubTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Games", "Игры" },
        { "Well done!", "Молодец!" },
        { "L e v e l f a i l e d", "Level failed", "Не вышло" },
        { "Play on?", "Играем дальше?" },
        { "seconds", "секунд" },
        { "Pause", "Пауза" },
        { "Go on", "Продолжить" },
    });
}
