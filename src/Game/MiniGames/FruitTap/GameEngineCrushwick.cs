/*
 * Runs one play of the fruit game. Initialization opens the hub, builds the field and subscribes
 * the listeners; each update then creates fruit by the map's rules unless the play is paused,
 * ending or blocked. Smashed fruits come back through ListenerFruitSmash as a point or a cleared
 * field. When the time is out, TimeOutAction chooses win or loss and starts gameEndTimer, and the
 * fixed update hands over to the result once that has run out. Bought time takes up the same play
 * again.
 */
using KAVRO.Cheats;
using KAVRO.Customization;
using KAVRO.Services;

namespace KAVRO.MiniGames.FruitTap;

/// <summary>
/// The fruit game: fruit flies from tree to tree, and each one smashed before the time is out is a point. A tomato
/// clears the field and holds back new fruit for a moment.
/// </summary>
public sealed class GameEngineCrushwick : GameEngineWithHub
{
    enum GameEndAction { NONE, WIN, LOSE }

    const TGame tGame = TGame.Crushwick;
    const float BlockSeconds = 2;
    const float WinDelay = 2;
    const float LoseDelay = 1.5f;
    const float PointSpeed = 5;
    const int AllStars = 3;
    /// <summary>
    /// A fruit's order is -1000 times its height, so 9.6 units down, at the lower edge of the view,
    /// it is 9600; 20000 keeps the hand above every fruit in sight.
    /// </summary>
    const int HandOrder = 20000;
    const float HandScale = 0.5f;

    static readonly Vector3 handPlace = new(0.2f, -1.37f, 0);

    /// <summary>Where a fruit is well in sight, with room for the hand below it.</summary>
    static readonly Vector2 openFieldMin = new(-4.2f, -4.5f);
    static readonly Vector2 openFieldMax = new(3.3f, 6.8f);

    /// <summary>The hand must hide no other fruit: from the middle of both, and as far as it reaches.</summary>
    static readonly Vector3 handMiddle = new(0.4f, -0.9f, 0);
    const float FreeAround = 2;

    /// <summary>Brings the finger onto the fruit: who taps where it points must hit.</summary>
    static readonly Vector3 handReach = new(0, 1.9f, 0);
    static readonly Vector3 firstSignPlace = new(2, -4, 0);
    static readonly TFruit[] goodFruits = [TFruit.Apple, TFruit.Cherry, TFruit.Blueberry, TFruit.Pear, TFruit.Strawberry];

    /// <summary>
    /// Holds back new fruit for two seconds, at the start and again after a tomato.
    /// </summary>
    readonly KAVRO_Timer blockFruitsCreateTimer = new();
    ManagerFruits managerFruits;
    ManagerMap managerMap;
    ManagerHandHelper managerHandHelper;
    ManagerEffects managerEffects;
    SpellFight.PanelButtonsMain panelButtonsMain;
    CameraControllerCrushwick cameraController;
    ControllerGardener gardener;
    MapBase.SpawnProperties[] spawnPropertiesList = [];

    /// <summary>Stays LOSE while bought time is played: only the timer says that the play is ending.</summary>
    GameEndAction gameEndAction;
    /// <summary>
    /// While this is set an end is under way: no fruit is created and the pause button does
    /// nothing.
    /// </summary>
    KAVRO_Timer? gameEndTimer;
    bool isGamePaused;
    bool isShowTutorial;
    ControllerFruitBase? pointedFruit;
    int level;

    // --- the start

