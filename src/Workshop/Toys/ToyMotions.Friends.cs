/*
 * Holds the friends' clips, written as poses in words that ToyMotion turns into tracks. The
 * machine for friends takes both dictionaries: a key is the value of "animation" or "AttackType"
 * that starts the clip, and the clip's name becomes its state's name, so names must differ within
 * a dictionary. Each dictionary is built when first asked for and then kept. Most poses begin with
 * a shared fragment and then replace some of its words, so the order within a pose matters.
 */
using static KAVRO.Workshop.ToyMotion;

namespace KAVRO.Workshop;

static partial class ToyMotions
{
    /// <summary>
    /// Goes first in a pose, so that later words can replace it. "arms" is told for the left one:
    /// the left arm gets 0 0 8 and the right 0 0 -8, since y and z change sign. A later "leftArm"
    /// replaces only that half, which is how Wave lifts one arm while the other stays.
    /// </summary>
    const string Stand = "arms 0 0 8";
    /// <summary>
    /// A later word replaces all three numbers, not one axis: "head 0 0 7" after this also drops
    /// the 6, so a pose that wants nod and tilt writes both, as Doze does. "legs" gives the right
    /// leg -80 34, so "rightLeg -104 34" changes its first axis alone.
    /// </summary>
    const string Sit = "move 0 -0.55; legs -80 -34; body -10; head 6; arms 0 0 6";
    /// <summary>
    /// Has no "root" or "move", so each pose adds its own leap and spin. After Stance it takes over
    /// the arms and the right hand but leaves body, head and legs. Mood words add up instead, since
    /// each sets only its own part of a dial: "cross 0.4" stays beside "glad 1".
    /// </summary>
    const string Cheer = "leftArm 0 0 -50; rightArm 0 16 26; rightHand 0 0 -34; glad 1; mouth 1";
    /// <summary>
    /// Loop 19 and the attacks share this, so an attack starts from the fighting posture and ends
    /// close to it. Conjure's 378 depends on the root turn of 18 here.
    /// </summary>
    const string Stance = "root 0 18; body -2 4; head -13 10; leftArm 0 45 -8; rightArm -8 12 10; rightHand 0 -6 -8; "
        + "legs 0 0 -8; cross 0.4";

