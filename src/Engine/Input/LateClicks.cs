namespace KAVRO.Engine;

/// <summary>
/// Knows the presses that aren't meant: when something ends or comes up while a hand clicks on and on, the rest of that row
/// reaches nobody until the hand pauses. A double click is a row of two. Slides and the wheel go on as always.
/// </summary>
public static class LateClicks
{
    /// <summary>What lies farther away from where the row went on can be tapped at once.</summary>
    const float Reach = 60;

    /// <summary>A pause of so many seconds ends the waiting.</summary>
    public const float DoubleClickSeconds = 0.35f;
    const float ShortRestSeconds = 0.6f;
    const float RestSeconds = 1;

    /// <summary>A player who means it isn't kept waiting for longer, nor after a plain click for longer than a second.</summary>
    const float MostSeconds = 3;
    const float MostAfterClick = 1;

    static readonly (Vector2 Low, Vector2 High) nowhere = (new(float.PositiveInfinity), new(float.NegativeInfinity));

    /// <summary>The corners of the field in which the hand was at work since it last clicked a plain button.</summary>
    static (Vector2 Low, Vector2 High) row = nowhere;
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

    /// <summary>After a game in which each click falls somewhere else: until the hand has rested nothing can be tapped.</summary>
    public static void AwaitRestAnywhere()
    {
        row = (Vector2.Zero, Screen.Size);
        lastDown = Clock.Now;
        AwaitShortRest();
    }

    /// <summary>For what comes up because the player has opened it.</summary>
    public static void AwaitShortRest() => Await(ShortRestSeconds, MostSeconds);

    static void Await(float seconds, float most) => (pause, until) = (seconds, Clock.Now + most);

    /// <summary>Whether a press there reaches nobody now.</summary>
    public static bool Expects(Vector2 at) =>
        Clock.Now < until && Clock.Now < lastDown + pause
        && Vector2.Distance(at, Vector2.Clamp(at, row.Low, row.High)) <= Reach;

    /// <summary>A click was taken that mustn't be doubled. What has ended or come up at it may have asked for more.</summary>
    internal static void Take(Vector2 click)
    {
        row = (click, click);
        if (Clock.Now >= until)
            Await(DoubleClickSeconds, MostAfterClick);
    }

    /// <summary>In each frame in which a finger is down, or is lifted.</summary>
    internal static void Note(Vector2 finger)
    {
        row = (Vector2.Min(row.Low, finger), Vector2.Max(row.High, finger));
        lastDown = Clock.Now;
    }

    /// <summary>Whoever presses a key means it, and what he clicks next; so does who goes on at another place.</summary>
    internal static void Trust() => until = 0;

    internal static void Reset()
    {
        Trust();
        row = nowhere;
    }
}
