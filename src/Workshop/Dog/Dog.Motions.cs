/*
 * Holds the dog's clips as written poses, each a time in seconds and a line of words with numbers,
 * which the helpers of DogMotion turn into a Clip. Motions asks AllMotions for the whole list once
 * and files it by name. Once, Loop and their loose forms choose the flags for Make, Gait takes its
 * body from Swinging, Paws yields the four clips of a raised paw, and Overlay cuts a clip down to
 * the face. Shared stances such as lying or Sitting come first in a line, since what a pose says
 * later holds.
 */
using static KAVRO.Workshop.DogMotion;

namespace KAVRO.Workshop;

public static partial class Dog
{
    /// <summary>How far a pose lifts the dog above its walking height: furniture is built to fit.</summary>
    public const float StoolHeight = 0.9f;
    /// <summary>
    /// The table clips get their height from here, most of them through Sitting. SitAtTable leaps
    /// to 1.9 + 0.6 = 2.5 and settles at 1.9, and LeaveTable rises to 2.3 before it drops to the
    /// floor, so a new value carries the whole arc along and the leap still clears the seat by the
    /// same margin.
    /// </summary>
    public const float TableLift = 1.9f;
    /// <summary>
    /// SitOnToilet flies over at 1.2 + 0.8 = 2.0 and comes down to 1.2; OffToilet leaves by way of
    /// 1.8. The margins are added to this value, so the leaps stay above the seat when it changes,
    /// while the seated pose takes it as it is.
    /// </summary>
    public const float ToiletLift = 1.2f;

    /// <summary>A soft one, on the floor.</summary>
    public const float CushionLift = 0.6f;
    /// <summary>
    /// The dog's own place stays in front of the toilet, and the pose alone carries it over: 0.6 of
    /// this distance in mid-air, about 1.44, and all of it when seated. The way back passes half of
    /// it, 1.2. The poses after that name no move, so the dog lands where it stood before.
    /// </summary>
    public const float ToiletAhead = 2.4f;
    /// <summary>
    /// Just the two leaps use this value here: LieDown passes at 2.0 + 1.1 = 3.1 and GetUp at 2.0 +
    /// 0.9 = 2.9. The lying pose takes its height from HipsInBed instead, so a higher mattress
    /// needs both numbers changed, or the dog would leap over the new bed and then lie at the old
    /// height.
    /// </summary>
    public const float BedHeight = 2.0f;
    /// <summary>
    /// How far ahead of its standing place the dog lies, as the lying pose moves it there in full.
    /// The leaps do not scale with it: LieDown passes 2.4 ahead and GetUp 2.6, both written as
    /// plain numbers, so a bed that is moved much further off needs a look at those two poses too.
    /// </summary>
    public const float BedAhead = 5.9f;

    /// <summary>The stool, from the dog's place at the mirror: close to the washstand, as the camera is very near.</summary>
    public const float StoolAhead = 2.08f;
    /// <summary>
    /// The sideways part of the way, which is negative here. ToStool scales it together with
    /// StoolAhead but leaves the height whole, so that the dog is already above the seat in
    /// mid-leap: ToStool(0.7f, 0.6f) comes to about -0.34, 1.5 and 1.46, and ToStool() to -0.48,
    /// 0.9 and 2.08.
    /// </summary>
    public const float StoolRight = -0.48f;

    /// <summary>So much of the way to the stool, and so high above its seat.</summary>
    static string ToStool(float way = 1, float above = 0) =>
        $"move {StoolRight * way} {StoolHeight + above} {StoolAhead * way}";

    /// <summary>
    /// On the stool, turned and leaning back so that its whole head is in the mirror's picture. It turns on its feet: a
    /// twisted waist folds cloth at the armpits, where fur comes through.
    /// </summary>
    static string AtMirror => $"{ToStool()}; hips 0 78 0; spine -15 6 0; head 11 12 0; ears 0 -35 14; smile 0.8; "
        + "leftStep 0.4 0 0.49; rightStep -0.4 0 -0.49; leftToes 0 78 0; rightToes 0 78 0";

    /// <summary>How high above the floor its hips are when it has sunk into the mattress.</summary>
    public const float HipsInBed = 2.3f;

    /// <summary>All motions by name. Poses are explained at <see cref="DogMotion"/>.</summary>
    public static IReadOnlyDictionary<string, Clip> Motions => motions.Value;

    /// <summary>
    /// Made on the first read of Motions and not with the other static fields, because these are
    /// filled in the order in which they are written, and lying, atRingside and onToilet stand
    /// further down. Built at once, the clips would find them null, and an interpolated null is
    /// just empty text, so the stances would go missing without an error. A name given to two clips
    /// throws in ToDictionary, and the Lazy keeps that exception and throws it again at each later
    /// read.
    /// </summary>
    static readonly Lazy<IReadOnlyDictionary<string, Clip>> motions = new(() => AllMotions().ToDictionary(c => c.Name));

    /// <summary>
    /// The first flag tells whether the clip repeats, the second whether it is loose, and the empty
    /// list at the end stands where Chew passes its timed events. In the poses here, leftStep,
    /// rightStep and the toes are named in clips that are not loose, while legs, knees and feet are
    /// turned in loose ones; keep to that when adding a clip.
    /// </summary>
    static Clip Once(string name, Pose[] poses) => Make(name, false, false, poses, []);
    /// <summary>
    /// A repeating clip has to close on itself: the loops written here end with the very pose they
    /// begin with, as Stand does at 0 and at 6.4. If one of the two is edited alone, the dog jerks
    /// each time the clip comes round.
    /// </summary>
    static Clip Loop(string name, Pose[] poses) => Make(name, true, false, poses, []);
    /// <summary>
    /// For clips that play once while the legs are posed by hand, such as getting into bed or onto
    /// a seat. Many of them join a neighbour at an equal pose: Sleep begins where LieDown ends,
    /// with lying and snuggled, and OffToilet begins with the onToilet on which SitOnToilet ends.
    /// Such pairs should be edited together, or the change from one clip to the next will show.
    /// </summary>
    static Clip LooseOnce(string name, Pose[] poses) => Make(name, false, true, poses, []);
    /// <summary>
    /// For sitting, lying and squirming about. The rule of equal first and last poses counts here
    /// as well. HungryAtTable, for example, tilts the head by 4 at 0, by -4 at 0.4 and by 4 again
    /// at 0.8, so that one round holds two beats of the arms but a single swing of the head.
    /// </summary>
    static Clip LooseLoop(string name, Pose[] poses) => Make(name, true, true, poses, []);

