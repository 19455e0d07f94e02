using KAVRO.Services;

namespace KAVRO.Race;

/// <summary>The flag that the player races under, and those of the rivals.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsFlag")]
public sealed class SettingsFlag : SettingsBase
{
    public const string Unknown = "_Unknown";

    public enum Key { DefaultFlagCode, SelectedFlagCode }

    sealed class Lookup
    {
        public bool isDefaultFlagChecked;
    }

    static readonly PerStart<Lookup> lookup = new(() => new());

    /// <summary>A code that is listed more often is drawn more often.</summary>
    static readonly string[] rivalsCodes =
    [
        .. Listed(8, "us"),
        .. Listed(5, "ru"),
        .. Listed(3, "ar br by ca de es fr gb in it mx pl ro"),
        .. Listed(2, "tr ua"),
        .. Listed(1, "au be bo cl cn eg id jp kr kz my pe ph sa se th za"),
    ];

    public static IEnumerable<string> RivalsCodes => rivalsCodes.Distinct();

    static IEnumerable<string> Listed(int times, string codes) =>
        codes.Split(' ').SelectMany(code => Enumerable.Repeat(code, times));

    public string GetCountryName(string? code) => Flags.Find(code)?.Name ?? "";

    /// <summary>None that somebody else runs under already. The player's own may stand in capitals.</summary>
    public string GetFlagCodeRandom(params IEnumerable<string> taken) =>
        Chance.Of([.. rivalsCodes.Where(code => !taken.Contains(code, StringComparer.OrdinalIgnoreCase))]);

    /// <summary>The one of the player's country, until he chooses another. The blank one is no choice.</summary>
    public string GetSelectedFlagCode() => GetPref(Key.SelectedFlagCode, Unknown) is var code && code != Unknown ? code : GetDefaultFlagCode();
    public void SetSelectedFlagCode(string code) => SetPref(Key.SelectedFlagCode, code);

    // --- the player's own country

    public string GetDefaultFlagCode() => GetPref(Key.DefaultFlagCode, Unknown);
    public bool IfDefaultFlagCodeUnknown() => GetDefaultFlagCode() == Unknown;

    public void SetDefaultFlagCode(string code)
    {
        if (code != GetDefaultFlagCode() && Flags.Find(code) != null)
            SetPref(Key.DefaultFlagCode, code);
    }

    /// <summary>Whether the country has been asked for since the game was started.</summary>
    public bool IfDefaultFlagChecked() => lookup.Value.isDefaultFlagChecked;
    public void SetDefaultFlagChecked(bool value) => lookup.Value.isDefaultFlagChecked = value;

    public string GetLinkToGetCountryCode() => GameEngineBase.GetManagerGlobal<ManagerHttpParametersLoader>()
        ?.GetParameters(ManagerHttpParametersLoader.ParameterType.LinkToGetCountryCode) is { Kind: JsonKind.Text, Text: not "" } link
        ? link.Text
        : OwnService.Country;

    /// <summary>Takes the country out of the lookup's answer. A flag that the player has chosen stays.</summary>
    /// <returns>Whether it named one.</returns>
    public bool TakeLookupAnswer(string answer)
    {
        if (ReadCountryCode(answer) is not { Length: 2 } code || !code.All(char.IsAsciiLetter))
            return false;
        if (GetSelectedFlagCode() == Unknown)
            SetSelectedFlagCode(code);
        SetDefaultFlagCode(code);
        return true;
    }

    static string? ReadCountryCode(string answer)
    {
        try
        {
            return JsonNode.Parse(answer)["country_code"] is { Kind: JsonKind.Text } code ? code.Text : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
