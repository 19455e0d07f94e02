/*
 * Runs one race from the setting up of its scene to the finish. InitializeInherit reads the chosen
 * race, opens the panels, creates three racers and lays the first track. When a label has finished
 * connecting, StartGameTry begins the countdown if no label still waits, and ListenerStartSignal
 * then sets isGameStarted and lets the dogs run. UpdateInherit lengthens the track, refreshes
 * places and bonuses and looks for the finish, while FixedUpdateInherit checks the runners against
 * the track and steers the rivals. IfRunning and IfOver combine isGameStarted, isGameFinished and
 * isDisconectState to hold back steps that no longer apply.
 */
using KAVRO.Customization;
using KAVRO.Services;
using static KAVRO.Race.Running.ControllerTrackElementBase;
using GameScenes = KAVRO.Progression.SettingsSceneLoader.Scenes;

namespace KAVRO.Race.Running;

/// <summary>
/// The race: the player's dog and two of the computer's run over islands and bridges, each as fast as the stardust in its
/// lane lets it. Opened as the first scene, it draws its own rivals.
/// </summary>
public sealed partial class GameEngine : GameEngineBase
{
    const int CountdownSeconds = 4;
    const float CheckPlaceTimerDelay = 0.4f;
    const float CheckTrackLineBonusTimerDelay = 0.1f;
    const float SlowCamera = 1;
    const float QuickCamera = 10;

    /// <summary>
    /// Its Z is the zero from which ShowWay counts; CreateRacer replaces the X with that of the
    /// lane.
    /// </summary>
    static readonly Vector3 startPoint = new(0, 0, 4);
    static readonly Vector3 startCameraPlace = new(0, 3, -4);
    static readonly Vector3 startCameraOffset = new(0, 3, -3.6f);

    /// <summary>A race that was opened past the scene loader still counts as the home, and there a rival's coat never changes.</summary>
    const int MostCoatsTried = 10;

    static readonly TCustomizationElement[] looks =
        [TCustomizationElement.Skin, TCustomizationElement.Eyes, TCustomizationElement.Suit];

    /// <summary>A runner with its floating label, its row on the leaders board, and the lane of its start and finish.</summary>
    sealed record Racer(
        ControllerCompetitionRunnerPlayer Player,
        ControllerCompetitionRunnerPlayersInfo Info,
        ControllerCompetitionRunnerPlayersInfoLeaders Row,
        TrackLine Lane)
    {
        /// <summary>The way behind it, so that who is ahead has the higher number.</summary>
        public void ShowWay()
        {
            // The cast cuts off the fraction: at Z 10.7 the way is 10.7 - 4 = 6.7 and shows as 6.
            // A runner that has left shows 0, wherever it stood.
            var way = Player.IfDisconected() ? 0 : (int)(Z(Player) - startPoint.Z);
            Info.SetPoints(way);
            Row.SetPoints(way);
        }

        /// <summary>Who has left has none, however early it arrived.</summary>
        public void ShowTime()
        {
            double? time = Player.IfDisconected() ? null : Player.GetRaseTime();
            Info.SetTime(time);
            Row.SetTime(time);
        }

        /// <summary>
        /// Runner, label and row must change together, because ShowWay and ShowTime ask only the
        /// runner and then write to both displays.
        /// </summary>
        public void Disconnect()
        {
            Player.SetDisconected();
            Info.ActivateDisconnectedState();
            Row.ActivateDisconnectedState();
        }
    }

    readonly KAVRO_Timer checkPlaceTimer = new();
    readonly KAVRO_Timer checkTrackLineBonusTimer = new();
    readonly KAVRO_Timer raceStartTimer = new();
    SettingsOnline settingsOnline;
    PanelButtons panelButtons;
    PanelStartGameTimer panelStartGameTimer;
    UiRect canvasRect;
    ControllerCompetitionRunnerCamera camera;
    Racer gamer;
    Racer bot1;
    Racer bot2;

    /// <summary>The player first.</summary>
    Racer[] racers = [];
    bool isGameStarted;
    bool isGameFinished;
    bool isTestMode;
    TOnline tOnline;
    int level;

    /// <summary>
    /// Usable only once CreateRacers has set gamer, which is why the camera gets its target after
    /// that call.
    /// </summary>
    ControllerCompetitionRunnerPlayer playerGamer => gamer.Player;

