/*
 * Holds one template for each projectile and burst of the fight, built in the field initialisers
 * and published through ObjectReferences on waking. Bolt and Ball build what flies and falls, Hit
 * and Blast build the bursts, and each takes the SpellAnimationType whose book of frames it plays.
 * MatchBooks and OtherBooks supply the books for those same types, so a template given a new type
 * needs an entry in one of them.
 */
using static KAVRO.MiniGames.SpellFight.BulletController;
using static KAVRO.MiniGames.SpellFight.SpellAnimationType;
using Burst = KAVRO.MiniGames.SpellFight.BulletAnimationDeactivateByTime;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>The fight's templates.</summary>
public sealed partial class CommonSettings : Component
{
    /// <summary>
    /// At this pace a start of 8 frames, 0 to 7, lasts 0.24 s and a stop of 12 frames, 16 to 27,
    /// lasts 0.36 s.
    /// </summary>
    const float FrameSeconds = 0.03f;
    const float BoltRadius = 0.1f;

    /// <summary>Less than the height that it lands at, or the ground would end it early.</summary>
    const float BallRadius = 0.15f;

    /// <summary>A burst on the ground is heard for longer than it is seen.</summary>
    const float EchoSeconds = 0.7f;

    public readonly SimpleSpellController simpleSpellPrefab = Template.Of(SimpleSpellController.Build);

    /// <summary>
    /// The type argument chooses the behaviour and the book only the picture, so the two can be
    /// changed separately.
    /// </summary>
    public readonly BulletController fireBallPrefab = Bolt<MainBulletFire>(FIRE_BALL);
    public readonly BulletController fireBallFallPrefab = Ball<FallBulletFire>(FIRE_BULLET_FALL);
    public readonly Burst fireBallExplosePrefab = Hit(EXPLOSION_FIRE_1);
    public readonly Burst fireBallGroundExplosePrefab = Blast(FIRE_GROUND_EXPLOSION_2);

    /// <summary>
    /// These type names don't tell the element. OtherBooks ties SPHERE_1 to the ice bolt and
    /// PLANE_1 to the ice meteor, so a change here needs the same change there.
    /// </summary>
    public readonly BulletController iceBallPrefab = Bolt<MainBulletIce>(SPHERE_1);
    public readonly BulletController iceBallFallPrefab = Ball<FallBulletIce>(PLANE_1);
    public readonly Burst iceBallExplosePrefab = Hit(EXPLOSION_FIRE_2);
    public readonly Burst iceBallGroundExplosePrefab = Blast(FIRE_GROUND_EXPLOSION_1);

    public readonly BulletController poisonBallPrefab = Bolt<MainBulletPoison>(PLANE_2);
    public readonly BulletController poisonBallFallPrefab = Ball<FallBulletPoison>(PLANE_3);
    public readonly Burst poisonBallExplosePrefab = Hit(DAMAGE_1);
    public readonly Burst poisonBallGroundExplosePrefab = Blast(FIRE_GROUND_EXPLOSION_3);

    /// <summary>
    /// Healing has no bolt and no Hit burst, only a ball that falls and its burst on the ground.
    /// </summary>
    public readonly BulletController healBallFallPrefab = Ball<FallBulletHeal>(GLOW_SPHERE_2);
    public readonly Burst healBallGroundExplosePrefab = Blast(HEAL_GROUND_EXPLOSION_2);

    protected override void OnWake() => ObjectReferences.commonSettings2 = this;

    /// <summary>The books that a match shows.</summary>
    public static SpellAnimationsSettings.SpellAnimation[] MatchBooks() => Books(
        FIRE_BALL, EXPLOSION_FIRE_1, FIRE_BULLET_FALL, FIRE_GROUND_EXPLOSION_2, GLOW_SPHERE_2, HEAL_GROUND_EXPLOSION_2,
        HEAL_GROUND_EXPLOSION_1, GLOW_SPHERE, SPELL_1, SPELL_2, LIGHTNING_1, LIGHTNING_2);

    /// <summary>Those of ice, poison and the effects, which no match casts.</summary>
    public static SpellAnimationsSettings.SpellAnimation[] OtherBooks() =>
    [
        .. Books(MODIFIER_7, MODIFIER_8, MODIFIER_9),
        new(SPHERE_1, SpellBooks.Bolt(Element.Ice)),
        new(PLANE_1, SpellBooks.Meteor(Element.Ice)),
        new(EXPLOSION_FIRE_2, SpellBooks.Hit(Element.Ice)),
        new(FIRE_GROUND_EXPLOSION_1, SpellBooks.Blast(Element.Ice)),
        new(PLANE_2, SpellBooks.Bolt(Element.Poison)),
        new(PLANE_3, SpellBooks.Meteor(Element.Poison)),
        new(DAMAGE_1, SpellBooks.Hit(Element.Poison)),
        new(FIRE_GROUND_EXPLOSION_3, SpellBooks.Blast(Element.Poison)),
    ];

    /// <summary>
    /// The enum member's own name is the key of its book, so renaming a member loses its frames
    /// without an error: a name that has no book gets an empty array.
    /// </summary>
    static SpellAnimationsSettings.SpellAnimation[] Books(params SpellAnimationType[] types) => Array.ConvertAll(types,
        type => new SpellAnimationsSettings.SpellAnimation(type, SpellBooks.Get($"{type}") ?? []));

    /// <summary>
    /// The lengths of the phases are rules: each frame of a start or a stop changes the speed by a tenth.
    /// </summary>
    static T Bolt<T>(SpellAnimationType book) where T : MainBullet, new() => Template.Of(() => Build<T>(BoltRadius,
        new(PhaseStart, book, 0, 7, FrameSeconds),
        new(PhaseMove, book, 8, 15, FrameSeconds),
        new(PhaseStop, book, 16, 27, FrameSeconds),
        new(PhaseRestart, book, 28, 35, FrameSeconds),
        new(PhaseRestartMove, book, 8, 15, FrameSeconds)));

    /// <summary>
    /// A ball has a single phase of 8 frames, where a bolt also has phases for moving, stopping and
    /// starting again.
    /// </summary>
    static T Ball<T>(SpellAnimationType book) where T : FallBullet, new() =>
        Template.Of(() => Build<T>(BallRadius, new ParticlePhase(PhaseStart, book, 0, 7, FrameSeconds)));

    static Burst Hit(SpellAnimationType book) => Template.Of(() => Burst.Build(book, 11, FrameSeconds));
    /// <summary>
    /// Fifteen frames of 0.03 s take about 0.45 s, which is why the 0.7 s of EchoSeconds is passed
    /// separately.
    /// </summary>
    static Burst Blast(SpellAnimationType book) => Template.Of(() => Burst.Build(book, 15, FrameSeconds, EchoSeconds));
}
