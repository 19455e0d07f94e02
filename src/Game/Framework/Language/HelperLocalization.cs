namespace KAVRO.Framework;

/// <summary>
/// The game's language, decided at its first use: the one stored, else the system's. A choice that has a name here is
/// stored and stays, whatever the system speaks later.
/// </summary>
public sealed class HelperLocalization
{
    /// <summary>Stored by name. Default follows the system, also to a language that only has its file.</summary>
    public enum SupportedLanguages { Default, en, ru }

    const string LanguageKey = "KAVRO.GameFramework.Core.HelperLocalization-languageCode";

    static HelperLocalization? instance;
    SupportedLanguages currentLanguage;
    TextTable texts;

    HelperLocalization() => SetCurrentLanguage(ExecuteSavedLanguage());

    public static HelperLocalization GetInstance() => instance ??= new();

    /// <summary>Decides anew at the next use, as after a start: for tests and the robot player.</summary>
    public static void Forget() => instance = null;

    /// <summary>The key itself when it has no text.</summary>
    public string GetLocalizationTextValue(string key) => texts.Get(key);

    /// <summary>One that has all letters of the language.</summary>
    public Typeface GetTypeface() => texts.IsWrittenIn(Letters.Face) ? Letters.Face : Letters.FullFace;

    public void SetCurrentLanguage(SupportedLanguages language)
    {
        currentLanguage = language == SupportedLanguages.Default ? RecognizeCurrentLanguage(App.Language) : language;
        texts = TextTable.Of(currentLanguage == SupportedLanguages.Default ? App.Language : currentLanguage.ToString());
        SaveLanguageCode(currentLanguage);
    }

    public SupportedLanguages GetCurrentLanguage() => currentLanguage;
    public bool IfCurrentLanguage(SupportedLanguages language) => currentLanguage == language;

    public SupportedLanguages ExecuteSavedLanguage() =>
        EnumExtensions<SupportedLanguages>.Parse(PrefsObject.GetInstance().GetPref(LanguageKey, "", useEncrypt: true), SupportedLanguages.Default);

    public SupportedLanguages RecognizeCurrentLanguage(string languageCode) => EnumExtensions<SupportedLanguages>.GetValues()
        .FirstOrDefault(language => languageCode.StartsWith(language.ToString(), StringComparison.OrdinalIgnoreCase));

    public void SaveLanguageCode(SupportedLanguages language) =>
        PrefsObject.GetInstance().SetPref(LanguageKey, language.ToString(), useEncrypt: true);
}

public static class StringExtensions
{
    /// <summary>The text in the game's language.</summary>
    public static string Localize(this string key) => HelperLocalization.GetInstance().GetLocalizationTextValue(key);
}
