using KAVRO.Framework;
using KAVRO.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>A room that monsters hold: attacks until it is free. Lining the toys up is a skill of its own.</summary>
[Skill(SkillLayer.Game)]
sealed class ToyFightSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.ToyAttack;

    static bool IsFighting => ObjectReferences.toysAttackManager?.IsFighting == true;

    /// <summary>A beginner can't slide: his only way out of a held room is to win it back.</summary>
    public static bool MustFight => Saved.Get<Progression.SettingsLevel>().GetCurrentLevel() == 1;

    /// <summary>A guest doesn't wait for toys that rest: he goes home.</summary>
    public override void Play()
    {
        if (IsOpen<PanelGuestMain>() && Resting() == Friends())
            Leave();
        else
            Hands.Rest(Hands.Tap("PanelToyAttack/buttonAttack") ? 1 : 0.3f);
    }

    /// <summary>Towards the yard. While a hand points at the fight there are no arrows, but one can slide.</summary>
    public override void Leave()
    {
        if (MustFight)
            Hands.Tap("PanelToyAttack/buttonAttack");
        else if (!IsFighting && !Hands.Tap("PanelGuestMain/closeButton") && !Hands.Tap("PanelToyAttack/buttonRightRoom"))
            Hands.Drag(new Vector2(0.85f, 0.6f) * Screen.Size, new Vector2(0.15f, 0.6f) * Screen.Size, 0.2f);
        Hands.Rest(2);
    }

    static SettingsToys Toys => Saved.Get<SettingsToys>();

    [Number("fighting")]
    static int Fighting() => IsFighting ? 1 : 0;

    [Number("monsters")]
    public static int Monsters(TRoom room) => Toys.GetToys(TToyTeam.Enemies, room).Length;

    [Number("friends")]
    static int Friends() => Toys.GetToys(TToyTeam.Friends).Length;

    /// <summary>Those of all friends together.</summary>
    [Number("toyLevels")]
    static int Levels() => Toys.GetToys(TToyTeam.Friends).Sum(toy => toy.level);

    [Number("resting")]
    public static int Resting() =>
        Toys.GetToys(TToyTeam.Friends).Count(toy => Toys.GetToyTimer(SettingsToys.ToyTimers.FightBlock, toy.toyIndex) > 0);

    /// <summary>Has the first wave ahead, and is asked to free the bedroom.</summary>
    [Prepared("besieged")]
    static void Besieged(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 6, level: 3, exp: 0, coins: 100, gems: 30, moneybox: 0);
        stores.GetSettings<SettingsToys>().SetPref(SettingsToys.Key.EnemiesWave0Generated, false);
        AskFor(stores, TRoom.Bedroom);
    }

    /// <summary>In the kitchen two weak monsters have a slot each, and a giant waits behind them.</summary>
    [Prepared("outnumbered")]
    static void Outnumbered(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Occupy(stores, TRoom.Kitchen, (TToyType.CrabA, 2), (TToyType.PuffeA, 2), (TToyType.StarfishB, 2), (TToyType.PlantaQueen, 90));
        SetSlots(stores, TRoom.Kitchen, 2);
        AskFor(stores, TRoom.Kitchen);
    }

    /// <summary>Has all six friends in arms, and six monsters in each of the three rooms.</summary>
    [Prepared("general")]
    static void General(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 300, level: 24, exp: 0, coins: 2400, gems: 500, moneybox: 0);
        TToyInventory[] weapons =
        [
            TToyInventory.Sword03, TToyInventory.Shield06, TToyInventory.Wand05,
            TToyInventory.Wand10, TToyInventory.Sword09, TToyInventory.Wand01,
        ];
        for (var i = 0; i < weapons.Length; i++)
            Arm(stores, ToyKinds.Friends[i], level: 3, weapons[i], TToyInventory.BeachHat01 + 2 * i);
        foreach (var (room, first) in new[] { (TRoom.Kitchen, 0), (TRoom.Bedroom, 5), (TRoom.Bathroom, 2) })
        {
            Occupy(stores, room, [.. ToyKinds.Monsters.Skip(first).Take(6).Select(kind => (kind, 22))]);
            SetSlots(stores, room, 6);
        }
        AskFor(stores, TRoom.Kitchen);
    }

    static void AskFor(SelectorForSettings stores, TRoom room) =>
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.ToyFightRoom) { tRoom = room });

    public static void Arm(SelectorForSettings stores, TToyType kind, int level, params TToyInventory[] items)
    {
        var toys = stores.GetSettings<SettingsToys>();
        var inventory = stores.GetSettings<SettingsToysInventory>();
        var toy = toys.CreateToy(kind, TToyTeam.Friends).SetContainer(TRoom.Yard).SetCurrentLevel(level);
        foreach (var item in items.Prepend(kind.GetSkin()))
        {
            toy.AddToyInventory(inventory.CreateToyInventory(item, item.GetSlotType(), 0));
            inventory.SetToyInventoryColorAvailable(item, 0);
        }
        toys.AddToySmart(toy);
    }

    static void Occupy(SelectorForSettings stores, TRoom room, params (TToyType Kind, int Strength)[] monsters)
    {
        var toys = stores.GetSettings<SettingsToys>();
        foreach (var (kind, strength) in monsters)
            toys.AddToySmart(toys.CreateToyMonster(kind, new()).SetConstStrength(strength).SetConstHealth(10 * strength).SetContainer(room));
    }

    /// <summary>For the next fight there, on both sides.</summary>
    static void SetSlots(SelectorForSettings stores, TRoom room, int count)
    {
        SettingsToys.FightSlots slots = new([.. Enumerable.Range(0, count).Select(i => new SettingsToys.FightSlot(i / 2, 0.5f - i % 2))]);
        foreach (var team in (TToyTeam[])[TToyTeam.Friends, TToyTeam.Enemies])
            stores.GetSettings<SettingsToys>().SetPref(SettingsToys.Key.FightSlots, KAVRO_HelperJson.ToJson(slots), $"{team}", $"{room}");
    }
}
