/*
 * Fits the screen, the taps and the pet to whatever manager is active. Each change of manager
 * fetches one HudRow from HudRule, and ListenerManagerChangeAction applies it to the panels, the
 * camera and free roam. Two further listeners bring the pet after the camera unless it is busy,
 * defending or in a neighbour's home. On every fixed update CallSpecialEvents looks for a level-up
 * or a full moneybox and opens it after a quiet spell. Pausing the app saves the quests and may
 * set reminders, which resuming removes.
 */
using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Quests;
using KAVRO.Services;
using KAVRO.Toys;
using ButtonType = KAVRO.Home.Ui.PanelsInfosButtons.ButtonType;

namespace KAVRO.Home;

// what is on the screen, and where the pet stands, while something is active
partial class GameEngine
{
    void ListenerManagerChangeAction(ManagerType managerType)
    {
        var freeRoam = InHome.FreeRoam;
        var isFreeRoam = InHome.MainManager.GetActiveManager() == freeRoam;
        // In free roam the row depends on guest mode, a waiting gift and the level; otherwise the
        // manager type alone decides.
        var row = isFreeRoam
            ? HudRule.InFreeRoam(PermissionsSystem.GetInstance().IfGuest(), levelUpGiftReceive?.tCustomization ?? TCustomization.None, settingsLevel.GetCurrentLevel())
            : HudRule.In(managerType);

        // Set on every change, also when the row names no single item, so that a restriction
        // doesn't outlast the state it was meant for.
        freeRoam.SetCanClickItem(row.OnlyItem);
        freeRoam.SetCanClickItemState(row.Taps);
        freeRoam.SetCanClickGroundtate(row.Taps);
        if (row.Sliding)
            InHome.Camera.SlidingEnable();
        else
            InHome.Camera.SlidingDisable();
        panelLevel.ActivateState(row.Level switch
        {
            LevelBar.Hidden => PanelLevel.State.Hidden,
            LevelBar.Experience => PanelLevel.State.AddExp,
            _ => PanelLevel.State.Default,
        }, 0);
        // LevelBar has more cases than the bar has states: a bar in its Default state takes clicks
        // only if the row says WithButtons.
        panelLevel.SetButtonsEnabled(row.Level == LevelBar.WithButtons);
        Show(panelSettings, row.Wishes);
        Show(panelWishCount, row.Wishes);
        Show(panelCustomHome, row.CustomHome);
        if (row is { CustomHome: true, Hand: true })
            panelCustomHome.ActivateClickTrain();
        Show(panelToysButtons, row.ToysButtons);
        if (row is { ToysButtons: true, Hand: true })
            panelToysButtons.ActivateClickTrain();
        else if (row.ToysButtons)
            panelToysButtons.UpdateHand();
        if (row is { OnlyItem: ItemType.WARDROBE, Hand: true })
            PointAtWardrobe();
        // IfEnable has to be asked before Show, while it still tells how the last state left the
        // panel. Only a panel that was already open is refreshed here.
        if (row.Needs && panelParametersMain.IfEnable())
            panelParametersMain.UpdateView();
        Show(panelParametersMain, row.Needs);
        Log.Guard(row, UpdateViewQuests);
        panelsInfosButtons.DeactivateGlow();
        UpdateViewBoards(managerType);
        // Has no effect while toys attack: UpdateViewGuestPanel then leaves the panel as it is.
        UpdateViewGuestPanel(row.GuestPanel);
        // While the sticker picker is open the row of buttons stays empty, even if the rule allows
        // activities.
        panelsInfosButtons.SetState(row.Activities && moduleCustomizationSelect == null ? Enum.GetValues<ButtonType>() : []);
    }

    void UpdateViewQuests(HudRow row)
    {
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
        // The defence is tried first, at a neighbour's too; there only the move back to the normal
        // position is left out.
        if (!TryDefendClosestRoom() && !PermissionsSystem.GetInstance().IfGuest())
            InHome.Pet.NormalizePosition();
    }