    protected override void InitializeInherit()
    {
        var settingsGames = GetSelector().GetSettings<SettingsGames>();
        // Read first, since the hub, the time limit and the map all go by it. It counts from 0, as
        // it is used as an index below.
        level = settingsGames.GetLastPlayedLevel(tGame);
        blockFruitsCreateTimer.Wait(BlockSeconds);
        panelButtonsMain = Panel<SpellFight.PanelButtonsMain>();
        var socMain = GetSelector().SceneObjects<SocMain>();
        cameraController = socMain.GetCameraController();
        gardener = socMain.GetGardener();
        GetSelector().GetModule<ModuleCheats>();
        CreateHub(settingsGames.GetLevelHolderList(tGame)[level].limit);
        panelButtonsMain.OnActionPause += ListenerPause;
        panelButtonsMain.Enable();

        managerEffects = GetSelector().GetManager<ManagerEffects>();
        managerHandHelper = GetSelector().GetManager<ManagerHandHelper>();
        managerFruits = GetSelector().GetManager<ManagerFruits>();
        managerMap = GetSelector().GetManager<ManagerMap>();
        // Needs the managers fetched just above, so it can't move up.
        CreateField();

        GetManagerGlobal<ManagerMusic>()?.PreLoadAudio([MusicType.star, MusicType.fruit_smash]);
        ManagerMusic.Play(MusicType.background_Crushwick, new() { loop = true, isBackground = true });
    }

    void CreateHub(int seconds)
    {
        OpenHub(tGame, level);
        moduleGameCommon.TimeAdd(seconds);
        moduleGameCommon.SetRestoreLimitAmount(Numbers.SecondsForAd, Numbers.SecondsForGems);
        moduleGameCommon.OnActionTimeOut += TimeOutAction;

        var result = Panel<PanelGamesResultHorizontal>();
        result.SetViewState(PanelGamesResultBase.ViewState.Vertical);
        result.SetStepsType(PanelGamesResultBase.StepsType.Time);
        Panel<PanelGamesMainHorizontal>().SetViewLimitType(PanelGamesMainBase.LimitType.Time);
    }

    void CreateField()
    {
        var map = MapBase.OfLevel(level);
        // The first two levels show the hand, until the first good fruit is smashed.
        isShowTutorial = level is 0 or 1;
        // where the tomatoes are new
        if (level is 3 or 4)
            managerFruits.CreateControllerWarningSign(firstSignPlace);
        // The trees must stand before ExpectFruit, at the end of this method, looks them up.
        managerMap.CreateMap(map, gardener.Eye);
        managerFruits.OnActionFruitSmash += ListenerFruitSmash;
        spawnPropertiesList = map.GetSpawnProperties();
        foreach (var rule in spawnPropertiesList)
            rule.Initialize();
        gardener.Dress(GetSelector().GetManager<ManagerCustomization>(isGlobal: true));
        gardener.StandAt(map.GetGardenerPlace());
        ExpectFruit();
    }

    /// <summary>From the middle of all trees that fruit comes out of.</summary>
    void ExpectFruit()
    {
        // A tree named by two rules counts twice. With trees at x = -3 and x = 3, the first named
        // twice, the middle is at x = -1.
        int[] sources = [.. spawnPropertiesList.SelectMany(rule => rule.fromObstacles)];
        var sum = sources.Aggregate(Vector3.Zero, (sum, sid) => sum + GetTree(sid).Position);
        gardener.Expect(sum / sources.Length);
    }

    // --- the play

    protected override void UpdateInherit()
    {
        // Comes before the checks below, so the gardener and the hands keep following the fruits
        // while no new ones are made.
        gardener.Watch(managerFruits.GetFruitsCreatedList());
        if (isShowTutorial)
            ShowOneHand();
        if (isGamePaused || gameEndTimer != null || !blockFruitsCreateTimer.IfReady())
            return;
        // The rules work independently: several can create fruit in the same frame, and an amount
        // of 0 creates none.
        foreach (var rule in spawnPropertiesList)
            if (rule.IfCanCreate())
                for (var left = rule.GetCreateAmount(); left > 0; left--)
                    CreateFruit(rule);
    }

    void CreateFruit(MapBase.SpawnProperties rule)
    {
        var from = PickTree(rule.fromObstacles);
        var to = PickTree(rule.toObstacles);
        // The tomato is drawn first, and a good kind is picked only if it fails to come.
        var tFruit = Chance.Happens(rule.createVegetableChance) ? TFruit.Tomato : Chance.Of(goodFruits);
        // Never null here, because the tomato and every kind in goodFruits have a case in the
        // manager's switch; a kind added to goodFruits needs one too.
        var fruit = managerFruits.CreateControllerFruit(tFruit, from.Position)!;
        fruit.MoveTo(to,
            Chance.Real(rule.moveSpeedMin, rule.moveSpeedMax),
            Chance.Real(rule.waveringStrengthMin, rule.waveringStrengthMax));
        if (isShowTutorial)
            AddHand(fruit);
    }

