using System.Runtime.CompilerServices;

namespace KAVRO.Progression;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "More coins", "Ещё монеты" },
        { "More gems", "Ещё кристаллы" },
        { "Moneybox", "Копилка" },
    });
}
