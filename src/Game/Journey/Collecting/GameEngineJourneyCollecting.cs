/*
 * Runs the walk as a state machine that UpdateInherit steps each frame: set up a riddle, run to
 * its monster, ask, wait for the answer, then wait for the points to be used. Two steps come from
 * panel events instead: ActionAnswerSelect ends the question, and the points button lets the walk
 * go on. The dog runs towards -Z, and the length of questHoldersList places the next monster and
 * stretch of road. Points turn into clothes through RecreateToy, and when nothing is left to give,
 * Complete ends the walk.
 */
using KAVRO.Customization;
using KAVRO.Services;
using KAVRO.Toys;
using static KAVRO.Journey.SettingsJourneyCollectingQuests;

namespace KAVRO.Journey.Collecting;

/// <summary>
/// The first walk: the dog leads twelve toys down an endless road, monsters ask riddles, and each point won dresses a
/// toy. It ends when all are dressed, and nothing but that is kept of it.
/// </summary>
public sealed partial class GameEngineJourneyCollecting : GameEngineBase
{
    const TJourney tJourney = TJourney.Journey2;
    const float playerMoveSpeed = 3;
    const float RunningGait = 12;
    const float PlayerLean = 16;
    const float SetOffDelay = 0.5f;
    const float waitBeforeNextQuestTimerDelay = 2.5f;
    const float RiddleLingers = 2;
    /// <summary>
    /// Length of one stretch along Z, and so also the distance from one monster to the next.
    /// </summary>
    const int StretchLength = 10;
    /// <summary>
    /// Each stretch starts its sorting orders this much higher than the one before.
    /// </summary>
    const int StretchOrders = 500;
    const float FirstMonsterZ = -4.6f;
    const float MonsterAside = -1.6f;

    /// <summary>Degrees from the dog towards the player: from the side a starfish has no face.</summary>
    const float MonsterToPlayer = 40;
    const float MonsterScale = 1.5f;
    const float MonsterShadow = 1.1f;
    const float AskingPace = 0.5f;
    const float Forever = 99999;

    static readonly Vector3 playerTilt = new(-49.30692f, 179.5568f, -3.544495f);
    static readonly Vector3 monsterTilt = new(-15, 90, 45);

    static readonly MusicType[] tunes =
        [MusicType.background_Bramblit, MusicType.background_Crushwick, MusicType.background_Valorbout];

    static readonly TToyType[] monsterKinds = Array.ConvertAll(Toybox.Monsters, Enum.Parse<TToyType>);

    /// <summary>
    /// The states are passed through in this order, and WaitBeforeNextQuest leads back to
    /// MoveToQuestStart until the walk is completed.
    /// </summary>
    public enum PlayerState
    {
        None, MoveToQuestStart, MoveToQuestMovingDelay, MoveToQuestMoving, MoveToQuestEnd,
        QuestStart, QuestInProcess, QuestCompleted, WaitAfterQuestCompleted, WaitBeforeNextQuest,
    }

    /// <summary>
    /// One entry per riddle, the newest last. Entries stay after their monster is gone, because the
    /// count also numbers the riddles.
    /// </summary>
    readonly List<QuestHolder> questHoldersList = [];
    ManagerToys managerToys;
    ManagerEffects managerEffects;
    RepositoryManagerToysInventory repositoryManagerToysInventory;
    SettingsToys settingsToys;
    SettingsToysInventory settingsToysInventory;
    SettingsJourneyCollectingQuests settingsJourneyCollectingQuests;
    PanelJourneyCollectingMain panelJourneyCollectingMain;
    PanelJourneyCollectingQuest panelJourneyCollectingQuest;
    PanelJourneyCollectingCompleted panelJourneyCollectingCompleted;
    ControllerJourneyPlayer player;
    ControllerPlayerWalls playerWalls;
    JourneyMapConstructorBase journeyMap;
    /// <summary>
    /// The riddle on show; it is told to hide on completion and destroyed RiddleLingers seconds
    /// later.
    /// </summary>
    ModuleJourneyCollectingQuestBase? moduleQuestCurrent;
    KAVRO_Timer? waitBeforeNextQuestTimer;
    KAVRO_Timer? moveToQuestMovingDelayTimer;
    PlayerState playerState;
    QuestType questType;
    int level;
    /// <summary>
    /// Sum of the points won, kept for the analytics only; what can be spent is known to the main
    /// panel.
    /// </summary>
    int starsCollected;
    bool isCompleted;