    SceneNode PickTree(int[] sids) => GetTree(Chance.Of(sids));

    /// <summary>
    /// A map that names a tree it doesn't have stops with an exception that tells the level, before
    /// any fruit is sent to it.
    /// </summary>
    SceneNode GetTree(int sid) =>
        managerMap.GetObstacle(sid)?.Node ?? throw new InvalidOperationException($"Map{level} lacks a tree");

    void AddHand(ControllerFruitBase fruit)
    {
        var hand = managerHandHelper.GetControllerHandHelper(Vector3.Zero);
        // The parent is set before the place, which is measured from the fruit. ShowOneHand also
        // relies on this parent to tell whose hand it is.
        hand.SetParent(fruit, resetTransform: true, worldPositionStays: false);
        hand.Node.LocalPosition = handPlace;
        hand.SetSortingLayer(nameof(SortingLayer.CrushwickFruits), HandOrder).SetScale(new(HandScale)).SetReach(handReach);
    }

    /// <summary>Every fruit has its hand, but one at a time is seen: on a fruit that flies free, until it is gone.</summary>
    void ShowOneHand()
    {
        // A chosen fruit keeps the hand while it stays in the open field, even if others come
        // near; IfAlone is asked only for a new choice. If none fits, pointedFruit is null, no
        // fruit's hand matches, and all stay hidden.
        if (pointedFruit == null || !IfInOpenField(pointedFruit))
            pointedFruit = managerFruits.GetFruitsCreatedList().Find(fruit => IfInOpenField(fruit) && IfAlone(fruit));
        foreach (var hand in managerHandHelper.GetHandHelperAll())
            hand.SetSeen(hand.Node.Parent == pointedFruit?.Node);
    }

    static bool IfInOpenField(ControllerFruitBase fruit)
    {
        // Clamp leaves a place unchanged only inside the box, edges included. A fruit at (4, 0)
        // would become (3.3, 0) and so counts as outside.
        var place = fruit.Node.Position.AsVector2();
        return fruit.IfShown() && place == Vector2.Clamp(place, openFieldMin, openFieldMax);
    }

    /// <summary>
    /// The distance is taken from a point 0.4 right of the fruit and 0.9 below it, since the hand
    /// hangs there. Another fruit 2 units below is 1.17 away and too near; one 2 units above is
    /// 2.93 away and does no harm.
    /// </summary>
    bool IfAlone(ControllerFruitBase fruit) => !managerFruits.GetFruitsCreatedList().Exists(other =>
        other != fruit && other.IfShown() && other.Node.Position.IfCloserToTargetThan(fruit.Node.Position + handMiddle, FreeAround));

    void ListenerFruitSmash(ControllerFruitBase fruit)
    {
        ManagerMusic.Play(MusicType.fruit_smash);
        // A tomato brings no point and leaves the tutorial running.
        if (fruit.GetTFruit() == TFruit.Tomato)
        {
            ClearField(fruit);
            return;
        }
        moduleGameCommon.AddPoints(1, fruit.Object, PointSpeed, 0);
        gardener.SeeHit();
        if (!isShowTutorial)
            return;
        // From here on CreateFruit adds no hands, and those already there go, whichever fruit they
        // hang on.
        isShowTutorial = false;
        foreach (var hand in managerHandHelper.GetHandHelperAll())
            hand.Destroy();
    }

    void ClearField(ControllerFruitBase tomato)
    {
        managerFruits.CreateControllerWarningSign(tomato.Node.Position);
        blockFruitsCreateTimer.Wait(BlockSeconds);
        // The tomato itself is left out: its own Smash is still to come, and after Hide it would
        // no longer be squashed.
        foreach (var other in managerFruits.GetFruitsCreatedList())
            if (other != tomato)
                other.Hide();
        gardener.Duck();
        ExpectFruit();
    }

    // --- the end

