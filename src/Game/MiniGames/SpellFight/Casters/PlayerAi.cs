/*
 * Plays a general's cards from the physics step: when the timer is ready it updates the container
 * and offers the ready spells to UseSpell until one counts as used. UseSpell has the monitors look
 * round, asks the one for that spell for a target or a go-ahead, and then either puts an effect
 * straight on the fighter or goes through a SpellCaster. Activate must come before any of this,
 * and without SetManagerBullets the falling balls are refused by the caster and stay unused.
 */
using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>A general's cards: once a second it tries those that are ready, and casts the first that is worth it.</summary>
public sealed class PlayerAi(HumanoidController humanoidController) : Component
{
    const float TrySeconds = 1;
    /// <summary>
    /// Comes on top of the wait begun in the same step, so after a used spell the next try is 1 + 1
    /// = 2 seconds away.
    /// </summary>
    const float RestSeconds = 1;
    const float GroundRay = 20;

    static readonly Vector3 lightningOffset = new(0, 0, 1.5f);

    readonly KAVRO_Timer useSpellTimer = new();
    readonly SpellMonitors monitors = new(humanoidController);
    SpellContainer spellContainer = new();
    ManagerBullets? managerBullets;
    bool isActive;
    bool isPause;

    /// <summary>
    /// Built at each use, so it picks up the current team and a manager that was set late.
    /// </summary>
    SpellCaster Caster => new(humanoidController.GetTeam(), humanoidController, managerBullets);

    public void SetManagerBullets(ManagerBullets manager) => managerBullets = manager;

    protected override void OnStart() => useSpellTimer.Wait(TrySeconds);

    /// <summary>
    /// Replaces the container, so cards given through AddSpell before this call are lost. It also
    /// lifts a pause left from before.
    /// </summary>
    public void Activate()
    {
        isActive = true;
        Resume();
        spellContainer = new();
        var (kind, team) = (humanoidController.GetGameObjectType(), humanoidController.GetTeam());
        foreach (var spell in ObjectReferences.cardsManager.GetSpellProperties(kind, team))
            spellContainer.AddAutoGenerateSpell(spell.spellType, 1, spell.prepareDelay);
    }

    public void Deactivate() => isActive = false;
    public void DeathAction() => isActive = false;

    public void Pause()
    {
        isPause = true;
        useSpellTimer.Pause();
        spellContainer.Pause();
    }

    public void Resume()
    {
        isPause = false;
        useSpellTimer.Resume();
        spellContainer.Resume();
    }

    /// <summary>
    /// With autoGenerate the count is ignored; without it the delay is.
    /// </summary>
    public void AddSpell(SpellType spellType, int prepareDelay, bool autoGenerate, int count)
    {
        if (autoGenerate)
            spellContainer.AddAutoGenerateSpell(spellType, 1, prepareDelay);
        else
            spellContainer.AddSpell(spellType, count);
    }

    public int GetAllSingleSpellsCount() => spellContainer.GetAllSingleSpellsCount();

    protected override void OnPhysicsStep()
    {
        if (!isActive || isPause || !useSpellTimer.IfReady())
            return;
        // Restarted before the spells are tried, so a round in which nothing is worth casting also
        // waits its second.
        useSpellTimer.Wait(TrySeconds);
        spellContainer.Update();
        // The predicate does the casting itself, and the search stops at the first success. When
        // all fail the result is the enum's zero value, so NONE has to be that value for the check
        // below to hold.
        var used = spellContainer.GetReadySpells().FirstOrDefault(UseSpell);
        if (used == NONE)
            return;
        spellContainer.RemoveSpell(used, 1);
        useSpellTimer.IncreaseWait(RestSeconds);
    }

