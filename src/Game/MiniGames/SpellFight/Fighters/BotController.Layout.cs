/*
 * Builds a pup and the motions it can make. Build creates the node tree and fills the fields that
 * AwakeInherit later relies on. Two animators share the work: walking sits on the root and handles
 * steps, runs, jumps and casts, while tumbling sits on the inner model and handles rolls, falls
 * and rising. The machines are static and shared by all pups, each of which gets its own
 * animators. Carrying, Slowed and Aimed make changed copies of clips for the walking machine.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class BotController
{
    /// <summary>
    /// The speed at which the run clip carries the pup; BotRunModeController turns that carried way
    /// into the agent's velocity.
    /// </summary>
    const float RunSpeed = 3;

    /// <summary>Two who throw in step would hit each other's bolts for ever: the left paw takes longer.</summary>
    const float LeftPawSlowness = 1.8f;

    /// <summary>Pups step, run and jump with their whole body, and cast over that from the waist up.</summary>
    static readonly Machine walking = new("PupWalking",
        values: ["IsMoveing", "FightMode", "JumpMode", "X", "Z", "Turn", "Forward", "Jump"],
        lapsing: ["IsShootingLeftHand", "IsShootingRightHand"],
        layers:
        [
            new(
            [
                new("Stand", PupMotions.Stand),
                new("Step", "X", "Z", PupMotions.Stand,
                    (0, PupMotions.StepForward), (90, PupMotions.StepRight),
                    (180, PupMotions.StepBack), (270, PupMotions.StepLeft)),
                new("Run", "Forward", (0, PupMotions.Stand), (1, Carrying(PupMotions.Run))),
                new("JumpMode", PupMotions.Jump) { Tag = "JumpMode" },
            ],
            [
                new("*", "JumpMode", "JumpMode", Fade: 0.05f),
                new("*", "Run", "!JumpMode & !FightMode"),
                new("*", "Step", "!JumpMode & FightMode & IsMoveing"),
                new("*", "Stand", "!JumpMode & FightMode & !IsMoveing"),
            ]),
            new(
            [
                new("Empty"),
                new("CastLeft", Slowed(Aimed(PupMotions.CastLeft), LeftPawSlowness)),
                new("CastRight", Aimed(PupMotions.CastRight)),
            ],
            [
                new("*", "CastLeft", "IsShootingLeftHand", Fade: 0.05f),
                new("*", "CastRight", "IsShootingRightHand", Fade: 0.05f),
                new("*", "Empty", "end"),
            ]) { Only = ["spine", ""] },
        ]);

    /// <summary>A blast from the right throws to the left.</summary>
    static readonly Machine tumbling = new("PupTumbling",
        values: ["RollId"],
        triggers: ["RollActivate", "DeathAction", "NormalizePoseAfterDie"],
        layers:
        [
            new(
            [
                new("Empty"),
                new("RollLeft", PupMotions.RollLeft),
                new("RollRight", PupMotions.RollRight),
                new("RollForward", PupMotions.RollForward),
                new("RollBack", PupMotions.RollBack),
                new("Fall", PupMotions.Fall),
                new("Rise", PupMotions.Rise),
            ],
            [
                new("Empty", "RollLeft", "RollActivate & RollId == 0", Fade: 0),
                new("Empty", "RollRight", "RollActivate & RollId == 1", Fade: 0),
                new("Empty", "RollForward", "RollActivate & RollId == 2", Fade: 0),
                new("Empty", "RollBack", "RollActivate & RollId == 3", Fade: 0),
                new("Empty", "Fall", "DeathAction", Fade: 0),
                new("Empty", "Rise", "NormalizePoseAfterDie", Fade: 0),
            ]),
        ]);

    /// <summary>
    /// The figure is made first because the material list and the inner model both take parts of
    /// it. The components are assigned to the bot's fields while the tree is written, so they are
    /// there before the bot wakes.
    /// </summary>
    public static BotController Build(bool isGeneral)
    {
        var bot = new BotController { figure = new(isGeneral) };
        bot.modelsWithMaterial = [bot.figure.Body];
        // A general differs here in its name and its wider capsule, 0.7 against 0.6. With a height
        // of 1.8 and the centre at 0.9, the capsule stands on the node's origin.
        var root = new SceneNode(isGeneral ? "General" : "Solder")
        {
            bot,
            new KeptInSight(SeenRadius),
            (bot.hashAnimator = new(walking)),
            (bot.hashCapsuleCollider = new() { Radius = isGeneral ? 0.7f : 0.6f, Height = 1.8f, Centre = new(0, 0.9f, 0) }),
            (bot.hashNavMeshAgent = new()),
            (bot.hashBotRunModeController = new(bot)),
            (bot.mainModel = new("MainModel") { (bot.stickAnimator = new(tumbling)), bot.figure.Node }),
        };
        // The layer goes on the root, the object that carries the capsule collider.
        root.Object.Layer = FightLayers.Fighters;
        return bot;
    }

    /// <summary>
    /// Builds a new clip around the same tracks, so the shared run clip keeps its own Loops and
    /// Travel.
    /// </summary>
    static Clip Carrying(Clip run) => new(run.Name, run.Length, run.Tracks) { Loops = true, Travel = RunSpeed };

    /// <summary>
    /// Stretches keys, length and events by the same factor, so an event still meets its pose: at
    /// 1.8, a moment at 0.25 moves to 0.45. It is applied after Aimed, so the weight track is
    /// stretched along with the arm.
    /// </summary>
    static Clip Slowed(Clip clip, float factor)
    {
        var tracks = Array.ConvertAll(clip.Tracks,
            track => track with { Keys = [.. track.Keys.Select(key => key with { Time = key.Time * factor })] });
        return new(clip.Name, clip.Length * factor, tracks)
        {
            Events = [.. clip.Events.Select(moment => moment with { Time = moment.Time * factor })],
        };
    }

    /// <summary>Around the shot the paw is drawn towards where it throws.</summary>
    static Clip Aimed(Clip cast)
    {
        // The weight rises from 0 at 0.12 to 0.7 at 0.25 and is 0 again at 0.45. BotWeapon
        // receives it as handWeight, so at the peak the shoulder turns seven tenths of the way to
        // the target and keeps the rest of the clip's own pose.
        var weight = new Track("", Channel.Value, new(0.12f, Vector3.Zero), new(0.25f, new(0.7f)), new(0.45f, Vector3.Zero))
        {
            Value = "HandWeight",
        };
        return new(cast.Name, cast.Length, [.. cast.Tracks, weight]) { Events = cast.Events };
    }
}
