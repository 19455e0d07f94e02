/*
 * Collects what each team's spells, bullets and kills have done. Every report is booked to the
 * team that acted; the target's team only decides between the ally and the opposite counter.
 * Bullet and spell reports meet in CountDamage and CountHeal, which keep the totals, while bullets
 * also have counters of their own. Other kinds of bullet, spell or modifier than those named in
 * the checks are passed over without an error.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>What the spells of each team have done, over all matches since the game was started.</summary>
public sealed partial class BattleStatisticObject
{
    /// <summary>Who is healed at so many percent of its health, or less, counts as rescued.</summary>
    const int RescuePercent = 14;
    const float StreakSeconds = 2;

    static readonly PerStart<BattleStatisticObject> instance = new(() => new());
    Stats team1 = new(1);
    Stats team2 = new(2);

    public static BattleStatisticObject GetInstance() => instance.Value;
    /// <summary>
    /// Any number other than 1 gives the second team.
    /// </summary>
    public Stats GetStats(int team) => team == 1 ? team1 : team2;

    public void ResetStatistics()
    {
        // The objects are replaced, not cleared, so a Stats fetched earlier keeps its old numbers
        // and gets no new ones.
        team1 = new(1);
        team2 = new(2);
    }

    public void AddDamage(BulletType bulletType, int ownerTeam, int targetTeam, int damage)
    {
        if (bulletType != BulletType.FALL_FIRE_BULLET)
            return;
        var stats = GetStats(ownerTeam);
        // Bullet damage lands in two places: 30 on an opponent adds 30 to oppositeDamageTotal and
        // 30 to oppositeDamageByFallBullet.
        CountDamage(ownerTeam, targetTeam, damage);
        if (ownerTeam == targetTeam)
            stats.allyDamageByFallBullet += damage;
        else
            stats.oppositeDamageByFallBullet += damage;
    }

    public void AddDamage(SpellType spellType, int ownerTeam, int targetTeam, int damage)
    {
        // Only these spells count, and they go into the totals alone, so a total less its bullet
        // counter is the share of the spells.
        if (spellType is SpellType.FORCE_MASS_PULL or SpellType.MASS_POISON or SpellType.LIGHTNING_ELECTRIC)
            CountDamage(ownerTeam, targetTeam, damage);
    }

    void CountDamage(int ownerTeam, int targetTeam, int damage)
    {
        if (ownerTeam == targetTeam)
            GetStats(ownerTeam).allyDamageTotal += damage;
        else
            GetStats(ownerTeam).oppositeDamageTotal += damage;
    }

    public void AddHeal(BulletType bulletType, int ownerTeam, int targetTeam, int heal, int prevHealthPercent)
    {
        if (bulletType != BulletType.FALL_HEAL_BULLET)
            return;
        var stats = GetStats(ownerTeam);
        CountHeal(ownerTeam, targetTeam, heal, prevHealthPercent);
        if (ownerTeam == targetTeam)
            stats.allyHealByFallBullet += heal;
        else
            stats.oppositeHealByFallBullet += heal;
    }

    public void AddHeal(SpellType spellType, int ownerTeam, int targetTeam, int heal, int prevHealthPercent)
    {
        if (spellType is SpellType.LIGHTNING_HEAL or SpellType.MASS_HEAL)
            CountHeal(ownerTeam, targetTeam, heal, prevHealthPercent);
    }

    void CountHeal(int ownerTeam, int targetTeam, int heal, int prevHealthPercent)
    {
        var stats = GetStats(ownerTeam);
        if (ownerTeam != targetTeam)
        {
            stats.oppositeHealTotal += heal;
            return;
        }
        stats.allyHealTotal += heal;
        // The percentage is the one from before the heal: 14 counts as a rescue, 15 does not.
        // Heals on the other team have returned above and never count.
        if (prevHealthPercent <= RescuePercent)
            stats.allyRescued++;
    }

    public void AddBulletShotInfo(BulletType bulletType, int ownerTeam, int damage)
    {
        // Shots are recorded without a target, apart from the damage and heal totals. For a heal
        // bullet, the damage argument holds the amount healed.
        var stats = GetStats(ownerTeam);
        if (bulletType == BulletType.FALL_HEAL_BULLET)
            Record(stats.healBulletsShots, ref stats.healBulletsShotMinDamage, ref stats.healBulletsShotMaxDamage);
        else if (bulletType == BulletType.FALL_FIRE_BULLET)
            Record(stats.damageBulletsShots, ref stats.damageBulletsShotMinDamage, ref stats.damageBulletsShotMaxDamage);

        void Record(List<int> shots, ref int least, ref int most)
        {
            shots.Add(damage);
            least = Math.Min(least, damage);
            most = Math.Max(most, damage);
        }
    }

    public void RemoveModifier(int ownerTeam, int targetTeam, ModifierType modifierType)
    {
        var stats = GetStats(ownerTeam);
        // Removing a bad modifier helps its bearer and removing a good one harms it, so the four
        // counters keep both the side and the kind apart for IfRemovedModdifiersRelevantStateGood.
        var isAlly = ownerTeam == targetTeam;
        switch (modifierType)
        {
            case ModifierType.POISON or ModifierType.SPEED_REDUCE or ModifierType.SHIELD_REDUCE or ModifierType.CONFUSION:
                (isAlly ? ref stats.allyRemovedBadModdifiers : ref stats.oppositeRemovedBadModdifiers)++;
                break;
            case ModifierType.SPEED_INCREASE or ModifierType.SHIELD_INCREASE:
                (isAlly ? ref stats.allyRemovedGoodModdifiers : ref stats.oppositeRemovedGoodModdifiers)++;
                break;
        }
    }

    /// <summary>A streak is counted from its first kill.</summary>
    public void KilledInfo(int ownerTeam, int targetTeam)
    {
        var stats = GetStats(ownerTeam);
        // Killing a teammate neither adds to a streak nor breaks it.
        if (ownerTeam == targetTeam)
        {
            stats.allyKillCount++;
            return;
        }
        // Later kills don't prolong the 2 seconds: after kills at 0 and 1.5, one at 2.5 starts a
        // new streak.
        if (stats.lastKillTimer.IfReady())
        {
            stats.lastKillTimer.Wait(StreakSeconds);
            stats.tempKillCount = 0;
        }
        stats.kills++;
        stats.tempKillCount++;
        stats.maxKillsCount = Math.Max(stats.maxKillsCount, stats.tempKillCount);
        // Four kills within one streak add 1 to doubleKillsCount, at the second kill, and 2 to
        // multyKillsCount, at the third and fourth; maxKillsCount becomes at least 4.
        if (stats.tempKillCount == 2)
            stats.doubleKillsCount++;
        else if (stats.tempKillCount > 2)
            stats.multyKillsCount++;
    }
}
