using static KAVRO.Workshop.ToyMotion;

namespace KAVRO.Workshop;

/// <summary>
/// How toys move. "animation" chooses what goes on and on, "ActionAttack" plays the blow of "AttackType" over it, and
/// "Flinch" adds a recoil to both. Poses are explained at <see cref="ToyMotion"/>.
/// </summary>
/// <remarks>
/// A fighter is lined up half towards the camera, which is on its right and above. So it turns its face there to be
/// seen from under its hat, and lunges ahead and to the left to meet its foe.
/// </remarks>
public static partial class ToyMotions
{
    /// <summary>Seconds from the start of an attack to its blow.</summary>
    public const float Blow = 0.2f;
    public const float SpecialBlow = 0.4f;

    public static Machine Friend => field ??= Build("Plush", FriendStates, FriendAttacks);
    public static Machine Monster => field ??= Build("Monster", MonsterStates, MonsterAttacks);

    static Clip Flinch => Once("Flinch",
        new(0, "move 0.3 0 -0.5; root -10; squash 0.84; wince 1; mouth 0.7", Ease.Out),
        new(0.08f, "move 0.6 0.25 -1.1; root -22; head -12; arms 0 0 16; squash 1.06; wince 1; mouth 0.8"),
        new(0.26f, "move 0.2 0 -0.4; root 5; squash 0.94; wince 1; mouth 0.3"),
        new(0.42f, ""));

    static Machine Build(string name, Dictionary<int, Clip> states, Dictionary<int, Clip> attacks) =>
        new(name, values: ["animation", "AttackType"], lapsing: ["ActionAttack", "Flinch"], layers:
        [
            new(
                [.. states.Values.Select(clip => new MotionState(clip.Name, clip))],
                [.. states.Select(state => new MotionWay("*", state.Value.Name, $"animation == {state.Key}"))]),
            new(
                [new("None"), .. attacks.Values.Select(clip => new MotionState(clip.Name, clip) { Tag = "Attack" })],
                [
                    .. attacks.Select(attack =>
                        new MotionWay("*", attack.Value.Name, $"ActionAttack & AttackType == {attack.Key}", Fade: 0.04f)),
                    new("Attack", "None", "end"),
                ]),
            new(
                [new("None"), new("Flinch", Flinch)],
                [new("*", "Flinch", "Flinch", Fade: 0), new("Flinch", "None", "end", Fade: 0)])
            { Adds = true },
        ]);

    const string Leer = "root 0 22; head -8 6";

    public static Dictionary<int, Clip> MonsterStates => field ??= new()
    {
        [1] = Loop("Idle", 1.5f,
            new(0, $"{Leer}; body 0 0 5; top 0 0 -10; leftArm 0 0 -8; rightArm 0 0 -14; squash 1.03"),
            new(0.38f, $"{Leer}; squash 0.94; legs 0 0 -4; mouth 0.2"),
            new(0.75f, $"{Leer}; body 0 0 -5; top 0 0 10; leftArm 0 0 14; rightArm 0 0 8; squash 1.03"),
            new(1.13f, $"{Leer}; squash 0.94; legs 0 0 -4")),
        [2] = Loop("Walk", 0.44f,
            new(0, "root 4 0 7; leftLeg -22; rightLeg 22; arms 0 0 10; top 10; squash 0.9", Ease.Out),
            new(0.11f, "move 0 0.6; root 6; arms 0 0 -10; top -14; squash 1.08", Ease.In),
            new(0.22f, "root 4 0 -7; leftLeg 22; rightLeg -22; arms 0 0 10; top 10; squash 0.9", Ease.Out),
            new(0.33f, "move 0 0.6; root 6; arms 0 0 -10; top -14; squash 1.08", Ease.In)),
        [5] = Reel("Stunned", "root 0 26; arms 0 0 26; top 16; squash 0.9"),
    };

    public static Dictionary<int, Clip> MonsterAttacks => field ??= new()
    {
        // a special's hit comes later, to the same motion: so the monster stays at its foe and shoves once more
        [0] = Once("Attack",
            new(0, Leer, Ease.Out),
            new(0.11f, "move 0.4 0 -0.8; root -16 24; arms 0 -30 -14; top -20; squash 0.82; cross 1", Ease.In),
            new(Blow, "move -1.5 0.6 2.8; root 22 16; arms 30 20 10; top 26; squash 1.14; cross 1; mouth 1", Ease.Out),
            new(0.31f, "move -1 0.3 1.9; root -4 20; arms 0 -15 -12; top -14; squash 0.94; cross 1; mouth 0.6", Ease.In),
            new(SpecialBlow, "move -1.3 0 2.4; root 14 20; arms 24 16 12; top 18; squash 0.9; cross 1; mouth 1"),
            new(0.56f, "move -0.4 0.6 0.8; root -8 22; arms 0 0 -12; squash 1.06; glad 1; mouth 0.7", Ease.In),
            new(0.7f, $"{Leer}; squash 0.95")),
    };

    /// <summary>Body and head go round and round, the head behind.</summary>
    static Clip Reel(string name, string pose) => Loop(name, 1.2f,
    [
        .. from step in Enumerable.Range(0, 12)
           let x = (int)(MathF.Cos(step * MathF.Tau / 12) * 10)
           let z = (int)(MathF.Sin(step * MathF.Tau / 12) * 10)
           select new Pose(step * 0.1f, $"{pose}; body {x} 0 {z}; head {z} 0 {-x}; dizzy 1; mouth 0.4", Ease.Linear),
    ]);
}
