using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

static class ScreenTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "For your toys!", "Для игрушек!" },
        { "A weapon adds strength", "Оружие прибавляет силы" },
        { "Something to wear adds health", "Наряд прибавляет здоровья" },
        { "Top level", "Высший уровень" },
    });
}
