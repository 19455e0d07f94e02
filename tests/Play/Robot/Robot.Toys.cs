using KAVRO.Framework;
using KAVRO.Toys;
using Chosen = KAVRO.Toys.PanelToyAttack.ToySelected;

namespace KAVRO.Play;

partial class Robot
{
    const float WaitForLineUp = 20;

    /// <summary>
    /// special Wand01: three friends against three monsters in the room before the camera, up to the moment in which the first
    /// friend begins that weapon's special attack. A fight that is still on is won first.
    /// </summary>
    void DoSpecial(Step step)
    {
        var weapon = Enum.Parse<TToyInventory>(step.OneOf(0, [.. Enum.GetValues<TToyInventory>().Where(ToyKinds.IfWeapon).Select(item => $"{item}")]));
        var selector = World.Find<GameFramework>()!.GetGameEngineBase().GetSelector();
        var module = selector.GetModule<ModuleToys>();
        var toys = selector.GetSettings<SettingsToys>();
        foreach (var monster in module.GetFightScene()?.enemies.GetToys() ?? [])
            monster.Damage(monster.GetHealth(), TToyHealthChangeAction.None);
        Reach(() => module.GetFightScene() == null);

        var friends = toys.GetToys(TToyTeam.Friends)[..3];
        var item = selector.GetSettings<SettingsToysInventory>().CreateToyInventory(weapon, weapon.GetSlotType(), 0);
        toys.AddToySmart(friends[0].AddToyInventory(item));
        module.RecreateToys(friends[0].toyIndex);
        var room = ObjectReferences.roomSettings!.GetClosestRoom()!.type;
        var monsters = Array.ConvertAll(ToyKinds.Monsters.PickRandomToArray(3), kind => toys.CreateToyMonster(kind, new()));
        toys.RoomOccupationAction(room, monsters);

        SettingsToys.FightSlot[] slots = [new(0, -0.5f), new(0, 0.5f), new(1, -0.5f)];
        World.Find<PanelToyAttack>()?.SetState(PanelToyAttack.State.Hidden, room.Parse());
        module.ActionFightStart(room.Parse(), LineUp(monsters), LineUp(friends));
        var fight = module.GetFightScene()!;
        Reach(() => fight.fightSceneState == FightSceneState.ReadyForFight);
        // on their front lines already, none of them loses a turn
        foreach (var team in (FightScene.Team[])[fight.friends, fight.enemies])
            foreach (var holder in team.holders)
                holder.toy.Node.Position += new Vector3(0.31f * team.moveSide, 0, 0);
        var hero = fight.friends.holders[0];
        hero.attackIncrementer = 2;
        Reach(() => hero.attackIncrementer == 0);

        Chosen[] LineUp(SettingsToys.Toy[] team) => [.. team.Select((toy, i) => new Chosen(slots[i], toy.toyIndex))];

        void Reach(Func<bool> holds) =>
            Await(holds, WaitForLineUp, () => $"the fight doesn't come to the special attack: {Skill.Whereabouts()}");
    }
}
