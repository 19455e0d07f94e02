using static System.FormattableString;
using static KAVRO.Workshop.DogMotion;

namespace KAVRO.Workshop;

/// <summary>The dog as the platformer's hero. Poses are explained at <see cref="DogMotion"/>.</summary>
public static class HeroMotions
{
    /// <summary>Makes the figure 4.4 high.</summary>
    public const float Scale = 4.4f / 6;

    /// <summary>Looking right, and a little towards us. Looking left is its negative.</summary>
    public const float SideYaw = 116;

    public const float FrontYaw = 180;

    /// <summary>The speeds along the level for which the strides are cut.</summary>
    const float RunSpeed = 3.8f;
    const float SlowSpeed = 3;

    const string Panting = "smile 1; mouth 0.6; tongue 1";
    const string Keen = "smile 0.9; worry -0.5";

    public static Clip Idle => field ??= Make("HeroIdle", loops: true, loose: false,
    [
        new(0, "head -3 0 3; arms 0 0 20; smile 1"),
        new(0.4f, "squash 0.96; body 0 -0.06 0; head 2 0 0; arms 0 0 26; ears 0 0 4; smile 1; mouth 0.3; tongue 0.6"),
        new(0.8f, "head -3 0 -3; arms 0 0 20; ears 0 0 -8; smile 1"),
        new(1.2f, "squash 0.96; body 0 -0.06 0; head 2 0 0; arms 0 0 26; ears 0 0 4; smile 1; mouth 0.3; tongue 0.6"),
        new(1.6f, "head -3 0 3; arms 0 0 20; smile 1"),
    ], []);

    public static Clip Run => field ??= Stride("HeroRun", RunSpeed, length: 0.46f, rest: 0.37f, lift: 0.4f, Jog);

    /// <summary>One round of the run that begins with a squash: it lands without standing still.</summary>
    public static Clip RunningLand => field ??= new("HeroRunningLand", Run.Length,
        Stride("HeroRunningLand", RunSpeed, Run.Length, rest: 0.37f, lift: 0.4f, phase => phase is 0 or > 0.45f
            ? Jog(phase)
            : Jog(phase) + Invariant($"; squash {1.05 - 0.27 * MathF.Sin(MathF.Pow(phase / 0.45f, 0.7f) * MathF.PI)}"))
                .Tracks);

    /// <summary>It leans back and holds out its arms.</summary>
    public static Clip SlowRun => field ??= Stride("HeroSlowRun", SlowSpeed, length: 0.42f, rest: 0.46f, lift: 0.25f,
        phase => Running(phase, bounce: 0.05f, arms: 14, lean: -11,
            ears: 6) + "arms -55 0 10; smile 0.4; worry 0.7; mouth 0.3");

    /// <summary>Its legs run away with it.</summary>
    public static Clip DownhillRun => field ??= Stride("HeroDownhillRun", RunSpeed, length: 0.4f, rest: 0.42f, lift: 0.4f,
        phase => Running(phase, bounce: 0.08f, arms: 40, lean: -3, ears: 58) + "arms 20 0 -22; joyful; tongue 1");

    /// <summary>Chin over the ground and rump in the air, scrabbling with all paws.</summary>
    public static Clip Crawl => field ??= Cycle("HeroCrawl", 0.3f, (sin, cos) => Invariant(
        $"move 0 {-0.56 + cos * cos * 0.04} -1.5; hips 119 {sin * 5} 0; spine -14 {-sin * 6} 0; head -96 {4 + sin * 2} 0; ")
        + Invariant($"leftArm {-178 + cos * 10} 0 {16 + sin * 28}; rightArm {-178 - cos * 10} 0 {-16 + sin * 28}; ")
        + Invariant($"leftLeg {-84 - sin * 34} 0 -10; rightLeg {-84 + sin * 34} 0 10; ")
        + Invariant($"leftKnee {30 + cos * 22}; rightKnee {30 - cos * 22}; ")
        + Invariant($"feet -10; ears {44 + cos * 6} 0 -8; earTips 18; tail -110 {sin * 20} 0; {Keen}"));

    public static Clip SideJump => field ??= Make("HeroSideJump", loops: false, loose: true,
    [
        new(0, "squash 0.8; hips 12; head -6; arms 40 0 30; smile 1", Ease.Out),
        new(0.13f, "squash 1.16; hips 6; head -16; arms -130 0 10; legs 22; feet 45; ears 20 0 16; tail -40; joyful"),
        new(0.55f, "squash 0.98; hips 12; head -16; leftArm 55 0 -20; rightArm -85 0 10; leftLeg -70; leftKnee 40; "
            + "rightLeg 45; rightKnee 50; feet 20; ears 52 0 -30; earTips 15 0 -10; joyful; tongue 1"),
        new(0.9f, "hips 4; head -4; leftArm 35 0 -40; rightArm -60 0 30; leftLeg -60; leftKnee 30; rightLeg 30; rightKnee 50; "
            + "ears 72 0 -46; earTips 20 0 -20; joyful; tongue 1"),
        new(1.3f, "squash 1.08; hips -5; head 8; arms 10 0 -55; leftLeg -28; rightLeg -8; feet 12; ears 92 0 -52; "
            + "earTips 24 0 -20; tail 20; smile 1; mouth 0.5; browsUp 1"),
    ], []);

