using KAVRO.Journey.Collecting;
using static KAVRO.Journey.Collecting.GameEngineJourneyCollecting;

namespace KAVRO.Play;

partial class Robot
{
    const float LongestStretch = 20;
    const int AnswersComeUp = 70;

    /// <summary>
    /// answer right 12: on the first walk answers so many riddles and spends their points; "wrong" tries both others
    /// first, and "keep" leaves the last points unspent.
    /// </summary>
    void DoAnswer(Step step)
    {
        var isWrong = step.OneOf(0, "right", "wrong") == "wrong";
        for (var left = step.Number(1, "riddles", 1); left > 0; left--)
        {
            AwaitWalk(PlayerState.QuestInProcess);
            var answers = World.All<ButtonJourneyCollectingQuestAnswer>().Where(answer => isWrong || answer.IfCorrect());
            foreach (var answer in answers.OrderBy(answer => answer.IfCorrect()))
                Say($"tap {answer.Object.Name}/button");
            AwaitWalk(PlayerState.WaitAfterQuestCompleted);
            if (left > 1 || !step.Words.Contains("keep"))
                Say("tap buttonPointsUse");
        }
    }

    /// <summary>riddle: waits until the next one of the walk stands ready.</summary>
    void DoRiddle(Step step) => AwaitWalk(PlayerState.QuestInProcess);

    void AwaitWalk(PlayerState state)
    {
        Await(() => WalkSkill.Walk?.GetPlayerState() == state, LongestStretch,
            () => $"the walk doesn't come to {state}: {Skill.Whereabouts()}");
        Frames(AnswersComeUp);
    }
}
