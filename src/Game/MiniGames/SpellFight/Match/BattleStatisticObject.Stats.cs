/*
 * Holds one team's raw counters and works out averages and shares from them on demand. The outer
 * class does all the counting, and nothing derived is stored, so the results always fit the
 * present counters.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class BattleStatisticObject
{
    /// <summary>One team's counters. "Ally" is a target of this team, "opposite" one of the other.</summary>
    public sealed class Stats(int team)
    {
        public int oppositeDamageTotal;
        public int oppositeHealTotal;
        public int allyDamageTotal;
        public int allyHealTotal;
        public int allyRescued;
        public int kills;
        public int doubleKillsCount;
        public int multyKillsCount;
        public int maxKillsCount;
        public int allyKillCount;
        public int allyRemovedBadModdifiers;
        public int allyRemovedGoodModdifiers;
        public int oppositeRemovedBadModdifiers;
        public int oppositeRemovedGoodModdifiers;
        public readonly List<int> damageBulletsShots = [];
        public int damageBulletsShotMinDamage;
        public int damageBulletsShotMaxDamage;
        public readonly List<int> healBulletsShots = [];
        public int healBulletsShotMinDamage;
        public int healBulletsShotMaxDamage;
        public int oppositeDamageByFallBullet;
        public int oppositeHealByFallBullet;
        public int allyDamageByFallBullet;
        public int allyHealByFallBullet;
        /// <summary>
        /// This timer and tempKillCount are working state for KilledInfo. Being internal, they stay
        /// out of ToString, which finds public fields only.
        /// </summary>
        internal readonly KAVRO_Timer lastKillTimer = new();
        internal int tempKillCount;

        public int GetHealBulletAvg() => Average(healBulletsShots);
        public int GetDamageBulletAvg() => Average(damageBulletsShots);
        /// <summary>
        /// Healing is wasted on the other team, whereas damage is wasted on the own one, so the two
        /// sides swap places between this and GetAllyDamagePercent.
        /// </summary>
        public int GetOppositeHealPercent() => Waste(oppositeHealTotal, allyHealTotal);
        public int GetAllyDamagePercent() => Waste(allyDamageTotal, oppositeDamageTotal);
        public int GetOppositeHealPercentByFallBullet() => Waste(oppositeHealByFallBullet, allyHealByFallBullet);
        public int GetAllyDamagePercentByFallBullet() => Waste(allyDamageByFallBullet, oppositeDamageByFallBullet);

        /// <summary>
        /// Both comparisons are strict, so a team that has removed nothing gets false. Removing 3
        /// bad and 1 good from allies, and 2 good and 0 bad from opponents, gives true.
        /// </summary>
        public bool IfRemovedModdifiersRelevantStateGood() =>
            allyRemovedGoodModdifiers < allyRemovedBadModdifiers
            && oppositeRemovedBadModdifiers < oppositeRemovedGoodModdifiers;

        /// <summary>
        /// Whole-number division drops the rest: shots of 10 and 15 average 12. The check for an
        /// empty list avoids dividing by zero.
        /// </summary>
        static int Average(List<int> shots) => shots.Count == 0 ? 0 : shots.Sum() / shots.Count;

        /// <summary>0 when nothing went to the wrong side, 100 when half of it did, 200 when all.</summary>
        static int Waste(int wrong, int right) =>
            wrong == 0 ? 0
            : wrong < right ? wrong * 100 / right
            : 200 - right * 100 / wrong;

        /// <summary>
        /// Reflection picks up each public int field, so a new counter shows up by itself and
        /// renaming one changes the text. The shot lists are left out by their type.
        /// </summary>
        public override string ToString() => string.Join('\n',
        [
            $"team: {team}",
            .. from counter in typeof(Stats).GetFields()
               where counter.FieldType == typeof(int)
               select $"{counter.Name}: {counter.GetValue(this)}",
            $"{nameof(GetHealBulletAvg)}: {GetHealBulletAvg()}",
            $"{nameof(GetDamageBulletAvg)}: {GetDamageBulletAvg()}",
            $"{nameof(GetOppositeHealPercent)}: {GetOppositeHealPercent()}",
            $"{nameof(GetAllyDamagePercent)}: {GetAllyDamagePercent()}",
            $"{nameof(GetOppositeHealPercentByFallBullet)}: {GetOppositeHealPercentByFallBullet()}",
            $"{nameof(GetAllyDamagePercentByFallBullet)}: {GetAllyDamagePercentByFallBullet()}",
            $"{nameof(IfRemovedModdifiersRelevantStateGood)}: {IfRemovedModdifiersRelevantStateGood()}",
        ]);
    }
}
