namespace KAVRO.Quests;

// the pet asks for things: for each new card, then again and again for one that is open
partial class ManagerQuests
{
    const float wishCloudCreateTimerDelay = 8;
    const float wishCloudCreateTimerDelayBeginner = 3;

    /// <summary>Seconds in which a pet that has just come out of its box lands and waves.</summary>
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
        if (!controllerPlayer.Object.Active)
            wishCloudCreateTimer.Wait(EntranceTime);
        // a walk or a turn would cut the wish off, and so would a new level that is shown just after
        var isCalm = controllerPlayer.IfRotateToMainCameraFinished() && !settingsLevel.HasLevelUpAction();
        if (controllerWishCloud == null && wishCloudCreateTimer.IfReady() && isCalm)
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
