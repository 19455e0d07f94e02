/*
 * Scores fighters to find the best target for each spell. LookRound sorts the active fighters into
 * three lists, and the monitors read these as they stand until the next call. A monitor for a
 * single target gives one list and a scoring function to Best, which returns the highest scorer,
 * or null when all are ruled out. Those for a whole side add up or count over the nearby lists and
 * answer yes or no.
 */
using static KAVRO.MiniGames.SpellFight.ModifierType;
using Fighter = KAVRO.MiniGames.SpellFight.HumanoidController;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// A caster's judgement, one monitor to a spell: on whom it does most good, or whether it is worth casting at all.
/// A fitness of nothing rules a fighter out. The spot of a ball or a pull is where the chosen fighter stands.
/// </summary>
public sealed class SpellMonitors(Fighter caster)
{
    /// <summary>
    /// Measured by IfCloserToTargetThan, not compared with SqrDistanceTo as the four below are.
    /// </summary>
    const float NearbyDistance = 6;

    // squared distances
    const float SqrThreat = 40;
    const float SqrLeap = 45;
    /// <summary>
    /// About 2.6 units, and the core about 1.7. Whoever stands in the core is inside both circles.
    /// </summary>
    const float SqrBlast = 7;
    const float SqrBlastCore = 3;

    // percent of health
    const int Scratched = 70;
    const int Hurt = 60;
    const int Halved = 50;
    const int Bad = 40;
    const int Lost = 30;

    readonly List<Fighter> allies = [];
    readonly List<Fighter> nearbyEnemies = [];
    readonly List<Fighter> allEnemies = [];