    /// <summary>True when the spell counts as used.</summary>
    public bool UseSpell(SpellType spellType)
    {
        // Repeated for each spell tried, so the monitors never judge by lists from an earlier
        // step.
        monitors.LookRound();
        // A kind with no arm, such as FORCE_MASS_PUSH, counts as unused and stays in the
        // container.
        return spellType switch
        {
            HEAL => Bewitch(monitors.MonitorHeal(), ModifierType.HEAL),
            POISON => Bewitch(monitors.MonitorPoison(), ModifierType.POISON),
            SHIELD_INCREASE => Bewitch(monitors.MonitorShieldIncrease(), ModifierType.SHIELD_INCREASE),
            SHIELD_REDUCE => Bewitch(monitors.MonitorShieldReduce(), ModifierType.SHIELD_REDUCE),
            SPEED_INCREASE => Bewitch(monitors.MonitorSpeedIncrease(), ModifierType.SPEED_INCREASE),
            SPEED_REDUCE => Bewitch(monitors.MonitorSpeedReduce(), ModifierType.SPEED_REDUCE),
            STRENGTH_INCREASE => Bewitch(monitors.MonitorStrengthIncrease(), ModifierType.STRENGTH_INCREASE),
            STRENGTH_REDUCE => Bewitch(monitors.MonitorStrengthReduce(), ModifierType.STRENGTH_REDUCE),
            FALL_FIRE_BULLET or FALL_ICE_BULLET or FALL_POISON_BULLET => Drop(spellType, monitors.MonitorSpellFireFall()),
            FALL_HEAL_BULLET => Drop(spellType, monitors.MonitorSpellHealFallBullet()),
            FORCE_MASS_PULL => Pull(monitors.MonitorSpellForceMassPull()),
            LIGHTNING_ELECTRIC => Flash(spellType, monitors.MonitorSpellLightningElectric()),
            LIGHTNING_HEAL => Flash(spellType, monitors.MonitorSpellLightningHeal()),
            MASS_HEAL => monitors.MonitorSpellMassHeal() && Caster.Cast(spellType),
            MASS_POISON => monitors.MonitorSpellMassPoison() && Caster.Cast(spellType),
            MASS_SPEED_REDUCE => monitors.MonitorSpellMassSpeedReduce() && Caster.Cast(spellType),
            MASS_SPEED_INCREASE or MASS_SHILD_INCREASE => monitors.MonitorSpellMassBuff() && Caster.Cast(spellType),
            _ => false,
        };
    }

    /// <summary>
    /// No target gives false, which lets the next ready spell have its try.
    /// </summary>
    static bool Bewitch(HumanoidController? fighter, ModifierType effect)
    {
        fighter?.AddModifier(effect, SpellCaster.OwnLifeTime);
        return fighter != null;
    }

    /// <summary>
    /// The ray starts where the ball would, 5.2 above the fighter, and is 20 long, so ground down
    /// to 14.8 below the fighter will do.
    /// </summary>
    bool Drop(SpellType spellType, HumanoidController? on) =>
        on != null && IfCanUseFallBullet(ManagerBullets.DropStart(on.GetPosition())) && Caster.Cast(spellType, on.GetPosition());

    /// <summary>Without ground under the spot it is spent for nothing.</summary>
    bool Pull(HumanoidController? on)
    {
        // Raised by 1 so that the ray starts above the ground on which the fighter stands.
        if (on != null && IfCanUseFallBullet(on.GetPosition() + Vector3.UnitY))
            Caster.Cast(FORCE_MASS_PULL, on.GetPosition());
        return on != null;
    }

    /// <summary>
    /// Hands the target over along with the spot, so the caster does not search for the closest
    /// fighter.
    /// </summary>
    bool Flash(SpellType spellType, HumanoidController? target) =>
        target != null && Caster.Cast(spellType, target.GetPosition() + lightningOffset, target);

    public static bool IfCanUseFallBullet(Vector3 startPosition) =>
        KAVRO_HelperCollides.IfCollides(startPosition, -Vector3.UnitY, FightLayers.Ground, GroundRay);
}
