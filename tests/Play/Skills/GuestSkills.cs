using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>The guests board: knocks, or first watches an advert for a step.</summary>
[Skill(SkillLayer.Panel)]
sealed class GuestsBoardSkill : Skill
{
    bool hasRead;
    bool hasAskedForStep;

    public override bool IsRunning => IsOpen<PanelInfoGuests>();

    public override void Play()
    {
        if (hasRead && !Pick())
            Leave();
        hasRead = true;
        Hands.Rest(1);
    }

    bool Pick()
    {
        if (ActivitySteps.Guests.IfEnough(Saved.Get<SettingsItems>()))
            return Hands.Tap("PanelInfoGuests/SlotDefault/button");
        var hasAsked = hasAskedForStep;
        hasAskedForStep = true;
        return !hasAsked && Hands.Tap("PanelInfoGuests/pack1Button");
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}

/// <summary>The run to the gate and the walk on the map.</summary>
[Skill(SkillLayer.Scene)]
sealed class GuestHikingSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.GUEST_HIKING || IsOpen<PanelGuestHiking>();

    public override void Play() => Hands.Rest(0.5f);
    public override void Leave() => Hands.Press(KeyName.Escape);
}

/// <summary>A guest home, once its toys are beaten: opens a chest, looks at the cards, and goes home.</summary>
[Skill(SkillLayer.Activity)]
sealed class GuestHomeSkill : Skill
{
    const float Looking = 1.5f;

    int turns;

    public override bool IsRunning => IsRoaming && IsOpen<PanelGuestMain>();

    public override void Play()
    {
        if (turns++ > 0 && (Cards().Count > 0 || !Hands.Tap(Eyes.Tappable<ControllerTreasureChest>(_ => true))))
            Leave();
        Hands.Rest(Looking);
    }

    public override void Leave() => Hands.Tap("PanelGuestMain/closeButton");

    static List<ControllerTreasureInfo> Cards() => World.All<ControllerTreasureInfo>();

    [Number("guest")]
    static int Guest() => PermissionsSystem.GetInstance().IfGuest() ? 1 : 0;

    [Number("hostToys")]
    static int HostToys() => World.All<ControllerToyBase>().Count(toy => toy.GetTToyTeam() == TToyTeam.Enemies);

    /// <summary>All that stands in the scene, seen or not.</summary>
    [Number("objects")]
    static int Objects() => World.Roots.Sum(Count);

    static int Count(SceneNode node) => 1 + node.Children.Sum(Count);

    /// <summary>Has come to the first task that leads to the neighbours, with toys that are sure to win there.</summary>
    [Prepared("invited")]
    static void Invited(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.Guests) { tGuests = TGuests.Default });
        foreach (var kind in ToyKinds.Friends[..3])
            ToyFightSkill.Arm(stores, kind, level: 1, TToyInventory.Sword03);
    }

    /// <summary>Has all six toys, has won as a guest before, and has steps for a whole street.</summary>
    [Prepared("gadabout")]
    static void Gadabout(SelectorForSettings stores)
    {
        Players.Level20(stores);
        stores.GetSettings<SettingsItems>().SetItem(TItem.StepsGuestsAdditional, 60);
        stores.GetSettings<SettingsToys>().SetGuestFirstWon(true);
        foreach (var kind in ToyKinds.Friends)
            ToyFightSkill.Arm(stores, kind, level: 2, TToyInventory.Sword03, TToyInventory.BeachHat01);
    }
}
