namespace KAVRO.Race;

/// <summary>Notices that the game has stood still for so many real seconds. Dragging the window doesn't count.</summary>
public sealed class StallWatch(float seconds)
{
    double? lastAsked;

    /// <summary>Since it was last asked.</summary>
    public bool IfStalled()
    {
        var now = Clock.UnixMilliseconds / 1000 - App.SecondsHeld;
        var isStalled = now - lastAsked >= seconds;
        lastAsked = now;
        return isStalled;
    }
}
