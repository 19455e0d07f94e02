using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Race;

namespace KAVRO.Play;

/// <summary>The race board: the player follows the hand, or takes the first race.</summary>
[Skill(SkillLayer.Panel)]
sealed class RaceBoardSkill : Skill
{
    /// <summary>Seconds in which a board comes to rest and is read.</summary>
    const float Reading = 1;

    int turns;

    public override bool IsRunning => IsOpen<PanelInfoOnline>();

    public override void Play()
    {
        if (turns++ > 0 && !Pick())
            Leave();
        Hands.Rest(Reading);
    }

    bool Pick()
    {
        if (ActivitySteps.Online.GetCount(Saved.Get<SettingsItems>()) == 0)
            return turns <= 2 && Hands.Tap("PanelInfoOnline/pack1Button");
        var slot = Eyes.First<ControllerInfoOnlineSlot>(one => one.Object.GetBelow<ControllerHandHelperUi>() != null)
            ?? Eyes.First<ControllerInfoOnlineSlot>(one => !one.IfLocked());
        return Hands.Tap(slot?.Node.Find("button"));
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Prepared("askedToRace")]
    static void AskedToRace(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.Online) { tOnline = TOnline.Run1 });
    }

    /// <summary>Has both races open, has won the short one four times, and has one step left.</summary>
    [Prepared("racer")]
    static void Racer(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 80, level: 9, exp: 3, coins: 640, gems: 45, moneybox: 45);
        stores.GetSettings<SettingsItems>().SpendItem(TItem.StepsOnlineBase, 2);
        var races = stores.GetSettings<SettingsOnline>();
        races.SetFirstGamePlayed(true);
        races.SetLastOpenedLevel(TOnline.Run1, 1);
        races.SetStarsOpenedCountForLevel(TOnline.Run1, 0, 4);
        races.UpdateStarsOpenedCountForOnline(TOnline.Run1);
    }
}

/// <summary>The way to the globe and the wait for rivals; from a race, the way back into the room.</summary>
[Skill(SkillLayer.Scene)]
sealed class GlobeSkill : Skill
{
    const int PatienceSeconds = 5;

    int failedSeconds;

    public override bool IsRunning => ObjectReferences.globeManager?.IfActive() == true;

    /// <summary>Gives up when no link answers.</summary>
    public override void Play()
    {
        if (World.Find<PanelOnlineConnecting>()?.GetState() == PanelOnlineConnecting.State.Connecting && ++failedSeconds > PatienceSeconds)
            Leave();
        Hands.Rest(1);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}
