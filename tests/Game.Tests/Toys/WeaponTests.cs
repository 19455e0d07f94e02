/*
 * Checks attacks from the choice of targets to the end of whole fights. FindTargets only returns a
 * list of hits, each with target, action, damage and delay; AttackAction plays such a list, and
 * the handler that Show has attached applies each hit through DamageAction. The small cases place
 * models by hand with Stand and call one of these steps. The last two run a FightScene frame by
 * frame, where a call of Fight must be followed by a frame for the toys to move.
 */
using KAVRO.Toys;
using static KAVRO.Toys.TToyInventory;

namespace KAVRO.Tests.Toys;

public class WeaponTests : ToyTest
{
    /// <summary>
    /// Gives each model the name under which the expected texts know it.
    /// </summary>
    readonly Dictionary<ControllerToyBase, string> names = [];

    ControllerToyBase Stand(string name, float x, float z, TToyInventory weapon = None)
    {
        var toy = Show(weapon == None ? Friend() : Friend(0, weapon), x, z);
        // Replaces the strength that Show worked out from toy and weapon, so the damage in the
        // expected texts is the same 15 whatever the toy holds.
        toy.SetStrength(15);
        names[toy] = name;
        return toy;
    }

    /// <summary>
    /// The hits are only looked for here; nothing is hurt until a test hands them to AttackAction.
    /// </summary>
    static ControllerToyBase.AttackActionHolder[] Attack(ControllerToyBase toy, bool isSpecial, ControllerToyBase[] own, params ControllerToyBase[] foes) =>
        ToysFightAttackAction.FindTargets(toy, isSpecial, own, foes, -1, 1, isTutorialMode: true);

    /// <summary>In the hero's lane stand "front" and behind it "back", in the next lane "side" and the hero's "mate".</summary>
    [Theory]
    [InlineData(Wand01, "back Damage 15 0.4 FelExplosion 1.5; (hero|mate) Heal 15 0.65 AOE_HealRay 0.5")]
    [InlineData(Wand05, "back Damage 15 0.4 DiabolicExplosion 1.5; (front|back|side) DamageFire 15 0.65 AOE_Fire 0.5")]
    [InlineData(Wand07, "back Damage 15 0.4 SandExplosion 1.5; (front|back|side) Stan 0 0.4 AOE_Whirlwind 0.25")]
    [InlineData(Wand09, "back Damage 15 0.4 MysticExplosion 1.5; (hero|mate) Protection1 0 0.4 AOE_Cold 0.25")]
    [InlineData(Wand10, "back Damage 15 0.4 DeathExplosion 1.5; (front|back|side) AttackReduce1 0 0.4 AOE_Cold 0.25")]
    [InlineData(Sword03, "front Damage 15 0.4 Effect1 1; side Damage 15 0.4 None 1")]
    [InlineData(Sword04, "front Damage 15 0.4 Effect2 1; front Damage 15 0.4 None 1")]
    [InlineData(Sword05, "front Damage 15 0.4 Effect3 1; front Stan 0 0.4 AOE_Whirlwind 0.25")]
    [InlineData(Sword09, "front Damage 15 0.4 Effect4 1; front Poison 4 0.65 AOE_DeathSmog 0.25; front Poison 4 1.15 None 0.25; front Poison 4 1.65 None 0.25")]
    [InlineData(Shield02, "front Damage 15 0.4 Effect5 1; front DamageFire 7 0.5 AOE_Fire 0.5")]
    [InlineData(Shield03, "front Damage 15 0.4 Effect9 1; hero Heal 15 0.5 AOE_HealRay 0.5")]
    [InlineData(Shield06, "front Damage 15 0.4 Effect10 1; hero Protection1 0 0.4 AOE_Cold 0.25; mate Protection1 0 0.4 AOE_Cold 0.25")]
    [InlineData(Shield09, "front Damage 15 0.4 Effect11 1; front AttackReduce1 0 0.4 AOE_Cold 0.25; side AttackReduce1 0 0.4 AOE_Cold 1")]
    [InlineData(None, "front Damage 15 0.4 Effect13 0.5")]
    public void Each_weapon_has_its_special_attack(TToyInventory weapon, string expected)
    {
        // The foes stand towards negative x. "front" is 1.9 from the hero, "back" 1.25 behind it,
        // and the next lane lies 1.25 to the side.
        ControllerToyBase[] own = [Stand("hero", 0, 0, weapon), Stand("mate", 0, 1.25f)];
        ControllerToyBase[] foes = [Stand("side", -1.9f, 1.25f), Stand("front", -1.9f, 0.1f), Stand("back", -3.15f, 0)];
        // Each hit becomes "who action damage delay effect scale", with "ToyHit" cut out of the
        // effect's name. Sword09 for example gives one blow at 0.4 and then three poisonings of 4,
        // half a second apart, at 0.65, 1.15 and 1.65.
        var hits = Attack(own[0], isSpecial: true, own, foes).Select(hit =>
            $"{names[hit.toy]} {hit.tToyHealthChangeAction} {hit.damage} {hit.delay:0.##} {$"{hit.hitEffect}".Replace("ToyHit", "")} {hit.hitEffectScale}");
        // The expected text is a pattern, because some specials may strike any one of several
        // toys, as in (front|back|side). The anchors make an additional hit fail.
        Assert.Matches($"^{expected}$", string.Join("; ", hits));
        // The plain attack is one hit after 0.2 seconds with each of the weapons.
        Assert.Equal(0.2f, Assert.Single(Attack(own[0], isSpecial: false, own, foes)).delay);
    }

