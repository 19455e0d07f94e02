using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>
/// Somebody who looks in for ten minutes, three times a day. He does what the dog asks for, and spends steps when it asks
/// for nothing that can be done. He doesn't wait for toys that rest, and spends what he has saved.
/// </summary>
sealed class Visitor(Robot robot, Diary diary, string manner, bool skipsBreaks)
{
    const int VisitSeconds = 600;
    const int FramesInSecond = 60;

    /// <summary>Seconds in which the next card would have come.</summary>
    const float WaitForCard = 8;

    const int CoinsForWaking = 250;

    /// <summary>After so many taps on one card he does something else in between.</summary>
    const int Tries = 2;

    /// <summary>From the end of one visit to the next: morning, afternoon and evening.</summary>
    static readonly int[] minutesAway = [290, 290, 830];

    static readonly (TQuest Task, string Button, ActivitySteps Steps)[] activities =
    [
        (TQuest.Event, "buttonEvents", ActivitySteps.Events),
        (TQuest.Game, "buttonGames", ActivitySteps.Games),
        (TQuest.Journey, "buttonJourney", ActivitySteps.Journey),
        (TQuest.Online, "buttonOnline", ActivitySteps.Online),
        (TQuest.Guests, "buttonGuests", ActivitySteps.Guests),
    ];

    readonly Eyes eyes = new();
    readonly Dictionary<string, int> tries = [];
    Armourer armourer = new();
    Shopper shopper = new();
    double lastBusy;
    int turn;
    bool hasTask = true;

    public void Live(int days)
    {
        for (var day = 1; day <= days; day++)
        {
            foreach (var minutes in minutesAway)
            {
                Visit();
                robot.Say("restart");
                robot.Say($"clock +{minutes}m");
            }
            diary.CloseDay();
        }
        diary.Close();
    }

    void Visit()
    {
        using var player = robot.NewPlayer(manner);
        player.Habit = DoOtherwise;
        armourer = new();
        shopper = new();
        for (var second = 0; second < VisitSeconds; second++)
        {
            for (var frame = 0; frame < FramesInSecond; frame++)
                player.Play();
            var isRoaming = player.Skill is RoamSkill;
            if (isRoaming)
                hasTask = World.All<ControllerQuest>(inactive: true).Exists(CanBeDone) || IsCardComing();
            else
                lastBusy = robot.Elapsed;
            diary.Note(player.Skill, hasTask, Array.Exists(activities, activity => CanSetOut(activity.Task)));
        }
    }

    bool DoOtherwise(Skill skill, Hands hands)
    {
        switch (skill)
        {
            case RoamSkill:
                Choose(hands);
                return true;
            case ToyScreensSkill:
                return armourer.GoOn(hands);
            case LooksSkill:
                return shopper.GoOn(hands);
            case SponsorBreakSkill when skipsBreaks:
            case ToyFightSkill or ToySelectionSkill when ToysRest:
                skill.Leave();
                return true;
            default:
                return false;
        }
    }

    void Choose(Hands hands)
    {
        if (armourer.Begin(hands) || shopper.Begin(hands))
        {
            lastBusy = robot.Elapsed;
            return;
        }
        var card = eyes.Tappable<ControllerQuest>(one => CanBeDone(one) && tries.GetValueOrDefault(NameOf(one)) < Tries);
        if (card != null && hands.Tap(card))
        {
            tries[NameOf(card)] = tries.GetValueOrDefault(NameOf(card)) + 1;
            lastBusy = robot.Elapsed;
            hands.Rest(2);
            return;
        }
        if (robot.Elapsed > lastBusy + WaitForCard)
        {
            tries.Clear();
            var activity = activities[turn++ % activities.Length];
            // the toys are saved for a room that a task waits for
            var isSpared = activity.Task == TQuest.Guests && World.All<ControllerQuest>().Exists(IsBehindMonsters);
            if (!isSpared && CanSetOut(activity.Task) && hands.Tap(activity.Button))
                lastBusy = robot.Elapsed;
        }
        hands.Rest(0.3f);
    }

    /// <summary>The same kind may be asked for again; then the experience has grown.</summary>
    static string NameOf(ControllerQuest card) => $"{card.GetQuestAsString()} {Saved.Get<SettingsLevel>().GetCurrentLevelExp()}";

    /// <summary>Who has more coins than any look costs wakes them.</summary>
    static bool ToysRest => ToyFightSkill.Resting() > 0 && !Saved.Get<SettingsItems>().IfEnough(TItem.Coins, CoinsForWaking);

    /// <summary>There is a step for it, if it takes one; and who visits needs toys that are awake.</summary>
    static bool CanSetOut(TQuest task) => !(task == TQuest.Guests && ToysRest) && Array.TrueForAll(
        activities, activity => activity.Task != task || activity.Steps.GetCount(Saved.Get<SettingsItems>()) > 0);

    static bool CanBeDone(ControllerQuest card) =>
        !card.IfCompleted() && CanSetOut(card.GetTQuest()) && !(ToysRest && IsBehindMonsters(card));

    static bool IsBehindMonsters(ControllerQuest card) =>
        RoomOf(card) is not TRoom.None and var room && ToyFightSkill.Monsters(room) > 0;

    static TRoom RoomOf(ControllerQuest card) => card.GetTQuest() switch
    {
        TQuest.Food => TRoom.Kitchen,
        TQuest.Shower or TQuest.Toilet or TQuest.CleanTeeth => TRoom.Bathroom,
        TQuest.Sleep or TQuest.Wardrobe => TRoom.Bedroom,
        TQuest.CustomizationBuy => KAVRO_Helper.ParseEnum($"{card.GetTCustomization()}", TRoom.None),
        _ => card.GetTRoom(),
    };

    static bool IsCardComing()
    {
        var waiting = World.All<ControllerQuest>(inactive: true).Count(card => !card.IfCompleted());
        return waiting < Saved.Get<SettingsQuests>().GetQuestShowMaxCount()
            && waiting < Saved.Get<SettingsItems>().GetItem(TItem.QuestsCanComplete);
    }
}