    /// <summary>Comes before any monitor. Allies count only nearby, the caster among them.</summary>
    public void LookRound()
    {
        allies.Clear();
        nearbyEnemies.Clear();
        allEnemies.Clear();
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAllActiveHumanoidControllers())
        {
            var isEnemy = fighter.GetTeam() != caster.GetTeam();
            if (isEnemy)
                allEnemies.Add(fighter);
            // A nearby enemy goes into both enemy lists.
            if (fighter.GetPosition().IfCloserToTargetThan(caster.GetPosition(), NearbyDistance))
                (isEnemy ? nearbyEnemies : allies).Add(fighter);
        }
    }

    // --- effects on one fighter

    public Fighter? MonitorHeal() => Best(allies, ally =>
    {
        // An ally at 35 percent and poisoned needs 1 + 1 + 2 = 4, and gets 5 if nobody is lower.
        // The point for the lowest comes only after the test for 0, or a healthy side would be
        // healed too.
        var need = Points(Below(ally, Bad)) + Points(Below(ally, Hurt)) + Points(ally, POISON, 2);
        return need == 0 ? null : need + Points(IfLowest(ally));
    });

    public Fighter? MonitorPoison() => Best(allEnemies, enemy =>
    {
        if (!IfThreatens(enemy) || enemy.IfHasModifier(POISON))
            return null;
        // Behind a shield only an enemy under HEAL passes: weakness is 2 at most, so without the 2
        // for HEAL the sum stays below 3. A healthy one with both gets 1 + 2 - 2 = 1.
        var fitness = Weakness(enemy) + Points(enemy, HEAL, 2);
        if (enemy.IfHasModifier(SHIELD_INCREASE))
            return fitness < 3 ? null : fitness - 2;
        return fitness + Points(enemy, SHIELD_REDUCE, 2);
    });

    public Fighter? MonitorShieldIncrease() => Best(allies, ally =>
    {
        var fitness = Weakness(ally) + Points(ally, SHIELD_REDUCE, 2) + Points(ally, POISON, 2);
        // Two ways in: threatened and unshielded, or else poisoned and below 60 percent, even with
        // no enemy near or a shield already up. A poisoned ally at 50 percent gets 2 + 2 = 4 by
        // the first and 5 by the second.
        if (IfThreatened(ally) && !ally.IfHasModifier(SHIELD_INCREASE))
            return fitness;
        return ally.IfHasModifier(POISON) && Below(ally, Hurt) ? fitness + 1 : null;
    });

    public Fighter? MonitorShieldReduce() =>
        Weaken(SHIELD_REDUCE, enemy => Weakness(enemy) + Points(enemy, SHIELD_INCREASE, 2) + Points(enemy, POISON, 2));

    public Fighter? MonitorSpeedReduce() => Weaken(SPEED_REDUCE, enemy => Weakness(enemy) + Points(enemy, SPEED_INCREASE, 2));
    public Fighter? MonitorStrengthReduce() => Weaken(STRENGTH_REDUCE, enemy => 1 + Points(enemy, STRENGTH_INCREASE, 1));
    public Fighter? MonitorSpeedIncrease() => Boost(SPEED_INCREASE, SPEED_REDUCE);
    public Fighter? MonitorStrengthIncrease() => Boost(STRENGTH_INCREASE, STRENGTH_REDUCE);

    /// <summary>
    /// Leaves out enemies already under the effect, so the card does not go on merely lengthening
    /// it.
    /// </summary>
    Fighter? Weaken(ModifierType effect, Func<Fighter, int> fitness) =>
        Best(allEnemies, enemy => IfThreatens(enemy) && !enemy.IfHasModifier(effect) ? fitness(enemy) : null);

    /// <summary>
    /// An ally under the opposite effect scores 2 instead of 1, as the boost also drives that
    /// effect out.
    /// </summary>
    Fighter? Boost(ModifierType effect, ModifierType opposite) =>
        Best(allies, ally => IfThreatened(ally) && !ally.IfHasModifier(effect) ? 1 + Points(ally, opposite, 1) : null);

    // --- lightning, balls and the pull

    public Fighter? MonitorSpellLightningElectric() => Best(nearbyEnemies, enemy => Around(enemy, nearbyEnemies, SqrLeap));

    /// <summary>
    /// A caster below 50 percent gains 2, as much as two neighbours would bring.
    /// </summary>
    public Fighter? MonitorSpellLightningHeal() =>
        IfAnyScratched() ? Best(allies, ally => Around(ally, allies, SqrLeap) + OwnNeed(ally)) : null;

    public Fighter? MonitorSpellFireFall() => Best(nearbyEnemies, enemy =>
    {
        // An ally in the core counts twice. With two other enemies in the blast and one ally at a
        // squared distance of 2 the fitness is 2 - 2 = 0, which still passes; with the ally at 5
        // it is 1. A lone enemy with no ally near also passes with 0.
        var friendsHit = Around(enemy, allies, SqrBlast) + Around(enemy, allies, SqrBlastCore);
        var fitness = Around(enemy, nearbyEnemies, SqrBlast) - friendsHit;
        return fitness < 0 ? null : fitness;
    });

    public Fighter? MonitorSpellForceMassPull() => MonitorSpellFireFall();

    public Fighter? MonitorSpellHealFallBullet() => !IfAnyScratched() ? null : Best(allies, ally =>
    {
        // Enemies in the blast cost 1 each, or 2 if poisoned. The result may fall below zero and
        // still win, since only null rules a fighter out.
        var fitness = Points(ally, POISON, 1) + Around(ally, allies, SqrBlast) + Points(IfLowest(ally)) + OwnNeed(ally);
        foreach (var enemy in allEnemies)
            if (enemy.SqrDistanceTo(ally.GetPosition()) < SqrBlast)
                fitness -= 1 + Points(enemy, POISON, 1);
        return fitness;
    });

    // --- on a whole side

    public bool MonitorSpellMassHeal() =>
        allies.Sum(ally => Points(Below(ally, Scratched)) + Points(Below(ally, Halved)) * (ally == caster ? 2 : 1)) > 2;

    /// <summary>
    /// Those at 30 percent or more must outnumber the rest by two: three allies with one of them
    /// lost give 1 + 1 - 1 = 1, which is not enough.
    /// </summary>
    public bool MonitorSpellMassBuff() => allies.Sum(ally => Below(ally, Lost) ? -1 : 1) > 1;
    public bool MonitorSpellMassPoison() => nearbyEnemies.Count(enemy => !enemy.IfHasModifier(POISON)) >= 2;
    public bool MonitorSpellMassSpeedReduce() => MonitorSpellMassPoison();

    // --- their words

    static Fighter? Best(List<Fighter> candidates, Func<Fighter, int?> fitnessOf)
    {
        Fighter? best = null;
        var most = int.MinValue;
        foreach (var candidate in candidates)
        {
            // On a tie the earlier one stays: of 2, 3 and 3 the second wins.
            if (fitnessOf(candidate) is not { } fitness || fitness <= most)
                continue;
            best = candidate;
            most = fitness;
        }
        return best;
    }

    /// <summary>How many others of a list stand near to a fighter.</summary>
    static int Around(Fighter middle, List<Fighter> others, float sqrDistance)
    {
        // The middle one is left out even when it is in the list, so a fighter standing alone gets
        // 0.
        var count = 0;
        foreach (var other in others)
            if (other != middle && other.SqrDistanceTo(middle.GetPosition()) < sqrDistance)
                count++;
        return count;
    }

    static bool Below(Fighter fighter, int percent) => fighter.GetHealthInPercent() < percent;
    static int Points(bool holds) => holds ? 1 : 0;
    static int Points(Fighter fighter, ModifierType effect, int points) => fighter.IfHasModifier(effect) ? points : 0;
    static int Weakness(Fighter fighter) => Below(fighter, Hurt) ? 2 : 1;
    int OwnNeed(Fighter ally) => ally == caster && Below(ally, Halved) ? 2 : 0;
    bool IfThreatened(Fighter ally) => Around(ally, allEnemies, SqrThreat) > 0;
    bool IfThreatens(Fighter enemy) => Around(enemy, allies, SqrThreat) > 0;
    bool IfAnyScratched() => allies.Exists(ally => Below(ally, Scratched));
    /// <summary>
    /// Compares the float percentages, which tell apart two fighters within the same whole percent.
    /// All who share the lowest value count as lowest.
    /// </summary>
    bool IfLowest(Fighter ally) => !allies.Exists(other => other.GetHealthInPercentFloat() < ally.GetHealthInPercentFloat());
}