    [Fact]
    public void Only_the_nearest_lane_is_looked_at_and_nobody_out_of_reach_is_hit()
    {
        var hero = Stand("hero", 0, 0, Sword03);
        var far = Stand("far", -2.2f, -0.5f);
        var near = Stand("near", -1, 0.5f);
        // Both foes stand half a unit beside the hero, on different sides. With "far" in the list
        // its lane is the one looked at, and at 2.2 it can't be reached; "near" is left alone
        // although the next line shows that it can be hit.
        Assert.Empty(Attack(hero, isSpecial: true, [hero], near, far));
        Assert.Equal(near, Assert.Single(Attack(hero, isSpecial: true, [hero], near)).toy);
    }

    [Theory]
    [InlineData(-3, false)]
    [InlineData(-1.9f, true)]
    public void Only_a_blow_that_finds_somebody_is_heard_and_spends_the_mark(float x, bool finds)
    {
        // The mark is put on before the targets are looked for, because FindTargets itself spends
        // it, and only if it returns a hit. The foe at 3 is out of reach and leaves both the mark
        // and the silence; the one at 1.9 ends both.
        var hero = Stand("hero", 0, 0);
        hero.ModifierAdd(Models.CreateToyModifier(TToyModifier.AttackReduce, default)!);
        var hits = ToysFightAttackAction.FindTargets(
            hero, isSpecial: false, [hero], [Stand("foe", x, 0)], -1, 1, isTutorialMode: false);
        // Gives the sound time to start, and a spent mark time to go.
        Seconds(0.25);
        Assert.Equal(finds, hits.Length > 0);
        Assert.Equal(finds, World.All<Voice>().Exists(voice => voice.Playing));
        Assert.Equal(!finds, hero.ModifierHas(TToyModifier.AttackReduce));
    }

    /// <summary>
    /// The first hit meets the hero's mark and the foe's: 15 is halved twice and rounded down,
    /// which takes 3 and leaves 97. The second takes the full 15 and leaves 82, so a second
    /// Protection put on the same toy doesn't last for another hit.
    /// </summary>
    [Fact]
    public void Each_mark_halves_one_hit_which_lands_after_its_delay()
    {
        var hero = Stand("hero", 0, 0);
        var foe = Stand("foe", -1.9f, 0);
        hero.ModifierAdd(Models.CreateToyModifier(TToyModifier.AttackReduce, default)!);
        foe.ModifierAdd(Models.CreateToyModifier(TToyModifier.Protection, default)!);
        foe.ModifierAdd(Models.CreateToyModifier(TToyModifier.Protection, default)!);
        foreach (var (before, after) in new[] { (100, 97), (97, 82) })
        {
            hero.AttackAction(Attack(hero, isSpecial: false, [hero], foe), isSpecial: false);
            // The plain hit has a delay of 0.2, so health is read once before it, at 0.15, and
            // once after it, at 0.25.
            Seconds(0.15);
            Assert.Equal(before, foe.GetHealth());
            Seconds(0.1);
            Assert.Equal(after, foe.GetHealth());
        }
        Seconds(0.5);
        Assert.Empty(World.All<ControllerToyModifierBase>());
    }

    [Fact]
    public void A_stunned_toy_loses_one_turn_and_a_fallen_one_is_not_healed()
    {
        var toy = Stand("toy", 0, 0);
        // The toy hits itself, which is enough to see what an action does to its target. No
        // effects manager is passed, as no effect is asked for.
        void Hit(TToyHealthChangeAction action, int amount) => ToysFightDamageAction.DamageAction(toy, toy, amount, action, default, null!, 1, Models);
        Hit(TToyHealthChangeAction.Stan, 0);
        // Asking uses up the stun, so the order of the two calls matters: the first says no and
        // the second yes.
        Assert.Equal([false, true], new[] { ToysFightAttackAction.IfCanAttack(toy), ToysFightAttackAction.IfCanAttack(toy) });
        // Healing stops at the full 100, damage stops at 0, and from 0 healing does nothing more.
        Hit(TToyHealthChangeAction.Heal, 30);
        Assert.Equal(100, toy.GetHealth());
        Hit(TToyHealthChangeAction.Damage, 130);
        Hit(TToyHealthChangeAction.Heal, 30);
        Assert.Equal(0, toy.GetHealth());
    }