    /// <summary>
    /// False during the countdown too, so places and bonuses stand still until the start signal.
    /// </summary>
    public bool IfRunning() => isGameStarted && !IfOver();
    public bool IfOver() => isGameFinished || isDisconectState;

    // --- the start

    protected override void InitializeInherit()
    {
        isTestMode = GetSelector().GetSettings<SettingsSceneLoader>().GetPrevScene() == GameScenes.None;
        settingsOnline = GetSelector().GetSettings<SettingsOnline>();
        settingsOnline.SetFirstGamePlayed(true);
        ActivitySteps.Online.Spend(GetSelector().GetSettings<SettingsItems>());
        tOnline = settingsOnline.GetLastPlayedOnline();
        level = settingsOnline.GetLastPlayedLevel();
        if (isTestMode)
            DrawParticipants();
        createTrackMaxLength = Numbers.TrackLength(tOnline);

        // Must come before CreateRacers, which hands canvasRect to the labels; without it they
        // could not turn a runner's place into one on the canvas.
        OpenPanels();
        managerCompetitionRunnerTrackCreate = GetSelector().GetManager<ManagerCompetitionRunnerTrackCreate>();
        managerCompetitionRunnerStardust = GetSelector().GetManager<ManagerCompetitionRunnerStardust>();
        managerCompetitionRunnerObstacle = GetSelector().GetManager<ManagerCompetitionRunnerObstacle>();
        managerEffectsSpritesAnimation = GetSelector().GetManager<ManagerEffectsSpritesAnimation>();
        CreateRacers();
        camera = GetSelector().SceneObjects<SocCommon>().GetCamera();
        camera.Node.LocalPosition = startCameraPlace;
        camera.SetFollowTarget(playerGamer, 0, startCameraOffset);
        // Comes after the racers and the camera are there, since the end of the waiting leads to
        // StartGameTry, which uses both.
        WaitForRivals();

        managerEffectsSpritesAnimation.PreLoadEffect(TSpriteAnimation.explosion_1);
        ManagerMusic.Play(MusicType.BackgroundRaceDrums, new() { loop = true, isBackground = true, startTime = 0 });
        SendEvent(TAnalytics.online_level_started);
        CreateTrack();
    }

    /// <summary>
    /// Gives the three runners consecutive slots, taken modulo 3, so that no two share a lane. With
    /// place 2 the first rival gets 3 % 3 = 0, the second 4 % 3 = 1 and the player 2.
    /// </summary>
    void DrawParticipants()
    {
        Log.Warning("TestMode");
        var settingsFlag = GetSelector().GetSettings<SettingsFlag>();
        var place = Chance.Int(3);
        List<string> flagCodes = [settingsFlag.GetSelectedFlagCode()];
        settingsOnline.SetBot1Info(Draw(place + 1));
        settingsOnline.SetBot2Info(Draw(place + 2));
        settingsOnline.SetPlayerInfo(Draw(place));
        settingsOnline.SetLastPlayedOnline(TOnline.Run1, 0);

        SettingsOnline.PlayerInfo Draw(int slot)
        {
            // The list starts with the player's own flag and grows with each draw, so the next
            // draw is told of the flags already taken; the last entry is the one just drawn.
            flagCodes.Add(settingsFlag.GetFlagCodeRandom(flagCodes));
            return new(flagCodes[^1], Chance.Int(5, 50), slot % 3);
        }
    }

    void OpenPanels()
    {
        canvasRect = GetSelector().InterfaceCanvas.Rect;
        Panel<PanelCompetitionRunnerPlayersInfo>().Enable();
        Panel<PanelLeaders>().Enable();
        panelButtons = Panel<PanelButtons>();
        panelButtons.Enable();
        panelButtons.ActivateButtons(isButtonMoveRight: true, isButtonMoveLeft: true, isButtonNext: false, isButtonClose: true);
        panelButtons.OnButtonMoveLeftClickAction += ListenerPanelButtonMoveLeftClickAction;
        panelButtons.OnButtonMoveRightClickAction += ListenerPanelButtonMoveRightClickAction;
        panelButtons.OnButtonCloseClickAction += ListenerPanelButtonCloseClickAction;
        // After the race the next button does the same as the close button: both load the home
        // scene.
        panelButtons.OnButtonNextClickAction += ListenerPanelButtonCloseClickAction;
        panelStartGameTimer = Panel<PanelStartGameTimer>();
        panelStartGameTimer.OnTimerCompletedAction += ListenerStartSignal;
    }

