namespace KAVRO.Race;

/// <summary>The flag that the player races under, and those of the rivals.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsFlag")]
public sealed class SettingsFlag : SettingsBase
{
    public const string Unknown = "_Unknown";

    public enum Key { DefaultFlagCode, SelectedFlagCode }

    /// <summary>A code that is listed more often is drawn more often.</summary>
    static readonly string[] rivalsCodes =
    [
        .. Listed(8, "us"),
        .. Listed(5, "ru"),
        .. Listed(3, "ar br by ca de es fr gb in it mx pl ro"),
        .. Listed(2, "tr ua"),
        .. Listed(1, "au be bo cl cn eg id jp kr kz my pe ph sa se th za"),
    ];

    static IEnumerable<string> Listed(int times, string codes) => codes.Split(' ').SelectMany(code => Enumerable.Repeat(code, times));

    public string GetDefaultFlagCode() => GetPref(Key.DefaultFlagCode, Unknown);
    public string GetSelectedFlagCode() => GetPref(Key.SelectedFlagCode, GetDefaultFlagCode());
    public string GetFlagCodeRandom() => Chance.Of(rivalsCodes);
}
