/*
 * Makes the pups' clips once, from poses written as text that name the parts of the body and their
 * values. Shared pieces such as OnGuard and Flat are put into the poses, and Step, Skip, Cast and
 * Roll each build several clips that differ in direction or hand. Cast alone carries an event,
 * Shot, and Fall alone gets extra tracks, for the stars of PupFigure. Numbers worked out here go
 * through Invariant, since a decimal comma from the user's language would spoil the text of a
 * pose.
 */
using static System.FormattableString;
using static KAVRO.Workshop.DogMotion;

namespace KAVRO.Workshop;

/// <summary>How the pups fight. They hold their heads high, for they are seen from above. Poses are explained at <see cref="DogMotion"/>.</summary>
public static class PupMotions
{
    /// <summary>The moment at which a spell leaves the wand; the robots have it too.</summary>
    internal static readonly ClipEvent Shot = new(0.25f, "ListenerAnimationShotEvent");

    /// <summary>
    /// Skip has keys at 0.12 and 0.24, the thirds of this time; they do not follow when it is
    /// changed.
    /// </summary>
    const float StepTime = 0.36f;

    /// <summary>
    /// Kept apart from OnGuard for the poses that hold the arms otherwise, as in Run and Cast.
    /// </summary>
    const string Keen = "smile 0.9; worry -0.45";
    /// <summary>
    /// Casts, rolls and the jump begin and end in this pose, so they can follow one another without
    /// a jerk.
    /// </summary>
    const string OnGuard = $"head -20; rightArm -30 -20 20; leftArm -10 20 10; {Keen}";
    const string Curled = "spine 22; head 16; arms -60 0 30; legs -70 0 -10; knees 70; ears 0 0 -50; lids 1; mouth 0.5; pout 1";
    /// <summary>
    /// Seven of the nine poses of Fall start from this one and change only what moves.
    /// </summary>
    const string Flat = "move 0 -0.35 -0.2; hips -80; head 10; arms 0 0 -30; legs -12 0 -26; ears 0 0 -40; tail 60; "
        + "lids 1; worry 1; smile -0.2; mouth 0.3; tongue 1";

    /// <summary>
    /// The last pose repeats the first, so the loop closes without a jump. In one round the body
    /// sways from side to side once and dips twice.
    /// </summary>
    public static Clip Stand { get; } = Make("PupStand", loops: true, loose: false,
    [
        new(0, $"{OnGuard}; body 0.06 -0.04 0"),
        new(0.25f, $"{OnGuard}; body 0 -0.2 0; squash 0.96; ears 0 0 -8"),
        new(0.5f, $"{OnGuard}; body -0.06 -0.04 0"),
        new(0.75f, $"{OnGuard}; body 0 -0.2 0; squash 0.96; ears 0 0 -8"),
        new(1, $"{OnGuard}; body 0.06 -0.04 0"),
    ], []);

    /// <summary>Three units of the field a second.</summary>
    public static Clip Run { get; } = Gait("PupRun", StepTime, 0.36f, 1.3f, 0.5f, 0, phase =>
        $"{Dog.Swinging(phase, sway: 0.06f, bounce: 0.2f, arms: 50, lean: 12)}; head -32; ears 0 0 -30; {Keen}; mouth 0.5; tongue 1");

    /// <summary>
    /// Forward and back differ only in the signs of stride and lean.
    /// </summary>
    public static Clip StepForward { get; } = Step("PupStepForward", 1.3f, lean: 8);
    public static Clip StepBack { get; } = Step("PupStepBack", -1.3f, lean: -8);
    public static Clip StepLeft { get; } = Skip("PupStepLeft", -1);
    public static Clip StepRight { get; } = Skip("PupStepRight", 1);

    /// <summary>
    /// Static members are set from top to bottom, and Cast reads Shot, so Shot must stay above
    /// these two.
    /// </summary>
    public static Clip CastRight { get; } = Cast("PupCastRight", "right", "left", 1);
    public static Clip CastLeft { get; } = Cast("PupCastLeft", "left", "right", -1);

