/*
 * Opens the first walk with a fixed seed and plays its riddles through real button clicks. Solve
 * waits for a riddle, answers it and spends the points, so repeated calls carry the walk from one
 * riddle to the next.
 */
using KAVRO.Framework;
using KAVRO.Journey.Collecting;
using static KAVRO.Journey.Collecting.GameEngineJourneyCollecting;

namespace KAVRO.Tests.Journey;

/// <summary>The scene of the first walk, without pictures.</summary>
public abstract class WalkTest : WorldTest
{
    protected static GameEngineJourneyCollecting Walk => (GameEngineJourneyCollecting)World.Find<GameFramework>()!.GetGameEngineBase();
    protected static PanelJourneyCollectingQuest Riddle => World.Find<PanelJourneyCollectingQuest>()!;

    protected static void Open(int seed = 1)
    {
        World.Reset();
        // Seeded after the reset and before the scene opens, so that chance used while building it
        // repeats as well.
        Chance.Seed(seed);
        Scenes.Open(JourneyCollectingScene.Name);
        Frames(2);
    }

    /// <summary>
    /// Returns at once if the state is already reached, and fails after 600 frames.
    /// </summary>
    protected static void Await(PlayerState state)
    {
        var walk = Walk;
        for (var frame = 0; frame < 600 && walk.GetPlayerState() != state; frame++)
            World.Frame();
        Assert.Equal(state, walk.GetPlayerState());
    }

    protected static void Click(SceneNode below) => below.Object.GetBelow<ButtonController>()!.OnPointerClick(new());

    /// <summary>Answers the next riddle after so many mistakes, and spends the points.</summary>
    protected static void Solve(int mistakes = 0)
    {
        Await(PlayerState.QuestInProcess);
        // Wrong answers must come first, as the right one ends the riddle. Three buttons leave
        // room for two mistakes at most.
        foreach (var wrong in Riddle.GetButtonsAll().Where(button => !button.IfCorrect()).Take(mistakes))
            Click(wrong.Node);
        Click(Riddle.GetButtonsAll().Single(button => button.IfCorrect()).Node);
        Await(PlayerState.WaitAfterQuestCompleted);
        // A click on the main panel spends the points, which can be done once the walk waits after
        // the riddle.
        Click(World.Find<PanelJourneyCollectingMain>()!.Node);
    }
}
