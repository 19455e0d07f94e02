/*
 * Describes the robots' animation and assembles their scene nodes. The flying machine, on the
 * root, moves the whole robot, while the shell machine, on the main model, opens and shuts it, so
 * both can run at once. Build wires the parts into the robot's fields, and the rest of the class
 * then steers the machines through the value and trigger names declared here.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class RobotControllerBase
{
    /// <summary>
    /// The jump pose is left for Idle only when its clip has ended and the JumpMode value is false.
    /// Break can be entered from any state, but its one way out is IdleAction.
    /// </summary>
    static readonly Machine flying = new("RobotFlying",
        values: ["IsMoveing", "JumpMode", "X", "Z", "Jump"],
        triggers: ["CastSpell", "DeathAction", "IdleAction"],
        layers:
        [
            new(
            [
                new("Idle", RobotMotions.Hover),
                new("Cast", RobotMotions.Cast),
                new("JumpMode", RobotMotions.Jump) { Tag = "JumpMode" },
                new("Break", RobotMotions.Break),
            ],
            [
                new("*", "Break", "DeathAction", Fade: 0.05f),
                new("Idle", "Cast", "CastSpell", Fade: 0.05f),
                new("JumpMode", "Cast", "CastSpell", Fade: 0.05f),
                new("Idle", "JumpMode", "JumpMode", Fade: 0.05f),
                new("Cast", "Idle", "end"),
                new("JumpMode", "Idle", "end & !JumpMode"),
                new("Break", "Idle", "IdleAction"),
            ]),
            // it leans into its way
            new(
            [
                new("Level"),
                new("Leaning", "X", "Z", Lean(0, 0),
                    (0, Lean(14, 0)), (90, Lean(0, -14)), (180, Lean(-14, 0)), (270, Lean(0, 14))),
            ],
            [
                new("Level", "Leaning", "IsMoveing"),
                new("Leaning", "Level", "!IsMoveing"),
            ]) { Adds = true },
        ]);

    /// <summary>
    /// IdleCanBeOpen wins: with both values true the shell opens, with only IdleCanBeClose true it
    /// shuts, and with both false it stays as it is.
    /// </summary>
    static readonly Machine shell = new("RobotShell", values: ["IdleCanBeOpen", "IdleCanBeClose"], layers:
    [
        new(
        [
            new("Open", RobotMotions.Open),
            new("Close", RobotMotions.Close),
        ],
        [
            new("Open", "Close", "!IdleCanBeOpen & IdleCanBeClose"),
            new("Close", "Open", "IdleCanBeOpen"),
        ]),
    ]);

    protected static T Build<T>(T robot, string name, RobotFigure figure) where T : RobotControllerBase
    {
        robot.modelsWithMaterial = [figure.Body];
        // The initializer runs from top to bottom, so the robot joins the root before the fields
        // below it are filled; nothing that runs on joining may rely on them.
        var root = new SceneNode(name)
        {
            robot,
            new KeptInSight(SeenRadius),
            (robot.hashAnimator = new(flying)),
            (robot.hashCapsuleCollider = new() { Radius = 0.45f, Height = 1.5f }),
            (robot.hashNavMeshAgent = new() { Hover = Numbers.Hover }),
            (robot.hashMainModel = new("MainModel")
            {
                (robot.hashMainModelAnimator = new(shell)),
                new RobotMainModelController(robot),
                figure.Node,
            }),
        };
        root.Object.Layer = FightLayers.Fighters;
        return robot;
    }

    static Clip Lean(float forward, float left) =>
        new("RobotLean", 1, new Track("hull", Channel.Turn, new Key(0, new(forward, 0, left))));
}
