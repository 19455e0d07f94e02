/*
 * Supplies the Russian wording of the pet's reminders to the shared text table. Nothing has to
 * call it: the runtime runs Register when the module loads, before other code of the module.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Home;

/// <summary>
/// In each pair the English line comes first. There is no separate id, so the English text itself
/// is the key, and a reminder reworded elsewhere must be reworded here too, down to the
/// punctuation.
/// </summary>
static class Texts
{
    /// <summary>
    /// The attribute demands a static method without parameters or result that the whole module can
    /// reach.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => TextTable.Register(new()
    {
        // reminders
        { "I'm hungry!", "Я хочу есть!" },
        { "Is there anything left in the fridge?", "В холодильнике что-нибудь осталось?" },
        { "My tummy rumbles", "У меня урчит в животе" },
        { "A sandwich would be nice. Or two.", "Хорошо бы бутерброд. Или два." },
        { "It's urgent!", "Это срочно!" },
        { "Please open the bathroom door.", "Открой, пожалуйста, ванную." },
        { "I can't wait much longer", "Я больше не могу терпеть" },
        { "Quick, quick!", "Скорее, скорее!" },
        { "There are flies around me", "Вокруг меня мухи" },
        { "Time for a shower, I think.", "Кажется, пора в душ." },
        { "I rolled in something", "Я в чём-то вывалялся" },
        { "It was lovely. Now I need soap.", "Было чудесно. Теперь нужно мыло." },
        { "I'm so sleepy", "Мне так хочется спать" },
        { "Will you tuck me in?", "Уложишь меня?" },
        { "My eyes keep closing", "Глаза сами закрываются" },
        { "Please turn off the light.", "Выключи, пожалуйста, свет." },
        { "I miss you", "Я скучаю" },
        { "Shall we play with the ball?", "Поиграем в мяч?" },
        { "Nobody throws the ball", "Никто не бросает мяч" },
        { "I threw it myself. It's not the same.", "Я бросил его сам. Это не то." },
        { "Where are you?", "Где ты?" },
        { "I've kept a place for you on the sofa.", "Я занял тебе место на диване." },
        { "I found your slipper", "Я нашёл твой тапок" },
        { "Come and get it!", "Приходи и забирай!" },
    });
}