    public static Clip Land => field ??= Make("HeroLand", loops: false, loose: false,
    [
        new(0, "squash 0.9; arms 0 0 -30; ears 20 0 -70; smile 1", Ease.Out),
        new(0.06f, "squash 0.76; hips 10; head -4; arms -20 0 0; ears 0 0 8; smile 1; squint 1"),
        new(0.16f, "squash 1.02; hips 8; head -8; arms 0 0 28; smile 1"),
    ], []);

    public static Clip Bounce => field ??= Make("HeroBounce", loops: false, loose: true,
    [
        new(0, "squash 0.74; arms 0 0 -10; legs 0 0 -10; ears 0 0 -20; content", Ease.Out),
        new(0.14f, "squash 1.2; head -14; arms 0 0 40; feet 40; ears 0 0 16; joyful"),
        new(0.6f, "squash 1.02; head -12 0 5; arms 0 24 -70; legs -20 0 -22; knees 40; ears 0 0 -34; joyful; tongue 1"),
        new(1.1f, "squash 0.98; head 2 0 -4; arms 0 10 -45; legs -40 0 -30; knees 30; ears 0 0 -66; earTips 0 0 -25; joyful"),
        new(1.6f, "squash 1.08; head 12; arms 0 20 -66; legs 0 0 -10; feet 20; ears 0 0 -96; earTips 0 0 -40; "
            + "smile 0.8; mouth 0.5; browsUp 1"),
    ], []);

    /// <summary>Seen from the front, spread out in the wind.</summary>
    public static Clip Fall => field ??= Cycle("HeroFall", 0.7f, (sin, cos) => Invariant(
        $"hips 10 0 {sin * 5}; head -2 0 {-sin * 6}; squash 1.04; leftArm 0 16 {-48 + cos * 18}; rightArm 0 -16 {48 + cos * 18}; ")
        + Invariant($"leftLeg {-16 + sin * 26} 0 -28; rightLeg {-16 - sin * 26} 0 28; knees 30; feet 20; ")
        + Invariant($"ears 0 0 {-88 + sin * cos * 24}; earTips 0 0 {-42 + (cos * cos - 0.5) * 40}; joyful; tongue 1"));

    /// <summary>Up a wall that stands 1.0 ahead of the hero, paw over paw.</summary>
    public static Clip Climb => field ??= Cycle("HeroClimb", 0.4f, (sin, cos) => Invariant(
        $"move 0 {sin * cos * 0.16} 0.35; hips -4 {sin * 5} 0; spine -6 {-sin * 8} 0; head -24 10 {sin * 3}; ")
        + Invariant($"leftArm {-100 + sin * 30} 0 {52 + cos * 6}; rightArm {-100 - sin * 30} 0 {-52 + cos * 6}; ")
        + Invariant($"leftLeg {-68 - sin * 32}; rightLeg {-68 + sin * 32}; ")
        + Invariant($"leftKnee {26 + cos * 20}; rightKnee {26 - cos * 20}; ")
        + Invariant($"feet -20; ears {20 + sin * cos * 20} 0 -8; tail -30 {sin * 20} 0; {Panting}"));

    /// <summary>It pushes off, curls up, and reaches for the other wall.</summary>
    public static Clip ChangeSide => field ??= Make("HeroChangeSide", loops: false, loose: true,
    [
        new(0, "move 0 0 0.4; squash 0.8; head -10; arms -90 0 50; legs -90; knees 60; smile 1; squint 1", Ease.Out),
        new(0.16f, "squash 1.14; hips 34; head -38; arms -130 0 30; legs 30; feet 40; ears 60 0 -50; earTips 20 0 -20; joyful"),
        new(0.5f, "squash 1.04; hips 4; head -18; arms -110 0 46; legs -60; knees 20; ears 55 0 -60; earTips 20 0 -20; joyful"),
    ], []);

    /// <summary>A dog's paddle, with its mouth where the bubbles come from.</summary>
    public static Clip Swim => field ??= Cycle("HeroSwim", 0.8f, (sin, cos) => Invariant(
        $"move 0 {-1.28 + sin * cos * 0.08} -1.8; hips 104 {sin * 4} 0; spine -14 {-sin * 5} 0; head -78 4 0; ")
        + Invariant($"leftArm {-136 + sin * 32} 0 {34 + cos * 14}; rightArm {-136 - sin * 32} 0 {-34 + cos * 14}; ")
        + Invariant($"leftLeg {-14 + sin * 30}; rightLeg {-14 - sin * 30}; ")
        + Invariant($"leftKnee {22 - cos * 20}; rightKnee {22 + cos * 20}; ")
        + Invariant($"feet 55; ears {48 + sin * 9} 0 -26; earTips {16 - cos * 18} 0 -12; ")
        + Invariant($"tail -100 {sin * 24} 0; smile 0.9; browsUp 0.6"));

