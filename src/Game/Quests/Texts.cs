/*
 * Registers Russian wordings for two English texts when the module is initialized.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Quests;

static class Texts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Yes!", "Да!" },
        { "Ask later", "Потом" },
    });
}
