/*
 * Holds the robot's animation clips as shared static values. Each clip has a name, a length and
 * tracks, in which one bone gets timed keys for its place, turn or scale. The keys are written as
 * tuples of time, x, y and z, and Keys makes a Track of them. Shell builds both the opening and
 * the closing clip from one formula. Cast and Break carry events besides their tracks.
 */
namespace KAVRO.Workshop;

/// <summary>How the robots move. Opening and closing touch only lid and wings, so they play beside all the rest.</summary>
public static class RobotMotions
{
    /// <summary>
    /// The length, the last hull keys and the event of Break share this value, so they stay
    /// together when it changes.
    /// </summary>
    const float BreakTime = 1.8f;

    /// <summary>
    /// Every track ends on the values it began with, so the loop closes without a jump. The fists
    /// go against the hull: at 0.7 it is at 0.08 and they are at -0.07.
    /// </summary>
    public static Clip Hover { get; } = new("RobotHover", 1.4f,
        Keys("hull", Channel.Place, (0, 0, -0.06f, 0), (0.7f, 0, 0.08f, 0), (1.4f, 0, -0.06f, 0)),
        Keys("hull", Channel.Turn, (0, 0, 0, 0), (0.35f, -3, 0, 5), (1.05f, 3, 0, -5), (1.4f, 0, 0, 0)),
        Keys("leftFist", Channel.Place, (0, 0, 0.07f, 0), (0.7f, 0, -0.07f, 0), (1.4f, 0, 0.07f, 0)),
        Keys("rightFist", Channel.Place, (0, 0, 0.07f, 0), (0.7f, 0, -0.07f, 0), (1.4f, 0, 0.07f, 0))) { Loops = true };

    /// <summary>
    /// Shell from 0 to 1 takes the lid from 0 to -16, the left wing from 25 to -20 and the right
    /// wing from -25 to 20.
    /// </summary>
    public static Clip Open { get; } = Shell("RobotOpen", 0, 1);
    /// <summary>
    /// Starts on exactly the values that Open ends on, so the one can follow the other.
    /// </summary>
    public static Clip Close { get; } = Shell("RobotClose", 1, 0);

    /// <summary>
    /// Hull and fists draw back until 0.16, thrust the other way by 0.25 and then return to rest.
    /// </summary>
    public static Clip Cast { get; } = new("RobotCast", 0.6f,
        Keys("hull", Channel.Place, (0, 0, 0, 0), (0.16f, 0, 0.12f, -0.25f), (0.25f, 0, 0, 0.25f), (0.6f, 0, 0, 0)),
        Keys("hull", Channel.Turn, (0, 0, 0, 0), (0.16f, -22, 0, 0), (0.25f, 14, 0, 0), (0.6f, 0, 0, 0)),
        Keys("hull", Channel.Scale, (0, 1, 1, 1), (0.16f, 1.14f, 1.14f, 0.86f), (0.25f, 0.92f, 0.92f, 1.15f), (0.5f, 1, 1, 1)),
        Keys("leftFist", Channel.Place, (0, 0, 0, 0), (0.16f, -0.2f, 0.3f, -0.4f), (0.25f, 0.5f, 0.1f, 0.55f), (0.6f, 0, 0, 0)),
        Keys("rightFist", Channel.Place, (0, 0, 0, 0), (0.16f, 0.2f, 0.3f, -0.4f), (0.25f, -0.5f, 0.1f, 0.55f), (0.6f, 0, 0, 0)))
    {
        // The event is taken from PupMotions, so a change to it there reaches this clip too.
        Events = [PupMotions.Shot],
    };

    /// <summary>
    /// The turn ends at 360, which looks like 0 but makes the hull go round once. It is done at
    /// 0.7, when the hull is lowest, and the squash follows at 0.75.
    /// </summary>
    public static Clip Jump { get; } = new("RobotJump", 1,
        Keys("hull", Channel.Place, (0, 0, -0.1f, 0), (0.3f, 0, 0.9f, 0), (0.7f, 0, -0.3f, 0), (1, 0, 0, 0)),
        Keys("hull", Channel.Turn, (0, 0, 0, 0), (0.7f, 360, 0, 0)),
        Keys("hull", Channel.Scale, (0.6f, 1, 1, 1), (0.75f, 1.2f, 0.75f, 1.2f), (1, 1, 1, 1)));

    /// <summary>It reels, loses lid and fists, drops, and sinks away.</summary>
    public static Clip Break { get; } = new("RobotBreak", BreakTime,
        Keys("hull", Channel.Place,
            (0, 0, 0, 0), (0.3f, 0, 0.5f, 0), (0.6f, 0, -0.42f, 0), (0.72f, 0, -0.2f, 0), (0.86f, 0, -0.42f, 0),
            (1.3f, 0, -0.42f, 0), (BreakTime, 0, -1.3f, 0)),
        Keys("hull", Channel.Turn, (0, 0, 0, 0), (0.7f, -30, 720, 20), (0.95f, -24, 720, -14), (1.2f, -30, 720, 10)),
        Keys("hull", Channel.Scale, (1.3f, 1, 1, 1), (BreakTime, 0.4f, 0.4f, 0.4f)),
        Keys("lid", Channel.Place, (0.1f, 0, 0, 0), (0.45f, 0, 0.8f, -0.3f), (0.85f, 0.2f, -0.3f, -0.7f)),
        Keys("leftFist", Channel.Place, (0, 0, 0, 0), (0.4f, -0.5f, 0.5f, 0), (0.8f, -0.5f, -0.1f, 0.2f)),
        Keys("rightFist", Channel.Place, (0, 0, 0, 0), (0.4f, 0.5f, 0.6f, 0), (0.8f, 0.6f, -0.2f, 0.1f)))
    {
        // Comes with the last hull keys, when it has sunk to -1.3 and shrunk to 0.4.
        Events = [new(BreakTime, "ListenerAnimationDieEvent")],
    };

    /// <summary>From one state of the shell to another; 1 is open.</summary>
    static Clip Shell(string name, float from, float to) => new(name, 0.3f,
        Keys("lid", Channel.Turn, (0, -16 * from, 0, 0), (0.3f, -16 * to, 0, 0)),
        Keys("leftWing", Channel.Turn, (0, 0, 0, 25 - 45 * from), (0.3f, 0, 0, 25 - 45 * to)),
        Keys("rightWing", Channel.Turn, (0, 0, 0, 45 * from - 25), (0.3f, 0, 0, 45 * to - 25)));

    /// <summary>
    /// Converts the tuples one by one in the order given. Nothing here sorts or checks the times;
    /// in all the lists above they rise.
    /// </summary>
    static Track Keys(string bone, Channel channel, params (float Time, float X, float Y, float Z)[] keys) =>
        new(bone, channel, Array.ConvertAll(keys, key => new Key(key.Time, new(key.X, key.Y, key.Z))));
}
