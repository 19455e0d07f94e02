namespace KAVRO.Framework;

/// <summary>
/// The game's language, decided at its first use: the one stored, else the system's if the game speaks it. That choice is
/// stored and stays, whatever the system speaks later.
/// </summary>
public sealed class HelperLocalization
{
    /// <summary>Default follows the system's language, and is English where the game doesn't speak it.</summary>
    public enum SupportedLanguages { Default, en, ru }

    const string LanguageKey = "KAVRO.GameFramework.Core.HelperLocalization-languageCode";

    static HelperLocalization? instance;
    SupportedLanguages currentLanguage;

    HelperLocalization() => SetCurrentLanguage(ExecuteSavedLanguage());

    public static HelperLocalization GetInstance() => instance ??= new();

    /// <summary>Decides anew at the next use, as after a start: for tests and the robot player.</summary>
    public static void Forget() => instance = null;

    /// <summary>The key itself when it has no text.</summary>
    public string GetLocalizationTextValue(string key)
    {
        if (TextTable.Get(key, currentLanguage) is { } text)
            return text;
        if (key != "")
            Log.WarnOnce($"There is no text for \"{key}\"");
        return key;
    }

    public void SetCurrentLanguage(SupportedLanguages language)
    {
        currentLanguage = language is SupportedLanguages.en or SupportedLanguages.ru ? language : RecognizeCurrentLanguage(App.Language);
        SaveLanguageCode(currentLanguage);
    }

    public SupportedLanguages GetCurrentLanguage() => currentLanguage;
    public bool IfCurrentLanguage(SupportedLanguages language) => currentLanguage == language;

    public SupportedLanguages ExecuteSavedLanguage() =>
        EnumExtensions<SupportedLanguages>.Parse(PrefsObject.GetInstance().GetPref(LanguageKey, "", useEncrypt: true), SupportedLanguages.Default);

    public SupportedLanguages RecognizeCurrentLanguage(string languageCode) =>
        languageCode.StartsWith("ru", StringComparison.OrdinalIgnoreCase) ? SupportedLanguages.ru
        : languageCode.StartsWith("en", StringComparison.OrdinalIgnoreCase) ? SupportedLanguages.en
        : SupportedLanguages.Default;

    public void SaveLanguageCode(SupportedLanguages language) =>
        PrefsObject.GetInstance().SetPref(LanguageKey, language.ToString(), useEncrypt: true);
}

public static class StringExtensions
{
    /// <summary>The text in the game's language; empty when there is none.</summary>
    public static string Localize(this string key) => TextTable.Get(key, HelperLocalization.GetInstance().GetCurrentLanguage()) ?? "";
}