    /// <summary>The player's comes last, so that its label and row lie over the others.</summary>
    void CreateRacers()
    {
        bot1 = CreateRacer("playerBot1", settingsOnline.GetBot1Info(), isMainPlayer: false);
        bot2 = CreateRacer("playerBot2", settingsOnline.GetBot2Info(), isMainPlayer: false);
        // Flag and level are read afresh from the player's settings and replace those in the
        // stored info, even the ones DrawParticipants drew; the place is kept, and with it the
        // lane.
        var own = settingsOnline.GetPlayerInfo() with
        {
            flagCode = GetSelector().GetSettings<SettingsFlag>().GetSelectedFlagCode(),
            level = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel(),
        };
        gamer = CreateRacer("playerGamer", own, isMainPlayer: true);
        racers = [gamer, bot1, bot2];
        // Needs all three racers, because the rivals' coats are compared with the player's.
        Dress();
    }

    Racer CreateRacer(string name, SettingsOnline.PlayerInfo info, bool isMainPlayer)
    {
        // Places 0, 1 and 2 fill the three lanes once each; any other number would also land on
        // the left.
        var lane = info.place switch
        {
            0 => TrackLine.Middle,
            1 => TrackLine.Right,
            _ => TrackLine.Left,
        };
        var start = startPoint with { X = SideOf(lane) * LaneWidth };
        var racer = new Racer(
            GetSelector().GetManager<ManagerCompetitionRunnerPlayer>().CreatePlayer(start),
            Panel<PanelCompetitionRunnerPlayersInfo>().CreatePlayersInfo(0, 0),
            Panel<PanelLeaders>().CreatePlayersInfoLeaders(Vector2.Zero),
            lane);
        var player = racer.Player;
        player.Object.Name = name;
        player.SetTrackLine(lane);
        // The lambda holds the whole racer, so that the listener can reach the label and the row
        // as well as the runner.
        player.OnDisconectAction += _ => ListenerPlayerDisconectAction(racer);
        player.OnAutoControllTryChangeLineAction += ListenerPlayerTryChangeLineAction;
        // The player's dog is left to the buttons; FixedUpdateInherit steers only runners whose
        // automatic control is active.
        if (!isMainPlayer)
            player.ActivateAutoControl(info.level);

        var flag = GetSelector().Repository<RepositoryFlag>().GetFlagIcon(this, info.flagCode);
        racer.Info.Object.Name = name + "PlayersInfo";
        racer.Info.SetParameters(player, canvasRect, isMainPlayer, flag, info.level);
        racer.Info.OnConnectCompletedAction += _ => StartGameTry();
        racer.Row.Object.Name = name + "PlayersInfoLeaders";
        racer.Row.SetParameters(isMainPlayer, flag);
        // All rows start on the first place, as nobody is ahead yet.
        racer.Row.SetPlace(1);
        return racer;
    }

    /// <summary>
    /// Dresses the player in the saved looks and the rivals in random ones, then redraws a rival's
    /// skin while its coat is already worn. The second rival is compared with both the player and
    /// the first, since each coat joins the list.
    /// </summary>
    void Dress()
    {
        var wardrobe = GetSelector().GetManager<ManagerCustomization>();
        foreach (var element in looks)
            wardrobe.LoadCurrentCustomizationForItem(TCustomization.Player, element, playerGamer);
        // Read only after the looks are loaded, otherwise the rivals would be compared with the
        // coat from before.
        List<Material> coats = [playerGamer.Coat];
        foreach (var rival in (ControllerCompetitionRunnerPlayer[])[bot1.Player, bot2.Player])
        {
            foreach (var element in looks)
                wardrobe.LoadRandomCustomizationForItem(TCustomization.Player, element, rival);
            // The limit ends the search when the draw keeps giving a worn coat; after ten redraws
            // the rival keeps what it has, even a double.
            for (var tries = 0; tries < MostCoatsTried && coats.Contains(rival.Coat); tries++)
                wardrobe.LoadRandomCustomizationForItem(TCustomization.Player, TCustomizationElement.Skin, rival);
            coats.Add(rival.Coat);
        }
    }