    /// <summary>Stretched out, and carried by its ears.</summary>
    public static Clip Fly => field ??= Cycle("HeroFly", 0.5f, (sin, cos) => Invariant(
        $"move 0 {0.1 - cos * 0.1} -1.05; hips {86 + sin * 3}; spine -12; head {-74 - sin * 3}; squash 1.08; ")
        + Invariant($"arms {-150 + sin * 6} 0 36; leftLeg {8 + sin * 10}; rightLeg {8 - sin * 10}; knees 16; feet 55; ")
        + Invariant($"ears 34 0 {-52 + cos * 46}; earTips 8 0 {-34 + sin * 28}; tail -95 {sin * 14} 0; joyful; tongue 1"));

    /// <summary>It holds on to the left wall with one paw, looks round at us, and waves the other.</summary>
    public static Clip ClingCheer => field ??= Cycle("HeroClingCheer", 0.5f, (sin, cos) => Invariant(
        $"move 0 {cos * 0.06} 0.35; hips -6 -12 0; spine -8 -18 0; head -10 -28 {sin * 7}; rightArm -110 0 -52; ")
        + Invariant($"leftArm 0 24 {-52 + sin * 26}; leftForearm 0 0 {-20 + cos * 18}; leftLeg -50; rightLeg -84; knees 26; ")
        + Invariant($"feet -20; ears 0 0 {-26 + cos * 18}; tail -30 {sin * 36} 0; joyful; tongue 1"));

    /// <summary>Upright in the air, carried by its ears, with its paws thrown up.</summary>
    public static Clip FlyCheer => field ??= Cycle("HeroFlyCheer", 0.5f, (sin, cos) => Invariant(
        $"move 0 {-cos * 0.18} 0; squash {1.02 + sin * 0.04}; head -12 0 {sin * 5}; arms 0 20 {-66 + sin * 18}; ")
        + Invariant($"leftLeg {-20 + sin * 24} 0 -12; rightLeg {-20 - sin * 24} 0 12; knees 30; feet 30; ")
        + Invariant($"ears 0 0 {-62 + cos * 40}; earTips 0 0 {-30 + sin * 28}; tail 0 {sin * 30} 0; joyful; mouth 1"));

    /// <summary>Still falling, it dances from side to side and pumps its paws in turn.</summary>
    public static Clip FallCheer => field ??= Cycle("HeroFallCheer", 0.7f, (sin, cos) => Invariant(
        $"move {sin * 0.3} 0 0; hips 4 0 {sin * 14}; head -10 0 {sin * 8}; squash {1.08 - cos * cos * 0.1}; ")
        + Invariant($"leftArm 0 20 {-50 - sin * 36}; rightArm 0 -20 {50 - sin * 36}; ")
        + Invariant($"leftLeg {-30 + sin * 40} 0 -30; rightLeg {-30 - sin * 40} 0 30; knees 40; feet 20; ")
        + Invariant($"ears 0 0 {-84 + sin * cos * 30}; earTips 0 0 -42; joyful; squint 2; mouth 1"));

    /// <summary>A gait whose feet keep their place on the ground while the turned figure goes along at that speed.</summary>
    static Clip Stride(string name, float speed, float length, float rest, float lift, Func<float, string> body)
    {
        var travel = speed / Scale / MathF.Sin(float.DegreesToRadians(SideYaw));
        var gait = Gait(name, length, rest, travel * rest * length, lift, 0, body);
        // the level moves the hero, not the clip
        return new(name, length, gait.Tracks) { Loops = true };
    }

    static string Jog(float phase) => Running(phase, bounce: 0.1f, arms: 58, lean: 11, ears: 42) + Panting;

    static string Running(float phase, float bounce, float arms, float lean, float ears)
    {
        var swing = MathF.Cos(phase * MathF.Tau);
        var step = MathF.Cos((phase - 0.2f) * 2 * MathF.Tau);
        var flap = MathF.Sin((phase - 0.2f) * 2 * MathF.Tau);
        return Invariant($"body 0 {-step * bounce * 0.5 - 0.2} 0; squash {1.03 - step * bounce * 0.35}; ")
            + Invariant($"hips {lean} {swing * 7} 0; spine {lean / 3} {-swing * 12} 0; ")
            + Invariant($"head {-lean * 1.4 + step * 2} {4 + swing * 5} 0; ")
            + Invariant($"arms 0 0 30; leftArm {swing * arms}; rightArm {-swing * arms}; ")
            + Invariant($"forearms -30; tail 0 {swing * 18} 0; ")
            + Invariant($"ears {ears - flap * 10} 0 {-ears * 0.6 + flap * 14}; ")
            + Invariant($"earTips {ears * 0.3 + step * 12} 0 {-step * 12}; ");
    }

    /// <summary>A loop with loose feet, told by the sine and cosine of its round.</summary>
    static Clip Cycle(string name, float length, Func<float, float, string> pose)
    {
        const int poses = 12;
        return Make(name, loops: true, loose: true, [.. Enumerable.Range(0, poses + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i % poses * MathF.Tau / poses);
            return new Pose(length * i / poses, pose(sin, cos), Ease.Linear);
        })], []);
    }
}
