using System.Runtime.CompilerServices;

namespace KAVRO.Framework;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        // on many screens
        { "Play", "Играть" },
        { "Yes", "Да" },
        { "No", "Нет" },
        { "Close", "Закрыть" },
        { "Wait", "Подожди" },
    });
}
