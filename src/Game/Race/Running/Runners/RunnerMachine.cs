/*
 * Describes which motion a runner shows, as states and the conditions that lead from one to
 * another. ControllerCompetitionRunnerPlayer sets the mood and triggers the stumble, and its speed
 * decides between standing and galloping.
 */
namespace KAVRO.Race.Running;

/// <summary>What a runner does while it isn't running.</summary>
public enum RunnerMood { Calm, Eager, Winner, Glad, Sorry }

static class RunnerMachine
{
    /// <summary>
    /// Built on first use and then shared by all runners. "Still" and "Moving" are tags, so one
    /// transition serves every state that bears them. Cheer and Wave are reached only from Stand: a
    /// runner that fidgets or crouches has to gallop or turn first. No condition asks for Calm, so
    /// setting it changes no state by itself.
    /// </summary>
    public static Machine Machine => field ??= new("Runner",
        values: ["Speed", "Angle", "IsTurningStateBool", "Mood"],
        lapsing: ["Stumble"],
        layers:
        [
            new(
            [
                new("Fidget", RunnerMotions.Fidget) { Tag = "Still" },
                new("Crouch", RunnerMotions.Crouch) { Tag = "Still" },
                new("Stand", RunnerMotions.Pant) { Tag = "Still" },
                new("Cheer", RunnerMotions.Cheer) { Tag = "Still" },
                new("Wave", RunnerMotions.Wave) { Tag = "Still" },
                new("Droop", RunnerMotions.Droop) { Tag = "Still" },
                new("Gallop", RunnerMotions.Gallop) { Tag = "Moving" },
                new("Stumble", RunnerMotions.Stumble) { Tag = "Moving" },
                new("TurnOnSpot", "Angle", (-1, Dog.Motions["TurnRight"]), (1, Dog.Motions["TurnLeft"])),
            ],
            [
                new("*", "TurnOnSpot", "IsTurningStateBool"),
                new("TurnOnSpot", "Stand", "!IsTurningStateBool", 0.1f),
                new("Still", "Gallop", "Speed > 0", 0.1f),
                new("Moving", "Stand", "!Speed", 0.25f),
                new("Gallop", "Stumble", "Stumble", 0.05f),
                new("Stumble", "Gallop", "end", 0.08f),
                new("Fidget", "Crouch", Is(RunnerMood.Eager), 0.45f),
                new("Fidget", "Droop", Is(RunnerMood.Sorry), 0.4f),
                new("Crouch", "Droop", Is(RunnerMood.Sorry), 0.4f),
                new("Stand", "Cheer", Is(RunnerMood.Winner)),
                new("Stand", "Wave", Is(RunnerMood.Glad), 0.3f),
                new("Stand", "Droop", Is(RunnerMood.Sorry), 0.4f),
            ]),
        ]);

    /// <summary>
    /// Compares by number, as SetMood passes the mood as an int: Eager gives "Mood == 1".
    /// </summary>
    static string Is(RunnerMood mood) => $"Mood == {(int)mood}";
}
