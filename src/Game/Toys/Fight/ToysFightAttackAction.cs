/*
 * Turns one attack into a list of hits, each with its target, amount, kind of change, delay and
 * effect; nothing is applied to a target here. FindTargets groups the enemies into lanes by Z,
 * takes the lane nearest to the attacker, and picks a target in it by X distance. An ordinary blow
 * yields that one hit, while a special one adds more according to the weapon. IfCanAttack is the
 * question to ask beforehand, and it changes the toy's state when the toy is stunned.
 */
using KAVRO.Services;
using static KAVRO.Services.TEffect;
using static KAVRO.Toys.ToysFightAttackAction.FightSceneLine.Sort;
using static KAVRO.Toys.TToyHealthChangeAction;
using static KAVRO.Toys.TToyInventory;
using Hit = KAVRO.Toys.ControllerToyBase.AttackActionHolder;

namespace KAVRO.Toys;

/// <summary>Whom an attack hits, when, and with what.</summary>
public static class ToysFightAttackAction
{
    /// <summary>
    /// Reaches are measured along X alone, because Z has already been settled by the choice of
    /// lane.
    /// </summary>
    const float MeleeReach = 2.1f;
    const float WandReach = 3.4f;
    /// <summary>
    /// Larger than the other reaches by far, so that in practice the distance test lets through
    /// whoever stands in the lane.
    /// </summary>
    const float AnyReach = 999;
    const float LaneWidth = 0.2f;
    const float BlowDelay = 0.2f;
    const float SpecialDelay = 0.4f;
    const float PoisonShare = 0.3f;
    const float SmallEffect = 0.25f;
    const float MiddleEffect = 0.5f;
    const int HitSounds = 8;

    /// <summary>
    /// Effect of the first hit for these weapons; a weapon that isn't listed gets ToyHitEffect13,
    /// so a new one works without an entry.
    /// </summary>
    static readonly Dictionary<TToyInventory, TEffect> mainEffects = new()
    {
        [Wand01] = ToyHitFelExplosion,
        [Wand05] = ToyHitDiabolicExplosion,
        [Wand07] = ToyHitSandExplosion,
        [Wand09] = ToyHitMysticExplosion,
        [Wand10] = ToyHitDeathExplosion,
        [Sword03] = ToyHitEffect1,
        [Sword04] = ToyHitEffect2,
        [Sword05] = ToyHitEffect3,
        [Sword09] = ToyHitEffect4,
        [Shield02] = ToyHitEffect5,
        [Shield03] = ToyHitEffect9,
        [Shield06] = ToyHitEffect10,
        [Shield09] = ToyHitEffect11,
    };

    /// <summary>The toys of one side that stand in one lane, as the attacker <paramref name="toyMain"/> sees them.</summary>
    public sealed record FightSceneLine(ControllerToyBase toyMain, float lineZ, int toysMoveSide, List<ControllerToyBase> toys)
    {
        /// <summary>From the one that stands farthest back.</summary>
        public enum Sort { ByDistX }

        /// <summary>Among those in reach, in that order.</summary>
        public ControllerToyBase? FindToy(int index, Sort sort, float maxDistX, params ControllerToyBase[] exceptToys) => toys
            .Where(toy => !exceptToys.Contains(toy) && MathF.Abs(toyMain.Node.Position.X - toy.Node.Position.X) <= maxDistX)
            .OrderBy(toy => toy.Node.Position.X * toysMoveSide)
            .ElementAtOrDefault(index);
    }

    /// <summary>A stunned toy spends its turn on coming round.</summary>
    public static bool IfCanAttack(ControllerToyBase toy)
    {
        if (!toy.IfStanned())
            return true;
        // The question itself ends the stun, so ask once a turn: a second call could let the toy
        // attack in the turn it should lose.
        toy.ResetStan();
        return false;
    }

