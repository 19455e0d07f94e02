using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Home;

// what is on the screen, and where the pet stands, while something is active
partial class GameEngine
{
    void ListenerManagerChangeAction(ManagerType managerType)
    {
        var freeRoam = ObjectReferences.gameManager!;
        var isFreeRoam = ObjectReferences.mainManager!.GetActiveManager() == freeRoam;
        var row = isFreeRoam
            ? HudRule.InFreeRoam(PermissionsSystem.GetInstance().IfGuest(), levelUpGiftReceive?.tCustomization ?? TCustomization.None, settingsLevel.GetCurrentLevel())
            : HudRule.In(managerType);

        freeRoam.SetCanClickItem(row.OnlyItem);
        freeRoam.SetCanClickItemState(row.Taps);
        freeRoam.SetCanClickGroundtate(row.Taps);
        if (row.Sliding)
            ObjectReferences.mainCameraController!.SlidingEnable();
        else
            ObjectReferences.mainCameraController!.SlidingDisable();
        Show(panelSettings, row.Wishes);
        if (row.Needs && panelParametersMain.IfEnable())
            panelParametersMain.UpdateView();
        Show(panelParametersMain, row.Needs);
        if (row.Quests == QuestCards.Hidden)
            managerQuests.HideQuests(null);
        else
            managerQuests.ShowQuests(row.Quests == QuestCards.Food ? [TQuest.Food] : null);
        if (row.Wishes)
            managerQuests.ActivateWishes();
        else
            managerQuests.DeactivateWishes();
    }

    static void Show(PanelBase panel, bool value)
    {
        if (value)
            panel.Enable();
        else
            panel.Disable();
    }

    // --- the pet follows the camera

    void ListenerGameManagerPlayerNormalizePosition()
    {
        if (!PermissionsSystem.GetInstance().IfGuest())
            ObjectReferences.playerController!.NormalizePosition();
    }

    void ListenerCameraOnRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        if (PermissionsSystem.GetInstance().IfGuest())
            return;
        var pet = ObjectReferences.playerController!;
        if (MathF.Abs(pet.GetPositionX() - moveTo.X) < xExtraDist)
        {
            pet.StopMoving(moveTo, xExtraDist - 0.5f);
            return;
        }
        pet.SwapPlayerToCamera();
        pet.MoveTo2D(moveTo);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }
}
