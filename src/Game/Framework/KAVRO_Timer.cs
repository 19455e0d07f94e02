namespace KAVRO.Framework;

/// <summary>
/// A deadline on the game clock or the real one. It never fires: holders ask <see cref="IfReady"/>.
/// What changes it returns it, so that making and arming is one expression.
/// </summary>
public sealed class KAVRO_Timer
{
    double waitUntil;
    double delayTime;
    double leftWhenPaused;
    bool useRealTime;
    bool isPaused;

    /// <summary>A new timer is ready at once.</summary>
    public KAVRO_Timer(bool useRealTime = false) => Wait(0, useRealTime);

    /// <summary>Counts from now; a paused timer stays paused with the new time left.</summary>
    public KAVRO_Timer Wait(double value, bool useRealTime = false)
    {
        delayTime = value;
        leftWhenPaused = value;
        this.useRealTime = useRealTime;
        waitUntil = Now + value;
        return this;
    }

    /// <summary>A negative value shortens.</summary>
    public KAVRO_Timer IncreaseWait(double value)
    {
        waitUntil += value;
        delayTime += value;
        leftWhenPaused += value;
        return this;
    }

    /// <summary>Takes a part of the time left away: 0.25 is a quarter.</summary>
    public KAVRO_Timer ReduceWaitInPercentDouble(double value)
    {
        var less = GetLeftTime() * value;
        waitUntil -= less;
        leftWhenPaused -= less;
        return this;
    }

    /// <summary>Ready now, and on the game clock from now on.</summary>
    public KAVRO_Timer Complete() => Wait(0);

    public KAVRO_Timer Pause()
    {
        if (!isPaused)
            (leftWhenPaused, isPaused) = (GetLeftTime(), true);
        return this;
    }

    /// <summary>Goes on with what was left; the passed time counts anew.</summary>
    public KAVRO_Timer Resume()
    {
        if (isPaused)
        {
            isPaused = false;
            Wait(leftWhenPaused, useRealTime);
        }
        return this;
    }

    public bool IfPaused() => isPaused;
    public bool IfReady() => GetLeftTime() <= 0;

    /// <summary>For a timer that is there only while it runs: true once, and then it is gone.</summary>
    public static bool IfRunOut(ref KAVRO_Timer? timer)
    {
        if (timer?.IfReady() != true)
            return false;
        timer = null;
        return true;
    }

    /// <summary>Seconds; negative once the deadline has passed.</summary>
    public double GetLeftTime() => isPaused ? leftWhenPaused : waitUntil - Now;

    /// <summary>Without the fraction. On the real clock all timers change their number in the same moment.</summary>
    public int GetLeftTimeInSeconds() =>
        (int)(!isPaused && useRealTime ? waitUntil - Clock.UnixSeconds : GetLeftTime());

    public double GetPassedTime() => delayTime - GetLeftTime();

    /// <summary>0 when armed, 1 at the deadline, more after it.</summary>
    public double GetPassedTimeInPercent() => delayTime == 0 ? 1 : GetPassedTime() / delayTime;

    /// <summary>{0} minutes, {1} seconds. Parts are filled with zeros up to the given lengths; nothing left is empty parts.</summary>
    public string GetLeftTimeInStringFormat(string format, int minutesNumbersMinCount, int secondsNumbersMinCount)
    {
        var left = GetLeftTimeInSeconds();
        return string.Format(format, Part(left, left / 60, minutesNumbersMinCount), Part(left, left % 60, secondsNumbersMinCount));
    }

    /// <summary>{0} hours, {1} minutes, {2} seconds.</summary>
    public string GetLeftTimeInStringFormatWithHours(string format, int hoursNumbersMinCount, int minutesNumbersMinCount, int secondsNumbersMinCount) =>
        GetLeftTimeInStringFormatWithHours(GetLeftTimeInSeconds(), format, hoursNumbersMinCount, minutesNumbersMinCount, secondsNumbersMinCount);

    /// <summary>The same text for any number of seconds.</summary>
    public string GetLeftTimeInStringFormatWithHours(int timeInSeconds, string format, int hoursNumbersMinCount, int minutesNumbersMinCount, int secondsNumbersMinCount) =>
        string.Format(format,
            Part(timeInSeconds, timeInSeconds / 3600, hoursNumbersMinCount),
            Part(timeInSeconds, timeInSeconds / 60 % 60, minutesNumbersMinCount),
            Part(timeInSeconds, timeInSeconds % 60, secondsNumbersMinCount));

    static string Part(int left, int number, int length) => (left > 0 ? number.ToString() : "").PadLeft(length, '0');

    double Now => useRealTime ? Clock.UnixMilliseconds / 1000 : Clock.Now;
}
