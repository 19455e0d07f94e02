namespace KAVRO.Framework;

/// <summary>
/// Takes clicks that aren't meant for what has come under the finger: those of a hand that goes on after its game has ended,
/// and the second of a double click. It goes by itself, and lets slides through.
/// </summary>
public sealed class PanelRestingHand : PanelOverAll
{
    public const float RestSeconds = 0.6f;

    /// <summary>For a game whose clicks lie far apart: a second without one doesn't mean that the last has come.</summary>
    public const float RestSecondsAfterSlowClicks = 1.5f;

    /// <summary>Two clicks that are meant as one lie no farther apart.</summary>
    public const float DoubleClickSeconds = 0.35f;

    /// <summary>The side of a square around the first of them.</summary>
    const float DoubleClickReach = 120;

    /// <summary>A player who means it isn't kept waiting for longer.</summary>
    const float MostSeconds = 2.5f;

    readonly KAVRO_Timer untilRested = new();
    readonly KAVRO_Timer untilPatienceEnds = new();

    /// <summary>None after a click that only mustn't be doubled.</summary>
    float? restSeconds;

    /// <summary>Until the hand has rested for so long.</summary>
    public void AwaitRest(float seconds)
    {
        restSeconds = seconds;
        untilRested.Wait(seconds);
        untilPatienceEnds.Wait(MostSeconds);
        Cover.AnchoredPosition = Vector2.Zero;
        Cover.SizeDelta = everywhere;
        Enable();
    }

    /// <summary>For a moment after a click, whatever the hand does, and only where that was.</summary>
    public void TakeSecondClick()
    {
        if (IfEnable() && restSeconds != null)
            return;
        restSeconds = null;
        untilRested.Wait(DoubleClickSeconds);
        Cover.AnchoredPosition = Object.GetAbove<UiCanvas>()!.FromScreen(Input.PointerPosition, Rect);
        Cover.SizeDelta = new(DoubleClickReach);
        Enable();
    }

    protected override void UpdateInherit()
    {
        if (restSeconds is { } seconds && (Input.Held() || Input.Released()))
            untilRested.Wait(seconds);
        if (untilRested.IfReady() || restSeconds != null && untilPatienceEnds.IfReady())
            Disable();
    }
}
