/*
 * Checks what happens when control passes from one manager to another: the pace of the camera, the
 * counting of the event quest, and the flies. A ManagerMock takes on whatever type a case needs,
 * so no real game has to be played first. Each test opens the home, sets the state that matters,
 * switches managers and then reads the world or the running quests.
 */
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerActivateTypes;

namespace KAVRO.Tests.Pet;

/// <summary>The close look at the pet, the events' stand, and the flies that come and go with the managers.</summary>
public class RoomManagerTests : ActivityTest
{
    /// <summary>The speed that the camera's move begins with; its law runs eight times as fast.</summary>
    static float CameraSpeed()
    {
        // The first frame lets the new move begin; the second is measured. A speed of 0.2 shows as
        // about 0.027 units in that frame, and times 60 over 8 gives 0.2 again.
        Frames(1);
        var from = Eye.Node.Position;
        Frames(1);
        return Vector3.Distance(from, Eye.Node.Position) * 60 / 8;
    }

    [Theory]
    [InlineData(ManagerType.PAT_A_CAKE, 0.2f)]
    [InlineData(ManagerType.TICKLE, 0.2f)]
    [InlineData(ManagerType.FOOTBALL, 1)]
    public void The_close_look_comes_back_at_the_pace_of_the_game_before(ManagerType before, float speed)
    {
        OpenWith();
        var game = World.Find<ManagerMock>()!;
        game.SetManagerType(before);
        Main.ActivateManager(game);
        Main.ActivateManager(ObjectReferences.playerInteractionManager!);
        Assert.Equal(speed, CameraSpeed(), 0.02f);
    }

    [Theory]
    [InlineData(ManagerActivateType.DEFAULT, false)]
    [InlineData(ManagerActivateType.EVENT_FINISHED, true)]
    public void Leaving_the_events_stand_counts_only_after_an_event(ManagerActivateType reason, bool counts)
    {
        OpenWith(TQuest.Event);
        var quests = ManagerQuests.Running!;
        Assert.NotNull(quests.GetQuestFirstActivate(TQuest.Event));
        ObjectReferences.itemSettings!.FindItem(ItemType.EVENT_BOARD)!.ActivateItem(activateType: reason);
        Seconds(3);
        Assert.True(ObjectReferences.questEventBoardManager!.IfActive());
        Escape();
        Assert.True(IsRoaming);
        // A null here means that the event quest no longer waits for its activation, which must be
        // so only when the stand was opened with EVENT_FINISHED.
        Assert.Equal(counts, quests.GetQuestFirstActivate(TQuest.Event) == null);
    }

    [Fact]
    public void Flies_spare_a_newcomer_and_stay_out_of_finer_places()
    {
        OpenWith();
        // Hygiene is low enough for flies in both halves, so the quest number alone makes the
        // difference: 17 keeps them away for eleven seconds, 18 lets them come.
        GameEngine.GetSettingsQuests().SetQuestSid(-1, 17);
        GameEngine.GetSettingsPlayerParameters().SetValue(PlayerParameterType.Hygiene, 0.1f);
        Seconds(11);
        Assert.Null(World.Find<Flies>());

        GameEngine.GetSettingsQuests().SetQuestSid(-1, 18);
        Until(() => World.Find<Flies>() != null, 11);

        var screen = World.Find<ManagerMock>()!;
        screen.SetManagerType(ManagerType.WARDROBE);
        Main.ActivateManager(screen);
        Frames(3);
        Assert.Null(World.Find<Flies>());

        GameEngine.ActivateFreeRoam();
        Until(() => World.Find<Flies>() != null, 11);
    }
}
