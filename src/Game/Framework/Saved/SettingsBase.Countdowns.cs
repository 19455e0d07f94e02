namespace KAVRO.Framework;

// countdowns run on while the game is closed: what is stored is the Unix second in which they end
partial class SettingsBase
{
    public void TimerLeftSet(PrefKey key, int hours, int minutes, int seconds, params ReadOnlySpan<string?> slots) =>
        SetPref(key, (double)(Clock.UnixSeconds + Seconds(hours, minutes, seconds)), slots);

    /// <summary>Whole seconds; 0 or less once the end has come, or when it was never set.</summary>
    public int TimerLeftGetInSeconds(PrefKey key, params ReadOnlySpan<string?> slots) =>
        (int)Math.Clamp(GetPref(key, 0d, slots) - Clock.UnixSeconds, int.MinValue, int.MaxValue);

    /// <summary>The same, but a countdown with more than its period left (the clock was wrong) begins anew.</summary>
    public int TimerLeftGetWithinPeriod(PrefKey key, int periodSeconds, params ReadOnlySpan<string?> slots)
    {
        if (TimerLeftGetInSeconds(key, slots) > periodSeconds)
            TimerLeftSet(key, 0, 0, periodSeconds, slots);
        return TimerLeftGetInSeconds(key, slots);
    }

    public bool TimerLeftIfReady(PrefKey key, params ReadOnlySpan<string?> slots) => TimerLeftGetInSeconds(key, slots) <= 0;
    public bool TimerLeftIfExists(PrefKey key, params ReadOnlySpan<string?> slots) => IfHas(key, slots);
    public void TimerLeftDelete(PrefKey key, params ReadOnlySpan<string?> slots) => Delete(key, slots);

    /// <summary>How many periods of that length have begun since the end; 0 before it.</summary>
    public int TimerLeftGetInItemsAddTimes(PrefKey key, int hours, int minutes, int seconds, params ReadOnlySpan<string?> slots)
    {
        long left = TimerLeftGetInSeconds(key, slots), period = Seconds(hours, minutes, seconds);
        return left > 0 ? 0 : period <= 0 ? 1 : (int)(-left / period) + 1;
    }

    static long Seconds(int hours, int minutes, int seconds) => hours * 3600L + minutes * 60L + seconds;
}