    /// <summary>
    /// A word that a pose leaves out goes back to rest if another pose of the clip uses it; it does
    /// not keep its last value. So Dance passes through root 0 at 0.3, between 14 and -14. Ears and
    /// tail come up to 0.06 late, but at most half the gap: Walk's ears reach their 0.1 pose at
    /// 0.15. Twirl holds 360 until 0.999 because the loop adds its first pose, with root 0, at 1;
    /// both face the same way, so the jump is not seen, while an earlier end would unwind the spin.
    /// </summary>
    public static Dictionary<int, Clip> FriendStates => field ??= new()
    {
        [1] = Loop("Idle", 2.6f,
            new(0, $"{Stand}; head 0 0 3; tail 0 -14"),
            new(1.3f, "arms 0 0 0; head -3 0 -3; ears 0 0 6; tail 0 14; squash 1.03")),
        [30] = Loop("LookAround", 4.2f,
            new(0, Stand),
            new(0.5f, $"{Stand}; body 0 12; head -4 34 -5; ears 0 0 -8"),
            new(1.4f, $"{Stand}; body 0 14; head 0 38 -5"),
            new(2, $"{Stand}; body 0 -12; head -4 -34 5; ears 0 0 -8"),
            new(2.9f, $"{Stand}; body 0 -14; head 0 -38 5"),
            new(3.5f, Stand)),
        [31] = Loop("Wave", 3,
            new(0, Stand),
            new(0.3f, $"{Stand}; body 0 0 -7; head 0 0 -10; leftArm 0 30 -52; mouth 0.7"),
            new(0.52f, $"{Stand}; body 0 0 -5; head 0 0 -10; leftArm 0 20 -8; mouth 0.7"),
            new(0.74f, $"{Stand}; body 0 0 -7; head 0 0 -12; leftArm 0 30 -52; mouth 0.8; glad 1"),
            new(0.96f, $"{Stand}; body 0 0 -5; head 0 0 -10; leftArm 0 20 -8; mouth 0.8; glad 1"),
            new(1.18f, $"{Stand}; body 0 0 -7; head 0 0 -12; leftArm 0 30 -52; mouth 0.6; glad 1"),
            new(1.7f, Stand)),
        [32] = Loop("Yawn", 4.4f,
            new(0, Stand),
            new(0.9f, "arms 0 -15 -50; rightHand 0 0 -40; body -8; head -16; ears -20; squash 1.1; lids 1; mouth 1"),
            new(1.6f, "arms 0 -20 -56; rightHand 0 0 -44; body -10 0 4; head -18 0 5; ears -24; squash 1.12; lids 1; "
                + "mouth 1"),
            new(2.1f, "arms 0 0 18; head 8; ears 10 0 14; squash 0.93; lids 1"),
            new(2.9f, Stand)),
        [33] = Loop("Sit", 1.6f,
            new(0, $"{Sit}; leftLeg -104 -34; head 0 0 7; tail 0 -14"),
            new(0.8f, $"{Sit}; rightLeg -104 34; head 0 0 -7; tail 0 14")),
        [34] = Loop("Dance", 1.2f,
            new(0, "root 0 14 8; leftArm 0 0 -45; rightArm 0 0 -14; head 0 0 8; rightLeg 0 0 22; ears 0 0 -10; glad 1; "
                + "mouth 0.5"),
            new(0.3f, "squash 0.9; ears 0 0 14; glad 1"),
            new(0.6f, "root 0 -14 -8; leftArm 0 0 14; rightArm 0 0 30; rightHand 0 0 -30; head 0 0 -8; leftLeg 0 0 -22; "
                + "glad 1; mouth 0.5"),
            new(0.9f, "squash 0.9; ears 0 0 14; glad 1")),
        [35] = Loop("Doze", 3.4f,
            new(0, $"{Sit}; head 8 0 6; ears 10 0 14; lids 1; squash 1.02"),
            new(1.9f, $"{Sit}; body 4; head 20 0 10; ears 24 0 22; lids 1; mouth 0.3; squash 0.96")),
        [36] = Loop("PatTummy", 3,
            new(0, Stand),
            new(0.4f, $"{Stand}; body -8; head 16; leftArm 0 60 0; lids 0.3"),
            new(0.6f, $"{Stand}; body -8; head 16; leftArm 0 105 10; squash 0.95"),
            new(0.8f, $"{Stand}; body -8; head 12; leftArm 0 60 0; glad 1"),
            new(1, $"{Stand}; body -8; head 0 0 8; leftArm 0 105 10; squash 0.95; glad 1; mouth 0.6"),
            new(1.5f, $"{Stand}; head -6 0 8; leftArm 0 80 10; glad 1; mouth 0.6"),
            new(2, Stand)),
        [37] = Loop("Wonder", 3.6f,
            new(0, Stand, Ease.Back),
            new(0.5f, $"{Stand}; body 0 0 4; head -4 8 18; leftEar 0 0 24; tail 0 20; cross -0.6"),
            new(1.4f, $"{Stand}; body 0 0 4; head -4 8 20; leftEar 0 0 28; cross -0.6", Ease.Back),
            new(1.9f, $"{Stand}; body 0 0 -4; head -4 -8 -18; rightEar 0 0 -24; tail 0 -20; cross -0.6; mouth 0.3"),
            new(2.8f, $"{Stand}; body 0 0 -4; head -4 -8 -20; rightEar 0 0 -28; cross -0.6")),
        [19] = Loop("Stance", 0.8f,
            new(0, $"{Stance}; squash 1.03; tail 0 -12; ears 0 0 -4"),
            new(0.4f, $"{Stance}; squash 0.95; tail 0 12; ears 6 0 8; rightArm -3 12 6; leftArm 0 50 2")),
        [15] = Loop("Walk", 0.4f,
            new(0, "body 6 10 5; leftLeg -42; rightLeg 36; leftArm 0 -30; rightArm 0 -20; ears 12 0 10; "
                + "squash 0.94", Ease.Out),
            new(0.1f, "move 0 0.45; body 8; ears -16 0 -8; squash 1.05; mouth 0.3", Ease.In),
            new(0.2f, "body 6 -10 -5; leftLeg 36; rightLeg -42; leftArm 0 35; rightArm 0 20; ears 12 0 10; "
                + "squash 0.94", Ease.Out),
            new(0.3f, "move 0 0.45; body 8; ears -16 0 -8; squash 1.05; mouth 0.3", Ease.In)),
        [3] = Loop("Jump", 0.55f,
            new(0, $"{Stand}; root 0 18; head 4 10; ears 0 0 18; squash 0.82; glad 1; mouth 0.5", Ease.Out),
            new(0.26f, $"{Cheer}; move 0 1.9; root 0 18; head -10 14; legs 0 0 -26; ears 0 0 -14; squash 1.1", Ease.In),
            new(0.48f, $"{Cheer}; root 0 18; head 0 10; ears 0 0 -18; squash 1.04", Ease.Out)),
        [9] = Loop("Twirl", 1,
            new(0, $"{Stand}; glad 1"),
            new(0.14f, $"{Stand}; squash 0.82; glad 1", Ease.Linear),
            new(0.28f, $"{Cheer}; move 0 1.2; root 0 120; ears 0 0 -24; squash 1.1", Ease.Linear),
            new(0.42f, $"{Cheer}; move 0 1.3; root 0 240; ears 0 0 -30; legs 0 0 -20", Ease.Linear),
            new(0.58f, $"{Cheer}; root 0 360; ears 0 0 18; squash 0.85"),
            new(0.78f, $"{Cheer}; root 0 360; head -6 0 10; squash 1.04"),
            new(0.999f, $"{Stand}; root 0 360; glad 1", Ease.Hold)),
        [5] = Loop("Hurt", 0.7f,
            new(0, "root 0 26; body 6; head -6 10 8; leftArm 0 70 -30; rightArm 0 10 -14; ears 16 0 12; squash 0.92; "
                + "wince 1; cross -1; mouth 0.5"),
            new(0.35f, "root 0 26; body 8; head -6 -4 -8; leftArm 0 76 -36; rightArm 0 10 -18; ears 20 0 16; "
                + "squash 0.89; wince 1; cross -1; mouth 0.2")),
        [6] = Reel("Stunned", "root 0 26; arms 0 0 24; rightHand 0 0 -10; ears 10 0 12; squash 0.94"),
    };

