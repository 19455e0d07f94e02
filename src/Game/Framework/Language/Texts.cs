/*
 * Keeps the game's phrases as English and Russian pairs in one dictionary, filled a single time
 * when the class is first used. Rows of the initializer go through the Add methods of the nested
 * Table, which turn plain strings into a key and a pair of texts. Get then only looks up: an
 * unknown key gives null, ru gives the Russian text, and any other language, Default included,
 * gives the English one.
 */
namespace KAVRO.Framework;

/// <summary>
/// All words that the game shows. The English text is the key, unless a line has three parts: key, English, Russian.
/// </summary>
public static class Texts
{
    /// <summary>
    /// Each row becomes a call of Table.Add, so a key that stands here twice throws while the class
    /// is being set up, and every later use of Texts fails with it. Keys are compared exactly, with
    /// case and punctuation: "Play" is found, "play" gives null.
    /// </summary>
    static readonly Table table = new()
    {
        // on many screens
        { "Play", "Играть" },
        { "Yes", "Да" },
        { "No", "Нет" },
        { "Close", "Закрыть" },
        { "Sleep", "Спать" },
        { "Wait", "Подожди" },
        { "Fridge", "Холодильник" },

        // purse and level
        { "More coins", "Ещё монеты" },
        { "More gems", "Ещё кристаллы" },
        { "Moneybox", "Копилка" },

        // sponsor breaks
        { "A short break", "Маленькая пауза" },
        { "Your gift is coming", "Подарок уже в пути" },
        { "Thank you!", "Спасибо!" },
        { "Biscuit & Bone", "Печенька и Косточка" },
        { "Cakes baked before you wake up.", "Пироги, испечённые до рассвета." },
        { "Puddle Bath House", "Баня «Лужа»" },
        { "Splash first, shake later.", "Сначала плюх, потом встряхнись." },
        { "Old Slipper Sofas", "Диваны «Старый тапок»" },
        { "Already chewed. Already yours.", "Уже погрызены. Уже твои." },
        { "Sky Ball Club", "Клуб «Мяч до неба»" },
        { "You throw. We fetch.", "Вы бросаете. Мы приносим." },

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
    };

    /// <summary>Nothing when the key has no text.</summary>
    public static string? Get(string key, HelperLocalization.SupportedLanguages language) =>
        !table.TryGetValue(key, out var texts) ? null : language == HelperLocalization.SupportedLanguages.ru ? texts.Russian : texts.English;

    /// <summary>
    /// A dictionary of its own only so that rows can be written as bare strings, without a tuple in
    /// each.
    /// </summary>
    sealed class Table : Dictionary<string, (string English, string Russian)>
    {
        /// <summary>
        /// Two parts: the English is key and text at once, so "Play", "Играть" is stored under
        /// "Play" as ("Play", "Играть").
        /// </summary>
        public void Add(string english, string russian) => Add(english, english, russian);
        /// <summary>
        /// The tuple leads this call to the dictionary's own Add, which refuses a key it already
        /// has.
        /// </summary>
        public void Add(string key, string english, string russian) => Add(key, (english, russian));
    }
}