    /// <summary>A play is won by a new star; once all three are there, by playing at all.</summary>
    public void TimeOutAction()
    {
        // Held fruits take no taps, so the score can't change between this decision and the
        // result.
        StopFruits();
        // After bought time this still says LOSE, and both end methods below would return without
        // doing anything.
        gameEndAction = GameEndAction.NONE;
        gameEndTimer = null;
        if (moduleGameCommon.GetStarsCountPrev() == AllStars || moduleGameCommon.GetStarsCountNew() > 0)
            GameWinAction();
        else
            GameLoseAction();
    }

    public void GameWinAction()
    {
        // The first result stands until TimeOutAction clears it, so a second call can't restart
        // the jingle or the delay.
        if (gameEndAction != GameEndAction.NONE)
            return;
        BeginEnd(GameEndAction.WIN, MusicType.event_win, WinDelay);
        gardener.Cheer();
        ThrowConfetti();
    }

    public void GameLoseAction()
    {
        if (gameEndAction != GameEndAction.NONE)
            return;
        BeginEnd(GameEndAction.LOSE, MusicType.event_lose, LoseDelay);
        gardener.SetSad(true);
    }

    void BeginEnd(GameEndAction action, MusicType jingle, float delay)
    {
        ManagerMusic.Play(jingle);
        gameEndAction = action;
        gameEndTimer = new KAVRO_Timer().Wait(delay);
    }

    /// <summary>From beyond the right edge, across the field.</summary>
    void ThrowConfetti()
    {
        // Without an effect the win goes on, just without confetti.
        if (managerEffects.CreateEffect(TEffect.GameWin, Vector3.Zero) is not { } effect)
            return;
        // The values below are local, so they count from the camera and need this parent first.
        effect.SetParent(cameraController, resetTransform: false, worldPositionStays: true);
        effect.Node.LocalScale = new(4);
        effect.Node.LocalPosition = new(10, 0, 8.5f);
        effect.Node.LocalEuler = new(0, -90, 0);
        foreach (var particles in effect.Object.AllBelow<Particles>())
            particles.SortingLayer = SortingLayer.MagicFront;
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref gameEndTimer))
            return;
        // The timer is started only together with an action, so whatever isn't LOSE here is WIN.
        if (gameEndAction == GameEndAction.LOSE)
            FailAction();
        else
            WinAction();
    }

    // --- standing still

    /// <summary>Not while the result is on its way: the pause has a way home, and one back to the fruit.</summary>
    void ListenerPause()
    {
        if (gameEndTimer == null)
            PauseGame(isFail: false, isWin: false);
    }

    public override void PauseGame(bool isFail, bool isWin)
    {
        isGamePaused = true;
        StopFruits();
        // Stopped too, so that a pause doesn't use up the two seconds without fruit.
        blockFruitsCreateTimer.Pause();
        panelButtonsMain.Disable();
        // A loss is looked at before a win; with both false it is the player's own pause.
        if (isFail)
            moduleGameCommon.FailState();
        else if (isWin)
            PayWin(Numbers.Coins(moduleGameCommon.GetPointsCount()));
        else
            moduleGameCommon.PauseState();
    }

    /// <summary>
    /// Holds the fruits in flight and the rules that make new ones. TimeOutAction may already have
    /// called it when PauseGame does, so pausing twice has to do no harm.
    /// </summary>
    void StopFruits()
    {
        managerFruits.Pause();
        foreach (var rule in spawnPropertiesList)
            rule.Pause();
    }

    public override void ResumeGame()
    {
        // Undoes PauseGame and StopFruits step by step; whatever is newly held there must be
        // released here as well.
        isGamePaused = false;
        managerFruits.Resume();
        blockFruitsCreateTimer.Resume();
        foreach (var rule in spawnPropertiesList)
            rule.Resume();
        panelButtonsMain.Enable();
        moduleGameCommon.ResumeState();
    }

    protected override void ListenerLimitBought(int addLimit)
    {
        // Map and points stay as they were, and TimeOutAction judges afresh when the added time is
        // used up.
        ResumeGame();
        gardener.SetSad(false);
        moduleGameCommon.TimeAdd(addLimit + Numbers.SecondsExtra);
    }
}
