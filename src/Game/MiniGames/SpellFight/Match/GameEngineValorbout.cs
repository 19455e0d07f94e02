/*
 * Sets up the match, runs it from the fixed step and brings it to its result. FixedUpdateInherit
 * offers cards, keeps our fighters near their base and compares the teams' counts. Once a count is
 * zero, BeginEnd records the outcome and starts a timer, and when that runs out PauseGame pays the
 * win or reports the failure. Buying more soldiers clears the outcome and resumes play. The start
 * has a fixed order: managers before pools, and level settings before both pools and teams.
 */
using KAVRO.Cheats;
using KAVRO.Services;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// The spell fight: two teams fight by themselves, and the player turns the battle with a card every few seconds. It
/// ends when a team has nobody left, on the field or in reserve.
/// </summary>
public sealed partial class GameEngineValorbout : GameEngineWithHub
{
    /// <summary>
    /// NONE means that the match is undecided. The other two mean that the outcome is settled and
    /// the result waits for gameEndTimer.
    /// </summary>
    enum GameEndAction { NONE, WIN, LOSE }

    public const int Ours = 1;
    public const int Theirs = 2;

    const TGame tGame = TGame.Valorbout;
    const float WinDelay = 2;
    const float LoseDelay = 1.5f;

    ManagerEffects managerEffects;
    ManagerHandHelper managerHandHelper;
    ManagerHumanoid managerHumanoid;
    ManagerBullets managerBullets;
    ManagerCharacterWorldInfo managerCharacterWorldInfo;
    CanvasBase canvas;
    PanelTeamCount panelTeamCount;
    CameraController cameraController;

    /// <summary>Those that go while the match stands still.</summary>
    PanelBase[] playPanels = [];
    FightLevel levelSettings = FightLevel.Of(0);
    GameEndAction gameEndAction;
    KAVRO_Timer? gameEndTimer;
    bool isGamePaused;
    int level;

    static HumanoidManagerSettings Registry => ObjectReferences.humanoidManagerSettings;

    // --- the start

    protected override void InitializeInherit()
    {
        // Read first, since both the hub and the level settings are made from it.
        level = GetSelector().GetSettings<SettingsGames>().GetLastPlayedLevel(tGame);
        cameraController = GetSelector().SceneObjects<SocMain>().GetCameraController();
        cameraController.WrapToTarget();
        FollowByFraming();
        canvas = GetSelector().InterfaceCanvas;
        GetSelector().GetModule<ModuleCheats>();
        CreateHub();
        CreateManagers();
        ShowPanels();
        GetManagerGlobal<ManagerMusic>()?.PreLoadAudio(FightScene.Sounds);
        ManagerMusic.Play(MusicType.background_Valorbout, new() { loop = true, isBackground = true });
        SetLevelSettings(level);
        // Needs the managers, the panels and this level's reserve and replacement rows. It comes
        // before CreateTeams so that the opening fighters already draw on filled pools.
        StockPools();
        CreateTeams();
        createCardsTimer = new KAVRO_Timer().Wait(FirstOfferDelay);
    }

    void CreateHub()
    {
        OpenHub(tGame, level);
        moduleGameCommon.SetRestoreLimitAmount(Numbers.SoldiersForAd, Numbers.SoldiersForGems);

        var result = Panel<PanelGamesResultHorizontal>();
        result.SetViewState(PanelGamesResultBase.ViewState.Vertical);
        result.SetStepsType(PanelGamesResultBase.StepsType.AvatarTeam1);
    }

    void CreateManagers()
    {
        repositoryCards = GetSelector().Repository<RepositoryCards>();
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        managerHandHelper = GetSelector().GetManager<ManagerHandHelper>();
        managerHumanoid = GetSelector().GetManager<ManagerHumanoid>();
        managerBullets = GetSelector().GetManager<ManagerBullets>();
        managerCharacterWorldInfo = GetSelector().GetManager<ManagerCharacterWorldInfo>();
        managerHumanoid.OnBotControllerDeathEvent += ListenerBotDeathAction;
        managerHumanoid.OnHealthInfluenceAction += ListenerBotHealthInfluenceAction;
        // Fighters don't know the bullets' manager. Their requests pass through ManagerHumanoid
        // and are joined to it here.
        managerHumanoid.OnActionCreateBullet += managerBullets.CreateBullet;
        // A bolt that changes course is reported to the AI of each active fighter, whichever team
        // fired it.
        managerBullets.OnMainBulletMoveVectorChangeAction += bolt =>
        {
            foreach (var fighter in Registry.GetAllActiveHumanoidControllers())
                fighter.GetHumanoidAi().MainBulletMoveVectorChangeAction(bolt);
        };
    }

    void ShowPanels()
    {
        var panelButtonsMain = Panel<PanelButtonsMain>();
        var panelBottomLeft = Panel<PanelBottomLeft>();
        var panelBottomRight = Panel<PanelBottomRight>();
        panelButtonsMain.OnActionPause += ListenerPause;
        Panel<PanelClicksListener>().OnActionClick += ListenerFieldClick;
        leftCard = panelBottomLeft.GetControllerCardUi();
        rightCard = panelBottomRight.GetControllerCardUi();
        // Both cards share one listener, which tells them apart by the card it is given.
        leftCard.OnClickAction += ListenerCardClickAction;
        rightCard.OnClickAction += ListenerCardClickAction;
        panelTeamCount = Panel<PanelTeamCount>();
        // PauseGame disables these panels and ResumeGame enables them, so a panel added here
        // follows both.
        playPanels = [panelBottomLeft, panelBottomRight, panelButtonsMain, panelTeamCount];
        Array.ForEach(playPanels, panel => panel.Enable());
    }

