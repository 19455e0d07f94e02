namespace KAVRO.Framework;

public static class FloatExtensions
{
    /// <summary>Down to that many decimals.</summary>
    public static float Floor(this float value, int range)
    {
        var p = MathF.Pow(10, range);
        return MathF.Floor(value * p) / p;
    }

    /// <summary>To that many decimals; a tie goes away from zero as written in decimal, or else to the even digit.</summary>
    public static float Round(this float value, int range, MidpointRounding midpointRounding) =>
        midpointRounding == MidpointRounding.AwayFromZero
            ? (float)Math.Round((decimal)value, range, midpointRounding)
            : (float)Math.Round((double)value, range);

    public static double Ceiling(this float value) => Math.Ceiling(value);
}

public static class DoubleExtensions
{
    public static double Floor(this double value, int range)
    {
        var p = Math.Pow(10, range);
        return Math.Floor(value * p) / p;
    }
}

public static class IntExtensions
{
    /// <summary>These seconds as a clock shows them: 2:05, and with two digits for the minutes 02:05.</summary>
    public static string ToClock(this int seconds, int minuteDigits = 1) =>
        $"{(seconds / 60).ToString($"D{minuteDigits}")}:{seconds % 60:00}";
}

public static class DateTimeExtensions
{
    /// <summary>Since 1970, with fraction.</summary>
    public static double GetCurrentTimeInMs() => Clock.UnixMilliseconds;

    /// <summary>Whole seconds since 1970: what every stored countdown counts in.</summary>
    public static long GetCurrentTimeInS() => Clock.UnixSeconds;

    /// <summary>The player's day and time: 31.12.2026 9:05:00.</summary>
    public static string GetDateTime() => Clock.Local.ToString("dd.MM.yyyy H:mm:ss");

    public static int GetDayOfYear() => Clock.Local.DayOfYear;
}
