/*
 * Builds the dog's nodes and its animation machine, and poses it after each update. The root keeps
 * the tilt and heading, the Upright node below it corrects how the figure appears from above, and
 * the figure turns within that. OnLate sets Upright first, because LookRound reads the figure's
 * resulting rotation.
 */
namespace KAVRO.Journey;

partial class ControllerJourneyPlayer
{
    const float LookRoundDelay = 0.7f;
    const float LookRoundShare = 0.72f;
    const float LookRoundEase = 0.1f;
    const float LookAheadEase = 0.25f;

    [Set] SceneNode upright;
    float secondsWaited;

    /// <summary>Degrees by which it leans back, to be seen less from above.</summary>
    public float Lean { get; set; }

    /// <summary>
    /// Built at first use and shared by all dogs. Walk has no way to Cheer or Doubt, so neither
    /// starts on the move; a cheer may cut a doubt short, but not the reverse.
    /// </summary>
    static Machine Machine => field ??= new("Pawn", values: ["Speed", "Angle", "IsTurningStateBool"],
        lapsing: ["Cheer", "Doubt"], layers:
    [
        new(
        [
            new("Stand", Dog.Motions["Stand"]),
            new("Walk", "Speed", (3, Dog.Motions["Amble"]), (12, Dog.Motions["Run"])),
            new("Cheer", Dog.Motions["Joy"]),
            new("Doubt", Dog.Motions["Refuse"]),
            new("TurnOnSpot", "Angle", (-0.3f, Dog.Motions["TurnRight"]), (0.3f, Dog.Motions["TurnLeft"])),
        ],
        [
            new("*", "TurnOnSpot", "IsTurningStateBool", 0.06f),
            new("TurnOnSpot", "Stand", "!IsTurningStateBool", 0.45f),
            new("Stand", "Walk", "Speed > 0", 0.1f),
            new("Cheer", "Walk", "Speed > 0", 0.1f),
            new("Doubt", "Walk", "Speed > 0", 0.1f),
            new("Stand", "Cheer", "Cheer", 0.1f),
            new("Doubt", "Cheer", "Cheer", 0.1f),
            new("Stand", "Doubt", "Doubt", 0.1f),
            new("Cheer", "Stand", "end"),
            new("Doubt", "Stand", "end"),
            new("Walk", "Stand", "!Speed"),
        ]),
    ]);

    public static ControllerJourneyPlayer Build()
    {
        var figure = new DogFigure();
        var player = new ControllerJourneyPlayer { figure = figure };
        // InitializeInherit subscribes to the animator, so it must be set by then.
        figure.Node.Add(player.animator = new(Machine));
        figure.Life.Wag = 0.8f;
        // The shadow hangs beside Upright, not in it, so the pose correction leaves it alone.
        _ = new SceneNode("Pawn") { player, (player.upright = new("Upright") { figure.Node }), GroundSpot.Build(1) };
        return player;
    }

    /// <summary>However it is tilted towards the camera, it stands straight in the picture.</summary>
    protected override void OnLate()
    {
        var up = Node.Up;
        // Seen from above, up.X and up.Z give the direction of the head. Turning back by that
        // angle, 45 degrees for equal parts, points it to +z.
        var roll = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.Atan2(up.X, up.Z));
        upright.Rotation = roll * Node.Rotation * Turn.Euler(-Lean, 0, 0);
        LookRound();
    }

    /// <summary>While it waits it turns its face to the player, over its shoulder if it must.</summary>
    void LookRound()
    {
        secondsWaited = isMoving ? 0 : secondsWaited + Clock.Delta;
        // World up, towards the camera, in the figure's own axes: its angle about y is how far the
        // face must turn. At 100 degrees the twist aims for 72.
        var toCamera = Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(figure.Node.Rotation));
        var aside = float.RadiansToDegrees(MathF.Atan2(toCamera.X, toCamera.Z));
        figure.Life.Twist = secondsWaited > LookRoundDelay
            ? float.Lerp(figure.Life.Twist, aside * LookRoundShare, LookRoundEase)
            : float.Lerp(figure.Life.Twist, 0, LookAheadEase);
    }
}
