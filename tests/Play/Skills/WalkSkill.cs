using KAVRO.Framework;
using KAVRO.Journey.Collecting;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>
/// The first walk: an answer, the points button, and at last the way home; there is no other. The careless try both
/// wrong answers first. It lies above the creation of the dog, which goes on around it.
/// </summary>
[Skill(SkillLayer.Break)]
sealed class WalkSkill : Skill
{
    /// <summary>Until the answers have come up, and have been looked at.</summary>
    const float Thinking = 2;
    const float Sliding = 1.1f;

    int riddlesSeen;
    bool hasSeenPoints;

    public static GameEngineJourneyCollecting? Walk => Scenes.Current == JourneyCollectingScene.Name
        ? World.Find<GameFramework>()?.GetGameEngineBase() as GameEngineJourneyCollecting
        : null;

    public override bool IsRunning => Scenes.Current == JourneyCollectingScene.Name && !Scenes.IsLoading;

    public override void Play() => Play(Hands.IsCareless);
    public override void Leave() => Play(isCareless: false);

    void Play(bool isCareless)
    {
        if (Walk is not { } walk)
            return;
        if (walk.IfCompleted())
            TapAndRest(Hands.Tap("homeButton"));
        else if (walk.GetPlayerState() == GameEngineJourneyCollecting.PlayerState.QuestInProcess)
            Answer(walk.GetQuestsCount(), isCareless);
        else if (walk.GetPlayerState() == GameEngineJourneyCollecting.PlayerState.WaitAfterQuestCompleted)
            TapAndRest(!hasSeenPoints || Hands.Tap("buttonPointsUse"));
        hasSeenPoints = walk.GetPlayerState() == GameEngineJourneyCollecting.PlayerState.WaitAfterQuestCompleted;
    }

    void Answer(int riddle, bool isCareless)
    {
        if (riddle != riddlesSeen)
        {
            riddlesSeen = riddle;
            Hands.Rest(Thinking);
            return;
        }
        var answers = World.All<ButtonJourneyCollectingQuestAnswer>().FindAll(answer => answer.IfActive());
        if (Hands.Tap(answers.MinBy(answer => answer.IfCorrect() == isCareless)?.GetFace()))
            Hands.Rest(Hands.Delay + 0.1f);
    }

    void TapAndRest(bool hasTapped)
    {
        if (hasTapped)
            Hands.Rest(Sliding);
    }

    [Number("riddles")]
    static int Riddles() => Walk?.GetQuestsCount() ?? 0;

    [Number("dressings")]
    static int Dressings() => Walk?.GetToys().Sum(holder => holder.toy.toyInventories.Count()) ?? 0;

    [Number("walked")]
    static int Walked() => Saved.Get<SettingsGames>().GetIsJourneyCollectingCompleted() ? 1 : 0;

    /// <summary>Has the walk behind him, and no dog yet.</summary>
    [Prepared("walked")]
    static void HasWalked(SelectorForSettings stores) => stores.GetSettings<SettingsGames>().SetIsJourneyCollectingCompleted(true);
}
