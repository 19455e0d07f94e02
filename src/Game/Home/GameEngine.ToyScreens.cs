/*
 * Opens the list of toys, the screen of one toy and the first toy gift. The list steps aside for
 * offers and for a toy's screen and is enabled again when they close. A toy's screen stands before
 * a stage, held in moduleToysTutorial from ToysTutorialShow to ToysTutorialHide, whose camera is
 * off while an offer or a gift lies over it. The ways back use RememberActiveManager, which has to
 * be called while the manager to return to is still active.
 */
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Toys;

namespace KAVRO.Home;

// the list of toys, one toy's screen with its stage, and the toys' gifts
partial class GameEngine
{
    /// <summary>The first item comes with the first task that is done after so many.</summary>
    const int QuestsBeforeFirstToyGift = 3;

    /// <summary>
    /// OpenGiftOver moves the toy's screen here instead of disabling it, and puts it back at its
    /// old place afterwards.
    /// </summary>
    static readonly Vector2 outOfSight = new(90000, 0);

    PanelToysButtons panelToysButtons;
    /// <summary>
    /// Null whenever no stage is up, hence the null checks at each use.
    /// </summary>
    ModuleToysTutorial? moduleToysTutorial;

    SettingsToysInventory ToyItems => GetSelector().GetSettings<SettingsToysInventory>();
    SettingsToys.Toy[] Friends => GetSelector().GetSettings<SettingsToys>().GetToys(TToyTeam.Friends);

    void InitializeToyScreens()
    {
        panelToysButtons = Panel<PanelToysButtons>();
        panelToysButtons.OnActionButtonToysListClick += ListenerActionButtonToysListClick;
        managerQuests.OnActionQuestComplete += _ =>
        {
            // Until the first item has been given, a finished task that doesn't bring it prepares
            // a gift instead. Once it has been given, neither happens here. The second check is
            // needed because GiveFirstToyGift also returns false when the item was given long ago.
            if (!GiveFirstToyGift() && !ToyItems.IfGift0GaveOut())
                PrepareGift();
        };
    }

    /// <summary>Leads to the toys button. A player who is asked for an item before he got any, gets it first.</summary>
    public static void _ToysListAttractAttentionManagerStart()
    {
        if (!Running.GiveFirstToyGift())
            InHome.MainManager.ActivateManager(ObjectReferences.toysListAttractAttentionManager!);
    }

    bool GiveFirstToyGift()
    {
        // With a quest sid of 3 this still refuses, with 4 it goes on. Without any friend toy it
        // refuses too and leaves the flag unset, so that a later task can try again.
        if (ToyItems.IfGift0GaveOut() || settingsQuests.GetQuestSid(-1) <= QuestsBeforeFirstToyGift
            || Friends is not [var first, ..])
            return false;
        // Set before the gift opens, so that another call meanwhile can't give the item twice.
        ToyItems.SetGift0GaveOut(true);
        ActivateModuleCustomizationGift(TAnalyticsOpenPlace.QuestCompleted_1, first);
        return true;
    }

    // --- the list

    void ListenerActionButtonToysListClick()
    {
        // No active manager gives null, which matches neither type, so the click is ignored then
        // too. The list's own type isn't accepted either, which keeps a second click from opening
        // a second list.
        if (InHome.MainManager.GetActiveManager()?.GetManagerType()
            is not (ManagerType.DEFAULT or ManagerType.ToysListAttractAttentionManager))
            return;
        var list = canvas.OpenPanel<PanelToysInfoList>(PanelToysInfoList.Place);
        list.Enable();
        list.Show();
        // Has to come before RememberActiveManager below, so that goBack leads to the list and not
        // to the rooms. The combined delegate activates the manager first and then enables the
        // list.
        ActivateManagerMock(ManagerType.PanelToysInfoList);
        // with the level above it, which every offer hides
        var goBack = RememberActiveManager() + list.Enable;
        list.OnActionClose += () => Close(list, ActivateFreeRoam);
        list.OnActionLockedByLevel += panelLevel.AttractAttention;
        list.OnActionGemsMore += place =>
        {
            list.Disable();
            this.CreatePanelGemsMore([place], goBack);
        };
        list.OnActionCoinsMore += place =>
        {
            list.Disable();
            this.CreatePanelCoinsMore([place], goBack);
        };
        list.OnActionToyInfo += toyIndex =>
        {
            list.Disable();
            // The level bar is hidden only while the toy's screen is open; the callback below puts
            // it back to AddExp.
            panelLevel.ActivateState(PanelLevel.State.Hidden, 0);
            ShowToyInfo(toyIndex, TAnalyticsOpenPlace.PanelToysInfoList_ToyInfo, () =>
            {
                list.Enable();
                panelLevel.ActivateState(PanelLevel.State.AddExp, 0);
                list.Show();
            });
        };
    }

