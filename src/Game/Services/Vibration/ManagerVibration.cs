namespace KAVRO.Services;

/// <summary>Makes the player's device vibrate, if he wants it and it can.</summary>
public sealed class ManagerVibration : ManagerGlobalBase
{
    const float ShortSeconds = 0.4f;

    public void Vibration() => Vibration(ShortSeconds);

    /// <param name="time">Seconds.</param>
    public void Vibration(float time)
    {
        if (GetSelector().GetSettings<SettingsManagerVibration>().IfVibrationActive())
            App.Vibrate?.Invoke((long)(time * 1000));
    }
}

[FullName("KAVRO.GameFramework.ManagersGlobal.ManagerVibration.SettingsManagerVibration")]
public sealed class SettingsManagerVibration : SettingsBase
{
    enum Key { VIBRATION_ENABLED }

    // stored as 1 and 0, and on until the player says otherwise
    public bool IfVibrationActive() => GetPref(Key.VIBRATION_ENABLED, 1) == 1;
    public void SetVibrationActive(bool value) => SetPref(Key.VIBRATION_ENABLED, value ? 1 : 0);

    public bool IfSupportsVibration() => App.Vibrate != null;
}