    /// <summary>
    /// The axis must have length one, for Roll multiplies it by 360 to get one whole turn.
    /// </summary>
    public static Clip RollForward { get; } = Roll("PupRollForward", new(1, 0, 0));
    public static Clip RollBack { get; } = Roll("PupRollBack", new(-1, 0, 0));
    public static Clip RollLeft { get; } = Roll("PupRollLeft", new(0, 0, 1));
    public static Clip RollRight { get; } = Roll("PupRollRight", new(0, 0, -1));

    /// <summary>
    /// The height is in the pup's own measure, before its node is scaled: 3.6 is 1.08 for a soldier
    /// and about 1.3 for a general.
    /// </summary>
    public static Clip Jump { get; } = Make("PupJump", loops: false, loose: true,
    [
        new(0, $"{OnGuard}; squash 0.8", Ease.Out),
        new(0.28f, "move 0 3.6 0; squash 1.14; head -26; arms 0 0 -80; legs 20; ears 0 0 10; joyful", Ease.In),
        new(0.6f, "move 0 0.6 0; squash 1.06; head -10; arms 0 0 -60; legs -30 0 -16; ears 0 0 -90; surprised"),
        new(0.72f, $"{OnGuard}; squash 0.74; ears 0 0 10"),
        new(0.88f, OnGuard),
    ], []);

    /// <summary>Thrown on its back, where it sees stars until it sinks.</summary>
    public static Clip Fall { get; } = With(Make("PupFall", loops: false, loose: true,
        [
            new(0, OnGuard, Ease.Out),
            new(0.22f, "move 0 2.2 -0.3; hips -45; head -14; arms 0 0 -80; legs -40 0 -20; ears 0 0 -70; surprised", Ease.In),
            new(0.44f, $"{Flat}; legs -70 0 -26", Ease.Out),
            new(0.58f, $"{Flat}; move 0 0.4 -0.2; legs -50 0 -26", Ease.In),
            new(0.72f, Flat),
            new(1.3f, $"{Flat}; head 10 16 0"),
            new(1.9f, $"{Flat}; head 10 -16 0"),
            new(2.6f, Flat),
            new(4.88f, Flat),
        ], []),
        new(PupFigure.Stars, Channel.Active,
            new(0, Vector3.Zero, Ease.Hold),
            new(0.45f, Vector3.One, Ease.Hold),
            new(3.2f, Vector3.Zero)),
        new(PupFigure.Stars, Channel.Scale,
            new(0.45f, new(0.1f), Ease.Back),
            new(0.8f, Vector3.One),
            new(2.7f, Vector3.One),
            new(3.2f, new(0.05f))),
        new(PupFigure.Stars, Channel.Turn, new(0, Vector3.Zero, Ease.Linear), new(3.2f, new(0, 900, 0))));

    /// <summary>
    /// Starts squashed on its feet and not from Flat, so it does not carry on from the last pose of
    /// Fall.
    /// </summary>
    public static Clip Rise { get; } = Make("PupRise", loops: false, loose: false,
    [
        new(0, "squash 0.6; head 20; content", Ease.Out),
        new(0.2f, "move 0 1.2 0; squash 1.14; head -26; arms 0 0 -70; ears 0 0 -50; joyful", Ease.In),
        new(0.38f, OnGuard),
    ], []);

    static Clip Step(string name, float stride, float lean) => Gait(name, StepTime, 0.4f, stride, 0.45f, 0, phase =>
        $"{Dog.Swinging(phase, sway: 0.06f, bounce: 0.16f, arms: 14, lean)}; {OnGuard}; ears 0 0 -18");

    /// <summary>Sideways it skips: one foot reaches out, the other closes up in the air.</summary>
    static Clip Skip(string name, int side)
    {
        // The first foot is the one on the side it moves to.
        var (first, second) = side > 0 ? ("right", "left") : ("left", "right");
        var lean = Invariant($"{OnGuard}; hips 0 0 {-9 * side}; tail 0 {30 * side} 0");
        // Used at both ends of the clip to close the loop. In between, the second foot goes from
        // 0.35 to -0.6 on the moving side: it stays behind on the ground while the body goes on.
        var landed = Invariant($"{lean}; squash 0.92; body 0 -0.2 0; {first}Step {0.45f * side} 0 0; {second}Step {0.35f * side} 0 0");
        return Make(name, loops: true, loose: false,
        [
            new(0, landed, Ease.Linear),
            new(0.12f, Invariant($"{lean}; body 0 -0.2 0; {first}Step {0.5f * side} 0.4 0; {second}Step {-0.6f * side} 0 0"), Ease.Out),
            new(0.24f, Invariant($"{lean}; move 0 0.7 0; squash 1.05; ears 0 0 -34; {first}Step {0.4f * side} 0.1 0"), Ease.In),
            new(StepTime, landed),
        ], []);
    }

