namespace KAVRO.Pet;

/// <summary>
/// The pet's needs, 0 to 1. Nothing ticks: what is stored is a value, its time, and the minutes in which it runs down
/// to nothing, also while the game is closed.
/// </summary>
[FullName("KAVRO.Settings.SettingsPlayerParameters")]
public sealed class SettingsPlayerParameters : SettingsBase
{
    const float FullMinutes = 150;

    public enum Key { PlayerParameterType, LastUpdateTime, ReduceToZeroInMinutes, FullSince }

    protected override void InitializeInherit()
    {
        foreach (var type in (PlayerParameterType[])[PlayerParameterType.Sleep, PlayerParameterType.Toilet, PlayerParameterType.Feed, PlayerParameterType.Hygiene])
            if (!IfHas(Key.PlayerParameterType, type.ToString()))
                SetValue(type, 1);
            else
                MindTheClock(type);
    }

    /// <summary>
    /// A need that was stored under a clock far ahead would be full until that time comes. It runs down from now
    /// instead; what was stored stays, and counts again should the present clock be the wrong one.
    /// </summary>
    void MindTheClock(PlayerParameterType type)
    {
        if (SecondsSinceStored(type) >= -SecondsFromFull(type))
            Delete(Key.FullSince, type.ToString());
        else if (FullSince(type) > Clock.UnixSeconds)
            SetPref(Key.FullSince, Clock.UnixSeconds, type.ToString());
    }

    protected override void ResetInherit()
    {
        foreach (var key in GetAllKeys<Key>())
        {
            Delete(key);
            foreach (var type in GetAllKeys<PlayerParameterType>())
                Delete(key, type.ToString());
        }
    }

    /// <summary>Rounded down to the hundredth.</summary>
    public float GetValue(PlayerParameterType type)
    {
        var minutes = ReduceToZero(type);
        if (minutes == 0)
            return 0;
        var value = StoredValue(type) * (1 - SecondsSince(type) / (60d * minutes));
        // above 1 while the clock is set back
        value = Math.Min(value, 1);
        // 0.53 is stored as a little less, and still reads 0.53
        return value <= 0 ? 0 : (float)(Math.Floor(100 * value + 1e-4) / 100);
    }

    public void SetValue(PlayerParameterType type, float value)
    {
        value = Math.Clamp(value, 0, 1);
        var minutes = value * GetReduceToZeroInMinutes(type);
        SetPref(Key.PlayerParameterType, value, type.ToString());
        SetLastUpdateTime(type, Clock.UnixSeconds);
        SetPref(Key.ReduceToZeroInMinutes, minutes, type.ToString());
        Delete(Key.FullSince, type.ToString());
    }

    public void AddValue(PlayerParameterType type, float delta) => SetValue(type, GetValue(type) + delta);

    /// <summary>Until the need is empty.</summary>
    public float GetTimeLeftInSeconds(PlayerParameterType type) => Math.Max(0, GetTimeReduceToZero(type) - SecondsSince(type));

    /// <summary>The whole time from the stored value down to nothing, in seconds.</summary>
    public float GetTimeReduceToZero(PlayerParameterType type) => 60 * ReduceToZero(type);

    /// <summary>The moment from which the need runs down.</summary>
    public double GetLastUpdateTime(PlayerParameterType type) =>
        GetPref(PrefKey.Of(Key.LastUpdateTime), 0d, Enum.GetName(type)) is var stored and not 0 ? stored : Clock.UnixSeconds;

    public void SetLastUpdateTime(PlayerParameterType type, double value) => SetPref(Key.LastUpdateTime, value, type.ToString());

    /// <summary>Minutes that a full need lasts, another number each time.</summary>
    public float GetReduceToZeroInMinutes(PlayerParameterType type) => type switch
    {
        PlayerParameterType.Sleep or PlayerParameterType.Toilet or PlayerParameterType.Hygiene => Chance.Int(90, 150),
        PlayerParameterType.Feed => Chance.Int(30, 60),
        _ => 60,
    };

    float ReduceToZero(PlayerParameterType type) => GetPref(PrefKey.Of(Key.ReduceToZeroInMinutes), FullMinutes, Enum.GetName(type));
    float StoredValue(PlayerParameterType type) => GetPref(PrefKey.Of(Key.PlayerParameterType), 1f, Enum.GetName(type));
    long FullSince(PlayerParameterType type) => GetPref(PrefKey.Of(Key.FullSince), long.MaxValue, Enum.GetName(type));
    long SecondsSinceStored(PlayerParameterType type) => Clock.UnixSeconds - (long)GetLastUpdateTime(type);

    /// <summary>How long a full need takes to come down to the stored value.</summary>
    long SecondsFromFull(PlayerParameterType type) =>
        StoredValue(type) is > 0 and var value ? (long)(GetTimeReduceToZero(type) * (1 / value - 1)) : 0;

    long SecondsSince(PlayerParameterType type)
    {
        var seconds = SecondsSinceStored(type);
        if (seconds >= 0 || FullSince(type) > Clock.UnixSeconds)
            return seconds;
        return Math.Max(seconds, Clock.UnixSeconds - FullSince(type) - SecondsFromFull(type));
    }
}