    /// <summary>A countdown that runs begins again.</summary>
    void StartGameTry()
    {
        // Called as each label finishes connecting, so with two rivals waiting the first call
        // returns here and the second goes on. All is true for an empty array, so racers must be
        // filled before this is called.
        if (isDisconectState || isGameStarted || !racers.All(racer => racer.Info.IfReadyForGame()))
            return;
        camera.SetFollowTargetSpeed(SlowCamera);
        panelStartGameTimer.Enable();
        panelStartGameTimer.SetTimer(CountdownSeconds);
        foreach (var racer in racers)
            racer.Player.SetMood(RunnerMood.Eager);
    }

    void ListenerStartSignal()
    {
        // The connection may be lost while the countdown runs, and then its end must not start the
        // dogs.
        if (isDisconectState)
            return;
        panelStartGameTimer.Disable();
        // From here IfRunning can be true and StartGameTry refuses another countdown.
        isGameStarted = true;
        camera.SetFollowTargetSpeed(QuickCamera);
        raceStartTimer.Complete();
        foreach (var racer in racers)
        {
            racer.Player.SetMood(RunnerMood.Calm);
            racer.Player.MoveForward();
        }
    }

    // --- the race

    protected override void UpdateInherit()
    {
        // Measured from the player alone: as soon as less than LeastAhead lies before its dog, one
        // more call is made in this frame, until the track is complete.
        if (!createTrackCompleted && createTrackCurrentLength < Z(playerGamer) + LeastAhead)
            CreateTrack();
        if (IfRunning())
            UpdatePlacesAndBonuses();
        MakeRoom();
        // A runner goes through two stages, the finish and then the turn. The else leaves the turn
        // to a later frame than the one in which the finish was noticed.
        foreach (var racer in racers)
            if (!racer.Player.IfTrackFinished())
                CheckPlayerTrackFinished(racer);
            else if (!racer.Player.IfTrackFinishedRotate())
                CheckPlayerTrackFinishedRotate(racer.Player);
        // The race ends only when all three have turned, not when the first arrives. IfOver keeps
        // the completion from being called again once the race counts as finished.
        if (!IfOver() && Array.TrueForAll(racers, static racer => racer.Player.IfTrackFinishedRotate()))
            GameCompleteAction();
    }

    /// <summary>
    /// Two timers share this step: places and ways change every 0.4 seconds, bonuses every 0.1. The
    /// places come first, because the return below skips whatever follows it.
    /// </summary>
    void UpdatePlacesAndBonuses()
    {
        if (checkPlaceTimer.IfReady())
        {
            checkPlaceTimer.Wait(CheckPlaceTimerDelay);
            foreach (var racer in racers)
            {
                PlayerSetPlace(racer);
                racer.ShowWay();
            }
        }
        if (!checkTrackLineBonusTimer.IfReady())
            return;
        checkTrackLineBonusTimer.Wait(CheckTrackLineBonusTimerDelay);
        foreach (var racer in racers)
            TrackCheckBonus(racer);
    }

    protected override void FixedUpdateInherit()
    {
        // Only a finished race stops this step; after a lost connection the track checks and
        // WatchConnection go on.
        if (isGameFinished)
            return;
        TakeLateStep();
        foreach (var racer in racers)
            PlayerCheckTrack(racer);
        // A loop of its own, so that a rival chooses its move after all the runners have been
        // checked in this step.
        foreach (var racer in racers)
            if (racer.Player.IfAutoControllActive())
                PlayerAutoControllAction(racer.Player);
        WatchConnection();
    }

    // --- leaving

    void ListenerPanelButtonCloseClickAction() => GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadHome();

    /// <summary>From here the only way leads home.</summary>
    public void LoadSceneStart(string sceneName)
    {
        // Any other scene name is ignored.
        if (SettingsSceneLoader.GetSceneKey(sceneName) == GameScenes.Home)
            ListenerPanelButtonCloseClickAction();
    }

    /// <summary>
    /// Puts the race, its level and the stars opened for that race before the caller's own values;
    /// without such values just these three are sent.
    /// </summary>
    void SendEvent(TAnalytics tAnalytics, params (string Name, object? Value)[] more) =>
        ManagerAnalytic.Send(tAnalytics,
        [
            ("Online", $"{tOnline}"),
            ("OnlineLevel", level),
            ("Stars", settingsOnline.GetStarsOpenedCountForOnline([tOnline])),
            .. more,
        ]);
}
