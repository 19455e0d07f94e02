namespace KAVRO.Engine;

/// <summary>Knows the clicks that aren't meant for what has come under the finger: the second of a double click.</summary>
public static class LateClicks
{
    /// <summary>Two clicks that are meant as one lie no farther apart, in seconds and in pixels.</summary>
    public const float DoubleClickSeconds = 0.35f;
    const float DoubleClickReach = 60;

    static (Vector2 At, double Until)? taken;

    /// <summary>Whether a press there reaches nobody now.</summary>
    public static bool Expects(Vector2 at) =>
        taken is var (place, until) && Clock.Now < until && Vector2.Distance(place, at) <= DoubleClickReach;

    internal static void Follow(Vector2 click) => taken = (click, Clock.Now + DoubleClickSeconds);

    /// <summary>Whoever presses a key means it, and what he clicks next.</summary>
    internal static void Trust() => taken = null;
}
