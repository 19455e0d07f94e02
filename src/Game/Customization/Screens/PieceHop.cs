/*
 * Animates its node from a call of Hop until 0.42 seconds have passed, with one arc for the flight
 * and a second for the landing.
 */
namespace KAVRO.Customization;

/// <summary>A piece of furniture jumps a little, stretched, and lands squashed.</summary>
public sealed class PieceHop : Component
{
    const float AirSeconds = 0.26f;
    const float LandingSeconds = 0.16f;
    const float Height = 0.45f;
    const float Stretch = 0.05f;

    Vector3 rest;
    float? time;

    public void Hop(Vector3 from)
    {
        rest = from;
        time = 0;
    }

    protected override void OnFrame()
    {
        // Adding to null gives null, so a piece at rest leaves at the next test.
        time += Clock.Delta;
        if (time is not { } now)
            return;
        // At 0.13 s flight is 1 and landing 0: height 0.45, scale 1.05. At 0.34 s it is the
        // reverse: on the floor, scale 0.95. From 0.42 s both are 0, so the last frame leaves the
        // piece exactly at rest.
        var flight = Arc(now / AirSeconds);
        var landing = Arc((now - AirSeconds) / LandingSeconds);
        Node.LocalPosition = rest + new Vector3(0, Height * flight, 0);
        Node.LocalScale = new(1, 1 + Stretch * (flight - landing), 1);
        if (now >= AirSeconds + LandingSeconds)
            time = null;
    }

    /// <summary>
    /// Rises from 0 to 1 at the half and falls back to 0. Outside 0 to 1 the product is negative
    /// and is cut to 0, which keeps the two arcs apart.
    /// </summary>
    static float Arc(float part) => Math.Max(0, 4 * part * (1 - part));
}
