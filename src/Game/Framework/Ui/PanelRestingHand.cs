namespace KAVRO.Framework;

/// <summary>
/// Where a game ends or a board comes up under a hand that goes on clicking: takes the late clicks, which would open or buy
/// something, and goes by itself once the hand has rested. It lets slides through.
/// </summary>
public sealed class PanelRestingHand : PanelOverAll
{
    public const float RestSeconds = 0.6f;

    /// <summary>For a game whose clicks lie far apart: a second without one doesn't mean that the last has come.</summary>
    public const float RestSecondsAfterSlowClicks = 1.5f;

    /// <summary>A player who means it isn't kept waiting for longer.</summary>
    const float MostSeconds = 2.5f;

    readonly KAVRO_Timer untilRested = new();
    readonly KAVRO_Timer untilPatienceEnds = new();
    float restSeconds;

    public void AwaitRest(float seconds)
    {
        restSeconds = seconds;
        untilRested.Wait(seconds);
        untilPatienceEnds.Wait(MostSeconds);
        Enable();
    }

    protected override void UpdateInherit()
    {
        if (Input.Held() || Input.Released())
            untilRested.Wait(restSeconds);
        if (untilRested.IfReady() || untilPatienceEnds.IfReady())
            Disable();
    }
}
