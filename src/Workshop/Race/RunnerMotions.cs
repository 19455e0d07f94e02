/*
 * Holds the clips of the racing dog as lists of key poses: a time, a text that sets the joints
 * and, for some, an easing. Make turns each list into a Clip once, as the class is initialised.
 * Poses that are needed more than once are constants, and Hop yields a pair of poses to be spread
 * into a longer list. Each looping clip ends on the same text it starts with, so it comes round
 * without a jump, and the times within a list rise.
 */
using static KAVRO.Workshop.DogMotion;

namespace KAVRO.Workshop;

/// <summary>The dog at a race, where it goes down on all fours. Poses are explained at <see cref="DogMotion"/>.</summary>
public static class RunnerMotions
{
    /// <summary>
    /// Has to stay a constant: the gallop's poses are constants interpolated from it, which the
    /// language allows only with constant strings.
    /// </summary>
    const string Panting = "smile 1; mouth 0.7; tongue 1";

    /// <summary>In the air, as long as it can make itself.</summary>
    const string Stretched = "move 0 0.75 -0.7; hips 76; spine -8; head -72; arms -150 0 44; legs 12 0 -8; knees 10; feet 50; "
        + $"ears 30 0 -20; earTips 10 0 10; tail -50; squash 1.12; {Panting}";

    /// <summary>
    /// Hips, spine and head turn against each other so that the face stays level while the body
    /// lies flat: 98 + 2 - 92 = 8 here, and the other gallop poses also come out between -8 and 8.
    /// Whoever changes one of the three should balance it with the others.
    /// </summary>
    const string OnForepaws = "move 0 0.3 -0.7; hips 98; spine 2; head -92; arms -100 0 46; legs -20 0 -8; knees 50; feet 40; "
        + $"ears 50 0 -75; earTips 20 0 -35; tail -40; {Panting}";

    const string Gathered = "move 0 0.05 -0.5; hips 70; spine 24; head -92; arms -35 0 46; legs -115 0 -14; knees 40; feet 10; "
        + $"ears 50 0 -50; earTips 20 0 -20; tail -10; squash 0.92; {Panting}";

    /// <summary>
    /// Both the first and the last pose of Gallop, and the last of Stumble, so a change here moves
    /// the seam of all of them alike.
    /// </summary>
    const string PushingOff = "move 0 -0.05 -0.6; hips 58; spine 0; head -66; arms -105 0 44; forearms 30; legs -30 0 -8; knees 20; feet 10; "
        + $"ears 25 0 -5; earTips 10 0 15; tail -30; {Panting}";

    public static Clip Gallop { get; } = Make("Gallop", loops: true, loose: true,
    [
        new(0, PushingOff),
        new(0.11f, Stretched),
        new(0.23f, OnForepaws),
        new(0.33f, Gathered),
        new(0.42f, PushingOff),
    ], []);

    /// <summary>
    /// Starts from Gathered and ends in PushingOff, two neighbouring poses of the gallop, so it can
    /// break into a gallop and lead back to the start of one. It does not loop.
    /// </summary>
    public static Clip Stumble { get; } = Make("Stumble", loops: false, loose: true,
    [
        new(0, Gathered, Ease.Out),
        new(0.1f, "move 0 1.2 -1.6; hips -14 0 12; head -14 0 14; arms 0 20 -70; legs -50 0 -20; ears 0 0 -80; surprised; squash 0.88"),
        new(0.24f, "move 0 0.5 -1.2; hips 40 -20 -24; head -20 -20 -20; arms -60 0 -30; leftLeg -80; rightLeg 20; ears 0 0 -60; surprised"),
        new(0.36f, "move 0 -0.2 -0.8; hips 96 16 14; head -60 24 18; arms -130 0 0; legs 10 0 -30; ears 0 0 -20; squash 0.86; lids 1"),
        new(0.46f, PushingOff),
    ], []);

    /// <summary>
    /// Leaves out the hips and the sideways shift of the body, which Crouch adds to each pose with
    /// opposite signs: body 0.16 goes with hips -7, and body -0.16 with hips 7.
    /// </summary>
    const string OnMarks = "move 0 -0.15 -0.6; spine 10; head -84; arms -125 0 44; legs -100 0 -10; knees 20; feet -10; tail -40; "
        + "smile 1; worry -0.6";

    /// <summary>The rump wiggles.</summary>
    public static Clip Crouch { get; } = Make("Crouch", loops: true, loose: true,
    [
        new(0, $"{OnMarks}; body 0.16 0 0; hips 88 -7 0; ears 0 0 -14"),
        new(0.19f, $"{OnMarks}; body -0.16 0 0; hips 88 7 0; ears 0 0 -22"),
        new(0.38f, $"{OnMarks}; body 0.16 0 0; hips 88 -7 0; ears 0 0 -14"),
    ], []);

