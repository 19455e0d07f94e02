namespace KAVRO.Framework;

/// <summary>
/// All words that the game shows. The English text is the key, unless a line has three parts: key, English, Russian.
/// </summary>
public static class Texts
{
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
    };

    /// <summary>Nothing when the key has no text.</summary>
    public static string? Get(string key, HelperLocalization.SupportedLanguages language) =>
        !table.TryGetValue(key, out var texts) ? null : language == HelperLocalization.SupportedLanguages.ru ? texts.Russian : texts.English;

    sealed class Table : Dictionary<string, (string English, string Russian)>
    {
        public void Add(string english, string russian) => Add(english, english, russian);
        public void Add(string key, string english, string russian) => Add(key, (english, russian));
    }
}