    /// <summary>
    /// Friends and enemies are the attacker's. With nobody in reach there is no hit, no sound, and its weakness stays.
    /// </summary>
    public static Hit[] FindTargets(ControllerToyBase toy, bool isSpecial, ControllerToyBase[] friendsList,
        ControllerToyBase[] enemiesList, int friendsMoveSide, int enemiesMoveSide, bool isTutorialMode)
    {
        var enemyLines = GetLines(toy, enemiesList, enemiesMoveSide);
        var line = FindFightSceneLineClosest(toy, enemyLines);
        // The nearest lane alone is searched: if nobody there is in reach the attack comes to
        // nothing, even when another lane has someone closer along X. With the attacker at X 0 and
        // enemies at 1 and 2, both within 2.1, a move side of 1 picks the one at 1, and -1 the one
        // at 2.
        if (line?.FindToy(0, ByDistX, toy.IfCanAttackRanged() ? WandReach : MeleeReach) is not { } target)
            return [];

        var damage = toy.GetStrength();
        if (toy.ModifierHas(TToyModifier.AttackReduce))
        {
            // Used up only now that there is a target. The halving drops the fraction, so 7
            // becomes 3, and the heals, fire and poison below are reckoned from the halved value.
            toy.ModifierRemove(TToyModifier.AttackReduce);
            damage /= 2;
        }
        var delay = isSpecial ? SpecialDelay : BlowDelay;
        // Adds a random step to the first sound, so the hit sounds must stay next to each other in
        // MusicType.
        if (!isTutorialMode)
            ManagerMusic.Play(MusicType.toy_hit_default_1 + Chance.Int(HitSounds), delayExtra: delay);

        var weapon = toy.GetToyInventoryWeapon();
        // A wand gives 1 and anything else 0.5; a special attack adds 0.5 if IfWeapon holds, so a
        // wand for which it does reaches 1.5.
        var scale = (weapon.IfWand() ? 1 : 0.5f) + (isSpecial && weapon.IfWeapon() ? 0.5f : 0);
        var mainEffect = mainEffects.GetValueOrDefault(weapon, ToyHitEffect13);
        // The plain hit comes first in the list, and special attacks add to it rather than replace
        // it.
        List<Hit> hits = [new(target, damage, isSpecial, Damage, delay, mainEffect, scale)];
        if (!isSpecial)
            return [.. hits];

        // Null when the enemies all stand in one lane; the cases below then pass a null target,
        // which Add skips.
        var otherLine = FindFightSceneLineClosest(toy, enemyLines, line);
        switch (weapon)
        {
            // The friend is drawn from the whole list, whatever his lane or distance. The heal
            // comes at 0.4 + 0.25 = 0.65, after the blow at 0.4.
            case Wand01:
                Add(friendsList.PickRandom(), Heal, damage, ToyHitAOE_HealRay, MiddleEffect, later: 0.25f);
                break;
            case Wand05:
                Add(enemiesList.PickRandom(), DamageFire, damage, ToyHitAOE_Fire, MiddleEffect, later: 0.25f);
                break;
            case Wand07:
                Add(enemiesList.PickRandom(), Stan, 0, ToyHitAOE_Whirlwind, SmallEffect);
                break;
            case Wand09:
                Add(friendsList.PickRandom(), Protection1, 0, ToyHitAOE_Cold, SmallEffect);
                break;
            case Wand10:
                Add(enemiesList.PickRandom(), AttackReduce1, 0, ToyHitAOE_Cold, SmallEffect);
                break;
            // Strikes a second lane as well, but with melee reach, so the extra hit is dropped if
            // nobody there is near enough.
            case Sword03:
                Add(otherLine?.FindToy(0, ByDistX, MeleeReach), Damage, damage, TEffect.None, scale);
                break;
            case Sword04:
                Add(line.FindToy(1, ByDistX, WandReach), Damage, damage, TEffect.None, scale);
                break;
            case Sword05:
                Add(target, Stan, 0, ToyHitAOE_Whirlwind, SmallEffect);
                break;
            case Sword09:
                // Three doses follow the blow at 0.65, 1.15 and 1.65. The cast drops the fraction:
                // damage 15 gives 4 a dose, 12 in all, and damage 3 gives doses of 0. The smog
                // goes with the first dose, so it isn't shown three times over.
                var dose = (int)(damage * PoisonShare);
                Add(target, Poison, dose, ToyHitAOE_DeathSmog, SmallEffect, later: 0.25f);
                Add(target, Poison, dose, TEffect.None, SmallEffect, later: 0.75f);
                Add(target, Poison, dose, TEffect.None, SmallEffect, later: 1.25f);
                break;
            case Shield02:
                Add(target, DamageFire, damage / 2, ToyHitAOE_Fire, MiddleEffect, later: 0.1f);
                break;
            case Shield03:
                Add(toy, Heal, damage, ToyHitAOE_HealRay, MiddleEffect, later: 0.1f);
                break;
            case Shield06:
                Add(toy, Protection1, 0, ToyHitAOE_Cold, SmallEffect);
                // Lanes of friends are needed for this shield alone, so they are built here and
                // not at the top.
                var neighbour = FindNeighbour(toy, GetLines(toy, friendsList, friendsMoveSide));
                Add(neighbour, Protection1, 0, ToyHitAOE_Cold, SmallEffect);
                break;
            case Shield09:
                Add(target, AttackReduce1, 0, ToyHitAOE_Cold, SmallEffect);
                Add(otherLine?.FindToy(0, ByDistX, AnyReach), AttackReduce1, 0, ToyHitAOE_Cold, scale);
                break;
        }
        return [.. hits];

        // Delays are counted from that of the blow, so changing SpecialDelay moves the extra hits
        // along with it. A null target means that nobody fits, and adds nothing.
        void Add(
            ControllerToyBase? whom, TToyHealthChangeAction action, int amount, TEffect effect, float size, float later = 0)
        {
            if (whom != null)
                hits.Add(new(whom, amount, isSpecial, action, delay + later, effect, size));
        }
    }

