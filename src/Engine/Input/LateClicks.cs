namespace KAVRO.Engine;

/// <summary>
/// Knows the presses that aren't meant for what has come under the finger: the second of a double click, and those of a hand
/// that can't stop at once when a game has ended by itself. They reach nobody; slides and the wheel do.
/// </summary>
public static class LateClicks
{
    /// <summary>Two clicks that are meant as one lie no farther apart, in seconds and in pixels.</summary>
    public const float DoubleClickSeconds = 0.35f;
    const float DoubleClickReach = 60;

    /// <summary>After an ending a press is late so near to where the hand was at work so lately.</summary>
    const float WorkReach = 120;
    const float WorkSeconds = 2;

    /// <summary>Without a press for so long the hand has rested.</summary>
    const float RestSeconds = 0.6f;

    /// <summary>A player who means it isn't kept waiting for longer.</summary>
    public const float MostSeconds = 2.5f;

    /// <summary>So long a row of quick clicks at one place is one: anywhere, and on a board that has just come up.</summary>
    const float RowSeconds = 1;
    const float NewSeconds = 4;

    /// <summary>Where a finger was down, when it was last, and whether it was late already.</summary>
    static readonly List<(Vector2 At, double Time, bool IsLate)> work = [];
    static (Vector2 At, double Until)? taken;
    static (float Reach, float Seconds, double At, double Until)? ending;
    static float pause;
    static double rowUntil;
    static double newUntil;

    /// <summary>
    /// For whatever ends by itself, or comes up by itself, under a hand that may go on clicking. What lies elsewhere can be tapped
    /// at once.
    /// </summary>
    /// <param name="most">Longer where what can be tapped comes back only after a while.</param>
    public static void AwaitRest(float most = MostSeconds) => AwaitRest(WorkReach, WorkSeconds, most);

    /// <summary>After a game in which each click falls somewhere else: until the hand has rested nothing can be tapped.</summary>
    public static void AwaitRestAnywhere() => AwaitRest(float.PositiveInfinity, RestSeconds, MostSeconds);

    static void AwaitRest(float reach, float seconds, float most)
    {
        ending = (reach, seconds, Clock.Now, Clock.Now + most);
        // the hand may have been about to click where it is
        work.Add((Input.PointerPosition, Clock.Now - seconds + RestSeconds, false));
    }

    /// <summary>
    /// For a board that comes up at a click, and may have a price right under the finger: there a slow double click is one, too.
    /// </summary>
    public static void BoardComesUp() => newUntil = Clock.Now + NewSeconds;

    /// <summary>Whether a press there reaches nobody now.</summary>
    public static bool Expects(Vector2 at)
    {
        if (IsDouble(at))
            return true;
        if (ending is not var (reach, seconds, end, until) || Clock.Now >= until)
            return false;
        // a press that has counted since the end doesn't make the next one late
        foreach (var (place, time, isLate) in work)
            if ((time <= end || isLate) && Clock.Now < time + seconds && Vector2.Distance(place, at) <= reach)
                return true;
        return false;
    }

    /// <summary>A press that began in the game is no click on what comes after it.</summary>
    internal static bool HasEndedSince(double press) => ending?.At >= press;

    static bool IsDouble(Vector2 at) =>
        taken is var (click, until) && Clock.Now < until && Vector2.Distance(click, at) <= DoubleClickReach;

    /// <summary>A click was taken that mustn't be doubled. Whatever has ended, the player goes on, or has clicked the end himself.</summary>
    internal static void Take(Vector2 click)
    {
        var isNew = Clock.Now < newUntil;
        pause = isNew ? RestSeconds : DoubleClickSeconds;
        rowUntil = isNew ? newUntil : Clock.Now + RowSeconds;
        taken = (click, Clock.Now + pause);
        ending = null;
    }

    /// <summary>In each frame in which a finger is down, or is lifted.</summary>
    internal static void Note(Vector2 finger, bool isLate)
    {
        if (Clock.Now < rowUntil && IsDouble(finger))
            taken = (finger, Clock.Now + pause);
        work.RemoveAll(static past => Clock.Now >= past.Time + WorkSeconds);
        if (work is [.., var last] && last.At == finger && last.IsLate == isLate)
            work.RemoveAt(work.Count - 1);
        work.Add((finger, Clock.Now, isLate));
    }

    /// <summary>Whoever presses a key means it, and what he clicks next.</summary>
    internal static void Trust()
    {
        taken = null;
        ending = null;
        newUntil = 0;
    }

    internal static void Reset()
    {
        Trust();
        work.Clear();
    }
}
