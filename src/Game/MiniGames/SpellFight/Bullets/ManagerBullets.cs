/*
 * Fires and drops balls taken from pools keyed by kind, sets them up from the ball settings and
 * lists them in ObjectReferences.bulletsManagerSettings while they fly. InitializeInherit has to
 * come first, since it fills the two pool dictionaries that shots, stocking and bursts index
 * directly. When a ball reports its end, the listener takes it off the list, passes the news on
 * and plays the burst of the same kind. Pausing and clearing walk that list, so they leave the
 * bursts alone.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Makes the balls and their bursts from pools, and pauses them with the match.</summary>
public sealed class ManagerBullets : ManagerBase
{
    /// <summary>A falling ball ends so high above the place that it is aimed at, after a drop of so much.</summary>
    public const float LandingHeight = 0.2f;
    /// <summary>
    /// With LandingHeight it sets the start: over a spot at height 0 a ball starts at 5.2, ends at
    /// 0.2 and so falls 5.
    /// </summary>
    const float DropHeight = 5;

    /// <summary>
    /// Keyed by the kind that each template reports for itself; to index a kind that got no pools
    /// in InitializeInherit throws.
    /// </summary>
    readonly Dictionary<BulletType, PoolContainer<BulletController>> bulletPools = [];
    readonly Dictionary<BulletType, PoolContainer<BulletAnimationDeactivateByTime>> explosionPools = [];
    readonly SceneNode bulletsContainer = new("BulletsContainer");
    /// <summary>
    /// One count for all kinds, so FireBullet_1 may be followed by IceBullet_2.
    /// </summary>
    int bulletsIncrementer;

    /// <summary>A pool has made a new one.</summary>
    public event Action<BulletController>? OnBulletCreateAction;
    public event Action<BulletController>? OnBulletDestroyAction;

    /// <summary>A fire bolt has turned; the others turn unannounced.</summary>
    public event Action<MainBullet>? OnMainBulletMoveVectorChangeAction;

    static BulletsManagerSettings InFlight => ObjectReferences.bulletsManagerSettings;

    protected override void InitializeInherit()
    {
        World.Add(bulletsContainer);
        var templates = ObjectReferences.commonSettings2;
        AddPools("FireBullet", templates.fireBallPrefab, templates.fireBallExplosePrefab);
        AddPools("IceBullet", templates.iceBallPrefab, templates.iceBallExplosePrefab);
        AddPools("PoisonBullet", templates.poisonBallPrefab, templates.poisonBallExplosePrefab);
        AddPools("FireFallBullet", templates.fireBallFallPrefab, templates.fireBallGroundExplosePrefab);
        AddPools("IceFallBullet", templates.iceBallFallPrefab, templates.iceBallGroundExplosePrefab);
        AddPools("PoisonFallBullet", templates.poisonBallFallPrefab, templates.poisonBallGroundExplosePrefab);
        AddPools("HealFallBullet", templates.healBallFallPrefab, templates.healBallGroundExplosePrefab);
    }

    /// <summary>
    /// Ball and burst share the key of the ball's template, which lets a ball that ends find its
    /// burst by its own GetBulletType.
    /// </summary>
    void AddPools(string name, BulletController ball, BulletAnimationDeactivateByTime burst)
    {
        bulletPools[ball.GetBulletType()] = new PoolContainer<BulletController>()
            .SetCreateObjectFunction(() => AddBullet(KAVRO_Helper.Instantiate(ball, bulletsContainer, default), name));
        explosionPools[ball.GetBulletType()] = new PoolContainer<BulletAnimationDeactivateByTime>()
            .SetCreateObjectFunction(() => KAVRO_Helper.Instantiate(burst, bulletsContainer, default));
    }

    /// <summary>
    /// Runs when a pool makes a ball, not when a ball is shot. The listeners stay on it through
    /// later flights; subscribed at each shot instead, they would pile up and one end would give
    /// several bursts.
    /// </summary>
    BulletController AddBullet(BulletController bullet, string name)
    {
        bullet.Object.Name = $"{name}_{++bulletsIncrementer}";
        bullet.OnDestroyAction += ListenerBulletDestroyAction;
        // Listeners get the ball before it has an owner, speed or damage; those are set only after
        // it leaves the pool.
        OnBulletCreateAction?.Invoke(bullet);
        if (bullet is MainBulletFire bolt)
            bolt.OnMoveVectorChangeAction += turned => OnMainBulletMoveVectorChangeAction?.Invoke(turned);
        return bullet;
    }

    /// <summary>Makes so many balls of a kind, and as many bursts, before they are needed.</summary>
    public void Stock(BulletType bulletType, int count)
    {
        // Equal counts, since each ball that ends takes one burst.
        bulletPools[bulletType].Stock(count);
        explosionPools[bulletType].Stock(count);
    }

    protected override void PauseInherit() => InFlight.GetBulletControllers().ForEach(bullet => bullet.Pause());
    protected override void ResumeInherit() => InFlight.GetBulletControllers().ForEach(bullet => bullet.Resume());

    public void CreateBullet(HumanoidController owner, BulletType bulletType, HumanoidController? target,
        Vector3 bulletPosition, Vector3 bulletVector, float strength)
    {
        var settings = ObjectReferences.bulletsSettings;
        // Falling kinds end up as null here and return before a ball is taken from a pool.
        var ball = bulletType switch
        {
            BulletType.FIRE_BULLET => settings.fireBall,
            BulletType.ICE_BULLET => settings.iceBall,
            BulletType.POISON_BULLET => settings.poisonBall,
            _ => null,
        };
        if (ball == null)
            return;
        var bolt = (MainBullet)bulletPools[bulletType].Take();
        bolt.SetChangeTrajectoryDelay(ball.changeTrajectoryDelay);
        // Activate comes last, so that no value of an earlier flight is left when the ball starts.
        // The cast to int cuts the damage down: 15 at a strength of 0.5 gives 7.
        bolt.ShotBy(owner)
            .SetOwner(owner)
            .SetMoveSpeed(ball.moveSpeed)
            .SetDamage((int)(ball.damage * strength))
            .SetMoveVector(bulletVector)
            .SetTarget(target)
            .SetLifeTime(ball.lifeTime)
            .Activate(bulletPosition);
        InFlight.AddBulletController(bolt);
    }

    /// <summary>
    /// The team comes as a value of its own because the owner may be null, as with the player's own
    /// hand.
    /// </summary>
    public void CreateFallBullet(HumanoidController? owner, int playerTeam, BulletType bulletType,
        Vector3 bulletPosition, Vector3 targetPosition, Vector3 bulletVector, float strength)
    {
        var settings = ObjectReferences.bulletsSettings;
        var ball = bulletType switch
        {
            BulletType.FALL_FIRE_BULLET => settings.fireBallFall,
            BulletType.FALL_ICE_BULLET => settings.iceBallFall,
            BulletType.FALL_POISON_BULLET => settings.poisonBallFall,
            BulletType.FALL_HEAL_BULLET => settings.healBallFall,
            _ => null,
        };
        if (ball == null)
            return;
        var falling = (FallBullet)bulletPools[bulletType].Take();
        // The target goes first and the start second, the reverse of this method's own parameters;
        // both are vectors, so the compiler would not notice a swap.
        falling.SetTargetPosition(targetPosition, bulletPosition);
        falling.SetSqrRadius(ball.sqrRadius);
        falling.SetMoveSpeed(ball.moveSpeed)
            .SetDamage((int)(ball.damage * strength))
            .SetMoveVector(bulletVector)
            .SetOwner(owner)
            .SetLifeTime(ball.lifeTime)
            .SetPlayerTeam(playerTeam)
            .Activate(bulletPosition);
        InFlight.AddBulletController(falling);
    }

    public static Vector3 DropStart(Vector3 spot) => spot + Vector3.UnitY * (LandingHeight + DropHeight);

    /// <summary>As every card does it: straight down onto a place on the ground.</summary>
    public void Drop(HumanoidController? owner, int playerTeam, SpellType spellType, Vector3 spot)
    {
        // Carries the distance from the fire ball over from one enum to the other, so the falling
        // kinds must stand in the same order in both: the spell two places after fire gives the
        // bullet two places after fire.
        var bulletType = BulletType.FALL_FIRE_BULLET + (spellType - SpellType.FALL_FIRE_BULLET);
        var landing = spot + Vector3.UnitY * LandingHeight;
        CreateFallBullet(owner, playerTeam, bulletType, DropStart(spot), landing, -Vector3.UnitY, strength: 1);
    }

    public void DeactivateAll()
    {
        // Reads the list afresh each time and counts on Deactevate to take the ball off it, by way
        // of the destroy listener; a ball that stayed listed would keep the loop going for ever.
        while (InFlight.GetBulletControllers() is [.., var last])
            last.Deactevate();
    }

    void ListenerBulletDestroyAction(BulletController bullet)
    {
        // Off the list before the event goes out, so listeners who look through the balls in
        // flight no longer meet this one.
        InFlight.RemoveBulletController(bullet);
        OnBulletDestroyAction?.Invoke(bullet);
        var explosion = explosionPools[bullet.GetBulletType()].Take();
        explosion.Activate(bullet.Node.LocalPosition, bullet.GetMoveVector());
        if (bullet is FallBulletFire)
            explosion.PlaySound(MusicType.Bullet_fall_fire_explosian, 0.55f);
        else if (bullet is FallBulletHeal)
            explosion.PlaySound(MusicType.Bullet_fall_heal_explosian, 0.45f);
    }
}
