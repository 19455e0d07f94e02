using KAVRO.Services;
using static KAVRO.Services.ManagerHttpParametersLoader;

namespace KAVRO.Progression;

/// <summary>Which version of the server's parameters this player got first: analytics tells his group by it.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsHypothesis")]
public sealed class SettingsHypothesis : SettingsBase
{
    const int Longest = 32;

    public enum Key { ParametersVersion }

    /// <summary>Empty until there is one; then it stays. It goes out with every report, so anything but a short name is no version.</summary>
    public string GetParametersVersion()
    {
        var stored = GetPref(Key.ParametersVersion, "");
        if (stored != "" || GameEngineBase.GetManagerGlobal<ManagerHttpParametersLoader>()?.GetParameters(ParameterType.Version) is not { } given)
            return stored;
        var version = given.Kind == JsonKind.Number ? given.ToString() : given.Text;
        if (version is "" or { Length: > Longest } || !version.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '.' or '-' or '_'))
            return "";
        SetPref(Key.ParametersVersion, version);
        return version;
    }

    protected override void ResetInherit() => Delete(Key.ParametersVersion);
}
