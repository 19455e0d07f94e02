/*
 * Tests how the game settles on a language, turns keys into texts and covers each language with
 * flags, letters and glyphs. StartOn plays a fresh start under a given system language, and the
 * tests then ask the new HelperLocalization or a label in World. The system language and the
 * helper's instance are static, so Dispose puts the one back and forgets the other.
 */
using KAVRO.Framework;
using KAVRO.Race;
using KAVRO.Workshop;
using static KAVRO.Framework.HelperLocalization.SupportedLanguages;

namespace KAVRO.Tests.Framework;

public class LanguageTests : WorldTest
{
    readonly string system = App.Language;

    public LanguageTests() => TextStore.Open("");

    public override void Dispose()
    {
        App.Language = system;
        HelperLocalization.Forget();
        base.Dispose();
    }

    static HelperLocalization StartOn(string language)
    {
        // The language has to be set before the new instance is made, and the old instance
        // forgotten, or it would answer from its earlier start.
        App.Language = language;
        HelperLocalization.Forget();
        return HelperLocalization.GetInstance();
    }

    [Fact]
    public void The_first_start_settles_the_language_if_the_game_speaks_it()
    {
        // The order matters. German is not spoken and settles nothing, so the next start can still
        // take Russian; that choice then outlasts a start under en-US.
        Assert.Equal(Default, StartOn("de-DE").GetCurrentLanguage());
        Assert.Equal(ru, StartOn("ru-RU").GetCurrentLanguage());
        Assert.Equal(ru, StartOn("en-US").GetCurrentLanguage());
        Assert.Equal("Играть", HelperLocalization.GetInstance().GetLocalizationTextValue("Play"));
        Assert.Equal("No such key", HelperLocalization.GetInstance().GetLocalizationTextValue("No such key"));
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("7")]
    public void A_stored_language_that_nobody_speaks_counts_as_none(string stored)
    {
        PrefsObject.GetInstance().SetPref("KAVRO.GameFramework.Core.HelperLocalization-languageCode", stored, true);
        Assert.Equal(en, StartOn("en").GetCurrentLanguage());
    }

    [Theory]
    [InlineData("Play", LocalizationUiText.TextStyle.Default, "Играть")]
    [InlineData("Play", LocalizationUiText.TextStyle.UpperCase, "ИГРАТЬ")]
    [InlineData("Play", LocalizationUiText.TextStyle.LowerCase, "играть")]
    [InlineData("Play", LocalizationUiText.TextStyle.Postfix, "Играть!")]
    [InlineData("no key", LocalizationUiText.TextStyle.Prefix, "!no key")]
    [InlineData("no key", LocalizationUiText.TextStyle.FirstLetterUpperCase, "No key")]
    [InlineData("x", LocalizationUiText.TextStyle.FirstLetterUpperCase, "X")]
    [InlineData("", LocalizationUiText.TextStyle.FirstLetterUpperCase, "")]
    public void A_label_turns_its_key_into_a_text(string key, LocalizationUiText.TextStyle style, string shown)
    {
        // Russian is needed for the "Play" rows. A key without a translation stands for itself,
        // and the style is then applied to the key.
        StartOn("ru");
        var text = new UiText(key);
        World.Add(new UiRect("Label") { text, new LocalizationUiText { textStyle = style, additional = "!" } });
        Frames(1);
        Assert.Equal(shown, text.Text);
    }

    [Fact]
    public void Flags_stand_in_the_order_of_the_names_that_the_player_reads()
    {
        StartOn("ru");
        var names = RepositoryPanelFlagSelect.InOrder().Select(flag => Flags.Find(flag.Name)!.Name.Localize()).ToList();
        Assert.Equal(["Австралия", "Австрия"], names[..2]);
        // The letter ё has to sort like е, right after "Танзания". By code point it comes after я
        // and would land behind the other names in Т.
        Assert.Equal(names.IndexOf("Танзания") + 1, names.IndexOf("Тёркс и Кайкос"));
    }

    /// <summary>What isn't there comes before all letters.</summary>
    [Fact]
    public void Every_language_has_the_letters_of_its_countries_in_its_alphabet() => Assert.All(TextTable.Codes, code =>
    {
        var language = TextTable.Of(code);
        // The English alphabet is itself a key, whose translation lists the language's own
        // letters. Spaces in it do no harm, as only letters of the country names are compared.
        var alphabet = language.Get("a b c d e f g h i j k l m n o p q r s t u v w x y z");
        Assert.Empty(Flags.All.SelectMany(country => language.Get(country.Name).ToLowerInvariant()).Where(char.IsLetter).Except(alphabet));
    });

    /// <summary>A letter that is missing is one line in Letters.cs.</summary>
    [Fact]
    public void There_are_letters_for_every_language() => Assert.All(TextTable.Codes, code =>
    {
        var language = TextTable.Of(code);
        // Looks at each character of each translation, so one rare sign in one text is enough to
        // fail.
        Assert.Empty(language.Words.SelectMany(language.Get).Except(Letters.FullFace.Glyphs.Keys));
    });

    /// <summary>
    /// The region plays no part: ru-RU and en-GB are spoken by way of ru and en.
    /// </summary>
    [Theory]
    [InlineData("ru-RU", true)]
    [InlineData("en-GB", true)]
    [InlineData("uk-UA", false)]
    [InlineData("", false)]
    public void A_language_is_spoken_when_its_file_is_there(string language, bool isSpoken) =>
        Assert.Equal(isSpoken, TextTable.Speaks(language));
}