    public void SetLevelSettings(int level)
    {
        levelSettings = FightLevel.Of(level);
        foreach (var team in (int[])[Ours, Theirs])
        {
            // This is the list that CardsManager itself holds, so the edits below reach everyone
            // who reads it. Without Clear, its first two spells would stay and a general would
            // have six instead of four.
            var spells = ObjectReferences.cardsManager.GetSpellProperties(GameObjectType.GENERAL, team);
            spells.Clear();
            spells.AddRange(FightLevel.GeneralsSpells);
        }
    }

    // --- the play

    protected override void FixedUpdateInherit()
    {
        if (isGamePaused)
            return;
        // the first cards wait until there is somebody to aim at
        var canAim = createCardsIncrementer > 0 || Registry.GetAlliesTeamList(Theirs).Exists(IfInView);
        // canAim is tested first, so the timer isn't asked until an enemy is in view. After the
        // first offer the view no longer matters.
        if (canAim && KAVRO_Timer.IfRunOut(ref createCardsTimer))
            OfferCards();
        KeepOursNearBase();
        // A result that is due goes before the counts. While it is awaited a count may stay at
        // zero, so the calls below repeat at each step and BeginEnd turns them down. The enemies
        // are counted first: if both teams are gone in the same step, it is a win.
        if (KAVRO_Timer.IfRunOut(ref gameEndTimer))
            PauseGame(isFail: gameEndAction == GameEndAction.LOSE, isWin: gameEndAction == GameEndAction.WIN);
        else if (CountLeft(Theirs) == 0)
            GameWinAction();
        else if (CountLeft(Ours) == 0)
            GameLoseAction();
    }

    // --- the end; the fight goes on until the result comes

    public void GameWinAction()
    {
        // BeginEnd has to be asked first: it is true only for the call that settles the outcome,
        // which keeps repeated calls from making more confetti.
        if (!BeginEnd(GameEndAction.WIN, MusicType.event_win, WinDelay)
            || managerEffects.CreateEffect(TEffect.GameWin, Vector3.Zero) is not { } confetti)
            return;
        // The confetti hangs on the camera, so the place, turn and size set next are relative to
        // the view and not to the field.
        confetti.SetParent(cameraController, resetTransform: false, worldPositionStays: true);
        confetti.Node.LocalScale = new(2);
        confetti.Node.LocalPosition = new(2.9f, 0, 8.5f);
        confetti.Node.LocalEuler = new(0, -90, 0);
    }

    public void GameLoseAction() => BeginEnd(GameEndAction.LOSE, MusicType.event_lose, LoseDelay);

    bool BeginEnd(GameEndAction action, MusicType jingle, float delay)
    {
        // The first outcome stands. If our last fighter falls during the 2 seconds after a win, it
        // is still a win.
        if (gameEndAction != GameEndAction.NONE)
            return false;
        ManagerMusic.Play(jingle);
        gameEndAction = action;
        gameEndTimer = new KAVRO_Timer().Wait(delay);
        return true;
    }

    // --- standing still

    /// <summary>Not while the result is on its way: the pause has a way home, past the reward.</summary>
    void ListenerPause()
    {
        if (gameEndAction == GameEndAction.NONE)
            PauseGame(isFail: false, isWin: false);
    }

    public override void PauseGame(bool isFail, bool isWin)
    {
        // Stops the fixed step and the pending cast, which both look at this flag; the managers
        // and timers have to be stopped one by one.
        isGamePaused = true;
        managerHandHelper.Pause();
        managerHumanoid.Pause();
        managerBullets.Pause();
        ObjectReferences.spellsManager.Pause();
        createCardsTimer?.Pause();
        shotButtonClickTimer?.Pause();
        Array.ForEach(playPanels, panel => panel.Disable());
        // Failure is tested before victory, and with neither it is an ordinary pause. A win is
        // paid by the points earned and the level's coinsLimit.
        if (isFail)
            moduleGameCommon.FailState();
        else if (isWin)
            PayWin(Numbers.Coins(moduleGameCommon.GetPointsCount(), levelSettings.coinsLimit));
        else
            moduleGameCommon.PauseState();
    }

    /// <summary>
    /// The mirror of PauseGame: whatever is stopped there has to be started again here.
    /// </summary>
    public override void ResumeGame()
    {
        isGamePaused = false;
        managerHandHelper.Resume();
        managerHumanoid.Resume();
        managerBullets.Resume();
        ObjectReferences.spellsManager.Resume();
        createCardsTimer?.Resume();
        shotButtonClickTimer?.Resume();
        Array.ForEach(playPanels, panel => panel.Enable());
        moduleGameCommon.ResumeState();
    }

    protected override void ListenerLimitBought(int addLimit)
    {
        // Without this BeginEnd would refuse the next outcome, and the match could never end.
        gameEndAction = GameEndAction.NONE;
        ResumeGame();
        // Raised before the loop, because CreateHumanoid lets nobody in at zero. With 3 bought,
        // the counter goes from 0 to 3 and back to 0 as they enter.
        team1Count += addLimit;
        for (var i = 0; i < addLimit; i++)
            CreateHumanoid(Ours, GameObjectType.SOLDER);
    }
}
