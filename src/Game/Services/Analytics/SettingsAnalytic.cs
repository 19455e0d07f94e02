namespace KAVRO.Services;

/// <summary>Where reports go, and how often.</summary>
[FullName("KAVRO.GameFramework.ManagersGlobal.ManagerAnalytic.SettingsAnalytic")]
public sealed class SettingsAnalytic : SettingsBase
{
    public enum Category { App, Scene, Game, Button, Ads }
    public enum Action { Open, OpenFirst, Pause, Resume, Launch = 5, Default }

    readonly int[] sendTimerDelay = [10, 45];

    public string GetGameId() => "barkwell";

    /// <summary>Empty without a service: then nothing is collected, and nothing leaves the machine.</summary>
    public string GetUrl() => SettingsGameEngineBase.Service == "" ? "" : SettingsGameEngineBase.Service + "/scripts/analytics/save_data.php";

    /// <summary>Seconds until so many batches are followed by the next.</summary>
    public int GetSendTimerDelay(int index) => sendTimerDelay[Math.Min(index, sendTimerDelay.Length - 1)];

    /// <summary>
    /// The player's own look at what is reported: switched on by an empty file of that name beside the saved games, which is
    /// then filled.
    /// </summary>
    public string GetLogPath() => App.DataFolder == "" ? "" : Path.Combine(App.DataFolder, "events.log");
    public bool IfLogEnabled() => File.Exists(GetLogPath());
}
