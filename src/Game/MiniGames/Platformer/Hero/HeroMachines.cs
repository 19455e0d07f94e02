/*
 * Describes the hero's motions as two state machines, one for the view from the side and one for
 * the view from the front. Each lists its states with their clips, then the transitions with the
 * condition that starts them and the length of the blend. Callers set the named values and
 * triggers; the conditions are built from the same constants, so a name has to match in the
 * declaration, in the conditions and at the caller. Idle and Cheer name a state in both machines.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>Which motion the hero shows when, in each of its two views.</summary>
static class HeroMachines
{
    /// <summary>
    /// State names that code outside can use too. No transition in Side leads into Swim or FlySide,
    /// so the hero gets there only when the state is started by name.
    /// </summary>
    public const string Idle = "Idle";
    public const string Swim = "Swim";
    public const string FlySide = "FlySide";
    public const string Cheer = "Cheer";
    public const string FlyCheer = "FlyCheer";

    public const string WalkRigth = "WalkRigth";
    public const string CreepRight = "CreepRight";
    public const string JumpRight = "JumpRight";
    public const string RunSlow = "RunSlow";
    public const string RunFromMountain = "RunFromMountain";
    public const string ClimbUpRight = "ClimbUpRight";
    public const string ClimbUpLeft = "ClimbUpLeft";
    public const string ClimbUpChangeSide = "ClimbUpChangeSide";
    public const string Clings = "Clings";
    public const string Won = "Won";
    public const string Jump = "Jump";
    public const string JumpUpTrigger = "JumpUpTrigger";

    /// <summary>
    /// A tag, not a state: a transition from it counts for the six states that carry it. Crawl has
    /// none, which is why it needs its own line to Jump.
    /// </summary>
    const string OnFoot = "OnFoot";
    const float Fade = 0.08f;
    const float CheerFade = 0.2f;

    /// <summary>
    /// Conditions overlap, and the narrower stand first: when JumpRight goes off with CreepRight
    /// on, both the Crawl and the Land line out of Jump hold. Slow beats downhill: with RunSlow and
    /// RunFromMountain both on, DownhillRun leaves for SlowRun, and SlowRun stays until RunSlow
    /// goes off. Climb is reached only through the end of ChangeSide, which ClimbUpRight starts
    /// from the ground and ClimbUpChangeSide starts anew.
    /// </summary>
    public static readonly Machine Side = new("HeroSide",
        values: [WalkRigth, CreepRight, JumpRight, RunSlow, RunFromMountain, ClimbUpRight, ClimbUpLeft, Clings, Won],
        lapsing: [ClimbUpChangeSide],
        layers:
        [
            new(
            [
                new(Idle, HeroMotions.Idle) { Tag = OnFoot },
                new("Run", HeroMotions.Run) { Tag = OnFoot },
                new("SlowRun", HeroMotions.SlowRun) { Tag = OnFoot },
                new("DownhillRun", HeroMotions.DownhillRun) { Tag = OnFoot },
                new("Land", HeroMotions.Land) { Tag = OnFoot },
                new("RunningLand", HeroMotions.RunningLand) { Tag = OnFoot },
                new("Crawl", HeroMotions.Crawl),
                new("Jump", HeroMotions.SideJump),
                new("Climb", HeroMotions.Climb),
                new("ChangeSide", HeroMotions.ChangeSide),
                new(Swim, HeroMotions.Swim),
                new(FlySide, HeroMotions.Fly),
                new(Cheer, RunnerMotions.Cheer),
                new("ClingCheer", HeroMotions.ClingCheer),
                new(FlyCheer, HeroMotions.FlyCheer),
            ],
            [
                new(OnFoot, "Jump", JumpRight, Fade),
                new(OnFoot, "Crawl", CreepRight, Fade),
                new(OnFoot, "ChangeSide", ClimbUpRight, Fade),
                new("Jump", "Crawl", $"!{JumpRight} & {CreepRight}", Fade),
                new("Jump", "RunningLand", $"!{JumpRight} & {WalkRigth}", Fade),
                new("Jump", "Land", $"!{JumpRight}", Fade),
                new("Crawl", "Jump", JumpRight, Fade),
                new("Crawl", "Run", $"!{CreepRight}", Fade),

                new("RunningLand", Idle, $"!{WalkRigth}"),
                new("RunningLand", "Run", "end", Fade: 0),
                new("Land", "Run", $"end & {WalkRigth}", Fade),
                new("Land", Idle, "end", Fade),
                new(Idle, "Run", WalkRigth),
                new("Run", Idle, $"!{WalkRigth}"),
                new("Run", "SlowRun", RunSlow),
                new("Run", "DownhillRun", RunFromMountain),
                new("DownhillRun", Idle, $"!{WalkRigth}"),
                new("DownhillRun", "SlowRun", RunSlow),
                new("DownhillRun", "Run", $"!{RunFromMountain}"),
                new("SlowRun", Idle, $"!{WalkRigth}"),
                new("SlowRun", "DownhillRun", $"!{RunSlow} & {RunFromMountain}"),
                new("SlowRun", "Run", $"!{RunSlow}"),

                new("Climb", "ChangeSide", ClimbUpChangeSide, Fade),
                new("Climb", "ClingCheer", Clings, CheerFade),
                new("ChangeSide", "ChangeSide", ClimbUpChangeSide, Fade),
                new("ChangeSide", "Climb", "end", 0.3f),

                new(Idle, Cheer, Won, CheerFade),
                new(FlySide, FlyCheer, Won, CheerFade),
            ]),
        ]);

    /// <summary>
    /// JumpUpTrigger starts Bounce from any state, and Jump has to be on by then, or the way from
    /// Bounce to Land is open at once. Jump without the trigger leads from Land straight to Fall. A
    /// win in the air goes Fall, FallCheer, Land, Cheer.
    /// </summary>
    public static readonly Machine Front = new("HeroFront", values: [Jump, Won], triggers: [JumpUpTrigger], layers:
    [
        new(
        [
            new(Idle, HeroMotions.Idle),
            new("Bounce", HeroMotions.Bounce),
            new("Fall", HeroMotions.Fall),
            new("Land", HeroMotions.Land),
            new(Cheer, RunnerMotions.Cheer),
            new("FallCheer", HeroMotions.FallCheer),
        ],
        [
            new("*", "Bounce", JumpUpTrigger, Fade),
            new("Bounce", "Land", $"!{Jump}", Fade),
            new("Bounce", "Fall", "end", 0.4f),
            new("Fall", "Land", $"!{Jump}", Fade),
            new("Land", "Fall", Jump),
            new("Land", Cheer, $"end & {Won}", Fade),
            new("Land", Idle, "end"),
            new("Fall", "FallCheer", Won, CheerFade),
            new("FallCheer", "Land", $"!{Jump}", Fade),
        ]),
    ]);
}
