#pragma warning disable RS0030 // everybody else asks here

namespace KAVRO.Engine;

/// <summary>The game's only sources of time. Tests and the robot player move both by hand.</summary>
public static class Clock
{
    /// <summary>A frame and a physics step, in seconds of game time.</summary>
    public const float Frame = 1 / 60f;
    public const float PhysicsStep = 0.02f;

    static double shift;
    static double? held;

    /// <summary>Game seconds since the process started, the same throughout a frame. Never 0: 0 means "not begun" to many.</summary>
    public static double Now { get; internal set; } = 1;

    /// <summary>Seconds since the last frame; in a physics step the length of that step.</summary>
    public static float Delta { get; internal set; } = Frame;

    /// <summary>The real clock: milliseconds since 1970, in UTC.</summary>
    public static double UnixMilliseconds =>
        held ?? (DateTime.UtcNow - DateTime.UnixEpoch).TotalMilliseconds + shift;

    public static long UnixSeconds => (long)Math.Floor(UnixMilliseconds / 1000);

    /// <summary>The wall clock of the player's place.</summary>
    public static DateTime Local => DateTime.UnixEpoch.AddMilliseconds(UnixMilliseconds).ToLocalTime();

    /// <summary>Moves the real clock on, or back, without touching the game clock.</summary>
    public static void Jump(TimeSpan by)
    {
        if (held != null)
            held += by.TotalMilliseconds;
        else
            shift += by.TotalMilliseconds;
    }

    /// <summary>Takes the real clock off the system: from now on it moves with game time and jumps only.</summary>
    public static void Hold(DateTime at) => held = (at.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds;

    internal static void Advance(double seconds)
    {
        Now += seconds;
        if (held != null)
            held += seconds * 1000;
    }

    /// <summary>Back to the start of a process: for tests.</summary>
    public static void Reset()
    {
        Now = 1;
        Delta = Frame;
        shift = 0;
        held = null;
    }
}
