/*
 * Runs one visit to the wheel: it puts the panel on the interface canvas, waits until the panel
 * reports a paid prize, and closes the module CloseDelay seconds later. The delay is polled in
 * FixedUpdateInherit and starts in ListenerCompleteAction.
 */
using KAVRO.Home;

namespace KAVRO.Quests;

/// <summary>One spin of the wheel; there is no other way out.</summary>
public sealed class ModuleQuestWheelOfFortune : ModuleBase
{
    const float CloseDelay = 1.5f;

    PanelQuestWheelOfFortune panelQuestWheelOfFortune;
    KAVRO_Timer? deactivateTimer;

    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositoryQuestWheelOfFortune>().GetPanelQuestWheelOfFortune();
        panelQuestWheelOfFortune = GetSelector().InterfaceCanvas.AddPanel(template, Vector2.Zero);
        panelQuestWheelOfFortune.Enable();
        panelQuestWheelOfFortune.OnCompleteAction += ListenerCompleteAction;
    }

    protected override void DestroyInherit() => panelQuestWheelOfFortune.Destroy();

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref deactivateTimer))
            GameEngine.ModuleQuestWheelOfFortuneClose();
    }

    void ListenerCompleteAction()
    {
        // Set before the quest check, so that closing doesn't depend on how the check goes.
        deactivateTimer = new KAVRO_Timer().Wait(CloseDelay);
        Log.Guard(() => ManagerQuests.Running?.CheckQuestComplete(new(TQuest.WheelOfFortune)));
    }
}
