namespace KAVRO.Progression;

/// <summary>Which version of the server's parameters this player got first: analytics tells his group by it.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsHypothesis")]
public sealed class SettingsHypothesis : SettingsBase
{
    public enum Key { ParametersVersion }

    public string GetParametersVersion() => GetPref(Key.ParametersVersion, "");

    protected override void ResetInherit() => Delete(Key.ParametersVersion);
}