    /// <summary>
    /// Sends the pet after the camera when that reaches another room. Having no active manager
    /// counts as busy as well, since null matches none of the three types.
    /// </summary>
    void ListenerCameraOnRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        // a pet that is busy with a thing stays: called away from it, it would never arrive there
        var isBusy = InHome.MainManager.GetActiveManager() is not (GameManager or ManagerMock or ToysAttackManager);
        if (isBusy || PermissionsSystem.GetInstance().IfGuest() || TryDefendClosestRoom())
            return;
        var pet = InHome.Pet;
        // Near enough, the pet stops instead of running. With moveTo.X at 10 and xExtraDist at 3,
        // a pet at 12 is 2 away and gets StopMoving with 2.5; one at 13 is not under 3 and runs.
        if (MathF.Abs(pet.GetPositionX() - moveTo.X) < xExtraDist)
        {
            pet.StopMoving(moveTo, xExtraDist - 0.5f);
            return;
        }
        pet.SwapPlayerToCamera();
        pet.MoveTo2D(moveTo);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }

    // --- what opens by itself

    enum CallSpecialEvent { None, LevelUp, MoneyboxForceOpen }

    /// <summary>Seconds of undisturbed free roam before it.</summary>
    const float quietTime = 2;

    readonly KAVRO_Timer callSpecialEventDelayTimer = new();
    /// <summary>
    /// None means that no wait is running. Any other value only marks a wait: what opens in the end
    /// is looked up afresh.
    /// </summary>
    CallSpecialEvent callSpecialEvent;

    protected override void FixedUpdateInherit()
    {
        CallSpecialEvents();
        OpenGiftWhenDue();
    }

    /// <summary>
    /// Works in two phases over many updates: the first finds an event and starts the wait, a later
    /// one opens it once the timer is ready.
    /// </summary>
    void CallSpecialEvents()
    {
        if (InHome.MainManager.GetActiveManager() != ObjectReferences.gameManager || levelUpGiftReceive != null
            || openGifts > 0 || PermissionsSystem.GetInstance().IfGuest() || moduleGuestMain != null || InHome.Camera.IfSentToRoom())
        {
            // Any disturbance drops the wait, and the next find starts it from the beginning.
            // Disturbed after 1.5 seconds, the player still gets the full 2 seconds of quiet
            // afterwards.
            callSpecialEvent = CallSpecialEvent.None;
            return;
        }
        if (callSpecialEvent == CallSpecialEvent.None)
        {
            callSpecialEvent = FindSpecialEvent();
            if (callSpecialEvent == CallSpecialEvent.None)
                return;
            InHome.FreeRoam.PausePet(quietTime);
            callSpecialEventDelayTimer.Wait(quietTime);
        }
        else if (callSpecialEventDelayTimer.IfReady())
        {
            callSpecialEvent = CallSpecialEvent.None;
            // the player may have emptied the moneybox himself meanwhile
            var open = FindSpecialEvent();
            // May differ from the event that started the wait: if a level-up came up while the
            // moneybox was waiting, the level-up opens. If nothing is left, nothing opens and the
            // search goes on at the next update.
            if (open == CallSpecialEvent.LevelUp)
                ActivateModuleLevelUp(isLevelUpAction: true);
            else if (open == CallSpecialEvent.MoneyboxForceOpen)
                this.CreatePanelMoneybox([TAnalyticsOpenPlace.MoneyboxForceOpen]);
        }
    }

    /// <summary>
    /// A level-up goes before the moneybox. The moneybox counts as full on reaching the limit: with
    /// a limit of 100, 100 gems are enough.
    /// </summary>
    CallSpecialEvent FindSpecialEvent() =>
        settingsLevel.HasLevelUpAction() ? CallSpecialEvent.LevelUp
        : settingsItems.GetItem(TItem.MoneyboxGemsStorage) >= settingsMoneybox.GetForceOpenMoneyboxIfNeedToAddMoreThan() ? CallSpecialEvent.MoneyboxForceOpen
        : CallSpecialEvent.None;

    // --- away

    /// <summary>Where the system asks the player's leave for them, a newcomer is spared the question.</summary>
    const int FirstLevelThatAsksForReminders = 7;

    /// <summary>Also when another scene begins to load: then nobody has to be called back.</summary>
    protected override void ApplicationPauseInherit()
    {
        // Quests are saved on every call, but reminders need a real pause. On iOS they also need
        // level 7: at level 6 none are made there, while on other systems the level doesn't
        // matter.
        Log.Guard(managerQuests.SaveQuests);
        if (App.IsPaused && (SettingsGameEngineBase.GetOsType() != SettingsGameEngineBase.OsType.iOS
            || settingsLevel.GetCurrentLevel() >= FirstLevelThatAsksForReminders))
            World.Find<LocalNotificationLibrary>()?.CreateNitifications();
    }

    protected override void ApplicationResumeInherit() => World.Find<LocalNotificationLibrary>()?.DestroyNotifications();
}