    /// <summary>Hops, looks at the rivals, and stretches to both sides.</summary>
    public static Clip Fidget { get; } = Loop("Fidget",
    [
        new(0, ""),
        .. Hop(0.2f, 0.6f, "arms 0 0 -10; smile 1"),
        .. Hop(0.6f, 0.6f, "arms 0 0 -20; smile 1"),
        new(1.0f, "squash 0.88"),
        new(1.5f, "spine 0 -24 0; head -6 -70 6; smile 1; browsUp 1"),
        new(2.1f, "spine 0 -26 0; head -8 -74 10; smile 1; browsUp 1"),
        new(2.7f, "spine 0 0 18; head 0 0 14; rightArm 0 0 100; leftArm 0 0 30; content"),
        new(3.3f, "spine 0 0 -18; head 0 0 -14; leftArm 0 0 -100; rightArm 0 0 -30; content"),
        new(3.9f, "spine 0 24 0; head -6 70 -6; smile 1; browsUp 1"),
        new(4.5f, "spine 0 26 0; head -8 74 -10; smile 1; browsUp 1"),
        new(5, ""),
    ]);

    public static Clip Pant { get; } = Loop("Pant",
    [
        new(0, $"head -16; {Panting}"),
        new(0.2f, $"squash 0.96; spine 3; head -14; {Panting}; mouth 0.5"),
        new(0.4f, $"head -16; {Panting}"),
    ]);

    /// <summary>
    /// The second hop's crouch at 0.6 is also the landing of the first, and the pose at 1.06 lands
    /// the second. The two hops lean to opposite sides, 6 and then -6.
    /// </summary>
    public static Clip Cheer { get; } = Loop("Cheer",
    [
        new(0, "head -14; arms 0 0 -30; joyful"),
        .. Hop(0.14f, 1.3f, "spine -8 0 6; head -18 0 8; arms 0 20 -84; joyful; mouth 1"),
        .. Hop(0.6f, 1.3f, "spine -8 0 -6; head -18 0 -8; arms 0 20 -84; joyful; squint 2"),
        new(1.06f, "squash 0.82; head -10; arms 0 0 -20; joyful"),
        new(1.3f, "head -14; arms 0 0 -30; joyful"),
    ]);

    /// <summary>
    /// The middle pose spells out smile, mouth and tongue instead of using Panting, because its
    /// mouth opens to 0.5 and not 0.7.
    /// </summary>
    public static Clip Wave { get; } = Loop("Wave",
    [
        new(0, $"spine -3 0 -4; head -18 0 -6; leftArm 0 30 -60; leftForearm 0 0 -40; {Panting}"),
        new(0.35f, "spine -3 0 2; head -18 0 4; leftArm 0 30 -40; leftForearm 0 0 0; smile 1; mouth 0.5; tongue 1; squash 0.98"),
        new(0.7f, $"spine -3 0 -4; head -18 0 -6; leftArm 0 30 -60; leftForearm 0 0 -40; {Panting}"),
    ]);

    public static Clip Droop { get; } = Loop("Droop",
    [
        new(0, "squash 0.96; spine 6; head 4 -24 6; arms 0 0 30; ears 0 0 10; tail -50; sad; tears 0"),
        new(1.6f, "squash 0.94; spine 8; head 6 24 -6; arms 0 0 32; ears 0 0 12; tail -56; sad; tears 0"),
        new(3.2f, "squash 0.96; spine 6; head 4 -24 6; arms 0 0 30; ears 0 0 10; tail -50; sad; tears 0"),
    ]);

    /// <summary>
    /// For clips that are not loose; Gallop and Crouch loop as well, but call Make themselves to
    /// ask for loose.
    /// </summary>
    static Clip Loop(string name, Pose[] poses) => Make(name, loops: true, loose: false, poses, []);

    /// <summary>
    /// Gives the crouch and the top of a hop, 0.21 later, but no landing: the caller's next pose
    /// has to bring the dog down, and must come after time + 0.21. Easing out of the crouch and
    /// into the fall makes the rise slow down and the fall gather speed. The invariant format keeps
    /// the height written as 1.3 under a culture that would write 1,3.
    /// </summary>
    static Pose[] Hop(float time, float height, string inTheAir) =>
    [
        new(time, "squash 0.84; head -6; smile 1; mouth 0.5", Ease.Out),
        new(time + 0.21f, FormattableString.Invariant($"squash 1.08; move 0 {height} 0; ears 0 0 -30; {inTheAir}"), Ease.In),
    ];
}