    public PlayerState GetPlayerState() => playerState;
    public int GetQuestsCount() => questHoldersList.Count;
    public bool IfCompleted() => isCompleted;

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        var settingsJourney = selector.GetSettings<SettingsJourney>();
        settingsToys = selector.GetSettings<SettingsToys>();
        settingsToysInventory = selector.GetSettings<SettingsToysInventory>();
        settingsJourneyCollectingQuests = selector.GetSettings<SettingsJourneyCollectingQuests>();
        level = settingsJourney.GetLastPlayedLevel(tJourney);
        playerState = PlayerState.MoveToQuestStart;
        managerToys = selector.GetManager<ManagerToys>();
        managerEffects = selector.GetManager<ManagerEffects>();
        repositoryManagerToysInventory = selector.Repository<RepositoryManagerToysInventory>();

        journeyMap = settingsJourney.GetMap(tJourney, level);
        // The builder of the first stretch is the one that knows the start tile, so the road has
        // to be laid before the dog is placed.
        var start = Lay(journeyMap).GetStartTile(tJourney, level);
        var socCommon = selector.SceneObjects<SocCommon>();
        player = selector.GetManager<ManagerJourneyPlayer>().GetPlayer();
        socCommon.GetCamera().SetPlayer(player);
        player.SetCurrenTile(start, settingsJourney.GetPlayerRotation(tJourney, level), swap: true);
        player.Node.LocalEuler = playerTilt;
        player.Lean = PlayerLean;
        // Monsters and stretches are placed at fixed distances from z = 0, so the dog has to start
        // there too.
        player.Node.LocalPosition = player.Node.LocalPosition with { Z = 0 };
        selector.GetManager<ManagerJourneyBackground>().ShowBackground(tJourney, level, socCommon.GetControllerJourneyBackground());
        player.Dress(selector.GetManager<ManagerCustomization>(isGlobal: true));
        ManagerMusic.Play(Chance.Of(tunes), new() { loop = true, isBackground = true });

