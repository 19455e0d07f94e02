/*
 * Holds a fighter's stock of spells and carries out its casts. UseSpell checks the stock, the
 * delay and the target, takes one spell and starts the animation. The clip later calls
 * OnClipEvent, and ShotDefaultSpell then heals or raises OnActionCreateBullet for the spell
 * remembered in selectedSpell. A force push is the exception and acts within UseSpell. Timers and
 * stock advance only outside a pause.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A fighter's own spells. A cast has two moments: it is asked for, and the clip lets it fly.</summary>
/// <param name="ownSpell">What comes back by itself.</param>
public abstract class HumanoidWeapon(HumanoidController humanoidController, SpellType ownSpell) : Component, IClipEvent
{
    const float ShotDelay = 0.5f;
    const float RefillSeconds = 2;
    const float SightHeight = 0.75f;
    const float SoundDelay = 0.1f;
    const int HealWind = 40;
    const float PushReach = 8;
    const float PushAngle = 86;
    const float PushForce = 500;
    const float ShortestPushDistance = 0.01f;

    protected readonly HumanoidController humanoidController = humanoidController;
    readonly SpellContainer spellContainer = new();
    /// <summary>
    /// Spaces out requests, not shots: it starts when a spell is asked for, before the clip lets it
    /// fly.
    /// </summary>
    readonly KAVRO_Timer shotTimer = new();
    KAVRO_Timer? playsoundTimer;
    SpellType selectedSpell;

    public event HumanoidController.CreateBulletDelegate? OnActionCreateBullet;

    protected HumanoidAI Ai => humanoidController.GetHumanoidAi();

    protected abstract void ActivateShotAnimationInherit(SpellType spellType);
    protected virtual void ListenerAnimationShotEventInherit(SpellType spellType) { }
    protected virtual void FixedUpdateInherit() { }

    protected override void OnStart() => spellContainer.AddAutoGenerateSpell(ownSpell, 1, RefillSeconds);

    protected override void OnPhysicsStep()
    {
        if (humanoidController.IfPaused())
            return;
        // The launch sound follows 0.1 seconds after the bolt; ShotDefaultSpell sets the timer.
        if (KAVRO_Timer.IfRunOut(ref playsoundTimer))
            this.PlaySound(MusicType.Bullet_fire_launch, 0.3f);
        spellContainer.Update();
        FixedUpdateInherit();
    }

    public void Pause()
    {
        shotTimer.Pause();
        spellContainer.Pause();
    }

    public void Resume()
    {
        shotTimer.Resume();
        spellContainer.Resume();
    }

    // --- the stock

    public bool IfHasBullet(SpellType spellType) => spellContainer.IfHasSpells(spellType);
    public void AddSpellToContainer(SpellType spellType, int count) => spellContainer.AddSpell(spellType, count);
    public void RemoveSpellFromContainer(SpellType spellType) => spellContainer.RemoveSpell(spellType, 1);
    public void IncreasePrepareSpeed(float percent) => spellContainer.IncreasePrepareSpeed(percent);
    public void NormalizePrepareSpeed() => spellContainer.NormalizePrepareSpeed();

    // --- the request

    public void UseSpell(SpellType spellType)
    {
        selectedSpell = spellType;
        // Only bolts, the heal and the push are cast here; for other kinds nothing is spent and no
        // animation starts.
        var isOwn = BoltOf(spellType) != BulletType.NONE || spellType is SpellType.HEAL_WIND or SpellType.FORCE_PUSH;
        if (!isOwn || !IfCanShot(spellType))
            return;
        shotTimer.Wait(ShotDelay);
        // Paid for at the request, so the spell is gone even if the fighter dies before the clip
        // reaches its shot.
        RemoveSpellFromContainer(spellType);
        ActivateShotAnimationInherit(spellType);
        // Doesn't wait for the clip. When the clip's event comes, ShotDefaultSpell does nothing
        // for it, since a push has no bolt.
        if (spellType == SpellType.FORCE_PUSH)
            ShotPushSpell();
    }

    /// <summary>
    /// The push needs no target, the heal needs an ally and the rest an enemy. It changes nothing,
    /// so it can be asked beforehand.
    /// </summary>
    public bool IfCanShot(SpellType spellType) => shotTimer.IfReady() && IfHasBullet(spellType) && spellType switch
    {
        SpellType.FORCE_PUSH => true,
        SpellType.HEAL_WIND => Ai.IfHasAllyTarget(),
        _ => Ai.IfHasTarget(),
    };

    static BulletType BoltOf(SpellType spellType) => spellType switch
    {
        SpellType.FIRE_BULLET => BulletType.FIRE_BULLET,
        SpellType.ICE_BULLET => BulletType.ICE_BULLET,
        SpellType.POISON_BULLET => BulletType.POISON_BULLET,
        _ => BulletType.NONE,
    };

    // --- the shot

    public void OnClipEvent(string name)
    {
        // The clip's event has to carry this method's exact name; renaming the method without the
        // clip would silence the shots.
        if (name == nameof(ListenerAnimationShotEvent))
            ListenerAnimationShotEvent();
    }

    public void ListenerAnimationShotEvent()
    {
        if (humanoidController.IfDead())
            return;
        ShotDefaultSpell(selectedSpell);
        ListenerAnimationShotEventInherit(selectedSpell);
    }

    public void ShotDefaultSpell(SpellType spellType)
    {
        if (spellType == SpellType.HEAL_WIND)
            Ai.GetTargetAlly()?.Heal(HealWind, SpellType.NONE, 0);
        // The target is looked up again, because it may have gone since the request; then no bolt
        // is made.
        if (BoltOf(spellType) == BulletType.NONE || Ai.GetTarget() is not { } target)
            return;
        var kind = humanoidController.GetGameObjectType();
        // Bolts start 0.75 above the floor. The node of a ROBOT is taken as raised by Hover, so
        // that much is subtracted.
        var start = Node.Position + Vector3.UnitY * (SightHeight - (kind == GameObjectType.ROBOT ? Numbers.Hover : 0));
        var direction = GetBulletVector(start, spellType).Level();
        // Moves the start half of the direction forward, after the aim was worked out from the
        // body.
        if (kind.IsBot())
            start += direction / 2;
        playsoundTimer = new KAVRO_Timer().Wait(SoundDelay);
        OnActionCreateBullet?.Invoke(
            humanoidController, BoltOf(spellType), target, start, direction, humanoidController.GetStrength());
    }

    /// <summary>
    /// Aims at a point 0.75 above the target's position. Without a target, and for a push, it is
    /// simply the way the fighter faces.
    /// </summary>
    public Vector3 GetBulletVector(Vector3 bulletPosition, SpellType spellType) =>
        spellType != SpellType.FORCE_PUSH && Ai.GetTarget() is { } target
            ? (target.GetPosition() + Vector3.UnitY * SightHeight - bulletPosition).Unit()
            : Node.Forward;

    /// <summary>Fighters and balls before it fly away; the balls belong to nobody from then on.</summary>
    public void ShotPushSpell()
    {
        // Teams aren't compared, so allies in front are pushed as well; only the caster is left
        // out.
        foreach (var other in ObjectReferences.humanoidManagerSettings.GetAllActiveHumanoidControllers())
        {
            if (other == humanoidController || PushDirection(other.GetPosition()) is not { } direction)
                continue;
            // From 1 unit outwards the force is a flat 500; nearer it grows, to 1000 at half a
            // unit. The lower limit avoids dividing by zero when two stand on one spot.
            var distance = Math.Clamp(Vector3.Distance(other.GetPosition(), Node.Position), ShortestPushDistance, 1);
            other.AddForce(direction, (int)(PushForce / distance));
        }
        foreach (var bullet in ObjectReferences.bulletsManagerSettings.GetBulletControllers())
        {
            if (PushDirection(bullet.GetPosition()) is not { } direction)
                continue;
            // The extra time is what the ball needs to fly the reach: at a speed of 16, 8 / 16 =
            // 0.5 seconds.
            bullet.SetMoveVector(direction).SetTarget(null).SetOwner(null);
            (bullet as MainBulletFire)?.IncreaseChangeTrajectoryTimer(PushReach / bullet.GetMoveSpeed());
        }
    }

    /// <summary>
    /// Null means out of reach, either 8 units or more away or 86 degrees or more to the side.
    /// Otherwise it is the facing turned about the vertical by the signed angle, so things on the
    /// left and on the right fly apart.
    /// </summary>
    Vector3? PushDirection(Vector3 place)
    {
        var angle = Node.Forward.SignedAngleTo(place - Node.Position);
        return place.IfCloserToTargetThan(Node.Position, PushReach) && MathF.Abs(angle) < PushAngle
            ? Node.Forward.ModifyAngle(angle, Vector3.UnitY)
            : null;
    }
}
