/*
 * Adds Russian wordings, keyed by the English text, to TextTable.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

static class Texts
{
    /// <summary>
    /// The runtime runs this when the module is initialized, so nothing has to call it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "More coins", "Ещё монет" },
        { "More gems", "Ещё кристаллов" },
        { "Short of gems?", "Мало кристаллов?" },
        { "Opens at", "Накопи" },
        { "Tap to collect!", "Нажми и забери!" },
        { "Moneybox", "Копилка" },
    });
}
