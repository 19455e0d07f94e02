namespace KAVRO.Quests;

// the pet asks for things: for each new card, then again and again for one that is open
partial class ManagerQuests
{
    const float wishCloudCreateTimerDelay = 8;
    const float wishCloudCreateTimerDelayBeginner = 3;

    /// <summary>
    /// So many seconds a pet has been there, turned to the player, before it asks: one out of its box lands and waves first, and
    /// after a fight the winners are shown.
    /// </summary>
    const float EntranceTime = 2.2f;

    /// <summary>A home that opens is dark for a moment, and the pet has to find its feet.</summary>
    readonly KAVRO_Timer wishCloudCreateTimer = new KAVRO_Timer().Wait(1);
    ControllerWishCloud? controllerWishCloud;
    bool isWishesActive;
    bool isWishAnimationRequested;

    public void ActivateWishes() => isWishesActive = true;

    public void DeactivateWishes()
    {
        isWishesActive = false;
        controllerWishCloud?.Deactivate();
    }

    void UpdateWishes()
    {
        if (!isWishesActive)
            return;
        var isThere = controllerPlayer.Object.Active && controllerPlayer.IfRotateToMainCameraFinished();
        if (!isThere && wishCloudCreateTimer.GetLeftTime() < EntranceTime)
            wishCloudCreateTimer.Wait(EntranceTime);
        // a lesson that begins just before a new level is shown would be cut off
        if (controllerWishCloud == null && wishCloudCreateTimer.IfReady() && !settingsLevel.HasLevelUpAction())
        {
            if ((panelQuests.GetQuestFirstInactivate() ?? panelQuests.GetQuestRandomActivate()) is { } quest)
                CreateWishCloud(quest);
        }
        else if (isWishAnimationRequested && !playerAnimationLocomotion.IfWishAnimationRequested())
            controllerWishCloud?.Deactivate();
    }

    void CreateWishCloud(ControllerQuest quest)
    {
        isWishAnimationRequested = false;
        var data = quest.GetQuestData();
        var isGone = false;
        var cloud = controllerWishCloud = Create<ControllerWishCloud>();
        cloud.OnDestroyAction += _ =>
        {
            repositoryQuests.UnLoadWishIcon(this, data);
            wishCloudCreateTimer.Wait(settingsLevel.GetCurrentLevel() <= BeginnerLevel ? wishCloudCreateTimerDelayBeginner : wishCloudCreateTimerDelay);
            controllerWishCloud = null;
            isGone = true;
        };
        cloud.OnShowAction += _ =>
        {
            if (IfThere())
                panelQuests.ActivateQuest(quest);
        };
        cloud.OnClickAction += _ =>
        {
            if (IfThere() && !quest.IfCompleted())
                quest.ClickTaskEmulate();
        };
        cloud.SetPlayer(controllerPlayer);
        repositoryQuests.GetWishIcon(this, data, wishIcon =>
        {
            // it may come when the cloud has gone, or is there for another card
            if (isGone)
                return;
            isWishAnimationRequested = true;
            cloud.Activate(panelQuests.GetToyIcon(data) ?? wishIcon, quest, playerAnimationLocomotion);
            playerAnimationLocomotion.PlayWishAnimation(data.tQuest);
        });

        // a card may be another's by now
        bool IfThere() => quest.IfEnabled() && ReferenceEquals(quest.GetQuestData(), data);
    }
}