    /// <summary>
    /// The order of the clips has no effect, as they are looked up by name, but the names must
    /// differ. Within a clip the times must rise. Where Shaking is spread into a list, its poses
    /// follow the start time it is given: in Scratch twelve poses 0.09 apart run on from 0.35, the
    /// first at 0.44 and the last at 1.43, so the next written pose, at 1.8, comes after them. More
    /// or slower shakes must still end before that pose.
    /// </summary>
    static IEnumerable<Clip> AllMotions() =>
    [
        // standing about

        Loop("Stand",
        [
            new(0, "body 0.04 0 0; hips 0 0 -1.5; spine 1 0 2; head 0 0 -1"),
            new(1.6f, "body 0 -0.03 0; spine 2 0 0; head 2 0 0; arms 0 0 13"),
            new(3.2f, "body -0.04 0 0; hips 0 0 1.5; spine 1 0 -2; head 0 0 1"),
            new(4.8f, "body 0 -0.03 0; spine 2 0 0; head 2 0 0; arms 0 0 13"),
            new(6.4f, "body 0.04 0 0; hips 0 0 -1.5; spine 1 0 2; head 0 0 -1"),
        ]),

        Once("LookAround",
        [
            new(0, ""),
            new(0.5f, "body -0.08 -0.02 0; spine 0 -14 0; head -4 -38 4; ears 0 0 -8; browsUp 0.6"),
            new(1.3f, "body -0.08 -0.02 0; spine 0 -14 0; head -6 -40 6; ears 0 0 -4; browsUp 0.6"),
            new(1.9f, "body 0.08 -0.02 0; spine 0 14 0; head -4 38 -4; ears 0 0 -8; browsUp 0.6"),
            new(2.7f, "body 0.08 -0.02 0; spine 0 14 0; head -6 42 -8; ears 0 0 -4; browsUp 1"),
            new(3.3f, "smile 1; squint 0.5"),
            new(3.6f, ""),
        ]),

        Once("Stretch",
        [
            new(0, ""),
            new(0.35f, "squash 0.9; spine 12; head 14; arms 0 0 30; lids 0.5", Ease.Out),
            new(0.9f, "squash 1.1; spine -10; head -16; arms 0 24 -66; forearms 0 0 -20; yawning; mouth 0.9; ears 0 0 20"),
            new(1.7f, "squash 1.12; spine -12 0 4; head -20 0 6; arms 0 24 -76; forearms 0 0 -30; yawning; ears 0 0 25", Ease.In),
            new(2.1f, "squash 0.93; spine 8; head 8; arms 0 0 26; content", Ease.Back),
            new(2.6f, "smile 1; squint 0.4"),
            new(3.0f, ""),
        ]),

        Once("Attention",
        [
            new(0, ""),
            new(0.2f, "squash 0.95; head 6"),
            new(0.45f, "squash 1.04; spine -3; head -6 0 20; ears 0 0 -22; browsUp 1", Ease.Back),
            new(1.4f, "spine -2; head -4 0 22; ears 0 0 -18; browsUp 1"),
            new(1.75f, "spine -2; head -4 0 -20; ears 0 0 -20; browsUp 1"),
            new(2.7f, "spine -2; head -4 0 -22; ears 0 0 -18; browsUp 1; smile 1"),
            new(3.2f, ""),
        ]),

        Once("Scratch",
        [
            new(0, ""),
            new(0.35f, "body 0.2 -0.1 0; hips 0 0 10; spine 0 0 8; head 8 -10 -24; rightArm 0 0 16; leftArm -20 40 -95; leftForearm 0 60 -40; squint 1"),
            .. Shaking(0.35f, 12, 0.09f, "body 0.2 -0.1 0; hips 0 0 10; spine 0 0 8; head 8 -10 -24; leftArm -20 40 -88; leftForearm 0 60 -28; squint 1.9; smile 1",
                "body 0.2 -0.1 0; hips 0 0 10; spine 0 0 8; head 8 -10 -20; leftArm -20 40 -104; leftForearm 0 60 -62; squint 1.9; smile 1"),
            new(1.8f, "spine 0 0 -3; head 0 0 6; smile 1; squint 0.6"),
            new(2.3f, ""),
        ]),

        LooseLoop("SitAbout",
        [
            new(0, $"{onTheGround}; head -4 0 7; smile 0.8"),
            new(1.4f, $"{onTheGround}; spine 2 0 -2; head 0 0 4; arms 24 34 2; smile 1; mouth 0.5; tongue 0.9; ears 0 0 -4"),
            new(2.6f, $"{onTheGround}; spine 0 4 0; head -4 0 -8; smile 0.8; browsUp 0.5"),
            new(4.0f, $"{onTheGround}; spine 2 0 2; head 0 0 -3; arms 24 34 2; smile 1; mouth 0.5; tongue 0.9; ears 0 0 -4"),
            new(5.2f, $"{onTheGround}; head -4 0 7; smile 0.8"),
        ]),

        // at the ringside: its face is lifted to a camera high above

        LooseLoop("WatchFight",
        [
            new(0, $"{atRingside}; spine 0 0 4; smile 0.8; browsUp 0.4"),
            new(0.7f, $"{atRingside}; head -20 0 6; squash 0.97; smile 0.9; mouth 0.3; browsUp 0.7"),
            new(1.4f, $"{atRingside}; spine 0 0 -4; smile 0.8; browsUp 0.4"),
            new(2.1f, $"{atRingside}; head -20 0 -6; squash 0.97; smile 0.9; mouth 0.3; browsUp 0.7"),
            new(2.8f, $"{atRingside}; spine 0 0 4; smile 0.8; browsUp 0.4"),
        ]),

        LooseOnce("CheerFight",
        [
            new(0, atRingside),
            new(0.12f, $"{atRingside}; squash 0.86; arms 0 20 10; joyful", Ease.Out),
            .. Shaking(0.12f, 6, 0.17f, $"{atRingside}; squash 1.06; spine -4 0 5; arms 0 30 -84; joyful; mouth 1; ears 0 0 -24",
                $"{atRingside}; squash 0.94; spine -4 0 -5; arms 0 30 -60; joyful; mouth 0.8; ears 0 0 4"),
            new(1.5f, $"{atRingside}; smile 1; squint 0.5"),
        ]),

        // to the player

        Once("Beckon",
        [
            new(0, ""),
            new(0.25f, "squash 0.93; head 4; smile 1"),
            new(0.5f, "squash 1.04; spine -4; head -6 0 8; leftArm 0 52 -68; leftForearm 0 0 -44; smile 1; mouth 0.5; browsUp 1", Ease.Back),
            new(0.75f, "head 0 0 8; leftArm 0 70 -52; leftForearm 0 50 -6; smile 1; mouth 0.3; browsUp 1"),
            new(1.0f, "spine -4; head -6 0 10; leftArm 0 52 -68; leftForearm 0 0 -44; smile 1; mouth 0.6; browsUp 1"),
            new(1.25f, "head 0 0 10; leftArm 0 70 -52; leftForearm 0 50 -6; smile 1; mouth 0.3; browsUp 1"),
            new(1.5f, "spine -4; head -6 0 10; leftArm 0 52 -68; leftForearm 0 0 -44; smile 1; mouth 0.6; browsUp 1"),
            new(1.75f, "head 0 0 8; leftArm 0 70 -52; leftForearm 0 50 -6; smile 1; mouth 0.3"),
            new(2.2f, "smile 1; squint 0.5"),
            new(2.5f, ""),
        ]),

        Once("WantSleep",
        [
            new(0, ""),
            new(0.6f, "squash 0.97; spine 8; head 16 0 8; tired"),
            new(1.0f, "spine -4; head -14 0 4; tired; mouth 0.4; leftArm 0 70 -55; leftForearm 0 40 -55"),
            new(1.9f, "squash 1.04; spine -8; head -22 0 4; yawning; leftArm 0 70 -62; leftForearm 0 40 -60; ears 0 0 8"),
            new(2.5f, "spine 4; head 4 0 6; tired; leftArm 0 40 -20"),
            new(3.2f, "squash 0.96; spine 10; head 24 0 14; tired; lids 1; ears 0 0 6"),
            new(3.5f, "spine 2; head -4 0 0; surprised; mouth 0.4", Ease.Back),
            new(3.9f, "tired; lids 0.3"),
            new(4.2f, ""),
        ]),

        Once("WantFood",
        [
            new(0, ""),
            new(0.4f, "spine 6; head 14; arms 0 62 -8; forearms 0 62 0; sad; tears 0"),
            .. Shaking(0.4f, 6, 0.22f, "body 0.05 0 0; spine 6 0 3; head 12 0 4; arms 0 62 0; forearms 0 66 14; hungry",
                "body -0.05 0 0; spine 6 0 -3; head 12 0 -4; arms 0 62 -14; forearms 0 66 -8; hungry"),
            new(2.1f, "spine -3; head -8 0 10; arms 0 40 10; hungry; sparkle 1"),
            new(2.9f, "spine -3; head -8 0 -8; arms 0 40 10; hungry; sparkle 1"),
            new(3.3f, ""),
        ]),

        Once("WantToilet",
        [
            new(0, ""),
            new(0.3f, "squash 0.95; leftStep 0.16 0 0.05; rightStep -0.16 0 -0.05; leftToes 0 14 0; rightToes 0 -14 0; arms -20 40 20; head 4; surprised; mouth 0.4"),
            .. Shaking(0.3f, 9, 0.17f,
                "body 0.1 -0.1 0; hips 0 8 -6; leftStep 0.16 0.12 0.05; rightStep -0.16 0 -0.05; leftToes 0 14 0; rightToes 0 -14 0; arms -20 60 24; head 6 0 8; worry 1; smile -0.6; mouth 0.5; teeth 1",
                "body -0.1 -0.1 0; hips 0 -8 6; leftStep 0.16 0 0.05; rightStep -0.16 0.12 -0.05; leftToes 0 14 0; rightToes 0 -14 0; arms -20 60 24; head 6 0 -8; worry 1; smile -0.6; mouth 0.5; teeth 1"),
            new(2.1f, "squash 0.94; leftStep 0.12 0 0; rightStep -0.12 0 0; arms -20 60 26; head 10; lids 1; worry 1; smile -0.8"),
            new(2.6f, ""),
        ]),

        Once("WantShower",
        [
            new(0, ""),
            new(0.4f, "spine 0 -6 -8; head 14 -42 -10; leftArm 0 0 -70; leftForearm 0 0 -30; browsUp 0.5"),
            new(0.9f, "spine 0 -6 -8; head 18 -46 -10; leftArm 0 0 -74; leftForearm 0 0 -30; lids 0.3; pout 0.8"),
            new(1.2f, "spine -6 6 4; head -14 20 8; leftArm 0 0 -10; refusing; mouth 0.4; tongue 1", Ease.Back),
            .. Shaking(1.2f, 6, 0.15f, "spine -5 4 3; head -8 14 6; rightArm 0 -70 80; rightForearm 0 -20 30; refusing; mouth 0.3; tongue 1",
                "spine -5 4 3; head -8 14 6; rightArm 0 -70 60; rightForearm 0 -60 50; refusing; mouth 0.3; tongue 1"),
            new(2.4f, "head 4 0 4; sad; tears 0"),
            new(2.8f, ""),
        ]),

        Once("WantTeeth",
        [
            new(0, ""),
            new(0.4f, "head -6 0 6; grinning; leftArm 0 88 -48; leftForearm 0 30 -62"),
            .. Shaking(0.4f, 8, 0.14f, "head -6 4 6; grinning; leftArm 0 88 -42; leftForearm 0 30 -60; squint 0.4",
                "head -6 -4 6; grinning; leftArm 0 88 -56; leftForearm 0 34 -66; squint 0.4"),
            new(2.0f, "head -8 0 -10; grinning; browsUp 1"),
            new(2.7f, "head -8 0 -10; grinning; browsUp 1"),
            new(3.0f, ""),
        ]),

        // on the way

        Gait("Step", 0.66f, 0.6f, 0, 0.12f, 0, p => Swinging(p, sway: 0.05f, bounce: 0.03f, arms: 6, lean: 0)),
        Gait("Walk", 0.66f, 0.6f, 0.8f, 0.26f, 0, p => Swinging(p, sway: 0.07f, bounce: 0.05f, arms: 28, lean: 3) + "; smile 0.6"),
        Gait("Amble", 0.52f, 0.48f, 1, 0.3f, 0, p => Swinging(p, sway: 0.06f, bounce: 0.08f, arms: 36, lean: 5) + "; forearms -10 0 0; ears 0 0 -7; smile 1"),
        Gait("Trot", 0.44f, 0.42f, 1.1f, 0.32f, 0, p => Swinging(p, sway: 0.05f, bounce: 0.11f, arms: 44, lean: 8) + "; forearms -20 0 0; ears 0 0 -14; mouth 0.3; smile 1"),
        Gait("Run", 0.36f, 0.36f, 1.3f, 0.42f, 0, p => Swinging(p, sway: 0.04f, bounce: 0.16f, arms: 58, lean: 14) + "; forearms -40 0 0; ears 0 0 -26; mouth 0.6; smile 1; tongue 1"),
        Gait("Dash", 0.28f, 0.3f, 1.344f, 0.46f, 0, p => Swinging(p, sway: 0.03f, bounce: 0.16f, arms: 66, lean: 20)
            + "; forearms -50 0 0; ears 0 0 -40; mouth 0.7; smile 1; tongue 1"),
        Gait("TurnRight", 0.36f, 0.55f, 0, 0.22f, 36, p => Swinging(p, sway: 0.05f, bounce: 0.05f, arms: 10, lean: 0) + "; spine 0 6 0; head 0 14 0"),
        Gait("TurnLeft", 0.36f, 0.55f, 0, 0.22f, -36, p => Swinging(p, sway: 0.05f, bounce: 0.05f, arms: 10, lean: 0) + "; spine 0 -6 0; head 0 -14 0"),

        // how it feels

        Once("Refuse",
        [
            new(0, ""),
            new(0.2f, "squash 0.96; spine 4; head 10; refusing; worry 0.7; browsUp 0.2; lids 0.2"),
            new(0.4f, "spine 0 -8 0; head 4 -30 0; arms 0 20 20; refusing; worry 0.7; browsUp 0.2"),
            new(0.65f, "spine 0 8 0; head 4 30 0; arms 0 20 20; refusing; worry 0.7; browsUp 0.2"),
            new(0.9f, "spine 0 -8 0; head 4 -28 0; arms 0 20 20; refusing; worry 0.7; browsUp 0.2"),
            new(1.15f, "spine 0 6 0; head 4 22 0; arms 0 20 20; refusing; worry 0.7; browsUp 0.2"),
            new(1.45f, "head 4 0 0; smile -0.6; pout 0.5; worry 0.5"),
            new(1.7f, ""),
        ]),

        Once("Joy",
        [
            new(0, ""),
            new(0.18f, "squash 0.82; spine 8; head 6; arms 0 0 34; content", Ease.Out),
            new(0.42f, "squash 1.1; move 0 0.9 0; spine -8; head -12; arms 0 30 -74; joyful; mouth 1; ears 0 0 -40; leftToes 40 0 0; rightToes 40 0 0", Ease.In),
            new(0.62f, "squash 0.84; spine 6; head 4; arms 0 0 -30; joyful; mouth 0.6", Ease.Out),
            new(0.86f, "squash 1.1; move 0 0.9 0; spine -8 0 -6; head -12 0 -10; arms 0 30 -82; joyful; mouth 1; ears 0 0 -40; leftToes 40 0 0; rightToes 40 0 0", Ease.In),
            new(1.06f, "squash 0.85; spine 6; head 4; arms 0 0 -40; joyful; mouth 0.6", Ease.Out),
            new(1.3f, "squash 1.04; spine -5; head -8 0 8; arms 0 36 -70; smile 1; mouth 0.8; squint 2"),
            new(1.8f, "spine -4; head -8 0 -8; arms 0 36 -62; smile 1; mouth 0.7; squint 2"),
            new(2.2f, "smile 1; squint 0.4"),
            new(2.5f, ""),
        ]),

        Once("Jump",
        [
            new(0, ""),
            new(0.25f, "squash 0.74; spine 14; head 4; arms 30 0 30; smile 1", Ease.Out),
            new(0.55f, "squash 1.14; move 0 1.7 0; spine -6; head -10; arms 0 30 -80; joyful; ears 0 0 -10; leftToes 50 0 0; rightToes 50 0 0", Ease.In),
            new(0.82f, "squash 0.76; spine 12; head 10; arms 0 0 -20; smile 1; ears 0 0 -40", Ease.Out),
            new(1.05f, "squash 1.06; spine -3; head -4; smile 1; squint 0.5"),
            new(1.3f, "squash 0.98; smile 1"),
            new(1.5f, ""),
        ]),

        LooseLoop("Squirm",
        [
            new(0, "body 0.08 -0.08 0; hips 0 10 8; spine -6 0 10; head -16 12 14; arms 0 66 4; forearms 0 60 0; legs -6; knees 12; feet -6; laughing; ears 0 0 -14"),
            new(0.16f, "body -0.04 -0.03 0; hips 0 -6 -4; spine -6 0 -6; head -12 -8 -6; arms 0 72 -10; forearms 0 66 -10; laughing; mouth 0.75"),
            new(0.32f, "body -0.08 -0.08 0; hips 0 -10 -8; spine -6 0 -10; head -16 -12 -14; arms 0 66 4; forearms 0 60 0; legs -6; knees 12; feet -6; laughing; ears 0 0 -14"),
            new(0.48f, "body 0.04 -0.03 0; hips 0 6 4; spine -6 0 6; head -12 8 6; arms 0 72 -10; forearms 0 66 -10; laughing; mouth 0.75"),
            new(0.64f, "body 0.08 -0.08 0; hips 0 10 8; spine -6 0 10; head -16 12 14; arms 0 66 4; forearms 0 60 0; legs -6; knees 12; feet -6; laughing; ears 0 0 -14"),
        ]),

        // the bed: the dog stands at its foot end and looks at the pillow

        LooseOnce("LieDown",
        [
            new(0, ""),
            new(0.35f, "squash 0.8; spine 14; head 8; arms 30 0 30; lids 0.4", Ease.Out),
            new(0.85f, $"move 0 {BedHeight + 1.1f} 2.4; hips -20 90 0; spine -4; arms 0 0 -60; legs -40; knees 50; browsUp 1; mouth 0.5", Ease.In),
            new(1.25f, $"{lying}; squash 0.9; arms 0 0 -70; content; mouth 0.5", Ease.Out),
            new(1.5f, $"{lying}; body 0 0.18 0; smile 1"),
            new(1.75f, $"{lying}; tired; smile 0.4"),
            new(2.25f, $"{lying}; body 0 0.12 0; head 16 22 0; yawning"),
            new(2.8f, $"{lying}; {snuggled}"),
        ]),

        LooseLoop("Sleep",
        [
            new(0, $"{lying}; {snuggled}"),
            new(1.5f, $"{lying}; {snuggled}; body 0 0.2 0; head 17 34 -8; mouth 0.3; smile 0; pout 1; browsUp 0.3"),
            new(3.2f, $"{lying}; {snuggled}"),
        ]),

        LooseLoop("Awake",
        [
            new(0, $"{lying}; smile 1"),
            new(1.2f, $"{lying}; head 26 28 6; smile 1; browsUp 0.6"),
            new(2.4f, $"{lying}; head 26 0 -6; smile 1; browsUp 0.6"),
            new(3.6f, $"{lying}; smile 1"),
        ]),

        LooseOnce("WakeUp",
        [
            new(0, $"{lying}; {snuggled}"),
            new(0.3f, $"{lying}; head 20 20 4; lids 0.6; browsUp 1"),
            new(0.7f, $"{lying}; squash 1.08; arms 0 70 -60; head 12 14 0; yawning"),
            new(1.1f, $"{lying}; lids 0.2; smile 1"),
            new(1.25f, $"{lying}; smile 1"),
        ]),

        LooseOnce("WakeTired",
        [
            new(0, $"{lying}; {snuggled}"),
            new(0.4f, $"{lying}; head 20 -4 0; tired; lids 0.8"),
            new(0.8f, $"{lying}; head 24 26 0; tired"),
            new(1.25f, $"{lying}; tired"),
        ]),

        LooseOnce("GetUp",
        [
            new(0, $"{lying}; smile 1"),
            // the blanket goes first
            new(0.2f, $"{lying}; body 0 0.35 0; spine 18; head 22; arms 0 50 -40; smile 1; browsUp 0.6"),
            new(0.45f, $"{lying}; body 0 0.4 0; spine 24; head 20; arms 0 30 10; smile 1"),
            new(0.7f, $"{lying}; body 0 0.9 0; hips -50 180 0; legs -40; spine 20; head 10; arms 0 40 0; smile 1"),
            new(1.12f, $"move 0 {BedHeight + 0.9f} 2.6; hips -10 90 0; arms 0 0 -60; legs -30; knees 40; smile 1; mouth 0.5", Ease.In),
            new(1.5f, "squash 0.78; spine 10; head 8; arms 0 0 -10; smile 1", Ease.Out),
            new(1.78f, "squash 1.05; spine -3; smile 1"),
            new(2.1f, ""),
        ]),

        // stool at the mirror, shower, toilet

        Once("OntoStool",
        [
            new(0, ""),
            new(0.3f, "squash 0.8; spine 12; arms 30 0 30", Ease.Out),
            new(0.65f, $"squash 1.1; {ToStool(0.7f, 0.6f)}; arms 0 0 -30; browsUp 1; leftToes 40 0 0; rightToes 40 0 0", Ease.In),
            new(0.85f, $"squash 0.84; {ToStool()}; spine 8; arms 0 0 -20; smile 1", Ease.Out),
            new(1.1f, $"squash 1.04; {ToStool()}; smile 1"),
            new(1.5f, AtMirror),
        ]),

        Loop("OnStool",
        [
            new(0, $"{AtMirror}; body 0.02 0 0"),
            new(1.5f, $"{AtMirror}; body -0.02 -0.03 0"),
            new(3, $"{AtMirror}; body 0.02 0 0"),
        ]),

        Once("OffStool",
        [
            new(0, AtMirror),
            new(0.2f, $"squash 0.88; {ToStool()}; arms 20 0 26", Ease.Out),
            new(0.4f, $"squash 1.08; {ToStool(0.5f, 0.35f)}; arms 0 0 -30; leftToes 40 0 0; rightToes 40 0 0", Ease.In),
            new(0.65f, "squash 0.8; spine 10; arms 0 0 -10", Ease.Out),
            new(0.9f, "squash 1.03"),
            new(1.1f, ""),
        ]),

        Loop("Showering",
        [
            new(0, "arms 0 50 -20; forearms 0 60 0; head -8 0 6; squint 1.5; smile 1; squash 0.98"),
            new(0.7f, "body 0.04 0 0; arms 0 60 -6; forearms 0 70 0; spine 0 0 4; head -10 0 -4; squint 2; smile 1"),
            new(1.4f, "arms 0 50 -20; forearms 0 60 0; head -8 0 -8; squint 1.5; smile 1; squash 0.98"),
            new(2.1f, "body -0.04 0 0; arms 0 60 -6; forearms 0 70 0; spine 0 0 -4; head -10 0 4; squint 2; smile 1"),
            new(2.8f, "arms 0 50 -20; forearms 0 60 0; head -8 0 6; squint 1.5; smile 1; squash 0.98"),
        ]),

        Once("ShakeOff",
        [
            new(0, "lids 0.6"),
            new(0.15f, "squash 0.88; spine 12; head 14; arms 0 10 30; lids 1"),
            .. Shaking(0.15f, 10, 0.075f, "squash 0.94; hips 0 -14 0; spine 8 -14 0; head 8 -34 8; arms 0 0 -24; ears 0 0 -60; earTips 0 0 -30; tail 0 40 0; squint 2; mouth 0.4; tongue 1",
                "squash 0.94; hips 0 14 0; spine 8 14 0; head 8 34 -8; arms 0 0 -24; ears 0 0 -60; earTips 0 0 -30; tail 0 -40 0; squint 2; mouth 0.4; tongue 1"),
            new(1.1f, "squash 1.04; head -6; smile 1; browsUp 1"),
            new(1.4f, ""),
        ]),

        // it stands before the toilet, looks at it, and turns in the air
        LooseOnce("SitOnToilet",
        [
            new(0, ""),
            new(0.12f, "squash 0.85; spine 10; arms 0 0 30", Ease.Out),
            new(0.3f, $"move 0 {ToiletLift + 0.8f} {ToiletAhead * 0.6f}; hips 0 110 0; legs -50; knees 40; arms 0 0 -60; browsUp 1", Ease.In),
            new(0.45f, $"{onToilet}; squash 0.92"),
            new(0.65f, onToilet),
        ]),

        LooseLoop("OnToilet",
        [
            new(0, $"{onToilet}; arms 0 50 4; forearms 0 50 0; head 6; pout 0.6"),
            new(0.9f, $"{onToilet}; squash 0.96; arms 0 56 8; forearms 0 56 0; spine 6; head 12; {straining}; legs -84 0 0; knees 60"),
            new(1.5f, $"{onToilet}; squash 0.96; arms 0 56 8; forearms 0 56 0; spine 6; head 12 0 3; {straining}; legs -80 0 0; knees 74"),
            new(2.2f, $"{onToilet}; arms 0 40 4; head -8 0 4; content; browsUp 1"),
            new(3.2f, $"{onToilet}; arms 0 50 4; forearms 0 50 0; head 6; pout 0.6"),
        ]),

        LooseOnce("OffToilet",
        [
            new(0, onToilet),
            new(0.2f, $"move 0 {ToiletLift + 0.6f} {ToiletAhead * 0.5f}; hips 0 80 0; legs -40; knees 40; arms 0 0 -50; smile 1", Ease.In),
            new(0.4f, "squash 0.85; spine 8; smile 1", Ease.Out),
            new(0.6f, "squash 1.03; smile 1"),
            new(0.8f, "smile 0.4"),
        ]),

        // the table

        LooseOnce("SitAtTable",
        [
            new(0, ""),
            new(0.25f, "squash 0.8; spine 12; arms 0 0 34; smile 1", Ease.Out),
            new(0.6f, $"move 0 {TableLift + 0.6f} 0; legs -60; knees 50; arms 0 0 -90; mouth 0.6; smile 1; browsUp 1", Ease.In),
            new(0.8f, $"{Sitting(TableLift)}; squash 0.9; smile 1", Ease.Out),
            new(1.05f, $"{Sitting(TableLift)}; squash 1.03; arms 0 60 -10; smile 1"),
            new(1.3f, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 0.6"),
        ]),

        LooseLoop("AtTable",
        [
            new(0, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 0.6"),
            new(0.8f, $"{Sitting(TableLift)}; arms 0 66 -10; forearms 0 20 0; spine 2 0 3; head 4 0 -5; legs -86; knees 58; smile 0.6"),
            new(1.6f, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 0.6"),
            new(2.4f, $"{Sitting(TableLift)}; arms 0 66 -10; forearms 0 20 0; spine 2 0 -3; head 4 0 5; legs -76; knees 76; smile 0.6"),
            new(3.2f, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 0.6"),
        ]),

        LooseLoop("HungryAtTable",
        [
            new(0, $"{Sitting(TableLift)}; arms 0 66 -30; forearms 0 20 0; head 2 0 4; hungry; smile 0.7"),
            new(0.2f, $"{Sitting(TableLift)}; arms 0 66 0; forearms 0 20 0; head 6 0 4; hungry; smile 0.7; mouth 0.45"),
            new(0.4f, $"{Sitting(TableLift)}; arms 0 66 -30; forearms 0 20 0; head 2 0 -4; hungry; smile 0.7"),
            new(0.6f, $"{Sitting(TableLift)}; arms 0 66 0; forearms 0 20 0; head 6 0 -4; hungry; smile 0.7; mouth 0.45"),
            new(0.8f, $"{Sitting(TableLift)}; arms 0 66 -30; forearms 0 20 0; head 2 0 4; hungry; smile 0.7"),
        ]),

        LooseOnce("OpenMouth",
        [
            new(0, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0"),
            new(0.25f, $"{Sitting(TableLift)}; spine 6; head -12; arms 0 66 -6; forearms 0 20 0; mouth 1.2; browsUp 1; sparkle 1; smile 0.3", Ease.Back),
            new(0.68f, $"{Sitting(TableLift)}; spine 7; head -14; arms 0 66 -6; forearms 0 20 0; mouth 1.15; browsUp 1; sparkle 1; smile 0.3"),
        ]),

        Make("Chew", false, true,
        [
            new(0, $"{Sitting(TableLift)}; spine 7; head -14; arms 0 66 -6; forearms 0 20 0; mouth 1.15; browsUp 1; sparkle 1; smile 0.3"),
            new(0.12f, $"{Sitting(TableLift)}; spine 4; head 10; arms 0 66 -6; forearms 0 20 0; squint 2; smile 1; squash 0.94", Ease.Out),
            .. Shaking(0.12f, 8, 0.15f, $"{Sitting(TableLift)}; spine 0 0 3; head -4 0 8; arms 0 66 -16; forearms 0 20 0; mouth 0.5; pout 0.5; squint 2; smile 0.6; squash 1.03",
                $"{Sitting(TableLift)}; spine 2 0 -2; head 7 0 -4; arms 0 66 0; forearms 0 20 0; mouth 0; squint 2; smile 1; squash 0.95; ears 0 0 -8"),
            new(1.5f, $"{Sitting(TableLift)}; head -10; arms 0 66 -4; forearms 0 20 0; content; mouth 0.2; tongue 0.9"),
            new(1.8f, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 1; squint 0.4"),
        ], [new(0, "ListenerMouthChewingStart"), new(1.5f, "ListenerMouthChewingComplete")]),

        LooseOnce("LeaveTable",
        [
            new(0, $"{Sitting(TableLift)}; arms 0 66 -6; forearms 0 20 0; smile 0.6"),
            new(0.3f, $"move 0 {TableLift + 0.4f} 0; legs -50; knees 40; arms 0 0 -70; smile 1; browsUp 1", Ease.In),
            new(0.65f, "squash 0.78; spine 12; head 8; smile 1", Ease.Out),
            new(0.95f, "squash 1.04; smile 1"),
            new(1.2f, ""),
        ]),

        // pat-a-cake: a paw comes up, waits for the player's hand, is clapped

        .. Paws("Left", $"{leftPawUp}; rightArm -6 0 -10; spine 0 6 -4; head 2 0 -10",
            "leftArm 0 72 -46; spine 7 14 -3; head -2 0 -8", "leftArm 0 14 -56; spine -5 -14 0; head -10 -4 -14"),
        .. Paws("Right", $"{rightPawUp}; leftArm -6 0 10; spine 0 -6 4; head 2 0 10",
            "rightArm 0 -72 46; spine 7 -14 3; head -2 0 8", "rightArm 0 -14 56; spine -5 14 0; head -10 4 14"),
        .. Paws("Both", $"{leftPawUp}; {rightPawUp}; spine -2; head 1",
            "leftArm 0 72 -46; rightArm 0 -72 46; spine 9; head -4", "leftArm 0 14 -52; rightArm 0 -14 52; spine -8; head -12"),

        Once("PatJoy",
        [
            new(0, "arms 0 60 -50"),
            new(0.15f, "squash 0.88; arms 0 80 -40; forearms 0 60 0; smile 1; squint 2; mouth 0.5"),
            .. Shaking(0.15f, 6, 0.14f, "squash 1.05; move 0 0.22 0; arms 0 64 -50; forearms 0 40 0; smile 1; squint 1.6; mouth 0.9; head -8 0 8",
                "squash 0.93; arms 0 92 -44; forearms 0 70 0; smile 1; squint 2; mouth 0.7; head 2 0 -6"),
            new(1.3f, "smile 1; squint 0.5"),
            new(1.5f, ""),
        ]),

        // over whatever else it does: only the face

        Overlay("BareTeeth", "grinning"),
        Overlay("EnjoyBrush", "grinning; squint 2; browsUp 1"),
        Overlay("OpenWide", "mouth 1.2; browsUp 1"),

        // ball and entrance

        Once("Kick",
        [
            new(0, ""),
            new(0.22f, "body -0.16 -0.08 -0.1; hips 0 16 6; spine -4 8 0; arms 0 0 -40; rightStep 0 0.25 -0.8; rightToes 50 0 0; worry -0.7; tongue 0.7", Ease.In),
            new(0.36f, "body -0.14 0.02 0.12; hips -14 -14 6; spine -6 -10 0; head 8; arms 0 0 -60; rightStep 0.06 0.7 1.15; rightToes -30 0 0; mouth 0.8", Ease.Out),
            new(0.6f, "body -0.12 0 0.08; hips -10 -8 6; spine -6; arms 0 0 -70; rightStep 0.04 0.55 0.85; rightToes -20 0 0; smile 1; mouth 0.8; browsUp 1"),
            new(0.95f, "squash 0.96; arms 0 0 -20; smile 1"),
            new(1.2f, ""),
        ]),

        LooseOnce("Entrance",
        [
            new(0, "move 0 5 0; squash 1.1; arms 0 0 -110; legs 10 0 -14; lids 0; mouth 0.9; ears 0 0 -60; browsUp 1", Ease.In),
            new(0.4f, "squash 0.66; spine 14; head 2; arms 0 0 -20; legs -40 0 0; knees 70; feet -30; content; mouth 0.5; browsUp 0.6", Ease.Out),
            new(0.7f, "squash 1.12; move 0 0.25 0; spine -6; head -8; arms 0 0 -70; joyful"),
            new(0.95f, "squash 0.96; smile 1"),
            new(1.2f, "head -4 0 10; leftArm 0 46 -66; leftForearm 0 0 -30; smile 1; mouth 0.8; squint 0.6"),
            .. Shaking(1.2f, 4, 0.2f, "head -4 0 10; leftArm 0 46 -62; leftForearm 0 0 6; smile 1; mouth 0.8; squint 0.6",
                "head -4 0 10; leftArm 0 46 -68; leftForearm 0 0 -58; smile 1; mouth 0.8; squint 0.6"),
            new(2.4f, "smile 1"),
        ]),
    ];

    /// <summary>A face that is held: it moves only what it names.</summary>
    public static Clip Overlay(string name, string face)
    {
        // The empty pose at the start is what the face is compared with: a dial that the face
        // leaves alone has the same value at all three times. The face is reached at 0.25 and
        // given again at 0.45, so the clip ends in a held expression and not in the middle of a
        // movement.
        var clip = Once(name, [new(0, ""), new(0.25f, face, Ease.Back), new(0.45f, face)]);
        // Two tests thin out the tracks. The target must lie below the head, where the dials are,
        // and there must be more than one key, which drops what does not change during the clip.
        // Without them the overlay would also hold body, arms and legs in the neutral pose and so
        // stop the clip beneath it. The length is handed on from the full clip, since the tracks
        // that are left need not tell it.
        return new(name, clip.Length, [.. clip.Tracks.Where(t => t.Target.Contains("head/") && t.Keys.Length > 1)]);
    }

    /// <summary>
    /// The height comes to 2.3 - 1.45 = 0.85 and the way ahead to 5.9. Invariant writes the numbers
    /// with a dot whatever the culture of the machine, as the words of a pose are written. Being
    /// the result of a call, this cannot be a constant like the stances below, so it must not be
    /// read before the static fields are filled. Poses put it first and then name what differs,
    /// such as another head or other arms.
    /// </summary>
    static readonly string lying = FormattableString.Invariant($"move 0 {HipsInBed - 1.45f} {BedAhead}; hips -90 180 0; ")
        + "legs 4 0 4; feet 40; spine 10; head 26 14 0; arms -20 62 -24; forearms 0 30 16";

    /// <summary>One cheek in the pillow, the face to the room.</summary>
    const string snuggled = "spine 10 6 0; head 22 34 -8; leftEar 0 0 14; leftEarTip 0 0 16; asleep";

    /// <summary>Beside the cheek, its pads to the player, and larger than life.</summary>
    const string leftPawUp = "leftArm 0 50 -66; leftForearm 0 0 -8; leftHand -36 26 18; leftReach 0.36";
    /// <summary>
    /// The mirror image of leftPawUp: the first number of each turn stays, the second and third
    /// change sign, so 0 50 -66 becomes 0 -50 66, while the reach is the same. Both strings are
    /// joined for the clips with two paws, so a change to one without the other would make the dog
    /// lopsided there.
    /// </summary>
    const string rightPawUp = "rightArm 0 -50 66; rightForearm 0 0 8; rightHand -36 -26 -18; rightReach 0.36";

    /// <summary>
    /// A face and nothing more, so a pose can add it to onToilet and still set spine, head and legs
    /// itself. The mouth drawing takes smile -0.4 as a frown of 0.4, which bends the lip that much
    /// of the way to a hanging bow, and pout 0.8 narrows half its width from 0.66 at rest to about
    /// 0.43.
    /// </summary>
    const string straining = "lids 1; worry 1; browsUp 0.3; pout 0.8; smile -0.4";

    /// <summary>
    /// Sitting flat on the floor: the body sinks by 0.78 and the legs are swung forward. It holds
    /// no computed number and can therefore be a constant. SitAbout begins each of its poses with
    /// it, and two of them replace the arms with 24 34 2, which works because those words come
    /// after it.
    /// </summary>
    const string onTheGround = "move 0 -0.78 0; legs -84 0 12; knees 6; arms 24 30 4";

    /// <summary>
    /// The same sinking by 0.78 as on the ground, but on a cushion, so the move is 0.6 - 0.78 =
    /// -0.18. A thicker cushion in CushionLift raises the dog by as much. The legs are spread wider
    /// than on the floor and the head is tipped back by 22; poses that name a head of their own,
    /// such as -20 0 6, replace that tilt and do not add to it.
    /// </summary>
    static readonly string atRingside = FormattableString.Invariant($"move 0 {CushionLift - 0.78f} 0; ") + "legs -84 -38 24; knees 6; spine -3; head -22; arms 0 34 -14";

    /// <summary>
    /// This comes out as move 0 1.2 2.4 with a half turn, since the dog walks up facing the toilet
    /// and must sit with its back to it. Its legs, knees and feet are those of Sitting, written out
    /// again, so the two seats should be changed together if the seated legs are to stay alike.
    /// </summary>
    static readonly string onToilet = FormattableString.Invariant($"move 0 {ToiletLift} {ToiletAhead}; hips 0 180 0; legs -80 0 4; knees 66; feet 0");

    /// <summary>
    /// With TableLift the text is move 0 1.9 0; legs -80 0 4; knees 66; feet 0. The dog goes
    /// straight up, so its place on the ground is already that of the seat. Nothing is said of the
    /// arms, which the poses add where they need them, usually as 0 66 -6. AtTable also names legs
    /// and knees after it, to let them dangle a little.
    /// </summary>
    static string Sitting(float lift) => FormattableString.Invariant($"move 0 {lift} 0; legs -80 0 4; knees 66; feet 0");

    /// <summary>Back and forth between two poses.</summary>
    static IEnumerable<Pose> Shaking(float start, int times, float seconds, string one, string other) =>
        Enumerable.Range(1, times).Select(i => new Pose(start + i * seconds, i % 2 == 1 ? one : other));

    /// <summary>What the body does over a walking foot: it sways to the standing side, bounces twice a round, and swings its arms.</summary>
    internal static string Swinging(float phase, float sway, float bounce, float arms, float lean)
    {
        // The sway has one wave in a round, the bounce two, one for each foot. side is at its peak
        // at phase 0.05 and lowest at 0.55; step peaks at 0.4 and 0.9 and is lowest at 0.15 and
        // 0.65. Both fit a whole number of waves into a round, as swing does, so phases 0 and 1
        // give the same pose and the gait closes without a jerk.
        var (side, step) = (MathF.Sin((phase + 0.2f) * MathF.Tau), MathF.Cos((phase + 0.1f) * 2 * MathF.Tau));
        // Full to one side at phase 0 and to the other at 0.5. The left arm takes it as it is and
        // the right arm with the sign turned, so they swing against each other; the hips turn by 7
        // with it while the spine turns back by 12, and the head by 6 against the spine.
        var swing = MathF.Cos(phase * MathF.Tau);
        // The height is -step * bounce - bounce, so it runs from 0 down to twice the bounce and
        // never above the standing height: for Walk, with bounce 0.05, between 0 and -0.1. At
        // phase 0 side is about 0.95 and step 0.31, which gives a body of about -0.067 and -0.065.
        // The line break is turned into a space to make one line of words. The text ends without a
        // semicolon because the gaits append their own, and the spine and head that TurnRight and
        // TurnLeft append replace the ones given here.
        return FormattableString.Invariant($"""
            body {-side * sway} {-step * bounce - bounce} 0; hips {lean} {swing * 7} {side * 4}; spine {lean / 2} {-swing * 12} {-side * 4}; head {-lean + step * 2} {swing * 6} {side * 3};
            arms 0 0 34; leftArm {swing * arms} 0 0; rightArm {-swing * arms} 0 0; ears 0 0 {-6 - step * 5}; tail 0 {side * 18} 0; squash {1 - step * bounce * 0.25f}
            """).Replace("\n", " ");
    }

    /// <summary>The three phases of a raised paw, and its clap: it comes to meet the hand, and bounces off.</summary>
    static IEnumerable<Clip> Paws(string side, string up, string met, string off) =>
    [
        Once($"Paw{side}",
        [
            new(0, ""),
            new(0.1f, "squash 0.94; head 6; smile 1"),
            new(0.3f, $"{up}; smile 1; browsUp 1", Ease.Back),
            new(0.45f, $"{up}; smile 1; browsUp 1"),
        ]),
        Loop($"Paw{side}Hold",
        [
            new(0, $"{up}; smile 1; browsUp 1"),
            new(0.6f, $"{up}; body 0 -0.05 0; smile 1; browsUp 1"),
            new(1.2f, $"{up}; smile 1; browsUp 1"),
        ]),
        Loop($"Paw{side}Wait",
        [
            new(0, $"{up}; smile 1; browsUp 1"),
            new(0.25f, $"{up}; squash 0.95; body 0.06 0 0; mouth 0.5; smile 1; browsUp 1"),
            new(0.5f, $"{up}; smile 1; browsUp 1"),
            new(0.75f, $"{up}; squash 0.95; body -0.06 0 0; mouth 0.5; smile 1; browsUp 1"),
            new(1, $"{up}; smile 1; browsUp 1"),
        ]),
        Once($"Clap{side}",
        [
            new(0, $"{up}; smile 1"),
            new(0.05f, $"{up}; {met}; body 0 -0.05 0.14; smile 1; squint 1", Ease.Out),
            new(0.17f, $"{up}; {off}; squash 0.92; content; mouth 0.9"),
            new(0.32f, $"{up}; {off}; squash 1.04; content; mouth 0.8"),
            new(0.5f, "smile 1; squint 0.5"),
        ]),
    ];
}
