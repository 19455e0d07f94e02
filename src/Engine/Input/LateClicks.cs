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

    /// <summary>A player who means it isn't kept waiting for longer, and one who hammers on at the same place for the second.</summary>
    const float MostSeconds = 2.5f;
    const float MostHammeredSeconds = 6.5f;

    /// <summary>Where a finger was down in the game, and when it was last.</summary>
    static readonly List<(Vector2 At, double Time)> work = [];
    static (Vector2 At, double Until)? taken;
    static (float Reach, float Seconds)? ending;
    static double awaitedUntil;
    static double awaitedAtMost;

    /// <summary>A game has ended, and the hand that played it may not have rested yet.</summary>
    internal static bool IsAwaited => ending != null && Clock.Now < awaitedUntil;

    /// <summary>
    /// For whatever ends by itself, or comes up by itself, under a hand that may go on clicking. What lies elsewhere can be tapped
    /// at once.
    /// </summary>
    public static void AwaitRest() => AwaitRest(WorkReach, WorkSeconds);

    /// <summary>After a game in which each click falls somewhere else: until the hand has rested nothing can be tapped.</summary>
    public static void AwaitRestAnywhere() => AwaitRest(float.PositiveInfinity, RestSeconds);

    static void AwaitRest(float reach, float seconds)
    {
        ending = (reach, seconds);
        awaitedUntil = Clock.Now + MostSeconds;
        awaitedAtMost = Clock.Now + (reach == WorkReach ? MostHammeredSeconds : MostSeconds);
        // the hand may have been about to click where it is
        work.Add((Input.PointerPosition, Clock.Now - seconds + RestSeconds));
    }

    /// <summary>Whether a press there reaches nobody now.</summary>
    public static bool Expects(Vector2 at)
    {
        if (IsDouble(at))
            return true;
        if (!IsAwaited || ending is not var (reach, seconds))
            return false;
        foreach (var (place, time) in work)
            if (Clock.Now < time + seconds && Vector2.Distance(place, at) <= reach)
                return true;
        return false;
    }

    static bool IsDouble(Vector2 at) =>
        taken is var (click, until) && Clock.Now < until && Vector2.Distance(click, at) <= DoubleClickReach;

    /// <summary>A click was taken that mustn't be doubled. Whatever has ended, the player goes on, or has clicked the end himself.</summary>
    internal static void Take(Vector2 click)
    {
        taken = (click, Clock.Now + DoubleClickSeconds);
        ending = null;
    }

    /// <summary>In each frame in which a finger is at work, or is lifted.</summary>
    internal static void Note(Vector2 finger)
    {
        if (IsAwaited)
            awaitedUntil = Math.Clamp(Clock.Now + RestSeconds, awaitedUntil, awaitedAtMost);
        // three or four quick clicks are one, too
        if (IsDouble(finger))
            taken = (finger, Clock.Now + DoubleClickSeconds);
        work.RemoveAll(static past => Clock.Now >= past.Time + WorkSeconds);
        if (work is [.., var last] && last.At == finger)
            work.RemoveAt(work.Count - 1);
        work.Add((finger, Clock.Now));
    }

    /// <summary>Whoever presses a key means it, and what he clicks next.</summary>
    internal static void Trust()
    {
        taken = null;
        ending = null;
    }

    internal static void Reset()
    {
        Trust();
        work.Clear();
    }
}