    /// <summary>
    /// Side is 1 or -1 and turns the sideways angles round: the throwing arm gets 30 -60 0 in
    /// CastRight and 30 60 0 in CastLeft.
    /// </summary>
    static Clip Cast(string name, string hand, string other, int side)
    {
        var thrown = Invariant($"spine 14 {-30 * side} 0; head -34 {26 * side} 0; {hand}Arm 30 {-60 * side} 0; {hand}Reach 0.3; ")
            + Invariant($"{other}Arm 0 {-30 * side} 0; ears 0 0 -40; {Keen}; mouth 0.9");
        // The thrown pose stands at 0.21 and again at 0.3, so the arm is held out while Shot comes
        // at 0.25. Move these keys and Shot together.
        return Make(name, loops: false, loose: false,
        [
            new(0, OnGuard, Ease.Out),
            new(0.1f, Invariant($"spine -12 {36 * side} 0; head -12 {-30 * side} 0; {hand}Arm -40 {30 * side} {80 * side}; {Keen}"), Ease.In),
            new(0.21f, thrown),
            new(0.3f, thrown),
            new(0.43f, OnGuard),
        ], [Shot]);
    }

    /// <summary>Once round as a ball, about the middle between hips and head; then it shakes itself.</summary>
    static Clip Roll(string name, Vector3 axis)
    {
        // Twelve poses of 30 degrees each. Between two poses the hips move in a straight line, so
        // fewer would flatten the arc.
        const int parts = 12;
        // Must stay below 0.7, the time of the first pose after landing.
        const float flight = 0.62f;
        var poses = new List<Pose> { new(0, OnGuard, Ease.Linear) };
        for (var i = 1; i <= parts; i++)
        {
            var part = i / (float)parts;
            var turn = axis * 360 * part;
            // The middle of the ball lies 1.4 above the hips and rises by up to 1.7. Taking away
            // the turned 1.4 gives the place of the hips. Halfway, upside down, that is 1.4 + 1.7
            // + 1.4 = 4.5; at the end it is 1.4 - 1.4 = 0, where it began.
            var hips = new Vector3(0, 1.4f + 1.7f * MathF.Sin(part * MathF.PI), 0) - Vector3.Transform(new(0, 1.4f, 0), Turn.Euler(turn));
            poses.Add(new(flight * part, Invariant($"{Curled}; move {hips.X} {hips.Y} {hips.Z}; {Hips(turn)}"), Ease.Linear));
        }
        // The poses after landing keep the full 360. Without it the angle would run back to 0 and
        // unwind the roll.
        var round = Hips(axis * 360);
        return Make(name, loops: false, loose: true,
        [
            .. poses,
            new(0.7f, $"{round}; move 0 -0.55 0; legs -80 0 -24; squash 0.84; head -16 0 16; arms 0 0 -20; surprised"),
            new(0.86f, $"{round}; move 0 -0.55 0; legs -80 0 -24; head -22 0 -16; ears 0 0 -30; tired"),
            new(0.98f, $"{round}; {OnGuard}; move 0 0.6 0; squash 1.08"),
            new(1.08f, $"{round}; {OnGuard}"),
        ], []);

        static string Hips(Vector3 turn) => Invariant($"hips {turn.X} {turn.Y} {turn.Z}");
    }

    /// <summary>
    /// Leaves the given clip as it is and makes a new one of the same length, so added tracks
    /// should end within it: the stars stop at 3.2 of 4.88. Events are not passed on; Fall has
    /// none.
    /// </summary>
    static Clip With(Clip clip, params Track[] more) => new(clip.Name, clip.Length, [.. clip.Tracks, .. more]);
}
