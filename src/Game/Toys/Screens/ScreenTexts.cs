using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

static class ScreenTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "For your toys!", "Для игрушек!" },
        { "Top level", "Высший уровень" },
    });
}
