/*
 * Turns its node about Z by speed in each frame, starting from the angle it has in OnStart. A
 * touch lifts speed to 10, and OnFrame takes off 3 per second until it is 3 again, after about 2.3
 * seconds.
 */
namespace KAVRO.Home;

/// <summary>The weather vane: always turning, and faster for a while when it is touched.</summary>
public sealed class FlugerController : Component, IPointerDown
{
    const float startSpeed = 3;
    const float maxSpeed = 10;
    const float SlowsBy = 3;

    float speed;
    float direction;

    protected override void OnStart() => (speed, direction) = (startSpeed, Node.LocalEuler.Z);

    public void OnPointerDown(PointerEvent e) => speed = maxSpeed;

    protected override void OnFrame()
    {
        if (speed > startSpeed)
            speed = Math.Max(startSpeed, speed - SlowsBy * Clock.Delta);
        if (direction is > 180 or < -180)
            direction = 0;
        direction -= speed;
        Node.LocalEuler = Node.LocalEuler with { Z = direction };
    }
}