    // --- one toy

    /// <summary>Its screen, in front of the stage.</summary>
    void ShowToyInfo(SettingsToys.ToyIndex toyIndex, TAnalyticsOpenPlace place, Action OnActionClose)
    {
        ToysTutorialShow(toyIndex);
        // The stage goes before the caller's own callback runs, so the caller may show another toy
        // straight away and gets a new stage.
        CreatePanelToyInfo(toyIndex, [place], () =>
        {
            ToysTutorialHide();
            OnActionClose();
        });
    }

    void CreatePanelToyInfo(SettingsToys.ToyIndex toyIndex, TAnalyticsOpenPlace[] openPlace, Action? OnActionClose)
    {
        var mainManager = InHome.MainManager;
        // Compared again when the screen closes. If this manager is still active and a callback
        // was given, goBack is skipped and the callback alone decides what follows. Without a
        // callback goBack always runs, since nobody else would lead back.
        var opener = mainManager.GetActiveManager();
        var goBack = RememberActiveManager();
        var panel = canvas.OpenPanel<PanelToyInfo>(PanelToyInfo.Place);
        panel.Enable();
        panel.SetToy(toyIndex);
        panel.OnUpdateToysTutorial += () => ToysTutorialShow(toyIndex);
        panel.OnActionGiftOpen += () => OpenGiftOver(panel, toyIndex);
        // StepBack runs while the arguments are gathered, so screen and stage camera are off
        // before the offer is opened. Only the action it returns waits for the offer to close. The
        // places grow into a path: the one that led to this screen, then the one clicked on it.
        panel.OnActionGemsMore += place => this.CreatePanelGemsMore([.. openPlace, place], StepBack(panel));
        panel.OnActionCoinsMore += (place, prefix) => this.CreatePanelCoinsMore([.. openPlace, place], StepBack(panel), prefix);
        panel.OnActionClose += () =>
        {
            panel.Destroy();
            moduleToys.RecreateToys(toyIndex);
            // an offer over the screen has taken the place of the fight's manager
            if (OnActionClose == null || mainManager.GetActiveManager() != opener)
                goBack();
            OnActionClose?.Invoke();
        };
    }

    /// <summary>Makes way for an offer, and gives what brings screen and stage back.</summary>
    Action StepBack(PanelToyInfo panel)
    {
        panel.Disable();
        moduleToysTutorial?.DisableCamera();
        // The field is read when the action runs, not when it is made; if the stage has been taken
        // down by then, only the panel is enabled.
        return () =>
        {
            moduleToysTutorial?.EnableCamera();
            panel.Enable();
        };
    }

    void OpenGiftOver(PanelToyInfo panel, SettingsToys.ToyIndex toyIndex)
    {
        var place = panel.Rect.AnchoredPosition;
        var toy = GetSelector().GetSettings<SettingsToys>().GetToy(toyIndex);
        moduleToysTutorial?.DisableCamera();
        panel.Rect.AnchoredPosition = outOfSight;
        ActivateModuleCustomizationGift(TAnalyticsOpenPlace.PanelToysInfoList_Gift, toy, gift =>
        {
            moduleToysTutorial?.EnableCamera();
            // The screen may have been closed while the gift was open; then it must not be touched
            // any more.
            if (panel.IfRequestForDestroy())
                return;
            panel.Rect.AnchoredPosition = place;
            // Without a gift the screen only returns to its place, as there is no slot to rebuild
            // or scroll to.
            if (gift == null)
                return;
            panel.RecreateToyInventorySlotType(gift.tToyInventorySlotType, isScrollToLast: true);
            ToyItems.ResetToyInventoryAttractAttention();
        });
    }

    void ToysTutorialShow(SettingsToys.ToyIndex toyIndex)
    {
        // A stage that is already up is used again for the next toy; a new module is made only
        // when there is none.
        moduleToysTutorial ??= GetSelector().GetModule<ModuleToysTutorial>(createNew: true);
        moduleToysTutorial.ActionShow(toyIndex);
    }

    void ToysTutorialHide()
    {
        moduleToysTutorial?.Destroy();
        // Without this, the next ToysTutorialShow would keep using the destroyed module.
        moduleToysTutorial = null;
    }
}
