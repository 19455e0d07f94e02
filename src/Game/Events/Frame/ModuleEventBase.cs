using KAVRO.Pet;
using KAVRO.Services;

namespace KAVRO.Events;

/// <summary>
/// One level of an event, played over the room until its time is out. The game itself is the subclass's; this counts
/// the points, lets the pet cheer, and saves and pays the result.
/// </summary>
public abstract class ModuleEventBase : ModuleBase
{
    const float joyAnimationTimerDelay = 5;
    const int JumpPercent = 20;
    const float StarFlightDelay = 1;
    const float FinishDelay = 1;
    const float FinishDelayWithNewStars = 3;

    protected PanelEventsMain panelEventsMain;
    protected SettingsLevel settingsLevel;
    protected SettingsItems settingsItems;
    protected SettingsEvents settingsEvents;
    protected TEvent tEvent;
    protected int level;

    /// <summary>From the time-out on the game takes no more input.</summary>
    protected bool isGameFinished;

    readonly KAVRO_Timer joyAnimationTimer = new();
    CanvasBase canvas;
    PanelEventsVeil panelEventsVeil;
    KAVRO_Timer? finishDelayTimer;
    bool isNewToPlayer;

    /// <summary>Once, when the result has been shown.</summary>
    public event Action<ModuleEventBase>? OnActionFinished;

    /// <summary>For joy and refusal.</summary>
    static PlayerAnimationCommon? PetAnimation =>
        ObjectReferences.playerController?.GetAnimationController<PlayerAnimationCommon>();

    /// <summary>What surrounds every event; it belongs into the tree of the home.</summary>
    public static Preload Pictures() => new()
    {
        PanelEventsMain.Build(),
        PanelEventsVeil.Build(),
        SoundShelf.Get(nameof(MusicType.event_win)),
        SoundShelf.Get(nameof(MusicType.event_lose)),
    };

    /// <summary>The time is out: the game takes its pieces away.</summary>
    protected abstract void GameFinishedActionInherit();

    /// <summary>Where a tap would be right now, in the world's units. A newcomer to the game is shown it until he scores.</summary>
    protected virtual Vector3? GetHint() => null;

    protected override void InitializeInherit()
    {
        if (ObjectReferences.questEventManager is { } questEventManager)
            ObjectReferences.mainManager?.ActivateManager(questEventManager);
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsEvents = GetSelector().GetSettings<SettingsEvents>();
        canvas = GetSelector().InterfaceCanvas;
        panelEventsVeil = OpenPanel<PanelEventsVeil>();
        panelEventsMain = OpenPanel<PanelEventsMain>();
        panelEventsMain.OnActionTimeOut += GameFinishedAction;
    }

    /// <summary>Opens and enables a panel of the game, over the veil and under clock and stars.</summary>
    protected T AddGamePanel<T>() where T : PanelBase
    {
        var panel = OpenPanel<T>();
        panel.Node.SiblingIndex = panelEventsMain.Node.SiblingIndex;
        return panel;
    }

    T OpenPanel<T>() where T : PanelBase
    {
        var panel = canvas.OpenPanel<T>();
        panel.Enable();
        return panel;
    }

    /// <param name="time">Seconds.</param>
    /// <param name="points">What each star takes.</param>
    public virtual void Activate(TEvent tEvent, int level, int time, int[] points)
    {
        this.tEvent = tEvent;
        this.level = level;
        isNewToPlayer = settingsEvents.GetLastOpenedLevel(tEvent) == 0;
        panelEventsMain.Activate(tEvent, level, time, points);
        panelEventsMain.Node.Add(EventGames.GetPictures(tEvent, level));
        SendEvent(TAnalytics.event_level_started);
    }

    public bool IfGameFinished() => isGameFinished;
    public TEvent GetTEvent() => tEvent;
    public int GetLevel() => level;
    public int GetPoints() => panelEventsMain.GetPoints();

    /// <summary>After the time-out nothing counts.</summary>
    /// <param name="fromTarget">From where a mark flies to the stars, after the delay; without one none does.</param>
    public void AddPoints(int addPoints, UiRect? fromTarget, float delay)
    {
        if (isGameFinished)
            return;
        panelEventsMain.AddPoints(addPoints, fromTarget, delay);
        if (!joyAnimationTimer.IfReady())
            return;
        joyAnimationTimer.Wait(joyAnimationTimerDelay);
        PetAnimation?.ActivateJoy(JumpPercent);
    }

    /// <summary>The pet shakes its head, unless it is cheering.</summary>
    /// <returns>Whether it does.</returns>
    protected static bool ShowFailure()
    {
        if (PetAnimation is not { } pet || pet.IfJoyActive())
            return false;
        pet.FailureAnimation();
        return true;
    }

    /// <summary>At the time-out, or when the module ends before that.</summary>
    protected static void DestroyOnce(PanelBase panel)
    {
        if (!panel.IfRequestForDestroy())
            panel.Destroy();
    }

    void GameFinishedAction()
    {
        isGameFinished = true;
        panelEventsMain.HideTimer();
        var stars = panelEventsMain.GetStarsCount();
        var newStars = panelEventsMain.GetStarsNewList();
        foreach (var star in newStars)
        {
            settingsLevel.AddExp(1, isAddMoneyboxGems: true);
            GetSelector().GetPanel<PanelLevel>()?.ActionAddExp(star.starContainer, StarFlightDelay);
        }
        var isForgiven = stars == 0 && settingsLevel.IfNewcomer();
        settingsEvents.SaveResult(tEvent, level, isForgiven ? 1 : stars, settingsItems);
        ShowResult(isPassed: panelEventsMain.GetStarsEarnedCount() > 0 || isForgiven, hasNewStars: newStars.Count > 0);

        var delay = newStars.Count > 0 ? FinishDelayWithNewStars : FinishDelay;
        panelEventsMain.Destroy(delay);
        panelEventsVeil.Destroy();
        finishDelayTimer = new KAVRO_Timer().Wait(delay);
        SendEvent(TAnalytics.event_level_completed, ("Stars", stars));
        GameFinishedActionInherit();
    }

    void ShowResult(bool isPassed, bool hasNewStars)
    {
        ManagerMusic.Play(isPassed ? MusicType.event_win : MusicType.event_lose);
        if (isPassed)
            PetAnimation?.ActivateJoy(JumpPercent);
        else
            ShowFailure();
        if (hasNewStars)
            panelEventsMain.ShowResult();
    }

    protected override void FixedUpdateInherit()
    {
        if (isNewToPlayer)
        {
            isNewToPlayer = !isGameFinished && GetPoints() == 0;
            panelEventsMain.PointAt(isNewToPlayer ? GetHint() : null);
        }
        if (!KAVRO_Timer.IfRunOut(ref finishDelayTimer))
            return;
        OnActionFinished?.Invoke(this);
        // the home's buttons are back, some with a price
        LateClicks.AwaitRest();
    }

    void SendEvent(TAnalytics tAnalytics, params (string Name, object? Value)[] more) =>
        ManagerAnalytic.Send(tAnalytics, [("Event", $"{tEvent}"), ("EventLevel", level), .. more]);
}
