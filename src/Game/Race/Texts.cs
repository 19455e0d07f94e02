/*
 * Adds the Russian wording for the race screens to TextTable when the module loads. The last two
 * entries are also registered by Texts in KAVRO.Race.Running, so change both together.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Race;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Race", "Забег" },
        { "Sprint", "Спринт" },
        { "Marathon", "Марафон" },
        { "Your flag", "Твой флаг" },
        { "Your country", "Твоя страна" },
        { "You", "Ты" },
        { "Connecting", "Подключаемся" },
        { "Waiting for rivals", "Ждём соперников" },
        { "Get ready!", "Приготовься!" },
        { "Disconnected", "Нет связи" },
        { "The race was broken off", "Забег прерван" },
    });
}
