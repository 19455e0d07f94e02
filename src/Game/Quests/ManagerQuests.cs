/*
 * Keeps the row of tasks filled, matches finished actions to open cards and pays for them.
 * FixedUpdateInherit drives it: when its timer is ready it brings back the saved tasks once, adds
 * new ones and closes those already done, and it runs the wishes on every call. CheckQuestComplete
 * takes a reported action, finds the cards for it in PanelQuests and completes them; each card's
 * OnCompleteAction then leads to ListenerControllerQuestCompleteAction, which pays and saves. The
 * cards live in the panel, while timers and flags are held here. The timer makes no tasks until
 * ShowQuests(null) has been called.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Pet;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>
/// Sees to it that there is always something to do, hears of all that has been done, and pays for it. What is asked lives
/// on between scenes and sessions.
/// </summary>
public sealed partial class ManagerQuests : ManagerGlobalBase
{
    const float createNewQuestsTimerDelay = 6;
    const float createNewQuestsTimerDelayBeginner = 1;
    /// <summary>
    /// Up to and including this level the shorter delays hold, here and for the wishes.
    /// </summary>
    const int BeginnerLevel = 2;
    const int HandQuests = 4;
    const int RewardExp = 2;
    /// <summary>
    /// When a task is completed at this quest number, the level is filled up as well.
    /// </summary>
    const int LevelUpQuests = 3;
    const int NotificationLevel = 5;

    /// <summary>
    /// Static, so it outlives the manager: a notification's task is tried once in a run of the
    /// game, not again for each home that opens.
    /// </summary>
    static bool isNotificationQuestExecuted;

    /// <summary>A finished action, with the details that its kind is known by.</summary>
    public sealed record QuestCompleteParameters(TQuest tQuest)
    {
        /// <summary>
        /// CheckQuestComplete reads just the details that belong to the kind, so a caller may leave
        /// the others at their defaults.
        /// </summary>
        public TFood tFood;
        public SettingsCustomizationBase.CustomizationInfo? customizationInfo;
        public TToyInventory tToyInventory;
        public int toyInventoryColor;
        public TRoom tRoom;
        public TEvent tEvent;
    }

    readonly KAVRO_Timer createNewQuestsTimer = new();
    PanelQuests panelQuests;
    SettingsLevel settingsLevel;
    SettingsQuests settingsQuests;
    SettingsItems settingsItems;
    RepositoryQuests repositoryQuests;
    ControllerPlayer controllerPlayer;
    PlayerAnimationLocomotion playerAnimationLocomotion;
    /// <summary>
    /// Set in the first round of CreateQuests. Until then SaveQuests does nothing, or an empty row
    /// would overwrite the stored tasks.
    /// </summary>
    bool isSavedQuestExecuted;
    bool isCreateNewQuestsEnabled;

    /// <summary>That of the open home; elsewhere nobody asks for anything.</summary>
    public static ManagerQuests? Running =>
        GameEngineBase.IfManagerGlobalCreatedTemp<ManagerQuests>() ? GameEngineBase.GetManagerGlobal<ManagerQuests>() : null;

    /// <summary>After the reward.</summary>
    public event Action<TQuest>? OnActionQuestComplete;

    protected override void InitializeInherit()
    {
        panelQuests = GetSelector().Panel<PanelQuests>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        controllerPlayer = InHome.Pet;
        playerAnimationLocomotion = controllerPlayer.AnimationController<PlayerAnimationLocomotion>();
        repositoryQuests = GetSelector().Repository<RepositoryQuests>();
        // The cloud and the star are pooled, so what is created may have served before; handlers
        // and late callbacks must not take it for the earlier one.
        AddControllerForCreate(repositoryQuests.GetControllerWishCloud(), CreateContainer("ManagerQuestsContainer"), usePool: true);
        AddControllerForCreate(repositoryQuests.GetControllerQuestCompleteStar(), CreateContainerUi("ManagerQuestsContainer"), usePool: true);
    }

    protected override void FixedUpdateInherit()
    {
        if (isCreateNewQuestsEnabled && createNewQuestsTimer.IfReady())
        {
            // Level 2 still waits 1 second between rounds, level 3 waits 6.
            createNewQuestsTimer.Wait(settingsLevel.GetCurrentLevel() <= BeginnerLevel ? createNewQuestsTimerDelayBeginner : createNewQuestsTimerDelay);
            // Creation goes first, so that a saved or new task that is already fulfilled is closed
            // in the same round.
            CreateQuests();
            CompleteWhatIsDone();
        }
        UpdateWishes();
    }

    // --- the row of cards

    /// <param name="only">Just these kinds; new tasks come only while all are shown.</param>
    public void ShowQuests(TQuest[]? only)
    {
        panelQuests.ShowQuests(only);
        isCreateNewQuestsEnabled = only == null;
        // The wait is cut short, so that the row can be filled at once and not up to 6 seconds
        // later.
        createNewQuestsTimer.Complete();
    }

    /// <summary>
    /// The kinds in the list stay in view, yet new tasks stop even then, until ShowQuests(null) is
    /// called.
    /// </summary>
    public void HideQuests(TQuest[]? exept)
    {
        panelQuests.HideQuests(exept);
        isCreateNewQuestsEnabled = false;
    }

    /// <summary>A guest's home has no tasks, and before the saved ones are back there is nothing to save.</summary>
    public void SaveQuests()
    {
        var permissions = PermissionsSystem.GetInstance();
        if (isSavedQuestExecuted && !permissions.IfGuest() && !permissions.IfForbidSaveQuestsOnSceneReload())
            settingsQuests.SaveQuests(Array.ConvertAll(panelQuests.GetQuestsForSave(), quest => quest.GetQuestData()));
    }

    /// <summary>
    /// Cards from a notification are missing here, so they are neither saved nor looked at by
    /// CompleteWhatIsDone.
    /// </summary>
    public ControllerQuest[] GetAvailableQuests() => panelQuests.GetQuestsForSave();
    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest) => panelQuests.GetQuestFirstActivate(tQuest);
    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TFood tFood) => panelQuests.GetQuestFirstActivate(tQuest, tFood);
    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TRoom tRoom) => panelQuests.GetQuestFirstActivate(tQuest, tRoom);
    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TEvent tEvent) => panelQuests.GetQuestFirstActivate(tQuest, tEvent);

    public ControllerQuest[] GetQuestsActivate(TQuest tQuest, SettingsCustomizationBase.CustomizationInfo customizationInfo) =>
        panelQuests.GetQuestsActivate(tQuest, customizationInfo);

    public ControllerQuest[] GetQuestsActivate(TQuest tQuest, TToyInventory tToyInventory, int toyInventoryColor) =>
        panelQuests.GetQuestsActivate(tQuest, tToyInventory, toyInventoryColor);

    // --- new tasks

    void CreateQuests()
    {
        // The saved tasks come back before the cards are counted below, so they take up places
        // that new ones would otherwise get.
        if (!isSavedQuestExecuted)
        {
            isSavedQuestExecuted = true;
            foreach (var quest in settingsQuests.GetSavedQuests())
                CreateQuest(quest, isFromSaved: true);
        }
        // This too must precede the count: as long as its card is in the list, IfHasPriorityQuest
        // holds back new tasks.
        CreateQuestFromNotification();
        var left = settingsItems.GetItem(TItem.QuestsCanComplete);
        var count = panelQuests.GetQuestCount();
        // Each completion spends one QuestsCanComplete, so with 2 left and 2 cards in the row
        // nothing is added.
        if (left <= 0 || count >= left || panelQuests.IfHasPriorityQuest())
            return;
        // With room for 3 and 1 card there, two are made, each generated with the one before it
        // already in the panel. If saved tasks fill or exceed the limit, this is zero or less and
        // both the loop and the save are skipped.
        var missing = settingsQuests.GetQuestShowMaxCount() - count;
        for (var i = 0; i < missing; i++)
            CreateQuest(settingsQuests.GenerateQuestNext(panelQuests), isFromSaved: false);
        // now, and not when the scene is left: a game that breaks off mustn't lose a lesson
        if (missing > 0)
            SaveQuests();
    }

    void CreateQuestFromNotification()
    {
        // Below the level the flag stays unset, so later rounds ask again until the player has
        // reached it.
        if (isNotificationQuestExecuted || settingsLevel.GetCurrentLevel() < NotificationLevel)
            return;
        // Set before the result is known: finding no task uses up the one try as well.
        isNotificationQuestExecuted = true;
        if (settingsQuests.GetQuestFromNotification() is not { tQuest: not TQuest.None } questValues)
            return;
        // CreateQuest returns nothing and may drop the task, so the card is looked up by its kind.
        // Its cloud comes at once, without waiting for the wish timer.
        CreateQuest(questValues, isFromSaved: false, isFromNotification: true);
        if (panelQuests.GetQuestFirst(questValues.tQuest) is { } quest)
            CreateWishCloud(quest);
    }

    public void CreateQuestFromCheats(SettingsQuests.QuestValues questValues) => CreateQuest(questValues, isFromSaved: false);

    void CreateQuest(SettingsQuests.QuestValues? questValues, bool isFromSaved, bool isFromNotification = false)
    {
        // A completed task keeps its values. Otherwise two steps fill in the details, and as the
        // pattern also fails on null, a null from the first passes by the second and ends at the
        // return below.
        if (questValues is { isCompleted: false })
            questValues = settingsQuests.GenerateQuestDetails(questValues);
        if (questValues is { isCompleted: false })
            questValues = settingsQuests.GenerateQuestToyDetails(questValues, GetSelector().Repository<RepositoryManagerToysInventory>());
        if (questValues is null or { tQuest: TQuest.None })
            return;
        var quest = panelQuests.CreateControllerQuest(questValues);
        quest.SetFromNotification(isFromNotification);
        // The panel added its own handler in CreateControllerQuest, so it is called first, and the
        // card is off the list when the listener here saves.
        quest.OnCompleteAction += ListenerControllerQuestCompleteAction;
        if (settingsLevel.IfNewcomer() && settingsQuests.GetQuestSid(-1) <= HandQuests)
            panelQuests.QuestActivateClickHelp(quest);
        // A generated card stays inactive until its wish cloud is shown and calls ActivateQuest.
        // Saved and notification cards have no need to wait for that and open without animation.
        if (!isFromSaved && !isFromNotification)
            return;
        quest.Activate(animated: false);
        panelQuests.ShowQuests(null);
    }

    // --- done

    /// <summary>Something has been done: cards that asked for it, and that the player has seen, are done with it.</summary>
    public void CheckQuestComplete(QuestCompleteParameters parameters)
    {
        var tQuest = parameters.tQuest;
        switch (tQuest)
        {
            case TQuest.Food:
                Complete(panelQuests.GetQuestFirstActivate(tQuest, parameters.tFood));
                break;
            // On the road this case is passed over and the default takes it, where an open event
            // card matches whatever its event is.
            case TQuest.Event when !GetSelector().GetSettings<SettingsEvents>().IfViewRoadType():
                Complete(panelQuests.GetQuestFirstActivate(tQuest, parameters.tEvent));
                break;
            case TQuest.CustomizationBuy:
                // Reset for every purchase, whether or not a card asked for it; the toy and
                // default cases reset their timers only after a card was completed.
                settingsQuests.ResetQuestCustomizationHomeBuyTimer();
                Complete(panelQuests.GetQuestsActivate(tQuest, parameters.customizationInfo!));
                break;
            case TQuest.ToyFightRoom:
                Complete(panelQuests.GetQuestFirstActivate(tQuest, parameters.tRoom));
                break;
            case TQuest.ToyInventorySelect:
                if (Complete(panelQuests.GetQuestsActivate(tQuest, parameters.tToyInventory, parameters.toyInventoryColor)))
                    settingsQuests.ResetQuestToyInventorySelectTimer();
                break;
            default:
                if (!Complete(panelQuests.GetQuestFirstActivate(tQuest)))
                    break;
                if (tQuest == TQuest.WheelOfFortune)
                    settingsQuests.ResetQuestWheelOfFortuneTimer();
                else if (tQuest == TQuest.CoinsFall)
                    settingsQuests.ResetQuestCoinsFallTimer();
                else if (tQuest == TQuest.WatchAdv)
                    settingsQuests.ResetQuestWatchAdvTimer();
                break;
        }
    }

    /// <summary>The player may have done it before the pet asked for it; he couldn't do it again for the card.</summary>
    void CompleteWhatIsDone()
    {
        // The array is a copy, so completing a card, which takes it off the panel's list, doesn't
        // disturb the loop.
        foreach (var quest in GetAvailableQuests())
        {
            if (quest.IfCompleted() || !IfDone(quest))
                continue;
            // CheckQuestComplete finds only open cards, so one that is still hidden has to be
            // activated first.
            quest.Activate(animated: false);
            panelQuests.ShowQuests(null);
            CheckQuestComplete(new(quest.GetTQuest())
            {
                tRoom = quest.GetTRoom(),
                tToyInventory = quest.GetTToyInventory(),
                toyInventoryColor = quest.GetToyInventoryColor(),
            });
        }
    }

    /// <summary>
    /// Just these two kinds can be read from the state of the toys: no enemies left in the room, or
    /// the item in that colour already worn. Others have to be reported as an action.
    /// </summary>
    bool IfDone(ControllerQuest quest)
    {
        var toys = GetSelector().GetSettings<SettingsToys>();
        return quest.GetTQuest() switch
        {
            TQuest.ToyFightRoom => toys.GetEnemiesInRoom(quest.GetTRoom().Parse()).Length == 0,
            TQuest.ToyInventorySelect => toys.IfWorn(quest.GetTToyInventory(), quest.GetToyInventoryColor()),
            _ => false,
        };
    }

    /// <summary>
    /// A single search result arrives as an array of one, so a search that found nothing is a null
    /// element and gives false.
    /// </summary>
    bool Complete(params ControllerQuest?[] quests)
    {
        var isAny = false;
        foreach (var quest in quests)
        {
            quest?.Complete();
            isAny |= quest != null;
        }
        if (isAny)
            SaveQuests();
        return isAny;
    }

    void ListenerControllerQuestCompleteAction(ControllerQuest quest)
    {
        // Cards are pooled: with the handler left on, a reused card would pay once more for each
        // earlier use.
        quest.OnCompleteAction -= ListenerControllerQuestCompleteAction;
        settingsItems.SpendItem(TItem.QuestsCanComplete, 1);
        // The reward is added first, so the top-up below counts only what is still missing: with
        // 20 needed and 8 reached it adds 12.
        settingsLevel.AddExp(RewardExp, isAddMoneyboxGems: true);
        // the third lesson ends the first level, however far it is
        if (settingsQuests.GetQuestSid(-1) == LevelUpQuests)
            settingsLevel.AddExp(settingsLevel.GetCurrentLevelNeedExp() - settingsLevel.GetCurrentLevelExp(), isAddMoneyboxGems: false);
        GetSelector().GetPanel<PanelLevel>()?.ActionAddExp(quest.Rect, 0);
        SaveQuests();
        // Called when payment and saving are over, so that listeners see the new level and purse.
        OnActionQuestComplete?.Invoke(quest.GetTQuest());
        ManagerAnalytic.Send(TAnalytics.quest_completed,
            ("Level", settingsLevel.GetCurrentLevel()), ("QuestSid", $"{settingsQuests.GetQuestSid(-1)}"), ("Quest", quest.GetQuestAsString()),
            ("Coins", settingsItems.GetItem(TItem.Coins)), ("Gems", settingsItems.GetItem(TItem.Gems)));
    }
}