        playerWalls = selector.GetManager<ManagerJourneyCollecting>().CreateControllerPlayerWalls(player.Node.LocalPosition);
        // Only after creation, since enabling the pen clears its target.
        playerWalls.Follow(player);
        // Needs the dog in place, as the toys line up from its position, and has to precede
        // InitializePanels, which counts them.
        CreateColumn();
        InitializePanels();
        AnalyticSendEvent(TAnalytics.journey2_level_started);
    }

    void InitializePanels()
    {
        panelJourneyCollectingMain = Panel<PanelJourneyCollectingMain>();
        panelJourneyCollectingQuest = Panel<PanelJourneyCollectingQuest>();
        panelJourneyCollectingCompleted = Panel<PanelJourneyCollectingCompleted>();

        panelJourneyCollectingMain.OnActionButtonPointsUse += () =>
        {
            // Spending comes first: if it completes the walk, isCompleted is already set when
            // UpdateInherit meets the new state. The state moves on even if there were no points
            // to spend, and in any other state the button only spends.
            ActionSpendPointsTry();
            if (playerState == PlayerState.WaitAfterQuestCompleted)
                playerState = PlayerState.WaitBeforeNextQuest;
        };
        // One point per toy and slot: 12 * 3 = 36.
        panelJourneyCollectingMain.SetPointsMax(toyContainerList.Count * dressingOrder.Length);
        panelJourneyCollectingMain.Enable();
        panelJourneyCollectingQuest.Enable();
        panelJourneyCollectingQuest.OnActionAnswerSelect += ActionAnswerSelect;
        panelJourneyCollectingCompleted.OnActionNextGame += () =>
        {
            panelJourneyCollectingCompleted.Disable();
            AnalyticSendEvent(TAnalytics.journey2_button_go_next);
            // Without a chosen dog the home scene opens with its title.
            var hasDog = GetSelector().GetSettings<SettingsCharacterSelect>().GetCharacterSelectedValue();
            GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadHome(opensWithTitle: !hasDog);
        };
    }

    /// <summary>Each stretch has a builder of its own.</summary>
    ManagerJourneyMapCreate Lay(JourneyMapConstructorBase stretch)
    {
        var builder = GetSelector().GetManagerNew<ManagerJourneyMapCreate>();
        builder.CreateMap(tJourney, level, stretch, 0, 0);
        return builder;
    }

    // --- from riddle to riddle

    protected override void UpdateInherit()
    {
        // One state at most is handled per frame. While a timer in a guard still runs no case
        // matches, and WaitAfterQuestCompleted has no case at all: only the points button leads
        // out of it.
        switch (playerState)
        {
            case PlayerState.MoveToQuestStart:
                SetUpQuest();
                break;
            case PlayerState.MoveToQuestMovingDelay when KAVRO_Timer.IfRunOut(ref moveToQuestMovingDelayTimer):
                player.UpdateLocomotion(true, false, RunningGait, 0);
                Enter(PlayerState.MoveToQuestMoving, TAnalytics.journey2_move_to_quest_moving_delay);
                break;
            case PlayerState.MoveToQuestMoving:
                Run();
                break;
            case PlayerState.MoveToQuestEnd:
                player.UpdateLocomotion(false, false, 0, 0);
                playerWalls.Follow(player);
                Enter(PlayerState.QuestStart, TAnalytics.journey2_move_to_quest_end_2);
                break;
            case PlayerState.QuestStart:
                panelJourneyCollectingQuest.ActivateAllButtons();
                moduleQuestCurrent = CreateQuestModule(questType);
                // The newest monster slows to half its pace while it asks, and goes back to 1 once
                // the riddle is solved.
                questHoldersList[^1].SetPace(AskingPace);
                Enter(PlayerState.QuestInProcess, TAnalytics.journey2_quest_start);
                break;
            case PlayerState.QuestInProcess:
                questHoldersList[^1].ToyAnimationAction();
                break;
            case PlayerState.QuestCompleted:
                panelJourneyCollectingQuest.DeactivateAllButtons();
                moduleQuestCurrent?.ActionHide();
                moduleQuestCurrent?.Destroy(RiddleLingers);
                questHoldersList[^1].SetPace(1);
                Enter(PlayerState.WaitAfterQuestCompleted, TAnalytics.journey2_quest_completed);
                break;
            case PlayerState.WaitBeforeNextQuest when !isCompleted:
                // Made on the first frame of the wait and kept by ??= on the following ones, so
                // the delay isn't started anew.
                waitBeforeNextQuestTimer ??= new KAVRO_Timer().Wait(waitBeforeNextQuestTimerDelay);
                if (KAVRO_Timer.IfRunOut(ref waitBeforeNextQuestTimer))
                    Enter(PlayerState.MoveToQuestStart, TAnalytics.journey2_wait_before_next_quest);
                break;
            // Reached only when completed. Nothing leads out of this state any more, so the dog
            // goes on cheering.
            case PlayerState.WaitBeforeNextQuest:
                player.Cheer();
                break;
        }
        // After the switch, so that the toys head for where the dog is now.
        UpdateMoveToys();
    }

    void Enter(PlayerState state, TAnalytics told)
    {
        AnalyticSendEvent(told);
        playerState = state;
    }

    void SetUpQuest()
    {
        // Taken before the new holder is added. For the third riddle it is 2: the monster stands
        // at z = -4.6 - 20 = -24.6, and the stretch after it is laid at -30 with orders from 1500.
        var before = questHoldersList.Count;
        var monster = CreateToyForQuest(FirstMonsterZ - before * StretchLength);
        (monster as ControllerToyMonsterBase)?.DisableBoxCollider();
        Lay(journeyMap.GetNextMapPart((before + 1) * StretchOrders, -(before + 1) * StretchLength));
        // The holder and questType have to be set before Enter, whose event reports both.
        questHoldersList.Add(new(monster));
        questType = settingsJourneyCollectingQuests.GetQuestTypeNext();
        settingsJourneyCollectingQuests.SetQuestType(questType);
        moveToQuestMovingDelayTimer = new KAVRO_Timer().Wait(SetOffDelay);
        Enter(PlayerState.MoveToQuestMovingDelay, TAnalytics.journey2_move_to_quest_start);
        if (questHoldersList.Count > 3)
            questHoldersList[^3].Destroy();
    }

    void Run()
    {
        // Towards -Z, at 3 units a second. The first stop is at -4.6 + 0.7 = -3.9, so that run
        // takes 1.3 seconds; later ones cover 10 units in about 3.3.
        var place = player.Node.Position - Vector3.UnitZ * Clock.Delta * playerMoveSpeed;
        var stop = questHoldersList[^1].GetPositionForPlayerZ();
        // Max, because Z falls on the way: a long frame can't carry the dog past the stop. The
        // test below uses the unclamped place, which tells that the stop was overrun.
        player.Node.Position = place with { Z = Math.Max(place.Z, stop) };
        if (place.Z < stop)
            Enter(PlayerState.MoveToQuestEnd, TAnalytics.journey2_move_to_quest_end_1);
    }

    ControllerToyBase CreateToyForQuest(float positionZ)
    {
        var toy = settingsToys.CreateToyMonster(Chance.Of(monsterKinds), repositoryManagerToysInventory)
            .SetContainer(TToyContainer.JourneyCollecting);
        // X and Y come from the dog, so the monster stands beside its line and not on it.
        var place = player.Node.Position with { Z = positionZ } + Vector3.UnitX * MonsterAside;
        return CreateModel(toy, place, Turn.Euler(monsterTilt) * Turn.Euler(0, MonsterToPlayer, 0), MonsterScale, MonsterShadow);
    }

    /// <summary>
    /// Builds the column's toys as well as the monsters. It throws if the kind has no model, so
    /// callers never get null. The shadow size counts only for a model that has no spot yet.
    /// </summary>
    ControllerToyBase CreateModel(SettingsToys.Toy toy, Vector3 position, Quaternion rotation, float scale, float shadow)
    {
        var model = managerToys.CreateToy(toy, position) ?? throw new InvalidOperationException($"{toy.tToyType} has no model");
        model.Node.LocalRotation = rotation;
        model.Node.LocalScale = new(scale);
        // one from the pool still has its spot
        if (model.Object.GetBelow<GroundSpot>() == null)
            model.Node.Add(GroundSpot.Build(shadow));
        return model;
    }

    /// <summary>
    /// Both picture kinds share one module, and a kind without an arm of its own gets the shape
    /// riddle.
    /// </summary>
    public ModuleJourneyCollectingQuestBase CreateQuestModule(QuestType kind) => kind switch
    {
        QuestType.QuestShapePerimeter => Ask<ModuleJourneyCollectingQuestShapePerimeter>(),
        QuestType.QuestCountButterflies => Ask<ModuleJourneyCollectingQuestCountButterflies>(),
        QuestType.QuestColorWallpaper => Ask<ModuleJourneyCollectingQuestColorWallpaper>(),
        QuestType.QuestPicture1 or QuestType.QuestPicture2 => Ask<ModuleJourneyCollectingQuestPicture>(),
        QuestType.QuestJam => Ask<ModuleJourneyCollectingQuestJam>(),
        QuestType.QuestSimilarToys => Ask<ModuleJourneyCollectingQuestSimilarToys>(),
        QuestType.QuestSearchFood => Ask<ModuleJourneyCollectingQuestSearchFood>(),
        QuestType.QuestCombinationToy => Ask<ModuleJourneyCollectingQuestCombinationToy>(),
        QuestType.QuestCountSimilarItems => Ask<ModuleJourneyCollectingQuestCountSimilarItems>(),
        QuestType.QuestAssociationsQuestIcons => Ask<ModuleJourneyCollectingQuestIcons>(),
        QuestType.QuestColorCrushwick => Ask<ModuleJourneyCollectingQuestColorCrushwick>(),
        QuestType.QuestSimilarItems => Ask<ModuleJourneyCollectingQuestSimilarItems>(),
        QuestType.QuestArrows => Ask<ModuleJourneyCollectingQuestArrows>(),
        QuestType.QuestMathReverse => Ask<ModuleJourneyCollectingQuestMathReverse>(),
        _ => Ask<ModuleJourneyCollectingQuestShape>(),
    };

    T Ask<T>() where T : ModuleJourneyCollectingQuestBase, new() => GetSelector().GetModule<T>();

    // --- points

    void ActionAnswerSelect(ButtonJourneyCollectingQuestAnswer button)
    {
        button.ShowVerdict();
        // A wrong answer switches off its own button and leaves the riddle open, so the player can
        // try again.
        if (!button.IfCorrect())
        {
            button.Deactivate();
            player.Doubt();
            AnalyticSendEvent(TAnalytics.journey2_quest_answer_wrong, ("StarsAdd", 0));
            return;
        }
        player.Cheer();
        ManagerMusic.Play(MusicType.magic_sound_3);
        // Has to be read before DeactivateAllButtons below. Each button still active is worth a
        // point, the right one included: of four answers, one wrong try leaves three points.
        var standing = panelJourneyCollectingQuest.GetButtonsActive();
        foreach (var answer in standing)
            panelJourneyCollectingMain.AddPoints(1, answer.GetStarContainer(), 0);
        starsCollected += standing.Length;
        AnalyticSendEvent(TAnalytics.journey2_quest_answer_correct, ("StarsAdd", standing.Length));
        panelJourneyCollectingMain.UpdatePointsText();
        panelJourneyCollectingQuest.DeactivateAllButtons();
        // Only a question in process can be completed; UpdateInherit then clears up the riddle on
        // its next frame.
        if (playerState == PlayerState.QuestInProcess)
            playerState = PlayerState.QuestCompleted;
    }

    void ActionSpendPointsTry()
    {
        // Read before SpendPointsCanUse, as the loop below counts down this copy.
        var points = panelJourneyCollectingMain.GetPointsCanUse();
        AnalyticSendEvent(TAnalytics.journey2_spend_points, ("pointsCanUse", points));
        if (points <= 0)
            return;
        panelJourneyCollectingMain.SpendPointsCanUse();
        // The points are tested first, or a toy would be dressed for nothing. With 5 points and 2
        // things left, two are given and the third call ends the loop.
        while (points > 0 && RecreateToy(isCheckingMode: false))
            points--;
        // Asked separately, because the loop also ends when the last point pays for the last
        // thing.
        if (!RecreateToy(isCheckingMode: true))
            Complete();
    }

    void Complete()
    {
        foreach (var holder in toyContainerList)
            (holder.controllerToy as ControllerToyPlush)?.ActivateWinState(Forever);
        // Set before the event is sent, which reports it, and read by UpdateInherit to stop
        // further riddles.
        isCompleted = true;
        ManagerMusic.Play(MusicType.event_win);
        AnalyticSendEvent(TAnalytics.journey2_completed);
        GetSelector().GetSettings<SettingsGames>().SetIsJourneyCollectingCompleted(true);
        panelJourneyCollectingCompleted.Enable();
    }

    /// <summary>
    /// Adds the common values after those of the event, as they are at the time of the call.
    /// QuestIndex counts the riddles set up so far, so it is 0 at the start and 1 during the first
    /// riddle.
    /// </summary>
    void AnalyticSendEvent(TAnalytics tAnalytics, params (string Name, object? Value)[] parameters) =>
        ManagerAnalytic.Send(tAnalytics,
        [
            .. parameters,
            ("QuestIndex", questHoldersList.Count),
            ("QuestType", questType),
            ("IsCompleted", isCompleted),
            ("StarsCollected", starsCollected),
        ]);

    /// <summary>The monster of one riddle.</summary>
    sealed class QuestHolder(ControllerToyBase monster)
    {
        const float StopBefore = 0.7f;
        const float GestureDelay = 0.2f;

        /// <summary>
        /// Read once on creation, so the dog's stop stays fixed whatever becomes of the monster.
        /// </summary>
        readonly float positionZ = monster.Node.Position.Z;
        ControllerToyBase? toy = monster;
        KAVRO_Timer? attackActionAnimationTimer;
        bool hasGestured;

        public float GetPositionForPlayerZ() => positionZ + StopBefore;
        public void SetPace(float pace) => toy?.GetAnimator().Speed = pace;

        /// <summary>Once, shortly after the question.</summary>
        public void ToyAnimationAction()
        {
            if (hasGestured)
                return;
            // Starts with the first call, which is the first frame of QuestInProcess, so the
            // gesture comes 0.2 seconds into the question.
            attackActionAnimationTimer ??= new KAVRO_Timer().Wait(GestureDelay);
            hasGestured = attackActionAnimationTimer.IfReady();
            if (hasGestured)
                toy?.AttackActionAnimation();
        }

        public void Destroy()
        {
            toy?.Destroy();
            // Cleared so that a later SetPace, gesture or second Destroy does nothing.
            toy = null;
        }
    }
}
