/*
 * Drops a ball onto a place and applies its effect to the living fighters within reach.
 * SetTargetPosition and SetSqrRadius come before Activate, which draws the reach on the floor. The
 * physics step calls Land once the ball has flown the full distance, and a contact calls it
 * sooner. Land gives each fighter in reach to Touch with a closeness, where the subclasses deal
 * damage, heal or change modifiers, then reports the balance and ends the flight.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A ball that drops onto a place and acts on all round it, whichever side they are on.</summary>
public abstract class FallBullet(BulletType bulletType) : BulletController(bulletType)
{
    const float EdgeShare = 0.8f;

    static readonly Colour harmMark = Colour.Hex("FF7A2E");
    static readonly Colour healMark = Colour.Hex("4CF08C");

    FloorMark? reachMark;
    Vector3 targetPosition;
    Vector3 startPosition;
    float totalDist;
    int sqrRadius;

    /// <summary>What it did for its own side, less what it did for the other.</summary>
    protected int balance;

    protected virtual Colour Tint => Colour.White;

    /// <summary>Only a player's own balls are counted, and only they lift effects.</summary>
    protected BattleStatisticObject? Statistics =>
        owner?.GetGameObjectType() == GameObjectType.PLAYER ? BattleStatisticObject.GetInstance() : null;

    protected int OwnerTeam => owner?.GetTeam() ?? 0;

    /// <param name="closeness">1 in the middle, 0 at the edge.</param>
    protected abstract void Touch(HumanoidController fighter, float closeness);

    public Vector3 GetTargetPosition() => targetPosition;
    public int GetSqrRadius() => sqrRadius;
    public void SetSqrRadius(int value) => sqrRadius = value;
    public bool IfHarmful() => GetBulletType() != BulletType.FALL_HEAL_BULLET;

    /// <summary>
    /// The distance is measured here once, and FixedUpdateInherit compares the flight with it.
    /// </summary>
    public void SetTargetPosition(Vector3 targetPosition, Vector3 startPosition)
    {
        this.targetPosition = targetPosition;
        this.startPosition = startPosition;
        totalDist = Vector3.Distance(targetPosition, startPosition);
    }

    protected override void ActivateInherit(Vector3 position)
    {
        reachMark ??= FloorMark.Below(Node, SpellSigns.Reach);
        // Shown again on each flight, since the radius may have changed. The mark wants a plain
        // radius, so a sqrRadius of 16 is drawn as 4.
        reachMark.Show(MathF.Sqrt(sqrRadius), IfHarmful() ? harmMark : healMark);
        // The sprite and its phase are set up on the first flight only; later flights go on with
        // them.
        if (simpleSpellController != null)
            return;
        AttachSprite(0.2f).SetColor(Tint);
        ActivatePhase(PhaseStart);
        SetMoveVector(moveVector);
    }

    /// <summary>
    /// The mark hangs below the ball's node and would fall with it, so it is put back over the
    /// target after the frame's movement. The target lies LandingHeight above the floor, which is
    /// why that height is taken off.
    /// </summary>
    protected override void OnLate() =>
        reachMark?.Node.Position = targetPosition + Vector3.UnitY * (FloorMark.Lift - ManagerBullets.LandingHeight);

    /// <summary>It stands upright, and turns its face to the camera.</summary>
    protected override void UpdateSpellContainerRotation(SimpleSpellController sprite)
    {
        var fromCamera = GetPosition() - ObjectReferences.cameraController.GetPosition();
        sprite.SetSpriteContainerRotation(Turn.Euler(0, Vector3.UnitZ.SignedAngleTo(fromCamera.Level()), 90));
    }

    /// <summary>The earlier way, which tells of each turn.</summary>
    public void FallBulletContainerRotationOld()
    {
        if (simpleSpellController == null)
            return;
        UpdateSpellContainerRotation(simpleSpellController);
        Log.Note($"{Object.Name} at {GetPosition()} faces {ObjectReferences.cameraController.GetPosition()}");
    }

    protected override void FixedUpdateInherit()
    {
        // Measured from the start and not as nearness to the target, so a fast ball that jumps
        // past the target in one step still lands.
        if (GetPosition().IfFartherToTargetThan(startPosition, totalDist))
            Land();
    }

    /// <summary>
    /// Whatever it touches sets it off where it is, even short of the target.
    /// </summary>
    public override void OnContact(Collider other) => Land();

    void Land()
    {
        // The ball is reused, so the sum of its last landing must go before Touch adds to it.
        balance = 0;
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.ActiveFromLast())
            if (!fighter.IfDead() && fighter.SqrDistanceTo(GetPosition()) is var sqrDistance && sqrDistance < sqrRadius)
                Touch(fighter, 1 - sqrDistance / sqrRadius);
        Statistics?.AddBulletShotInfo(GetBulletType(), OwnerTeam, balance);
        Deactevate();
    }

    /// <summary>
    /// Outside the core the full damage is first cut to 80 percent, and both steps drop fractions.
    /// With 50 damage and a closeness of 0.75 that makes 37 in the core and 30 outside it.
    /// </summary>
    protected int DamageAt(float closeness) =>
        (int)(closeness * (closeness < SpellBase.CoreCloseness ? (int)(damage * EdgeShare) : damage));

    protected void Lift(HumanoidController fighter, params ReadOnlySpan<ModifierType> effects)
    {
        foreach (var effect in effects)
        {
            if (Statistics is not { } statistics || !fighter.IfHasModifier(effect))
                continue;
            // Recorded before the removal, and only for an effect that the fighter really has.
            statistics.RemoveModifier(OwnerTeam, fighter.GetTeam(), effect);
            fighter.RemoveModifier(effect);
        }
    }
}

public sealed class FallBulletFire() : FallBullet(BulletType.FALL_FIRE_BULLET)
{
    const float Force = 300;

    protected override void Touch(HumanoidController fighter, float closeness)
    {
        var dealt = DamageAt(closeness);
        // A fighter in a jump, or one so far out that less than 1 point is left, escapes all of
        // it: damage, throw and loss of effects.
        if (dealt < 1 || fighter.GetBotJumpMode().IfJumpModeActive())
            return;
        if (Statistics is { } statistics)
        {
            statistics.AddDamage(GetBulletType(), OwnerTeam, fighter.GetTeam(), dealt);
            fighter.DamageMadeByPlayer(OwnerTeam);
            // Harm to the other side counts as good: 30 dealt to a foe and 10 to an ally make a
            // balance of 20.
            balance += fighter.GetTeam() == OwnerTeam ? -dealt : dealt;
        }
        fighter.Damage(dealt, SpellType.FALL_FIRE_BULLET, playerTeam);
        fighter.Throw((fighter.GetPosition() - GetPosition()).Unit(), Force);
        Lift(fighter, ModifierType.SPEED_INCREASE, ModifierType.SHIELD_INCREASE);
    }
}

public sealed class FallBulletHeal() : FallBullet(BulletType.FALL_HEAL_BULLET)
{
    protected override Colour Tint => new(0.141f, 1, 0.678f);

    protected override void Touch(HumanoidController fighter, float closeness)
    {
        var heal = (int)(closeness * damage);
        if (heal > 0)
        {
            // Comes before the heal, so that the statistics get the health the fighter had until
            // then.
            Statistics?.AddHeal(GetBulletType(), OwnerTeam, fighter.GetTeam(), heal, fighter.GetHealthInPercent());
            balance += fighter.GetTeam() == OwnerTeam ? heal : -heal;
            fighter.Heal(heal, SpellType.FALL_HEAL_BULLET, playerTeam);
        }
        // Outside the check above, so a fighter too far out to gain a point still loses these
        // effects.
        Lift(fighter, ModifierType.POISON, ModifierType.SPEED_REDUCE, ModifierType.CONFUSION);
    }
}

public sealed class FallBulletIce() : FallBullet(BulletType.FALL_ICE_BULLET)
{
    protected override void Touch(HumanoidController fighter, float closeness)
    {
        // There is no lower limit here, so a fighter at the edge may take 0 damage and still be
        // slowed.
        fighter.Damage(DamageAt(closeness), SpellType.FALL_ICE_BULLET, playerTeam);
        fighter.AddModifier(ModifierType.SPEED_REDUCE, -1);
    }
}

public sealed class FallBulletPoison() : FallBullet(BulletType.FALL_POISON_BULLET)
{
    protected override void Touch(HumanoidController fighter, float closeness)
    {
        fighter.Damage(DamageAt(closeness), SpellType.NONE, 0);
        fighter.AddModifier(ModifierType.POISON, -1);
    }
}