    [Fact]
    public void A_model_from_the_pool_has_nothing_of_its_former_life()
    {
        var first = Show(Friend(0, SkinBear, Wand01, Minihat));
        first.SetSide(ControllerToyBase.Side.ToLeft);
        first.DeathAction();
        // The death is given a second to play, so that it has changed the model before Destroy
        // hands it back to the pool.
        Seconds(1);
        first.Destroy();
        var second = Show(Friend(0, Sword05));
        // Without this the rest would prove nothing, since a new model has no former life.
        Assert.Same(first, second);
        Assert.Equal(new(ControllerToyBase.HomeScale), second.Node.LocalScale);
        // Single also fails if the skin, the wand or the hat of the first toy is still in the
        // scene.
        Assert.Equal(Sword05, Assert.Single(World.All<ControllerToyInventoryBase>()).GetTToyInventory());
    }

    [Fact]
    public void A_team_closes_up_in_file_except_for_a_toy_that_keeps_its_place()
    {
        static FightToyHolder Holder(ControllerToyBase toy) => new(toy, new(0, 0));
        var keeper = Holder(Stand("keeper", 4, 1.25f));
        // This behaviour is what lets the toy stay at 4 while the others advance.
        keeper.fightBehavior = FightToyHolder.FightBehavior.MoveToOpponentWall;
        List<FightToyHolder> friends = [Holder(Stand("front", 2, 0)), Holder(Stand("back", 5, 0)), keeper];
        var fight = new FightScene(TRoom.Kitchen, default, [Holder(Stand("foe", -4, 0))], friends);
        for (var frame = 0; frame < 90; frame++)
        {
            fight.Fight();
            Frames(1);
        }
        // Foe and front friend walk towards each other from 6 apart and stop at 2.2 - 0.3 = 1.9,
        // the distance of a blow. The one behind follows to 1.25 from the front one: -0.3 + 1.25 =
        // 0.95.
        Assert.Equal(-2.2f, fight.enemies.holders[0].toy.Node.Position.X, 0.001f);
        Assert.Equal(-0.3f, friends[0].toy.Node.Position.X, 0.001f);
        Assert.Equal(0.95f, friends[1].toy.Node.Position.X, 0.1f);
        Assert.Equal(4, keeper.toy.Node.Position.X);
    }

    /// <summary>Any friends in any arms against any wave, on any slots.</summary>
    [Fact]
    public void Every_fight_ends()
    {
        const int fights = 25;
        const int longestFrames = 300 * 60;
        TToyInventory[] weapons = [.. SettingsToysInventory.GetAvailableItems(TToyInventorySlotType.Weapon0)];
        for (var seed = 0; seed < fights; seed++)
        {
            // Team, weapons and wave all follow from the seed, so a failure can be repeated with
            // the number in its message.
            Chance.Seed(seed);
            // Friends and the remembered strength of the seed before would otherwise have a say in
            // how strong this wave is.
            Array.ForEach(Toys.GetToys(TToyTeam.Friends), Toys.RemoveToy);
            Toys.Delete(SettingsToys.Key.ToysStrengthPrevMedian);
            SettingsToys.Toy[] friends = [.. Enumerable.Range(0, Chance.Int(1, 7)).Select(_ => Friend(Chance.Int(5), Chance.Of(weapons)))];
            // The friends are already stored here, so the wave is measured against them.
            var fight = new FightScene(TRoom.Nursery, default, LineUp(Toys.GenerateEnemiesMonster(Assets)), LineUp(friends));
            fight.SendToSlots();
            var isLinedUp = false;
            for (var frame = 0; !fight.IfDecided(); frame++)
            {
                Assert.True(frame < longestFrames, $"The fight of seed {seed} doesn't end");
                // Once the teams have lined up this stays true, also when the fight later moves
                // toys off their places.
                if (isLinedUp |= fight.IfLinedUp())
                    fight.Fight();
                Frames(1);
                Told.Clear();
            }
            Array.ForEach(Models.FindToysAll(), toy => toy.Destroy());
        }

        List<FightToyHolder> LineUp(SettingsToys.Toy[] team)
        {
            // Slots given to the team before are freed first, so each team chooses from the same
            // ones. Zip ends with the shorter list: a toy without a slot gets no model.
            Toys.DeleteFightSlots(TToyTeam.Friends, TRoom.Nursery);
            return [.. team.Zip(Toys.GetFightSlots(TToyTeam.Friends, TRoom.Nursery).slots, (toy, slot) => new FightToyHolder(Show(toy), slot))];
        }
    }
}
