/*
 * Registers Russian texts for the guest screens at module load; keys must match the English
 * wording exactly.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

static class GuestTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "Visiting", "В гости" },
        { "Knock, knock!", "Тук-тук!" },
        { "Go home", "Домой" },
        { "Next door", "Дальше" },
        { "Your toys win!", "Победа!" },
    });
}
