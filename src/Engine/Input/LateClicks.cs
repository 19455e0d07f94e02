namespace KAVRO.Engine;

/// <summary>
/// Knows the presses that aren't meant: when something ends or comes up while a hand clicks on and on, the rest of that row
/// reaches nobody until the hand pauses. A double click is a row of two. Slides and the wheel go on as always.
/// </summary>
public static class LateClicks
{
    /// <summary>What lies farther away from all places of the row can be tapped at once.</summary>
    const float Reach = 60;

    /// <summary>A pause of so many seconds ends the waiting; without a press for the longest of them the row is over.</summary>
    public const float DoubleClickSeconds = 0.35f;
    const float ShortRestSeconds = 0.6f;
    const float RestSeconds = 1;

    /// <summary>A player who means it isn't kept waiting for longer, nor after a plain click for longer than a second.</summary>
    const float MostSeconds = 3;
    const float MostAfterClick = 1;

    static readonly List<Vector2> row = [];
    static double lastDown;
    static float pause;
    static double until;

    /// <summary>For whatever ends or comes up by itself, under a hand that may go on clicking.</summary>
    public static void AwaitRest()
    {
        // the hand may have been about to click where it is
        Note(Input.PointerPosition);
        Await(RestSeconds, MostSeconds);
    }

    /// <summary>For what comes up because the player has opened it.</summary>
    public static void AwaitShortRest() => Await(ShortRestSeconds, MostSeconds);

    static void Await(float seconds, float most) => (pause, until) = (seconds, Clock.Now + most);

    /// <summary>Whether a press there reaches nobody now.</summary>
    public static bool Expects(Vector2 at) =>
        Clock.Now < until && Clock.Now < lastDown + pause && row.Exists(place => Vector2.Distance(place, at) <= Reach);

    /// <summary>
    /// A click was taken that mustn't be doubled: with it a row begins. What has ended or come up at it may have asked for more.
    /// </summary>
    internal static void Take()
    {
        row.Clear();
        if (Clock.Now >= until)
            Await(DoubleClickSeconds, MostAfterClick);
    }

    /// <summary>In each frame in which a finger is down, or is lifted.</summary>
    internal static void Note(Vector2 finger)
    {
        if (Clock.Now >= lastDown + RestSeconds)
            row.Clear();
        lastDown = Clock.Now;
        if (row.Count == 0 || row[^1] != finger)
            row.Add(finger);
    }

    /// <summary>Whoever presses a key means it, and what he clicks next; so does who goes on at another place.</summary>
    internal static void Trust() => until = 0;

    internal static void Reset()
    {
        Trust();
        row.Clear();
    }
}