    /// <summary>A comrade in the next lane, else one in its own.</summary>
    static ControllerToyBase? FindNeighbour(ControllerToyBase toy, FightSceneLine[] lines) =>
        FindFightSceneLineClosest(toy, lines) is { } own
            ? FindFightSceneLineClosest(toy, lines, own)?.FindToy(0, ByDistX, AnyReach) ?? own.FindToy(0, ByDistX, AnyReach, toy)
            : null;

    /// <summary>Of two that are as near, the first.</summary>
    public static FightSceneLine? FindFightSceneLineClosest(
        ControllerToyBase toy, FightSceneLine[] lines, params FightSceneLine[] exceptLines) =>
        lines.Except(exceptLines).MinBy(line => MathF.Abs(toy.Node.Position.Z - line.lineZ));

    /// <summary>
    /// A lane keeps the Z of the first toy put in it, and others join by their distance from that
    /// one. With Z 1.0, 1.15 and 1.3, the second joins the first, but the third opens a lane of its
    /// own, being 0.3 away. The order of the given toys can therefore change the grouping.
    /// </summary>
    static FightSceneLine[] GetLines(ControllerToyBase attacker, ControllerToyBase[] side, int moveSide)
    {
        var lines = new List<FightSceneLine>();
        foreach (var toy in side)
        {
            var z = toy.Node.Position.Z;
            if (lines.Find(line => MathF.Abs(line.lineZ - z) < LaneWidth) is { } known)
                known.toys.Add(toy);
            else
                lines.Add(new(attacker, z, moveSide, [toy]));
        }
        // Sorted so that, of two lanes equally near, the search takes the one with the lower Z,
        // whatever the order of the toys.
        return [.. lines.OrderBy(line => line.lineZ)];
    }
}