    /// <summary>
    /// Slash and Cast strike at Blow, Leap and Conjure at SpecialBlow. Pose times must keep rising,
    /// so Blow has to stay between 0.11 and 0.32 here, and SpecialBlow between 0.33 and 0.52; the
    /// monsters' attack uses both too. The last pose sets the length, and no first pose is added
    /// after it. Conjure can therefore end at root 378, which is 18 + 360: a full spin that faces
    /// as Stance does.
    /// </summary>
    public static Dictionary<int, Clip> FriendAttacks => field ??= new()
    {
        [0] = Once("Slash",
            new(0, Stance, Ease.Out),
            new(0.11f, $"{Stance}; move 0.3 0 -0.6; body -12 26; head 4 -8; rightArm -40 20 36; squash 0.88; "
                + "cross 1", Ease.In),
            new(Blow, $"{Stance}; {Lunge}; rightArm 62 -56 6; rightHand 0 70 14; squash 1.06", Ease.Out),
            new(0.32f, $"{Stance}; {Lunge}; rightArm 76 -60 0; rightHand 0 70 14; squash 0.92"),
            new(0.48f, $"{Stance}; move -0.4 0.5 0.7; body -6; ears -12; squash 1.05", Ease.In),
            new(0.62f, $"{Stance}; squash 0.95")),
        [2] = Once("Leap",
            new(0, Stance, Ease.Out),
            new(0.12f, $"{Stance}; move 0.3 0 -0.5; body 14 20; rightArm -20 20 10; squash 0.76; cross 1", Ease.Out),
            new(0.29f, $"{Stance}; move -0.7 3 1.3; body -20 20; rightArm -55 10 45; legs 30; ears 24; squash 1.16; "
                + "cross 1", Ease.In),
            new(SpecialBlow, $"{Stance}; {Lunge}; rightArm 68 -56 6; rightHand 0 70 14; squash 0.84", Ease.Out),
            new(0.52f, $"{Stance}; {Lunge}; rightArm 78 -60 0; rightHand 0 70 14; squash 0.97"),
            new(0.66f, $"{Stance}; move -0.4 0.8 0.7; body -8; ears -12; squash 1.06; glad 1; mouth 0.6", Ease.In),
            new(0.8f, $"{Stance}; squash 0.94")),
        [4] = Once("Cast",
            new(0, Stance, Ease.Out),
            new(0.11f, $"{Stance}; body -12 20; head 0 0; rightArm -36 16 34; squash 0.9; lids 0.5", Ease.In),
            new(Blow, $"{Stance}; {Point}; move -0.4 0.3 0.8; squash 1.08", Ease.Out),
            new(0.36f, $"{Stance}; {Point}; move -0.2 0 0.4; squash 0.96"),
            new(0.6f, Stance)),
        [1] = Once("Conjure",
            new(0, Stance, Ease.Out),
            new(0.08f, $"{Stance}; squash 0.8; lids 1", Ease.Linear),
            new(0.17f, $"{Stance}; {Cheer}; move 0 1.5; root 0 132; squash 1.12", Ease.Linear),
            new(0.26f, $"{Stance}; {Cheer}; move 0 2.3; root 0 252; ears 0 0 -26", Ease.Linear),
            new(0.33f, $"{Stance}; move 0 2.4; root 0 378; body -14 16; rightArm -40 16 40", Ease.In),
            new(SpecialBlow, $"{Stance}; {Point}; move -0.4 1.9 0.8; root 0 378; legs 24; squash 1.1"),
            new(0.54f, $"{Stance}; {Point}; move -0.2 1.5 0.3; root 0 378; legs 10", Ease.In),
            new(0.68f, $"{Stance}; root 0 378; squash 0.86"),
            new(0.8f, $"{Stance}; root 0 378")),
    };

    /// <summary>
    /// Belongs after Stance, whose root, body, head, left arm and legs it replaces; before it,
    /// Stance would win. It leaves the right arm alone, so each blow writes its own swing after it.
    /// The move goes left and ahead, as -x is left and +z is ahead.
    /// </summary>
    const string Lunge = "move -1.4 0 2.5; root 0 -4; body 14 -14; head -24 42; leftArm 0 -30 -20; leftLeg 24; "
        + "rightLeg -24; ears 22; cross 1; mouth 0.9";

    /// <summary>
    /// Unlike Lunge it sets the right arm and hand itself but neither "root" nor "move". So Cast
    /// keeps the turn of 18 from Stance, while Conjure can put 378 after it, and both add their own
    /// way.
    /// </summary>
    const string Point = "body 8 -22; head -18 36; leftArm 0 -20 -30; rightArm 68 -62 4; rightHand 0 50 6; ears 16; "
        + "cross 1; mouth 0.8";
}
