/*
 * Registers the Russian wording of the toy screens' texts as soon as the module loads. The English
 * text itself is the key, so a wording changed on a screen must be changed here too, or its
 * translation is no longer found.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

static class ScreenTexts
{
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        { "For your toys!", "Подарок игрушкам!" },
        { "A weapon adds strength", "Оружие прибавляет силы" },
        { "Something to wear adds health", "Наряд прибавляет здоровья" },
        { "The toys are resting", "Игрушки отдыхают" },
        { "Go and play meanwhile, or wake them for coins", "Поиграй пока во что-нибудь другое или разбуди их за монеты" },
        { "The toys win!", "Победа!" },
        { "Not this time!", "Не вышло!" },
        { "Weapons and hats make toys stronger", "С оружием и в шапке игрушка сильнее" },
        { "Top level", "Высший уровень" },
    });
}
