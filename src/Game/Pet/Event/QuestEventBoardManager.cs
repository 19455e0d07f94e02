using KAVRO.Home;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>A close look at the events' stand. If an event has led there, leaving counts as that task done.</summary>
public sealed class QuestEventBoardManager : ItemManager
{
    protected override void OnWake() => ObjectReferences.questEventBoardManager = this;

    public override void Activate(MainManager mainManager)
    {
        GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        base.Activate(mainManager);
    }

    public override void Deactivate(MainManager mainManager)
    {
        if (GetManagerActivateType() == ManagerActivateType.EVENT_FINISHED)
            ReportDone(TQuest.Event);
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        base.Deactivate(mainManager);
    }
}
